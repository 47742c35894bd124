/*
 * Shows one card for each lap, counted from 0, and a last one that stands for the laps beyond
 * NightWalk.Presents. The list opens at the first lap not yet taken, or at that last card once
 * they all are. Nothing is kept here: the cards are built from NightWalk when the popup is laid
 * out.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What each lap around the resort brings.</summary>
[Popup("UI-Popup_Halloween_RewardList")]
public sealed class UI_Popup_Halloween_RewardList : Popup
{
    protected override Node Layout()
    {
        var cards = Enumerable.Range(0, NightWalk.Presents + 1).Select(Card).ToArray();
        var list = new ListView(912, 1160, Stack.Grid(3, 16, cards));
        list.Reveal(cards[Math.Min(NightWalk.PresentsTaken, NightWalk.Presents)], 0);
        return Panel("Halloween_Laps_Title", 1024, list);
    }

    static ItemCard Card(int lap)
    {
        bool taken = lap < NightWalk.PresentsTaken;
        var present = taken ? NightWalk.Brings(lap) : NightWalk.Brings(lap).OrCrystals;
        var card = new ItemCard(new(Type.Name, present.Brief), present.Picture(new(present is Sum ? 130 : 236, 160)), lap % 2 == 0 ? "lilac" : "warm", present is Sum ? null : () => PresentCard.Look(present));
        // The Math.Min keeps the last card from reading Taken: with 10 presents and 12 taken, lap
        // 10 fails 10 < 10 and goes on to the last choice.
        card.Foot(
            lap < Math.Min(NightWalk.PresentsTaken, NightWalk.Presents) ? Taken
            : lap < NightWalk.Presents ? new Words(Type.Number, "Halloween_Race_Count", lap + 1)
            : new Words(Type.Name, "Halloween_Race_Further") { Size = new(244, 64) }
        );
        return card;
    }
}
