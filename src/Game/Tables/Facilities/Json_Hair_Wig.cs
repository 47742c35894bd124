namespace Mewbay.Game;

/// A recipe for a wig, and the wigs made after it.
public sealed class Data_Wig : Row
{
    public const int MaxLv = 10;

    [Saved]
    public int Hair_Wig_Lv,
        Hair_Wig_Value,
        Hair_Wig_Open,
        Hair_Wig_Crafting,
        Hair_Wig_Stand = -1;

    /// Seconds left of the craft that runs.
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

    /// The wig that is called "Wig_Heart_Bob_Name" is shown by "wig/heart_bob".
    public string Picture => "wig/" + Hair_Wig_name.Replace("Wig_", "").Replace("_Name", "").ToLowerInvariant();
}

public sealed class Json_Hair_Wig() : Table<Json_Hair_Wig, Data_Wig>(9, "Hair_Wig", Merge.ByIndex, "Cloud_Hair_Wig")
{
    public List<Data_Wig> List_Hair_Wig => Rows;

    protected override void Loaded()
    {
        foreach (var row in Rows)
            row.Hair_Wig_Lv = Math.Clamp(row.Hair_Wig_Lv, 0, Data_Wig.MaxLv);
    }

    /// The recipe with this index, or an empty one.
    public Data_Wig GetData_Wig(int id) => Rows.Find(r => r.index == id) ?? new();

    public bool Check_Wig_Crafting() => Rows.Exists(r => r.Hair_Wig_Craft_Time > 0);
}
