using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Mewbay.Art;

/// A font, able to shape text: where each glyph stands, with the marks of Thai or Vietnamese in their places.
public sealed class FontFile
{
    readonly Font shaper;
    readonly SKFont probe;
    readonly int unitsPerEm;

    public readonly SKTypeface Typeface;

    public FontFile(string path)
    {
        Typeface = SKTypeface.FromFile(path) ?? throw new IOException($"{path} isn't a font");
        var face = new HarfBuzzSharp.Face(Blob.FromFile(path), 0);
        unitsPerEm = face.UnitsPerEm;
        shaper = new Font(face);
        shaper.SetScale(unitsPerEm, unitsPerEm);
        shaper.SetFunctionsOpenType();
        probe = new SKFont(Typeface, 16);
    }

    public bool Has(int letter) => probe.ContainsGlyph(letter);

    /// Tells each glyph with its place, and the letter that it begins with; gives the width of all.
    public float Shape(string text, float size, Action<ushort, float, float, int> place)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer);
        var glyphs = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        float k = size / unitsPerEm,
            x = 0;
        for (int i = 0; i < glyphs.Length; i++)
        {
            place((ushort)glyphs[i].Codepoint, x + places[i].XOffset * k, -places[i].YOffset * k, (int)glyphs[i].Cluster);
            x += places[i].XAdvance * k;
        }
        return x;
    }
}
