/*
 * Paints what stands under a massage table's pad, with one drawing for each Base value. Draw is
 * the way in: it switches on the shape and paints in floor coordinates, where y = 0 is the floor
 * and negative y goes up, taking its colours from the Theme. Nothing is kept between calls. Within
 * a case the order of the calls is the stacking order, so a later shape covers an earlier one.
 * Several cases share Rail, the beam just under the pad.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What bears the pad of a massage table: 360 wide, from the pad's foot at y = -82 down to the floor.</summary>
enum Base
{
    Legs,
    Trestle,
    Bowl,
    Platform,
    Hamper,
    Hive,
    Stem,
    Log,
    Monster,
    Sleigh,
    Chest,
    Hull,
    Tiers,
    Wheels,
    Cloud,
}

static class Bases
{
    public static void Draw(Pen p, Theme t, Base shape)
    {
        SKColor light = t.Frame.Light(.35f);
        // There is no default branch: a Base value without a case paints nothing and raises no
        // error, so a new member needs its own case here.
        switch (shape)
        {
            case Base.Legs:
                Legs.Draw(p, t, -146, 0, 24, 56, left: true);
                Legs.Draw(p, t, 150, 0, 24, 56);
                Rail(p, t);
                break;
            case Base.Trestle:
                // Each x is the middle of one crossed pair: -112 gives strokes between -160 and
                // -64. The text is parsed as path data, so invariant formatting keeps a culture's
                // own minus sign out of it.
                foreach (int x in new[] { -112, 112 })
                    p.Cord(FormattableString.Invariant($"M{x - 48},-6 L{x + 48},-76 M{x + 48},-6 L{x - 48},-76"), t.Frame, 12);
                Rail(p, t);
                break;
            case Base.Bowl:
                p.Both(q => q.Oval(84, -8, 22, 11, t.Dark, 4));
                p.Form("M-184,-84 L184,-84 C182,-36 140,-10 92,-10 L-92,-10 C-140,-10 -182,-36 -184,-84 Z", t.Frame, 10, q =>
                    q.Edge("M-150,-40 C-116,-20 -60,-22 40,-22", light, 5)
                );
                break;
            case Base.Platform:
                p.Both(q => q.Box(104, -18, 44, 18, 5, t.Dark, 4));
                p.Box(-192, -72, 384, 58, 7, t.Frame, 8, q =>
                {
                    // Seven seams, from -144 to 144, split the 384 width into eight planks of 48.
                    // They run from -80 to -8, past the box's -72 to -14, so that they reach both
                    // of its edges.
                    for (int x = -144; x < 192; x += 48)
                        q.Line(t.Dark.A(.7f), 3.4f, x, -80, x, -8);
                });
                break;
            case Base.Hamper:
                p.Form("M-182,-84 L182,-84 L164,-4 L-164,-4 Z".Soft(12), t.Dark, 8, q => Backs.Weave(q, t.Dark.Light(.1f)));
                break;
            case Base.Hive:
                // Counts down so that each upper ring overlaps the one below by 7, being 32 high
                // and 25 apart. Squaring i narrows the rings faster toward the floor: the widths
                // are 368, 350 and 296 for i = 0, 1 and 2.
                for (int i = 2; i >= 0; i--)
                    p.Box(-184 + i * i * 9, -84 + i * 25, 368 - i * i * 18, 32, 16, t.Frame.Light(i * .14f), 6);
                p.Oval(0, -16, 24, 17, t.Dark, 4);
                break;
            case Base.Stem:
                p.Form("-70,-2 -46,-16 0,-20 46,-16 70,-2 0,3", t.Dark, 5);
                Legs.Draw(p, t, 0, -8, 46, 62);
                p.Form("M-182,-84 L182,-84 C160,-56 90,-50 0,-50 C-90,-50 -160,-56 -182,-84 Z", t.Frame, 6);
                break;
            case Base.Log:
                p.Box(-188, -84, 372, 78, 36, t.Frame, 9, q =>
                {
                    // Each grain line starts at (x, y), sags by 4 halfway and ends level: the
                    // first goes -150,-40 to -115,-36 to -80,-40.
                    foreach (var (x, y, w) in new[] { (-150f, -40f, 70f), (-60f, -26f, 90f), (40f, -44f, 60f), (-20f, -54f, 50f) })
                        q.Line(t.Dark, 4, x, y, x + w / 2, y + 4, x + w, y);
                });
                p.Oval(162, -45, 23, 38, Pal.Flax, 4, q =>
                {
                    q.Edge(Shape.Oval(162, -45, 14, 25), t.Frame, 3.4f);
                    q.Edge(Shape.Oval(162, -45, 6, 12), t.Frame, 3.4f);
                });
                break;
            case Base.Monster:
                // Range takes a start and a count, so i runs from -2 to 2 and the bumps centre on
                // -132 to 132. With a half width of 56 and 66 between centres they overlap, and
                // the union makes them one body reaching 188 to either side.
                p.Form(Shape.Union([.. Enumerable.Range(-2, 5).Select(i => Shape.Oval(i * 66, -42, 56, 42))]), t.Cloth, 9, q =>
                {
                    foreach (int x in new[] { -100, -34, 34, 100 })
                        q.Line(t.Cloth.Dark(.25f), 4, x, -90, x * 1.04f, -44, x, 0);
                    q.Flat("M-92,-42 C-50,-28 50,-28 92,-42 C76,-2 -76,-2 -92,-42 Z".Soft(4), t.Dark);
                    foreach (int x in new[] { -46, 0, 46 })
                        q.Flat(Shape.Round(x - 8, -38, 16, 14, 3), t.Glow);
                });
                break;
            case Base.Sleigh:
                p.Cord("M-186,-30 C-190,-12 -176,-8 -150,-8 L160,-8 C206,-8 216,-62 190,-66 C174,-68 170,-50 182,-46", t.Dark, 9);
                foreach (int x in new[] { -116, 0, 116 })
                    Legs.Draw(p, t, x, -10, 18, 44);
                Rail(p, t);
                break;
            case Base.Chest:
                p.Box(-190, -18, 380, 18, 6, t.Dark, 4);
                p.Box(-178, -84, 356, 72, 8, t.Frame, 8, q =>
                {
                    // Drawers 92 wide at a pitch of 114 leave gaps of 22 and end at 160, mirroring
                    // the start at -160. The knob's x + 46 is half a drawer, so it must follow the
                    // width.
                    foreach (int x in new[] { -160, -46, 68 })
                    {
                        q.Flat(Shape.Round(x, -56, 92, 32, 7), light);
                        q.Dot(x + 46, -40, 6, t.Dark);
                    }
                });
                break;
            case Base.Hull:
                p.Form("M-196,-92 L212,-100 C204,-44 166,-6 116,-4 L-136,-4 C-166,-8 -190,-46 -196,-92 Z", t.Frame, 10, q =>
                    q.Area(-210, -28, 430, 11, t.Soft)
                );
                foreach (int x in new[] { -92, -30, 32, 94 })
                    p.Oval(x, -46, 12, 12, t.Glow, 3, null, 3);
                break;
            case Base.Tiers:
                p.Box(-196, -44, 392, 44, 13, t.Frame, 7);
                p.Form(t.Hem.Cloth(-196, -46, 392, 10, 16, 11).Soft(4), t.Soft, 5);
                // Painted last because its lower edge, at -42, hides the top of the hem that
                // starts at -46.
                p.Box(-180, -84, 360, 42, 12, t.Frame.Light(.25f), 6);
                break;
            case Base.Wheels:
                // The rail goes first here, so that the wheels stand in front of it.
                Rail(p, t);
                p.Both(q => q.Oval(112, -36, 36, 36, t.Frame, 6, r =>
                    {
                        r.Flat(Shape.Oval(112, -36, 25, 25), t.Soft);
                        // A step of .785 is about an eighth of a turn, and each line crosses the
                        // whole wheel, so four lines give eight spokes. Their reach of 26 just
                        // passes the inner disc's radius of 25 to meet the rim.
                        for (int i = 0; i < 4; i++)
                            r.Line(
                                t.Dark,
                                4,
                                112 - 26 * MathF.Cos(i * .785f),
                                -36 - 26 * MathF.Sin(i * .785f),
                                112 + 26 * MathF.Cos(i * .785f),
                                -36 + 26 * MathF.Sin(i * .785f)
                            );
                        r.Dot(112, -36, 8, t.Cloth);
                    }));
                break;
            case Base.Cloud:
                // The slab and the puffs become one path, so no edges show where they overlap. The
                // second number of a pair sets the size: (4, 46) gives an oval of half width 54
                // and half height 36.8.
                p.Form(
                    Shape.Union([
                        Shape.Round(-186, -80, 372, 62, 30),
                        .. new[] { (-140f, 42f), (-70f, 34f), (4f, 46f), (80f, 36f), (146f, 40f) }.Select(b =>
                            Shape.Oval(b.Item1, -34, b.Item2 + 8, b.Item2 * .8f)
                        ),
                    ]),
                    t.Soft,
                    10
                );
                break;
        }
    }

    static void Rail(Pen p, Theme t) => p.Box(-178, -74, 356, 30, 13, t.Frame, 6, q => q.Line(t.Frame.Light(.3f), 3, -170, -66, 170, -66));
}
