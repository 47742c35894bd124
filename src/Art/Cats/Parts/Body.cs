/*
 * Paints the torso, collar, arms, legs and tail of a look, each around the origin from which Stage
 * places it. The animal kind gives the limbs' outlines, the coat their fur, and the look's Wear
 * adds cloth on top. Draw and Collar build the same torso from the look, so that clothes and
 * collar fit it although they are painted separately.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Torso, limbs and tail. The torso stands on the ground line of an ordinary cat: neck at -100, hips at -33.</summary>
static class Body
{
    /// <summary>
    /// Stage moves torso and collar down by this much, so that the hips land on the pivot it leans
    /// them around. It must agree with the outline in Torso.
    /// </summary>
    public const float Hip = 33;
    const float ArmLength = 37;

    public static SKPath Torso(Look k)
    {
        var b = k.Build;
        float s = b.Shoulder,
            h = b.Hip;
        var torso = Shape.Sym(0, -100, 17 * s, -97, 27 * s, -80, 37 * b.Belly, -56, 45 * h, -37, 41 * h, -22, 22 * h, -16, 0, -15);
        // The neck overlaps the chest from -80 up, so the union leaves no seam; a Neck of 20 ends
        // at -128.
        if (b.Neck > 0)
            torso = Shape.Union(torso, Shape.Ribbon(0, -80, 25, 0, -100, 17, 0, -108 - b.Neck, 15));
        if (k.Fluff > .5f)
            torso = Shape.Union(torso, Shape.Sym(0, -100, 26, -94, 28, -80, 15, -72, 11, -60, 0, -66));
        return torso;
    }

    public static void Draw(Pen p, Look k, float turn)
    {
        var torso = Torso(k);
        p.Form(torso, k.Base, 7, q => k.Coat.Body(q, k, turn * 9));
        if (k.Wear is { } wear)
        {
            var tailor = new Tailor(p, k, torso, turn * 9);
            wear.Sew?.Invoke(tailor);
            if (wear.Tube)
                Swimwear.Ring(tailor);
        }
        // The clip keeps the shadow off the background beside the torso, and Restore lifts it
        // again.
        p.Canvas.Save();
        p.Canvas.ClipPath(torso, SKClipOperation.Intersect, true);
        ChinShadow(p, k, turn, .42f, SKBlendMode.Multiply);
        p.Canvas.Restore();
    }

    /// <summary>
    /// Call it just for a look whose Wear has a Collar: the exclamation marks check nothing, and a
    /// null throws.
    /// </summary>
    public static void Collar(Pen p, Look k, float turn)
    {
        // the shadow falls on the collar alone
        p.Canvas.SaveLayer();
        k.Wear!.Collar!(new(p with { Width = 3 }, k, Torso(k), turn * 9));
        // SrcATop paints where the layer already has pixels, hence the layer of its own: on the
        // shared canvas the shadow would also darken what lies beneath.
        ChinShadow(p, k, turn, .3f, SKBlendMode.SrcATop);
        p.Canvas.Restore();
    }

    /// <summary>The head's own outline, lowered on the chest: the cheapest depth there is.</summary>
    static void ChinShadow(Pen p, Look k, float turn, float strength, SKBlendMode blend)
    {
        using var shadow = Ink.Blur(Pal.Hex("#8E6CB4").A(strength), 1.6f);
        shadow.BlendMode = blend;
        // Stage sets the head 93 above the hips, which is -126 here; -114 drops the shadow 12
        // below it.
        p.Canvas.DrawPath(k.Kind.Skull(k).At(turn * 6 + 3, -114 - k.Build.Neck, k.Build.Head), shadow);
    }

    public static void Arm(Pen p, Look k, bool dressed)
    {
        const float L = ArmLength;
        p.Form(k.Kind.Arm(k, L), k.Coat.ArmFur(k), 4, q => k.Coat.Arm(q, k, L));
        if (!dressed || k.Wear is not { Sleeve: > 0 } wear)
            return;
        var cloth = wear.SleeveColour(k);
        // A Sleeve of .8 ends at 37 × .8 = 29.6 below the shoulder.
        float cuff = L * wear.Sleeve;
        p.Form(Shape.Blob(-12, -8, 0, -13, 12, -8, 13, cuff * .5f, 13.5f, cuff, 0, cuff + 3, -13.5f, cuff, -13, cuff * .5f), cloth, 4, q =>
            wear.Print?.Invoke(q, k)
        );
        p.Line(Pal.Line(cloth).A(.4f), 2.2f, -12, cuff - 6, 0, cuff - 3, 12, cuff - 6);
    }

    public static void Leg(Pen p, Look k, float toe)
    {
        float length = k.Build.HipY;
        p.Form(k.Kind.Leg(k, length, toe), k.Kind.Claws ?? k.Base, 4, q =>
        {
            if (k.Kind.Claws == null)
                k.Coat.Leg(q, k, length);
            if (k.Wear is { Trousers: > 0 } wear)
            {
                // The area starts 40 above the hip, so adding 40 to its height puts the hem
                // exactly at length × Trousers, where the next line is drawn.
                q.Area(-40, -40, 80, 40 + length * wear.Trousers, k.A);
                q.Line(Pal.Line(k.A).A(.5f), 2.4f, -40, length * wear.Trousers, 40, length * wear.Trousers);
            }
            if (k.Boots != "")
            {
                // Boots come after the trousers and so cover long ones from 21 above the sole.
                var boots = SKColor.Parse(k.Boots);
                q.Area(-40, length - 21, 80, 40, boots);
                q.Area(-40, length - 21, 80, 4, boots.Light(.4f));
            }
        });
    }

    public static void Tail(Pen p, Look k) => p.Form(k.Tail.Path, k.Coat.TailFur(k), 4, q => k.Coat.Tail(q, k));
}
