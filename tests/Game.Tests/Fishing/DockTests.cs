/*
 * Plays fishing at the dock from the guest who sits down to the pay for the catch. The constructor
 * opens the dock, goes there and clears the screen that comes up, so each test starts with a free
 * view. A catch needs a chair with a guest, the shop's first floor, a rod and bait; then Tap on
 * the biting chair starts it and Reel brings it in.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>Guests at the dock, and the player who pulls out their fish.</summary>
public class DockTests
{
    readonly Resort resort = new Resort().Open();

    static FishingManager Dock => FishingManager.instance;
    static Data_Fishing_Chair Chair => Dock.List_Fishing_Chair[0];
    /// <summary>
    /// Filtered anew each time it is read, so it follows guests who come and go.
    /// </summary>
    static IEnumerable<Guest_BehaviourTree_Fishing> Guests => Pooling_Guest.instance.List_Guest_Fishing.Where(guest => guest.On);

    public DockTests()
    {
        resort.World.Play(1);
        // Its box has been unpacked.
        Package.Fishing.Row.Shop_Package_Open = 1;
        Money.Honor.Get(RoomPlan.Dock.Opening!.Honor);
        Dock.Room.TryOpen();
        ScreenControl.instance.Jump(RoomNumber.Dock);
        // Something comes up by itself after the jump. Waiting for it keeps it from covering a
        // later tap.
        resort.Until(() => resort.World.Screens.AnyVisible);
        resort.World.Screens.HideAll();
        resort.World.Play(1);
    }

    void Tap(Node thing)
    {
        resort.World.Input.Tap(thing.Middle);
        resort.World.Play(.5);
    }

    void Reel()
    {
        var input = resort.World.Input;
        // This is angle 0 on the circle of radius 160 around (540, 1640), so the turning starts
        // without a jump.
        input.Down(new(700, 1640));
        // Turns until the catch ends or a screen appears, but for no more than about 1,000 ticks.
        for (float angle = 0; Dock.isFishing && resort.World.Screens.Visible.Count == 0 && angle < 200; angle += .2f)
        {
            input.Move(new Vector2(540, 1640) + 160 * new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
            resort.World.Tick();
        }
        input.Up(new(700, 1640));
        resort.World.Play(3);
    }

    [Fact]
    public void A_guest_sits_down_and_whoever_has_rod_and_bait_pulls_out_his_fish()
    {
        new Piece(Json_Object_Fishing.instance["Fishing_Chair_01"][0].index).Give();
        resort.Until(() => Guests.Any(guest => guest is { Current_FishingZone: not null, Clip: "Sit" }));

        // Without a rod nothing bites. What is missing is said, one thing after the other.
        resort.World.Play(10);
        // The guest is seated, but ten seconds without a rod bring no bite.
        Assert.False(Chair.Bites);
        Tap(Chair);
        Assert.Equal(Texts.Get("Popup_Fishery_Message_05"), resort.Toast);
        Building.Shop.Rows[0].Take(1);
        Chair.Line.Rods[0].Take(1);
        resort.Until(() => Chair.Bites);
        resort.World.Screens.HideAll();
        Tap(Chair);
        // With a rod the fish bites, yet without bait the tap only brings the next message.
        Assert.Equal(Texts.Get("Popup_Fishery_Message_06"), resort.Toast);
        Json_Fishing_Bait.instance.Rows[0].Take(3);
        resort.World.Play(3);

        Tap(Chair);
        Assert.True(Dock.isFishing);
        // Remembered before reeling, because the guest has left this chair by the end.
        var angler = Guests.Single(guest => guest.Current_FishingZone == Chair);
        Reel();
        var result = Assert.IsType<UI_Popup_Fishing_Result>(Assert.Single(resort.World.Screens.Visible));
        // One of the three baits is used up by the catch.
        Assert.Equal(2, Json_Fishing_Bait.instance.Rows[0].Fishing_Bait_Value);
        // The pay is underway: it comes also when the game is closed before anybody has said "all right".
        Assert.Equal(0, Money.Starfish.Owned);
        resort.World.Pause(true);
        double pay = Money.Starfish.Owned;
        Assert.True(pay > 0);
        resort.World.Pause(false);
        resort.Press("Button_Ok");
        resort.World.Play(2);
        // The pause has already booked the pay, so pressing the button must not add it again.
        Assert.Equal(pay, Money.Starfish.Owned);
        Assert.False(result.Visible || Dock.isFishing);
        Assert.NotEqual(Chair, angler.Current_FishingZone);
    }

    [Fact]
    public void While_a_fish_is_on_the_hook_nothing_else_comes_up_and_nobody_leaves()
    {
        new Piece(Json_Object_Fishing.instance["Fishing_Chair_01"][0].index).Give();
        Building.Shop.Rows[0].Take(1);
        Chair.Line.Rods[0].Take(1);
        Json_Fishing_Bait.instance.Rows[0].Take(3);
        resort.Until(() => Chair.Bites);
        resort.World.Screens.HideAll();
        Tap(Chair);
        Assert.True(Dock.isFishing);
        bool told = false;
        // Both an announcement and a change of room are asked for during the catch; after four
        // seconds neither may have happened.
        Surprises.instance.Announce(() => told = true);
        ScreenControl.instance.FadeToFishing();
        resort.World.Play(4);
        Assert.Equal((false, RoomNumber.Dock), (told, ScreenControl.instance.Room_Num));
        Reel();
        resort.Press("Button_Ok");
        resort.World.Play(4);
        resort.World.Screens.HideAll();
        // The announcement was only held back, and comes once the catch is over and the screens
        // are gone.
        resort.Until(() => told);
    }

    [Fact]
    public void The_back_key_lets_the_fish_go_with_its_bait_and_the_next_one_can_be_landed()
    {
        new Piece(Json_Object_Fishing.instance["Fishing_Chair_01"][0].index).Give();
        Building.Shop.Rows[0].Take(1);
        Chair.Line.Rods[0].Take(1);
        Json_Fishing_Bait.instance.Rows[0].Take(3);
        resort.Until(() => Chair.Bites);
        resort.World.Screens.HideAll();
        Tap(Chair);
        // Leaving this way shows no result, but the bait is spent: 3 become 2.
        resort.World.Input.Press(Key.Back);
        resort.World.Play(1);
        Assert.False(Dock.isFishing || resort.World.Screens.AnyVisible);
        Assert.Equal(2, Json_Fishing_Bait.instance.Rows[0].Fishing_Bait_Value);

        resort.Until(() => Chair.Bites);
        Tap(Chair);
        Reel();
        Assert.IsType<UI_Popup_Fishing_Result>(Assert.Single(resort.World.Screens.Visible));
    }

    [Fact]
    public void Guests_come_by_themselves_and_when_they_are_called_until_the_quay_is_full()
    {
        resort.World.Play(61);
        // A minute of waiting brings one guest without any call.
        Assert.Single(Guests);
        for (int i = 0; i < 20; i++)
            Dock.Invite_Guest();
        // Twenty calls are more than the quay can hold; it is full at 11.
        Assert.Equal(11, Guests.Count());
        Json_UserData.instance.UserData.UserData_Promote_Stack = 5;
        Tap(UIManager.instance.Btn_Promote);
        Assert.Equal(Texts.Get("Popup_Guest_Message_04"), resort.Toast);
        // On a full quay the button only brings its message: no guest is added and none of the 5
        // is used up.
        Assert.Equal((11, 5), (Guests.Count(), Json_UserData.instance.UserData.UserData_Promote_Stack));
    }
}
