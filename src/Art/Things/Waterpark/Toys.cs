/*
 * Draws the toys that float in the pool, with each painter listed under a name in one family. The
 * family's function first draws a pale ring at the waterline and then runs the painter on the same
 * pen, so the toy covers the part of the ring behind it. The water lies near y 0, and hulls and
 * bodies dip a few units below it. Parts are painted from back to front, with joints tucked under
 * what comes later.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What floats in the pool, by rising folly.</summary>
static class Toys
{
    public static readonly Family Family = Furniture.Family<Action<Pen>>(
        "toy",
        new()
        {
            ["ducks"] = Ducks,
            ["boat"] = PaperBoat,
            ["sandbox"] = Sandbox,
            ["ball"] = BeachBall,
            ["bucket"] = Bucket,
            ["whale"] = Whale,
            ["crocodile"] = Crocodile,
            ["turtle"] = Turtle,
            ["swan"] = Swan,
            ["submarine"] = Submarine,
            ["octopus"] = Octopus,
            ["lampion"] = Lampion,
        },
        (p, draw) =>
        {
            // The ring is 106 to either side of the middle, so a wider toy would hide its ends.
            p.Edge(Shape.Oval(0, 2, 106, 20), White.A(.75f), 5);
            draw(p);
        }
    );

    /// <summary>
    /// The glint moves up and to the left in proportion to the radius, so it stays inside the pupil
    /// at any size. For r = 7 it is 2.1 to the left, 2.45 up and 2.52 in radius. Call it after the
    /// head is painted, or the head covers it.
    /// </summary>
    static void Eye(Pen p, float x, float y, float r = 7)
    {
        p.Dot(x, y, r, Plum);
        p.Dot(x - r * .3f, y - r * .35f, r * .36f, White);
    }

    /// <summary>
    /// The beak begins at x 38 and the head reaches to 46, so the head is painted after it and
    /// hides its root.
    /// </summary>
    static void Duck(Pen p, SKColor down)
    {
        p.Form("-44,-14 -30,-36 4,-34 18,-44 44,-50 40,-14 18,4 -26,4", down, 8, q => q.Line(down.Dark(.2f), 4, -18, -20, 0, -10, 18, -22));
        p.Form("M38,-62 L60,-56 L40,-48 Z".Soft(4), Persimmon, 2);
        p.Oval(22, -62, 24, 23, down, 7);
        Eye(p, 28, -66, 5);
    }

    static void Ducks(Pen p)
    {
        // The two small ducks come first, so the big one floats before them. Their line width is
        // scaled with them: 5 at .62 comes out at 3.1.
        p.Put(-66, -8, .62f, q => Duck(q with { Width = 5 }, Butter));
        p.Put(74, -2, .56f, q => Duck(q with { Width = 5 }, Cream));
        p.Put(0, 0, 1.15f, q => Duck(q, Honey));
    }

    static void PaperBoat(Pen p)
    {
        // The sail's foot at -44 lies 12 below the rim of the hull at -56, so the hull hides it.
        // The darker half from x 0 on makes the fold.
        p.Form("M-34,-44 L0,-118 L34,-44 Z".Soft(4), Hex("#F4F0FA"), 7, q => q.Flat("M0,-120 L40,-40 L0,-40 Z", Hex("#DCD3EE")));
        p.Form("M-98,-56 L98,-56 L58,6 L-58,6 Z".Soft(5), White, 8, q =>
        {
            q.Flat("M-30,-60 L0,10 L30,-60 Z", Hex("#E6DEF2"));
            q.Put(52, -30, 1, r => r.Paw(0, 0, .9f, Rose));
        });
    }

    static void Sandbox(Pen p)
    {
        // Sand, castle and spade go before the tub. The heap ends at -44, just below the tub's rim
        // at -48, so its lower edge isn't seen.
        p.Form("-72,-44 -40,-66 0,-58 40,-74 74,-44", Hex("#F5DDA6"), 6);
        p.Form("M-20,-56 L-20,-88 L-12,-88 L-12,-80 L-4,-80 L-4,-88 L4,-88 L4,-80 L12,-80 L12,-88 L20,-88 L20,-56 Z".Soft(2), Hex("#EBCB8A"), 4);
        p.Cord(red, 5, 54, -56, 70, -94);
        p.Form("M-96,-48 L96,-48 L80,6 L-80,6 Z".Soft(10), Lagoon, 8, q => q.Area(-110, -30, 220, 12, Cream));
        Icons.Draw(p.Canvas, "starfish", -46, -20, 34);
    }

    /// <summary>
    /// Filled after Family, since static fields follow the order of the text, so the painters can
    /// use it only once the class is set up.
    /// </summary>
    static readonly SKColor red = Hex("#E5484D");

    static void BeachBall(Pen p)
    {
        p.Oval(0, -58, 66, 64, Cream, 11, q =>
        {
            SKColor[] colors = [red, Honey, Lagoon];
            // Three wedges turned by 20, 140 and 260 degrees meet at -6, -70. That is off the
            // ball's middle, which makes it look tipped. They reach beyond the ball's edge, the
            // cream shows between them, and the white dot covers the point where they meet.
            for (int i = 0; i < 3; i++)
                q.Flat("M0,0 C-26,-40 -22,-90 0,-120 C26,-92 40,-40 0,0 Z".Path().At(-6, -70, 1, i * 120 + 20), colors[i]);
            q.Dot(-6, -70, 10, White);
        });
        p.Shine(-30, -92, 1.4f);
    }

    static void Bucket(Pen p)
    {
        p.Both(q => q.Cord(Teak, 8, 84, 0, 62, -170));
        p.Cord(Teak, 7, -64, -168, 64, -168);
        // Turned by 24 degrees about 0, -116, the right end of the rim lands near 64, -136. The
        // stream below starts close to that point, so it has to move whenever the bucket's place
        // or turn changes.
        p.Put(0, -116, 1, 24, q =>
        {
            q.Form("M-50,-44 L50,-44 L38,40 L-38,40 Z".Soft(9), Honey, 8, r => r.Area(-60, -16, 120, 16, red));
            q.Oval(0, -44, 50, 13, Hex("#7FD8E0"), 4);
        });
        Ponds.Stream(p, 58, -134, 76, -14);
    }

    static void Whale(Pen p)
    {
        // The spout starts at -92, and the body painted later covers its foot. Only one side is
        // written out, as Both adds the other.
        p.Both(q => q.Edge("M0,-92 C0,-126 14,-140 34,-128", Hex("#9BE3E0"), 9));
        p.Both(q => q.Dot(38, -116, 5, Hex("#9BE3E0")));
        p.Form("M62,-44 C78,-54 80,-78 74,-92 L98,-80 L122,-92 C124,-60 104,-28 74,-20 Z".Soft(5), Hex("#5F9FD0"), 5);
        p.Form("-98,-40 -74,-84 -20,-94 44,-70 84,-36 60,0 0,8 -70,4", Hex("#6FB2E0"), 11, q =>
        {
            q.Flat("-104,-22 -40,-14 40,-16 60,20 -90,20", Cream);
            q.Flat(Shape.Oval(-72, -34, 10, 6), Rose);
        });
        Eye(p, -58, -50);
        p.Line(Plum, 4, -88, -30, -74, -22, -60, -26);
    }

    static void Crocodile(Pen p)
    {
        // Four spikes stand side by side, 24 wide and 24 apart, from 4 to 100. Their bases at -42
        // vanish under the back, which is painted next.
        for (int i = 0; i < 4; i++)
            p.Form(Shape.Poly(4 + i * 24, -42, 16 + i * 24, -64, 28 + i * 24, -42).Soft(4), Moss, 3);
        p.Form("-106,-16 -94,-36 -44,-38 -30,-58 4,-56 20,-44 80,-40 108,-20 84,4 -60,6", Leaf, 9, q =>
            q.Flat("-112,-8 -20,-14 110,-10 90,14 -100,14", Hex("#E4F2B8"))
        );
        foreach (int x in new[] { -26, -4 })
        {
            p.Oval(x, -62, 12, 12, Cream, 3);
            Eye(p, x - 1, -61, 5.4f);
        }
        // The teeth are 8 wide with gaps of 8, from -98 to -42, and go over the finished jaw.
        for (int i = 0; i < 4; i++)
            p.Flat(Shape.Poly(-98 + i * 16, -18, -90 + i * 16, -18, -94 + i * 16, -9), White);
        p.Dot(-92, -36, 3.6f, Moss);
    }

    static void Turtle(Pen p)
    {
        // Flippers and head come before the shell, which hides where they join. The rim goes last
        // and covers the shell's lower edge.
        p.Both(q => q.Oval(74, -2, 26, 12, Leaf, 4));
        p.Oval(-88, -34, 25, 22, Leaf, 6);
        Eye(p, -94, -38, 5);
        p.Line(Plum, 3.4f, -102, -26, -94, -22, -86, -26);
        p.Form("M-74,-8 C-70,-84 70,-84 74,-8 Z".Soft(6), Teak, 10, q =>
        {
            foreach (var (x, y) in new[] { (0f, -44f), (-38f, -22f), (38f, -22f) })
                q.Flat(Shape.Star(x, y, 20, .9f, 6, 0), Hex("#D9A468"));
        });
        p.Box(-80, -16, 160, 18, 9, Hex("#E9D08A"), 4);
    }

    static void Swan(Pen p)
    {
        p.Form("-84,-22 -66,-58 -20,-54 30,-46 84,-70 96,-34 60,4 -50,8", White, 10, q =>
        {
            q.Line(Hex("#D9CBE6"), 5, -20, -30, 20, -18, 70, -40);
            q.Line(Hex("#D9CBE6"), 5, -10, -14, 20, -4, 56, -20);
        });
        // The neck is laid over the body and its upper end at -38, -132 falls inside the head,
        // which is painted after it.
        p.Cord("M-58,-40 C-66,-84 -16,-96 -38,-132", White, 25, Pal.Line(White));
        p.Oval(-46, -138, 22, 18, White, 6);
        p.Form("M-64,-146 L-92,-134 L-64,-126 Z".Soft(4), Persimmon, 3);
        Eye(p, -50, -142, 4.6f);
        Icons.Draw(p.Canvas, "crown", -40, -164, 38, 8);
    }

    static void Submarine(Pen p)
    {
        // Each part hides the foot of the one before: the periscope reaches 8 into the tower, and
        // the tower ends at -60, below the top of the hull.
        p.Cord("M4,-96 L4,-132 L-22,-132", Honey, 8);
        p.Box(-26, -104, 60, 44, 12, Honey, 6);
        p.Form("M84,-60 L116,-66 L116,-6 L84,-14 Z".Soft(6), Persimmon, 4);
        p.Form("-100,-34 -80,-66 0,-72 74,-64 98,-36 74,-2 0,4 -80,0", Honey, 10, q => q.Area(-110, -16, 220, 10, Persimmon));
        foreach (int x in new[] { -52, 0, 52 })
            p.Oval(x, -42, 17, 17, Hex("#BFEAF0"), 4, q => q.Line(White, 4, x - 7, -40, x + 2, -50));
    }

    /// <summary>A paper lantern on a raft of leaves, and two small ones that follow it.</summary>
    static void Lampion(Pen p)
    {
        // Draws one lantern standing at the pen's origin, so Put alone decides place and size. The
        // glow goes under the ribs, which are a darker shade of whatever paper is given.
        void Light(Pen q, SKColor paper)
        {
            q.Form("-52,-6 0,-16 52,-6 0,10", Leaf, 6);
            q.Form("M-30,-16 C-46,-46 -46,-70 -30,-98 L30,-98 C46,-70 46,-46 30,-16 Z".Soft(5), paper, 9, r =>
            {
                r.Flat(Shape.Oval(0, -46, 24, 30), Butter);
                foreach (int y in new[] { -36, -57, -78 })
                    r.Line(paper.Dark(.16f), 3, -46, y, 46, y);
            });
            q.Box(-22, -106, 44, 10, 4, Teak, 3);
        }
        // The followers are painted first so that the large lantern overlaps them where they meet.
        p.Put(-72, -2, .5f, q => Light(q with { Width = 5 }, Hex("#F2929A")));
        p.Put(76, 2, .46f, q => Light(q with { Width = 5 }, Hex("#8CCBE0")));
        p.Put(0, 0, 1.1f, q => Light(q, Persimmon));
    }

    static void Octopus(Pen p)
    {
        SKColor skin = Hex("#C98AD6");
        // Each arm is worked out from the x of its ring: for 92 it leaves the body at about 32,
        // bends at about 74 and ends at 92. A negative x gives the mirrored arm. The body comes
        // after the loop and hides the inner ends.
        foreach (var (x, color) in new[] { (-92f, red), (-46f, Honey), (46f, Lagoon), (92f, Leaf) })
        {
            p.Cord(skin, 12, x * .35f, -44, x * .8f, -58, x, -24);
            p.Form(Shape.Cut(Shape.Oval(x, -10, 24, 12), Shape.Oval(x, -12, 9, 4)), color, 4);
        }
        p.Form("M-48,-30 C-72,-140 72,-140 48,-30 C30,-14 -30,-14 -48,-30 Z", skin, 11, q => q.Both(r => r.Flat(Shape.Oval(30, -50, 9, 6), Rose)));
        p.Both(q => q.Dot(17, -68, 7, Plum));
        p.Line(Plum, 4, -8, -52, 0, -47, 8, -52);
        p.Form("M-30,-116 L30,-116 L0,-152 Z".Soft(6), Butter, 5, q => q.Area(-20, -130, 40, 6, red));
    }
}
