using Mewbay.Engine;

namespace Mewbay.Game;

/// A guest's visit.
public sealed class Guest_BehaviourTree : Node
{
    public void Invite_Guest(int promoteType) { }
}
