using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A time of the year that changes the resort: who comes, what guests leave, what one sees and hears, and what there is to play.
/// Whoever has a question about the season asks `Today`, so a new feast is a row here and the screen behind its button.</summary>
public sealed record Feast(int Window)
{
    /// <summary>Its button with the word below, and the screen that this opens.</summary>
    public string Icon { get; init; } = "";
    public string Name { get; init; } = "";

    /// <summary>Its whole name, and how long it lasts, as keys.</summary>
    public string Title { get; init; } = "";
    public string Until => $"Until_{SeasonTime.LastDay(Window):0000}";
    public string Screen { get; init; } = "";

    /// <summary>Its button may come later than the feast, so that a newcomer meets one thing after the other.</summary>
    public Func<bool> Known { get; init; } = () => true;

    /// <summary>Something can be taken there.</summary>
    public Func<bool> Waits { get; init; } = () => false;

    /// <summary>The preference that keeps that the player has been there. Before that, its button calls him.</summary>
    public string Seen { get; init; } = "";

    /// <summary>One served guest in so many leaves a piece of this.</summary>
    public (Money Kind, int OneIn)? Leaves { get; init; }

    /// <summary>Who comes at no other time.</summary>
    public int[] Guests { get; init; } = [];

    /// <summary>What the desk of the rest area puts on, and what falls on it.</summary>
    public string Dress { get; init; } = "";
    public string[] Falls { get; init; } = [];

    /// <summary>Beside the titles of the menu and of the rules.</summary>
    public string? Ornament { private get; init; }

    /// <summary>What is played instead of the resort's own tunes, by day and in the deep night.</summary>
    public (int Day, int Night)? Tunes { get; init; }

    public bool On => SeasonTime.CheckSeasonTime(Window);

    public bool Calls => Waits() || (Seen != "" && World.Current.Platform.Preferences.Int(Seen) == 0);

    /// <summary>There is a button to be seen.</summary>
    public bool Open => On && Known();

    public static readonly Feast Halloween = new(3)
        {
            Icon = "pumpkin",
            Name = "Hud_Halloween",
            Title = "Halloween_Walk_Title",
            Screen = "UI-Popup_Halloween",
            Seen = "Help_Walk",
            Waits = () => NightWalk.PresentWaits || NightWalk.MayRoll || Json_Event_Halloween_Quest.instance.isComplete,
            Leaves = (Money.Dice, 27),
            Guests = [GuestId.Jack, GuestId.Boo, GuestId.Hex],
        },
        HalloweenBingo = new(4)
        {
            Icon = "bingo",
            Name = "Hud_Bingo",
            Title = "Bingo_Title",
            Screen = "UI-Popup_Halloween_2022_Bingo",
            Seen = "Help_Bingo",
            Known = () => !Json_UserData.instance.FirstDay || NightWalk.Begun,
            Waits = () => Bingo.Waits || Json_Event_2022_Halloween_Quest.instance.isComplete,
        },
        TreatStall = new(5)
        {
            Icon = "churu",
            Name = "Hud_Treats",
            Title = "Stall_Treats",
            Screen = "UI-Popup_ChuruStore",
            Seen = "Help_Treats",
            Waits = () => Json_Event_ChuruStore.instance.Waits,
            Leaves = (Money.Churu, 3),
        },
        Christmas = new(6)
        {
            Icon = "giftbox",
            Name = "Hud_Christmas",
            Title = "Christmas_Room",
            Screen = "UI-Popup_Chrismas",
            Seen = "Help_Christmas",
            Waits = () => Socks.Full || Json_Event_Christmas_Quest.instance.isComplete,
            Leaves = (Money.Chrismasball, 10),
            Guests = [GuestId.Tinsel, GuestId.Icicle],
            Dress = "-snow",
            Falls = ["fx/snow"],
            Ornament = "snowflake",
            Tunes = (5, 6),
        },
        Birthday = new(8)
        {
            Icon = "cake",
            Name = "Hud_Album",
            Title = "Birthday_Album",
            Screen = "UI-Popup_1stAnniversary_Album",
            Seen = "1stAnniversary_Help_Album",
            Waits = () => Json_Event_1stAnniversary_Quest.instance.isComplete,
            Leaves = (Money.Card, 20),
            Dress = "-party",
            Falls = ["fx/confetti-1", "fx/confetti-2", "fx/confetti-3", "fx/confetti-4"],
            Ornament = "cake",
        },
        BirthdayCalendar = new(10)
        {
            Icon = "gift",
            Name = "Hud_Gifts",
            Title = "Birthday_Calendar",
            Screen = UI_Popup_Attendance.Birthday,
            Known = () => !Json_UserData.instance.FirstDay,
            Waits = () => Track.Birthday.Waits(),
        },
        SecondBirthday = new(12)
        {
            Icon = "costume",
            Name = "Hud_Party",
            Title = "Birthday_Costumes",
            Screen = UI_Popup_Attendance.SecondBirthday,
            Waits = () => Track.SecondBirthday.Waits(),
        },
        SummerFestival = new(11)
        {
            Icon = "lantern",
            Name = "Hud_Festival",
            Title = "Festival_Title",
            Screen = "UI-Popup_SummerFesta",
            Seen = "Help_Festival",
            Waits = () => Festival.Waits,
            Leaves = (Money.SummerFesta_Tube, 3),
        };

    /// <summary>Where two change the same thing, the first has it.</summary>
    public static readonly Feast[] All = [Halloween, HalloweenBingo, TreatStall, Christmas, Birthday, BirthdayCalendar, SecondBirthday, SummerFestival];

    public static IEnumerable<Feast> Today => All.Where(feast => feast.On);

    /// <summary>A panel with today's ornament, if there is one.</summary>
    public static Node Dressed(Node panel)
    {
        if (Today.Select(feast => feast.Ornament).OfType<string>().FirstOrDefault() is { } ornament)
            panel.Add(
                new Sprite("icon/" + ornament, 130)
                {
                    Loose = true,
                    Anchor = default,
                    Position = new(40, 34),
                }
            );
        return panel;
    }
}
