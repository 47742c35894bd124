/*
 * Plays the game without a window and checks the menu, the badge on its button, the costumes on
 * the notice board, and when the news opens by itself. Tests open a resort, drive it by taps and
 * played seconds, and read the result from the list of visible screens, whose last entry counts as
 * the frontmost. The managers are static, so after a second resort has opened they are reached
 * through the same properties as before.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class MenuTests
{
    const string Notice = "UI-Popup_GameNotice";
    static readonly DateTime today = new(2026, 3, 5, 12, 0, 0);

    static bool Reads(Resort resort) => resort.World.Screens.Visible.Any(s => s.Name == Notice);

    [Fact]
    public void Every_entry_of_the_menu_leads_somewhere()
    {
        var resort = new Resort().Open();
        // The number of buttons is known only once the menu is open, so 1 lets the loop begin and
        // the first pass puts in the real count. With four buttons i runs from 0 to 3, and the
        // menu is opened anew for each.
        int entries = 1;
        for (int i = 0; i < entries; i++)
        {
            UIManager.instance.UI_Menu_Open();
            resort.World.Play(1);
            var buttons = resort.World.Screens.Visible[^1].Below<RoundButton>().ToArray();
            entries = buttons.Length;
            resort.World.Input.Tap(buttons[i].Middle);
            resort.World.Play(1);
            Assert.NotEqual("UI-Popup_Menu", resort.World.Screens.Visible[^1].Name);
            resort.World.Screens.HideAll();
        }
        // Without this a menu with a single button would pass.
        Assert.True(entries > 1);
    }

    [Fact]
    public void The_menu_calls_for_a_look_at_the_collection_book_until_it_was_closed()
    {
        var resort = new Resort().Open();
        bool Calls()
        {
            resort.World.Tick();
            return UIManager.instance.Btn_Menu.Below<Badge>().Single().On;
        }
        Assert.True(Calls());
        UIManager.Open<UI_Dictionary>();
        resort.World.Play(1);
        // Opening the book is not enough; the badge goes out after the book is hidden.
        Assert.True(Calls());
        resort.World.Screens.HideAll();
        Assert.False(Calls());
    }

    [Fact]
    public void The_costumes_on_the_notice_board_lead_to_their_shelf()
    {
        var world = new Resort().Open().World;
        UIManager.Open<Screen>(Notice);
        world.Play(1);
        world.Input.Tap(world.Screens.Visible[^1].Below<Lineup>().Single().Middle);
        world.Play(1);
        Assert.NotEmpty(world.Screens.Visible[^1].Below<UI_IAPStore_Costume>());
    }

    [Fact]
    public void The_news_open_once_a_day_unless_they_are_sent_away()
    {
        var first = new Resort(now: today).Open();
        Assert.False(Reads(first));
        Json_UserData.instance.UserData.UserData_Honor = 150;
        Json_UserData.instance.Save();
        first.World.Close();

        // Starts again from the first resort's files, with the clock the given number of days
        // after today. A waiting attendance popup is answered first, so that it can't stand in the
        // way of the news.
        Resort Next(int days)
        {
            var next = new Resort(first.Files, now: today.AddDays(days)).Open();
            next.World.Play(1);
            if (UI_Popup_Attendance.Waits)
            {
                next.Press("Daily_Quest_Button_03");
                next.Press("Button_Ok");
            }
            return next;
        }
        var second = Next(1);
        Assert.True(Reads(second));
        second.World.Close();
        // The same day a second time: the news was already shown.
        Assert.False(Reads(Next(1)));

        var third = Next(2);
        // Back to 0 before the toggle is tapped, so whatever the next start finds here was written
        // after this point. The toggle holds for that day: day 2 stays quiet, day 3 has news
        // again.
        third.World.Platform.Preferences.Set("InitGameNotice", 0);
        UIManager.Open<Screen>(Notice);
        third.World.Play(1);
        third.World.Input.Tap(third.World.Screens.Visible[^1].Below<Toggle>().Single().Middle);
        third.World.Tick();
        third.World.Close();
        Assert.False(Reads(Next(2)));
        Assert.True(Reads(Next(3)));
    }
}
