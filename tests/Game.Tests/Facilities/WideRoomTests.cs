/*
 * Builds a resort with one extra room, three screens wide, and drags it with a simulated finger to
 * check where scrolling stops and how a distant picture shifts. The constructor registers its own
 * "Main" scene before the resort opens, so that room 7 exists when the tests jump to it.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>A room that is wider than the screen.</summary>
public class WideRoomTests
{
    readonly World world;
    int pressed;

    static ScreenControl Rooms => ScreenControl.instance;
    static Room Room => Rooms[7];

    public WideRoomTests()
    {
        var resort = new Resort();
        world = resort.World;
        var plan = RoomPlan.Rest with
        {
            Number = 7,
            At = 9,
            Screens = 3,
            Apart = true,
            Tab = 7,
            Flat = [new("prop/porthole", 540, 250) { Sky = true, Far = .75f }],
            Standing = [],
            Live = room => room.Floor.Add(new Button { Size = new(200), Tap = () => pressed++ }).At(800, 1000),
        };
        world.Scenes.Register("Main", () => new MainScene([.. RoomPlan.All, plan]));
        resort.Open();
        Rooms.Jump(7);
        world.Play(.2);
    }

    /// <summary>
    /// The finger travels in ten steps, one tick each, then rests for half a second before it
    /// lifts, so the release comes from a standstill.
    /// </summary>
    void Drag(Vector2 from, float by)
    {
        world.Input.Down(from);
        for (int i = 1; i <= 10; i++)
        {
            world.Input.Move(from + new Vector2(by * i / 10, 0));
            world.Tick();
        }
        world.Play(.5);
        world.Input.Up(from + new Vector2(by, 0));
        world.Play(.1);
    }

    [Fact]
    public void It_is_dragged_along_between_its_ends_and_what_lies_far_off_lags_behind()
    {
        var porthole = Room.Furniture["prop/porthole"];
        Drag(new(900, 1000), -400);
        Assert.Equal(0, pressed);
        float along = Rooms.Along;
        Assert.InRange(along, 380, 401);
        // With Far at .75 the picture takes on a quarter of the scrolling: 400 along moves it from
        // 540 to 440.
        Assert.Equal(540 - along * .25f, porthole.Middle.X, 1);

        Drag(new(200, 1300), 700);
        Assert.Equal(0, Rooms.Along);
        world.Input.Tap(new(800, 1000));
        world.Play(.1);
        Assert.Equal(1, pressed);

        Rooms.LookAt(5000, 0);
        world.Play(.1);
        // Two of the three screen widths can be scrolled, because the last one fills the view.
        Assert.Equal(2 * World.Design.X, Rooms.Along);
    }

    [Fact]
    public void Rooms_that_fit_the_screen_stay_where_they_are()
    {
        Rooms.Jump(RoomNumber.Rest);
        Drag(new(600, 1300), -90);
        Assert.Equal(0, Rooms.Along);
    }
}
