/*
 * Lists the pictures a character is put together from. Each Part pairs a function for its reach
 * with one that draws it, both fed by the same Look, and both must agree on how far the picture
 * goes. Of picks the parts that a look has; a caller who goes through All instead must ask Has
 * first. Head, body, legs, collar and faces come in two views, which differ only in the turn
 * passed on.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>One picture of a body: what it is called, how far it reaches around its pivot, what it draws. `Worn` parts change with the
/// clothes.</summary>
sealed record Part(string Name, Func<Look, SKRect> Reach, Action<Pen, Look> Draw, bool Worn = false, Func<Look, bool>? Has = null)
{
    /// <summary>Each is one of a kind. To compare all that it holds would take longer than to draw it.</summary>
    public bool Equals(Part? other) => ReferenceEquals(this, other);

    /// <summary>
    /// Has to agree with Equals: the hash comes from the object itself, so two parts of the same
    /// name are still two keys.
    /// </summary>
    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);
}

/// <summary>The parts that every character is posed from.</summary>
static class Parts
{
    /// <summary>
    /// How far a view is turned. Drawing code multiplies it into a shift: legs move by 8 * .18 =
    /// 1.44 in front view and by 6 from the side.
    /// </summary>
    const float Front = .18f,
        Side = .75f;

    /// <summary>
    /// Where Reach and Draw use `!`, Has is what guards them: without a pack, hair, specs or hat
    /// they would throw.
    /// </summary>
    public static readonly Part Tail = new("tail", k => Around(k.Tail.Path.Bounds), Body.Tail),
        Pack = new("pack", k => k.Pack!.Reach, (p, k) => k.Pack!.Put(p, k), true, k => k.Pack != null),
        Leg = new("leg", k => Foot(k, Front), (p, k) => Body.Leg(p, k, 8 * Front), true),
        LegSide = new("leg-side", k => Foot(k, Side), (p, k) => Body.Leg(p, k, 8 * Side), true),
        Torso = new("body", Waist, (p, k) => Body.Draw(p, k, Front), true),
        TorsoSide = new("body-side", Waist, (p, k) => Body.Draw(p, k, Side), true),
        Collar = new("collar", Neck, (p, k) => Body.Collar(p, k, Front), true, k => k.Wear is { Collar: not null }),
        CollarSide = new("collar-side", Neck, (p, k) => Body.Collar(p, k, Side), true, k => k.Wear is { Collar: not null }),
        Arm = new("arm", _ => new(-20, -18, 22, 52), (p, k) => Body.Arm(p, k, true), true),
        Paw = new("paw", _ => new(-20, -18, 22, 52), (p, k) => Body.Arm(p, k, false)),
        Hair = new("hair", k => Around(k.Hair!.Behind.Path().Bounds), (p, k) => k.Hair!.Back(p, k), Has: k => k.Hair is { Behind: not "" }),
        Head = new("head", Skull, (p, k) => Art.Head.Draw(p, k, Front)),
        HeadSide = new("head-side", Skull, (p, k) => Art.Head.Draw(p, k, Side)),
        Specs = new("specs", k => k.Specs!.Reach, (p, k) => k.Specs!.Put(p, k), true, k => k.Specs != null),
        Hat = new("hat", k => k.Hat!.Reach, (p, k) => k.Hat!.Put(p, k), true, k => k.Hat != null),
        Lying = new("lying", k => new(-70 - k.Build.Neck * 1.3f, -68, 125, 12), Stances.Lying),
        Sitting = new("sitting", k => Seat(Waist(k)), Stances.Sitting, true),
        Floating = new("floating", k => new(-78, -68 - k.Build.Neck * 1.3f, 78, 30), Stances.Floating, true),
        Curled = new("curled", _ => new(-78, -72, 80, 10), Stances.Curled);

    public static readonly Part[] Faces = [.. Mood.All.Select(m => Face(m, Front, ""))],
        FacesSide = [.. Mood.All.Select(m => Face(m, Side, "-side"))];

    /// <summary>
    /// Static fields are set in the order they are written, so this list must stay below the parts
    /// and faces; above them it would find nulls.
    /// </summary>
    public static readonly Part[] All =
    [
        Tail,
        Pack,
        Leg,
        LegSide,
        Torso,
        TorsoSide,
        Collar,
        CollarSide,
        Arm,
        Paw,
        Hair,
        Head,
        HeadSide,
        Specs,
        Hat,
        Lying,
        Sitting,
        Floating,
        Curled,
        .. Faces,
        .. FacesSide,
    ];

    /// <summary>
    /// A part without Has belongs to everybody. The filter is lazy and runs again each time the
    /// result is walked through.
    /// </summary>
    public static IEnumerable<Part> Of(Look look) => All.Where(p => p.Has?.Invoke(look) ?? true);

    static Part Face(Mood mood, float turn, string view) =>
        new($"face{view}/{mood.Name}", k => new(-74 * k.Build.HeadWidth, -34, 74 * k.Build.HeadWidth, 44), (p, k) => Art.Face.Draw(p, k, mood, turn));

    /// <summary>
    /// SKRect is a struct, so Inflate widens only this copy, by 5 on each side.
    /// </summary>
    static SKRect Around(SKRect form)
    {
        form.Inflate(5, 5);
        return form;
    }

    static SKRect Foot(Look k, float turn) => new(-24, -24, 24 + 8 * turn, k.Build.HipY + 6);

    static SKRect Waist(Look k)
    {
        // A tube's girth replaces the hips, and shoulders count only for three quarters: with hips
        // of 1 and shoulders of 1.2 the hips win over .9, and half is 63 before Spread.
        float hip = k.Wear is { Tube: true } ? Swimwear.Girth(k) : k.Build.Hip,
            half = 63 * Math.Max(hip, k.Build.Shoulder * .75f) * (k.Wear?.Spread ?? 1);
        return new(-half, -112 - k.Build.Neck * 1.3f, half, 4);
    }

    /// <summary>
    /// Follows the shift by 14 and the scale of 1.06 and .9 in Stances.Sitting, with a little to
    /// spare: a top of -112 is drawn at -86.8 and gets -88.8.
    /// </summary>
    static SKRect Seat(SKRect waist) => new(waist.Left * 1.07f, waist.Top * .9f + 12, waist.Right * 1.07f, 18);

    static SKRect Neck(Look k) => new(-56 * k.Build.Shoulder, -112, 56 * k.Build.Shoulder, -20);

    static SKRect Skull(Look k)
    {
        var head = Art.Head.Outline(k, .5f).Bounds;
        if (k.Hair is { } hair)
        {
            // Dyed hair isn't part of the outline, so it is added here. The 7 to the right make
            // room for the shift of 6 in side view, as both views share this reach.
            var front = hair.Front.Path().Bounds;
            head.Union(new(front.Left, front.Top, front.Right + 7, front.Bottom));
        }
        var reach = Around(head);
        reach.Top -= k.Ear.More == null ? 0 : 14;
        return reach;
    }
}
