/*
 * Builds the family of bookcases and paints them. Each Case row pairs a theme with a top and two
 * keepsakes, and Furniture.Family receives the rows together with Draw. Draw merges the body with
 * the outline from Head, then fills three shelves, calling Books for the rows of spines and
 * putting a keepsake beside the books on the upper two. One seeded Random is passed through all
 * three shelves, so a piece looks the same each time it is drawn.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Bedtime reading for the rest area.</summary>
static class Bookcases
{
    enum Top
    {
        Flat,
        Arch,
        Gable,
        Ears,
        Waves,
        Tower,
        Tree,
        Boat,
    }

    /// <summary>
    /// Keepsakes holds icon names parted by single spaces. Draw reads the first two, so fewer than
    /// two would throw and further ones would be ignored.
    /// </summary>
    sealed record Case(Theme Theme, Top Top, string Keepsakes);

    public static readonly Family Family = Furniture.Family<Case>(
        "bookcase",
        [
            new(Theme.Grove, Top.Flat, "clock leaf"),
            new(Theme.Linen, Top.Arch, "wool bell"),
            new(Theme.Tide, Top.Waves, "shell starfish"),
            new(Theme.Picnic, Top.Gable, "apple soda"),
            new(Theme.Tea, Top.Flat, "lantern leaf"),
            new(Theme.Mushroom, Top.Tree, "leaf flower"),
            new(Theme.Summer, Top.Boat, "tube fish"),
            new(Theme.Toys, Top.Ears, "toy wool"),
            new(Theme.Jungle, Top.Tree, "coconut flower"),
            new(Theme.Halloween, Top.Tower, "pumpkin wrapper"),
            new(Theme.Christmas, Top.Gable, "ball giftbox"),
            new(Theme.Starlight, Top.Arch, "moon star"),
            new(Theme.Wonderland, Top.Ears, "time key"),
            new(Theme.Royal, Top.Tower, "crown trophy"),
            new(Theme.Coconut, Top.Boat, "coconut gacha"),
            new(Theme.Snow, Top.Gable, "snowflake bell"),
            new(Theme.Cake, Top.Arch, "cake giftbox"),
            new(Theme.Bunny, Top.Ears, "heart flower"),
        ],
        piece => piece.Theme,
        Draw
    );

    static void Draw(Pen p, Case piece)
    {
        var t = piece.Theme;
        Ink.Shadow(p.Canvas, 5, -3, 118, 14);
        using var body = Shape.Union(Shape.Round(-98, -250, 196, 250, 10), Head(piece.Top));
        p.Form(body, t.Frame, 8);
        p.Box(-84, -238, 168, 222, 6, t.Dark.Light(.12f), 5, null, 2.8f);
        var keepsakes = piece.Keepsakes.Split(' ');
        // The seed comes from the piece itself: a theme word of five letters with Top.Arch gives 5
        // * 31 + 1 = 156. Reordering Top therefore reshuffles the books.
        var random = new Random(piece.Theme.Word.Length * 31 + (int)piece.Top);
        for (int shelf = 0; shelf < 3; shelf++)
        {
            // The floors lie at -164, -90 and -16. Books take the left on the first shelf, the
            // right on the second and the full width on the last, with the keepsake in the space
            // left over.
            float floor = -164 + shelf * 74;
            bool left = shelf % 2 == 0;
            if (shelf < 2)
                Icons.Draw(p.Canvas, keepsakes[shelf], left ? 50 : -50, floor - 27, 54);
            Books(
                p,
                t,
                random,
                shelf == 2 ? -78
                    : left ? -78
                    : -18,
                shelf == 2 ? 78
                    : left ? 18
                    : 78,
                floor
            );
            p.Box(-90, floor, 180, 10, 4, t.Frame.Light(.15f), 3, null, 2.8f);
        }
        p.Box(-106, -16, 212, 16, 6, t.Frame, 4);
        p.Form(t.Hem.Cloth(-84, -240, 168, 8, 9, 7).Soft(2), t.Cloth, 3, null, 2.8f);
        Emblems.Draw(p, t.Emblem, 0, piece.Top is Top.Flat ? -270 : -272, .95f);
    }

    /// <summary>
    /// Every outline reaches below -250, the top of the body, so that the union in Draw leaves no
    /// gap. Top.Flat has no arm of its own and gets the plain slab at the end.
    /// </summary>
    static SKPath Head(Top top) =>
        top switch
        {
            Top.Arch => "M-98,-240 C-96,-310 96,-310 98,-240 Z".Path(),
            Top.Gable => "M-122,-236 L0,-318 L122,-236 L112,-222 L-112,-222 Z".Soft(8),
            Top.Ears => "M-98,-236 L-94,-316 L-42,-268 L42,-268 L94,-316 L98,-236 Z".Soft(14),
            Top.Waves => Hem.Scallop.Cloth(-104, -20, 208, 24, 40, 4).At(0, -240, 1, 180),
            Top.Tower =>
                "M-104,-236 L-104,-300 L-72,-300 L-72,-276 L-36,-276 L-36,-300 L36,-300 L36,-276 L72,-276 L72,-300 L104,-300 L104,-236 Z".Soft(5),
            Top.Tree => Shape.Union(Shape.Oval(-60, -252, 56, 38), Shape.Oval(60, -252, 56, 38), Shape.Oval(0, -274, 66, 42)),
            Top.Boat => "M-98,-236 C-90,-276 -50,-300 0,-330 C50,-300 90,-276 98,-236 Z".Path(),
            _ => Shape.Round(-108, -262, 216, 24, 9),
        };

    static void Books(Pen p, Theme t, Random random, float from, float to, float floor)
    {
        SKColor[] colors = [t.Cloth, t.Soft, t.Glow, Pal.Rose, Pal.Lagoon, t.Cloth.Light(.35f)];
        // The copy replaces the local parameter, so the caller keeps its own line width.
        p = p with { Width = 2.4f };
        for (float x = from; x < to - 8; )
        {
            // Widths run from 12 to 18 and heights from 38 to 53, which fits the 64 free between
            // two boards. A book that would pass the end stops the row, leaving a small gap: at x
            // = 5 with w = 14 and to = 18, nothing more is placed.
            float w = 12 + random.Next(7),
                h = 38 + random.Next(16);
            if (x + w > to)
                break;
            var color = colors[random.Next(colors.Length)];
            // The loop changes x after this call, so the callback gets a copy that stays with its
            // own book.
            float at = x;
            p.Box(x, floor - h, w, h, 3, color, 2, q => q.Area(at, floor - h + 9, w, 4, color.Dark(.3f)));
            x += w + 1;
        }
    }
}
