using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Art;

/// <summary>Turns a list of things to draw into pieces of pages on a surface.</summary>
public sealed class Painter : IDisposable
{
    /// <summary>What lies at most this far outside its window, in design pixels, is drawn before it is needed.</summary>
    const float Near = 500;

    /// <summary>Frames after which a window that was resized counts as steady.</summary>
    const int Rest = 12;

    /// <summary>Letters are drawn in steps of a quarter pixel, so their size is right but for a hundredth.</summary>
    const float Even = .012f;

    readonly ISurface surface;
    readonly Typesetter type;
    readonly Atlas atlas;
    readonly SpriteBook sprites;
    readonly LetterBook letters;
    readonly List<FigurePart> parts = [];
    readonly List<SpriteCopy?> copies = [];
    readonly Dictionary<string, (string Clip, float Time)> poses = [];
    readonly Tile white = new("white", Raster.White);

    /// <summary>Pixels to a unit of the design: on the surface, and in the art that is drawn for it.</summary>
    float scale,
        artScale;
    long steadySince;

    public Painter(ISurface surface, Typesetter type, ILog log, int workers = 2)
    {
        (this.surface, this.type) = (surface, type);
        atlas = new(surface, workers, log.Fault);
        sprites = new(atlas, log);
        letters = new(atlas);
    }

    /// <summary>Whether everything in the last picture was there in its proper size.</summary>
    public bool Complete { get; private set; }

    /// <summary>Paints a frame of the design at `corner`, with `scale` pixels to the unit. New art is taken in for about `milliseconds`.</summary>
    public void Paint(DrawList list, float scale, Vector2 corner, double milliseconds = 2)
    {
        atlas.Update(milliseconds);
        Scale(scale);
        Complete = artScale == scale;
        foreach (ref readonly var item in list.Items)
        {
            var at = item.At * Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(corner);
            var window = new Area(
                item.Window.Left * scale + corner.X,
                item.Window.Top * scale + corner.Y,
                item.Window.Right * scale + corner.X,
                item.Window.Bottom * scale + corner.Y
            );
            switch (item.Kind)
            {
                case DrawKind.Sprite:
                    Sprite(item.Name, item.Size, at, item.Tint, window, item.Part, item.Blend, item.Before);
                    break;
                case DrawKind.Text:
                    Text(item, at, window);
                    break;
                case DrawKind.Figure:
                    Figure(item, at, window);
                    break;
            }
        }
    }

    /// <summary>While the player pulls at the window's edge, the art is stretched; it is drawn anew when the window has come to rest.</summary>
    void Scale(float now)
    {
        if (now != scale)
            (scale, steadySince) = (now, atlas.Frame);
        if (artScale == 0 || atlas.Frame - steadySince >= Rest)
            artScale = now;
    }

    /// <summary>A new movement begins when all its pictures are there; until then the character keeps the pose it had.</summary>
    void Figure(in DrawItem item, in Matrix3x2 at, in Area window)
    {
        parts.Clear();
        copies.Clear();
        Figures.Pose(item.Name, item.Clip, item.Time, parts);
        bool ready = true;
        foreach (var part in parts)
        {
            var place = part.At * at;
            bool exact = true;
            var copy = Bounds(place, part.Size).Cut(window).Empty
                ? null
                : sprites.Find(part.Sprite, part.Size, artScale, Length(place) / scale, Urgency.Shown, out exact);
            copies.Add(copy);
            ready &= copy != null || exact;
        }
        Complete &= ready;
        if (ready)
            poses[item.Name] = (item.Clip, item.Time);
        else if (poses.TryGetValue(item.Name, out var last))
        {
            parts.Clear();
            Figures.Pose(item.Name, last.Clip, last.Time, parts);
        }
        else
            return;

        var tint = item.Tint;
        // A character that fades does so as a whole: its bones must not show.
        bool whole = tint.A < 255 && surface.Gather(Bounds(at), tint.A, window);
        if (whole)
            tint = tint with { A = 255 };
        for (int i = 0; i < parts.Count; i++)
            if (!ready)
                Sprite(parts[i].Sprite, parts[i].Size, parts[i].At * at, tint, window, Area.Whole, Blend.Normal);
            else if (copies[i] is { } copy)
                Draw(copy, parts[i].Size, parts[i].At * at, tint, window, Area.Whole, Blend.Normal);
        if (whole)
            surface.Show();
    }

    /// <summary>The room that the parts of a character take.</summary>
    Area Bounds(in Matrix3x2 at)
    {
        var all = new Area(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);
        foreach (var part in parts)
        {
            var one = Bounds(part.At * at, part.Size);
            all = new(Math.Min(all.Left, one.Left), Math.Min(all.Top, one.Top), Math.Max(all.Right, one.Right), Math.Max(all.Bottom, one.Bottom));
        }
        return all;
    }

    void Sprite(string name, Vector2 size, in Matrix3x2 at, Rgba tint, in Area window, in Area part, Blend blend, string before = "")
    {
        if (size.X <= 0 || size.Y <= 0)
            return;
        var bounds = Bounds(at, size);
        bool seen = !bounds.Cut(window).Empty;
        float near = Near * scale;
        if (!seen && bounds.Cut(new(window.Left - near, window.Top - near, window.Right + near, window.Bottom + near)).Empty)
            return;
        if (name == "white")
        {
            bool ready = atlas.Has(white, Urgency.Letter);
            Complete &= ready;
            if (seen && ready)
                surface.Draw(white.Sheet!.Page, new(new(white.X + 2, white.Y + 2, white.X + 3, white.Y + 3), size, at, tint, window, blend));
            return;
        }
        var copy = sprites.Find(name, size, artScale, Length(at) / scale, seen ? Urgency.Shown : Urgency.Near, out bool exact);
        Complete &= exact || !seen;
        if (seen && !exact)
            copy ??= sprites.Last(before, size, artScale);
        if (seen && copy != null)
            Draw(copy, size, at, tint, window, part, blend);
    }

