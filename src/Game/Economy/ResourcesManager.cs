using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The player's money on screen, and what Honor and tickets bring about. The amounts themselves stand in the tables: `Money` knows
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

    public int Value_BlackTicket { get; private set; }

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

    /// <summary>The first tickets are used by themselves from then on, until there are none.</summary>
    public void Update_BlackTicket(string type, int amount)
    {
        Value_BlackTicket = User.UserData_BlackTicket = Money.Whole(Value_BlackTicket + (double)(type == "-" ? -amount : amount));
        var preferences = World.Platform.Preferences;
        if (Value_BlackTicket < 1)
            UseTickets(false);
        else if (type == "+" && preferences.Int("Auto_Blackticket") == 0)
            UseTickets(true);
        Save();
    }

    void UseTickets(bool on)
    {
        GameManager.instance._isBlackTicket = on;
        World.Platform.Preferences.Set("Auto_Blackticket", on ? 1 : 0);
    }

    /// <summary>Takes the balances from the profile.</summary>
    public void Load_Data()
    {
        ItemManager.instance.Forget();
        (honor, Value_BlackTicket) = (User.UserData_Honor, User.UserData_BlackTicket);
        Wallet.Refresh();
    }
}
