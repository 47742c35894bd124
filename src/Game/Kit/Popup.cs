using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A screen of the house: a linen panel with a towel for its title and a soap to close it.</summary>
public abstract class Popup : Screen
{
    /// <summary>The inner margins of a panel.</summary>
    public static readonly Vector4 Margins = new(56, 100, 56, 60);

    protected Stack Panel(string title, float width, params IEnumerable<Node> kids) => Panel(new Words(Type.Title, title), width, kids);

    protected Stack Panel(Label title, float width, params IEnumerable<Node> kids)
    {
        var panel = Kit.Framed(Paper, width, Margins, kids);
        (panel.Solid, panel.Gap) = (true, new(24));
        if (title.Text != "")
        {
            var towel = new Towel(title);
            (towel.Loose, towel.Anchor, towel.Position) = (true, new(.5f, 0), new(0, 22));
            panel.Add(towel);
        }
        if (HasClose)
            panel.Add(
                new CloseButton(Close)
                {
                    Anchor = new(1, 0),
                    Position = new(-34, 14),
                    Loose = true,
                }
            );
        return panel;
    }

    /// <summary>What the panel is made of.</summary>
    protected virtual string Paper => "panel";

    /// <summary>Whether the panel has a button to close it; a screen that asks a question has none.</summary>
    protected virtual bool HasClose => true;

    /// <summary>It has come by itself: a tap beside it was meant for something else, until the player must have seen it.</summary>
    protected void ComesUnasked()
    {
        const double Seen = 1.5;
        ClosesBeside = false;
        After(Seen, () => ClosesBeside = true);
    }

    /// <summary>Something is underway that nobody leaves, not even for the store.</summary>
    public virtual bool Refuses() => false;

    /// <summary>What the close button does, and every other that says no.</summary>
    protected virtual void Close()
    {
        if (Refuses())
            return;
        Sfx.UI_Close.Play();
        Hide();
    }

    protected override void Abandon(Closing why)
    {
        if (!Refuses())
            base.Abandon(why);
    }

    /// <summary>Read and understood.</summary>
    protected void Leave()
    {
        Kit.Click();
        Hide();
    }
}

/// <summary>The persimmon soap with a cross.</summary>
public sealed class CloseButton : Button
{
    readonly Skin skin;

    public CloseButton(Action tap)
    {
        Size = new(84);
        Tap = tap;
        skin = Add(new Skin("button-close") { Grow = new(1) });
        Add(new Sprite("icon/cross", 56) { Position = new(0, -4) });
    }

    protected override void Look(bool down) => skin.Look = down ? "button-close-down" : "button-close";
}

/// <summary>The towel with a title that lies over a panel's upper edge, as long as the title asks for.</summary>
public sealed class Towel : Node, ITicks
{
    readonly Label title;

    public Towel(Label title)
    {
        this.title = title;
        Add(new Skin("towel") { Grow = new(1) });
        Add(title).Position = new(0, -6);
        Tick();
    }

    public void Tick()
    {
        float width = Math.Clamp(title.Needs.X + 190, 420, 760);
        title.Size = new(width - 190, 80);
        Size = new(width + 88, 120);
    }
}
