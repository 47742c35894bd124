/*
 * Draws a mouth by its kind: Draw picks the strokes, and Open fills those that show the throat.
 * Heights are fixed and only x moves, so a mouth follows a turned face sideways.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What a mouth does below a nose at x, 20.</summary>
static class Mouths
{
    static readonly SKColor Throat = Pal.Hex("#7E2F43"),
        Tongue = Pal.Hex("#F58E93");

    public static void Draw(Pen p, Mouth mouth, float x, SKColor line)
    {
        switch (mouth)
        {
            case Mouth.Laugh:
                Open(p, "M-9.4,24.6 Q-3,27.5 0,20.5 Q3,27.5 9.4,24.6 C9,33 4,36.5 0,36.5 C-4,36.5 -9,33 -9.4,24.6 Z", x, 36);
                // The smile's line goes over the open mouth and serves as its upper lip, so the
                // fill has to come first.
                goto case Mouth.Smile;
            case Mouth.Smile:
                foreach (int side in new[] { -1, 1 })
                    p.Line(line, 2.7f, x, 20, x + side * 3.4f, 25, x + side * 8.6f, 25.4f, x + side * 11.6f, 22);
                break;
            case Mouth.Frown:
                p.Line(line, 2.7f, x, 20, x, 23.5f);
                p.Line(line, 2.7f, x - 8, 28.5f, x - 4, 25, x + 4, 25, x + 8, 28.5f);
                break;
            case Mouth.Oh:
                p.Line(line, 2.7f, x, 20, x, 24);
                Open(p, "M0,23.5 C5,23.5 6.5,27 6.5,30 C6.5,34 3.5,36 0,36 C-3.5,36 -6.5,34 -6.5,30 C-6.5,27 -5,23.5 0,23.5 Z", x, 36.5f);
                break;
            case Mouth.Grit:
                p.Line(line, 2.7f, x, 20, x, 23);
                var teeth = Shape.Round(x - 9.5f, 23.5f, 19, 8.5f, 4);
                p.Flat(teeth, Pal.White);
                p.Line(line.A(.6f), 1.8f, x - 3.2f, 24, x - 3.2f, 31.5f);
                p.Line(line.A(.6f), 1.8f, x + 3.2f, 24, x + 3.2f, 31.5f);
                // The edge comes last, to cover the ends of the gaps between the teeth.
                p.Edge(teeth, line, 2.6f);
                break;
        }
    }

    static void Open(Pen p, string outline, float x, float tongue)
    {
        var mouth = outline.Path().At(x, 0);
        p.Flat(mouth, Throat);
        // The tongue is cut to the mouth: in a laugh its oval spans 31 to 41, but the mouth ends
        // at 36.5.
        p.Flat(Shape.And(mouth, Shape.Oval(x, tongue, 6, 5)), Tongue);
    }
}
