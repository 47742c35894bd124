/*
 * Lays out round buttons in rows of three, each of which opens another screen by its registered
 * name. Layout builds the entries, Entry ties a button to Go, and Go opens the screen and as a
 * rule hides the menu. Tick keeps the dictionary's badge in step with the notice flag of
 * UIManager.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The way to everything that has no button of its own over the rooms.</summary>
[Popup("UI-Popup_Menu")]
public sealed class UI_Popup_Menu : Popup, ITicks
{
    readonly Badge Dictionary_Point = new() { On = false };

    protected override Node Layout()
    {
        // The gift stands here only while the platform has offers. Without it eight entries are
        // left, which fall into rows of 3, 3 and 2.
        Node[] entries =
        [
            Entry("collection", "butter", "Menu_Dictionary", "UI-Popup_Dictionary", Dictionary_Point),
            Entry("quest", "mist", "Hud_Quest", "UI-Popup_Quest"),
            Entry("calendar", "blush", "Menu_Attendance", UI_Popup_Attendance.Today),
            Entry("shop", "butter", "Menu_Store", "UI-Popup_IAPStore"),
            .. World.Platform.Offers.Any ? [Entry("gift", "mist", "Popup_Offerwall_Message_06", "UI-Popup_Offerwall")] : Array.Empty<Node>(),
            Entry("inbox", "cream", "Menu_Notice", "UI-Popup_GameNotice"),
            Entry("question", "lilac", "Menu_Manual", "UI-Popup_Manual"),
            Entry("paw", "blush", "Menu_MoreGames", "UI-Popup_MoreGames"),
            Entry("gear", "lilac", "Option_Title", "UI-Popup_Option"),
        ];
        return Feast.Dressed(Panel("Hud_Menu", 860, Stack.Column(24, entries.Chunk(3).Select(row => Stack.Row(24, row)))));
    }

    protected override void Start() => ADManager.Show_Banner();

    public void Tick() => Dictionary_Point.On = UIManager.instance.Dictionary_Notice;

    Node Entry(string icon, string color, string name, string screen, Badge? badge = null)
    {
        var button = new RoundButton(icon, color, () => Go(screen), 164) { Anchor = new(.5f, 0), Position = new(0, 90), Name = name };
        if (badge != null)
            button.Add(badge);
        var text = new Words(Type.Name, name)
        {
            Size = new(220, 70),
            Anchor = new(.5f, 1),
            Position = new(0, -36),
        };
        return new Node { Size = new(230, 250), Kids = [button, text] };
    }

    void Go(string screen)
    {
        Click();
        // Screens are opened here by name and come back as plain Screen. The cast singles out the
        // store, which has to be told its tab once it is open; for the others it yields null and
        // the call is skipped.
        var opened = UIManager.Open<Screen>(screen);
        (opened as UI_IAPStore)?.IAPStore_SelectTap(UI_IAPStore.Crystals);
        if (screen != "UI-Popup_MoreGames")
            Hide();
    }
}
