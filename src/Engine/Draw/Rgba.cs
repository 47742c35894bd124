/*
 * Holds a colour as four bytes, read from hex text, faded by its alpha or multiplied channel by
 * channel with a tint.
 */
using System.Globalization;

namespace Mewbay.Engine;

/// <summary>A colour with straight (not premultiplied) alpha.</summary>
public readonly record struct Rgba(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Rgba White = new(255, 255, 255),
        Black = new(0, 0, 0),
        None = new(255, 255, 255, 0);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Rgba Hex(string text)
    {
        var n = uint.Parse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        // Seven characters leave alpha at 255; longer text has alpha in its lowest byte.
        return text.Length > 7 ? new((byte)(n >> 24), (byte)(n >> 16), (byte)(n >> 8), (byte)n) : new((byte)(n >> 16), (byte)(n >> 8), (byte)n);
    }

    /// <summary>
    /// The half rounds to nearest: 255 at .5 gives 127.5 + .5 = 128.
    /// </summary>
    public Rgba Fade(float alpha) => this with { A = (byte)Math.Clamp(A * alpha + .5f, 0, 255) };

    /// <summary>This colour seen through a tint.</summary>
    public static Rgba operator *(Rgba a, Rgba b) =>
        new((byte)(a.R * b.R / 255), (byte)(a.G * b.G / 255), (byte)(a.B * b.B / 255), (byte)(a.A * b.A / 255));
}
