/*
 * Checks how the world's input turns downs, moves, ups, wheel turns and typing into taps, drags
 * and text for the nodes of a tree. Each test puts nodes under the root of its own world, sends
 * input in design coordinates and lets the world tick before it looks at the result. Buttons write
 * into the shared list heard, so comparing the whole list also catches an entry that is missing,
 * doubled or out of order. xunit builds a new instance per case, so nothing carries over.
 */
using System.Numerics;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

public class InputTests
{
    readonly World world = new();
    readonly List<string> heard = [];

    /// <summary>
    /// The position is the button's middle: at (100, 100) the usual size covers 50 to 150 both
    /// ways. A touch writes the name with "down" and a completed tap the bare name, so the two can
    /// be told apart. Whatever is made later lies in front.
    /// </summary>
    Button Make(string name, Vector2 at, float size = 100) =>
        world.Root.Add(
            new Button
            {
                Anchor = default,
                Position = at,
                Size = new(size),
                Tap = () => heard.Add(name),
                Press = () => heard.Add(name + " down"),
            }
        );

    [Fact]
    public void The_frontmost_thing_gets_the_tap_and_a_drag_off_it_is_none()
    {
        Make("back", new(100, 100));
        var front = Make("front", new(120, 100));
        world.Input.Tap(new(110, 100));
        world.Tick();
        Assert.Equal(["front down", "front"], heard);
        heard.Clear();
        world.Input.Down(new(130, 100));
        world.Input.Move(new(400, 400));
        // Coming back before lifting does not help: once the finger has left the button, the tap
        // is lost and only the press remains.
        world.Input.Move(new(130, 100));
        world.Input.Up(new(130, 100));
        world.Tick();
        Assert.Equal(["front down"], heard);
        // The list is not cleared after this, so the same assertion again shows that a disabled
        // button hears nothing and still shields the one behind it.
        front.Enabled = false;
        world.Input.Tap(new(110, 100));
        world.Tick();
        Assert.Equal(["front down"], heard);
    }

    /// <summary>Half of the knob hangs over the end of its line.</summary>
    [Fact]
    public void A_slider_can_be_gripped_anywhere_on_its_knob()
    {
        var slider = new Slider
        {
            Anchor = default,
            Position = new(500, 100),
            Size = new(400, 60),
            Knob = new Node { Size = new(80) },
        };
        world.Root.Add(slider).Add(slider.Knob);
        // The line runs from 300 to 700 and the knob, 80 wide, now covers 260 to 340, so 270 is on
        // the knob but off the line. The value follows the finger and not the grip: (500 - 300) /
        // 400 = 0.5.
        slider.Value = 0;
        world.Input.Down(new(270, 100));
        world.Tick();
        world.Input.Move(new(500, 100));
        world.Tick();
        Assert.Equal(.5f, slider.Value);
    }

    [Fact]
    public void A_list_takes_a_drag_from_its_buttons_runs_on_and_stops_at_its_end()
    {
        var column = Stack.Column(
            0,
            Enumerable.Range(0, 20).Select(i => (Node)new Button { Size = new(200, 100), Tap = () => heard.Add("row " + i) })
        );
        var list = world.Root.Add(
            new ScrollView(column)
            {
                Size = new(200, 500),
                Anchor = default,
                Pivot = default,
            }
        );
        // A stack takes its size in a tick, so one has to pass before the list is touched. Twenty
        // rows of 100 less the window of 500 leave 1500 as the greatest offset.
        world.Tick();
        world.Input.Tap(new(100, 250));
        world.Tick();
        Assert.Equal(["row 2"], heard);
        // The finger travels 400, from 450 to 50, over several ticks; whatever the offset has
        // beyond 400 is the list running on.
        world.Input.Down(new(100, 450));
        for (int y = 440; y > 40; y -= 40)
        {
            world.Input.Move(new(100, y));
            world.Tick();
        }
        world.Input.Up(new(100, 50));
        world.Play(5);
        Assert.Equal(["row 2"], heard);
        Assert.InRange(list.Offset, 400, 1500);
        for (int i = 0; i < 20; i++)
            world.Input.Wheel(-5);
        world.Play(5);
        Assert.Equal(1500, list.Offset, .01);
    }

