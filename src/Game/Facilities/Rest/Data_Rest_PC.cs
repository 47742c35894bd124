using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The computer on the rest area's desk opens the report book. Tapping it again and again is worth a report itself.</summary>
public sealed class Data_Rest_PC : Node, ITicks
{
    const int TapsForReport = 5;
    const double Window = 60;
    readonly Badge unclaimed = new() { Anchor = new(.64f, .1f), On = false };
    int Count_Pc;
    double Count_Time,
        looked;

    public Data_Rest_PC(Sprite desk)
    {
        (Grow, Solid, Touch) = (new(1), true, new Touch(this, Open, desk));
        Add(unclaimed);
    }

    public void Tick()
    {
        if (Count_Pc > 0 && (Count_Time += World.Step) >= Window)
            (Count_Pc, Count_Time) = (0, 0);
        if ((looked += World.Step) < 1)
            return;
        looked = 0;
        unclaimed.On = Json_Report.instance.Rows.Exists(r => r is { Report_Get: 1, Report_Honor: > 0, Report_Honor_Get: 0 });
    }

    void Open()
    {
        Sfx.PC_Open.Play();
        UIManager.Open<UI_Report>();
        if (++Count_Pc == TapsForReport)
            ReportManager.instance.Get_Report(Report.FiveTaps);
    }
}
