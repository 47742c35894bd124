/*
 * Draws a flying saucer in two layers, and the beam of light below it. Seat and Hull share one
 * origin and one scale, so they fit when drawn into the same box: first "seat", then the pilot,
 * then "hull". Beams is a picture of its own, measured in shares of its box.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The round ship from further up and then left. Whoever flies it sits between "seat" and "hull", in a glass dome with ears.</summary>
static class Saucer
{
    static readonly SKColor shell = Hex("#D9CDEE"),
        brass = Hex("#F2C26B");

    /// <summary>All fill the same box, so that they lie on each other.</summary>
    public static readonly Family Family = new("saucer", ["seat", "hull"], (c, name, w, h) =>
        new Pen(c, 5).Put(w / 2, h * .62f, Math.Min(w / 460, h / 360), name == "hull" ? Hull : Seat)
    );

    /// <summary>From the hatch down to a spot of light.</summary>
    public static readonly Family Beams = new("beam", ["saucer"], (c, _, w, h) =>
    {
        // Invariant keeps the decimal point. With a comma, 73.8 would become "73,8" and the path
        // would read two numbers.
        var cone = Shape.Svg(FormattableString.Invariant($"M{w * .36f},0 L{w * .64f},0 L{w * .97f},{h * .93f} L{w * .03f},{h * .93f} Z"));
        using (var light = Ink.Grad(0, 0, 0, h, Hex("#FFF6C8").A(.85f), Hex("#D6F5E4").A(.3f)))
            c.DrawPath(cone, light);
        using (var core = Ink.Grad(0, 0, 0, h, White.A(.55f), White.A(0)))
            c.DrawPath(Shape.Svg(FormattableString.Invariant($"M{w * .44f},0 L{w * .56f},0 L{w * .7f},{h * .93f} L{w * .3f},{h * .93f} Z")), core);
        // The ellipse ends at .93 + .065 = .995 of the height, so it stays inside the box.
        Ink.Flat(c, Shape.Oval(w / 2, h * .93f, w * .47f, h * .065f), Hex("#FFF9D8").A(.6f));
    });

    /// <summary>
    /// Seat fills this outline and Hull lays the glass over it, so both have to use the same one.
    /// </summary>
    const string dome = "M-112,-20 C-124,-190 124,-190 112,-20 Z";

    static void Seat(Pen p)
    {
        p.Form(dome, Hex("#7F6FB5"), 0, q =>
        {
            q.Spots("-70,-90 62,-110 84,-54 -40,-130", 3, 3, Butter);
            q.Box(-58, -96, 116, 120, 44, Berry, 8);
        });
    }

    static void Hull(Pen p)
    {
        p.Both(q =>
        {
            q.Cord(shell.Dark(.2f), 7, 46, -132, 62, -168, 66, -196);
            q.Oval(66, -206, 14, 14, Rose, 4);
        });
        // Nearly clear, so that the pilot drawn before this layer shows through.
        p.Flat(dome, Hex("#DDF6FF").A(.24f));
        p.Edge(dome, White.A(.75f), 6);
        p.Edge("M-90,-62 C-88,-108 -64,-134 -34,-142", White.A(.85f), 10);
        p.Form("M-52,58 L52,58 L38,92 L-38,92 Z".Soft(10), shell.Dark(.35f), 6, q => q.Area(-60, 80, 120, 20, Butter));
        p.Form("M-222,14 C-196,-22 -120,-44 0,-44 C120,-44 196,-22 222,14 C196,56 110,74 0,74 C-110,74 -196,56 -222,14 Z", shell, 14, q =>
            q.Flat("M-240,16 C-120,52 120,52 240,16 L240,90 L-240,90 Z", Hex("#A98BD0"))
        );
        p.Edge("M-214,16 C-110,50 110,50 214,16", brass, 8);
        var lamps = new[] { Rose, Butter, Lagoon.Light(.3f), Butter, Rose };
        // The lamps sit 78 apart and bow downwards in the middle: x runs from -156 to 156, and y
        // is 8 at the centre but about -1.4 at the ends. The loop and the array of five colours
        // have to change together.
        for (int i = 0; i < 5; i++)
        {
            float x = (i - 2) * 78;
            p.Oval(x, 8 - x * x / 2600, 17, 16, lamps[i], 5);
            p.Shine(x - 5, 2 - x * x / 2600, .7f);
        }
    }
}
