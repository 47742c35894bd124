using System.Numerics;

namespace Mewbay.Engine;

/// <summary>A rich text in a box. Without a size of its own it takes the room that its text needs.</summary>
public class Label : Node
{
    public TextStyle Style;

    /// <summary>Lines are at most this wide when the label has no size; 0 for a single line.</summary>
    public float WrapAt;

    /// <summary>How many letters show, -1 for all: a text that is being typed.</summary>
    public int Letters = -1;
    string text;
    (string, float, int, TextStyle?) measuredFor;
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

    /// <summary>The room that the text needs.</summary>
    public Vector2 Needs
    {
        get
        {
            var type = World.Platform.Type;
            var wanted = (Text, WrapAt, type.Language, Style);
            if (measuredFor == wanted)
                return measured;
            measured = type.Measure(Text, Style, WrapAt > 0 ? WrapAt : float.PositiveInfinity);
            if (WrapAt > 0)
                measured.X = WrapAt;
            measuredFor = wanted;
            return measured;
        }
    }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        if (Text == "" || Letters == 0)
            return;
        var box = Box;
        var place = at;
        if (box == default)
        {
            box = Needs;
            place = Matrix3x2.CreateTranslation(-Pivot * box) * at;
        }
        list.Add(new(DrawKind.Text, Text, box, place, tint, window) { Style = Style, Letters = Letters });
    }
}
