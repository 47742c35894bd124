using System.Numerics;

namespace Mewbay.Engine;

/// Title: headings, numbers and buttons. Body: running text.
public enum Face
{
    Title,
    Body,
}

/// How a text is set. White text carries an `Edge`, dark text none.
public sealed record TextStyle(Face Face, float Size, Rgba Color)
{
    public Rgba Edge { get; init; } = Rgba.None;
    public float EdgeWidth { get; init; }

    /// How far below the letters their shadow lies; 0 for none.
    public float Drop { get; init; }

    /// Where the text stands in its box: (0,0) top left, (.5,.5) centre, (1,1) bottom right.
    public Vector2 Align { get; init; } = new(.5f);
    public bool Wrap { get; init; } = true;

    /// The text shrinks to fit its box, down to this share of its size.
    public float Smallest { get; init; } = .6f;

    /// Which set `<sprite=0>` takes its pictures from; a set is a list of icon names.
    public IReadOnlyList<string> Icons { get; init; } = [];
}

/// Measures and breaks text without drawing it. Language numbers run from 0 to 13.
public interface ITypesetter
{
    /// Decides which fonts are asked first.
    int Language { get; set; }

    /// The size that a text takes when its lines may be `width` wide.
    Vector2 Measure(string text, TextStyle style, float width = float.PositiveInfinity);

    /// How many letters a reader sees: what DrawItem.Letters counts.
    int Letters(string text);
}
