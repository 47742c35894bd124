using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Three darts for a board that swings past on its line. A dart flies straight up and stays where it lands; two on the board win.</summary>
[Popup("UI-Popup_Minigame_Dart")]
public sealed class UI_Popup_Minigame_Dart : Minigame
{
    /// <summary>How far the board swings to both sides, and how long it takes from end to end. There it is out of sight.</summary>
    const float Way = 545,
        Pass = 5;

    /// <summary>So far from the middle of the board a dart sticks; a little further out it meets the rim and falls.</summary>
    const float Face = 60,
        Rim = 76;
    const float High = -108,
        Flight = .2f;
    const int Enough = 2;

    readonly Node stage = new() { Size = new(880, 640), Clips = true },
        lane = new() { Scale = new(1.25f), Order = 1 };
    readonly Sprite target = new("darts/board", 240) { Position = new(-Way, High) };
    readonly Figure Mei = Player("business/mei", -170),
        rival = Player("special/16", 290);
    readonly Sprite[] Lifes = [.. Enumerable.Range(0, 3).Select(_ => new Sprite("darts/dart", 84) { Turn = 40 })];
    readonly SoapButton Btn_Shot;
    bool isShot;

    public UI_Popup_Minigame_Dart()
        : base("Minigame_Dart_Title", "Popup_Alba_Message_01", "Minigame_Alba_Help")
    {
        Btn_Shot = Button("Minigame_Dart_Throw", () => { }, Tone.Buy, 420);
        (Btn_Shot.Press, Btn_Shot.Enabled) = (Shoot, false);
    }

    static Figure Player(string look, float x) => new(look) { Position = new(x, 296), Scale = new(1.25f), Order = 2 };

    /// <summary>It leaves the paw as soon as the finger goes down: a moment later the board is elsewhere.</summary>
    void Shoot() => isShot = true;

    protected override IEnumerable<Node> Table()
    {
        stage.Add(new Sprite("darts/cabin", 880, 640));
        lane.Add(target);
        foreach (var thing in new Node[] { lane, Mei, rival, new Button { Grow = new(1), Press = Shoot } })
            stage.Add(thing);
        return [Row(Lifes), stage, Btn_Shot];
    }

    protected override IEnumerator Play()
    {
        int hits = 0;
        for (int thrown = 0; hits < Enough && thrown - hits < Enough; thrown++)
        {
            var dart = lane.Add(new Sprite("darts/dart", 140) { Pivot = new(.5f, .04f), Position = new(0, 96), Order = 1 });
            dart.Punch();
            (Mei.Clip, rival.Clip) = ("Idle", "Idle");
            target.X = -Way;
            target.MoveTo(new(Way, High), Pass).Loop(back: true);
            (Btn_Shot.Enabled, isShot) = (true, false);
            yield return Wait.Until(() => isShot);
            Btn_Shot.Enabled = false;
            yield return Throw(dart, High + 24 * (thrown - 1));
            float off = Math.Abs(target.X);
            bool hit = off <= Face;
            if (hit)
                hits++;
            Land(dart, off);
            Mark(Lifes[thrown], hit);
            (Mei.Clip, rival.Clip) = hit ? ("Cheer", "Sad") : ("Sad", "Cheer");
            yield return Wait.Seconds(1);
            yield return target.MoveTo(new(Way, High), .4f, Ease.InQuad);
        }
        if (hits < Enough)
            Lost();
        else
            Win();
    }

    IEnumerator Throw(Sprite dart, float height)
    {
        Sfx.Fishing_Casting.Play();
        dart.ScaleTo(.7f, Flight);
        yield return dart.MoveTo(new(0, height), Flight);
        target.StopTweens(Channel.Place);
    }

    /// <summary>On the board it sticks and swings on with it, beside it in the wall.</summary>
    void Land(Sprite dart, float off)
    {
        (off <= Face ? Sfx.Anniversary_Card_Success : Sfx.Anniversary_Card_Fail).Play();
        dart.Order = -1;
        if (off <= Face)
        {
            dart.MoveInto(target);
            target.ShakeTurn(7, .5f);
            Effects.Rise(target, "fx/star", 5);
        }
        else if (off <= Rim)
            Fall(dart);
        else
            dart.ShakeTurn(8, .4f);
    }

    static void Fall(Sprite dart)
    {
        dart.TurnTo(200, .6f);
        dart.JumpTo(new(60, 250), 60, 1, .6f, Ease.InQuad);
    }

    static void Mark(Sprite dart, bool hit)
    {
        dart.Punch(.3f);
        if (hit)
            dart.Add(new Sprite("fx/star", 58) { Turn = -dart.Turn, Position = new(0, -24) });
        else
            (dart.Alpha, dart.Turn) = (.45f, 160);
    }

    void Win()
    {
        double honor = Money.Honor.Owned;
        int few = (int)Math.Clamp(honor * .01, 30, 500);
        var (prize, amount) = World.Chance.Range(0, 100) switch
        {
            < 30 => (Money.Apple, Math.Truncate(honor) * 40),
            < 60 => (Money.Wool, few),
            < 90 => (Money.Shell, few),
            _ => (Money.Honor, 50),
        };
        Won(new(prize, amount));
    }
}
