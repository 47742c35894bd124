/*
 * Lays out a row of buttons whose skins and labels it owns, and reports the chosen index through a
 * callback. The constructor leaves all skins at "tab-off" and calls nothing back, so a tab lights
 * up only once Select runs, from a tap by way of Pick or from outside.
 */
using System.Text.RegularExpressions;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A row of tabs, of which one is chosen.</summary>
public sealed class TabBar : Node
{
    const float Gap = 14,
        Margin = 24;
    readonly List<(Button Button, Skin Skin)> tabs = [];
    readonly Action<int> chosen;

    public TabBar(float width, IReadOnlyList<Label> names, Action<int> chosen)
    {
        this.chosen = chosen;
        Size = new(width, 84);
        float left = 0;
        foreach (var (number, (name, wide)) in names.Zip(Widths(names, width - Gap * (names.Count - 1))).Index())
        {
            var tab = Add(new Button { Size = new(wide, 78), Tap = () => Pick(number) }).At(left + wide / 2, 42);
            tabs.Add((tab, tab.Add(new Skin("tab-off") { Grow = new(1) })));
            name.Size = new(wide - Margin, 68);
            tab.Add(name);
            left += wide + Gap;
        }
    }

    /// <summary>All alike, unless a long word would break: then the others make room for it.</summary>
    IEnumerable<float> Widths(IReadOnlyList<Label> names, float width)
    {
        // Matches spaces outside angle brackets, so a tag such as an icon's is measured as one
        // unbroken word.
        const string Blank = " (?![^<>]*>)";
        float Needs(Label name) => Margin + Regex.Split(name.Text, Blank).Max(word => World.Platform.Type.Measure(word, name.Style).X);
        float[] needs = [.. names.Select(Needs)];
        float each = width / names.Count;
        // The widths still add up to the whole: with 300 for needs of 130, 80 and 60, each is 100
        // and the average 90, which gives 140, 90 and 70.
        return needs.Select(need => needs.Max() <= each ? each : need + each - needs.Average());
    }

    void Pick(int number)
    {
        Kit.Click();
        Select(number);
    }

    public void Select(int number)
    {
        for (int i = 0; i < tabs.Count; i++)
            tabs[i].Skin.Look = i == number ? "tab-on" : "tab-off";
        chosen(number);
    }
}
