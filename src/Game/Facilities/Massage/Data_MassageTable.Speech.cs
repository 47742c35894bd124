/*
 * Puts one of three remarks of the masseur in charge into a bubble above the table. Speech also
 * raises the room-wide isSpeech flag, and SpeechOff lowers it again after five seconds.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

// What masseurs say at work.
public sealed partial class Data_MassageTable
{
    const double SpeechSeconds = 5;
    SpeechBubble? bubble;

    public void Speech()
    {
        if (InCharge_Staff is not { } staff || bubble is { Destroyed: false })
            return;
        Sfx.Speech_Box.Play();
        MassageManager.instance.isSpeech = true;
        var look = Json_Dictionary_Staff_Massage.instance.Rows[staff.type];
        string key = World.Chance.Pick([look.Work_00, look.Work_01, look.Work_02]);
        bubble = Add(new SpeechBubble(key)).At(Size.X / 2 + 60, -70);
        After(SpeechSeconds, SpeechOff);
    }

    /// Also when he has finished before his words.
    void SpeechOff()
    {
        if (bubble is not { Destroyed: false })
            return;
        // Without this, the timer still running could cut the next bubble short.
        Cancel(SpeechOff);
        MassageManager.instance.isSpeech = false;
        bubble.Destroy();
    }
}
