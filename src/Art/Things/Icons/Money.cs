/*
 * Holds the pictures of currencies and prizes as a table from a name to an action that draws on a
 * Pen, around the origin in a box 100 wide. The static field all, in another part of this class,
 * merges this table with those of the other groups, and from there Family and Draw find a picture
 * by its name. Pictures that differ in colour or print share helpers such as Apple and Ticket.
 * Later calls paint over earlier ones, so the order within an entry matters.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What the player collects and pays with.</summary>
static partial class Icons
{
    /// <summary>
    /// As a property this builds a new dictionary when read, so all can use it whatever order the
    /// parts of the class are initialised in. A name must be unique across the merged groups, since
    /// ToDictionary throws on a duplicate key while the class is being set up.
    /// </summary>
    static Dictionary<string, Action<Pen>> Money =>
        new()
        {
            ["apple"] = p => Apple(p, Hex("#EE5B4A")),
            ["apple-gold"] = p =>
            {
                Apple(p, Hex("#FFC23E"));
                Glint(p, 32, 30, 13);
                Glint(p, -36, 26, 9);
            },
            ["apple-half"] = p =>
            {
                Leaves(p);
                // Two ovals form the bite. The flesh below uses the same pair moved 3 to the right
                // with radii 10 larger, so its left edge lies at 16 where the bite ends at 23: a
                // rim of 7. If one pair changes, the other must follow.
                var bitten = Shape.Cut(AppleBody, Shape.Union(Shape.Oval(42, -8, 19, 17), Shape.Oval(40, 16, 18, 15)));
                p.Form(bitten, Hex("#D9705C"), 8, q => q.Flat(Shape.Union(Shape.Oval(45, -8, 29, 27), Shape.Oval(43, 16, 28, 25)), Hex("#FFF0C9")));
                p.Flat("M14,2 C8,-3 8,9 14,6 Z", Walnut);
                p.Shine(-22, -6, 1.1f);
            },
            ["catnip"] = p =>
            {
                // Put turns the pen itself, so the vein is drawn straight up in the leaf's own
                // coordinates and follows its turn and size. The upright leaf comes last to lie on
                // top.
                foreach (var (turn, size) in new[] { (-44f, .92f), (44f, .92f), (0f, 1.12f) })
                    p.Put(turn * .18f, turn == 0 ? -4 : 4, size, turn, q =>
                        q.Form(
                            "M0,24 L-9,14 L-7,8 L-17,0 L-13,-7 L-20,-17 L-13,-21 L-13,-31 L-5,-34 L0,-46 L5,-34 L13,-31 L13,-21 L20,-17 L13,-7 L17,0 L7,8 L9,14 Z".Soft(
                                7
                            ),
                            turn == 0 ? Leaf.Light(.12f) : Leaf,
                            6,
                            r => r.Line(Moss.A(.8f), 3, 0, 20, 0, -30)
                        )
                    );
                p.Form(Shape.Ribbon(0, 18, 6, 0, 42, 5), Moss, 2);
                p.Box(-13, 19, 26, 11, 5, Butter, 3);
                foreach (var (x, y) in new[] { (-9f, 6f), (0f, 0f), (9f, 6f) })
                    p.Oval(x, y, 6, 6, Hex("#B48BDC"), 2, null, 3);
            },
            ["crystal"] = p => Crystal(p),
            ["palmpoint"] = p => // half a coconut, with a paw in it
            {
                p.Oval(0, 0, 42, 42, Hex("#96613F"), 6);
                p.Oval(0, 0, 32, 32, Hex("#FFFAEC"), 4, null, 3);
                p.Paw(0, 1, 1.45f, Hex("#55BB8B"));
            },
            ["shell"] = p =>
            {
                p.Form("-13,30 0,26 13,30 17,42 0,45 -17,42", Hex("#F08FA0"), 3);
                p.Form(
                    "M0,36 C-16,34 -42,16 -44,-8 C-44,-20 -36,-26 -28,-24 C-26,-36 -14,-42 -6,-36 C-3,-42 3,-42 6,-36 C14,-42 26,-36 28,-24 C36,-26 44,-20 44,-8 C42,16 16,34 0,36 Z",
                    Hex("#FFD0C8"),
                    8,
                    q =>
                    {
                        foreach (var x in new[] { -34f, -16, 0, 16, 34 })
                            q.Line(Hex("#EE8A96"), 5, x * .12f, 34, x * .7f, 0, x, -30);
                    }
                );
                p.Shine(-26, -10, .8f);
            },
            ["wool"] = p =>
            {
                // The thread starts just within the ball, which is drawn next and hides that end.
                p.Cord(Hex("#D9628A"), 6, 18, 32, 34, 40, 46, 34);
                p.Oval(-2, 0, 38, 38, Hex("#D9628A"), 9, q =>
                {
                    for (int i = 0; i < 4; i++)
                        q.Line(Berry, 4, -44, -14 + i * 11, -12, -26 + i * 12, 18, -44 + i * 12);
                    for (int i = 0; i < 3; i++)
                        q.Line(Hex("#F294B2"), 4, -20 + i * 12, 44, 6 + i * 10, 14, 40, 2 + i * 9 - 12);
                });
                p.Shine(-20, -18, .8f);
            },
            ["starfish"] = p => p.Form(Shape.SoftStar(0, 3, 48, .54f, 5, -90, .42f), Hex("#FF9A5C"), 8, q =>
                {
                    // One loop covers five arms with three dots each: i % 5 picks the arm and i /
                    // 5, an integer division, the distance. For i = 7 the angle is 54 degrees and
                    // r is 2, which puts a dot of radius 2.8 at about 11.2, 18.4.
                    for (int i = 0; i < 15; i++)
                    {
                        float a = (-90 + i % 5 * 72) / 57.3f,
                            r = 1 + i / 5;
                        q.Dot(MathF.Cos(a) * r * 9.5f, 3 + MathF.Sin(a) * r * 9.5f, 4.4f - r * .8f, Hex("#FFE2A8"));
                    }
                    q.Dot(0, 3, 4.6f, Hex("#FFE2A8"));
                }),
            ["ticket"] = p => Ticket(p, Hex("#4B3B63"), q => q.Paw(0, 0, 1, Honey)),
            ["bingo"] = p => Ticket(p, Hex("#F08A3C"), q =>
                {
                    // i is split into a column and a row, both from -1 to 1. The dark dots 2, 4
                    // and 6 are the diagonal from upper right to lower left: 2 gives 13, -10 and 6
                    // gives -13, 10.
                    for (int i = 0; i < 9; i++)
                        q.Dot((i % 3 - 1) * 13, (i / 3 - 1) * 10, 4.2f, i is 2 or 4 or 6 ? Hex("#5B3A6B") : Cream);
                }),
            ["hint"] = p => Ticket(p, Hex("#5FB8C4"), q =>
                {
                    q.Edge("M-8,-5 C-8,-15 8,-15 8,-5 C8,1 0,0 0,6", Cream, 5);
                    q.Dot(0, 12.5f, 3, Cream);
                }),
            ["card"] = p => // one of two that look alike
            {
                foreach (var (x, turn, color) in new[] { (-11f, -14f, Lagoon.Dark(.12f)), (11f, 9f, Lagoon) })
                    p.Put(x, 0, 1, turn, q =>
                    {
                        q.Box(-24, -36, 48, 72, 9, color, 6);
                        q.Line(Cream, 3, -16, -28, 16, -28, 16, 28, -16, 28, -16, -28);
                        q.Paw(0, 1, 1.1f, Butter);
                    });
            },
            ["honor"] = p =>
            {
                p.Form("M-26,6 L-34,44 L-18,36 L-8,46 L0,10 Z", Lagoon, 4);
                p.Form("M26,6 L34,44 L18,36 L8,46 L0,10 Z", Lagoon.Dark(.12f), 4);
                p.Form(Shape.Union(Shape.Oval(0, -6, 34, 33), "M-32,-12 L-32,-46 L-8,-32 Z".Soft(7), "M32,-12 L32,-46 L8,-32 Z".Soft(7)), Honey, 7);
                p.Flat(Shape.Oval(0, -6, 23, 22), Butter);
                p.Paw(0, -8, 1.15f, Hex("#C9782B"));
            },
            ["churu"] = p => // a treat to squeeze out of its tube
                p.Put(0, 2, 1, 32, q =>
                {
                    q.Form("-9,-30 -8,-42 0,-48 9,-42 9,-30", Hex("#F6B48C"), 4);
                    q.Form("M-11,-32 L11,-32 L17,-20 L17,40 L-17,40 L-17,-20 Z".Soft(5), Hex("#F27B8A"), 7, r =>
                    {
                        r.Area(-20, 28, 40, 16, Cream);
                        for (int i = 0; i < 5; i++)
                            r.Area(-15 + i * 7, 31, 2.6f, 12, Rose);
                        r.Flat("-11,4 -2,-5 9,3 14,-4 14,13 9,6 -2,14", Cream);
                        r.Dot(-5, 3, 2, Plum);
                    });
                }),
            ["dice"] = p => // seen from above a corner, so that it isn't a plain square
            {
                // The Cream hexagon stays uncovered at the top as the upper face; the two side
                // faces lie over the rest and meet in the edge from 0, -3 down.
                p.Form("M0,-42 L38,-22 L38,20 L0,42 L-38,20 L-38,-22 Z".Soft(7), Cream, 0, q =>
                {
                    q.Flat("M-40,-24 L0,-3 L0,46 L-44,24 Z", Linen);
                    q.Flat("M40,-24 L0,-3 L0,46 L44,24 Z", Flax);
                    q.Flat(Shape.Oval(0, -22, 9, 5.4f), Ember);
                    foreach (var (x, y) in new[] { (-28f, -4f), (-10f, 24f) })
                        q.Flat(Shape.Oval(x, y, 4.6f, 6.4f), Plum);
                    foreach (var (x, y) in new[] { (28f, -4f), (19f, 10f), (10f, 24f) })
                        q.Flat(Shape.Oval(x, y, 4.6f, 6.4f), Plum);
                });
            },
            ["ball"] = p =>
            {
                p.Ring(0, -38, 6, Pal.Line(Honey), 11);
                p.Ring(0, -38, 6, Honey, 4);
                p.Oval(0, 6, 37, 37, Hex("#D9433F"), 9, q =>
                {
                    q.Line(Cream, 7, -44, -2, 0, 8, 44, -2);
                    // i * i bends the row upwards at its ends: y is 20 in the middle, 18.6 beside
                    // it and 14.4 at x = 30 and -30.
                    for (int i = -2; i < 3; i++)
                        q.Flat(Shape.Star(i * 15, 20 - i * i * 1.4f, 6, .4f, 4), Butter);
                });
                p.Box(-10, -37, 20, 12, 4, Honey, 3);
                p.Shine(-18, -10, .9f);
            },
            ["giftbox"] = p => Parcel(p, Hex("#D9433F"), Hex("#8FCB7A")),
            ["socks"] = p =>
            {
                p.Form("M-16,-36 L16,-36 L14,4 C24,8 38,14 36,28 C34,42 14,42 2,38 C-10,34 -20,26 -18,8 Z".Soft(5), Hex("#D9433F"), 8, q =>
                {
                    q.Flat(Shape.Oval(34, 30, 15, 17), Cream);
                    q.Flat(Shape.Oval(-14, 28, 15, 14), Cream);
                    q.Line(Cream, 5, -24, -4, 24, -4);
                });
                p.Box(-22, -44, 44, 18, 8, Cream, 5);
            },
            ["tube"] = p => // a swimming ring
                p.Form(Shape.Cut(Shape.Oval(0, 2, 43, 39), Shape.Oval(0, -2, 17, 14)), Cream, 7, q =>
                {
                    // Six wedges of 30 degrees, 60 apart, leave equal gaps in Cream. Their circle
                    // shares the ring's centre, 0, 2, and its radius of 60 goes past the ring's
                    // 43, so that the stripes reach the rim.
                    for (int i = 0; i < 6; i++)
                        using (var fill = Ink.Fill(Lagoon))
                            q.Canvas.DrawArc(new(-60, -58, 60, 62), i * 60 - 15, 30, true, fill);
                }),
        };

    /// <summary>
    /// Apple fills this outline and "apple-half" cuts its bite from it, so a change here alters
    /// both.
    /// </summary>
    static SKPath AppleBody => "0,-20 20,-27 39,-14 40,12 24,38 8,42 0,39 -8,42 -24,38 -40,12 -39,-14 -20,-27".Path();

    /// <summary>Two leaves set like ears: the house apple.</summary>
    static void Leaves(Pen p)
    {
        p.Cord(Walnut, 4, 0, -22, 2, -38);
        p.Form("M-2,-24 C-8,-40 -26,-46 -38,-38 C-34,-26 -18,-18 -2,-24 Z", Leaf, 4);
        p.Form("M4,-24 C8,-42 26,-48 38,-40 C34,-26 20,-18 4,-24 Z", Leaf.Light(.15f), 4);
    }

    static void Apple(Pen p, SKColor skin)
    {
        Leaves(p);
        p.Form(AppleBody, skin, 9);
        p.Shine(-22, -6, 1.15f);
    }

    /// <summary>
    /// Neighbouring facets repeat the same corners, such as 16, -6 and 0, 46, so a corner must be
    /// moved in each facet that has it, or the base colour shows between them.
    /// </summary>
    static void Crystal(Pen p)
    {
        p.Form("M-26,-38 L-10,-26 L10,-26 L26,-38 L42,-6 L0,44 L-42,-6 Z".Soft(6), Hex("#7FB6F2"), 0, q =>
        {
            q.Flat("M-42,-6 L-16,-6 L0,46 Z", Hex("#5B8FE0"));
            q.Flat("M-16,-6 L16,-6 L0,46 Z", Hex("#8FC6F8"));
            q.Flat("M16,-6 L44,-6 L0,46 Z", Hex("#6A73D6"));
            q.Flat("M-28,-42 L-10,-26 L-16,-6 L-46,-6 Z", Hex("#A9DBFB"));
            q.Flat("M-10,-26 L10,-26 L16,-6 L-16,-6 Z", Hex("#D8F2FF"));
            q.Flat("M28,-42 L10,-26 L16,-6 L46,-6 Z", Hex("#8C95EC"));
        });
        p.Shine(-24, -18, .9f);
        p.Form(Shape.Star(30, -32, 12, .3f, 4), White, 0, null, 2.4f);
    }

    /// <summary>
    /// print runs after the frame, in the tilted ticket's own coordinates with 0, 0 in its middle.
    /// It has about 29 to either side and 17 up and down before it touches the frame; the dots of
    /// "bingo" reach 17.2 and 14.2.
    /// </summary>
    static void Ticket(Pen p, SKColor paper, Action<Pen> print) =>
        p.Put(0, 0, 1, -14, q =>
            q.Form(Shape.Cut(Shape.Cut(Shape.Round(-44, -27, 88, 54, 9), Shape.Oval(-44, 0, 9, 9)), Shape.Oval(44, 0, 9, 9)), paper, 6, r =>
            {
                r.Edge(Shape.Round(-31, -19, 62, 38, 6), Honey, 3.4f);
                print(r);
            })
        );

    /// <summary>
    /// The lid is painted over the top 8 of the box, and the ribbon has the same x and width in
    /// both, so the two stripes read as one. The bow comes last to lie on the lid.
    /// </summary>
    static void Parcel(Pen p, SKColor paper, SKColor bow)
    {
        p.Box(-34, -8, 68, 50, 8, paper, 6, q => q.Area(-8, -20, 16, 80, bow.Light(.25f)));
        p.Box(-40, -22, 80, 22, 8, paper.Light(.15f), 5, q => q.Area(-8, -40, 16, 80, bow.Light(.25f)));
        p.Both(q => q.Form("0,-22 9,-42 25,-42 23,-26", bow, 4));
    }

    /// <summary>
    /// size is the reach of the points, and .3 of it is the waist between them: 13 gives 3.9.
    /// </summary>
    static void Glint(Pen p, float x, float y, float size) => p.Form(Shape.Star(x, y, size, .3f, 4), White, 0, null, 2.6f);
}
