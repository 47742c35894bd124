/*
 * Draws the Halloween garden and the small things that lie on its path. The garden is scaled by
 * its width from the top left corner, in the units of UI_Popup_Halloween.Garden, while stones,
 * gate, bench and bats are centred in their boxes. Garden calls Sky, Lawn, the house and Dressing
 * in that order, so that a later one can cover an earlier, and lays a dark glow over them at the
 * end. x 456 is the axis on which house, light and the pairs of pumpkins are balanced.
 */
using Mewbay.Game;
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The garden around the resort in the nights of Halloween, and what lies on its stones.</summary>
static class NightGarden
{
    static readonly float wide = UI_Popup_Halloween.Garden.X,
        high = UI_Popup_Halloween.Garden.Y;
    static readonly SKColor slab = Hex("#B9AED0"),
        night = Hex("#2A2352");

    public static readonly Family Family = new("walk", ["garden", "stone", "gate", "bench", "bats"], (c, name, w, h) =>
    {
        var p = new Pen(c, 3);
        if (name == "garden")
            p.Put(0, 0, w / wide, Garden);
        else if (name is "stone" or "gate")
            p.Put(w / 2, h / 2, w / 132, q => Stone(q, name == "gate"));
        else
            p.Put(w / 2, h / 2, w / 112, name == "bench" ? Bench : Bats);
    });

    static void Garden(Pen p) => p.Form(Shape.Round(3, 3, wide - 6, high - 6, 34), night, 0, q =>
        {
            Sky(q);
            Lawn(q);
            q.Put(456, 738, .9f, r => Resort.House(r));
            Dressing(q);
            // Clear around 456, 660 and up to .32 of night at the rim, so the edges darken while
            // the house stays bright.
            using var dusk = Ink.Glow(456, 660, 820, night.A(0), night.A(.04f), night.A(.32f));
            q.Canvas.DrawRect(0, 0, wide, high, dusk);
        }, 5);

    static void Sky(Pen p)
    {
        using (var air = Ink.Grad(0, 0, 0, 330, Hex("#2B2560"), Hex("#5A4A9A"), Hex("#C07FA8")))
            p.Canvas.DrawRect(0, 0, wide, 340, air);
        // The fixed seed puts the stars in the same places at each drawing. A star takes four
        // numbers from it, so one more call in the loop would move those after it.
        var random = new Random(5);
        for (int i = 0; i < 46; i++)
            p.Flat(Shape.Star(random.Next((int)wide), random.Next(210), 3 + 6 * random.NextSingle(), .3f, 4), Hex("#FFF3C8").A(.4f + .5f * random.NextSingle()));
        using (var glow = Ink.Glow(748, 108, 190, Hex("#FFF3C4").A(.6f), Hex("#FFD9A0").A(.2f), Hex("#FFD9A0").A(0)))
            p.Canvas.DrawCircle(748, 108, 190, glow);
        p.Dot(748, 108, 66, Hex("#FFF3CE"));
        p.Spots("728,92 770,124 764,84", 12, 10, Hex("#F5DFA6"));
        p.Flat("M-20,250 C140,150 300,190 460,196 C640,140 800,170 940,240 L940,380 L-20,380 Z", Hex("#4C4486"));
    }

    static void Lawn(Pen p)
    {
        using (var grass = Ink.Grad(0, 210, 0, high, Hex("#4F6E8C"), Hex("#3B6B78"), Hex("#2A4A62")))
            p.Canvas.DrawPath("M-20,236 C200,196 700,196 940,236 L940,1240 L-20,1240 Z".Path(), grass);
        var random = new Random(9);
        for (int i = 0; i < 90; i++)
        {
            float x = random.Next((int)wide),
                y = 250 + random.Next((int)high - 260);
            p.Line(Hex("#7FB0A0").A(.35f), 3, x - 7, y - 8, x, y, x + 7, y - 9);
        }
        // Widest first: the later strokes of 108 and 92 cover the middle and leave a dark border
        // of 10 and a lighter one of 8 on either side.
        foreach (var (color, width) in new[] { (Hex("#2A3A5C").A(.45f), 128f), (Hex("#8D7FAE"), 108f), (Hex("#A294C2"), 92f) })
            p.Edge(NightWalk.Path.Path, color, width);
        using var light = Ink.Glow(456, 800, 330, Hex("#FFD27A").A(.65f), Hex("#FFB65C").A(.22f), Hex("#FFB65C").A(0));
        // Screen can lighten what lies below but not darken it, so path and grass stay visible in
        // the warm light.
        light.BlendMode = SKBlendMode.Screen;
        p.Canvas.DrawCircle(456, 800, 330, light);
    }

