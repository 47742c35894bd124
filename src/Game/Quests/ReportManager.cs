using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class ReportManager : Manager<ReportManager>
{
    /// Counts towards a report, which is known by its place in the table.
    public void Get_Report(int report, int count = 1) { }
}
