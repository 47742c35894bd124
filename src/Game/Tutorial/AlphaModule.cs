using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// The light of a lesson: it closes in on what is to be touched, a paw points there, and then only that can be touched.
public sealed class AlphaModule : Spotlight
{
    const float Widest = 50;
    readonly Sprite Touch_Point_Image = new("icon/hand", 120) { Anchor = default, Pivot = default };

    /// While the light moves, nothing can be touched.
    public bool TouchLock { get; private set; }

    public AlphaModule()
    {
        (On, Bleed) = (false, Skin.Bleed);
        Add(Touch_Point_Image);
    }

    protected override float Away(Vector2 p) => TouchLock ? 0 : base.Away(p);

    /// The whole screen is lit.
    public void Set_InitSize()
    {
        this.StopTweens();
        Cancel(ActiveFalse_TouchLock);
        (On, TouchLock, Frame, Touch_Point_Image.On) = (true, true, "", false);
        Light(World.Design / 2, World.Design * Widest);
    }

    /// Closes in on something.
    public void Set_RectSize(Node target, Vector2 size, bool touch_point)
    {
        var middle = FromScreen(target.Middle);
        this.Over(1, t => Light(middle, size * (Widest + (1 - Widest) * t)), Ease.OutExpo)
            .After(.2f)
            .Then(() =>
            {
                Frame = "ui/spot";
                if (touch_point)
                    Active_Touch_Point(middle);
                else
                    ActiveFalse_TouchLock();
            });
    }

    void Light(Vector2 middle, Vector2 size) =>
        Hole = new(middle.X - size.X / 2, middle.Y - size.Y / 2, middle.X + size.X / 2, middle.Y + size.Y / 2);

    void Active_Touch_Point(Vector2 at)
    {
        var hand = Touch_Point_Image;
        (hand.On, hand.Alpha, hand.Position) = (true, 0, at + new Vector2(50));
        hand.FadeTo(1, .2f, Ease.OutExpo);
        hand.MoveTo(at + new Vector2(20), .3f, Ease.OutExpo).Then(() => hand.MoveTo(at + new Vector2(34), .4f, Ease.InOutSine).Loop(-1, back: true));
        After(.3, ActiveFalse_TouchLock);
    }

    void ActiveFalse_TouchLock() => TouchLock = false;
}