    /// <summary>Pumpkins where there is room for one, palms behind them.</summary>
    static void Dressing(Pen p)
    {
        Resort.Palm(p, 216, 690, .98f, -7);
        Resort.Palm(p, 700, 690, .98f, 8);
        foreach (var (x, y, size) in new[] { (196f, 764f, 92f), (262f, 800f, 66f), (716f, 764f, 92f), (650f, 800f, 66f) })
        {
            Ink.Shadow(p.Canvas, x, y + size * .4f, size * .5f, size * .12f);
            Icons.Draw(p.Canvas, "pumpkin", x, y, size);
        }
        foreach (int x in new[] { 186, 726 })
            p.Put(x, 900, 1.5f, q => Emblems.Draw(q, "ghost"));
        // From each ear a string runs to the palm beside it.
        p.Line(Flax, 3, 222, 556, 258, 388, 322, 336);
        p.Line(Flax, 3, 694, 556, 654, 388, 590, 336);
        // Hung just below y 388, where the strings bend.
        foreach (int x in new[] { 258, 654 })
            Icons.Draw(p.Canvas, "lantern", x, 424, 74);
    }

    /// <summary>The first one has a paw.</summary>
    static void Stone(Pen p, bool gate)
    {
        p.Flat(Shape.Oval(3, 12, 58, 32), night.A(.4f));
        // Set 8 lower than the top face, so its dark rim looks like the thickness of the slab.
        p.Oval(0, 8, 56, 31, slab.Dark(.34f), 3);
        p.Oval(0, 0, 56, 31, gate ? Butter : slab, 5, q =>
        {
            if (gate)
                q.Put(0, 2, 1, r => r.Paw(0, 0, 1.9f, Honey.Dark(.16f)));
            q.Line(White.A(.5f), 4, -40, -10, -22, -20, 0, -23);
        });
    }

    static void Bench(Pen p)
    {
        foreach (int side in new[] { -1, 1 })
            p.Box(side * 32 - 4, 4, 8, 26, 3, Walnut.Dark(.2f), 2);
        foreach (int y in new[] { -22, -8 })
            p.Box(-44, y, 88, 10, 5, Teak, 3);
        p.Box(-48, 6, 96, 12, 5, Teak.Light(.1f), 3);
    }

    static void Bats(Pen p)
    {
        // The last bat is the largest and is painted over the other two where they meet. The wings
        // span 104, so at .86 it is about 89 wide, within the 112 of the box.
        foreach (var (x, y, size, turn) in new[] { (-20f, 8f, .72f, -10f), (24f, 14f, .6f, 12f), (6f, -22f, .86f, 0f) })
            p.Put(x, y, size, turn, Bat);
    }

    static void Bat(Pen p)
    {
        p.Form("M0,-12 L6,-22 L12,-12 C22,-24 40,-26 52,-14 C42,-12 40,-2 38,6 C30,-2 22,2 18,12 C12,6 6,10 0,18 C-6,10 -12,6 -18,12 C-22,2 -30,-2 -38,6 C-40,-2 -42,-12 -52,-14 C-40,-26 -22,-24 -12,-12 L-6,-22 Z".Soft(3), Hex("#5D4A86"), 4);
        p.Spots("-6,-4 6,-4", 3.4f, 4, Butter);
    }
}
