/*
 * Tests offers that pay for watching an ad, and the AdLimit that counts how often one may be used.
 * Daily is an offer made for the test, with a counter of its own; the other tests take the game's
 * offers from AdReward.All. An ad runs through the platform's InstantAds, whose End decides
 * beforehand how it finishes, and what the player is told is read from the label and the toast.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class AdRewardTests
{
    /// <summary>Three crystals a day, one for each ad.</summary>
    sealed class Daily : UI_AdReward
    {
        /// <summary>
        /// Static, so that the count outlasts a single screen; the limit reaches it by reference.
        /// </summary>
        static int seen;

        protected override AdReward Reward { get; } =
            new("Popup_Boost_Title", "Popup_Boost_Message", "", "", () => Money.Crystal.Earn(1)) { Limit = new(() => ref seen, 3, () => { }) };
    }

    [Fact]
    public void No_postcards_use_up_those_of_another()
    {
        _ = new Resort().Open();
        // OfType drops the offers whose Limit is null.
        AdLimit[] limits = [.. AdReward.All.Values.Select(reward => reward.Limit).OfType<AdLimit>()];
        foreach (var limit in limits)
        {
            int[] before = [.. limits.Select(other => other.Left)];
            limit.Count();
            // Two offers with a common counter would both change here and make the number 2.
            Assert.Equal(1, limits.Zip(before).Count(other => other.First.Left != other.Second));
        }
    }

    [Fact]
    public void What_is_to_be_had_three_times_a_day_counts_the_ads_that_were_watched_to_their_end()
    {
        var resort = new Resort().Open();
        var world = resort.World;
        world.Screens.Register("Daily", () => new Daily());
        double crystals = Money.Crystal.Owned;
        List<string> told = [];
        // The label is read before the ad. The second ad is closed early and counts nothing, so "(
        // 1 / 3 )" appears twice; the fifth visit finds 3 of 3, pays nothing and brings the toast.
        // That makes three crystals from five visits.
        foreach (var end in new[] { AdEnd.Rewarded, AdEnd.Closed, AdEnd.Rewarded, AdEnd.Rewarded, AdEnd.Rewarded })
        {
            ((InstantAds)world.Platform.Ads).End = end;
            var screen = UIManager.Open<Daily>("Daily")!;
            told.Add(screen.Below<Label>().Single(label => label.Text.StartsWith('(')).Text);
            world.Play(1);
            resort.Press("AD_Button_01");
            world.Screens.HideAll();
            world.Play(1);
        }
        Assert.Equal(["( 0 / 3 )", "( 1 / 3 )", "( 1 / 3 )", "( 2 / 3 )", "( 3 / 3 )"], told);
        Assert.Equal((crystals + 3, Texts.Get("Popup_AD_Message_01")), (Money.Crystal.Owned, resort.Toast));
    }

    /// <summary>Nobody may hope for tomorrow where there are only so many for good.</summary>
    [Theory]
    [InlineData("UI-Popup_Halloween_AD_Dice", "Popup_AD_Message_Ever")]
    [InlineData("UI-Popup_SummerFesta_AD_MoreTube", "Popup_AD_Message_Ever")]
    [InlineData("UI-Popup_1stAnniversary_AD_MoreCard", "Popup_AD_Message_Ever")]
    [InlineData("UI-Popup_1stAnniversary_AD_MoreHint", "Popup_AD_Message_Ever")]
    [InlineData("UI-Popup_Chrismas_AD", "Popup_AD_Message_01")]
    public void Whoever_has_watched_them_all_hears_whether_there_will_be_more(string offer, string told)
    {
        var resort = new Resort().Open();
        // Uses the limit up without showing an ad.
        while (AdReward.All[offer].Limit is { Reached: false } limit)
            limit.Count();
        UIManager.Open<UI_AdReward>(offer);
        resort.World.Play(1);
        resort.Press("AD_Button_01");
        Assert.Equal(Texts.Get(told), resort.Toast);
    }
}
