/*
 * Draws the ponds, and the same ponds without fish, from one shared dictionary. Draw works in
 * layers: a cascade at the back, the far rim, the water with its glints, the floating things, the
 * near rim, and last the spout with its stream. Edge is called twice for this reason and decides
 * by its `behind` flag what belongs to which pass. Positive y is nearer to the viewer. Koi and
 * Stream are public and depend only on their arguments.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Water to look at while waiting. The origin is the middle of the water.</summary>
static class Ponds
{
    enum Rim
    {
        Stones,
        Tub,
        Marble,
        Shell,
        Rocks,
    }

    enum Spout
    {
        Bamboo,
        Fish,
        Frog,
        Fountain,
        /// <summary>
        /// Not handled by Pour: it stands behind the pond, so Draw paints it before anything but
        /// the shadow.
        /// </summary>
        Cascade,
    }

    /// <summary>
    /// Water holds two hex colours without the #, the far edge first. Afloat holds three names with
    /// single spaces between them, because Draw reads three places.
    /// </summary>
    sealed record Pond(Rim Rim, Spout Spout, string Water, string Afloat);

    /// <summary>
    /// Half the width and half the height of the water, which is 364 by 132 in all.
    /// </summary>
    const float Wide = 182,
        High = 66;

    /// <summary>
    /// Must stay above the two families: static fields are set in the order they are written, and
    /// both read the dictionary's keys straight away.
    /// </summary>
    static readonly Dictionary<string, Pond> ponds = new()
    {
        ["koi"] = new(Rim.Stones, Spout.Bamboo, "3C9FAE 8FE0D6", "koi lily koi"),
        ["lemons"] = new(Rim.Tub, Spout.Bamboo, "6FBBA8 CBEFD2", "lemon lemon lemon"),
        ["frogs"] = new(Rim.Stones, Spout.Frog, "5FA97C B7E2A0", "lily koi lily"),
        ["lagoon"] = new(Rim.Shell, Spout.Fish, "4AA3C8 A9E6EE", "shell koi starfish"),
        ["roses"] = new(Rim.Marble, Spout.Fountain, "6E9BD8 C9E0F8", "blossom koi blossom"),
        ["cascade"] = new(Rim.Rocks, Spout.Cascade, "2F8FA8 86DCD0", "koi coconut koi"),
    };

    public static readonly Family Family = Furniture.Family("pond", ponds, (p, pond) => Draw(p, pond, pond.Afloat));

    /// <summary>The same ponds before the fish moved in.</summary>
    public static readonly Family Waters = Furniture.Family("water", ponds, (p, pond) => Draw(p, pond, pond.Afloat.Replace("koi", "")));

    /// <summary>
    /// The list of floating things is passed apart from the pond so that both families can share
    /// the rest.
    /// </summary>
    static void Draw(Pen p, Pond pond, string things)
    {
        var water = pond.Water.Split(' ');
        Ink.Shadow(p.Canvas, 6, 14, 214, 84, .30f);
        if (pond.Spout == Spout.Cascade)
            Cascade(p);
        Edge(p, pond.Rim, behind: true);
        // The gradient runs from the first colour at the top of the water to the second at the
        // bottom. Its rectangle is larger than the oval, so no edge is left unpainted.
        p.Oval(0, 0, Wide, High, Pal.Hex("#" + water[0]), 0, q =>
        {
            using (var depth = Ink.Grad(0, -High, 0, High, Pal.Hex("#" + water[0]), Pal.Hex("#" + water[1])))
                q.Canvas.DrawRect(-200, -80, 400, 160, depth);
            foreach (var (x, y, w) in new[] { (-90f, -22f, 56f), (20f, 26f, 74f), (96f, -30f, 44f), (-40f, 44f, 50f) })
                q.Line(Pal.White.A(.55f), 4, x - w / 2, y, x, y + 4, x + w / 2, y);
        });
        // Empty entries must be kept. Without fish "koi lily koi" becomes " lily ", which splits
        // into "", "lily" and "", so the lily stays in its place and all three indexes exist.
        var afloat = things.Split(' ');
        // Place in the list, position and turn in degrees. Only koi use the turn; 168 makes the
        // third one swim against the first.
        foreach (var (i, x, y, turn) in new[] { (0, -46f, 0f, 12f), (1, -108f, 20f, 0f), (2, 62f, 30f, 168f) })
            Float(p, afloat[i], x, y, turn);
        Edge(p, pond.Rim, behind: false);
        Pour(p, pond.Spout);
    }

    /// <summary>
    /// Tub and Marble are drawn whole in the first pass, and the water then covers their middle.
    /// Their cases with `when behind` must stay above the empty one, which serves the second pass.
    /// </summary>
    static void Edge(Pen p, Rim rim, bool behind)
    {
        switch (rim)
        {
            case Rim.Tub when behind:
                p.Form("M-202,-4 C-202,40 -190,70 -176,78 C-100,112 100,112 176,78 C190,70 202,40 202,-4 Z", Pal.Hex("#D29A62"), 8, q =>
                {
                    // Lines between the staves, 31 apart at the top and 30 at the bottom, so the
                    // tub narrows slightly.
                    for (int i = -6; i <= 6; i++)
                        q.Line(Pal.Walnut.A(.6f), 3, i * 31, 20, i * 30, 110);
                    q.Edge("M-210,44 C-120,100 120,100 210,44", Pal.Hex("#E9BE62"), 9);
                });
                // Larger than the water by 21 and 15, so a ring of wood stays visible once the
                // water is on.
                p.Oval(0, -2, Wide + 21, High + 15, Pal.Hex("#E2B078"), 5);
                break;
            case Rim.Marble when behind:
                p.Form("M-204,-4 L204,-4 C204,48 150,92 0,92 C-150,92 -204,48 -204,-4 Z", Pal.Hex("#F4EEF6"), 8, q =>
                    q.Edge("M-210,26 C-130,104 130,104 210,26", Pal.Honey, 6)
                );
                p.Oval(0, -2, Wide + 22, High + 14, Pal.Hex("#FBF6FC"), 5);
                break;
            case Rim.Tub or Rim.Marble:
                break;
            default:
                // Stones stand on an oval of 190 by 72, just outside the water's 182 by 66.
                for (int i = 0; i < 22; i++)
                {
                    float a = i / 22f * MathF.Tau;
                    // The comparison with .2 is made first and its result is matched with the
                    // pass, so a stone is drawn in one pass only. Stone 0 has a sine of 0 and goes
                    // behind; stone 5, near the front, has .99 and comes after the water.
                    if (MathF.Sin(a) <= .2f == behind)
                        Stone(p, rim, MathF.Cos(a) * 190, MathF.Sin(a) * 72, i);
                }
                break;
        }
    }

    /// <summary>
    /// Size, tilt and colour come from remainders of i, so the rim looks uneven but is the same at
    /// each drawing. It must also be so because the rim is built in two passes.
    /// </summary>
    static void Stone(Pen p, Rim rim, float x, float y, int i)
    {
        // The remainder runs from 0 to 9, which gives 1 to 1.27; stone 3 gets 1.03.
        float size = 1 + i * 37 % 10 * .03f;
        p = p with { Width = 3 };
        // Shells take the even places and pebbles the odd ones. The tilt lies between -30 and 29
        // degrees, -8 for stone 2.
        if (rim == Rim.Shell && i % 2 == 0)
            p.Put(x, y, size, i * 41 % 60 - 30, q =>
                q.Form(
                    "M0,16 C-22,14 -26,-6 -18,-14 C-8,-22 8,-22 18,-14 C26,-6 22,14 0,16 Z",
                    i % 4 == 0 ? Pal.Hex("#FFD0C8") : Pal.Hex("#FFF1DC"),
                    5,
                    r =>
                    {
                        // The ribs start close together at the foot and spread to 12 on either
                        // side at the top.
                        foreach (int rib in new[] { -12, 0, 12 })
                            r.Line(Pal.Hex("#EE9AA2"), 2.6f, rib * .2f, 16, rib, -16);
                    }
                )
            );
        else
            p.Oval(
                x,
                y,
                25 * size,
                (rim == Rim.Rocks ? 24 : 17) * size,
                Pal.Mix(Pal.Hex("#B9B3C6"), Pal.Hex(rim == Rim.Shell ? "#F2DDBE" : "#D9CFC8"), i * 53 % 10 / 10f),
                5,
                q =>
                {
                    // Every third rock, from stone 0 on, gets a green cap.
                    if (rim == Rim.Rocks && i % 3 == 0)
                        q.Flat(Shape.Oval(x, y - 20, 26, 14), Pal.Leaf);
                }
            );
    }

    /// <summary>
    /// Names with a case are drawn here; any other is taken as an icon.
    /// </summary>
    static void Float(Pen p, string what, float x, float y, float turn)
    {
        switch (what)
        {
            case "koi":
                // Colours swap between the halves, so a pond with koi at -46 and 62 shows one of
                // each kind.
                p.Put(x, y, 1, turn, q => Koi(q, x < 0 ? Pal.Persimmon : Pal.Cream, x < 0 ? Pal.Cream : Pal.Persimmon));
                break;
            // The place of a removed koi. Without this case the empty name would go on to Icons.
            case "":
                break;
            case "lily":
                p.Form(Shape.Cut(Shape.Oval(x, y, 30, 13), Shape.Poly(x, y, x + 42, y - 14, x + 38, y + 8)), Pal.Leaf, 4, null, 2.8f);
                p.Form(Shape.SoftStar(x - 6, y - 6, 13, .6f, 6), Pal.Blush, 3, null, 2.6f);
                break;
            case "lemon":
            case "blossom":
                Emblems.Draw(p with { Width = 4 }, what, x, y, .62f);
                // Drawn over the lower part of the thing, so that it seems to sit in the water.
                p.Line(Pal.White.A(.7f), 3, x - 24, y + 14, x, y + 19, x + 24, y + 14);
                break;
            default:
                Icons.Draw(p.Canvas, what, x, y, 46);
                break;
        }
    }

    /// <summary>
    /// Lies around the origin with the tail at the left, so a turn of 0 makes it swim to the right.
    /// </summary>
    public static void Koi(Pen p, SKColor scales, SKColor patch) =>
        (p with { Width = 2.6f }).Form(
            Shape.Union("-20,0 -8,-9 12,-8 22,0 12,8 -8,9".Path(), "M-16,0 L-34,-11 L-30,0 L-34,11 Z".Soft(4)),
            scales,
            3,
            q => q.Dot(2, -5, 7, patch)
        );

    /// <summary>
    /// Comes after the near rim, so spouts stand on it and streams fall across it.
    /// </summary>
    static void Pour(Pen p, Spout spout)
    {
        switch (spout)
        {
            case Spout.Bamboo:
                p.Form(Shape.Ribbon(138, -36, 11, 138, -118, 11), Pal.Hex("#9DB35C"), 4, q =>
                {
                    q.Line(Pal.Moss, 3, 120, -70, 160, -70);
                    q.Line(Pal.Moss, 3, 120, -98, 160, -98);
                });
                p.Form(Shape.Ribbon(160, -108, 8, 86, -86, 8), Pal.Hex("#B7C86E"), 3);
                // Starts at the lower mouth of the slanting pipe, which ends at (86, -86).
                Stream(p, 82, -82, 74, -26);
                break;
            case Spout.Frog:
                p.Oval(142, -58, 34, 20, Pal.Hex("#B9B3C6"), 6);
                p.Put(142, -92, 1.35f, q => Emblems.Draw(q with { Width = 2.6f }, "frog"));
                Stream(p, 118, -80, 84, -18);
                break;
            case Spout.Fish:
                p.Oval(142, -56, 34, 18, Pal.Hex("#F2DDBE"), 6);
                // The pen width allows for the scale: 4.4 at .78 gives about 3.4, close to the
                // frog's 2.6 at 1.35, about 3.5.
                p.Put(140, -96, .78f, 20, q => Icons.Fish(q with { Width = 4.4f }, Pal.Hex("#F59A93")));
                Stream(p, 104, -106, 74, -22);
                break;
            case Spout.Fountain:
                // The two high streams go behind the column and the bowl; the two low ones come
                // after the bowl and spill over its edge.
                Stream(p, 0, -126, -74, -10);
                Stream(p, 0, -126, 74, -10);
                p.Form("M-15,4 L15,4 L9,-60 L-9,-60 Z".Soft(4), Pal.Hex("#F4EEF6"), 5);
                p.Form("M-60,-74 L60,-74 C52,-50 30,-44 0,-44 C-30,-44 -52,-50 -60,-74 Z".Soft(5), Pal.Hex("#FBF6FC"), 6);
                p.Form("M-8,-76 L8,-76 L5,-106 L-5,-106 Z".Soft(3), Pal.Hex("#F4EEF6"), 4);
                p.Form("M0,-118 C-20,-128 -26,-140 -20,-150 L-8,-138 L8,-138 L20,-150 C26,-140 20,-128 0,-118 Z".Soft(4), Pal.Honey, 4);
                Stream(p, -40, -62, -52, -8);
                Stream(p, 40, -62, 52, -8);
                break;
        }
    }

    public static void Stream(Pen p, float x, float y, float toX, float toY)
    {
        // The bend lies 84% of the way across but only a third of the way down, so the water
        // shoots out and then drops. From (0, -126) to (-74, -10) it is at about (-62, -87). The
        // sign of toX - x makes it work in both directions.
        float arc = (x + toX) / 2 + (toX - x) * .34f;
        p.Line(Pal.White.A(.9f), 8, x, y, arc, (y * 2 + toY) / 3, toX, toY);
        p.Line(Pal.Hex("#9BE3E0"), 3, x, y, arc, (y * 2 + toY) / 3, toX, toY);
        p.Edge(Shape.Oval(toX, toY + 4, 20, 7), Pal.White.A(.8f), 3);
    }

    static void Cascade(Pen p)
    {
        // The shade goes from 0 at x = -70 to .96 at x = 74; a rock moved beyond -70 or 80 would
        // leave the range from 0 to 1.
        foreach (var (x, y, w, h) in new[] { (-70f, -92f, 60f, 50f), (74f, -96f, 62f, 54f), (-20f, -120f, 58f, 48f), (40f, -134f, 50f, 44f) })
            p.Oval(x, y, w, h, Pal.Mix(Pal.Hex("#B9B3C6"), Pal.Hex("#D9CFC8"), (x + 70) / 150), 9);
        // The sheet ends at -40, below the far edge of the water at about -66, so the water
        // painted later hides its foot.
        p.Form("M-30,-150 C-14,-166 30,-168 46,-152 L56,-40 L-40,-40 Z".Soft(8), Pal.Hex("#BFF0EC"), 4, q =>
        {
            foreach (int x in new[] { -18, 2, 22, 40 })
                q.Line(Pal.White, 6, x * .8f + 4, -170, x, -100, x + 2, -40);
        });
        foreach (var (x, y) in new[] { (-104f, -118f), (112f, -124f), (-36f, -164f) })
            p.Put(x, y, .95f, q => Emblems.Draw(q, "monstera"));
    }
}