    void Draw(SpriteCopy copy, Vector2 size, in Matrix3x2 at, Rgba tint, in Area window, in Area part, Blend blend)
    {
        // From the picture's pixels to the units of its box.
        var unit = size / copy.Size / copy.Scale;
        var place = Matrix3x2.CreateTranslation(new(-Raster.Border)) * Matrix3x2.CreateScale(unit) * at;
        Draw(copy.Tile, part, size / unit, place, tint, window, blend);
    }

    /// <summary>Draws a part of a tile, whose pixels lie at `at`; without its border it is `inner` large.</summary>
    void Draw(Tile tile, in Area part, Vector2 inner, in Matrix3x2 at, Rgba tint, in Area window, Blend blend = Blend.Normal)
    {
        Vector2 from = new(Edge(part.Left, inner.X, tile.Width), Edge(part.Top, inner.Y, tile.Height)),
            to = new(Edge(part.Right, inner.X, tile.Width), Edge(part.Bottom, inner.Y, tile.Height));
        var piece = new Area(tile.X + from.X, tile.Y + from.Y, tile.X + to.X, tile.Y + to.Y);
        surface.Draw(tile.Sheet!.Page, new(piece, to - from, Matrix3x2.CreateTranslation(from) * Crisp(at), tint, window, blend));

        // The whole picture shows its soft edge, a part of it ends sharply. The edge ends in the middle of the clear pixels:
        // half a pixel further the card would mix in whatever lies beside the tile, which may be the remains of another.
        static float Edge(float share, float length, int pixels) =>
            share <= 0 ? .5f
            : share >= 1 ? pixels - .5f
            : Raster.Border + share * length;
    }

    void Text(in DrawItem item, in Matrix3x2 at, in Area window)
    {
        var style = item.Style!;
        var text = type.Set(item.Name, style, item.Size);
        var room = Vector2.Max(text.Size, item.Size) + new Vector2(2 * style.Size);
        if (Bounds(Matrix3x2.CreateTranslation((item.Size - room) / 2) * at, room).Cut(window).Empty)
            return;
        float zoom = Length(at),
            // Letters grow in whole steps only, so that a text that swells isn't drawn anew all the time.
            grain = artScale * MathF.Max(1, MathF.Ceiling(zoom / scale / 1.5f));
        int shown = item.Letters < 0 ? int.MaxValue : item.Letters;
        if (style.Edge.A > 0 && style.EdgeWidth > 0)
        {
            var edge = style.Edge * item.Tint;
            if (style.Drop > 0)
                Letters(text, at, grain, style.EdgeWidth, style.Drop, edge, null, shown, window);
            Letters(text, at, grain, style.EdgeWidth, 0, edge, null, shown, window);
        }
        Letters(text, at, grain, 0, 0, style.Color * item.Tint, item.Tint, shown, window);
    }

    /// <summary>One layer of a text: its shadow, its edge, or its letters, which alone have `own` colours and icons among them.</summary>
    void Letters(SetText text, in Matrix3x2 at, float grain, float edge, float drop, Rgba tint, Rgba? own, int shown, in Area window)
    {
        foreach (ref readonly var letter in text.Letters.AsSpan())
        {
            if (letter.Font is not { } font)
            {
                if (own is { } clear && letter.Number < shown && letter.Icon != "")
                    Sprite(letter.Icon, new(letter.Size), Matrix3x2.CreateTranslation(letter.At) * at, clear, window, Area.Whole, Blend.Normal);
                continue;
            }
            var pen = Vector2.Transform(letter.At + new Vector2(0, drop), at);
            float fat = (font.Soft + (letter.Bold ? .06f : 0)) * letter.Size + 2 * edge;
            var copy = letters.Find(font, letter.Glyph, letter.Size * grain, fat * grain, pen.X, out bool exact);
            Complete &= exact;
            if (copy == null || letter.Number >= shown)
                continue;
            var color = own is { } through && letter.Color is { } colored ? colored * through : tint;
            var place =
                Matrix3x2.CreateTranslation(copy.Corner) * Matrix3x2.CreateScale(letter.Size / copy.Size) * (at with { M31 = pen.X, M32 = pen.Y });
            Draw(copy.Tile, Area.Whole, default, place, color, window);
        }
    }

    /// <summary>A picture that is shown upright and in its own size begins at a whole pixel: its lines stay sharp.</summary>
    static Matrix3x2 Crisp(in Matrix3x2 at) =>
        at.M12 == 0 && at.M21 == 0 && MathF.Abs(at.M11 - 1) < Even && MathF.Abs(at.M22 - 1) < Even
            ? Matrix3x2.CreateTranslation(MathF.Round(at.M31), MathF.Round(at.M32))
            : at;

    static float Length(in Matrix3x2 at) => MathF.Sqrt(MathF.Max(at.M11 * at.M11 + at.M12 * at.M12, at.M21 * at.M21 + at.M22 * at.M22));

    static Area Bounds(in Matrix3x2 at, Vector2 size)
    {
        float x = at.M31 + MathF.Min(0, at.M11 * size.X) + MathF.Min(0, at.M21 * size.Y),
            y = at.M32 + MathF.Min(0, at.M12 * size.X) + MathF.Min(0, at.M22 * size.Y);
        return new(x, y, x + MathF.Abs(at.M11 * size.X) + MathF.Abs(at.M21 * size.Y), y + MathF.Abs(at.M12 * size.X) + MathF.Abs(at.M22 * size.Y));
    }

    public void Dispose() => atlas.Dispose();
}
