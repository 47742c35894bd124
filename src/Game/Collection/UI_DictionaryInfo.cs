using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Somebody's page in the collection book. It also introduces a guest who is served for the first time.</summary>
[Popup("UI-Popup_Dictionary_Info_Guest")]
[Popup("UI-Popup_Dictionary_Info_Special")]
[Popup("UI-Popup_Dictionary_Info_Staff_Business")]
[Popup("UI-Popup_Dictionary_Info_Staff_Massage")]
[Popup("UI-Popup_Dictionary_Info_Staff_Hair")]
public sealed class UI_DictionaryInfo : Popup
{
    readonly Model figure = new(380);
    readonly Words title = new(Type.Title, "Popup_NewGuest_Title"),
        name = Heading(""),
        about = Say("");
    readonly Stack wishes = Inset(700),
        buttons = Row();
    readonly Skin stamp = new("postmark", 120, 120) { Turn = 14, On = false };
    Entry entry = null!;

    protected override string Paper => "album-page";

    protected override Node Layout()
    {
        var stage = new Skin("stage", 700, 440) { Clips = true, Kids = [Rays(), figure] };
        stage.Add(new RoundButton("camera", "cream", Share, 84) { Anchor = default, Position = new(62, 62) });
        stage.Add(stamp).At(618, 84);
        var photo = new Node { Size = new(700, 440), Kids = [stage, new Skin("corners", 712, 452)] };
        return Panel(title, 860, photo, name, about, wishes, buttons);
    }

    /// <summary>From the album.</summary>
    public static void Open(Entry entry) => UIManager.Open<UI_DictionaryInfo>("UI-Popup_Dictionary_Info_" + entry.Page)?.Show(entry);

    /// <summary>Introduces a guest.</summary>
    public void Show_Info(Data_Guest guest)
    {
        ComesUnasked();
        Show(new GuestEntry(guest));
        if (GameManager.instance is { isTutorial: true } or { isStory: true })
            After(1, Hide);
    }

    public void Show(Entry entry)
    {
        this.entry = entry;
        bool known = stamp.On = entry.Known;
        if (World.Screens.Visible.OfType<UI_Dictionary>().Any())
            title.Set(entry is GuestEntry ? "Book_Field_00" : "Book_Field_01");
        figure.Show(entry.Wears);
        (figure.Clip, figure.Tint) = known ? ("Wave", Rgba.White) : ("Idle", Photo.Unknown);
        name.Set(known ? entry.Name : "???");
        about.Set(known ? entry.About : "???");
        foreach (string line in entry.Lines)
            wishes.Add(new Label(Type.Body, line) { WrapAt = 640 });
        wishes.On = wishes.Children.Count > 1;
        LeadTo("Business_Closet", entry.Closet, entry.NewClothes);
        LeadTo("Book_Story", entry.Story);
        buttons.Add(Button("Button_Ok", Leave, Tone.Buy));
    }

    /// <summary>A button for something that comes in the place of this page.</summary>
    void LeadTo(string name, Action? open, bool news = false)
    {
        if (!entry.Known || open == null)
            return;
        var button = buttons.Add(Button(name, () => Leave(open), Tone.Quiet));
        button.Add(new Badge { On = news });
    }

    void Leave(Action open)
    {
        Leave();
        open();
    }

    void Share() => ShareManager.Share_ScreenCapture(entry.Shared);
}
