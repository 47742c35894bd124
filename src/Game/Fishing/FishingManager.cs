using Mewbay.Engine;

namespace Mewbay.Game;

/// Runs the dock. It shows nothing itself: whatever stands there does.
public sealed class FishingManager : Manager<FishingManager>, ITicks
{
    public readonly Room Room;

    /// One for each chair.
    public readonly RodLine[] Lines = [.. Enumerable.Range(0, 4).Select(number => new RodLine(number))];

    /// Something of the dock was bought or chosen, and is in use from now on.
    public event Action<IGoods>? Shown;

    public FishingManager(Room room) => Room = room;

    /// The player has yet to be taught to fish.
    public static bool Learning => !Json_Tutorial_New.instance.IsDone(lesson => lesson.Tutorial_Fishing_Complete);

    public void Show(IGoods goods) => Shown?.Invoke(goods);

    /// Rods are repaired wherever the player is.
    public void Tick() => Array.ForEach(Lines, line => line.Pass());
}
