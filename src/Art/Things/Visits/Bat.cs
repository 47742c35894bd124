using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What there is of the Duke below his head, as long as he is a bat.</summary>
static class Bat
{
    static readonly SKColor fur = Hex("#5A5064"),
        skin = Hex("#8A5A86"),
        brass = Hex("#F2C26B");

    /// <summary>"wing" is the right one; it hangs on the middle of its left edge.</summary>
    public static readonly Family Family = new("bat", ["body", "wing"], (c, name, w, h) =>
    {
        if (name == "body")
            new Pen(c, 4).Put(w / 2, h / 2, Math.Min(w, h) / 120, Body);
        else
            new Pen(c, 4).Put(w * .04f, h / 2, Math.Min(w / 190, h / 176), Wing);
    });

    static void Body(Pen p)
    {
        p.Both(q => q.Oval(17, 46, 12, 9, fur.Dark(.2f), 3));
        p.Oval(0, 8, 42, 42, fur, 7, q =>
        {
            q.Flat(Shape.Oval(0, 16, 25, 34), Hex("#F6EEF4"));
            q.Dot(0, 22, 3.4f, Berry);
            q.Dot(0, 36, 3.4f, Berry);
        });
        p.Both(q => q.Form("M0,-16 L30,-30 L26,-2 Z".Soft(6), Hex("#B8305A"), 4));
        p.Oval(0, -15, 8, 8, brass, 3);
    }

    static void Wing(Pen p)
    {
        p.Form("M2,-6 C30,-58 74,-78 120,-66 L176,-26 C150,-24 146,0 152,26 C128,8 108,14 98,44 C82,20 60,22 48,50 C36,28 20,22 2,24 Z".Soft(6), skin, 8, q =>
        {
            foreach (string finger in new[] { "118,-64 150,-20 151,24", "116,-62 112,-10 98,42", "112,-62 74,-14 48,48" })
                q.Line(skin.Dark(.3f), 4, finger.Numbers());
        });
        p.Cord(fur, 9, 4, 0, 50, -52, 118, -66);
        p.Oval(122, -70, 7, 8, Cream, 2, null, 3);
    }
}
