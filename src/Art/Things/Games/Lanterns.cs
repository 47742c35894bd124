/*
 * Draws the squares of the bingo board in units of 138, centred in the box and scaled by its
 * shorter side. The name picks one of two covers, the open field or the lantern, and these build
 * on a rounded box or an oval with the details inside.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The bingo board: its covers, a field that is open, and the lanterns in which the numbers show. All 138 wide.</summary>
static class Lanterns
{
    static readonly SKColor dusk = Hex("#6C5AA0"),
        pumpkin = Hex("#F0954A");

    /// <summary>
    /// A name outside the list falls through to the lantern.
    /// </summary>
    public static readonly Family Family = new("bingo", ["cover-1", "cover-2", "field", "lantern"], (c, name, w, h) =>
        new Pen(c, 4).Put(w / 2, h / 2, Math.Min(w, h) / 138, name switch
        {
            "cover-1" => p => Cover(p, dusk, "hat"),
            "cover-2" => p => Cover(p, pumpkin, "ghost"),
            "field" => Open,
            _ => Lantern,
        })
    );

    static void Cover(Pen p, SKColor cloth, string emblem) => p.Box(-62, -62, 124, 124, 26, cloth, 8, q =>
        {
            q.Edge(Shape.Round(-50, -50, 100, 100, 18), cloth.Light(.45f), 3);
            q.Spots("-40,-40 40,-40 -40,40 40,40", 4, 4, cloth.Light(.5f));
            Emblems.Draw(q, emblem, 0, 2, 1.15f);
        });

    static void Open(Pen p) => p.Box(-62, -62, 124, 124, 26, Hex("#FFF0C4"), 6, q =>
        {
            q.Edge(Shape.Round(-50, -50, 100, 100, 18), Honey, 3);
            q.Paw(0, 6, 3.2f, Honey.A(.35f));
        });

    /// <summary>It hangs from the frame of the board.</summary>
    static void Lantern(Pen p)
    {
        p.Cord(Walnut, 4, 0, -68, 0, -48);
        // The glow lies under the lantern, and its paint is released right after the circle is
        // drawn.
        using (var glow = Ink.Glow(0, 10, 68, Hex("#FFE59A").A(.7f), Hex("#FFC765").A(.2f), Hex("#FFC765").A(0)))
            p.Canvas.DrawCircle(0, 10, 68, glow);
        p.Oval(0, 12, 54, 46, pumpkin, 9, q =>
        {
            // Two ovals as high as the lantern but narrower, 22 and 44 against 54, look like ribs
            // on a round body.
            foreach (int x in new[] { 22, 44 })
                q.Edge(Shape.Oval(0, 12, x, 46), pumpkin.Dark(.2f).A(.6f), 3);
        });
        p.Box(-20, -44, 40, 14, 6, Moss, 4);
        p.Box(-18, 54, 36, 10, 5, Moss, 3);
    }
}
