using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Every picture of the game by name.</summary>
public static class Sprites
{
    public static readonly IReadOnlyList<Family> Families = [.. Things.Families, Skins.Family, Backdrop.Family, .. Characters.Families];
    static readonly Dictionary<string, Family> words = Families.ToDictionary(f => f.Word);

    /// <summary>Draws a picture into the box (0, 0, w, h); false when there is none of that name.</summary>
    public static bool Draw(SKCanvas canvas, string name, float w, float h)
    {
        int slash = name.IndexOf('/');
        if (slash < 0 || !words.TryGetValue(name[..slash], out var family))
            return false;
        canvas.Save();
        canvas.ClipRect(new(0, 0, w, h));
        family.Draw(canvas, name[(slash + 1)..], w, h);
        canvas.Restore();
        return true;
    }
}
