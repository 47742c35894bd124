using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class StartTests
{
    [Fact]
    public void The_game_opens_from_its_title_into_the_resort()
    {
        var resort = new Resort().Open();
        Assert.Equal("Main", resort.World.Scenes.Name);
    }
}
