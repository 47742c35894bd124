using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody's photograph in the album, or the place that waits for it.</summary>
public sealed class Photo : Button
{
    public static readonly Rgba Unknown = Rgba.Hex("#3A2A4A");
    static readonly string[] colors = ["mist", "butter", "blush", "lilac"];

    /// <summary>Nobody glues quite straight.</summary>
    static readonly float[] turns = [-1.6f, .9f, 1.8f, -.7f, 1.2f, -2, .5f];

    public Photo(Entry entry, int number)
    {
        (Size, Culls, Name) = (new(266, 342), true, entry.Name);
        string color = colors[number % colors.Length];
        var print = Add(new Skin(entry.Known ? "print-" + color : "print-none") { Grow = new(1), Turn = entry.Known ? turns[number % turns.Length] : 0 });
        print.Add(new Sprite("portrait/" + entry.Look, 236, 226) { Tint = entry.Known ? Rgba.White : Unknown }).At(133, 136);
        print.Add(new Words(Type.Name, entry.Known ? entry.Name : "???") { Size = new(240, 82) }).At(133, 296);
        if (entry.Known)
            print.Add(number % 3 == 1 ? new Skin("tape-" + color, 104, 32) { Turn = -3 } : new Skin("corners", Size.X, Size.Y)).At(133, number % 3 == 1 ? 2 : Size.Y / 2);
        var mark = Add(new Badge(Texts.Get("Badge_New"), 42) { Text = Texts.Get("Badge_New"), Pivot = new(1, .5f), Position = new(6, 16) });
        mark.On = entry.Meet() | (entry.Known && entry.NewClothes);
        Tap = () =>
        {
            Kit.Click();
            UI_DictionaryInfo.Open(entry);
            mark.On = false;
        };
    }
}
