namespace Mewbay.Game;

/// <summary>Collections of furniture that are worth a story.</summary>
static class FurnitureReports
{
    /// <summary>Some are worth a story only when they are given.</summary>
    public static void Granted(int piece)
    {
        if (piece == PieceId.ToysMat)
            ReportManager.instance.Get_Report(Report.ToyTable);
        if (piece == PieceId.CascadePond)
            ReportManager.instance.Get_Report(Report.Waterfall);
        if (piece == PieceId.CoconutCushion)
            ReportManager.instance.Get_Report(Report.PalmCushion);
    }

    public static void Bought(string kind, IReadOnlyList<Data_Object> pieces)
    {
        // For whichever of the places that are alike.
        bool Owned(int piece) => pieces.Any(owned => owned.get == 1 && owned.Picture == RoomPlan.Piece(piece)!.Picture);
        var reports = ReportManager.instance;
        if (kind.StartsWith("Table_") && Owned(PieceId.LinenMat))
            reports.Get_Report(Report.NewForOld);
        // Whichever chair was bought: it is the first one that turns.
        if (kind.StartsWith("HairChair_") && RoomPlan.Piece(PieceId.LemonChair)!.get == 1)
            reports.Get_Report(Report.ThirdChair);
        if (kind == "Massage_Window" && Owned(PieceId.PicnicWindow))
            reports.Get_Report(Report.WindowBox);
        if (kind == "Massage_Frame" && Owned(PieceId.DeepSeaFrame) && Owned(PieceId.LanternsFrame) && Owned(PieceId.WonderlandFrame))
            reports.Get_Report(Report.Gallery);
    }
}
