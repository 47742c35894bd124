using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What lies far behind a wide room, and passes more slowly than it when the room is dragged along.</summary>
public sealed class Distance(float far) : Node, ITicks
{
    public void Tick() => X = far * ScreenControl.instance.Along;
}
