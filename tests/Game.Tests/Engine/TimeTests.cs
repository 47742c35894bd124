/*
 * Checks all that runs over time on a node: steps written as iterators, delayed calls, and tweens
 * with their channels, loops and eases. A tick is a sixtieth of a second of game time; Play runs
 * as many as a span needs, while Frame passes real time and applies the time scale. The tests
 * compare the list heard, or a node's place and turn, just before and after the moment at which
 * something is due.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

public class TimeTests
{
    readonly World world = new();
    readonly List<string> heard = [];

    Node New(bool on = true) => world.Root.Add(new Node { On = on });

    IEnumerator Talk(string who)
    {
        heard.Add(who + "1");
        yield return Wait.Seconds(1);
        heard.Add(who + "2");
        yield return null;
        heard.Add(who + "3");
    }

    [Fact]
    public void Steps_run_at_once_up_to_their_first_wait_and_wait_in_game_time()
    {
        var steps = New().Run(Talk("a"));
        Assert.Equal(["a1"], heard);
        // 0.98 seconds fall just short of the wait of one second, so the single tick after them
        // has to complete it.
        world.Play(.98);
        Assert.Equal(["a1"], heard);
        world.Tick();
        Assert.Equal(["a1", "a2"], heard);
        world.Tick();
        Assert.Equal(["a1", "a2", "a3"], heard);
        Assert.True(steps.Done);
    }

    [Theory]
    [InlineData("off")]
    [InlineData("parent off")]
    [InlineData("destroyed")]
    [InlineData("stopped")]
    public void Steps_end_for_good(string how)
    {
        var parent = New();
        var owner = parent.Add(new Node());
        var steps = owner.Run(Talk("a"));
        if (how == "off")
            owner.On = false;
        if (how == "parent off")
            parent.On = false;
        if (how == "destroyed")
            owner.Destroy();
        if (how == "stopped")
            steps.Stop();
        // No tick passes between switching off and on again, so the steps must end at the moment
        // their owner goes off; a check made in the next tick would find it on and let them
        // continue.
        owner.On = parent.On = true;
        world.Play(3);
        Assert.Equal(["a1"], heard);
        Assert.True(steps.Done);
    }

    [Fact]
    public void Steps_wait_for_tweens_conditions_and_other_steps()
    {
        var node = New();
        bool open = false;
        IEnumerator Inner()
        {
            yield return node.MoveTo(new(100, 0), .5f);
            heard.Add($"at {node.X}");
        }
        IEnumerator Outer()
        {
            yield return Inner();
            yield return Wait.Until(() => open);
            heard.Add("open");
        }
        node.Run(Outer());
        world.Play(.6);
        Assert.Equal(["at 100"], heard);
        world.Play(1);
        open = true;
        world.Tick();
        Assert.Equal(["at 100", "open"], heard);
    }

    [Fact]
    public void While_the_game_stands_still_only_real_time_goes_on()
    {
        IEnumerator Real()
        {
            yield return Wait.RealSeconds(1);
            heard.Add("real");
        }
        var node = New();
        node.Run(Talk("a"));
        node.Run(Real());
        node.MoveTo(new(60, 0), 1);
        world.TimeScale = 0;
        // 70 frames are about 1.17 real seconds, enough for the real wait of one second, while
        // game time gains nothing. Later 16 frames at fourfold speed give 64 / 60, about 1.07 game
        // seconds, which finishes both the talk and the move.
        for (int i = 0; i < 70; i++)
            world.Frame();
        Assert.Equal(["a1", "real"], heard);
        Assert.Equal(0, node.X);
        world.TimeScale = 4;
        for (int i = 0; i < 16; i++)
            world.Frame();
        Assert.Equal(["a1", "real", "a2", "a3"], heard);
        Assert.Equal(60, node.X, .1);
    }

    [Fact]
    public void Delayed_calls_outlive_a_switched_off_owner_but_not_a_destroyed_one()
    {
        void A() => heard.Add("a");
        void B() => heard.Add("b");
        var off = New();
        var gone = New();
        off.After(1, A);
        off.After(1, B);
        gone.After(1, A);
        off.On = false;
        // The call is recognised by comparing delegates, and two made from the same local function
        // are equal. That is why A and B are named functions; a lambda written out a second time
        // would not match.
        off.Cancel(B);
        gone.Destroy();
        world.Play(2);
        Assert.Equal(["a"], heard);
    }

    [Fact]
    public void A_stopped_tween_leaves_its_value_and_tells_nobody()
    {
        var node = New();
        node.MoveTo(new(100, 0), 1).Then(() => heard.Add("arrived"));
        node.FadeTo(0, 1).Then(() => heard.Add("faded"));
        world.Play(.5);
        node.StopTweens(Channel.Place);
        // Switching the node off ends steps but not tweens, so the fade still arrives and reports,
        // while the stopped move stays at 50.
        node.On = false;
        world.Play(1);
        Assert.Equal(50, node.X, .1);
        Assert.Equal(["faded"], heard);
    }

    [Fact]
    public void A_channel_belongs_to_the_tween_that_started_last()
    {
        var node = New();
        node.MoveTo(new(100, 0), 1);
        // The delayed move takes the channel when it starts, not when it is ordered: at 0.49
        // seconds the first one still drives X. From 0.5 on it is displaced, or it would pull the
        // node towards X = 100.
        node.MoveTo(new(0, 100), 1).After(.5f);
        world.Play(.49);
        Assert.InRange(node.X, 45, 50);
        world.Play(1.1);
        Assert.Equal(new Vector2(0, 100), node.Position);
    }

    [Fact]
    public void Tweens_of_equal_length_end_in_the_order_in_which_they_began()
    {
        foreach (var name in new[] { "a", "b", "c" })
            New().MoveTo(new(9, 9), .5f).Then(() => heard.Add(name));
        // A length of zero must work too. This one is ordered last but ends at 0.2 seconds, ahead
        // of the three that need 0.5.
        New().MoveTo(new(9, 9), 0).After(.2f).Then(() => heard.Add("at once"));
        world.Play(1);
        Assert.Equal(["at once", "a", "b", "c"], heard);
    }

    [Fact]
    public void Loops_swing_back_and_end_where_they_should()
    {
        var node = New();
        // Two passes of half a second, out and back, so the turn is 10 at 0.5 seconds and 0 at the
        // end. Then reports once for the whole loop, not per pass.
        node.TurnTo(10, .5f).Loop(2, back: true).Then(() => heard.Add("done"));
        world.Play(.5);
        Assert.Equal(10, node.Turn, 1);
        world.Play(.6);
        Assert.Equal(0, node.Turn, 1);
        Assert.Equal(["done"], heard);
    }

    [Fact]
    public void A_walk_along_points_keeps_its_speed()
    {
        var node = New();
        node.WalkPath([new(100, 0), new(100, 300), new(400, 300)], 100);
        float slowest = float.MaxValue,
            fastest = 0;
        // The straight legs of 100, 300 and 300 take seven seconds at a speed of 100. These 300
        // ticks are five seconds, so they cover both corners but not the stop at the end, which
        // would count as speed 0.
        for (int i = 0; i < 300; i++)
        {
            var before = node.Position;
            world.Tick();
            float speed = Vector2.Distance(before, node.Position) * 60;
            (slowest, fastest) = (Math.Min(slowest, speed), Math.Max(fastest, speed));
        }
        Assert.InRange(slowest, 95, 101);
        Assert.InRange(fastest, 99, 105);
        world.Play(5);
        Assert.Equal(new Vector2(400, 300), node.Position);
    }

    [Fact]
    public void Every_ease_runs_from_0_to_1()
    {
        // Reflection picks up new eases by itself. In return each public static method of Ease
        // must take one float and return a float, or the call or the cast throws.
        foreach (var ease in typeof(Ease).GetMethods().Where(m => m.IsStatic))
        {
            Assert.Equal(0, (float)ease.Invoke(null, [0f])!, .001f);
            Assert.Equal(1, (float)ease.Invoke(null, [1f])!, .001f);
        }
    }
}
