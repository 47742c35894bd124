using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The renderer: one recipe (outline, fill, decor, lilac shade, lantern rim) for every form in the game.</summary>
static class Ink
{
    /// <summary>Line factor: 1 for sprites, .6 for portraits drawn at three times the size.</summary>
    public static float K
    {
        get => k == 0 ? 1 : k;
        set => k = value;
    }

    [ThreadStatic]
    static float k; // sprites are baked on all cores

    /// <summary>Inner lines grow finer with the outline, but less.</summary>
    public static float Fine => .4f + .6f * K;

    public static SKPaint Fill(SKColor c) => new() { Color = c, IsAntialias = true };

    public static SKPaint Stroke(SKColor c, float w) =>
        new()
        {
            Color = c,
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = w,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };

    public static SKPaint Blur(SKColor c, float sigma) =>
        new()
        {
            Color = c,
            IsAntialias = true,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma),
        };

    public static SKPaint Grad(float x0, float y0, float x1, float y1, params SKColor[] cs) =>
        new() { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(x0, y0), new(x1, y1), cs, null, SKShaderTileMode.Clamp) };

    public static SKPaint Glow(float x, float y, float r, params SKColor[] cs) =>
        new() { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x, y), r, cs, null, SKShaderTileMode.Clamp) };

    /// <summary>`w` is the outline that shows, `d` the depth: how far the shade creeps in from the lower right.</summary>
    public static void Form(
        SKCanvas c,
        SKPath p,
        SKColor fill,
        float w = 3.4f,
        float d = 6f,
        Action<SKCanvas>? decor = null,
        SKColor? line = null,
        float shade = .46f,
        float rim = .3f
    )
    {
        if (w > 0)
        {
            using var s = Stroke(line ?? Pal.Line(fill), w * 2 * K);
            c.DrawPath(p, s);
        }
        c.Save();
        c.ClipPath(p, SKClipOperation.Intersect, true);
        var b = p.Bounds;
        b.Inflate(4, 4);
        using (var f = Fill(fill))
            c.DrawRect(b, f);
        decor?.Invoke(c);
        if (d > 0)
            Shade(c, p, d, shade, rim);
        c.Restore();
    }

    /// <summary>Lilac crescent bottom-right (crisp, like a second brush stroke), thin lantern rim top-left. Call inside a clip of p.</summary>
    public static void Shade(SKCanvas c, SKPath p, float d, float shade = .5f, float rim = .42f)
    {
        var b = p.Bounds;
        b.Inflate(d * 4 + 8, d * 4 + 8);
        SKPath Inv(float dx, float dy)
        {
            var q = new SKPathBuilder();
            q.AddRect(b);
            var o = new SKPath(p);
            o.Offset(dx, dy);
            q.AddPath(o, SKPathAddMode.Append);
            var r = q.Detach();
            r.FillType = SKPathFillType.EvenOdd;
            return r;
        }
        if (shade > 0)
        {
            using (var g = Grad(b.Left, b.Top, b.Left + b.Width * .35f, b.Bottom, Pal.Hex("#FFF4D6").A(.0f), Pal.Hex("#8E6CB4").A(shade * .22f)))
            {
                g.BlendMode = SKBlendMode.Multiply;
                c.DrawRect(b, g);
            }
            using var s = Blur(Pal.Hex("#A183C6").A(shade), MathF.Max(.4f, d * .10f));
            s.BlendMode = SKBlendMode.Multiply;
            c.DrawPath(Inv(-d * .62f, -d * .85f), s);
        }
        if (rim > 0)
        {
            using var s = Blur(Pal.Hex("#FFF1C9").A(rim), MathF.Max(.3f, d * .07f));
            s.BlendMode = SKBlendMode.Screen;
            c.DrawPath(Inv(d * .26f, d * .34f), s);
        }
    }

    public static void Shadow(SKCanvas c, float x, float y, float rx, float ry, float a = .30f)
    {
        using var s = Blur(Pal.Hex("#5B3A6B").A(a), ry * .28f);
        c.DrawOval(x, y, rx, ry, s);
    }

    public static void Dot(SKCanvas c, float x, float y, float r, SKColor col)
    {
        using var f = Fill(col);
        c.DrawCircle(x, y, r, f);
    }

    public static void Flat(SKCanvas c, SKPath p, SKColor col)
    {
        using var f = Fill(col);
        c.DrawPath(p, f);
    }
}