    [Fact]
    public void A_spotlight_lets_taps_through_only_in_its_opening()
    {
        Make("in", new(200, 200));
        Make("out", new(600, 600));
        world.Root.Add(new Spotlight { Hole = new(150, 150, 250, 250) });
        world.Input.Tap(new(200, 200));
        world.Input.Tap(new(600, 600));
        world.Tick();
        Assert.Equal(["in down", "in"], heard);
    }

    [Fact]
    public void The_corners_of_a_round_button_belong_to_what_lies_behind()
    {
        var made = world.Root.Add(
            new Button
            {
                Size = new(200),
                Anchor = default,
                Position = new(300, 300),
                Round = true,
                Tap = () => heard.Add("round"),
            }
        );
        Make("behind", new(212, 212));
        // Without this the button made last would be in front. (212, 212) is inside the round
        // one's square but 88 across and 88 down from its middle, about 124 away and beyond the
        // radius of 100.
        made.ToFront();
        world.Input.Tap(new(212, 212));
        world.Input.Tap(new(230, 300));
        world.Tick();
        Assert.Equal(["behind down", "behind", "round"], heard);
    }

    /// <summary>Two neighbours with a gap of ten between them; the left one reaches far and lies in front.</summary>
    [Theory]
    [InlineData(199, "left")]
    [InlineData(204, "left")]
    [InlineData(207, "right")]
    [InlineData(212, "right")]
    [InlineData(330, "")]
    public void What_is_seen_under_the_finger_is_meant_or_else_what_is_nearest(float x, string meant)
    {
        Make("right", new(260, 100));
        // The left button ends at 200 and the right one starts at 210. At 204 the distances are 4
        // and 6, at 207 they are 7 and 3. At 212 the right one is hit directly, which beats the
        // reach of the left although that lies in front.
        Make("left", new(150, 100)).Reach = 60;
        world.Input.Tap(new(x, 100));
        world.Tick();
        Assert.Equal(meant == "" ? [] : [meant + " down", meant], heard);
    }

    /// <summary>A window of another shape shows more than the design there, or nothing.</summary>
    [Theory]
    [InlineData(-20, 100)]
    [InlineData(1100, 100)]
    [InlineData(500, -1)]
    [InlineData(500, 1921)]
    public void What_reaches_out_of_the_design_is_not_touched_there(float x, float y)
    {
        Make("wide", new(500, 900), 4000);
        world.Input.Tap(new(x, y));
        world.Tick();
        Assert.Empty(heard);
    }

    [Fact]
    public void A_bubble_is_touched_for_whoever_it_speaks_for()
    {
        var cat = Make("cat", new(100, 500));
        world.Root.Add(new Node { Size = new(80), SpeaksFor = cat }).Position = new(0, -500);
        var bubble = world.Root.Children[^1];
        world.Input.Tap(bubble.Middle);
        world.Tick();
        Assert.Equal(["cat down", "cat"], heard);
        // A bubble is touchable only through its owner, so with the cat no longer solid nothing is
        // found there.
        cat.Solid = false;
        Assert.Null(world.Input.Under(bubble.Middle));
    }

    [Fact]
    public void Typing_goes_to_the_field_with_the_focus_and_keys_to_nobody_else()
    {
        var field = world.Root.Add(new TextField(new(Face.Body, 30, Rgba.Black)) { Size = new(300, 60), Longest = 5 });
        world.Input.Type("lost");
        world.Input.Tap(field.Middle);
        // The \b takes back the b; then 가, c, d, e and f fill the five places and g and h are
        // dropped.
        world.Input.Type("가b\bcdefgh");
        world.Input.Press(Key.Left);
        world.Tick();
        Assert.Equal("가cdef", field.Text);
        Assert.False(world.Input.Hit(Key.Left));
        world.Input.Press(Key.Back);
        world.Tick();
        Assert.False(field.Focused);

        // Keys are free again also when the field has gone while somebody typed.
        field.Focused = true;
        field.Destroy();
        Assert.Null(world.Input.Focus);
    }

    [Fact]
    public void A_long_paste_is_one_line_and_shows_its_end()
    {
        var field = world.Root.Add(new TextField(new(Face.Body, 30, Rgba.Black)) { Size = new(300, 60) });
        field.Text = "Dear all,\nthe towels are in the second cupboard, and the soap is where it always was.";
        world.Draw(new DrawList());
        var line = field.Shown;
        Assert.DoesNotContain('\n', line.Text);
        Assert.True(line.Box.X >= line.Needs.X);
        Assert.Equal(field.ToScreen(new(300, 0)).X, line.ToScreen(line.Box).X);
    }
}
