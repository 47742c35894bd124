/*
 * Paints the face from back to front: blush, then eye and brow for one side after the other, then
 * the snout of the cat's kind. Draw sets up a canvas frame about each eye and flips it for the
 * left, so Eye, Lid and Brow are written for the right eye only. Whatever must point the same way
 * in both eyes is multiplied by side to undo that flip. Mood may override the lid, slant and brow
 * angle that the look's own eye brings.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Eyes, brows and blush in head space. Turning the head moves the features and narrows the far eye; nothing else turns.</summary>
static class Face
{
    static readonly SKColor Lash = Pal.Hex("#35202F"),
        NightLash = Pal.Hex("#1E1220");

    static bool Dark(Look k) => Pal.Lum(k.Base) < .36f;

    /// <summary>
    /// The order of the cases matters: a dark mask wins over the fur, and dark fur gets the line
    /// mixed from Pale only if no pale muzzle lies under the mouth.
    /// </summary>
    public static SKColor MouthLine(Look k) =>
        k.Coat.DarkMask ? Pal.Mix(k.Pale, Lash, .9f)
        : Dark(k) && !k.Coat.PaleMuzzle ? Pal.Mix(k.Pale, NightLash, .2f)
        : Dark(k) ? NightLash
        : Lash;

    public static void Draw(Pen p, Look k, Mood mood, float turn)
    {
        float w = k.Build.HeadWidth,
            x = turn * 12;
        foreach (int side in new[] { -1, 1 })
            using (var blush = Ink.Blur(Pal.Hex("#FF7C7C").A(k.Eye.Bushy ? .25f : .42f), 2.4f))
                p.Canvas.DrawOval(side * 38 * w + x * .8f, 19, 8.5f, 5.2f, blush);
        foreach (int side in new[] { -1, 1 })
        {
            // Above 0 only for the eye on the side the head turns to. With turn .5 and width 1 the
            // right eye sits at 23.75 + 6 and is .91 wide, the left at -25 + 6 in full width.
            float far = Math.Max(0, side * turn);
            p.Canvas.Save();
            p.Canvas.Translate(side * 25 * w * (1 - .1f * far) + x, 5);
            p.Canvas.Scale((1 - .18f * far) * side, 1);
            Eye(p, k, mood, side, turn);
            Brow(p, k, mood);
            p.Canvas.Restore();
        }
        k.Kind.Snout(p, k, mood, x);
    }

    /// <summary>One eye about its middle, drawn as the right one; the left comes mirrored.</summary>
    static void Eye(Pen p, Look k, Mood mood, int side, float turn)
    {
        // Judged by the lid colour on this side, not by the base fur, so the two eyes of a patched
        // cat can get different lashes.
        bool night = Pal.Lum(k.Coat.Lid(k, side)) < .36f;
        var lash = night ? NightLash : Lash;
        // The side test binds to Wink alone: the right eye shuts and the left is drawn open.
        if (mood.Lids is Lids.Shut or Lids.Arch || mood.Lids == Lids.Wink && side > 0)
        {
            var shut = night ? k.Pale.Light(.2f) : lash;
            p.Edge(mood.Lids == Lids.Shut ? Shape.Curve(-9, 1, -4, 5, 3, 5.2f, 9, 1) : Shape.Curve(-9, 4, -4, -3, 3, -3.4f, 9, 3), shut, 3.6f);
            return;
        }
        var e = k.Eye;
        float rx = e.Width,
            ry = e.Height;
        if (mood.Lids == Lids.Wide)
            (rx, ry) = (rx * 1.1f, ry * 1.14f);
        var eye = e.Outline == "" ? Shape.Oval(0, 0, rx, ry) : e.Outline.Path();
        p.Edge(eye, lash, 4.4f);
        p.Canvas.Save();
        // Keeps the iris square and the pupil inside the eye. The lashes reach beyond it, so they
        // have to wait for the Restore.
        p.Canvas.ClipPath(eye, SKClipOperation.Intersect, true);
        using (var iris = Ink.Grad(0, -ry, 0, ry, Pal.Mix(k.Iris, lash, .45f), k.Iris, k.Iris.Light(.45f)))
            p.Canvas.DrawRect(-20, -20, 40, 40, iris);
        float pupil = mood.Lids == Lids.Wide ? e.Pupil * .8f : e.Pupil;
        p.Flat(Shape.Oval(turn * 2 * side, -.5f, rx * pupil, ry * (pupil + .1f)), lash);
        p.Canvas.Restore();
        p.Line(lash, 3.6f, -rx * .86f, -ry * .55f, 0, -ry - .3f, rx * .92f, -ry * .5f);
        // light falls from one side into both eyes
        p.Flat(Shape.Oval(-3 * side, -4.4f, 3.5f, 3.9f), Pal.White);
        p.Dot(3.4f * side, 4.6f, 1.8f, Pal.White.A(.85f));
        if (e.Outline != "")
            p.Line(lash, 3.4f, rx - 1, -ry * .5f, rx + 4.6f, -ry * .5f - 3.4f);
        if (e.Lashes)
        {
            p.Line(lash, 2.8f, rx - 1.5f, -ry * .55f, rx + 4.4f, -ry * .8f);
            p.Line(lash, 2.6f, rx, -ry * .25f, rx + 5, -ry * .3f);
        }
        Lid(p, k, mood, lash, side, rx, ry);
    }

    /// <summary>The upper lid in the colour of the fur. Anger slants it, tiredness lowers it.</summary>
    static void Lid(Pen p, Look k, Mood mood, SKColor lash, int side, float rx, float ry)
    {
        float lid = mood.Lids == Lids.Heavy ? Math.Max(.5f, k.Eye.Lid) : k.Eye.Lid,
            slant = k.Eye.Slant;
        if (mood.Lids == Lids.Wide)
            return;
        // Comes before the test for 0, so an angry mood gives a lid even to an eye that has none.
        if (mood.Brow > 20)
            (lid, slant) = (Math.Max(.3f, lid), 6);
        if (lid == 0)
            return;
        // The lid's edge, measured down from the top of the eye: lid .5 with ry 12 gives -12 +
        // 10.5 = -1.5, just above the middle.
        float y = -ry + lid * ry * 1.75f;
        p.Canvas.Save();
        p.Canvas.ClipPath(Shape.Oval(0, 0, rx + 2.6f, ry + 2.6f), SKClipOperation.Intersect, true);
        // A positive slant lowers the edge at negative x, the nose side, which makes the scowl.
        p.Flat(Shape.Poly(-18, -22, 18, -22, 18, y - slant, -18, y + slant), k.Coat.Lid(k, side));
        p.Canvas.Restore();
        p.Line(lash, 3.2f, -rx - 1, y + slant * .6f, 0, y - .6f, rx + 1, y - slant * .6f);
    }

    /// <summary>Light dots above the eyes carry the expression.</summary>
    static void Brow(Pen p, Look k, Mood mood)
    {
        p.Canvas.Save();
        p.Canvas.Translate(-1, -17 - mood.Lift);
        // A mood brow of 0 means the eye's own angle is used. Positive angles push the end at the
        // nose down, and the flipped frame does the same on the left.
        p.Canvas.RotateDegrees(-(mood.Brow == 0 ? k.Eye.Brow : mood.Brow));
        if (k.Eye.Bushy)
            p.Form("-10,1 -2,-6 9,-3 14,6 2,4", k.Pale, 2, width: 2.2f);
        else
            p.Flat(Shape.Oval(0, 0, 5, 2.7f), k.Coat.Brow(k));
        p.Canvas.Restore();
    }
}
