using System.Numerics;

namespace Mewbay.Engine;

/// <summary>Title: headings, numbers and buttons. Body: running text.</summary>
public enum Face
{
    Title,
    Body,
}

/// <summary>How a text is set. White text carries an `Edge`, dark text none.</summary>
public sealed record TextStyle(Face Face, float Size, Rgba Color)
{
    public Rgba Edge { get; init; } = Rgba.None;
    public float EdgeWidth { get; init; }

    /// <summary>How far below the letters their shadow lies; 0 for none.</summary>
    public float Drop { get; init; }

    /// <summary>Where the text stands in its box: (0,0) top left, (.5,.5) centre, (1,1) bottom right.</summary>
    public Vector2 Align { get; init; } = new(.5f);
    public bool Wrap { get; init; } = true;

    /// <summary>A text shrinks to fit its box, down to this size: smaller ones can't be read in a small window.</summary>
    public const float Smallest = 28;

    /// <summary>Which set `&lt;sprite=0>` takes its pictures from; a set is a list of icon names.</summary>
    public IReadOnlyList<string> Icons { get; init; } = [];
}

/// <summary>Measures and breaks text without drawing it. Language numbers run from 0 to 13.</summary>
public interface ITypesetter
{
    /// <summary>Decides which fonts are asked first.</summary>
    int Language { get; set; }

    /// <summary>The size that a text takes when its lines may be `width` wide.</summary>
    Vector2 Measure(string text, TextStyle style, float width = float.PositiveInfinity);

    /// <summary>How many letters a reader sees: what DrawItem.Letters counts.</summary>
    int Letters(string text);
}
