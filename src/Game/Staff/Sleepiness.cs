/*
 * Shows tiredness as a gauge with the mood written on it, and beside that class a label that
 * rewrites the remaining sleep on each tick. Show can be called as often as one likes, since color
 * and word are touched only when the mood changes.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>How tired somebody is. The bar fills towards sleep, and says how he feels.</summary>
public sealed class Sleepiness : Node
{
    static readonly string[] colors = ["leaf", "honey", "ember"];
    readonly Gauge gauge;
    readonly Words feeling;
    /// <summary>
    /// -1 is no mood, so the first Show sets color and word.
    /// </summary>
    int mood = -1;

    public Sleepiness(float width)
    {
        Size = new(width, 44);
        gauge = Add(new Gauge(width - 34, "leaf", 36) { Position = new(-17, 0) });
        feeling = gauge.Add(new Words(Type.Hud, "") { Grow = new(1), Size = new(-44, 0), Position = new(-8, -1) });
        Add(new Sprite("icon/sleep", 52) { Anchor = new(1, .5f), Position = new(-22, -4) });
    }

    public void Show(Data_Staff staff)
    {
        gauge.Share = (float)(staff.tired / staff.hp);
        if (mood == staff.Mood)
            return;
        mood = staff.Mood;
        gauge.Color = colors[mood];
        feeling.Set("Staff_Mood_" + mood);
    }
}

/// <summary>Until somebody wakes up.</summary>
public sealed class TimeLeft(Data_Staff staff) : Label(Type.Number.In(Ink.Faint)), ITicks
{
    public void Tick() => Text = Kit.Time(staff.time);
}
