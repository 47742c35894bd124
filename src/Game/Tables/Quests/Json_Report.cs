namespace Mewbay.Game;

/// <summary>A card that tells of something that happened. Its index is its place in the table plus 1000.</summary>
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

    public Report Report => (Report)(index - 1000);
}

public sealed class Json_Report() : Table<Json_Report, Data_Report>(15, "Report", Merge.ByIndex, "Cloud_Report")
{
    public Data_Report this[Report report] => Rows[(int)report];

    /// <summary>1 when the report with this index is there.</summary>
    public int Check_GetReport(int id) => Rows.Exists(r => r.index == id && r.Report_Get == 1) ? 1 : 0;
}
