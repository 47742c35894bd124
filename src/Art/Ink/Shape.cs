/*
 * Builds the paths that Ink and Pen fill and stroke, from flat lists of numbers or from other
 * paths. Smooth curves go through `Spline`, while `Ribbon` samples a limb into a polygon and has
 * `Union` join round ends to it. Methods that take a path leave it unchanged, but when Skia can't
 * do the operation they may return that very object, so a result isn't certain to be a new path.
 * Nothing is kept between calls.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Organic path builders.</summary>
static class Shape
{
    public static SKPoint P(float x, float y) => new(x, y);

    /// <summary>Closed smooth curve through the points (x0,y0,x1,y1,...).</summary>
    public static SKPath Blob(params float[] v) => Spline(v, true, .5f);

    public static SKPath Curve(params float[] v) => Spline(v, false, .5f);

    /// <summary>
    /// Draws one cubic per span, so the curve meets every given point. Each handle is k/3 of the
    /// distance between the point's two neighbours: with k = .5, neighbours 12 apart give a handle
    /// 2 long.
    /// </summary>
    static SKPath Spline(float[] v, bool closed, float k)
    {
        int n = v.Length / 2;
        var p = new SKPathBuilder();
        // Fewer than two points make an empty path, so `At` never indexes an empty array.
        if (n < 2)
            return p.Detach();
        // A closed curve wraps round, and the second modulo is there because C# keeps the minus
        // sign: with four points, -1 becomes 3. An open curve repeats its end points instead.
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
        // Goes back from bottom to top so that the outline runs on round the left side. Points on
        // the middle line are skipped, as a doubled point would disturb the curve: 0,0 5,4 0,8
        // gains only -5,4.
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
        // Cubic from b (t = 0) to d (t = 1), its slope at each end half the distance between the
        // neighbours.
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
            // The radius runs straight between its two values, so it can't overshoot them as a
            // curve might.
            c.Add(
                (
                    H(V(i - 1, 0), V(i, 0), V(i + 1, 0), V(i + 2, 0), t),
                    H(V(i - 1, 1), V(i, 1), V(i + 1, 1), V(i + 2, 1), t),
                    V(i, 2) + (V(i + 1, 2) - V(i, 2)) * t
                )
            );
        }
        // The loop stops short of t = 1, so the last point is added here: three triples give 2 * 8
        // + 1 = 17 samples.
        c.Add((V(n - 1, 0), V(n - 1, 1), V(n - 1, 2)));
        var l = new List<float>();
        var r = new List<float>();
        for (int i = 0; i < c.Count; i++)
        {
            var a = c[Math.Max(0, i - 1)];
            var b = c[Math.Min(c.Count - 1, i + 1)];
            // The floor on the length avoids dividing by zero where samples coincide; the normal
            // is then zero.
            float dx = b.x - a.x,
                dy = b.y - a.y,
                m = MathF.Max(.001f, MathF.Sqrt(dx * dx + dy * dy));
            float nx = -dy / m,
                ny = dx / m;
            l.Add(c[i].x + nx * c[i].r);
            l.Add(c[i].y + ny * c[i].r);
            // Filled from the front, y before x, so that this side reads backwards as x,y pairs
            // and the polygon goes round the limb without crossing itself.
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

    /// <summary>
    /// Needs at least one path. A piece that can't be joined is left out.
    /// </summary>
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
        // Works on a copy, in fixed order: scale, turn, move. With s = 2, rot = 90 and x = 5, the
        // point (10,0) goes to (20,0), (0,20), then (5,20). `sx` = -1 mirrors before the turn.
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
            // Tips and notches alternate every 180/n degrees, 36 for five points. As y runs down,
            // -90 puts the first tip on top.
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
        // With the fill style, `GetFillPath` applies only the corner effect and adds no stroke
        // width.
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
