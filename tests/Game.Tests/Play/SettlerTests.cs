/*
 * Lets a simulated player play for 30 minutes and sets limits to the waits he has counted. What he
 * wrote on the way becomes the message when a limit is broken.
 */
using Mewbay.Engine;
using Mewbay.Players;
using Xunit;

namespace Mewbay.Tests;

public class SettlerTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_beginner_has_his_first_massage_soon_and_finds_something_new_every_few_minutes(int seed)
    {
        var player = new Settler(seed);
        var told = new StringWriter();
        player.Play(minutes: 30, every: 5, ResourceFolder.Nearest, told);
        // Zero fails as well as 90 or more.
        Assert.True(player.FirstMassage is > 0 and < 90, told.ToString());
        Assert.True(player.LongestWait < 4 * 60, told.ToString());
    }

    [Fact]
    public void With_a_single_masseur_nobody_waits_long_for_his_massage()
    {
        // The habits are flags and are joined here.
        var player = new Settler(3, Habits.Gifts | Habits.Alone);
        var told = new StringWriter();
        player.Play(minutes: 30, every: 5, ResourceFolder.Nearest, told);
        Assert.True(player.LongestRest < 2 * 60, told.ToString());
    }
}
