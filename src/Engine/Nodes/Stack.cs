using System.Numerics;

namespace Mewbay.Engine;

/// <summary>Lays its children out side by side, in a row, a column or a grid, and takes the size that they need.</summary>
public class Stack : Node
{
    /// <summary>How many stand in a line before the next line begins: 1 is a column, 0 a single row.</summary>
    public int Columns;
    public Vector2 Gap;

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding;

    /// <summary>Where children stand across their line: 0 at its start, 1 at its end.</summary>
    public float Align = .5f;

    /// <summary>The smallest size that the stack takes.</summary>
    public Vector2 Least;
    bool waiting;

    public static Stack Row(float gap, params IEnumerable<Node> kids) => new() { Gap = new(gap), Kids = kids };

    public static Stack Column(float gap, params IEnumerable<Node> kids) =>
        new()
        {
            Columns = 1,
            Gap = new(gap),
            Kids = kids,
        };

    public static Stack Grid(int columns, float gap, params IEnumerable<Node> kids) =>
        new()
        {
            Columns = columns,
            Gap = new(gap),
            Kids = kids,
        };

    /// <summary>Lays out again before the next picture.</summary>
    public void Changed()
    {
        if (waiting)
            return;
        waiting = true;
        World.Unarranged.Add(this);
    }

    static Vector2 SizeOf(Node node) => node is Label label && label.Size == default ? label.Needs : node.Size;

    internal void Arrange()
    {
        waiting = false;
        var kids = Children.Where(c => c.On && !c.Loose).ToArray();
        var lines = kids.Chunk(Columns == 0 ? Math.Max(1, kids.Length) : Columns).ToArray();
        // All lines share their columns, so that a grid stands straight.
        var widths = new float[lines.Length == 0 ? 0 : lines[0].Length];
        foreach (var line in lines)
            for (int i = 0; i < line.Length; i++)
                widths[i] = Math.Max(widths[i], SizeOf(line[i]).X);
        float width = widths.Sum() + Gap.X * Math.Max(0, widths.Length - 1),
            y = Padding.Y;
        float spare = Columns == 1 ? Math.Max(0, Least.X - Padding.X - Padding.Z - width) : 0;
        foreach (var line in lines)
        {
            float x = Padding.X,
                height = line.Max(k => SizeOf(k).Y);
            for (int i = 0; i < line.Length; i++)
            {
                var size = SizeOf(line[i]);
                var corner =
                    Columns == 1
                        ? new Vector2(x + (width + spare - size.X) * Align, y)
                        : new(x + (widths[i] - size.X) / 2, y + (height - size.Y) * Align);
                line[i].Anchor = default;
                line[i].Position = corner + line[i].Pivot * size;
                x += widths[i] + Gap.X;
            }
            y += height + Gap.Y;
        }
        if (lines.Length > 0)
            y -= Gap.Y;
        Size = Vector2.Max(Least, new(width + Padding.X + Padding.Z, y + Padding.W));
    }
}
