/*
 * Draws the jetties from above, running from y 0 at the shore to beyond Long, and registers them
 * as numbered furniture. Shade is laid down first, directly or by Boards, then the deck, then
 * ropes, and stakes over the ropes to hide their ends. Loops over y share their start and step
 * where things have to meet, as ropes with stakes, so these numbers change together.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>From the quay out to the boats. The shore end is the top; the other one lies out of sight.</summary>
static class Jetties
{
    const float Long = 840;

    public static readonly Family Family = Furniture.Numbered<Action<Pen>>("jetty", [TwoPlanks, Jetty, Harbor, Festive], (p, draw) => draw(p));

    /// <summary>On the water beside it.</summary>
    static void Shade(Pen p, float half) => p.Flat(Shape.Round(-half + 18, 20, half * 2 + 12, Long, 12), Hex("#173F63").A(.36f));

    /// <summary>
    /// The post reaches from y - 58 to y + 50, with foam around its foot. The foam comes first and
    /// the cap last.
    /// </summary>
    static void Stake(Pen p, float x, float y, SKColor cap)
    {
        p.Flat(Shape.Oval(x + 2, y + 50, 30, 8), White.A(.6f));
        p.Box(x - 15, y - 58, 30, 108, 11, Walnut, 7);
        p.Box(x - 19, y - 64, 38, 20, 9, cap, 4);
    }

    /// <summary>Just that.</summary>
    static void TwoPlanks(Pen p)
    {
        Shade(p, 66);
        // Stakes at 90, 326, 562 and 798, with a beam between the two of a pair. The planks are
        // painted afterwards and rest on the beams.
        for (float y = 90; y < Long; y += 236)
        {
            foreach (int side in new[] { -1, 1 })
                Stake(p, side * 92, y, Hex("#B7A08C"));
            p.Cord(Walnut, 17, -96, y, 96, y + 5);
        }
        foreach (var (x, turn, color) in new[] { (-38f, .7f, Hex("#CDB49A")), (36f, -.9f, Hex("#DDB98C")) })
            p.Put(x, 0, 1, turn, q => q.Box(-32, 4, 64, Long, 8, color, 7, r =>
                {
                    for (int i = 0; i < 4; i++)
                        r.Edge(FormattableString.Invariant($"M{i * 13 - 18},{30 + i * 47} c-5,120 7,210 0,330 c-6,90 4,160 0,260"), color.Dark(.22f).A(.6f), 3);
                    // The same step as the beams, four units further down, so that the nails sit
                    // where a plank crosses one.
                    for (int y = 94; y < Long; y += 236)
                        r.Both(s => s.Dot(14, y, 4, Plum.A(.6f)));
                }));
        // The second and third beam again: the lashings must lie where the planks are held.
        foreach (int y in new[] { 326, 562 })
            p.Put(0, y, 1, q => q.Cord("M-74,-7 L74,-1 M-74,5 L74,11", Flax, 5));
    }

    static void Boards(Pen p, float half)
    {
        Shade(p, half);
        int i = 0;
        // Boards grow by 1.1 each, so y runs 4, 42, 81.1, 121.3. The remainders of i make the ends
        // ragged but the same at every drawing: board 0 keeps to the edge, board 1 starts 7
        // further out and is 13 wider.
        for (float y = 4, high = 38; y < Long; y += high, high += 1.1f, i++)
            p.Box(-half - i * 7 % 9, y, half * 2 + i * 13 % 15, high, 6, Quay.Wood[i * 3 % Quay.Wood.Length], 4, q =>
            {
                foreach (float x in new[] { -half + 22, half - 22 })
                    q.Dot(x, y + high / 2, 3, Plum.A(.45f));
            }, 2.6f);
    }

    static void Rope(Pen p, float half, SKColor color, int from, int step)
    {
        // A span is drawn only if its far end lies before Long: from 70 in steps of 250 that makes
        // three, the last ending at 820. Each hangs 12 outwards and 20 below the middle between
        // its ends.
        foreach (int side in new[] { -1, 1 })
            for (int y = from; y + step < Long; y += step)
                p.Cord(color, 7, side * half, y - 40, side * (half + 12), y + step * .5f - 20, side * half, y + step - 40);
    }

    static void Jetty(Pen p)
    {
        Boards(p, 122);
        Rope(p, 134, Flax, 70, 250);
        // Start, step and distance from the axis match the rope above, so that a post covers every
        // knot.
        for (int y = 70; y < Long; y += 250)
            foreach (int side in new[] { -1, 1 })
                Stake(p, side * 134, y, Lagoon);
        p.Put(134, 214, 1, q => Icons.Draw(q.Canvas, "tube", 0, 0, 78));
    }

    /// <summary>Room for cargo, and for those who sit on it.</summary>
    static void Harbor(Pen p)
    {
        Boards(p, 186);
        p.Both(q => q.Box(160, 0, 36, Long, 6, Hex("#8D7FA0"), 6, r =>
            {
                for (int y = 40; y < Long; y += 62)
                    r.Area(150, y, 60, 4, Plum.A(.35f));
            }));
        // Bollards stand at 112, 382 and 652 and the lamps below at 290 and 560, on the same line,
        // so they must keep out of each other's way.
        for (int y = 112; y < Long; y += 270)
            foreach (int side in new[] { -1, 1 })
                Quay.Bollard(p, side * 178, y);
        foreach (int y in new[] { 290, 560 })
            foreach (int side in new[] { -1, 1 })
                Lamp(p, side * 178, y);
        Coil(p, -84, 330);
        p.Box(50, 126, 84, 70, 7, Teak, 7, q => q.Edge("M54,190 L130,130", Hex("#E2B078"), 12));
        Icons.Draw(p.Canvas, "fish", 92, 120, 62, -12);
    }

    static void Coil(Pen p, float x, float y)
    {
        Ink.Shadow(p.Canvas, x + 4, y + 8, 52, 24);
        // Three rings, each smaller and 9 higher, the upper over the lower. The numbers are
        // written invariantly, because a decimal comma would break up the path.
        foreach (var (r, up) in new[] { (44f, 0f), (40, -9), (35, -18) })
            p.Cord(FormattableString.Invariant($"M{x - r},{y + up} C{x - r},{y + up - r * .7f} {x + r},{y + up - r * .7f} {x + r},{y + up} C{x + r},{y + up + r * .7f} {x - r},{y + up + r * .7f} {x - r},{y + up} Z"), Flax, 9);
    }

    static void Lamp(Pen p, float x, float y)
    {
        p.Box(x - 9, y - 78, 18, 82, 6, Walnut, 5);
        Icons.Draw(p.Canvas, "lantern", x, y - 100, 66);
    }

    static void Festive(Pen p)
    {
        Boards(p, 186);
        p.Form(Hem.Fringe.Cloth(-96, 2, 192, Long, 16, 14), Rose, 4, q =>
        {
            q.Area(-82, 0, 7, 900, Cream);
            q.Area(75, 0, 7, 900, Cream);
            for (int i = 0; i < 8; i++)
                q.Paw(0, 60 + i * 104, 1.7f, Blush);
        });
        Rope(p, 186, Persimmon, 70, 250);
        for (int y = 70; y < Long; y += 250)
            foreach (int side in new[] { -1, 1 })
            {
                // The stake comes before its lantern, which hangs at y - 88, in front of the
                // post's cap.
                Stake(p, side * 186, y, Honey);
                Icons.Draw(p.Canvas, "lantern", side * 186, y - 88, 66);
            }
    }
}
