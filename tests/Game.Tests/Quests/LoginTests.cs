/*
 * Checks the calendar of daily gifts: when it comes up, what a claim pays and what is kept over a
 * restart. The constructor counts a first massage and lets time pass, so most tests begin with the
 * starter calendar due. They then claim through the screen's buttons, move the resort's clock or
 * open a second resort on the same files, and compare the wallet, the front screen and the rows of
 * the two calendars.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class LoginTests
{
    /// <summary>
    /// Not readonly, because two tests put another resort in its place.
    /// </summary>
    Resort resort = new Resort().Open(gift: true);

    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>
    /// The last visible screen is the one in front, and null means that none is open.
    /// </summary>
    string? Front => resort.World.Screens.Visible.LastOrDefault()?.Name;

    /// <summary>The first gift comes after the first massage of one's own.</summary>
    public LoginTests()
    {
        Deeds.Count(Deed.Massage);
        WaitingManager.instance.SendHome();
        resort.World.Play(3);
    }

    void Claim()
    {
        // The calendar may only just be coming up, so a second passes before its button is
        // pressed.
        resort.World.Play(1);
        resort.Press("Daily_Quest_Button_03");
    }

    [Fact]
    public void A_new_player_gets_his_first_gift_and_nobody_leaves_without_it()
    {
        resort.World.Play(1);
        // Neither the back key nor a tap at the edge may close the calendar while its gift is
        // unclaimed.
        resort.World.Input.Press(Key.Back);
        resort.World.Input.Tap(new(20, 1000));
        resort.World.Play(1);
        Assert.Equal(UI_Popup_Attendance.Starter, Front);

        double crystals = Money.Crystal.Owned;
        Claim();
        resort.Press("Button_Ok");
        resort.World.Play(1);
        Assert.Equal((crystals + 50, null), (Money.Crystal.Owned, Front));

        // From the menu one sees what is taken, and that there is more tomorrow.
        UIManager.instance.UI_Menu_Open();
        resort.World.Play(1);
        resort.World.Input.Tap(resort.World.Screens.Visible[^1].Below<RoundButton>().Single(button => button.Name == "Menu_Attendance").Middle);
        resort.World.Play(1);
        Assert.Equal(UI_Popup_Attendance.Starter, Front);
        // One check mark for the day just taken, and no button, since there is nothing more to
        // claim today.
        Assert.Single(resort.World.Screens.Visible[^1].Below<Sprite>(), s => s.Picture == "icon/check");
        Assert.Empty(resort.World.Screens.Visible[^1].Below<SoapButton>());
        resort.World.Input.Press(Key.Back);
        resort.World.Play(1);
        Assert.Null(Front);
    }

    [Fact]
    public void The_first_massage_of_ones_own_is_watched_to_its_end()
    {
        // Starts over, because the constructor has already counted a massage and the gift would be
        // due at once.
        resort = new Resort().Open(gift: true);
        var guest = Served.Guest(resort);
        var table = MassageManager.instance.List_Massage[0];
        guest.ReceiveService_Auto();
        resort.World.Play(.5);
        Assert.True(table.isWorking);
        // Up to a minute in steps of a tenth. No screen may come up in any step as long as the
        // table is working, and only then is the gift waited for.
        for (int i = 0; i < 600 && table.isWorking; i++)
        {
            Assert.Null(Front);
            resort.World.Play(.1);
        }
        resort.Tend(() => Front == UI_Popup_Attendance.Starter);
    }

    [Fact]
    public void What_was_claimed_survives_a_kill_before_its_card_was_read()
    {
        double crystals = Money.Crystal.Owned;
        Claim();
        // The claim is noted but pays only when the card is closed. Opening the same files without
        // closing this resort must pay the 50 that are still owed, once, and ask for nothing.
        Assert.Equal(crystals, Money.Crystal.Owned);
        // Nobody closes this one.
        resort = new Resort(resort.Files, now: resort.Clock.Now).Open(gift: true);
        resort.World.Play(1);
        Assert.Equal((crystals + 50, null), (Money.Crystal.Owned, Front));
    }

    [Fact]
    public void Each_midnight_brings_the_next_gift_into_a_resort_that_stays_open()
    {
        Claim();
        resort.Press("Button_Ok");
        // With the gift claimed above these seven turns make eight: days 1 to 7 use up the starter
        // calendar, and day 8 takes the first gift of the regular one.
        for (int day = 2; day <= 8; day++)
        {
            UIManager.Open<UI_Quest>();
            resort.Clock.Now = resort.Clock.Now.Date.AddDays(1);
            // Time for the resort to notice the new date. The quest screen is open meanwhile, and
            // the calendar must wait until it is closed.
            resort.World.Play(61);
            Assert.Equal("UI-Popup_Quest", Front);
            UIManager.Close<UI_Quest>();
            resort.World.Play(1);
            Assert.Equal(day < 8 ? UI_Popup_Attendance.Starter : UI_Popup_Attendance.Regular, Front);
            Claim();
            resort.Press("Button_Ok");
        }
        Assert.Equal(7, Json_Attendance_Starter.instance.List.Count(d => d.Attend_Reward_Get == 1));
        Assert.Equal([1, 0, 0, 0, 0, 0, 0], Json_Attendance.instance.List.Select(d => d.Attend_Reward_Get));
    }

    [Fact]
    public void A_reward_that_arrives_closes_the_calendar_for_a_moment_only()
    {
        User.UserData_D_Day = 9;
        // All days of the regular calendar are taken, so the next claim has to begin a new round:
        // only the first day is marked at the end.
        Json_Attendance.instance.Rows.ForEach(day => day.Attend_Reward_Get = 1);
        resort.World.Screens.HideAll();
        resort.World.Play(1);
        Assert.Equal(UI_Popup_Attendance.Regular, Front);
        ResourcesManager.instance.Get_Quest_Reward(Money.Apple, 5, default);
        resort.World.Play(1.5);
        Assert.Equal(UI_Popup_Attendance.Regular, Front);
        // Read after the other reward has arrived, so that the difference is the calendar's gift
        // alone.
        double apples = Money.Apple.Owned;
        Claim();
        resort.Press("Button_Ok");
        resort.World.Play(1);
        Assert.Equal((apples + Json_Object_Massage.instance.Get_AttendApple(), null), (Money.Apple.Owned, Front));
        Assert.Equal([1, 0, 0, 0, 0, 0, 0], Json_Attendance.instance.List.Select(d => d.Attend_Reward_Get));
    }
}
