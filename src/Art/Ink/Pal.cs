using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The house palette. Every sprite mixes its colours from these.</summary>
static class Pal
{
    public static SKColor Hex(string s) => SKColor.Parse(s);

    public static readonly SKColor Plum = Hex("#4A2C40"),
        Night = Hex("#3B3154"),
        Lilac = Hex("#A98BC4"),
        Cream = Hex("#FFF7E8"),
        Linen = Hex("#FBEBD3"),
        Flax = Hex("#EBD2AE"),
        Oat = Hex("#D2AE84"),
        Persimmon = Hex("#F27B4F"),
        Ember = Hex("#C94F37"),
        Honey = Hex("#F8BD4A"),
        Butter = Hex("#FFDF8E"),
        Lagoon = Hex("#3FA9A1"),
        Deep = Hex("#23707A"),
        Mist = Hex("#BFE3DA"),
        Sky = Hex("#8CCBE0"),
        Rose = Hex("#F2929A"),
        Blush = Hex("#FBC4BE"),
        Berry = Hex("#B8476B"),
        Leaf = Hex("#84B95C"),
        Moss = Hex("#4F8553"),
        Walnut = Hex("#8A5A44"),
        Teak = Hex("#B87C52"),
        White = Hex("#FFFFFF");

    public static SKColor Mix(SKColor a, SKColor b, float t) =>
        new(
            (byte)(a.Red + (b.Red - a.Red) * t),
            (byte)(a.Green + (b.Green - a.Green) * t),
            (byte)(a.Blue + (b.Blue - a.Blue) * t),
            (byte)(a.Alpha + (b.Alpha - a.Alpha) * t)
        );

    public static SKColor A(this SKColor c, float a) => c.WithAlpha((byte)Math.Clamp(a * 255, 0, 255));

    public static float Lum(SKColor c) => (.30f * c.Red + .59f * c.Green + .11f * c.Blue) / 255f;

    /// <summary>Warm lighter tone / cool darker tone: light is lantern-yellow, shade is lilac.</summary>
    public static SKColor Light(this SKColor c, float t = .3f) => Mix(c, Hex("#FFF3CF"), t);

    public static SKColor Dark(this SKColor c, float t = .3f) => Mix(c, Hex("#5A2F55"), t);

    /// <summary>Outline rule: the local colour pulled 74 % into plum; never black, never lighter than plum on dark fur.</summary>
    public static SKColor Line(SKColor fill) => Lum(fill) < .32f ? Mix(fill, Hex("#22142A"), .62f) : Mix(fill, Plum, .74f);
}
