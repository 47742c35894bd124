/*
 * Shows the number of tickets beside a toggle for BlackTickets.Used. Tick copies both from the
 * game's state, so that state and not the toggle has the last word: a switch that was refused goes
 * back at the next tick.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>How many black tickets there are, and the switch that lets them stand in for ads.</summary>
public sealed class UI_BlackTicket : Node, ITicks
{
    readonly Label count = Line(Type.Heading, "", 110, 60);
    readonly Toggle use;

    public UI_BlackTicket(float width)
    {
        Size = new(width, 112);
        use = new Toggle(BlackTickets.Used, Toggle_Blackticket);
        Add(new Skin("inset") { Grow = new(1) });
        Add(Icon("ticket", 104)).At(76, 54);
        Add(count).At(190, 56);
        Add(new Words(Type.Message.Left(), "Ticket_Switch") { Size = new(width - 440, 90) }).At((width + 70) / 2, 56);
        Add(use).At(width - 96, 56);
    }

    public void Tick()
    {
        count.Text = $"{Money.Ticket.Owned}";
        use.Value = BlackTickets.Used;
    }

    void Toggle_Blackticket(bool on)
    {
        // A value that the flag already has ends here, without a click or a message.
        if (on == BlackTickets.Used)
            return;
        Click();
        if (Money.Ticket.Owned < 1)
            Tell("Popup_Blackticket_00");
        else
            BlackTickets.Used = on;
    }
}
