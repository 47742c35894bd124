using System.Numerics;

namespace Mewbay.Engine;

/// Darkens the whole screen but for one opening, and lets the pointer through only there.
public class Spotlight : Node
{
    /// The opening on the screen; empty for none.
    public Area Hole;
    public Rgba Dark = Rgba.Hex("#2A1B3FAD");

    /// The picture of the opening's soft edge and frame; it is dark up to its own edge, `Rim` beyond the opening.
    public string Frame = "";
    public float Rim = 40;

    public Spotlight()
    {
        Grow = new(1);
        Solid = true;
    }

    protected override float Away(Vector2 p) => Hole.Has(p) ? float.PositiveInfinity : 0;

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        float rim = Frame == "" ? 0 : Rim;
        var whole = new Area(0, 0, Box.X, Box.Y);
        var hole = Hole.Empty ? default : Around(rim).Cut(whole);
        ReadOnlySpan<Area> sides =
        [
            new(0, 0, Box.X, hole.Top),
            new(0, hole.Top, hole.Left, hole.Bottom),
            new(hole.Right, hole.Top, Box.X, hole.Bottom),
            new(0, hole.Bottom, Box.X, Box.Y),
        ];
        foreach (var side in sides)
            if (!side.Empty)
                Put("white", side, Dark * tint, at);
        if (!Hole.Empty && Frame != "")
            Put(Frame, Around(rim), tint, at);

        Area Around(float by) => new(Hole.Left - by, Hole.Top - by, Hole.Right + by, Hole.Bottom + by);

        void Put(string picture, Area area, Rgba color, in Matrix3x2 at) =>
            list.Add(
                new(DrawKind.Sprite, picture, new(area.Width, area.Height), Matrix3x2.CreateTranslation(area.Left, area.Top) * at, color, window)
            );
    }
}
