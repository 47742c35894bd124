using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class FriendTests
{
    readonly Resort resort = new Resort().Open();

    string[] Visible => [.. resort.World.Screens.Visible.Select(screen => screen.Name)];

    void Tap(Node node)
    {
        resort.World.Input.Tap(node.Middle);
        resort.World.Play(1);
    }

    [Fact]
    public void Each_poster_brings_its_present_once()
    {
        var wall = UIManager.Open<UI_Popup_MoreGames>();
        resort.World.Play(1);
        foreach (var (friend, poster) in Friend.All.Zip(wall.Below<UI_Popup_MoreGamesItem>().ToArray()))
        {
            Assert.False(friend.isReward);
            Tap(poster);
            Assert.Equal("UI-Popup_Friend", Visible[^1]);
            Tap(resort.World.Screens.Visible[^1].Below<CloseButton>().Single());
            Assert.Equal("UI-Popup_MoreGames_GetReward", Visible[^1]);
            Assert.True(friend.isReward);
            resort.World.Play(2);
            resort.Press("Button_Ok");

            Tap(poster);
            Tap(resort.World.Screens.Visible[^1].Below<CloseButton>().Single());
            Assert.Equal(["UI-Popup_MoreGames"], Visible);
        }
    }

    [Fact]
    public void The_ticket_on_a_poster_takes_its_code_along()
    {
        UIManager.Open<UI_Popup_Friend>().Show(Friend.All[3]);
        resort.World.Play(1);
        Tap(resort.World.Screens.Visible[^1].Below<Button>().Single(button => button is not CloseButton));
        resort.Press("Button_Ok");
        Assert.Equal(Texts.Get("Popup_Safe_Success"), resort.Toast);
    }
}
