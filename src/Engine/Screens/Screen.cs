using System.Numerics;

namespace Mewbay.Engine;

/// <summary>Why a screen closes.</summary>
public enum Closing
{
    Button,
    Back,
    Beside,
    Replaced,
}

/// <summary>A screen over the game: first its layout, then what it does. It is made afresh each time it is asked for.</summary>
public abstract class Screen : Node
{
    /// <summary>What may close it besides its own buttons. Can be changed while it is open.</summary>
    public bool ClosesOnBack = true,
        ClosesBeside = true;

    /// <summary>Keeps the back key from everybody.</summary>
    public bool BlocksBack;
    public event Action<Closing>? Closed;

    /// <summary>In the list of visible screens: from Show until it begins to hide.</summary>
    public bool Visible { get; private set; }
    protected Node Front { get; private set; } = null!;
    readonly Shade shade;

    /// <summary>Until the panel has arrived nothing on it or beside it can be touched: the second click of a double click isn't meant for
    /// it.</summary>
    readonly Node arriving = new() { Grow = new(1), Solid = true };

    protected Screen()
    {
        (Grow, Solid) = (new(1), true);
        shade = Add(new Shade(Rgba.Hex("#2A1B3F9E")));
        On = false;
    }

    /// <summary>The panel and all on it.</summary>
    protected abstract Node Layout();

    internal void Build()
    {
        Front = Add(Layout());
        Add(arriving);
    }

    /// <summary>How dark the game behind is: 0 to 1.</summary>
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

    /// <summary>The player turns to something else without a button. Whoever has a word to say to that says it here.</summary>
    protected internal virtual void Abandon(Closing why) => Hide(why);

    /// <summary>How the panel comes and goes.</summary>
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

    /// <summary>The back key was pressed, and it is the frontmost.</summary>
    protected internal virtual void Back()
    {
        if (ClosesOnBack)
            Abandon(Closing.Back);
    }

    /// <summary>On the ground around the panel.</summary>
    protected internal override void Tapped()
    {
        if (ClosesBeside)
            Abandon(Closing.Beside);
    }
}
