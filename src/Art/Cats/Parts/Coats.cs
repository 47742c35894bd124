/*
 * Paints the markings of each kind of fur by overriding the hooks of Coat. Head, Body, Back, Tail,
 * Arm and Leg draw with the Pen, while Sock, TailFur, ArmFur and Lid only choose a colour. A hook
 * left alone keeps the default: a muzzle and belly mixed from Base and Pale, a plain back and
 * tail, and paws in the colour of Sock. An override replaces that default unless it calls base.
 * The coats keep no state about a cat, as all of that comes in through Look, so one instance
 * serves many. Shapes often run far past the body and rely on being clipped to its outline.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>
/// Overrides nothing, so it shows exactly the defaults of Coat.
/// </summary>
sealed class Solid : Coat;

sealed class Tabby : Coat
{
    public override bool PaleMuzzle => true;

    public override void Head(Pen p, Look k, float x)
    {
        float w = k.Build.HeadWidth;
        p.Flat(Shape.Blob(x - 27, 18, x - 12, 10, x, 13, x + 12, 10, x + 27, 18, x + 23, 40, x, 50, x - 23, 40), k.Pale);
        // Three stripes on the forehead that lean inwards and taper from 5 to 1.6. The outer ones
        // go from 15 to 12 off the middle and end at -28, the middle one ends at -22.
        foreach (var (at, length) in new[] { (-15f, 17f), (0, 23), (15, 17) })
            p.Flat(Shape.Ribbon(at + x, -50, 5, at * .9f + x, -46 + length * .6f, 4, at * .8f + x, -45 + length, 1.6f), k.Mark);
        // The cheek stripes start at the edge of the head and scale with its width, but do not
        // move with x: the muzzle turns, the outline stays. The pair closes up from 13 apart
        // outside to 10 inside.
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 2; i++)
                p.Flat(Shape.Ribbon(side * 66 * w, 2 + i * 13, 4, side * 54 * w, 6 + i * 11, 3, side * 45 * w, 7 + i * 10, 1.2f), k.Mark);
    }

    public override void Body(Pen p, Look k, float x)
    {
        p.Flat(Shape.Oval(x, -44, 23 * k.Build.Belly, 34), k.Pale);
        // The outer ends stay at 60 to be clipped, while the inner ends follow x and the belly, so
        // that they stop just outside the pale oval.
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 3; i++)
                p.Line(k.Mark, 5, side * 60, -72 + i * 17, side * 32 * k.Build.Belly + x, -68 + i * 17, side * 27 * k.Build.Belly + x, -70 + i * 17);
    }

    public override void Back(Pen p, Look k)
    {
        // Seven stripes, 18 apart, each leaning 6 to the left on its way down.
        for (int i = 0; i < 7; i++)
            p.Line(k.Mark, 6, -34 + i * 18, -66, -36 + i * 18, -42, -40 + i * 18, -26);
    }

    public override void Tail(Pen p, Look k)
    {
        for (int i = 0; i < 4; i++)
            p.Line(k.Mark, 5, 24, -10 - i * 15, 44, -6 - i * 15, 70, -12 - i * 15);
    }

    public override void Arm(Pen p, Look k, float length)
    {
        // The base paints the paw from .74 of the length. The stripes lie between .34 and .58, so
        // they stay clear of it for any length: with 50 they span 17 to 29 and the paw starts at
        // 37.
        base.Arm(p, k, length);
        for (int i = 0; i < 2; i++)
            p.Line(k.Mark, 3.6f, -12, length * (.34f + i * .2f), 0, length * (.38f + i * .2f), 12, length * (.34f + i * .2f));
    }

    /// <summary>
    /// The inherited Arm and Leg read this, so one override colours all paws.
    /// </summary>
    public override SKColor Sock(Look k) => k.Pale;
}

/// <summary>A dark coat with a white shirt front.</summary>
sealed class Tuxedo : Coat
{
    public override bool PaleMuzzle => true;

    public override void Head(Pen p, Look k, float x) =>
        p.Flat(Shape.Blob(x, -16, x + 8, 2, x + 30, 16, x + 42, 34, x + 20, 52, x, 54, x - 20, 52, x - 42, 34, x - 30, 16, x - 8, 2), k.Pale);

    public override void Body(Pen p, Look k, float x) =>
        p.Flat(Shape.Blob(x - 18, -104, x + 18, -104, x + 22, -70, x + 15, -34, x, -22, x - 15, -34, x - 22, -70), k.Pale);

    /// <summary>
    /// Centred on 2 with a height of 14 either way, the oval reaches up only to -12 and leaves a
    /// light band along the lower edge.
    /// </summary>
    public override void Back(Pen p, Look k) => p.Flat(Shape.Oval(-10, 2, 80, 14), k.Pale);

    /// <summary>
    /// The area ends at -46, so only the tip of the tail above that height turns pale.
    /// </summary>
    public override void Tail(Pen p, Look k) => p.Area(0, -120, 90, 74, k.Pale);

    public override SKColor Sock(Look k) => k.Pale;
}

/// <summary>A white stripe from the forehead down to a white belly.</summary>
sealed class Blaze : Coat
{
    public override bool PaleMuzzle => true;

    /// <summary>
    /// Stripe and muzzle are one shape, 9 to either side of x down to -4 and then widening to 40,
    /// so no seam shows between them.
    /// </summary>
    public override void Head(Pen p, Look k, float x) =>
        p.Flat(Shape.Blob(x, -60, x + 9, -34, x + 9, -4, x + 32, 16, x + 40, 34, x, 54, x - 40, 34, x - 32, 16, x - 9, -4, x - 9, -34), k.Pale);

    public override void Body(Pen p, Look k, float x) => p.Flat(Shape.Oval(x, -48, 27 * k.Build.Belly, 42), k.Pale);

    public override void Back(Pen p, Look k) => p.Flat(Shape.Oval(-10, 2, 80, 14), k.Pale);

    public override void Tail(Pen p, Look k) => p.Area(0, -120, 90, 74, k.Pale);

    public override SKColor Sock(Look k) => k.Pale;
}

/// <summary>White with two colours of patches.</summary>
sealed class Calico : Coat
{
    /// <summary>
    /// The second patch colour is fixed here and does not come from Look, so it is the same on
    /// every calico.
    /// </summary>
    static readonly SKColor Soot = Pal.Hex("#5B4450");

    public override bool PaleMuzzle => true;

    public override void Head(Pen p, Look k, float x)
    {
        // The patches ignore x and stay in place when the head turns. Their outer corners at 90
        // leave the edge to the clipping.
        p.Flat("-90,-84 -8,-60 -6,-28 -14,-6 -40,6 -90,-4", k.Mark);
        p.Flat("14,-60 90,-84 90,-8 46,-12 26,-22", Soot);
    }

    public override void Body(Pen p, Look k, float x)
    {
        p.Flat(Shape.Oval(-34, -42, 24, 26), k.Mark);
        p.Flat(Shape.Oval(36, -72, 17, 20), Soot);
    }

    public override void Back(Pen p, Look k)
    {
        p.Flat(Shape.Oval(14, -48, 24, 20), k.Mark);
        p.Flat(Shape.Oval(76, -34, 22, 22), Soot);
    }

    public override SKColor Sock(Look k) => k.Pale;

    public override SKColor TailFur(Look k) => k.Mark;
}

/// <summary>Dark ears, mask, paws and tail on a light coat.</summary>
sealed class Points : Coat
{
    public override bool DarkMask => true;

    public override void Head(Pen p, Look k, float x)
    {
        // The blurred paint belongs to this method and is disposed of on return, so nothing may
        // hold on to it.
        using var soft = Ink.Blur(k.Mark, 4.5f);
        foreach (int side in new[] { -1, 1 })
        {
            var ear = k.Ear.Shell(k, side).At(0, -9);
            // Drawn twice because the soft edge is partly transparent: the second pass makes the
            // ear denser without making the shape larger.
            p.Canvas.DrawPath(ear, soft);
            p.Canvas.DrawPath(ear, soft);
        }
        // The wide oval darkens the muzzle from -5 to 39. The narrow one overlaps it and carries
        // the mask up the nose to -18.
        p.Canvas.DrawOval(x, 17, 27 * k.Build.HeadWidth, 22, soft);
        p.Canvas.DrawOval(x, 2, 11, 20, soft);
    }

    public override void Body(Pen p, Look k, float x) => p.Flat(Shape.Oval(x, -48, 24 * k.Build.Belly, 38), k.Pale);

    public override SKColor Sock(Look k) => k.Mark;

    public override SKColor TailFur(Look k) => k.Mark;

    /// <summary>
    /// A mix of Base and Mark, which leads over from the light body to the dark paws that Sock
    /// gives.
    /// </summary>
    public override SKColor ArmFur(Look k) => Pal.Mix(k.Base, k.Mark, .35f);
}

/// <summary>One patch over an ear and an eye.</summary>
sealed class Patch : Coat
{
    public override bool PaleMuzzle => true;

    public override void Head(Pen p, Look k, float x)
    {
        // Ear, eye patch and Lid have to agree on the side: all three use the positive one.
        // Changing only one would leave a lid in the wrong colour.
        p.Flat(k.Ear.Shell(k, 1), k.Mark);
        p.Flat(Shape.Blob(x + 6, -8, x + 20, -22, x + 46, -20, x + 48, 10, x + 34, 24, x + 14, 18), k.Mark);
    }

    public override void Body(Pen p, Look k, float x) => p.Flat(Shape.Oval(34, -38, 24, 28), k.Mark);

    public override void Back(Pen p, Look k) => p.Flat(Shape.Oval(40, -44, 28, 22), k.Mark);

    public override SKColor Lid(Look k, int side) => side > 0 ? k.Mark : k.Base;
}

/// <summary>Two colours like spilled paint.</summary>
sealed class Tortie : Coat
{
    public override void Head(Pen p, Look k, float x)
    {
        // No muzzle is painted, as base is not called. This large patch covers the negative side
        // of the face, which is why Lid returns Mark for side < 0.
        p.Flat("-90,-80 -14,-50 -2,-22 -12,-2 -8,14 -30,26 -40,4 -90,0", k.Mark);
        p.Flat(Shape.Oval(44, 22, 20, 12), k.Mark);
        p.Flat(Shape.Oval(26, -46, 16, 12), k.Mark);
    }

    public override void Body(Pen p, Look k, float x)
    {
        p.Flat("-64,-84 -14,-76 -20,-54 -8,-40 -24,-20 -70,-26", k.Mark);
        p.Flat("64,-60 20,-56 16,-34 34,-20 70,-30", k.Mark);
    }

    public override void Back(Pen p, Look k)
    {
        p.Flat(Shape.Oval(-24, -46, 22, 14), k.Mark);
        p.Flat(Shape.Oval(28, -24, 24, 14), k.Mark);
        p.Flat(Shape.Oval(74, -46, 22, 16), k.Mark);
    }

    public override void Tail(Pen p, Look k) => p.Area(0, -120, 90, 80, k.Mark);

    public override SKColor Lid(Look k, int side) => side < 0 ? k.Mark : k.Base;
}

sealed class Spots : Coat
{
    public override bool PaleMuzzle => true;

    public override void Head(Pen p, Look k, float x)
    {
        p.Flat(Shape.Blob(x - 25, 18, x, 12, x + 25, 18, x + 21, 40, x, 50, x - 21, 40), k.Pale);
        p.Canvas.Save();
        // Moving comes before scaling, so the shift is not stretched by the head's width. With x =
        // 10 and a width of 1.2, a spot at 50 lands on 6 + 60 = 66. Restore has to follow, or
        // later drawing would inherit both.
        p.Canvas.Translate(x * .6f, 0);
        p.Canvas.Scale(k.Build.HeadWidth, 1);
        p.Spots("-14,-32 0,-27 14,-32 -30,-24 30,-24 -47,0 47,0 -50,13 50,13", 4.6f, 3.7f, k.Mark);
        p.Canvas.Restore();
    }

    public override void Body(Pen p, Look k, float x)
    {
        p.Flat(Shape.Oval(x, -42, 21 * k.Build.Belly, 32), k.Pale);
        p.Spots("-32,-70 -36,-50 -32,-30 33,-74 37,-54 34,-32 -18,-86 18,-88", 5, 4, k.Mark);
    }

    /// <summary>
    /// Two rows with spots 15 apart; the second is set off by 7, about half a step, so that the
    /// spots alternate.
    /// </summary>
    public override void Back(Pen p, Look k) =>
        p.Spots("-44,-44 -29,-44 -14,-44 1,-44 16,-44 31,-44 46,-44 61,-44 76,-44 -37,-27 -22,-27 -7,-27 8,-27 23,-27", 4.6f, 4, k.Mark);

    public override void Tail(Pen p, Look k) => p.Spots("26,2 42,-8 46,-24 42,-38 48,-52", 4.2f, 4.2f, k.Mark);
}

/// <summary>Two halves.</summary>
sealed class Split : Coat
{
    public override bool PaleMuzzle => true;

    /// <summary>
    /// The dividing line follows half the turn: with x = 8 it lies at 4. The area is far larger
    /// than the head, so everything to its right takes Mark, and Lid matches this with side &gt; 0.
    /// </summary>
    public override void Head(Pen p, Look k, float x) => p.Area(x * .5f, -130, 120, 240, k.Mark);

    public override void Body(Pen p, Look k, float x) => p.Area(x * .5f, -120, 90, 120, k.Mark);

    public override void Back(Pen p, Look k) => p.Area(-80, -80, 90, 90, k.Mark);

    public override void Tail(Pen p, Look k) => p.Area(0, -120, 90, 80, k.Mark);

    public override SKColor Lid(Look k, int side) => side > 0 ? k.Mark : k.Base;
}

/// <summary>No fur at all, but folds.</summary>
sealed class Bare : Coat
{
    public override void Head(Pen p, Look k, float x)
    {
        // These folds arch upwards, 4 higher in the middle, whereas those on the belly sag by 4.
        // Neither method calls base, so there is no pale muzzle or belly.
        foreach (int y in new[] { -30, -23, -16 })
            p.Line(k.Mark, 2.6f, x - 15, y, x, y - 4, x + 15, y);
        foreach (int side in new[] { -1, 1 })
            p.Line(k.Mark, 2.4f, side * 46 + x, 26, side * 38 + x, 31, side * 26 + x, 33);
    }

    public override void Body(Pen p, Look k, float x)
    {
        foreach (int y in new[] { -68, -54, -30 })
            p.Line(k.Mark, 2.6f, x - 20, y, x, y + 4, x + 20, y);
    }

    public override void Back(Pen p, Look k)
    {
        foreach (int x in new[] { -30, -16, -2 })
            p.Line(k.Mark, 2.6f, x, -50, x + 4, -36, x, -22);
    }
}

/// <summary>Birds: wings and tail in the second colour, a light belly and cheeks.</summary>
sealed class Plumage : Coat
{
    public override void Head(Pen p, Look k, float x)
    {
        // The cheeks have a radius of 24 and sit 24 off the middle, so they just touch at x.
        foreach (int side in new[] { -1, 1 })
            p.Flat(Shape.Oval(x + side * 24, 14, 24, 25), k.Pale);
    }

    public override void Body(Pen p, Look k, float x) => p.Flat(Shape.Oval(x, -46, 28 * k.Build.Belly, 42), k.Pale);

    public override void Tail(Pen p, Look k) => p.Line(k.Mark.Dark(.25f), 2.6f, 10, 4, 34, 2, 62, -8);

    public override void Arm(Pen p, Look k, float length)
    {
        // Feathers are a lighter shade of Mark because ArmFur already makes the whole arm Mark.
        // Without a call to base no paw is painted.
        p.Line(k.Mark.Light(.35f), 3, -12, length * .5f, 0, length * .6f, 12, length * .5f);
        p.Line(k.Mark.Light(.35f), 3, -12, length * .8f, 0, length * .9f, 12, length * .8f);
    }

    public override SKColor TailFur(Look k) => k.Mark;

    public override SKColor ArmFur(Look k) => k.Mark;

    public override SKColor Lid(Look k, int side) => k.Pale;
}

/// <summary>Large patches with light paths between them.</summary>
sealed class Maps : Coat
{
    public override void Head(Pen p, Look k, float x) => p.Spots($"{x - 22},-32 {x},-26 {x + 22},-32 -50,-4 50,-4", 9, 8, k.Mark);

    public override void Body(Pen p, Look k, float x)
    {
        // Ten rows of seven patches. Odd rows shift by 11, about half of the 23 between patches,
        // and the angle changes with both counters so that neighbours do not look alike. For i = 1
        // and row = 1 that gives 34, -37 and an angle of 110.
        for (int row = 0; row < 10; row++)
        for (int i = -3; i < 4; i++)
            p.Flat(Shape.Blob(-9, -6, 2, -9, 9, -2, 6, 7, -6, 7).At(i * 23 + row % 2 * 11, -18 - row * 19, .95f, i * 40 + row * 70), k.Mark);
    }

    public override void Back(Pen p, Look k) => p.Spots("-40,-38 -20,-30 0,-40 -30,-14 -8,-16", 10, 8, k.Mark);

    public override void Arm(Pen p, Look k, float length)
    {
        p.Spots("-5,4 6,14 -5,22", 6, 5, k.Mark);
        // Replaces the paw of the base with a darker Mark that starts at .78 of the length, so
        // Sock plays no part here; Leg does the same from 15 above its end.
        p.Area(-20, length * .78f, 40, 40, k.Mark.Dark(.3f));
    }

    public override void Leg(Pen p, Look k, float length) => p.Area(-40, length - 15, 80, 40, k.Mark.Dark(.3f));
}

/// <summary>The furrows of a pumpkin.</summary>
sealed class Ribs : Coat
{
    public override void Head(Pen p, Look k, float x)
    {
        // Two furrows on each side that bulge in the middle, from 8 to 20 and from 26 to 46, and
        // draw in again below, which makes the head look round. Only the head changes; the belly
        // stays the default.
        foreach (int side in new[] { -1, 1 })
        {
            p.Line(k.Mark, 3.4f, side * 8 + x, -46, side * 20 + x, -2, side * 10 + x, 44);
            p.Line(k.Mark, 3.4f, side * 26 + x, -46, side * 46 + x, -2, side * 28 + x, 44);
        }
    }
}
