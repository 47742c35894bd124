/*
 * Draws the rocks, the buoy and the gull of the open water as separate pictures that share only
 * two stone colours. Islet and Rocks call Foam first and then lay their stones over it, so that
 * white shows just around the foot. Buoy paints its own water, partly behind and partly in front
 * of itself, and Gull has none.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What stands or floats in the open water. The origin is the middle of the waterline.</summary>
static class Skerries
{
    static readonly SKColor stone = Hex("#A79FB4"),
        pale = Hex("#C3BAC6");

    /// <summary>
    /// Takes half the width of what stands in it and must be called before the stone is drawn. Only
    /// the widths grow with it: for 190 the shadow reaches 210 to each side and the outermost foam
    /// about 245. The four patches overlap, so no gap opens at any width.
    /// </summary>
    static void Foam(Pen p, float half)
    {
        p.Flat(Shape.Oval(0, 4, half + 20, 13), Hex("#173F63").A(.22f));
        foreach (var (x, y, size, alpha) in new[] { (-.95f, 1f, .34f, .8f), (-.3f, 7f, .5f, .9f), (.35f, 6f, .46f, .85f), (.95f, 0f, .32f, .8f) })
            p.Flat(Shape.Oval(half * x, y, half * size, 4.4f), White.A(alpha));
    }

    /// <summary>A rock that looks as if it slept, with a pine that it doesn't mind.</summary>
    public static void Islet(Pen p)
    {
        Foam(p, 190);
        // The pine is drawn at half size and before the rock. Its foot at -74 lies a little below
        // the rock's edge there, about -83, and is hidden by it.
        p.Put(104, -74, .5f, q =>
        {
            q.Form("M-14,0 C-26,-80 34,-110 4,-190 L22,-200 C62,-120 6,-80 18,0 Z", Walnut, 8, null, 5);
            // Only the crown at -254 passes the test for the lighter green; the two lower ones get
            // moss.
            foreach (var (x, y, w, h) in new[] { (70f, -150f, 70f, 34f), (-46f, -186f, 78f, 40f), (26f, -254f, 84f, 48f) })
                q.Oval(x, y, w, h, y < -240 ? Leaf : Moss.Light(.1f), 10, r => r.Flat(Shape.Oval(x - 12, y - h * .3f, w * .6f, h * .36f), Leaf.Light(.2f)), 5);
        });
        // The peaks at -160 and -30 are the ears of the sleeping face, so the eyes and nose below
        // must move with them.
        p.Form(
            "M-196,0 C-204,-46 -186,-78 -166,-92 L-160,-140 L-122,-112 C-104,-116 -84,-116 -66,-112 L-30,-138 L-26,-90 C30,-98 100,-96 140,-70 C176,-50 190,-20 196,0 Z".Soft(12),
            stone,
            11,
            q =>
            {
                q.Flat("-150,-96 -90,-118 -40,-96 60,-92 120,-72 40,-74 -60,-70", Leaf.Light(.1f));
                q.Flat("-214,6 -100,-14 40,-10 214,6 0,24", stone.Dark(.3f));
                q.Line(stone.Dark(.3f), 4, 30, -54, 70, -46, 104, -52);
            }
        );
        // It dozes.
        p.Line(Plum.A(.8f), 4, -142, -58, -131, -51, -120, -58);
        // The first eye mirrored about x = -98, where the nose is: -142 becomes -54. Both isn't
        // used, as the face is off the middle.
        p.Line(Plum.A(.8f), 4, -76, -58, -65, -51, -54, -58);
        p.Form("M-105,-46 L-91,-46 L-98,-38 Z".Soft(2), Rose, 1, null, 2.4f);
        p.Oval(176, -10, 34, 22, pale, 6);
    }

    /// <summary>
    /// The tall stone comes first and the two low ones overlap its sides. Together they span -104
    /// to 104, the half width given to Foam.
    /// </summary>
    public static void Rocks(Pen p)
    {
        Foam(p, 104);
        p.Form("-34,2 -52,-40 -30,-82 12,-88 42,-56 46,2 0,8", stone, 9, q => q.Flat("-60,0 0,-16 60,0 40,20 -40,20", Moss.A(.7f)));
        p.Form("-104,4 -98,-30 -66,-44 -30,-30 -22,4 -60,10", pale, 8);
        p.Form("28,6 40,-22 74,-32 102,-12 104,4 66,12", pale.Dark(.08f), 7);
        Icons.Draw(p.Canvas, "starfish", -62, -22, 36, -12);
    }

    /// <summary>Knows every boat of the bay, and rocks for each.</summary>
    public static void Buoy(Pen p)
    {
        p.Flat(Shape.Oval(0, 6, 62, 12), Hex("#173F63").A(.25f));
        p.Form("M-46,0 C-46,-26 -30,-34 0,-34 C30,-34 46,-26 46,0 C30,14 -30,14 -46,0 Z", Persimmon, 8, q => q.Area(-60, -14, 120, 11, Cream));
        p.Both(q => q.Cord("M26,-30 L9,-104", Hex("#C3CCD8"), 6));
        // At this height the legs stand about 16 from the middle, so a bar reaching 18 to each
        // side joins them.
        p.Box(-18, -74, 36, 7, 3, Hex("#C3CCD8"), 2, null, 2.6f);
        Icons.Draw(p.Canvas, "bell", 0, -88, 34);
        p.Oval(0, -118, 12, 13, Honey, 4);
        // Foam drawn after the body lies in front of it and makes it sit in the water.
        p.Flat(Shape.Oval(-26, 10, 30, 5), White.A(.85f));
        p.Flat(Shape.Oval(28, 11, 26, 4.4f), White.A(.8f));
    }

    /// <summary>Waits until somebody looks away from his bait.</summary>
    public static void Gull(Pen p)
    {
        p.Cord("M-6,-16 L-8,-2 M8,-16 L8,-2", Persimmon, 4);
        p.Form("-42,-30 -20,-50 16,-48 44,-34 66,-22 40,-16 6,-10 -28,-14", White, 7, q => q.Flat("-4,-46 40,-40 72,-20 40,-20 8,-22", Hex("#AEB9CC")));
        p.Oval(-32, -62, 21, 19, White, 5);
        p.Form("M-48,-64 L-72,-56 L-48,-52 Z".Soft(3), Honey, 3);
        p.Dot(-38, -66, 3.6f, Plum);
    }
}
