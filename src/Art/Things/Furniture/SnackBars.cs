/*
 * Draws the snack stalls, one for each row of a table that pairs a theme with a roof and three
 * snacks. Furniture.Family receives the rows together with Draw, which paints from back to front,
 * so a later step covers an earlier one where they overlap. Draw begins with shadow, legs and
 * snacks, goes on to the counter and its top, and leaves the roof to Cover. Both methods share
 * their coordinates: x 0 is the middle of the stall, and y grows downward to the floor at about 0.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A stall with something for every sweet tooth; its top lies 130 above the floor.</summary>
static class SnackBars
{
    enum Roof
    {
        Awning,
        Parasol,
        Thatch,
        Tent,
        Gable,
        Cap,
    }

    /// <summary>
    /// Snacks is a list of icon names parted by single spaces. Draw takes the first three: with
    /// fewer it would run past the end of the split array, and a fourth would not be shown.
    /// </summary>
    sealed record Bar(Theme Theme, Roof Roof, string Snacks);

    public static readonly Family Family = Furniture.Family<Bar>(
        "snackbar",
        [
            new(Theme.Grove, Roof.Awning, "apple soda churu"),
            new(Theme.Lemon, Roof.Parasol, "soda soda apple"),
            new(Theme.Tide, Roof.Awning, "fish shell soda"),
            new(Theme.Tea, Roof.Gable, "soda lantern cake"),
            new(Theme.Picnic, Roof.Tent, "apple cake soda"),
            new(Theme.Mushroom, Roof.Cap, "soda apple cake"),
            new(Theme.Summer, Roof.Parasol, "coconut soda fish"),
            new(Theme.Jungle, Roof.Thatch, "coconut peel coconut"),
            new(Theme.Halloween, Roof.Tent, "pumpkin wrapper cake"),
            new(Theme.Christmas, Roof.Gable, "cake soda giftbox"),
            new(Theme.DeepSea, Roof.Cap, "fish churu fish"),
            new(Theme.Cake, Roof.Awning, "cake cake cake"),
            new(Theme.Carousel, Roof.Tent, "soda wrapper apple-gold"),
            new(Theme.Coconut, Roof.Thatch, "coconut soda coconut"),
            new(Theme.Snow, Roof.Gable, "soda cake soda"),
            new(Theme.Starlight, Roof.Tent, "soda cake star"),
            new(Theme.Bunny, Roof.Awning, "cake apple cake"),
        ],
        bar => bar.Theme,
        Draw
    );

    static void Draw(Pen p, Bar bar)
    {
        var t = bar.Theme;
        Ink.Shadow(p.Canvas, 5, -3, 160, 17);
        if (bar.Roof == Roof.Parasol)
            Legs.Draw(p, t, 0, -110, 15, 150);
        else
            foreach (int x in new[] { -122, 122 })
                Legs.Draw(p, t, x, -110, 15, 130, left: x < 0);
        var snacks = bar.Snacks.Split(' ');
        // The three snacks fall at x -78, 0 and 78. The table top is painted later and begins at y
        // -142, so it hides whatever of a snack reaches lower.
        for (int i = 0; i < 3; i++)
            Icons.Draw(p.Canvas, snacks[i], -78 + i * 78, -164, 66);
        p.Box(-134, -122, 268, 120, 12, t.Frame, 8, q =>
        {
            for (int i = 0; i < 7; i++)
                q.Area(-134 + i * 40, -122, 3, 120, t.Dark.A(.35f));
        });
        p.Box(-142, -14, 284, 16, 7, t.Dark, 3);
        p.Form(t.Hem.Cloth(-134, -122, 268, 20, 14, 7).Soft(4), t.Cloth, 5);
        p.Box(-150, -142, 300, 24, 11, t.Soft, 6);
        p.Oval(0, -54, 36, 34, t.Soft, 5);
        Emblems.Draw(p, t.Emblem, 0, -54, .95f);
        Cover(p, t, bar.Roof);
    }

    static void Cover(Pen p, Theme t, Roof roof)
    {
        // Five wedges that fan out downward: 16 wide at the top and 40 wide at y -190. For i = 2
        // the upper edge runs from 16 to 32 and the lower from 56 to 96, which leaves 36 of bare
        // cloth between neighbours at the bottom.
        void Stripes(Pen q, float top)
        {
            for (int i = -4; i <= 4; i += 2)
                q.Flat(Shape.Poly(i * 12 - 8, top, i * 12 + 8, top, i * 38 + 20, -190, i * 38 - 20, -190), t.Soft);
        }
        // There is no default case: a roof added to the enum but not here would give a stall with
        // its two legs and nothing on them.
        switch (roof)
        {
            case Roof.Awning:
                p.Form(t.Hem.Cloth(-156, -290, 312, 60, 18, 8).Soft(5), t.Cloth, 8, q =>
                {
                    for (int i = 0; i < 4; i++)
                        q.Area(-156 + i * 78, -300, 39, 120, t.Soft);
                });
                p.Box(-160, -298, 320, 18, 8, t.Frame, 4);
                break;
            case Roof.Parasol:
                p.Form(
                    "M-166,-216 C-150,-310 -60,-338 0,-338 C60,-338 150,-310 166,-216 C140,-234 108,-232 84,-214 C60,-232 24,-232 0,-214 C-24,-232 -60,-232 -84,-214 C-108,-232 -140,-234 -166,-216 Z",
                    t.Cloth,
                    9,
                    q => Stripes(q, -340)
                );
                break;
            case Roof.Thatch:
                // The longest layer goes first, 128 deep, then 94, then 60, so a shorter one
                // leaves the fringe of the layer beneath in view. And trims them to the shared
                // outline of the roof. Hem and colours are fixed here and do not follow the theme.
                for (int i = 2; i >= 0; i--)
                    p.Form(
                        Shape.And(
                            Hem.Icicle.Cloth(-172, -344, 344, 60 + i * 34, 20, 12),
                            "M-172,-150 L-172,-236 C-140,-300 -70,-342 0,-342 C70,-342 140,-300 172,-236 L172,-150 Z".Path()
                        ),
                        Pal.Hex(i % 2 == 0 ? "#E3BE72" : "#D3A95C"),
                        7
                    );
                break;
            case Roof.Tent:
                p.Form("M0,-346 C40,-290 110,-256 160,-244 L154,-212 L-154,-212 L-160,-244 C-110,-256 -40,-290 0,-346 Z".Soft(4), t.Cloth, 8, q =>
                    Stripes(q, -350)
                );
                p.Form(t.Hem.Cloth(-156, -232, 312, 16, 16, 9).Soft(4), t.Glow, 5);
                break;
            case Roof.Gable:
                p.Form("M-172,-222 L-24,-322 L24,-322 L172,-222 L158,-206 L-158,-206 Z".Soft(9), t.Dark, 8, q =>
                {
                    foreach (int y in new[] { -296, -270, -244 })
                        q.Area(-180, y, 360, 4, t.Frame.Light(.2f));
                });
                foreach (int x in new[] { -104, 104 })
                    Icons.Draw(p.Canvas, "lantern", x, -188, 46);
                break;
            case Roof.Cap:
                p.Form("M-164,-214 C-170,-310 -80,-342 0,-342 C80,-342 170,-310 164,-214 C110,-196 -110,-196 -164,-214 Z", t.Cloth, 10, q =>
                {
                    foreach (
                        var (x, y, r) in new[] { (-98f, -250f, 22f), (-26f, -300f, 20f), (56f, -256f, 26f), (122f, -232f, 15f), (70f, -312f, 13f) }
                    )
                        q.Flat(Shape.Oval(x, y, r, r * .8f), t.Soft);
                });
                break;
        }
    }
}
