using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>One ad that doesn't do what it should: it ends badly, or never comes. Then the others are back.</summary>
sealed class LentAd(IAds others, AdEnd? end) : IAds
{
    public bool Ready => true;

    public bool Banner
    {
        get => others.Banner;
        set => others.Banner = value;
    }

    public bool ForMinor
    {
        get => others.ForMinor;
        set => others.ForMinor = value;
    }

    public void Show(string placement, Action<AdEnd> ended)
    {
        World.Current.Platform.Ads = others;
        if (end is { } how)
            World.Current.Root.After(1, () => ended(how));
    }
}

/// <summary>One offer, which whoever looks at it has fulfilled.</summary>
sealed class LentOffer(IOffers others, int crystals) : IOffers
{
    public bool Any => true;

    public void Show(Action<int> earned)
    {
        World.Current.Platform.Offers = others;
        earned(crystals);
    }
}
