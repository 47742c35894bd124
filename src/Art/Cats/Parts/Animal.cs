using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A kind of animal: the shapes that a look can't change. The cat is the measure of all others.</summary>
class Animal
{
    public static readonly Animal Cat = new(),
        Dog = new Hound(),
        Bear = new Hound(20, 14),
        Giraffe = new Hound(27, 17),
        Reindeer = new Hound(24, 16, "E8433F"),
        Songbird = new Bird("F8A23C"),
        Crow = new Bird("6A6478"),
        Albatross = new Bird("F5A84B", hooked: true),
        Cricket = new Insect(),
        Pumpkin = new Lantern();

    /// <summary>The head without ears, widest at the cheeks, below the eyes.</summary>
    public virtual SKPath Skull(Look k)
    {
        float w = k.Build.HeadWidth,
            h = k.Build.HeadHeight;
        var skull = Shape.Sym(0, -42 * h, 20 * w, -39 * h, 42 * w, -26 * h, 56 * w, -4, 60 * w, 14, 49 * w, 30, 26 * w, 40 * h, 0, 41 * h);
        // cheek tufts stand on the head's ellipse, so that they droop: a small pair on everybody, a ruff on long hair
        int tufts = k.Fluff switch
        {
            > .9f => 3,
            > .3f => 2,
            _ => 1,
        };
        var leaf = Shape.Svg("M-9,-6 Q2,-6 10,5 Q0,7 -11,7 Z");
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < tufts; i++)
            {
                float a = (12 + i * 19) * MathF.PI / 180,
                    length = (1 + .42f * k.Fluff) * (1 - i * .12f);
                skull = Shape.Union(skull, leaf.At(side * MathF.Cos(a) * 57 * w, 1 + MathF.Sin(a) * 42 * h, length, side * (12 + i * 17), side));
            }
        return skull;
    }

    /// <summary>Nose, mouth and whiskers around x.</summary>
    public virtual void Snout(Pen p, Look k, Mood mood, float x)
    {
        SKColor nose = k.Coat.DarkMask || Pal.Lum(k.Base) < .36f && !k.Coat.PaleMuzzle ? Pal.Hex("#C9808A") : Pal.Hex("#E5707A"),
            line = Face.MouthLine(k);
        Mouths.Draw(p, mood.Mouth, x, line);
        p.Flat(Shape.Blob(x - 5.6f, 14, x, 12.6f, x + 5.6f, 14, x + 2.6f, 19, x, 20.4f, x - 2.6f, 19), nose);
        p.Flat(Shape.Oval(x - 1.6f, 14.9f, 1.9f, 1), Pal.White.A(.7f));
        float w = k.Build.HeadWidth;
        foreach (int side in new[] { -1, 1 })
        {
            for (int i = 0; i < 2; i++)
                p.Line(Pal.Line(k.Base).A(.75f), 2, side * 47 * w + x * .4f, 16 + i * 7, side * 55 * w, 16.5f + i * 8, side * 62 * w, 15.5f + i * 10);
            if (Ink.K < 1)
                foreach (var (a, b) in new[] { (15f, 20f), (20f, 24f), (14f, 26f) })
                    p.Dot(side * a + x, b, 1.1f, Pal.Line(k.Base).A(.6f)); // portraits earn whisker freckles
        }
    }

    /// <summary>Hangs from the shoulder at 0,0; the paw's middle is at `length`.</summary>
    public virtual SKPath Arm(Look k, float length) =>
        Shape.Union(Shape.Ribbon(0, 0, 10.5f, 1, length * .5f, 10, 0, length * .86f, 9.5f), Shape.Oval(0, length * .9f, 11.5f, 10.5f));

    /// <summary>Hangs from the hip at 0,0; the sole stands `length` below. `toe` moves the foot forward.</summary>
    public virtual SKPath Leg(Look k, float length, float toe) =>
        Shape.Union(Shape.Ribbon(0, -4, 15, 0, length * .3f, 13.5f, 0, length - 14, 13), Shape.Oval(toe, length - 10, 17.5f, 10.5f));

    /// <summary>Bare legs have a colour of their own.</summary>
    public virtual SKColor? Claws => null;
}
