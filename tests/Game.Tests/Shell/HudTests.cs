/*
 * Presses the buttons of the HUD in a running resort and looks at what opens, what is told and
 * what can be seen. Tap goes through the input at the middle of a node and then lets time pass, so
 * a thing lying over a button can catch the tap. Photographer takes the place of the platform's
 * window and notes how the scene looks at the moment of the picture. Pop-ups left from the start
 * or from an earlier step are hidden before a new check.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class HudTests
{
    readonly Resort resort = new Resort().Open();

    static UIManager Hud => UIManager.instance;

    string[] Visible => [.. resort.World.Screens.Visible.Select(s => s.Name)];

    void Tap(Node node, double wait = .5)
    {
        resort.World.Input.Tap(node.Middle);
        resort.World.Play(wait);
    }

    sealed class Photographer : IWindow
    {
        public bool Typing { get; set; }

        public void Quit() { }

        public bool Complete => true;

        /// <summary>
        /// Notes the scene before it answers, since the HUD returns after the answer. The file name
        /// it hands back is the one the toast shows.
        /// </summary>
        public void TakePicture(Action<string?> taken)
        {
            // Counts what would spoil a picture. Showing is asked of SoapButton alone; the others
            // count as soon as their own Alpha is above zero.
            Buttons = World.Current.Root.Below<Node>().Count(node => node is UIManager or ResourcesManager or Badge or SoapButton { Showing: true } && node.Alpha > 0);
            (Porter, Till) = (MassageManager.instance.Porter.Alpha, Data_Counter.instance.Below<Skin>().First().Alpha);
            taken("resort.png");
        }

        /// <summary>In the picture, with the whole HUD for one.</summary>
        public int Buttons = -1;

        /// <summary>How much is to be seen of him and of what his till says.</summary>
        public float Porter,
            Till;
    }

    [Fact]
    public void Who_can_call_nobody_sees_how_soon_he_can_and_that_tapping_helps()
    {
        var charge = Hud.Btn_Promote.Below<Gauge>().Single();
        resort.World.Screens.HideAll();
        resort.World.Play(1);
        Assert.Equal(1, charge.Share);
        // An empty stack makes the gauge start from nothing. Five seconds fill half of it; the tap
        // adds a tenth and the second after it another, which gives .7.
        Json_UserData.instance.UserData.UserData_Promote_Stack = 0;
        resort.World.Play(5);
        Assert.Equal(.5, charge.Share, .01);
        Tap(Hud.Btn_Promote, 1);
        Assert.Equal(.7, charge.Share, .01);
    }

    [Fact]
    public void At_a_dock_that_is_closed_nothing_is_bought_and_nobody_called()
    {
        string MapButton() => Hud.Btn_Map.Below<Words>().Single().Text;
        Assert.Equal(Texts.Get("Hud_Map"), MapButton());
        Tap(Hud.Btn_Map, 3);
        // The way to the dock takes the calling button away, and the same map button now leads
        // home.
        Assert.Equal((RoomNumber.Dock, false), (ScreenControl.instance.Room_Num, Hud.Btn_Promote.On));
        Assert.Equal(Texts.Get("Hud_Home"), MapButton());
        Tap(Hud.Btn_Facility);
        Assert.Equal(Texts.Get("Popup_Fishery_Message_11"), resort.Toast);
        Assert.Empty(Visible);

        Tap(Hud.Btn_Map, 3);
        Assert.Equal((RoomNumber.Massage, true), (ScreenControl.instance.Room_Num, Hud.Btn_Promote.On));
        Tap(Hud.Btn_Facility);
        Assert.Equal(["UI-Popup_Facility"], Visible);
    }

    [Fact]
    public void The_arrow_that_calls_leads_to_a_room_that_can_be_opened()
    {
        // Gives just what is missing, so that the Honor owned meets the price of the room exactly.
        Money.Honor.Get(RoomPlan.Hair.Opening!.Honor - Money.Honor.Owned);
        resort.World.Play(1);
        // Single also demands that one arrow calls and the other doesn't.
        Tap(new[] { Hud.Btn_Screen_Left, Hud.Btn_Screen_Right }.Single(arrow => arrow.Below<Badge>().Single().On), 1);
        Assert.Equal(RoomNumber.Hair, ScreenControl.instance.Room_Num);
    }

    [Fact]
    public void Who_is_asked_for_catnip_sees_how_much_he_has_wherever_he_is()
    {
        bool Seen() => ResourcesManager.instance.Wallet[Money.Catnip].Showing;
        Tap(Hud.Btn_Map, 3);
        // The dock alone doesn't bring up the catnip; the staff card does, and takes it away again
        // when it closes.
        Assert.False(Seen());
        UIManager.Open<UI_Staff_Detail>().Set_Staff(StaffKind.Massage.Roster[0]);
        resort.World.Play(1);
        Assert.True(Seen());
        resort.World.Screens.HideAll();
        resort.World.Play(1);
        Assert.False(Seen());
    }

    [Fact]
    public void A_photograph_is_taken_undisturbed_and_then_shared()
    {
        var photographer = new Photographer();
        // Has to be in place before the button is tapped, or the picture would go to the window of
        // the test platform.
        resort.World.Platform.Window = photographer;
        var shared = ((SharingRecord)resort.World.Platform.Sharing).Done;
        Tap(Hud.Btn_Capture);
        // The HUD is already hidden and a block lies over it, so this tap must open no menu while
        // the picture is waited for.
        Tap(Hud.Btn_Menu);
        Assert.Equal(["UI-Popup_Block"], Visible);
        Assert.Empty(shared);
        Assert.Equal(0, Hud.Alpha);
        resort.World.Play(2);
        Assert.Equal([Texts.Get("Popup_Share_03")], shared);
        // The porter is fully in the picture, while the words of his till are left out.
        Assert.Equal((1, 0), (photographer.Porter, photographer.Till));
        Assert.Equal((1, Texts.Get("Popup_Share_Saved", "resort.png")), (Hud.Alpha, resort.Toast));
        Tap(Hud.Btn_Menu);
        Assert.Equal(["UI-Popup_Menu"], Visible);
    }

    [Fact]
    public void A_card_that_is_shared_shows_no_buttons()
    {
        var photographer = new Photographer();
        resort.World.Platform.Window = photographer;
        UIManager.Open<UI_Report_Result>().Open_Report_Result(Json_Report.instance[Report.PillowTalk]);
        resort.World.Play(3);
        resort.Press("Popup_Report_Share");
        Assert.Equal(0, photographer.Buttons);
        // The buttons were hidden for the picture and have to be back afterwards, or the card
        // could no longer be closed with them.
        Assert.All(resort.World.Screens.Visible[^1].Below<SoapButton>(), button => Assert.Equal(1, button.Alpha));
    }

    [Fact]
    public void The_light_of_a_lesson_follows_its_thing_and_lets_only_that_be_pressed_once_it_has_settled()
    {
        var light = resort.World.Screens.Front.Add(new AlphaModule { Order = 110 });
        light.Set_RectSize(Hud.Btn_Facility);
        // The light has just been set and hasn't settled, so even the button it points at doesn't
        // answer yet.
        Tap(Hud.Btn_Facility, .1);
        Assert.Empty(Visible);
        resort.World.Play(2);
        // Outside the light a tap stays without effect, also after it has settled.
        Tap(Hud.Btn_Menu);
        Assert.Empty(Visible);
        // The button moves after the light was set. One tick has to be enough for the light to
        // follow, or the tap at the new place would be caught.
        Hud.Btn_Facility.Y -= 300;
        resort.World.Tick();
        Tap(Hud.Btn_Facility);
        Assert.Equal(["UI-Popup_Facility"], Visible);

        resort.World.Screens.HideAll();
        light.Off();
        Tap(Hud.Btn_Menu);
        Assert.Equal(["UI-Popup_Menu"], Visible);
    }

    [Fact]
    public void The_golden_apple_is_offered_after_two_minutes_and_doubles_for_five()
    {
        resort.World.Play(119);
        Assert.False(Hud.Boost.On);
        // 119 and 2 seconds make 121, just past the two minutes.
        resort.World.Play(2);
        Assert.True(Hud.Boost.On);

        Tap(Hud.Boost);
        resort.Press("AD_Button_01");
        string Left() => Hud.Boost.Below<Label>().Last().Text;
        // Plays until 244.5 seconds are left. That is 4 minutes and 4.5 seconds, shown without the
        // half; the half keeps the label away from the moment it changes. The 245 seconds after
        // that run past the end.
        resort.World.Play(GameManager.instance.BoostTime - 244.5);
        Assert.Equal("4m 4s", Left());
        resort.World.Play(245);
        Assert.Equal((false, 0), (Hud.Boost.On, GameManager.instance.BoostTime));
    }

    [Fact]
    public void Who_lacks_apples_is_shown_the_way_to_the_shop()
    {
        // Asks for five apples more than there are, whatever the resort began with.
        Hud.UI_NotEnough(new(Money.Apple, Money.Apple.Owned + 5));
        resort.World.Play(1);
        resort.Press("Menu_Store");
        Assert.Equal(["UI-Popup_IAPStore"], Visible);
    }

    [Theory]
    [InlineData("story")]
    [InlineData("fish")]
    [InlineData("lesson")]
    public void While_something_holds_the_player_no_button_of_the_hud_opens_anything(string what)
    {
        // The buttons of all feasts are there, and that of the wheel.
        GameManager.instance.Custom_EventSeason = 1;
        Money.Honor.Get(Roulette.Honor);
        resort.World.Play(2);
        resort.World.Screens.HideAll();
        (GameManager.instance.isStory, FishingManager.instance.isFishing) = (what == "story", what == "fish");
        if (what == "lesson")
        {
            // The lesson needs its report received and its lines not yet seen before Begin can
            // start it.
            Json_Report.instance[Report.NewForOld].Report_Get = 1;
            Json_Tutorial_New.instance[80000].ForEach(line => line.Tutorial_Get = 0);
            TutorialManager.instance.Begin();
        }
        var opened = new List<string>();
        // The list is fixed first, since opening and hiding screens may change what is showing.
        foreach (var button in UIManager.instance.Below<RoundButton>().Where(button => button.Showing).ToList())
        {
            // Calls the button itself and not the input, so a cover over the HUD can't be what
            // stops it: the action has to refuse.
            button.Tap!();
            resort.World.Play(.3);
            // The block is allowed, as it holds the player and opens nothing. Names are gathered
            // so that a failure tells which button opened what.
            opened.AddRange(resort.World.Screens.Visible.Where(screen => screen is not UI_Popup_Block).Select(screen => $"{button.Name}: {screen.Name}"));
            resort.World.Screens.HideAll();
            resort.World.Play(.3);
        }
        Assert.Empty(opened);
    }
}
