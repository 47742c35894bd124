namespace Mewbay.Game;

/// <summary>A costume of one of the business staff.</summary>
public sealed class Data_Staff_Business_Costume : Row
{
    /// <summary>The set that it belongs to.</summary>
    public int Business_Staff_Costume_Kind,
        Business_Staff_Costume_Money_Kind,
        Business_Staff_Costume_Buy;

    [Saved]
    public int Business_Staff_Costume_Get;
    public string Business_Staff_Costume_Name = "",
        Business_Staff_Costume_Content = "",
        Business_Staff_Costume_Icon = "";

    public bool Owned => Business_Staff_Costume_Get == 1;

    /// <summary>The name of its set.</summary>
    public string Set => Business_Staff_Costume_Content.Replace("_Content", "_Name");

    /// <summary>None where it is sold only with its set.</summary>
    public Price? Price => Business_Staff_Costume_Money_Kind == 1 ? new(Money.Crystal, Business_Staff_Costume_Buy) : null;
}

public sealed class Json_Staff_Business_Costume()
    : Table<Json_Staff_Business_Costume, Data_Staff_Business_Costume>(36, "Business_Staff_Costume", Merge.ByIndex, "Cloud_Staff_Business_Costume")
{
    protected override void Loaded() => Fix_WonderlnadCostume();

    /// <summary>The store knows which sets are whole.</summary>
    public override void Data_Repair()
    {
        foreach (var set in CostumeSet.All.Where(IsWhole))
            Array.ForEach(set.Costumes, costume => costume.Business_Staff_Costume_Get = 1);
        Save();
    }

    /// <summary>The last bonus tells it only where it waits for all of them.</summary>
    static bool IsWhole(CostumeSet set) =>
        set.Row.Shop_Costume_AllCollect == 1 || Array.Exists(set.Bonuses, bonus => bonus.Taken && bonus.Needs == set.Costumes.Length);

    /// <summary>Once for each player, the costumes of the Wonderland set are taken back.</summary>
    void Fix_WonderlnadCostume()
    {
        var done = Json_FixData.instance;
        if (done.FixData.FixData_WonderlnadCostumeReset != 0)
            return;
        foreach (var costume in Band(1100))
            costume.Business_Staff_Costume_Get = 0;
        Save();
        done.FixData.FixData_WonderlnadCostumeReset = 1;
        done.Save();
    }
}
