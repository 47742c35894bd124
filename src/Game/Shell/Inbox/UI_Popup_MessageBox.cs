/*
 * Lists the stored messages on a tablet and plays its coming and going. `Layout` makes one row per
 * message and lays the start-up picture over them, which `Arrive` clears away. A tapped row comes
 * back to `Open_Message`, which opens it, drops it from the store and closes the inbox after the
 * last.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The inbox: a tablet that swings in, starts up and lists what happened while there was no time to look.</summary>
[Popup("UI-Popup_MessageBox")]
public sealed class UI_Popup_MessageBox : Screen
{
    const float Tablet_Time = .6f;
    const int Tablet_RotateCount = 2;
    const float Below = 1880;

    readonly Skin screen = new("tablet-logo", 800, 1180);
    readonly Sprite logo = new("scene/logo", 560, 380);
    readonly Node tablet = new Skin("tablet", 880, 1300) { Solid = true };

    protected override Node Layout()
    {
        var items = Stack.Column(18, Json_MessageBox.instance.Rows.Select(m => new MessageBox_Item(m, Open_Message)));
        tablet.Add(new Words(Type.Heading, "Popup_Message_Box_Title")).At(440, 140);
        tablet.Add(new ListView(760, 900, items) { Position = new(0, -6) });
        tablet.Add(new RoundButton("left", "mist", Back_Apps, 88)).At(440, 1166);
        tablet.Add(screen);
        screen.Add(logo);
        return new Node { Grow = new(1), Kids = [tablet] };
    }

    protected override Tween Arrive()
    {
        (tablet.Position, tablet.Scale) = (new(0, Below), new(.3f));
        tablet.MoveTo(Vector2.Zero, Tablet_Time, Ease.OutCubic);
        Swing(.3f, 1, Tablet_Time + .2f);
        logo.FadeTo(0, .7f).After(Tablet_Time + .3f);
        screen.FadeTo(0, .3f).After(Tablet_Time + .8f);
        // This tween ends last, at .6 + .3 + 1 = 1.9 seconds, after the screen's fade at 1.7, so
        // it is the one returned and the one that switches the cover off.
        return screen.ScaleTo(0, 1, Ease.InCubic).After(Tablet_Time + .3f).Then(() => screen.On = false);
    }

    protected override Tween Depart()
    {
        Swing(1, .3f, Tablet_Time);
        return tablet.MoveTo(new(0, Below), Tablet_Time, Ease.InCubic);
    }

    /// <summary>Turns about its upright axis while it grows or shrinks.</summary>
    void Swing(float from, float to, float seconds) =>
        tablet.Over(
            seconds,
            t =>
            {
                // Two whole turns make the cosine 1 at both ends, so the tablet finishes at full
                // width; a fractional count would leave it narrowed. `Abs` keeps it from being
                // mirrored. From .3 to 1, t = .125 gives height .3875 and width 0: edge-on.
                float size = from + (to - from) * t;
                tablet.Scale = new(size * MathF.Abs(MathF.Cos(t * Tablet_RotateCount * MathF.Tau)), size);
            },
            Ease.OutCubic
        );

    void Back_Apps()
    {
        Click();
        Hide();
    }

    void Open_Message(MessageBox_Item item)
    {
        Click();
        item.Open();
        // The list isn't built again, so the row has to be hidden by hand.
        item.On = false;
        Json_MessageBox.instance.Remove_MessageBox(item.Data_Message);
        if (Json_MessageBox.instance.Rows.Count == 0)
            Hide();
    }
}
