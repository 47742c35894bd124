using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Art;

/// <summary>A letter or an icon in its place: `At` is the start of its base line, or the upper left corner of the icon.
/// `Number` says how many letters come before it.</summary>
public readonly record struct Letter(Font? Font, ushort Glyph, string Icon, Vector2 At, float Size, Rgba? Color, bool Bold, int Number);

/// <summary>A text set in a box, seen from the box's upper left corner. `Size` is the room that it takes.</summary>
public sealed record SetText(Letter[] Letters, Vector2 Size);
