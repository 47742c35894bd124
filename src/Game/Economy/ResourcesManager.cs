using System.Globalization;
using Mewbay.Engine;

namespace Mewbay.Game;

/// The ledger: every grant and every spend goes through it, with a sign and an amount. Its balances are the true ones while the game runs.
/// It refuses nothing; who spends looks at the balance first.
public sealed partial class ResourcesManager : Manager<ResourcesManager>
{
    const double RichReport = 2_000_000;

    public double Value_Apple { get; private set; }
    public double Value_Honor { get; private set; }
    public int Value_Crystal { get; private set; }
    public int Value_Catnip { get; private set; }
    public int Value_Churu { get; private set; }
    public int Value_Wool { get; private set; }
    public int Value_Shell { get; private set; }
    public int Value_Starfish { get; private set; }
    public int Value_BlackTicket { get; private set; }

    static Data_User User => Json_UserData.instance.UserData;
    static Json_Achievement_Quest Achievements => Json_Achievement_Quest.instance;

    static double Changed(double balance, string type, double amount) =>
        type switch
        {
            "+" => balance + amount,
            "-" => balance - amount,
            _ => balance,
        };

    /// Stays at the ends of its range instead of running over them.
    static int Changed(int balance, string type, int amount) => Whole(Changed((double)balance, type, amount));

    public static int Whole(double amount) => (int)Math.Clamp(amount, int.MinValue, int.MaxValue);

    static void Save() => Json_UserData.instance.Save();

    /// With the quest flag the amount counts as earned, whatever its sign.
    public void Update_Apple(string type, double amount, int quest = 0)
    {
        Update_Apple_DontSave(type, amount, quest);
        if (quest == 1)
            Json_Event_Christmas_Quest.instance.Count_DailyQuest(1002, amount);
        Save();
        if (Value_Apple >= RichReport)
            ReportManager.instance.Get_Report(39);
    }

    public void Update_Apple_DontSave(string type, double amount, int quest = 0)
    {
        Value_Apple = User.UserData_Apple = Changed(Value_Apple, type, amount);
        if (quest == 1)
        {
            Achievements.Count_Achievement(1, amount);
            Json_Daily_Quest.instance.Count_DailyQuest(2, amount);
        }
        Wallet[Drop_Kind.Apple].Show(Value_Apple);
    }

    public void Update_Honor(string type, double amount)
    {
        Value_Honor = Changed(Value_Honor, type, amount);
        User.UserData_Honor = Math.Round(Value_Honor, 2);
        Save();
        Achievements.Count_Achievement(5, Math.Truncate(amount));
        Wallet[Drop_Kind.Honor].Show(Value_Honor);
        HonorChanged();
    }

    /// Honor opens things everywhere.
    void HonorChanged()
    {
        Json_Guest.instance.Check_Open_Guest();
        UIManager.instance.Active_Roulette_Icon();
        AnalyticsUserRating();
        World.Platform.Analytics.Send("Custom_UserRating", ("User_Rating", Whole(User.UserData_Honor)));
    }

    public void Update_Crystal(string type, int amount)
    {
        Value_Crystal = User.UserData_Crystal = Changed(Value_Crystal, type, amount);
        if (type == "+")
            Achievements.Count_Achievement(22, amount);
        else if (type == "-")
            Json_Event_SummerFesta_Achievement.instance.Count_DailyQuest(1002, amount);
        Save();
        Wallet[Drop_Kind.Crystal].Show(Value_Crystal);
    }

    public void Update_Catnip(string type, int amount, int quest = 0)
    {
        Update_Catnip_DontSave(type, amount);
        Save();
        if (quest == 1)
            Json_Event_2022_Halloween_Quest.instance.Count_DailyQuest(1004, amount);
    }

    public void Update_Catnip_DontSave(string type, int amount)
    {
        Value_Catnip = User.UserData_Catnip = Changed(Value_Catnip, type, amount);
        Wallet[Drop_Kind.Catnip].Show(Value_Catnip);
    }

    public void Update_Churu(string type, int amount)
    {
        Update_Churu_DontSave(type, amount);
        Save();
    }

    public void Update_Churu_DontSave(string type, int amount)
    {
        Value_Churu = User.UserData_Churu = Changed(Value_Churu, type, amount);
        Wallet[Drop_Kind.Churu].Show(Value_Churu);
    }

    public void Update_Wool(string type, int amount)
    {
        Update_Wool_DontSave(type, amount);
        Save();
    }

    public void Update_Wool_DontSave(string type, int amount)
    {
        Value_Wool = User.UserData_Wool = Changed(Value_Wool, type, amount);
        Wallet[Drop_Kind.Wool].Show(Value_Wool);
    }

    public void Update_Shell(string type, int amount)
    {
        Value_Shell = User.UserData_Shell = Changed(Value_Shell, type, amount);
        Save();
        Wallet[Drop_Kind.Shell].Show(Value_Shell);
    }

    public void Update_Starfish(string type, int amount)
    {
        Update_Starfish_DontSave(type, amount);
        if (type == "+")
            Achievements.Count_Achievement(25, amount);
        Save();
    }

    public void Update_Starfish_DontSave(string type, int amount)
    {
        Value_Starfish = User.UserData_StarFish = Changed(Value_Starfish, type, amount);
        Wallet[Drop_Kind.Starfish].Show(Value_Starfish);
    }

    /// The first tickets are used by themselves from then on, until there are none.
    public void Update_BlackTicket(string type, int amount)
    {
        Value_BlackTicket = User.UserData_BlackTicket = Changed(Value_BlackTicket, type, amount);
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

    /// Takes the balances from the profile.
    public void Load_Data()
    {
        ItemManager.instance.Forget();
        (Value_Apple, Value_Honor, Value_Crystal) = (User.UserData_Apple, User.UserData_Honor, User.UserData_Crystal);
        (Value_Catnip, Value_Churu, Value_Wool) = (User.UserData_Catnip, User.UserData_Churu, User.UserData_Wool);
        (Value_Shell, Value_Starfish, Value_BlackTicket) = (User.UserData_Shell, User.UserData_StarFish, User.UserData_BlackTicket);
        foreach (
            var (kind, value) in new (Drop_Kind, double)[]
            {
                (Drop_Kind.Apple, Value_Apple),
                (Drop_Kind.Honor, Value_Honor),
                (Drop_Kind.Crystal, Value_Crystal),
                (Drop_Kind.Catnip, Value_Catnip),
                (Drop_Kind.Churu, Value_Churu),
                (Drop_Kind.Wool, Value_Wool),
                (Drop_Kind.Shell, Value_Shell),
                (Drop_Kind.Starfish, Value_Starfish),
            }
        )
            Wallet[kind].Show(value);
        Switch_ResourcesUI();
    }

    static readonly int[] brackets =
    [
        6,
        50,
        100,
        200,
        300,
        500,
        700,
        1000,
        1200,
        1500,
        2000,
        2500,
        3000,
        3500,
        4000,
        5000,
        6000,
        8000,
        10000,
        12000,
        15000,
        20000,
    ];

    /// Tells once for each step how much Honor players reach, and on which day.
    void AnalyticsUserRating()
    {
        int reached = brackets.LastOrDefault(b => b <= User.UserData_Honor);
        string name = "UserRating_" + reached.ToString(CultureInfo.InvariantCulture);
        var preferences = World.Platform.Preferences;
        if (reached == 0 || preferences.Int(name) != 0)
            return;
        preferences.Set(name, 1);
        World.Platform.Analytics.Send(name, ("Open_Day", User.UserData_D_Day));
    }
}
