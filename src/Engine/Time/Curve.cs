/*
 * Samples the curve once, in the constructor, and keeps beside each sample the distance travelled
 * so far. At turns a share into a distance and searches those sums for it, so uneven spacing of
 * the points doesn't change the speed.
 */
using System.Numerics;

namespace Mewbay.Engine;

/// <summary>A Catmull-Rom curve through points, measured so that equal parts are equally long.</summary>
public sealed class Curve
{
    const int Samples = 10;
    readonly Vector2[] points;
    readonly float[] lengths;

    public float Length => lengths[^1];

    public Curve(IReadOnlyList<Vector2> through)
    {
        int legs = Math.Max(1, through.Count - 1);
        points = new Vector2[legs * Samples + 1];
        lengths = new float[points.Length];
        // The end points stand in for neighbours beyond them. An empty list throws here; a single
        // point gives a curve of length 0.
        Vector2 At(int i) => through[Math.Clamp(i, 0, through.Count - 1)];
        for (int i = 0; i < points.Length; i++)
        {
            // The very last sample would open a leg too many, so it becomes t = 1 of the last one.
            int leg = Math.Min(i / Samples, legs - 1);
            float t = (float)(i - leg * Samples) / Samples;
            points[i] = Between(At(leg - 1), At(leg), At(leg + 1), At(leg + 2), t);
            if (i > 0)
                lengths[i] = lengths[i - 1] + Vector2.Distance(points[i - 1], points[i]);
        }
    }

    /// <summary>The point after a share of the way, 0 to 1.</summary>
    public Vector2 At(float share)
    {
        float want = Math.Clamp(share, 0, 1) * Length;
        int i = Array.BinarySearch(lengths, want);
        if (i >= 0)
            return points[i];
        // A miss yields the complement of the next larger index. With lengths 0, 4, 10 and 7
        // wanted, that is 2, halfway between samples 1 and 2.
        i = ~i;
        return i >= points.Length ? points[^1] : Vector2.Lerp(points[i - 1], points[i], (want - lengths[i - 1]) / (lengths[i] - lengths[i - 1]));
    }

    static Vector2 Between(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
