/*
 * Draws the later massage emblems, keyed by the name of the skill. They are joined behind the 26
 * entries of Early in the table named all, so position here decides the number: "warm sand" is 27,
 * and an entry put in or moved shifts the numbers of those after it. Most drawings work by
 * overlap, with hidden ends painted first and covering parts last. Put moves the pen for
 * everything in its callback, whereas At moves only the shape it is called on, so a callback on
 * such a shape still works in the outer coordinates.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

static partial class Skills
{
    static Dictionary<string, Action<Pen>> Late =>
        new()
        {
            ["warm sand"] = p =>
            {
                // The handle is the same curve stroked twice: 14 wide in the line colour, then 5
                // wide in honey, which leaves a dark rim of 4.5 on either side.
                p.Edge("M-26,-6 C-26,-44 26,-44 26,-6", Pal.Line(Honey), 14);
                p.Edge("M-26,-6 C-26,-44 26,-44 26,-6", Honey, 5);
                // The heap of sand goes in before the bucket, whose top edge at y -6 then hides
                // the bottom of the heap.
                p.Form("-27,-6 -10,-20 8,-18 27,-6 0,4", Hex("#F2D79C"), 4);
                p.Form("M-35,-6 L35,-6 L26,42 L-26,42 Z".Soft(6), Hex("#5FB7D8"), 7);
                p.Form(Shape.SoftStar(0, 18, 13), Honey, 2, null, 3.6f);
            },
            ["coconut oil"] = p =>
            {
                p.Oval(0, 6, 40, 34, Walnut, 7);
                p.Oval(0, -8, 32, 18, Cream, 3, null, 4);
                p.Flat(Shape.Oval(0, -5, 22, 10), Hex("#F6D87A"));
                p.Form("M12,-14 C10,-34 24,-46 40,-44 C44,-26 32,-12 14,-12 Z", Leaf, 5);
            },
            ["mint"] = p =>
            {
                // The side leaves come first and the upright one last, so the larger, lighter leaf
                // lies on top. The leaf's base is at its own origin, so all three fan out from the
                // same point, (0,12).
                foreach (var (turn, size) in new[] { (-70f, .9f), (70f, .9f), (0f, 1.1f) })
                    p.Form(
                        "M0,0 L-12,-10 L-10,-16 L-18,-24 L-12,-32 L-14,-42 L0,-54 L14,-42 L12,-32 L18,-24 L10,-16 L12,-10 Z"
                            .Soft(5)
                            .At(0, 12, size, turn),
                        turn == 0 ? Hex("#8FDDB0") : Hex("#5FBF8F"),
                        6
                    );
                p.Cord(Hex("#5FBF8F"), 4, 0, 14, 0, 44);
            },
            ["wool ball"] = p =>
            {
                // The loose thread is painted before the ball so that the ball overlaps its near
                // end.
                p.Cord(Hex("#5FA8D6"), 6, 14, 34, 30, 42, 46, 34);
                p.Oval(-2, -2, 38, 38, Hex("#5FA8D6"), 9, q =>
                {
                    // The strands start 14 apart on the left, pass the middle 15 apart and end 16
                    // apart on the right, so they spread slightly. Their ends at x -44 and 44 lie
                    // beyond the ball, which spans -40 to 36.
                    for (int i = 0; i < 4; i++)
                        q.Line(Hex("#BFE4F5"), 5, -44, -22 + i * 14, 0, -12 + i * 15, 44, -28 + i * 16);
                });
            },
            ["charcoal"] = p =>
            {
                // At has moved the lump but not the pen in the callback, so the glow has to add x
                // and y itself. The top lump comes last to rest on the other two.
                foreach (var (x, y, turn) in new[] { (-18f, 20f, -10f), (20f, 20f, 16f), (0f, -8f, 4f) })
                    p.Form("M-20,-14 L-4,-20 L18,-14 L22,6 L8,17 L-16,15 L-23,0 Z".Soft(4).At(x, y, 1, turn), Hex("#5C5468"), 6, q =>
                        q.Flat(Shape.Oval(x, y + 4, 8, 4), Persimmon)
                    );
                p.Line(Persimmon, 5, 0, -32, -4, -38, 2, -46);
            },
            ["cocoa butter"] = p => p.Put(0, 0, 1, -14, q =>
                {
                    q.Box(-30, -42, 60, 60, 7, Hex("#8A5443"), 5, r =>
                    {
                        // Lays out three rows of three: i % 3 is the column and the whole-number
                        // division i / 3 the row, so i = 5 lands at x 10, y -20. The wrapper
                        // painted afterwards covers most of the bottom row.
                        for (int i = 0; i < 9; i++)
                            r.Box(-26 + i % 3 * 18, -38 + i / 3 * 18, 16, 16, 4, Hex("#A56A50"), 3, null, 0);
                    });
                    q.Form("M-34,-4 L-20,6 L-8,-4 L6,6 L20,-4 L34,6 L34,44 L-34,44 Z".Soft(4), Hex("#F0647C"), 6, r =>
                        r.Area(-50, 20, 100, 8, Butter)
                    );
                }),
            ["sunbath"] = p =>
            {
                // Eight rays, 45 degrees apart, turn about the centre; they start at 37, outside
                // the disc's radius of 27.
                for (int i = 0; i < 8; i++)
                    p.Put(0, 0, 1, i * 45, q => q.Cord(Persimmon, 7, 0, -37, 0, -43));
                p.Oval(0, 0, 27, 27, Hex("#FFD257"), 7);
                p.Line(Plum, 4, -14, -2, -9, 2, -4, -2);
                p.Line(Plum, 4, 14, -2, 9, 2, 4, -2);
                p.Line(Plum, 4, -5, 9, 0, 12, 5, 9);
            },
            ["moon water"] = p =>
            {
                Bottle(p, Hex("#7F78C8"), Hex("#C9C2E8"));
                // Cutting the second, offset oval out of the first leaves a crescent. At half size
                // around y 18 it sits within the liquid, whose surface Bottle puts at y -2.
                p.Put(0, 18, .5f, q => q.Flat(Shape.Cut(Shape.Oval(-2, 0, 26, 26), Shape.Oval(10, -7, 20, 20)), Butter));
            },
            ["steam"] = p =>
            {
                // The wisps share one wavering line, shifted by x, and the pale middle one is
                // painted last.
                foreach (var (x, color) in new[] { (-24f, Hex("#BFE3EA")), (24f, Hex("#BFE3EA")), (0f, Hex("#E6F5F6")) })
                    p.Cord(color, 11, x, 38, x - 9, 20, x + 8, 2, x - 7, -16, x + 4, -36);
            },
            ["bubbles"] = p =>
            {
                foreach (
                    var (x, y, r, color) in new[]
                    {
                        (-12f, 12f, 29f, Hex("#BFE8F2")),
                        (24f, -16f, 20f, Hex("#F6D3E6")),
                        (-20f, -32f, 11f, Hex("#D9F2D9")),
                        (28f, 26f, 9f, Hex("#D9F2D9")),
                    }
                )
                {
                    // Shading and shine follow the radius so that small bubbles keep the look of
                    // large ones: r 29 gives a shine of about .97, r 9 one of .3.
                    p.Oval(x, y, r, r, color, r * .2f, null, 4);
                    p.Shine(x - r * .36f, y - r * .4f, r / 30);
                }
            },
            ["cream jar"] = p =>
            {
                p.Form("-24,-16 -12,-34 4,-46 8,-30 24,-16 0,-8", Cream, 4);
                // Jar and lid come after the dollop of cream and hide its lower edge.
                p.Box(-38, -10, 76, 50, 14, Hex("#A98BC4"), 7);
                p.Box(-42, -18, 84, 14, 6, Hex("#D9C9EC"), 3);
                p.Put(0, 18, .34f, q => q.Flat(Shape.SoftStar(0, 0, 44), Butter));
            },
            ["ginger"] = p =>
                p.Form(
                    Shape.Union(
                        Shape.Ribbon(-34, 14, 13, 0, 4, 16, 34, 8, 11),
                        Shape.Ribbon(-8, 6, 11, -14, -26, 10),
                        Shape.Ribbon(18, 6, 10, 26, -22, 9),
                        Shape.Ribbon(6, 8, 10, 10, 34, 9)
                    ),
                    Hex("#E6BE82"),
                    7,
                    q =>
                    {
                        foreach (var (x, y) in new[] { (-22f, 8f), (-12f, -14f), (22f, -8f), (6f, 22f) })
                            q.Line(Hex("#B98A54"), 3, x - 8, y, x, y + 3, x + 8, y);
                    }
                ),
            ["lotus"] = p =>
            {
                p.Oval(0, 34, 42, 9, Moss, 3);
                // Petals go from the outside in, so the centre one overlaps the rest. Only the
                // pair at 66 degrees passes the test for 50 and is drawn at .84; the others get
                // 1.1.
                foreach (
                    var (turn, color) in new[]
                    {
                        (-66f, Hex("#EE8FAE")),
                        (66f, Hex("#EE8FAE")),
                        (-34f, Hex("#F7AFC6")),
                        (34f, Hex("#F7AFC6")),
                        (0f, Hex("#FFD6E2")),
                    }
                )
                    p.Form("M0,0 C-18,-14 -13,-42 0,-58 C13,-42 18,-14 0,0 Z".Path().At(0, 30, Math.Abs(turn) > 50 ? .84f : 1.1f, turn), color, 5);
            },
            ["drumming"] = p =>
            {
                // The sticks are painted before the drum, which hides their lower ends; the skin
                // comes last and covers the top edge of the box.
                foreach (int turn in new[] { -34, 34 })
                    p.Put(0, -8, 1, turn, q =>
                    {
                        q.Cord(Teak, 4, 0, 6, 0, -26);
                        q.Oval(0, -32, 8, 8, Cream, 3);
                    });
                p.Box(-36, -2, 72, 40, 8, red, 6, q => q.Edge("M-36,36 L-18,2 L0,36 L18,2 L36,36", Butter, 4));
                p.Oval(0, -2, 36, 11, Linen, 3);
            },
            ["acupuncture"] = p =>
            {
                foreach (var (x, y, color) in new[] { (-22f, -26f, red), (20f, -30f, Honey), (0f, -40f, Lagoon) })
                {
                    // The needle starts at half its x, so one with its head at -22 enters at -11
                    // and the needles lean outward. Their points at y 6 vanish under the body
                    // painted afterwards.
                    p.Cord(Hex("#DDE4EE"), 2, x * .5f, 6, x, y);
                    p.Oval(x, y, 7, 7, color, 2, null, 4);
                }
                p.Form("M-40,36 C-44,4 -22,-8 0,-8 C22,-8 44,4 40,36 Z".Soft(8), Hex("#8FBF6A"), 8, q =>
                {
                    q.Line(Moss, 3.4f, 0, -10, 0, 40);
                    q.Line(Moss, 3.4f, -14, -6, -24, 40);
                    q.Line(Moss, 3.4f, 14, -6, 24, 40);
                });
            },
            ["static comb"] = p =>
            {
                p.Put(-6, 8, 1, -22, q =>
                {
                    // Teeth stand at x -30 to 30 in steps of 10. They start at y -2, above the
                    // spine's lower edge at 2, so the spine painted next covers their roots.
                    for (int i = 0; i < 7; i++)
                        q.Cord(Hex("#8E6BB0"), 3, -30 + i * 10, -2, -30 + i * 10, 22);
                    q.Box(-38, -16, 76, 18, 9, Hex("#8E6BB0"), 4);
                });
                p.Form("M26,-46 L8,-22 L20,-20 L14,0 L38,-26 L26,-28 L34,-46 Z".Soft(3), Butter, 3, null, 4);
            },
            ["hammock"] = p =>
            {
                // Only the right post is written out; Both supplies its mirror image on the left.
                // The cloth hangs from 38 on either side and so overlaps the posts.
                p.Both(q => q.Cord(Teak, 7, 36, -38, 36, 42));
                p.Form("M-38,-22 C-26,12 26,12 38,-22 C32,40 -32,40 -38,-22 Z".Soft(3), Persimmon, 6, q =>
                {
                    q.Area(-16, -40, 9, 90, Cream);
                    q.Area(8, -40, 9, 90, Cream);
                });
            },
            ["first snow"] = p =>
            {
                p.Form(
                    Shape.Union(
                        Shape.Oval(0, 18, 28, 25),
                        Shape.Oval(0, -16, 21, 19),
                        "M-20,-18 L-19,-42 L-4,-31 Z".Soft(4),
                        "M20,-18 L19,-42 L4,-31 Z".Soft(4)
                    ),
                    Hex("#F4FAFF"),
                    7
                );
                // One eye is given and Both mirrors it to the other side.
                p.Both(q => q.Dot(7, -18, 3, Plum));
                p.Form("M0,-13 L16,-9 L0,-6 Z".Soft(2), Persimmon, 1, null, 3);
                p.Cord(red, 7, -18, 0, 0, 5, 18, 0);
            },
            ["wishing star"] = p =>
            {
                // The tails run parallel, 14 apart, and start under the star, which is painted
                // last to hide where they begin.
                foreach (var (y, color) in new[] { (-6f, Sky), (8f, Butter), (22f, Rose) })
                    p.Cord(color, 6, 4, y - 6, -20, y + 8, -42, y + 16);
                p.Form(Shape.SoftStar(14, -8, 32), Honey, 7);
            },
            ["cherry blossom"] = p =>
            {
                p.Cord(Walnut, 6, -44, 34, -10, 18, 30, 24);
                // Widths are chosen against the scale so that the lines of the two blossoms stay
                // close: 3.7 at 1.35 comes to about 5, and 8 at .5 comes to 4.
                p.Put(0, -8, 1.35f, q => Emblems.Draw(q with { Width = 3.7f }, "blossom"));
                p.Put(30, 24, .5f, q => Emblems.Draw(q with { Width = 8 }, "blossom"));
            },
            ["mustard bath"] = p =>
            {
                // Painted from back to front: feet, foam, tub, then the rim, which covers the
                // joint between foam and tub.
                p.Both(q => q.Box(22, 30, 12, 12, 4, Honey, 2));
                p.Form("-34,2 -30,-12 -14,-16 -2,-26 14,-18 30,-12 34,2", White, 4);
                p.Form("M-44,-4 L44,-4 C42,26 30,36 0,36 C-30,36 -42,26 -44,-4 Z".Soft(6), Hex("#F6CF5A"), 7);
                p.Box(-46, -8, 92, 11, 5, Cream, 2);
            },
            ["pumpkin mask"] = p => p.Put(0, 5, 1.5f, q => Emblems.Draw(q with { Width = 3.3f }, "pumpkin")),
            ["palm leaf"] = p => p.Put(0, 4, 1, 24, q =>
                {
                    q.Cord(Teak, 5, 0, 4, 0, 42);
                    q.Form(
                        "M0,8 L-40,4 L-30,-8 L-42,-16 L-26,-22 L-28,-36 L-12,-32 L0,-50 L12,-32 L28,-36 L26,-22 L42,-16 L30,-8 L40,4 Z".Soft(4),
                        Hex("#6DBF7A"),
                        6,
                        r =>
                        {
                            // Veins leave one point, (0,6), and end lower the further out they go:
                            // x 0 ends at y -38, x 34 at about (37,-11).
                            foreach (int x in new[] { -34, -20, 0, 20, 34 })
                                r.Line(Moss, 3, 0, 6, x * 1.1f, -38 + Math.Abs(x) * .8f);
                        }
                    );
                }),
            ["rainbow stone"] = p => p.Form("M-30,28 L-42,-2 L-18,-36 L20,-36 L42,-4 L28,32 Z".Soft(8), Hex("#F7B3CC"), 8, q =>
                {
                    // Each slanted band is far wider than what is seen of it, because the next one
                    // starts 18 to the right and paints over the rest. The order from left to
                    // right is therefore needed.
                    foreach (var (x, color) in new[] { (-10f, Hex("#FBE08A")), (8f, Hex("#A9E0B4")), (26f, Hex("#9CCBF0")) })
                        q.Flat(Shape.Poly(x, -50, x + 70, -50, x + 50, 50, x - 20, 50), color);
                    q.Line(White.A(.9f), 6, -26, -6, -12, -25);
                }),
            ["golden paw"] = p =>
            {
                p.Oval(0, 0, 42, 42, Hex("#B8476B"), 7);
                p.Ring(0, 0, 34, Butter, 3.4f);
                p.Paw(0, 0, 1.75f, Honey);
            },
            ["sea breeze"] = p =>
            {
                p.Cord("M-42,-14 L12,-14 C34,-14 30,-42 12,-38 C4,-36 4,-28 10,-26", Hex("#8FD3DC"), 8);
                p.Cord("M-34,4 L30,4 C50,4 46,32 28,28 C20,26 22,18 26,17", Hex("#BFE8EA"), 8);
                p.Cord("M-42,22 L-4,22 C12,22 8,44 -6,40", Hex("#8FD3DC"), 8);
            },
        };

    /// <summary>
    /// Icons keeps its own private red, which cannot be reached from here. Building the table does
    /// not read this field; the drawings do when they run.
    /// </summary>
    static readonly SKColor red = Hex("#E5484D");
}
