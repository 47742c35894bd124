using Mewbay.Engine;

namespace Mewbay.Game;

/// What the wheel gives, in how many of a hundred turns, and how far it has turned when it stops there.
public sealed record Prize(Money Kind, int Amount, int Chance, float Stop)
{
    public float Angle => Stop % 360;
}

/// The wheel that may be turned every few hours: its prizes, its rest, and what ads do for it.
public static class Roulette
{
    const double Rests = 6 * 3600,
        Hour = 3600;

    public static readonly Prize[] Prizes =
    [
        new(Money.Apple, 5_000, 33, 2828),
        new(Money.Apple, 25_000, 25, 2700),
        new(Money.Apple, 100_000, 7, 2580),
        new(Money.Crystal, 5, 23, 2645),
        new(Money.Crystal, 15, 11, 2520),
    ];

    /// Each prize with its part of the wheel, which reaches half way to the neighbours: the art paints it, and the wheel stops within.
    public static readonly IReadOnlyList<(Prize Prize, float From, float To)> Fields = Around([.. Prizes.OrderBy(prize => prize.Angle)]);

    public static readonly AdRest Ads = new("LastRoulette", 300);

    static (Prize, float, float)[] Around(Prize[] ring) =>
        [
            .. ring.Select((prize, i) =>
                (
                    prize,
                    (prize.Angle + (i > 0 ? ring[i - 1].Angle : ring[^1].Angle - 360)) / 2,
                    (prize.Angle + (i + 1 < ring.Length ? ring[i + 1].Angle : ring[0].Angle + 360)) / 2
                )
            ),
        ];

    static ref double Time => ref Json_UserData.instance.UserData.UserData_Roulette_Time;

    /// Seconds until the wheel may be turned again.
    public static double Left => Math.Max(0, Time);

    /// The lot is one of a hundred; the last gives what the one before gave.
    public static Prize Draw(int lot, Prize? before)
    {
        foreach (var prize in Prizes)
            if ((lot -= prize.Chance) < 0)
                return prize;
        return before ?? Prizes[^1];
    }

    /// From here on the prize is the player's, whatever becomes of the screen.
    public static Delivery Book(Prize prize)
    {
        Set(Rests);
        return ItemManager.instance.Deliver(prize.Kind, prize.Amount);
    }

    /// An ad takes an hour off the wait.
    public static void Sooner()
    {
        Ads.Begin();
        Set(Time - Hour);
    }

    /// An ad turns the wheel once more; if nobody looks at it any more, it is ready for the next time.
    public static void Again()
    {
        Ads.Begin();
        Set(0);
        World.Current.Screens.Visible.OfType<UI_Popup_Roulett>().FirstOrDefault()?.Roulett_Start();
    }

    static void Set(double seconds)
    {
        Time = seconds;
        Json_UserData.instance.Save();
    }
}
