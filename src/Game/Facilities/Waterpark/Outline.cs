using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Mewbay.Game;

/// <summary>A line as the art draws it ("M0,0 C0,9 9,18 18,18 L…"), for whoever moves along it or within it.</summary>
public sealed partial class Outline
{
    const int Steps = 12;

    public readonly string Path;
    public readonly Vector2[] Points;

    public Outline(string path)
    {
        Path = path;
        var points = new List<Vector2>();
        foreach (Match piece in Pieces().Matches(path))
        {
            float[] n = [.. Number().Matches(piece.Value).Select(number => float.Parse(number.Value, CultureInfo.InvariantCulture))];
            if (piece.Value[0] != 'C')
                points.Add(new(n[0], n[1]));
            // One letter may begin several curves.
            else
                for (int i = 0; i < n.Length; i += 6)
                    Bend(points, new(n[i], n[i + 1]), new(n[i + 2], n[i + 3]), new(n[i + 4], n[i + 5]));
        }
        Points = [.. points];
    }

    static void Bend(List<Vector2> points, Vector2 b, Vector2 c, Vector2 d)
    {
        var a = points[^1];
        for (int i = 1; i <= Steps; i++)
        {
            float t = i / (float)Steps,
                u = 1 - t;
            points.Add(u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d);
        }
    }

    /// <summary>Where a line at this height enters the closed outline and leaves it; nothing where it passes by. Of several parts, the
    /// widest.</summary>
    public (float Left, float Right)? Across(float y)
    {
        var crossings = new List<float>();
        for (int i = 0; i < Points.Length; i++)
        {
            var (a, b) = (Points[i], Points[(i + 1) % Points.Length]);
            if (a.Y > y != b.Y > y)
                crossings.Add(a.X + (b.X - a.X) * (y - a.Y) / (b.Y - a.Y));
        }
        crossings.Sort();
        return crossings.Count == 0 ? null : crossings.Chunk(2).Select(pair => (pair[0], pair[1])).MaxBy(pair => pair.Item2 - pair.Item1);
    }

    [GeneratedRegex("[MCL][^MCLZ]*")]
    private static partial Regex Pieces();

    [GeneratedRegex(@"-?\d+(\.\d+)?")]
    private static partial Regex Number();
}
