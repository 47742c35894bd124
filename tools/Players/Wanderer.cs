using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

/// <summary>Plays without sense: taps whatever is there, swipes, presses keys, turns away for a while, closes the game and comes back.
/// Whatever he does, the resort has to stay whole.</summary>
public sealed class Wanderer(int seed)
{
    const double ActEvery = .7;
    static readonly DateTime begin = new(2026, 3, 5, 9, 0, 0);

    readonly Chance chance = new(seed);
    readonly MemoryFiles files = new();
    DateTime now = begin;
    World world = null!;
    SetClock Clock => (SetClock)world.Platform.Clock;

    /// <summary>The last things that he did, for whoever has to find out what went wrong.</summary>
    public readonly Queue<string> Diary = new();

    readonly Health health = new();

    /// <summary>What has come of it.</summary>
    public string Told { get; private set; } = "";

    public void Play(double hours, string resources)
    {
        Enter(resources);
        if (seed % 2 == 0)
            Inherit();
        for (double t = 0; t < hours * 3600; t += ActEvery)
        {
            Act(resources);
            world.Play(ActEvery);
            health.Check(world);
        }
        Told = Tell();
        world.Close();
    }

    static string Tell() =>
        $"{Json_Guest.instance.Rows.Count(g => g.Guest_Get == 1)} guests known, "
        + $"{Json_Object_Massage.instance.Keys.Sum(k => Json_Object_Massage.instance[k].Count(p => p.get == 1))} pieces, "
        + $"{StaffKind.All.Sum(kind => kind.Hired)} staff, {Done(Goal.Massages)} massages, {Done(Goal.Haircuts)} heads, {Done(Goal.Swims)} swims, {Money.Apple.Owned} apples";

    /// <summary>How often something has happened, by the type of its achievement.</summary>
    static double Done(Goal goal) => Json_Achievement_Quest.instance.Counted(goal);

    void Enter(string resources) => world = Opening.Enter(resources, files, chance.Range(0, 1_000_000), now);

    /// <summary>Every second player has money, people and all rooms, or he would never see most of the game.</summary>
    static void Inherit()
    {
        foreach (var kind in StaffKind.All)
            for (int i = 0; i < 6; i++)
            {
                kind.Roster[i].Begin(i, 0, i);
                kind.Slots[i].inven_index = i;
            }
        foreach (var skill in Json_Skill_Massage.instance.Rows.Take(12))
            skill.Skill_massage_get = 1;
        Money.Apple.Get(2_000_000);
        Money.Honor.Get(3000);
        Money.Crystal.Get(5000);
        Money.Catnip.Get(3000);
        Money.Wool.Get(3000);
        foreach (var room in ScreenControl.instance.Rooms)
        {
            if (!room.Open)
                room.TryOpen();
            // What can be used has its first piece; the rest is for sale.
            foreach (string key in room.Plan.Places.Where(p => p.Used && p.Key != "").Select(p => p.Key))
            {
                room.Plan.Furniture()[key][0].get = 1;
                room.Equip(key, 0);
            }
        }
        HeadStart.FillStand();
    }

    void Act(string resources)
    {
        int dice = chance.Range(0, 1000);
        if (dice < 500)
            Tap(Anywhere(), "the screen");
        else if (dice < 900 && Buttons() is { Count: > 0 } buttons)
        {
            var button = chance.Pick(buttons);
            Tap(button.Middle, button.GetType().Name);
        }
        else if (dice < 950)
            Note("back", () => world.Input.Press(Key.Back));
        else if (dice < 990)
            Swipe();
        else if (dice < 997)
            TurnAway(chance.Range(1, 900));
        else if (dice < 999)
            TurnAway(chance.Range(900, 40_000));
        else
            Restart(resources);
    }

    Vector2 Anywhere() => new(chance.Range(0f, World.Design.X), chance.Range(0f, World.Design.Y));

    /// <summary>Whatever can be pressed now.</summary>
    List<Button> Buttons() => world.Root.Below<Button>().ToList().FindAll(b => b.Showing && InSight(b.Middle) && world.Input.Under(b.Middle) == b);

    static bool InSight(Vector2 at) => at.X >= 0 && at.Y >= 0 && at.X < World.Design.X && at.Y < World.Design.Y;

    void Tap(Vector2 at, string what) => Note($"tap on {what} at {at:0}", () => world.Input.Tap(at));

    void Swipe()
    {
        var (from, to) = (Anywhere(), Anywhere());
        Note($"swipe from {from:0} to {to:0}", () =>
        {
            world.Input.Down(from);
            for (int i = 1; i <= 8; i++)
            {
                world.Input.Move(Vector2.Lerp(from, to, i / 8f));
                world.Tick();
            }
            world.Input.Up(to);
        });
    }

    /// <summary>The machine sleeps, the clock goes on.</summary>
    void TurnAway(int seconds) => Note($"pause for {seconds} s", () =>
        {
            world.Pause(true);
            Clock.Now += TimeSpan.FromSeconds(seconds);
            world.Pause(false);
            world.Play(1);
            Opening.Wait(world);
        });

    void Restart(string resources) => Note("restart", () =>
        {
            now = Clock.Now;
            // Now and then the power fails.
            if (!chance.OneIn(3))
                world.Close();
            Enter(resources);
        });

    void Note(string what, Action act)
    {
        Diary.Enqueue($"{world.Time:0.0} {what}");
        if (Diary.Count > 40)
            Diary.Dequeue();
        act();
    }
}
