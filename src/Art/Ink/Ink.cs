using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The house palette. Every sprite mixes its colours from these.</summary>
static class Pal
{
    public static SKColor Hex(string s) => SKColor.Parse(s);

    public static readonly SKColor Plum = Hex("#4A2C40"),
        Night = Hex("#3B3154"),
        Lilac = Hex("#A98BC4"),
        Cream = Hex("#FFF7E8"),
        Linen = Hex("#FBEBD3"),
        Flax = Hex("#EBD2AE"),
        Oat = Hex("#D2AE84"),
        Persimmon = Hex("#F27B4F"),
        Ember = Hex("#C94F37"),
        Honey = Hex("#F8BD4A"),
        Butter = Hex("#FFDF8E"),
        Lagoon = Hex("#3FA9A1"),
        Deep = Hex("#23707A"),
        Mist = Hex("#BFE3DA"),
        Sky = Hex("#8CCBE0"),
        Rose = Hex("#F2929A"),
        Blush = Hex("#FBC4BE"),
        Berry = Hex("#B8476B"),
        Leaf = Hex("#84B95C"),
        Moss = Hex("#4F8553"),
        Walnut = Hex("#8A5A44"),
        Teak = Hex("#B87C52"),
        White = Hex("#FFFFFF");

    public static SKColor Mix(SKColor a, SKColor b, float t) =>
        new(
            (byte)(a.Red + (b.Red - a.Red) * t),
            (byte)(a.Green + (b.Green - a.Green) * t),
            (byte)(a.Blue + (b.Blue - a.Blue) * t),
            (byte)(a.Alpha + (b.Alpha - a.Alpha) * t)
        );

    public static SKColor A(this SKColor c, float a) => c.WithAlpha((byte)Math.Clamp(a * 255, 0, 255));

    public static float Lum(SKColor c) => (.30f * c.Red + .59f * c.Green + .11f * c.Blue) / 255f;

    /// <summary>Warm lighter tone / cool darker tone: light is lantern-yellow, shade is lilac.</summary>
    public static SKColor Light(this SKColor c, float t = .3f) => Mix(c, Hex("#FFF3CF"), t);

    public static SKColor Dark(this SKColor c, float t = .3f) => Mix(c, Hex("#5A2F55"), t);

    /// <summary>Outline rule: the local colour pulled 74 % into plum; never black, never lighter than plum on dark fur.</summary>
    public static SKColor Line(SKColor fill) => Lum(fill) < .32f ? Mix(fill, Hex("#22142A"), .62f) : Mix(fill, Plum, .74f);
}

/// <summary>Organic path builders.</summary>
static class Shape
{
    public static SKPoint P(float x, float y) => new(x, y);

    /// <summary>Closed smooth curve through the points (x0,y0,x1,y1,...).</summary>
    public static SKPath Blob(params float[] v) => Spline(v, true, .5f);

    public static SKPath Curve(params float[] v) => Spline(v, false, .5f);

    static SKPath Spline(float[] v, bool closed, float k)
    {
        int n = v.Length / 2;
        var p = new SKPathBuilder();
        if (n < 2)
            return p.Detach();
        SKPoint At(int i) =>
            closed ? P(v[(i % n + n) % n * 2], v[(i % n + n) % n * 2 + 1]) : P(v[Math.Clamp(i, 0, n - 1) * 2], v[Math.Clamp(i, 0, n - 1) * 2 + 1]);
        p.MoveTo(At(0));
        for (int i = 0; i < (closed ? n : n - 1); i++)
        {
            SKPoint a = At(i - 1),
                b = At(i),
                c = At(i + 1),
                d = At(i + 2);
            p.CubicTo(b.X + (c.X - a.X) * k / 3, b.Y + (c.Y - a.Y) * k / 3, c.X - (d.X - b.X) * k / 3, c.Y - (d.Y - b.Y) * k / 3, c.X, c.Y);
        }
        if (closed)
            p.Close();
        return p.Detach();
    }

    /// <summary>Mirrored blob: give the right half from top to bottom; x is mirrored.</summary>
    public static SKPath Sym(params float[] r)
    {
        var l = new List<float>(r);
        for (int i = r.Length - 2; i >= 0; i -= 2)
            if (Math.Abs(r[i]) > .01f)
            {
                l.Add(-r[i]);
                l.Add(r[i + 1]);
            }
        return Blob(l.ToArray());
    }

