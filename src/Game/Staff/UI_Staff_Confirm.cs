/*
 * Holds the question before a dismissal or an early waking, and the farewell after a dismissal.
 * The question serves three popup names and picks its texts by the name it was opened under. Ask
 * must follow the opening, as it brings the face and the action that Yes runs.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Asks before somebody leaves for good, or is woken too early.</summary>
[Popup("UI-Popup_Staff_Massage_Confirm_Dismiss")]
[Popup("UI-Popup_Staff_Hair_Confirm_Dismiss")]
[Popup("UI-Popup_Employee_Staff_Rest_Cancle")]
public sealed class UI_Staff_Confirm : Popup
{
    readonly Skin stage = new("stage", 640, 320) { Clips = true };
    /// <summary>
    /// Does nothing until Ask sets it, so Confirm needs no test for null.
    /// </summary>
    Action confirmed = () => { };

    /// <summary>
    /// Both dismissal names end in "_Dismiss"; the third asks about waking.
    /// </summary>
    string Question => Name.EndsWith("_Dismiss") ? "Popup_Dismiss" : "Popup_Wake";

    protected override bool HasClose => false;

    protected override Node Layout() =>
        Panel(
            Question + "_Title",
            860,
            stage,
            Say(Question + "_Message"),
            Row(Button(Question + "_No", Close), Button(Question + "_Yes", Confirm, Tone.Close))
        );

    public void Ask(Data_Staff staff, Action confirmed)
    {
        this.confirmed = confirmed;
        stage.Add(new Sprite(staff.Head(), 260));
    }

    void Confirm()
    {
        Click();
        // Hides first, so that a screen opened by the action isn't mixed up with this one.
        Hide();
        confirmed();
    }
}

/// <summary>A last word from somebody who moves on.</summary>
[Popup("UI-Popup_Dismiss_Message")]
public sealed class UI_Staff_DismissMessage : Popup
{
    const int Farewells = 61;
    readonly Skin stage = new("stage-rose", 700, 380) { Clips = true };
    readonly Words name = Heading(""),
        words = new(Type.Talk with { Align = new(.5f) }, "") { Size = new(640, 150) };

    protected override Node Layout() => Panel("Popup_Farewell_Title", 860, stage, name, Inset(740, words), Button("Button_Ok", Leave));

    public void Show_Message(Data_Staff staff)
    {
        stage.Add(new Sprite($"portrait/{staff.Figure()}", 390) { Position = new(0, 8) });
        name.Set(staff.Book().Name);
        // Two digits are needed to match the keys: a draw of 7 reads Staff_Dismissal_Content_07.
        words.Set($"Staff_Dismissal_Content_{World.Chance.Range(1, Farewells + 1):00}");
    }
}
