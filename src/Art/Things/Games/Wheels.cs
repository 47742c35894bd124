using Mewbay.Game;
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The lucky wheel: its disc with the fields, the paw on its axle, and the tongue that clicks over the pegs.</summary>
static class Wheels
{
    static readonly SKColor[] colors = [Hex("#7FCBD3"), Hex("#F2A03D"), Hex("#F7C9D2"), Hex("#FFF1D2"), Hex("#F08A7C")];

    public static readonly Family Family = new("wheel", ["disc", "hub", "tongue"], (c, name, w, h) =>
        new Pen(c, 5).Put(w / 2, h / 2, Math.Min(w, h) / (name == "disc" ? 420 : 112), name switch
        {
            "disc" => Disc,
            "hub" => Hub,
            _ => Tongue,
        })
    );

    static void Disc(Pen p)
    {
        p.Oval(0, 0, 204, 204, Teak, 12);
        p.Ring(0, 0, 192, Teak.Light(.28f), 5);
        p.Oval(0, 0, 176, 176, Cream, 0, Fields);
        p.Ring(0, 0, 173, Plum.A(.16f), 8);
        for (int i = 0; i < Wheel.Pegs; i++)
            p.Put(0, 0, 1, (i + .5f) * 360 / Wheel.Pegs, q => q.Oval(0, -190, 7.5f, 7.5f, Butter, 3, null, 2.6f));
    }

    /// <summary>They lie the other way round than the wheel turns.</summary>
    static void Fields(Pen p)
    {
        foreach (var ((_, from, to), color) in Roulette.Fields.Zip(colors))
            using (var fill = Ink.Fill(color))
                p.Canvas.DrawArc(new(-190, -190, 190, 190), -90 - to, to - from, true, fill);
        foreach (var (_, seam, _) in Roulette.Fields)
            p.Put(0, 0, 1, -seam, q => q.Line(Walnut, 5, 0, 0, 0, -184));
    }

    static void Hub(Pen p)
    {
        p.Oval(0, 0, 46, 46, Hex("#E9B75A"), 9);
        p.Oval(0, 0, 33, 33, Cream, 4, null, 3.4f);
        p.Paw(0, 2, 1.7f, Persimmon);
        p.Shine(-28, -27, .9f);
    }

    /// <summary>A leather tongue on a brass stud.</summary>
    static void Tongue(Pen p)
    {
        p.Form("M-24,-34 C-24,-52 24,-52 24,-34 C24,-12 8,20 0,48 C-8,20 -24,-12 -24,-34 Z".Soft(4), Ember, 8);
        p.Oval(0, -28, 12, 12, Butter, 4, null, 3.4f);
    }
}
