using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The book of everything that was worth a photograph, the newest first.</summary>
[Popup("UI-Popup_Report")]
public sealed class UI_Report : Popup
{
    const int Placeholders = 2;
    const float Tallest = 1160;
    readonly Label Report_Count = Line(Type.Heading, "", 800, 60);
    readonly Node page = new();

    protected override Node Layout()
    {
        Open_Report();
        return Panel("Popup_Report_Title", 1010, Report_Count, page);
    }

    /// <summary>Again when a report arrives while the book is open.</summary>
    public void Open_Report()
    {
        var all = Json_Report.instance.Rows;
        var found = all.FindAll(r => r.Report_Get == 1).OrderByDescending(r => ServerTime.Read(r.Report_Day)).ToArray();
        Report_Count.Text = $"{found.Length} / {all.Count}";
        page.Clear();
        page.Size = new(900, Math.Min(Tallest, found.Length * 316 + Placeholders * 166 + 24));
        var cards = found.Select(r => (Node)new UI_Report_Item(r)).Concat(Enumerable.Range(0, Placeholders).Select(_ => Blank()));
        page.Add(new ListView(page.Size.X, page.Size.Y, Stack.Column(16, cards)));
    }

    static Skin Blank() => new("card-off", UI_Report_Item.Wide, 150) { Kids = [Icon("question", 90)] };
}

/// <summary>A report's photograph, large. A tap anywhere puts it away.</summary>
[Popup("UI-Popup_Report_Zoom")]
public sealed class UI_Report_Zoom : Popup
{
    readonly ReportPicture picture = new(1000);

    protected override Node Layout() => picture;

    public void Report_Zoom(Data_Report data_report) => picture.Show(data_report);
}
