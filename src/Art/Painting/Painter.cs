using System.Diagnostics;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Art;

/// Draws parts of pages. `source` is in pixels of the page, `size` in design pixels.
public interface IQuads
{
    void Quad(int page, Area source, Vector2 size, in Matrix3x2 at, Rgba tint, Area window, Blend blend);
}

/// Turns a drawing list into parts of pages: sprites, figures from their parts, and texts in passes of shadow, edge and letters.
public sealed class Painter(Typesetter type, Atlas atlas, IQuads quads)
{
    /// A page of text may need hundreds of new glyphs; beyond this share of a frame the workers draw them.
    const double GlyphMilliseconds = 5;

    record struct SpriteKey(string Name, int Width, int Height, float Scale);

    record struct GlyphKey(FontFile Font, ushort Glyph, int Size, int Edge);

    readonly Dictionary<(string, int, int), float> largest = [];
    readonly List<FigurePart> parts = [];
    readonly Stopwatch glyphClock = new();
    float scale;

    /// `scale` is the size of a design pixel on the screen.
    public void Paint(DrawList list, float scale)
    {
        this.scale = scale;
        glyphClock.Reset();
        foreach (var item in list.Items)
            switch (item.Kind)
            {
                case DrawKind.Sprite:
                    Sprite(item.Name, item.Size, item.At, item.Tint, item.Window, item.Part, item.Blend);
                    break;
                case DrawKind.Text:
                    Text(item);
                    break;
                case DrawKind.Figure:
                    parts.Clear();
                    Figures.Pose(item.Name, item.Clip, item.Time, parts);
                    foreach (var part in parts)
                        Sprite(part.Sprite, part.Size, part.At * item.At, item.Tint, item.Window, Area.Whole, Blend.Normal);
                    break;
            }
    }

    void Sprite(string name, Vector2 size, in Matrix3x2 at, Rgba tint, Area window, Area part, Blend blend)
    {
        if (name == "white")
        {
            var white = atlas.Find(name, () => Bitmap.Draw(4, 4, c => c.Clear(SkiaSharp.SKColors.White)), atOnce: true)!;
            quads.Quad(white.Page, new(white.X + 1, white.Y + 1, white.X + 3, white.Y + 3), size, at, tint, window, blend);
            return;
        }
        if (size.X < 1 || size.Y < 1 || Find(name, size, at) is not { } tile)
            return;
        float w = tile.Bitmap.Width,
            h = tile.Bitmap.Height;
        var source = new Area(tile.X + part.Left * w, tile.Y + part.Top * h, tile.X + part.Right * w, tile.Y + part.Bottom * h);
        var shown = part == Area.Whole ? at : Matrix3x2.CreateTranslation(part.Left * size.X, part.Top * size.Y) * at;
        quads.Quad(tile.Page, source, size * new Vector2(part.Width, part.Height), shown, tint, window, blend);
    }

    /// The picture at the size shown. What grows for a moment is stretched; only what stays larger is drawn anew.
    Tile? Find(string name, Vector2 size, in Matrix3x2 at)
    {
        var kind = (name, (int)(size.X + .5f), (int)(size.Y + .5f));
        float grown = new Vector2(at.M11, at.M12).Length(),
            wanted = scale * (grown > 1.35f ? MathF.Ceiling(grown * 2) / 2 : 1);
        if (largest.TryGetValue(kind, out float best) && best >= wanted * .99f)
            wanted = best;
        var tile = Order(name, size, kind.Item2, kind.Item3, wanted);
        if (tile == null && best > 0 && best < wanted)
            return Order(name, size, kind.Item2, kind.Item3, best);
        if (tile != null)
            largest[kind] = wanted;
        return tile;
    }

    Tile? Order(string name, Vector2 size, int width, int height, float k) => atlas.Find(new SpriteKey(name, width, height, k), () =>
        {
            bool exists = true;
            var bitmap = Bitmap.Draw(Math.Max(1, (int)MathF.Ceiling(size.X * k)), Math.Max(1, (int)MathF.Ceiling(size.Y * k)), canvas =>
            {
                canvas.Scale(k);
                exists = Sprites.Draw(canvas, name, size.X, size.Y);
            });
            if (!exists)
                Console.Error.WriteLine($"there is no picture {name}");
            return exists ? bitmap : null;
        });

    void Text(in DrawItem item)
    {
        var style = item.Style!;
        var set = type.Fit(item.Name, style, item.Size);
        float grown = new Vector2(item.At.M11, item.At.M12).Length(),
            k = scale * (grown > 1.35f ? 2 : 1);
        int size = Math.Max(4, (int)MathF.Round(set.FontSize * k));
        float back = set.FontSize / size;
        int edge = style.Edge.A == 0 ? 0 : (int)MathF.Round(style.EdgeWidth * set.FontSize / style.Size / back * 2);
        if (edge > 0 && style.Drop > 0)
            Glyphs(item, set, size, back, edge, style.Edge, style.Drop, false);
        if (edge > 0)
            Glyphs(item, set, size, back, edge, style.Edge, 0, false);
        Glyphs(item, set, size, back, 0, style.Color, 0, true);
    }

    /// `back` leads from glyph pixels to design pixels; `edge` is told in half pixels.
    void Glyphs(in DrawItem item, SetText set, int size, float back, int edge, Rgba color, float down, bool letters)
    {
        foreach (var placed in set.Glyphs)
        {
            if (item.Letters >= 0 && placed.Letter >= item.Letters)
                continue;
            if (placed.Font is not { } font)
            {
                if (letters)
                    Sprite(
                        placed.Icon,
                        new(set.FontSize * 1.3f),
                        Matrix3x2.CreateTranslation(placed.At) * item.At,
                        item.Tint,
                        item.Window,
                        Area.Whole,
                        Blend.Normal
                    );
                continue;
            }
            var glyph = placed.Glyph;
            bool atOnce = glyphClock.Elapsed.TotalMilliseconds < GlyphMilliseconds;
            glyphClock.Start();
            var tile = atlas.Find(new GlyphKey(font, glyph, size, edge), () => Bitmap.Glyph(font, glyph, size, edge / 2f), atOnce);
            glyphClock.Stop();
            if (tile == null)
                continue;
            var bitmap = tile.Bitmap;
            var at = Matrix3x2.CreateTranslation(placed.At + new Vector2(bitmap.Left * back, bitmap.Top * back + down)) * item.At;
            var tint = (letters ? placed.Color ?? color : color) * item.Tint;
            quads.Quad(
                tile.Page,
                new(tile.X, tile.Y, tile.X + bitmap.Width, tile.Y + bitmap.Height),
                new Vector2(bitmap.Width, bitmap.Height) * back,
                at,
                tint,
                item.Window,
                Blend.Normal
            );
        }
    }
}
