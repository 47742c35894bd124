/*
 * Joins the two batches of emblems into one ordered table and offers it as a numbered picture
 * family, by skill name, or as a name for a picture number. The order of the entries is the only
 * link between number and skill, since the family receives the drawings without their keys. Name
 * drops the six characters of "skill/", parses the rest and subtracts one, so "skill/07" reads
 * all[6] and gives "feather". A number outside the table or text that is not a number makes it
 * throw. The drawings share Bottle and Heart, and paint from back to front.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The emblems of the massage skills, by the skill's place in its table: "skill/01" is the first one a resort learns.</summary>
static partial class Skills
{
    /// <summary>
    /// Early comes first and fills numbers 1 to 26; Late follows from 27. New skills belong at the
    /// end of Late if existing numbers are to stay the same. The spread copies the entries once, so
    /// lookups do not rebuild the dictionaries.
    /// </summary>
    static readonly KeyValuePair<string, Action<Pen>>[] all = [.. Early, .. Late];

    /// <summary>
    /// Must stay below all: static fields are set in the order they are written, and above it this
    /// would read a null array.
    /// </summary>
    public static readonly Family Family = Icons.Numbered("skill", [.. all.Select(skill => skill.Value)]);

    /// <summary>
    /// Searches the table by its exact, case-sensitive key and throws if no skill has that name.
    /// Were a key to stand in both Early and Late, the one from Early would be found.
    /// </summary>
    public static Action<Pen> Emblem(string name) => all.First(skill => skill.Key == name).Value;

    /// <summary>What "skill/01" is called here.</summary>
    public static string Name(string picture) => all[int.Parse(picture["skill/".Length..]) - 1].Key;

    /// <summary>
    /// Builds a new dictionary on every read, which happens once, for the table above. A key
    /// repeated within it would replace the earlier drawing without an error and shift the numbers
    /// that follow.
    /// </summary>
    static Dictionary<string, Action<Pen>> Early =>
        new()
        {
            ["hot stones"] = p =>
            {
                // The stones are stacked from the bottom up, so that each overlaps the one beneath
                // it.
                p.Oval(0, 30, 38, 14, Hex("#7C7C96"), 5);
                p.Oval(-2, 8, 29, 13, Hex("#9C9AB2"), 5);
                p.Oval(2, -11, 20, 11, Hex("#BDB9CC"), 4);
                foreach (var x in new[] { -13f, 2, 17 })
                    p.Line(Persimmon, 5, x, -27, x - 5, -34, x + 3, -40, x - 1, -47);
            },
            ["oil of happiness"] = p =>
            {
                Bottle(p, Hex("#F7C95C"), Teak);
                // The heart is shrunk to .38 and set at y 18, so its tip comes to about y 32,
                // inside the liquid.
                p.Put(0, 18, .38f, q => q.Flat(Heart, Hex("#F0647C")));
            },
            ["kneading paws"] = p =>
            {
                foreach (var (x, turn, fur) in new[] { (-20f, -12f, Hex("#F7A15B")), (20f, 12f, Hex("#B9AFC8")) })
                    p.Put(x, 2, 1, turn, q =>
                    {
                        // Forearm, palm and three toes are merged so that the paw has a single
                        // outline. Pads and cuff are then drawn with the same tilted pen and turn
                        // along with it.
                        q.Form(
                            Shape.Union(
                                Shape.Round(-13, -2, 26, 44, 8),
                                Shape.Oval(0, -8, 23, 21),
                                Shape.Oval(-14, -24, 9, 11),
                                Shape.Oval(0, -30, 9, 12),
                                Shape.Oval(14, -24, 9, 11)
                            ),
                            fur,
                            6
                        );
                        q.Paw(0, -11, 1.1f, Rose);
                        q.Area(-13, 27, 26, 7, Cream);
                    });
            },
            ["warm towels"] = p =>
            {
                // The top towel comes last so that it rests on the two below. The curl is written
                // around the origin and moved to each towel with At, in a darker shade of that
                // towel's colour.
                foreach (var (x, y, color) in new[] { (-21f, 22f, Mist), (21f, 22f, Cream), (0f, -8f, Blush) })
                {
                    p.Oval(x, y, 20, 19, color, 6);
                    p.Edge("M-9,4 C-10,-12 11,-12 10,2 C9,10 -2,10 -3,3".Path().At(x, y), color.Dark(.45f), 3.4f);
                }
                p.Line(Persimmon, 5, -8, -33, -12, -39, -6, -46);
                p.Line(Persimmon, 5, 9, -33, 5, -39, 11, -46);
            },
            ["pink salt"] = p =>
            {
                // The crystals end at y 4 and the bowl starts at y 2, so painting the bowl second
                // hides their flat base. The facets reuse corners of the outline, such as -20,-24
                // and 6,-38, and must move with them.
                p.Form("M-32,4 L-20,-24 L-4,-12 L6,-38 L22,-14 L33,4 Z".Soft(4), Hex("#F9B4BE"), 6, q =>
                {
                    q.Flat("M-20,-24 L-12,4 L-32,4 Z", Hex("#FDDCDD"));
                    q.Flat("M6,-38 L8,4 L22,-14 Z", Hex("#EE8FA0"));
                });
                p.Form("M-42,2 L42,2 C40,28 26,40 0,40 C-26,40 -40,28 -42,2 Z".Soft(5), Teak, 7);
            },
            ["long brush"] = p => p.Put(0, 0, 1, 40, q =>
                {
                    // Bristles are 10 apart at the root and 10.8 at the tip, so they fan out: the
                    // first runs from x -25 to -27, the last from 25 to 27. The wooden head
                    // painted next covers the roots.
                    for (int i = 0; i < 6; i++)
                        q.Cord(Flax, 4, -25 + i * 10, -6, -27 + i * 10.8f, 15);
                    q.Box(-33, -20, 66, 20, 10, Teak, 5);
                    q.Box(-7, -48, 14, 32, 6, Teak, 3);
                }),
            ["feather"] = p => p.Put(0, 0, 1, 35, q =>
                {
                    // The quill below the feather is a separate stroke that ends under the vane;
                    // the line in the callback carries it on up to y -36.
                    q.Cord(Cream, 3, 0, 46, 0, 10);
                    q.Form("M0,34 C-20,22 -24,-16 -2,-46 L4,-34 L10,-40 C24,-14 18,6 12,10 L18,14 C14,24 8,30 0,34 Z".Soft(3), Hex("#7FC4D6"), 6, r =>
                        r.Line(Cream, 3.4f, 0, 36, 2, 0, -1, -36)
                    );
                }),
            ["bamboo sticks"] = p =>
            {
                // The stick leaning left is painted first and the other crosses over it. The
                // joints are 24 wide on a stick of 18, so they reach both edges.
                foreach (int turn in new[] { -38, 38 })
                    p.Put(0, 0, 1, turn, q => q.Box(-9, -46, 18, 92, 7, turn < 0 ? Hex("#9DB35C") : Hex("#B7C86E"), 5, r =>
                        {
                            foreach (int y in new[] { -20, 8, 30 })
                                r.Area(-12, y, 24, 4, Moss);
                        }));
            },
            ["lavender"] = p =>
            {
                // The upright sprig is last in the list so that it lies in front. All three turn
                // about (0,44), and the ribbon painted at the end covers the stems a little above
                // that point.
                foreach (int turn in new[] { -22, 22, 0 })
                    p.Put(0, 44, 1, turn, q =>
                    {
                        q.Cord(Leaf, 3, 0, 0, 0, -40);
                        // Blossoms climb the stem 11 at a time while their radius drops from 10 to
                        // 5.2, which gives the sprig its taper.
                        for (int i = 0; i < 4; i++)
                            q.Oval(0, -40 - i * 11, 10 - i * 1.6f, 8, turn == 0 ? Hex("#B48BDC") : Hex("#9A76C8"), 3, null, 3.6f);
                    });
                p.Box(-13, 22, 26, 11, 5, Butter, 3);
            },
            ["aloe"] = p =>
            {
                // At turns only the leaf, so the dot in the callback works out its own place: 36
                // from the base at (0,34), along the leaf. Dividing by 57.3 turns degrees into
                // radians. For turn 62 that gives about (32,17), for turn 0 it gives (0,-2).
                foreach (var (turn, size) in new[] { (-62f, .86f), (62f, .86f), (-31f, 1f), (31f, 1f), (0f, 1.12f) })
                    p.Form(
                        "M0,0 C-17,-20 -14,-52 0,-72 C14,-52 17,-20 0,0 Z".Path().At(0, 34, size, turn),
                        Math.Abs(turn) > 40 ? Hex("#5FA882") : Hex("#7CC49A"),
                        6,
                        q => q.Dot(MathF.Sin(turn / 57.3f) * 36, 34 - MathF.Cos(turn / 57.3f) * 36, 3, Cream)
                    );
                p.Form("-12,26 0,20 12,26 12,40 -12,40", Hex("#CFF0DC"), 2, null, 4);
            },
            ["honey"] = p =>
            {
                // Painted in the order dipper, pot, dripping honey: the pot hides part of the
                // dipper's head, and the drips hang over the pot's top edge.
                p.Put(16, -28, 1, 28, q =>
                {
                    q.Cord(Teak, 5, 0, -18, 0, 10);
                    q.Oval(0, 12, 12, 13, Teak, 3, r =>
                    {
                        r.Area(-20, 6, 40, 3, Walnut);
                        r.Area(-20, 13, 40, 3, Walnut);
                    });
                });
                p.Form("-28,-10 28,-10 36,14 26,40 -26,40 -36,14", Hex("#F2A93B"), 8);
                p.Form(Hem.Drip.Cloth(-32, -18, 64, 16, 11, 5).Soft(3), Butter, 4);
            },
            ["pearl shell"] = p =>
            {
                p.Form("M-40,2 C-36,-38 36,-38 40,2 Z".Soft(5), Hex("#9AD0D4"), 6, q =>
                {
                    // The ridges fan out from the hinge: x is scaled by .4 at the bottom, so the
                    // outer ones run from 9.6 to 24 on their side.
                    foreach (int x in new[] { -24, 0, 24 })
                        q.Line(Hex("#6CB0B8"), 4, x * .4f, 4, x, -32);
                });
                // The lower shell covers the foot of the upper one, and the pearl comes after both
                // so that it lies in the opening.
                p.Form("M-42,6 L42,6 C34,38 -34,38 -42,6 Z".Soft(6), Hex("#BDE6E2"), 6);
                p.Oval(0, 4, 12, 12, Hex("#FFF6FA"), 4, null, 4);
                p.Shine(-3, 0, .4f);
            },
            ["herb pouch"] = p =>
            {
                p.Form("-10,-18 10,-18 34,12 24,38 0,42 -24,38 -34,12", Linen, 8, q =>
                {
                    // The turn is taken from x, so every leaf gets an angle of its own: -14 gives
                    // -42 degrees, 22 gives 66.
                    foreach (var (x, y) in new[] { (-14f, 14f), (10f, 8f), (2f, 28f), (22f, 24f) })
                        q.Flat("M0,7 C-7,2 -6,-6 0,-9 C6,-6 7,2 0,7 Z".Path().At(x, y, 1, x * 3), Leaf);
                });
                p.Form("M-8,-20 L-20,-42 L-4,-36 L4,-46 L10,-36 L22,-40 L8,-20 Z".Soft(5), Linen, 4);
                p.Box(-14, -24, 28, 10, 5, Persimmon, 3);
            },
            ["singing bowl"] = p =>
            {
                // The mallet is painted first so that the bowl hides its lower end. The dark
                // opening comes last, over the bowl's straight top edge.
                p.Put(22, -22, 1, 34, q => q.Box(-6, -24, 12, 44, 6, Persimmon, 4));
                p.Form("M-42,-6 L42,-6 C40,26 24,38 0,38 C-24,38 -40,26 -42,-6 Z".Soft(5), Honey, 8, q => q.Area(-50, 8, 100, 5, Hex("#D98A34")));
                p.Oval(0, -6, 42, 10, Hex("#B56F35"), 3);
            },
            ["cucumber"] = p =>
            {
                foreach (var (x, y) in new[] { (-17f, 14f), (17f, -8f) })
                {
                    p.Oval(x, y, 27, 27, Hex("#5F9F55"), 4);
                    p.Flat(Shape.Oval(x, y, 21, 21), Hex("#DDF0B8"));
                    // A seed is placed 11 above the origin, then turned, then moved to the slice.
                    // That order makes the six of them ring the centre at steps of 60 degrees.
                    for (int i = 0; i < 6; i++)
                        p.Flat(Shape.Oval(0, -11, 2.6f, 4.4f).At(x, y, 1, i * 60), Hex("#A5C97C"));
                }
            },
            ["bath milk"] = p =>
            {
                p.Form("M-14,-40 L14,-40 L14,-22 C26,-14 28,-4 28,6 L28,42 L-28,42 L-28,6 C-28,-4 -26,-14 -14,-22 Z".Soft(6), Hex("#F4FBFF"), 7, q =>
                    q.Area(-40, 8, 80, 20, Sky)
                );
                p.Box(-18, -46, 36, 13, 5, Hex("#5FA8D6"), 3);
                // The paw sits on the blue band of the label, which runs from y 8 to 28.
                p.Paw(0, 17, .62f, Cream);
            },
            ["rose petals"] = p =>
            {
                p.Form("M6,20 C14,28 28,28 38,20 C32,36 16,40 2,32 Z".Soft(3), Leaf, 3);
                p.Oval(0, -2, 35, 34, Hex("#E0526A"), 8, q =>
                {
                    q.Edge("M-6,-2 C-10,-16 12,-16 11,0 C10,14 -16,14 -17,-3 C-18,-24 20,-26 22,0 C23,24 -14,28 -26,12", Hex("#A83A58"), 4);
                });
            },
            ["orange"] = p =>
            {
                p.Form("M-42,-16 L42,-16 C42,42 -42,42 -42,-16 Z".Soft(5), Hex("#F59A3E"), 5);
                p.Flat("M-34,-10 L34,-10 C33,33 -33,33 -34,-10 Z", Hex("#FFE9BC"));
                // A segment hangs downward from its point when unturned, so turns from -66 to 66
                // spread the five of them below (0,-10), the middle of the cut edge.
                foreach (int turn in new[] { -66, -33, 0, 33, 66 })
                    p.Flat("M0,2 L-7,26 C-4,30 4,30 7,26 Z".Path().At(0, -10, 1, turn), Hex("#FFB457"));
            },
            ["sea mud"] = p =>
            {
                // The mud goes in first, and the bowl with its top edge at y -2 hides the
                // underside.
                p.Form("-30,-2 -14,-22 0,-14 10,-30 24,-14 32,0 0,6", Hex("#9C7D6E"), 6);
                p.Form("M-42,-2 L42,-2 C40,30 20,40 0,40 C-20,40 -40,30 -42,-2 Z".Soft(5), Lagoon, 7, q =>
                    q.Line(Mist, 4, -40, 14, -20, 8, 0, 14, 20, 8, 40, 14)
                );
            },
            ["ice cubes"] = p =>
            {
                foreach (var (x, y, size, turn) in new[] { (-16f, 14f, 1f, -8f), (18f, -12f, .9f, 14f) })
                    p.Put(x, y, size, turn, q =>
                    {
                        q.Box(-25, -25, 50, 50, 11, Hex("#BFE8FA"), 8);
                        q.Line(White, 5, -13, 2, -13, -13, 2, -13);
                    });
            },
            ["seaweed"] = p =>
            {
                // The last bend is worked out from the tip as top * .5 - 6, so it stays below the
                // tip for all three: -44 bends at -28, -16 at -14. The sand painted last covers
                // the feet at y 40.
                foreach (var (x, top, color) in new[] { (-20f, -22f, Moss), (20f, -16f, Moss), (0f, -44f, Leaf) })
                    p.Cord(color, 10, x, 40, x - 9, 22, x + 7, 2, x - 7, top * .5f - 6, x + 3, top);
                p.Oval(0, 40, 36, 8, Hex("#E8CFA0"), 3);
            },
            ["candle"] = p =>
            {
                p.Form("M2,-46 C14,-32 14,-18 0,-14 C-14,-18 -10,-32 2,-46 Z", Honey, 4, q => q.Flat(Shape.Oval(1, -22, 4, 7), Cream), 4);
                // The wax is wider than the candle and starts above it, -30 to 30 against -23 to
                // 23, so it reaches both sides of the top.
                p.Box(-23, -10, 46, 50, 9, Hex("#F7C9CF"), 7, q => q.Flat(Hem.Drip.Cloth(-30, -16, 60, 16, 9, 5), Cream));
            },
            ["little fish"] = p =>
            {
                foreach (var (x, y, turn, color) in new[] { (-14f, -22f, 14f, Persimmon), (16f, 4f, -10f, Hex("#5FA8D6")), (-16f, 28f, 8f, Honey) })
                    p.Put(x, y, .58f, turn, q => Icons.Fish(q with { Width = 7 }, color));
            },
            ["wooden roller"] = p => p.Put(0, 0, 1, -32, q =>
                {
                    q.Both(r => r.Box(24, -6, 22, 12, 6, Walnut, 3));
                    // The discs are 24 wide but 18 apart, so each one overlaps its left neighbour
                    // by 6. The handles are painted before them and disappear under the outer two.
                    for (int i = -1; i < 2; i++)
                        q.Oval(i * 18, 0, 12, 21, i == 0 ? Hex("#E0B070") : Teak, 5);
                }),
            ["jade roller"] = p => p.Put(0, 0, 1, 38, q =>
                {
                    // The wire fork comes first because its ends at y -30 must vanish under the
                    // large roller, which spans -44 to -20.
                    q.Cord("M-16,-30 L-16,-12 L0,0 L16,-12 L16,-30", Honey, 4);
                    q.Box(-5, 0, 10, 32, 4, Honey, 2);
                    q.Box(-20, -44, 40, 24, 12, Hex("#7CC49A"), 6);
                    q.Box(-10, 28, 20, 16, 8, Hex("#7CC49A"), 4);
                }),
            ["glass cups"] = p =>
            {
                // The smaller cup is painted first and the larger one overlaps it, which makes it
                // look further away.
                foreach (var (x, y, size) in new[] { (18f, -8f, .84f), (-14f, 8f, 1.1f) })
                    p.Put(x, y, size, q =>
                    {
                        q.Form("M-16,18 C-32,-6 -22,-30 0,-30 C22,-30 32,-6 16,18 Z", Hex("#CDEBF0"), 7);
                        q.Box(-21, 16, 42, 11, 5, Hex("#A4D3DC"), 3);
                        q.Line(White, 5, -15, -2, -14, -12, -8, -19);
                    });
            },
        };

    /// <summary>
    /// The same path as HeartShape in Icons, which is private there; change both to keep the hearts
    /// alike.
    /// </summary>
    const string Heart = "M0,38 C-34,16 -44,-2 -40,-18 C-35,-36 -12,-36 0,-16 C12,-36 35,-36 40,-18 C44,-2 34,16 0,38 Z";

    /// <summary>
    /// Shared by "oil of happiness" and "moon water", which both put their mark on the liquid
    /// around y 18. The filling is a plain rectangle, wider and deeper than the glass, drawn
    /// through the bottle's callback; only its top edge at y -2 matters, as the level of the
    /// liquid. The cork is painted first so that the neck overlaps its lower end by 3.
    /// </summary>
    static void Bottle(Pen p, SKColor filling, SKColor cork)
    {
        p.Box(-10, -47, 20, 18, 5, cork, 3);
        p.Form(
            "M-10,-32 L10,-32 L11,-18 C28,-10 33,6 33,18 C33,36 24,42 0,42 C-24,42 -33,36 -33,18 C-33,6 -28,-10 -11,-18 Z".Soft(3),
            Hex("#EAF5F3"),
            7,
            q => q.Area(-40, -2, 80, 60, filling)
        );
        p.Line(White.A(.8f), 5, -22, 20, -20, 6, -13, -4);
    }
}
