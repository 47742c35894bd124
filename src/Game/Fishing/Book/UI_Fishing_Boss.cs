/*
 * Runs a reel fight in which the player keeps a mark over a target bar until the fish has no
 * strength left. Start plays the entrance, Begin fills the gauge, and only then does isStart let
 * Tick work. Each tick turns the crank's movement into curFill, lets the mark follow it, and hurts
 * the fish or moves the target while the two meet. At the end the result popup opens, and closing
 * it hides this one too.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A fight with the fish that nobody has ever landed. Turning the reel drives a mark along the bar; while it is over the target, the fish
/// tires. There is nothing to win but the fight.</summary>
[Popup("UI-Popup_Fishing_Boss")]
public sealed class UI_Fishing_Boss : Popup, ITicks
{
    /// <summary>
    /// Held and LetGo are the shares of the bar lost per second: a full bar would drain in 25
    /// seconds while held, but in about 2 once let go.
    /// </summary>
    const float Track = 660,
        Zone = 130,
        PerRound = .2f,
        Held = .04f,
        LetGo = .48f;
    /// <summary>
    /// Twenty hits of 5 bring the strength to exactly 0, and the fight ends below 0, so the 21st
    /// hit decides it.
    /// </summary>
    const float Strength = 100,
        Hurts = 5,
        Moves = 5;

    readonly Skin stage = new("stage-cool", 840, 560) { Clips = true };
    readonly Sprite Fishing_Boss = new("boss/fish", 520, 352);

    /// <summary>Carries him about, so that he can tremble where he is.</summary>
    readonly Node current = new() { Position = new(900, 30) };
    readonly Words Appear_Name = new(Type.Title.At(72), "Fishing_Boss") { Position = new(-900, -40) };
    readonly Gauge Boss_HpBar = new(620, "rose", 34) { Position = new(0, -236) };
    readonly Skin track = new("bar", Track, 44),
        Obj_Fishing_TargetBar = new("bar-leaf", Zone, 44) { Anchor = new(0, .5f) };
    readonly Sprite mark = new("fx/bobber", 84) { Anchor = new(0, .5f) };
    readonly Crank crank = new(430);

    float boss_CurHP = Strength,
        curFill,
        damageDealy,
        moveDelay,
        swum;
    bool isStart;

    protected override Node Layout()
    {
        (ClosesBeside, Boss_HpBar.Alpha) = (false, 0);
        current.Add(Fishing_Boss);
        foreach (var part in new Node[] { current, Appear_Name, Boss_HpBar })
            stage.Add(part);
        track.Add(Obj_Fishing_TargetBar).X = Track * .5f;
        track.Add(mark);
        return Panel("Fishing_Boss", 980, stage, track, Note("Fishing_Boss_Tip"), crank);
    }

    /// <summary>His name passes, and then he comes himself.</summary>
    protected override void Start()
    {
        Sfx.Special_Visit.Play();
        Appear_Name.MoveTo(new(0, -40), .5f, Ease.OutCubic).After(.4f).Then(() => Appear_Name.MoveTo(new(900, -40), .5f, Ease.InCubic).After(.8f));
        current.MoveTo(new(0, 30), .7f, Ease.OutBack).After(2).Then(Begin);
    }

    void Begin()
    {
        Boss_HpBar.FadeTo(1, .3f);
        Boss_HpBar.Over(.6f, t => Boss_HpBar.Share = t).Then(() => isStart = true);
    }

    /// <summary>
    /// The 30 is leeway for the mark's own width: a bar 130 wide counts up to 80 to either side of
    /// its middle, one 260 wide up to 145.
    /// </summary>
    bool isHit => Math.Abs(mark.X - Obj_Fishing_TargetBar.X) <= (Obj_Fishing_TargetBar.Size.X + 30) / 2;

    public void Tick()
    {
        if (!isStart)
            return;
        float step = (float)World.Step;
        curFill = Math.Clamp(curFill + crank.Turned(curFill) * PerRound - (World.Input.Held ? Held : LetGo) * step, 0, 1);
        // The mark glides after curFill rather than jumping; the cap at 1 keeps a long step from
        // carrying it past its goal.
        mark.X += (curFill * Track - mark.X) * Math.Min(1, 5 * step);
        Swim(step);
        if (!isHit)
        {
            // A hit needs more than one unbroken second on the target, so a miss starts that count
            // again. moveDelay is kept, so the target moves after 5 seconds on it in total.
            damageDealy = 0;
            return;
        }
        moveDelay += step;
        if ((damageDealy += step) > 1)
            Hurt();
        if (moveDelay >= Moves)
            Move_TargetBar();
        if (boss_CurHP < 0)
            Result_Boss();
    }

    /// <summary>He keeps where the target is, and struggles while he is held.</summary>
    void Swim(float step)
    {
        swum += step * (isHit ? 7 : 2.5f);
        // The target's place on the track becomes an offset from the middle of the stage: at X 330
        // of 660 it is 0, and the sines add the swaying.
        var place = new Vector2((Obj_Fishing_TargetBar.X / Track - .5f) * 380 + 40 * MathF.Sin(swum), 40 + 26 * MathF.Sin(1.6f * swum));
        current.Position += (place - current.Position) * Math.Min(1, 5 * step);
        current.Turn = 6 * MathF.Cos(swum);
    }

    void Hurt()
    {
        damageDealy = 0;
        boss_CurHP -= Hurts;
        Boss_HpBar.Share = boss_CurHP / Strength;
        Fishing_Boss.Shake(14, .3f);
        Effects.Rise(Fishing_Boss, "fx/drop", 3);
    }

    void Move_TargetBar()
    {
        moveDelay = 0;
        // A roll up to 49 makes the bar 195 wide, one up to 84 makes it 130, and a higher one 260.
        float wide = Zone * (World.Chance.Range(0, 100) switch { <= 49 => 1.5f, <= 84 => 1, _ => 2 });
        // Half the width is kept free at both ends so that the whole bar stays on the track: at
        // 260 wide its middle lies between 130 and 530.
        float place = World.Chance.Range(wide / 2, Track - wide / 2);
        // This compares with the target's old place, so it has to come before the move.
        current.ScaleTo(new Vector2(place < Obj_Fishing_TargetBar.X ? 1 : -1, 1), .3f);
        Obj_Fishing_TargetBar.Size = new(wide, 44);
        Obj_Fishing_TargetBar.MoveTo(new(place, 0), .5f, Ease.InOutSine);
    }

    void Result_Boss()
    {
        // Stops Tick first, so that the result opens only once.
        isStart = false;
        UIManager.Open<UI_Fishing_Boss_Result>().Closed += _ => Hide();
    }
}

/// <summary>He is landed, looked at, and let go.</summary>
[Popup("UI-Popup_Fishing_Boss_Result")]
public sealed class UI_Fishing_Boss_Result : Popup
{
    protected override Node Layout()
    {
        Sfx.Event_Chrismas_Success.Play();
        var stage = new Skin("stage", 660, 420) { Clips = true, Kids = [Rays(), new Sprite("boss/fish", 560, 380)] };
        return Panel("Fishing_Result_Title", 800, stage, Say("Fishing_Boss_Message"), Button("Button_Ok", Leave, Tone.Buy));
    }
}
