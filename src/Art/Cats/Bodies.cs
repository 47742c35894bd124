using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Art;

/// <summary>The outlines of characters, from the parts that are drawn at that moment.</summary>
public sealed class Bodies : IBodies
{
    readonly List<FigurePart> parts = [];

    public float Away(string look, string clip, float seconds, Vector2 point)
    {
        parts.Clear();
        Figures.Pose(look, clip, seconds, parts);
        float nearest = float.PositiveInfinity;
        foreach (var part in parts)
            if (!Stage.OnGround(part) && Matrix3x2.Invert(part.At, out var back))
            {
                var own = Vector2.Transform(point, back);
                nearest = MathF.Min(nearest, Vector2.Distance(own, Vector2.Clamp(own, default, part.Size)));
            }
        return nearest;
    }

    public float Height(string look)
    {
        parts.Clear();
        Figures.Pose(look, "Idle", 0, parts);
        return parts.Select(part => -Math.Min(part.At.M32, Vector2.Transform(new(part.Size.X, 0), part.At).Y)).DefaultIfEmpty(1).Max();
    }
}
