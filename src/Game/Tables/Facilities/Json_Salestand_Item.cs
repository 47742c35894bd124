namespace Mewbay.Game;

/// <summary>A slot of the wig stand: which wig, and how many. An empty one holds wig -1.</summary>
[Saved]
public sealed class Data_Salestand : Row
{
    public int Salestand_Item_Index = -1,
        Salestand_Item_Value;

    public bool Empty => Salestand_Item_Index == -1;

    /// <summary>What lies here; none where it is empty.</summary>
    public Data_Wig? Wig => Json_Hair_Wig.instance.Rows.Find(wig => wig.index == Salestand_Item_Index);

    public void Clear() => (Salestand_Item_Index, Salestand_Item_Value) = (-1, 0);
}

public sealed class Json_Salestand_Item() : Table<Json_Salestand_Item, Data_Salestand>(10, "Salestand_Item", Merge.ByPosition, "Cloud_Salestand_Item")
{
    /// <summary>A slot with a wig that doesn't exist is empty.</summary>
    protected override void Loaded() => Rows.FindAll(slot => slot.Wig == null || slot.Salestand_Item_Value < 1).ForEach(slot => slot.Clear());
}
