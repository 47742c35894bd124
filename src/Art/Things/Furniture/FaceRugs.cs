/*
 * Draws animal-face rugs from a table of two colours, a kind of ears and a kind of marking. Draw
 * squashes the canvas, paints the ears through Top, then the head with Marks inside it, and last
 * the eyes, nose and mouth. The ears come first so that the head covers their roots. Some ears and
 * markings bring their own features, and Draw then skips the common ones, so a new enum value may
 * need a change in Draw as well as in its switch.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Rugs that look up at whoever steps on them.</summary>
static class FaceRugs
{
    /// <summary>
    /// Eyes also replaces the sleeping lids in Draw, and None has no case in Top, so nothing is
    /// drawn behind the head.
    /// </summary>
    enum Ears
    {
        Round,
        Long,
        Pointed,
        Eyes,
        Mane,
        Antlers,
        Horn,
        Stalk,
        None,
    }

    /// <summary>
    /// None still paints a plain muzzle; it only means no special marking.
    /// </summary>
    enum Mark
    {
        None,
        Patches,
        Stripes,
        Cheeks,
        Snout,
        Beak,
        Grin,
    }

    /// <summary>
    /// Colours are hex digits without the leading #, which Draw adds. Light is a second colour and
    /// not necessarily a pale one: it serves as ear lining, muzzle, eye patch, stripes or mane, and
    /// is dark for the panda and the tiger.
    /// </summary>
    sealed record Face(string Fur, string Light, Ears Ears, Mark Mark);

    public static readonly Family Family = Furniture.Family<Face>(
        "facerug",
        new()
        {
            ["bear"] = new("D9A26C", "FBE6C4", Ears.Round, Mark.None),
            ["rabbit"] = new("F6EDEA", "F9C3C4", Ears.Long, Mark.Cheeks),
            ["toad"] = new("8FCB6C", "DDF0B8", Ears.Eyes, Mark.None),
            ["fox"] = new("EE8F52", "FFF3E2", Ears.Pointed, Mark.Cheeks),
            ["panda"] = new("F4F0EE", "5A5066", Ears.Round, Mark.Patches),
            ["piglet"] = new("F7B4BC", "F08E9E", Ears.Pointed, Mark.Snout),
            ["tiger"] = new("F3AE4C", "6B4636", Ears.Round, Mark.Stripes),
            ["penguin"] = new("5F7FA8", "FFF8F0", Ears.None, Mark.Beak),
            ["jack"] = new("F08A3C", "FFE08A", Ears.Stalk, Mark.Grin),
            ["reindeer"] = new("B98460", "F6DFC2", Ears.Antlers, Mark.Cheeks),
            ["lion"] = new("F2B450", "C9753C", Ears.Mane, Mark.None),
            ["mouse"] = new("B9B6C6", "F3F0F6", Ears.Round, Mark.Cheeks),
            ["otter"] = new("A9764E", "F9DDB8", Ears.Pointed, Mark.Patches),
            ["unicorn"] = new("FDF7FF", "F9BFD8", Ears.Horn, Mark.Cheeks),
        },
        Draw
    );

    static void Draw(Pen p, Face face)
    {
        SKColor fur = Pal.Hex("#" + face.Fur),
            light = Pal.Hex("#" + face.Light),
            dark = fur.Dark(.3f);
        // Flattens the drawing as if seen lying on the floor: the head, from y = -84 to 140, ends
        // up from about -62 to 104. Coordinates below are in unsquashed units.
        p.Canvas.Scale(1, .74f);
        Top(p, face.Ears, fur, light);
        p.Form(Shape.Oval(0, 28, 138, 112), fur, 7, q => Marks(q, face.Mark, fur, light));
        // Marks has already cut this face's eyes and mouth.
        if (face.Mark == Mark.Grin)
            return;
        if (face.Ears == Ears.Eyes)
            p.Both(q =>
            {
                // Painted here and not in Top because the eye reaches down to y = -62, while the
                // head at that x begins near -70 and would cover its lower part.
                q.Oval(66, -88, 26, 26, Pal.Cream, 4);
                q.Dot(64, -84, 14, Pal.Plum);
                q.Dot(59, -90, 5, Pal.White);
            });
        else
            p.Both(q => // asleep, like everyone here
                q.Edge("M36,20 C42,32 60,32 66,20", Pal.Plum, 6)
            );
        // Beaks and snouts stand in for the nose and mouth, but these faces still get the eyes
        // above.
        if (face.Mark is Mark.Beak or Mark.Snout)
            return;
        p.Flat(Shape.Oval(0, 46, 15, 10), face.Ears == Ears.Eyes ? dark : Pal.Plum);
        p.Edge("M-22,64 C-18,76 -4,76 0,62 C4,76 18,76 22,64", Pal.Plum, 5);
    }

    /// <summary>
    /// Parts may run below the head's edge, since the head is painted over them afterwards.
    /// </summary>
    static void Top(Pen p, Ears ears, SKColor fur, SKColor light)
    {
        switch (ears)
        {
            case Ears.Round:
                p.Both(q => q.Oval(92, -66, 42, 42, fur, 6, r => r.Dot(92, -62, 23, light)));
                break;
            case Ears.Stalk:
                p.Form(Shape.Ribbon(0, -70, 15, 16, -122, 12), Pal.Moss, 5);
                break;
            case Ears.Long:
                p.Both(q =>
                    q.Form(Shape.Oval(0, -60, 30, 74).At(62, -56, 1, 34), fur, 6, r => r.Flat(Shape.Oval(0, -60, 14, 54).At(62, -56, 1, 34), light))
                );
                break;
            case Ears.Pointed:
                p.Both(q => q.Form("M42,-72 L122,-128 L126,-20 Z".Soft(20), fur, 6, r => r.Flat("M68,-70 L110,-100 L112,-36 Z".Soft(10), light)));
                break;
            case Ears.Eyes:
                p.Both(q => q.Oval(66, -82, 44, 42, fur, 6));
                break;
            case Ears.Mane:
                // Filled with the second colour; its radius of 176 against the head's 138 leaves a
                // fringe of up to 38 at the sides. The ears follow so that they lie on the mane.
                p.Form(Shape.SoftStar(0, 22, 176, .84f, 14, -90, .12f), light, 7);
                p.Both(q => q.Oval(84, -66, 28, 28, fur, 5));
                break;
            case Ears.Antlers:
                p.Both(q =>
                {
                    q.Cord("M44,-70 C50,-110 84,-110 96,-146 M62,-102 C50,-120 46,-128 50,-144", Pal.Walnut, 12);
                    q.Form("M84,-46 L152,-74 L132,-16 Z".Soft(16), fur, 5);
                });
                break;
            case Ears.Horn:
                p.Both(q => q.Form("M54,-70 L108,-124 L122,-30 Z".Soft(16), fur, 5, r => r.Flat("M74,-74 L102,-100 L108,-48 Z".Soft(8), light)));
                // The base at -76 lies just under the head's top edge at -84, so no gap shows.
                p.Form("M-20,-76 L0,-158 L20,-76 Z".Soft(5), Pal.Butter, 5, q =>
                {
                    foreach (int y in new[] { -92, -112, -132 })
                        q.Line(Pal.Honey, 5, -26, y + 6, 26, y - 6);
                });
                break;
        }
    }

    /// <summary>
    /// Runs as the head's callback, so strokes may start outside it.
    /// </summary>
    static void Marks(Pen p, Mark mark, SKColor fur, SKColor light)
    {
        switch (mark)
        {
            case Mark.None:
                p.Flat(Shape.Oval(0, 66, 56, 42), light.Light(.2f));
                break;
            case Mark.Patches:
                // At turns about the origin, not the oval's own centre, so changing the angle also
                // moves the patch.
                p.Both(q => q.Flat(Shape.Oval(54, 18, 34, 28).At(0, 0, 1, -14), light));
                break;
            case Mark.Stripes:
                p.Both(q =>
                {
                    q.Line(light, 11, 0, -90, 0, -52);
                    q.Line(light, 11, 34, -86, 30, -56);
                    // Starts at x = 140, just beyond the head's 138, so the stripe meets the edge.
                    q.Line(light, 11, 140, 14, 104, 20);
                    q.Line(light, 11, 136, 50, 104, 48);
                });
                p.Flat(Shape.Oval(0, 66, 52, 40), Pal.Cream);
                break;
            case Mark.Cheeks:
                p.Flat(Shape.Oval(0, 76, 84, 46), Pal.Cream);
                p.Both(q => q.Flat(Shape.Oval(92, 48, 20, 13), Pal.Rose.A(.6f)));
                break;
            case Mark.Snout:
                p.Flat(Shape.Oval(0, 56, 46, 32), light);
                p.Both(q => q.Flat(Shape.Oval(16, 56, 7, 11), Pal.Berry));
                break;
            case Mark.Beak:
                // The ovals span x = -12 to 108 and its mirror, so they overlap in the middle and
                // read as one mask.
                p.Both(q => q.Flat(Shape.Oval(48, 44, 60, 66), light));
                p.Flat("M-26,46 L26,46 L0,78 Z".Soft(9), Pal.Honey);
                break;
            case Mark.Grin:
                // Rib centres fall at -51.8, 51.8 and 0. Their height of 116 exceeds the head's
                // 112, so the ends run off the edge. They come before the eyes and mouth, which
                // must cover them.
                foreach (int x in new[] { -74, 74, 0 })
                    p.Edge(Shape.Oval(x * .7f, 28, 46, 116), fur.Dark(.2f), 5);
                p.Both(q => q.Flat("M30,14 L78,14 L58,-22 Z".Soft(6), light));
                p.Flat("M-74,52 L-46,66 L-24,52 L0,66 L24,52 L46,66 L74,52 C60,108 -60,108 -74,52 Z".Soft(4), light);
                break;
        }
    }
}
