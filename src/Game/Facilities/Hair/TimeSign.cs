using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>How long something still takes that lasts for hours. A tap offers to shorten it; `offer` is the screen that does.</summary>
public sealed class TimeSign : Skin, ITicks
{
    readonly SavedTimer timer;
    readonly string offer;
    readonly Label left = new(Type.Number);

    public TimeSign(SavedTimer timer, string offer)
        : base("pill", 230, 84)
    {
        (this.timer, this.offer) = (timer, offer);
        (Solid, Touch) = (true, new Touch(this, Hurry));
        Add(left);
    }

    public void Hurry() => UIManager.Open<UI_AdReward>(offer);

    public void Tick() => left.Text = Kit.Time(timer.Left);
}
