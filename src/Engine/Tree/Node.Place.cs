using System.Numerics;

namespace Mewbay.Engine;

// Where a node stands, how it is drawn and what touches it.
public partial class Node
{
    /// <summary>From the anchor in the parent's box to the pivot in the own box.</summary>
    public Vector2 Position;

    /// <summary>Points in the parent's and in the own box, (0,0) top left to (1,1) bottom right.</summary>
    public Vector2 Anchor = new(.5f),
        Pivot = new(.5f);

    /// <summary>The share of the parent's box that is added to Size.</summary>
    public Vector2 Grow;
    public Vector2 Scale = Vector2.One;

    /// <summary>Degrees, clockwise.</summary>
    public float Turn;
    public float Alpha = 1;
    public Rgba Tint = Rgba.White;

    /// <summary>Children that stand further down the screen are drawn in front.</summary>
    public bool ByDepth;

    /// <summary>Where it stands on a floor that sorts by depth, while it is above that: on a ladder, in the air.</summary>
    public float? StandsAt;

    /// <summary>Children are cut at the edges of the box.</summary>
    public bool Clips;

    /// <summary>Is seen, and its children are, also where a wide window shows more than the design.</summary>
    public bool Spreads;

    /// <summary>The node and its children are not drawn while the box is out of sight.</summary>
    public bool Culls;

    /// <summary>The node takes the pointer: what lies behind it isn't touched.</summary>
    public bool Solid;

    /// <summary>A stack leaves loose children where they are: backgrounds, badges, ornaments.</summary>
    public bool Loose;

    /// <summary>Deaf nodes and all below them let the pointer through.</summary>
    public bool Deaf;

    /// <summary>How far beside itself a solid node can be touched, where nothing else is meant.</summary>
    public float Reach;

    /// <summary>A finger that went down on it stays with it, also when it lies in a list.</summary>
    public bool Keeps;

    /// <summary>Answers the pointer for the node, so that things of different kinds can answer alike.</summary>
    public ITouch? Touch;

    /// <summary>A touch on this node is one on that node, as long as that one takes any: a bubble speaks for whoever it belongs to.</summary>
    public Node? SpeaksFor;

    public Vector2 Size
    {
        get => size;
        set
        {
            if (size == value)
                return;
            size = value;
            Rearrange(Parent);
            Rearrange(this);
        }
    }

    public float X
    {
        get => Position.X;
        set => Position.X = value;
    }
    public float Y
    {
        get => Position.Y;
        set => Position.Y = value;
    }

    /// <summary>The real size: Size, and what the node grows with its parent.</summary>
    public Vector2 Box => Grow == default || Parent == null ? size : size + Grow * Parent.Box;

    protected virtual Matrix3x2 Local
    {
        get
        {
            var at = Position + (Parent == null ? default : Anchor * Parent.Box);
            var corner = -Pivot * Box;
            if (Turn == 0)
                return new(Scale.X, 0, 0, Scale.Y, corner.X * Scale.X + at.X, corner.Y * Scale.Y + at.Y);
            return Matrix3x2.CreateTranslation(corner)
                * Matrix3x2.CreateScale(Scale)
                * Matrix3x2.CreateRotation(Turn * MathF.PI / 180)
                * Matrix3x2.CreateTranslation(at);
        }
    }

    Matrix3x2 Whole => Parent == null ? Local : Local * Parent.Whole;

    /// <summary>A point of the own box on the screen.</summary>
    public Vector2 ToScreen(Vector2 point) => Vector2.Transform(point, Whole);

    /// <summary>A point of the screen in the own box.</summary>
    public Vector2 FromScreen(Vector2 point) => Matrix3x2.Invert(Whole, out var back) ? Vector2.Transform(point, back) : default;

    /// <summary>The middle of the node on the screen.</summary>
    public Vector2 Middle => ToScreen(Box / 2);

    /// <summary>The position that this node needs to stand at a point of the screen.</summary>
    public Vector2 PositionAt(Vector2 screen) => Parent == null ? screen : Parent.FromScreen(screen) - Anchor * Parent.Box;

