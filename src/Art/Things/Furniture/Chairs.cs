/*
 * Builds the family of salon chairs and paints them. Each Chair row pairs a theme with a back
 * shape, and Furniture.Family receives the rows along with Draw. Outline supplies the back as a
 * path, which Draw uses three times: as the frame, shrunk as the padding, and as the shape probed
 * to place the emblem. Painting runs from rear to front, so seat and arms cover the lower part of
 * the back.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Salon chairs; a guest sits 66 above the floor.</summary>
static class Chairs
{
    enum Back
    {
        Round,
        Square,
        Ears,
        Heart,
        Fan,
        Wing,
        Cloud,
        Spire,
    }

    sealed record Chair(Theme Theme, Back Back);

    public static readonly Family Family = Furniture.Family<Chair>(
        "chair",
        [
            new(Theme.Grove, Back.Round),
            new(Theme.Linen, Back.Square),
            new(Theme.Lemon, Back.Round),
            new(Theme.Tide, Back.Fan),
            new(Theme.Picnic, Back.Heart),
            new(Theme.Tea, Back.Square),
            new(Theme.Blossom, Back.Cloud),
            new(Theme.Honey, Back.Round),
            new(Theme.Mushroom, Back.Ears),
            new(Theme.Summer, Back.Fan),
            new(Theme.Jungle, Back.Wing),
            new(Theme.Halloween, Back.Ears),
            new(Theme.Christmas, Back.Spire),
            new(Theme.Snow, Back.Cloud),
            new(Theme.Toys, Back.Ears),
            new(Theme.Frog, Back.Heart),
            new(Theme.Starlight, Back.Wing),
            new(Theme.DeepSea, Back.Fan),
            new(Theme.Wonderland, Back.Heart),
            new(Theme.Bunny, Back.Ears),
            new(Theme.Cake, Back.Cloud),
            new(Theme.Royal, Back.Spire),
            new(Theme.Flamingo, Back.Fan),
            new(Theme.Witch, Back.Spire),
        ],
        chair => chair.Theme,
        Draw
    );

    /// <summary>
    /// Each outline must cover the line x = 0 somewhere, because Draw searches down that line.
    /// Back.Round has no arm and takes the last one.
    /// </summary>
    static SKPath Outline(Back back) =>
        back switch
        {
            Back.Square => "M-66,-42 L-70,-190 L70,-190 L66,-42 Z".Soft(16),
            Back.Ears => "M-64,-42 L-70,-150 L-64,-214 L-26,-180 L26,-180 L64,-214 L70,-150 L64,-42 Z".Soft(14),
            Back.Heart => "M0,-36 C-70,-60 -92,-130 -78,-168 C-62,-208 -18,-202 0,-168 C18,-202 62,-208 78,-168 C92,-130 70,-60 0,-36 Z".Path(),
            Back.Fan => Shape.Union([
                Shape.Round(-60, -150, 120, 110, 24),
                .. Enumerable.Range(-2, 5).Select(i => Shape.Oval(0, -104, 21, 36).At(0, -72, 1, i * 21)),
            ]),
            Back.Wing => "M-60,-40 C-80,-90 -100,-150 -84,-206 C-60,-196 -40,-184 0,-184 C40,-184 60,-196 84,-206 C100,-150 80,-90 60,-40 Z".Path(),
            Back.Cloud => Shape.Union(
                Shape.Round(-60, -140, 120, 100, 30),
                Shape.Oval(-44, -142, 34, 32),
                Shape.Oval(44, -142, 34, 32),
                Shape.Oval(0, -168, 40, 34)
            ),
            Back.Spire => "M-64,-42 L-68,-150 C-60,-176 -30,-180 0,-214 C30,-180 60,-176 68,-150 L64,-42 Z".Soft(6),
            _ => "M-58,-40 C-76,-90 -78,-192 0,-196 C78,-192 76,-90 58,-40 Z".Path(),
        };

    static void Draw(Pen p, Chair chair)
    {
        var t = chair.Theme;
        Ink.Shadow(p.Canvas, 4, -3, 92, 13);
        Legs.Draw(p, t, -52, 0, 20, 42, left: true);
        Legs.Draw(p, t, 52, 0, 20, 42);
        using var back = Outline(chair.Back);
        p.Form(back, t.Frame, 7);
        // Transform changes a path in place, so the padding works on a copy and the frame stays
        // intact for the search below. Scaling about (0, -112) leaves a border all round: a corner
        // at (-70, -190) moves to (-54.6, -174.4).
        using var pad = new SKPath(back);
        pad.Transform(SKMatrix.CreateScale(.78f, .8f, 0, -112));
        p.Form(pad, t.Soft, 7, q => Prints.Draw(q, t, new(-70, -206, 70, -40)), 3);
        p.Form(t.Hem.Cloth(-68, -56, 136, 20, 12, 5).Soft(3), t.Frame, 4);
        p.Box(-70, -80, 140, 34, 16, t.Cloth, 7);
        foreach (int x in new[] { -76, 76 })
            p.Box(x - 13, -114, 26, 76, 13, t.Frame.Light(.1f), 5);
        // The highest point may lie off centre, as with ears or a heart, so this starts there and
        // steps down until the point below is inside the outline at x = 0. The heart's lobes rise
        // above its notch at -168, and the emblem lands by the notch. The loop ends only on a hit.
        float crest = back.TightBounds.Top;
        while (!back.Contains(0, crest + 1))
            crest++;
        Emblems.Draw(p, t.Emblem, 0, crest - 2, .95f);
    }
}
