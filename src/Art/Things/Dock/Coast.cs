using Mewbay.Game;
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// The ground of the dock and what lies behind it. Pieces with sky or water have a form for each hour: "coast/sea-night".
static class Coast
{
    /// Where the sand ends, from the quay down to the corner of the picture.
    const string Waterline = "C1270,600 1230,720 1130,800 C1010,890 880,900 760,980 C620,1070 420,1060 260,1130 C160,1170 80,1180 0,1210 L0,";

    static readonly string[] open = ["sky", "shore", "sea"];
    static readonly Dictionary<string, Action<Pen>> land = new()
    {
        ["beach"] = Beach,
        ["surf"] = Surf,
        ["quay"] = Quay,
    };

    public static readonly Family Family = new(
        "coast",
        [.. open.SelectMany(piece => Bay.Hours.Select(hour => hour == "noon" ? piece : $"{piece}-{hour}")), .. land.Keys],
        (c, name, w, h) =>
        {
            string piece = name.Split('-')[0],
                hour = name.Contains('-') ? name.Split('-')[1] : "noon";
            if (!open.Contains(piece) && !land.ContainsKey(piece))
                return;
            var box = Boxes.Of("coast/" + piece);
            Art.Family.Fit(c, w, h, box.Width, box.Height);
            switch (piece)
            {
                case "sky":
                    Bay.Paint(c, new(0, 0, box.Width, box.Height + 2), hour, .999f, .5f, boat: false);
                    break;
                case "shore":
                    Shore(new(c), box.Width, box.Height, hour);
                    break;
                case "sea":
                    Bay.Paint(c, new(0, -600, box.Width, box.Height), hour, 600 / (box.Height + 600), .4f, boat: false);
                    break;
                default:
                    land[piece](new(c));
                    break;
            }
        }
    );

    /// The other side of the bay: hills, a village and its lighthouse.
    static void Shore(Pen p, float width, float foot, string hour)
    {
        var (far, near, wall, lit) = hour switch
        {
            "morning" => (Hex("#B9CFD6"), Hex("#8FB6AE"), Hex("#F3E9DC"), false),
            "evening" => (Hex("#A97FA6"), Hex("#7C5F95"), Hex("#C9A0AE"), true),
            "night" => (Hex("#39427F"), Hex("#2B3269"), Hex("#4A5292"), true),
            _ => (Hex("#9CCFCB"), Hex("#78B59F"), Hex("#FFF4E2"), false),
        };
        p.Flat(
            $"M0,{foot} C120,{foot - 70} 260,{foot - 120} 420,{foot - 60} C560,{foot - 10} 700,{foot - 130} 900,{foot - 90} "
                + $"C1100,{foot - 40} 1280,{foot - 120} 1480,{foot - 70} C1600,{foot - 50} 1700,{foot - 80} {width},{foot - 40} L{width},{foot} Z",
            far
        );
        p.Flat(
            $"M200,{foot} C320,{foot - 46} 420,{foot - 30} 540,{foot - 40} C680,{foot - 60} 820,{foot - 10} 960,{foot} Z "
                + $"M1060,{foot} C1160,{foot - 50} 1300,{foot - 44} 1420,{foot} Z",
            near
        );
        foreach (var (x, y, size) in new[] { (392f, 30f, 1f), (424f, 34, .8f), (452f, 33, 1.1f), (488f, 36, .9f), (1236f, 38, 1f), (1270f, 36, .8f) })
            p.Put(x, foot - y, size, q =>
            {
                q.Area(-10, -12, 20, 14, wall);
                q.Flat("M-14,-11 L0,-24 L14,-11 Z", near.Dark(.3f));
                if (lit)
                    q.Area(-3, -8, 6, 6, Butter);
            });
        p.Flat($"M1326,{foot - 34} L1331,{foot - 92} L1343,{foot - 92} L1348,{foot - 34} Z", wall);
        p.Area(1328, foot - 74, 18, 12, near.Dark(.2f));
        p.Dot(1337, foot - 98, lit ? 8 : 6, lit ? Butter : near.Dark(.2f));
    }

    static string Sand(float top) => $"M0,{top + 24} C180,{top - 10} 420,{top + 30} 640,{top + 6} C820,{top - 10} 960,{top + 6} 1060,{top + 26} C1120,{top + 40} 1150,{top + 90} 1170,{top + 170} L1300,560 {Waterline}{top + 24} Z";

