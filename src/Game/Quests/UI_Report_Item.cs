/*
 * Lays out one found report as a card that is itself a button, with a second button on it for the
 * Honor. A tap on the card opens the large photograph, a tap on the inner button pays. Both ways
 * share Read, which marks the row, saves it and drops its message; Report_Honor_Get is therefore
 * set even for reports that pay nothing.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A page of the report book. It pays its Honor once.</summary>
public sealed class UI_Report_Item : Button
{
    public const float Wide = 850;
    readonly Data_Report data_report;
    readonly SoapButton Report_Honor;

    public UI_Report_Item(Data_Report report)
    {
        data_report = report;
        (Size, Culls, Tap) = (new(Wide, 300), true, Open_Item);
        Add(new Skin("card") { Grow = new(1) });
        var picture = Add(new ReportPicture(290)).At(164, 150);
        picture.Show(report);
        // The name goes into text that is read for markup, so its opening brackets are swapped for
        // a lookalike.
        string store = Json_UserData.instance.UserData.UserData_StoreName.Replace('<', '‹');
        Add(new Words(Type.Name.Left(), report.Report_Name) { Size = new(490, 44) }).At(576, 34);
        Add(new Words(Type.Body.Left().Top(), report.Report_Content, store) { Size = new(490, 156) }).At(576, 134);
        Add(Line(Type.Body.Left().In(Ink.Faint), Date(ServerTime.Read(report.Report_Day)), 220, 40)).At(441, 254);
        Report_Honor = Add(PlainButton($"{Texts.Icon("Icon_Honor")} + {report.Report_Honor}", GetReport_Honor, Tone.Buy, 200)).At(716, 250);
        Report_Honor.On = report is { Report_Honor: > 0, Report_Honor_Get: 0 };
    }

    static string Date(DateTime? day) =>
        day is { } d ? Localizing_Date($"{d.Year:0000}", $"{d.Month:00}", $"{d.Day:00}", Json_OptionData.instance.OptionData.Option_Language) : "";

    /// <summary>
    /// For 5 March 2024, language 0 gives 2024/03/05, language 1 gives 03/05/2024 and language 2
    /// gives 05/03/2024.
    /// </summary>
    public static string Localizing_Date(string year, string month, string day, int language) =>
        language switch
        {
            0 or 4 or 5 or 8 => $"{year}/{month}/{day}",
            1 => $"{month}/{day}/{year}",
            _ => $"{day}/{month}/{year}",
        };

    void Open_Item()
    {
        Click();
        // Without Honor there is no button to claim with, so opening the card is what marks it as
        // read.
        if (data_report.Report_Honor == 0)
            Read();
        UIManager.Open<UI_Report_Zoom>().Report_Zoom(data_report);
    }

    void GetReport_Honor()
    {
        // The button stays while it shrinks for .3 seconds; a second tap in that time must not pay
        // again.
        if (data_report.Report_Honor_Get != 0)
            return;
        Read();
        ResourcesManager.instance.Get_Quest_Reward(Money.Honor, data_report.Report_Honor, Report_Honor.Middle);
        Report_Honor.ScaleTo(0, .3f, Ease.InBack).Then(() => Report_Honor.On = false);
    }

    /// <summary>It is no news any more.</summary>
    void Read()
    {
        data_report.Report_Honor_Get = 1;
        Json_Report.instance.Save();
        Json_MessageBox.instance.Forget(Data_MessageBox.Report, (int)data_report.Report);
    }
}
