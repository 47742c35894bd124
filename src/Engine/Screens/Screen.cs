using System.Numerics;

namespace Mewbay.Engine;

/// Why a screen closes.
public enum Closing
{
    Button,
    Back,
    Beside,
    Replaced,
}

/// A screen over the game: first its layout, then what it does. It is made afresh each time it is asked for.
public abstract class Screen : Node
{
    /// What may close it besides its own buttons. Can be changed while it is open.
    public bool ClosesOnBack = true,
        ClosesBeside = true;

    /// Keeps the back key from everybody.
    public bool BlocksBack;
    public event Action<Closing>? Closed;

    /// In the list of visible screens: from Show until it begins to hide.
    public bool Visible { get; private set; }
    protected Node Front { get; private set; } = null!;
    readonly Sprite shade;

    /// Until the panel has arrived nothing on it or beside it can be touched: the second click of a double click isn't meant for it.
    readonly Node arriving = new() { Grow = new(1), Solid = true };

    protected Screen()
    {
        (Grow, Solid) = (new(1), true);
        shade = Add(
            new Sprite
            {
                Picture = "white",
                Tint = Rgba.Hex("#2A1B3F9E"),
                Grow = new(1.2f),
            }
        );
        On = false;
    }

    /// The panel and all on it.
    protected abstract Node Layout();

    internal void Build()
    {
        Front = Add(Layout());
        Add(arriving);
    }

    /// How dark the game behind is: 0 to 1.
    protected float Shade
    {
        set => shade.Alpha = value;
    }

    public void Show()
    {
        if (Destroyed || Visible)
            return;
        Visible = true;
        World.Screens.Enter(this);
        On = true;
        // One screen over another darkens it only a little more.
        float dark = shade.Alpha * (World.Screens.Visible.Count > 1 ? .55f : 1);
        shade.Alpha = 0;
        shade.FadeTo(dark, .18f);
        Arrive().Then(arriving.Destroy);
    }

    public void Hide() => Hide(Closing.Button);

    public void Hide(Closing why)
    {
        if (!Visible)
            return;
        Visible = false;
        Deaf = true;
        World.Screens.Leave(this);
        Closed?.Invoke(why);
        shade.FadeTo(0, .14f);
        Depart().Then(Destroy);
    }

    /// How the panel comes and goes.
    protected virtual Tween Arrive()
    {
        (Front.Scale, Front.Alpha) = (new(.82f), 0);
        Front.FadeTo(1, .12f);
        return Front.ScaleTo(1, .28f, Ease.OutBack);
    }

    protected virtual Tween Depart()
    {
        Front.ScaleTo(.9f, .14f, Ease.InQuad);
        return Front.FadeTo(0, .14f);
    }

    /// On the ground around the panel.
    protected internal override void Tapped()
    {
        if (ClosesBeside)
            Hide(Closing.Beside);
    }
}
