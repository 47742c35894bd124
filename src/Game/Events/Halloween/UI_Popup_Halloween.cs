/*
 * Plays out the night walk: a roll moves the figure over the ring of stones, shows what the last
 * stone gives, and a finished lap offers its present at the gate. The rules and the saved state
 * live in NightWalk, which has settled a roll before the first hop is seen; Follow only acts out
 * the Journey it gets back. While that runs, walking bars a second roll and the taking of a
 * present. Tick picks the button to show from walking and NightWalk, and ShowPrize has to be
 * called again whenever laps or presents taken have changed.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Mei walks around the resort by night, from stone to stone, and what the lap brings stands at the gate.</summary>
[Popup("UI-Popup_Halloween")]
public sealed class UI_Popup_Halloween : Popup, ITicks, IDeals
{
    public static readonly Vector2 Garden = new(912, 1190);
    const float Hop = .5f,
        Tall = .72f;

    readonly Sprite garden = new("walk/garden", Garden.X, Garden.Y) { Clips = true };
    /// <summary>
    /// In the order of NightWalk.Stones and NightWalk.Places, so one index serves all three.
    /// </summary>
    readonly Sprite[] stones = [.. NightWalk.Stones.Select(Lay)];
    readonly Figure mei = new("business/mei/halloween") { Scale = new(Tall) };
    readonly Die die = new("die/", new(-300, -60), new(-180, 190)) { On = false };
    readonly Words laps = new(Type.Hud.At(36), "");
    readonly Node prize = new() { Size = new(400, 260), Pivot = new(.5f, 1) };
    readonly Badge errands = new() { On = false };
    readonly RoundButton ads = new("ad", "butter", Opens("UI-Popup_Halloween_AD_Dice"));
    readonly SoapButton roll,
        take;

    /// <summary>In the place of the button, where it could do nothing.</summary>
    readonly Words source = new(Type.Name, "Halloween_Walk_Dice");

    /// <summary>What the roll has brought, until it flies.</summary>
    Delivery? money;
    bool walking;

    public UI_Popup_Halloween()
    {
        source.Size = new(330, 112);
        roll = Button("Minigame_Dice_Roll", Roll, Tone.Buy, 330);
        take = Button("Halloween_Event_003", Get_CompleteReward, Tone.Honey, 330);
    }

    public Money? DealsIn => Money.Dice;

    protected override Node Layout()
    {
        foreach (var (stone, at) in stones.Zip(NightWalk.Places))
            garden.Add(stone).At(at.X, at.Y);
        garden.Add(new Node { Grow = new(1), ByDepth = true, Kids = [prize.At(Garden.X / 2, 946), mei] });
        garden.Add(laps).At(Garden.X / 2, 838);
        garden.Add(die);
        // The saved place, which after an interrupted walk is already the end of that walk.
        var place = NightWalk.Places[NightWalk.Place];
        mei.At(place.X, place.Y);
        ShowPrize(NightWalk.Next);
        Tick();
        Closed += _ => Collect();
        var quests = new RoundButton("quest", "mist", Opens("UI-Popup_Halloween_Quest"));
        quests.Add(errands);
        return Panel(
            "Halloween_Walk_Title",
            1024,
            garden,
            Row(
                quests,
                new RoundButton("gift", "blush", Opens("UI-Popup_Halloween_RewardList")),
                new Node { Size = roll.Size, Kids = [roll, take, source] },
                ads,
                UI_Popup_Event_Help.Button("Halloween_Walk_Help")
            ),
            Until("Halloween_Until", Texts.Get(Feast.Halloween.Until))
        );
    }

    protected override void Start() => UI_Popup_Event_Help.Explain("Halloween_Walk_Help", Feast.Halloween.Seen);

    /// <summary>
    /// Stone 0 is the gate and gets its own picture, though it carries crystals like others.
    /// </summary>
    static Sprite Lay(Stone stone, int number) =>
        new(number == 0 ? "walk/gate" : "walk/stone", 132, 92)
        {
            Kids =
            [
                new Sprite(
                    stone switch
                    {
                        Stone.Crystals => "icon/crystal",
                        Stone.Apples => "icon/apple",
                        Stone.Die => "icon/dice",
                        Stone.DieForAd => "icon/ad",
                        Stone.Bench => "walk/bench",
                        _ => "walk/bats",
                    },
                    stone is Stone.Bench or Stone.Bats ? 100 : 62
                )
                {
                    Y = -22,
                },
            ],
        };

    public void Tick()
    {
        errands.On = Json_Event_Halloween_Quest.instance.isComplete;
        // Exactly one of roll, take and source is on. MayRoll is false while a present waits, so
        // roll and take exclude each other, and source fills the gap when there is neither a die
        // nor a present. During a walk roll stays visible, even if the last die was spent on it.
        roll.On = walking || NightWalk.MayRoll;
        take.On = !walking && NightWalk.PresentWaits;
        source.On = !roll.On && !take.On;
    }

    /// <summary>It stands at the gate from the start, so that one knows what one walks for.</summary>
    public void ShowPrize(Present present)
    {
        // Counts the lap being walked for: with two presents taken it shows 3.
        laps.Set("Halloween_Race_Count", NightWalk.PresentsTaken + 1);
        prize.Clear();
        prize.Add(new Sprite("glow/lamp", 460) { Blend = Blend.Add, Alpha = NightWalk.PresentWaits ? 1 : .6f }).At(200, 90);
        var picture = prize.Add(present.Picture(new(220, 160))).At(200, 90);
        var name = new Label(Type.Name, present.Name) { Size = new(376, 76) };
        prize.Add(new Skin("pill", 410, 88) { Kids = [name] }).At(200, 218);
        if (!NightWalk.PresentWaits)
            return;
        // Lies over the picture and the name, so a tap on the prize does the same as the take
        // button. It exists only while a present waits.
        prize.Add(new Button { Size = new(400, 250), Tap = Get_CompleteReward }).At(200, 125);
        picture.ScaleTo(1.16f, .6f, Ease.InOutSine).Loop(-1, back: true);
    }

    void Roll()
    {
        // NightWalk.Roll spends a die without checking, so the check has to come first.
        if (!walking && NightWalk.MayRoll)
            Run(Follow(NightWalk.Roll()));
    }

    IEnumerator Follow(Journey way)
    {
        money = way.Money;
        Walking(true);
        (die.On, die.Alpha) = (true, 1);
        yield return die.Roll(way.Face);
        mei.Clip = "Walk";
        // Hops to where the die leads, not yet to where the bats may bring her. The remainder
        // closes the ring of 20: from 18 with a 4 she touches 19, 0, 1 and 2.
        for (int step = 1; step <= way.Face; step++)
            yield return HopTo((way.From + step) % stones.Length, step);
        mei.Clip = "Idle";
        // Both nests lead to a stone with a die (9 to 4, 18 to 13), so a carried walk goes on to
        // show that gain below.
        if (way.Carried)
            yield return Carry(way.End);
        else if (NightWalk.Stones[way.End] == Stone.Bench)
            yield return Rest();
        die.FadeTo(0, .3f);
        if (way.Gain is { } gain)
            yield return Show(gain, stones[way.End]);
        Walking(false);
        // The walk may have closed a lap. Drawn anew, the prize lights up and can be tapped; this
        // waits until here so that the screen doesn't run ahead of the figure.
        ShowPrize(NightWalk.Next);
        if (NightWalk.Stones[way.End] == Stone.DieForAd)
            UIManager.Open<UI_AdReward>("UI-Popup_Halloween_AD_Dice_InBoard");
    }

    void Walking(bool on)
    {
        walking = on;
        // Tick keeps the button in sight during the walk, so it has to be disabled here.
        roll.Enabled = !on;
    }

    IEnumerator HopTo(int stone, int step)
    {
        var to = NightWalk.Places[stone];
        mei.Mirrored = to.X < mei.X;
        yield return mei.JumpTo(to, 64, 1, Hop);
        Sfx.Halloween_Char_Move.Play(step * .1f);
        mei.Scale = new(Tall * 1.14f, Tall * .84f);
        mei.ScaleTo(Tall, .25f, Ease.OutBack);
        stones[stone].Punch(.12f, .25f);
        // Stone 0 is the gate, so passing it means a full lap, and the prize there sparkles even
        // if she hops on.
        if (stone != 0)
            yield break;
        Sfx.Get_Dictionary.Play();
        Effects.Rise(prize, "fx/star", 14);
    }

    /// <summary>Nothing lies here, but the view is fine.</summary>
    IEnumerator Rest()
    {
        mei.Clip = "Sit";
        Sfx.Rest_Speechbox.Play();
        Effects.Rise(mei, "fx/note", 4);
        yield return Wait.Seconds(1);
    }

    /// <summary>The Duke means well, but he flies by ear.</summary>
    IEnumerator Carry(int to)
    {
        var bat = mei.Add(new Node { Position = new(0, -420), Kids = [new Guest_Special_Duke_BatForm()] });
        yield return bat.MoveTo(new(0, -150), .6f, Ease.OutCubic);
        var notice = UIManager.Open<UI_Popup_Message>("UI-Popup_Halloween_Trap")!;
        // Of the two places the bats lead to, 4 lies in the first half of the 20 stones and 13 in
        // the second, so each nest has its own message.
        notice.SetMessage(to < stones.Length / 2 ? "Halloween_Popup_Minigame_Message_03" : "Halloween_Popup_Minigame_Message_04");
        // She isn't flown off before the player has closed the message.
        yield return Wait.Until(() => !notice.Visible);
        mei.Mirrored = NightWalk.Places[to].X < mei.X;
        yield return mei.ArcTo(NightWalk.Places[to], new(0, -130), 1.4f, Ease.InOutSine);
        Sfx.Halloween_Char_Move.Play();
        // The bat is a child of the figure, which is why it travelled along without a tween of its
        // own. Its departure isn't waited for, and it removes itself at the end.
        bat.MoveTo(new(300, -900), .9f, Ease.InQuad).Then(bat.Destroy);
    }

    /// <summary>It springs from the stone, is looked at, and flies to its counter.</summary>
    IEnumerator Show(Sum gain, Node stone)
    {
        var icon = new Sprite("icon/" + gain.Kind.Icon, 110);
        // Keeps the middle between x 190 and 722, so that the row isn't cut off at the garden's
        // edge: a stone at 74 shows its gain at 190.
        var shown = garden.Add(Row(icon, new Label(Type.Gain.At(60), gain.Name))).At(Math.Clamp(stone.X, 190, Garden.X - 190), stone.Y - 60);
        shown.Scale = default;
        shown.MoveTo(shown.Position - new Vector2(0, 160), .5f, Ease.OutBack);
        shown.ScaleTo(1, .5f, Ease.OutBack);
        Sfx.Get_Dictionary.Play();
        mei.Clip = "Cheer";
        yield return Wait.Seconds(1.2);
        mei.Clip = "Idle";
        for (int piece = 0; piece < 4; piece++)
            money?.Send(icon.Middle);
        shown.Destroy();
    }

    /// <summary>Whoever leaves early has it all the same.</summary>
    void Collect()
    {
        // Null before the first roll and after one that brought nothing.
        if (money != null)
            ItemManager.instance.Received(money);
    }

    void Get_CompleteReward()
    {
        if (walking || !NightWalk.PresentWaits)
            return;
        Sfx.Get_Dictionary.Play();
        // Has to be read before Take, which raises PresentsTaken and so makes Next answer the
        // following lap's present.
        var present = NightWalk.Next;
        UIManager.Open<UI_Popup_Present>("UI-Popup_Halloween_Complete")!.Show_Given([present], NightWalk.Take());
        ShowPrize(NightWalk.Next);
    }

    public override bool Refuses() => walking;
}
