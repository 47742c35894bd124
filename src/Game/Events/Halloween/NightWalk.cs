using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What lies on a stone of the walk. The bats have a nest, and take along whoever stops there.</summary>
public enum Stone
{
    Crystals,
    Apples,
    Die,
    DieForAd,
    Bench,
    Bats,
}

/// <summary>A roll and all that comes of it. It has happened already: the screen only follows.</summary>
public sealed record Journey(int From, int Face, int Landed, int End, Sum? Gain)
{
    /// <summary>On its way to its counter.</summary>
    public Delivery? Money { get; } = Gain?.Deliver();

    public bool Carried => End != Landed;
}

/// <summary>The walk around the resort in the nights of Halloween: a ring of stones, a die for each roll, and a present for each lap.</summary>
public static class NightWalk
{
    /// <summary>Where the stones lie in the garden, the first at the gate.</summary>
    public static readonly Outline Path =
        new("M456,1104 C700,1104 838,1076 838,860 L838,490 C838,290 690,262 456,262 C222,262 74,290 74,490 L74,860 C74,1076 212,1104 456,1104");

    public static readonly Stone[] Stones =
    [
        Stone.Crystals, Stone.Apples, Stone.Die, Stone.Bench, Stone.Die, Stone.Apples, Stone.Crystals, Stone.DieForAd, Stone.Bench, Stone.Bats,
        Stone.Crystals, Stone.Die, Stone.Apples, Stone.Die, Stone.Crystals, Stone.Bench, Stone.DieForAd, Stone.Apples, Stone.Bats, Stone.Crystals,
    ];

    public static readonly Vector2[] Places = [.. Around(new(Path.Points))];

    static IEnumerable<Vector2> Around(Curve ring) => Stones.Select((_, n) => ring.At((float)n / Stones.Length));

    /// <summary>Where the bats set her down again.</summary>
    static readonly Dictionary<int, int> carried = new() { [9] = 4, [18] = 13 };

    /// <summary>In how many of a hundred rolls the die shows one, two, and so on: this one likes to travel.</summary>
    static readonly int[] chances = [5, 10, 15, 30, 25, 15];

    /// <summary>From here on all laps bring the same.</summary>
    public const int Presents = 25;

    static Data_Event_Halloween_Marble Player => Json_Event_Halloween_Marble.instance.Data_Halloween_Marble;

    /// <summary>For dice, once and for all.</summary>
    public static readonly AdLimit Ads = new(() => ref Player.Event_Halloween_AD_Count, 3, () => Json_Event_Halloween_Marble.instance.Save(), daily: false);

    public static int Place => Player.Event_Halloween_MarblePos;
    public static int Laps => Player.Event_Halloween_Complete;
    public static int PresentsTaken => Player.Event_Halloween_CompleteReward;

    public static bool Begun => Laps > 0 || Place > 0;

    /// <summary>She has come around, and goes on when she has unwrapped it.</summary>
    public static bool PresentWaits => PresentsTaken < Laps;

    public static bool MayRoll => Money.Dice.Owned >= 1 && !PresentWaits;

    public static Journey Roll()
    {
        Money.Dice.Spend(1);
        Deeds.Count(Deed.DiceRolled);
        World.Current.Platform.Analytics.Send("Event_Halloween_Dice_Roll");
        int from = Place,
            face = Face(World.Current.Chance.Range(0, 100)),
            landed = (from + face) % Stones.Length,
            end = carried.GetValueOrDefault(landed, landed);
        if (landed < from)
            Player.Event_Halloween_Complete++;
        Player.Event_Halloween_MarblePos = end;
        Json_Event_Halloween_Marble.instance.Save();
        return new(from, face, landed, end, On(Stones[end]));
    }

    public static int Face(int lot)
    {
        int face = 0;
        while ((lot -= chances[face++]) >= 0) { }
        return face;
    }

    static Sum? On(Stone stone) =>
        stone switch
        {
            Stone.Crystals => new(Money.Crystal, 5),
            Stone.Apples => new(Money.Apple, 10_000),
            Stone.Die => new(Money.Dice, 1),
            _ => null,
        };

    /// <summary>What the next lap brings, or the one that has just been walked.</summary>
    public static Present Next => Brings(PresentsTaken).OrCrystals;

    /// <summary>Answers money, which can fly when the player has seen it.</summary>
    public static Delivery[] Take()
    {
        var money = Present.Book(Next);
        Player.Event_Halloween_CompleteReward++;
        Json_Event_Halloween_Marble.instance.Save();
        World.Current.Platform.Analytics.Send(
            $"Event_Halloween_Round_{PresentsTaken}",
            ("Rating", Money.Whole(Money.Honor.Owned)),
            ("D-Day", Json_UserData.instance.UserData.UserData_D_Day)
        );
        return money;
    }

    public static Present Brings(int lap) =>
        lap switch
        {
            0 => new Sum(Money.Apple, 50_000),
            1 => Furniture(PieceId.HalloweenBookcase),
            2 => new Sum(Money.Crystal, 30),
            3 => Furniture(PieceId.HalloweenSnackbar),
            4 => new Keepsake(Report.DiceFour),
            5 => new Sum(Money.Apple, 100_000),
            6 => Furniture(PieceId.BatRestrug),
            7 => new Sum(Money.Crystal, 50),
            8 => Furniture(PieceId.BatsRestwallpaper),
            9 => new Sum(Money.Apple, 300_000),
            10 => Furniture(PieceId.CobblesRestfloor),
            11 => new Keepsake(Report.DiceEleven),
            12 => new Invitation(GuestId.Jack),
            13 => new Sum(Money.Crystal, 100),
            14 => Furniture(PieceId.GhostCushion),
            15 => new Sum(Money.Apple, 500_000),
            16 => new Keepsake(Report.DiceSixteen),
            17 => new Skill(SkillId.PumpkinMask),
            18 => Furniture(PieceId.HalloweenCushion),
            19 => new Sum(Money.Crystal, 150),
            20 => new Keepsake(Report.DiceTwenty),
            21 => Furniture(PieceId.JackFacerug),
            22 => new Pattern(WigId.PumpkinLong),
            23 => Furniture(PieceId.WitchCushion),
            24 => new Invitation(GuestId.Hex),
            _ => new Sum(Money.Crystal, 15),
        };

    static Piece Furniture(int index) => new(index, everywhere: true);
}
