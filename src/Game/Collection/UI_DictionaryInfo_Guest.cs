using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// A guest's page in the collection book. It also introduces him when he is served for the first time.
[Popup("UI-Popup_Dictionary_Info_Guest")]
public sealed class UI_DictionaryInfo_Guest : Popup
{
    static readonly Rgba unknown = Rgba.Hex("#4A3A5C");

    readonly Figure guest = new() { Anchor = new(.5f, 1), Position = new(0, -28) };
    readonly Words name = Heading(""),
        about = Say("");
    readonly Stack wishes = Inset(700);

    protected override Node Layout()
    {
        ComesUnasked();
        var stage = new Skin("stage", 700, 470) { Clips = true, Kids = [Rays(), guest] };
        stage.Add(new RoundButton("camera", "cream", Share, 84) { Anchor = default, Position = new(62, 62) });
        return Panel("Popup_NewGuest_Title", 860, stage, name, about, wishes, Button("Button_Ok", Leave, Tone.Buy));
    }

    public void Show_Info(Data_Guest guest_data)
    {
        bool met = guest_data.Guest_Get == 1;
        guest.Look = $"{(guest_data.Guest_Type == 1 ? "special" : "guest")}/{guest_data.Guest_Sprite_Num:00}";
        guest.Scale = new(Math.Min(2, 410 / World.Platform.Bodies.Height(guest.Look)));
        (guest.Clip, guest.Tint) = met ? ("Wave", Rgba.White) : ("Idle", unknown);
        name.Set(met ? guest_data.Guest_Name : "???");
        about.Set(met ? guest_data.Guest_Content : "???");
        foreach (string line in GuestLines.Of(guest_data))
            wishes.Add(new Label(Type.Body, line) { WrapAt = 640 });
        wishes.On = wishes.Children.Count > 1;
        if (GameManager.instance is { isTutorial: true } or { isStory: true })
            After(1, Hide);
    }

    static void Share() => ShareManager.Share_ScreenCapture("Popup_Share_00");
}
