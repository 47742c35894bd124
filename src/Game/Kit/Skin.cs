using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A piece of the interface ("panel", "button-buy") drawn at the size of its box, outline and shadow around it.</summary>
public class Skin : Node
{
    /// <summary>How far outline and shadow may reach beyond the box.</summary>
    public const float Bleed = 32;

    /// <summary>Into how many steps a progress ring is divided.</summary>
    public const int RingSteps = 40;

    public string Look
    {
        get;
        set
        {
            if (field != value)
                (before, field) = ("ui/" + field, value);
        }
    } = "";
    string before = "";

    public Skin(string look, float width = 0, float height = 0)
    {
        Look = look;
        Size = new(width, height);
    }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        if (Look != "")
            list.Add(
                new(DrawKind.Sprite, "ui/" + Look, Box + new Vector2(2 * Bleed), Matrix3x2.CreateTranslation(-Bleed, -Bleed) * at, tint, window)
                {
                    Before = before,
                }
            );
    }
}
