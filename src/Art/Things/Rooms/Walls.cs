/*
 * Paints a wall 1080 wide and 500 high: printed paper above, a wainscot below, a rail between them
 * and a skirting at the foot. The families pair a paper with a panel and six colours; Draw lays
 * the grounds and has Print and Wainscot add the patterns. Its order matters, since the ground of
 * the wainscot hides what the print leaves below the rail, and rail and skirting cover the edges
 * of the panel.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Wallpaper with its wainscot. It stays quiet: pattern and ground differ by a few per cent.</summary>
static class Walls
{
    /// <summary>
    /// Print draws Stripes, Planks and Shoji as bars and the others as motifs on a grid; a value
    /// without a case there prints nothing.
    /// </summary>
    enum Paper
    {
        Paws,
        Stripes,
        Shoji,
        Planks,
        Waves,
        Bats,
        Snow,
        Stars,
        Damask,
        Clouds,
        Blossoms,
    }

    enum Panel
    {
        Fields,
        Planks,
        Bamboo,
        Tiles,
        Stones,
        Scallops,
    }

    /// <summary>Colours: wall above and below, print, wainscot above and below, rail.</summary>
    sealed record Wall(Paper Paper, Panel Panel, string Colors);

    /// <summary>
    /// Heights count down from the top of the wall: the paper ends at Rail and the floor begins at
    /// Foot.
    /// </summary>
    const float Wide = 1080,
        Foot = 500,
        Rail = 400;

    /// <summary>
    /// Keys need to be unique only within a family: stripes and damask return in Hair with other
    /// colours.
    /// </summary>
    public static readonly Family Massage = Furniture.Family<Wall>(
        "wallpaper",
        new()
        {
            ["paws"] = new(Paper.Paws, Panel.Fields, "A9D3C4 CBE6D6 8FC0B0 F7E6C9 E8CDA4 D9B586"),
            ["stripes"] = new(Paper.Stripes, Panel.Planks, "BCD7EA DCEBF3 A5C7DF FFF6E6 EFDDC2 C9D9E4"),
            ["shoji"] = new(Paper.Shoji, Panel.Bamboo, "F3E6C6 FBF3DC CFAF7E D3C184 B7A365 8E6E4E"),
            ["waves"] = new(Paper.Waves, Panel.Scallops, "9FD6D8 CDEDEA 86C3C8 FBD8D0 F3B8B2 FFF4EA"),
            ["bats"] = new(Paper.Bats, Panel.Stones, "A08BB8 C5B2CF 8C76A6 8E7C98 75647F F0A45C"),
            ["snowfall"] = new(Paper.Snow, Panel.Fields, "B7D2C2 DCE9DC 9DBFAE C96A63 A94C4C FFF4E4"),
            ["stars"] = new(Paper.Stars, Panel.Tiles, "8F8CCB C1BAE6 7C79BC E7E2FA C9C2EA F7CB62"),
            ["damask"] = new(Paper.Damask, Panel.Fields, "E3A9A8 F4CFC3 D49594 FBE9C6 EBC98D E9BB4E"),
        },
        Draw
    );

    public static readonly Family Rest = Furniture.Family<Wall>(
        "restwallpaper",
        new()
        {
            ["clouds"] = new(Paper.Clouds, Panel.Planks, "C3B9DE EBD5DC B2A7D1 E9C9A2 D3A97C B98558"),
            ["stars"] = new(Paper.Stars, Panel.Fields, "8E9ACB C9C6E6 7F8BBD F4E3D0 DDC2A4 C9A377"),
            ["blossom"] = new(Paper.Blossoms, Panel.Bamboo, "F0C9CE FBE6DE E2B0B9 DCCB8E BFA968 9B7A52"),
            ["bats"] = new(Paper.Bats, Panel.Stones, "8D80B4 BFAAC8 7A6DA3 8E7C98 75647F A6C95B"),
        },
        Draw
    );

    public static readonly Family Hair = Furniture.Family<Wall>(
        "hairwallpaper",
        new()
        {
            ["stripes"] = new(Paper.Stripes, Panel.Tiles, "F6CFCF FCE7DF EFBDBF FFF7F0 EFD9D3 F08F92"),
            ["damask"] = new(Paper.Damask, Panel.Fields, "B9DDD3 DDF0E4 A2CDC1 FFF3DC EBD3AC E9BB4E"),
            ["planks"] = new(Paper.Planks, Panel.Scallops, "F7DCA4 FDEFC9 EFCB86 9FD6D8 7CBFC6 FFF7E8"),
            ["stars"] = new(Paper.Stars, Panel.Tiles, "6E6496 A992BE 5E5486 E592B2 C8769A F7CB62"),
        },
        Draw
    );

    static void Draw(Pen p, Wall wall)
    {
        // All six colours are needed, in the order given at Wall, parted by single spaces and
        // without the #.
        SKColor[] colors = [.. wall.Colors.Split(' ').Select(x => Pal.Hex("#" + x))];
        // The origin comes in at the middle of the wall's foot; from here on 0, 0 is the top left
        // corner.
        p.Canvas.Translate(-Wide / 2, -Foot);
        // The gradient runs to the foot though the paper shows only down to the rail, so it gets
        // four fifths of the way to the second colour.
        using (var paper = Ink.Grad(0, 0, 0, Foot, colors[0], colors[1]))
            p.Canvas.DrawRect(0, 0, Wide, Foot, paper);
        Print(p, wall.Paper, colors[2].A(.55f));
        // A shadow that deepens over the 34 above the rail. It follows the print so as to darken
        // that too.
        using (var soft = Ink.Grad(0, Rail - 34, 0, Rail, Pal.Hex("#7B4F7A").A(0), Pal.Hex("#7B4F7A").A(.14f)))
            p.Canvas.DrawRect(0, Rail - 34, Wide, 34, soft);
        // Has to follow Print, as it covers the motifs that hang below the rail.
        using (var boards = Ink.Grad(0, Rail, 0, Foot, colors[3], colors[4]))
            p.Canvas.DrawRect(0, Rail, Wide, Foot - Rail, boards);
        Wainscot(p, wall.Panel, colors[4].Dark(.16f), colors[3].Light(.5f));
        // Rail and skirting share a colour and have a light line along the top. They come after
        // the panel, whose lines run right up to them.
        p.Area(0, Rail, Wide, 11, colors[5]);
        p.Area(0, Rail, Wide, 4, Pal.White.A(.5f));
        p.Area(0, Foot - 14, Wide, 14, colors[5]);
        p.Area(0, Foot - 14, Wide, 4, Pal.White.A(.35f));
    }

    static void Print(Pen p, Paper paper, SKColor ink)
    {
        switch (paper)
        {
            case Paper.Stripes:
                // Print and ground take 36 each. The width holds this pair exactly 15 times, so
                // the left edge starts with print and the right one ends with ground.
                for (int x = 0; x < Wide; x += 72)
                    p.Area(x, 0, 36, Rail, ink.A(.45f));
                return;
            case Paper.Planks:
                for (int x = 0; x <= Wide; x += 90)
                    p.Area(x, 0, 5, Rail, ink);
                return;
            case Paper.Shoji:
                for (int x = 0; x <= Wide; x += 180)
                    p.Area(x - 7, 0, 14, Rail, ink.A(.95f));
                for (int x = 60; x <= Wide; x += 60)
                    p.Area(x - 2, 0, 4, Rail, ink);
                // Crossbars at 60, 144, 228, 312 and 396; the last one ends just at the rail.
                for (int y = 60; y < Rail; y += 84)
                    p.Area(0, y, Wide, 4, ink);
                return;
        }
        // Odd rows are moved by 54, half the pitch. The sixth row is centred at 400, on the rail,
        // so only its upper part stays in view.
        for (int row = 0; row < 6; row++)
        for (int i = 0; i < 11; i++)
        {
            float x = i * 108 + row % 2 * 54,
                y = row * 76 + 20;
            switch (paper)
            {
                // One place in three gets a paw; counting with i + row moves them sideways from
                // row to row. The next case takes the places left over.
                case Paper.Paws when (i + row) % 3 == 0:
                    p.Paw(x, y, 1.1f, ink);
                    break;
                case Paper.Paws:
                    p.Flat("M0,14 C-3,0 4,-14 14,-16 C16,-4 10,8 0,14 C-10,8 -16,-4 -14,-16 C-4,-14 3,0 0,14 Z".Path().At(x, y), ink);
                    break;
                case Paper.Waves:
                    // Three arcs, one inside the other. Control points at 1.3 r give a crest of
                    // about .98 r, nearly a half circle. Invariant is needed because 36 * 1.3 is
                    // 46.8, and a decimal comma would split that number.
                    foreach (int r in new[] { 50, 36, 22 })
                        p.Edge(Shape.Svg(FormattableString.Invariant($"M{-r},0 C{-r},{-r * 1.3f} {r},{-r * 1.3f} {r},0")).At(x, y + 30), ink, 4);
                    break;
                case Paper.Bats:
                    // The tilt depends on the column alone and stays between -15 and 14: -15, -8,
                    // -1, 6, 13, -10 and so on.
                    p.Flat(
                        "M0,9 C-4,0 -13,2 -24,-8 C-12,-11 -7,-8 -5,-14 L0,-8 L5,-14 C7,-8 12,-11 24,-8 C13,2 4,0 0,9 Z"
                            .Path()
                            .At(x, y, 1, i * 7 % 30 - 15),
                        ink
                    );
                    break;
                case Paper.Snow:
                    p.Flat(Shape.Star(x, y, 16, .28f, 6), ink);
                    p.Dot(x + 54, y, 4, ink);
                    break;
                case Paper.Stars:
                    p.Flat(Shape.Star(x, y, (i + row) % 3 == 0 ? 18 : 10, .34f, 4), ink);
                    p.Dot(x + 40, y + 26, 3.4f, ink);
                    break;
                case Paper.Damask:
                    p.Flat(
                        "M0,-34 C16,-14 30,-16 26,2 C24,14 10,12 8,4 C8,18 4,24 0,32 C-4,24 -8,18 -8,4 C-10,12 -24,14 -26,2 C-30,-16 -16,-14 0,-34 Z"
                            .Path()
                            .At(x, y, 1, 180),
                        ink
                    );
                    break;
                case Paper.Clouds:
                    Bay.Cloud(p, x, y, (i + row) % 3 == 0 ? 1 : .66f, ink);
                    break;
                case Paper.Blossoms:
                    p.Flat(Shape.SoftStar(x, y, 17, .56f), ink);
                    p.Flat(Shape.SoftStar(x + 44, y + 24, 9, .56f), ink);
                    break;
            }
        }
    }

    static void Wainscot(Pen p, Panel panel, SKColor line, SKColor light)
    {
        // The panel has the 75 units from 411, under the rail, to 486, where the skirting begins.
        float top = Rail + 11,
            high = Foot - 14 - top;
        switch (panel)
        {
            case Panel.Fields:
                // Fields 50 high leave 13 above and 12 below. Nine at a pitch of 122 reach 1086, a
                // little past the right edge.
                for (int i = 0; i < 9; i++)
                    p.Edge(Shape.Round(i * 122 + 6, top + 13, 104, 50, 10), line.A(.8f), 3);
                break;
            case Panel.Planks:
                for (int x = 0; x <= Wide; x += 54)
                {
                    // The dark line is the groove, and the light one beside it the lit edge of the
                    // next board.
                    p.Area(x, top, 3, high, line.A(.8f));
                    p.Area(x + 3, top, 4, high, light.A(.5f));
                }
                break;
            case Panel.Bamboo:
                for (int i = 0; i < 30; i++)
                {
                    p.Area(i * 36, top, 3, high, line);
                    p.Area(i * 36 + 8, top, 6, high, light.A(.45f));
                    // i * 29 % 42 scatters the knots, beginning 0, 29, 16, 3. It is at most 41, so
                    // the lowest knot ends at top + 63, clear of the skirting.
                    p.Area(i * 36, top + 18 + i * 29 % 42, 36, 4, line.A(.8f));
                }
                break;
            case Panel.Tiles:
                // Two rows of twenty. Adding i / 20 makes the checker: twenty is even, so without
                // it both rows would be coloured alike.
                for (int i = 0; i < 40; i++)
                    p.Flat(Shape.Round(i % 20 * 54 + 3, top + 4 + i / 20 * 37, 48, 32, 5), (i + i / 20) % 2 == 0 ? light.A(.6f) : line.A(.22f));
                break;
            case Panel.Stones:
                // Three courses of twelve stones, ending at top + 74, within the 75. i / 12 * 46 %
                // 92 gives 0, 46, 0, so the middle course is moved by half a pitch.
                for (int i = 0; i < 36; i++)
                    p.Flat(
                        Shape.Round(i % 12 * 92 - 20 + i / 12 * 46 % 92, top + 3 + i / 12 * 25, 86, 21, 9),
                        i * 7 % 3 == 0 ? light.A(.45f) : line.A(.3f)
                    );
                break;
            case Panel.Scallops:
                // Goes from the bottom row up, so upper scales are painted over lower ones. The
                // lowest row is centred at top + 48 with a radius of 27 and so just touches the
                // skirting at top + 75.
                for (int row = 2; row >= 0; row--)
                for (int i = 0; i < 22; i++)
                    p.Edge(Shape.Oval(i * 54 + row % 2 * 27, top + row * 27 - 6, 27, 27), row == 1 ? light.A(.7f) : line.A(.6f), 3);
                break;
        }
    }
}
