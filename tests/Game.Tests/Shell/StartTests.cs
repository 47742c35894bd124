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

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_full_disk_is_told_whether_it_was_full_before_or_gets_full_in_play(bool before)
    {
        var resort = new Resort();
        resort.Files.Full = before;
        resort.Open();
        Assert.Equal(before, UI_SystemMessage.instance.On);
        resort.Files.Full = true;
        Json_UserData.instance.UserData.UserData_Crystal++;
        Json_UserData.instance.Save();
        resort.World.Tick();
        Assert.True(UI_SystemMessage.instance.On);
    }
}
