using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Counts what happens towards the reports, and tells of each new one.</summary>
public sealed class ReportManager : Manager<ReportManager>
{
    const int BadDayFrom = 5;

    /// <summary>Massages in a row that couldn't be given.</summary>
    public int Massage_Failed_Count;

    /// <summary>The screen that tells of a new report, while it is open.</summary>
    static UI_Report_Result? Cur_Popup_Report => World.Current.Screens.Visible.OfType<UI_Report_Result>().LastOrDefault();

    /// <summary>One that comes unasked, out of what guests and managers do, keeps out of the way of a player who is busy.</summary>
    public void Get_Report(Report report, int count = 1, bool unasked = false)
    {
        var row = Json_Report.instance[report];
        if (row.Report_Get != 0)
            return;
        row.Report_Check_num += count;
        Json_Report.instance.Save();
        Check_Get_Report(report, unasked);
    }

    /// <summary>Counts one time in twenty.</summary>
    public void Roll_Report(Report report)
    {
        if (World.Chance.OneIn(20))
            Get_Report(report, unasked: true);
    }

    public void Check_Get_Report(Report report, bool unasked = false)
    {
        var row = Json_Report.instance[report];
        if (row.Report_Check_num < row.Report_Max_Num)
            return;
        (row.Report_Check_num, row.Report_Get) = (row.Report_Max_Num, 1);
        row.Report_Day = ServerTime.Text(World.Platform.Clock.Now);
        Json_Report.instance.Save();
        Announce(row, report, unasked);
        World.Screens.Visible.OfType<UI_Report>().LastOrDefault()?.Open_Report();
        Deeds.Count(Deed.ReportFound);
    }

    static void Announce(Data_Report row, Report report, bool unasked)
    {
        if (GameManager.instance is { isTutorial: true } or { isStory: true } || unasked && !Surprises.instance.MayCome)
            Write(report);
        else if (Cur_Popup_Report != null)
            Show(row);
        else
        {
            bool opening = RoomPlan.All.Any(room => room.Opening?.Report == report);
            // Who finds it in the book first has read it there.
            Surprises.instance.Announce(() => Show(row), seen: () => row.Report_Honor_Get != 0, first: opening);
        }
    }

    static void Write(Report report) => Json_MessageBox.instance.Input_MessageBox(Data_MessageBox.Report, 0, (int)report);

    static void Show(Data_Report row) => (Cur_Popup_Report ?? UIManager.Open<UI_Report_Result>()).Open_Report_Result(row);

    public void Check_Failed_Massage()
    {
        if (++Massage_Failed_Count >= BadDayFrom)
            Get_Report(Report.BadDay);
    }
}
