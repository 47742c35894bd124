/*
 * Runs the fight from entrance to result. Start brings the fish in, Begin shows the controls, and
 * only when the health bar has filled does isStart let Tick work. Each tick turns the crank's
 * rounds into curFill, moves the mark after it, lets the fish swim, and counts the time over the
 * target until it hurts him or the target moves. When his strength is gone, Result_Boss stops Tick
 * and Land plays the leap and opens the result, whose closing hides this popup.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A fight with the fish that nobody has ever landed. Turning the reel drives a mark along the bar; while it is over the target, the fish
/// tires and comes up. There is nothing to win but the fight.</summary>
[Popup("UI-Popup_Fishing_Boss")]
public sealed class UI_Fishing_Boss : Popup, ITicks
{
    /// <summary>
    /// Fill is a share of the track: five rounds of the crank fill it, less what leaks away. It
    /// loses .04 a second while the finger is down and .48 when it is lifted, so a full bar empties
    /// in about two seconds.
    /// </summary>
    const float Track = 660,
        Zone = 130,
        PerRound = .2f,
        Held = .04f,
        LetGo = .48f;
    const float Strength = 100,
        Hurts = 5,
        Moves = 5;

    /// <summary>How far below the waves he is at first, and when he has no strength left.</summary>
    const float Deepest = 600,
        Highest = 300;

    readonly OpenSea sea = new();
    readonly Words Appear_Name = new(Type.Title.At(110), "Fishing_Boss");
    readonly Gauge Boss_HpBar = new(620, "rose", 50) { Alpha = 0 };
    readonly Skin track = new("bar", Track, 44),
        Obj_Fishing_TargetBar = new("bar-leaf", Zone, 44) { Anchor = new(0, .5f) };
    readonly Sprite mark = new("fx/bobber", 84) { Anchor = new(0, .5f) };
    readonly Crank crank = new(430);
    readonly Node controls = new() { Grow = new(1), Alpha = 0 };

    float boss_CurHP = Strength,
        curFill,
        damageDealy,
        moveDelay,
        swum;
    bool isStart;

    BigFish Fishing_Boss => sea.Fish;

    protected override Node Layout()
    {
        ClosesBeside = false;
        Boss_HpBar.Add(new Words(Type.Hud, "Fishing_Boss"));
        track.Add(Obj_Fishing_TargetBar).X = Track * .5f;
        track.Add(mark);
        controls.Add(track).At(540, 1270);
        controls.Add(new Words(Type.Message.In(Ink.Cream), "Fishing_Boss_Tip") { WrapAt = 760 }).At(540, 1356);
        controls.Add(crank).At(540, 1650);
        // Waits beyond the right edge until Start moves him in.
        Fishing_Boss.At(1500, OpenSea.Surface + Deepest);
        var stage = new Node { Size = World.Design, Clips = true, Solid = true };
        foreach (var part in new[] { sea, controls })
            stage.Add(part);
        stage.Add(Appear_Name).At(-600, 900);
        stage.Add(Boss_HpBar).At(540, 170);
        stage.Add(new CloseButton(Close)).At(990, 170);
        return stage;
    }

    protected override Tween Arrive()
    {
        Front.Alpha = 0;
        return Front.FadeTo(1, .35f);
    }

    /// <summary>His name passes, and then he comes himself.</summary>
    protected override void Start()
    {
        Sfx.Special_Visit.Play();
        Appear_Name.MoveTo(new(540, 900), .5f, Ease.OutCubic).After(.4f).Then(() => Appear_Name.MoveTo(new(1700, 900), .5f, Ease.InCubic).After(.8f));
        After(.9, sea.Flee);
        // He sets off at 2, after the shoal has begun to flee at .9. Begin waits for the end of
        // this move because Swim then sets his position every tick.
        Fishing_Boss.MoveTo(new(540, OpenSea.Surface + Deepest), .7f, Ease.OutBack).After(2).Then(Begin);
    }

    void Begin()
    {
        sea.Hook();
        sea.Gasp(12);
        controls.FadeTo(1, .3f);
        Boss_HpBar.FadeTo(1, .3f);
        // The fight waits for this tween, or it would overwrite the share that Hurt sets.
        Boss_HpBar.Over(.6f, t => Boss_HpBar.Share = t).Then(() => isStart = true);
    }

    /// <summary>
    /// Both X values count from the left end of the track. The 30 adds 15 of grace on each side: a
    /// target of 130 is hit within 80 of its middle.
    /// </summary>
    bool isHit => Math.Abs(mark.X - Obj_Fishing_TargetBar.X) <= (Obj_Fishing_TargetBar.Size.X + 30) / 2;

    public void Tick()
    {
        if (!isStart)
            return;
        float step = (float)World.Step;
        curFill = Math.Clamp(curFill + crank.Turned(curFill) * PerRound - (World.Input.Held ? Held : LetGo) * step, 0, 1);
        // The mark trails the fill, and the step is capped at 1 so that a long tick can't carry it
        // past.
        mark.X += (curFill * Track - mark.X) * Math.Min(1, 5 * step);
        Swim(step);
        if (!isHit)
        {
            // A miss wipes the time towards the next hurt but leaves moveDelay as it is, so the
            // target moves after five seconds of hits in all, not five in a row.
            damageDealy = 0;
            return;
        }
        moveDelay += step;
        if ((damageDealy += step) > 1)
            Hurt();
        if (moveDelay >= Moves)
            Move_TargetBar();
        // Strictly below zero: twenty hurts of 5 bring 100 to exactly 0, and the twenty-first ends
        // the fight.
        if (boss_CurHP < 0)
            Result_Boss();
    }

    /// <summary>He keeps where the target is, and struggles while he is held.</summary>
    void Swim(float step)
    {
        float left = Math.Max(0, boss_CurHP) / Strength;
        Fishing_Boss.Rage += ((isHit ? 1 : .25f) - Fishing_Boss.Rage) * Math.Min(1, 4 * step);
        swum += step * (2 + 6 * Fishing_Boss.Rage);
        // The target's place on the track shifts him up to 150 either way, and lost strength lifts
        // him: at half strength he swims around 400 + 300 + 150 = 850.
        var place = new Vector2(
            540 + (Obj_Fishing_TargetBar.X / Track - .5f) * 300 + 46 * MathF.Sin(swum),
            OpenSea.Surface + Highest + (Deepest - Highest) * left + 30 * MathF.Sin(1.6f * swum)
        );
        Fishing_Boss.Position += (place - Fishing_Boss.Position) * Math.Min(1, 5 * step);
        Fishing_Boss.Turn = (5 + 6 * Fishing_Boss.Rage) * MathF.Cos(swum);
    }

    void Hurt()
    {
        damageDealy = 0;
        boss_CurHP -= Hurts;
        Boss_HpBar.Share = boss_CurHP / Strength;
        sea.Shake(9, .3f);
        sea.Gasp(7);
    }

    void Move_TargetBar()
    {
        moveDelay = 0;
        // About half the time the target is 195 wide, in 35 of a hundred 130, otherwise 260. The
        // place is drawn after the width so that the whole target stays on the track, for 260
        // between 130 and 530.
        float wide = Zone * (World.Chance.Range(0, 100) switch { < 50 => 1.5f, < 85 => 1, _ => 2 });
        float place = World.Chance.Range(wide / 2, Track - wide / 2);
        Fishing_Boss.ScaleTo(new Vector2(place < Obj_Fishing_TargetBar.X ? 1 : -1, 1), .3f);
        Obj_Fishing_TargetBar.Size = new(wide, 44);
        Obj_Fishing_TargetBar.MoveTo(new(place, 0), .5f, Ease.InOutSine);
    }

    void Result_Boss()
    {
        // Swim would otherwise pull against the moves in Land.
        isStart = false;
        controls.FadeTo(0, .3f);
        Boss_HpBar.FadeTo(0, .3f);
        Run(Land());
    }

    IEnumerator Land()
    {
        // Takes him to the right of the boat first, so that the leap to the left passes over it.
        yield return Fishing_Boss.MoveTo(new(880, OpenSea.Surface + 200), .5f, Ease.InQuad);
        yield return sea.Leap();
        yield return Wait.Seconds(.5);
        UIManager.Open<UI_Fishing_Boss_Result>().Closed += _ => Hide();
    }
}
