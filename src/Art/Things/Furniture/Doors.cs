/*
 * Draws doorways from a table that pairs a theme with an SVG outline, standing on y = 0 with the
 * opening rising to negative y. Of turns a list of layer methods into a furniture family: it
 * builds the outline path once per drawing and hands it to the layers in order, so later layers
 * cover earlier ones. The same three layers give either a whole door or a separate frame and
 * curtain that line up when stacked.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The guests' way in. Each belongs to the wallpaper of its name.</summary>
static class Doors
{
    const string Arch = "M-74,0 L-74,-176 C-74,-284 74,-284 74,-176 L74,0 Z",
        Square = "M-78,0 L-78,-238 C-78,-250 -72,-256 -60,-256 L60,-256 C72,-256 78,-250 78,-238 L78,0 Z",
        Moon = "M-50,0 L-66,-42 C-118,-110 -100,-256 0,-256 C100,-256 118,-110 66,-42 L50,0 Z",
        Gothic = "M-74,0 L-74,-164 C-72,-214 -30,-240 0,-266 C30,-240 72,-214 74,-164 L74,0 Z",
        Ears = "M-76,0 L-80,-256 L-40,-222 L40,-222 L80,-256 L76,0 Z";

    sealed record Door(Theme Theme, string Outline, bool Lamps = false);

    /// <summary>
    /// Must stay above the Family fields: static fields are set in textual order, and Of reads this
    /// one at once.
    /// </summary>
    static readonly Dictionary<string, Door> doors = new()
    {
        ["paws"] = new(Theme.Grove, Arch),
        ["stripes"] = new(Theme.Linen, Square),
        ["shoji"] = new(Theme.Tea, Square, Lamps: true),
        ["waves"] = new(Theme.Tide, Moon),
        ["bats"] = new(Theme.Halloween, Ears, Lamps: true),
        ["snowfall"] = new(Theme.Christmas, Gothic),
        ["stars"] = new(Theme.Starlight, Moon, Lamps: true),
        ["damask"] = new(Theme.Royal, Arch, Lamps: true),
    };

    public static readonly Family Family = Of("door", Frame, Curtain, Ornament);

    /// <summary>The same in two layers, so that the cloth can move.</summary>
    public static readonly Family Gateways = Of("gateway", Frame),
        Curtains = Of("noren", Curtain, Ornament);

    static Family Of(string word, params Action<Pen, Door, SKPath>[] layers) => Furniture.Family(word, doors, (p, door) =>
        {
            // The path is disposed when the drawing ends, so a layer must not keep it.
            using var outline = door.Outline == Ears ? Ears.Soft(14) : door.Outline.Path();
            foreach (var layer in layers)
                layer(p with { Width = 2.8f }, door, outline);
        });

    static void Frame(Pen p, Door door, SKPath outline)
    {
        var t = door.Theme;
        p.Canvas.Save();
        // Cuts the strokes off at the floor, y = 0.
        p.Canvas.ClipRect(new(-140, -310, 140, 0));
        // The strokes narrow from 35 to 29 to 4, so 3 units of line colour stay visible along the
        // outer side. Hallway then covers their inner halves.
        p.Edge(outline, Pal.Line(t.Frame), 35);
        p.Edge(outline, t.Frame, 29);
        p.Edge(outline, t.Frame.Light(.35f), 4);
        p.Canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        Hallway(p);
        p.Canvas.Restore();
        // Drawn after Restore because the step reaches y = 8, below the floor clip.
        p.Box(-98, -8, 196, 16, 6, t.Dark.Light(.2f), 3);
        if (door.Lamps)
            p.Both(q => Icons.Draw(q.Canvas, "lantern", q.Mirrored ? -102 : 102, -190, 52));
    }

    /// <summary>
    /// The eared outline dips to -222 between its tips, while the others peak near -256 to -266, so
    /// its emblem hangs 32 lower.
    /// </summary>
    static void Ornament(Pen p, Door door, SKPath outline) => Emblems.Draw(p, door.Theme.Emblem, 0, door.Outline == Ears ? -236 : -268, .95f);

    /// <summary>A few steps of lamplit passage behind the cloth.</summary>
    static void Hallway(Pen p)
    {
        p.Area(-110, -270, 220, 270, Pal.Hex("#C98B72"));
        p.Flat("M-120,0 L120,0 L50,-54 L-50,-54 Z", Pal.Hex("#F0CB9C"));
        using (var wall = Ink.Grad(0, -260, 0, -54, Pal.Hex("#B9746A"), Pal.Hex("#FFD79A")))
            p.Canvas.DrawRect(-50, -260, 100, 206, wall);
        p.Area(-50, -62, 100, 8, Pal.Hex("#FFF0D0"));
        p.Flat("M-34,0 L34,0 L18,-54 L-18,-54 Z", Pal.Hex("#E58A6E").A(.7f));
    }

    /// <summary>Two halves of cloth, parted in the middle.</summary>
    static void Curtain(Pen p, Door door, SKPath doorway)
    {
        var t = door.Theme;
        foreach (int side in new[] { -1, 1 })
        {
            // The halves span -100 to -3 and 3 to 100, leaving a gap of 6.
            using var cloth = t.Hem.Cloth(side < 0 ? -100 : 3, -280, 97, 150, 12, 4);
            p.Form(Shape.And(cloth, doorway), t.Cloth, 6, q =>
            {
                foreach (int x in new[] { 30, 58 })
                    q.Line(t.Cloth.Dark(.18f), 3, side * x, -270, side * (x + 4), -120);
                q.Paw(side * 40, -162, 1.15f, t.Soft);
            });
        }
    }
}
