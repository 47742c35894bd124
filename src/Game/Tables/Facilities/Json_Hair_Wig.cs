namespace Mewbay.Game;

/// <summary>A recipe for a wig, and the wigs made after it.</summary>
public sealed class Data_Wig : Row
{
    public const int MaxLv = 10;

    [Saved]
    public int Hair_Wig_Lv,
        Hair_Wig_Value,
        Hair_Wig_Open,
        Hair_Wig_Crafting,
        Hair_Wig_Stand = -1;

    /// <summary>Seconds left of the craft that runs.</summary>
    [Saved]
    public double Hair_Wig_Craft_Time;

    [Saved]
    public int Hair_Wig_Exp,
        Hair_Wig_Get,
        Hair_Wig_Expected_Value;
    public int Hair_Wig_Need_Honor,
        Hair_Wig_Buy,
        Hair_Wig_type;
    public string Hair_Wig_name = "",
        Hair_Wig_content = "";
    public string Hair_Wig_field_01 = "",
        Hair_Wig_field_02 = "",
        Hair_Wig_field_03 = "";
    public string Hair_Wig_field_04 = "",
        Hair_Wig_field_05 = "",
        Hair_Wig_field_06 = "";

    /// <summary>The player has learned how to make it.</summary>
    public bool Known => Hair_Wig_Get == 1;
    public bool Crafting => Hair_Wig_Craft_Time > 0;
    public Price Lesson => new(Money.Apple, Hair_Wig_Buy);

    public bool Best => Hair_Wig_Lv >= MaxLv;

    /// <summary>So many wigs have to be made before the next level.</summary>
    public int MaxExp => CalcurationWig.CalcurationWigMaxExp(Hair_Wig_Lv);

    /// <summary>Practised long enough for the next level.</summary>
    public bool Ripe => Known && !Best && Hair_Wig_Exp >= MaxExp;

    /// <summary>The wig that is called "Wig_Heart_Bob_Name" is shown by "wig/heart_bob".</summary>
    public string Picture => "wig/" + Hair_Wig_name.Replace("Wig_", "").Replace("_Name", "").ToLowerInvariant();
}

public sealed class Json_Hair_Wig() : Table<Json_Hair_Wig, Data_Wig>(9, "Hair_Wig", Merge.ByIndex, "Cloud_Hair_Wig")
{
    protected override void Loaded()
    {
        foreach (var row in Rows)
        {
            row.Hair_Wig_Lv = Math.Clamp(row.Hair_Wig_Lv, 0, Data_Wig.MaxLv);
            row.Hair_Wig_Value = Math.Max(0, row.Hair_Wig_Value);
            row.Hair_Wig_Exp = Math.Clamp(row.Hair_Wig_Exp, 0, row.MaxExp);
            row.Hair_Wig_Expected_Value = Math.Clamp(row.Hair_Wig_Expected_Value, 0, 99);
        }
    }

    /// <summary>The recipe with this index, or an empty one.</summary>
    public Data_Wig GetData_Wig(int id) => Rows.Find(r => r.index == id) ?? new();

    public bool Check_Wig_Crafting() => Rows.Exists(r => r.Crafting);

    /// <summary>Honor opens recipes; the first one alone until the player has sold a wig.</summary>
    public void Check_Honor()
    {
        bool sells = Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Salestand_Wig_Complete);
        foreach (var wig in Rows.Where(w => Money.Honor.Owned >= w.Hair_Wig_Need_Honor && (sells || w == Rows[0])))
            wig.Hair_Wig_Open = 1;
        Save();
    }

    /// <summary>The player learns how to make it. Whoever knows that already keeps what he has.</summary>
    public void Get_Wig(int id)
    {
        if (Rows.Find(r => r.index == id) is not { Known: false } wig)
            return;
        (wig.Hair_Wig_Open, wig.Hair_Wig_Get, wig.Hair_Wig_Lv) = (1, 1, 1);
        Save();
        Deeds.Count(Deed.WigLearned);
        Json_Guest.instance.Check_Open_Guest();
        if (Pair.All(place => Rows.ElementAtOrDefault(place) is { Known: true }))
            ReportManager.instance.Get_Report(Report.TwoStyles);
    }

    /// <summary>Two wigs that belong together, by their places.</summary>
    static readonly int[] Pair = [7, 24];

    /// <summary>It becomes better and dearer, and that costs nothing.</summary>
    public bool Improve(Data_Wig wig)
    {
        if (!wig.Ripe)
            return false;
        (wig.Hair_Wig_Lv, wig.Hair_Wig_Exp) = (wig.Hair_Wig_Lv + 1, 0);
        Save();
        return true;
    }
}
