/*
 * Maps the name of a tool to the Tool that draws it. Each entry goes through Held, which takes the
 * reach (left, top, right, bottom) and a drawing function that runs only when the tool is painted.
 * Within a function the order of calls is the order of layers: handles and stems mostly come
 * first, so that heads and bindings hide their ends. The reach is typed in by hand, so it has to
 * be checked whenever a shape moves.
 */
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Tools that reach past the paw, which closes around them.</summary>
static class LongTools
{
    /// <summary>
    /// Sets Behind in one place, so that no entry of the table can forget it.
    /// </summary>
    static Tool Held(float left, float top, float right, float bottom, Action<Pen> draw) => new(left, top, right, bottom, draw) { Behind = true };

    /// <summary>
    /// Keys are case-sensitive, and an entry that repeats a key silently replaces the earlier one
    /// instead of throwing.
    /// </summary>
    public static readonly Dictionary<string, Tool> All = new()
    {
        ["broom"] = Held(-18, -66, 32, 53, p =>
        {
            // Ribbon takes x, y and half-width for each point; the top at -58 - 3.6, with 4 to
            // spare, gives the reach of -66.
            p.Form(Shape.Ribbon(2, -58, 3.6f, 6, 30, 3.6f), Teak, 2);
            p.Form("-4,20 16,18 26,44 -12,46", Honey, 5, q =>
            {
                // The straws fan out: they start 7 apart and end 9 apart.
                for (int i = 0; i < 4; i++)
                    q.Line(Walnut.A(.6f), 2, i * 7 - 3, 28, i * 9 - 8, 50);
            });
            // The binding comes last to cover the top of the straw, where the stick goes in.
            p.Box(-5, 18, 22, 7, 3, Persimmon, 0);
        }),
        ["knitting"] = Held(-48, -26, 48, 36, p =>
        {
            p.Form("M-22,-8 L22,-8 C24,6 26,18 21,26 C13,32 6,25 0,30 C-6,25 -13,32 -21,26 C-26,18 -24,6 -22,-8 Z", Rose, 4, q =>
            {
                for (int i = 0; i < 4; i++)
                    q.Line(White.A(.7f), 2.4f, -24, 4 + i * 8, -16, i * 8, -8, 4 + i * 8, 0, i * 8, 8, 4 + i * 8, 16, i * 8, 24, 4 + i * 8);
            });
            // The needles mirror each other and cross at about 0,-6, since each runs from its knob
            // at 40 to 14 beyond the middle.
            foreach (int side in new[] { -1, 1 })
            {
                p.Cord(Honey, 4.6f, side * 40, -17, side * -14, -2);
                p.Dot(side * 41, -17, 5, Ember);
            }
        }),
        ["comb"] = Held(-10, -30, 10, 12, p =>
        {
            p.Box(-6, -26, 12, 34, 4, Lagoon, 3);
            for (int i = 0; i < 4; i++)
                p.Line(Pal.Line(Lagoon), 2, 2, -20 + i * 6, 8, -20 + i * 6);
        }),
        ["scissors"] = Held(-25, -62, 25, 22, p => p.Put(0, 0, 1.45f, q => Blades(q, 5))),
        ["scissors-open"] = Held(-32, -60, 32, 22, p => p.Put(0, 0, 1.45f, q => Blades(q, 20))),
        ["mirror"] = Held(-27, -70, 27, 18, p =>
        {
            p.Form(Shape.Ribbon(0, 10, 4, 0, -22, 4), Honey, 2);
            // The frame is 6 larger than the glass on every side, which leaves the rim, and it
            // covers the handle's upper end.
            p.Oval(0, -40, 20, 22, Honey, 4);
            p.Oval(0, -40, 14, 16, Hex("#CBEBF0"), 0, q => q.Line(White.A(.9f), 5, -12, -34, 4, -54), 2.4f);
        }),
        ["cane"] = Held(-12, -29, 17, 50, p => p.Form(Shape.Ribbon(-4, -12, 3.4f, 2, -20, 3.4f, 9, -14, 3.4f, 8, 42, 3.4f), Walnut, 2)),
        ["wrench"] = Held(-12, -45, 16, 18, p =>
        {
            // The slot is cut from the head before the handle is joined, so it can't bite into the
            // handle. One outline for both leaves no line between them.
            p.Form(
                Shape.Union(Shape.Ribbon(0, 10, 4, 2, -24, 4), Shape.Cut(Shape.Oval(2, -31, 10, 10), Shape.Round(-2, -46, 8, 15, 2))),
                Hex("#B9C4D2"),
                3
            );
        }),
        ["quill"] = Held(-7, -56, 29, 14, p =>
        {
            p.Form("M0,8 C-8,-14 2,-42 24,-52 C26,-30 16,-8 0,8 Z", Cream, 4, q => q.Line(Oat, 2.6f, 0, 8, 8, -20, 22, -50));
            p.Form(Shape.Ribbon(-3, 11, 1.6f, 2, 2, 1.6f), Plum, 0, width: 0);
        }),
        ["brush"] = Held(-17, -59, 17, 24, p =>
        {
            p.Form(Shape.Ribbon(0, 16, 4, 0, -30, 4), Teak, 2);
            p.Form("-11,-34 0,-38 11,-34 11,-48 0,-54 -11,-48", Lagoon.Light(.3f), 3);
            for (int i = -2; i <= 2; i++)
                p.Line(Cream, 3, i * 4.4f, -51, i * 4.8f, -56);
        }),
        ["can"] = Held(-23, -36, 49, 20, p =>
        {
            // Handle and spout start inside the can's box, which is drawn after them and hides
            // their ends.
            p.Cord(Moss, 4, -14, -10, -16, -26, 2, -28, 8, -12);
            p.Cord(Moss, 5.5f, 12, 8, 28, -4, 38, -18);
            p.Form("M32,-22 L46,-14 L42,-8 L30,-16 Z".Soft(3), Moss.Light(.2f), 2);
            p.Box(-18, -12, 33, 28, 6, Moss.Light(.15f), 5, q => q.Area(-30, 2, 60, 5, Butter));
        }),
        ["wand"] = Held(-14, -68, 26, 15, p =>
        {
            p.Form(Shape.Ribbon(0, 8, 2.8f, 5, -40, 2.8f), Cream, 1);
            // 1.047 is 60 degrees in radians, so three strokes of length 28 through 6,-50 make six
            // even rays; the first runs from 20,-50 to -8,-50.
            for (int i = 0; i < 3; i++)
                p.Cord(
                    Sky,
                    3.4f,
                    6 + 14 * MathF.Cos(i * 1.047f),
                    -50 + 14 * MathF.Sin(i * 1.047f),
                    6 - 14 * MathF.Cos(i * 1.047f),
                    -50 - 14 * MathF.Sin(i * 1.047f)
                );
        }),
        ["candycane"] = Held(-9, -51, 30, 21, p =>
            p.Form(Shape.Ribbon(0, 12, 4.4f, 0, -30, 4.4f, 8, -42, 4.4f, 20, -38, 4.4f, 21, -28, 4.4f), White, 3, q =>
            {
                // Each stripe rises by 16 from left to right and the next lies 11 higher. They
                // start left of the cane and run on above its top, so they need Form to trim them.
                for (int i = 0; i < 9; i++)
                    q.Line(Ember, 4, -12, 14 - i * 11, 28, -2 - i * 11);
            })
        ),
        ["baton"] = Held(-10, -50, 21, 15, p =>
        {
            p.Form(Shape.Ribbon(0, 4, 2.4f, 15, -44, 1.6f), White, 1);
            p.Oval(-1, 6, 4.5f, 5, Walnut, 1);
        }),
        ["megaphone"] = Held(-16, -43, 43, 20, p =>
        {
            p.Cord(Plum, 4, -2, -8, 2, 14);
            p.Form("M-12,-18 L26,-38 L34,10 L-10,-2 Z".Soft(4), Persimmon, 6, q => q.Flat(Shape.Poly(-14, -20, -2, -26, 0, 2, -14, 0), Cream));
            // The honey oval is the rim and the smaller plum one the opening, so they must stay in
            // this order.
            p.Oval(31, -14, 8, 25, Honey, 3);
            p.Oval(32, -14, 3.6f, 15, Plum, 0, width: 0);
        }),
        ["rod"] = Held(-10, -116, 61, 42, p =>
        {
            p.Cord(Teak, 3.4f, -4, 36, 12, -50, 44, -110);
            p.Oval(2, 4, 6, 6, Hex("#B9C4D2"), 2);
            // The line starts at the very point where the rod ends, and the float covers its lower
            // end; move them together.
            p.Line(Plum, 2, 44, -110, 54, -70, 52, -26);
            p.Oval(52, -22, 5, 6, Ember, 2);
        }),
        ["rope"] = Held(-22, -20, 22, 36, p =>
        {
            // Each coil is stroked twice, 9 wide in the line colour and then 4.6 wide in its own,
            // which leaves an outline of 2.2 on both sides.
            foreach (int r in new[] { 16, 11 })
            {
                p.Edge(Shape.Oval(0, 8, r, r + 6), Pal.Line(Oat), 9);
                p.Edge(Shape.Oval(0, 8, r, r + 6), Oat, 4.6f);
            }
        }),
        ["violin"] = Held(-20, -64, 20, 23, p =>
        {
            p.Cord(Walnut, 4, 4, -14, 12, -58);
            p.Form("-10,14 -16,2 -8,-6 -10,-18 4,-24 16,-16 10,-4 16,8 8,18", Hex("#C9703F"), 5);
            p.Line(Cream, 2, 0, 14, 11, -52);
            p.Line(Plum, 2.4f, -6, 0, -4, 8);
            p.Line(Plum, 2.4f, 8, 0, 6, 10);
        }),
        ["bow"] = Held(-42, -10, 42, 10, p =>
        {
            p.Cord(Walnut, 3, -34, -2, 34, -2);
            p.Line(Cream, 2, -32, 2, 32, 2);
        }),
        ["sceptre"] = Held(-13, -71, 17, 44, p =>
        {
            p.Form(Shape.Ribbon(2, -40, 3.6f, 4, 36, 3.6f), Honey, 2);
            p.Oval(2, -50, 11, 11, Ember, 4);
            p.Form("M-5,-58 L-6,-66 L2,-62 L10,-66 L9,-58 Z", Honey, 1);
        }),
        ["flag"] = Held(-7, -79, 50, 41, p =>
        {
            p.Form(Shape.Ribbon(0, 34, 3, 2, -72, 3), Teak, 2);
            p.Form("M3,-72 C18,-80 28,-62 46,-68 L44,-42 C28,-36 18,-54 4,-46 Z", Ember, 4, q => q.Flat(Shape.SoftStar(22, -57, 8), Butter));
        }),
        ["tape"] = Held(-11, -19, 15, 45, p =>
        {
            p.Cord(Butter, 6, -4, -12, 4, 8, -2, 24, 8, 38);
            // Odd marks are shifted to follow the swing of the tape: even ones run from -2 to 4,
            // odd ones from 1 to 6.
            for (int i = 0; i < 5; i++)
                p.Line(Ember, 2, -2 + i % 2 * 3, -6 + i * 9, 4 + i % 2 * 2, -6 + i * 9);
        }),
    };

    /// <summary>
    /// Each blade turns by `open` degrees about 0,-6, one to each side, and the grips move apart
    /// with it: 6.5 from the middle at 5, 11 at 20. Callers enlarge the result by 1.45, so their
    /// reach is wider than these numbers.
    /// </summary>
    static void Blades(Pen p, float open)
    {
        foreach (int side in new[] { -1, 1 })
        {
            p.Form(Shape.Poly(-3, 0, 3, 0, 1, -32).At(0, -6, 1, side * open), Hex("#DCE6EE"), 2);
            p.Ring(side * (5 + open * .3f), 4, 6, Pal.Line(Persimmon), 7);
            p.Ring(side * (5 + open * .3f), 4, 6, Persimmon, 3.6f);
        }
        // The rivet comes after both blades, to sit on top where they cross.
        p.Dot(0, -8, 2.4f, Plum);
    }
}
