/*
 * Gives the animals that differ from the cat their own shapes, by overriding what Animal draws for
 * it. Skull returns a plain outline, which Body also reuses for the shadow below the chin, while
 * Snout paints straight onto the pen around x. Whatever a kind leaves alone stays the cat's, so a
 * hound has a cat's arms and legs. Shapes hold no state besides the colours and sizes given at
 * construction, as one instance serves every look of its kind.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A long muzzle below a big nose: dogs, bears, giraffes.</summary>
sealed class Hound(float width = 21, float height = 15, string nose = "4A2F3C") : Animal
{
    /// <summary>
    /// The initializer reads the constructor's text, but the methods below see this parsed colour.
    /// A malformed text throws here, while Animal's static fields are being set, which would make
    /// all kinds unusable.
    /// </summary>
    readonly SKColor nose = SKColor.Parse(nose);

    public override SKPath Skull(Look k)
    {
        float w = k.Build.HeadWidth,
            h = k.Build.HeadHeight;
        // HeadHeight moves the crown and the chin but not the cheeks at 0, 18 and 32, so a tall
        // head grows away from the eyes.
        return Shape.Sym(0, -42 * h, 22 * w, -39 * h, 43 * w, -24 * h, 54 * w, 0, 55 * w, 18, 44 * w, 32, 24 * w, 40 * h, 0, 41 * h);
    }

    public override void Snout(Pen p, Look k, Mood mood, float x)
    {
        // The muzzle goes first because it would cover the mouth and nose. With the giraffe's 27
        // and 17 it reaches from 5 to 39, just above a chin at 41.
        p.Form(Shape.Oval(x, 22, width, height), k.Pale, 4, width: 2.4f);
        Mouths.Draw(p, mood.Mouth, x, Pal.Hex("#35202F"));
        p.Flat(Shape.Blob(x - 9, 12, x, 9.5f, x + 9, 12, x + 5, 18.5f, x, 20.5f, x - 5, 18.5f), nose);
        p.Flat(Shape.Oval(x - 3, 12.4f, 2.8f, 1.4f), Pal.White.A(.7f));
    }
}

/// <summary>Wings for arms, a beak, thin legs. The beak is straight or ends in a hook.</summary>
sealed class Bird(string beak, bool hooked = false) : Animal
{
    readonly SKColor beak = SKColor.Parse(beak);

    public override SKPath Skull(Look k)
    {
        float w = k.Build.HeadWidth;
        return Shape.Sym(0, -44, 24 * w, -40, 44 * w, -22, 50 * w, 4, 42 * w, 26, 24 * w, 38, 0, 41);
    }

    public override void Snout(Pen p, Look k, Mood mood, float x)
    {
        bool open = mood.Mouth is Mouth.Laugh or Mouth.Oh;
        // The lower half is drawn before the beak, whose edge then hides where the two join.
        if (open)
            p.Form(Shape.Blob(x - 9, 20, x + 9, 20, x + 6, 32, x, 36, x - 6, 32), Pal.Hex("#B8476B"), 0, width: 2.8f);
        float tip = hooked ? 34 : 27;
        p.Form(
            Shape.Blob(x - 15, 15, x - 8, 9, x, 7, x + 8, 9, x + 15, 15, x + 7, 21, x + 2, tip, x - 4, 22),
            beak,
            4,
            q =>
            {
                if (hooked)
                    q.Flat(Shape.Oval(x + 1, 33, 8, 7), Pal.Ember.Light(.2f));
            },
            2.8f
        );
        // Ends lie at 16 and y grows downwards, so a middle at 19 smiles and one at 15 frowns.
        if (!open)
            p.Line(Pal.Line(beak).A(.6f), 2.2f, x - 11, 16, x, mood.Mouth == Mouth.Frown ? 15 : 19, x + 11, 16);
        p.Dot(x - 4, 12, 1.3f, Pal.Line(beak));
        p.Dot(x + 4, 12, 1.3f, Pal.Line(beak));
    }

    /// <summary>A wing with three feathers at its tip.</summary>
    public override SKPath Arm(Look k, float length) =>
        Shape.Blob(
            -10,
            -6,
            0,
            -11,
            11,
            -5,
            16,
            14,
            13,
            length * .8f,
            8,
            length + 6,
            3,
            length * .94f,
            -1,
            length + 9,
            -6,
            length * .92f,
            -10,
            length + 2,
            -14,
            length * .6f,
            -14,
            12
        );

    /// <summary>
    /// Toe shifts the foot but not the shank, and the middle claw ends one unit below the ground
    /// line.
    /// </summary>
    public override SKPath Leg(Look k, float length, float toe) =>
        Shape.Union(
            Shape.Ribbon(0, -4, 5, 0, length - 8, 4.6f),
            Shape
                .Poly(
                    toe - 15,
                    length - 2,
                    toe - 3,
                    length - 12,
                    toe + 3,
                    length - 12,
                    toe + 17,
                    length - 2,
                    toe + 8,
                    length - 3,
                    toe + 1,
                    length + 1,
                    toe - 6,
                    length - 3
                )
                .Soft(3)
        );

    /// <summary>
    /// Being set, this makes Body.Leg colour the leg with it and skip the coat's pattern.
    /// </summary>
    public override SKColor? Claws => beak;
}

/// <summary>A smooth head without a nose: crickets, and what else sings at night.</summary>
sealed class Insect : Animal
{
    public override SKPath Skull(Look k)
    {
        float w = k.Build.HeadWidth;
        return Shape.Sym(0, -40, 26 * w, -37, 48 * w, -18, 55 * w, 6, 44 * w, 28, 22 * w, 38, 0, 40);
    }

    public override void Snout(Pen p, Look k, Mood mood, float x) => Mouths.Draw(p, mood.Mouth, x, Pal.Hex("#35202F"));
}

/// <summary>A pumpkin for a head, with a carved grin.</summary>
sealed class Lantern : Animal
{
    /// <summary>
    /// The look's build is not read here; the middle lies 5 lower than the points beside it, which
    /// dents the top.
    /// </summary>
    public override SKPath Skull(Look k) => Shape.Sym(0, -40, 14, -45, 34, -42, 52, -28, 62, 0, 56, 26, 40, 39, 20, 42, 0, 38);

    public override void Snout(Pen p, Look k, Mood mood, float x)
    {
        var grin = mood.Mouth is Mouth.Frown or Mouth.Grit
            ? Shape.Poly(-24, 33, -17, 24, -10, 27, -5, 21, 5, 21, 10, 27, 17, 24, 24, 33, 10, 32, 0, 35, -10, 32)
            : Shape.Poly(-28, 17, -15, 22, -11, 27, -6, 23, 6, 23, 11, 27, 15, 22, 28, 17, 18, 32, 8, 34, 4, 29, -4, 29, -8, 34, -18, 32);
        // The outline comes before the fill, which covers its inner part.
        p.Edge(grin.At(x, 0), Pal.Hex("#5A2A22"), 4.4f);
        p.Flat(grin.At(x, 0), Pal.Butter);
        p.Flat(Shape.Poly(x - 4, 16, x, 10, x + 4, 16), Pal.Hex("#5A2A22"));
    }
}
