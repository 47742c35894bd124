/*
 * Keeps each tail as a flat run of numbers, which Path hands to Shape.Ribbon to get an outline.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A tapered ribbon from the root: x, y and radius of each joint.</summary>
sealed record Tail(params float[] Joints)
{
    /// <summary>
    /// The numbers go in threes, so a new joint adds three. Long has 15, which makes five joints,
    /// from radius 8 at 0,0 to radius 9 at 54,-58, above the root because y grows downwards.
    /// </summary>
    public static readonly Tail Long = new(0, 0, 8, 22, 5, 9, 42, -8, 9.5f, 46, -36, 9.5f, 54, -58, 9),
        Plume = new(0, 0, 9, 22, 2, 14, 42, -16, 19, 46, -44, 18, 36, -64, 9),
        Bob = new(0, 0, 9, 14, -8, 12, 18, -18, 11),
        Hook = new(0, 0, 8, 20, 4, 9, 38, -12, 9, 40, -38, 9, 28, -50, 9, 18, -42, 8),
        Whip = new(0, 0, 6.5f, 24, 8, 6.5f, 50, -2, 6, 58, -28, 5.5f, 52, -54, 5, 60, -76, 4.5f),
        Kink = new(0, 0, 8, 24, 2, 9, 38, -18, 9, 28, -38, 9, 44, -56, 9),
        Fox = new(0, 0, 8, 24, 6, 15, 48, 0, 22, 66, -20, 19, 74, -44, 5),
        Puff = new(6, -4, 14, 9, -5, 14.5f),
        Feathers = new(0, 0, 8, 18, 0, 12, 40, -4, 13, 58, -10, 7),
        Tuft = new(0, 0, 5, 22, 10, 4.6f, 34, 24, 4, 38, 32, 9),
        Vine = new(0, 0, 4, 24, 6, 4, 42, -10, 4, 34, -24, 3.6f, 26, -14, 3.4f, 36, -8, 3),
        Stub = new(0, -4, 10, 8, -8, 9);

    public SKPath Path => Shape.Ribbon(Joints);
}
