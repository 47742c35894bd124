namespace Mewbay.Game;

/// <summary>A cushion of the rest area, and who lies on it: a place in a roster, of the masseurs (0) or the hairdressers (1).</summary>
[Saved]
public sealed class Data_Cushion : Row
{
    public int Cushion_using;
    public double Cushion_time;
    public int Cushion_staff = -1,
        Cushion_position = -1;

    public void Data_Cushion_Initialize() => (Cushion_using, Cushion_time, Cushion_staff, Cushion_position) = (0, 0, -1, -1);
}

public sealed class Json_Rest_Cushion() : Table<Json_Rest_Cushion, Data_Cushion>(8, "cushion_restroom", Merge.ByPosition, "Cloud_Rest_Cushion")
{
    /// <summary>A cushion is free when the one who lay there isn't hired. Who has slept enough is about to get up.</summary>
    protected override void Loaded()
    {
        foreach (var cushion in Rows)
            if (StaffKind.All.ElementAtOrDefault(cushion.Cushion_position)?.Roster.ElementAtOrDefault(cushion.Cushion_staff) is not { get: 1 })
                cushion.Data_Cushion_Initialize();
            else
                cushion.Cushion_time = Math.Max(.1, cushion.Cushion_time);
    }

    /// <summary>1 while somebody rests.</summary>
    public int Check_GuideRest() => Rows.Exists(r => r.Cushion_using == 1) ? 1 : 0;

    /// <summary>Everybody gets up. Who lies on a cushion is put to rest again when the rest area is set up.</summary>
    public static void Check_RestStaff()
    {
        foreach (var staff in StaffKind.All.SelectMany(kind => kind.Roster))
            (staff.work, staff.time) = (0, 0);
    }
}
