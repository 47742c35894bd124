/*
 * Draws a cat as a layered paper doll on a SkiaSharp canvas, from a CatLook that says who it is
 * and a Pose that says how it stands in one frame. CatRig.Draw places and scales the canvas, then
 * hands over to one method per stance. Each stance paints from back to front, sharing the helpers
 * for limbs, tail, torso, clothes and head, so the order of calls decides what covers what. The
 * canvas transform and clip are the state these methods share, and several stances leave changes
 * that only Draw's final Restore takes back. Walk and Idle compute poses from a phase and draw
 * nothing.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>
/// Rabbit changes only the outline of the ears and the tail; coat, clothes, face and limbs are
/// drawn by the same code for both.
/// </summary>
enum Species
{
    Cat,
    Rabbit,
}

/// <summary>
/// A coat is painted separately on paws, tail, torso, lying body and head. A new value compiles
/// without touching those places and then falls through to their plain treatment, so add it to
/// Sock, DrawTail, BodyMarks, Lie and Head together.
/// </summary>
enum Coat
{
    Solid,
    Tabby,
    Tuxedo,
    Calico,
    Points,
    Patch,
    Tortie,
    Spots,
    Split,
    Blaze,
}

/// <summary>
/// Point comes first, so it is the ear of a look that sets none. Lynx has no outline of its own: it
/// uses the pointed ear, and Head adds a tuft at each tip.
/// </summary>
enum Ear
{
    Point,
    Soft,
    Fold,
    Lynx,
}

/// <summary>
/// Round, Sleepy and Grumpy share one eyeball size in Face; the last two differ by a lid and a brow
/// angle drawn over it. Spark, Almond and Old replace the measurements.
/// </summary>
enum Eye
{
    Round,
    Sleepy,
    Almond,
    Grumpy,
    Spark,
    Old,
}

/// <summary>
/// Long is the zero value and also the fallback arm in DrawTail, so a tail without its own arm
/// there is drawn as Long.
/// </summary>
enum Tail
{
    Long,
    Plume,
    Bob,
    Hook,
}

enum Hat
{
    None,
    TowelTwist,
    Straw,
    Beret,
    Flower,
    Ribbon,
    Beanie,
    Propeller,
    Bell,
    Cap,
    Phones,
    Sailor,
    Bandana,
    Bubble,
    Chef,
    Sprout,
}

/// <summary>
/// The value decides three things in separate methods: the garment in Outfit, the sleeve colour in
/// Sleeve and the pattern in Cloth. A garment missing from Sleeve leaves the arms bare, as Dress
/// and Scarf do.
/// </summary>
enum Wear
{
    None,
    Scarf,
    BowTie,
    Dress,
    Turtle,
    Pearls,
    Cardigan,
    Hoodie,
    Smock,
    Aloha,
    Lumber,
    Collar,
    Wrap,
    Apron,
    Vest,
    Dungaree,
    Suit,
}

enum Eyewear
{
    None,
    Glasses,
    Monocle,
    Shades,
}

/// <summary>Everything that makes one cat; a guest is one row of this.</summary>
sealed record CatLook(string Name, SKColor Base, SKColor Mark, SKColor Pale, SKColor Iris, Coat Coat)
{
    /// <summary>
    /// These are public fields of a record, so they take part in its equality and are copied by a
    /// with expression. An enum field without an initialiser starts at its first member, for
    /// instance Point ears and no hat.
    /// </summary>
    public Species Kind = Species.Cat;
    public Ear Ear;
    public Eye Eye;
    public Tail Tail;
    public Hat Hat;
    public Wear Wear;
    public Eyewear Specs;
    /// <summary>
    /// A is the main colour of the outfit and B its trim or the shirt beneath. They matter without
    /// clothes too: Swim colours the float ring with both, and Lie uses A for the towel hem.
    /// </summary>
    public SKColor A = Pal.Persimmon,
        B = Pal.Cream;
    /// <summary>
    /// Size scales the whole figure about its feet. Body stretches the torso sideways only and
    /// moves limbs outward to match, while heights stay fixed. Fluff works partly in steps: above
    /// .3 there are two cheek tufts a side, above .5 a chest ruff is added, and above .9 there are
    /// three tufts.
    /// </summary>
    public float Size = 1,
        HeadW = 1,
        HeadH = 1,
        HeadScale = 1,
        Body = 1,
        Fluff;
    /// <summary>
    /// Scales pointed and lynx ears only; EarPath passes a fixed 1 for the other shapes.
    /// </summary>
    public float EarS = 1;
    /// <summary>
    /// At 0 or below there is no cowlick, 1 picks the curled one with an extra inner line, and any
    /// higher number picks the spiky one.
    /// </summary>
    public int Lock;
    /// <summary>
    /// Both are degrees and are read by Upright alone. Wave is added to the right arm's resting
    /// angle up to 90; above that it becomes the angle of a raised arm drawn in front of the head.
    /// The side view ignores Wave.
    /// </summary>
    public float Tilt,
        Wave;
    public bool Cane;
    /// <summary>
    /// Names the prop that Props.Tool draws. Hold returns at once while this has its default, and
    /// only Upright calls Hold, so the other stances show no tool.
    /// </summary>
    public string Tool = "";
}

/// <summary>
/// Upright is the zero value and is drawn by the default branch of Draw, so a stance added without
/// its own case also comes out upright.
/// </summary>
enum Stance
{
    Upright,
    Lie,
    Sit,
    Swim,
}

/// <summary>One animation frame: only numbers, so that clips can be tweened.</summary>
record struct Pose(Stance Stance = Stance.Upright)
{
    /// <summary>
    /// Lean, Nod, TailWag and the arm and leg values are degrees; Bob and the lifts are distances
    /// upward. Turn slides features sideways, and beyond .5 either way Upright switches to the side
    /// view. The arm defaults belong to the primary constructor, which a bare new Pose { ... } does
    /// not run: that form starts from zeros, so an initialiser written that way must set both arms,
    /// as Walk and Idle do.
    /// </summary>
    public float Turn,
        Bob,
        Squash,
        Lean,
        Nod,
        ArmL = 14,
        ArmR = -14,
        LegL,
        LegR,
        LiftL,
        LiftR,
        TailWag;
    /// <summary>
    /// Shut draws the eyes as curved strokes. Joy deepens those curves, raises the brows by 2 and,
    /// while the eyes are not shut, opens the mouth. Old eyes close on Joy alone.
    /// </summary>
    public bool Shut,
        Joy;
    /// <summary>
    /// NoShadow is read by Upright and Sit. NoArms is read only by Upright; from the front it
    /// leaves out the arms, the tool and the raised paw, which leaves room for the arms that Reach
    /// draws.
    /// </summary>
    public bool NoShadow,
        NoArms;

    /// <summary>Walk cycle, t in 0..1: legs in counter-phase, arms opposite, two bobs and two squashes per cycle.</summary>
    public static Pose Walk(float t)
    {
        // The sine drives the swing and the absolute cosine the bounce, which therefore runs twice
        // per cycle. At t = 0, s is 0 and b is 1: legs together, body 5 up. At t = .25, s is 1 and
        // b is 0: legs at 30 and -30, body at its lowest. Both values match at t = 0 and t = 1, so
        // the cycle loops without a jump.
        float s = MathF.Sin(t * MathF.Tau),
            b = MathF.Abs(MathF.Cos(t * MathF.Tau));
        // Turn must stay above .5 here, or Upright would draw the front view, where the leg angles
        // do not move the hips. Clamping the cosine at 0 gives each foot its lift in only half of
        // the cycle: the left peaks at 7 when t is 0, the right when t is .5.
        return new Pose
        {
            Turn = .75f,
            LegL = 30 * s,
            LegR = -30 * s,
            LiftL = 7 * MathF.Max(0, MathF.Cos(t * MathF.Tau)),
            LiftR = 7 * MathF.Max(0, -MathF.Cos(t * MathF.Tau)),
            ArmL = -24 * s,
            ArmR = 24 * s,
            Bob = 5 * b,
            Squash = .03f * (b - .5f),
            Lean = 3,
            Nod = 2 * s,
            TailWag = 10 * s,
        };
    }

    /// <summary>
    /// Breathing on the spot, with t in 0..1 and one slow sine that returns to its start. Turn of
    /// .18 stays well under .5, which keeps the front view.
    /// </summary>
    public static Pose Idle(float t)
    {
        // At t = .25 the body is 1.2% taller and narrower and the arms stand at 15 and -15; at t =
        // .75 it is as much shorter and wider, with the arms at 11 and -11.
        float s = MathF.Sin(t * MathF.Tau);
        return new Pose
        {
            Turn = .18f,
            Squash = .012f * s,
            ArmL = 13 + 2 * s,
            ArmR = -13 - 2 * s,
            TailWag = 5 * s,
        };
    }
}

/// <summary>Paper-doll rig. Unit space: origin between the feet, y up is negative, an adult is 200 tall.</summary>
static class CatRig
{
    const float W = 3.5f; // outline
    static readonly SKColor Pad = Pal.Hex("#F2A3A0");

    /// <summary>
    /// The point x, y is where the unit-space origin lands: the feet for an upright figure, the
    /// table top for Lie, the water line for Swim. Scale and k.Size multiply, so scale .5 with Size
    /// 1.2 draws a 200-unit adult 120 high.
    /// </summary>
    public static void Draw(SKCanvas c, CatLook k, Pose p, float x, float y, float scale = 1, bool flip = false)
    {
        // Upright, Sit and Swim change the canvas without undoing all of it, so this pair of Save
        // and Restore is what keeps one figure from displacing the next.
        c.Save();
        // Translate has to come before Scale; the other way round, x and y would be scaled and
        // mirrored too.
        c.Translate(x, y);
        float s = scale * k.Size;
        // A negative x scale mirrors the finished figure, so no stance needs to know about flip.
        c.Scale(flip ? -s : s, s);
        switch (p.Stance)
        {
            case Stance.Lie:
                Lie(c, k, p);
                break;
            case Stance.Sit:
                Sit(c, k, p);
                break;
            case Stance.Swim:
                Swim(c, k, p);
                break;
            default:
                Upright(c, k, p);
                break;
        }
        c.Restore();
    }

    // ---------- limbs ----------
    static SKColor Sock(CatLook k) =>
        k.Coat switch
        {
            Coat.Points => k.Mark,
            Coat.Tuxedo or Coat.Blaze or Coat.Calico or Coat.Tabby => k.Pale,
            _ => k.Base,
        };

    /// <summary>
    /// Garments with their own sleeves use A; those worn over a shirt use B, the colour Outfit
    /// gives that shirt. The default colour means no sleeve, and Arm tests for exactly that value.
    /// </summary>
    static SKColor Sleeve(CatLook k) =>
        k.Wear switch
        {
            Wear.Turtle or Wear.Cardigan or Wear.Hoodie or Wear.Smock or Wear.Aloha or Wear.Lumber or Wear.Wrap or Wear.Suit => k.A,
            Wear.Apron or Wear.Vest or Wear.Dungaree => k.B,
            _ => default,
        };

    /// <summary>
    /// The fraction of the arm that the sleeve covers: on an arm of 40 it ends at 20 for the short
    /// ones and at 29.6 for the rest. The .74 matches the point where Arm begins the paw colour, so
    /// change both together.
    /// </summary>
    static float SleeveLen(CatLook k) => k.Wear is Wear.Aloha or Wear.Wrap or Wear.Apron ? .50f : .74f;

    /// <summary>
    /// The shoulder is at px, py. At angle 0 the arm hangs straight down, and a positive angle
    /// swings it toward +x, hence the minus in the rotation. Hold repeats this geometry to find the
    /// paw.
    /// </summary>
    static void Arm(SKCanvas c, CatLook k, float px, float py, float ang, float len = 40, bool sleeve = true)
    {
        c.Save();
        c.Translate(px, py);
        c.RotateDegrees(-ang);
        var arm = Shape.Union(Shape.Ribbon(0, 0, 10.5f, 1, len * .5f, 10, 0, len * .86f, 9.5f), Shape.Oval(0, len * .9f, 11.5f, 10.5f));
        var sl = Sleeve(k);
        Ink.Form(c, arm, k.Coat == Coat.Points ? Pal.Mix(k.Base, k.Mark, .35f) : k.Base, W, 4, q =>
        {
            // The paw colour is a rectangle wider than the arm, so it depends on being confined to
            // the arm's shape. On an arm of 40 it begins at 29.6.
            using var f = Ink.Fill(Sock(k));
            q.DrawRect(-20, len * .74f, 40, 40, f);
            if (k.Coat == Coat.Tabby)
                for (int i = 0; i < 2; i++)
                    Ink.Line(q, k.Mark, 3.6f, -12, len * (.34f + i * .2f), 0, len * (.38f + i * .2f), 12, len * (.34f + i * .2f));
        });
        // Callers can force bare arms with sleeve: false, as Swim does even for a striped suit.
        if (sleeve && sl != default)
        {
            float L = len * SleeveLen(k);
            var cuff = Shape.Blob(-12, -8, 0, -13, 12, -8, 13, L * .5f, 13.5f, L, 0, L + 3, -13.5f, L, -13, L * .5f);
            Ink.Form(c, cuff, sl, W, 4, q => Cloth(q, k, true));
            Ink.Line(c, Pal.Line(sl).A(.4f), 2.2f, -12, L - 6, 0, L - 3, 12, L - 6);
        }
        c.Restore();
    }

    /// <summary>Puts the tool where the paw of this arm will be.</summary>
    static void Hold(SKCanvas c, CatLook k, float px, float py, float ang, float len, bool front)
    {
        // The is pattern, with its or parts, binds tighter than ==, so this compares front with
        // "is a long tool". For "broom" the call with front true returns and the one with false
        // draws; for "quill" it is the reverse. Calling Hold once before and once after the arm
        // therefore draws each tool exactly once.
        if (k.Tool == "" || front == k.Tool is "broom" or "comb" or "bottle")
            return; // long tools pass behind the paw, the rest is shown off
        // Follows the arm from shoulder to paw with sine and cosine, then moves 8 to the right.
        // With px 26, py -79, angle 22 and length 38, the tool lands near (48.2, -43.8).
        float a = ang * MathF.PI / 180;
        Props.Tool(c, k.Tool, px + MathF.Sin(a) * len + 8, py + MathF.Cos(a) * len);
    }

    /// <summary>
    /// Builds the leg around a hip at the origin and then moves it into place. The foot's lowest
    /// point is 23 + 10.5 below a hip at -33, which is .5 below the ground line, so a straight leg
    /// stands on it. Turn slides the foot up to 8 toward the facing side.
    /// </summary>
    static SKPath LegPath(float px, float ang, float turn)
    {
        var leg = Shape.Ribbon(0, -4, 15, 0, 10, 13.5f, 0, 19, 13);
        var foot = Shape.Oval(8 * turn, 23, 17.5f, 10.5f);
        var u = Shape.Union(leg, foot);
        // Rotation has to come before translation; reversed, the leg would swing around the point
        // between the feet instead of its hip.
        u.Transform(SKMatrix.CreateRotationDegrees(-ang));
        u.Transform(SKMatrix.CreateTranslation(px, -33));
        return u;
    }

    /// <summary>
    /// Lift moves the whole leg up, hip included, and the torso painted afterwards covers the top
    /// of it.
    /// </summary>
    static void Leg(SKCanvas c, CatLook k, float px, float ang, float turn, float lift = 0)
    {
        c.Save();
        c.Translate(0, -lift);
        var u = LegPath(px, ang, turn);
        Ink.Form(c, u, k.Base, W, 4, q =>
        {
            // The path already contains its rotation, but the canvas does not. Repeating hip
            // position and angle here tilts the sock's edge with the leg, 14 units below the hip.
            q.Save();
            q.Translate(px, -33);
            q.RotateDegrees(-ang);
            using var f = Ink.Fill(Sock(k));
            q.DrawRect(-40, 14, 80, 40, f);
            q.Restore();
        });
        c.Restore();
    }

    /// <summary>
    /// The root of the tail is at x, y, and wag turns it around that root. The shape grows toward
    /// +x and upward, so a caller who wants it on the other side mirrors the canvas first.
    /// </summary>
    static void DrawTail(SKCanvas c, CatLook k, float x, float y, float wag, float s = 1)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(wag);
        c.Scale(s);
        // A rabbit leaves early with a plain pale puff, so k.Tail and the coat patterns have no
        // effect on it. This branch needs its own Restore to balance the Save above.
        if (k.Kind == Species.Rabbit)
        {
            Ink.Form(c, Shape.Oval(8, -4, 15, 14), k.Pale, W, 5);
            c.Restore();
            return;
        }
        var t = k.Tail switch
        {
            Tail.Plume => Shape.Ribbon(0, 0, 9, 22, 2, 14, 42, -16, 19, 46, -44, 18, 36, -64, 9),
            Tail.Bob => Shape.Ribbon(0, 0, 9, 14, -8, 12, 18, -18, 11),
            Tail.Hook => Shape.Ribbon(0, 0, 8, 20, 4, 9, 38, -12, 9, 40, -38, 9, 28, -50, 9, 18, -42, 8),
            _ => Shape.Ribbon(0, 0, 8, 22, 5, 9, 42, -8, 9.5f, 46, -36, 9.5f, 54, -58, 9),
        };
        // Points and Calico tails are entirely in the mark colour; the other coats start from the
        // base colour and get their pattern in the callback.
        Ink.Form(c, t, k.Coat is Coat.Points or Coat.Calico ? k.Mark : k.Base, W, 4, q =>
        {
            if (k.Coat == Coat.Tabby)
                for (int i = 0; i < 4; i++)
                    Ink.Line(q, k.Mark, 5, 28, -10 - i * 15, 44, -6 - i * 15, 66, -12 - i * 15);
            // Colours whatever lies higher than y -46, so the tip depends on the tail's length.
            // Plume, Hook and Long reach that height; Bob's centre line ends at -18, so a bobtail
            // stays plain. The two-tone coats below use the same idea from -40 up.
            if (k.Coat is Coat.Blaze or Coat.Tuxedo)
            {
                using var f = Ink.Fill(k.Pale);
                q.DrawRect(0, -90, 90, 44, f);
            }
            if (k.Coat is Coat.Split or Coat.Tortie)
            {
                using var f = Ink.Fill(k.Mark);
                q.DrawRect(0, -90, 90, 50, f);
            }
            if (k.Coat == Coat.Spots)
                for (int i = 0; i < 4; i++)
                    Ink.Dot(q, 40 + i % 2 * 6, -10 - i * 14, 4.2f, k.Mark);
        });
        c.Restore();
    }

    // ---------- torso ----------
    static SKPath Torso(CatLook k)
    {
        // Body multiplies the x values only. Shoulders, waist and hem keep their heights for every
        // build, which is why clothes and limbs can use fixed y positions.
        float b = k.Body;
        var t = Shape.Sym(0, -100, 17 * b, -97, 27 * b, -80, 37 * b, -56, 45 * b, -37, 41 * b, -22, 22 * b, -16, 0, -15);
        // The chest ruff is joined to the outline, so it is inked, clipped and dressed as part of
        // the torso. Its width does not follow Body.
        if (k.Fluff > .5f)
            t = Shape.Union(t, Shape.Sym(0, -100, 26, -94, 28, -80, 15, -72, 11, -60, 0, -66));
        return t;
    }

    /// <summary>
    /// Runs as the callback of Ink.Form for the torso, and its shapes spill well past the body's
    /// edge. Called on its own, it would paint outside the figure.
    /// </summary>
    static void BodyMarks(SKCanvas q, CatLook k, float turn)
    {
        using var pale = Ink.Fill(k.Pale);
        using var mark = Ink.Fill(k.Mark);
        // Bellies and bibs slide up to 9 units with the turn, which suggests volume. The patches
        // of Calico, Patch and Tortie stay where they are.
        float t = turn * 9;
        switch (k.Coat)
        {
            case Coat.Tabby:
                q.DrawOval(t, -44, 23 * k.Body, 34, pale);
                for (int i = 0; i < 3; i++)
                {
                    Ink.Line(q, k.Mark, 5, 46, -72 + i * 17, 32 + t, -68 + i * 17, 27 + t, -70 + i * 17);
                    Ink.Line(q, k.Mark, 5, -46, -72 + i * 17, -32 + t, -68 + i * 17, -27 + t, -70 + i * 17);
                }
                break;
            case Coat.Tuxedo:
                q.DrawPath(Shape.Blob(-18 + t, -104, 18 + t, -104, 22 + t, -70, 15 + t, -34, t, -22, -15 + t, -34, -22 + t, -70), pale);
                break;
            case Coat.Blaze:
                q.DrawOval(t, -48, 27 * k.Body, 42, pale);
                break;
            case Coat.Calico:
                q.DrawOval(-34, -42, 24, 26, mark);
                // The third calico colour is not part of the look: the same constant is repeated
                // in Lie and Head and has to be changed in all three.
                using (var o = Ink.Fill(Pal.Hex("#5B4450")))
                    q.DrawOval(36, -72, 17, 20, o);
                break;
            case Coat.Points:
                q.DrawOval(t, -48, 24 * k.Body, 38, pale);
                break;
            case Coat.Patch:
                q.DrawOval(34, -38, 24, 28, mark);
                break;
            case Coat.Tortie:
                q.DrawPath(Shape.Blob(-44, -84, -14, -76, -20, -54, -8, -40, -24, -20, -50, -26), mark);
                q.DrawPath(Shape.Blob(44, -60, 20, -56, 16, -34, 34, -20, 50, -30), mark);
                break;
            case Coat.Spots:
                q.DrawOval(t, -42, 21 * k.Body, 32, pale);
                foreach (var (a, b) in new[] { (-32f, -70f), (-36, -50), (-32, -30), (33, -74), (37, -54), (34, -32), (-18, -86), (18, -88) })
                    q.DrawOval(a, b, 5, 4, mark);
                break;
            case Coat.Split:
                // Everything right of the seam takes the mark colour. The seam moves half as far
                // as a belly would: at Turn .18 it sits at .81.
                q.DrawRect(t * .5f, -120, 80, 120, mark);
                break;
            default:
                using (var l = Ink.Fill(Pal.Mix(k.Base, k.Pale, .55f)))
                    q.DrawOval(t, -44, 23 * k.Body, 32, l);
                break;
        }
    }

    /// <summary>Fabric pattern of the outfit (unit space of torso or sleeve; always clipped by the caller).</summary>
    static void Cloth(SKCanvas q, CatLook k, bool sleeve)
    {
        // Garments without a case are left in their plain colour. The same numbers serve two
        // spaces: the torso lies between about -100 and -15, while a sleeve runs from about -13
        // downward into positive y.
        switch (k.Wear)
        {
            case Wear.Lumber:
                for (int i = -5; i < 6; i++)
                {
                    using var a = Ink.Fill(Pal.Plum.A(.32f));
                    q.DrawRect(i * 16 - 4, -120, 7, 140, a);
                    q.DrawRect(-60, i * 16 - 60, 120, 7, a);
                }
                break;
            case Wear.Aloha:
                // The first six flowers lie at torso heights, and the last two, at y 4 and 18,
                // fall only on sleeves. One list therefore decorates both without a test.
                foreach (var (x, y) in new[] { (-26f, -82f), (2, -60), (28, -76), (-20, -38), (24, -40), (-4, -92), (0, 4), (6, 18) })
                {
                    for (int i = 0; i < 5; i++)
                    {
                        // 1.2566 is a fifth of a full turn in radians, which spaces five petals 72
                        // degrees apart around the centre.
                        float a = i * 1.2566f;
                        Ink.Dot(q, x + MathF.Cos(a) * 4.4f, y + MathF.Sin(a) * 4.4f, 3.3f, k.B);
                    }
                    Ink.Dot(q, x, y, 2.3f, Pal.Honey);
                }
                break;
            case Wear.Turtle:
                for (int i = 0; i < 9; i++)
                    Ink.Line(q, Pal.Line(k.A).A(.18f), 2, -50, -96 + i * 11, 50, -96 + i * 11);
                break;
            case Wear.Hoodie:
                // The pouch belongs on the belly, so it is skipped for sleeves.
                if (!sleeve)
                {
                    using var f = Ink.Fill(k.A.Dark(.12f));
                    q.DrawPath(Shape.Blob(-20, -46, 20, -46, 26, -24, -26, -24), f);
                }
                break;
            case Wear.Suit:
                // The stripes run on past the torso's lower edge on purpose of the shared space:
                // those starting at y -14, 4 and 22 are the ones that appear on sleeves.
                for (int i = 0; i < 8; i++)
                {
                    using var f = Ink.Fill(k.B);
                    q.DrawRect(-60, -104 + i * 18, 120, 8, f);
                }
                break;
        }
    }

    /// <summary>
    /// Expects the same torso path that was just inked, since most garments are cut from it and so
    /// fit any Body or chest ruff. Turn shifts collars, buttons and openings by up to 9, in step
    /// with the belly in BodyMarks.
    /// </summary>
    static void Outfit(SKCanvas c, CatLook k, SKPath torso, float turn)
    {
        float t = turn * 9;
        // Intersects a cut with the torso, which lets the cuts be crude boxes; Box makes a band
        // 140 wide, more than the body needs.
        SKPath Part(SKPath cut) => Shape.And(torso, cut);
        SKPath Box(float y0, float y1) => Shape.Round(-70, y0, 140, y1 - y0, 1);
        switch (k.Wear)
        {
            case Wear.Turtle:
            case Wear.Cardigan:
            case Wear.Hoodie:
            case Wear.Smock:
            case Wear.Aloha:
            case Wear.Lumber:
            case Wear.Suit:
            {
                // A torso band plus a rolled hem between -36 and -26, slightly narrower than the
                // hips. The smock's band goes down to -16, below that roll, while the others stop
                // at -27.
                var g = Shape.Union(Part(Box(-110, k.Wear == Wear.Smock ? -16 : -27)), Shape.Round(-41 * k.Body, -36, 82 * k.Body, 10, 5));
                // Replaces the shape made above: the swimsuit begins lower at the neck, reaches
                // -14 and has no rolled hem.
                if (k.Wear == Wear.Suit)
                    g = Part(Box(-92, -14));
                Ink.Form(c, g, k.A, W, 6, q => Cloth(q, k, false));
                if (k.Wear is Wear.Cardigan or Wear.Smock)
                {
                    Ink.Line(c, Pal.Line(k.A), 2.4f, t, -92, t + 1, -30);
                    for (int i = 0; i < 3; i++)
                        Ink.Dot(c, t + 6, -76 + i * 17, 3.2f, k.B);
                }
                if (k.Wear == Wear.Aloha)
                {
                    Ink.Flat(c, Shape.Poly(t - 12, -98, t + 12, -98, t, -78), k.Pale);
                    Ink.Line(c, Pal.Line(k.A), 2.4f, t, -78, t, -30);
                }
                if (k.Wear == Wear.Lumber)
                    Ink.Line(c, Pal.Line(k.A), 2.4f, t, -92, t, -30);
                if (k.Wear == Wear.Hoodie)
                {
                    Ink.Line(c, k.B, 3, t - 8, -90, t - 9, -70);
                    Ink.Line(c, k.B, 3, t + 8, -90, t + 9, -74);
                }
                break;
            }
            case Wear.Dress:
                // The dress is not cut from the torso, because it flares to 52 at the hem where
                // the widest point of the body is 45, both multiplied by Body.
                Ink.Form(c, Shape.Sym(0, -96, 20, -94, 30 * k.Body, -74, 44 * k.Body, -40, 52 * k.Body, -18, 26, -12, 0, -15), k.A, W, 7, q =>
                {
                    // Places 14 dots in rows of five, each row 24 lower and 9 further right. Dot 7
                    // is in the second row, third place: x is -44 + 44 + 9 = 9 and y is -56.
                    for (int i = 0; i < 14; i++)
                        Ink.Dot(q, -44 + i % 5 * 22 + i / 5 * 9, -80 + i / 5 * 24, 3.4f, k.B);
                });
                break;
            case Wear.Wrap: // masseur's crossed tunic with a rolled sash
                Ink.Form(c, Part(Box(-108, -22)), k.A, W, 6);
                Ink.Flat(c, Shape.Poly(t - 13, -101, t + 13, -101, t + 1, -78), k.Pale);
                Ink.Line(c, k.B, 5.5f, t + 15, -100, t + 2, -77, t - 18, -50);
                Ink.Line(c, k.B, 5.5f, t - 15, -100, t, -79);
                Ink.Form(c, Shape.Round(-42 * k.Body, -54, 84 * k.Body, 13, 6), k.B, 2.6f, 3);
                break;
            case Wear.Apron:
                // The shirt in B goes first, with the apron in A and its pocket over it. Arm gives
                // the sleeves the same B, so shirt and sleeves match.
                Ink.Form(c, Part(Box(-108, -24)), k.B, W, 5);
                Ink.Form(
                    c,
                    Shape.Blob(
                        t - 20,
                        -88,
                        t + 20,
                        -88,
                        t + 23,
                        -62,
                        t + 33 * k.Body,
                        -52,
                        t + 30 * k.Body,
                        -20,
                        t,
                        -16,
                        t - 30 * k.Body,
                        -20,
                        t - 33 * k.Body,
                        -52,
                        t - 23,
                        -62
                    ),
                    k.A,
                    2.8f,
                    5
                );
                Ink.Form(c, Shape.Round(t - 13, -50, 26, 18, 7), k.A.Light(.25f), 2, 0);
                break;
            case Wear.Vest:
                Ink.Form(c, Part(Box(-108, -24)), k.B, W, 5);
                // The two halves stop one unit short of the centre line and slope apart above -60,
                // which leaves the V where the shirt shows. The second is the mirror image, so
                // edit them as a pair.
                Ink.Form(c, Shape.And(torso, Shape.Poly(-60, -110, t - 14, -104, t - 1, -60, t - 1, -26, -60, -26)), k.A, 2.6f, 5);
                Ink.Form(c, Shape.And(torso, Shape.Poly(60, -110, t + 14, -104, t + 1, -60, t + 1, -26, 60, -26)), k.A, 2.6f, 5);
                for (int i = 0; i < 2; i++)
                    Ink.Dot(c, t + 7, -50 + i * 13, 3, Pal.Honey);
                Bow(c, t, -79, .8f, Pal.Persimmon);
                break;
            case Wear.Dungaree:
                Ink.Form(c, Part(Box(-108, -24)), k.B, W, 5, q =>
                {
                    for (int i = 0; i < 7; i++)
                    {
                        using var f = Ink.Fill(k.A.Light(.45f));
                        q.DrawRect(-60, -104 + i * 13, 120, 5, f);
                    }
                });
                Ink.Form(c, Shape.Union(Shape.And(torso, Box(-56, -8)), Shape.Round(t - 22, -80, 44, 40, 9)), k.A, W, 6);
                Ink.Form(c, Shape.Round(t - 11, -72, 22, 17, 5), k.A.Light(.18f), 2, 0);
                Ink.Dot(c, t - 16, -75, 3.2f, Pal.Honey);
                Ink.Dot(c, t + 16, -75, 3.2f, Pal.Honey);
                break;
            case Wear.Collar:
                Ink.Form(c, Shape.Sym(0, -100, 30, -98, 38, -76, 20, -66, 8, -68, 0, -58), k.A, W, 4, q =>
                {
                    using var s = Ink.Stroke(k.B, 3);
                    q.DrawPath(Shape.Sym(0, -106, 34, -104, 33, -79, 18, -71, 7, -73, 0, -64), s);
                });
                Bow(c, t, -68, .75f, Pal.Persimmon);
                break;
            case Wear.Scarf:
                // The hanging end comes first and the loop round the neck second, so the loop
                // covers the place where they meet.
                Ink.Form(c, Shape.Ribbon(t + 12, -78, 8, t + 19, -60, 9, t + 18, -44, 9), k.A, W, 4, q =>
                {
                    for (int i = 0; i < 3; i++)
                    {
                        using var f = Ink.Fill(k.B);
                        q.DrawRect(t, -82 + i * 14, 50, 5, f);
                    }
                });
                Ink.Form(c, Shape.Ribbon(-27 * k.Body, -88, 8, t, -77, 10, 27 * k.Body, -88, 8), k.A, W, 4, q =>
                {
                    for (int i = 0; i < 4; i++)
                    {
                        using var f = Ink.Fill(k.B);
                        q.DrawRect(-26 + i * 15, -110, 5, 40, f);
                    }
                });
                break;
            case Wear.BowTie:
                Bow(c, t, -79, 1, k.A);
                break;
            case Wear.Pearls:
                // The square of i makes the string sag: the middle pearl is at -72, and the outer
                // ones, 26.4 to each side, are at -87.2.
                for (int i = -4; i <= 4; i++)
                    Ink.Form(c, Shape.Oval(t + i * 6.6f, -72 - i * i * .95f, 4.4f, 4.4f), k.A, 1.8f, 1.6f);
                break;
        }
    }

    /// <summary>
    /// Centred on x, y and reaching 22 times s to either side. Two mirrored wings are drawn first,
    /// then the lighter knot hides their join.
    /// </summary>
    public static void Bow(SKCanvas c, float x, float y, float s, SKColor col)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(s);
        foreach (int m in new[] { -1, 1 })
            Ink.Form(c, Shape.Blob(0, 0, m * 10, -10, m * 20, -11, m * 22, 0, m * 20, 11, m * 10, 9), col, 3, 4);
        Ink.Form(c, Shape.Oval(0, 0, 6.5f, 7), col.Light(.12f), 2.8f, 2);
        c.Restore();
    }

    /// <summary>
    /// Uses the head's own outline as a blurred, multiplied shadow, so it follows head shape and
    /// cheek tufts. It must come after Outfit to darken the clothes as well as the fur, and before
    /// the head, which covers its upper part.
    /// </summary>
    static void ChinShadow(SKCanvas c, CatLook k, SKPath torso, float x, float y)
    {
        c.Save();
        // Keeps the shadow on the body instead of on the background beside it; the surrounding
        // Save and Restore end the clip.
        c.ClipPath(torso, SKClipOperation.Intersect, true);
        using var s = Ink.Blur(Pal.Hex("#8E6CB4").A(.42f), 1.6f);
        s.BlendMode = SKBlendMode.Multiply;
        c.DrawPath(HeadPath(k).At(x, y, k.HeadScale), s);
        c.Restore();
    }

    // ---------- stances ----------
    static void Upright(SKCanvas c, CatLook k, Pose p)
    {
        // Drawn before the bob and squash below, so the shadow stays on the ground while the body
        // rises.
        if (!p.NoShadow)
            Ink.Shadow(c, 2, 0, 46 * k.Body, 10);
        c.Translate(0, -p.Bob);
        c.Scale(1 - p.Squash, 1 + p.Squash);
        // Turn only shifts details up to .5; beyond that the limbs are laid out anew for a side
        // view. Idle at .18 is a front view, Walk at .75 a side view.
        float side = MathF.Abs(p.Turn) > .5f ? 1 : 0;
        c.Save();
        c.RotateDegrees(p.Lean);
        if (side > 0)
        {
            // Seen from the side, the tail moves to the back at -x, and the canvas is mirrored
            // because DrawTail curves toward +x.
            c.Translate(-24 * k.Body, -34);
            c.Scale(-1, 1);
            DrawTail(c, k, 0, 0, p.TailWag + 8);
        }
        else
            DrawTail(c, k, 26 * k.Body, -34, p.TailWag);
        c.Restore();
        // In the side view both legs start near the middle, and the hip follows the swing: an
        // angle of 30 puts the left hip at 15.6. From the front they stand 20 apart from the
        // centre, scaled by Body.
        float lx = side > 0 ? -3 + p.LegL * .62f : -20 * k.Body,
            rx = side > 0 ? 3 + p.LegR * .62f : 20 * k.Body;
        if (side > 0)
        {
            // The far arm goes before legs and torso so that they cover its upper end.
            Arm(c, k, 20 * k.Body, -76, p.ArmR + 8, 36);
        }
        // In the side view this is the far leg, so it has to be drawn before the near one.
        Leg(c, k, rx, p.LegR, p.Turn, p.LiftR);
        Leg(c, k, lx, p.LegL, p.Turn, p.LiftL);
        c.Save();
        // Lean tilts the tail, and from here the torso, arms and head, but not the legs, which
        // stay planted.
        c.RotateDegrees(p.Lean);
        if (side > 0)
            c.Translate(0, -9);
        var torso = Torso(k);
        Ink.Form(c, torso, k.Base, W, 7, q => BodyMarks(q, k, p.Turn));
        Outfit(c, k, torso, p.Turn);
        ChinShadow(c, k, torso, p.Turn * 6 + 3, -114);
        bool hello = k.Wave > 90;
        if (p.NoArms) { }
        else if (side > 0)
        {
            // The two Hold calls around the arm belong together: the first paints a tool that
            // passes behind the paw, the second one that lies over it.
            Hold(c, k, -14 * k.Body, -76, p.ArmL + 4, 34, false);
            Arm(c, k, -14 * k.Body, -76, p.ArmL + 4, 36);
            Hold(c, k, -14 * k.Body, -76, p.ArmL + 4, 34, true);
        }
        else
        {
            Hold(c, k, 26 * k.Body, -79, -p.ArmR + 8, 38, false);
            Arm(c, k, -26 * k.Body, -79, -p.ArmL - 8, 37);
            // A small wave just adds to the resting angle, so Wave 30 with ArmR -14 gives 52. Past
            // 90 the arm is left out here and drawn after the head instead.
            if (!hello)
                Arm(c, k, 26 * k.Body, -79, -p.ArmR + 8 + k.Wave, 37);
            Hold(c, k, 26 * k.Body, -79, -p.ArmR + 8, 38, true);
        }
        if (k.Cane)
        {
            Ink.Form(c, Shape.Ribbon(-52, -62, 3.4f, -45, -68, 3.4f, -40, -58, 3.4f, -41, -2, 3.4f), Pal.Walnut, 2.6f, 2);
        }
        c.Save();
        c.Translate(p.Turn * 6, -126);
        // Takes back part of the lean so the gaze stays steadier than the body: with Lean 3, the
        // head ends up tilted by 1.2 before nod and tilt.
        c.RotateDegrees(p.Nod + k.Tilt - p.Lean * .6f);
        Head(c, k, p);
        c.Restore();
        // Here Wave is the whole angle and not an addition, and the arm is longer and starts
        // higher.
        if (hello && !p.NoArms && side == 0)
            Arm(c, k, 36 * k.Body, -70, k.Wave, 46); // a raised paw passes in front of the cheek
        c.Restore();
    }

    /// <summary>The working arms of a masseur, drawn after the guest; press 0..1 sinks the paws.</summary>
    public static void Reach(SKCanvas c, CatLook k, float press)
    {
        // The paws work in turn. At press 0 the left shoulder is at -80 and the right at -76; at
        // press 1 they have changed places. No placement happens here, so the caller must set
        // position and scale on the canvas, k.Size included.
        Arm(c, k, -27 * k.Body, -80 + press * 4, -24, 42);
        Arm(c, k, 27 * k.Body, -80 + (1 - press) * 4, 24, 42);
    }

    static void Sit(SKCanvas c, CatLook k, Pose p)
    {
        if (!p.NoShadow)
            Ink.Shadow(c, 2, 0, 54 * k.Body, 11);
        DrawTail(c, k, 26 * k.Body, -16, 8 + p.TailWag, .95f);
        c.Save();
        // Flattens the standing torso and lowers it to the ground: its bottom edge goes from -15
        // to -15 * .9 + 14 = .5, and its top from -100 to -76. Clothes and chin shadow share this
        // transform and need no seated versions.
        c.Translate(0, 14);
        c.Scale(1.06f, .9f);
        var torso = Torso(k);
        Ink.Form(c, torso, k.Base, W, 7, q => BodyMarks(q, k, p.Turn));
        Outfit(c, k, torso, p.Turn);
        ChinShadow(c, k, torso, p.Turn * 6 + 3, -118);
        c.Restore();
        foreach (int m in new[] { -1, 1 })
        { // hind paws toward the viewer, pads visible
            Ink.Form(c, Shape.Oval(m * 27 * k.Body, -13, 18, 16), Sock(k), W, 4);
            Ink.Flat(c, Shape.Oval(m * 27 * k.Body, -9, 7.5f, 5.8f), Pad);
            for (int i = -1; i <= 1; i++)
                Ink.Dot(c, m * 27 * k.Body + i * 7.2f, -18.5f - (i == 0 ? 2.4f : 0), 2.8f, Pad);
        }
        // The offsets of 30 turn the arms inward over the belly: the default arm angles become 16
        // and -16.
        Arm(c, k, -27 * k.Body, -62, -p.ArmL + 30, 33);
        Arm(c, k, 27 * k.Body, -62, -p.ArmR - 30, 33);
        // Not undone here. The head comes last, and Draw restores the canvas right after this
        // method returns.
        c.Translate(p.Turn * 6, -106);
        c.RotateDegrees(p.Nod);
        Head(c, k, p);
    }

    /// <summary>Face-down on a table: origin is the middle of the table top, head to the left.</summary>
    static void Lie(SKCanvas c, CatLook k, Pose p)
    {
        // Reuses Squash as breath: it only raises points along the back and the towel, by .48 at
        // Squash .012, while the side on the table stays still.
        float br = p.Squash * 40;
        c.Save();
        c.Translate(82, -34);
        DrawTail(c, k, 0, 0, -22 + p.TailWag, .9f);
        c.Restore();
        var body = Shape.Blob(-60, -8, -56, -38, -30, -50 - br, 4, -46 - br, 40, -56 - br, 74, -50, 90, -28, 86, -6, 40, -2, -20, -2);
        Ink.Form(c, body, k.Base, W, 8, q =>
        {
            using var mark = Ink.Fill(k.Mark);
            using var pale = Ink.Fill(k.Pale);
            switch (k.Coat)
            {
                case Coat.Tabby:
                    for (int i = 0; i < 7; i++)
                        Ink.Line(q, k.Mark, 6, -34 + i * 18, -66, -36 + i * 18, -42, -40 + i * 18, -26);
                    break;
                case Coat.Spots:
                    // Two rows of nine, the second 7 to the right and 17 lower. Spot 9 starts that
                    // row at x -37, y -27.
                    for (int i = 0; i < 18; i++)
                        q.DrawOval(-44 + i % 9 * 15 + i / 9 * 7, -44 + i / 9 * 17, 4.6f, 4, mark);
                    break;
                case Coat.Calico:
                    q.DrawOval(14, -48, 24, 20, mark);
                    using (var o = Ink.Fill(Pal.Hex("#5B4450")))
                        q.DrawOval(76, -34, 22, 22, o);
                    break;
                case Coat.Tortie:
                    q.DrawOval(-24, -46, 22, 14, mark);
                    q.DrawOval(28, -24, 24, 14, mark);
                    q.DrawOval(74, -46, 22, 16, mark);
                    break;
                case Coat.Patch:
                    q.DrawOval(40, -44, 28, 22, mark);
                    break;
                case Coat.Split:
                    q.DrawRect(-80, -80, 90, 90, mark);
                    break;
                case Coat.Tuxedo or Coat.Blaze:
                    q.DrawOval(-10, 2, 80, 14, pale);
                    break;
            }
        });
        // soles up: the pads are the charm of this pose
        foreach (var (fx, fy) in new[] { (98f, -25f), (105f, -11f) })
        {
            Ink.Form(c, Shape.Oval(fx, fy, 12.5f, 14), Sock(k), W, 3.5f);
            Ink.Flat(c, Shape.Oval(fx + 1, fy + 3, 5.4f, 4.6f), Pad);
            for (int i = -1; i <= 1; i++)
                Ink.Dot(c, fx + 1 + i * 5.4f, fy - 5.4f + (i == 0 ? -1.6f : 0), 2.2f, Pad);
        }
        // the house towel over the hips, with folds and a coloured hem
        var tw = Shape.Blob(12, -47 - br, 30, -55 - br, 52, -60 - br, 72, -53, 80, -36, 83, -8, 78, 3, 62, 0, 46, 5, 28, 1, 10, 4, 6, -6, 8, -28);
        // The towel covers the hips, so clothes are never drawn in this stance. Its outline uses
        // the same breath as the back, or the body would poke through as it rises.
        Ink.Form(c, tw, Pal.Cream, W, 6, q =>
        {
            using var s = Ink.Stroke(k.A == default ? Pal.Lagoon : k.A, 5);
            q.DrawPath(Shape.Curve(0, -9, 28, -11, 46, -8, 64, -12, 90, -10), s);
            s.StrokeWidth = 2.4f;
            q.DrawPath(Shape.Curve(0, -17, 28, -19, 46, -16, 64, -20, 90, -18), s);
            Ink.Line(q, Pal.Oat.A(.55f), 2.4f, 30, -50, 27, -34, 29, -22);
            Ink.Line(q, Pal.Oat.A(.55f), 2.4f, 62, -52, 64, -38, 62, -26);
        });
        c.Save();
        c.Translate(-60, -40 - br * .3f);
        c.RotateDegrees(-5 + p.Nod);
        c.Scale(.98f);
        // Works on a copy of the pose, so the caller's stays unchanged. Whatever face was asked
        // for, a lying guest has closed, happy eyes and looks slightly left; the nod is still
        // respected through the rotation above.
        Head(c, k, p with { Turn = -.25f, Shut = true, Joy = true });
        c.Restore();
        // The front paw comes last so that it lies over the chin.
        Ink.Form(c, Shape.Ribbon(-22, -7, 9f, -38, -3, 9f, -52, -2, 9.5f), k.Base, W, 3.5f, q =>
        {
            using var f = Ink.Fill(Sock(k));
            q.DrawRect(-80, -30, 30, 40, f);
        });
    }

    /// <summary>In a float ring; origin on the water line.</summary>
    static void Swim(SKCanvas c, CatLook k, Pose p)
    {
        // The ripples are drawn before lean and bob are applied, so they lie still while the
        // swimmer rocks.
        using (var r = Ink.Stroke(Pal.White.A(.55f), 3))
        {
            c.DrawOval(0, 4, 84, 24, r);
            r.Color = Pal.White.A(.28f);
            c.DrawOval(2, 8, 104, 31, r);
        }
        c.RotateDegrees(p.Lean);
        float y = -p.Bob;
        c.Save();
        c.Translate(0, y);
        var ring = Shape.Oval(0, -6, 68, 29);
        // The whole ring in a darker tone serves as its far side. The torso is painted over it,
        // and the near half then goes over the torso, which makes the body appear to sit inside.
        Ink.Form(c, ring, k.A.Dark(.2f), W, 0);
        c.Save();
        c.Translate(0, 36);
        c.Scale(1.02f, .92f);
        var torso = Torso(k);
        Ink.Form(c, torso, k.Base, W, 7, q => BodyMarks(q, k, p.Turn));
        // In the water only these three are shown; other outfits are left off, whatever the look
        // says.
        if (k.Wear is Wear.Suit or Wear.Pearls or Wear.BowTie)
            Outfit(c, k, torso, p.Turn);
        ChinShadow(c, k, torso, p.Turn * 6 + 3, -120);
        c.Restore();
        // front half of the ring
        var hole = Shape.Oval(0, -17, 40, 13);
        // Keeps the part of the ring below y -17 and cuts the opening out of it, so the torso
        // remains visible through the hole.
        var half = Shape.Cut(Shape.And(ring, Shape.Round(-90, -17, 180, 60, 1)), hole);
        Ink.Form(c, half, k.A, W, 8, q =>
        {
            using var f = Ink.Fill(k.B);
            for (int i = -2; i <= 2; i++)
                q.DrawPath(Shape.Poly(i * 30 - 7, -30, i * 30 + 7, -30, i * 34 + 9, 40, i * 34 - 9, 40), f);
            Ink.Line(q, Pal.White.A(.7f), 5, -52, -2, -30, 9, -6, 13);
        });
        // Angles of 58 to either side spread the arms over the ring. They come after its front
        // half and therefore rest on top.
        Arm(c, k, -26 * k.Body, -40, -58, 32, false);
        Arm(c, k, 26 * k.Body, -40, 58, 32, false);
        c.Translate(p.Turn * 6, -88);
        c.RotateDegrees(p.Nod);
        Head(c, k, p);
        c.Restore();
        // The Restore above has undone the bob, so this line stays at water level and covers the
        // ring's lower edge as it moves. The lean was set before that Save and still applies.
        using var wl = Ink.Stroke(Pal.White.A(.85f), 3.2f);
        c.DrawPath(Shape.Curve(-66, 6, -40, 19, 0, 24, 40, 19, 66, 6), wl);
    }

    // ---------- head ----------
    public static SKPath HeadPath(CatLook k)
    {
        // Height scales only the crown and the chin. The cheek points between y -4 and 30 are
        // fixed, so eyes and mouth keep their place on a taller or flatter head.
        float w = k.HeadW,
            h = k.HeadH;
        var head = Shape.Sym(0, -42 * h, 20 * w, -39 * h, 42 * w, -26 * h, 56 * w, -4, 60 * w, 14, 49 * w, 30, 26 * w, 40 * h, 0, 41 * h);
        float f = k.Fluff;
        // cheek tufts: one small pair on everybody, a ruff of three on fluffy coats; each is a leaf standing on the head's ellipse
        int n =
            f > .9f ? 3
            : f > .3f ? 2
            : 1;
        var leaf = Shape.Svg("M-9,-6 Q2,-6 10,5 Q0,7 -11,7 Z");
        foreach (int m in new[] { -1, 1 })
            for (int i = 0; i < n; i++)
            {
                // Tufts stand at 12, 31 and 50 degrees below the horizontal, each 12% smaller than
                // the first one's size in turn. With Fluff 1.2 the first is scaled by 1.504 and
                // the third by about 1.14.
                float a = (12 + i * 19) * MathF.PI / 180,
                    L = (1 + .42f * f) * (1 - i * .12f);
                head = Shape.Union(head, leaf.At(m * (MathF.Cos(a) * 57 * w), 1 + MathF.Sin(a) * 42 * h, L, m * (12 + i * 17), m));
            }
        return head;
    }

    /// <summary>
    /// Returns the outline and the inside of one ear, with m -1 for the left and 1 for the right.
    /// HeadW moves the ears outward but does not widen them. Both paths need the same placement, or
    /// the inside slips out of the ear.
    /// </summary>
    static (SKPath outer, SKPath inner) EarPath(CatLook k, int m)
    {
        float w = k.HeadW;
        // Tested before k.Ear, so a rabbit gets long ears whichever shape its look names.
        if (k.Kind == Species.Rabbit)
            return (
                Shape.Ribbon(0, 0, 13, 2, -34, 15, 10, -70, 11).At(m * 22 * w, -30, 1, 0, m),
                Shape.Ribbon(0, -6, 5, 2, -34, 7, 9, -66, 5).At(m * 22 * w, -30, 1, 0, m)
            );
        return k.Ear switch
        {
            Ear.Fold => (
                Shape.Blob(-17, 4, -10, -16, 10, -20, 24, -6, 22, 6, 10, 4, 4, 10).At(m * 33 * w, -30, 1, 0, m),
                Shape.Blob(2, 0, 12, -8, 20, -2, 14, 2).At(m * 33 * w, -30, 1, 0, m)
            ),
            Ear.Soft => (
                Shape.Blob(-20, 6, -12, -20, 6, -34, 18, -24, 22, 0, 14, 14).At(m * 34 * w, -28, 1, 0, m),
                Shape.Blob(-8, 2, -3, -14, 7, -23, 13, -15, 13, 4).At(m * 34 * w, -28, 1, 0, m)
            ),
            _ => (
                Shape.Svg("M-24,12 C-20,-10 -8,-29 5,-36 C11,-39 16,-36 18,-31 C23,-17 24,0 20,20 Z").At(m * 35 * w, -24, k.EarS, 13 * m, m),
                Shape.Svg("M-9,6 C-7,-8 0,-19 7,-24 C12,-16 14,-4 12,9 Z").At(m * 35 * w, -24, k.EarS, 13 * m, m)
            ),
        };
    }

    /// <summary>
    /// Draws around the middle of the head, so the caller first moves and rotates the canvas there.
    /// The scale set below is not undone here: call this inside a Save and Restore if more drawing
    /// follows.
    /// </summary>
    public static void Head(SKCanvas c, CatLook k, Pose p)
    {
        c.Scale(k.HeadScale);
        float w = k.HeadW,
            t = p.Turn;
        var (el, il) = EarPath(k, -1);
        var (er, ir) = EarPath(k, 1);
        var head = HeadPath(k);
        // Ears, skull and cowlick become one path before inking, which gives one outline with no
        // seams between them and lets a coat pattern run across all of them.
        var all = Shape.Union(head, el, er);
        if (k.Lock > 0)
            all = Shape.Union(all, Lock(k).At(t * 8, -36));
        var earCol = k.Coat switch
        {
            Coat.Points => k.Mark,
            _ => k.Base,
        };
        Ink.Form(c, all, k.Base, W, 8, q =>
        {
            using var mark = Ink.Fill(k.Mark);
            using var pale = Ink.Fill(k.Pale);
            // Muzzle, stripes and blaze slide up to 10 units with the turn, less than the 12 of
            // the features in Face.
            float s = t * 10;
            switch (k.Coat)
            {
                case Coat.Points:
                    using (var b = Ink.Blur(k.Mark, 4.5f))
                    {
                        foreach (var e in new[] { el, er })
                        {
                            // Each ear is painted twice with the same blurred colour, because a
                            // single soft pass leaves the tip paler. The shift of -9 concentrates
                            // the colour toward the tips.
                            q.DrawPath(e.At(0, -9), b);
                            q.DrawPath(e.At(0, -9), b);
                        }
                        q.DrawOval(s, 17, 27 * w, 22, b);
                        q.DrawOval(s, 2, 11, 20, b);
                    }
                    break;
                case Coat.Tabby:
                    q.DrawPath(Shape.Blob(s - 27, 18, s - 12, 10, s, 13, s + 12, 10, s + 27, 18, s + 23, 40, s, 50, s - 23, 40), pale);
                    foreach (var (x, l) in new[] { (-15f, 17f), (0, 23), (15, 17) })
                        q.DrawPath(Shape.Ribbon(x + s, -50, 5, x * .9f + s, -46 + l * .6f, 4, x * .8f + s, -45 + l, 1.6f), mark);
                    foreach (int m in new[] { -1, 1 })
                        for (int i = 0; i < 2; i++)
                            q.DrawPath(Shape.Ribbon(m * 66 * w, 2 + i * 13, 4, m * 54 * w, 6 + i * 11, 3, m * 45 * w, 7 + i * 10, 1.2f), mark);
                    break;
                case Coat.Tuxedo:
                    q.DrawPath(
                        Shape.Blob(s, -16, s + 8, 2, s + 30, 16, s + 42, 34, s + 20, 52, s, 54, s - 20, 52, s - 42, 34, s - 30, 16, s - 8, 2),
                        pale
                    );
                    break;
                case Coat.Blaze:
                    q.DrawPath(
                        Shape.Blob(s, -60, s + 9, -34, s + 9, -4, s + 32, 16, s + 40, 34, s, 54, s - 40, 34, s - 32, 16, s - 9, -4, s - 9, -34),
                        pale
                    );
                    break;
                case Coat.Calico:
                    q.DrawPath(Shape.Blob(-70, -84, -8, -60, -6, -28, -14, -6, -40, 6, -70, -4), mark);
                    using (var o = Ink.Fill(Pal.Hex("#5B4450")))
                        q.DrawPath(Shape.Blob(14, -60, 70, -84, 70, -8, 46, -12, 26, -22), o);
                    break;
                case Coat.Patch:
                    // The right ear and the area round the right eye take the mark colour. Face
                    // relies on this when it colours that eye's lid.
                    q.DrawPath(er, mark);
                    q.DrawPath(Shape.Blob(s + 6, -8, s + 20, -22, s + 46, -20, s + 48, 10, s + 34, 24, s + 14, 18), mark);
                    break;
                case Coat.Tortie:
                    q.DrawPath(Shape.Blob(-72, -80, -14, -50, -2, -22, -12, -2, -8, 14, -30, 26, -40, 4, -70, 0), mark);
                    q.DrawOval(44, 22, 20, 12, mark);
                    q.DrawOval(26, -46, 16, 12, mark);
                    break;
                case Coat.Spots:
                    q.DrawPath(Shape.Blob(s - 25, 18, s, 12, s + 25, 18, s + 21, 40, s, 50, s - 21, 40), pale);
                    foreach (var (x, y) in new[] { (-14f, -32f), (0, -27), (14, -32), (-30, -24), (30, -24), (-47, 0), (47, 0), (-50, 13), (50, 13) })
                        q.DrawOval(x * w + s * .6f, y, 4.6f, 3.7f, mark);
                    break;
                case Coat.Split:
                    q.DrawRect(s * .5f, -100, 90, 200, mark);
                    break;
                default:
                    using (var l = Ink.Fill(Pal.Mix(k.Base, k.Pale, .7f)))
                        q.DrawPath(Shape.Blob(s - 24, 20, s - 10, 12, s, 14, s + 10, 12, s + 24, 20, s + 20, 38, s, 46, s - 20, 38), l);
                    break;
            }
        });
        var inner = Pal.Mix(Pal.Blush, k.Base, Pal.Lum(k.Base) < .4f ? .45f : .1f);
        // A folded ear hides its inside, so nothing is filled there; a rabbit's ears always show
        // it.
        if (k.Ear != Ear.Fold || k.Kind == Species.Rabbit)
        {
            Ink.Flat(c, il, inner);
            Ink.Flat(c, ir, inner);
        }
        if (k.Ear == Ear.Fold)
            foreach (int m in new[] { -1, 1 })
                Ink.Line(c, Pal.Line(k.Base).A(.7f), 2.6f, m * 20 * w, -28, m * 36 * w, -25, m * 52 * w, -30);
        if (k.Ear == Ear.Lynx)
            foreach (int m in new[] { -1, 1 })
                Ink.Form(
                    c,
                    Shape.Svg("M-3,7 C-3,-1 1,-8 8,-14 C8,-6 7,1 5,8 Z").At(m * 53 * w, -55, .8f, 10 * m, m),
                    Pal.Mix(k.Base, k.Mark, .6f),
                    2.6f,
                    0
                );
        if (k.Lock == 1)
            Ink.Line(c, Pal.Line(k.Base).A(.85f), 2.6f, t * 8 - 9, -33, t * 8 + 2, -34, t * 8 + 9, -38);
        // The face goes on after the fur pattern, and the hat after the face, so a brim can
        // overlap the brows.
        Face(c, k, p);
        Props.HatOn(c, k, t);
    }

    /// <summary>House signature: every hatless cat has its own cowlick, which breaks the round silhouette.</summary>
    static SKPath Lock(CatLook k) =>
        Shape.Svg(
            k.Lock == 1
                ? "M-16,6 C-15,-10 -8,-21 6,-22 C16,-22 18,-12 10,-9 C8,-13 2,-12 3,-6 C6,-2 14,0 18,6 Z"
                : "M-17,7 C-16,-6 -14,-11 -16,-17 C-8,-14 -5,-11 -3,-8 C-2,-14 0,-19 -1,-24 C7,-19 9,-13 9,-8 C12,-11 15,-12 18,-12 C15,-5 16,0 17,7 Z"
        );

    static void Face(SKCanvas c, CatLook k, Pose p)
    {
        // All facial features share the offset s, up to 12 units at full turn, which Specs also
        // receives so that glasses stay on the eyes.
        float t = p.Turn,
            w = k.HeadW,
            s = t * 12;
        // Decides whether strokes on the fur need a light colour. Tuxedo is excluded because its
        // face has a pale area on which dark lines still read.
        bool dark = Pal.Lum(k.Base) < .36f && k.Coat is not Coat.Tuxedo;
        SKColor ink = Pal.Hex("#35202F"),
            lineC = Pal.Lum(k.Base) < .36f ? Pal.Hex("#1E1220") : ink;
        // blush
        foreach (int m in new[] { -1, 1 })
        {
            using var b = Ink.Blur(Pal.Hex("#FF7C7C").A(k.Age() ? .25f : .42f), 2.4f);
            c.DrawOval(m * 38 * w + s * .8f, 19, 8.5f, 5.2f, b);
        }
        foreach (int m in new[] { -1, 1 })
        {
            // The eye on the side the head turns to is narrowed and pulled in. At Turn .75 and
            // HeadW 1, the right eye is 86.5% wide and sits at x 32.1, while the left keeps its
            // width at -16.
            float far = m * t > 0 ? 1 - .18f * MathF.Abs(t) : 1,
                ex = m * 25 * w * (m * t > 0 ? 1 - .10f * MathF.Abs(t) : 1) + s,
                ey = 5;
            c.Save();
            c.Translate(ex, ey);
            // Multiplying by m mirrors the left eye, so from here on +x points away from the nose
            // for both and one set of shapes serves the pair.
            c.Scale(far * m, 1);
            if (p.Shut || (k.Eye == Eye.Old && p.Joy))
            {
                using var st = Ink.Stroke(dark ? k.Pale.Light(.2f) : lineC, 3.6f);
                c.DrawPath(p.Joy ? Shape.Curve(-9, 0, -4, 5.4f, 3, 5.6f, 9, 0) : Shape.Curve(-9, 2, 0, 5, 9, 2), st);
            }
            else
            {
                // "lantern eyes": a full iris in the cat's own colour, a big pupil, a heavy upper lid
                float rx = 10f,
                    ry = 11.8f,
                    pu = .66f;
                if (k.Eye == Eye.Spark)
                {
                    rx = 11f;
                    ry = 13f;
                    pu = .74f;
                }
                if (k.Eye == Eye.Almond)
                {
                    rx = 10.6f;
                    ry = 10;
                    pu = .56f;
                }
                if (k.Eye == Eye.Old)
                {
                    rx = 7.6f;
                    ry = 8.4f;
                    pu = .7f;
                }
                // The almond has a fixed outline; its rx and ry still size the pupil, the shading
                // and the lid lines.
                var eye = k.Eye == Eye.Almond ? Shape.Blob(-10, 4, -6, -7, 3, -10, 12, -8, 9, 5, 0, 10) : Shape.Oval(0, 0, rx, ry);
                // Stroked before the iris is filled, so the inner half of the 4.4 line disappears
                // beneath it and about 2.2 remains outside.
                using (var st = Ink.Stroke(lineC, 4.4f))
                    c.DrawPath(eye, st);
                c.Save();
                c.ClipPath(eye, SKClipOperation.Intersect, true);
                using (var g = Ink.Grad(0, -ry, 0, ry, Pal.Mix(k.Iris, lineC, .45f), k.Iris, k.Iris.Light(.45f)))
                    c.DrawRect(-20, -20, 40, 40, g);
                // The extra m cancels the mirroring, so both pupils move the same way and the cat
                // does not squint as it turns.
                Ink.Flat(c, Shape.Oval(t * 2 * m, -.5f, rx * pu, ry * (pu + .1f)), lineC);
                c.Restore();
                Ink.Line(c, lineC, 3.6f, -rx * .86f, -ry * .55f, 0, -ry - .3f, rx * .92f, -ry * .5f);
                c.Save();
                // Undoes the mirroring for the highlights, which have to sit on the same side in
                // both eyes to look like one light source.
                c.Scale(m, 1);
                Ink.Flat(c, Shape.Oval(-3f, -4.4f, 3.5f, 3.9f), Pal.White);
                Ink.Dot(c, 3.4f, 4.6f, 1.8f, Pal.White.A(.85f));
                c.Restore();
                if (k.Eye is Eye.Sleepy or Eye.Grumpy)
                { // upper lid in fur colour
                    // With a Patch coat the right eye lies in the coloured area, so its lid takes
                    // the mark colour; elsewhere the base colour fits.
                    var lidC = k.Coat == Coat.Patch && m > 0 ? k.Mark : k.Base;
                    // Slants the lid for a frown: a Grumpy lid ends at y -8 on the outer side and
                    // at 2 near the nose, while a Sleepy one is level at -3.
                    float a = k.Eye == Eye.Grumpy ? 5 : 0;
                    c.Save();
                    c.ClipPath(Shape.Oval(0, 0, rx + 1.5f, ry + 1.5f), SKClipOperation.Intersect, true);
                    Ink.Flat(c, Shape.Poly(-16, -20, 16, -20, 16, -3 - a, -16, -3 + a), lidC);
                    c.Restore();
                    Ink.Line(c, lineC, 3.2f, -rx - 1, -3 + a * .6f, 0, -3.6f, rx + 1, -3 - a * .6f);
                }
                else if (k.Eye is Eye.Almond)
                    Ink.Line(c, lineC, 3.4f, rx - 1, -ry * .5f, rx + 4.6f, -ry * .5f - 3.4f);
            }
            // brow dots carry the expression
            var brow =
                k.Eye == Eye.Old ? k.Pale
                : Pal.Lum(k.Base) > .8f ? k.Base.Dark(.22f)
                : Pal.Mix(k.Base, k.Pale, .75f);
            float by = -17 - (p.Joy ? 2 : 0),
                ba = k.Eye == Eye.Grumpy ? 20
                : k.Eye == Eye.Sleepy ? -12
                : -6;
            c.Save();
            c.Translate(-1, by);
            c.RotateDegrees(ba);
            if (k.Eye == Eye.Old)
                Ink.Form(c, Shape.Blob(-10, 1, -2, -6, 9, -3, 14, 6, 2, 4), k.Pale, 2.2f, 2);
            else
                Ink.Flat(c, Shape.Oval(0, 0, 5, 2.7f), brow);
            c.Restore();
            c.Restore();
        }
        // nose and mouth
        var nose = Shape.Blob(s - 5.6f, 14, s, 12.6f, s + 5.6f, 14, s + 2.6f, 19, s, 20.4f, s - 2.6f, 19);
        var nc = k.Coat == Coat.Points || Pal.Lum(k.Base) < .36f && k.Coat == Coat.Solid ? Pal.Hex("#C9808A") : Pal.Hex("#E5707A");
        var mc = dark || k.Coat == Coat.Points ? Pal.Mix(k.Pale, lineC, k.Coat == Coat.Points ? .9f : .2f) : lineC;
        // The open mouth needs open eyes as well, so a sleeping or lying guest smiles with the
        // line alone. It is drawn before the lip lines, which then cover its upper edge.
        if (p.Joy && !p.Shut)
        {
            // Invariant formatting matters: in a culture with a decimal comma, the numbers would
            // no longer parse as the intended path data.
            var m = Shape.Svg(
                FormattableString.Invariant(
                    $"M{s - 9.4f},24.6 Q{s - 3},27.5 {s},20.5 Q{s + 3},27.5 {s + 9.4f},24.6 C{s + 9},33 {s + 4},36.5 {s},36.5 C{s - 4},36.5 {s - 9},33 {s - 9.4f},24.6 Z"
                )
            );
            Ink.Flat(c, m, Pal.Hex("#7E2F43"));
            c.Save();
            c.ClipPath(m);
            Ink.Flat(c, Shape.Oval(s, 36, 6, 5), Pal.Hex("#F58E93"));
            c.Restore();
        }
        Ink.Line(c, mc, 2.7f, s, 20, s - 3.4f, 25, s - 8.6f, 25.4f, s - 11.6f, 22);
        Ink.Line(c, mc, 2.7f, s, 20, s + 3.4f, 25, s + 8.6f, 25.4f, s + 11.6f, 22);
        Ink.Flat(c, nose, nc);
        Ink.Flat(c, Shape.Oval(s - 1.6f, 14.9f, 1.9f, 1), Pal.White.A(.7f));
        // The whisker roots shift with the face while the tips stay put, so the whiskers appear to
        // swing slightly as the head turns.
        foreach (int m in new[] { -1, 1 })
            for (int i = 0; i < 2; i++)
                Ink.Line(c, Pal.Line(k.Base).A(.75f), 2, m * 47 * w + s * .4f, 16 + i * 7, m * 55 * w, 16.5f + i * 8f, m * 62 * w, 15.5f + i * 10);
        if (Ink.K < 1)
            foreach (int m in new[] { -1, 1 })
            foreach (var (a, b) in new[] { (15f, 20f), (20f, 24f), (14f, 26f) })
                Ink.Dot(c, m * a + s, b, 1.1f, Pal.Line(k.Base).A(.6f)); // portraits earn whisker freckles
        Props.Specs(c, k, s, w);
    }

    static bool Age(this CatLook k) => k.Eye == Eye.Old;
}
