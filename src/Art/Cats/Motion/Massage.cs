using System.Numerics;
using static Mewbay.Art.Clips;

namespace Mewbay.Art;

/// <summary>Where the paws of somebody behind a table are, and what they hold, as seen from the point between his feet.</summary>
readonly record struct Grasp(Vector2 Left, Vector2 Right, Vector2 Tool = default, float Turn = 0);

/// <summary>A way to move the paws, and how what comes off flies: its place and turn after a `part` of its time, so far to one `side`.</summary>
sealed record Technique(Func<float, Grasp> Grasp, Func<float, float, (Vector2 At, float Turn)> Flies);

/// <summary>How a massage is given: who sees it knows which one it is.</summary>
sealed record Massage(Technique Technique, string Flies = "")
{
    const float Large = 88,
        Small = 30,
        Flight = 1.2f;

    /// <summary>So many specks are underway at once.</summary>
    public const int Specks = 4;

    /// <summary>The back of whoever lies on the table.</summary>
    public static readonly Vector2 Back = new(-16, -20);

    static readonly Technique Knead = new(t => new(Back + new Vector2(-17, 9 * Beat(t)), Back + new Vector2(17, -9 * Beat(t))), Rise),
        Press = new(t => Both(0, 5 * Beat(t / 2), 0), Rise),
        Rub = new(t => Both(30 * Beat(t / 2), 0, 16 * Beat(t / 2 + .15f)), Rise),
        Tap = new(t => Both(14 * Beat(t / 4), 4 - 22 * MathF.Abs(Beat(t)), 8 * Beat(t)), Rise),
        Pour = new(t => High(t, -112 + 9 * Beat(t / 2)), (part, side) => (Fall(side, part), 0)),
        Sprinkle = new(t => High(t, -40 + 22 * Beat(t * 2)), (part, side) => (Fall(14 * side * part, part), 120 * (part + side)));

    /// <summary>With nothing but paws.</summary>
    public static readonly Massage Plain = new(Knead);

    static readonly Dictionary<string, Massage> all = new()
    {
        ["hot stones"] = new(Press, "steam"),
        ["oil of happiness"] = new(Pour, "oil"),
        ["kneading paws"] = new(Knead),
        ["warm towels"] = new(Press, "steam"),
        ["pink salt"] = new(Sprinkle, "petal"),
        ["long brush"] = new(Rub, "bubble"),
        ["feather"] = new(Rub),
        ["bamboo sticks"] = new(Tap),
        ["lavender"] = new(Tap, "sparkle"),
        ["aloe"] = new(Rub, "drop"),
        ["honey"] = new(Pour, "oil"),
        ["pearl shell"] = new(Press, "bubble"),
        ["herb pouch"] = new(Tap, "steam"),
        ["singing bowl"] = new(Press, "note"),
        ["cucumber"] = new(Rub, "drop"),
        ["bath milk"] = new(Pour, "milk"),
        ["rose petals"] = new(Sprinkle, "petal"),
        ["orange"] = new(Sprinkle, "oil"),
        ["sea mud"] = new(Pour, "mud"),
        ["ice cubes"] = new(Rub, "flake"),
        ["seaweed"] = new(Rub, "bubble"),
        ["candle"] = new(Pour, "milk"),
        ["little fish"] = new(Tap, "bubble"),
        ["wooden roller"] = new(Rub),
        ["jade roller"] = new(Rub, "sparkle"),
        ["glass cups"] = new(Press, "steam"),
        ["warm sand"] = new(Pour, "dust"),
        ["coconut oil"] = new(Pour, "milk"),
        ["mint"] = new(Sprinkle, "leaf"),
        ["wool ball"] = new(Rub),
        ["charcoal"] = new(Press, "steam"),
        ["cocoa butter"] = new(Rub, "heart"),
        ["sunbath"] = new(Press, "glint"),
        ["moon water"] = new(Pour, "drop"),
        ["steam"] = new(Press, "steam"),
        ["bubbles"] = new(Press, "bubble"),
        ["cream jar"] = new(Pour, "milk"),
        ["ginger"] = new(Rub, "steam"),
        ["lotus"] = new(Sprinkle, "petal"),
        ["drumming"] = new(Tap, "note"),
        ["acupuncture"] = new(Tap, "sparkle"),
        ["static comb"] = new(Rub, "glint"),
        ["hammock"] = new(Rub, "sleep"),
        ["first snow"] = new(Sprinkle, "snow"),
        ["wishing star"] = new(Sprinkle, "star"),
        ["cherry blossom"] = new(Sprinkle, "petal"),
        ["mustard bath"] = new(Pour, "oil"),
        ["pumpkin mask"] = new(Press, "glint"),
        ["palm leaf"] = new(Tap, "leaf"),
        ["rainbow stone"] = new(Press, "glint"),
        ["golden paw"] = new(Press, "glint"),
        ["sea breeze"] = new(Rub, "bubble"),
    };

    /// <summary>The massage of a skill, by the skill's picture: that is also what the masseur holds.</summary>
    public static Massage Of(string skill)
    {
        var massage = all[Skills.Name(skill)];
        return massage.Technique == Knead ? massage : massage with { Tool = new(skill, new(Large), new(-Large / 2)) };
    }

    public Limb? Tool { get; private init; }
    public Limb? Speck { get; } = Flies == "" ? null : new("fx/" + Flies, new(Small), new(-Small / 2));

    /// <summary>Where one of the specks is. It grows out of nothing and ends so.</summary>
    public (Vector2 At, float Turn, float Size) Fly(int number, float t)
    {
        float part = (t / Flight + (float)number / Specks) % 1;
        var (at, turn) = Technique.Flies(part, number - (Specks - 1) / 2f);
        return (at, turn, MathF.Min(1, 4 * MathF.Min(part, 1 - part)));
    }

    /// <summary>In step with the back that gives way.</summary>
    static float Beat(float t) => Wave(t, Kneading);

    /// <summary>Both paws lie on what they hold.</summary>
    static Grasp Both(float x, float y, float turn)
    {
        var tool = Back + new Vector2(x, y);
        return new(tool + new Vector2(-30, -22), tool + new Vector2(30, -22), tool, turn);
    }

    /// <summary>One paw holds it high, beside the face, and the other spreads what comes.</summary>
    static Grasp High(float t, float turn) => new(Back + new Vector2(18 * Beat(t), 0), new(76, -52), new(86, -76), turn);

    static (Vector2 At, float Turn) Rise(float part, float side) => (Back + new Vector2(34 * side, -12 - 34 * part), 0);

    static Vector2 Fall(float aside, float part) => new(44 + aside, -66 + 52 * part * part);
}
