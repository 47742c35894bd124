using Mewbay.Engine;

namespace Mewbay.Game;

/// The guests who aren't in the resort right now.
public sealed class Pooling_Guest : Manager<Pooling_Guest>
{
    public Guest_BehaviourTree GetPooled_Guest() => new();
}
