using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A thing in a grid: its picture, its name, and what can be done with it.</summary>
public sealed class ItemCard : Button
{
    public static readonly Vector2 Standard = new(280, 350);
    readonly Skin back;
    public readonly Node Picture;
    Node foot = new();
    bool chosen,
        locked;

    /// <summary>`picture` is shown in a window of 256 x 184.</summary>
    public ItemCard(Label name, Node picture, string stage, Action? tap)
    {
        Size = Standard;
        Tap = tap;
        Picture = picture;
        back = Add(new Skin("card") { Grow = new(1) });
        var window = new Skin("stage-" + stage, 256, 184)
        {
            Anchor = new(.5f, 0),
            Pivot = new(.5f, 0),
            Position = new(0, 8),
            Clips = true,
        };
        window.Add(picture);
        Add(window);
        name.Size = new(256, 74);
        (name.Anchor, name.Position) = (new(.5f, 0), new(0, 225));
        Add(name);
    }

    public bool Chosen
    {
        get => chosen;
        set
        {
            chosen = value;
            ShowBack();
        }
    }

    void ShowBack() =>
        back.Look =
            chosen ? "card-on"
            : locked ? "card-off"
            : "card";

    /// <summary>It can be bought; how, is said by `act`, or by the card's own tap.</summary>
    public void Sell(Price price, Action? act = null)
    {
        Locked(false);
        Foot(Kit.Buy(price, act ?? (() => Tap?.Invoke())));
    }

    /// <summary>It is the player's: in use, or ready to be put in its place.</summary>
    public void Own(bool used, Action act, string use = "Button_Place", string inUse = "Button_Placed")
    {
        Locked(false);
        Foot(Kit.Choice(used, act, 244, use, inUse));
    }

    /// <summary>It can't be had yet, and the foot says what it takes.</summary>
    public void Lock(string needs)
    {
        Locked(true);
        Foot(new Label(Type.Number.In(Ink.Faint) with { Wrap = true }, needs) { Size = new(244, 70) });
        foot.Add(new Sprite("icon/lock", 62) { Anchor = new(.5f, 0), Position = new(94, -100) });
    }

    void Locked(bool locked)
    {
        this.locked = locked;
        ShowBack();
        Picture.Tint = locked ? Rgba.Hex("#CDBFD6") : Rgba.White;
    }

    /// <summary>Something else at the card's foot.</summary>
    public void Foot(Node node)
    {
        foot.Destroy();
        foot = Add(node);
        (foot.Anchor, foot.Position) = (new(.5f, 1), new(0, -50));
    }

    /// <summary>A tag at the corner: "New", "!".</summary>
    public Badge Mark(string text) => Add(new Badge(text, 40) { Text = text, Pivot = new(1, .5f), Position = new(8, 14) });
}
