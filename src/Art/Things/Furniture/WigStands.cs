/*
 * Draws the wig stall in the themes and roofs of its table. Draw paints from back to front:
 * shadow, posts or arch, the upper step with three busts, the lower step with two, then the emblem
 * and the rest of the roof. A row of busts comes after its step but before the cloth and the board
 * on it, so that the board covers their feet.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The stall that sells wigs: five busts on three steps, bare until something is put on them.</summary>
static class WigStands
{
    enum Roof
    {
        None,
        Sign,
        Arch,
        Canopy,
    }

    sealed record Stand(Theme Theme, Roof Roof);

    public static readonly Family Family = Furniture.Family<Stand>(
        "stand",
        [
            new(Theme.Grove, Roof.None),
            new(Theme.Linen, Roof.Sign),
            new(Theme.Tide, Roof.None),
            new(Theme.Picnic, Roof.Canopy),
            new(Theme.Tea, Roof.Sign),
            new(Theme.Mushroom, Roof.Arch),
            new(Theme.Summer, Roof.Canopy),
            new(Theme.Halloween, Roof.Sign),
            new(Theme.Christmas, Roof.Canopy),
            new(Theme.Starlight, Roof.Arch),
            new(Theme.DeepSea, Roof.Canopy),
            new(Theme.Wonderland, Roof.Arch),
            new(Theme.Carousel, Roof.Canopy),
            new(Theme.Royal, Roof.Arch),
            new(Theme.Coconut, Roof.Canopy),
            new(Theme.Snow, Roof.Arch),
            new(Theme.Bunny, Roof.Sign),
        ],
        stand => stand.Theme,
        Draw
    );

    static void Draw(Pen p, Stand stand)
    {
        var (t, roof) = stand;
        Ink.Shadow(p.Canvas, 5, -3, 170, 17);
        if (roof is Roof.Sign or Roof.Canopy)
            foreach (int x in new[] { -128, 128 })
                Legs.Draw(p, t, x, -60, 15, 210, left: x < 0);
        if (roof == Roof.Arch)
        {
            // The same curve is stroked twice, 27 wide in the line colour and then 20 wide in the
            // frame's, which leaves 3.5 on either side as an outline.
            p.Edge("M-132,-60 C-140,-340 140,-340 132,-60", Pal.Line(t.Frame), 27);
            p.Edge("M-132,-60 C-140,-340 140,-340 132,-60", t.Frame, 20);
        }
        p.Box(-118, -152, 236, 150, 10, t.Frame.Light(.12f), 6);
        // The first number is the height and the others are places: three busts at y -162, at x
        // -70, 0 and 70. The lower step has two, at -82 and 82.
        Busts(p, t, -162, -70, 0, 70);
        p.Form(t.Hem.Cloth(-118, -152, 236, 10, 10, 8).Soft(3), t.Cloth, 4);
        p.Box(-126, -162, 252, 16, 7, t.Soft, 4);
        p.Box(-148, -78, 296, 78, 11, t.Frame, 8);
        Busts(p, t, -88, -82, 82);
        p.Form(t.Hem.Cloth(-148, -78, 296, 16, 14, 9).Soft(4), t.Cloth, 5);
        p.Box(-158, -92, 316, 20, 9, t.Soft, 5);
        Emblems.Draw(p, t.Emblem, 0, -32, .85f);
        switch (roof)
        {
            case Roof.Sign:
                p.Box(-142, -296, 284, 46, 14, t.Cloth, 6);
                Icons.Draw(p.Canvas, "wig", 0, -276, 70);
                break;
            case Roof.Canopy:
                p.Form(t.Hem.Cloth(-162, -306, 324, 42, 18, 8).Soft(5), t.Cloth, 8, q =>
                {
                    for (int i = 0; i < 4; i++)
                        q.Area(-162 + i * 81, -310, 40.5f, 90, t.Soft);
                });
                break;
            case Roof.Arch:
                Emblems.Draw(p, t.Emblem, 0, -272, 1.15f);
                break;
        }
    }

    /// <summary>
    /// y is the level a bust stands on. The neck reaches from y - 26 to y + 2, and the head,
    /// centred at y - 42 with a half height of 22, ends at y - 20, so it overlaps the neck by 6.
    /// Without places nothing is drawn.
    /// </summary>
    public static void Busts(Pen p, Theme t, float y, params float[] places)
    {
        foreach (float x in places)
        {
            p.Form(Shape.Poly(x - 10, y - 26, x + 10, y - 26, x + 18, y + 2, x - 18, y + 2).Soft(5), t.Dark.Light(.2f), 3, null, 2.8f);
            p.Oval(x, y - 42, 21, 22, Pal.Linen, 5, q => q.Both(r => r.Flat(Shape.Oval(14, y - 36, 5, 3), Pal.Blush)), 2.8f);
            p.Line(Pal.Plum.A(.6f), 2.6f, x - 11, y - 43, x - 7, y - 40, x - 3, y - 43);
            p.Line(Pal.Plum.A(.6f), 2.6f, x + 3, y - 43, x + 7, y - 40, x + 11, y - 43);
        }
    }
}
