/*
 * Covers the furniture menu: the list of pieces of one kind, what their cards and buttons do, and
 * where a list or menu opens. Pieces are picked from RoomPlan by their properties rather than by
 * name, so most cases hold for whatever the tables contain. A test prepares purse, Honor or
 * ownership on the shared data, opens the screen with a kind and then reads the toast, the piece
 * or the screen in view.
 */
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
        // Finds a piece not yet owned that is paid for in the given money: 0 is apples, 2 is
        // crystals.
        bool Wanted(Data_Object p) => p.get == 0 && p.money_kind == money;
        var kind = RoomPlan.Massage.Kinds.First(k => k.Pieces.Any(Wanted));
        int number = kind.Pieces.ToList().FindIndex(Wanted);
        var piece = kind.Pieces[number];
        // With 1000 needed and every bit of Honor spent, the piece is surely locked. Both purses
        // get the full price, so money can't be the reason for a refusal.
        piece.need_honor = 1000;
        Money.Honor.Spend(Money.Honor.Owned);
        Money.Apple.Get(piece.buy);
        Money.Crystal.Get(piece.buy);
        double crystals = Money.Crystal.Owned;

        UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(kind);
        resort.World.Play(1);
        var card = resort.World.Screens.Visible[^1].Below<ItemCard>().Single(card => card.Name == kind.Pieces[number].name);
        // A locked piece for apples may have no button at all; then nothing is pressed and the
        // piece must stay unbought.
        card.Below<SoapButton>().FirstOrDefault()?.Tap!();
        Assert.Equal((bought, bought), (piece.get, piece.set));
        // With bought at 0 the crystals are unchanged, with 1 exactly the price is gone.
        Assert.Equal(crystals - bought * piece.buy, Money.Crystal.Owned);
    }

    [Fact]
    public void A_piece_that_is_locked_tells_what_it_needs()
    {
        var kind = RoomPlan.Massage.Kinds[0];
        var pieces = kind.Pieces.ToList();
        // Pieces from events are left out, as are those with enough Honor, so that the toast can
        // only speak of the Honor still needed.
        int number = pieces.FindLastIndex(p => p is { money_kind: 0, @event: 0, Reached: false });
        UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(kind);
        resort.World.Play(1);
        resort.World.Screens.Visible[^1].Below<ItemCard>().Single(card => card.Name == pieces[number].name).Tap!();
        Assert.EndsWith(Texts.Get("Popup_Honor_Message_00", pieces[number].need_honor), resort.Toast);
    }

    /// <summary>Also in rooms that aren't open yet. A wall stands on its floor, and each kind of seat has somebody who tries it.</summary>
    [Fact]
    public void Everything_can_be_looked_at()
    {
        foreach (var kind in RoomPlan.All.SelectMany(room => room.Kinds))
        foreach (var piece in kind.Pieces)
        {
            var shown = FurniturePicture.Show(piece);
            // Below looks beneath a node only. The picture may be the shown node itself, hence the
            // Prepend.
            Assert.Contains(shown.Below<Sprite>().Prepend(shown), node => node is Sprite sprite && sprite.Picture == piece.Picture);
            // Works both ways: these families must have a figure trying them, and all others must
            // have none.
            Assert.Equal(kind.Family is "mat" or "cushion" or "chair" or "sunbed" or "sunitem" or "fishchair", shown.Below<Figure>().Any());
        }
    }

    ItemCard Card(string name) => resort.World.Screens.Visible[^1].Below<ItemCard>().First(card => card.Name == name);

    [Theory]
    [InlineData(3, "Popup_Facility_No_Buy_Message_00", "Facility_Halloween_Field_00")]
    [InlineData(7, "Popup_Gacha_Message_05", "Skill_Massage_Field_08")]
    public void What_is_not_for_sale_tells_where_it_comes_from(int origin, string why, string where)
    {
        bool Wanted(Data_Object piece) => piece.Price == null && piece.@event == origin;
        var kind = RoomPlan.All.SelectMany(room => room.Kinds).First(kind => kind.Pieces.Any(Wanted));
        UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(kind);
        Card(kind.Pieces.First(Wanted).name).Below<SoapButton>().Single().Tap!();
        Assert.Equal($"{Texts.Get(why)}\n{Texts.Get(where)}", resort.Toast);
        // Whatever the row, each piece without a price must name an origin, or its button would
        // have nothing to tell.
        Assert.All(RoomPlan.AllPieces.Where(piece => piece.Price == null), piece => Assert.NotEqual(0, piece.@event));
    }

    /// <summary>Whether one sees it without scrolling.</summary>
    bool Seen(string card)
    {
        resort.World.Play(1);
        var list = resort.World.Screens.Visible[^1].Below<ListView>().First();
        // Judged by the middle of the card in the list's own coordinates. A card cut off at the
        // edge still counts as seen if its middle lies inside.
        float y = list.FromScreen(Card(card).Middle).Y;
        return y > 0 && y < list.Box.Y;
    }

    [Fact]
    public void A_list_opens_at_what_can_be_bought()
    {
        var kind = RoomPlan.Massage.Kind("Table_01");
        // Of the first twenty, those with a price are owned and those without are not. The list
        // must pass over the latter and open at piece 20.
        foreach (var piece in kind.Pieces.Take(20))
            piece.get = piece.Price == null ? 0 : 1;
        UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(kind);
        Assert.True(Seen(kind.Pieces[20].name));
    }

    [Fact]
    public void The_menu_opens_at_something_new_and_then_where_it_was_left()
    {
        Money.Honor.Get(500);
        Money.Apple.Get(100_000);
        // Every kind but the pond gets its first piece, which leaves the pond as the new thing the
        // menu should open at.
        foreach (var kind in RoomPlan.Massage.Kinds.Where(kind => kind.Key != "Massage_Pond"))
            kind.Pieces[0].get = 1;
        ListView Open()
        {
            UIManager.instance.UI_Popup_Facility();
            resort.World.Play(1);
            return resort.World.Screens.Visible[^1].Below<ListView>().Single();
        }
        var list = Open();
        Assert.True(Seen("Massage_Pond"));
        list.Offset = 120;
        resort.World.Screens.HideAll();
        // The second opening must keep the 120 instead of jumping to the pond again.
        Assert.Equal(120, Open().Offset);
    }

    [Fact]
    public void Closed_rooms_have_their_tab_which_tells_what_opens_them()
    {
        var menu = UIManager.Open<UI_Facility>();
        menu.Select_Menu(RoomPlan.Waterpark.Tab);
        // A closed room shows no pieces, just the Honor it takes to open it.
        Assert.Empty(menu.Below<ItemCard>());
        Assert.Contains(menu.Below<Label>(), label => label.Text.EndsWith(Texts.Get("Honor_Next", RoomPlan.Waterpark.Opening!.Honor)));
        resort.World.Play(1);
        resort.Press("Guide_Quest_Button_00");
        // The button leads to the room and closes the menu on the way, so no screen may be left.
        Assert.Equal((RoomNumber.Waterpark, 0), (ScreenControl.instance.Room_Num, resort.World.Screens.Visible.Count));
    }

    /// <summary>By the number of its season, and nowhere when that is over.</summary>
    [Theory]
    [InlineData("2026-10-25", 3, "UI-Popup_Halloween")]
    [InlineData("2026-10-25", 4, "UI-Popup_Halloween_2022_Bingo")]
    [InlineData("2026-12-01", 5, "UI-Popup_ChuruStore")]
    [InlineData("2026-12-24", 6, "UI-Popup_Chrismas_Store")]
    [InlineData("2026-04-10", 8, "UI-Popup_1stAnniversary_Album")]
    [InlineData("2026-07-01", 11, "UI-Popup_SummerFesta")]
    [InlineData("2026-03-05", 8, null)]
    public void A_piece_that_isn_t_sold_leads_to_where_it_is_won(string day, int season, string? screen)
    {
        resort.Clock.Now = DateTime.Parse(day).AddHours(12);
        // The date changes under a resort that is already open. A good minute is played so that
        // the events can follow, and whatever came up meanwhile is hidden.
        resort.World.Play(61);
        resort.World.Screens.HideAll();
        var kind = RoomPlan.All.SelectMany(room => room.Kinds).First(kind => kind.Pieces.Any(piece => piece.@event == season));
        var list = UIManager.Open<UI_Facility_Menu_Detail>();
        list.Set_Detail(kind);
        string name = kind.Pieces.First(piece => piece.@event == season).name;
        list.Below<ItemCard>().First(card => card.Name == name).Below<SoapButton>().Single().Tap!();
        // With null no event is running, so the button must leave the list itself at the bottom.
        // Season 8 is tried both ways, on 10 April and on 5 March.
        resort.World.Play(1);
        // Its help may lie over it.
        Assert.Equal(screen ?? list.Name, resort.World.Screens.Visible[0].Name);
    }
}
