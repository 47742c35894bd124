/*
 * Checks when news, visitors and lessons may come up by themselves, and when they have to wait.
 * Most tests open a Resort, bring about a situation, and let time pass with Play to show that
 * nothing comes. Tend then goes on until the awaited thing has happened, which shows that it was
 * held back and not lost. Surprises.instance takes the announcements, and Rest puts it in the
 * state just after one has come up.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Mewbay.Players;
using Xunit;

namespace Mewbay.Tests;

/// <summary>What comes up without the player's asking.</summary>
public class SurpriseTests
{
    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    public void A_newcomer_plays_in_peace_and_still_hears_of_everything(int seed)
    {
        var player = new Newcomer(ResourceFolder.Nearest, seed);
        player.Play(minutes: 15);
        // Each surprise has to keep its distance from the others and from waiting guests; the
        // message names the one that didn't.
        Assert.All(player.Surprises, came => Assert.True(came is { Alone: > 20, Rested: > 2, SomebodyWaited: false }, $"{came}"));
        var what = player.Surprises.Select(came => came.By).ToList();
        Assert.Equal(UI_Popup_Attendance.Starter, what[0]);
        Assert.Contains("UI-Popup_Report_Result", what);
        Assert.True(Giver.Guide.Known);
    }

    [Fact]
    public void While_somebody_lies_waiting_nothing_comes_up()
    {
        var resort = new Resort().Open();
        var guest = Served.Guest(resort);
        bool told = false;
        Surprises.instance.Announce(() => told = true);
        resort.World.Play(60);
        // After a minute the guest is still as he was, and nothing has been told. That he has to
        // be looked after first is shown by the next line.
        Assert.Equal((false, Guest_State.Prepared), (told, guest.GS));
        resort.Tend(() => told);
    }

    [Fact]
    public void Who_lives_in_a_room_introduces_himself_there_while_somebody_lies_waiting_next_door()
    {
        var resort = new Resort().Open();
        var guest = Served.Guest(resort);
        foreach (var quest in Giver.Guide.Quests)
            quest.Clear_Check = 1;
        var salon = ScreenControl.instance[RoomNumber.Hair];
        salon.OpenUp();
        ScreenControl.instance.Send(salon);
        resort.World.Play(60);
        // The guest still lies prepared, as in the test before, and yet the introduction has taken
        // place: only who waits in the player's own room holds it back.
        Assert.Equal((Role.Aily.ToString(), true, Guest_State.Prepared), (Giver.Present?.Name, Giver.Present?.Known, guest.GS));
    }

    [Fact]
    public void What_the_player_has_found_by_himself_is_no_news_any_more()
    {
        var resort = new Resort().Open();
        // An open screen keeps the three announcements waiting, so that their order and their
        // conditions can be tried together.
        UIManager.Open<UI_Quest>();
        bool seen = false;
        var told = new List<string>();
        Surprises.instance.Announce(() => told.Add("old"), () => seen);
        Surprises.instance.Announce(() => told.Add("new"), () => false);
        Surprises.instance.Announce(() => told.Add("his own"), first: true);
        Assert.Empty(told);
        // The condition turns true only after "old" was announced, so it has to be asked again
        // when its turn comes. "his own" was announced last but with first, and so it comes before
        // "new".
        seen = true;
        resort.Tend(() => told.Count > 1);
        Assert.Equal(["his own", "new"], told);
    }

    [Fact]
    public void Whoever_is_there_on_the_second_birthday_has_its_report()
    {
        var resort = new Resort(now: new(2026, 4, 25, 12, 0, 0)).Open();
        Track.SecondBirthday.Taken();
        resort.Tend(() => new Keepsake(Report.SecondBirthday).Owned);
    }

    [Fact]
    public void Whoever_has_found_the_founders_in_the_album_is_asked_once_about_the_cake()
    {
        var resort = new Resort(now: new(2026, 4, 25, 12, 0, 0)).Open();
        Track.SecondBirthday.Taken();
        new Keepsake(Report.SecondBirthday).Give();
        ReportManager.instance.Get_Report(Report.AlbumFounders);
        // Counted before the question, so that the comparison at the end shows the answer brought
        // no further report.
        double found = Json_Achievement_Quest.instance.Counted(Goal.Reports);
        resort.Tend(() => GameManager.instance.isStory);
        resort.World.Play(1);
        // Calls the last answer's action directly, without a tap on the screen. The minute after
        // it gives the question time to come again, which it mustn't.
        resort.World.Screens.Front.Below<Dialogue>().Single(talk => talk.On).Below<SoapButton>().Last().Tap!();
        resort.World.Play(60);
        Assert.Equal((false, found), (GameManager.instance.isStory, Json_Achievement_Quest.instance.Counted(Goal.Reports)));
    }

    [Fact]
    public void How_to_drive_somebody_off_is_told_where_the_player_can_see_him()
    {
        var resort = new Resort().Open();
        var dog = SpecialGuestManager.instance.Get<Guest_Special_Hotdog>();
        // Leaves the dog as the only guest who may come.
        Json_Guest.instance.Rows.ForEach(guest => guest.Guest_Open = guest == dog.Row ? 1 : 0);
        // Reads the mark in the preferences anew at each call, so Tend can use it as its
        // condition.
        bool Told() => resort.World.Platform.Preferences.Int("Guide_Pest") == 1;
        ScreenControl.instance.SwipeToRestroom();
        SpecialGuestManager.instance.Send(dog);
        resort.World.Play(60);
        Assert.False(Told());
        ScreenControl.instance.Jump(RoomNumber.Massage);
        resort.Tend(Told);
    }

    [Theory]
    [InlineData(RoomNumber.Waterpark, 40000)]
    [InlineData(RoomNumber.Dock, 50000)]
    public void A_room_teaches_as_soon_as_the_player_has_opened_it(int room, int lesson)
    {
        var resort = new Resort().Open();
        // Marks the lesson as not yet learned, so that opening the room can start it.
        Json_Tutorial_New.instance[lesson].ForEach(line => line.Tutorial_Get = 0);
        // The Honor for the dock is used for both rooms.
        Money.Honor.Get(RoomPlan.Dock.Opening!.Honor);
        ScreenControl.instance.Jump(room);
        resort.World.Play(10);
        // Something else has just come up.
        Surprises.instance.Rest();
        ScreenControl.instance[room].TryOpen();
        resort.World.Play(3);
        // Three seconds are enough although a surprise has just been: a lesson for a newly opened
        // room doesn't wait for the rest to end.
        Assert.Equal(lesson, TutorialManager.instance.Running?.Id);
    }

    /// <summary>Where the dock takes its time to appear, a lesson that belongs elsewhere would hold the player there for good.</summary>
    [Fact]
    public void A_lesson_waits_until_the_player_has_arrived_and_then_takes_him_to_its_room()
    {
        var resort = new Resort().Open();
        // Complete stays false at first, so the dock isn't ready during the five seconds in which
        // the lesson might come too early.
        var window = new StartTests.SlowWindow();
        resort.World.Platform.Window = window;
        Json_Tutorial_New.instance[70000].ForEach(line => line.Tutorial_Get = 0);
        ItemManager.instance.Create_Trash_CurrentTime();
        ScreenControl.instance.FadeToFishing();
        resort.World.Play(5);
        window.Complete = true;
        resort.Until(() => GameManager.instance.isTutorial);
        resort.World.Play(4);
        // The lesson fell due on the way to the dock, so being in the massage room shows that it
        // has moved the player.
        Assert.Equal(RoomNumber.Massage, ScreenControl.instance.Room_Num);
    }

    /// <summary>The gift, and the news behind it.</summary>
    [Fact]
    public void What_greets_a_later_day_comes_in_one_go()
    {
        var resort = new Resort().Open();
        Money.Honor.Get(100);
        resort.World.Close();
        // The same files a day later: the new game finds the old player on his next day.
        resort = new Resort(resort.Files, now: resort.Clock.Now.AddDays(1)).Open(gift: true);
        resort.World.Play(1);
        resort.Press("Daily_Quest_Button_03");
        resort.Press("Button_Ok");
        // Single makes sure that the news is the only thing left open after the two buttons.
        Assert.IsType<UI_Popup_GameNotice>(Assert.Single(resort.World.Screens.Visible));
    }

    [Fact]
    public void What_happens_again_and_again_is_told_once()
    {
        var resort = new Resort().Open();
        int told = 0;
        void Tell() => told++;
        // Begins with a rest, so that the three announcements are waiting together. Each passes
        // the same local function, and such delegates are equal, so they can be known as one.
        Surprises.instance.Rest();
        for (int i = 0; i < 3; i++)
            Surprises.instance.Announce(Tell);
        // Goes on for 90 seconds of the game's time, so that a second telling would have time to
        // come.
        double until = resort.World.Time + 90;
        resort.Tend(() => resort.World.Time > until);
        Assert.Equal(1, told);
    }
}
