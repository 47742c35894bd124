using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Pictures that share a way of drawing. Their names begin with the family's word: "icon/apple" belongs to "icon".
/// `Names` lists every picture (without the word) for sheets and checks; `Draw` fills the box (0, 0, w, h) and may run on any thread.</summary>
public sealed record Family(string Word, IReadOnlyList<string> Names, Action<SKCanvas, string, float, float> Draw)
{
    /// <summary>Scales a drawing made for a fixed box so that it stands in the middle of another box.</summary>
    public static void Fit(SKCanvas c, float w, float h, float ownW, float ownH)
    {
        float k = Math.Min(w / ownW, h / ownH);
        c.Translate((w - ownW * k) / 2, (h - ownH * k) / 2);
        c.Scale(k);
    }
}