    public static SKPath Oval(float cx, float cy, float rx, float ry)
    {
        var p = new SKPathBuilder();
        p.AddOval(new SKRect(cx - rx, cy - ry, cx + rx, cy + ry));
        return p.Detach();
    }

    public static SKPath Round(float x, float y, float w, float h, float r)
    {
        var p = new SKPathBuilder();
        p.AddRoundRect(new SKRect(x, y, x + w, y + h), r, r);
        return p.Detach();
    }

    public static SKPath Svg(string d) => SKPath.ParseSvgPathData(d);

    public static SKPath Poly(params float[] v)
    {
        var p = new SKPathBuilder();
        p.MoveTo(v[0], v[1]);
        for (int i = 2; i < v.Length; i += 2)
            p.LineTo(v[i], v[i + 1]);
        p.Close();
        return p.Detach();
    }

    /// <summary>Tapered limb along a smooth centre line: (x,y,radius) triples.</summary>
    public static SKPath Ribbon(params float[] v)
    {
        int n = v.Length / 3;
        const int S = 8;
        var c = new List<(float x, float y, float r)>();
        float H(float a, float b, float d, float e, float t)
        {
            float m0 = (d - a) / 2,
                m1 = (e - b) / 2,
                t2 = t * t,
                t3 = t2 * t;
            return (2 * t3 - 3 * t2 + 1) * b + (t3 - 2 * t2 + t) * m0 + (-2 * t3 + 3 * t2) * d + (t3 - t2) * m1;
        }
        float V(int i, int k) => v[Math.Clamp(i, 0, n - 1) * 3 + k];
        for (int i = 0; i < n - 1; i++)
        for (int s = 0; s < S; s++)
        {
            float t = s / (float)S;
            c.Add(
                (
                    H(V(i - 1, 0), V(i, 0), V(i + 1, 0), V(i + 2, 0), t),
                    H(V(i - 1, 1), V(i, 1), V(i + 1, 1), V(i + 2, 1), t),
                    V(i, 2) + (V(i + 1, 2) - V(i, 2)) * t
                )
            );
        }
        c.Add((V(n - 1, 0), V(n - 1, 1), V(n - 1, 2)));
        var l = new List<float>();
        var r = new List<float>();
        for (int i = 0; i < c.Count; i++)
        {
            var a = c[Math.Max(0, i - 1)];
            var b = c[Math.Min(c.Count - 1, i + 1)];
            float dx = b.x - a.x,
                dy = b.y - a.y,
                m = MathF.Max(.001f, MathF.Sqrt(dx * dx + dy * dy));
            float nx = -dy / m,
                ny = dx / m;
            l.Add(c[i].x + nx * c[i].r);
            l.Add(c[i].y + ny * c[i].r);
            r.Insert(0, c[i].y - ny * c[i].r);
            r.Insert(0, c[i].x - nx * c[i].r);
        }
        var p = new SKPathBuilder();
        p.MoveTo(l[0], l[1]);
        for (int i = 2; i < l.Count; i += 2)
            p.LineTo(l[i], l[i + 1]);
        for (int i = 0; i < r.Count; i += 2)
            p.LineTo(r[i], r[i + 1]);
        p.Close();
        return Union(p.Detach(), Oval(c[0].x, c[0].y, c[0].r, c[0].r), Oval(c[^1].x, c[^1].y, c[^1].r, c[^1].r));
    }

    public static SKPath Union(params SKPath[] ps)
    {
        var r = ps[0];
        for (int i = 1; i < ps.Length; i++)
            r = r.Op(ps[i], SKPathOp.Union) ?? r;
        return r;
    }

    public static SKPath Cut(SKPath a, SKPath b) => a.Op(b, SKPathOp.Difference) ?? a;

    public static SKPath And(SKPath a, SKPath b) => a.Op(b, SKPathOp.Intersect) ?? a;

    public static SKPath At(this SKPath p, float x, float y, float s = 1, float rot = 0, float sx = 1)
    {
        var q = new SKPath(p);
        q.Transform(SKMatrix.CreateScale(s * sx, s));
        if (rot != 0)
            q.Transform(SKMatrix.CreateRotationDegrees(rot));
        q.Transform(SKMatrix.CreateTranslation(x, y));
        return q;
    }

