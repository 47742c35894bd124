using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class ReportManager : Manager<ReportManager>
{
    /// Massages in a row that couldn't be given.
    public int Massage_Failed_Count;

    /// Counts towards a report, which is known by its place in the table.
    public void Get_Report(int report, int count = 1) { }

    public void Check_Failed_Massage() => Massage_Failed_Count++;
}
