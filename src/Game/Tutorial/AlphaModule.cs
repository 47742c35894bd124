using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The light of a lesson. It closes in on one thing and stays on it wherever that goes. A paw points there, a bubble may say why,
/// and whatever touches the light touches that thing; nothing else can be touched.</summary>
public sealed class AlphaModule : Spotlight, ITicks
{
    const float Seconds = .5f,
        Margin = 12,
        Longest = 340;
    readonly Node gate = new() { Anchor = default, Pivot = default };
    readonly Sprite Touch_Point_Image = new("icon/hand", 120) { Anchor = default, Pivot = default };

    /// <summary>The frame of the light as it will be, out of sight, so that it is drawn when the light arrives.</summary>
    readonly Sprite coming = new("ui/spot", 0) { Anchor = default, Pivot = default };
    readonly Skin bubble = new("speech") { Anchor = default, On = false };
    readonly Words words = new(Type.Body.In(Ink.Plum), "") { Position = new(0, -12) };
    Area from;
    string said = "";
    float way;
    bool slides;

    /// <summary>What is lit; none while the light is off.</summary>
    public Node? Target { get; private set; }

    /// <summary>Until the light has arrived, nothing can be touched.</summary>
    public bool TouchLock => way < 1;

    public AlphaModule()
    {
        (On, Dusk) = (false, 0);
        Rim += Skin.Bleed;
        Add(gate);
        Add(coming);
        Add(Touch_Point_Image);
        Add(bubble).Add(words);
    }

    /// <summary>What is dark takes every touch.</summary>
    protected override float Away(Vector2 p) => 0;

    /// <summary>Lights a thing to be touched, or only to be looked at. `hint` is the key of what the bubble says.</summary>
    public void Set_RectSize(Node target, string hint = "", bool touch_point = true, bool slides = false)
    {
        this.slides = slides;
        if ((target, hint, touch_point) == (Target, said, Touch_Point_Image.On))
            return;
        said = hint;
        // It closes in from all sides; where it has been dark already it opens on the thing itself.
        from =
            Target != null ? Hole
            : On ? At(Even(FromScreen(Centre(target))), default)
            : new(-World.Design.X, -World.Design.Y, 2 * World.Design.X, 2 * World.Design.Y);
        (Target, Frame, way, On) = (target, "", 0, true);
        (Touch_Point_Image.On, gate.On, bubble.On) = (touch_point, touch_point, hint != "");
        gate.SpeaksFor = target;
        HoldList(target);
        // What happens beside it can still be seen.
        Dim(.7f);
        if (hint == "")
            return;
        words.Set(hint);
        words.WrapAt = 0;
        words.WrapAt = words.Needs.X > Longest ? Longest : 0;
        bubble.Size = new(MathF.Ceiling((words.Needs.X + 70) / 20) * 20, MathF.Ceiling((words.Needs.Y + 66) / 10) * 10);
        bubble.Scale = default;
        bubble.ScaleTo(1, .35f, Ease.OutBack).After(Seconds);
    }

    /// <summary>Only darkens the resort a little, while somebody speaks.</summary>
    public void Set_InitSize()
    {
        (Target, Hole, Frame, On) = (null, default, "", true);
        (Touch_Point_Image.On, gate.On, bubble.On) = (false, false, false);
        Dim(.55f);
    }

    void Dim(float to)
    {
        float from = Dusk;
        this.Over(.2f, t => Dusk = from + (to - from) * t);
    }

    public void Off()
    {
        (On, Target, Dusk) = (false, null, 0);
        gate.SpeaksFor = null;
    }

    /// <summary>What lies in a list is brought into sight and stays there.</summary>
    static void HoldList(Node target)
    {
        for (var node = target.Parent; node != null; node = node.Parent)
            if (node is ScrollView list)
            {
                list.Reveal(target, 0);
                list.Scrolls = false;
            }
    }

    public void Tick()
    {
        if (Target is not { Destroyed: false } target)
            return;
        way = Math.Min(1, way + (float)World.Step / Seconds);
        var (middle, half) = (Even(FromScreen(Centre(target))), Even(Extent(target) / 2 + new Vector2(Margin)));
        var there = At(middle, half);
        // The last steps are too small to be seen.
        float t = way < .6f ? Ease.OutExpo(way) : 1;
        Hole = new(Between(from.Left, there.Left), Between(from.Top, there.Top), Between(from.Right, there.Right), Between(from.Bottom, there.Bottom));
        if (t == 1)
            Frame = coming.Picture;
        (coming.On, coming.Position, coming.Size) = (t < 1, new(0, Box.Y + Rim), new(there.Width + 2 * Rim, there.Height + 2 * Rim));
        gate.Deaf = TouchLock;
        (gate.Position, gate.Size) = (new(Hole.Left, Hole.Top), new(Hole.Width, Hole.Height));
        Point(middle, new(half.X / 2, half.Y - Math.Min(2 * Margin, half.Y / 2)));
        Touch_Point_Image.Alpha = t;
        Place(there);

        float Between(float a, float b) => MathF.Round(a + (b - a) * t);
    }

    /// <summary>The paw reaches in from the lower right, or from another side where it would hang out of the picture, and covers no price.</summary>
    void Point(Vector2 middle, Vector2 edge)
    {
        if (slides)
        {
            const float Reaches = 170,
                Every = 1.9f;
            float slide = Ease.OutExpo(Math.Clamp((float)World.Time % Every - .3f, 0, 1));
            (Touch_Point_Image.Turn, Touch_Point_Image.Position) = (0, middle + new Vector2(Reaches * (1 - 2 * slide), 40));
            return;
        }
        var away = Vector2.Min(edge, new(60, 190)) + new Vector2(7 * (1 + MathF.Sin((float)World.Time * 5)));
        var end = middle + away + Touch_Point_Image.Box;
        var (left, above) = (end.X > Box.X, end.Y > Box.Y);
        Touch_Point_Image.Turn = (left, above) switch
        {
            (false, false) => 0,
            (true, false) => 90,
            (true, true) => 180,
            (false, true) => -90,
        };
        Touch_Point_Image.Position = middle + away * new Vector2(left ? -1 : 1, above ? -1 : 1);
    }

    /// <summary>The bubble stands over the light, or below it where there is no room.</summary>
    void Place(Area light)
    {
        bool above = light.Top > bubble.Size.Y + 190;
        bubble.Look = above ? "speech" : "speech-up";
        words.Y = above ? -12 : 12;
        float side = bubble.Size.X / 2 + 24;
        bubble.Position = new(
            Math.Clamp((light.Left + light.Right) / 2, side, Box.X - side),
            above ? light.Top - bubble.Size.Y / 2 - 12 : light.Bottom + bubble.Size.Y / 2 + 12
        );
    }

    static Area At(Vector2 middle, Vector2 half) => new(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y);

    /// <summary>Whole steps leave no seams between light and dark.</summary>
    static Vector2 Even(Vector2 v) => new(MathF.Round(v.X / 4) * 4, MathF.Round(v.Y / 4) * 4);

    /// <summary>With a guest his whole table is lit, and who kneads him.
    /// Of a whole room one sees the part before the camera.</summary>
    static Vector2 Centre(Node target) =>
        target switch
        {
            Guest_BehaviourTree => target.ToScreen(new(target.Box.X / 2, 90)),
            Room => World.Design * new Vector2(.5f, .56f),
            _ => target.Middle,
        };

    static Vector2 Extent(Node target) =>
        target switch
        {
            Guest_BehaviourTree => new(420, 330),
            Room => new(900, 760),
            _ => target.Box,
        };
}
