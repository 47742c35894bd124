/*
 * Draws the chairs, bait boxes, tables and rods for fishing and registers them under names. The
 * public families bind names to drawing methods, so a key picks a picture and a static method
 * paints it with the Pen it is handed. Rods and Canes both come from the rods table, one showing a
 * rod in its holder, the other a rod held in paws. Furniture stands with its foot at about y = 0
 * and grows into negative y. Order matters within a method, because later shapes cover earlier
 * ones.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What a fisher needs within reach of the paw. A guest sits 62 above the foot of a chair.</summary>
static class Shore
{
    /// <summary>
    /// A rod's place in this list is its number, since Canes finds it by index; inserting one in
    /// the middle gives the later numbers other colours. The colours lack their "#", which is added
    /// where they are used. The list must stay above the families: static initialisers run in
    /// textual order, and those of Rods and Canes read it.
    /// </summary>
    static readonly (string Cane, string Grip, string Charm)[] rods =
    [
        ("D2B45C", "6F8F47", "leaf"),
        ("5F86B8", "35507E", "boat"),
        ("F59A93", "2E8592", "shell"),
        ("B9413F", "F8BD4A", "crown"),
        ("8E86D6", "443C7C", "moon"),
    ];

    public static readonly Family Chairs = Furniture.Family(
            "fishchair",
            new()
            {
                ["folding"] = Folding,
                ["barrel"] = Barrel,
                ["deck"] = Deck,
                ["captain"] = Captain,
                ["whale"] = Whale,
            }
        ),
        Boxes = Furniture.Family(
            "baitbox",
            new()
            {
                ["tin"] = Tin,
                ["wooden"] = Wooden,
                ["icebox"] = Icebox,
                ["cabinet"] = Cabinet,
                ["treasure"] = Treasure,
            }
        ),
        Tables = Furniture.Family(
            "fishtable",
            new()
            {
                ["crate"] = Crate,
                ["picnic"] = Picnic,
                ["driftwood"] = Driftwood,
                ["captain"] = CaptainsTable,
            }
        ),
        Rods = Furniture.Numbered("rod", rods, (p, rod) => Rod(p, Hex("#" + rod.Cane), Hex("#" + rod.Grip), rod.Charm)),
        // The same in somebody's paws, which are in the middle of the picture; its line is alive.
        Canes = new("cane", [.. Furniture.Number(rods).Keys.SelectMany(rod => new[] { rod, rod + "-bowed" })], (c, name, w, h) =>
        {
            // Keys count from 1 and the array from 0: "3-bowed" splits into "3" and "bowed" and
            // takes rods[2]. A key that doesn't begin with a number makes int.Parse throw. The
            // charm is dropped, as Cane doesn't draw it.
            var (cane, grip, _) = rods[int.Parse(name.Split('-')[0]) - 1];
            var curve = name.EndsWith("bowed") ? Game.Cane.Bowed : Game.Cane.Rest;
            // Puts the origin in the middle and fits a square of 420 into the shorter side: 840 by
            // 420 gives scale 1, 210 by 300 gives .5.
            new Pen(c).Put(w / 2, h / 2, Math.Min(w, h) / 420, p => Cane(p, curve.Path, Hex("#" + cane), Hex("#" + grip)));
        });

    static readonly SKColor steel = Hex("#C3CCD8"),
        navy = Hex("#35507E");

    /// <summary>
    /// The crossed legs and the posts of the back come first, because the seat, from -74 to -54,
    /// has to hide where they meet.
    /// </summary>
    static void Folding(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 66, 10);
        p.Cord("M-50,-2 L46,-72 M50,-2 L-46,-72", steel, 6);
        p.Cord("M-48,-66 L-56,-150 M48,-66 L56,-150", steel, 6);
        p.Form("M-56,-74 L56,-74 L50,-54 L-50,-54 Z".Soft(7), Leaf, 6);
        p.Form("M-58,-150 C-20,-142 20,-142 58,-150 L54,-106 C20,-98 -20,-98 -54,-106 Z".Soft(6), Leaf, 6, q => q.Area(-60, -132, 120, 8, Cream));
    }

    static void Barrel(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 62, 11);
        // The sides bulge to about 56 halfway up, so the staves bend outwards there too: one at 26
        // passes through 32.5. Staves and hoops run past the outline and look right only if Form
        // trims what the callback draws.
        p.Form("M-44,-66 L44,-66 C60,-44 60,-22 44,0 L-44,0 C-60,-22 -60,-44 -44,-66 Z".Soft(5), Teak, 9, q =>
        {
            foreach (int x in new[] { -26, 0, 26 })
                q.Line(Walnut, 3, x, -70, x * 1.25f, -32, x, 4);
            q.Area(-70, -54, 140, 8, steel);
            q.Area(-70, -18, 140, 8, steel);
        });
        // The lid comes last and reaches down to -56, over the barrel's upper edge at -66.
        p.Form("-48,-68 -30,-82 30,-82 48,-68 30,-56 -30,-56", Persimmon, 7);
    }

    static void Deck(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 74, 11);
        p.Cord("M-60,-2 L40,-158 M56,-2 L-44,-62", Teak, 8);
        p.Form("M22,-156 L58,-146 C40,-110 20,-70 4,-56 C-12,-46 -36,-50 -56,-64 L-46,-84 C-28,-72 -12,-74 -4,-86 Z".Soft(7), Cream, 7, q =>
        {
            // Stripes 14 wide repeat every 34, leaving 20 of cream between them. Each moves 66 to
            // the right on its way from -20 up to -180, so that it leans with the frame; the first
            // starts at -70 and ends at -4.
            for (int i = 0; i < 5; i++)
                q.Flat(Shape.Poly(-70 + i * 34, -20, -56 + i * 34, -20, 10 + i * 34, -180, -4 + i * 34, -180), Lagoon);
        });
    }

    /// <summary>
    /// Built from back to front: the seat covers the lower ends of back and cushion, and the arms
    /// then lie over the seat's ends. Both is given the right-hand leg and arm only and supplies
    /// the left ones.
    /// </summary>
    static void Captain(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 72, 11);
        p.Both(q => q.Box(34, -50, 14, 50, 5, Walnut, 4));
        p.Form("M-50,-60 L-56,-150 C-30,-180 30,-180 56,-150 L50,-60 Z".Soft(9), Walnut, 7);
        p.Form("M-38,-70 L-42,-142 C-24,-162 24,-162 42,-142 L38,-70 Z".Soft(8), navy, 6);
        // A size of 100 at scale .42 comes out as 42, which fits the cushion.
        p.Put(0, -116, .42f, q => Icons.Draw(q.Canvas, "dock", 0, 0, 100));
        p.Box(-62, -76, 124, 24, 11, Honey, 6);
        p.Both(q => q.Box(54, -106, 18, 46, 8, Walnut.Light(.15f), 4));
    }

    static void Whale(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 78, 12);
        // The tail goes first, so that the body hides its root.
        p.Form("M44,-60 C70,-80 74,-120 62,-148 L40,-136 L24,-156 C12,-124 18,-80 30,-56 Z".Soft(7), Hex("#5F9FD0"), 6);
        p.Form("-74,-34 -66,-66 -20,-78 40,-72 74,-50 70,-14 30,0 -40,0 -70,-12", Hex("#6FB2E0"), 10, q =>
            q.Flat("-80,-14 -20,-10 80,-20 60,10 -70,10", Cream)
        );
        p.Form("-44,-72 -20,-86 30,-84 50,-70 20,-58 -26,-58", Butter, 6);
        p.Dot(-54, -42, 5, Plum);
        p.Line(Plum, 3.4f, -66, -26, -56, -20, -46, -24);
    }

    static void Tin(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 48, 8);
        p.Form("-20,-54 -6,-66 8,-58 20,-64 24,-50 -16,-46", Rose, 4);
        p.Box(-42, -52, 84, 50, 8, steel, 7, q => q.Area(-50, -32, 100, 14, Lagoon));
        // The lid is drawn around its own middle and Put tilts it, so it can be moved by the first
        // two numbers alone.
        p.Put(44, -70, 1, 24, q => q.Box(-44, -7, 86, 14, 6, steel.Light(.3f), 3));
    }

    static void Wooden(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 58, 9);
        p.Box(-54, -48, 108, 48, 7, Teak, 7, q => q.Area(-60, -26, 120, 4, Walnut));
        // The lid sticks out 4 on both sides and overlaps the box by 6, from -48 to -42. The clasp
        // below runs from -52 to -32 and so lies across that seam.
        p.Box(-58, -66, 116, 24, 9, Teak.Light(.15f), 5);
        p.Box(-10, -52, 20, 20, 5, Honey, 3);
    }

    static void Icebox(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 60, 9);
        // The fish is drawn before the box, which hides the part of it that is inside.
        Icons.Draw(p.Canvas, "fish", -14, -66, 56, -64);
        p.Box(-56, -58, 112, 56, 10, Hex("#5FB7D8"), 7, q => q.Area(-60, -34, 120, 12, Cream));
        p.Put(30, -82, 1, -16, q => q.Box(-34, -9, 70, 18, 8, Cream, 4));
    }

    static void Cabinet(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 62, 9);
        p.Box(-56, -104, 112, 104, 9, Lagoon, 8);
        // Drawers 25 high at a step of 30 leave gaps of 5, and the last one ends at -9, still
        // above the foot. The knob at y + 13 is about the middle of a drawer.
        foreach (int y in new[] { -94, -64, -34 })
        {
            p.Box(-46, y, 92, 25, 5, Lagoon.Light(.3f), 4, null, 2.8f);
            p.Oval(0, y + 13, 7, 5, Honey, 2, null, 2.6f);
        }
        Icons.Draw(p.Canvas, "wool", 30, -116, 36);
    }

    static void Treasure(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 66, 10);
        // The finds are painted before the chest, so that only what rises over its edge is seen.
        foreach (var (x, y, icon) in new[] { (-26f, -68f, "crystal"), (4f, -76f, "shell"), (32f, -68f, "starfish") })
            Icons.Draw(p.Canvas, icon, x, y, 42);
        p.Box(-60, -60, 120, 60, 9, Walnut, 8, q =>
        {
            // The bands run from -70 to 10, beyond the chest at both ends, so no gap shows at its
            // rounded rim.
            q.Area(-46, -70, 12, 80, Honey);
            q.Area(34, -70, 12, 80, Honey);
        });
        p.Form("M-64,-62 L-58,-78 L58,-78 L64,-62 Z".Soft(4), Honey, 4);
        p.Box(-12, -62, 24, 28, 6, Honey, 4);
    }

    static void Rod(Pen p, SKColor cane, SKColor grip, string charm)
    {
        p.Box(-82, -70, 18, 70, 6, Teak, 4);
        p.Cord(cane, 7, -74, -36, -10, -120, 78, -222);
        p.Cord(grip, 13, -78, -32, -48, -70);
        // The line starts at 78,-222, where the cane ends, and stops at -70 behind the float,
        // whose top is at -72. Whoever moves the tip or the float must move the line too.
        p.Line(Plum.A(.8f), 2.4f, 78, -222, 92, -150, 88, -70);
        p.Oval(-30, -84, 14, 14, Honey, 4, q => q.Dot(-30, -84, 4, Plum));
        p.Oval(88, -60, 11, 12, Cream, 4, q => q.Area(70, -60, 40, 20, Ember));
        Icons.Draw(p.Canvas, charm, 18, -156, 38);
    }

    /// <summary>
    /// Grip and reel stay where they are whatever the curve, so a path passed in has to run through
    /// them, from about -28,25 to 30,-12, or they come off the cane.
    /// </summary>
    static void Cane(Pen p, string curve, SKColor cane, SKColor grip)
    {
        p.Cord(curve, cane, 6);
        p.Cord(grip, 12, -28, 25, 20, -18);
        p.Oval(30, -12, 14, 14, Honey, 4, q => q.Dot(30, -12, 4, Plum));
    }

    static void Crate(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 76, 11);
        p.Box(-66, -92, 132, 92, 7, Teak, 8, q =>
        {
            foreach (int y in new[] { -64, -34 })
                q.Area(-70, y, 140, 5, Walnut);
            // The brace is drawn after the slats, since it is nailed across them.
            q.Edge("M-60,-6 L60,-86", Hex("#E2B078"), 14);
        });
        Icons.Draw(p.Canvas, "lantern", 0, -124, 58);
    }

    static void Picnic(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 116, 13);
        p.Both(q => q.Cord("M44,-90 L76,-4", Teak, 11));
        p.Box(-112, -48, 224, 13, 6, Hex("#E2B078"), 4);
        // The print's rectangle is given by its edges and is 44 high, 20 more than the cloth's 24,
        // to reach the scallops that hang below. The table top is drawn afterwards and covers the
        // cloth's upper edge.
        p.Form(Hem.Scallop.Cloth(-80, -104, 160, 24, 13, 7).Soft(4), Rose, 5, q => Prints.Draw(q, Theme.Picnic, new(-80, -104, 80, -60), .8f));
        p.Box(-94, -112, 188, 15, 7, Hex("#E2B078"), 4);
        Icons.Draw(p.Canvas, "apple", -44, -134, 50);
        Icons.Draw(p.Canvas, "soda", 40, -138, 52);
    }

    static void Driftwood(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 104, 13);
        // The legs begin at -86, behind the plank whose underside lies between -76 and -80, so
        // their tops stay hidden.
        p.Both(q => q.Form("M44,-86 L66,-86 C62,-50 84,-40 78,0 L58,0 C60,-30 40,-50 44,-86 Z".Soft(6), Hex("#B7A08C"), 6));
        p.Form("-112,-96 -70,-110 0,-104 60,-112 112,-98 108,-80 40,-76 -40,-80 -108,-78", Hex("#CDB7A0"), 7, q =>
            q.Line(Hex("#A48C78"), 4, -90, -92, -20, -88, 40, -94, 90, -90)
        );
        Icons.Draw(p.Canvas, "shell", -40, -126, 46);
        Icons.Draw(p.Canvas, "fish", 34, -124, 60);
    }

    static void CaptainsTable(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 106, 13);
        p.Both(q => q.Form("M54,-88 L76,-88 L70,-50 L82,0 L54,0 L62,-50 Z".Soft(5), Walnut, 5));
        // The cloth starts at -104, under a top that reaches from -114 to -96, and looks as if it
        // came out from beneath it.
        p.Form(Hem.Fringe.Cloth(-92, -104, 184, 22, 13, 14), navy, 5);
        p.Box(-106, -114, 212, 18, 8, Walnut.Light(.15f), 5);
        Icons.Draw(p.Canvas, "map", -30, -138, 66);
        Icons.Draw(p.Canvas, "trophy", 52, -142, 58);
    }
}
