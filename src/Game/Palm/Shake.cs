using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What may be in a coconut, as the tables count it.</summary>
public enum Content
{
    Money = 1,
    Costume,
    Furniture,
    Guest,
    Skill,
    Wig,
}

/// <summary>A share of what falls: what is in it, and how many of them are of which grade. Without grades each thing is as likely.</summary>
public sealed record Lot(int Share, Content[] Holds, params (int Share, int Grade)[] Grades);

/// <summary>A way to shake the palm. What it costs decides what may fall.</summary>
public sealed record Shake(string Title, Func<Data_GachaList, int> Falls, params Lot[] Lots)
{
    public const int Coconuts = 10;

    static readonly (int, int)[] small = [(75, 1), (20, 2)];

    public static readonly Shake Apples = new(
            "Popup_Gacha_Message_00",
            row => row.Gacha_List_Type_Apple,
            new(95, [Content.Money], small),
            new(5, [Content.Costume])
        ),
        Crystals = new(
            "Popup_Gacha_Message_01",
            row => row.Gacha_List_Type_Crystal,
            new(86, [Content.Money], (25, 2), (5, 3)),
            new(13, [Content.Costume], (88, 3), (11, 4)),
            new(1, [Content.Furniture, Content.Guest, Content.Skill, Content.Wig])
        ),
        Ad = new("Popup_Gacha_Message_02", row => row.Gacha_List_Type_AD, new(99, [Content.Money], small), new(1, [Content.Costume]));

    public static readonly Shake[] All = [Apples, Crystals, Ad];

    /// <summary>Ten coconuts from what hangs in the palm. The same thing may be in two of them.</summary>
    public Data_GachaList[] Draw(IEnumerable<Data_GachaList> palm, Chance chance)
    {
        var pool = palm.Where(row => Falls(row) == 1).ToArray();
        return [.. Enumerable.Range(0, Coconuts).Select(_ => Pick(pool, chance))];
    }

    Data_GachaList Pick(Data_GachaList[] pool, Chance chance)
    {
        var lot = Luck(Lots, lot => lot.Share, chance);
        var content = chance.Pick(lot.Holds);
        var all = Array.FindAll(pool, row => row.Content == content);
        if (lot.Grades.Length == 0)
            return chance.Pick(all);
        int grade = Luck(lot.Grades, part => part.Share, chance).Grade;
        return chance.Pick(Array.FindAll(all, row => row.Gacha_List_Class == grade));
    }

    static T Luck<T>(T[] parts, Func<T, int> share, Chance chance)
    {
        int luck = chance.Range(0, parts.Sum(share));
        return parts.First(part => (luck -= share(part)) < 0);
    }
}
