/*
 * Checks the node tree itself: starting and ticking, managers, scenes, places on the screen,
 * stacks and the order of drawing. Small nested nodes count their own calls, and the tests switch,
 * move or destroy nodes and let the world tick or draw in between. Expected places and sizes are
 * worked out by hand for a design of 1080 by 1920.
 */
using System.Numerics;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

public class TreeTests
{
    readonly World world = new();

    sealed class Ticker : Node, ITicks
    {
        public int Starts,
            Ticks;

        protected override void Start() => Starts++;

        public void Tick() => Ticks++;
    }

    sealed class Boss : Manager<Boss>;

    [Fact]
    public void A_node_starts_once_before_its_first_tick_and_ticks_only_while_showing()
    {
        var parent = world.Root.Add(new Node { On = false });
        var ticker = parent.Add(new Ticker());
        world.Tick();
        Assert.Equal((0, 0), (ticker.Starts, ticker.Ticks));
        parent.On = true;
        world.Play(.1);
        // A tenth of a second is six ticks. The start had to wait for the parent to be on, and it
        // is not repeated when the parent comes back later.
        Assert.Equal((1, 6), (ticker.Starts, ticker.Ticks));
        parent.On = false;
        world.Tick();
        parent.On = true;
        world.Tick();
        Assert.Equal((1, 7), (ticker.Starts, ticker.Ticks));
    }

    [Fact]
    public void Of_a_manager_there_is_one_and_its_slot_is_free_when_it_is_gone()
    {
        var first = world.Root.Add(new Boss());
        // The newcomer is the one that goes: adding it destroys it at once, and the slot keeps
        // pointing to the first.
        var second = world.Root.Add(new Boss());
        Assert.Same(first, Boss.instance);
        Assert.True(second.Destroyed);
        first.Destroy();
        Assert.Null(Boss.instance);
        Assert.Same(world.Root.Add(new Boss()), Boss.instance);
    }

    [Fact]
    public void A_change_of_scene_ends_the_old_one_and_spares_what_is_kept()
    {
        var kept = world.Scenes.Keep(new Ticker());
        world.Scenes.Register("A", () => new Ticker { Name = "A" });
        world.Scenes.Register("B", () => new Ticker { Name = "B" });
        world.Scenes.Open("A");
        world.Tick();
        // The kept node is a Ticker as well, so the name is needed to tell the scene's own node
        // from it.
        var a = world.Root.Below<Ticker>().Single(t => t.Name == "A");
        world.Scenes.Open("B");
        world.Play(.1);
        Assert.True(a.Destroyed);
        Assert.False(kept.Destroyed);
        Assert.Equal("B", world.Scenes.Name);
    }

    [Fact]
    public void Places_follow_anchors_turns_and_the_camera()
    {
        var camera = world.Root.Add(new Camera { Anchor = default, Position = new(1080, 0) });
        var thing = camera.Add(
            new Node
            {
                Size = new(100, 50),
                Anchor = default,
                Position = new(1080, 0),
            }
        );
        // The camera shows its own position in the middle of the design. The node has the same
        // position inside it, so it appears at (540, 960).
        Assert.Equal(new Vector2(540, 960), thing.Middle);
        var corner = world.Root.Add(
            new Node
            {
                Size = new(10),
                Anchor = new(1),
                Pivot = new(1),
                Position = new(-5, -5),
            }
        );
        // The far corner of the design less 5 puts the node's own far corner at (1075, 1915), and
        // its middle lies half its size, 5, further in.
        Assert.Equal(new Vector2(1070, 1910), corner.Middle);
        thing.Turn = 90;
        // (50, 0) is the middle of the top edge, 25 above the node's middle. A quarter turn swings
        // it to the right, so X is 540 + 25 = 565.
        var top = thing.ToScreen(new(50, 0));
        Assert.Equal(565, top.X, .01);
        // Changing the parent takes the node out of the camera's space, yet its place on the
        // screen has to stay the same.
        thing.MoveInto(world.Root);
        Assert.Equal(540, thing.Middle.X, .01);
        Assert.Equal(960, thing.Middle.Y, .01);
    }

    [Fact]
    public void A_stack_takes_the_size_of_what_it_holds()
    {
        Node Box(float w, float h) => new() { Size = new(w, h) };
        var inner = Stack.Row(10, Box(50, 20), Box(30, 40));
        var outer = world.Root.Add(Stack.Column(5, inner, Box(200, 10)));
        world.Tick();
        // The row is 50 + 10 + 30 wide and as high as its highest box, 40; the column is as wide
        // as its widest child and 40 + 5 + 10 high. Later the hidden box takes its gap with it, so
        // the row shrinks to 50 by 20 and the column becomes 20 + 5 + 10 + 5 + 30 = 70 high. One
        // tick must settle both levels.
        Assert.Equal(new Vector2(90, 40), inner.Size);
        Assert.Equal(new Vector2(200, 55), outer.Size);
        inner.Children[1].On = false;
        outer.Add(Box(300, 30));
        world.Tick();
        Assert.Equal(new Vector2(300, 70), outer.Size);
        Assert.Equal(150, inner.X);
    }

    [Fact]
    public void Drawing_goes_from_back_to_front_and_leaves_out_what_is_hidden_or_cut_off()
    {
        world.Root.Add(new Sprite("front", 10) { Order = 5 });
        world.Root.Add(new Sprite("back", 10) { Order = -5 });
        world.Root.Add(new Sprite("off", 10) { On = false });
        world.Root.Add(new Sprite("clear", 10) { Alpha = 0 });
        // The inner node sits 500 away from a window only 100 wide, so it is skipped together with
        // its child.
        var window = world.Root.Add(new Node { Size = new(100), Clips = true });
        window.Add(
            new Node
            {
                Size = new(10),
                Position = new(500, 0),
                Culls = true,
                Kids = [new Sprite("outside", 10)],
            }
        );
        var list = new DrawList();
        world.Draw(list);
        Assert.Equal(["back", "front"], list.Items.ToArray().Select(i => i.Name));
    }

    /// <summary>What waits beside the design to come in isn't seen there, and the dark of a screen leaves no bright sides.</summary>
    [Fact]
    public void A_wide_window_shows_beside_the_design_what_the_camera_sees_and_nothing_else()
    {
        world.Root.Add(new Camera { Anchor = default }).Add(new Sprite("neighbour", 4000));
        world.Root.Add(new Sprite("hud", 4000));
        world.Root.Add(new Shade(Rgba.Black));
        var list = new DrawList();
        world.Draw(list, beside: 300);
        float Seen(string name) => list.Items.ToArray().Last(i => i.Name == name).Window.Right;
        // The sprites are 4000 wide, so their windows alone set the edge: 1080 for the plain one,
        // 1080 + 300 for what the camera holds and for the shade, which is drawn under the name
        // "white".
        Assert.Equal((1380, 1080, 1380), (Seen("neighbour"), Seen("hud"), Seen("white")));
    }
}
