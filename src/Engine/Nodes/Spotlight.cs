using System.Numerics;

namespace Mewbay.Engine;

/// <summary>Darkens the whole screen but for one opening, and lets the pointer through only there.</summary>
public class Spotlight : Node
{
    /// <summary>The opening on the screen; empty for none.</summary>
    public Area Hole;
    public Rgba Dark = Rgba.Hex("#2A1B3FAD");

    /// <summary>How dark it is, from 0 to 1. What lies on it stays bright.</summary>
    public float Dusk = 1;

    /// <summary>The picture of the opening's soft edge and frame; it is dark up to its own edge, `Rim` beyond the opening.</summary>
    public string Frame = "";
    public float Rim = 40;

    /// <summary>How much of the picture's own edge is cut off, where it is soft.</summary>
    const float Soft = 4;

    public Spotlight()
    {
        Grow = new(1);
        Solid = Spreads = true;
    }

    protected override float Away(Vector2 p) => Hole.Has(p) ? float.PositiveInfinity : 0;

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        tint = tint.Fade(Dusk);
        var whole = window;
        var frame = Hole.Empty ? default : Around(Frame == "" ? 0 : Rim - Soft).Cut(whole);
        ReadOnlySpan<Area> sides =
        [
            whole with { Bottom = frame.Top },
            new(whole.Left, frame.Top, frame.Left, frame.Bottom),
            new(frame.Right, frame.Top, whole.Right, frame.Bottom),
            whole with { Top = frame.Bottom },
        ];
        foreach (var side in sides)
            if (!side.Empty)
                Put("white", whole, Dark * tint, at, side);
        if (!Hole.Empty && Frame != "")
            Put(Frame, Around(Rim), tint, at, frame);

        Area Around(float by) => new(Hole.Left - by, Hole.Top - by, Hole.Right + by, Hole.Bottom + by);

        // All are cut at the same whole pixels: nothing shines through between them.
        void Put(string picture, Area area, Rgba color, in Matrix3x2 at, Area part) =>
            list.Add(
                new(
                    DrawKind.Sprite,
                    picture,
                    new(area.Width, area.Height),
                    Matrix3x2.CreateTranslation(area.Left, area.Top) * at,
                    color,
                    part.Cut(window)
                )
            );
    }
}
