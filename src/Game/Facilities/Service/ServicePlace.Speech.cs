using Mewbay.Engine;

namespace Mewbay.Game;

// What is said: by staff at work, and by guests whom nobody has tapped yet.
public abstract partial class ServicePlace
{
    const double SpeechSeconds = 5,
        AskAfter = 1,
        AskAgainAfter = 12;

    /// <summary>Who has met so many guests knows what to do.</summary>
    const int Taught = 4;
    double nextAsk;
    SpeechBubble? bubble;

    /// <summary>A bubble would lie over the pay, and take the taps that are meant for it.</summary>
    bool CanSpeak => bubble is not { Destroyed: false } && !ItemManager.instance.LiesAt(id);

    /// <summary>While the player is being taught, staff keep their remarks to themselves.</summary>
    public void Speech()
    {
        if (InCharge_Staff is not { } staff || !CanSpeak || GameManager.instance.isTutorial)
            return;
        var look = staff.Book();
        Say(World.Chance.Pick([look.Work_00, look.Work_01, look.Work_02]), StaffAt);
    }

    /// <summary>Who has just taken his place tells a new player what to do, and does so again.</summary>
    void AskForTap()
    {
        bool asks = GameManager.instance.PlayerIsFree && Guest is { GS: Guest_State.Prepared } && Json_Guest.instance.Check_DictionaryCount() < Taught;
        wish.Points = asks;
        if (!asks)
            nextAsk = AskAfter;
        else if ((nextAsk -= World.Step) <= 0 && !Service.isSpeech && CanSpeak)
        {
            nextAsk = AskAgainAfter;
            Say("Guest_Tap_Hint", -30);
        }
    }

    /// <summary>Before the place, where it covers no face, and with its tip `x` from the middle towards whoever says it.</summary>
    void Say(string key, float x)
    {
        Sfx.Speech_Box.Play(Room);
        Service.isSpeech = true;
        bubble = Signs.Add(new SpeechBubble(key) { SpeaksFor = Guest }).At(Seat.X + x, Seat.Y + 6);
        After(SpeechSeconds, SpeechOff);
    }

    /// <summary>Also when he has finished before his words.</summary>
    void SpeechOff()
    {
        if (bubble is not { Destroyed: false })
            return;
        Cancel(SpeechOff);
        Service.isSpeech = false;
        bubble.Destroy();
    }
}
