/*
 * Holds the shared palette and the text styles built from it, along with small methods that derive
 * variants. Styles are made once, and a derivation goes through a with expression, which yields a
 * changed copy. A caller can therefore chain them, as in Type.Title.At(50), without altering what
 * others see.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The colours that the interface writes and paints with.</summary>
public static class Ink
{
    public static readonly Rgba Plum = Rgba.Hex("#4A2C40"),
        Slate = Rgba.Hex("#4F5F70"),
        Faint = Rgba.Hex("#8F7C8C"),
        Leaf = Rgba.Hex("#4E8A3E"),
        Red = Rgba.Hex("#C23B3B"),
        Bronze = Rgba.Hex("#8A5A22"),
        Butter = Rgba.Hex("#FFDF8E"),
        // What is still unknown shows its shape in it.
        Night = Rgba.Hex("#35263F"),
        Cream = Rgba.Hex("#FFF7E8");
}

/// <summary>The ways in which the house sets its texts. White letters carry an edge, dark ones none.</summary>
public static class Type
{
    /// <summary>
    /// Where a style starts from White, the with clause adds only what differs from that base, here
    /// the drop and the missing wrap.
    /// </summary>
    public static readonly TextStyle Title = White(54, "#123D43", 4.5f) with { Drop = 3, Wrap = false },
        Heading = new(Face.Title, 42, Ink.Plum),
        Button = White(36, "#3A2A3E", 3.2f) with { Drop = 2 },
        Number = new(Face.Title, 35, Ink.Plum) { Wrap = false },
        Name = new(Face.Title, 29, Ink.Plum),
        Body = new(Face.Body, 28, Ink.Slate),
        Message = new(Face.Body, 33, Ink.Slate),
        Talk = new(Face.Body, 40, Ink.Plum) { Align = default },
        Hud = White(28, "#4A2C40", 5) with { Wrap = false },
        Badge = new(Face.Title, 28, Rgba.White) { Wrap = false },
        Gain = new TextStyle(Face.Title, 44, Ink.Butter)
        {
            Edge = Ink.Plum,
            EdgeWidth = 6,
            Drop = 2,
            Wrap = false,
        },
        Toast = new(Face.Body, 32, Ink.Cream);

    /// <summary>
    /// Callers choose size, edge colour and edge width; face and letter colour stay fixed, which is
    /// why Gain, with its butter letters, is spelled out instead.
    /// </summary>
    static TextStyle White(float size, string edge, float width) => new(Face.Title, size, Rgba.White) { Edge = Rgba.Hex(edge), EdgeWidth = width };

    /// <summary>
    /// Align holds a horizontal and a vertical share, 0 for left or top and 1 for right or bottom.
    /// Each of these methods replaces one and keeps the other, so Left and Top combine in either
    /// order.
    /// </summary>
    public static TextStyle Left(this TextStyle style) => style with { Align = new(0, style.Align.Y) };

    public static TextStyle Right(this TextStyle style) => style with { Align = new(1, style.Align.Y) };

    public static TextStyle Top(this TextStyle style) => style with { Align = new(style.Align.X, 0) };

    public static TextStyle In(this TextStyle style, Rgba color) => style with { Color = color };

    public static TextStyle At(this TextStyle style, float size) => style with { Size = size };
}
