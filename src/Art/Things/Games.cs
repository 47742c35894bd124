/*
 * Draws what guests play with: a dart board and dart, the scenes of cabin and porch, and two sets
 * of dice. The private Family method turns a dictionary of names into a family, where a Thing
 * gives its nominal size and a drawing around the origin. On a request the name is looked up, and
 * the drawing is scaled and moved to the middle of the box. The two scenes take a rounded
 * rectangle as their ground and paint the rest inside it from back to front.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What special guests play with.</summary>
static class Games
{
    /// <summary>Drawn around the middle of its box.</summary>
    readonly record struct Thing(float Wide, float High, Action<Pen> Draw)
    {
        public static implicit operator Thing((float Wide, float High, Action<Pen> Draw) it) => new(it.Wide, it.High, it.Draw);
    }

    static readonly SKColor bone = Hex("#FFFDF4"),
        planks = Hex("#C98F62");

    /// <summary>The board is drawn around its middle, and all of its face counts.</summary>
    public static readonly Family Darts = Family(
        "darts",
        new()
        {
            ["board"] = (240, 240, Board),
            ["dart"] = (104, 104, Dart),
            ["cabin"] = (880, 640, Cabin),
        }
    );

    /// <summary>
    /// The eyes of the faces one to six, as x,y pairs around the middle. Dice walks through this
    /// array while the class initialises, so it has to stay above Dice.
    /// </summary>
    static readonly string[] pips = ["0,0", "-24,-24 24,24", "-26,-26 0,0 26,26", "-24,-24 24,-24 -24,24 24,24", "-26,-26 26,-26 0,0 -26,26 26,26", "-24,-28 24,-28 -24,0 24,0 -24,28 24,28"];

    public static readonly Family Tables = Family("porch", new() { ["night"] = (880, 560, Porch) });

    /// <summary>One to six: the player's die of bone, and the pumpkin's, which glows.</summary>
    public static readonly Family Dice = Family(
        "die",
        pips.Index().SelectMany(face => new (string, Thing)[]
            {
                ($"{face.Index + 1}", (104, 104, p => Die(p, face.Item, bone, face.Index == 0 ? Ember : Plum))),
                ($"pumpkin-{face.Index + 1}", (104, 104, p => Die(p, face.Item, Hex("#F39A3F"), Hex("#FFF0A8")))),
            })
            .ToDictionary()
    );

    /// <summary>
    /// Takes the smaller of the two ratios, so a drawing keeps its shape and fits: the board in a
    /// box of 120 by 240 gets min(0.5, 1) = 0.5 and is centred at 60, 120. An unknown name draws
    /// nothing.
    /// </summary>
    static Family Family(string word, Dictionary<string, Thing> all) =>
        new(word, [.. all.Keys], (c, name, w, h) =>
        {
            if (all.TryGetValue(name, out var thing))
                new Pen(c).Put(w / 2, h / 2, Math.Min(w / thing.Wide, h / thing.High), thing.Draw);
        });

    /// <summary>Hangs from a line by two cords.</summary>
    static void Board(Pen p)
    {
        foreach (int side in new[] { -1, 1 })
            p.Cord(Flax, 4, side * 34, -50, side * 20, -112);
        p.Oval(0, 0, 70, 70, Walnut, 8);
        foreach (var (r, color) in new[] { (60f, Cream), (46f, Lagoon), (32f, Cream), (18f, Ember) })
            p.Dot(0, 0, r, color);
        // Twelve wires, turned by 15, 45 and so on to 345 degrees. They run from 19 to 59 out,
        // between the inner disc of 18 and the edge of the rings at 60.
        for (int i = 0; i < 12; i++)
            p.Put(0, 0, 1, i * 30 + 15, q => q.Line(Plum.A(.22f), 2, 0, -19, 0, -59));
        p.Paw(0, 2, .8f, Butter);
    }

    /// <summary>Its point is up.</summary>
    static void Dart(Pen p)
    {
        p.Form("M0,-48 L4,-22 L-4,-22 Z", Hex("#C9D3DE"), 2, null, 3);
        foreach (int side in new[] { -1, 1 })
            p.Form($"M{side * 2},14 L{side * 19},26 L{side * 19},46 L{side * 2},38 Z".Soft(4), Ember, 4, null, 3);
        p.Box(-6, -24, 12, 34, 5, Honey, 3, q => q.Area(-8, -10, 16, 4, Ember), 3);
        p.Box(-3.5f, 8, 7, 38, 3, Cream, 2, null, 3);
    }

    static void Cabin(Pen p) => p.Form(Shape.Round(-440, -320, 880, 640, 22), planks, 0, q =>
    {
        for (int row = 0; row < 7; row++)
        {
            float y = -330 + row * 88,
                joint = row % 2 == 0 ? -160 : 210;
            q.Area(-450, y, 900, 88, row % 2 == 0 ? planks : planks.Light(.1f));
            q.Area(-450, y + 82, 900, 6, planks.Dark(.22f));
            q.Area(joint, y, 5, 84, planks.Dark(.22f));
            foreach (int side in new[] { -14, 16 })
                q.Dot(joint + side, y + 42, 4, planks.Dark(.34f));
        }
        // The line on which the board runs.
        q.Edge("M-450,-275 L450,-275", Flax.Dark(.2f), 7);
        q.Area(-450, 236, 900, 100, planks.Dark(.3f));
        q.Area(-450, 236, 900, 9, planks.Dark(.44f));
        foreach (int side in new[] { -1, 1 })
            Porthole(q, side * 330, 20);
    });

    static void Porthole(Pen p, float x, float y) => p.Oval(x, y, 74, 74, Honey, 9, q =>
    {
        q.Dot(x, y, 56, Lagoon);
        q.Flat(Shape.And(Shape.Oval(x, y, 56, 56), Shape.Round(x - 60, y - 60, 120, 70, 0)), Sky);
        q.Line(White.A(.7f), 5, x - 34, y - 18, x - 18, y - 38, x + 4, y - 44);
    });

    /// <summary>The porch at night, with a table in front.</summary>
    static void Porch(Pen p) => p.Form(Shape.Round(-440, -280, 880, 560, 22), Night.Light(.08f), 0, q =>
    {
        // A disc of Butter, then a smaller one in the colour of the ground, 24 to the right and 14
        // up, which leaves a crescent. If the ground changes colour, the second disc must change
        // with it.
        q.Dot(0, -160, 62, Butter);
        q.Dot(24, -174, 54, Night.Light(.08f));
        foreach (var (x, y, r) in new[] { (-380f, -220f, 9f), (-250f, -150f, 6f), (-120f, -230f, 7f), (130f, -226f, 6f), (270f, -190f, 9f), (390f, -120f, 6f), (-400f, -60f, 6f) })
            q.Flat(Shape.Star(x, y, r, .3f, 4), Butter.A(.9f));
        foreach (int side in new[] { -1, 1 })
            q.Put(side * 396, 10, 1, r => Icons.Draw(r.Canvas, "lantern", 0, 0, 90));
        q.Area(-450, 50, 900, 240, Walnut);
        q.Area(-450, 50, 900, 14, Teak);
        foreach (var y in new[] { 130f, 210f })
            q.Area(-450, y, 900, 5, Walnut.Dark(.26f));
    });

    /// <summary>
    /// The darker body shows 4 above the lighter face and 10 below it, which gives the die its
    /// depth. A single eye is drawn larger, 13 against 9; it is known by the text "0,0", so that
    /// entry of pips and this test must agree.
    /// </summary>
    static void Die(Pen p, string eyes, SKColor side, SKColor eye)
    {
        p.Box(-46, -46, 92, 94, 20, side.Dark(.12f), 6);
        p.Flat(Shape.Round(-41, -42, 82, 80, 17), side.Light(.25f));
        p.Spots(eyes, eyes == "0,0" ? 13 : 9, eyes == "0,0" ? 13 : 9, eye);
    }
}
