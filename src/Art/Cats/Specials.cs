/*
 * Draws the albatross from a Pose in nested steps of canvas movement. The shadow is laid on the
 * ground first, then the bob lifts everything else, the legs swing one by one, and the lean tilts
 * all that follows. The wing has its own Save and Restore, while the move to the head stays in
 * force to the end, so face and hat nod together.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Special guests with their own skeleton still use Ink.Form, lantern eyes, blush and the 200-unit height.</summary>
static class Specials
{
    /// <summary>Captain Gale, an albatross: same pivots (wing = arm, foot = leg), so the same Pose clips drive him.</summary>
    public static void Albatross(SKCanvas c, Pose p, float x, float y, float s = 1, bool flip = false)
    {
        c.Save();
        c.Translate(x, y);
        // A negative x scale mirrors the whole bird, shadow included. Scaling after the move keeps
        // x,y as the point on the ground from which it grows.
        c.Scale(flip ? -s : s, s);
        SKColor white = Pal.Hex("#FBF6EE"),
            wing = Pal.Hex("#6E7F95"),
            beak = Pal.Hex("#F5A84B"),
            navy = Pal.Hex("#35507E");
        Ink.Shadow(c, 2, 0, 50, 10);
        // Y grows downwards, so a bob of 4 lifts by 4.
        c.Translate(0, -p.Bob);
        // Half the angle also moves the hip: LegR 20 puts it at x 22 and swings the foot to the
        // right.
        foreach (var (lx, a) in new[] { (12f + p.LegR * .5f, p.LegR), (-12f + p.LegL * .5f, p.LegL) })
        {
            c.Save();
            c.Translate(lx, -30);
            c.RotateDegrees(-a);
            Ink.Form(c, Shape.Union(Shape.Ribbon(0, 0, 5, 0, 22, 5), Shape.Poly(-10, 30, -2, 18, 18, 24, 26, 30).Soft(5)), beak, 3.5f, 3);
            c.Restore();
        }
        // Turns about the ground point between the feet. The legs are already drawn and stay
        // upright.
        c.RotateDegrees(p.Lean);
        Ink.Form(c, Shape.Blob(-30, -46, -62, -44, -78, -30, -52, -26, -26, -24), wing, 3.5f, 5); // tail fan
        var body = Shape.Blob(0, -128, 22, -118, 40, -78, 44, -46, 28, -22, -4, -18, -36, -28, -44, -58, -32, -100, -20, -122);
        Ink.Form(c, body, white, 3.5f, 8);
        Ink.Form(c, Shape.Ribbon(-24, -116, 8, 2, -105, 10, 28, -114, 8), Pal.Persimmon, 3.5f, 4, q =>
        {
            for (int i = 0; i < 4; i++)
            {
                using var f = Ink.Fill(Pal.Cream);
                q.DrawRect(-26 + i * 16, -130, 5, 50, f);
            }
        });
        c.Save();
        c.Translate(-24, -98);
        // The wing rests at 10 degrees and follows half the arm's angle: ArmL 40 gives -10.
        c.RotateDegrees(10 - p.ArmL * .5f);
        Ink.Form(c, Shape.Blob(-8, -6, 12, -4, 24, 26, 16, 58, 0, 78, -8, 64, -18, 58, -16, 44, -26, 34, -20, 14), wing, 3.5f, 6, q =>
        {
            Ink.Line(q, wing.Light(.4f), 3, -14, 30, 2, 34, 14, 28);
            Ink.Line(q, wing.Light(.4f), 3, -10, 48, 2, 50, 12, 44);
        });
        c.Restore();
        // From here on 0,0 is the head's pivot.
        c.Translate(8, -150);
        c.RotateDegrees(p.Nod);
        var head = Shape.Blob(0, -36, 26, -30, 40, -6, 34, 20, 8, 32, -22, 28, -38, 8, -36, -16, -22, -32);
        Ink.Form(c, head, white, 3.5f, 7);
        Ink.Form(c, Shape.Blob(20, 2, 44, 0, 74, 6, 82, 18, 74, 26, 68, 17, 44, 18, 20, 16), beak, 3.5f, 5, q =>
        {
            Ink.Line(q, Pal.Line(beak).A(.7f), 2.6f, 20, 11, 48, 11, 70, 14);
            Ink.Flat(q, Shape.Oval(78, 20, 9, 9), Pal.Ember.Light(.2f));
        });
        foreach (var ex in new[] { -8f, 22f })
        {
            Ink.Flat(c, Shape.Oval(ex, -4, ex > 0 ? 7.6f : 9, 11), Pal.Hex("#35202F"));
            Ink.Flat(c, Shape.Oval(ex, 3, 6, 4), Pal.Hex("#6E9CC4"));
            Ink.Dot(c, ex - 2.6f, -8, 3.2f, Pal.White);
            Ink.Line(c, Pal.Hex("#8795A8"), 4.4f, ex - 8, -21, ex, -24, ex + 8, -20);
        }
        using (var b = Ink.Blur(Pal.Hex("#FF7C7C").A(.42f), 2.4f))
            c.DrawOval(-22, 12, 9, 5.4f, b);
        Ink.Form(c, Shape.Blob(-34, -26, -38, -50, 0, -62, 40, -50, 34, -26, 0, -34), Pal.Cream, 3.4f, 6);
        Ink.Form(c, Shape.Ribbon(-33, -26, 6.5f, 0, -33, 7, 33, -26, 6.5f), navy, 3.2f, 3);
        Ink.Form(c, Shape.Blob(2, -26, 24, -31, 48, -20, 46, -13, 24, -18), navy.Dark(.2f), 3.2f, 2);
        Ink.Form(c, Shape.SoftStar(2, -46, 8), Pal.Honey, 2.4f, 1);
        c.Restore();
    }
}
