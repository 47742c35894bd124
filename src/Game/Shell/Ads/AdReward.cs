namespace Mewbay.Game;

/// <summary>Something that an ad brings, and the words in which the player is asked whether he would like it. `Told` is what the statistics hear of
/// it.</summary>
public sealed record AdReward(string Title, string Message, string Placement, string Told, Action Give)
{
    /// <summary>Some money. Its icon and amount are shown before.</summary>
    public AdReward(string title, string message, string placement, string told, Sum sum)
        : this(title, message, placement, told, () => UIManager.Open<UI_Popup_Present>().Show_GetItems(sum)) => (Picture, Sum) = (sum.Kind.Icon, sum);

    public Sum? Sum { get; }

    /// <summary>An icon.</summary>
    public string Picture { get; init; } = "time";

    /// <summary>What follows when he says no.</summary>
    public Action Refused { get; init; } = () => { };

    /// <summary>The player has asked for it himself, and can go at once.</summary>
    public bool Sought { get; init; }

    /// <summary>None where it may be any number.</summary>
    public AdLimit? Limit { get; init; }

    /// <summary>None where the next may be watched at once.</summary>
    public AdRest? Rest { get; init; }

    /// <summary>False when what it would bring has come by itself. The question may have stood there for hours.</summary>
    public Func<bool> Needed { get; init; } = () => true;

    /// <summary>What the player may use up instead of watching, when he has some, and what comes of it.</summary>
    public (Money Kind, Action Use)? Instead { get; init; }

    /// <summary>By the name of the screen that asks. A new one needs nothing but its row.</summary>
    public static readonly IReadOnlyDictionary<string, AdReward> All = new Dictionary<string, AdReward>
    {
        ["UI-Popup_AD_Boostmode"] = new(
            "Popup_Boost_Title",
            "Popup_Boost_Message",
            "AD_BoostMode",
            "BoostMode",
            () => GameManager.instance.Active_Boostmode()
        )
        {
            Picture = "boost",
            Refused = () => GameManager.instance.Off_Boostmode(),
        },
        ["UI-Popup_Train_AD"] = new(
            "Train_Sooner_Title",
            "Train_Sooner_Message",
            "Train_Time",
            "Train_Time",
            () => Data_Hair_Train.instance.Sooner()
        )
        {
            Rest = new("LastTrain", 3_600),
            Needed = () => Data_Hair_Train.instance.Timer.Runs,
        },
        ["UI-Popup_Confirm_SalestandToAd"] = new(
            "Stand_Sooner_Title",
            "Stand_Sooner_Message",
            "AD_Salestand_DecreaseTime",
            "OpenKiosk",
            () => Data_Hair_SaleStand.instance.Sooner()
        )
        {
            Needed = () => Data_Hair_SaleStand.instance.Timer.Runs,
        },
        ["UI-Popup_Roulett_Ads"] = new(
            "Roulette_Sooner_Title",
            "Roulette_Sooner_Message",
            "AD_Roulette_Cooltime",
            "Roulette_Cooltime",
            Roulette.Sooner
        )
        {
            Rest = Roulette.Ads,
            Needed = () => Roulette.Timer.Runs,
        },
        ["UI-Popup_1stAnniversary_AD_MoreCard"] = new(
            "Album_More_Cards",
            "Popup_1st_Message_01",
            "Event_1stAnniversary_MoreCard",
            "1stAnniversary_MoreCard",
            () => Money.Card.Earn(2)
        )
        {
            Picture = "card",
            Limit = AdLimit.AtFeast(() => ref Json_Event_UserData.instance.EventData_User.EventData_1stAnniverary_Card_AdCount, 5, daily: false),
        },
        ["UI-Popup_1stAnniversary_AD_MoreHint"] = new(
            "Album_More_Hints",
            "Popup_1st_Message_00",
            "Event_1stAnniversary_MoreHint",
            "1stAnniversary_MoreHint",
            () => Money.Hint.Earn(1)
        )
        {
            Picture = "hint",
            Instead = (Money.Hint, UI_Popup_1stAnniversary_Album.Use_HintTicket),
            Limit = AdLimit.AtFeast(() => ref Json_Event_UserData.instance.EventData_User.EventData_1stAnniverary_Hint_AdCount, 3, daily: false),
        },
        ["UI-Popup_Chrismas_AD"] = new("Christmas_Sock", "Christmas_Event_Message_02", "Event_ChrismasSocks", "Chrismas_Charge_Socks", Socks.Hang)
        {
            Picture = "socks",
            Needed = () => !Socks.Full,
            Limit = Socks.Ads,
        },
        ["UI-Popup_Roulett_MoreSpin"] = new("Spin_Sooner_Title", "Spin_Sooner_Message", "AD_Roulette_MoreSpin", "Roulette_MoreSpin", Roulette.Again)
        {
            Picture = "roulette",
            Rest = Roulette.Ads,
            Needed = () => Roulette.Timer.Runs,
        },
        [Palm.Ad] = new("Popup_Gacha_Message_02", "Gacha_Manual_Content_00", "Gacha_FreeAD", "Gacha_FreeAd", UI_Popup_Gacha.Thank)
        {
            Picture = "gacha",
            Sought = true,
            Limit = Palm.Limit,
        },
        ["UI-Popup_Halloween_AD_Dice"] = new(
            "Minigame_Dice_Title",
            "Popup_Howlloween_Message_01",
            "Event_Halloween_Dice",
            "Event_Halloween_Dice",
            new Sum(Money.Dice, 1)
        )
        {
            Limit = NightWalk.Ads,
        },
        ["UI-Popup_Halloween_AD_Dice_InBoard"] = new(
            "Minigame_Dice_Title",
            "Popup_Howlloween_Message_00",
            "Event_Halloween_Dice_InBoard",
            "Event_Halloween_Dice_InBoard",
            new Sum(Money.Dice, 1)
        ),
        ["UI-Popup_Halloween_2022_AD_Ticket"] = new(
            "Bingo_Title",
            "Popup_Howlloween_2022_Message_00",
            "Event_Halloween_2022_Ticket",
            "Event_Halloween_2022_Ticket",
            new Sum(Money.Bingo, 3)
        )
        {
            Limit = Bingo.Ads,
        },
        ["UI-Popup_SummerFesta_AD_MoreTube"] = new(
            "Festival_Title",
            "SummerFesta_Event_Message_00",
            "Event_SummerFesta_MoreTube",
            "SummerFesta_MoreTube",
            new Sum(Money.SummerFesta_Tube, 4)
        )
        {
            Limit = Festival.Ads,
        },
    };
}

/// <summary>Of some ads only so many may be watched: on each day, or ever. `seen` is the column that counts them.</summary>
public sealed class AdLimit(Pieces seen, int most, Action save, bool daily = true)
{
    /// <summary>One of those that the feasts' own table counts.</summary>
    public static AdLimit AtFeast(Pieces seen, int most, bool daily = true) => new(seen, most, () => Json_Event_UserData.instance.Save(), daily);

    /// <summary>What is said to whoever has watched them all.</summary>
    public string Enough => daily ? "Popup_AD_Message_01" : "Popup_AD_Message_Ever";

    /// <summary>So many more may be watched.</summary>
    public int Left => Math.Max(0, most - seen());

    public bool Reached => Left == 0;

    public void Count()
    {
        seen()++;
        save();
    }

    public override string ToString() => $"( {seen()} / {most} )";
}
