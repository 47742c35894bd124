/*
 * Paints a small stage for a named set of costumes, coloured by the theme that the name stands
 * for. `Family` looks up the theme, clips the canvas, moves its origin to the middle of the upper
 * edge and calls `Draw`. That paints from back to front: wall, boards, light, garland and
 * curtains, so each step covers the ones before it.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The little theatres in which sets of costumes are shown, each in the colours of its theme.</summary>
static class Catwalks
{
    static readonly Dictionary<string, Theme> all = new()
    {
        ["store"] = Theme.Picnic,
        ["wonderland"] = Theme.Wonderland,
        ["halloween"] = Theme.Halloween,
        ["starlight"] = Theme.Starlight,
        ["christmas"] = Theme.Christmas,
        ["jungle"] = Theme.Jungle,
        ["anniversary"] = Theme.Cake,
        ["bunny"] = Theme.Bunny,
        ["deepsea"] = Theme.DeepSea,
        ["frog"] = Theme.Frog,
    };

    /// <summary>
    /// Static fields are set in the order in which they stand, so `all` must come before this one,
    /// which reads its keys.
    /// </summary>
    public static readonly Family Family = new("catwalk", [.. all.Keys], (c, name, w, h) =>
    {
        // An unknown name leaves the canvas untouched.
        if (!all.TryGetValue(name, out var theme))
            return;
        // The frame that it stands in has round corners.
        c.ClipPath(Shape.Round(3, 3, w - 6, h - 6, 31), SKClipOperation.Intersect, true);
        // Must follow the clip, whose rectangle is measured from the left edge.
        c.Translate(w / 2, 0);
        Draw(new(c, 3), theme, w / 2, h);
    });

    /// <summary>x runs from the middle to `half` on both sides.</summary>
    static void Draw(Pen p, Theme t, float half, float h)
    {
        float floor = h * .66f;
        using (var wall = Ink.Grad(0, 0, 0, floor, Mix(t.Frame, t.Soft, .35f), t.Soft))
            p.Canvas.DrawRect(-half, 0, 2 * half, floor, wall);
        Prints.Draw(p, t, new(-half, 0, half, floor), .3f, 1.7f);
        Boards(p, t, half, floor, h);
        // Brightens the wall and the boards, but not the garland and curtains, which come later.
        using (var light = Ink.Glow(0, h * .55f, half * .85f, White.A(.65f), White.A(0)))
            p.Canvas.DrawRect(-half, 0, 2 * half, h, light);
        Garland(p, t, half);
        p.Both(q => Curtain(q, t, half, h));
    }

    static void Boards(Pen p, Theme t, float half, float floor, float h)
    {
        using (var wood = Ink.Grad(0, floor, 0, h, Mix(t.Frame, Teak, .4f).Light(.35f), Mix(t.Frame, Teak, .4f).Light(.1f)))
            p.Canvas.DrawRect(-half, floor, 2 * half, h - floor, wood);
        // The seams spread towards the viewer: they are .11 of `half` apart at the wall and .19 at
        // the front. The outermost ends at 1.52 times `half`, beyond the picture, so the front
        // corners are filled too.
        for (int i = -8; i < 9; i++)
            p.Edge($"M{i * half * .11f:0},{floor:0} L{i * half * .19f:0},{h:0}", t.Dark.A(.22f), 3);
        // Covers the joint of wall and floor, from 6 above it to 3 below.
        p.Area(-half, floor - 6, 2 * half, 9, Cream.A(.85f));
    }

    /// <summary>The emblem hangs from a cord.</summary>
    static void Garland(Pen p, Theme t, float half)
    {
        const int Count = 4;
        // Four spans cover 1.7 times `half`, from -.85 to .85 of it, which leaves the sides to the
        // curtains.
        float each = 1.7f * half / Count,
            sag = 26;
        for (int i = 0; i < Count; i++)
        {
            float x = (i - Count / 2f) * each;
            p.Line(t.Dark, 4, x, 8, x + each / 2, 8 + sag, x + each, 8);
            Emblems.Draw(p, t.Emblem, x + each / 2, 22 + sag, .95f, i % 2 == 0 ? -7 : 7);
        }
    }

    static void Curtain(Pen p, Theme t, float half, float h)
    {
        // Only the right curtain is described here; `Both` in `Draw` provides the other. Its outer
        // edges lie 9 beyond the picture, to keep their outline out of sight.
        float side = half * .16f;
        p.Form($"M{half + 9},-9 L{half - 1.7f * side},-9 C{half - 1.3f * side},{h * .3f} {half - .5f * side},{h * .5f} {half - .45f * side},{h * .6f} C{half - .8f * side},{h * .8f} {half - side},{h * .9f} {half - side},{h + 9} L{half + 9},{h + 9} Z", t.Cloth, 10, q =>
        {
            // Each fold follows the inner edge at a share of its distance. Even the widest, 1.05,
            // stays within the cloth: 1.575 against 1.7 sides at the top, .42 against .45 at the
            // waist.
            foreach (float fold in new[] { .25f, .62f, 1.05f })
                q.Edge($"M{half - fold * 1.5f * side},-9 C{half - fold * side},{h * .35f} {half - fold * .4f * side},{h * .5f} {half - fold * .4f * side},{h * .6f} C{half - fold * .6f * side},{h * .8f} {half - fold * .8f * side},{h * .9f} {half - fold * .8f * side},{h + 9}", t.Cloth.Dark(.25f).A(.6f), 4);
        });
        p.Box(half - .62f * side, h * .58f, .8f * side, 14, 7, t.Glow, 3);
    }
}
