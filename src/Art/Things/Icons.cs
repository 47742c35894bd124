/*
 * Draws a small picture, chosen by its id, onto a Skia canvas. Draw moves, scales and turns the
 * canvas so that the picture's box lands at the wanted place, then One picks the case and paints
 * it with F, Shine, Paw and calls to Ink and Shape. Family goes the same way for the ids in Money
 * and Hud. Cases may turn the canvas without undoing it, because Draw saves it before and restores
 * it after. An id without a case paints no picture and raises no error.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>All icons live in a 100 x 100 box around the origin; outline 5, so that 48 px still shows 2.4 px of line.</summary>
static class Icons
{
    const float W = 5f;
    /// <summary>
    /// These ids must match the case labels in One letter by letter; a misspelt one would be listed
    /// by Family and come out blank. The cases "heart", "check", "bone" and "paper" are in neither
    /// list and are reached by calling Draw.
    /// </summary>
    public static readonly string[] Money = ["apple", "catnip", "crystal", "shell", "wool", "starfish", "ticket", "honor"];
    public static readonly string[] Hud =
    [
        "facility",
        "staff",
        "quest",
        "menu",
        "promote",
        "boost",
        "inbox",
        "gacha",
        "roulette",
        "map",
        "camera",
        "gear",
        "gift",
        "lock",
        "clock",
        "stones",
    ];

    /// <summary>
    /// Static fields are set in the order they are written, so Money and Hud must stay above this
    /// one, or they would still be null when spread here. Dividing by 1.12 leaves a margin: a 112 x
    /// 112 target gives size 100, with 6 free on each side.
    /// </summary>
    public static readonly Family Family = new("icon", [.. Money, .. Hud], (c, id, w, h) => Draw(c, id, w / 2, h / 2, Math.Min(w, h) / 1.12f));

    /// <summary>
    /// x and y are the middle of the picture and size is the edge of its box, so size 50 halves the
    /// coordinates used in One.
    /// </summary>
    public static void Draw(SKCanvas c, string id, float x, float y, float size, float rot = 0, bool shadow = false)
    {
        c.Save();
        c.Translate(x, y);
        // The shadow is drawn before the canvas is scaled and turned, so its measures are shares
        // of size, and it stays level below a tilted picture.
        if (shadow)
            Ink.Shadow(c, 0, size * .44f, size * .40f, size * .10f, .34f);
        c.Scale(size / 100);
        c.RotateDegrees(rot);
        One(c, id);
        // This also takes back the turns that "ticket" and "promote" make in One.
        c.Restore();
    }

    /// <summary>
    /// F takes d before the outline width w, while Ink.Form wants w first. In a call such as F(c,
    /// path, col, 2, null, 3) the 2 is d and the 3 is the outline. Some decors run past the shape's
    /// edge, as the stripes of "menu" do, so they count on Ink.Form to keep them inside.
    /// </summary>
    static void F(SKCanvas c, SKPath p, SKColor col, float d = 7, Action<SKCanvas>? decor = null, float w = W) =>
        Ink.Form(c, p, col, w, d, decor, null, .5f, .5f);

    /// <summary>
    /// The oval is turned about its own middle, which is why the origin moves there first; the
    /// restore keeps that turn away from the shapes drawn next.
    /// </summary>
    static void Shine(SKCanvas c, float x, float y, float s = 1)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(-38);
        Ink.Flat(c, Shape.Oval(0, 0, 9 * s, 5 * s), Pal.White.A(.8f));
        c.Restore();
    }

    /// <summary>
    /// Offsets and radii are multiplied by s, so the paw grows around x, y. At s = 1 it reaches
    /// about 16 to either side, 15.5 up and 14 down, which tells whether it fits on a seal or a
    /// medal.
    /// </summary>
    public static void Paw(SKCanvas c, float x, float y, float s, SKColor col)
    {
        Ink.Flat(
            c,
            Shape.Blob(x, y - 3 * s, x + 10 * s, y + 6 * s, x + 8 * s, y + 14 * s, x, y + 12 * s, x - 8 * s, y + 14 * s, x - 10 * s, y + 6 * s),
            col
        );
        foreach (var (a, b, r) in new[] { (-12f, -3f, 4.4f), (-4.6f, -10f, 4.8f), (4.6f, -10f, 4.8f), (12f, -3f, 4.4f) })
            Ink.Flat(c, Shape.Oval(x + a * s, y + b * s, r * s * .9f, r * s * 1.15f), col);
    }

    /// <summary>
    /// Expects the canvas as Draw leaves it, with the origin in the middle and 100 units to the
    /// box. Within a case later calls paint over earlier ones, so their order is part of the
    /// picture.
    /// </summary>
    static void One(SKCanvas c, string id)
    {
        switch (id)
        {
            case "apple": // two leaves set like ears: the house apple
                // The stalk gets its edge from a second line: 12 in the line colour below 5 in
                // Walnut shows 3.5 on both sides.
                Ink.Line(c, Pal.Line(Pal.Walnut), 12, 0, -22, 2, -38);
                Ink.Line(c, Pal.Walnut, 5, 0, -22, 2, -38);
                F(c, Shape.Svg("M-2,-24 C-8,-40 -26,-46 -38,-38 C-34,-26 -18,-18 -2,-24 Z"), Pal.Leaf, 4);
                F(c, Shape.Svg("M4,-24 C8,-42 26,-48 38,-40 C34,-26 20,-18 4,-24 Z"), Pal.Leaf.Light(.15f), 4);
                F(
                    c,
                    Shape.Blob(0, -20, 20, -27, 39, -14, 40, 12, 24, 38, 8, 42, 0, 39, -8, 42, -24, 38, -40, 12, -39, -14, -20, -27),
                    Pal.Hex("#EE5B4A"),
                    9
                );
                Shine(c, -22, -6, 1.15f);
                break;
            case "catnip":
                // a is the turn in degrees and s the size; the upright leaf comes last to lie on
                // top. At turns the shape but not the canvas, so the vein's end is worked out by
                // hand, with 57.3 turning degrees into radians: for a = 44 it runs from 7.9, 20 to
                // about 31.5, -24.5.
                foreach (var (a, s) in new[] { (-44f, .92f), (44f, .92f), (0f, 1.12f) })
                    F(
                        c,
                        Shape
                            .Svg(
                                "M0,24 L-9,14 L-7,8 L-17,0 L-13,-7 L-20,-17 L-13,-21 L-13,-31 L-5,-34 L0,-46 L5,-34 L13,-31 L13,-21 L20,-17 L13,-7 L17,0 L7,8 L9,14 Z"
                            )
                            .Soft(7)
                            .At(a * .18f, a == 0 ? -4 : 4, s, a),
                        a == 0 ? Pal.Leaf.Light(.12f) : Pal.Leaf,
                        6,
                        q => Ink.Line(q, Pal.Moss.A(.8f), 3, a * .18f, 20, a * .18f + MathF.Sin(a / 57.3f) * 34, -MathF.Cos(a / 57.3f) * 34)
                    );
                F(c, Shape.Ribbon(0, 18, 6, 0, 42, 5), Pal.Moss, 2);
                F(c, Shape.Round(-13, 19, 26, 11, 5), Pal.Butter, 3);
                foreach (var (x, y) in new[] { (-9f, 6f), (0f, 0f), (9f, 6f) })
                    F(c, Shape.Oval(x, y, 6, 6), Pal.Hex("#B48BDC"), 2, null, 3);
                break;
            case "crystal":
            {
                var g = Shape.Poly(-26, -38, -10, -26, 10, -26, 26, -38, 42, -6, 0, 44, -42, -6).Soft(6);
                F(c, g, Pal.Hex("#7FB6F2"), 0, q =>
                {
                    // The facets meet in shared corners such as -16, -6 and 10, -26. A corner
                    // moved in one must move in its neighbours too, or the base colour shows in
                    // the gap. At top and foot they reach a little beyond the outline, 46 against
                    // 44, so that it is filled to the edge.
                    Ink.Flat(q, Shape.Poly(-42, -6, -16, -6, 0, 46, 0, 46), Pal.Hex("#5B8FE0"));
                    Ink.Flat(q, Shape.Poly(-16, -6, 16, -6, 0, 46), Pal.Hex("#8FC6F8"));
                    Ink.Flat(q, Shape.Poly(16, -6, 44, -6, 0, 46), Pal.Hex("#6A73D6"));
                    Ink.Flat(q, Shape.Poly(-28, -42, -10, -26, -16, -6, -46, -6), Pal.Hex("#A9DBFB"));
                    Ink.Flat(q, Shape.Poly(-10, -26, 10, -26, 16, -6, -16, -6), Pal.Hex("#D8F2FF"));
                    Ink.Flat(q, Shape.Poly(28, -42, 10, -26, 16, -6, 46, -6), Pal.Hex("#8C95EC"));
                });
                Shine(c, -24, -18, .9f);
                F(c, Shape.Star(30, -32, 12, .3f, 4), Pal.White, 0, null, 2.4f);
                break;
            }
            case "shell":
                F(c, Shape.Blob(-13, 30, 0, 26, 13, 30, 17, 42, 0, 45, -17, 42), Pal.Hex("#F08FA0"), 3);
                F(
                    c,
                    Shape.Svg(
                        "M0,36 C-16,34 -42,16 -44,-8 C-44,-20 -36,-26 -28,-24 C-26,-36 -14,-42 -6,-36 C-3,-42 3,-42 6,-36 C14,-42 26,-36 28,-24 C36,-26 44,-20 44,-8 C42,16 16,34 0,36 Z"
                    ),
                    Pal.Hex("#FFD0C8"),
                    8,
                    q =>
                    {
                        // Five ribs fan out from the foot: the lower end has .12 of x and the bend
                        // .7, so x = 34 gives 4.1, 34, then 23.8, 0, then 34, -30.
                        foreach (var x in new[] { -34f, -16, 0, 16, 34 })
                        {
                            using var s = Ink.Stroke(Pal.Hex("#EE8A96"), 5);
                            q.DrawPath(Shape.Curve(x * .12f, 34, x * .7f, 0, x, -30), s);
                        }
                    }
                );
                Shine(c, -26, -10, .8f);
                break;
            case "wool":
                // The loose thread starts at 18, 32, just within the ball's radius of 38, so the
                // ball drawn next hides its end.
                Ink.Line(c, Pal.Line(Pal.Berry), 14, 18, 32, 34, 40, 46, 34);
                Ink.Line(c, Pal.Hex("#D9628A"), 6, 18, 32, 34, 40, 46, 34);
                F(c, Shape.Oval(-2, 0, 38, 38), Pal.Hex("#D9628A"), 9, q =>
                {
                    var d = Pal.Hex("#B8476B");
                    var l = Pal.Hex("#F294B2");
                    for (int i = 0; i < 4; i++)
                        Ink.Line(q, d, 4, -44, -14 + i * 11, -12, -26 + i * 12, 18, -44 + i * 12);
                    for (int i = 0; i < 3; i++)
                        Ink.Line(q, l, 4, -20 + i * 12, 44, 6 + i * 10, 14, 40, 2 + i * 9 - 12);
                });
                Shine(c, -20, -18, .8f);
                break;
            case "starfish":
                F(c, Shape.SoftStar(0, 3, 48, .54f, 5, -90, .42f), Pal.Hex("#FF9A5C"), 8, q =>
                {
                    // The rows of dots use the star's own centre, y 3, and its start angle, -90,
                    // so they run along the arms. For i = 0 and j = 2 the dot sits at 0, -16 with
                    // a radius of 2.8. If the star changes, these must follow.
                    for (int i = 0; i < 5; i++)
                    {
                        float a = (-90 + i * 72) / 57.3f;
                        for (int j = 1; j < 4; j++)
                            Ink.Dot(q, MathF.Cos(a) * j * 9.5f, 3 + MathF.Sin(a) * j * 9.5f, 4.4f - j * .8f, Pal.Hex("#FFE2A8"));
                    }
                    Ink.Dot(q, 0, 3, 4.6f, Pal.Hex("#FFE2A8"));
                });
                break;
            case "ticket":
                // There is no save here: the turn holds until Draw restores the canvas, so
                // whatever this case paints is tilted with it.
                c.RotateDegrees(-14);
                // The two cuts bite notches of radius 9 into the short sides, up to 35 from the
                // middle. The printed frame lies at 31, which even with half its stroke of 3.4
                // stays clear of them.
                F(
                    c,
                    Shape.Cut(Shape.Cut(Shape.Round(-44, -27, 88, 54, 9), Shape.Oval(-44, 0, 9, 9)), Shape.Oval(44, 0, 9, 9)),
                    Pal.Hex("#4B3B63"),
                    6,
                    q =>
                    {
                        using var s = Ink.Stroke(Pal.Honey, 3.4f);
                        q.DrawPath(Shape.Round(-31, -18, 62, 36, 6), s);
                        Paw(q, 0, 0, 1f, Pal.Honey);
                    }
                );
                break;
            case "honor":
                F(c, Shape.Poly(-26, 6, -34, 44, -18, 36, -8, 46, 0, 10), Pal.Lagoon, 4);
                F(c, Shape.Poly(26, 6, 34, 44, 18, 36, 8, 46, 0, 10), Pal.Lagoon.Dark(.12f), 4);
                // The union merges disc and ears into one path, so a single outline runs around
                // them and no seam shows inside.
                F(
                    c,
                    Shape.Union(
                        Shape.Oval(0, -6, 34, 33),
                        Shape.Poly(-32, -12, -32, -46, -8, -32).Soft(7),
                        Shape.Poly(32, -12, 32, -46, 8, -32).Soft(7)
                    ),
                    Pal.Honey,
                    7
                );
                Ink.Flat(c, Shape.Oval(0, -6, 23, 22), Pal.Butter);
                Paw(c, 0, -8, 1.15f, Pal.Hex("#C9782B"));
                break;
            case "facility":
                F(c, Shape.Round(-30, -40, 60, 56, 22), Pal.Lagoon, 7, q =>
                {
                    foreach (var x in new[] { -10f, 10 })
                        Ink.Dot(q, x, -16, 3.4f, Pal.Deep);
                });
                F(c, Shape.Round(-28, 4, 56, 24, 9), Pal.Lagoon.Light(.3f), 5);
                // m mirrors the legs and arms. Half the width is taken off after m is applied, so
                // the arms of 22 lie at -46 to -24 and at 24 to 46.
                foreach (int m in new[] { -1, 1 })
                {
                    F(c, Shape.Round(m * 30 - 5, 30, 10, 14, 4), Pal.Walnut, 2);
                    F(c, Shape.Round(m * 35 - 11, -8, 22, 42, 11), Pal.Lagoon.Light(.08f), 5);
                }
                break;
            case "staff":
                c.Save();
                c.Translate(0, 14);
                c.Scale(.74f);
                // The with expression makes a copy, which leaves the entry in Cast.Staff as it
                // was. The first entry is the face shown, so reordering that table changes this
                // icon.
                CatRig.Head(c, Cast.Staff[0] with { Tool = "" }, new Pose { Joy = true });
                c.Restore();
                break;
            case "quest":
                F(c, Shape.Round(-33, -36, 66, 80, 11), Pal.Teak, 5);
                F(c, Shape.Round(-25, -26, 50, 62, 5), Pal.Cream, 4, null, 3);
                F(c, Shape.Union(Shape.Round(-17, -43, 34, 17, 7), Shape.Oval(0, -42, 8, 8)), Pal.Honey, 4);
                for (int i = 0; i < 3; i++)
                {
                    Ink.Line(c, i < 2 ? Pal.Lagoon : Pal.Oat, 5.5f, -18, -9 + i * 15, -14, -5 + i * 15, -7, -13 + i * 15);
                    Ink.Line(c, Pal.Oat, 5.5f, 1, -9 + i * 15, 17, -9 + i * 15);
                }
                break;
            case "menu": // the three bars are folded towels
                F(c, Shape.Round(-41, 14, 82, 26, 11), Pal.Lagoon, 5, q =>
                {
                    using var f = Ink.Fill(Pal.Cream);
                    q.DrawRect(20, 0, 6, 60, f);
                });
                F(c, Shape.Round(-37, -12, 74, 26, 11), Pal.Cream, 5, q =>
                {
                    using var f = Ink.Fill(Pal.Rose);
                    q.DrawRect(16, -20, 6, 60, f);
                });
                F(c, Shape.Round(-40, -38, 80, 26, 11), Pal.Persimmon, 5, q =>
                {
                    using var f = Ink.Fill(Pal.Cream);
                    q.DrawRect(20, -50, 6, 60, f);
                });
                // -25, 1 and 27 are the middles of the three towels, which are 26 tall and stacked
                // edge to edge from -38 to 40. A towel that moves must take its mark along.
                foreach (var y in new[] { -25f, 1, 27 })
                    Ink.Line(c, Pal.Plum.A(.45f), 3.4f, -28, y + 1, -20, y - 4, -14, y + 1, -22, y + 4);
                break;
            case "promote":
                c.RotateDegrees(-16);
                F(c, Shape.Round(-14, 8, 15, 34, 6), Pal.Honey, 3);
                F(
                    c,
                    Shape.Svg("M-30,-14 L-8,-16 C8,-18 22,-28 30,-40 C36,-44 40,-40 40,-34 L40,30 C40,36 36,40 30,36 C22,24 8,16 -8,14 L-30,12 Z"),
                    Pal.Persimmon,
                    8,
                    q =>
                    {
                        using var f = Ink.Fill(Pal.Cream);
                        q.DrawRect(-16, -60, 11, 120, f);
                    }
                );
                F(c, Shape.Round(-42, -15, 17, 28, 8), Pal.Cream, 4);
                F(c, Shape.Oval(38, -2, 9, 35), Pal.Ember, 0);
                Ink.Flat(c, Shape.Oval(40, -2, 4, 20), Pal.Butter);
                break;
            case "boost":
                F(c, Shape.Oval(0, 2, 41, 41), Pal.Hex("#6F62B5"), 8);
                F(c, Shape.Poly(8, -46, -24, 8, -4, 8, -10, 44, 26, -12, 5, -12, 18, -46).Soft(5), Pal.Butter, 6);
                break;
            case "inbox":
                F(c, Shape.Round(-43, -29, 86, 60, 11), Pal.Cream, 6, q =>
                {
                    Ink.Line(q, Pal.Oat, 4, -44, 32, -10, 4);
                    Ink.Line(q, Pal.Oat, 4, 44, 32, 10, 4);
                });
                F(c, Shape.Svg("M-40,-26 L40,-26 L7,8 C3,12 -3,12 -7,8 Z").Soft(6), Pal.Linen, 4, null, 4);
                // The seal covers the tip of the flap, which ends near y 11, so it must follow the
                // flap.
                F(c, Shape.Oval(0, 8, 14, 14), Pal.Persimmon, 4, null, 4);
                Paw(c, 0, 7, .62f, Pal.Cream);
                break;
            case "gacha":
                F(c, Shape.Ribbon(-4, 42, 9, -2, 16, 7, 6, -8, 6), Pal.Teak, 4, q =>
                {
                    for (int i = 0; i < 4; i++)
                        Ink.Line(q, Pal.Walnut, 3, -20, 32 - i * 12, 20, 28 - i * 12);
                });
                // a is the turn of a frond around 5, -13 and s its size. The lighter colour is
                // picked by comparing a with -112 and -66 exactly, so a new angle in the array
                // needs the same change there.
                foreach (var (a, s) in new[] { (-150f, 1f), (-32f, 1f), (-112f, .92f), (-66f, .9f), (172f, .86f), (8f, .86f) })
                    F(
                        c,
                        Shape.Svg("M0,0 C10,-13 32,-13 42,4 C32,0 26,2 22,6 C16,0 8,4 0,0 Z").At(5, -13, s, a, a is < -90 or > 90 ? 1 : 1),
                        a is -112f or -66f ? Pal.Leaf.Light(.12f) : Pal.Leaf,
                        4
                    );
                F(c, Shape.Oval(-6, -4, 10, 10), Pal.Walnut, 3);
                F(c, Shape.Oval(14, -3, 10, 10), Pal.Walnut.Light(.12f), 3);
                break;
            case "roulette":
                F(c, Shape.Oval(0, 4, 41, 41), Pal.Cream, 0, q =>
                {
                    var cs = new[] { Pal.Persimmon, Pal.Butter, Pal.Lagoon, Pal.Cream, Pal.Rose, Pal.Sky };
                    // The wedges belong to a circle of radius 60 around the disc's centre, 0, 4,
                    // so they reach past its edge of 41. Six times 60 degrees closes the circle,
                    // starting at the top with -90, and cs needs a colour for each.
                    for (int i = 0; i < 6; i++)
                    {
                        using var f = Ink.Fill(cs[i]);
                        q.DrawArc(new SKRect(-60, -56, 60, 64), i * 60 - 90, 60, true, f);
                    }
                });
                using (var s = Ink.Stroke(Pal.Honey, 6))
                    c.DrawCircle(0, 4, 37, s);
                F(c, Shape.Oval(0, 4, 11, 11), Pal.Honey, 4, null, 4);
                F(c, Shape.Poly(-10, -48, 10, -48, 0, -26).Soft(4), Pal.Ember, 2);
                break;
            case "map":
                F(c, Shape.Poly(-42, -26, -14, -34, 14, -26, 42, -34, 42, 28, 14, 36, -14, 28, -42, 36).Soft(5), Pal.Mist, 5, q =>
                {
                    Ink.Flat(q, Shape.Blob(-46, -10, -20, -16, -6, 4, -18, 22, -48, 20), Pal.Butter);
                    Ink.Flat(q, Shape.Poly(-14, -40, 14, -30, 14, 40, -14, 30), Pal.Plum.A(.10f));
                    using var s = Ink.Stroke(Pal.Persimmon, 4);
                    s.PathEffect = SKPathEffect.CreateDash([7, 7], 0);
                    q.DrawPath(Shape.Curve(-26, 10, -4, 16, 8, 2, 18, -4), s);
                });
                // The pin is drawn outside the decor, so it can stand out over the sheet's edge,
                // and it covers the end of the dashed route.
                F(c, Shape.Svg("M20,8 C8,-8 4,-16 4,-24 C4,-34 11,-41 20,-41 C29,-41 36,-34 36,-24 C36,-16 32,-8 20,8 Z"), Pal.Persimmon, 4);
                Ink.Dot(c, 20, -24, 6, Pal.Cream);
                break;
            case "camera":
                F(c, Shape.Union(Shape.Round(-42, -22, 84, 56, 13), Shape.Round(-18, -34, 36, 20, 8)), Pal.Rose, 6, q =>
                {
                    using var f = Ink.Fill(Pal.Cream);
                    q.DrawRect(-50, -8, 100, 9, f);
                });
                F(c, Shape.Oval(0, 6, 20, 20), Pal.Cream, 3, null, 4);
                F(c, Shape.Oval(0, 6, 12, 12), Pal.Night, 0, null, 3);
                Ink.Dot(c, -4, 2, 4, Pal.Sky);
                break;
            case "gear":
            {
                // Starts from a disc of radius 31 and joins on eight teeth, one per 45 degrees. A
                // tooth reaches from 43 inwards to 19, so it overlaps the disc without a gap and
                // stays clear of the hole of 12 cut at the end. It lies off centre before the
                // turn, which is what carries it around the rim.
                var p = Shape.Oval(0, 0, 31, 31);
                for (int i = 0; i < 8; i++)
                    p = Shape.Union(p, Shape.Round(-9, -43, 18, 24, 6).At(0, 0, 1, i * 45));
                F(c, Shape.Cut(p, Shape.Oval(0, 0, 12, 12)), Pal.Hex("#A9A0C2"), 7);
                break;
            }
            case "gift":
                F(c, Shape.Round(-34, -8, 68, 50, 8), Pal.Lagoon, 6, q =>
                {
                    using var f = Ink.Fill(Pal.Butter);
                    q.DrawRect(-8, -20, 16, 80, f);
                });
                F(c, Shape.Round(-40, -22, 80, 22, 8), Pal.Lagoon.Light(.15f), 5, q =>
                {
                    using var f = Ink.Fill(Pal.Butter);
                    q.DrawRect(-8, -40, 16, 80, f);
                });
                foreach (int m in new[] { -1, 1 })
                    F(c, Shape.Blob(0, -22, m * 9, -42, m * 25, -42, m * 23, -26), Pal.Honey, 4);
                break;
            case "lock":
            {
                // The shackle is an open path, so it is stroked twice, 18 below 8, for an edge of
                // 5 like W. The body follows to cover the open ends at y 0.
                var sh = Shape.Svg("M-17,0 L-17,-18 C-17,-42 17,-42 17,-18 L17,0");
                using (var s = Ink.Stroke(Pal.Line(Pal.Oat), 18))
                    c.DrawPath(sh, s);
                using (var s = Ink.Stroke(Pal.Flax, 8))
                    c.DrawPath(sh, s);
                F(c, Shape.Round(-31, -6, 62, 48, 13), Pal.Honey, 7);
                Ink.Flat(c, Shape.Union(Shape.Oval(0, 13, 7, 7), Shape.Round(-3, 13, 6, 16, 3)), Pal.Walnut.Dark(.3f));
                break;
            }
            case "clock":
                F(c, Shape.Oval(0, 2, 40, 40), Pal.Cream, 7);
                using (var s = Ink.Stroke(Pal.Lagoon, 7))
                    c.DrawCircle(0, 2, 36, s);
                Ink.Line(c, Pal.Plum, 6.5f, 0, 2, 0, -18);
                Ink.Line(c, Pal.Plum, 6.5f, 0, 2, 13, 10);
                Ink.Dot(c, 0, 2, 5, Pal.Persimmon);
                break;
            case "stones":
                // The stones go from the lowest and widest up, so that an upper one lies in front
                // of the one below.
                F(c, Shape.Oval(0, 30, 38, 14), Pal.Hex("#7C7C96"), 5);
                F(c, Shape.Oval(-2, 8, 29, 13), Pal.Hex("#9C9AB2"), 5);
                F(c, Shape.Oval(2, -11, 20, 11), Pal.Hex("#BDB9CC"), 4);
                foreach (var x in new[] { -13f, 2, 17 })
                {
                    Ink.Line(c, Pal.Persimmon, 5, x, -27, x - 5, -34, x + 3, -40, x - 1, -47);
                }
                break;
            case "heart":
                F(
                    c,
                    Shape.Svg("M0,38 C-34,16 -44,-2 -40,-18 C-35,-36 -12,-36 0,-16 C12,-36 35,-36 40,-18 C44,-2 34,16 0,38 Z"),
                    Pal.Hex("#F0647C"),
                    7
                );
                Shine(c, -22, -12);
                break;
            case "check":
                // As with the stalk of the apple, the edge is a wider line below: 26 against 15
                // leaves 5.5 on both sides.
                Ink.Line(c, Pal.Line(Pal.Moss), 26, -26, 4, -8, 24, 30, -22);
                Ink.Line(c, Pal.White, 15, -26, 4, -8, 24, 30, -22);
                break;
            case "bone":
                // Joining the five pieces gives the fish bone a single outline; drawn one by one,
                // they would show edges where they cross.
                F(
                    c,
                    Shape.Union(
                        Shape.Ribbon(-24, 8, 4, 20, -6, 4),
                        Shape.Poly(18, -18, 40, -10, 26, 8).Soft(6),
                        Shape.Poly(-24, 8, -42, 0, -36, 22).Soft(4),
                        Shape.Ribbon(-12, -8, 3, -4, 16, 3),
                        Shape.Ribbon(0, -12, 3, 8, 12, 3)
                    ),
                    Pal.Cream,
                    3
                );
                Ink.Dot(c, 28, -7, 3, Pal.Plum);
                break;
            case "paper":
                F(c, Shape.Poly(-24, -8, -8, -24, 12, -20, 26, -4, 20, 18, 0, 26, -22, 18).Soft(5), Pal.Hex("#E4DCE8"), 5, q =>
                {
                    Ink.Line(q, Pal.Lilac, 3, -14, -6, 2, 2, 14, -8);
                    Ink.Line(q, Pal.Lilac, 3, 2, 2, -4, 18);
                });
                break;
        }
    }
}
