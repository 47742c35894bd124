using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The place at the side of the screen where whoever has something to ask for looks in. Once in a while he speaks up. The guide
/// speaks from the reception, if he stands there.</summary>
public sealed class GiverButton : Node, ITicks
{
    const float Large = 112;
    const double LookEvery = 1;

    public readonly Button Icon;
    readonly Sprite glow = new("fx/ray", 2.2f * Large) { Tint = Rgba.Hex("#FFD76A") },
        face = new("", 1.1f * Large) { Position = new(0, -10) };
    readonly Skin plate = new("round-butter") { Grow = new(1) };

    /// <summary>Over his own head, where no portrait can beam.</summary>
    readonly Badge ready = new("!", 44) { Position = new(8, -6), On = false };
    readonly Words calls =
            new(Type.Name, "Guide_Quest_Message_00")
            {
                Grow = new(1),
                Size = new(-64, -28),
                Position = new(10, 0),
            },
        tells =
            new(Type.Message, "Guide_Hello")
            {
                Grow = new(1),
                Size = new(-80, -40),
                Position = new(10, 0),
            };

    /// <summary>What he calls now and then, and what he has to tell just now.</summary>
    readonly Skin bubble,
        speech;
    Giver? giver;
    double looked = -LookEvery,
        speaksUntil;
    bool arriving;

    /// <summary>It lies on him when he has come for the first time, until he is tapped.</summary>
    readonly AlphaModule light = World.Current.Screens.Front.Add(new AlphaModule { Order = Pointer.Highest + 1 });
    bool lit;

    public GiverButton()
    {
        glow.TurnTo(360, 24).Loop();
        bubble = Bubble(260, 110, calls);
        Icon = Add(
            new Button
            {
                Size = new(Large),
                Round = true,
                On = false,
                Tap = Open,
            }
        );
        foreach (
            var part in new Node[]
            {
                glow,
                plate,
                face,
                ready,
                bubble,
            }
        )
            Icon.Add(part);
        bubble.SpeaksFor = Icon;
        speech = World.Screens.Front.Add(Bubble(640, 190, tells));
        speech.Order = light.Order + 1;
    }

    static Skin Bubble(float width, float height, Words words) =>
        new("speech-left", width, height)
        {
            Anchor = new(1, .5f),
            Pivot = new(0, .5f),
            On = false,
            Kids = [words],
        };

    public void Tick()
    {
        // Other screens come before what he says, and before his light.
        bool alone = !World.Screens.AnyVisible;
        speech.On = alone && World.Time < speaksUntil;
        bubble.Alpha = speech.On ? 0 : 1;
        if (!arriving)
            Icon.Position = Place(giver);
        if (speech.On)
            speech.Position = speech.PositionAt(Icon.ToScreen(Icon.Size * new Vector2(1, .5f)) + new Vector2(44, 0));
        if (lit)
            light.On = alone && !GameManager.instance.isTutorial;
        else if (!arriving)
            Settle();
        if (arriving || World.Time - looked < LookEvery || !GameManager.instance.PlayerIsFree)
            return;
        looked = World.Time;
        Look();
    }

    /// <summary>In his own room the guide is to be found at the reception.</summary>
    static bool Receives(Giver? who) => who == Giver.Guide && ScreenControl.instance.Here == MassageManager.instance.Room;

    static Porter Porter => MassageManager.instance.Porter;

    Vector2 Place(Giver? who) => Receives(who) ? Icon.PositionAt(MassageManager.instance.Room.ToScreen(Porter.Face)) : default;

    /// <summary>Pang's portrait beside Pang would be one Pang too many. While he is on his round, his list lies there.</summary>
    void Settle()
    {
        bool receives = Receives(giver),
            himself = receives && Porter.On;
        // Who has nothing to ask for lets one look into the till.
        Porter.SpeaksFor = himself ? Icon : Data_Counter.instance;
        glow.Alpha = plate.Alpha = face.Alpha = himself ? 0 : 1;
        ready.On = himself && glow.On;
        face.Picture =
            giver == null ? ""
            : receives ? "icon/quest"
            : $"head/{giver.Look}{(glow.On ? "/happy" : "")}";
        bubble.Look = receives ? "speech" : "speech-left";
        calls.Position = receives ? new(0, -12) : new(10, 0);
        // The sign beside him stays free.
        bubble.Y = receives ? -34 : 0;
        (bubble.Anchor, bubble.Pivot) = receives ? (new Vector2(.5f, 0), new Vector2(.5f, 1)) : (new(1, .5f), new(0, .5f));
    }

