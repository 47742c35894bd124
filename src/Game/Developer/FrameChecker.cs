/*
 * Shows a smoothed frame time, the rate that follows from it and the lowest recent rate. Paint
 * measures the gap since its own last call, so the numbers follow what is really drawn, and it
 * sets Text before Label draws it.
 */
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>How long a picture takes, and the slowest of the last quarter of a minute.</summary>
public sealed class FrameChecker : Label
{
    static readonly long worstReset = 15 * Stopwatch.Frequency;
    double deltaTime,
        worstFps;
    long last = Stopwatch.GetTimestamp(),
        reset = Stopwatch.GetTimestamp();

    public FrameChecker()
        : base(
            new TextStyle(Face.Body, 32, Rgba.Hex("#00FFFF"))
            {
                Edge = Rgba.Hex("#000000"),
                EdgeWidth = 3,
                Align = default,
            }
        ) => (Size, Anchor, Pivot, Order) = (new(1000, 110), default, default, 300);

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        long now = Stopwatch.GetTimestamp();
        // Each frame moves the average a tenth of the way to the newest gap: after a steady 16 ms,
        // one frame of 116 ms shows as 26 ms.
        deltaTime += (Stopwatch.GetElapsedTime(last, now).TotalSeconds - deltaTime) * .1;
        last = now;
        if (now - reset > worstReset)
            (worstFps, reset) = (100, now);
        // The lower bound keeps a zero average from dividing by zero.
        double fps = 1 / Math.Max(deltaTime, 1e-6);
        worstFps = Math.Min(worstFps, fps);
        Text = string.Create(
            CultureInfo.InvariantCulture,
            $"{deltaTime * 1000:0.0}ms ({fps:0.0}) // worst : {worstFps:0.0}\nWidth : {World.Design.X} / Height : {World.Design.Y}"
        );
        base.Paint(list, at, tint, window);
    }
}
