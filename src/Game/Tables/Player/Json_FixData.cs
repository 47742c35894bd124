namespace Mewbay.Game;

/// <summary>Which corrections of older saves are done. A new player needs none, and who has lost this table has had them.</summary>
[Saved]
public sealed class Data_Fix : Row
{
    public int FixData_WonderlnadCostumeReset,
        FixData_StarlightAndChrismasID,
        FixData_ExchangeData_Tutorial,
        FixData_ExchangeData_GuideQuest;
}

public sealed class Json_FixData() : Table<Json_FixData, Data_Fix>(99, "FixData", Merge.Single, "Cloud_FixData")
{
    public Data_Fix FixData => Rows[0];

    public override void Load_From_Cloud()
    {
        base.Load_From_Cloud();
        // A copy from before this table was made by a player who may have had lessons of the older order.
        if (JsonManager.instance.SCD?[CloudName] == null)
            FixData.FixData_ExchangeData_Tutorial = 0;
    }

    /// <summary>Decides once, from the quests as they were saved, whether the guide begins again or is done.</summary>
    public void Data_Exchange_GuideQuest()
    {
        if (FixData.FixData_ExchangeData_GuideQuest != 0)
            return;
        Json_GuideQuest.instance.Check_Progress_GuideQuest();
        FixData.FixData_ExchangeData_GuideQuest = 1;
        Save();
    }
}
