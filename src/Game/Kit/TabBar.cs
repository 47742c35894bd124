using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A row of tabs, of which one is chosen.</summary>
public sealed class TabBar : Node
{
    readonly List<(Button Button, Skin Skin)> tabs = [];
    readonly Action<int> chosen;

    public TabBar(float width, IReadOnlyList<Label> names, Action<int> chosen)
    {
        this.chosen = chosen;
        Size = new(width, 84);
        float each = (width - 14 * (names.Count - 1)) / names.Count;
        for (int i = 0; i < names.Count; i++)
        {
            int number = i;
            var tab = Add(new Button { Size = new(each, 78), Tap = () => Pick(number) }).At(each / 2 + i * (each + 14), 42);
            tabs.Add((tab, tab.Add(new Skin("tab-off") { Grow = new(1) })));
            names[i].Size = new(each - 24, 68);
            tab.Add(names[i]);
        }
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
