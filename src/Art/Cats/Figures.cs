using System.Collections.Concurrent;
using System.Numerics;

namespace Mewbay.Art;

/// <summary>A picture of the family "part" whose box `Size` is placed by `At`, as seen from the point between the feet, y down.</summary>
public readonly record struct FigurePart(string Sprite, Vector2 Size, Matrix3x2 At);

/// <summary>Every character of the game, posed from its parts. "Walk", "Carry" and "Cut" look to the right; the caller mirrors. "Lie" and
/// "LieMassaged" start from the middle of the table top, "Swim" from the water's surface, "Rest" from the middle of the cushion. A masseur stands 38
/// to the right of the table's middle and 24 above its top: draw "Work", the table, the guest, then "WorkPaws" on the guest's back.</summary>
public static class Figures
{
    static readonly Dictionary<string, Lazy<Doll>> dolls = Cast.Everybody.ToDictionary(
        m => m.Name,
        m => new Lazy<Doll>(() => new Doll(m.Look, m.Name, m.Body))
    );

    public static readonly IReadOnlyList<string> Looks = [.. dolls.Keys];
    public static readonly IReadOnlyList<string> Clips = [.. Art.Clips.All.Keys];

    /// <summary>"guest/07+wig/bob" has a wig on, "massage/03+skill/07" gives that massage.</summary>
    static readonly ConcurrentDictionary<string, Doll?> inWigs = [];

    internal static Doll? Doll(string look) =>
        dolls.TryGetValue(look, out var doll) ? doll.Value
        : look.Contains('+') ? inWigs.GetOrAdd(look, PutOn)
        : null;

    static Doll? PutOn(string look) => look.Split('+') is [var who, var thing] && Doll(who) is { } plain ? new Doll(plain, thing) : null;

    /// <summary>Adds the parts from back to front. An unknown look or clip adds nothing.</summary>
    public static void Pose(string look, string clip, float seconds, List<FigurePart> into)
    {
        if (Doll(look) is { } doll && Art.Clips.All.TryGetValue(clip, out var play))
            play(new(doll, into), seconds);
    }

    public static string Name(string look) => dolls.TryGetValue(look, out var doll) ? doll.Value.Look.Name : "";
}