    public static SKPath Star(float cx, float cy, float r, float inner = .52f, int n = 5, float rot = -90)
    {
        var p = new SKPathBuilder();
        for (int i = 0; i < n * 2; i++)
        {
            float a = (rot + i * 180f / n) * MathF.PI / 180,
                q = i % 2 == 0 ? r : r * inner;
            if (i == 0)
                p.MoveTo(cx + MathF.Cos(a) * q, cy + MathF.Sin(a) * q);
            else
                p.LineTo(cx + MathF.Cos(a) * q, cy + MathF.Sin(a) * q);
        }
        p.Close();
        return p.Detach();
    }

    /// <summary>Star with soft points: every corner is rounded.</summary>
    public static SKPath SoftStar(float cx, float cy, float r, float inner = .58f, int n = 5, float rot = -90, float soft = .35f)
    {
        var q = Star(cx, cy, r, inner, n, rot);
        using var pe = SKPathEffect.CreateCorner(r * soft);
        using var pt = new SKPaint { PathEffect = pe, Style = SKPaintStyle.Fill };
        return pt.GetFillPath(q) ?? q;
    }

    public static SKPath Soft(this SKPath q, float radius)
    {
        using var pe = SKPathEffect.CreateCorner(radius);
        using var pt = new SKPaint { PathEffect = pe, Style = SKPaintStyle.Fill };
        return pt.GetFillPath(q) ?? q;
    }
}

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

    /// <param name="w">visible outline width</param><param name="d">depth: offset of the shade crescent</param>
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

    public static void Line(SKCanvas c, SKColor col, float w, params float[] v)
    {
        using var s = Stroke(col, w * (.4f + .6f * K));
        c.DrawPath(Shape.Curve(v), s);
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

    /// <summary>Paper grain over a big surface; never on sprites below 200 px.</summary>
    public static void Grain(SKCanvas c, SKRect r, float a = .10f, float f = .8f)
    {
        using var sh = SKShader.CreatePerlinNoiseFractalNoise(f, f, 2, 3);
        using var cf = SKColorFilter.CreateColorMatrix([.33f, .33f, .33f, 0, 0, .33f, .33f, .33f, 0, 0, .33f, .33f, .33f, 0, 0, 0, 0, 0, 0, a]);
        using var p = new SKPaint
        {
            Shader = sh,
            ColorFilter = cf,
            BlendMode = SKBlendMode.SoftLight,
        };
        c.DrawRect(r, p);
    }
}

enum Face
{
    Title,
    Label,
    Body,
}

static class Txt
{
    public static string Dir = "fonts";
    static readonly System.Collections.Concurrent.ConcurrentDictionary<Face, SKTypeface> T = [];

    static SKTypeface Get(Face f) => T.GetOrAdd(f, _ => SKTypeface.FromFile(
                Path.Combine(
                    Dir,
                    f switch
                    {
                        Face.Title => "Fredoka_600SemiBold.ttf",
                        Face.Label => "Fredoka_500Medium.ttf",
                        _ => "Nunito_800ExtraBold.ttf",
                    }
                )
            ));

    public static SKFont Font(Face f, float size) => new(Get(f), size) { Edging = SKFontEdging.Antialias, Subpixel = true };

    public static float Width(string s, Face f, float size)
    {
        using var fo = Font(f, size);
        return fo.MeasureText(s);
    }

    /// <summary>align: -1 left, 0 centre, 1 right; (x,y) is the optical middle of the cap height.</summary>
    public static void Draw(
        SKCanvas c,
        string s,
        float x,
        float y,
        float size,
        SKColor col,
        Face f = Face.Title,
        int align = 0,
        SKColor? edge = null,
        float edgeW = 4,
        float drop = 0
    )
    {
        using var fo = Font(f, size);
        var al =
            align < 0 ? SKTextAlign.Left
            : align > 0 ? SKTextAlign.Right
            : SKTextAlign.Center;
        float by = y + size * .35f;
        if (edge is { } e)
        {
            using var st = Ink.Stroke(e, edgeW * 2);
            if (drop > 0)
                c.DrawText(s, x, by + drop, al, fo, st);
            c.DrawText(s, x, by, al, fo, st);
        }
        using var fi = Ink.Fill(col);
        c.DrawText(s, x, by, al, fo, fi);
    }

    public static List<string> Wrap(string s, float w, Face f, float size)
    {
        var r = new List<string>();
        string cur = "";
        foreach (var word in s.Split(' '))
        {
            var t = cur == "" ? word : cur + " " + word;
            if (Width(t, f, size) > w && cur != "")
            {
                r.Add(cur);
                cur = word;
            }
            else
                cur = t;
        }
        r.Add(cur);
        return r;
    }
}
