/*
 * Draws the pieces of a game with cups: a cup, the light and the table. Family picks by name; Cup
 * and Light are drawn around the origin and scaled evenly, while Table works in the width and
 * height of its box and stretches with it.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The Duke's three silver cups, which all look alike, and the little light that hides under one.</summary>
static class Cups
{
    static readonly SKColor silver = Hex("#8E86B8"),
        gold = Hex("#F2C26B");

    /// <summary>
    /// Any name besides "table" and "cup" ends up as the light. The shorter side decides the scale:
    /// a box of 456 by 300 gives 300 / 228, about 1.32.
    /// </summary>
    public static readonly Family Family = new("cups", ["cup", "light", "table"], (c, name, w, h) =>
    {
        if (name == "table")
            Table(new(c, 5), w, h);
        else
            new Pen(c, 5).Put(w / 2, h / 2, Math.Min(w, h) / 228, name == "cup" ? Cup : Light);
    });

    /// <summary>Upside down.</summary>
    static void Cup(Pen p)
    {
        // Knob, stem, then body: each covers the joint of the one before.
        p.Oval(0, -92, 25, 13, gold, 5);
        p.Box(-10, -90, 20, 26, 6, silver.Dark(.15f), 4);
        p.Form("M-54,-66 C-30,-82 30,-82 54,-66 C66,-20 78,40 84,84 C50,102 -50,102 -84,84 C-78,40 -66,-20 -54,-66 Z".Soft(8), silver, 13, q =>
        {
            q.Flat("M-54,-60 C-40,-66 -30,-68 -22,-70 C-34,-20 -44,40 -46,100 L-72,96 C-70,40 -62,-10 -54,-60 Z", White.A(.28f));
            q.Edge("M-72,10 C-34,24 34,24 72,10", gold, 6);
        });
        p.Form("M-88,78 C-50,98 50,98 88,78 L90,94 C50,114 -50,114 -90,94 Z".Soft(6), gold, 6);
        // A bat for a crest.
        p.Flat("M0,-34 L8,-44 L10,-34 C26,-46 40,-42 50,-30 C38,-30 36,-22 34,-14 C24,-20 16,-16 0,0 C-16,-16 -24,-20 -34,-14 C-36,-22 -38,-30 -50,-30 C-40,-42 -26,-46 -10,-34 L-8,-44 Z", Plum.A(.75f));
    }

    /// <summary>A will-o'-the-wisp with ears.</summary>
    static void Light(Pen p)
    {
        // The glow fades to nothing at 108, the radius of the circle, so no rim shows. Its lowest
        // point, 6 + 108 = 114, is just half of the 228 that Family scales by.
        using (var glow = Ink.Glow(0, 6, 108, Hex("#FFF3A8").A(.9f), Hex("#FFD86E").A(.35f), Hex("#FFD86E").A(0)))
            p.Canvas.DrawCircle(0, 6, 108, glow);
        p.Form("M-44,-38 L-40,-74 L-14,-54 C-4,-58 6,-58 16,-54 L42,-74 L46,-38 C62,0 58,40 46,66 C34,52 28,74 14,64 C4,54 -4,54 -14,64 C-28,74 -34,52 -46,66 C-58,40 -62,0 -44,-38 Z".Soft(9), Hex("#FFF6CF"), 9, null, 4);
        p.Both(q =>
        {
            q.Flat(Shape.Oval(18, -8, 6, 9), Plum);
            q.Dot(20, -12, 2.4f, White);
            q.Flat(Shape.Oval(32, 8, 8, 5), Rose.A(.7f));
        });
        p.Edge("-8,6 -4,11 0,7 4,11 8,6".Curve(), Plum, 3.4f);
    }

    static void Table(Pen p, float w, float h)
    {
        p.Flat(Shape.Oval(w / 2, h * .62f, w * .49f, h * .34f), Plum.A(.25f));
        p.Form(Shape.Oval(w / 2, h / 2, w * .48f, h * .4f), Hex("#6B3A6E"), 12, q =>
        {
            q.Edge(Shape.Oval(w / 2, h / 2, w * .44f, h * .33f), gold.A(.8f), 5);
            // Nine stars run from .14 to .86 of the width, in turn at .64 and .36 of the height.
            // Their size of 10 is fixed and does not grow with the table.
            for (int i = 0; i < 9; i++)
                q.Flat(Shape.Star(w * (.14f + i * .09f), h * (.5f + (i % 2 == 0 ? .14f : -.14f)), 10, .3f, 4), gold.A(.35f));
        });
    }
}
