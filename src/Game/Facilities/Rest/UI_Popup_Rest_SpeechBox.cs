/*
 * Lets a sleeper say one of three lines, and drops honor at his cushion when the popup closes.
 * Show_Speech must be called after opening, while he still lies there, because it reads his name,
 * portrait and words from the cushion.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What somebody says half asleep. Whoever listens is thanked.</summary>
[Popup("UI-Popup_Rest_SpeechBox")]
public sealed class UI_Popup_Rest_SpeechBox : Popup
{
    readonly TalkBox box = new();

    protected override Node Layout()
    {
        box.Read = Leave;
        box.Position = new(0, 300);
        return box;
    }

    public void Show_Speech(Data_Rest_Cushion cushion)
    {
        var look = cushion.Staff!.Book();
        string words = World.Chance.Pick([look.Rest_00, look.Rest_01, look.Rest_02]);
        box.Say(Texts.Get(look.Name), $"portrait/{cushion.Staff!.Figure()}", Texts.Get(words));
        Deeds.Count(Deed.SleeperHeard);
        // Whichever way the box closes.
        Closed += _ => cushion.Drop_Honor();
    }
}
