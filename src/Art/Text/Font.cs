using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Mewbay.Art;

/// <summary>A font file, brought into line with the others: `scale` evens out the size, `lift` raises the letters by that many ems,
/// `soft` thickens the strokes by that many ems, which rounds their corners, and letters from `end` on are left to other fonts.</summary>
public sealed class Font
{
    readonly Lazy<SKTypeface> face;
    readonly Lazy<(HarfBuzzSharp.Font Font, float Em)> shaper;
    readonly Dictionary<int, bool> known = [];
    readonly float scale,
        lift;
    readonly int end;

    /// <summary>The number under which its glyphs are kept.</summary>
    public readonly int Id;
    public readonly float Soft;

    internal Font(int id, string file, float scale, float lift, float soft, int end)
    {
        (Id, this.scale, this.lift, Soft, this.end) = (id, scale, lift, soft, end);
        face = new(() => SKTypeface.FromFile(file) ?? throw new IOException($"{file} isn't a font that can be read"));
        shaper = new(() =>
        {
            // `Blob.FromFile` finds no folder whose name an old Windows code page lacks.
            var data = SKData.Create(file) ?? throw new IOException($"{file} can't be read");
            using var blob = new Blob(data.Data, (int)data.Size, MemoryMode.ReadOnly, data.Dispose);
            using var face = new HarfBuzzSharp.Face(blob, 0);
            var font = new HarfBuzzSharp.Font(face);
            font.SetScale(face.UnitsPerEm, face.UnitsPerEm);
            font.SetFunctionsOpenType();
            return (font, scale / face.UnitsPerEm);
        });
    }

    internal bool Has(int letter)
    {
        if (!known.TryGetValue(letter, out bool has))
            known[letter] = has = letter < end && shaper.Value.Font.TryGetNominalGlyph(letter, out _);
        return has;
    }

    /// <summary>Adds the glyphs of a text from `x` on, in ems, and gives the place behind the last one.</summary>
    internal float Shape(ReadOnlySpan<char> text, int start, Manner manner, float x, Buffer buffer, List<Glyph> into)
    {
        var (font, em) = shaper.Value;
        em *= manner.Size;
        buffer.ClearContents();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        font.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (int i = 0; i < infos.Length; i++)
        {
            float next = x + places[i].XAdvance * em;
            into.Add(
                new(this, (ushort)infos[i].Codepoint, start + (int)infos[i].Cluster, manner, x, next)
                {
                    Dx = places[i].XOffset * em,
                    Dy = -places[i].YOffset * em - lift * manner.Size,
                }
            );
            x = next;
        }
        return x;
    }

    /// <summary>The outline of a glyph on its base line; none for a blank. May be called on any thread.</summary>
    internal SKPath? Outline(ushort glyph, float size)
    {
        using var font = new SKFont(face.Value, size * scale) { Subpixel = true, Hinting = SKFontHinting.None };
        var path = font.GetGlyphPath(glyph);
        return path is { IsEmpty: false } ? path : null;
    }
}

/// <summary>A glyph of a shaped text, in ems: the pen stands at `X` before it and at `Next` after it, `Dx` and `Dy` move the picture.
/// Without a font it is an icon. `Char` is where its letter begins in the plain text.</summary>
readonly record struct Glyph(Font? Font, ushort Id, int Char, Manner Manner, float X, float Next)
{
    public float Dx { get; init; }
    public float Dy { get; init; }
}
