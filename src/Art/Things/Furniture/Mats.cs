/*
 * Draws the massage tables from a list of rows, one per theme. The family finds the Mat by its
 * theme's word and hands it to Draw, which paints from back to front: back piece, foot post, base,
 * icons, hanging cloth, cushion, pillow and at last the headboard. Later shapes hide the raw ends
 * of earlier ones, so the order of calls is part of the design. Heights are negative, with the
 * floor near zero and the cushion between -124 and -82.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The massage tables. A guest lies 112 above the floor, the head to the left.</summary>
static class Mats
{
    /// <summary>How the end where the head lies is built.</summary>
    enum Head
    {
        /// <summary>
        /// A new value here needs a case in Headboard, otherwise the table is drawn without a head
        /// end.
        /// </summary>
        Post,
        Ladder,
        Scroll,
        Wing,
        Disc,
        Crook,
        Canopy,
    }

    /// <summary>`Back` stands behind the pillow, `Things` at the foot of the table: names of icons.</summary>
    sealed record Mat(Theme Theme, Base Base, Head Head, Back Back = Back.None, string Things = "", bool Foot = false, bool Bolster = false);

    /// <summary>
    /// The rows become a dictionary keyed by the theme's word, so two rows with the same word throw
    /// while this field is being set up. Rows that skip Back must name the arguments after it.
    /// </summary>
    public static readonly Family Family = Furniture.Family<Mat>(
        "mat",
        [
            new(Theme.Grove, Base.Legs, Head.Post),
            new(Theme.Linen, Base.Trestle, Head.Ladder),
            new(Theme.Lemon, Base.Bowl, Head.Wing),
            new(Theme.Tide, Base.Legs, Head.Post, Back.Fan, "shell"),
            new(Theme.Tea, Base.Platform, Head.Crook, Things: "lantern soda", Foot: true),
            new(Theme.Blossom, Base.Legs, Head.Scroll, Back.Petals, "flower"),
            new(Theme.Picnic, Base.Hamper, Head.Post, Things: "apple apple", Foot: true),
            new(Theme.Honey, Base.Hive, Head.Disc),
            new(Theme.Mushroom, Base.Stem, Head.Post, Foot: true),
            new(Theme.Summer, Base.Hull, Head.Canopy, Things: "tube"),
            new(Theme.Jungle, Base.Log, Head.Post, Back.Leaf),
            new(Theme.Halloween, Base.Monster, Head.Scroll, Back.Ears),
            new(Theme.Snow, Base.Sleigh, Head.Post, Back.Dome),
            new(Theme.Christmas, Base.Legs, Head.Crook, Things: "giftbox ball gift", Foot: true, Bolster: true),
            new(Theme.Toys, Base.Chest, Head.Disc, Bolster: true),
            new(Theme.Frog, Base.Bowl, Head.Post, Back.Leaf, Bolster: true),
            new(Theme.Starlight, Base.Legs, Head.Scroll, Back.Moon, "star moon star", Foot: true),
            new(Theme.DeepSea, Base.Hull, Head.Wing, Back.Fan),
            new(Theme.Wonderland, Base.Legs, Head.Crook, Back.Heart, "clock key", Foot: true),
            new(Theme.Cake, Base.Tiers, Head.Post, Foot: true, Bolster: true),
            new(Theme.Bunny, Base.Legs, Head.Post, Back.Ears, "hearts wool", Foot: true, Bolster: true),
            new(Theme.Lanterns, Base.Platform, Head.Canopy, Things: "lantern lantern lantern", Foot: true, Bolster: true),
            new(Theme.Carousel, Base.Wheels, Head.Canopy, Bolster: true),
            new(Theme.Royal, Base.Chest, Head.Scroll, Back.Castle, Foot: true, Bolster: true),
            new(Theme.Coconut, Base.Bowl, Head.Post, Foot: true, Bolster: true),
            new(Theme.Flamingo, Base.Stem, Head.Post, Back.Petals, Bolster: true),
            new(Theme.Rainbow, Base.Cloud, Head.Disc, Back.Cloud, Bolster: true),
            new(Theme.Ghost, Base.Stem, Head.Disc, Back.Dome, Foot: true, Bolster: true),
        ],
        mat => mat.Theme,
        Draw
    );

    /// <summary>
    /// Parts that overlap rely on the order below; moving a call changes what covers what.
    /// </summary>
    static void Draw(Pen p, Mat mat)
    {
        var t = mat.Theme;
        Ink.Shadow(p.Canvas, 6, -4, 196, 22, .32f);
        const float small = .7f;
        // The back piece is shrunk to .7, so the pen is widened by the same factor first: a width
        // of 2.8 becomes 4 and shrinks back to 2.8, matching the lines around it.
        p.Put(-106, -88, small, q => Backs.Draw(q with { Width = q.Width / small }, t, mat.Back));
        if (mat.Foot)
        {
            // The post rises from -44 to -136, and the knob centred at -140 covers its top. Base
            // and cloth come later and hide its lower part.
            Legs.Draw(p, t, 190, -44, 20, 92);
            p.Oval(190, -140, 10, 10, t.Cloth, 4);
        }
        Bases.Draw(p, t, mat.Base);
        // Dropping empty entries makes the default "" an empty list; a plain split would give one
        // nameless icon.
        var things = mat.Things.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Icons sit 66 apart around x = 2: three land at -64, 2 and 68, two at -31 and 35, one at
        // 2.
        for (int i = 0; i < things.Length; i++)
            Icons.Draw(p.Canvas, things[i], 2 + (i - (things.Length - 1) * .5f) * 66, -24, 56);
        // Eight teeth of 43 start at -68 and hang over the tops of the icons. The cushion, drawn
        // next, covers the cloth's upper edge at -98.
        p.Form(t.Hem.Cloth(-172, -98, 344, 30, 15, 8).Soft(4), t.Cloth, 5);
        p.Box(-186, -124, 372, 42, 20, t.Soft, 9, q => Prints.Draw(q, t, new(-180, -122, 186, -84)));
        // One round end at each side, x = -172 and 172. The pillow follows and lies over the left
        // one.
        if (mat.Bolster)
            foreach (int x in new[] { -1, 1 })
                p.Oval(x * 172, -128, 15, 15, t.Cloth, 5, q => q.Ring(x * 172, -128, 7, t.Soft, 4));
        p.Form("-172,-124 -166,-142 -120,-147 -76,-142 -70,-124 -120,-116", t.Soft.Light(.4f), 6, q =>
            q.Line(t.Cloth, 3.4f, -170, -127, -120, -122, -72, -127)
        );
        Headboard(p, t, mat.Head);
    }

    /// <summary>
    /// Each case draws its emblem last so that it sits over the woodwork.
    /// </summary>
    static void Headboard(Pen p, Theme t, Head head)
    {
        switch (head)
        {
            case Head.Post:
                p.Box(-203, -176, 22, 130, 10, t.Frame, 5);
                Emblems.Draw(p, t.Emblem, -192, -192, 1);
                break;
            case Head.Ladder:
                // The rungs come first because the two uprights then cover their ends.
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
            case Head.Crook:
                // The hook rises to -196, bends over to the left and ends at (-204, -206); the
                // emblem is placed just under that end, as if hung from it.
                p.Cord("M-184,-50 L-184,-196 C-184,-232 -206,-232 -204,-206", t.Dark, 9);
                Emblems.Draw(p, t.Emblem, -201, -180, .9f);
                break;
            case Head.Canopy:
                // This pole starts at -44 and the next on the cushion at -128. Their heights of
                // 170 and 86 both end at -214, behind the awning that spans -232 to -208, so
                // change start and height together.
                Legs.Draw(p, t, -194, -44, 18, 170);
                Legs.Draw(p, t, -66, -128, 12, 86);
                p.Form(t.Hem.Cloth(-228, -232, 168, 24, 13, 6).Soft(4), t.Cloth, 6, q =>
                {
                    // Three stripes of 28, one every 56, fill the 168 of the awning with equal
                    // bands. They reach down to -176 so that the hanging teeth are striped too.
                    for (int i = 0; i < 3; i++)
                        q.Area(-228 + i * 56, -236, 28, 60, t.Soft);
                });
                Emblems.Draw(p, t.Emblem, -194, -176, .9f);
                break;
        }
    }
}
