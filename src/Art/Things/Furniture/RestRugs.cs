/*
 * Draws rugs from one table, each entry giving an outline, three colours and a motif. Draw turns
 * the outline text into a path, flattens the canvas for the slant and paints from the rim below up
 * to the emblem in the middle, so the order of its calls decides what stays visible. Petals builds
 * the flower outlines that have no path data of their own.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Round rugs of the rest area, seen from above at a slant.</summary>
static class RestRugs
{
    /// <summary>
    /// Outline is either path data starting with M or the word petals and a count. Colors holds
    /// three hex values without #, parted by single spaces. An empty Motif leaves one large paw in
    /// the middle.
    /// </summary>
    sealed record Rug(string Outline, string Colors, string Motif);

    const string Oval = "M0,-190 C160,-190 290,-110 290,0 C290,110 160,190 0,190 C-160,190 -290,110 -290,0 C-290,-110 -160,-190 0,-190 Z",
        Square = "M-270,-180 L270,-180 L270,180 L-270,180 Z",
        Leaf = "M-290,120 C-280,-80 -80,-190 290,-150 C280,60 60,220 -200,160 Z",
        Cloud =
            "M-220,150 C-300,140 -310,30 -230,10 C-280,-90 -150,-150 -90,-100 C-60,-210 120,-210 140,-110 C230,-150 310,-60 240,10 C310,40 290,150 210,150 Z",
        Bat =
            "M0,160 C-20,104 -66,96 -104,134 C-126,78 -184,66 -234,108 C-236,44 -262,-24 -292,-56 C-226,-74 -150,-92 -96,-58 L-62,-138 L-24,-92 L24,-92 L62,-138 L96,-58 C150,-92 226,-74 292,-56 C262,-24 236,44 234,108 C184,66 126,78 104,134 C66,96 20,104 0,160 Z";

    public static readonly Family Family = Furniture.Family<Rug>(
        "restrug",
        new()
        {
            ["oval"] = new(Oval, "E9B79C F6DCC4 FFF3DF", ""),
            ["square"] = new(Square, "9DB9DA C9DCEE FFF9EF", ""),
            ["petals"] = new("petals 8", "F0B3BC F9D6D6 FFF4EE", "blossom"),
            ["leaf"] = new(Leaf, "9CC58C C5DEAE EFF6D8", ""),
            ["sunflower"] = new("petals 12", "F3C765 F9E1A0 FFF6DA", "sun"),
            ["moonflower"] = new("petals 5", "8E88CC BDB8E6 F1EEFC", "moon"),
            ["cloud"] = new(Cloud, "A9CDE6 D3E6F3 FFFFFF", "rainbow"),
            ["dahlia"] = new("petals 16", "D98088 EFB4B0 FFF2E2", "crown"),
            ["bat"] = new(Bat, "7C6A98 A894B8 F0A45C", "pumpkin"),
        },
        Draw
    );

    static void Draw(Pen p, Rug rug)
    {
        SKColor[] colors = [.. rug.Colors.Split(' ').Select(c => Pal.Hex("#" + c))];
        using var outline = rug.Outline.StartsWith('M') ? rug.Outline.Soft(rug.Outline == Square ? 40 : 10) : Petals(int.Parse(rug.Outline[7..]));
        // Flattens everything drawn from here on, so the shapes are given as seen from straight
        // above: the oval's 190 comes out as 133.
        p.Canvas.Scale(1, .7f);
        p.Form(outline.At(0, 8), colors[0].Dark(.25f), 0, null, 0);
        p.Form(
            outline,
            colors[0],
            0,
            q =>
            {
                // Goes from large to small, since each fill covers the middle of the one before.
                // Of the light colour only two thin rings remain, from .86 to .81 and from .52 to
                // .48.
                foreach (var (size, color) in new[] { (.86f, colors[2]), (.81f, colors[1]), (.52f, colors[2]), (.48f, colors[0]) })
                    q.Flat(outline.At(0, 0, size), color);
                // .5236 is 30 degrees in radians, so twelve paws close the ring.
                for (int i = 0; i < 12 && rug.Motif != ""; i++)
                    q.Paw(MathF.Cos(i * .5236f) * 195, MathF.Sin(i * .5236f) * 126, 1.15f, colors[2].A(.8f));
            },
            0
        );
        p.Edge(outline, Pal.Mix(colors[0], Pal.Plum, .4f), 3);
        if (rug.Motif == "")
            p.Paw(0, -4, 4.2f, colors[2]);
        else
            Emblems.Draw(p with { Width = 2 }, rug.Motif, 0, 0, 2);
    }

    static SKPath Petals(int count)
    {
        var flower = Shape.Oval(0, 0, 240, 150);
        for (int i = 0; i < count; i++)
        {
            // The centre is pulled in by the petal's own half width, so the tips end at 285
            // sideways for any count: 8 petals give a half of 77.5 and a centre at 207.5.
            float a = i * MathF.Tau / count - MathF.PI / 2,
                half = 620f / count;
            flower = Shape.Union(flower, Shape.Oval(MathF.Cos(a) * (285 - half), MathF.Sin(a) * (188 - half * .7f), half, half * .7f));
        }
        return flower;
    }
}
