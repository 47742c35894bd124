/*
 * Buys whole furniture sets, first through FurnitureSet alone and then through the store, the
 * facility menu and the news. A set belongs to the plan of one room and a set number; its price
 * covers the pieces that are missing, and buying also puts up those already owned. The flags get
 * and set on each piece stand for owned and put up. The preview shows a set in the room before it
 * is paid for.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class FurnitureSetTests
{
    const int Starlight = 3,
        Bunny = 5;
    readonly Resort resort = new Resort().Open();

    /// <summary>
    /// Opens the rooms that are still closed, so that the tests can furnish any of them. The second
    /// lets the opening take its course before its screens are cleared away.
    /// </summary>
    public FurnitureSetTests()
    {
        foreach (var room in ScreenControl.instance.Rooms.Where(room => !room.Open))
            room.OpenUp();
        resort.World.Play(1);
        resort.World.Screens.HideAll();
    }

    /// <summary>
    /// Sets the balance exactly, downwards too, by adding the difference.
    /// </summary>
    static void Have(double crystals) => Money.Crystal.Get(crystals - Money.Crystal.Owned);

    /// <summary>
    /// Counts across all rooms, so a purchase that touched another room would show up as well.
    /// </summary>
    static int[] Owned => [.. RoomPlan.AllPieces.Where(piece => piece.get == 1).Select(piece => piece.index)];

    /// <summary>
    /// The last two numbers are the price of the whole set and the count of its pieces, as none is
    /// owned at the start.
    /// </summary>
    [Theory]
    [InlineData(RoomNumber.Massage, Starlight, 1020, 12)]
    [InlineData(RoomNumber.Massage, Bunny, 850, 10)]
    [InlineData(RoomNumber.Rest, Starlight, 380, 6)]
    [InlineData(RoomNumber.Rest, Bunny, 410, 6)]
    [InlineData(RoomNumber.Hair, Starlight, 820, 12)]
    [InlineData(RoomNumber.Hair, Bunny, 800, 11)]
    [InlineData(RoomNumber.Waterpark, Starlight, 610, 5)]
    [InlineData(RoomNumber.Waterpark, Bunny, 520, 4)]
    public void A_room_is_furnished_for_exactly_the_price_or_not_at_all(int number, int set, double price, int pieces)
    {
        var room = ScreenControl.instance[number].Plan;
        var suite = new FurnitureSet(room, set);
        var before = Owned;
        Have(price - 1);
        Assert.False(suite.Buy());
        // One crystal short, the purchase must leave both the balance and the pieces alone instead
        // of selling a part.
        Assert.Equal((price - 1, before.Length), (Money.Crystal.Owned, Owned.Length));

        Have(price);
        Assert.True(suite.Buy());
        Assert.Equal((0, true), (Money.Crystal.Owned, suite.Suite.Owned));
        int[] given = [.. Owned.Except(before)];
        Assert.Equal(pieces, given.Length);
        // The new pieces all belong to the set and are put up at once. A second purchase is
        // refused because nothing is missing.
        Assert.All(given.Select(RoomPlan.Piece), piece => Assert.Equal((set, 1), (piece!.set_num, piece.set)));
        Assert.False(suite.Buy());
    }

    [Fact]
    public void Who_has_some_of_it_pays_for_the_others_and_sees_all_of_it()
    {
        // The six mats are separate kinds that look alike, so each has its own piece of the set.
        // With four owned, the entry shows that two are missing.
        var mats = RoomPlan.Massage.Kind("Table_01").Alike.Select(kind => kind.Pieces.First(piece => piece.set_num == Bunny)).ToArray();
        foreach (var mat in mats.Take(4))
            mat.get = 1;
        var window = RoomPlan.Massage.Kind("Massage_Window").Pieces.First(piece => piece.set_num == Bunny);
        (window.get, window.set) = (1, 0);
        var set = new FurnitureSet(RoomPlan.Massage, Bunny);
        Assert.Equal("x 2", ((Piece)set.Suite.Pieces[0]).Count);

        // The mats appear once among the pieces of the set, by their first one, so they are taken
        // out of the sum and counted as two. The window is owned and costs nothing.
        double price = 2 * mats[0].buy + set.Pieces.Where(piece => piece != mats[0] && piece != window).Sum(piece => piece.buy),
            honor = Money.Honor.Owned;
        Have(price);
        Assert.True(set.Buy());
        // Of the ten pieces four mats and the window were owned, so five new ones bring Honor,
        // each as much as the window does. The window brings none again, but is put up with the
        // rest.
        Assert.Equal((0, honor + 5 * window.add_honor), (Money.Crystal.Owned, Money.Honor.Owned));
        Assert.All(mats.Append(window), piece => Assert.Equal((1, 1), (piece.get, piece.set)));
    }

    [Fact]
    public void The_store_shows_the_set_in_the_players_room_and_the_preview_lives_on_after_buying()
    {
        Have(2000);
        var screens = resort.World.Screens;
        UIManager.Open<UI_IAPStore>().IAPStore_SelectTap(UI_IAPStore.Furniture);
        resort.World.Play(1);
        resort.World.Input.Tap(screens.Visible[^1].Below<UI_IAPStore_FacilitySet>().First().Below<SoapButton>().Single().Middle);
        resort.World.Play(1);
        var preview = Assert.IsType<UI_IAPStore_Preview_Facility>(screens.Visible[^1]);
        var picture = preview.Below<RoomPicture>().Single();
        string[] Shown() => [.. picture.Below<Fitting>().Where(piece => piece.On).Select(piece => piece.Picture)];
        string pond = RoomPlan.Massage.Kind("Massage_Pond").Chosen.Picture;
        // None of this is owned yet: the picture shows the six mats of the set, and its own
        // counter in place of the one in the room.
        Assert.Equal(6, Shown().Count(shown => shown == "mat/bunny"));
        Assert.DoesNotContain("counter/grove", Shown());

        // A tap on the room folds the list away, and the next one or the back key brings it back.
        float small = picture.Parent!.Scale.X;
        // Starting folded out small, the picture goes to full size, back, to full size again, and
        // then the back key shrinks it. The key is spent on that and doesn't close the preview.
        foreach (var (size, back) in new[] { (1, false), (small, false), (1, false), (small, true) })
        {
            if (back)
                resort.World.Input.Press(Key.Back);
            else
                resort.World.Input.Tap(new(540, 400));
            resort.World.Play(1);
            Assert.Equal(size, picture.Parent!.Scale.X, 3);
        }

        void Press(Screen screen, string text)
        {
            resort.World.Input.Tap(screen.Below<SoapButton>().Single(button => button.Label.Text.Contains(text)).Middle);
            resort.World.Play(.6);
        }
        Press(preview, "850");
        // The question in front repeats the price, so the same text is pressed on another screen.
        // Of 2,000 crystals 1,150 remain.
        Press(screens.Visible[^1], "850");
        Assert.Equal((preview, 1150), (screens.Visible[^1], Money.Crystal.Owned));
        // What stood there makes place for the new pieces, one after the other.
        Assert.Contains("counter/grove", Shown());
        // The old counter is still there shortly after the purchase; by the end of these seconds
        // the exchange has reached it.
        resort.World.Play(5);
        Assert.Contains("counter/bunny", Shown());
        Assert.Contains(preview.Below<Label>(), label => label.Text == Texts.Get("Store_Set_Owned"));
    }

    [Fact]
    public void A_piece_of_a_set_leads_to_it_until_the_set_is_whole()
    {
        var kind = RoomPlan.Hair.Kind("HairChair_02");
        UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(kind);
        resort.World.Play(1);
        string name = kind.Pieces.First(piece => piece.set_num == Starlight).name;
        resort.World.Screens.Visible[^1].Below<ItemCard>().First(card => card.Name == name).Tap!();
        resort.World.Play(.5);
        resort.Press("Store_Set_Show");
        // The preview has to be alone, so the menus that led to it are closed. The chair of the
        // starlight set proves that the right set was opened.
        var preview = Assert.IsType<UI_IAPStore_Preview_Facility>(Assert.Single(resort.World.Screens.Visible));
        Assert.Contains(preview.Below<Sprite>(), sprite => sprite.Picture == "chair/starlight");
    }

    [Fact]
    public void The_news_show_the_next_set_that_isnt_whole()
    {
        var news = UIManager.Open<UI_Popup_GameNotice>();
        resort.World.Play(1);
        UI_IAPStore_FacilitySet Card() => news.Below<UI_IAPStore_FacilitySet>().Single();
        Have(850);
        Card().Tap!();
        resort.World.Play(1);
        var preview = Assert.IsType<UI_IAPStore_Preview_Facility>(resort.World.Screens.Visible[^1]);
        // Buys the set behind the open preview. When the news are in front again, the card must
        // have moved on to the starlight set of the same room, known by its price of 1020.
        Assert.True(new FurnitureSet(RoomPlan.Massage, Bunny).Buy());
        preview.Hide();
        resort.World.Play(1);
        Assert.Contains(Card().Below<Label>(), label => label.Text.Contains("1020"));
    }
}
