using System.Globalization;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A canvas with a line width in hand, so that a thing is drawn in few words.
/// Outlines are written as text: an SVG path ("M0,0 L9,4 Z") or the points of a soft closed curve ("0,0 9,4 3,8").</summary>
readonly record struct Pen(SKCanvas Canvas, float Width = 3.5f, float Shade = .46f, float Rim = .3f)
{
    /// <summary>Whether x runs to the left. Outlines are mirrored, not the canvas, so that light still comes from the upper left.</summary>
    public bool Mirrored { get; init; }

    SKPath Turned(SKPath outline) => Mirrored ? outline.At(0, 0, sx: -1) : outline;

    public void Form(SKPath outline, SKColor fill, float depth = 6, Action<Pen>? decor = null, float? width = null)
    {
        var pen = this;
        Ink.Form(Canvas, Turned(outline), fill, width ?? Width, depth, decor == null ? null : _ => decor(pen), null, Shade, Rim);
    }

    public void Form(string outline, SKColor fill, float depth = 6, Action<Pen>? decor = null, float? width = null) =>
        Form(outline.Path(), fill, depth, decor, width);

    public void Oval(float x, float y, float rx, float ry, SKColor fill, float depth = 6, Action<Pen>? decor = null, float? width = null) =>
        Form(Shape.Oval(x, y, rx, ry), fill, depth, decor, width);

    public void Box(float x, float y, float w, float h, float round, SKColor fill, float depth = 6, Action<Pen>? decor = null, float? width = null) =>
        Form(Shape.Round(x, y, w, h, round), fill, depth, decor, width);

    public void Flat(SKPath outline, SKColor fill) => Ink.Flat(Canvas, Turned(outline), fill);

    public void Flat(string outline, SKColor fill) => Flat(outline.Path(), fill);

    public void Area(float x, float y, float w, float h, SKColor fill) => Flat(Shape.Round(x, y, w, h, 0), fill);

    public void Dot(float x, float y, float r, SKColor fill) => Ink.Dot(Canvas, Mirrored ? -x : x, y, r, fill);

    /// <summary>The same oval at every point.</summary>
    public void Spots(string points, float rx, float ry, SKColor fill)
    {
        var at = points.Numbers();
        for (int i = 0; i < at.Length; i += 2)
            Flat(Shape.Oval(at[i], at[i + 1], rx, ry), fill);
    }

    /// <summary>A soft line through the points.</summary>
    public void Line(SKColor color, float width, params float[] points) => Edge(Shape.Curve(points), color, width);

    /// <summary>The edge of an outline.</summary>
    public void Edge(SKPath outline, SKColor color, float width)
    {
        using var stroke = Ink.Stroke(color, width * Ink.Fine);
        Canvas.DrawPath(Turned(outline), stroke);
    }

    public void Edge(string outline, SKColor color, float width) => Edge(outline.Path(), color, width);

    public void Ring(float x, float y, float r, SKColor color, float width) => Edge(Shape.Oval(x, y, r, r), color, width);

    /// <summary>A line thick enough to carry an outline of its own.</summary>
    public void Cord(SKColor color, float width, params float[] points) => Cord(Shape.Curve(points), color, width);

    public void Cord(string path, SKColor color, float width, SKColor? line = null) => Cord(path.Path(), color, width, line);

    void Cord(SKPath path, SKColor color, float width, SKColor? line = null)
    {
        Edge(path, line ?? Pal.Line(color), width + Width * 2);
        Edge(path, color, width);
    }

    /// <summary>The white shine that makes a thing wet or polished.</summary>
    public void Shine(float x, float y, float size = 1) => Flat(Shape.Oval(0, 0, 9 * size, 5 * size).At(x, y, 1, -38), Pal.White.A(.8f));

    public void Paw(float x, float y, float size, SKColor color)
    {
        Flat("0,-3 10,6 8,14 0,12 -8,14 -10,6".Path().At(x, y, size), color);
        foreach (var (a, b, r) in new[] { (-12f, -3f, 4.4f), (-4.6f, -10f, 4.8f), (4.6f, -10f, 4.8f), (12f, -3f, 4.4f) })
            Flat(Shape.Oval(x + a * size, y + b * size, r * size * .9f, r * size * 1.15f), color);
    }

    /// <summary>Draws something elsewhere: turned, then scaled, then moved.</summary>
    public void Put(float x, float y, float size, float turn, Action<Pen> draw)
    {
        Canvas.Save();
        Canvas.Translate(Mirrored ? -x : x, y);
        Canvas.Scale(size);
        Canvas.RotateDegrees(Mirrored ? -turn : turn);
        draw(this);
        Canvas.Restore();
    }

    public void Put(float x, float y, float size, Action<Pen> draw) => Put(x, y, size, 0, draw);

    /// <summary>The same on both sides of the middle.</summary>
    public void Both(Action<Pen> draw)
    {
        draw(this with { Mirrored = !Mirrored });
        draw(this);
    }
}

static class Outlines
{
    public static float[] Numbers(this string points) => [.. points.Split(' ', ',').Select(n => float.Parse(n, CultureInfo.InvariantCulture))];

    public static SKPath Path(this string outline) => outline[0] is 'M' ? Shape.Svg(outline) : Shape.Blob(outline.Numbers());

    /// <summary>The points as an open curve.</summary>
    public static SKPath Curve(this string points) => Shape.Curve(points.Numbers());

    /// <summary>The outline with its corners rounded.</summary>
    public static SKPath Soft(this string outline, float radius) => outline.Path().Soft(radius);
}
