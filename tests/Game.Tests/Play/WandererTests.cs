using Mewbay.Engine;
using Mewbay.Players;
using Xunit;

namespace Mewbay.Tests;

public class WandererTests
{
    /// <summary>More hours and more players take part in the figures.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Nothing_that_a_player_does_breaks_the_resort(int seed)
    {
        var player = new Wanderer(seed);
        try
        {
            player.Play(hours: 1, Path.Combine(Resort.Root, "resources"));
        }
        catch (Exception e)
        {
            Assert.Fail($"{e}\n{string.Join('\n', player.Diary)}");
        }
        // And of the network he has asked for nothing but the time.
        Assert.Empty(((PostRecord)World.Current.Platform.Post).Sent);
    }
}
