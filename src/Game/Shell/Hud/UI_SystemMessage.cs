using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>One line over the game that goes by itself. A new one takes the place of the old.</summary>
public sealed class UI_SystemMessage : Manager<UI_SystemMessage>
{
    const float Stays = 1.2f,
        Fades = .75f,
        // Pixels of a line that one reads in a second.
        Reads = 340;
    readonly Skin panel;
    readonly Label message;

    public UI_SystemMessage()
    {
        On = false;
        Anchor = new(.5f, .36f);
        panel = Add(new Skin("toast"));
        message = Add(new Label(Type.Toast));
    }

    public void Show(string text)
    {
        On = true;
        message.Text = Texts.Format(text);
        message.WrapAt = 0;
        float length = message.Needs.X;
        if (length > 800)
            message.WrapAt = 800;
        var size = message.Needs;
        // Whole steps keep the number of panels small that must be drawn.
        panel.Size = new(MathF.Ceiling((size.X + 90) / 40) * 40, MathF.Ceiling((size.Y + 44) / 20) * 20);
        this.StopTweens();
        (Alpha, Scale) = (1, new(.9f));
        this.ScaleTo(1, .2f, Ease.OutBack);
        this.FadeTo(0, Fades).After(Math.Max(Stays, length * text.Split('\n').Length / Reads)).Then(() => On = false);
    }
}
