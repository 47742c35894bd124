/*
 * Paints the floor of a room, 1080 wide and 1420 deep, in one of several patterns. The families
 * list named looks and hand the chosen one to Draw, which lays the ground colours, cuts the depth
 * into rows, has Row add the pattern to each, and then shades the strip under the wall. Row works
 * in translucent colours, so the ground shows through. One Random goes from Draw through the rows,
 * so the order in which they call it decides the picture.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Floors run from the foot of the wall to the player's paws, so boards and tiles grow on the way.</summary>
static class Floors
{
    /// <summary>
    /// Row chooses by these in a switch without a default, so a value added here without a case
    /// there leaves bare ground.
    /// </summary>
    enum Lay
    {
        Boards,
        Parquet,
        Tatami,
        Tiles,
        Stones,
        Sand,
        Clouds,
        Checker,
    }

    /// <summary>Colours: far and near ground, joints.</summary>
    sealed record Floor(Lay Lay, string Colors);

    /// <summary>
    /// Deep and the 500 of a wall together make the 1920 of a whole room picture.
    /// </summary>
    const float Wide = 1080,
        Deep = 1420;

    public static readonly Family Massage = Furniture.Family<Floor>(
        "floor",
        new()
        {
            ["boards"] = new(Lay.Boards, "E9C79C F3D8B0 C4935F"),
            ["parquet"] = new(Lay.Parquet, "D9D2C6 EFE9DE B3A58E"),
            ["tatami"] = new(Lay.Tatami, "CFCB96 E2DEB2 9A9A5E"),
            ["sand"] = new(Lay.Sand, "EFD7A8 F9E8C6 D9B57C"),
            ["cobbles"] = new(Lay.Stones, "B9A6B8 D3C2CC 8D7A92"),
            ["cherrywood"] = new(Lay.Boards, "DDAE8C EBC6A6 B0714F"),
            ["clouds"] = new(Lay.Clouds, "A9A5DC D2CBF0 8E88CC"),
            ["checkers"] = new(Lay.Checker, "EBC9B4 F9E6D4 D39C8C"),
        },
        Draw
    );

    public static readonly Family Rest = Furniture.Family<Floor>(
        "restfloor",
        new()
        {
            ["boards"] = new(Lay.Boards, "C99C7C DDB793 9B6A4C"),
            ["tatami"] = new(Lay.Tatami, "C9C59C DCD8B8 93935F"),
            ["parquet"] = new(Lay.Parquet, "D9B5A6 EACFC0 B07F72"),
            ["cobbles"] = new(Lay.Stones, "A395B4 C2B4C9 7D6D90"),
        },
        Draw
    );

    public static readonly Family Hair = Furniture.Family<Floor>(
        "hairfloor",
        new()
        {
            ["checkers"] = new(Lay.Checker, "F3D6D2 FDEEE8 E3A9A8"),
            ["tiles"] = new(Lay.Tiles, "CFE5DC E8F4EC 98C2B4"),
            ["boards"] = new(Lay.Boards, "EBCB98 F7E2BC C99A5C"),
            ["mosaic"] = new(Lay.Tiles, "B7A4C8 D6C6DE 8E7BA6"),
        },
        Draw
    );

    static void Draw(Pen p, Floor floor)
    {
        // Needs three colours, parted by single spaces and written without the #; with fewer, an
        // index below fails.
        SKColor[] colors = [.. floor.Colors.Split(' ').Select(x => Pal.Hex("#" + x))];
        // The origin comes in at the middle of the top edge; from here on x runs from 0 at the
        // left to 1080.
        p.Canvas.Translate(-Wide / 2, 0);
        using (var ground = Ink.Grad(0, 0, 0, Deep, colors[0], colors[1]))
            p.Canvas.DrawRect(0, 0, Wide, Deep, ground);
        var joint = colors[2];
        // The fixed seed gives the same boards and stones at each drawing. One call more or less
        // in Row shifts what is drawn after it.
        var random = new Random(4);
        int row = 0;
        // Rows start at 0, 40, 82.2, 126.6: y moves on by the old height before h grows. The 23rd
        // and last starts at about 1388 and is 88 high, so it runs past Deep.
        for (float y = 0, h = 40; y < Deep; y += h, h += 2.2f, row++)
            Row(p, floor.Lay, y, h, row, joint, random);
        // Comes after the rows so that the shadow darkens the pattern too.
        using var shade = Ink.Grad(0, 0, 0, 60, Pal.Hex("#7B4F7A").A(.30f), Pal.Hex("#7B4F7A").A(0));
        p.Canvas.DrawRect(0, 0, Wide, 60, shade);
    }

    static void Row(Pen p, Lay lay, float y, float h, int row, SKColor joint, Random random)
    {
        switch (lay)
        {
            case Lay.Boards:
                // Starts up to 299 left of the edge, so the joints of neighbouring rows seldom
                // line up. Boards are 260 to 479 wide, and the last may overrun the right edge.
                for (float x = -random.Next(300); x < Wide; )
                {
                    float w = 260 + random.Next(220);
                    // Darkened by 8 to 17 per cent or lightened by 5 to 12, chosen anew for each
                    // board.
                    p.Flat(
                        Shape.Round(x + 2, y + 2, w - 4, h - 3, 5),
                        random.Next(2) == 0 ? joint.A(.08f + random.Next(10) * .01f) : Pal.White.A(.05f + random.Next(8) * .01f)
                    );
                    p.Line(joint.A(.26f), 2, x + 30, y + h * .4f, x + w * .4f, y + h * .46f, x + w * .7f, y + h * .38f);
                    x += w;
                }
                p.Area(0, y, Wide, 2.4f, joint.A(.45f));
                break;
            case Lay.Parquet:
                // Cells are squares of side h, so fewer fit into the nearer rows. The parity of i
                // + row decides whether the band rises or falls, which makes the zigzag.
                for (int i = 0; i * h < Wide + h; i++)
                    p.Flat(
                        (i + row) % 2 == 0
                            ? Shape.Poly(i * h, y + h, i * h + h, y, i * h + h, y + h * .5f, i * h + h * .5f, y + h)
                            : Shape.Poly(i * h, y, i * h + h, y + h, i * h + h * .5f, y + h, i * h, y + h * .5f),
                        joint.A(.15f)
                    );
                p.Area(0, y, Wide, 2.4f, joint.A(.25f));
                break;
            case Lay.Tatami:
                // A mat is four rows deep. The border falls on rows 0, 4, 8, and the seams jump
                // between 360 and 900 and 180 and 720 with each new row of mats.
                if (row % 4 == 0)
                    p.Area(0, y, Wide, 12, joint.A(.65f));
                p.Area((row / 4 % 2 == 0 ? 360 : 180) - 6, y, 12, h, joint.A(.65f));
                p.Area((row / 4 % 2 == 0 ? 900 : 720) - 6, y, 12, h, joint.A(.65f));
                for (float line = y + 6; line < y + h; line += 7)
                    p.Area(0, line, Wide, 1.6f, joint.A(.16f));
                break;
            case Lay.Tiles:
            case Lay.Checker:
                // A tile spans two rows and is drawn from the even one.
                if (row % 2 == 1)
                    break;
                // Ten tiles of 108 fill the width. Checker takes every second one; for Tiles the
                // formula picks one in four, a column further right in each row of tiles: 0, 4, 8,
                // then 1, 5, 9.
                for (int i = 0; i < 10; i++)
                    if (lay == Lay.Checker ? (i + row / 2) % 2 == 0 : (i * 3 + row / 2 * 5) % 4 == 0)
                        p.Flat(Shape.Round(i * 108 + 2, y + 2, 104, h * 2 - 2, 8), joint.A(lay == Lay.Checker ? .30f : .18f));
                if (lay == Lay.Tiles)
                {
                    p.Area(0, y, Wide, 3, joint.A(.4f));
                    // The odd row is 2.2 higher than this one, so h * 2 + 2 all but reaches the
                    // next pair: 82 of 82.2 at the start.
                    for (int i = 0; i < 10; i++)
                        p.Area(i * 108 - 1, y, 3, h * 2 + 2, joint.A(.4f));
                }
                break;
            case Lay.Stones:
                // Widths of 1.5 to 2.5 times the row height keep the proportions as the stones
                // grow: 60 to 100 in the first row.
                for (float x = -random.Next(90); x < Wide; )
                {
                    float w = h * (1.5f + random.NextSingle());
                    p.Flat(Shape.Round(x + 3, y + 3, w - 6, h - 5, h * .36f), random.Next(2) == 0 ? Pal.White.A(.16f) : joint.A(.2f));
                    x += w;
                }
                break;
            case Lay.Sand:
                for (int i = 0; i < 5; i++)
                {
                    float x = random.Next(1080),
                        dy = y + random.Next((int)h);
                    p.Line(joint.A(.4f), 3, x - 70, dy, x - 30, dy - 6, x + 10, dy, x + 60, dy - 4);
                    p.Dot(random.Next(1080), y + random.Next((int)h), 3, joint.A(.5f));
                }
                break;
            case Lay.Clouds:
                // Every third row gets clouds, each time 11 further right: row 3 gives 201 % 190 =
                // 11, row 6 gives 22. The star below is outside this condition and comes in every
                // row.
                if (row % 3 == 0)
                    for (int i = 0; i < 5; i++)
                        Bay.Cloud(p, i * 250 + row * 67 % 190, y + 20, h / 42, Pal.White.A(.24f));
                p.Flat(Shape.Star(random.Next(1080), y + h / 2, 9, .34f, 4), Pal.Butter.A(.7f));
                break;
        }
    }
}
