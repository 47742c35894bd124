using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Bodies that don't stand: they are one picture each, and only head, arms and tail move by themselves.</summary>
static class Stances
{
    static readonly SKColor Pad = Pal.Hex("#F2A3A0");

    /// <summary>Face down on a table, head to the left, under the house towel. The middle of the table top is 0,0.</summary>
    public static void Lying(Pen p, Look k)
    {
        var back = "-60,-8 -56,-38 -30,-50 4,-46 40,-56 74,-50 90,-28 86,-6 40,-2 -20,-2".Path();
        if (k.Build.Neck > 0)
            back = Shape.Union(back, Shape.Ribbon(-40, -24, 19, -60, -22, 16, -66 - k.Build.Neck, -26, 15));
        p.Form(back, k.Base, 8, q => k.Coat.Back(q, k));
        Sole(p, k, 98, -25, .72f);
        Sole(p, k, 105, -11, .72f);
        Towel(p, k, "12,-47 30,-55 52,-60 72,-53 80,-36 83,-8 78,3 62,0 46,5 28,1 10,4 6,-6 8,-28");
    }

    static void Towel(Pen p, Look k, string outline) => p.Form(outline, Pal.Cream, 6, q =>
        {
            q.Line(k.A, 5, 0, -9, 28, -11, 46, -8, 64, -12, 90, -10);
            q.Line(k.A, 2.4f, 0, -17, 28, -19, 46, -16, 64, -20, 90, -18);
            q.Line(Pal.Oat.A(.55f), 2.4f, 30, -50, 27, -34, 29, -22);
            q.Line(Pal.Oat.A(.55f), 2.4f, 62, -52, 64, -38, 62, -26);
        });

    /// <summary>Soles up: the pads are the charm of sitting and lying guests.</summary>
    static void Sole(Pen p, Look k, float x, float y, float size) => p.Put(x, y, size, q =>
        {
            q.Oval(0, 0, 18, 18, k.Kind.Claws ?? k.Coat.Sock(k), 4, width: 3.5f / size);
            if (k.Kind.Claws != null)
                return;
            q.Flat(Shape.Oval(0, 4, 7.5f, 6), Pad);
            q.Spots("-7.4,-6.5 0,-9.4 7.4,-6.5", 3, 3, Pad);
        });

    /// <summary>On the ground, hind paws towards us.</summary>
    public static void Sitting(Pen p, Look k)
    {
        p.Canvas.Save();
        p.Canvas.Translate(0, 14);
        p.Canvas.Scale(1.06f, .9f);
        Body.Draw(p, k, .18f);
        p.Canvas.Restore();
        foreach (int side in new[] { -1, 1 })
            Sole(p, k, side * 27 * k.Build.Hip, -13, .95f);
    }

    /// <summary>In the pool, with or without a tube; the water's surface is at 0. Who comes in a coat leaves it on the beach.</summary>
    public static void Floating(Pen p, Look k)
    {
        bool tube = k.Wear is { Tube: true };
        var ring = Shape.Oval(0, -6, 70, 27);
        if (tube)
            p.Form(ring, k.B, 0);
        p.Canvas.Save();
        p.Canvas.ClipPath(Shape.Union(Shape.Round(-120, -140, 240, 136, 0), Shape.Oval(0, -5, 60, 14)), SKClipOperation.Intersect, true);
        p.Canvas.Translate(0, 36);
        p.Canvas.Scale(1.02f, .92f);
        Body.Draw(p, k with { Wear = k.Wear is { Swims: true } suit ? suit with { Tube = false } : null }, .18f);
        p.Canvas.Restore();
        if (tube)
        {
            p.Form(Shape.Cut(Shape.And(ring, Shape.Round(-90, -17, 180, 60, 1)), Shape.Oval(0, -17, 40, 13)), k.B, 8, q =>
            {
                Swimwear.Stripes(q, k.A, 1, -30);
                q.Line(Pal.White.A(.7f), 5, -52, -2, -30, 9, -6, 13);
            });
            p.Line(Pal.White.A(.85f), 3.2f, -66, 6, -40, 19, 0, 24, 40, 19, 66, 6);
        }
        else
            p.Line(Pal.White.A(.9f), 4, -52, -2, -30, 7, 0, 10, 30, 7, 52, -2);
    }

    /// <summary>Rings on the water around a swimmer.</summary>
    public static void Ripple(Pen p)
    {
        p.Flat(Shape.Oval(0, 0, 104, 33), Pal.Sky.A(.5f));
        p.Edge(Shape.Oval(0, 0, 92, 28), Pal.White.A(.6f), 3);
        p.Edge(Shape.Oval(0, 0, 78, 22), Pal.White.A(.35f), 2.4f);
    }

    /// <summary>Asleep on a cushion, curled up, tail in front.</summary>
    public static void Curled(Pen p, Look k)
    {
        p.Form("-62,-4 -70,-24 -52,-48 -14,-60 30,-56 62,-34 68,-12 52,-1 0,0", k.Base, 8, q => k.Coat.Back(q, k));
        Towel(p, k, "-12,-58 12,-64 40,-56 66,-34 72,-10 58,1 40,-3 22,3 4,-2 -10,2 -18,-8 -8,-30");
    }
}
