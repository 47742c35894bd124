namespace Mewbay.Game;

/// <summary>Collections of furniture that are worth a story.</summary>
static class FurnitureReports
{
    /// <summary>Some are worth a story only when they are given.</summary>
    public static void Granted(int piece)
    {
        if (piece == 10114)
            ReportManager.instance.Get_Report(Report.ToyTable);
        if (piece == 11105)
            ReportManager.instance.Get_Report(Report.Waterfall);
        if (piece == 30122)
            ReportManager.instance.Get_Report(Report.PalmCushion);
    }

    public static void Bought(string kind, IReadOnlyList<Data_Object> pieces)
    {
        bool Owned(int place) => pieces.ElementAtOrDefault(place) is { get: 1 };
        var reports = ReportManager.instance;
        if (kind.StartsWith("Table_") && Owned(1))
            reports.Get_Report(Report.NewForOld);
        // Whichever chair was bought: it is the first one that turns.
        if (kind.StartsWith("HairChair_") && Json_Object_Hair.instance["HairChair_01"][2].get == 1)
            reports.Get_Report(Report.ThirdChair);
        if (kind == "Massage_Window" && Owned(5))
            reports.Get_Report(Report.WindowBox);
        if (kind == "Massage_Frame" && Owned(15) && Owned(16) && Owned(17))
            reports.Get_Report(Report.Gallery);
    }
}
