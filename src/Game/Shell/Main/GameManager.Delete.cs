namespace Mewbay.Game;

// What the player wants to be rid of. Both ways the game begins again at its title.
public sealed partial class GameManager
{
    /// <summary>Everything: without its preferences the game takes the player for a new one, and every table starts afresh.</summary>
    public void DeleteData()
    {
        World.Platform.Preferences.DeleteAll();
        World.Scenes.Open("Title");
    }

    /// <summary>What was earned. Furniture, staff and stories stay, and so does the Honor that they bring.</summary>
    public void DeleteData_Things()
    {
        (User.UserData_Apple, User.UserData_Counter_Apple) = (0, 0);
        (User.UserData_Churu, User.UserData_Crystal, User.UserData_Wool, User.UserData_Shell) = (0, 0, 0, 0);
        User.UserData_Honor = Json_UserData.HonorOfThings();
        Mend(ref User.UserData_Hair_Salestand_Cooltime);
        Mend(ref User.UserData_TrainAdventure_Time);
        Json_UserData.instance.Save();
        // The ledger would write its own balances back.
        ResourcesManager.instance.Load_Data();
        MendWork();
        MendShops();
        World.Scenes.Open("Title");
    }

    /// <summary>A timer that ran past its end gets a moment, so that its owner sees the end.</summary>
    static void Mend(ref double timer)
    {
        if (timer < 0)
            timer = .1;
    }

    static void MendWork()
    {
        foreach (var staff in Json_Staff_Business.instance.Rows.Where(s => s.Staff_Business_get == 2))
            (staff.Staff_Business_time, staff.Staff_Business_rest_time) = (0, .1);
        Json_Staff_Business.instance.Save();

        foreach (var wig in Json_Hair_Wig.instance.Rows)
            Mend(ref wig.Hair_Wig_Craft_Time);
        Json_Hair_Wig.instance.Save();

        if (!Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete))
            return;
        foreach (var cushion in Json_Rest_Cushion.instance.Rows)
            if (cushion is { Cushion_time: <= 0, Cushion_using: 1, Cushion_staff: not -1 })
                cushion.Cushion_time = .1;
        Json_Rest_Cushion.instance.Save();
    }

    static void MendShops()
    {
        var money = Json_Store_Money.instance;
        Mend(ref Json_Store.instance.Data_BoosterPack.Shop_Remaintime);
        Mend(ref Json_Store_Package.instance.HairBoosterRow.Shop_Package_Remaintime);
        Mend(ref money.List_Data_Store_Crystal[1].Shop_Money_Remaintime);
        foreach (
            var list in new[] { money.List_Data_Store_Apple, money.List_Data_Store_Catnip, money.List_Data_Store_Wool, money.List_Data_Store_Shell }
        )
            Mend(ref list[0].Shop_Money_Remaintime);
        Json_Store.instance.Save();
        Json_Store_Package.instance.Save();
        money.Save();
    }
}
