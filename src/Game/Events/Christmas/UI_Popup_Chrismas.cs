/*
 * Lays out the Christmas room with its buttons and keeps the sock counter, the postcard button and
 * the errand badge up to date. Socks holds the count and the drying time; Tick here only reads
 * them. The socks in the picture are a SockLine, which ticks by itself.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The Christmas room: socks dry over the fire, and lead out into the snow. Its market takes what one brings back.</summary>
[Popup("UI-Popup_Chrismas")]
public sealed class UI_Popup_Chrismas : Popup, IDeals, ITicks
{
    const float Wide = 900;
    readonly Label left = Line(Type.Heading, "", 300, 60);
    readonly Badge quests = new("!", 40);
    /// <summary>
    /// Made in Layout, and must be there before Tick first runs.
    /// </summary>
    SoapButton postcard = null!;

    public Money? DealsIn => Money.Chrismasball;

    protected override Node Layout()
    {
        postcard = PlainButton("", Opens("UI-Popup_Chrismas_AD"), Tone.Honey, 300);
        var errands = Button("Event_Errands", Opens("UI-Popup_Chrismas_Quest"), Tone.Use, 280);
        errands.Add(quests);
        var play = Button("Minigame_Snowballs", Start_Minigame, Tone.Buy, 460);
        play.Add(new Sprite("icon/socks", 76) { Anchor = new(0, .5f), Position = new(54, -6) });
        var panel = Panel(
            "Christmas_Room",
            1010,
            Room(),
            Row(left, postcard),
            play,
            Row(Button("Stall_Christmas", Opens("UI-Popup_Chrismas_Store"), Tone.Ember, 440), errands),
            Until(Feast.Christmas.Until)
        );
        UI_Popup_Event_Help.Corner(panel, "Christmas_Shop_Manual_Content_01");
        // Fills the texts and switches before the panel is first seen. It comes last because Tick
        // needs the postcard button.
        Tick();
        return panel;
    }

    protected override void Start() => UI_Popup_Event_Help.Explain("Christmas_Shop_Manual_Content_01", Feast.Christmas.Seen);

    static Node Room()
    {
        var snow = new Emitter
        {
            Pictures = ["fx/snow"],
            Size = new(210, 10),
            Speed = new(0, 40),
            SpeedSpread = new(10, 14),
            Life = 4,
            Large = 12,
            LargeSpread = 5,
            Rate = 6,
        };
        var fire = new Sprite("glow/lamp", 700) { Blend = Blend.Add };
        fire.ScaleTo(1.08f, .9f, Ease.InOutSine).Loop(-1, back: true);
        return new Node
        {
            Size = new(Wide, 620),
            Clips = true,
            Kids =
            [
                new Sprite("snowball/room", Wide, 620),
                new Node { Size = new(210, 170), Clips = true, Kids = [snow.At(105, 0)] }.At(198, 190),
                new SockLine().At(600, 190),
                fire.At(600, 470),
                new Figure("business/pang/christmas") { Clip = "Sit", Scale = new(1.25f) }.At(330, 560),
                new Figure("business/mei/christmas") { Clip = "Rest", Scale = new(1.1f) }.At(160, 570),
            ],
        };
    }

    public void Tick()
    {
        quests.On = Json_Event_Christmas_Quest.instance.isComplete;
        // A full line shows no countdown, because Socks.Tick stops the clock while it is full.
        left.Text = Socks.Full ? $"{Texts.Icon("icon/socks")} {Socks.Count} / {Socks.Most}" : $"{Texts.Icon("icon/socks")} {Socks.Count} / {Socks.Most}  {Time(Socks.Left)}";
        // The button is hidden when no sock would fit, but only disabled when the ads are used up,
        // so that their count can still be read.
        postcard.On = !Socks.Full;
        postcard.Enabled = !Socks.Ads.Reached;
        postcard.Label.Text = $"{Texts.Icon(ADManager.Icon)} {Socks.Ads}";
    }

    static void Start_Minigame()
    {
        Click();
        // Only checks that a sock is there. None is taken at this point, so the preparing popup
        // can be opened without a sock being spent here.
        if (Socks.Count < 1)
            Tell("Christmas_Event_Message_01");
        else
            UIManager.Open<UI_Popup_Chrismas_Prepare_Minigame>();
    }
}
