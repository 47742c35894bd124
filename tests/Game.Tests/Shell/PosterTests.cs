using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class PosterTests
{
    /// <summary>The time for which the player looks at the poster, and what he gets for it.</summary>
    [Theory]
    [InlineData(2, AdEnd.Closed)]
    [InlineData(7, AdEnd.Rewarded)]
    public void Only_who_looks_long_enough_is_rewarded(double seconds, AdEnd expected)
    {
        var resort = new Resort().Open();
        var ads = new PosterAds();
        List<AdEnd> ends = [];
        ads.Show("AD_BoostMode", ends.Add);
        resort.World.Play(seconds);
        Assert.False(ads.Ready);
        resort.World.Input.Press(Key.Back);
        resort.World.Play(1);
        Assert.Equal([expected], ends);
        Assert.True(ads.Ready);
    }
}
