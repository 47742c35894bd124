namespace Mewbay.Sounds.Synth;

/// <summary>A value that changes with time, given by a few points and straight lines between them: a pitch, an opening mouth, a loudness.</summary>
public sealed class Curve(params (double Time, double Value)[] points)
{
    public static implicit operator Curve(double value) => new((0, value));

    public double this[double time]
    {
        get
        {
            int next = Array.FindIndex(points, p => p.Time > time);
            if (next == 0)
                return points[0].Value;
            if (next < 0)
                return points[^1].Value;
            var (a, b) = (points[next - 1], points[next]);
            return a.Value + (b.Value - a.Value) * (time - a.Time) / (b.Time - a.Time);
        }
    }
}
