using SkiaSharp;

namespace Mewbay.Art;

/// The massage tables. A guest lies 112 above the floor, the head to the left.
static class Mats
{
    /// How the end where the head lies is built.
    enum Head
    {
        Post,
        Ladder,
        Scroll,
        Wing,
        Disc,
    }

    /// `Below` is kept on the floor under the table: names of icons.
    sealed record Mat(Theme Theme, Head Head, string Below = "", bool Foot = false, bool Skirt = false, bool Bolster = false);

    public static readonly Family Family = Furniture.Family<Mat>(
        "mat",
        [
            new(Theme.Grove, Head.Post),
            new(Theme.Linen, Head.Ladder),
            new(Theme.Lemon, Head.Wing),
            new(Theme.Tide, Head.Post, "shell"),
            new(Theme.Tea, Head.Ladder, "lantern soda", Foot: true),
            new(Theme.Blossom, Head.Scroll, "flower"),
            new(Theme.Picnic, Head.Post, "apple apple", Foot: true),
            new(Theme.Honey, Head.Disc),
            new(Theme.Mushroom, Head.Wing, "leaf", Foot: true),
            new(Theme.Summer, Head.Ladder, "tube", Skirt: true),
            new(Theme.Jungle, Head.Post, "coconut leaf", Foot: true, Skirt: true),
            new(Theme.Halloween, Head.Scroll, "pumpkin pumpkin", Skirt: true),
            new(Theme.Snow, Head.Wing, "snowflake", Foot: true, Skirt: true),
            new(Theme.Christmas, Head.Post, "giftbox ball gift", Foot: true, Bolster: true),
            new(Theme.Toys, Head.Disc, "toy wool", Skirt: true, Bolster: true),
            new(Theme.Frog, Head.Wing, "leaf flower", Skirt: true, Bolster: true),
            new(Theme.Starlight, Head.Scroll, "star moon star", Foot: true, Skirt: true),
            new(Theme.DeepSea, Head.Wing, "shell starfish fish", Foot: true, Skirt: true),
            new(Theme.Wonderland, Head.Disc, "clock key", Foot: true, Skirt: true),
            new(Theme.Cake, Head.Post, "gift cake gift", Foot: true, Skirt: true, Bolster: true),
            new(Theme.Bunny, Head.Scroll, "hearts wool", Foot: true, Skirt: true, Bolster: true),
            new(Theme.Lanterns, Head.Ladder, "lantern lantern lantern", Foot: true, Skirt: true, Bolster: true),
            new(Theme.Carousel, Head.Post, "star gift star", Foot: true, Skirt: true, Bolster: true),
            new(Theme.Royal, Head.Scroll, "crystal crown crystal", Foot: true, Skirt: true, Bolster: true),
            new(Theme.Coconut, Head.Ladder, "coconut coconut starfish", Foot: true, Skirt: true, Bolster: true),
            new(Theme.Flamingo, Head.Wing, "tube flower shell", Foot: true, Skirt: true, Bolster: true),
            new(Theme.Rainbow, Head.Disc, "star cloud crystal", Foot: true, Skirt: true, Bolster: true),
        ],
        mat => mat.Theme,
        Draw
    );

    static void Draw(Pen p, Mat mat)
    {
        var t = mat.Theme;
        Ink.Shadow(p.Canvas, 6, -4, 196, 22, .32f);
        var below = mat.Below.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < below.Length; i++)
            Icons.Draw(p.Canvas, below[i], 2 + (i - (below.Length - 1) * .5f) * 66, -24, 56);
        Legs.Draw(p, t, -146, 0, 24, 56, left: true);
        Legs.Draw(p, t, 150, 0, 24, 56);
        if (mat.Foot)
        {
            Legs.Draw(p, t, 190, -44, 20, 92);
            p.Oval(190, -140, 10, 10, t.Cloth, 4);
        }
        p.Box(-178, -74, 356, 30, 13, t.Frame, 6, q => q.Line(t.Frame.Light(.3f), 3, -170, -66, 170, -66));
        if (mat.Skirt)
            p.Form(t.Hem.Cloth(-172, -90, 344, 36, 17, 6).Soft(4), t.Glow, 5);
        p.Form(t.Hem.Cloth(-172, -98, 344, 30, 15, 8).Soft(4), t.Cloth, 5);
        p.Box(-186, -124, 372, 42, 20, t.Soft, 9, q => Prints.Draw(q, t, new(-180, -122, 186, -84)));
        if (mat.Bolster)
            foreach (int x in new[] { -1, 1 })
                p.Oval(x * 172, -128, 15, 15, t.Cloth, 5, q => q.Ring(x * 172, -128, 7, t.Soft, 4));
        p.Form("-172,-124 -166,-142 -120,-147 -76,-142 -70,-124 -120,-116", t.Soft.Light(.4f), 6, q =>
            q.Line(t.Cloth, 3.4f, -170, -127, -120, -122, -72, -127)
        );
        Headboard(p, t, mat.Head);
    }

    static void Headboard(Pen p, Theme t, Head head)
    {
        switch (head)
        {
            case Head.Post:
                p.Box(-203, -176, 22, 130, 10, t.Frame, 5);
                Emblems.Draw(p, t.Emblem, -192, -192, 1);
                break;
            case Head.Ladder:
                foreach (int y in new[] { -162, -136, -110 })
                    p.Box(-212, y, 34, 11, 5, t.Dark, 3);
                p.Box(-216, -178, 13, 132, 6, t.Frame, 4);
                p.Box(-187, -178, 13, 132, 6, t.Frame, 4);
                Emblems.Draw(p, t.Emblem, -195, -196, 1);
                break;
            case Head.Scroll:
                p.Form(
                    "M-180,-46 L-202,-46 C-204,-96 -190,-128 -206,-150 C-222,-164 -216,-186 -198,-184 C-176,-180 -176,-146 -180,-110 Z",
                    t.Frame,
                    5,
                    q => q.Line(t.Frame.Light(.4f), 3, -191, -50, -192, -100, -190, -150)
                );
                Emblems.Draw(p, t.Emblem, -200, -186, 1);
                break;
            case Head.Wing:
                p.Form(
                    "M-206,-46 C-212,-100 -214,-150 -202,-186 C-180,-184 -172,-150 -150,-136 C-146,-118 -160,-100 -180,-96 L-180,-46 Z",
                    t.Frame,
                    6
                );
                Emblems.Draw(p, t.Emblem, -194, -192, 1);
                break;
            case Head.Disc:
                p.Box(-202, -120, 20, 76, 8, t.Dark, 4);
                p.Oval(-192, -160, 34, 38, t.Frame, 6);
                p.Oval(-192, -160, 25, 29, t.Soft, 4, null, 2.6f);
                Emblems.Draw(p, t.Emblem, -192, -160, .8f);
                break;
        }
    }
}
