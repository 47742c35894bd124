using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Where a table keeps an amount.</summary>
public delegate ref int Pieces();

/// <summary>A kind of money, also Honor: whatever the player collects and counts. All that differs between them stands in a row here.</summary>
public sealed class Money
{
    readonly Func<double> owned;
    readonly Action<double> keep;

    public string Icon { get; }

    /// <summary>What of it lies on the floor, where that isn't what is counted.</summary>
    public string Loose { get => field ?? Icon; init; }

    /// <summary>Says where more of it comes from.</summary>
    public string Source { get; init; } = "Popup_NotEnough_Message";

    /// <summary>What else counts when guests, errands and drops have paid.</summary>
    public Action<double> Earned { get; init; } = _ => { };

    /// <summary>What follows from every change; the amount is negative when it was spent.</summary>
    public Action<double> Changed { get; init; } = _ => { };

    public Money(string icon, Func<double> owned, Action<double> keep) => (Icon, this.owned, this.keep) = (icon, owned, keep);

    /// <summary>There are only whole pieces of it. They stop at the ends of their range instead of running over them.</summary>
    public Money(string icon, Pieces column, Action save)
        : this(icon, () => column(), n =>
            {
                column() = Whole(n);
                save();
            }) { }

    public static int Whole(double amount) => (int)Math.Clamp(amount, int.MinValue, int.MaxValue);

    public double Owned => owned();

    public void Get(double amount) => Change(amount);

    /// <summary>Gets what was worked for.</summary>
    public void Earn(double amount)
    {
        Change(amount);
        Earned(amount);
    }

    /// <summary>Refuses nothing: who sells asks a `Price`.</summary>
    public void Spend(double amount) => Change(-amount);

    void Change(double amount)
    {
        keep(Owned + amount);
        ResourcesManager.instance.Wallet[this].Show(Owned);
        Changed(amount);
    }

    static Data_User User => Json_UserData.instance.UserData;
    static Data_Event Feasts => Json_Event_UserData.instance.EventData_User;

    static void Save() => Json_UserData.instance.Save();

    static void SaveFeasts() => Json_Event_UserData.instance.Save();

    public static readonly Money Apple = new("apple", () => User.UserData_Apple, n => User.UserData_Apple = n)
    {
        Earned = n => Deeds.Count(Deed.ApplesEarned, n),
        Changed = _ =>
        {
            Save();
            if (User.UserData_Apple >= Rich)
                ReportManager.instance.Get_Report(Report.TwoMillion);
        },
    };
    public static readonly Money Honor = new("honor", () => ResourcesManager.instance.Honor, n => ResourcesManager.instance.Honor = n)
    {
        Changed = n =>
        {
            Deeds.Count(Deed.HonorGained, Math.Truncate(n));
            ResourcesManager.instance.HonorChanged();
        },
    };
    public static readonly Money Crystal = new("crystal", () => ref User.UserData_Crystal, Save)
    {
        Source = "Popup_NotEnough_Crystals",
        Changed = n => Deeds.Count(n < 0 ? Deed.CrystalsSpent : Deed.CrystalsGained, Math.Abs(n)),
    };
    public static readonly Money Catnip = new("catnip", () => ref User.UserData_Catnip, Save) { Earned = n => Deeds.Count(Deed.CatnipEarned, n) };

    /// <summary>Black ones, which stand in for ads.</summary>
    public static readonly Money Ticket = new("ticket", () => ref User.UserData_BlackTicket, Save) { Changed = BlackTickets.Changed };
    public static readonly Money Churu = new("churu", () => ref User.UserData_Churu, Save) { Source = "Stall_Treats_Source" };
    public static readonly Money Wool = new("wool", () => ref User.UserData_Wool, Save);
    public static readonly Money Shell = new("shell", () => ref User.UserData_Shell, Save);
    public static readonly Money Starfish = new("starfish", () => ref User.UserData_StarFish, Save)
    {
        Changed = n => Deeds.Count(Deed.StarfishGained, Math.Max(0, n)),
    };
    public static readonly Money PalmPoint = new("palmpoint", () => ref Json_Gacha.instance.GachaData.Gacha_Mileage, () => Json_Gacha.instance.Save())
    {
        Source = "Gacha_Manual_Content_00",
    };

    // Of the seasonal events.
    public static readonly Money Dice = new(
        "dice",
        () => ref Json_Event_Halloween_Marble.instance.Data_Halloween_Marble.Event_Halloween_Dice,
        () => Json_Event_Halloween_Marble.instance.Save()
    );
    public static readonly Money Chrismasball = new("giftbox", () => ref Feasts.EventData_Chrismas_GiftBox, SaveFeasts)
    {
        Loose = "ball",
        Source = "Christmas_Boxes",
        Earned = n => Deeds.Count(Deed.ChristmasBalls, n),
    };
    public static readonly Money SummerFesta_Tube = new("tube", () => Festival.Tubes, n => Festival.Tubes = n)
    {
        Earned = n => Deeds.Count(Deed.SummerTubes, n),
    };
    public static readonly Money Bingo = new("bingo", () => ref Feasts.EventData_2022_Halloween_Money, SaveFeasts);
    public static readonly Money Card = new("card", () => ref Feasts.EventData_1stAnniverary_Card_Count, SaveFeasts)
    {
        Earned = n => Deeds.Count(Deed.CardsGained, n),
    };
    public static readonly Money Hint = new("hint", () => ref Feasts.EventData_1stAnniverary_Hint_Count, SaveFeasts);

    /// <summary>From so many apples on one is rich.</summary>
    const double Rich = 2_000_000;

    /// <summary>All that stand above.</summary>
    public static readonly Money[] All = [.. typeof(Money).GetFields().Select(field => field.GetValue(null)).OfType<Money>()];
}
