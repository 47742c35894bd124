/*
 * Draws the poolside furniture and the small things beside it, gathered in four families. Each
 * family pairs a name with rows or painters and a function that takes a Pen, which leads to Bed,
 * Parasol, Table or one of the item painters. The floor is at y 0 and height runs into negative y.
 * Painters work from back to front, so the order of calls decides what hides what. A painter
 * passed along with a shape keeps the pen's coordinates, while one passed to Put draws around the
 * point given there.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The dry side of the waterpark: sunbed, parasol, tables, and what lies beside the bed.</summary>
static class Sunbeds
{
    /// <summary>
    /// Thatch and Petals have cases of their own in Parasol. Dome and Cone share the default one,
    /// where whatever isn't Dome gets the cone's outline, so a new value is drawn as a cone until
    /// it has its own case.
    /// </summary>
    enum Canopy
    {
        Dome,
        Cone,
        Thatch,
        Petals,
    }

    /// <summary>
    /// A row is the bare theme here, so the function that picks the theme hands it back unchanged
    /// and Bed fits without a wrapper.
    /// </summary>
    public static readonly Family Beds = Furniture.Family<Theme>(
        "sunbed",
        [
            Theme.Grove,
            Theme.Linen,
            Theme.Tide,
            Theme.Summer,
            Theme.Picnic,
            Theme.Jungle,
            Theme.Halloween,
            Theme.Frog,
            Theme.Starlight,
            Theme.DeepSea,
            Theme.Coconut,
            Theme.Ghost,
            Theme.Lanterns,
            Theme.Bunny,
        ],
        theme => theme,
        Bed
    );

    /// <summary>
    /// The canopy picks the outline and the theme the colours and emblem, so the two can be paired
    /// freely, except that Thatch has greens of its own.
    /// </summary>
    public static readonly Family Parasols = Furniture.Family<(Theme Theme, Canopy Canopy)>(
        "parasol",
        [
            (Theme.Grove, Canopy.Dome),
            (Theme.Lemon, Canopy.Cone),
            (Theme.Tide, Canopy.Petals),
            (Theme.Summer, Canopy.Dome),
            (Theme.Picnic, Canopy.Cone),
            (Theme.Jungle, Canopy.Thatch),
            (Theme.Flamingo, Canopy.Petals),
            (Theme.Lanterns, Canopy.Cone),
            (Theme.Starlight, Canopy.Dome),
            (Theme.Bunny, Canopy.Petals),
        ],
        parasol => parasol.Theme,
        (p, row) => Parasol(p, row.Theme, row.Canopy)
    );

    /// <summary>Each with what somebody has left on it.</summary>
    public static readonly Family Tables = Furniture.Family<(Theme Theme, string Left, string Right)>(
        "pooltable",
        [
            (Theme.Grove, "soda", "coconut"),
            (Theme.Lemon, "soda", "coconut"),
            (Theme.Tide, "soda", "coconut"),
            (Theme.Summer, "soda", "coconut"),
            (Theme.Coconut, "soda", "coconut"),
            (Theme.Lanterns, "lantern", "churu"),
        ],
        row => row.Theme,
        (p, row) => Table(p, row.Theme, row.Left, row.Right)
    );

    /// <summary>
    /// These have no theme, only a key and a painter. The painter gets a copy of the pen with a
    /// line width of 4, and Teapot works out its own width to match that.
    /// </summary>
    public static readonly Family Items = Furniture.Family<Action<Pen>>(
        "sunitem",
        new()
        {
            ["lemonade"] = Lemonade,
            ["novel"] = Novel,
            ["sunhat"] = SunHat,
            ["radio"] = Radio,
            ["icebox"] = Icebox,
            ["fan"] = PalmFan,
            ["guitar"] = Guitar,
            ["telescope"] = Telescope,
            ["teapot"] = Teapot,
            ["pineapple"] = Pineapple,
        },
        (p, draw) => draw(p with { Width = 4 })
    );

    /// <summary>A guest lies 64 above the floor, the head to the left.</summary>
    static void Bed(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 5, -3, 156, 15);
        // The legs stand 42 high, so their tops at -42 end behind the bar drawn below, which spans
        // -52 to -34. Move the bar and the legs must follow.
        Legs.Draw(p, t, -96, 0, 17, 42, left: true);
        Legs.Draw(p, t, 118, 0, 17, 42);
        // The sloping frame of the back rest goes under the bar and the mattress, which hide its
        // lower end.
        p.Form("M-84,-46 L-154,-118 C-164,-130 -150,-144 -138,-134 L-62,-62 Z".Soft(6), t.Frame, 6);
        p.Box(-104, -52, 250, 18, 8, t.Frame, 5);
        p.Form(t.Hem.Cloth(-98, -58, 238, 14, 12, 8).Soft(3), t.Cloth, 4);
        // One outline runs over the raised back and along the flat part, so the print passes the
        // bend without a seam. The print's bounds enclose the outline and have to grow with it.
        p.Form(
            "M-150,-128 C-140,-146 -128,-140 -120,-132 L-66,-82 L140,-80 C154,-80 154,-54 140,-54 L-78,-54 C-86,-54 -92,-58 -98,-64 Z".Soft(8),
            t.Soft,
            8,
            q => Prints.Draw(q, t, new(-156, -146, 152, -50))
        );
        p.Form("-142,-138 -122,-150 -96,-128 -92,-108 -112,-104 -136,-124", t.Cloth.Light(.25f), 5);
        Emblems.Draw(p, t.Emblem, -150, -150, .8f, -20);
    }

    static void Parasol(Pen p, Theme t, Canopy canopy)
    {
        Ink.Shadow(p.Canvas, 5, -3, 74, 12);
        p.Form("-40,-3 -34,-20 0,-26 34,-20 40,-3 0,2", t.Dark, 5);
        // The pole starts at -16 and is 230 high, so it ends at -246, behind the canopy painted
        // next.
        Legs.Draw(p, t, 0, -16, 14, 230);
        switch (canopy)
        {
            case Canopy.Thatch:
                // The longest layer is painted first and the shorter ones over it, with heights of
                // 146, 112 and 78, so a fringe of each shows below the next. Shape.And keeps the
                // straight-sided cloth within the outline of the roof. The middle layer, with i at
                // 1, gets the darker green.
                for (int i = 2; i >= 0; i--)
                    p.Form(
                        Shape.And(
                            Hem.Icicle.Cloth(-170, -350, 340, 78 + i * 34, 20, 12),
                            "M-168,-150 L-168,-230 C-110,-280 -50,-330 0,-344 C50,-330 110,-280 168,-230 L168,-150 Z".Path()
                        ),
                        Hex(i % 2 == 0 ? "#9CC06A" : "#7FA653"),
                        7
                    );
                break;
            case Canopy.Petals:
                // Outer petals come first and the upright one last, so it lies in front. Turns of
                // 64 and 0 leave no remainder and take the cloth colour, turns of 32 take the soft
                // one, so the colours alternate from left to right.
                foreach (int turn in new[] { -64, 64, -32, 32, 0 })
                    p.Form(
                        "M0,0 C-50,-30 -52,-104 0,-124 C52,-104 50,-30 0,0 Z".Path().At(0, -210, 1.08f, turn),
                        Math.Abs(turn) % 64 == 0 ? t.Cloth : t.Soft,
                        8
                    );
                p.Form(t.Hem.Cloth(-96, -226, 192, 16, 14, 7).Soft(4), t.Frame, 5);
                break;
            default:
                var top =
                    canopy == Canopy.Dome
                        ? "M-162,-206 C-148,-296 -60,-330 0,-330 C60,-330 148,-296 162,-206 Z"
                        : "M-166,-212 C-100,-238 -40,-290 0,-344 C40,-290 100,-238 166,-212 Z";
                p.Form(top, t.Cloth, 9, q =>
                {
                    // Five stripes fan out from the peak, with i at -4, -2, 0, 2 and 4. For i = 4
                    // the stripe runs from 8 to 16 at the top and from 132 to 172 at the bottom.
                    // It ends at -196, below the lower edge of either outline, so no gap is left
                    // there.
                    for (int i = -4; i <= 4; i += 2)
                        q.Flat(Shape.Poly(i * 3 - 4, -344, i * 3 + 4, -344, i * 38 + 20, -196, i * 38 - 20, -196), t.Soft);
                });
                p.Form(t.Hem.Cloth(-162, -220, 324, 12, 15, 9).Soft(4), t.Frame, 5);
                break;
        }
        // The cone peaks at -344 and the dome at -330, so the emblem sits higher on a cone.
        Emblems.Draw(p, t.Emblem, 0, canopy == Canopy.Cone ? -344 : -334, .85f);
    }

    static void Table(Pen p, Theme t, string left, string right)
    {
        Ink.Shadow(p.Canvas, 4, -3, 74, 12);
        p.Form("-36,-3 -30,-16 0,-21 30,-16 36,-3 0,2", t.Dark, 4);
        Legs.Draw(p, t, 0, -14, 16, 70);
        // The theme's own print is swapped for dots on a copy of the theme, so the colours stay
        // and the caller's theme is untouched.
        p.Form(t.Hem.Cloth(-78, -96, 156, 26, 16, 7).Soft(4), t.Cloth, 6, q =>
            Prints.Draw(q, t with { Print = Print.Dots }, new(-80, -96, 80, -50), .3f)
        );
        p.Oval(0, -98, 84, 20, t.Soft, 6);
        // Taking the given point as an icon's middle, 60 high at -128 ends at -98 and 48 high at
        // -120 ends at -96, so both stand on the table top. Another size needs another y.
        Icons.Draw(p.Canvas, left, -32, -128, 60);
        Icons.Draw(p.Canvas, right, 34, -120, 48);
        Emblems.Draw(p, t.Emblem, 0, -66, .5f);
    }

    static void Lemonade(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 36, 7);
        // The straw goes before the glass, which hides its lower end. The drink starts at -58, 20
        // below the rim.
        p.Cord(Persimmon, 5, 8, -62, 20, -96, 32, -100);
        p.Form("M-30,-78 L30,-78 L24,0 L-24,0 Z".Soft(7), Hex("#E9F6F4"), 6, q => q.Area(-40, -58, 80, 70, Hex("#FBE27A")));
        Emblems.Draw(p, "lemon", -24, -78, .6f);
    }

    static void Novel(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 52, 8);
        // The pages start 8 in from the left and run out past the right edge, which leaves a strip
        // of cover as the spine. The books above do the same.
        p.Box(-48, -22, 96, 22, 5, Berry, 4, q => q.Area(-40, -16, 100, 10, Cream));
        p.Box(-42, -42, 88, 20, 5, Lagoon, 4, q => q.Area(-34, -37, 100, 9, Cream));
        p.Put(-4, -52, 1, -6, q => q.Box(-40, -14, 82, 24, 5, Honey, 4, r => r.Area(-32, -8, 90, 11, Cream)));
        p.Form("M18,-64 L30,-64 L30,-36 L24,-42 L18,-36 Z".Soft(2), red, 2, null, 3);
    }

    /// <summary>
    /// Static fields are filled in the order of the text, so this one is set after the families. A
    /// painter that ran while they were being built would still find an empty colour here.
    /// </summary>
    static readonly SKColor red = Hex("#E5484D");

    static void SunHat(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 56, 8);
        p.Oval(0, -14, 54, 14, Hex("#F5D58A"), 5);
        // The hat band is drawn wider than the crown, from -40 to 40 against -31 to 31, so it
        // meets both sides.
        p.Form("-31,-18 -26,-50 0,-60 26,-50 31,-18 0,-12", Hex("#F5D58A"), 7, q => q.Edge("M-40,-26 C-10,-16 10,-16 40,-26", Persimmon, 11));
        Icons.Draw(p.Canvas, "flower", 26, -30, 34);
    }

    static void Radio(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 54, 8);
        // The aerial starts at -60, just below the top of the case at -62, and the case painted
        // later covers its foot.
        p.Line(Plum, 4, 34, -60, 46, -96);
        p.Edge("M-30,-62 C-30,-86 30,-86 30,-62", Pal.Line(Rose), 11);
        p.Box(-50, -62, 100, 60, 12, Rose, 7);
        foreach (int x in new[] { -26, 26 })
            p.Oval(x, -32, 18, 18, Cream, 3, q => q.Dot(x, -32, 8, Plum), 3);
        p.Box(-10, -54, 20, 8, 3, Butter, 1, null, 2.6f);
    }

    static void Icebox(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 56, 8);
        // Fish and bottle are painted before the box, so only what rises above its top at -56 is
        // seen.
        Icons.Draw(p.Canvas, "fish", -18, -66, 44, -60);
        Icons.Draw(p.Canvas, "soda", 22, -70, 44);
        p.Box(-50, -56, 100, 54, 9, Hex("#5FB7D8"), 7, q => q.Area(-60, -34, 120, 13, Cream));
        p.Put(0, -28, .42f, q => Icons.Draw(q.Canvas, "snowflake", 0, 0, 100));
    }

    static void PalmFan(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 40, 7);
        // The handle ends 44 below the pivot. Turned by 22 degrees that is about 41 down, which
        // from -40 brings it to the floor.
        p.Put(0, -40, 1, 22, q =>
        {
            q.Cord(Teak, 6, 0, 14, 0, 44);
            q.Form(
                "M0,18 L-38,10 L-30,-4 L-42,-16 L-26,-22 L-26,-36 L-10,-32 L0,-48 L10,-32 L26,-36 L26,-22 L42,-16 L30,-4 L38,10 Z".Soft(4),
                Leaf,
                6
            );
        });
    }

    static void Guitar(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 44, 7);
        p.Put(0, -6, 1, 16, q =>
        {
            // The neck reaches down to -44 and the body begins at -56, so the body hides the
            // joint. The strings come last, as they cross both.
            q.Box(-6, -106, 12, 62, 4, Walnut, 3);
            q.Box(-11, -118, 22, 17, 5, Teak, 3);
            q.Form("-18,-56 18,-56 16,-40 30,-18 20,2 -20,2 -30,-18 -16,-40", Hex("#E9A04E"), 7);
            q.Dot(0, -26, 9, Walnut.Dark(.3f));
            foreach (int x in new[] { -3, 3 })
                q.Line(Cream, 1.6f, x, -104, x, -8);
        });
    }

    static void Telescope(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 44, 7);
        p.Both(q => q.Cord(Teak, 5, 0, -44, 28, -4));
        p.Cord(Teak, 5, 0, -44, 0, -2);
        // The tubes are drawn level and then tilted together about the top of the stand. They
        // overlap from -4 to 0, so no gap opens between them.
        p.Put(0, -60, 1, -28, q =>
        {
            q.Box(-46, -10, 46, 20, 5, Lagoon, 4);
            q.Box(-4, -14, 50, 28, 6, Honey, 5);
            q.Oval(46, 0, 7, 15, Hex("#CDEEF2"), 2, null, 3);
        });
    }

    static void Teapot(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 48, 8);
        // Scaling by 1.4 also scales the line, so 2.8 comes out at 3.92, close to the width of 4
        // used for the other items.
        p.Put(-8, -34, 1.4f, q => Emblems.Draw(q with { Width = 2.8f }, "teapot"));
        p.Form("M22,-24 L52,-24 L46,0 L28,0 Z".Soft(5), Cream, 4);
    }

    static void Pineapple(Pen p)
    {
        Ink.Shadow(p.Canvas, 3, -2, 34, 7);
        p.Cord(Rose, 4, 12, -56, 26, -94);
        p.Form("M-13,-60 L-26,-86 L-8,-76 L0,-100 L8,-76 L26,-86 L13,-60 Z".Soft(3), Leaf, 4);
        p.Form("-28,-28 -20,-58 20,-58 28,-28 18,0 -18,0", Hex("#F7BE42"), 7, q =>
        {
            // Nine crosses, 15 apart, make the lattice. For i = 0 one line runs from -24 to 24 and
            // the other back. The text is formatted invariantly because some cultures write a
            // minus sign that a path can't be read with.
            for (int i = -4; i < 5; i++)
                q.Edge(FormattableString.Invariant($"M{i * 15 - 24},-66 L{i * 15 + 24},6 M{i * 15 + 24},-66 L{i * 15 - 24},6"), Hex("#D9953A"), 2.8f);
        });
    }
}