    static void Beach(Pen p)
    {
        p.Flat(Sand(20).Path().At(16, 20), White.A(.45f));
        p.Flat(Sand(20), Hex("#DDBD8A"));
        p.Canvas.Save();
        p.Canvas.ClipPath(Sand(20).Path());
        p.Flat(Sand(20).Path().At(-34, -38), Hex("#F4DBA9"));
        p.Flat(Sand(20).Path().At(-120, -150), Hex("#F8E3B8"));
        foreach (var (x, y, w) in new[] { (120f, 250f, 150f), (560f, 330, 190), (880f, 470, 140), (240f, 640, 170), (640f, 720, 150), (130f, 930, 140), (420f, 900, 110) })
            p.Edge($"M{x - w / 2},{y} C{x - w / 4},{y - 16} {x + w / 4},{y - 12} {x + w / 2},{y + 4}", Hex("#E6C890"), 6);
        // Somebody has been here before.
        for (int i = 0; i < 9; i++)
            p.Put(330 + i * 46, 470 + 26 * MathF.Sin(i * .7f) + i % 2 * 20, 1, 74, q => q.Paw(0, 0, .9f, Hex("#DDBD8A")));
        foreach (var (x, y) in new[] { (70f, 470f), (980f, 300), (560f, 1000), (900f, 700), (60f, 1040) })
        {
            p.Oval(x, y, 15, 11, Hex("#CFC4BC"), 4);
            p.Oval(x + 20, y + 6, 9, 7, Hex("#B9ADA8"), 3);
        }
        p.Canvas.Restore();
        Icons.Draw(p.Canvas, "shell", 700, 880, 54, -16);
        Icons.Draw(p.Canvas, "starfish", 190, 1060, 50, 20);
        Icons.Draw(p.Canvas, "shell", 1030, 640, 40, 24);
        foreach (var (x, size) in new[] { (34f, 1.1f), (330f, .8f), (372f, 1.1f), (690f, .9f), (1016f, 1f), (1060f, .75f) })
            p.Put(x, 44, size, Grass);
    }

    static void Grass(Pen p)
    {
        foreach (var (lean, high) in new[] { (-34f, 34f), (-20f, 52), (-6f, 62), (10f, 56), (26f, 40) })
            p.Cord(lean % 4 == 0 ? Moss : Leaf, 6, lean * .4f, 0, lean * .6f, -high * .5f, lean, -high);
    }

    /// The last wave, which comes and goes by itself.
    static void Surf(Pen p)
    {
        p.Edge($"M1300,560 {Waterline}1300".Replace("L0,1300", ""), White.A(.95f), 13);
        p.Edge($"M1300,560 {Waterline}1300".Replace("L0,1300", "").Path().At(14, 22), White.A(.5f), 8);
    }

    /// Boards along the water, a railing of rope behind, and piles below. Its ends fit together.
    static void Quay(Pen p)
    {
        const float Wide = 810,
            Floor = 70,
            Front = 636;
        // What the piles leave of the light below.
        p.Area(0, Front, Wide, 84, Hex("#1F5E74").A(.55f));
        for (int i = 0; i < 4; i++)
        {
            float x = 54 + i * 202.5f;
            p.Box(x - 21, Front - 10, 42, 96, 12, Walnut, 8);
            p.Flat(Shape.Oval(x, Front + 84, 36, 9), White.A(.6f));
        }
        SKColor[] wood = [Hex("#DDAE80"), Hex("#D3A174"), Hex("#DBAA7D"), Hex("#CD9A6E"), Hex("#D7A678")];
        const float Board = 54;
        for (int i = 0; i < Wide / Board; i++)
        {
            float x = i * Board,
                seam = Floor + 90 + i * 7 % 5 * 100;
            p.Area(x, Floor, Board, Front - Floor, wood[i * 3 % wood.Length]);
            p.Area(x, Floor, 5, Front - Floor, White.A(.13f));
            p.Area(x + Board - 4, Floor, 4, Front - Floor, Hex("#8A5A44").A(.62f));
            p.Area(x, seam, Board, 5, Hex("#8A5A44").A(.7f));
            foreach (float y in new[] { seam - 14, seam + 19 })
            foreach (int side in new[] { 15, 36 })
                p.Dot(x + side, y, 3, Hex("#8A5A44").A(.75f));
            if (i % 4 == 1)
                p.Edge($"M{x + 24},{seam + 60} c-8,40 8,90 0,140", Hex("#B9855C").A(.6f), 3);
        }
        // It gets darker towards the back.
        using (var far = Ink.Grad(0, Floor, 0, Floor + 260, Hex("#8A5A6E").A(.12f), Hex("#8A5A6E").A(0)))
            p.Canvas.DrawRect(0, Floor, Wide, 260, far);
        p.Box(-20, Front - 36, Wide + 40, 40, 0, Walnut.Light(.12f), 8);
        for (int i = 0; i < 4; i++)
        {
            float x = 101 + i * 202.5f;
            p.Oval(x, Front - 4, 25, 25, Plum, 6);
            p.Oval(x, Front - 4, 11, 11, Hex("#3F7F95"), 0);
        }
        p.Line(Pal.Line(Flax), 13, -101, 40, 0, 52, 101, 40, 202, 56, 303, 40, 404, 56, 506, 40, 607, 56, 708, 40, 810, 52, 911, 40);
        p.Line(Flax, 7, -101, 40, 0, 52, 101, 40, 202, 56, 303, 40, 404, 56, 506, 40, 607, 56, 708, 40, 810, 52, 911, 40);
        for (int i = 0; i < 4; i++)
        {
            float x = 101 + i * 202.5f;
            p.Box(x - 12, 14, 24, 74, 8, Walnut, 6);
            p.Oval(x, 16, 16, 9, Teak, 3);
        }
    }
}
