using System.Numerics;
using Mewbay.Game;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Puts the parts of a doll where a pose wants them, from back to front.</summary>
readonly struct Stage(Doll doll, List<FigurePart> into)
{
    public static readonly SKRect Shadow = new(-58, -16, 58, 16),
        Snorkel = new(-72, -72, 76, 48);
    static readonly Limb shadow = Limb.Of("shadow", Shadow),
        snorkel = Limb.Of("snorkel", Snorkel);

    /// <summary>It belongs to the ground, not to the body.</summary>
    public static bool OnGround(in FigurePart part) => part.Sprite == shadow.Sprite;

    Build Build => doll.Look.Build;

    void Put(Limb? limb, in Matrix3x2 at)
    {
        if (limb is { } l)
            into.Add(new(l.Sprite, l.Size, Matrix3x2.CreateTranslation(l.Corner) * at));
    }

    void Put(Part part, in Matrix3x2 at) => Put(doll[part], at);

    static Matrix3x2 At(float x, float y, float turn = 0, float sx = 1, float sy = 1)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return new(cos * sx, sin * sx, -sin * sy, cos * sy, x, y);
    }

    public void Stand(in Pose p)
    {
        var b = Build;
        float size = b.Size,
            far = MathF.Max(.5f, 1 - MathF.Max(0, p.Lift) * .012f);
        if (!p.Aloft)
            Put(shadow, At(2 * size, 0, 0, size * b.Hip * far, size * far));
        var ground = Ground(p);
        var body = Trunk(p, ground);
        var chest = At(0, 0, 0, 1, b.Torso) * body;
        var neck = At(p.Side ? 4.5f : 1, -(93 + b.Neck) * b.Torso, p.Nod - p.Lean * .6f) * body;
        if (p.Side)
        {
            Put(Parts.Tail, At(-24 * b.Hip, -2, p.Wag + 8, -1) * body);
            Put(Parts.Pack, At(-14 * b.Shoulder, -46 * b.Torso) * body);
            Mane(neck);
            SideArm(p, body, p.FarHand ? 36 : 17, p.ArmR, holds: false);
            Leg(Parts.LegSide, 3 + p.LegR * .45f, p.LegR, p.StepR, ground);
            Leg(Parts.LegSide, -3 + p.LegL * .45f, p.LegL, p.StepL, ground);
            Put(Parts.TorsoSide, At(0, Body.Hip, 0, .92f) * chest);
            SideArm(p, body, -12, p.ArmL, !p.FarHand);
            Put(Parts.CollarSide, At(0, Body.Hip, 0, .92f) * chest);
        }
        else
        {
            Put(Parts.Tail, At(26 * b.Hip, -1, p.Wag) * body);
            Put(Parts.Pack, At(0, -46 * b.Torso) * body);
            Mane(neck);
            Leg(Parts.Leg, -20 * b.Hip, -p.LegL, p.StepL, ground);
            Leg(Parts.Leg, 20 * b.Hip, p.LegR, p.StepR, ground);
            Put(Parts.Torso, At(0, Body.Hip) * chest);
            if (!p.ArmsUp && !p.ArmsApart)
                Arms(p, body);
            Put(Parts.Collar, At(0, Body.Hip) * chest);
        }
        Head(p, neck);
        if (p.ArmsUp)
            Arms(p, body);
        if (p.FarHand)
            Put(Tools.Limb(p.Tool!), At(7, 0) * At(0, 34, p.ArmR * 1.25f) * SideShoulder(body, 36, p.ArmR));
    }

    Matrix3x2 Ground(in Pose p) => At(0, -p.Lift * Build.Size, 0, Build.Size * (1 - p.Squash), Build.Size * (1 + p.Squash));

    /// <summary>In profile the legs pass below the torso.</summary>
    Matrix3x2 Trunk(in Pose p, in Matrix3x2 ground) => At(0, -Build.HipY - (p.Side ? 8 : 0), p.Lean) * ground;

    void SideArm(in Pose p, in Matrix3x2 body, float x, float swing, bool holds)
    {
        var arm = SideShoulder(body, x, swing);
        if (holds)
            Hand(p, arm, swing);
        else
            Put(Parts.Arm, arm);
    }

    Matrix3x2 SideShoulder(in Matrix3x2 body, float x, float swing) => At(x * Build.Shoulder, -45 * Build.Torso, -swing) * body;

    void Arms(in Pose p, in Matrix3x2 body)
    {
        var b = Build;
        if (p.Grip is { } turn)
            Put(Tools.Limb(p.Tool!), At(turn * .5f, -8, turn) * body);
        // raised arms start further out and pass beside the cheeks
        float x = (p.ArmsUp ? 33 : 26) * b.Shoulder,
            y = (p.ArmsUp ? -40 : -46) * b.Torso;
        Put(Parts.Arm, At(-x, y, p.ArmL, 1, 1 + p.PressL) * body);
        Hand(p, At(x, y, -p.ArmR, 1, 1 + p.PressR) * body, p.ArmR);
    }

    /// <summary>The arm that holds something.</summary>
    void Hand(in Pose p, in Matrix3x2 arm, float angle)
    {
        var tool =
            p.Grip != null ? null
            : p.Tool is { } other ? Tools.Limb(other)
            : doll.Tool;
        var held = At(7, 0) * At(0, 34, angle) * arm;
        if (tool is { Behind: true })
            Put(tool, held);
        Put(Parts.Arm, arm);
        if (tool is { Behind: false })
            Put(tool, held);
    }

    void Leg(Part part, float x, float swing, float step, in Matrix3x2 ground) => Put(part, At(x, -Build.HipY - step, -swing) * ground);

    /// <summary>Long hair falls behind the shoulders, or lies on what the head lies on. It doesn't show below a wig.</summary>
    void Mane(in Matrix3x2 neck, float room = 100)
    {
        if (doll.Wig != null || doll[Parts.Hair] is not { } hair)
            return;
        float length = hair.Corner.Y + hair.Size.Y;
        Put(hair, At(0, 0, 0, Build.Head, Build.Head * (length > room ? room / length : 1)) * neck);
    }

    void Head(in Pose p, in Matrix3x2 neck)
    {
        float size = Build.Head;
        var head = At(0, 0, 0, size, size) * neck;
        int mood = Array.IndexOf(Mood.All, p.Mood);
        Put(p.Side ? Parts.HeadSide : Parts.Head, head);
        Put(p.Side ? Parts.FacesSide[mood] : Parts.Faces[mood], At(p.Glance, MathF.Abs(p.Glance) * .2f) * head);
        Put(Parts.Specs, At((p.Side ? 7 : 0) + p.Glance, 0) * head);
        if (doll.Wig is { } wig)
            Put(wig, At(p.Side ? 8 : 0, 0) * head);
        else if (!p.Bare)
            Put(Parts.Hat, At(p.Side ? 2.5f : 0, -p.HatOff) * head);
    }

    /// <summary>On a table, head to the left; 0,0 is the middle of the table top. `press` leans the back from side to side.</summary>
    public void Lie(float breath, float press = 0)
    {
        var b = Build;
        // kittens stretch out, so that paws find their back
        float size = 1.12f * (b.Size + 1) / 2;
        var table = At(22 - 50 * size / 1.12f, 3, 0, size, size);
        // a paw that sinks in pushes the back down and to its side
        float high = (.72f + .28f * b.Belly) * (1 + breath - MathF.Abs(press) * .13f);
        var back = new Matrix3x2(1, press * -.07f, press * .1f, high, 0, 0) * table;
        var neck = At(-60 - b.Neck * .92f - press * 2.5f, -40 - breath * 40, press * 2.5f - 5, .98f, .98f) * table;
        // it lies low: whoever works behind the table wants no tail before his nose
        Put(Parts.Tail, At(88, -16, 78 + press * 8 + breath * 500, .9f, .9f) * back);
        Mane(neck, 44);
        Put(Parts.Lying, back);
        Head(new Pose { Mood = Mood.Sleep, Glance = -4 }, neck);
        Put(Parts.Paw, At(-20, -6, 84, 1, .9f) * table);
    }

    /// <summary>On the ground or a chair, hind paws towards us. What he holds with both paws lies between him and them: see Hold.</summary>
    public void Sit(in Pose p, bool holds = false)
    {
        var (seat, neck) = Seat(p);
        float x = 25 * Build.Shoulder;
        if (!holds)
            Put(Parts.Arm, At(-x, -62, -12 + p.ArmL, .95f, .9f) * seat);
        if (!p.ArmsUp && !holds)
            Put(Parts.Arm, At(x, -62, 12 - p.ArmR, .95f, .9f) * seat);
        Put(Parts.Collar, At(0, 14, 0, 1.06f, .9f) * seat);
        Head(p, neck);
        if (p.ArmsUp)
            Hand(p, At(x + 6, -58, -p.ArmR) * seat, p.ArmR);
    }

    /// <summary>Only the arms of somebody who sits, on his rod.</summary>
    public void Hold()
    {
        float wide = 25 * Build.Shoulder;
        Lay(new Vector2(-wide, -62) * Build.Size, Cane.Paws + new Vector2(-12, 11));
        Lay(new Vector2(wide, -62) * Build.Size, Cane.Paws + new Vector2(8, -4));
    }

    /// <summary>However long an arm is, its paw lies there.</summary>
    void Lay(Vector2 shoulder, Vector2 paw)
    {
        const float Arm = 36;
        var way = paw - shoulder;
        float turn = MathF.Atan2(-way.X, way.Y) * 180 / MathF.PI;
        Put(Parts.Arm, At(shoulder.X, shoulder.Y, turn, Build.Size * .95f, Math.Clamp(way.Length() / Arm, .5f, 1.6f)));
    }

    /// <summary>Body and tail of somebody who sits, and where his seat and his neck are.</summary>
    (Matrix3x2 Seat, Matrix3x2 Neck) Seat(in Pose p)
    {
        var b = Build;
        var seat = At(0, 0, 0, b.Size * (1 - p.Squash), b.Size * (1 + p.Squash));
        var neck = At(1, -106 - b.Neck * .9f, p.Nod) * seat;
        Put(shadow, At(2 * b.Size, 0, 0, b.Size * 1.15f * b.Hip, b.Size));
        Put(Parts.Tail, At(26 * b.Hip, -16, 8 + p.Wag, .95f, .95f) * seat);
        Mane(neck);
        Put(Parts.Sitting, seat);
        return (seat, neck);
    }

    /// <summary>In a salon chair, under a cape, with the hat on his knees. What is done to his head lies `over` it, so much raised, grown and
    /// turned.</summary>
    public void Groom(in Pose p, string cape, string over = "", float raised = 0, float grown = 1, float turned = 0)
    {
        var b = Build;
        if (over == "salon/foam")
            Put(SalonTools.Worn["salon/basin"], At(1, -106 - b.Neck * .9f, 0, b.Head, b.Head) * At(0, 0, 0, b.Size, b.Size));
        var (seat, neck) = Seat(p);
        float chin = 80 + b.Neck * .9f,
            wide = MathF.Max(1, MathF.Max(b.Hip, b.Shoulder * .75f));
        Put(SalonTools.Worn[cape], At(0, -chin, 0, wide, (chin - 6) / 110) * seat);
        Head(p with { Bare = true }, neck);
        if (doll[Parts.Hat] is { } hat)
        {
            // A helmet must not hide the face that came out of it.
            float size = MathF.Min(.8f, 75 / hat.Size.Y);
            Put(hat, At(0, -size * (hat.Corner.Y + hat.Size.Y), -6, size, size) * seat);
        }
        if (over != "")
            Put(SalonTools.Worn[over], At(0, -raised, turned, grown * b.Head * b.HeadWidth, grown * b.Head) * neck);
    }

    /// <summary>In the pool; 0,0 lies on the water's surface.</summary>
    public void Swim(in Pose p, bool snorkels = false)
    {
        var b = Build;
        var water = At(0, 0, 0, b.Size, b.Size);
        var ring = At(0, -p.Lift, p.Lean) * water;
        var neck = At(1, -88 - b.Neck * .9f, p.Nod) * ring;
        Mane(neck, 74);
        Put(Parts.Floating, ring);
        Put(Parts.Paw, At(-24 * b.Shoulder, -40, 58 + p.ArmL, .95f, .86f) * ring);
        Put(Parts.Paw, At(24 * b.Shoulder, -40, -58 - p.ArmR, .95f, .86f) * ring);
        Head(p, neck);
        if (snorkels)
            Put(snorkel, At(p.Glance, 0, 0, b.Head, b.Head) * neck);
    }

    /// <summary>Asleep on a cushion; 0,0 is the middle of its top.</summary>
    public void Curl(float breath)
    {
        var b = Build;
        var cushion = At(8, 0, 0, 1.1f * b.Size, 1.1f * b.Size);
        var neck = At(-40, -38 - breath * 40, -8, .96f, .96f) * cushion;
        Mane(neck, 44);
        Put(Parts.Curled, At(0, 0, 0, 1, 1 + breath) * cushion);
        Put(Parts.Tail, At(60, -10, 150, .9f, -.9f) * cushion);
        Head(new Pose { Mood = Mood.Sleep, Glance = -3 }, neck);
        Put(Parts.Paw, At(-8, -8, 80, .95f, .85f) * cushion);
    }

    /// <summary>The violin lies on the shoulder, and the bow goes to and fro over it: `stroke` is -1 to 1.</summary>
    public void Fiddle(in Pose p, float stroke)
    {
        Stand(p);
        var chest = At(0, 0, 0, 1, Build.Torso) * Trunk(p, Ground(p));
        Put(Tools.Limb("violin"), At(-12, -40, -62) * chest);
        Put(Tools.Limb("bow"), At(-6 + 11 * stroke, -38 + 7 * stroke, 30) * chest);
    }

    /// <summary>Behind a table: whoever it is, the shoulders are at the same height.</summary>
    public void Work(float t) => Stand(Bend(t));

    /// <summary>Only the paws of somebody who works behind a table, with what they hold and what comes off it.</summary>
    public void WorkPaws(float t)
    {
        var (massage, pose) = (doll.Massage, Bend(t));
        var grasp = massage.Technique.Grasp(t);
        var shoulder = new Vector2(26 * Build.Shoulder, -46 * Build.Torso);
        var body = Trunk(pose, Ground(pose));
        Put(massage.Tool, At(grasp.Tool.X, grasp.Tool.Y, grasp.Turn));
        Lay(Vector2.Transform(shoulder with { X = -shoulder.X }, body), grasp.Left);
        Lay(Vector2.Transform(shoulder, body), grasp.Right);
        for (int i = 0; i < Massage.Specks; i++)
        {
            var (at, turn, size) = massage.Fly(i, t);
            Put(massage.Speck, At(at.X, at.Y, turn, size, size));
        }
    }

    Pose Bend(float t)
    {
        var pose = Clips.Bend(t, doll.Massage.Technique.Grasp(t));
        return pose with { Lift = 66 / Build.Size - Build.HipY - 46 * Build.Torso + pose.Lift };
    }
}
