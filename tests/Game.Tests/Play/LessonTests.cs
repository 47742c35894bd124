/*
 * Follows a player through the lessons, whether he learns them, skips them or had played before,
 * and checks what he owns afterwards. A Pupil plays by himself until a condition holds; where no
 * pupil is needed, a Resort is opened and changed directly. The results are read through Table,
 * User and Owned, which look at the game that is running. The last test plays nothing and measures
 * the spoken lines in each language.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Mewbay.Players;
using Xunit;

namespace Mewbay.Tests;

public class LessonTests
{
    /// <summary>
    /// A fixed time, so that the outcome doesn't hang on the day on which the test runs.
    /// </summary>
    static readonly DateTime noon = new(2026, 3, 5, 12, 0, 0);

    /// <summary>
    /// A property and not a field: it asks for the instance each time, so it still holds after a
    /// second game has taken the place of the first.
    /// </summary>
    static Json_Tutorial_New Table => Json_Tutorial_New.instance;
    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>
    /// The start every player shall have, in one value to compare: (1, 1, 1, 1, 1) is one table in
    /// use, one masseur, one skill, 1 Honor and the first day.
    /// </summary>
    static (int Tables, int Masseurs, int Skills, double Honor, int Day) Owned =>
        (
            MassageManager.instance.List_Massage.Count(t => t.isEnable),
            StaffKind.Massage.Hired,
            Json_Skill_Massage.instance.Count_MassageSkill(),
            User.UserData_Honor,
            User.UserData_D_Day
        );

    /// <summary>
    /// Each mishap comes with another language, so six runs try six of each without playing all the
    /// pairs.
    /// </summary>
    [Theory]
    [InlineData(Mishap.None, 6)]
    [InlineData(Mishap.Killed, 1)]
    [InlineData(Mishap.PressesBack, 11)]
    [InlineData(Mishap.Minimises, 3)]
    [InlineData(Mishap.TurnsTheWheel, 0)]
    [InlineData(Mishap.ClicksTwice, 8)]
    public void Who_does_as_he_is_told_learns_everything_whatever_happens_to_him(Mishap mishap, int language)
    {
        var pupil = new Pupil(ResourceFolder.Nearest, 5, noon, language, mishap);
        pupil.Until(() => GameManager.instance is { isGameInitialize: true });
        Assert.Equal((1, 1, 1, 1, 1), Owned);
        pupil.LearnAll();
        Assert.All(Lessons.All, lesson => Assert.True(Table.IsDone(lesson.Id)));
    }

    [Fact]
    public void The_first_massage_leaves_time_to_look()
    {
        var pupil = new Pupil(ResourceFolder.Nearest, 5, noon);
        // The manager may not be there yet; then the question gives null, which isn't true, and
        // the pupil plays on.
        pupil.Until(() => MassageManager.instance?.List_Massage[0].isWorking == true);
        pupil.World.Play(29);
        Assert.True(MassageManager.instance.List_Massage[0].isWorking);
    }

    [Fact]
    public void One_tap_skips_the_lessons_and_gives_what_they_would_have_given()
    {
        var pupil = new Pupil(ResourceFolder.Nearest, 1, noon);
        pupil.Until(() => TutorialManager.instance is { Running: not null });
        pupil.World.Play(1);
        // The button is found by its words. Single also fails if two of them are showing.
        var skip = pupil.World.Screens.Front.Below<SoapButton>().Single(b => b.Showing && b.Label.Text == Texts.Get("Tutorial_SkipAll"));
        pupil.World.Input.Tap(skip.Middle);
        pupil.World.Play(2);
        Assert.Equal((1, 1, 1, 1, 1), Owned);
        Assert.True(Json_Achievement_Quest.instance.isComplete);
        Assert.True(GameManager.instance.isGameInitialize);
        // Leaves time for anything that might still come up: no surprise may be showing, and no
        // lesson may be due.
        pupil.World.Play(20);
        Assert.Null(Surprises.instance.Shown);
        Assert.Equal(1, Json_Report.instance[Report.OpeningDay].Report_Get);
        Assert.False(TutorialManager.instance.Due is { } lesson, $"{TutorialManager.instance.Due?.Id}");
    }

    [Fact]
    public void Who_has_played_before_there_were_lessons_keeps_everything_and_gets_his_first_report()
    {
        var resort = new Resort().Open();
        Json_Report.instance[Report.OpeningDay].Report_Get = 0;
        (User.UserData_D_Day, User.UserData_Apple) = (9, 4321);
        // The changes above are only in memory. The second game gets nothing but the files, so
        // both tables have to be saved before the first is closed.
        Json_Report.instance.Save();
        Json_UserData.instance.Save();
        resort.World.Close();
        var later = new Resort(resort.Files);
        later.World.Play(6);
        Assert.Equal((1, 1, 1, 1, 9), Owned);
        Assert.Equal(4321, User.UserData_Apple);
        Assert.IsType<UI_Report_Result>(Assert.Single(later.World.Screens.Visible));
    }

    /// <summary>What is bought is worn at once: who was told to put it on would take it off.</summary>
    [Theory]
    [InlineData(Mishap.None)]
    [InlineData(Mishap.ClicksTwice)]
    public void The_first_suit_waits_in_the_closet_for_the_player_to_put_it_on(Mishap mishap)
    {
        var pupil = new Pupil(ResourceFolder.Nearest, 1, noon, mishap: mishap);
        pupil.Until(() => GameManager.instance is { isGameInitialize: true });
        // Leaves open only the lessons from 40000 on, among them 40100, which is about the suit.
        foreach (var lesson in Lessons.All.Where(lesson => lesson.Id < 40000))
            Table.Complete(lesson.Id);
        Money.Honor.Get(RoomPlan.Waterpark.Opening!.Honor);
        ScreenControl.instance[RoomNumber.Waterpark].TryOpen();
        // Handed to Until to bring the pupil to the park. It jumps only while he is free and
        // elsewhere, so it doesn't disturb a lesson that holds him or jump again once he is there.
        static void ToThePark()
        {
            if (GameManager.instance.PlayerIsFree && ScreenControl.instance.Room_Num != RoomNumber.Waterpark)
                ScreenControl.instance.Jump(RoomNumber.Waterpark);
        }
        static bool Worn() => Wardrobe.Of(Json_Guest.instance.Rows[0]).Single(outfit => outfit.Kind == Wardrobe.Suit).Worn;
        pupil.Until(() => pupil.World.Screens.Visible.LastOrDefault() is UI_Guest_Closet, ToThePark);
        Assert.False(Worn());
        pupil.Until(() => Table.IsDone(40100), ToThePark);
        Assert.True(Worn());
    }

    /// <summary>Every line has room in the box in which it is said.</summary>
    [Fact]
    public void Every_line_fits_in_its_box_in_every_language()
    {
        var resort = new Resort(type: new Art.Typesetter(new Art.Fonts(Path.Combine(ResourceFolder.Nearest, "fonts")))).Open();
        var box = resort.World.Screens.Front.Add(new TalkBox());
        // The widest label in the box is taken for the one that holds the spoken line.
        var label = box.Below<Label>().MaxBy(l => l.Box.X)!;
        var tooLong = new List<string>();
        for (int language = 0; language < Language.All.Length; language++)
        {
            Language.Trans_Location(language);
            foreach (var line in Lessons.All.SelectMany(lesson => Table[lesson.Id]))
            {
                string words = Texts.Get(line.Tutorial_Content);
                // The words are measured at the width of the label, so a line that is too long
                // shows in its height: 130 in a box 120 high is noted.
                if (resort.World.Platform.Type.Measure(words, label.Style, label.Box.X).Y > label.Box.Y)
                    tooLong.Add($"{Language.All[language].English} {line.index}: {words}");
            }
        }
        Assert.Empty(tooLong);
    }
}
