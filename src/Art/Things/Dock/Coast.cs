using Mewbay.Game;
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// The ground of the dock, a piece for each screen, and what lies behind it. Pieces with sky or water have a form for each hour: "coast/sea-night".
static class Coast
{
    static readonly string[] open = ["sky", "shore", "sea"],
        land = ["beach", "quay"];

    public static readonly Family Family = new(
        "coast",
        [.. open.SelectMany(piece => Bay.Hours.Select(hour => hour == "noon" ? piece : $"{piece}-{hour}")), .. land],
        (c, name, w, h) =>
        {
            string piece = name.Split('-')[0],
                hour = name.Contains('-') ? name.Split('-')[1] : "noon";
            if (!open.Concat(land).Contains(piece))
                return;
            var box = Boxes.Of("coast/" + piece);
            Art.Family.Fit(c, w, h, box.Width, box.Height);
            switch (piece)
            {
                case "sky":
                    Bay.Paint(c, new(0, 0, box.Width, box.Height + 2), hour, .999f, .5f);
                    break;
                case "shore":
                    Shore(new(c), box.Width, box.Height, hour);
                    break;
                case "sea":
                    Bay.Paint(c, new(0, -600, box.Width, box.Height), hour, 600 / (box.Height + 600), .4f);
                    break;
                case "beach":
                    Beach(new(c), box.Height);
                    break;
                case "quay":
                    Quay(new(c), box.Width);
                    break;
            }
        }
    );

    /// The other side of the bay: hills, a village and its lighthouse.
    static void Shore(Pen p, float width, float foot, string hour)
    {
        var (far, near) = hour switch
        {
            "morning" => (Hex("#B9CFD6"), Hex("#8FB6AE")),
            "evening" => (Hex("#A97FA6"), Hex("#7C5F95")),
            "night" => (Hex("#39427F"), Hex("#2B3269")),
            _ => (Hex("#9CCFCB"), Hex("#78B59F")),
        };
        p.Flat($"M0,{foot} C120,{foot - 70} 260,{foot - 120} 420,{foot - 60} C560,{foot - 10} 700,{foot - 130} 900,{foot - 90} C1100,{foot - 40} 1280,{foot - 120} 1480,{foot - 70} C1600,{foot - 50} 1700,{foot - 80} {width},{foot - 40} L{width},{foot} Z", far);
        p.Flat($"M200,{foot} C320,{foot - 46} 420,{foot - 30} 540,{foot - 40} C680,{foot - 60} 820,{foot - 10} 960,{foot} Z M1060,{foot} C1160,{foot - 50} 1300,{foot - 44} 1420,{foot} Z", near);
    }

    static void Beach(Pen p, float height)
    {
        p.Flat($"M0,40 C260,0 520,20 760,10 C900,10 1000,10 1080,20 L1080,{height - 420} C980,{height - 260} 760,{height - 150} 520,{height - 120} C300,{height - 90} 140,{height - 70} 0,{height - 60} Z", Hex("#F6DFB0"));
    }

    static void Quay(Pen p, float width)
    {
        p.Area(0, 600, width, 60, Walnut);
        for (int i = 0; i < 10; i++)
            p.Area(0, 20 + i * 60, width, 57, i % 2 == 0 ? Hex("#D9A87C") : Hex("#CF9E73"));
    }
}
