using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// A fight with the fish that nobody has ever landed. Turning the reel drives a mark along the bar; while it is over the target, the fish
/// tires. There is nothing to win but the fight.
[Popup("UI-Popup_Fishing_Boss")]
public sealed class UI_Fishing_Boss : Popup, ITicks
{
    const float Track = 660,
        Zone = 130,
        PerRound = .2f,
        Held = .04f,
        LetGo = .24f;
    const float Strength = 100,
        Hurts = 5,
        Moves = 5;

    readonly Skin stage = new("stage-cool", 840, 560) { Clips = true };
    readonly Sprite Fishing_Boss = new("boss/fish", 620, 420) { Position = new(900, 20) };
    readonly Words Appear_Name = new(Type.Title.At(72), "Fishing_Boss") { Position = new(-900, -40) };
    readonly Gauge Boss_HpBar = new(620, "rose", 34) { Position = new(0, -236) };
    readonly Skin track = new("bar", Track, 44),
        Obj_Fishing_TargetBar = new("bar-leaf", Zone, 44) { Anchor = new(0, .5f) };
    readonly Sprite mark = new("fx/bobber", 84) { Anchor = new(0, .5f) };
    readonly Crank crank = new(430);

    float boss_CurHP = Strength,
        curFill,
        damageDealy,
        moveDelay;
    bool isStart;

    protected override Node Layout()
    {
        (ClosesBeside, Boss_HpBar.Alpha) = (false, 0);
        foreach (var part in new Node[] { Fishing_Boss, Appear_Name, Boss_HpBar })
            stage.Add(part);
        track.Add(Obj_Fishing_TargetBar).X = Track * .5f;
        track.Add(mark);
        return Panel("Fishing_Boss", 980, stage, track, Note("Fishing_Boss_Tip"), crank);
    }

    /// His name passes, and then he comes himself.
    protected override void Start()
    {
        Sfx.Special_Visit.Play();
        Appear_Name.MoveTo(new(0, -40), .5f, Ease.OutCubic).After(.4f).Then(() => Appear_Name.MoveTo(new(900, -40), .5f, Ease.InCubic).After(.8f));
        Fishing_Boss.MoveTo(new(0, 30), .7f, Ease.OutBack).After(2).Then(Begin);
    }

    void Begin()
    {
        Boss_HpBar.FadeTo(1, .3f);
        Fishing_Boss.TurnTo(4, 1.3f, Ease.InOutSine).Loop(-1, back: true);
        Boss_HpBar.Over(.6f, t => Boss_HpBar.Share = t).Then(() => isStart = true);
    }

    bool isHit => Math.Abs(mark.X - Obj_Fishing_TargetBar.X) <= (Obj_Fishing_TargetBar.Size.X + 30) / 2;

    public void Tick()
    {
        if (!isStart)
            return;
        float step = (float)World.Step;
        curFill = Math.Clamp(curFill + crank.Turned(curFill) * PerRound - (World.Input.Held ? Held : LetGo) * step, 0, 1);
        mark.X += (curFill * Track - mark.X) * Math.Min(1, 5 * step);
        if (!isHit)
        {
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
        float wide = Zone * (World.Chance.Range(0, 100) switch { <= 49 => 1.5f, <= 84 => 1, _ => 2 });
        Obj_Fishing_TargetBar.Size = new(wide, 44);
        Obj_Fishing_TargetBar.MoveTo(new(World.Chance.Range(wide / 2, Track - wide / 2), 0), .5f, Ease.InOutSine);
    }

    void Result_Boss()
    {
        isStart = false;
        UIManager.Open<UI_Fishing_Boss_Result>().Closed += _ => Hide();
    }
}

/// He is landed, looked at, and let go.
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
