using Mewbay.Engine;

namespace Mewbay.Game;

/// The line of guests for whom no place was free.
public sealed class WaitingManager : Manager<WaitingManager>, ITicks
{
    const double RetryEvery = 30;
    readonly List<Guest_BehaviourTree> line = [];
    double waitingTime;

    public int Count => line.Count;

    public void Enter_Waiting(Guest_BehaviourTree guest)
    {
        line.Add(guest);
        guest.Stand(Ways.InLine(line.Count - 1));
    }

    /// Sends on the first in the line for whom there is a place now; the others move up.
    public void Next_Guest()
    {
        int next = line.FindIndex(g => g.Check_Empty_Place());
        if (next < 0)
            return;
        line.RemoveAt(next);
        for (int i = next; i < line.Count; i++)
            line[i].Stand(Ways.InLine(i));
    }

    public void Tick()
    {
        if (line.Count == 0 || (waitingTime += World.Step) < RetryEvery)
            return;
        waitingTime = 0;
        Next_Guest();
    }
}
