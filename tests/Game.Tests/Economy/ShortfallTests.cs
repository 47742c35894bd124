/*
 * Checks when an ad is offered for the apples that a price lacks, and what follows when it is
 * accepted. Some tests ask Shortfall directly through Covers, Offers and Watch; others search the
 * furniture screen for its ad button. Skill and Furniture judge the missing amount by limits of
 * their own, but one ad makes both rest. The hour of rest is passed by moving the resort's clock,
 * not by waiting.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class ShortfallTests
{
    /// <summary>
    /// Honor decides which limits apply: for a skill 3,001 missing apples are enough at 99 honor,
    /// while 5,000 are too few at 100. Furniture has an upper limit as well: at 49.9 honor 1,500
    /// are covered and 4,001 are not.
    /// </summary>
    [Theory]
    [InlineData("skill", 3_001, 99, true)]
    [InlineData("skill", 2_999, 99, false)]
    [InlineData("skill", 5_000, 100, false)]
    [InlineData("skill", 50_000, 499, true)]
    [InlineData("skill", 34_999, 999, false)]
    [InlineData("skill", 150_000, 1_000, true)]
    [InlineData("furniture", 1_500, 49.9, true)]
    [InlineData("furniture", 4_001, 49.9, false)]
    [InlineData("furniture", 2_999, 50, false)]
    [InlineData("furniture", 200_000, 3_000, true)]
    public void An_ad_is_offered_for_what_is_worth_one(string thing, double missing, double honor, bool offered) =>
        Assert.Equal(offered, (thing == "skill" ? Shortfall.Skill : Shortfall.Furniture).Covers(missing, honor));

    static bool IsAd(SoapButton button) => button.Label.Text.StartsWith(Texts.Icon("ad"));

    [Fact]
    public void An_ad_makes_up_for_what_furniture_costs_until_the_player_looks_at_something_else()
    {
        var resort = new Resort().Open();
        var kind = RoomPlan.Massage.Kind("Massage_Counter");
        // The piece must not be owned yet, as its price is what the screen is about. At 3,000
        // apples and no honor needed, the 1,000 apples below leave 2,000 missing.
        var piece = kind.Pieces.First(p => p.get == 0);
        (piece.buy, piece.need_honor) = (3_000, 0);
        // Adding the difference, which may be negative, brings the amount to exactly 1,000
        // whatever the game starts with.
        Money.Apple.Get(1_000 - Money.Apple.Owned);
        var screen = UIManager.Open<UI_Facility_Menu_Detail>();
        screen.Set_Detail(kind);
        resort.World.Play(1);
        // Searches again at each call, because the button comes and goes; null means that there is
        // no offer.
        SoapButton? Offer() => screen.Below<SoapButton>().FirstOrDefault(IsAd);
        var card = screen.Below<ItemCard>().First(c => c.Name == piece.name);

        Assert.NotNull(Offer());
        resort.World.Input.Tap(card.ToScreen(new(140, 100)));
        resort.World.Play(1);
        Assert.Null(Offer());

        // Trying to buy without enough apples opens a notice. Once that is closed, the offer is
        // there again and can be tapped.
        resort.World.Input.Tap(card.Below<SoapButton>().Single().Middle);
        resort.World.Play(1);
        UIManager.Close<UI_IAPStore_NotEnough_Moneys>();
        resort.World.Play(1);
        resort.World.Input.Tap(Offer()!.Middle);
        resort.World.Play(8);
        // The ad pays just the 2,000 that were missing. The piece isn't bought by it, or the
        // apples would be gone.
        Assert.Equal(3_000, Money.Apple.Owned);
        Assert.Null(Offer());
        Assert.Single(((QuietAnalytics)resort.World.Platform.Analytics).Sent, "RewardAds_BuyFacility");
    }

    /// <summary>
    /// With no apple all 3,000 are missing, with one apple 2,999, and only the second case brings
    /// an offer.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void Whoever_has_no_apple_at_all_is_offered_no_ad_for_furniture(double apples, bool offered)
    {
        var resort = new Resort().Open();
        var kind = RoomPlan.Massage.Kind("Massage_Counter");
        var piece = kind.Pieces.First(p => p.get == 0);
        (piece.buy, piece.need_honor) = (3_000, 0);
        Money.Apple.Get(apples - Money.Apple.Owned);
        var screen = UIManager.Open<UI_Facility_Menu_Detail>();
        screen.Set_Detail(kind);
        Assert.Equal(offered, screen.Below<SoapButton>().Any(IsAd));
    }

    [Fact]
    public void One_ad_lets_the_offers_for_everything_rest_for_an_hour_also_over_a_restart()
    {
        var resort = new Resort().Open();
        // The price is made anew at each call and lies 4,000 above what is owned then, so the
        // shortfall stays the same after the ad has paid.
        Price Dear() => new(Money.Apple, Money.Apple.Owned + 4_000);
        bool[] Offers() => [Shortfall.Skill.Offers(Dear()), Shortfall.Furniture.Offers(Dear())];
        Assert.Equal([true, true], Offers());
        Shortfall.Watch("", Dear(), paid => Assert.Equal(4_000, paid));
        resort.World.Play(1);
        Assert.Equal([false, false], Offers());

        resort.World.Close();
        // The new clock goes on from the old one. Fifty minutes are within the hour, and the ten
        // added below complete it.
        resort = new Resort(resort.Files, now: resort.Clock.Now.AddMinutes(50)).Open();
        Assert.Equal([false, false], Offers());
        resort.Clock.Now += TimeSpan.FromMinutes(10);
        Assert.Equal([true, true], Offers());
    }

    [Fact]
    public void Whoever_has_got_the_apples_since_the_offer_spends_no_ticket_on_it()
    {
        _ = new Resort().Open();
        Money.Ticket.Get(1);
        var price = new Price(Money.Apple, Money.Apple.Owned + 4_000);
        Money.Apple.Get(5_000);
        // Stays at -1 if the callback is never called, which tells that case from a payment of 0.
        double paid = -1;
        Shortfall.Watch("", price, missing => paid = missing);
        // The 5,000 apples more than cover the 4,000, so nothing is missing: the ticket is kept
        // and the hour of rest doesn't begin.
        Assert.Equal((0, 1, true), (paid, Money.Ticket.Owned, Shortfall.Ready));
    }
}
