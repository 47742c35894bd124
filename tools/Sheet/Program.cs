using Mewbay.Art;
using SkiaSharp;

// Draws all pictures of a family side by side: dotnet run --project tools/Sheet -- OUT.png FAMILY [width] [height] [words that names must hold]
if (args is not [var file, var word, ..])
{
    Console.WriteLine("usage: OUT.png FAMILY [width] [height] [FILTER]\nfamilies: " + string.Join(' ', Sprites.Families.Select(f => f.Word)));
    return 2;
}
float w = args.Length > 2 ? float.Parse(args[2]) : 160, h = args.Length > 3 ? float.Parse(args[3]) : w;
var names = Sprites.Families.Single(f => f.Word == word).Names.Where(n => args.Length < 5 || n.Contains(args[4])).ToArray();
const float Gap = 24, Label = 26;
int columns = Math.Max(1, Math.Min(names.Length, (int)(1600 / (w + Gap)))), rows = (names.Length + columns - 1) / columns;
using var surface = SKSurface.Create(new SKImageInfo((int)(columns * (w + Gap) + Gap), (int)(rows * (h + Gap + Label) + Gap)));
var c = surface.Canvas;
c.Clear(SKColor.Parse("#FBEBD3"));
using var font = new SKFont(SKTypeface.Default, 17);
using var ink = new SKPaint { Color = SKColor.Parse("#4A2C40"), IsAntialias = true };
for (int i = 0; i < names.Length; i++)
{
    float x = Gap + i % columns * (w + Gap), y = Gap + i / columns * (h + Gap + Label);
    c.Save();
    c.Translate(x, y);
    Sprites.Draw(c, word + "/" + names[i], w, h);
    c.Restore();
    c.DrawText(names[i], x + w / 2, y + h + 18, SKTextAlign.Center, font, ink);
}
using var image = surface.Snapshot();
using var data = image.Encode(SKEncodedImageFormat.Png, 90);
File.WriteAllBytes(file, data.ToArray());
Console.WriteLine($"{names.Length} pictures in {file}");
return 0;
