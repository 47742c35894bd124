using Mewbay.Engine;

namespace Mewbay.Game;

/// The line of guests who found no place yet.
public sealed class WaitingManager : Manager<WaitingManager>
{
    public int Count => 0;
}
