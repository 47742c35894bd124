using Mewbay.Engine;

namespace Mewbay.Game;

/// How tired somebody is: a full bar needs a cushion.
public sealed class Sleepiness : Node
{
    readonly Gauge gauge;

    public Sleepiness(float width)
    {
        Size = new(width, 44);
        gauge = Add(new Gauge(width - 34, "leaf", 28) { Position = new(17, 0) });
        Add(new Sprite("icon/sleep", 48) { Anchor = new(0, .5f), Position = new(20, -4) });
    }

    public void Show(Data_Staff staff)
    {
        gauge.Color = staff.Mood switch
        {
            0 => "leaf",
            1 => "honey",
            _ => "ember",
        };
        gauge.Share = (float)(staff.tired / staff.hp);
    }
}
