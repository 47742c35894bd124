using System.Numerics;

namespace Mewbay.Engine;

/// <summary>What a node does when it is touched: pressed on it, let go on it (a tap) or gone from it.</summary>
public interface ITouch
{
    void Pressed();
    void Tapped();
    void Left();
}

/// <summary>What moves along under the finger: a list, or the camera over a wide room.</summary>
interface IDragged
{
    /// <summary>There is more of it than can be seen.</summary>
    bool Moves { get; }
    void Drag(Vector2 by);
    void Wheel(float notches);
    void LetGo();
}
