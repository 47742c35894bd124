/*
 * Holds the drawings of hand-held things by name and offers them as limbs and as pictures. Each
 * Tool pairs a drawing routine with the rectangle it needs around the paw; the entries listed here
 * are merged with those of LongTools. The merged table is read twice: once to make a Limb for each
 * name, which is what a lookup returns, and once to list the drawings themselves under the same
 * "tool/" names. The static fields build on one another, so their order matters.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>A thing in a paw, and how far it reaches from there.</summary>
sealed record Tool(float Left, float Top, float Right, float Bottom, Action<Pen> Draw)
{
    /// <summary>Long tools pass behind the paw, the rest is shown off.</summary>
    public bool Behind { get; init; }

    /// <summary>
    /// These are four edges, not a position and a size. The book's -19, -26, 19, 18 make a
    /// rectangle 38 by 44, which leaves 4 units around its cover of -15, -22 to 15, 14 for the
    /// outline. Nothing measures the drawing, so a picture that grows needs its edges moved by
    /// hand.
    /// </summary>
    public SKRect Reach => new(Left, Top, Right, Bottom);
}

/// <summary>What paws hold. The paw's middle is 0,0; everybody's broom is the same picture.</summary>
static class Tools
{
    /// <summary>
    /// Names are matched with case. A name written twice in this table silently replaces the
    /// earlier entry, because the initializer assigns through the indexer.
    /// </summary>
    static readonly Dictionary<string, Tool> small = new()
    {
        ["book"] = new(-19, -26, 19, 18, p =>
        {
            p.Box(-15, -22, 30, 36, 4, Hex("#4D8F95"), 3);
            p.Box(-8, -14, 16, 8, 2, Butter, 0, width: 0);
        }),
        ["hammer"] = new(-20, -46, 22, 16, p =>
        {
            p.Box(-3.5f, -30, 7, 42, 3, Teak, 3);
            p.Box(-16, -42, 32, 16, 5, Hex("#7C8CA0"), 4);
        }),
        ["duck"] = new(-25, -31, 31, 16, p =>
        {
            p.Form(Shape.Union("-20,-8 -6,-6 8,-12 14,0 4,10 -14,9".Path(), Shape.Oval(8, -16, 11, 10.5f)), Honey, 4);
            p.Form("17,-17 27,-15 19,-11", Persimmon, 0);
            p.Dot(11, -18, 2.2f, Plum);
        }),
        ["drink"] = new(-21, -44, 21, 17, p =>
        {
            // The straw goes first: its foot at 6,-14 lies inside both ovals, which are painted
            // over it.
            p.Cord(Rose, 2.4f, 6, -14, 14, -38);
            p.Oval(0, -2, 17, 15, Leaf, 5);
            p.Oval(0, -12, 12, 5, Cream, 0, width: 2.4f);
        }),
        ["towel"] = new(-22, -18, 22, 12, p =>
        {
            p.Box(-18, -14, 36, 22, 11, Cream, 4, q => q.Area(4, -20, 5, 40, Lagoon));
            p.Line(Oat, 2.4f, -12, -3, -8, -8, -4, -3, -9, 0);
        }),
        ["bottle"] = new(-12, -36, 13, 12, p =>
        {
            // The label runs from -12 to 18 while the bottle spans only -8 to 9, so its clean ends
            // depend on the callback being clipped to the shape. Other fillings here overshoot in
            // the same way.
            p.Box(-8, -22, 17, 30, 6, Honey, 4, q => q.Area(-12, -10, 30, 10, Cream));
            p.Box(-4, -32, 9, 10, 3, Teak, 2);
        }) { Behind = true },
        ["palette"] = new(-31, -30, 29, 19, p =>
        {
            p.Form("-26,-8 -12,-24 14,-24 25,-8 18,10 4,6 -2,14 -18,10", Hex("#E3B98A"), 4);
            foreach (var (x, y, c) in new[] { (-15f, -8f, Ember), (-4, -17, Honey), (9, -17, Lagoon), (17, -6, Hex("#7D6A9E")) })
                p.Dot(x, y, 4.4f, c);
        }),
        ["bowl"] = new(-27, -31, 27, 17, p =>
        {
            foreach (int x in new[] { -7, 5 })
                p.Line(White.A(.9f), 3, x, -18, x + 4, -23, x, -28);
            p.Form("M-23,-12 L23,-12 C22,4 12,13 0,13 C-12,13 -22,4 -23,-12 Z", Hex("#C9553F"), 4, q => q.Area(-30, -5, 60, 4, Cream));
            p.Oval(0, -12, 22, 5, Butter, 0, width: 2.6f);
            p.Dot(-6, -12, 3, Leaf);
        }),
        ["basket"] = new(-31, -41, 31, 20, p =>
        {
            p.Cord(Teak, 4, -18, -10, -14, -32, 14, -32, 18, -10);
            p.Form("M-23,-12 L23,-12 L18,16 L-18,16 Z".Soft(6), Hex("#D9A566"), 5, q =>
            {
                // One loop weaves both ways: upright lines at x -24, -14 up to 26, and level ones
                // at y -18, -10 up to 22. The first and last of each fall outside the basket,
                // which spans -23 to 23 and -12 to 16.
                for (int i = -2; i < 4; i++)
                {
                    q.Line(Teak.A(.7f), 2.4f, i * 10 - 4, -12, i * 10 - 4, 18);
                    q.Line(Teak.A(.7f), 2.4f, -26, i * 8 - 2, 26, i * 8 - 2);
                }
            });
            // The cloth comes last, to lie over the rim and the feet of the handle at -18,-10 and
            // 18,-10.
            p.Form("-25,-14 0,-19 25,-14 20,-4 8,-8 0,-2 -8,-8 -20,-4", Cream, 2, q => q.Spots("-14,-12 0,-12 14,-12 -6,-7 7,-7", 2, 2, Ember));
        }),
        ["waffle"] = new(-23, -30, 23, 16, p =>
        {
            p.Oval(0, -7, 19, 19, Hex("#E9A950"), 4, q =>
            {
                // The level lines are moved by -7 to share the middle of the waffle at 0,-7: they
                // lie at -25, -16, -7, 2 and 11.
                for (int i = -2; i < 3; i++)
                {
                    q.Line(Teak, 2.8f, i * 9, -30, i * 9, 16);
                    q.Line(Teak, 2.8f, -22, i * 9 - 7, 22, i * 9 - 7);
                }
            });
            p.Oval(2, -12, 7, 5, Cream, 2, width: 2.4f);
        }),
        ["magnifier"] = new(-16, -49, 26, 15, p =>
        {
            p.Cord(Walnut, 5, -2, 8, 2, -14);
            p.Oval(5, -28, 14, 14, Sky.Light(.3f), 0, q => q.Line(White, 4, -4, -26, 6, -38), 5.5f);
        }),
        ["lollipop"] = new(-19, -53, 19, 16, p =>
        {
            p.Cord(Cream, 3.4f, 0, 10, 0, -22);
            // The disc reaches down to -19 and the stick up to -22, so painting the disc second
            // hides the stick's end.
            p.Oval(0, -34, 15, 15, Lagoon.Light(.2f), 4, q =>
            {
                q.Ring(0, -34, 9.5f, White, 4);
                q.Dot(0, -34, 3, White);
            });
        }),
        ["fish"] = new(-38, -19, 36, 19, p =>
        {
            p.Form("M20,0 L32,-13 L30,0 L32,13 Z", Hex("#6C8FB0"), 3);
            p.Form("-34,0 -16,-14 8,-12 24,0 8,12 -16,14", Hex("#7FA6C6"), 5, q => q.Flat("-40,6 -10,2 26,4 10,20 -20,20", Cream));
            p.Dot(-22, -3, 3, Plum);
            p.Line(Hex("#4F6F90"), 2.4f, -12, -9, -9, 0, -12, 9);
        }),
        ["lantern"] = new(-19, -39, 19, 21, p =>
        {
            p.Ring(0, -28, 8, Plum, 3.4f);
            p.Box(-13, -18, 26, 32, 9, Butter, 4, q => q.Oval(0, 0, 4, 7, Persimmon, 0, width: 0));
            p.Box(-15, -22, 30, 8, 3, Hex("#5E6F8C"), 2);
            p.Box(-15, 10, 30, 7, 3, Hex("#5E6F8C"), 2);
        }),
        ["tea"] = new(-19, -31, 24, 15, p =>
        {
            p.Line(White.A(.9f), 3, -2, -17, 2, -22, -2, -28);
            p.Ring(15, -2, 6, Lagoon.Dark(.4f), 4);
            p.Form("M-15,-12 L15,-12 C15,4 8,11 0,11 C-8,11 -15,4 -15,-12 Z", Mist, 4);
            p.Oval(0, -12, 14, 4, Teak, 0, width: 2.4f);
        }),
        ["map"] = new(-31, -26, 31, 17, p =>
        {
            p.Form("M-27,-22 L-9,-17 L9,-22 L27,-17 L27,13 L9,8 L-9,13 L-27,8 Z", Butter.Light(.4f), 3, q =>
            {
                q.Line(Oat, 2.4f, -9, -20, -9, 16);
                q.Line(Oat, 2.4f, 9, -24, 9, 12);
                q.Line(Lagoon, 3, -20, 0, -4, -8, 8, 2);
            });
            p.Line(Ember, 3.6f, 13, -8, 21, 0);
            p.Line(Ember, 3.6f, 21, -8, 13, 0);
        }),
        ["notes"] = new(-19, -30, 19, 18, p =>
        {
            p.Box(-15, -22, 30, 36, 4, Teak, 3);
            p.Box(-11, -17, 22, 27, 2, Cream, 0, width: 0);
            // The lines lie at y -10, -3 and 4. The odd one is 4 shorter, so they end at x 7, 3
            // and 7.
            for (int i = 0; i < 3; i++)
                p.Line(Lagoon, 2.6f, -7, -10 + i * 7, 7 - i % 2 * 4, -10 + i * 7);
            p.Box(-6, -26, 12, 7, 3, Honey, 1, width: 2.4f);
        }),
        ["icecream"] = new(-18, -46, 18, 17, p =>
        {
            p.Form("M-12,-12 L12,-12 L0,14 Z".Soft(3), Hex("#E9B066"), 3, q =>
            {
                q.Line(Teak, 2.2f, -10, -12, 6, 8);
                q.Line(Teak, 2.2f, 10, -12, -6, 8);
            });
            p.Oval(0, -18, 14, 11, Hex("#BFD98A"), 4);
            p.Oval(0, -32, 10.5f, 9.5f, Cream, 4);
            p.Dot(2, -41, 3.6f, Ember);
        }),
        ["pail"] = new(-23, -36, 23, 19, p =>
        {
            p.Cord(Plum, 2.6f, -16, -12, -12, -28, 12, -28, 16, -12);
            p.Form("M-19,-12 L19,-12 L14,15 L-14,15 Z".Soft(5), Persimmon, 5, q =>
            {
                q.Flat(Shape.Poly(-9, -2, -2, -2, -5, -8), Plum);
                q.Flat(Shape.Poly(9, -2, 2, -2, 5, -8), Plum);
                q.Line(Plum, 3, -8, 5, -3, 9, 3, 9, 8, 5);
            });
        }),
        ["bucket"] = new(-23, -45, 25, 19, p =>
        {
            // The shaft starts at 8,-10, below the rim; the bucket and the oval on top are painted
            // later and hide that end.
            p.Cord(Ember, 4.5f, 8, -10, 14, -30);
            p.Form("M9,-30 L21,-27 L18,-42 Z".Soft(4), Ember, 2);
            p.Form("M-19,-12 L19,-12 L14,15 L-14,15 Z".Soft(5), Sky, 5, q => q.Flat(Shape.SoftStar(0, 3, 8), Honey));
            p.Oval(0, -13, 18, 5, Butter, 0, width: 2.6f);
        }),
        ["watch"] = new(-18, -26, 18, 16, p =>
        {
            p.Box(-4, -22, 8, 8, 2, Plum, 0);
            p.Oval(0, -2, 14, 14, Honey, 3);
            p.Oval(0, -2, 9.5f, 9.5f, White, 0, width: 0);
            p.Line(Plum, 2.6f, 0, -2, 0, -9);
            p.Line(Plum, 2.6f, 0, -2, 5, 0);
        }),
        ["console"] = new(-29, -20, 29, 15, p =>
        {
            p.Box(-25, -16, 50, 27, 10, Lilac, 4);
            p.Box(-12, -11, 24, 17, 3, Hex("#BFE08A"), 0, q => q.Area(-4, -6, 7, 7, Moss), 2.4f);
            p.Line(Plum, 3, -19, -6, -19, 2);
            p.Line(Plum, 3, -22.5f, -2, -15.5f, -2);
            p.Dot(18, -5, 2.8f, Ember);
            p.Dot(20, 3, 2.8f, Honey);
        }),
        ["fan"] = new(-34, -34, 34, 12, p =>
        {
            p.Form("M0,8 L-30,-16 C-22,-34 22,-34 30,-16 Z", Rose, 4, q =>
            {
                // Seven ribs run from the fan's lowest point at 0,8 to x -27, -18 up to 27. The
                // dot drawn last covers the place where they meet.
                for (int i = -3; i <= 3; i++)
                    q.Line(Berry.A(.7f), 2.4f, 0, 8, i * 9, -34);
                q.Edge("-34,-20 -18,-30 0,-33 18,-30 34,-20".Curve(), Cream, 5);
            });
            p.Dot(0, 6, 3.4f, Honey);
        }),
        ["boat"] = new(-24, -40, 27, 15, p =>
        {
            p.Cord(Teak, 3, 0, 0, 0, -34);
            p.Form("M4,-36 L22,-8 L4,-8 Z", White, 3);
            p.Form("M-21,-4 L23,-4 L15,11 L-13,11 Z".Soft(4), Ember, 4);
        }),
        ["tray"] = new(-24, -39, 38, 4, p =>
        {
            p.Line(White.A(.9f), 3, 20, -26, 23, -31, 20, -36);
            p.Form("M-14,-8 L-12,-22 Q0,-30 12,-22 L10,-8 Z", Rose, 4, q => q.Flat("-16,-30 0,-34 16,-30 14,-20 4,-16 -4,-21 -14,-17", Cream));
            p.Dot(-1, -27, 4, Ember);
            p.Box(14, -22, 14, 15, 4, Mist, 3);
            // The tray's lower edge is y 0, the middle of the paw, and its upper edge is -7, just
            // where the cup ends (-22 + 15). Raising one means raising the other.
            p.Box(-20, -7, 54, 7, 3, Honey, 2);
        }),
        ["gem"] = new(-17, -24, 17, 11, p => p.Form("M-13,-12 L-7,-20 L7,-20 L13,-12 L0,6 Z", Sky, 4, q => q.Line(White, 2.6f, -13, -12, 13, -12))),
    };

    /// <summary>
    /// Static fields are set in the order they are written, so this must stay below small and above
    /// limbs. ToDictionary throws on a repeated key: a name that is also in LongTools makes the
    /// whole class fail on first use.
    /// </summary>
    static readonly Dictionary<string, Tool> all = small.Concat(LongTools.All).ToDictionary();

    /// <summary>
    /// Limbs are made once, for every tool, when the class is first used. The type is written
    /// Art.Limb because plain Limb means the method below.
    /// </summary>
    static readonly Dictionary<string, Limb> limbs = all.ToDictionary(t => t.Key, t => Art.Limb.Of("tool/" + t.Key, t.Value.Reach, t.Value.Behind));

    /// <summary>
    /// An unknown name gives null, so the caller has to expect a paw without a tool.
    /// </summary>
    public static Limb? Limb(string name) => limbs.TryGetValue(name, out var limb) ? limb : null;

    /// <summary>
    /// The names must match those given to Limb.Of above. Each drawing gets a copy of the pen with
    /// an outline of 2.8, so the caller's own pen keeps its width; shapes that pass a width of
    /// their own ask for something else. The list is worked out anew each time it is walked.
    /// </summary>
    public static IEnumerable<(string Name, SKRect Reach, Action<Pen> Draw)> Pictures =>
        all.Select(t => ("tool/" + t.Key, t.Value.Reach, new Action<Pen>(p => t.Value.Draw(p with { Width = 2.8f }))));
}
