using System.Numerics;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A baked picture of a body part: its name, its size and where its upper left corner lies as seen from the pivot.</summary>
readonly record struct Limb(string Sprite, Vector2 Size, Vector2 Corner, bool Behind = false)
{
    public static Limb Of(string sprite, SKRect reach, bool behind = false) =>
        new("part/" + sprite, new(reach.Width, reach.Height), new(reach.Left, reach.Top), behind);
}

/// <summary>The pictures of one look, named and measured once.</summary>
sealed class Doll
{
    public readonly Look Look;
    public readonly Limb? Tool;
    readonly Dictionary<Part, Limb> limbs = [];

    /// <summary>Clothes change only what is worn: the rest is shared with the look's `body`.</summary>
    public Doll(Look look, string name, string body)
    {
        Look = look;
        foreach (var part in Parts.Of(look))
            limbs[part] = Limb.Of($"{(part.Worn ? name : body)}/{part.Name}", part.Reach(look));
        if (look.Tool != "")
            Tool = Tools.Limb(look.Tool);
    }

    /// <summary>The same one, with a wig on, or giving a massage.</summary>
    public Doll(Doll plain, string thing)
    {
        (Look, Tool, limbs) = (plain.Look, plain.Tool, plain.limbs);
        if (thing.StartsWith("skill/"))
            Massage = Massage.Of(thing);
        else
            Wig = Wigs.On(thing);
    }

    public Massage Massage { get; } = Massage.Plain;

    /// <summary>Goes on the head instead of a hat.</summary>
    public Limb? Wig { get; }

    public Limb? this[Part part] => limbs.TryGetValue(part, out var limb) ? limb : null;
}
