using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A picture that hides the resort, also what of it a wide window shows on both sides.</summary>
public class Scenery : Node
{
    readonly Sprite picture;

    public Scenery(string picture)
    {
        Size = World.Design;
        Add(new Shade(Rgba.Hex("#352848")));
        this.picture = Add(new Sprite(picture, Size.X, Size.Y));
    }

    public string Picture
    {
        set => picture.Picture = value;
    }
}
