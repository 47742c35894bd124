/*
 * Tests the decorations that answer a finger, and the change from noon to night. Input goes in at
 * screen positions, and the outcome is read from the sounds asked for, the room in view or the
 * state of sprites. The constructor puts the pond into the massage room, which the carp and swipe
 * tests depend on.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class DecorTests
{
    static readonly Vector2 water = new(720, 640);
    readonly Resort resort = new Resort().Open();
    World World => resort.World;

    public DecorTests() => MassageManager.instance.Room.Equip("Massage_Pond", 0);

    /// <summary>
    /// The silent sound platform keeps a list of the effects asked for, so a leap can be counted
    /// without being heard.
    /// </summary>
    int Heard(string effect) => ((Silence)World.Platform.Sound).Asked.Count(p => p == effect);

    [Fact]
    public void A_carp_leaps_once_at_a_time_and_not_behind_a_screen()
    {
        World.Input.Tap(water);
        // Only .2 seconds pass before the second tap, so the first leap is still going on and the
        // count stays at 1.
        World.Play(.2);
        World.Input.Tap(water);
        World.Play(.2);
        Assert.Equal(1, Heard("effects/31"));
        World.Play(2);
        World.Input.Tap(water);
        World.Play(2);
        Assert.Equal(2, Heard("effects/31"));
        World.Screens.Get("UI-Popup_Menu")!.Show();
        World.Play(1);
        World.Input.Tap(water);
        World.Play(1);
        Assert.Equal(2, Heard("effects/31"));
    }

    [Fact]
    public void A_finger_that_begins_on_the_pond_still_leads_to_the_next_room()
    {
        World.Input.Down(water);
        // Ten steps of 40 take the finger from x = 720 to 320, with a tick each so that the move
        // is seen as a swipe.
        for (int i = 1; i <= 10; i++)
        {
            World.Input.Move(water - new Vector2(40 * i, 0));
            World.Tick();
        }
        World.Input.Up(water - new Vector2(400, 0));
        World.Play(1);
        Assert.Equal(RoomNumber.Rest, ScreenControl.instance.Room_Num);
    }

    [Fact]
    public void What_was_tapped_hangs_straight_again()
    {
        var lantern = MassageManager.instance.Room.Below<Sprite>().First(s => s.Picture == "prop/lantern");
        // Worked out once, while the lantern still hangs straight; the later taps hit the same
        // spot on the screen while it swings.
        var at = lantern.ToScreen(new(lantern.Size.X / 2, 150));
        for (int i = 0; i < 4; i++)
        {
            World.Input.Tap(at);
            World.Play(.1);
        }
        World.Play(1);
        // Exact equality: four swings started on top of each other must leave no remainder in turn
        // or scale.
        Assert.Equal((0, Vector2.One), (lantern.Turn, lantern.Scale));
    }

    [Fact]
    public void Night_falls_in_open_rooms_and_over_building_sites()
    {
        // Collects the pictures anew at each call, so the same function shows the room before and
        // after nightfall.
        string[] Seen(int room) => [.. ScreenControl.instance[room].Below<Sprite>().Select(s => s.Picture)];
        Assert.Contains("air/noon", Seen(RoomNumber.Massage));
        Assert.Contains("site/waterpark-noon", Seen(RoomNumber.Waterpark));
        GameManager.instance.ChangeNightTime(0);
        World.Tick();
        Assert.Contains("air/night-Massage", Seen(RoomNumber.Massage));
        Assert.Contains("site/waterpark-night", Seen(RoomNumber.Waterpark));
        Assert.Contains("air/night-site", Seen(RoomNumber.Waterpark));
    }
}
