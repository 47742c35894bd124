using SkiaSharp;

namespace Mewbay.Art;

/// A thing that somebody wears, and how far it reaches around the point where it is fastened.
sealed record Prop(float Left, float Top, float Right, float Bottom, Action<Pen, Look> Draw)
{
    public SKRect Reach => new(Left, Top, Right, Bottom);

    /// Small things have finer lines than bodies.
    public void Put(Pen p, Look k) => Draw(p with { Width = 3 }, k);
}
