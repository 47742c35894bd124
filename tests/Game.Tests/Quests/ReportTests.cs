/*
 * Follows a report from its first count to the card that shows it. Get_Report raises the count of
 * a row; once that is full, the report either opens UI_Report_Result or, when the player is held
 * up, leaves a message in the inbox. The tests therefore read three places after a call: the row,
 * the card and the inbox. Time passes in them only through World.Play, which is why waits stand
 * between taps and calls.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class ReportTests
{
    readonly Resort resort = new Resort().Open();

    static ReportManager Reports => ReportManager.instance;

    UI_Report_Result? Card => resort.World.Screens.Visible.OfType<UI_Report_Result>().SingleOrDefault();

    static Data_Report Row(Report report) => Json_Report.instance[report];

    [Fact]
    public void A_report_comes_once_with_its_last_count()
    {
        resort.World.Play(1);
        var row = Row(Report.ColourLesson3);
        // With a limit of 3, two calls make 2 and finish nothing. Five more would make 7, but the
        // count stops at 3.
        row.Report_Max_Num = 3;
        Reports.Get_Report(Report.ColourLesson3);
        Reports.Get_Report(Report.ColourLesson3);
        Assert.Equal((2, 0, null), (row.Report_Check_num, row.Report_Get, Card));
        Reports.Get_Report(Report.ColourLesson3, 5);
        // The first 14 characters are the date with hour and minute; the seconds depend on how
        // long the test has played.
        Assert.Equal((3, 1, "3/5/2026 12:00"), (row.Report_Check_num, row.Report_Get, row.Report_Day[..14]));
        Assert.Equal(1, Json_Report.instance.Check_GetReport(1063));
        // With the one about the opening day.
        Assert.Equal(2, Json_Achievement_Quest.instance.Counted(Goal.Reports));

        Card!.Hide();
        Reports.Get_Report(Report.ColourLesson3);
        // A finished report neither counts on nor opens its card again.
        Assert.Equal((3, null), (row.Report_Check_num, Card));
    }

    [Fact]
    public void During_a_story_the_report_waits_in_the_inbox()
    {
        GameManager.instance.isStory = true;
        Reports.Get_Report(Report.NewHead);
        Assert.Null(Card);
        var message = Assert.Single(Json_MessageBox.instance.Rows);
        Assert.Equal((Data_MessageBox.Report, (int)Report.NewHead), (message.index, message.MessageBox_Id));
    }

    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, false, true)]
    [InlineData(false, true, true)]
    public void A_report_that_comes_unasked_waits_in_the_inbox_while_the_player_is_busy(bool looks, bool taps, bool waits)
    {
        // Two quiet seconds come first, so that a touch is recent only in the case that taps.
        resort.World.Play(2);
        if (looks)
            UIManager.Open<UI_Facility>();
        if (taps)
            resort.World.Input.Tap(new(540, 1200));
        resort.World.Play(.1);
        Reports.Get_Report(Report.NewHead, unasked: true);
        Assert.Equal((waits, waits ? 1 : 0), (Card == null, Json_MessageBox.instance.Rows.Count));
    }

    /// <summary>The second report takes the place of the first, also while that is leaving, and stays until it is confirmed.</summary>
    [Fact]
    public void The_next_report_begins_anew_on_the_open_card()
    {
        Reports.Get_Report(Report.NewHead);
        resort.World.Play(2.5);
        var first = Card!;
        Tap(first, "Button_Ok");
        // After .4 seconds the card is still on its way out. The second report has to stop that,
        // or the card would be gone after the five seconds below.
        resort.World.Play(.4);
        Reports.Get_Report(Report.WafflesTip);
        Assert.Same(first, Card);
        resort.World.Play(5);
        Assert.Same(first, Card);
        Closing? closed = null;
        // Listening starts after the long wait, so the reason heard belongs to the second Ok.
        first.Closed += why => closed = why;
        Tap(first, "Button_Ok");
        resort.World.Play(1.5);
        Assert.Equal(Closing.Button, closed);
    }

    void Tap(Engine.Node screen, string key) => resort.World.Input.Tap(screen.Below<SoapButton>().Single(b => b.Label.Text == Texts.Get(key)).Middle);

    [Fact]
    public void Only_the_fifth_failure_in_a_row_makes_a_bad_day()
    {
        for (int round = 0; round < 2; round++)
        {
            // Zero ends the row of failures. The rounds make eight failures, but never more than
            // four in a row; the call after them is the fifth.
            Reports.Massage_Failed_Count = 0;
            for (int i = 0; i < 4; i++)
                Reports.Check_Failed_Massage();
        }
        Assert.Equal(0, Row(Report.BadDay).Report_Get);
        Reports.Check_Failed_Massage();
        Assert.Equal(1, Row(Report.BadDay).Report_Get);
    }
}
