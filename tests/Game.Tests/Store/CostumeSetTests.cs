/*
 * Buys a costume set for the six managers on its preview page and checks the price, who wears it
 * and the bonuses for collecting. Look opens a fresh page for the set, Buy goes through the price
 * and the question after it, and Tap leaves a second for the screens to follow. Ownership is read
 * from CostumeSet, clothes from the Look of the staff.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class CostumeSetTests
{
    const int Halloween = 2;
    readonly Resort resort = new Resort().Open();
    readonly CostumeSet set = new(Halloween);

    /// <summary>
    /// The last part of the picture path names the costume, as in halloween. Without one it is the
    /// name of the manager, since the path ends there.
    /// </summary>
    static string[] Worn => [.. Json_Staff_Business.instance.Rows.Take(6).Select(staff => staff.Look.Split('/')[^1])];

    UI_IAPStore_Preview_Costume Look()
    {
        resort.World.Screens.HideAll();
        var page = UIManager.Open<UI_IAPStore_Preview_Costume>();
        page.Init(set);
        resort.World.Play(1);
        return page;
    }

    void Tap(Node thing)
    {
        resort.World.Input.Tap(thing.Middle);
        resort.World.Play(1);
    }

    /// <summary>Presses the price on the page, and once more in the question that follows.</summary>
    void Buy(UI_IAPStore_Preview_Costume page)
    {
        Tap(page.Below<SoapButton>().Last());
        Tap(resort.World.Screens.Visible[^1].Below<SoapButton>().Last());
    }

    [Fact]
    public void A_set_costs_what_is_missing_and_everybody_wears_it()
    {
        new StaffCostume(set.Costumes[1].index).Give();
        var before = Worn;
        // One of six is owned already, so the set costs 5 x 120 = 600. With 599 nothing is sold
        // and nobody changes clothes.
        Money.Crystal.Get(5 * 120 - 1 - Money.Crystal.Owned);
        Buy(Look());
        Assert.Equal((599, 1), (Money.Crystal.Owned, set.Owned));
        Assert.Equal(before, Worn);

        Money.Crystal.Get(1);
        Buy(Look());
        // The sixth costume also marks the set as complete.
        Assert.Equal((0, 6, 1), (Money.Crystal.Owned, set.Owned, set.Row.Shop_Costume_AllCollect));
        Assert.All(Worn, costume => Assert.Equal("halloween", costume));
    }

    [Fact]
    public void Some_can_be_picked_and_only_they_dress_up()
    {
        Money.Crystal.Get(1000 - Money.Crystal.Owned);
        var page = Look();
        Tap(page.Below<Toggle>().Single());
        // The toggle starts a selection with nothing in it, and without a choice the price button
        // is invisible.
        Assert.Equal(0, page.Below<SoapButton>().Last().Alpha);
        var cells = page.Below<UI_IAPStore_Costume_ItemData>().ToArray();
        Tap(cells[0]);
        Tap(cells[3]);
        Buy(page);
        // Two costumes at 120 leave 760 of 1,000 crystals. The set isn't marked as complete.
        Assert.Equal((760, 2, 0), (Money.Crystal.Owned, set.Owned, set.Row.Shop_Costume_AllCollect));
        Assert.Equal([0, 3], Worn.Index().Where(staff => staff.Item == "halloween").Select(staff => staff.Index));
    }

    [Fact]
    public void Three_bonuses_come_once_each_and_the_last_is_a_guest()
    {
        var page = Look();
        var bonuses = page.Below<UI_IAPStore_Costume_BonusItem>().ToArray();
        double crystals = Money.Crystal.Owned;
        // The first number is how many costumes are owned in all, the second how many crystals
        // that step must bring. Bonuses are due at 2, 4 and 6, and the last is the guest instead
        // of crystals.
        foreach (var (owned, gives) in new[] { (1, 0), (2, 20), (3, 0), (4, 40), (6, 0) })
        {
            set.Costumes.Take(owned).ToList().ForEach(costume => new StaffCostume(costume.index).Give());
            // The second round taps bonuses that were taken a moment ago, which must give nothing
            // more.
            for (int round = 0; round < 2; round++)
                foreach (var bonus in bonuses)
                {
                    Tap(bonus);
                    // Closes whatever a bonus has opened until the page is in front again. The
                    // limit of five ends the loop if a screen refuses to go.
                    for (int shown = 0; shown < 5 && resort.World.Screens.Visible[^1] != page; shown++)
                        if (resort.World.Screens.Visible[^1] is PresentCard guest)
                            Tap(guest.Below<CloseButton>().Single());
                        else
                            resort.Press("Button_Ok");
                }
            Assert.Equal(crystals += gives, Money.Crystal.Owned);
            Assert.Equal(owned == 6, Json_Guest.instance.Rows.Single(guest => guest.index == GuestId.Boo).Guest_Open == 1);
        }
    }

    [Fact]
    public void The_closet_leads_to_the_set_of_what_is_sold_only_there()
    {
        var closet = UIManager.Open<UI_Business_Closet>();
        closet.GetClosetData(Json_Staff_Business.instance[Role.Pang]);
        resort.World.Play(1);
        // This costume can't be bought by itself, so its card opens the preview of the set it
        // belongs to.
        Tap(closet.Below<ItemCard>().ElementAt(2));
        var page = Assert.IsType<UI_IAPStore_Preview_Costume>(resort.World.Screens.Visible[^1]);
        Assert.Equal(Texts.Get("Costume_Wonderland_Name"), page.Below<Towel>().Single().Below<Label>().Single().Text);
    }
}
