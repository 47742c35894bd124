/*
 * Draws one big fish out of four parts, Tail, Body, Jaw and Fin, and the notice board that shows
 * him. The family gives out either the whole fish or a single part, with the same centre and scale
 * for each name, so parts drawn in boxes of one size fit together when laid over each other. Body
 * also paints the dark mouth behind the jaw and calls Face, which is where winking makes a
 * difference. Board reuses Fish at a small scale for its picture.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The fish that nobody has ever landed, and the board on the quay that asks for it.</summary>
static class Boss
{
    static readonly SKColor skin = Hex("#4E6A8F"),
        belly = Hex("#E9DCC8");

    /// <summary>640 wide, heading left. For the fight he comes in pieces that move, all in the same box.</summary>
    public static readonly Family Family = new("boss", ["fish", "winking", "tail", "body", "jaw", "fin"], (c, name, w, h) =>
        new Pen(c, 6).Put(w / 2, h / 2, Math.Min(w / 660, h / 440), name switch
        {
            "tail" => Tail,
            "body" => p => Body(p),
            "jaw" => Jaw,
            "fin" => Fin,
            "winking" => p => Fish(p, winks: true),
            _ => p => Fish(p),
        })
    );

    public static readonly Family Boards = Furniture.Family("board", new() { ["boss"] = Board });

    /// <summary>
    /// From back to front. Whoever stacks the single parts needs the same order, or the root of the
    /// tail and the inside of the mouth come out on top.
    /// </summary>
    static void Fish(Pen p, bool winks = false)
    {
        Tail(p);
        Body(p, winks);
        Jaw(p);
        Fin(p);
    }

    /// <summary>
    /// The root begins at x = 190 while the body reaches 214, so the body hides the joint and
    /// leaves the tail some play.
    /// </summary>
    static void Tail(Pen p) =>
        p.Form(
            "M190,-18 C236,-60 262,-130 316,-142 C296,-80 300,-40 276,0 C300,44 300,90 320,146 C262,132 232,70 190,22 Z".Soft(12),
            skin.Dark(.16f),
            12
        );

    static void Fin(Pen p) => p.Form("M-70,66 C-40,110 -10,168 56,174 C50,134 30,92 0,58 Z".Soft(10), skin.Dark(.12f), 10, q =>
        {
            q.Line(skin.Dark(.36f), 5, -36, 80, 20, 150);
            q.Line(skin.Dark(.36f), 5, -12, 72, 34, 138);
        });

    static void Body(Pen p, bool winks = false)
    {
        // The back fin and the ears come before the body, whose outline then covers their feet.
        p.Form("M-86,-118 L-54,-204 L-18,-150 L22,-208 L46,-146 L92,-182 L104,-122 L150,-132 L150,-60 Z".Soft(9), skin.Dark(.16f), 10, q =>
        {
            foreach (var (x, top) in new[] { (-50f, -180f), (24f, -184f), (94f, -160f) })
                q.Line(skin.Dark(.38f), 5, x + 4, -90, x, top);
        });
        Ear(p, -188, -6);
        Ear(p, -104, 10);
        p.Form("-300,18 -286,-62 -214,-122 -110,-138 20,-128 130,-70 210,-12 214,16 130,72 20,124 -110,148 -214,140 -280,96", skin, 16, q =>
        {
            // The belly is wider than the body, from -320 where the body starts at -300, so that
            // no strip of skin is left at its lower edge.
            q.Flat("-320,78 -200,96 -60,92 80,60 230,6 200,170 -320,180", belly);
            q.Spots("-20,-84 40,-60 10,-40 90,-36 -60,-52 70,-78 130,-10", 13, 11, skin.Dark(.22f));
            q.Edge("M-40,-8 C20,14 90,8 170,-4", skin.Dark(.24f), 6);
        });
        // Behind the jaw, whether that is open or not.
        p.Form("M-304,36 C-280,58 -220,66 -150,48 C-150,84 -210,112 -262,100 C-296,90 -308,62 -304,36 Z".Soft(8), Plum, 0);
        Face(p, winks);
    }

    /// <summary>
    /// The ear turns around its foot, since the origin is moved to x, -124 first. A turn below zero
    /// leans it to the left.
    /// </summary>
    static void Ear(Pen p, float x, float turn) => p.Put(x, -124, 1.15f, turn, q =>
        q.Form("M-34,12 L-22,-62 L34,4 Z".Soft(10), skin, 8, r => r.Flat("M-18,8 L-14,-34 L16,4 Z".Soft(6), Rose.Dark(.1f)))
    );

    /// <summary>With its teeth, and what is left of those who tried.</summary>
    static void Jaw(Pen p)
    {
        // Teeth stand 26 apart, and the foot of each is 2 higher than the last. They are drawn
        // before the jaw, which covers their roots. The third one is gold.
        for (int i = 0; i < 5; i++)
            p.Form(Shape.Poly(-286, 86 - i * 2, -274, 54, -262, 88 - i * 2).At(i * 26, 0).Soft(4), i == 2 ? Honey : Cream, 3, null, 3.4f);
        p.Form("M-312,64 C-290,92 -220,104 -140,70 C-134,104 -196,140 -254,130 C-296,120 -314,92 -312,64 Z".Soft(10), skin.Light(.08f), 9);
        p.Cord("M-176,112 L-172,150 C-172,170 -198,168 -196,150", Hex("#C9D3DE"), 6);
        p.Cord("M-236,126 L-240,166", Flax, 4);
        // Centred at 178 with a half height of 14, the float begins at 164 and so covers the end
        // of its line at 166.
        p.Oval(-240, 178, 13, 14, Cream, 5, q => q.Area(-260, 178, 40, 20, Ember));
    }

    static void Face(Pen p, bool winks)
    {
        // The closed lid runs from -242 to -170, about the width of the open eye at -206 ± 38, so
        // the face keeps its proportions.
        if (winks)
            p.Edge("M-242,-34 C-228,-6 -188,-6 -170,-36", Plum, 9);
        else
        {
            p.Oval(-206, -34, 38, 36, Cream, 8);
            p.Oval(-214, -28, 21, 23, Honey, 4, q => q.Flat(Shape.Oval(-216, -26, 9, 15), Plum));
            p.Dot(-222, -37, 6, White);
        }
        // He doesn't like to be looked at.
        p.Form("M-256,-58 L-160,-84 L-158,-50 L-250,-34 Z".Soft(9), skin.Dark(.2f), 5);
        p.Edge("M-120,-92 L-92,-22 M-126,-50 L-94,-64", belly, 7);
        // Each string lists the points of one whisker as x,y pairs, which Numbers turns into the
        // coordinates for Cord.
        foreach (string whisker in new[] { "-272,12 -308,0 -306,-42", "-150,66 -96,84 -64,140", "-166,78 -130,108 -120,160" })
            p.Cord(skin.Dark(.4f), 6, whisker.Numbers());
    }

    static void Board(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 96, 12);
        p.Both(q => q.Box(66, -214, 17, 214, 6, Walnut, 6));
        p.Form("M-104,-216 L-92,-262 L-62,-236 L62,-236 L92,-262 L104,-216 L100,-78 L-100,-78 Z".Soft(12), Teak, 9);
        p.Put(0, -152, 1, -2, q =>
        {
            q.Box(-80, -58, 160, 118, 6, Hex("#FBEBC8"), 5);
            // 640 * .21 is about 134, which fits the sheet of 160. The pen is twice the usual 6,
            // because lines shrink with the drawing: 12 * .21 is about 2.5.
            q.Put(2, -6, .21f, r => Fish(r with { Width = 12 }));
            q.Put(0, 46, .42f, r => r.Paw(0, 0, 1.3f, Ember));
            foreach (int side in new[] { -1, 1 })
                Icons.Draw(q.Canvas, "starfish", side * 34, 46, 22);
        });
        // Outside the tilted block above, so the nails stay level while the sheet hangs 2 degrees
        // askew.
        foreach (int side in new[] { -1, 1 })
            p.Oval(side * 66, -204, 7, 7, Ember, 2, null, 2.6f);
        Icons.Draw(p.Canvas, "lantern", 84, -52, 50);
    }
}
