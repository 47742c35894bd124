using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody on the stage of a screen, as tall as there is room for him.</summary>
public sealed class Model : Figure
{
    readonly float room;

    public Model(float room)
    {
        this.room = room;
        (Anchor, Position) = (new(.5f, 1), new(0, -26));
    }

    public void Show(string look)
    {
        Look = look;
        Scale = new(Math.Min(2, room / World.Platform.Bodies.Height(look)));
    }
}
