using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A thing that somebody wears, and how far it reaches around the point where it is fastened.</summary>
sealed record Prop(float Left, float Top, float Right, float Bottom, Action<Pen, Look> Draw)
{
    public SKRect Reach => new(Left, Top, Right, Bottom);

    /// <summary>Small things have finer lines than bodies.</summary>
    public void Put(Pen p, Look k) => Draw(p with { Width = 3 }, k);
}
