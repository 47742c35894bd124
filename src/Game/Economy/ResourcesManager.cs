using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The player's money on screen, and what Honor brings about. The amounts themselves stand in the tables: `Money` knows
/// where.</summary>
public sealed partial class ResourcesManager : Manager<ResourcesManager>, ITicks
{
    double honor;

    /// <summary>Kept as it is while the game runs, and saved with two decimals.</summary>
    public double Honor
    {
        get => honor;
        set
        {
            honor = value;
            User.UserData_Honor = Math.Round(value, 2);
            Save();
        }
    }

    static Data_User User => Json_UserData.instance.UserData;

    static void Save() => Json_UserData.instance.Save();

    /// <summary>Honor opens things everywhere.</summary>
    public void HonorChanged()
    {
        Json_Guest.instance.Check_Open_Guest();
        foreach (var room in ScreenControl.instance.Rooms)
            room.Furniture.ShowOffer();
        AnalyticsManager.AnalyticsUserRating();
        World.Platform.Analytics.Send("Custom_UserRating", ("User_Rating", Money.Whole(User.UserData_Honor)));
    }

    /// <summary>Takes the balances from the profile.</summary>
    public void Load_Data()
    {
        ItemManager.instance.Forget();
        honor = User.UserData_Honor;
        Wallet.Refresh();
    }
}
