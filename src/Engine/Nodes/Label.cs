using System.Numerics;

namespace Mewbay.Engine;

/// A rich text in a box. Without a size of its own it takes the size of its text.
public class Label : Node
{
    public TextStyle Style;

    /// How many letters show, -1 for all: a text that is being typed.
    public int Letters = -1;
    string text;
    (string Text, int Language) measuredFor;
    Vector2 measured;

    public Label(TextStyle style, string text = "") => (Style, this.text) = (style, text);

    public virtual string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value;
            (Parent as Stack)?.Changed();
        }
    }

    /// The size of the text on one line, or with lines as wide as `width`.
    public Vector2 Measure(float width = float.PositiveInfinity)
    {
        var type = World.Platform.Type;
        if (!float.IsInfinity(width))
            return type.Measure(Text, Style, width);
        var wanted = (Text, type.Language);
        if (measuredFor != wanted)
            (measuredFor, measured) = (wanted, type.Measure(Text, Style));
        return measured;
    }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        if (Text == "" || Letters == 0)
            return;
        var box = Box;
        var place = at;
        if (box == default)
        {
            box = Measure();
            place = Matrix3x2.CreateTranslation(-Pivot * box) * at;
        }
        list.Add(new(DrawKind.Text, Text, box, place, tint, window) { Style = Style, Letters = Letters });
    }
}
