/*
 * Plays a shell game as one coroutine. Play slides the table in, lifts all cups to show the light,
 * lowers them, makes seven swaps, then waits for a tap and ends in Won or Lost. Cur_Objects is
 * ordered by place and changes with each swap, while Object_B keeps pointing to the cup that hides
 * the light, so the winner is found by comparing references. A tap does no more than fill picked,
 * which Play waits for.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A light hides under the middle one of three cups, and they change places. Whoever has kept his eye on it finds it again.</summary>
[Popup("UI-Popup_Minigame_Halloween_2022")]
public sealed class UI_Popup_Minigame_Halloween_2022 : Minigame
{
    const int Moves = 7,
        Tickets = 5;
    const float Gap = 250,
        Ground = 230,
        Lift = 160,
        MoveTime = .35f;

    /// <summary>Which two places change, and how far their cups pass from each other.</summary>
    static readonly (int Left, int Right, float Bow)[] patterns = [(0, 1, 60), (0, 2, 95), (1, 2, 60)];

    readonly Skin stage = new("stage-night", 860, 660) { Clips = true, Kids = [new Sprite("icon/moon", 150) { Position = new(-280, -210) }] };
    readonly Figure duke = new("special/21") { Position = new(0, 60), Scale = new(1.5f) };

    /// <summary>What slides in: the table with all that stands on it.</summary>
    readonly Node Parent_Object = new() { Position = new(900, 0) };
    readonly Sprite Find_Object = new("cups/light", 190) { Position = new(0, Ground - 80) };

    /// <summary>By place, from left to right.</summary>
    readonly Button[] Cur_Objects;
    readonly Button Object_B;
    readonly Node SelectArrow = new() { Kids = Enumerable.Range(0, 3).Select(place => new Sprite("icon/down", 84) { X = (place - 1) * Gap }) };
    Button? picked;

    public UI_Popup_Minigame_Halloween_2022()
        : base("Minigame_Cups", "Popup_Howlloween_2022_Message_04", "Minigame_Duke_Help")
    {
        // Cup is an instance method, which a field initializer can't call, so the cups are made
        // here.
        Cur_Objects = [.. Enumerable.Range(0, 3).Select(Cup)];
        // Held by reference, not by place: after a swap of places 0 and 1 this cup is
        // Cur_Objects[0], and Object_B still finds it.
        Object_B = Cur_Objects[1];
    }

    protected override bool HasClose => false;

    protected override IEnumerable<Node> Table()
    {
        foreach (var thing in new Node[] { new Sprite("cups/table", 850, 340) { Position = new(0, Ground - 16) }, Find_Object })
            Parent_Object.Add(thing);
        foreach (var cup in Cur_Objects)
            Parent_Object.Add(cup);
        // The arrows hang on the stage itself and don't slide in with the table.
        foreach (var part in new[] { duke, Parent_Object, SelectArrow })
            stage.Add(part);
        return [stage];
    }

    Button Cup(int place)
    {
        var cup = new Button
        {
            Size = new(210),
            Pivot = new(.5f, 1),
            Position = At(place),
            Kids = [new Sprite("cups/cup", 210)],
        };
        // Only the first tap counts; once picked is set, ??= leaves it alone.
        cup.Tap = () => picked ??= cup;
        return cup;
    }

    /// <summary>
    /// Places 0, 1 and 2 give x = -250, 0 and 250. With the pivot at a cup's lower edge, Ground is
    /// where its rim stands.
    /// </summary>
    static Vector2 At(int place) => new((place - 1) * Gap, Ground);

    protected override IEnumerator Play()
    {
        Pick_Enabled(false);
        Sfx.Halloween_2022_Minigame_Ghost.Play();
        yield return Parent_Object.MoveTo(default, .75f, Ease.OutCubic);
        yield return Countdown();
        foreach (var cup in Cur_Objects)
            Raise(cup, MoveTime);
        yield return Wait.Seconds(1);
        // Nobody waits for these tweens; the .75 seconds below outlast their .35, so the light
        // goes out only when it is covered.
        for (int place = 0; place < Cur_Objects.Length; place++)
            Cur_Objects[place].MoveTo(At(place), MoveTime, Ease.InQuad);
        yield return Wait.Seconds(.75);
        Find_Object.On = false;
        duke.Clip = "Watch";
        // Indices into patterns. The first is played as drawn and the rest in rising order:
        // 2,0,1,0,2,1,1 is played as 2,0,0,1,1,1,2.
        var List_Patterns = Enumerable.Range(0, Moves).Select(_ => World.Chance.Range(0, patterns.Length)).ToList();
        while (List_Patterns.Count > 0)
        {
            yield return Moving_Object(patterns[List_Patterns[0]]);
            List_Patterns.RemoveAt(0);
            // He has his habits, which makes it easier to follow him.
            List_Patterns.Sort();
        }
        duke.Clip = "Idle";
        Pick_Enabled(true);
        yield return Wait.Until(() => picked != null);
        // The hidden light stayed in the middle during the shuffle, so it has to be put under
        // Object_B before a cup rises.
        Pick_Enabled(false);
        (Find_Object.On, Find_Object.X) = (true, Object_B.X);
        (picked == Object_B ? Sfx.Anniversary_Card_Success : Sfx.Anniversary_Card_Fail).Play();
        yield return Wait.Seconds(.2);
        yield return Raise(picked!, .5f);
        // It is dull to win for three hundred years.
        duke.Clip = picked == Object_B ? "Cheer" : "Sad";
        // After a wrong guess the right cup is shown too. Without the test a winning cup would be
        // lifted twice.
        if (picked != Object_B)
            yield return Raise(Object_B, .5f);
        yield return Wait.Seconds(1);
        if (picked == Object_B)
            Won(new(Money.Bingo, Tickets), "Popup_Howlloween_Message_07");
        else
            Lost();
    }

    /// <summary>
    /// Lifts from wherever the cup is now, from 230 to 70 when it stands on the table; a second
    /// call would add another 160.
    /// </summary>
    static Tween Raise(Button cup, float seconds) => cup.MoveTo(cup.Position - new Vector2(0, Lift), seconds, Ease.OutQuad);

    /// <summary>One passes behind the other, so that the eye can follow.</summary>
    IEnumerator Moving_Object((int Left, int Right, float Bow) pattern)
    {
        var (left, right, bow) = pattern;
        Sfx.Halloween_2022_Minigame_Shuffle.Play();
        (Cur_Objects[left], Cur_Objects[right]) = (Cur_Objects[right], Cur_Objects[left]);
        // The array is already swapped, so left now means the cup that is travelling there from
        // the right. It passes in front, with half the bow, and the other behind with the full
        // one: 47.5 down and 95 up for the outer pair.
        foreach (var cup in Cur_Objects)
            cup.Order = cup == Cur_Objects[left] ? 2 : cup == Cur_Objects[right] ? 0 : 1;
        Cur_Objects[left].ArcTo(At(left), new(0, bow * .5f), MoveTime, Ease.InOutSine);
        Cur_Objects[right].ArcTo(At(right), new(0, -bow), MoveTime, Ease.InOutSine);
        // Longer than the .35 seconds of the arcs, so both cups have landed before the next swap
        // starts.
        yield return Wait.Seconds(MoveTime + .2);
    }

    /// <summary>
    /// Switches arrows and cups together, so that a cup takes taps only while the arrows show. Y is
    /// set first, so each bobbing begins at -20 and goes to -50.
    /// </summary>
    void Pick_Enabled(bool enabled)
    {
        (SelectArrow.On, SelectArrow.Y) = (enabled, Ground - 250);
        SelectArrow.MoveTo(new(0, Ground - 280), .7f, Ease.InOutSine).Loop(-1, back: true);
        foreach (var cup in Cur_Objects)
        {
            cup.Enabled = enabled;
            if (enabled)
                cup.ScaleTo(1.08f, .5f, Ease.InOutSine).Loop(-1, back: true);
            else
                cup.ScaleTo(1, .2f);
        }
    }
}
