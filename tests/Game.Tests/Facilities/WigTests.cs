/*
 * Takes the wig trade through its stages: crafting, filling the stand's slots, selling, building
 * the stand and using its screens. Tests write the state they need straight into table rows, then
 * let time pass, either with World.Play or through ComeBack, which opens another resort on the
 * same files at a later hour. The static properties look up their singletons at each use and keep
 * no reference of their own, so they can be used on both sides of such a restart.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class WigTests
{
    Resort resort = new Resort().Open();

    static Json_Hair_Wig Table => Json_Hair_Wig.instance;
    static List<Data_Wig> Wigs => Table.Rows;
    static List<Data_Salestand> Slots => Json_Salestand_Item.instance.Rows;
    static Data_User User => Json_UserData.instance.UserData;
    static Data_Hair_SaleStand Stand => Data_Hair_SaleStand.instance;
    static Data_Staff_Business Aily => Json_Staff_Business.instance[Role.Aily];

    /// <summary>
    /// Takes a position in the table, not the wig's own index, and returns whether the batch was
    /// accepted.
    /// </summary>
    static bool Craft(int wig, int count) => CraftManager.instance.Craft_Wig(new(Wigs[wig], count));

    /// <summary>Knows these wigs, and has enough of everything.</summary>
    static void Learn(params int[] wigs)
    {
        Money.Apple.Get(1e6);
        Money.Wool.Get(1000);
        Array.ForEach(wigs, wig => Table.Get_Wig(Wigs[wig].index));
    }

    /// <summary>
    /// Lets time pass without a single tick: the old world is closed first, then a new resort
    /// starts from its files with the clock set ahead.
    /// </summary>
    void ComeBack(double seconds)
    {
        resort.World.Close();
        resort = new Resort(resort.Files, now: resort.Clock.Now.AddSeconds(seconds)).Open();
    }

    /// <summary>
    /// Each case pairs Aily's level with the number of batches she takes at once. Level 0 is
    /// written as Staff_Business_get 1 with level 1, because Math.Max keeps the stored level from
    /// falling below 1.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(4, 2)]
    [InlineData(5, 3)]
    [InlineData(14, 4)]
    public void Aily_has_more_needles_the_more_she_has_learned(int level, int batches)
    {
        (Aily.Staff_Business_get, Aily.Staff_Business_lv) = (level == 0 ? 1 : 2, Math.Max(1, level));
        Learn(0, 1, 2, 3, 4);
        double apples = Money.Apple.Owned;
        // Count tries all five wigs even after a refusal. The apples checked below rely on the
        // accepted ones being the first in the table.
        Assert.Equal(batches, Enumerable.Range(0, 5).Count(wig => Craft(wig, 1)));
        Assert.Equal(Texts.Get("Popup_Wig_Message_00"), resort.Toast);
        // Who crafts the same one again loses nothing either.
        Assert.False(Craft(0, 2));
        // With two batches accepted, only the prices of wigs 0 and 1 may be gone; the refused
        // orders cost nothing.
        Assert.Equal(apples - Enumerable.Range(0, batches).Sum(wig => new Batch(Wigs[wig], 1).Apples.Amount), Money.Apple.Owned);
        // Still 1 and not 3, since the second order for the same wig was turned down.
        Assert.Equal(1, Wigs[0].Hair_Wig_Expected_Value);
    }

    [Fact]
    public void What_is_on_the_needles_gets_ready_also_when_nobody_plays()
    {
        Learn(0);
        // One short of the 50 at which experience stops: three finished wigs leave it at 50, not
        // beyond.
        Wigs[0].Hair_Wig_Exp = 49;
        Assert.True(Craft(0, 3));
        ComeBack(300);
        Assert.InRange(Wigs[0].Hair_Wig_Craft_Time, 30, 61);
        ComeBack(3600);
        resort.World.Play(.2);
        Assert.Equal((3, 0, 50, 0d), (Wigs[0].Hair_Wig_Value, Wigs[0].Hair_Wig_Expected_Value, Wigs[0].Hair_Wig_Exp, Wigs[0].Hair_Wig_Craft_Time));
        // The first improvement uses up the 50 and raises the level to 2, so a second one has
        // nothing to spend.
        Assert.True(Table.Improve(Wigs[0]));
        Assert.False(Table.Improve(Wigs[0]));
        Assert.Equal((2, 0), (Wigs[0].Hair_Wig_Lv, Wigs[0].Hair_Wig_Exp));
    }

    /// <summary>
    /// The first case has wool but no apples, the second apples but no wool.
    /// </summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(0, 1000)]
    public void Nothing_is_taken_when_something_is_missing(double wool, double apples)
    {
        Table.Get_Wig(Wigs[2].index);
        // Adding the difference, which is negative when more is owned, brings the purse to an
        // exact amount.
        Money.Apple.Get(apples - Money.Apple.Owned);
        Money.Wool.Get(wool - Money.Wool.Owned);
        Assert.False(Craft(2, 1));
        Assert.Equal((wool, apples, false), (Money.Wool.Owned, Money.Apple.Owned, Wigs[2].Crafting));
        Assert.IsType<UI_IAPStore_NotEnough_Moneys>(Assert.Single(resort.World.Screens.Visible));
    }

    [Fact]
    public void Whoever_is_given_a_wig_that_he_knows_keeps_what_he_has_made_of_it()
    {
        Learn(7);
        Wigs[7].Hair_Wig_Lv = 6;
        Table.Get_Wig(Wigs[7].index);
        // Getting wig 7 again neither resets its level nor counts as a second style; the report
        // moves to 1 only when wig 24 joins it.
        Assert.Equal((6, 0), (Wigs[7].Hair_Wig_Lv, Json_Report.instance[Report.TwoStyles].Report_Get));
        // It has a brother, who doesn't have to be bought.
        Table.Get_Wig(Wigs[24].index);
        Assert.Equal(1, Json_Report.instance[Report.TwoStyles].Report_Get);
    }

    /// <summary>What lies in the first slot, and how many are in stock: before and after they are carried there. Another kind makes room.</summary>
    [Theory]
    [InlineData(-1, 0, 3, 3, 0)]
    [InlineData(-1, 0, 9, 5, 4)]
    [InlineData(0, 3, 7, 5, 5)]
    [InlineData(0, 5, 7, 5, 7)]
    [InlineData(1, 4, 7, 4, 7)]
    public void A_slot_takes_one_kind_and_only_so_many(int lies, int count, int stock, int countThen, int stockThen)
    {
        Place(0, lies, count);
        // Puts the third kind in slot 1 beforehand, so that offering it to slot 4 can be refused
        // at the end.
        Place(1, 2, 1);
        Json_Object_Hair.instance.List_Hair_SaleStand[0].get = 1;
        // The cases are worked out for five per slot. With 3 lying there and 7 in stock, 2 move
        // over, which leaves 5 and 5.
        Assert.Equal(5, Data_Hair_SaleStand.Capacity);
        (Wigs[0].Hair_Wig_Value, Wigs[1].Hair_Wig_Value, Wigs[2].Hair_Wig_Value) = (stock, 1, 4);
        // Entry_Item answers null when something was moved, otherwise the slot that stands in the
        // way: this one if it is full or holds another kind, or the one where the same kind
        // already lies.
        Assert.Equal(stock == stockThen ? Slots[0] : null, Stand.Entry_Item(Slots[0], Wigs[0]));
        // Math.Max turns the -1 of an empty slot into wig 0, the kind that lies there afterwards.
        // In the last case wig 1 stays with its 4.
        Assert.Equal((Wigs[Math.Max(0, lies)], countThen, stockThen), (Slots[0].Wig!, Slots[0].Salestand_Item_Value, Wigs[0].Hair_Wig_Value));
        // The third kind stands elsewhere already.
        Assert.Equal(Slots[1], Stand.Entry_Item(Slots[4], Wigs[2]));
        Assert.True(Slots[4].Empty);
    }

    /// <summary>
    /// Writes the slot directly, without the checks of Entry_Item; a negative wig marks the slot as
    /// empty.
    /// </summary>
    static void Place(int slot, int wig, int count) =>
        (Slots[slot].Salestand_Item_Index, Slots[slot].Salestand_Item_Value) = (wig < 0 ? -1 : Wigs[wig].index, count);

    /// <summary>Three kinds at 1,000 apples each.</summary>
    [Theory]
    [InlineData(1790, 20, 0)]
    [InlineData(1810, 20, 1)]
    [InlineData(36000, 20, 5)]
    [InlineData(36000, 1, 3)]
    public void The_stand_sells_a_little_while_nobody_plays(double away, int each, int sold)
    {
        // The first sale falls due between 1,790 and 1,810 seconds. Ten hours bring five sales at
        // most, or three when only three wigs are there.
        User.UserData_Hair_Salestand_Open = 2;
        for (int i = 0; i < 3; i++)
            Place(i, i, each);
        // These values were set by hand, so they are written out before the next resort reads the
        // files.
        Json_Salestand_Item.instance.Save();
        Json_UserData.instance.Save();
        ComeBack(away);
        var paid = Stand.Room.Drops.Children.OfType<DropItem>().Where(d => d.Drop.Group == Drop.OfflineSaleWig);
        // Each sale leaves one drop in the room, and wigs sold plus wigs left must equal the 3 *
        // each laid out.
        Assert.Equal((sold, 3 * each - sold), (paid.Count(), Slots.Sum(slot => slot.Salestand_Item_Value)));
    }

    [Fact]
    public void The_stand_is_built_in_ten_hours_and_an_ad_saves_two()
    {
        Money.Honor.Get(200);
        Stand.Room.TryOpen();
        // One apple short of the price of 50,000.
        Money.Apple.Get(49_999 - Money.Apple.Owned);
        Assert.False(Stand.Buy_Salestand_Field());
        Money.Apple.Get(1);
        Assert.True(Stand.Buy_Salestand_Field());
        Assert.False(Stand.Buy_Salestand_Field());
        Assert.Equal((0d, 36000d), (Money.Apple.Owned, User.UserData_Hair_Salestand_Cooltime));
        // Two of the ten hours are taken off, leaving 28,800 seconds. After 28,000 away and 700
        // played, 100 remain, so the next 110 finish the stand.
        Stand.Sooner();
        ComeBack(28_000);
        resort.World.Play(700);
        Assert.False(Data_Hair_SaleStand.Stands);
        resort.World.Play(110);
        Assert.True(Data_Hair_SaleStand.Stands);
    }

    [Fact]
    public void The_open_stand_shows_what_is_sold_and_made_meanwhile()
    {
        Learn(0);
        User.UserData_Hair_Salestand_Open = 2;
        Json_Object_Hair.instance.List_Hair_SaleStand[0].get = 1;
        Place(0, 0, 2);
        var screen = UIManager.Open<UI_Salestand>();
        Assert.True(Craft(0, 1));
        resort.World.Play(1);
        Assert.Contains(screen.Below<Label>(), label => label.Text == "2 / 5");
        Stand.Sell();
        resort.World.Play(.1);
        Assert.Contains(screen.Below<Label>(), label => label.Text == "1 / 5");
        // Long enough for the one wig on the needles to be finished; it goes into stock.
        resort.World.Play(130);
        Assert.Equal(1, Wigs[0].Hair_Wig_Value);
        screen.Hide();
        Assert.DoesNotContain(Stand.Below<Skin>(), skin => skin is { Look: "bubble", On: true });
    }

    [Fact]
    public void Who_taps_his_first_stand_is_taught_before_it_opens()
    {
        // Marks these lessons as not yet taken, so that the tap has one to start.
        foreach (int lesson in new[] { 30000, 30100, 30200 })
            Json_Tutorial_New.instance[lesson][0].Tutorial_Get = 0;
        User.UserData_Hair_Salestand_Open = Data_Hair_SaleStand.Built;
        Json_Object_Hair.instance.List_Hair_SaleStand[0].get = 1;
        ScreenControl.instance.Jump(RoomNumber.Hair);
        resort.World.Play(1);
        // Clears away whatever came up on arrival, which could otherwise catch the tap meant for
        // the booth.
        resort.World.Screens.HideAll();
        resort.World.Input.Tap(Stand.Booth.Middle);
        resort.World.Play(.5);
        Assert.Equal((30000, 0), (TutorialManager.instance.Running?.Id, resort.World.Screens.Visible.Count));
    }

    /// <summary>Otherwise every wig would answer the same, until one finds out how to let go of the place.</summary>
    [Fact]
    public void A_wig_that_cant_be_put_in_a_place_shows_its_page_at_the_next_tap()
    {
        Learn(0);
        var screen = UIManager.Open<UI_Salestand>();
        resort.World.Play(1);
        resort.World.Input.Tap(screen.Next(Wigs[0]).Middle);
        resort.World.Tick();
        // Looked up again after the tap, so the test doesn't depend on the earlier node still
        // being in use.
        var card = screen.Next(Wigs[0]);
        // The same card is tapped twice: the first tap only brings the message, the second brings
        // no toast but opens the page. The three seconds in between let the message disappear.
        foreach (string told in new[] { "Popup_Wig_Message_01", "" })
        {
            Assert.Same(screen, resort.World.Screens.Visible[^1]);
            resort.World.Input.Tap(card.Middle);
            resort.World.Tick();
            Assert.Equal(told == "" ? "" : Texts.Get(told), resort.Toast);
            resort.World.Play(3);
        }
        Assert.IsType<UI_Salestand_Wig_Detail>(resort.World.Screens.Visible[^1]);
    }

    [Fact]
    public void The_price_of_a_wig_leads_to_its_recipe_also_while_a_place_is_chosen()
    {
        Wigs[1].Hair_Wig_Open = 1;
        var screen = UIManager.Open<UI_Salestand>();
        resort.World.Play(1);
        resort.World.Input.Tap(screen.Next(Wigs[1]).Middle);
        resort.World.Tick();
        // Aims at the only button inside the card, not at the card's own middle as the tap before
        // did.
        resort.World.Input.Tap(screen.Next(Wigs[1]).Below<SoapButton>().Single().Middle);
        resort.World.Play(1);
        Assert.IsType<UI_Salestand_Wig_Detail>(resort.World.Screens.Visible[^1]);
    }
}
