namespace Mewbay.Engine;

/// What a node does when it is touched: pressed on it, let go on it (a tap) or gone from it.
public interface ITouch
{
    void Pressed();
    void Tapped();
    void Left();
}
