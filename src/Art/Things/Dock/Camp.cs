/*
 * Draws the furniture of the beach: trees, things hung between two posts, garden beds and fires.
 * Families map short names to methods that stand on the ground line y = 0 with up as negative, and
 * that paint from back to front, beginning with a shadow. The four lines share Posts, two of the
 * gardens share the fence from Bed, and the fires are put together from Flame and Logs. Campfires
 * and cold hearths come from one table, whose methods are told by a bool whether they burn.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The beach behind the dock: trees, lines, gardens and a fire for the evening.</summary>
static class Camp
{
    /// <summary>Burning or not.</summary>
    static readonly Dictionary<string, Action<Pen, bool>> fires = new()
    {
        ["small"] = SmallFire,
        ["stone"] = StoneRing,
        ["bowl"] = FireBowl,
        ["great"] = GreatFire,
    };

    /// <summary>
    /// Fires and Hearths both read the table above, so a new entry there shows up in both. The
    /// table has to stay above them, because static fields are set in the order of the text.
    /// </summary>
    public static readonly Family Trees = Furniture.Family(
            "tree",
            new()
            {
                ["pine"] = Pine,
                ["palm"] = Palm,
                ["willow"] = Willow,
                ["lantern"] = LanternTree,
            }
        ),
        Lines = Furniture.Family(
            "line",
            new()
            {
                ["clothesline"] = Washing,
                ["net"] = Net,
                ["pennants"] = Pennants,
                ["shell"] = Shells,
            }
        ),
        Gardens = Furniture.Family(
            "garden",
            new()
            {
                ["herb"] = Herbs,
                ["shell"] = ShellBed,
                ["rose"] = Roses,
                ["pumpkin"] = Pumpkins,
            }
        ),
        Fires = Furniture.Family("campfire", fires, (p, draw) => draw(p, true)),
        Hearths = Furniture.Family("hearth", fires, (p, draw) => draw(p, false));

    static void Pine(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 80, 13);
        p.Form("M-16,0 C-30,-80 40,-120 6,-210 L26,-222 C70,-130 6,-80 20,0 Z", Walnut, 8);
        // Crowns above -260, those at -282 and -346, get the brighter green, and the two lower
        // ones the darker.
        foreach (var (x, y, w, h) in new[] { (74f, -170f, 62f, 32f), (-52f, -206f, 74f, 38f), (30f, -282f, 80f, 46f), (12f, -346f, 46f, 32f) })
            p.Oval(x, y, w, h, y < -260 ? Leaf : Moss.Light(.1f), 10, q =>
                q.Flat(Shape.Oval(x - 12, y - h * .3f, w * .6f, h * .36f), Leaf.Light(.2f))
            );
    }

    static void Palm(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 80, 13);
        Resort.Palm(p, 0, 0, 1.75f, 4);
    }

    static void Willow(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 90, 14);
        p.Form("M-20,0 C-8,-80 -20,-150 -14,-220 L16,-220 C14,-150 14,-80 26,0 Z", Walnut.Light(.1f), 8);
        // Its hair falls to the ground on all sides.
        var strands = Enumerable.Range(-4, 9).Select(i => Shape.Round(i * 27 - 21, -350 + i * i * 7, 42, 262 - i * i * 7 - (i + 4) % 3 * 34, 21));
        // Nine strands start lower towards the sides, by i * i * 7. The same term is taken off
        // their length, so their ends depend only on (i + 4) % 3 and fall at -88, -122 or -156.
        // The union gives the crown and the strands one common outline.
        p.Form(Shape.Union([Shape.Oval(0, -288, 132, 100), .. strands]).Soft(14), Leaf, 11, q =>
        {
            for (int i = -4; i <= 4; i++)
                q.Line(i % 2 == 0 ? Moss.A(.5f) : Leaf.Light(.35f), 5, i * 15, -360 + i * i * 6, i * 25, -260 + i * i * 4, i * 27 + 8, -120);
            q.Flat(Shape.Oval(-34, -340, 44, 24), Leaf.Light(.25f));
        });
    }

    static void LanternTree(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 86, 14);
        p.Form(
            "M-20,0 C-10,-90 -20,-140 -70,-200 L-50,-212 C-16,-180 0,-170 4,-220 L20,-220 C16,-170 40,-190 70,-226 L86,-210 C40,-150 14,-90 24,0 Z",
            Walnut,
            8
        );
        // The large crown comes last and overlaps the two at the sides. It is the only one with a
        // radius over 70, and so the lighter one.
        foreach (var (x, y, r) in new[] { (-78f, -238f, 56f), (76f, -250f, 58f), (0f, -300f, 76f) })
            p.Oval(x, y, r, r * .84f, Hex("#F4A9C0").Light(r > 70 ? .2f : 0), 10);
        foreach (var (x, y) in new[] { (-92f, -176f), (-36f, -210f), (42f, -206f), (96f, -186f) })
        {
            // The glow fades to nothing at 50, the radius of the circle, so no edge can be seen.
            // It is disposed before the lantern is drawn over it.
            using (var glow = Ink.Glow(x, y, 50, Hex("#FFE6A0").A(.55f), Hex("#FFE6A0").A(0)))
                p.Canvas.DrawCircle(x, y, 50, glow);
            Icons.Draw(p.Canvas, "lantern", x, y, 52);
        }
    }

    /// <summary>
    /// The posts span 144 to 160 on either side. The ropes of the callers are tied at 152, the
    /// middle of a post, so both have to move together.
    /// </summary>
    static void Posts(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 160, 10);
        p.Both(q => q.Box(144, -196, 16, 196, 6, Teak, 5));
    }

    static void Washing(Pen p)
    {
        Posts(p);
        p.Line(Cream, 4, -152, -184, 0, -160, 152, -184);
        foreach (var (x, color, w) in new[] { (-92f, Rose, 54f), (-22f, Mist, 50f), (50f, Butter, 56f) })
            p.Form(Shape.Poly(x - w / 2, -170, x + w / 2, -168, x + w / 2 + 4, -92, x - w / 2 - 2, -94).Soft(5), color, 6, q =>
                q.Area(x - 40, -112, 90, 7, Cream)
            );
        p.Put(108, -140, .5f, q => Icons.Draw(q.Canvas, "socks", 0, 0, 100));
    }

    static void Net(Pen p)
    {
        Posts(p);
        // The clip below holds until Restore, and without this pair it would also cut whatever is
        // drawn next on the canvas.
        p.Canvas.Save();
        using var net = "M-150,-180 C-60,-156 60,-156 150,-180 C140,-90 100,-40 40,-60 C0,-30 -50,-30 -70,-64 C-110,-60 -144,-100 -150,-180 Z".Path();
        p.Flat(net, Lagoon.A(.22f));
        p.Canvas.ClipPath(net, SKClipOperation.Intersect, true);
        // Two sets of slanting lines, 26 apart, that cross at right angles: each runs 180 across
        // and 180 down. The invariant format keeps a culture's own minus sign out of the path
        // data.
        for (int i = -16; i < 17; i++)
            p.Edge(FormattableString.Invariant($"M{i * 26 - 90},-200 L{i * 26 + 90},-20 M{i * 26 + 90},-200 L{i * 26 - 90},-20"), Deep.A(.75f), 2.8f);
        p.Canvas.Restore();
        // After Restore, since the clip would cut off the outer half of this line.
        p.Edge(net, Deep, 5);
        Icons.Draw(p.Canvas, "starfish", -54, -110, 42);
        Icons.Draw(p.Canvas, "fish", 44, -102, 50, -14);
        for (int i = -2; i < 3; i++)
            p.Oval(i * 60, -172 + Math.Abs(i) * 3, 9, 9, Persimmon, 3);
    }

    static void Pennants(Pen p)
    {
        Posts(p);
        SKColor[] flags = [Persimmon, Butter, Lagoon, Cream, Rose, Hex("#8CCBE0")];
        foreach (int row in new[] { 0, 1 })
        {
            p.Line(Plum, 3, -152, -186 + row * 64, 0, -154 + row * 64, 152, -186 + row * 64);
            // Seven pennants that follow the sag of the rope. In the upper row y is -156 at x = 0
            // and about -173 at x = -126, where 1 - x * x / 23000 is down to .31.
            for (int i = 0; i < 7; i++)
            {
                float x = -126 + i * 42,
                    y = -180 + row * 64 + (1 - x * x / 23000) * 24;
                // Six colours for seven flags. The lower row begins three further on, with Cream,
                // so that equal colours don't hang below each other.
                p.Form(Shape.Poly(x - 17, y, x + 17, y, x, y + 42).Soft(3), flags[(i + row * 3) % 6], 4, null, 2.8f);
            }
        }
    }

    static void Shells(Pen p)
    {
        Posts(p);
        p.Box(-164, -200, 328, 15, 7, Hex("#CDB7A0"), 5);
        string[] charms = ["shell", "starfish", "shell", "star"];
        for (int i = 0; i < 9; i++)
        {
            // The remainder makes uneven lengths that are the same at every drawing: 62, 99, 86,
            // 73 and so on, always from 62 to 111.
            float x = -128 + i * 32,
                down = 62 + i * 37 % 50;
            p.Line(Cream, 3, x, -186, x, -186 + down);
            // The charm's middle is 10 below the end of the thread, and at a size of 34 it covers
            // that end.
            Icons.Draw(p.Canvas, charms[i % 4], x, -176 + down, 34);
            p.Oval(x, -186 + down * .45f, 5, 5, i % 2 == 0 ? Rose : Lagoon, 2, null, 2.6f);
        }
    }

    /// <summary>
    /// Callers draw this after their plants, so that the slats hide the stems.
    /// </summary>
    static void Bed(Pen p, SKColor fence)
    {
        for (int i = 0; i < 9; i++)
            p.Box(-130 + i * 30, -40, 22, 40, 8, i % 2 == 0 ? fence : fence.Light(.2f), 4);
    }

    static void Herbs(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 138, 13);
        // The herbs turn around a foot at y = -30, which the fence of 40 hides. The remainder
        // spreads their lean from -15 to 10 degrees: -15, 2, -11, 6, -7, 10.
        for (int i = 0; i < 6; i++)
            p.Put(-104 + i * 42, -30, .62f, i * 17 % 30 - 15, q => Icons.Draw(q.Canvas, i % 2 == 0 ? "catnip" : "leaf", 0, -44, 100));
        Bed(p, Teak);
    }

    static void ShellBed(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 138, 13);
        p.Form("-130,-10 -100,-52 -30,-62 50,-58 110,-46 130,-10 0,0", Hex("#F2DDB0"), 6);
        foreach (
            var (x, y, icon, size) in new[]
            {
                (-82f, -62f, "shell", 62f),
                (-20f, -78f, "starfish", 56f),
                (40f, -72f, "shell", 68f),
                (92f, -54f, "starfish", 46f),
            }
        )
            Icons.Draw(p.Canvas, icon, x, y, size, x * .2f);
        // The stones go last and cover the lower edge of the sand.
        for (int i = 0; i < 9; i++)
            p.Oval(-120 + i * 30, -12, 19, 14, i % 2 == 0 ? Hex("#C9C2D2") : Hex("#DCD2C8"), 4);
    }

    static void Roses(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 138, 13);
        foreach (var (x, y, r) in new[] { (-84f, -58f, 44f), (84f, -58f, 44f), (0f, -76f, 54f) })
            p.Oval(x, y, r, r * .86f, Moss.Light(.1f), 9);
        foreach (
            var (x, y, color) in new[]
            {
                (-104f, -70f, Rose),
                (-66f, -54f, Cream),
                (-34f, -92f, Rose),
                (8f, -72f, Butter),
                (34f, -104f, Rose),
                (70f, -70f, Cream),
                (106f, -62f, Rose),
            }
        )
        {
            p.Oval(x, y, 17, 17, color, 4, null, 2.8f);
            // One curl, written around 0, 0, is moved onto each rose and takes a darker shade of
            // its colour.
            p.Edge("M-3,-1 C-5,-8 6,-8 5,0 C5,7 -8,7 -9,-2".Path().At(x, y), color.Dark(.3f), 2.6f);
        }
        Bed(p, Cream);
    }

    static void Pumpkins(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 138, 13);
        p.Cord(Moss, 5, -130, -20, -70, -60, 0, -30, 70, -70, 130, -24);
        // The scale would thicken the lines too, so the width is divided by it: 3.5 / 1.8 * 1.8 is
        // 3.5 again, and the three pumpkins get equal outlines.
        foreach (var (x, y, size) in new[] { (-76f, -44f, 1.35f), (78f, -46f, 1.45f), (2f, -58f, 1.8f) })
            p.Put(x, y, size, x * .08f, q => Emblems.Draw(q with { Width = 3.5f / size }, "pumpkin"));
        for (int i = 0; i < 5; i++)
            Icons.Draw(p.Canvas, "leaf", -112 + i * 56, -14, 42, i * 40);
    }

    /// <summary>
    /// Draws nothing when the fire is out, so callers can use the same steps for both states. The
    /// point x, y is the foot of the flame, which is 104 * size high.
    /// </summary>
    static void Flame(bool burns, Pen p, float x, float y, float size)
    {
        if (!burns)
            return;
        // Keeps the glow within 104 units of the middle: at x = 36 and size 1.1 it is 68 and not
        // 110. So x has to stay below 104 on either side, or no radius is left.
        float far = MathF.Min(100 * size, 104 - MathF.Abs(x));
        using (var glow = Ink.Glow(x, y - 52, far, Hex("#FFB45C").A(.45f), Hex("#FFB45C").A(0)))
            p.Canvas.DrawCircle(x, y - 52, far, glow);
        p.Put(x, y, size, q =>
        {
            q.Form("M0,-104 C14,-78 44,-66 40,-28 C38,0 -38,0 -40,-28 C-42,-50 -24,-56 -22,-78 C-10,-70 0,-84 0,-104 Z", Persimmon, 6);
            q.Flat("M4,-66 C10,-48 26,-42 22,-20 C20,-4 -20,-4 -22,-20 C-22,-36 -8,-40 -8,-52 C0,-48 4,-56 4,-66 Z", Honey);
            q.Flat(Shape.Oval(0, -16, 10, 11), Butter);
        });
    }

    static void Logs(Pen p, float size) => p.Put(0, 0, size, q =>
        {
            foreach (int turn in new[] { -14, 14 })
                q.Put(0, -12, 1, turn, r =>
                {
                    r.Box(-62, -11, 124, 22, 9, Walnut, 5);
                    // The cut end is on the left of one log and on the right of the other, so one
                    // shows at each side.
                    r.Oval(turn < 0 ? -56 : 56, 0, 8, 10, Flax, 2, null, 2.8f);
                });
        });

    static void SmallFire(Pen p, bool burns)
    {
        Ink.Shadow(p.Canvas, 3, -2, 66, 11);
        // The flame comes before the logs, which then cover its foot. The other fires do the same
        // with their wood or bowl.
        Flame(burns, p, 0, -12, .85f);
        Logs(p, .9f);
    }

    static void StoneRing(Pen p, bool burns)
    {
        Ink.Shadow(p.Canvas, 3, -2, 86, 13);
        Flame(burns, p, 0, -18, 1.1f);
        Logs(p, .92f);
        // The middle stone is lowest, at -8, and the outer ones rise to -17, like the near side of
        // a ring. The remainder shuffles the shades: 0, .3, .6, .9, .2, .5, .8.
        for (int i = 0; i < 7; i++)
            p.Oval(-78 + i * 26, -8 + Math.Abs(i - 3) * -3, 18, 14, Mix(Hex("#B9B3C6"), Hex("#D9CFC8"), i * 53 % 10 / 10f), 5);
    }

    static void FireBowl(Pen p, bool burns)
    {
        Ink.Shadow(p.Canvas, 3, -2, 70, 12);
        Flame(burns, p, 0, -62, 1.05f);
        p.Both(q => q.Cord("M30,-30 L44,-2", Hex("#5B5470"), 8));
        p.Form("M-76,-72 L76,-72 C70,-34 40,-20 0,-20 C-40,-20 -70,-34 -76,-72 Z".Soft(6), Hex("#6C6590"), 8, q => q.Paw(0, -44, 1, Persimmon));
    }

    static void GreatFire(Pen p, bool burns)
    {
        Ink.Shadow(p.Canvas, 3, -2, 92, 14);
        p.Both(q => q.Cord("M16,-120 L72,-6", Walnut, 13));
        Flame(burns, p, -34, -16, 1.05f);
        Flame(burns, p, 36, -16, 1.1f);
        // The tallest flame is drawn after the two at the sides and so stands in front of them.
        Flame(burns, p, 0, -14, 1.6f);
        Logs(p, 1.25f);
    }
}
