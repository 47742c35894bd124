using Mewbay.Engine;

namespace Mewbay.Game;

/// Everybody who was ever a guest. Who has left comes back as somebody else.
public sealed class Pooling_Guest : Manager<Pooling_Guest>
{
    public readonly List<Guest_BehaviourTree> List_Guest = [];

    public Guest_BehaviourTree GetPooled_Guest()
    {
        if (List_Guest.Find(g => !g.On) is { } free)
            return free;
        var guest = new Guest_BehaviourTree();
        List_Guest.Add(guest);
        return guest;
    }

    /// The first guest whom the resort's own staff could serve.
    public Guest_BehaviourTree? Get_Guest() => List_Guest.Find(g => g is { On: true, auto_Delay: false, Prepared: true, Target.Refusal: null });
}
