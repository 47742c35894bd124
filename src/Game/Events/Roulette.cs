using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What the wheel gives, in how many of a hundred turns, and how far it has turned when it stops there.</summary>
public sealed record Prize(Money Kind, int Amount, int Chance, float Stop)
{
    public Sum Present => new(Kind, Amount);
    public float Angle => Stop % 360;
}

/// <summary>The wheel that may be turned every few hours: its prizes, its rest, and what ads do for it.</summary>
public static class Roulette
{
    public const int Honor = 100;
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

    /// <summary>Each prize with its part of the wheel, which reaches half way to the neighbours: the art paints it, and the wheel stops
    /// within.</summary>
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

    static Json_UserData User => Json_UserData.instance;

    /// <summary>Until the wheel may be turned again.</summary>
    public static readonly SavedTimer Timer = new(() => ref User.UserData.UserData_Roulette_Time, () => User.Save())
    {
        Notice = new("", "Push_Message_Roulette"),
    };

    public static double Left => Timer.Left;

    /// <summary>The lot is one of a hundred; the last gives what the one before gave.</summary>
    public static Prize Draw(int lot, Prize? before)
    {
        foreach (var prize in Prizes)
            if ((lot -= prize.Chance) < 0)
                return prize;
        return before ?? Prizes[^1];
    }

    /// <summary>From here on the prize is the player's, whatever becomes of the screen.</summary>
    public static Delivery Book(Prize prize)
    {
        Timer.Begin(Rests);
        return prize.Present.Deliver();
    }

    /// <summary>An ad takes an hour off the wait.</summary>
    public static void Sooner() => Timer.Shorten(Hour);

    /// <summary>An ad turns the wheel once more; if nobody looks at it any more, it is ready for the next time.</summary>
    public static void Again()
    {
        Timer.Begin(0);
        World.Current.Screens.Visible.OfType<UI_Popup_Roulett>().FirstOrDefault()?.Roulett_Start();
    }
}
