/*
 * Draws dressing tables with a mirror, one row per theme. Draw first sets the legs and the framed
 * glass, then lays the drawer board, the cloth edge and the table top over their ends, and puts
 * two icons and the emblem on last. The outline strings serve both as the shape to draw and as the
 * value by which Draw picks rounding and emblem height.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A dressing table with its mirror, one behind every salon chair.</summary>
static class Mirrors
{
    /// <summary>
    /// These must stay constants, since Draw uses them in a pattern. Their lower edges lie at -88
    /// or -92, where the table top hides them.
    /// </summary>
    const string Oval = "M0,-286 C62,-286 84,-232 84,-184 C84,-136 62,-92 0,-92 C-62,-92 -84,-136 -84,-184 C-84,-232 -62,-286 0,-286 Z",
        Arch = "M-76,-92 L-76,-204 C-76,-312 76,-312 76,-204 L76,-92 Z",
        Square = "M-84,-92 L-84,-276 L84,-276 L84,-92 Z",
        Heart = "M0,-88 C-76,-126 -108,-190 -92,-244 C-72,-294 -18,-284 0,-244 C18,-284 72,-294 92,-244 C108,-190 76,-126 0,-88 Z",
        Ears = "M-78,-92 L-86,-200 L-78,-300 L-34,-262 L34,-262 L78,-300 L86,-200 L78,-92 Z",
        Wave = "M-74,-92 C-104,-130 -60,-160 -84,-200 C-100,-240 -60,-290 0,-286 C60,-290 100,-240 84,-200 C60,-160 104,-130 74,-92 Z";

    /// <summary>
    /// Things needs two icon names parted by a single space; with only one, Draw fails on the
    /// second index.
    /// </summary>
    sealed record Mirror(Theme Theme, string Outline, string Things, bool Bulbs = false);

    /// <summary>
    /// Theme words are the keys, so a repeated theme throws when the field is set up.
    /// </summary>
    public static readonly Family Family = Furniture.Family<Mirror>(
        "mirror",
        [
            new(Theme.Grove, Oval, "scissors leaf"),
            new(Theme.Linen, Square, "soda wool"),
            new(Theme.Tide, Arch, "shell starfish"),
            new(Theme.Picnic, Heart, "apple flower"),
            new(Theme.Tea, Square, "lantern leaf"),
            new(Theme.Mushroom, Wave, "flower leaf", Bulbs: true),
            new(Theme.Summer, Oval, "tube shell", Bulbs: true),
            new(Theme.Halloween, Ears, "pumpkin wrapper"),
            new(Theme.Christmas, Arch, "ball bell", Bulbs: true),
            new(Theme.Starlight, Wave, "moon star", Bulbs: true),
            new(Theme.Wonderland, Heart, "time key"),
            new(Theme.Bunny, Ears, "heart flower", Bulbs: true),
            new(Theme.Cake, Oval, "cake gift", Bulbs: true),
            new(Theme.Royal, Arch, "crown crystal", Bulbs: true),
            new(Theme.Coconut, Wave, "coconut shell", Bulbs: true),
            new(Theme.Snow, Arch, "snowflake bell", Bulbs: true),
        ],
        mirror => mirror.Theme,
        Draw
    );

    static void Draw(Pen p, Mirror mirror)
    {
        var t = mirror.Theme;
        Ink.Shadow(p.Canvas, 5, -3, 112, 13);
        // The legs end at -60, behind the drawer board that reaches down to -42. The left one is
        // mirrored so the pair is symmetrical.
        Legs.Draw(p, t, -78, 0, 18, 60, left: true);
        Legs.Draw(p, t, 78, 0, 18, 60);
        // Square and Ears consist of straight lines only and get a much larger softening than the
        // outlines with curves.
        using var frame = mirror.Outline.Soft(mirror.Outline is Square or Ears ? 16 : 4);
        p.Form(frame, t.Frame, 7);
        // Transform changes a path in place, so the glass is a copy. Scaling about (0, -184) keeps
        // a rim all round: the top of Oval moves from -286 to about -268, its bottom from -92 to
        // about -109.
        using var glass = new SKPath(frame);
        glass.Transform(SKMatrix.CreateScale(.8f, .82f, 0, -184));
        p.Form(
            glass,
            Pal.Hex("#CBEBF0"),
            0,
            q =>
            {
                q.Line(Pal.White.A(.75f), 15, -70, -150, 20, -260);
                q.Line(Pal.White.A(.5f), 8, -36, -136, 58, -250);
            },
            3
        );
        if (mirror.Bulbs)
            for (int i = 0; i < 7; i++)
            {
                // Angles run from -1.56 to 1.56, nearly a half circle with zero at the top: the
                // middle bulb sits at (0, -290), the outer two beside the glass at about x = -94
                // and 94. The arc is the same for all outlines.
                float a = (i - 3) * .52f;
                p.Oval(MathF.Sin(a) * 94, -186 - MathF.Cos(a) * 104, 10, 10, t.Glow.Light(.4f), 3, null, 2.6f);
            }
        p.Box(-96, -92, 192, 50, 10, t.Frame, 6, q => q.Flat(Shape.Round(-78, -76, 156, 26, 8), t.Frame.Light(.22f)));
        // The table top drawn next spans -106 to -88 and hides the upper edge of this cloth.
        p.Form(t.Hem.Cloth(-92, -94, 184, 8, 11, 8).Soft(3), t.Cloth, 4);
        p.Box(-104, -106, 208, 18, 8, t.Soft, 5);
        var things = mirror.Things.Split(' ');
        Icons.Draw(p.Canvas, things[0], -66, -128, 48);
        Icons.Draw(p.Canvas, things[1], 66, -128, 48);
        // The emblem sits on the middle of the upper edge, which dips to -244 in Heart and -262 in
        // Ears but reaches about -286 in Oval and Arch.
        Emblems.Draw(
            p,
            t.Emblem,
            0,
            mirror.Outline == Heart ? -252
                : mirror.Outline == Ears ? -266
                : -288,
            .85f
        );
    }
}
