/*
 * Hats as static props, each a box of left, top, right and bottom followed by a callback that
 * draws in head space, where smaller y is higher. The callbacks stack shapes from back to front,
 * so the order of calls decides which edges are hidden: stalks and plumes tend to go under the
 * body, trimmings over it. Stripes and other prints are passed to Form as a nested callback and
 * often run past the outline, counting on Form to hold them inside. Symmetric pieces are either
 * written once for the right and drawn with Both, or looped over side -1 and 1.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Hats for feasts, stages and dreams.</summary>
static partial class Hats
{
    public static readonly Prop Dahlia = new(-57, -71, -4, -17, (p, k) =>
    {
        // Rings run from large to small so that each stays visible on the one before. The start
        // angle depends on the petal count, giving -13, -27 and -41 degrees, which keeps the
        // petals from lining up.
        foreach (var (petals, r, tone) in new[] { (11, 25f, k.A.Dark(.12f)), (9, 18, k.A), (7, 11, k.A.Light(.25f)) })
            p.Form(Shape.Star(-30, -44, r, .72f, petals, -90 + petals * 7).Soft(5), tone, 3, width: 2.6f);
        p.Oval(-30, -44, 4, 4, Pal.Honey, 1, width: 2);
    });

    public static readonly Prop Fish = new(-53, -82, 64, -26, (p, k) =>
    {
        // The tail goes first, so the body covers its root.
        p.Form("M34,-54 Q50,-76 60,-78 Q54,-62 60,-44 Q48,-42 34,-52 Z", k.A, 4);
        p.Form("-48,-36 -40,-60 -8,-74 24,-66 42,-48 34,-34 0,-38 -30,-30", k.A, 6, q =>
        {
            q.Flat("-50,-30 -30,-44 0,-40 40,-34 0,-20", Pal.Cream);
            for (int i = 0; i < 4; i++)
                q.Line(k.A.Dark(.25f), 2.6f, -12 + i * 12, -64, -6 + i * 12, -56, -12 + i * 12, -48);
        });
        p.Oval(-28, -53, 6.5f, 7, Pal.White, 0, width: 2.6f);
        p.Dot(-29, -52, 3.4f, Pal.Plum);
    });

    public static readonly Prop Wreath = new(-58, -60, 50, -20, (p, k) =>
    {
        for (int i = 0; i < 9; i++)
        {
            // The leaves follow an arc over the head: x runs from -40 to 40, and y is -41 in the
            // middle but about -29.5 at the ends. The cosine takes radians, hence the division by
            // 30.
            float x = -40 + i * 10,
                y = -26 - 15 * MathF.Cos(x / 30);
            // The leaf leans outwards with x and is then tipped 25 degrees one way or the other by
            // turns: the first gets -36 - 25 = -61, the middle one -25.
            p.Form(
                "M0,6 C-7,0 -7,-10 0,-16 C7,-10 7,0 0,6 Z".Path().At(x, y, 1, x * .9f + (i % 2 * 50 - 25)),
                i % 2 == 0 ? Pal.Moss : Pal.Leaf,
                2,
                width: 2.6f
            );
        }
        foreach (var (x, y) in new[] { (-28f, -37f), (-4, -42), (4, -37), (27, -38) })
            p.Oval(x, y, 5.4f, 5.4f, k.B, 2, width: 2.4f);
    });

    public static readonly Prop Candy = new(-53, -82, 53, -29, (p, k) =>
    {
        // The wrapper ends come before the ball, which hides the points where they are gathered.
        p.Both(q => q.Form("8,-54 30,-76 48,-72 40,-54 48,-38 30,-34", k.B, 4, r =>
            {
                for (int i = 0; i < 3; i++)
                    r.Line(k.A.A(.6f), 2.6f, 14, -54, 46, -74 + i * 18);
            }));
        p.Oval(0, -54, 18, 17, k.A, 5, q =>
        {
            for (int i = -2; i < 3; i++)
                q.Line(k.B, 5, i * 12 - 8, -76, i * 12, -54, i * 12 - 8, -32);
        });
    });

    public static readonly Prop Tiara = new(-32, -65, 32, -29, (p, k) =>
    {
        // The lower edge is a curve pulled towards -41, so it rises from -33 to -37 in the middle
        // and follows the round of the head.
        p.Form("M-26,-33 L-28,-48 L-15,-42 L0,-60 L15,-42 L28,-48 L26,-33 Q0,-41 -26,-33 Z", Pal.Honey, 3);
        p.Oval(0, -47, 4, 5, k.A, 1, width: 2);
    });

    public static readonly Prop Crown = new(-35, -79, 35, -30, (p, k) =>
    {
        p.Form("M-27,-34 L-31,-64 L-14,-51 L0,-72 L14,-51 L31,-64 L27,-34 Q0,-42 -27,-34 Z", Pal.Honey, 5, q =>
            q.Line(Pal.Honey.Dark(.3f), 2.6f, -30, -41, 0, -48, 30, -41)
        );
        p.Oval(0, -54, 5, 6, k.A, 2, width: 2.4f);
        // These balls sit 2 above the three points of the outline, at -64, -72 and -64, and have
        // to move with them.
        p.Spots("-30,-66 0,-74 30,-66", 4, 4, Pal.Butter);
    });

    public static readonly Prop Acorn = new(-43, -81, 43, -26, (p, k) =>
    {
        p.Cord(Pal.Walnut, 5, 0, -62, 5, -74);
        p.Form("-37,-32 -32,-54 0,-66 32,-54 37,-32 18,-34 0,-30 -18,-34", Pal.Teak, 6, q =>
        {
            // Two sets of slanting lines cross into a lattice. The range is wider than the cap
            // because of the slant: at -5 the first set ends at x -41 on top, just outside the
            // cap's edge at -37.
            for (int i = -5; i < 7; i++)
            {
                q.Line(Pal.Walnut.A(.7f), 2.4f, i * 11 - 22, -28, i * 11 + 14, -68);
                q.Line(Pal.Walnut.A(.7f), 2.4f, i * 11 + 22, -28, i * 11 - 14, -68);
            }
        });
    });

    public static readonly Prop Pumpkin = new(-46, -83, 46, -27, (p, k) =>
    {
        p.Cord(Pal.Moss, 6, 0, -62, 4, -72, 12, -76);
        p.Form("-36,-32 -40,-50 -24,-64 0,-66 24,-64 40,-50 36,-32 0,-36", Pal.Persimmon.Light(.1f), 6, q =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                q.Line(Pal.Ember, 2.8f, side * 12, -66, side * 17, -50, side * 14, -34);
                q.Flat(Shape.Poly(side * 6, -46, side * 17, -46, side * 11, -55), Pal.Plum);
            }
        });
    });

    public static readonly Prop Witch = new(-62, -112, 62, -18, (p, k) =>
    {
        p.Form("M-30,-36 C-24,-60 -16,-84 4,-104 C16,-112 30,-106 34,-94 C24,-96 18,-90 18,-80 C22,-64 26,-48 30,-36 Z", k.A, 7, q =>
            q.Area(-60, -50, 120, 11, k.B)
        );
        // The brim covers the foot of the cone, so it has to follow it.
        p.Form("-58,-26 -34,-38 0,-43 34,-38 58,-26 30,-22 0,-28 -30,-22", k.A, 5);
        // Frames the band: the buckle runs from -51 to -38 and the band from -50 to -39.
        p.Edge(Shape.Round(-8, -51, 16, 13, 3), Pal.Honey, 3.4f);
    });

    public static readonly Prop Elf = new(-48, -103, 65, -18, (p, k) =>
    {
        p.Form("M-34,-34 C-32,-66 -10,-92 22,-98 C40,-100 52,-90 54,-74 C44,-82 34,-80 30,-70 C34,-58 36,-46 34,-34 Z", k.A, 7);
        p.Form(Shape.Ribbon(-36, -30, 8, 0, -37, 8.5f, 36, -30, 8), Pal.Cream, 4);
        // Sits on the drooping tip of the cap and hides its end.
        p.Oval(54, -70, 7, 7, Pal.Honey, 3);
    });

    public static readonly Prop Ice = new(-39, -94, 39, -26, (p, k) =>
    {
        // Short outer shards first and the tallest last, so the middle one stands in front. For h
        // 54 the shoulders are at 32.4 above the root and the tip at -36 - 54 = -90, within the
        // box top of -94.
        foreach (var (x, h, turn) in new[] { (-24f, 26f, -18f), (24, 26, 18), (-12, 40, -8), (12, 40, 8), (0, 54, 0) })
            p.Form(Shape.Poly(-7, 4, -6, -h * .6f, 0, -h, 6, -h * .6f, 7, 4).At(x, -36, 1, turn), Pal.Sky.Light(.35f), 4, q =>
                q.Line(Pal.White.A(.9f), 2.6f, x - 2, -36, x - 2, -36 - h * .6f)
            );
    });

    public static readonly Prop Lotus = new(-43, -85, 43, -28, (p, k) =>
    {
        // Outer petals first, the upright one last. A positive tone darkens by that much; zero or
        // less lightens by three times its size, so -.1 becomes Light(.3).
        foreach (var (turn, tone) in new[] { (-62f, .1f), (62, .1f), (-34, 0), (34, 0), (0, -.1f) })
            p.Form("M0,4 C-14,-8 -14,-30 0,-44 C14,-30 14,-8 0,4 Z".Path().At(0, -36, 1, turn), tone > 0 ? k.A.Dark(tone) : k.A.Light(-tone * 3), 4);
    });

    public static readonly Prop Stars = new(-48, -99, 48, -32, (p, k) =>
    {
        foreach (int side in new[] { -1, 1 })
        {
            p.Cord(k.A, 3, side * 12, -38, side * 18, -60, side * 30, -76);
            // Covers the upper end of the stalk, which stops at 30, -76, inside the star.
            p.Form(Shape.SoftStar(side * 32, -82, 14), Pal.Honey, 3);
        }
    });

    public static readonly Prop Shell = new(-38, -81, 38, -29, (p, k) =>
        p.Form(
            "M0,-34 C-10,-32 -20,-34 -24,-38 C-38,-48 -36,-64 -24,-68 C-18,-78 -6,-78 0,-74 C6,-78 18,-78 24,-68 C36,-64 38,-48 24,-38 C20,-34 10,-32 0,-34 Z",
            k.A,
            6,
            q =>
            {
                // The ribs fan out from the hinge: the outermost starts at 4.8 and ends at 24. Its
                // end at -78 lies above the shell's edge there and relies on being held inside the
                // outline.
                foreach (int x in new[] { -24, -12, 0, 12, 24 })
                    q.Line(k.A.Dark(.25f), 2.6f, x * .2f, -34, x, -78);
            }
        )
    );

    public static readonly Prop Wisteria = new(-75, -66, -27, 24, (p, k) =>
    {
        foreach (var (x, n) in new[] { (-52f, 6), (-40, 4), (-62, 4) })
            for (int i = n - 1; i >= 0; i--)
                p.Oval(x + i % 2 * 4 - 2, -34 + i * 10, 7.5f - i * .7f, 6.5f - i * .5f, i % 2 == 0 ? k.A : k.B, 2, width: 2.4f);
        p.Form("M-44,-38 C-58,-44 -62,-56 -56,-62 C-44,-60 -38,-50 -44,-38 Z", Pal.Leaf, 2);
    });

    public static readonly Prop Horns = new(-30, -81, 30, -25, (p, k) => p.Both(q =>
        {
            q.Form(Shape.Ribbon(12, -34, 5, 17, -62, 4.4f), k.Base, 3);
            q.Oval(18, -69, 8, 8, k.Mark, 3);
        }));

    public static readonly Prop Antlers = new(-78, -114, 78, -20, (p, k) => p.Both(q =>
        q.Form(
            Shape.Union(
                Shape.Ribbon(15, -34, 5.6f, 30, -56, 5, 57, -68, 4.6f, 64, -94, 3.4f),
                Shape.Union(Shape.Ribbon(25, -50, 4.6f, 21, -66, 4, 25, -84, 3.2f), Shape.Ribbon(45, -64, 4.4f, 41, -82, 4, 45, -100, 3.2f))
            ),
            k.Mark,
            4
        )
    ));

    public static readonly Prop Feelers = new(-53, -91, 53, -30, (p, k) => p.Both(q =>
        {
            q.Cord(k.Mark, 3, 12, -36, 18, -62, 38, -78);
            q.Oval(42, -80, 7, 7, k.Mark, 2);
        }));

    public static readonly Prop Stem = new(-12, -77, 41, -26, (p, k) =>
    {
        p.Form(Shape.Ribbon(0, -38, 8, 1, -54, 6, 10, -66, 6.5f), Pal.Moss, 4);
        p.Form("M4,-44 C14,-62 30,-62 36,-50 C28,-46 24,-36 12,-38 Z", Pal.Leaf, 3, q => q.Line(Pal.Moss, 2.4f, 6, -43, 18, -50, 32, -51));
    });

    public static readonly Prop Cloudlet = new(-42, -127, 37, -66, (p, k) =>
    {
        // The drops go before the cloud, whose lower edge at -92 covers the tips of the outer two.
        foreach (var (x, y) in new[] { (-22f, -84f), (-4, -76), (16, -84) })
            p.Form("M0,-9 C5,-3 6,6 0,6 C-6,6 -5,-3 0,-9 Z".Path().At(x, y), k.A, 0, width: 2.2f);
        p.Form("M-26,-92 C-42,-92 -42,-112 -26,-110 C-22,-126 2,-126 6,-114 C22,-122 36,-108 28,-100 C36,-98 32,-92 26,-92 Z", k.B, 5);
    });

    public static readonly Prop Party = new(-31, -109, 32, -26, (p, k) =>
    {
        p.Form("M-27,-34 L0,-92 L27,-34 Q0,-27 -27,-34 Z", k.A, 6, q =>
        {
            q.Line(k.B, 6, -30, -50, 30, -42);
            q.Line(k.B, 6, -26, -66, 26, -60);
        });
        // A star with eight points, softened into a pompom, hides the tip of the cone at -92.
        p.Form(Shape.Star(0, -94, 12, .6f, 8).Soft(3), k.B, 3);
    });

    public static readonly Prop Bunny = new(-48, -106, 48, -19, (p, k) =>
    {
        p.Form(Shape.Ribbon(-40, -27, 4, 0, -40, 5, 40, -27, 4), k.A, 2);
        p.Both(q =>
        {
            q.Form("M8,-38 C0,-62 6,-96 20,-102 C34,-98 34,-64 24,-36 Z", k.A, 5);
            q.Flat("M13,-42 C9,-62 13,-86 20,-91 C27,-86 27,-64 21,-42 Z", k.B);
        });
    });

    public static readonly Prop Frog = new(-56, -79, 56, -13, (p, k) =>
    {
        p.Form("-50,-18 -46,-44 -24,-62 24,-62 46,-44 50,-18 24,-30 0,-34 -24,-30", k.A, 6, q =>
            q.Line(k.A.Dark(.35f), 3, -20, -42, 0, -38, 20, -42)
        );
        // The eyes stand out above the cap's top edge at -62, so they are shapes of their own and
        // not part of its print.
        foreach (int side in new[] { -1, 1 })
        {
            p.Oval(side * 24, -62, 13, 13, k.A, 3);
            p.Oval(side * 24, -63, 8, 8, Pal.White, 0, width: 0);
            p.Dot(side * 24, -62, 4.4f, Pal.Plum);
        }
    });

    public static readonly Prop Helmet = new(-53, -98, 53, -11, (p, k) =>
    {
        // The plume's root at -62 disappears under the shell, which reaches up to -64.
        p.Form("M-4,-62 C-10,-84 4,-98 26,-92 C22,-84 14,-76 8,-62 Z", k.B, 4);
        p.Form("-46,-16 -44,-44 -22,-64 22,-64 44,-44 46,-16 20,-28 0,-31 -20,-28", k.A, 7, q =>
        {
            q.Line(k.A.Dark(.3f), 3, 0, -70, 0, -30);
            q.Edge("-46,-24 -20,-36 0,-39 20,-36 46,-24".Curve(), k.A.Dark(.3f), 3);
        });
    });

    // a sheet over the head leaves the face free
    public static readonly Prop Sheet = new(-70, -63, 70, 56, (p, k) =>
    {
        var hood = Shape.Union(Head.Outline(k, 0), Shape.Oval(0, 10, 66 * k.Build.HeadWidth, 42));
        // The hole is cut after the union, so it goes through both the head's outline and the
        // drape. Only the drape widens with the head; the hole stays 46 by 30 about 0, 9.
        p.Form(Shape.Cut(hood, Shape.Oval(0, 9, 46, 30)), Pal.White, 7);
    });

    public static readonly Prop Bubble = new(-81, -109, 81, 61, (p, k) =>
    {
        var glass = Shape.Oval(0, -24, 78, 82);
        // Clearest between middle and rim: the glow goes from .30 white through .10 to .34 sky. It
        // is see-through, so what was drawn before shows in the glass, and the paint is disposed
        // once the path is filled.
        using (var air = Ink.Glow(-24, -60, 130, Pal.White.A(.30f), Pal.Sky.A(.10f), Pal.Sky.A(.34f)))
            p.Canvas.DrawPath(glass, air);
        p.Edge(glass, Pal.Line(Pal.Sky), 3.2f);
        p.Line(Pal.White.A(.9f), 6, -60, -48, -48, -74, -26, -90);
        p.Dot(-64, -32, 3.4f, Pal.White.A(.9f));
    });
}
