/*
 * Paints eye-wear, hats and tools straight onto an SKCanvas, choosing the picture by the look's
 * enum value or the tool's name. Specs and HatOn expect a canvas already moved to the head and
 * shift their shapes sideways by a turn, while Tool moves the canvas to the given point itself.
 * Nothing is kept between calls. Within a picture the order is that of paint: later shapes cover
 * the loose ends of earlier ones, and every clip or move is undone before the method returns.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Head-wear, eye-wear and hand tools; all anchored in head space or at a paw.</summary>
static class Props
{
    /// <summary>
    /// Each lens is centred at 25 times w to either side, then moved by s: with w 1 and s 3 the
    /// middles are -22 and 28. So w spreads the lenses without making them larger.
    /// </summary>
    public static void Specs(SKCanvas c, CatLook k, float s, float w)
    {
        if (k.Specs == Eyewear.None)
            return;
        var frame =
            k.Specs == Eyewear.Glasses ? Pal.Hex("#7A4A32")
            : k.Specs == Eyewear.Monocle ? Pal.Honey.Dark(.1f)
            : Pal.Plum;
        foreach (int m in new[] { -1, 1 })
        {
            // Leaves only the lens on the right, at positive x.
            if (k.Specs == Eyewear.Monocle && m < 0)
                continue;
            // Taking 17, half the width of 34, from the corner puts the dark lens on the same
            // middle as the round one.
            var l = k.Specs == Eyewear.Shades ? Shape.Round(m * 25 * w + s - 17, -7, 34, 23, 10) : Shape.Oval(m * 25 * w + s, 5, 16.5f, 16.5f);
            Ink.Flat(c, l, k.Specs == Eyewear.Shades ? Pal.Hex("#4B3560") : Pal.White.A(.22f));
            if (k.Specs == Eyewear.Shades)
            {
                // The shine ends at y -10, above the lens top at -7, so it is clipped. Without the
                // Restore the clip would also cut the frame's outer half and the whole next lens.
                c.Save();
                c.ClipPath(l);
                Ink.Line(c, Pal.Sky.A(.8f), 6, m * 25 * w + s - 14, 12, m * 25 * w + s + 4, -10);
                c.Restore();
            }
            // The frame is stroked after the fill and the shine, to cover their edges.
            using var st = Ink.Stroke(frame, 3.4f);
            c.DrawPath(l, st);
        }
        // The bridge ends 9 from the middle when w is 1; a round lens begins at about 8.6 there,
        // so the two just overlap. The monocle's cord starts on its rim at 40,12 instead. Only
        // that first point moves with s, so the cord swings while its lower end stays.
        if (k.Specs != Eyewear.Monocle)
            Ink.Line(c, frame, 3.2f, s - 9 * w, 3, s, 0, s + 9 * w, 3);
        else
            Ink.Line(c, frame, 2, 40 * w + s, 12, 47 * w, 30, 40 * w, 46);
    }

    public static void HatOn(SKCanvas c, CatLook k, float t)
    {
        // A turn of 1 moves the middle of a hat 5 units to the right. Points without s, such as
        // the flower, the bow and the cups of the phones, stay where they are. A hat without a
        // case draws nothing.
        float s = t * 5;
        switch (k.Hat)
        {
            case Hat.TowelTwist:
                // Both ends are fixed to the width of the head and only the joints between them
                // are free of it; of these just the middle one follows the turn.
                Ink.Form(c, Shape.Ribbon(-50 * k.HeadW, -17, 6, -28, -31, 8, s, -35, 9, 28, -31, 8, 50 * k.HeadW, -17, 6), k.B, 3.2f, 4, q =>
                {
                    for (int i = -3; i <= 3; i++)
                        Ink.Line(q, k.A, 3, i * 15 + s - 4, -46, i * 15 + s + 5, -18);
                });
                Ink.Form(c, Shape.Ribbon(s + 4, -40, 5, s + 14, -56, 7.5f), k.B, 3, 3);
                Ink.Form(c, Shape.Ribbon(s - 4, -40, 5, s - 12, -54, 7.5f), k.B, 3, 3);
                // The knot is painted last, over the roots of both ends at y -40.
                Ink.Form(c, Shape.Oval(s, -38, 8, 7.5f), k.A, 3, 3);
                break;
            case Hat.Straw:
                // The brim goes first so that the crown stands in front of it.
                Ink.Form(c, Shape.Oval(s, -31, 55, 13), Pal.Butter, 3.2f, 5);
                Ink.Form(c, Shape.Blob(s - 31, -32, s - 28, -56, s, -66, s + 28, -56, s + 31, -32, s, -27), Pal.Butter.Light(.1f), 3.2f, 6, q =>
                {
                    using var f = Ink.Fill(k.A);
                    // The band is far wider than the crown's 62, so it still reaches both sides
                    // when the hat has turned. It depends on Form clipping the callback.
                    q.DrawRect(-60, -43, 120, 9, f);
                    for (int i = 0; i < 4; i++)
                        Ink.Line(q, Pal.Oat.A(.6f), 2, -40, -50 - i * 6, s, -53 - i * 6, 40, -50 - i * 6);
                });
                break;
            case Hat.Beret:
                Ink.Form(c, Shape.Ribbon(s + 10, -62, 2.6f, s + 14, -70, 2.6f), k.A, 2.8f, 0);
                Ink.Form(c, Shape.Blob(s - 34, -34, s - 26, -54, s + 8, -64, s + 44, -52, s + 42, -36, s + 4, -32), k.A, 3.2f, 6);
                break;
            case Hat.Flower:
                // Five petals stand 72 degrees apart, 9 units from -31,-38: the first at -22,-38,
                // the second near -28.2,-29.4. The heart follows, over their inner edges.
                for (int i = 0; i < 5; i++)
                {
                    float a = i * 72 * MathF.PI / 180;
                    Ink.Form(c, Shape.Oval(-31 + MathF.Cos(a) * 9, -38 + MathF.Sin(a) * 9, 8, 8), k.B, 2.6f, 3);
                }
                Ink.Form(c, Shape.Oval(-31, -38, 5.6f, 5.6f), Pal.Honey, 2, 2);
                break;
            case Hat.Ribbon:
                // Bow draws around 0,0, so the canvas is moved and tilted for it, and put back
                // afterwards.
                c.Save();
                c.Translate(24 * k.HeadW, -42);
                c.RotateDegrees(18);
                CatRig.Bow(c, 0, 0, 1.05f, k.A);
                c.Restore();
                break;
            case Hat.Sprout:
                // The same stem is drawn twice, 6.5 wide and then 3, which leaves an outline of
                // 1.75 on each side. Both calls need the same points.
                Ink.Line(c, Pal.Line(Pal.Leaf), 6.5f, s, -36, s - 1, -50, s + 2, -56);
                Ink.Line(c, Pal.Leaf, 3, s, -36, s - 1, -50, s + 2, -56);
                Ink.Form(c, Shape.Svg("M0,0 C-6,-14 -22,-16 -30,-8 C-22,2 -10,6 0,0 Z").At(s + 1, -54), k.A, 3, 3);
                Ink.Form(c, Shape.Svg("M0,0 C4,-16 20,-20 29,-13 C24,0 10,6 0,0 Z").At(s + 1, -54), k.A.Light(.15f), 3, 3);
                break;
            case Hat.Beanie:
                // The bobble reaches down to -60 and the crown up to -67, so the crown drawn next
                // makes it sit behind.
                Ink.Form(c, Shape.Oval(s, -70, 10, 10), k.B, 3, 3);
                Ink.Form(c, Shape.Blob(s - 36, -32, s - 30, -56, s, -67, s + 30, -56, s + 36, -32, s, -36), k.A, 3.2f, 6);
                Ink.Form(c, Shape.Ribbon(s - 36, -31, 7, s, -37, 7.5f, s + 36, -31, 7), k.B, 3, 3);
                break;
            case Hat.Propeller:
                Ink.Form(c, Shape.Blob(s - 30, -34, s - 26, -52, s, -61, s + 26, -52, s + 30, -34, s, -37), k.A, 3.2f, 5, q =>
                {
                    using var f = Ink.Fill(k.B);
                    q.DrawPath(Shape.Poly(s, -66, s + 12, -30, s - 12, -30), f);
                });
                Ink.Form(c, Shape.Oval(s - 14, -70, 14, 5), Pal.Persimmon, 2.8f, 2);
                Ink.Form(c, Shape.Oval(s + 14, -68, 14, 5), Pal.Lagoon, 2.8f, 2);
                // The blades meet at s, and the hub hides the joint.
                Ink.Form(c, Shape.Oval(s, -67, 4.6f, 5.6f), Pal.Honey, 2.6f, 1);
                break;
            case Hat.Bell:
                Ink.Form(c, Shape.Round(s - 21, -62, 42, 25, 7), k.A, 3.2f, 5, q =>
                {
                    using var f = Ink.Fill(Pal.Honey);
                    q.DrawRect(-60, -46, 120, 6, f);
                });
                Ink.Form(c, Shape.Oval(s, -64, 5, 4), Pal.Honey, 2.6f, 1);
                break;
            case Hat.Cap:
                Ink.Form(c, Shape.Blob(s - 32, -32, s - 28, -52, s, -62, s + 28, -52, s + 32, -32, s, -36), k.A, 3.2f, 6, q =>
                {
                    using var f = Ink.Fill(k.B);
                    q.DrawOval(s, -48, 9, 8, f);
                });
                Ink.Form(c, Shape.Blob(s - 30, -34, s, -40, s + 30, -34, s + 26, -25, s, -29, s - 26, -25), k.A.Dark(.15f), 3.2f, 3);
                break;
            case Hat.Phones:
                // Two strokes of 11 and 5.6 give the band an outline of 2.7. Its ends at 57 lie
                // under the cups, which are centred at 58 and painted later; all of these scale
                // with HeadW.
                Ink.Line(c, Pal.Line(k.A), 11, -57 * k.HeadW, 0, -45, -38, s, -52, 45, -38, 57 * k.HeadW, 0);
                Ink.Line(c, k.A, 5.6f, -57 * k.HeadW, 0, -45, -38, s, -52, 45, -38, 57 * k.HeadW, 0);
                foreach (int m in new[] { -1, 1 })
                    Ink.Form(c, Shape.Round(m * 58 * k.HeadW - 9, -12, 18, 29, 9), k.B, 3.2f, 4);
                break;
            case Hat.Sailor:
                Ink.Form(c, Shape.Blob(s - 24, -36, s - 27, -54, s, -60, s + 27, -54, s + 24, -36), Pal.Cream, 3.2f, 5);
                Ink.Form(c, Shape.Round(s - 29, -46, 58, 13, 6), Pal.Cream, 3.2f, 3, q =>
                {
                    using var f = Ink.Fill(k.A);
                    q.DrawRect(-60, -42, 120, 4.5f, f);
                });
                break;
            case Hat.Bandana:
                Ink.Form(c, Shape.Blob(s - 46 * k.HeadW, -18, s - 30, -38, s, -46, s + 30, -38, s + 46 * k.HeadW, -18, s, -27), k.A, 3.2f, 5, q =>
                {
                    // Dots step 10 to the right and alternate between y -26 and -35.
                    for (int i = 0; i < 9; i++)
                        Ink.Dot(q, -40 + i * 10 + s, -26 - (i % 2) * 9, 2.6f, k.B);
                });
                Ink.Form(c, Shape.Blob(46, -22, 60, -32, 66, -24, 54, -14), k.A, 3, 2);
                break;
            case Hat.Chef:
                // The puffs and the band are joined before drawing, so one outline runs around
                // them instead of crossing where they overlap.
                Ink.Form(
                    c,
                    Shape.Union(
                        Shape.Oval(s - 18, -60, 16, 14),
                        Shape.Oval(s + 18, -60, 16, 14),
                        Shape.Oval(s, -67, 18, 16),
                        Shape.Round(s - 24, -58, 48, 26, 4)
                    ),
                    Pal.Cream,
                    3.2f,
                    6,
                    q =>
                    {
                        using var f = Ink.Fill(k.A);
                        q.DrawRect(-60, -41, 120, 5, f);
                    }
                );
                break;
            case Hat.Bubble:
            {
                // The oval spans -78 to 78 and -106 to 58, around the whole head rather than on
                // top of it, and ignores the turn.
                var g = Shape.Oval(0, -24, 78, 82);
                using (var f = Ink.Glow(-24, -60, 130, Pal.White.A(.30f), Pal.Sky.A(.10f), Pal.Sky.A(.34f)))
                    c.DrawPath(g, f);
                using (var st = Ink.Stroke(Pal.Line(Pal.Sky), 3.2f))
                    c.DrawPath(g, st);
                using (var st = Ink.Stroke(Pal.White.A(.9f), 6))
                    c.DrawPath(Shape.Curve(-60, -48, -48, -74, -26, -90), st);
                Ink.Dot(c, -64, -32, 3.4f, Pal.White.A(.9f));
                break;
            }
        }
    }

    public static void Tool(SKCanvas c, string tool, float x, float y)
    {
        // Every case draws with the paw at 0,0 and ends in a break to reach the Restore below; a
        // return from inside would leave the canvas moved. An unknown name draws nothing.
        c.Save();
        c.Translate(x, y);
        switch (tool)
        {
            case "broom":
                Ink.Form(c, Shape.Ribbon(2, -58, 3.6f, 6, 30, 3.6f), Pal.Teak, 2.8f, 2);
                Ink.Form(c, Shape.Blob(-4, 20, 16, 18, 26, 44, -12, 46), Pal.Honey, 3, 5, q =>
                {
                    // The bristles fan out: they start 7 apart at y 28 and end 9 apart at y 50,
                    // past the edge of the brush.
                    for (int i = 0; i < 4; i++)
                        Ink.Line(q, Pal.Walnut.A(.6f), 2, i * 7 - 3, 28, i * 9 - 8, 50);
                });
                Ink.Form(c, Shape.Round(-5, 18, 22, 7, 3), Pal.Persimmon, 2.6f, 0);
                break;
            case "book":
                // Ink.Form takes the outline's width before the depth, while the pen calls in
                // Tools give the depth first. Mind the order when carrying numbers across.
                Ink.Form(c, Shape.Round(-15, -22, 30, 36, 4), Pal.Hex("#4D8F95"), 2.8f, 3);
                Ink.Form(c, Shape.Round(-8, -14, 16, 8, 2), Pal.Butter, 0, 0);
                break;
            case "duck":
                Ink.Form(c, Shape.Union(Shape.Blob(-20, -8, -6, -6, 8, -12, 14, 0, 4, 10, -14, 9), Shape.Oval(8, -16, 11, 10.5f)), Pal.Honey, 3, 4);
                Ink.Form(c, Shape.Blob(17, -17, 27, -15, 19, -11), Pal.Persimmon, 2.6f, 0);
                Ink.Dot(c, 11, -18, 2.2f, Pal.Plum);
                break;
            case "drink":
                Ink.Line(c, Pal.Line(Pal.Rose), 5, 6, -14, 14, -38);
                Ink.Line(c, Pal.Rose, 2.4f, 6, -14, 14, -38);
                Ink.Form(c, Shape.Oval(0, -2, 17, 15), Pal.Leaf, 3, 5);
                Ink.Form(c, Shape.Oval(0, -12, 12, 5), Pal.Cream, 2.4f, 0);
                break;
            case "towel":
                Ink.Form(c, Shape.Round(-18, -14, 36, 22, 11), Pal.Cream, 3, 4, q =>
                {
                    using var f = Ink.Fill(Pal.Lagoon);
                    q.DrawRect(4, -20, 5, 40, f);
                });
                Ink.Line(c, Pal.Oat, 2.4f, -12, -3, -8, -8, -4, -3, -9, 0);
                break;
            case "comb":
                Ink.Form(c, Shape.Round(-6, -26, 12, 34, 4), Pal.Lagoon, 2.8f, 3);
                // The teeth run to x 8, 2 beyond the comb's edge at 6.
                for (int i = 0; i < 4; i++)
                    Ink.Line(c, Pal.Line(Pal.Lagoon), 2, 2, -20 + i * 6, 8, -20 + i * 6);
                break;
            case "net":
                Ink.Form(c, Shape.Ribbon(0, 6, 3, 6, -44, 3), Pal.Teak, 2.8f, 2);
                // A 5 wide ring under a 2 wide one leaves 1.5 of dark on each side.
                using (var s = Ink.Stroke(Pal.Plum, 5))
                    c.DrawOval(8, -60, 17, 17, s);
                using (var s = Ink.Stroke(Pal.Cream, 2))
                {
                    c.DrawOval(8, -60, 17, 17, s);
                    for (int i = -1; i < 2; i++)
                    {
                        // Lines reach 14 from the middle; 9 off centre the ring of 17 is 14.4
                        // away, so the outer ones just meet it.
                        c.DrawLine(8 + i * 9, -74, 8 + i * 9, -46, s);
                        c.DrawLine(-6, -60 + i * 9, 22, -60 + i * 9, s);
                    }
                }
                break;
            case "tray":
                Ink.Form(c, Shape.Round(-20, -6, 46, 7, 3), Pal.Honey, 2.8f, 2);
                Ink.Form(c, Shape.Blob(-8, -8, -8, -24, 12, -24, 12, -8), Pal.Cream, 2.8f, 3);
                Ink.Dot(c, 2, -24, 4, Pal.Leaf);
                break;
            case "bottle":
                Ink.Form(c, Shape.Round(-8, -22, 17, 30, 6), Pal.Honey, 2.8f, 4, q =>
                {
                    using var f = Ink.Fill(Pal.Cream);
                    q.DrawRect(-12, -10, 30, 10, f);
                });
                Ink.Form(c, Shape.Round(-4, -32, 9, 10, 3), Pal.Teak, 2.6f, 2);
                break;
        }
        c.Restore();
    }
}
