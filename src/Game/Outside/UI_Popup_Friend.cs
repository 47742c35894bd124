using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A friend's poster as large as it hangs in the street, with a ticket stuck to it.</summary>
[Popup("UI-Popup_Friend")]
public sealed class UI_Popup_Friend : Popup
{
    readonly Sprite poster = new("", 930, 1240) { Solid = true };

    protected override Node Layout()
    {
        Shade = 1.4f;
        poster.Add(new CloseButton(Close) { Anchor = new(1, 0), Position = new(-22, 22) });
        return poster;
    }

    public void Show(Friend friend)
    {
        poster.Picture = friend.Poster;
        poster.Add(new Words(Type.Title.At(70), friend.Name) { Size = new(760, 100), Anchor = new(.5f, .115f) });
        poster.Add(new Words(Type.Heading, friend.Promise) { Size = new(760, 120), Anchor = new(.5f, .89f) });
        poster.Add(Ticket(friend));
    }

    /// <summary>A tap takes its code along to where codes are entered.</summary>
    static Button Ticket(Friend friend)
    {
        var ticket = new Button
        {
            Size = new(430, 112),
            Anchor = new(.5f, 1),
            Position = new(0, 22),
            Turn = -2,
            Tap = () =>
            {
                Click();
                UIManager.Open<UI_Popup_Safe>().code.Text = friend.Code;
            },
        };
        ticket.Add(new Skin("ticket") { Grow = new(1) });
        ticket.Add(Row(Icon("ticket", 70), new Label(Type.Title.At(50), friend.Code)));
        return ticket;
    }
}
