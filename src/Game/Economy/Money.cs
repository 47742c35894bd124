namespace Mewbay.Game;

/// All that can lie on the floor or fly to a counter.
public enum Drop_Kind
{
    Apple,
    Catnip,
    Churu,
    Crystal,
    Honor,
    Wool,
    Shell,
    Starfish,

    /// Of the seasonal events.
    Dice,
    Chrismasball,
    SummerFesta_Tube,
    Bingo,
    Hint,
}

/// What there is to know about a kind of money: its icon, and who takes it.
public sealed record Money(string Icon, Action<double> Credit)
{
    static ResourcesManager Ledger => ResourcesManager.instance;

    static readonly Dictionary<Drop_Kind, Money> all = new()
    {
        [Drop_Kind.Apple] = new("apple", n => Ledger.Update_Apple("+", n, 1)),
        [Drop_Kind.Catnip] = Whole("catnip", n => Ledger.Update_Catnip("+", n, 1)),
        [Drop_Kind.Churu] = Whole("churu", n => Ledger.Update_Churu("+", n)),
        [Drop_Kind.Crystal] = Whole("crystal", n => Ledger.Update_Crystal("+", n)),
        [Drop_Kind.Honor] = new("honor", n => Ledger.Update_Honor("+", n)),
        [Drop_Kind.Wool] = Whole("wool", n => Ledger.Update_Wool("+", n)),
        [Drop_Kind.Shell] = Whole("shell", n => Ledger.Update_Shell("+", n)),
        [Drop_Kind.Starfish] = Whole("starfish", n => Ledger.Update_Starfish("+", n)),
        [Drop_Kind.Dice] = OfEvent(
            Drop_Kind.Dice,
            "dice",
            n => Json_Event_Halloween_Marble.instance.Get_Dice(n),
            () => Json_Event_Halloween_Marble.instance.Data_Halloween_Marble.Event_Halloween_Dice
        ),
        [Drop_Kind.Chrismasball] = OfEvent(
            Drop_Kind.Chrismasball,
            "ball",
            n => Json_Event_UserData.instance.Get_Chrismas_GiftBox(n),
            () => Json_Event_UserData.instance.EventData_User.EventData_Chrismas_GiftBox
        ),
        [Drop_Kind.SummerFesta_Tube] = OfEvent(
            Drop_Kind.SummerFesta_Tube,
            "tube",
            n => Json_Event_UserData.instance.Get_SummerFesta_Tube(n),
            () => Json_Event_UserData.instance.EventData_User.EventData_SummerFesta_Tube
        ),
        [Drop_Kind.Bingo] = OfEvent(
            Drop_Kind.Bingo,
            "bingo",
            n => Json_Event_UserData.instance.Get_Halloween_2022_Ticket(n),
            () => Json_Event_UserData.instance.EventData_User.EventData_2022_Halloween_Money
        ),
        [Drop_Kind.Hint] = OfEvent(
            Drop_Kind.Hint,
            "hint",
            n => Json_Event_UserData.instance.Get_Hint(n),
            () => Json_Event_UserData.instance.EventData_User.EventData_1stAnniverary_Hint_Count
        ),
    };

    static Money Whole(string icon, Action<int> credit) => new(icon, n => credit(ResourcesManager.Whole(n)));

    /// The ledger doesn't keep these, so their counter is set here.
    static Money OfEvent(Drop_Kind kind, string icon, Action<int> credit, Func<int> owned) => Whole(icon, n =>
        {
            credit(n);
            Ledger.Wallet[kind].Show(owned());
        });

    public static Money Of(Drop_Kind kind) => all[kind];
}
