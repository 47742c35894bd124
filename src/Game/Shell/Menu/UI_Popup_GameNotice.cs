using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The board at the door: news of the resort, and the way to what the store has to offer.</summary>
[Popup("UI-Popup_GameNotice")]
public sealed class UI_Popup_GameNotice : Popup
{
    const string Today = "todayGameNotice";
    const float Width = 860;

    /// <summary>An icon and the word by which its heading and text are known.</summary>
    static readonly (string Icon, string Key)[] news =
    [
        ("sun", "Notice_Welcome"),
        ("moon", "Notice_Away"),
        ("cloud", "Notice_Backup"),
        ("inbox", "Notice_Mail"),
    ];

    readonly Stack offers = Stack.Column(20);

    static Preferences Preferences => World.Current.Platform.Preferences;

    /// <summary>Whoever has nobody to write to isn't asked for letters.</summary>
    static IEnumerable<(string Icon, string Key)> Stories =>
        news.Where(story => story.Key != "Notice_Mail" || World.Current.Platform.Settings.SupportAddress != "");

    static IEnumerable<Feast> Feasts => Feast.Today.Where(feast => feast.Open);

    /// <summary>They come once a day, unless the player has sent them away for today.</summary>
    public static bool Waits => Money.Honor.Owned >= 100 && Preferences.Int(Today) == 0 && Preferences.Int("InitGameNotice") == 0;

    public static void Greet()
    {
        Preferences.Set("InitGameNotice", 1);
        UIManager.Open<UI_Popup_GameNotice>();
    }

    protected override Node Layout()
    {
        Show_Offers();
        var page = Stack.Column(
            20,
            [
                new Sprite("poster/01", 480, 640),
                .. Feasts.Select(feast => Story(feast.Icon, feast.Title, feast.Until)),
                .. Feast.SecondBirthday.On ? [Story("facility", "Hud_Facility", "Spring_Sale")] : Array.Empty<Node>(),
                offers,
                .. Stories.Select(n => Story(n.Icon, n.Key, n.Key + "_Text")),
                Button("Menu_Store", () => Banner_GoStore(UI_IAPStore.Crystals), Tone.Buy, 420),
            ]
        );
        var today = new Toggle(Preferences.Int(Today) == 1, Toggle_Notice);
        return Panel(
            "Menu_Notice",
            Width + Margins.X + Margins.Z,
            new ListView(Width, 1040, page),
            Row(new Words(Type.Body, "Notice_Today") { Size = new(520, 70) }, today)
        );
    }

    static Node Story(string icon, string title, string text) => Inset(Width - 60, Row(Icon(icon, 64), Heading(title)), new Words(Type.Body, text));

    /// <summary>The newest costumes that somebody still lacks.</summary>
    static Button Banner()
    {
        var set = CostumeSet.All.LastOrDefault(set => set.Owned < set.Costumes.Length) ?? CostumeSet.All.Last();
        var lineup = new Lineup(set, Width - 60);
        return new Button { Size = lineup.Size, Tap = () => Banner_GoStore(UI_IAPStore.Costumes), Kids = [lineup] };
    }

    /// <summary>Anew whenever the player comes back from one.</summary>
    void Show_Offers()
    {
        offers.Clear();
        offers.Add(Banner());
        if (FurnitureSet.Newest is { } set)
            offers.Add(new UI_IAPStore_FacilitySet(set, Show_Offers, Width - 60));
    }

    static void Banner_GoStore(int tab)
    {
        Click();
        UIManager.Open<UI_IAPStore>().IAPStore_SelectTap(tab);
    }

    void Toggle_Notice(bool hide)
    {
        Click();
        Preferences.Set(Today, hide ? 1 : 0);
    }
}
