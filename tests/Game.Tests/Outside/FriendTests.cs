/*
 * Plays through the wall of friends' posters and the letters behind them. The tests open a popup
 * through UIManager, let the world play on until it stands there, tap nodes at their middle and
 * read the visible screens, whose last entry is the one opened latest. Closing a friend's letter
 * is what hands over the present, so the steps run poster, close button, reward popup, Button_Ok.
 * xUnit builds a new instance for each test case, so each starts with its own opened Resort.
 */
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
        // The tap is only input; the second of play lets it take effect, so that the caller finds
        // the next screen already there.
        resort.World.Input.Tap(node.Middle);
        resort.World.Play(1);
    }

    [Fact]
    public void Each_poster_brings_its_present_once()
    {
        var wall = UIManager.Open<UI_Popup_MoreGames>();
        resort.World.Play(1);
        var posters = wall.Below<UI_Popup_MoreGamesItem>().ToArray();
        Assert.Equal(Friend.All.Length, posters.Length);
        // Zip pairs by position and would silently drop a surplus, so the count is compared first
        // and the posters must hang in the order of Friend.All.
        foreach (var (friend, poster) in Friend.All.Zip(posters))
        {
            Assert.IsType<Keepsake>(friend.Reward);
            Tap(poster);
            Assert.Equal("UI-Popup_Friend", Visible[^1]);
            Tap(resort.World.Screens.Visible[^1].Below<CloseButton>().Single());
            Assert.Equal("UI-Popup_MoreGames_GetReward", Visible[^1]);
            // The present is gone from the friend as soon as the reward popup shows, before
            // Button_Ok is pressed.
            Assert.Null(friend.Reward);
            resort.World.Play(2);
            resort.Press("Button_Ok");
            Assert.DoesNotContain(poster.Below<Sprite>(), sprite => sprite is { Showing: true, Picture: "icon/gift" });

            // On a second visit the letter closes straight onto the wall, with no reward popup in
            // between.
            Tap(poster);
            Tap(resort.World.Screens.Visible[^1].Below<CloseButton>().Single());
            Assert.Equal(["UI-Popup_MoreGames"], Visible);
        }
    }

    /// <summary>Nothing else gives it: its card in the furniture menu leads to this wall.</summary>
    [Theory]
    [InlineData(4, 500, 11105)]
    [InlineData(6, 400, 10114)]
    public void Who_has_come_far_enough_finds_furniture_behind_the_letter(int number, int honor, int piece)
    {
        // Tops Honor up to one short of the threshold, whatever the resort starts with: for 500 it
        // ends at 499, and the single point below reaches it exactly.
        Money.Honor.Get(honor - 1 - Money.Honor.Owned);
        Assert.EndsWith($" {honor}", Friend.All[number].Needs);
        Money.Honor.Get(1);
        resort.Tend(() => Surprises.instance.MayCome);
        var wall = UIManager.Open<UI_Popup_MoreGames>();
        resort.World.Play(1);
        Tap(wall.Below<UI_Popup_MoreGamesItem>().ElementAt(number));
        Tap(resort.World.Screens.Visible[^1].Below<CloseButton>().Single());
        resort.World.Play(2);
        resort.Press("Button_Ok");
        Assert.IsType<UI_Popup_Present>(resort.World.Screens.Visible[^1]);
        Assert.Empty(new Piece(piece, everywhere: true).Missing);
        Assert.Null(Friend.All[number].Reward);
        Assert.Equal(9, RoomPlan.AllPieces.Single(row => row.index == piece).@event);
    }

    [Theory]
    [InlineData(4, "Massage_Pond")]
    [InlineData(6, "Table_02")]
    public void Whoever_asks_where_a_piece_comes_from_is_shown_the_friend_who_has_it(int number, string key)
    {
        var kind = RoomPlan.Massage.Kind(key);
        UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(kind);
        resort.World.Play(1);
        string piece = kind.Pieces.First(Friend.All[number].Gives).name;
        // Calling the card's Tap delegate needs no position on the screen, so the card may lie
        // anywhere in the list. Single makes the test fail if two cards carry the piece's name.
        resort.World.Screens.Visible[^1].Below<ItemCard>().Single(card => card.Name == piece).Below<SoapButton>().Single().Tap!();
        resort.World.Play(1);
        Assert.Equal(Friend.All[number].Name, Pointer.instance.Target?.Name);
    }

    [Fact]
    public void The_ticket_on_a_poster_takes_its_code_along()
    {
        UIManager.Open<UI_Popup_Friend>().Show(Friend.All[3]);
        resort.World.Play(1);
        // Single demands that the letter has just one button besides the close button, the ticket.
        Tap(resort.World.Screens.Visible[^1].Below<Button>().Single(button => button is not CloseButton));
        resort.Press("Button_Ok");
        Assert.Equal(Texts.Get("Popup_Safe_Success"), resort.Toast);
        Assert.True(Codes.Used(Friend.All[3].Code));
    }
}
