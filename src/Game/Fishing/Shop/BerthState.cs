/*
 * Polls its berth at each tick, so nothing has to announce a change.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What the boat of a berth does just now.</summary>
public sealed class BerthState : Label, ITicks
{
    readonly Berth berth;

    public BerthState(Berth berth)
        : base(Type.Number)
    {
        (this.berth, Size) = (berth, new(380, 60));
        Tick();
    }

    /// <summary>
    /// Order counts: Left is read only for a boat that is away, so 0 there means homewards.
    /// </summary>
    public void Tick() =>
        Text =
            berth.InUse == null ? ""
            : !berth.Away ? Texts.Get("Fishing_Moored")
            : berth.Left > 0 ? Kit.Time(berth.Left)
            : Texts.Get("Fishing_Homewards");
}
