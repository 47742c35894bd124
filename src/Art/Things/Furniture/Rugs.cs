/*
 * Draws one long rug per theme, centred on (0, 0) and running from top to bottom. Draw splits by
 * make: stones and planks are laid piece by piece and return early, while woven and hemmed rugs
 * get a fringe, a cloth shape from Outline and a pattern from Weave. All of them place their paws
 * or emblems through Motif, which also decides when there is nothing to place.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The long runner in the aisle, seen from above. It stays pale, since guests walk over it.</summary>
static class Rugs
{
    /// <summary>
    /// Weave reads the pattern for cloth rugs. For stones and planks it matters only in Motif,
    /// where Trail tilts the emblems.
    /// </summary>
    enum Pattern
    {
        Medallions,
        Bars,
        Checker,
        Trail,
        Zigzag,
        Waves,
    }

    /// <summary>Some are woven, some are laid.</summary>
    enum Make
    {
        Woven,
        Hemmed,
        Stones,
        Planks,
    }

    /// <summary>
    /// Color is a hex value without #. An empty Motif means paws, or nothing at all on planks.
    /// </summary>
    sealed record Rug(Theme Theme, string Color, Make Make, Pattern Pattern, string Motif = "");

    /// <summary>
    /// Half is half the width, so a rug is 184 wide; Length is the whole length, so y runs from
    /// -575 to 575.
    /// </summary>
    const float Half = 92,
        Length = 1150;

    public static readonly Family Family = Furniture.Family<Rug>(
        "rug",
        [
            new(Theme.Tide, "7FBDB2", Make.Woven, Pattern.Medallions),
            new(Theme.Linen, "A9C8E2", Make.Hemmed, Pattern.Bars),
            new(Theme.Tea, "D2C08A", Make.Planks, Pattern.Trail),
            new(Theme.Picnic, "F4BCB6", Make.Hemmed, Pattern.Checker),
            new(Theme.Blossom, "F0B4C3", Make.Woven, Pattern.Trail, "blossom"),
            new(Theme.Honey, "F5D17C", Make.Hemmed, Pattern.Zigzag, "bee"),
            new(Theme.Mushroom, "CFC3BA", Make.Stones, Pattern.Trail),
            new(Theme.Summer, "90CDE2", Make.Hemmed, Pattern.Bars, "sun"),
            new(Theme.Jungle, "9CC58C", Make.Woven, Pattern.Trail, "monstera"),
            new(Theme.Halloween, "A894BE", Make.Hemmed, Pattern.Medallions, "pumpkin"),
            new(Theme.Christmas, "DE9088", Make.Woven, Pattern.Zigzag, "holly"),
            new(Theme.Frog, "AAD090", Make.Stones, Pattern.Trail, "frog"),
            new(Theme.Starlight, "A19CD8", Make.Hemmed, Pattern.Trail, "moon"),
            new(Theme.DeepSea, "7FBBDA", Make.Hemmed, Pattern.Waves, "jellyfish"),
            new(Theme.Wonderland, "E6A0B6", Make.Woven, Pattern.Checker, "watch"),
            new(Theme.Royal, "DB8790", Make.Hemmed, Pattern.Medallions, "crown"),
            new(Theme.Coconut, "DCC08E", Make.Planks, Pattern.Trail, "palm"),
            new(Theme.Rainbow, "CDBDF2", Make.Hemmed, Pattern.Bars, "rainbow"),
            new(Theme.Snow, "B5D3EC", Make.Stones, Pattern.Trail, "snowflake"),
            new(Theme.Ghost, "BDB4DA", Make.Hemmed, Pattern.Trail, "ghost"),
            new(Theme.Cake, "F7C6CF", Make.Woven, Pattern.Zigzag, "cake"),
            new(Theme.Bunny, "D9A9C4", Make.Stones, Pattern.Trail, "bunny"),
        ],
        rug => rug.Theme,
        (p, rug) => Draw(p with { Width = 3 }, rug)
    );

    static void Draw(Pen p, Rug rug)
    {
        var t = rug.Theme;
        SKColor ground = Pal.Hex("#" + rug.Color),
            light = Pal.Mix(ground, Pal.Cream, .35f);
        switch (rug.Make)
        {
            case Make.Stones:
                for (int i = 0; i < 13; i++)
                {
                    // The stones step from left to right, x being -20 or 20. Their half width
                    // varies from 62 to 70 by i * 7 % 9, which looks random but is the same in
                    // every drawing: stone 5 gets 35 % 9 = 8, so 70, and ends at x = 90, just
                    // inside Half.
                    float y = -Length / 2 + 46 + i * 88,
                        x = i % 2 * 40 - 20;
                    p.Oval(x, y + 5, 62 + i * 7 % 9, 38, ground, 6, q => q.Oval(x - 8, y - 2, 38, 20, light.A(.6f), 0, null, 0));
                    Motif(p, rug, x, y, i);
                }
                return;
            case Make.Planks:
                // Planks are 37 deep and 42.6 apart, which leaves gaps of 5.6. The remainders
                // shift and shorten them by a few units so that their ends look uneven.
                for (int i = 0; i < 27; i++)
                    p.Box(-Half + i * 7 % 5, -Length / 2 + i * 42.6f, Half * 2 - i * 11 % 7, 37, 8, i % 3 == 0 ? light : ground, 4);
                // The two cords come after the planks, so they lie across them and seem to hold
                // them together.
                foreach (int x in new[] { -62, 62 })
                    p.Line(Pal.Mix(t.Dark, Pal.Flax, .4f), 5, x, -Length / 2 + 6, x, Length / 2 - 6);
                for (int i = 0; i < 6 && rug.Motif != ""; i++)
                    Motif(p, rug, 0, -Length / 2 + 120 + i * 184, i);
                return;
        }
        // The fringe goes first, so that the cloth covers the inner end of its threads: they run
        // from 569 to 585, and a woven rug ends at 575.
        for (float x = -Half + 8; x < Half; x += 10.4f)
            foreach (int side in new[] { -1, 1 })
                p.Line(Pal.Hex("#F1DDB8"), 4, x, side * (Length / 2 - 6), x, side * (Length / 2 + 10));
        using var outline = Outline(rug);
        p.Form(outline, ground, 0, q => Weave(q, rug, light), 0);
        p.Edge(outline, Pal.Mix(ground, Pal.Plum, .4f), 3);
    }

    static SKPath Outline(Rug rug)
    {
        if (rug.Make == Make.Woven)
            return Shape.Round(-Half, -Length / 2, Half * 2, Length, 14);
        // Builds one long half lying on its side, 80 deep from the middle line, then turns it a
        // quarter each way. The two halves meet along the middle, and both long sides get the
        // theme's hem.
        using var side = rug.Theme.Hem.Cloth(-Length / 2, 0, Length, Half - 12, 12, 34).Soft(3);
        return Shape.Union(side.At(0, 0, 1, 90), side.At(0, 0, 1, -90));
    }

    static void Weave(Pen p, Rug rug, SKColor light)
    {
        SKColor cream = Pal.Hex("#F6E6C8");
        // Twelve steps of 96 place the centres from y = -513 to 543. Trail has no case below: its
        // look comes from the emblems and the two border stripes alone.
        for (int i = 0; i < 12; i++)
        {
            float y = -Length / 2 + 62 + i * 96;
            switch (rug.Pattern)
            {
                case Pattern.Medallions:
                    p.Flat(Shape.Poly(0, y - 36, 42, y, 0, y + 36, -42, y), light);
                    break;
                case Pattern.Bars:
                    // The bars run 20 past Half on both sides, so they reach the edge wherever the
                    // hem bulges.
                    p.Area(-Half - 20, y - 44, Half * 2 + 40, 26, light);
                    p.Area(-Half - 20, y - 12, Half * 2 + 40, 7, cream);
                    break;
                case Pattern.Checker:
                    // k counts through two rows of four tiles, and adding k / 4 shifts the second
                    // row by one: 0, 2, 5 and 7 are painted. Four tiles of 46 fill the width and
                    // two of 48 fill the step of 96, so the checks run on without a seam.
                    for (int k = 0; k < 8; k++)
                        if ((k + k / 4) % 2 == 0)
                            p.Area(-Half + k % 4 * 46, y - 48 + k / 4 * 48, 46, 48, light);
                    break;
                case Pattern.Zigzag:
                    foreach (int down in new[] { 0, 22 })
                        p.Edge(Shape.Svg("M-120,0 L-62,-34 L0,0 L62,-34 L120,0").At(0, y + down), down == 0 ? light : cream, down == 0 ? 14 : 5);
                    break;
                case Pattern.Waves:
                    foreach (int down in new[] { -30, 0, 30 })
                        p.Edge(Shape.Svg("M-120,0 C-90,-20 -70,20 -40,0 C-10,-20 10,20 40,0 C70,-20 90,20 120,0").At(0, y + down), light, 7);
                    break;
            }
            // Drawn after the pattern to lie on top of it. Bars get one on every second step,
            // which keeps some bars whole.
            if (rug.Pattern != Pattern.Bars || i % 2 == 0)
                Motif(p, rug, 0, y, i);
        }
        if (rug.Pattern is Pattern.Medallions or Pattern.Trail)
            foreach (int x in new[] { -76, 76 })
                p.Area(x - 3.5f, -Length / 2 - 20, 7, Length + 40, cream);
    }

    /// <summary>Paws, or the theme's emblem, half faded into the pile.</summary>
    static void Motif(Pen p, Rug rug, float x, float y, int i)
    {
        if (rug.Motif == "")
        {
            if (rug.Make != Make.Planks)
                p.Paw(x, y, 1.1f, Pal.Hex("#F6E6C8").A(.85f));
            return;
        }
        // The emblem is painted at full strength into a layer, and the layer is then faded to 150
        // of 255. Fading each shape by itself would let overlapping parts show through. The layer
        // spans 50 to each side of the centre, which bounds the emblem's size, and Restore has to
        // follow to put it on the canvas.
        using var faded = new SKPaint { Color = SKColors.White.WithAlpha(150) };
        p.Canvas.SaveLayer(new(x - 50, y - 50, x + 50, y + 50), faded);
        // On a trail the emblems lean by turns, -14 for even i and 14 for odd.
        Emblems.Draw(p with { Width = 0 }, rug.Motif, x, y, .95f, rug.Pattern == Pattern.Trail ? i % 2 * 28 - 14 : 0);
        p.Canvas.Restore();
    }
}
