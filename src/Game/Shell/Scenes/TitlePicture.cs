using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The resort by the sea under its name: what the player sees until there is something to play.</summary>
public sealed class TitlePicture : Scenery
{
    public readonly Sprite Logo;

    public TitlePicture()
        : base("scene/title") => Logo = Add(new Sprite("scene/logo", 860, 430) { Anchor = new(.5f, .24f) });
}
