using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The arrow that shows what to touch. It goes ahead of the player: first it stands over a button, then over what he looks for on the
/// screen that this opens.</summary>
public sealed class Pointer : Manager<Pointer>, ITicks
{
    /// <summary>It stands over all screens and counters.</summary>
    public const float Highest = 109;
    const double Stays = 10;
    const float Low = 600;
    readonly Sprite arrow = new("icon/pointer", 120);
    Func<Node?> next = () => null;
    Node? target;
    double until;
    int screens;

    /// <summary>What is to be touched now.</summary>
    public Node? Target => On && arrow.On ? target : null;

    public Pointer()
    {
        (On, Deaf, Order) = (false, true, Highest);
        Anchor = default;
        Add(arrow);
    }

    /// <summary>What is to be touched next, whether it is to be seen yet or not.</summary>
    public Node? Next => On ? next() : null;

    /// <summary>`next` tells what is to be touched now; none when the player has arrived.</summary>
    public void At(Func<Node?> next)
    {
        this.next = next;
        (target, screens, until) = (null, World.Screens.Visible.Count, World.Time + Stays);
        UIManager.instance.Btn_Promote.Hint(false);
        On = true;
        Tick();
    }

    public void Tick()
    {
        var visible = World.Screens.Visible;
        // One step further there is time again; who turns back has seen enough.
        if (visible.Count > screens)
            until = World.Time + Stays;
        bool back = visible.Count < screens;
        screens = visible.Count;
        // What is behind a shutter isn't there yet.
        arrow.On = visible is not [.., Shuttered { isShutter: true }];
        if (!arrow.On)
            return;
        var now = back || World.Time >= until ? null : next();
        On = now is { Showing: true } && (screens == 0 || now.Within(visible[^1]));
        if (!On)
            return;
        if (now != target)
            Reveal(target = now!);
        Stand(now!);
    }

    void Reveal(Node thing)
    {
        for (var above = thing.Parent; above != null; above = above.Parent)
            (above as ScrollView)?.Reveal(thing);
        arrow.Punch(.4f, .5f);
    }

    /// <summary>Over the thing where there is room, or else below it. The buttons of the HUD hang in columns: there it stands beside. On a card it
    /// lies itself, so that nobody takes it for the neighbour's.</summary>
    void Stand(Node thing)
    {
        bool card = thing is ItemCard;
        Vector2 side =
            card || thing.ToScreen(thing.Box * new Vector2(.5f, 0)).Y > Low ? new(0, -1)
            : !thing.Within(UIManager.instance) ? new(0, 1)
            : new(thing.Middle.X < World.Design.X / 2 ? 1 : -1, 0);
        arrow.Turn =
            side.Y < 0 ? 0
            : side.Y > 0 ? 180
            : 90 * side.X;
        var edge = thing.ToScreen(thing.Box * (Vector2.One + side) / 2);
        float away = (card ? -64 : 64) + 12 * MathF.Sin((float)World.Time * 7);
        Position = Parent!.FromScreen(edge + side * away);
    }
}
