/*
 * Plays a hundred thousand random steps and checks that no money is lost or paid twice on its way
 * from a drop to the ledger. Drop adds each value to a room and also to `expected`, which serves
 * as a second ledger beside the game's own. Taps, swipes, pauses and restarts then disturb the
 * collecting. The local functions share `luck`, `resort` and `expected`, and Restart replaces
 * `resort`, so later steps have to reach the game through that variable. At the end a new resort
 * opens on the same files and its amounts must equal `expected`.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class RandomPlayTests
{
    static readonly Money[] kinds = Money.All;

    /// <summary>
    /// The order is that of `kinds`, so an index into `kinds` also fits the result.
    /// </summary>
    static double[] Owned() => [.. kinds.Select(kind => kind.Owned)];

    [Fact]
    public void Whatever_the_player_does_the_ledger_ends_with_all_that_was_dropped()
    {
        // The fixed seed gives the same draws in each run, so a failure can be repeated.
        var luck = new Random(20);
        var resort = new Resort().Open(bare: true);
        var expected = Owned();

        void Drop()
        {
            var kind = kinds[luck.Next(kinds.Length)];
            // Honor comes in halves from 0.5 to 3, the rest in whole numbers from 1 to 499. A
            // double holds both exactly, so these sums need no tolerance.
            double value = kind == Money.Honor ? luck.Next(1, 7) / 2.0 : luck.Next(1, 500);
            int group = luck.Next(8) == 0 ? Game.Drop.Emperor - luck.Next(3) : luck.Next(6);
            var from = new Vector2(luck.Next(60, 1020), luck.Next(400, 1600));
            ItemManager.instance.Drop(MassageManager.instance.Room, new(kind, value, group), from, from + new Vector2(luck.Next(-60, 60), 80));
            expected[Array.IndexOf(kinds, kind)] += value;
        }

        void Tap()
        {
            var drops = MassageManager.instance.Room.Drops.Children.OfType<DropItem>().ToList();
            if (drops.Count > 0)
                resort.World.Input.Tap(drops[luck.Next(drops.Count)].Middle);
        }

        void Swipe()
        {
            Vector2 from = new(luck.Next(1080), luck.Next(500, 1600)),
                to = new(luck.Next(1080), luck.Next(500, 1600));
            resort.World.Input.Down(from);
            for (int i = 1; i <= 4; i++)
            {
                resort.World.Input.Move(Vector2.Lerp(from, to, i / 4f));
                resort.World.Tick();
            }
            resort.World.Input.Up(to);
        }

        void Restart()
        {
            switch (luck.Next(4))
            {
                case 0:
                    GameManager.instance.GameRestart();
                    resort.World.Tick();
                    break;
                case 1:
                    TimeManager.instance.SetPauseTime();
                    resort.Clock.Now += TimeSpan.FromMinutes(20);
                    TimeManager.instance.CheckPauseTime();
                    resort.World.Tick();
                    break;
                case 2:
                    // The power fails.
                    resort = new Resort(resort.Files, luck.Next(), resort.Clock.Now);
                    break;
                default:
                    resort.World.Close();
                    resort = new Resort(resort.Files, luck.Next(), resort.Clock.Now);
                    break;
            }
            resort.Open();
        }

        void Pause()
        {
            TimeManager.instance.SetPauseTime();
            resort.Clock.Now += TimeSpan.FromSeconds(luck.Next(500));
            TimeManager.instance.CheckPauseTime();
        }

        for (int i = 0; i < 100_000; i++)
        {
            // Of 10,000 numbers 5 lead to Restart, which makes about 50 restarts in a run.
            int what = luck.Next(10_000);
            if (what < 4000)
                Drop();
            else if (what < 8000)
                Tap();
            else if (what < 9000)
                Swipe();
            else if (what < 9900)
                ItemManager.instance.GetAll(kinds[luck.Next(kinds.Length)]);
            else if (what < 9995)
                Pause();
            else
                Restart();
            resort.World.Screens.HideAll();
            // Guests would leave something as well.
            Pooling_Guest.instance?.List_Guest.ForEach(guest => guest.Exit_Guest());
            resort.World.Tick();
        }
        // Drops that still lie about count in `expected` too, so closing and opening again must
        // bring them into the ledger.
        resort.World.Close();
        new Resort(resort.Files, 1, resort.Clock.Now).Open();
        Assert.Equal(expected, Owned());
    }
}
