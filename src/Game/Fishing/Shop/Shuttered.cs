using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A shop with a few pages. A shutter comes down while one takes the place of another.</summary>
public abstract class Shuttered : Popup, ITicks
{
    const float Falls = .4f,
        Rests = .15f;

    /// <summary>The room that a page has.</summary>
    protected static readonly Vector2 Window = new(912, 1120);

    readonly Node window = new() { Size = Window, Clips = true },
        page = new() { Size = Window };
    readonly Sprite Shop_Shutter = new("shutter/shop", Window.X, Window.Y);
    readonly TabBar tabs;

    protected Shuttered()
    {
        tabs = new TabBar(Window.X, [.. Pages.Select(entry => new Words(Type.Name, entry.Name))], Open);
        window.Add(page);
        window.Add(Shop_Shutter);
    }

    /// <summary>The tabs, and what is behind each: behind the last the house itself.</summary>
    protected abstract (string Name, Func<Node> Page)[] Pages { get; }

    protected abstract Building Building { get; }

    /// <summary>The shutter is down or on its way.</summary>
    public bool isShutter { get; private set; }

    protected Node Layout(string title) => Panel(title, Window.X + Margins.X + Margins.Z, tabs, window);

    public Node Tab(int id) => tabs.Children[id];

    public void Shop_Select_Menu(int id) => tabs.Select(id);

    /// <summary>Before the house stands, there is nothing else in it.</summary>
    void Open(int id)
    {
        if (id == Pages.Length - 1 || Building.Stands)
        {
            Show(Pages[id].Page);
            return;
        }
        Tell("Popup_Fishery_Message_10");
        tabs.Select(Pages.Length - 1);
    }

    /// <summary>Shows another page behind the shutter.</summary>
    protected void Show(Func<Node> next)
    {
        if (isShutter)
            return;
        isShutter = true;
        Sfx.PC_Open.Play();
        Shop_Shutter
            .MoveTo(default, Falls, Ease.InQuad)
            .Then(() =>
            {
                page.Clear();
                page.Add(next());
                Shop_Shutter.MoveTo(new(0, -Window.Y), Falls, Ease.InQuad).After(Rests).Then(() => isShutter = false);
            });
    }

    /// <summary>Nobody reaches under a falling shutter, or leaves.</summary>
    public void Tick() => Front.Deaf = !(ClosesOnBack = ClosesBeside = !isShutter);
}
