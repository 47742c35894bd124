/*
 * Paints a cat-shaped airship as two pictures, the hull and the basket, meant to be laid over each
 * other. `Family` picks the drawing by name and gives both the same origin and scale, so they
 * match only when asked for in the same size. `Hull` paints from back to front and leaves the
 * scarf and the face to `Scarf` and `Face`; `Basket` covers the lower ends of the ropes that
 * `Hull` draws.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Muffler's airship in parts that lie on each other, so that he can sit in its basket. It is a cat too, and isn't cold.</summary>
static class Airships
{
    static readonly SKColor fur = Hex("#F3E3CC"),
        patch = Hex("#D9B48C");

    const string Body = "M-206,-66 C-190,-136 -90,-160 10,-158 C120,-156 214,-126 214,-62 C214,4 116,34 6,34 C-96,34 -196,2 -206,-66 Z";

    static readonly Dictionary<string, Action<Pen>> parts = new()
    {
        ["hull"] = Hull,
        ["basket"] = Basket,
    };

    /// <summary>
    /// The smaller ratio wins, so the ship keeps its shape and fits both ways: 280 by 470 gives a
    /// scale of .5. The origin is the middle of the picture.
    /// </summary>
    public static readonly Family Family = new("airship", [.. parts.Keys], (c, name, w, h) =>
        new Pen(c, 5).Put(w / 2, h / 2, Math.Min(w / 560, h / 470), parts[name])
    );

    static void Hull(Pen p)
    {
        // a tail to steer with, and its ears
        p.Cord(fur, 30, -188, -60, -232, -76, -252, -116, -238, -146);
        p.Form("M44,-132 L58,-206 L112,-150 Z".Soft(14), patch, 7);
        p.Form("M132,-142 L184,-188 L190,-108 Z".Soft(14), fur, 7, q => q.Flat("M148,-142 L178,-170 L180,-124 Z".Soft(8), Rose));
        // The ropes come before the body, which hides their upper ends at 20, as it reaches down
        // to 34.
        foreach (int side in new[] { -1, 1 })
            p.Line(Walnut, 5, side * 62, 20, side * 62, 118);
        // The patches and the scarf overrun the body, the scarf from -170 to 50, so they count on
        // `Form` to cut them at the outline.
        p.Form(Body, fur, 16, q =>
        {
            q.Flat(Shape.Oval(86, -150, 74, 48), patch);
            q.Flat(Shape.Oval(-170, -86, 60, 46), patch);
            q.Line(patch.Dark(.1f), 5, -210, -62, -60, -66, 20, -64);
            Scarf(q);
        });
        // The loose end of the scarf comes after the body because it hangs over its lower edge.
        p.Form("M-16,24 C-60,44 -108,24 -160,56 L-150,94 C-104,66 -56,84 -4,60 Z".Soft(8), Ember, 7, q =>
        {
            for (int x = -140; x < 0; x += 36)
                q.Line(Cream, 14, x, 10, x + 10, 110);
        });
        Face(p);
        p.Shine(-120, -126, 3);
    }

    /// <summary>Wound around where others have a neck.</summary>
    static void Scarf(Pen p)
    {
        p.Flat("M-26,-170 C16,-110 16,-10 -26,50 L34,50 C76,-10 76,-110 34,-170 Z", Ember);
        // Five stripes, from -150 to 10.
        for (int y = -150; y < 50; y += 40)
            p.Line(Cream, 14, -24, y, 12, y + 8, 66, y);
        p.Line(Ember.Dark(.25f), 5, -26, -170, 10, -60, -26, 50);
        p.Line(Ember.Dark(.25f), 5, 34, -170, 68, -60, 34, 50);
    }

    static void Face(Pen p)
    {
        foreach (float x in new[] { 108f, 170f })
        {
            p.Oval(x, -72, 11, 15, Plum, 0, null, 2);
            p.Dot(x - 4, -78, 4.5f, White);
            // The cheeks sit outward from the nose at 140: the eyes at 108 and 170 give 98 and
            // 184.
            p.Flat(Shape.Oval(x + (x < 140 ? -10 : 14), -46, 13, 8), Rose.A(.7f));
        }
        p.Flat("M132,-60 L148,-60 L140,-50 Z".Soft(3), Persimmon);
        p.Line(Plum, 4, 126, -42, 133, -38, 140, -46, 147, -38, 154, -42);
    }

    static void Basket(Pen p)
    {
        p.Form("M-66,116 L66,116 L54,184 C52,192 -52,192 -54,184 Z".Soft(8), Teak, 9, q =>
        {
            for (int y = 130; y < 190; y += 18)
                q.Line(Walnut.A(.6f), 4, -70, y, 70, y);
            // The stakes lean inward by .85, much as the sides narrow from 66 to 54.
            for (int x = -50; x < 60; x += 20)
                q.Line(Walnut.A(.45f), 4, x, 116, x * .85f, 190);
        });
        // The rim spans 106 to 126 and so hides both the basket's upper edge at 116 and the rope
        // ends at 118. The wool follows, to lie in front of it.
        p.Box(-74, 106, 148, 20, 10, Teak.Light(.25f), 5);
        // wool for everybody
        p.Oval(-40, 104, 17, 17, Lagoon, 5, q => q.Line(Lagoon.Dark(.2f), 3, -56, 98, -40, 108, -24, 100));
        p.Oval(46, 105, 15, 15, Rose, 5, q => q.Line(Rose.Dark(.2f), 3, 32, 100, 46, 110, 60, 102));
    }
}
