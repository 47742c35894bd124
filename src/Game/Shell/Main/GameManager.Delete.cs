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
        foreach (var staff in Json_Staff_Business.instance.Rows.Where(s => s.Hired))
            (staff.Staff_Business_time, staff.Staff_Business_rest_time) = (0, .1);
        // The ledger would write its own balances back.
        ResourcesManager.instance.Load_Data();
        JsonManager.instance.SaveAll();
        World.Scenes.Open("Title");
    }
}
