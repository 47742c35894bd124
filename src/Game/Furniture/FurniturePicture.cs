using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// A piece of furniture in a little window: it stands in it as large as it fits; walls and floors fill it.
public static class FurniturePicture
{
    static readonly HashSet<string> surfaces = ["wallpaper", "floor", "restwallpaper", "restfloor", "hairwallpaper", "hairfloor"];

    public static Sprite Make(Data_Object piece, Vector2 window)
    {
        string family = piece.Picture.Split('/')[0];
        var box = Boxes.Of(family);
        bool fills = surfaces.Contains(family);
        var ratio = window / new Vector2(box.Width, box.Height);
        float k = fills ? Math.Max(ratio.X, ratio.Y) : Math.Min(ratio.X, ratio.Y) * .92f;
        return new Sprite(piece.Picture, MathF.Round(box.Width * k), MathF.Round(box.Height * k));
    }
}
