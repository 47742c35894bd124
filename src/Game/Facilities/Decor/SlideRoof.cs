using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Lies on the slide again, before whoever has climbed it.</summary>
public sealed class SlideRoof : Sprite, ILivingPart
{
    public SlideRoof(Sprite slide)
        : base("", slide.Size.X, slide.Size.Y) => Order = 1;

    public string Dress(string picture)
    {
        Picture = Fitting.Like(picture, "roof");
        return picture;
    }
}
