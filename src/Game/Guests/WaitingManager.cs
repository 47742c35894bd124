using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody who can stand in the line.</summary>
public interface IWaits
{
    void Stand(Vector2 place);

    /// <summary>Goes where there is a place for him now; false when there is none.</summary>
    bool FindPlace();
    void Exit_Guest();
}

/// <summary>The line of guests for whom no place was free.</summary>
public sealed class WaitingManager : Manager<WaitingManager>, ITicks
{
    const double RetryEvery = 30;
    readonly List<IWaits> line = [];
    double waitingTime;

    /// <summary>Over the door: how many wait.</summary>
    readonly Counter wating_count = new("paw", 128, height: 50) { Deaf = true };

    public IReadOnlyList<IWaits> Line => line;
    public int Count => line.Count;

    protected override void Start() => MassageManager.instance.Room.Signs.Add(wating_count).At(850, 176);

    public void Enter_Waiting(IWaits guest)
    {
        line.Add(guest);
        MoveUp();
    }

    /// <summary>Sends on the first in the line for whom there is a place now; the others move up.</summary>
    public void Next_Guest()
    {
        int next = line.FindIndex(g => g.FindPlace());
        if (next < 0)
            return;
        line.RemoveAt(next);
        MoveUp();
    }

    /// <summary>Everybody in the line goes home.</summary>
    public void SendHome()
    {
        foreach (var guest in line.ToArray())
            guest.Exit_Guest();
        line.Clear();
    }

    /// <summary>Somebody doesn't want to wait any more.</summary>
    public void Leave(IWaits guest)
    {
        if (line.Remove(guest))
            MoveUp();
    }

    void MoveUp()
    {
        for (int i = 0; i < line.Count; i++)
            line[i].Stand(WaitingLine.Place(i));
    }

    public void Tick()
    {
        wating_count.On = line.Count > 0;
        wating_count.Amount.Text = line.Count.ToString();
        if (line.Count == 0 || (waitingTime += World.Step) < RetryEvery)
            return;
        waitingTime = 0;
        Next_Guest();
    }
}
