/*
 * Draws the pictures of the interface that go by the family word "ui". One table maps each name to
 * a delegate that paints into a rectangle; `WithStates` adds the names that come in many colours
 * or steps while the class is being initialised, and `Family` then publishes the finished key
 * list. At drawing time `Sprites.Draw` strips the "ui/" prefix and clips to the whole picture, and
 * the callback of `Family` looks the name up and passes the box without its margin. The small
 * helpers at the end are the strokes, fills and shadows from which such painters can be built.
 */
using Mewbay.Game;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What the interface is made of: panels are hemmed towels, buttons are bars of soap, badges are bubbles.
/// Every picture keeps a margin of `Skin.Bleed` for its outline and shadow.</summary>
static partial class Skins
{
    static readonly SKColor shade = Pal.Hex("#3B2350");

    /// <summary>
    /// Static fields are set in the order they stand, so this table must come before `Family`,
    /// which reads its keys. The lambdas run only when a picture is drawn, so a colour such as
    /// `cloth` is read then and not while the table is built. A painter gets the box inside the
    /// margin; what it draws beyond the margin is cut off by the clip in `Sprites.Draw`.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas, SKRect>> all = WithStates(
        new()
        {
            ["panel"] = (c, r) => Panel(c, r, 56, 16),
            ["panel-small"] = (c, r) => Panel(c, r, 40, 10),
            ["towel"] = (c, r) => Towel(c, r, Pal.Lagoon),
            ["card"] = (c, r) => Card(c, r, Pal.White, Pal.Hex("#B08A68")),
            ["card-on"] = (c, r) => Card(c, r, Pal.White, Pal.Deep, Pal.Hex("#6FD3C8")),
            ["card-off"] = (c, r) => Card(c, r, Pal.Hex("#E3D6D2"), Pal.Hex("#B9A6A0")),
            ["card-done"] = (c, r) => Card(c, r, Pal.Hex("#FFF3CF"), Pal.Hex("#D69A3C")),
            ["inset"] = Inset,
            ["stage"] = Stage,
            ["stage-off"] = (c, r) => Well(c, r, 22, Pal.Hex("#CFC2C6"), Pal.Hex("#DDD0CF"), 0),
            ["stage-warm"] = (c, r) => Well(c, r, 22, Pal.Hex("#F9E3C3"), Pal.Hex("#FFF4DC"), 0),
            ["stage-cool"] = (c, r) => Well(c, r, 22, Pal.Hex("#BFE6E2"), Pal.Hex("#EAF8F1"), 0),
            ["stage-lilac"] = (c, r) => Well(c, r, 22, Pal.Hex("#D5CBEC"), Pal.Hex("#F1ECFA"), 0),
            ["stage-rose"] = (c, r) => Well(c, r, 22, Pal.Hex("#F8CFCB"), Pal.Hex("#FDEEE8"), 0),
            ["stage-night"] = (c, r) => Well(c, r, 22, Pal.Hex("#544C8C"), Pal.Hex("#A08CCB"), 0),
            ["tab-on"] = (c, r) => Tab(c, r, Pal.Cream, Pal.Hex("#F4DDB8")),
            ["tab-off"] = (c, r) => Tab(c, r, Pal.Hex("#CDB6A8"), Pal.Hex("#B3978C")),
            ["ticket"] = Ticket,
            ["tablet"] = Tablet,
            ["tablet-logo"] = (c, r) => Slope(c, r, 26, Pal.Lagoon, Pal.Deep),
            ["counter"] = Counter,
            ["pill"] = Pill,
            ["field"] = Field,
            ["toast"] = Toast,
            ["badge"] = Badge,
            ["bubble"] = Bubble,
            ["speech"] = (c, r) => Speech(c, r, 0, 1),
            ["speech-up"] = (c, r) => Speech(c, r, 0, -1),
            ["speech-left"] = (c, r) => Speech(c, r, -1, 0),
            ["bar"] = BarTrack,
            ["bar-rose"] = (c, r) => BarFill(c, r, Pal.Hex("#F2837B")),
            ["bar-honey"] = (c, r) => BarFill(c, r, Pal.Honey),
            ["bar-leaf"] = (c, r) => BarFill(c, r, Pal.Leaf),
            ["bar-lagoon"] = (c, r) => BarFill(c, r, Pal.Lagoon),
            ["bar-ember"] = (c, r) => BarFill(c, r, Pal.Ember),
            ["scroll"] = (c, r) => Flat(c, r, r.Width / 2, Pal.Oat.A(.4f)),
            ["scroll-thumb"] = (c, r) => Flat(c, r, r.Width / 2, Pal.Lagoon),
            ["stitch"] = (c, r) => Dashes(c, r, 0, Pal.Oat.A(.8f), 4),
            ["towel-bar"] = TowelBar,
            ["arrow-left"] = (c, r) => SideArrow(c, r, -1),
            ["arrow-right"] = (c, r) => SideArrow(c, r, 1),
            ["arrow-left-down"] = (c, r) => SideArrow(c, r, -1, .12f),
            ["arrow-right-down"] = (c, r) => SideArrow(c, r, 1, .12f),
            ["next"] = (c, r) => Next(c, r),
            ["spot"] = Spot,
            ["album"] = Album,
            ["album-page"] = AlbumPage,
            ["print-mist"] = (c, r) => Print(c, r, Pal.Hex("#BFE6E2"), Pal.Hex("#EAF8F1")),
            ["print-butter"] = (c, r) => Print(c, r, Pal.Hex("#F9DDA8"), Pal.Hex("#FFF4DC")),
            ["print-lilac"] = (c, r) => Print(c, r, Pal.Hex("#D0C4EC"), Pal.Hex("#F1ECFA")),
            ["print-blush"] = (c, r) => Print(c, r, Pal.Hex("#F6C6C2"), Pal.Hex("#FDEEE8")),
            ["print-none"] = Vacancy,
            ["corners"] = (c, r) => PhotoCorners(c, r, cloth),
            ["tape-mist"] = (c, r) => Tape(c, r, Pal.Hex("#8FD0C6")),
            ["tape-butter"] = (c, r) => Tape(c, r, Pal.Honey),
            ["tape-lilac"] = (c, r) => Tape(c, r, Pal.Lilac),
            ["tape-blush"] = (c, r) => Tape(c, r, Pal.Rose),
            ["postmark"] = Postmark,
            ["toggle-on"] = (c, r) => Toggle(c, r, true),
            ["toggle-off"] = (c, r) => Toggle(c, r, false),
            ["knob"] = Knob,
        }
    );

    /// <summary>Adds what exists in many colours or steps.</summary>
    static Dictionary<string, Action<SKCanvas, SKRect>> WithStates(Dictionary<string, Action<SKCanvas, SKRect>> all)
    {
        // Each soap gives four names: "buy" becomes button-buy, button-buy-down, round-buy and
        // round-buy-down. The loop variables are new in each turn, so every lambda keeps its own
        // colour.
        foreach (var (name, color) in Soaps)
        {
            all["button-" + name] = (c, r) => Button(c, r, color, false);
            all["button-" + name + "-down"] = (c, r) => Button(c, r, color, true);
            all["round-" + name] = (c, r) => Round(c, r, color, false);
            all["round-" + name + "-down"] = (c, r) => Round(c, r, color, true);
        }
        // Assigning through the indexer replaces an entry of the same name without an error, so a
        // theme's word must differ from the endings of the stages listed above, such as "warm" or
        // "night".
        foreach (var theme in Festive)
            all["stage-" + theme.Word] = (c, r) => Themed(c, r, theme);
        // The end is included, so there is one picture more than there are steps: ring-0 is empty
        // and the last one has a share of exactly 1.
        for (int i = 0; i <= Skin.RingSteps; i++)
        {
            // The cast keeps the division from being cut to whole numbers, which would give 0 for
            // all steps but the last. Being declared inside the loop, `share` is also separate for
            // each lambda.
            float share = (float)i / Skin.RingSteps;
            all["ring-" + i] = (c, r) => Ring(c, r, share, Pal.Leaf);
        }
        for (int i = 0; i <= 10; i++)
        {
            // A `for` loop has a single `i` for all its turns. Without this copy each lambda would
            // see its final value, 11, by the time it draws.
            int lit = i;
            all["invite-" + i] = (c, r) => Invite(c, r, lit, false);
            all["invite-down-" + i] = (c, r) => Invite(c, r, lit, true);
        }
        return all;
    }

    /// <summary>
    /// The keys are copied here, so a name added to the table later could be drawn but would be
    /// missing from the list. The rectangle takes edges, not sizes: `w - Skin.Bleed` is the right
    /// edge, which leaves a box of w less twice the margin. An unknown name draws nothing, although
    /// `Sprites.Draw` still answers true for it, since that only tells whether the family exists.
    /// </summary>
    public static readonly Family Family = new("ui", [.. all.Keys], (c, name, w, h) =>
    {
        if (all.TryGetValue(name, out var draw))
            draw(c, new(Skin.Bleed, Skin.Bleed, w - Skin.Bleed, h - Skin.Bleed));
    });

    /// <summary>
    /// A property and not a field, because `WithStates` reads it while the table above is being
    /// initialised; a static field standing down here would still be null then. The same holds for
    /// `Festive`. The words become parts of picture names, so renaming one renames its four
    /// pictures.
    /// </summary>
    static IEnumerable<(string, SKColor)> Soaps =>
        [
            ("buy", Pal.Hex("#7DBB58")),
            ("use", Pal.Lagoon),
            ("close", Pal.Persimmon),
            ("dear", Pal.Hex("#CDBFC0")),
            ("quiet", Pal.Hex("#B9A6D6")),
            ("ember", Pal.Ember),
            ("honey", Pal.Honey),
            ("cream", Pal.Cream),
            ("lilac", Pal.Hex("#CFC6F2")),
            ("mist", Pal.Mist),
            ("blush", Pal.Blush),
            ("butter", Pal.Butter),
        ];

    /// <summary>Of what comes from a feast, the palm or friends.</summary>
    static Theme[] Festive => [Theme.Halloween, Theme.Honey, Theme.Christmas, Theme.Coconut, Theme.Cake, Theme.Picnic, Theme.Lanterns];

    /// <summary>
    /// Turns a place and a size into edges: R(10, 20, 30, 40) reaches to 40 on the right and 60 at
    /// the bottom.
    /// </summary>
    static SKRect R(float x, float y, float w, float h) => new(x, y, x + w, y + h);

    /// <summary>
    /// Moves all four edges inwards, so the box loses twice `by` in width and height; a negative
    /// `by` makes it grow.
    /// </summary>
    static SKRect In(SKRect r, float by) => new(r.Left + by, r.Top + by, r.Right - by, r.Bottom - by);

    static void Flat(SKCanvas c, SKRect r, float radius, SKColor color)
    {
        using var fill = Ink.Fill(color);
        c.DrawRoundRect(r, radius, radius, fill);
    }

    /// <summary>
    /// The gradient is laid in canvas coordinates from the box's own top to its bottom, so both
    /// colours are reached exactly at the edges wherever the box stands.
    /// </summary>
    static void Slope(SKCanvas c, SKRect r, float radius, SKColor top, SKColor bottom)
    {
        using var fill = Ink.Grad(0, r.Top, 0, r.Bottom, top, bottom);
        c.DrawRoundRect(r, radius, radius, fill);
    }

    /// <summary>
    /// The stroke is centred on the edge of the box: half of `width` lies outside it and has to fit
    /// into the margin.
    /// </summary>
    static void Line(SKCanvas c, SKRect r, float radius, SKColor color, float width)
    {
        using var stroke = Ink.Stroke(color, width);
        c.DrawRoundRect(r, radius, radius, stroke);
    }

    /// <summary>
    /// Has to be drawn before the shape that casts it, or it would lie on top. The rectangle is a
    /// struct, so moving it here leaves the caller's box where it was.
    /// </summary>
    static void Shadow(SKCanvas c, SKRect r, float radius, float down, float alpha, float blur)
    {
        using var soft = Ink.Blur(shade.A(alpha), blur);
        r.Offset(0, down);
        c.DrawRoundRect(r, radius, radius, soft);
    }

    static void Dashes(SKCanvas c, SKRect r, float radius, SKColor color, float width)
    {
        using var stroke = Ink.Stroke(color, width);
        // Dashes of 13 with gaps of 10. The phase of 4 starts inside the first dash, so only 9 of
        // it shows.
        using var dash = SKPathEffect.CreateDash([13, 10], 4);
        stroke.PathEffect = dash;
        // A box too thin for two separate rows gets a single line through its middle, and `radius`
        // plays no part. With a width of 4, as for "stitch", this holds up to a height of 8; the
        // outline of such a box would put its upper and lower dashes on top of each other.
        if (r.Height <= width * 2)
            c.DrawLine(r.Left, r.MidY, r.Right, r.MidY, stroke);
        else
            c.DrawRoundRect(r, radius, radius, stroke);
    }
}