    /// <summary>Asks the tables who is there, and whether his quest is done.</summary>
    void Look()
    {
        if (Newcomer != null)
        {
            // Who has nothing left to ask for goes before the next one comes.
            if (giver != null)
                Restart(null);
            return;
        }
        var present = Giver.Present;
        if (present != giver)
            Restart(present);
        bool done = giver?.Current is { } quest && giver.Ready(quest);
        glow.On = done;
        calls.Set(done ? "Guide_Quest_Message_01" : "Guide_Quest_Message_00");
    }

    void Restart(Giver? present)
    {
        giver = present;
        Icon.On = false;
        Icon.On = present != null;
        if (Icon.On)
            Icon.Run(Talk());
    }

    IEnumerator Talk()
    {
        while (true)
        {
            (bubble.On, bubble.Scale) = (true, new(0, 1));
            yield return Wait.Seconds(5);
            bubble.ScaleTo(1, .8f, Ease.OutBack);
            yield return Wait.Seconds(10);
            bubble.ScaleTo(new Vector2(0, 1), .8f, Ease.InBack);
            yield return Wait.Seconds(5);
        }
    }

    /// <summary>Somebody comes for the first time. Until he has been introduced he has nothing to ask for.</summary>
    public Giver? Newcomer => Giver.Present is { Known: false } newcomer ? newcomer : null;

    /// <summary>Somebody introduces himself, or has something to tell.</summary>
    public bool Speaks => arriving || World.Time < speaksUntil;

    public void Introduce()
    {
        arriving = true;
        Run(Arrive(Newcomer!));
    }

    /// <summary>He grows in the middle of the screen, and then takes his place.</summary>
    IEnumerator Arrive(Giver newcomer)
    {
        // Only the guide comes again when he was interrupted.
        newcomer.Known = newcomer != Giver.Guide;
        (Icon.On, Icon.Enabled, glow.On, bubble.On) = (true, false, true, false);
        glow.Alpha = plate.Alpha = face.Alpha = 1;
        face.Picture = $"head/{newcomer.Look}/happy";
        (Icon.Position, Icon.Scale) = (Icon.PositionAt(World.Design * new Vector2(.5f, .46f)), default);
        Sfx.Special_Visit.Play();
        Icon.ScaleTo(2, 1.1f, Ease.InQuint);
        yield return Wait.Seconds(1.75);
        var middle = Icon.Position;
        // The player may be on his way to another room.
        Icon.Over(.75f, t => Icon.Position = Vector2.Lerp(middle, Place(newcomer), t));
        yield return Icon.ScaleTo(1, .75f);
        (newcomer.Known, arriving, Icon.Enabled) = (true, false, true);
        Look();
        if (newcomer != Giver.Guide)
            yield break;
        lit = true;
        light.Set_RectSize(Icon);
        Say("Guide_Hello", double.PositiveInfinity, after: 1);
    }

    void Say(string key, double seconds, float after = 0)
    {
        tells.Set(key);
        speaksUntil = World.Time + seconds;
        speech.Alpha = 0;
        speech.FadeTo(1, .5f).After(after);
    }

    /// <summary>Tells of something when it matters for the first time, and points at it.</summary>
    public void Explain(string key, Node thing)
    {
        World.Platform.Preferences.Set(key, 1);
        Say(key, 10);
        Pointer.instance.At(() => thing);
    }

    void Open()
    {
        if (giver == null || !GameManager.instance.isGameInitialize)
            return;
        Kit.Click();
        (lit, speaksUntil) = (false, 0);
        light.Off();
        UIManager.Open<UI_Popup_GiverQuest>(giver.Screen);
    }
}
