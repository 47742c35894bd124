namespace Mewbay.Game;

/// A card that tells of something that happened. It is known by its place in the table; its index is that plus 1000.
public sealed class Data_Report : Row
{
    [Saved]
    public int Report_Check_num,
        Report_Get,
        Report_Honor_Get;

    [Saved]
    public string Report_Day = "";
    public int Report_Max_Num,
        Report_grade,
        Report_Honor;
    public string Report_Name = "",
        Report_Content = "";
}

public sealed class Json_Report() : Table<Json_Report, Data_Report>(15, "Report", Merge.ByIndex, "Cloud_Report")
{
    public List<Data_Report> List_Report => Rows;

    /// 1 when the report with this index is there.
    public int Check_GetReport(int id) => Rows.Exists(r => r.index == id && r.Report_Get == 1) ? 1 : 0;
}