    internal void Draw(DrawList list, in Matrix3x2 above, Rgba tint, Area window)
    {
        if (!on)
            return;
        Pose();
        if (Alpha <= 0)
            return;
        var at = Local * above;
        if (Spreads)
            window = World.Sight;
        if (Culls && Bounds(at).Cut(window).Empty)
            return;
        tint = (tint * Tint).Fade(Alpha);
        Paint(list, at, tint, window);
        // The node's own outline may reach beyond the box at which its children are cut.
        if (Clips)
            window = window.Cut(Bounds(at));
        if (window.Empty)
            return;
        if (ByDepth)
            foreach (var child in children)
                child.Order = child.StandsAt ?? child.Position.Y;
        if (unsorted)
            Sort();
        for (int i = 0; i < children.Count; i++)
            children[i].Draw(list, at, tint, window);
        PaintOver(list, at, tint, window);
    }

    /// <summary>Just before it is drawn. What sways only for the eye does so here: nobody pays for it in a room that isn't to be seen.</summary>
    protected virtual void Pose() { }

    /// <summary>Draws the node itself, behind its children.</summary>
    protected virtual void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window) { }

    /// <summary>Draws over its children.</summary>
    protected virtual void PaintOver(DrawList list, in Matrix3x2 at, Rgba tint, Area window) { }

    Area Bounds(in Matrix3x2 at)
    {
        Vector2 a = Vector2.Transform(default, at),
            b = Vector2.Transform(new(Box.X, 0), at),
            c = Vector2.Transform(Box, at),
            d = Vector2.Transform(new(0, Box.Y), at);
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)),
            high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new(low.X, low.Y, high.X, high.Y);
    }

    void Sort()
    {
        unsorted = false;
        for (int i = 1; i < children.Count; i++)
        {
            var child = children[i];
            int j = i - 1;
            for (; j >= 0 && children[j].order > child.order; j--)
                children[j + 1] = children[j];
            children[j + 1] = child;
        }
    }

    /// <summary>The solid node that a point of the screen means: the frontmost that is seen there, or else the nearest within reach.</summary>
    internal Node? Hit(Vector2 screen) => Showing ? Hit(screen, Parent?.Whole ?? Matrix3x2.Identity).Node : null;

    (Node? Node, float Away) Hit(Vector2 screen, in Matrix3x2 above)
    {
        (Node? Node, float Away) nearest = (null, float.PositiveInfinity);
        bool solid = SpeaksFor?.Solid ?? Solid;
        if (!on || Deaf || !solid && children.Count == 0)
            return nearest;
        var at = Local * above;
        if (!Matrix3x2.Invert(at, out var back))
            return nearest;
        var p = Vector2.Transform(screen, back);
        if (Clips && Away(p) > 0)
            return nearest;
        if (unsorted)
            Sort();
        for (int i = children.Count - 1; i >= 0 && nearest.Away > 0; i--)
            if (children[i].Hit(screen, at) is var hit && hit.Away < nearest.Away)
                nearest = hit;
        if (!solid || Away(p) is var away && away > Reach)
            return nearest;
        // What stands on a node comes before it, also when the finger has only come near.
        return (nearest.Node ?? SpeaksFor ?? this, Math.Min(nearest.Away, away));
    }

    /// <summary>How far a point of the own box is from the node, 0 on it; override for other shapes than the box.</summary>
    protected virtual float Away(Vector2 p) =>
        MathF.Max(0, MathF.Max(MathF.Max(-p.X, p.X - Box.X), MathF.Max(-p.Y, p.Y - Box.Y)));

    // The pointer, as this node sees it: pressed on it, dragged from it, let go on it (a tap) or gone from it.
    protected internal virtual void Pressed(Vector2 screen) => Touch?.Pressed();

    protected internal virtual void Dragged(Vector2 screen, Vector2 by) { }

    protected internal virtual void Tapped() => Touch?.Tapped();

    protected internal virtual void Left() => Touch?.Left();
}
