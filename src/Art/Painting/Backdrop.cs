using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Art;

/// <summary>What lies around the design where the window has another shape: dusk with a quiet print.</summary>
public static class Backdrop
{
    const string Word = "backdrop",
        Print = "paws";
    const float Size = 320;

    /// <summary>The ground of the print; a window is cleared with it.</summary>
    public static readonly Rgba Ground = Rgba.Hex("#352848");

    internal static readonly Family Family = new(Word, [Print], (canvas, _, w, h) =>
    {
        canvas.Scale(w / Size, h / Size);
        canvas.Clear(new(Ground.R, Ground.G, Ground.B));
        var pen = new Pen(canvas);
        var ink = Pal.Hex("#42335A");
        pen.Put(80, 84, 1.5f, -18, p => p.Paw(0, 0, 1, ink));
        pen.Put(240, 244, 1.5f, 22, p => p.Paw(0, 0, 1, ink));
        pen.Flat(Shape.SoftStar(240, 84, 15), ink);
        pen.Flat(Shape.SoftStar(80, 244, 15), ink);
    });

    /// <summary>Covers what a window shows from `low` to `high` beside the design.</summary>
    public static void Surround(DrawList list, Vector2 low, Vector2 high)
    {
        var design = World.Design;
        Cover(new(low.X, low.Y, 0, high.Y));
        Cover(new(design.X, low.Y, high.X, high.Y));
        Cover(new(0, low.Y, design.X, 0));
        Cover(new(0, design.Y, design.X, high.Y));

        void Cover(Area area)
        {
            if (area.Empty)
                return;
            for (float y = MathF.Floor(area.Top / Size) * Size; y < area.Bottom; y += Size)
            for (float x = MathF.Floor(area.Left / Size) * Size; x < area.Right; x += Size)
                list.Add(new(DrawKind.Sprite, $"{Word}/{Print}", new(Size), Matrix3x2.CreateTranslation(x, y), Rgba.White, area));
        }
    }
}
