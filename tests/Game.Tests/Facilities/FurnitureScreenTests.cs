using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class FurnitureScreenTests
{
    readonly Resort resort = new Resort().Open();

    /// <summary>Honor keeps a piece from those who pay with apples, never from those who pay with crystals.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 1)]
    public void Crystals_buy_what_Honor_does_not_allow_yet(int money, int bought)
    {
        bool Wanted(Data_Object p) => p.get == 0 && p.money_kind == money;
        var kind = RoomPlan.Massage.Kinds.First(k => k.Pieces.Any(Wanted));
        int number = kind.Pieces.ToList().FindIndex(Wanted);
        var piece = kind.Pieces[number];
        piece.need_honor = 1000;
        Money.Honor.Spend(Money.Honor.Owned);
        Money.Apple.Get(piece.buy);
        Money.Crystal.Get(piece.buy);
        double crystals = Money.Crystal.Owned;

        UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(kind);
        resort.World.Play(1);
        var card = resort.World.Screens.Visible[^1].Below<ItemCard>().ElementAt(number);
        card.Below<SoapButton>().FirstOrDefault()?.Tap!();
        Assert.Equal((bought, bought), (piece.get, piece.set));
        Assert.Equal(crystals - bought * piece.buy, Money.Crystal.Owned);
    }

    [Fact]
    public void A_piece_that_is_locked_tells_what_it_needs()
    {
        var kind = RoomPlan.Massage.Kinds[0];
        int number = kind.Pieces.ToList().FindLastIndex(p => p is { money_kind: 0, @event: 0, Reached: false });
        UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(kind);
        resort.World.Play(1);
        resort.World.Screens.Visible[^1].Below<ItemCard>().ElementAt(number).Tap!();
        Assert.EndsWith(Texts.Get("Popup_Honor_Message_00", kind.Pieces[number].need_honor), resort.Toast);
    }

    /// <summary>Also in rooms that aren't open yet. A wall stands on its floor, and each kind of seat has somebody who tries it.</summary>
    [Fact]
    public void Everything_can_be_looked_at()
    {
        foreach (var kind in RoomPlan.All.SelectMany(room => room.Kinds))
        foreach (var piece in kind.Pieces)
        {
            var shown = FurniturePicture.Show(piece);
            Assert.Contains(shown.Below<Sprite>().Prepend(shown), node => node is Sprite sprite && sprite.Picture == piece.Picture);
            Assert.Equal(kind.Family is "mat" or "cushion" or "chair" or "sunbed" or "sunitem" or "fishchair", shown.Below<Figure>().Any());
        }
    }
}
