/*
 * Paints small momentary effects, each a few shapes around the origin, and offers them by name. A
 * request reaches the delegate given to Family, which looks the name up in the dictionary, centres
 * and scales a Pen for the target box, and lets the stored action draw. Entries that share a look
 * differ by the colour or outline they pass to Drop, Halo and Puff, while others hand over to
 * Icons, Stances, Ponds or Bay. Nothing is kept between two drawings, so changing an entry's key
 * changes the name callers must ask for.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What flies, drips and twinkles for a moment. Drawn 100 wide around the origin, mostly without a line, so that it stays light.</summary>
static class Effects
{
    /// <summary>
    /// Must stay above Family: static initialisers run from top to bottom, and Family reads these
    /// keys as it is built.
    /// </summary>
    static readonly Dictionary<string, Action<Pen>> all = new()
    {
        ["sparkle"] = p => p.Flat(Shape.Star(0, 0, 48, .2f, 4), White),
        ["glint"] = p =>
        {
            // The halo comes first so that its tint lies under the white stars instead of over
            // them.
            Halo(p, Hex("#FFE9A8"), .8f);
            p.Flat(Shape.Star(0, 0, 46, .14f, 4), White);
            p.Flat(Shape.Star(0, 0, 24, .2f, 4, -45), White);
        },
        ["heart"] = p => Icons.Draw(p.Canvas, "heart", 0, 0, 100),
        ["star"] = p => p.Form(Shape.SoftStar(0, 3, 44), Butter, 6),
        ["note"] = p => Icons.Draw(p.Canvas, "note", 0, 0, 100),
        ["sleep"] = p => (p with { Width = 7 }).Cord("M-26,-30 L26,-30 L-26,30 L26,30", White, 15, Pal.Line(Deep)),
        ["steam"] = p => Puff(p, White.A(.5f), "4,-44 22,-30 14,-8 26,12 12,42 -12,40 -4,14 -20,-6 -12,-32"),
        ["steam-2"] = p => Puff(p, White.A(.42f), "-6,-46 14,-34 22,-12 8,8 18,38 -8,44 -20,18 -6,-2 -22,-26"),
        ["puff"] = p => // a piece of furniture arrives in a cloud
            p.Form(
                Shape.Union(Shape.Oval(-26, 8, 21, 19), Shape.Oval(26, 8, 21, 19), Shape.Oval(0, -10, 27, 25), Shape.Oval(0, 16, 24, 20)),
                Hex("#FFF9F0"),
                7,
                null,
                3
            ),
        ["shadow"] = p => p.Flat(Shape.Oval(0, 0, 48, 15), Hex("#5B3A4A").A(.28f)),
        ["dust"] = p =>
        {
            // The dots are translucent, so the large upper one makes denser patches where it
            // overlaps the two lower ones.
            foreach (var (x, y, r) in new[] { (-22f, 6f, 18f), (18f, 10f, 15f), (2f, -10f, 20f) })
                p.Dot(x, y, r, Hex("#E9D3B8").A(.75f));
        },
        ["bubble"] = p =>
        {
            p.Dot(0, 0, 42, Hex("#CDEFF6").A(.45f));
            p.Ring(0, 0, 42, White.A(.9f), 5);
            p.Line(White, 7, -24, -8, -18, -22, -6, -28);
            p.Dot(20, 18, 5, White.A(.8f));
        },
        ["drop"] = p => Drop(p, Hex("#7FD3E4")),
        ["oil"] = p => Drop(p, Honey),
        ["milk"] = p => Drop(p, Hex("#FFFBF0")),
        ["mud"] = p => Drop(p, Hex("#9C7D6E")),
        ["splash"] = p =>
        {
            // The five drops share the foot (0, 34) and fan out from it. The upright one is scaled
            // 1.5, so its 44 units become 66 and it ends at y = -32; the others are 52.8 long.
            foreach (int turn in new[] { -52, -26, 0, 26, 52 })
                p.Flat("M0,0 C-9,-14 -6,-30 0,-44 C6,-30 9,-14 0,0 Z".Path().At(0, 34, turn == 0 ? 1.5f : 1.2f, turn), Hex("#BFEFF6"));
            // Painted last to cover the point where the drops meet.
            p.Flat(Shape.Oval(0, 34, 34, 9), White.A(.8f));
        },
        ["ripple"] = p =>
        {
            p.Edge(Shape.Oval(0, 0, 46, 17), White.A(.8f), 4);
            p.Edge(Shape.Oval(0, 0, 26, 9), White.A(.6f), 3.4f);
        },
        ["swimmer"] = p => p.Put(0, 0, .46f, Stances.Ripple),
        ["crest"] = p => // of a wave, four times as wide as high
        {
            p.Edge("M-48,3 C-30,-5 -14,-5 0,-3 C16,0 32,-6 48,3", White.A(.9f), 2.4f);
            p.Edge("M-44,7 C-26,1 -10,2 2,4 C18,6 30,1 44,7", White.A(.45f), 1.8f);
        },
        ["ring"] = p => // widens where the player taps
        {
            // The outer stroke covers radii 39.5 to 46.5 and the inner one 33 to 37, which leaves
            // a gap of 2.5 and stays inside the 100 wide box.
            p.Ring(0, 0, 43, White.A(.95f), 7);
            p.Ring(0, 0, 35, Butter.A(.8f), 4);
        },
        ["ray"] = p =>
        {
            // Twelve wedges at 30 degree steps close the circle. Each spans about 14 degrees, so
            // the gaps are slightly wider than the rays, and strong and faint rays alternate.
            for (int i = 0; i < 12; i++)
                p.Flat(Shape.Poly(0, 0, -6, -50, 6, -50).At(0, 0, 1, i * 30), Hex("#FFF3C4").A(i % 2 == 0 ? .55f : .3f));
        },
        ["tuft"] = p => // of hair, when it is cut
        {
            p.Line(Walnut, 9, -26, 14, -6, -8, 20, -12);
            p.Line(Teak, 8, -16, 24, 2, 6, 26, 4);
        },
        ["scarf"] = p =>
            p.Form("M-40,-22 C-18,-34 -2,-8 20,-20 L40,-26 L42,2 C18,20 0,-2 -18,12 C-26,18 -34,16 -44,8 Z".Soft(6), Ember, 5, q =>
            {
                // Four slanted stripes, at x = -34, -14, 6 and 26. They start above the cloth and
                // end below it, so no stripe stops short inside.
                for (int x = -34; x < 40; x += 20)
                    q.Line(Cream, 7, x, -40, x + 6, 30);
            }, 3.4f),
        ["leaf"] = p => p.Flat("M-32,34 C-40,-6 -10,-38 38,-38 C40,8 8,38 -24,28 Z", Leaf),
        ["petal"] = p => p.Flat("M0,44 C-40,12 -34,-40 -8,-40 L0,-28 L8,-40 C34,-40 40,12 0,44 Z", Hex("#FFC4D2")),
        ["snow"] = p =>
        {
            p.Dot(0, 0, 30, White.A(.95f));
            Halo(p, White, .5f);
        },
        ["flake"] = p => p.Edge(Shape.Star(0, 0, 40, .12f, 6), White, 8),
        ["firefly"] = p =>
        {
            Halo(p, Hex("#FFF0A0"), .9f);
            p.Dot(0, 0, 11, Hex("#FFFBE0"));
        },
        ["koi"] = p => p.Put(8, 0, 1.5f, q => Ponds.Koi(q, Persimmon, Cream)),
        ["koi-white"] = p => p.Put(8, 0, 1.5f, q => Ponds.Koi(q, Cream, Persimmon)),
        ["koi-gold"] = p => p.Put(8, 0, 1.5f, q => Ponds.Koi(q, Honey, Cream)),
        ["bobber"] = p =>
        {
            // The cord ends at y = -20, while the float drawn after it begins at -26 and hides the
            // end.
            p.Cord(Cream, 8, 0, -44, 0, -20);
            // The coloured area ends at y = 8, the centre of the oval, so just the upper half is
            // tinted.
            p.Oval(0, 8, 30, 34, Cream, 7, q => q.Area(-40, -40, 80, 48, Ember));
            p.Shine(-12, -6, 1.2f);
        },
        ["fish"] = p => // a shape under water, heading left
            p.Flat("M-46,0 C-30,-24 6,-24 24,-4 L46,-20 L42,0 L46,20 L24,4 C6,24 -30,24 -46,0 Z", White),
        ["wake"] = p => // behind a boat that heads left
        {
            p.Edge("M-44,-2 C-20,-4 10,-14 46,-17 M-44,2 C-20,6 10,16 46,20", White.A(.8f), 5);
            p.Edge("M-10,0 C8,-3 26,-4 44,-3 M2,7 C14,7 26,8 38,10", White.A(.5f), 4);
        },
        ["gull"] = p => p.Edge("M-44,-4 C-30,-24 -12,-20 0,4 C12,-20 30,-24 44,-4", White, 8),
        ["cloud"] = p => Bay.Cloud(p, 0, 6, 1.2f, White.A(.92f)),
        ["confetti-1"] = p => p.Flat(Shape.Round(-30, -14, 60, 28, 5).At(0, 0, 1, 20), Rose),
        ["confetti-2"] = p => p.Dot(0, 0, 26, Lagoon),
        ["confetti-3"] = p => p.Flat(Shape.Poly(0, -34, 32, 26, -32, 26).Soft(5), Honey),
        ["confetti-4"] = p => p.Edge("M-34,16 C-20,-26 -8,30 6,-4 C16,-28 24,10 36,-14", Lilac, 12),
    };

    /// <summary>
    /// An unknown name draws nothing and raises no error. Dividing the shorter side by 104 leaves 2
    /// units of margin around a 100 wide drawing: a box of 208 by 300 gives scale 2, a drawing 200
    /// wide, centred at (104, 150).
    /// </summary>
    public static readonly Family Family = new("fx", [.. all.Keys], (c, name, w, h) =>
    {
        if (all.TryGetValue(name, out var draw))
            new Pen(c, 4).Put(w / 2, h / 2, Math.Min(w, h) / 104, draw);
    });

    /// <summary>
    /// One silhouette for several liquids. The tip is at y = -42; the lower control points at y =
    /// 42 pull the curve down to 35.5, not to 42 itself.
    /// </summary>
    static void Drop(Pen p, SKColor color) => p.Flat("M0,-42 C16,-14 28,0 28,16 C28,42 -28,42 -28,16 C-28,0 -16,-14 0,-42 Z", color);

    /// <summary>
    /// Fades from the given strength through 30 percent of it to nothing at radius 50, which is
    /// also the circle's radius, so no rim shows. Strength .8 gives .24 in between.
    /// </summary>
    static void Halo(Pen p, SKColor color, float strength)
    {
        using var glow = Ink.Glow(0, 0, 50, color.A(strength), color.A(strength * .3f), color.A(0));
        p.Canvas.DrawCircle(0, 0, 50, glow);
    }

    /// <summary>
    /// The blur softens the edge beyond the outline, so outlines passed here should keep some
    /// distance from the edge of the 100 wide box.
    /// </summary>
    static void Puff(Pen p, SKColor color, string outline)
    {
        using var soft = Ink.Blur(color, 5);
        p.Canvas.DrawPath(outline.Path(), soft);
    }
}
