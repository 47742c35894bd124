using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The lower edge of every cloth and board: what tells a theme from afar.</summary>
enum Hem
{
    Plain,
    Tabs,
    Scallop,
    Point,
    Wave,
    Petal,
    Fringe,
    Drip,
    Flags,
    Cloud,
    Leaf,
    Bat,
    Icicle,
    Notch,
}

static class Hems
{
    /// <summary>One tooth of the edge, or a few that take turns, written from (1,0) to (0,0): x in widths of a tooth, y in the length it
    /// hangs.</summary>
    static string[] Teeth(Hem hem) =>
        hem switch
        {
            Hem.Tabs => ["L.82,0 L.82,.75 C.82,1.1 .18,1.1 .18,.75 L.18,0 L0,0"],
            Hem.Scallop => ["C1,1.25 0,1.25 0,0"],
            Hem.Point => ["L.5,1 L0,0"],
            Hem.Wave => ["C.8,.9 .72,1.1 .5,1.1 C.28,1.1 .34,.1 0,0"],
            Hem.Petal => ["C1.02,1 .66,1.5 .5,.72 C.34,1.5 -.02,1 0,0"],
            Hem.Fringe => ["L.84,0 L.94,1.15 L.56,1.15 L.66,0 L.34,0 L.44,1.15 L.06,1.15 L.16,0 L0,0"],
            Hem.Drip => ["C.95,1.7 .45,1.7 .42,.1 Q.25,-.25 0,0", "C.95,.72 .45,.72 .42,.1 Q.25,-.25 0,0", "C.95,1.24 .45,1.24 .42,.1 Q.25,-.25 0,0"],
            Hem.Flags => ["L.94,0 L.5,1.35 L.06,0 L0,0"],
            Hem.Cloud => ["C1.08,.8 .78,1 .7,.62 C.72,1.5 .28,1.5 .3,.62 C.22,1 -.08,.8 0,0"],
            Hem.Leaf => ["C1.06,.6 .66,.8 .5,1.3 C.34,.8 -.06,.6 0,0"],
            Hem.Bat => ["L1,1 Q.5,-.4 0,1 L0,0"],
            Hem.Icicle => ["L.74,1.7 L.52,.1 L.3,1 L.12,0 L0,0", "L.8,.9 L.6,.1 L.3,1.5 L.1,0 L0,0"],
            Hem.Notch => ["L1,.85 L.5,.85 L.5,0 L0,0"],
            _ => ["L0,0"],
        };

    /// <summary>A cloth or board whose lower edge hangs `drop` below its height, in `count` teeth.</summary>
    public static SKPath Cloth(this Hem hem, float x, float y, float w, float h, float drop, int count)
    {
        var teeth = Teeth(hem);
        var cloth = new SKPathBuilder();
        cloth.MoveTo(x, y + h);
        cloth.LineTo(x, y);
        cloth.LineTo(x + w, y);
        for (int i = count - 1; i >= 0; i--)
        {
            using var tooth = Shape.Svg("M1,0 " + teeth[i % teeth.Length]);
            tooth.Transform(SKMatrix.CreateScaleTranslation(w / count, drop, x + i * w / count, y + h));
            cloth.AddPath(tooth, SKPathAddMode.Extend);
        }
        cloth.Close();
        return cloth.Detach();
    }
}
