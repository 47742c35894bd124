/*
 * Builds the family of staff cushions and paints them. Each Cushion row pairs a theme with a back
 * and may ask for a square pad; Furniture.Family receives the rows along with Draw. Draw works
 * from rear to front: runner, back, emblem, then basket front or hem, and the pad over them.
 * Backs.Draw paints the back and returns the height at which its emblem sits.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Where tired staff sleep: a thick pad, 62 above the floor, and what stands behind the sleeper's back.</summary>
static class Cushions
{
    /// <summary>
    /// Square defaults to false, so a row that leaves it out gets the round pad. Back is the type
    /// that Backs.Draw takes, not the private enum inside Chairs.
    /// </summary>
    sealed record Cushion(Theme Theme, Back Back, bool Square = false);

    public static readonly Family Family = Furniture.Family<Cushion>(
        "cushion",
        [
            new(Theme.Grove, Back.None),
            new(Theme.Linen, Back.None, Square: true),
            new(Theme.Lemon, Back.Rim),
            new(Theme.Tide, Back.Fan),
            new(Theme.Tea, Back.Rim, Square: true),
            new(Theme.Blossom, Back.Petals),
            new(Theme.Picnic, Back.Basket),
            new(Theme.Honey, Back.Dome),
            new(Theme.Mushroom, Back.Ears),
            new(Theme.Summer, Back.Wave),
            new(Theme.Jungle, Back.Leaf),
            new(Theme.Halloween, Back.Ears),
            new(Theme.Ghost, Back.Cloud),
            new(Theme.Witch, Back.Moon),
            new(Theme.Christmas, Back.Sleigh),
            new(Theme.Snow, Back.Dome),
            new(Theme.Toys, Back.Ears, Square: true),
            new(Theme.Frog, Back.Leaf),
            new(Theme.Starlight, Back.Moon),
            new(Theme.DeepSea, Back.Wave),
            new(Theme.Wonderland, Back.Heart),
            new(Theme.Royal, Back.Castle, Square: true),
            new(Theme.Coconut, Back.Basket),
            new(Theme.Flamingo, Back.Petals),
            new(Theme.Rainbow, Back.Cloud),
            new(Theme.Cake, Back.Heart, Square: true),
            new(Theme.Bunny, Back.Ears),
        ],
        cushion => cushion.Theme,
        Draw
    );

    static void Draw(Pen p, Cushion cushion)
    {
        var (t, back, square) = cushion;
        Ink.Shadow(p.Canvas, 5, -2, 158, 18, .3f);
        // The runner must come before the back, which is painted over it.
        if (back == Back.Sleigh)
            p.Cord("M-150,-10 L130,-10 C164,-10 164,-50 140,-50", t.Glow, 6);
        // Called for Back.None as well, but the returned height is used only when there is a back.
        float crest = Backs.Draw(p, t, back);
        if (back != Back.None)
            Emblems.Draw(p, t.Emblem, 0, crest - 2, 1.05f);
        // The basket's woven front takes the place of the hem. Either one goes down before the
        // pad, which covers its upper part.
        if (back == Back.Basket)
            p.Form("M-150,-66 L150,-66 C150,-30 140,0 120,0 L-120,0 C-140,0 -150,-30 -150,-66 Z".Soft(8), t.Frame, 8, q => Backs.Weave(q, t.Frame));
        else
            p.Form(t.Hem.Cloth(-146, -46, 292, 26, 14, 9).Soft(5), t.Cloth, 5);
        if (square)
            p.Form(
                "M-140,-76 C-60,-68 60,-68 140,-76 C152,-76 152,-66 148,-56 C146,-44 146,-36 150,-24 C150,-16 146,-14 138,-16 C60,-24 -60,-24 -138,-16 C-146,-14 -150,-16 -150,-24 C-146,-36 -146,-44 -148,-56 C-152,-66 -152,-76 -140,-76 Z",
                t.Soft,
                8,
                q => Prints.Draw(q, t, new(-150, -76, 150, -14))
            );
        else
            p.Form(
                "M-120,-74 C-60,-84 60,-84 120,-74 C158,-68 158,-30 126,-24 C60,-14 -60,-14 -126,-24 C-158,-30 -158,-68 -120,-74 Z",
                t.Soft,
                9,
                q => Prints.Draw(q, t, new(-150, -78, 150, -14))
            );
        // Without a back there is no crest to carry the emblem, so a smaller one goes on the front
        // of the pad. It has to follow the pad or be covered by it.
        if (back == Back.None)
            Emblems.Draw(p, t.Emblem, 0, -34, .8f);
        // Corner tabs for the square pad alone. Both is given the right-hand shape.
        if (square)
            p.Both(q => q.Form("M142,-20 L158,-22 L154,0 L142,-4 Z".Soft(3), t.Cloth, 3));
    }
}
