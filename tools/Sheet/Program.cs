/*
 * Draws pictures with Sprites.Draw onto one SkiaSharp surface and writes it out as a PNG. The
 * second argument picks the path: "move" hands over to Film, which poses a figure at several
 * moments through Figures.Pose, and another word is looked up as a family, whose pictures are laid
 * out in a grid above their names. Both paths end in Save.
 */
using Mewbay.Art;
using SkiaSharp;

// Draws all pictures of a family side by side: dotnet run --project tools/Sheet -- OUT.png FAMILY [width] [height] [words that names must hold]
// Or a character's movements, each in eight moments: dotnet run --project tools/Sheet -- OUT.png move guest/07
if (args is not [var file, var word, ..])
{
    Console.WriteLine(
        "usage: OUT.png FAMILY [width] [height] [FILTER] or OUT.png move LOOK\nfamilies: " + string.Join(' ', Sprites.Families.Select(f => f.Word))
    );
    return 2;
}
if (word == "move")
{
    Film(file, args[2]);
    return 0;
}
float w = args.Length > 2 ? float.Parse(args[2]) : 160,
    h = args.Length > 3 ? float.Parse(args[3]) : w;
// Single throws if no family has this word. The filter is the fifth argument, so width and height
// must be given before it.
var names = Sprites.Families.Single(f => f.Word == word).Names.Where(n => args.Length < 5 || n.Contains(args[4])).ToArray();
const float Gap = 24,
    Label = 26;
// As many columns as fit in 1600, no more than there are pictures, and at least one so that the
// division holds when no name matches. With w = 160 that is 1600 / 184, so 8; 20 names then take
// (20 + 7) / 8 = 3 rows.
int columns = Math.Max(1, Math.Min(names.Length, (int)(1600 / (w + Gap)))),
    rows = (names.Length + columns - 1) / columns;
using var surface = SKSurface.Create(new SKImageInfo((int)(columns * (w + Gap) + Gap), (int)(rows * (h + Gap + Label) + Gap)));
var c = surface.Canvas;
c.Clear(SKColor.Parse("#FBEBD3"));
using var font = new SKFont(SKTypeface.Default, 17);
using var ink = new SKPaint { Color = SKColor.Parse("#4A2C40"), IsAntialias = true };
for (int i = 0; i < names.Length; i++)
{
    float x = Gap + i % columns * (w + Gap),
        y = Gap + i / columns * (h + Gap + Label);
    c.Save();
    c.Translate(x, y);
    Sprites.Draw(c, word + "/" + names[i], w, h);
    c.Restore();
    c.DrawText(names[i], x + w / 2, y + h + 18, SKTextAlign.Center, font, ink);
}
Save(surface, file);
Console.WriteLine($"{names.Length} pictures in {file}");
return 0;

static void Film(string file, string look)
{
    const int Moments = 8,
        Width = 280,
        Height = 260;
    using var surface = SKSurface.Create(new SKImageInfo(Moments * Width, Figures.Clips.Count * Height));
    var c = surface.Canvas;
    c.Clear(SKColor.Parse("#FBEBD3"));
    using var font = new SKFont(SKTypeface.Default, 17);
    using var ink = new SKPaint { Color = SKColor.Parse("#4A2C40"), IsAntialias = true };
    var parts = new List<FigurePart>();
    for (int row = 0; row < Figures.Clips.Count; row++)
    {
        c.DrawText(Figures.Clips[row], 10, row * Height + 24, SKTextAlign.Left, font, ink);
        for (int i = 0; i < Moments; i++)
        {
            // One list serves all poses, so it is emptied first, or parts of the last moment would
            // be drawn again.
            parts.Clear();
            Figures.Pose(look, Figures.Clips[row], i * .11f, parts);
            foreach (var part in parts)
            {
                var at = part.At;
                c.Save();
                c.Translate((i + .5f) * Width, (row + 1) * Height - 20);
                // SKMatrix takes its values row by row with the shift third, so M21 comes before
                // M12. As this follows Translate, a part is first placed within the figure, and
                // then the figure in its cell.
                c.Concat(new SKMatrix(at.M11, at.M21, at.M31, at.M12, at.M22, at.M32, 0, 0, 1));
                Sprites.Draw(c, part.Sprite, part.Size.X, part.Size.Y);
                c.Restore();
            }
        }
    }
    Save(surface, file);
}

static void Save(SKSurface surface, string file)
{
    using var image = surface.Snapshot();
    using var data = image.Encode(SKEncodedImageFormat.Png, 90);
    File.WriteAllBytes(file, data.ToArray());
}
