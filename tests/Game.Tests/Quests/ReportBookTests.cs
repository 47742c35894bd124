/*
 * Checks the report book by giving rows of Json_Report a state, by hand or through ReportManager,
 * then opening UI_Report in a running resort and comparing its cards, the Honor owned and the
 * saved rows. xUnit makes a new object of the class for a test case, so a case begins with a newly
 * opened Resort. Rows are reached through a static instance, which has to be read again after a
 * restart.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class ReportBookTests
{
    readonly Resort resort = new Resort().Open();

    UI_Report Book => resort.World.Screens.Visible.OfType<UI_Report>().Single();

    [Fact]
    public void A_report_pays_its_Honor_once_and_that_is_remembered()
    {
        int place = Json_Report.instance.Rows.FindIndex(r => r.Report_Honor > 0);
        var row = Json_Report.instance.Rows[place];
        (row.Report_Get, row.Report_Day) = (1, "3/5/2026 9:00:00 AM");
        // The inbox gets a message about the same row, because claiming the Honor in the book has
        // to clear that too.
        Json_MessageBox.instance.Input_MessageBox(Data_MessageBox.Report, 0, place);
        double before = Money.Honor.Owned;
        UIManager.Open<UI_Report>();
        resort.World.Play(1);
        var claim = Book.Below<UI_Report_Item>().Single().Below<SoapButton>().Single();
        // Three taps, a tick apart, must add Report_Honor once and not three times.
        for (int i = 0; i < 3; i++)
        {
            resort.World.Input.Tap(claim.Middle);
            resort.World.Tick();
        }
        resort.World.Play(3);
        Assert.Equal(before + row.Report_Honor, Money.Honor.Owned);
        Assert.Empty(Json_MessageBox.instance.Rows);
        resort.World.Close();
        new Resort(resort.Files).Open();
        Assert.Equal(1, Json_Report.instance.Rows[place].Report_Honor_Get);
    }

    [Fact]
    public void The_newest_report_comes_first_also_while_the_book_is_open()
    {
        var reports = Json_Report.instance;
        var (first, early, late) = (reports[Report.OpeningDay], reports[Report.PillowTalk], reports[Report.StormyExit]);
        (early.Report_Get, early.Report_Day) = (1, "3/3/2026 9:00:00 AM");
        UIManager.Open<UI_Report>();
        // The full count finishes the report in one call. It is dated by the resort's clock, 5
        // March, and so belongs above the one dated 3 March.
        ReportManager.instance.Get_Report(Report.StormyExit, late.Report_Max_Num);
        resort.World.Play(.1);
        string[] names = [.. Book.Below<UI_Report_Item>().Select(c => c.Below<Words>().First().Text)];
        Assert.Equal([Texts.Get(late.Report_Name), Texts.Get(early.Report_Name), Texts.Get(first.Report_Name)], names);
    }

    [Theory]
    [InlineData(0, "2026/03/05")]
    [InlineData(1, "03/05/2026")]
    [InlineData(6, "05/03/2026")]
    public void Dates_are_written_as_the_language_does(int language, string date) =>
        Assert.Equal(date, UI_Report_Item.Localizing_Date("2026", "03", "05", language));
}
