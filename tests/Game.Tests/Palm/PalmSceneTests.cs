/*
 * Follows a shake from payment to the last opened coconut and interrupts it at many moments. Pay
 * shakes the palm through the real screens and works out from the ten coconuts what the player
 * should own at the end; the tests then skip, leave, cut the power or restart, and compare this
 * with Purse and Things. Both are static and read the singletons, so after a restart they show the
 * newly loaded game. The other tests cover the point shop, the palm's button, the rotation and how
 * fallen things turn up among the guests.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>The half minute under the palm, and everybody who cuts it short.</summary>
public class PalmSceneTests
{
    /// <summary>
    /// Purse lists its amounts in this order, and Pay relies on Apple being first and on finding
    /// here each kind that can fall; a kind left out would give index -1 and throw.
    /// </summary>
    static readonly Money[] moneys = [Money.Apple, Money.Wool, Money.Shell, Money.Crystal, Money.PalmPoint];

    readonly Resort resort = new Resort().Open();

    World World => resort.World;

    static double[] Purse => [.. moneys.Select(kind => kind.Owned)];

    static IEnumerable<int> Things => Json_Gacha_List.instance.Things.Where(row => row.Owned).Select(row => row.index);

    /// <summary>Pays for a shake, and tells what one should own when all of it has come in.</summary>
    (UI_Popup_Gacha Screen, double[] Purse, int[] Things) Pay()
    {
        // Marks the report for shaking the palm as had, so that it isn't earned halfway through
        // the reckoning.
        Json_Report.instance[Report.PalmShaken].Report_Get = 1;
        Money.Apple.Get(1_000_000);
        var screen = UIManager.Open<UI_Popup_Gacha>();
        World.Play(1.5);
        // Taken after the million apples are in and before the payment, so the price is subtracted
        // by hand below.
        var (purse, things) = (Purse, Things.ToArray());
        resort.Press($"{Palm.Price(Shake.Apples)}");
        World.Input.Tap(World.Screens.Visible[^1].Below<PriceButton>().Single().Middle);
        // One tick is enough for the ten nuts to exist, and too short for them to be opened.
        World.Tick();
        purse[0] -= 250_000;
        var fallen = screen.Below<Nut>().Select(nut => nut.Coconut).ToArray();
        Assert.Equal(10, fallen.Length);
        foreach (var sum in fallen.Select(coconut => coconut.Present).OfType<Sum>())
            purse[Array.IndexOf(moneys, sum.Kind)] += sum.Amount;
        // Union counts a thing once even if it was owned before or falls twice; the repeated
        // coconut holds a Sum and is already in the purse. The result is sorted, so callers sort
        // Things before comparing.
        return (screen, purse, [.. things.Union(fallen.Where(c => c.Row.Content != Content.Money).Select(c => c.Row.index)).Order()]);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0, true)]
    [InlineData(1.5, true)]
    [InlineData(3, false)]
    [InlineData(5, true)]
    [InlineData(8.5, true)]
    [InlineData(9.3, false)]
    public void Whoever_is_cut_off_has_paid_once_and_has_all_ten_once(double after, bool cut)
    {
        // Up to 8 seconds the shake is simply watched. Beyond that all nuts are opened after 8
        // seconds, and what exceeds 9 is played on: 5 plays 5 seconds, 8.5 plays 8 and stops right
        // after the press, 9.3 plays another .3.
        var (_, purse, things) = Pay();
        World.Play(Math.Min(after, 8));
        if (after > 8)
            resort.Press("Palm_OpenAll");
        World.Play(Math.Max(0, after - 9));
        // PowerCut hands over the files without World.Close having run; the other branch closes
        // properly first.
        var files = cut ? resort.PowerCut() : resort.Files;
        if (!cut)
            resort.World.Close();
        // The first start must bring in whatever was still outstanding, and the second shows that
        // it isn't given again.
        for (int start = 0; start < 2; start++)
        {
            new Resort(files).Open();
            Assert.Equal(purse, Purse);
            Assert.Equal(things, Things.Order());
        }
    }

    [Fact]
    public void In_the_shop_for_points_one_buys_what_one_has_looked_at()
    {
        // The test taps the shop's first card, so it relies on the shop showing this first missing
        // thing in first place.
        var wish = Json_Gacha_List.instance.Things.First(row => !row.Owned);
        Money.PalmPoint.Get(wish.Gacha_Mileage_Cost);
        UIManager.Open<UI_Popup_Gacha_List>("UI-Popup_Gacha_Mileage_Shop");
        World.Play(1);
        World.Input.Tap(World.Screens.Visible[^1].Below<ItemCard>().First().Middle);
        World.Play(1);
        World.Input.Tap(World.Screens.Visible[^1].Below<PriceButton>().Single().Middle);
        World.Play(1);
        // The player had just the price, so 0 points left means that it was taken in full and
        // once.
        Assert.Equal((true, 0), (wish.Owned, Money.PalmPoint.Owned));
    }

    [Theory]
    [InlineData(.1)]
    [InlineData(3)]
    public void Whoever_comes_back_after_an_hour_has_all_ten(double after)
    {
        var (_, purse, things) = Pay();
        World.Play(after);
        World.Pause(true);
        // The clock moves while the world is paused, so the hour passes without any frame being
        // played.
        resort.Clock.Now += TimeSpan.FromHours(1);
        World.Pause(false);
        World.Play(1);
        resort.Open();
        Assert.Equal(purse, Purse);
        Assert.Equal(things, Things.Order());
    }

    [Fact]
    public void The_first_coconut_lies_in_the_sand_within_five_seconds_and_all_can_be_opened_at_once()
    {
        var (screen, purse, things) = Pay();
        World.Play(5);
        Assert.True(screen.Below<Nut>().First().On);
        // Back during the shake doesn't close the page: three seconds later it is still visible
        // and the nuts can be opened. It closes only with the second press below, after Button_Ok
        // has cleared the nuts.
        World.Input.Press(Key.Back);
        World.Play(3);
        Assert.True(screen.Visible);
        resort.Press("Palm_OpenAll");
        // Each new thing has its moment.
        World.Play(10 * 6);
        resort.Press("Button_Ok");
        Assert.Equal(purse, Purse);
        Assert.Equal(things, Things.Order());
        Assert.Empty(screen.Below<Nut>());
        World.Input.Press(Key.Back);
        World.Play(1);
        Assert.False(screen.Visible);
    }

    [Fact]
    public void Skipped_they_lie_there_at_once_and_each_opens_with_a_tap()
    {
        var (screen, purse, _) = Pay();
        World.Play(.5);
        resort.Press("Tutorial_Skip");
        // Copies the nuts first, since opening them may change the tree that Below walks through.
        foreach (var nut in screen.Below<Nut>().ToArray())
        {
            World.Input.Tap(nut.Middle);
            World.Play(6);
            Assert.True(nut.Cracked);
        }
        resort.Press("Button_Ok");
        World.Play(1);
        Assert.Equal(purse, Purse);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_shake_for_an_ad_pays_whether_somebody_looks_or_not(bool looks)
    {
        Json_Report.instance[Report.PalmShaken].Report_Get = 1;
        var screen = UIManager.Open<UI_Popup_Gacha>();
        World.Play(1.5);
        var purse = Purse;
        resort.Press($"{Texts.Icon("ad")} {Texts.Get("AD_Button_01")}");
        // Hiding the palm leaves the ad's own popup standing, so its button can still be pressed.
        // No nuts appear then, yet the purse must change and one of the five ads is used up.
        if (!looks)
            screen.Hide();
        resort.Press("AD_Button_01");
        Assert.Equal(looks ? 10 : 0, screen.Below<Nut>().Count());
        World.Screens.HideAll();
        World.Play(1);
        Assert.NotEqual(purse, Purse);
        Assert.Equal(4, Palm.Ads);
    }

    [Fact]
    public void The_palm_is_found_with_800_Honor_and_the_waterpark_by_a_button_and_by_all_that_comes_from_it()
    {
        var button = UIManager.instance.Btn_Gacha;
        // One point short of 800. Honor is checked before the waterpark: first the toast names the
        // missing Honor, and once that is reached it names the waterpark. The button shows only
        // when both are there.
        Money.Honor.Get(799 - Money.Honor.Owned);
        World.Play(3);
        Assert.False(button.On);
        Elsewhere.Palm.Go();
        Assert.StartsWith(Texts.Get("Popup_Gacha_Message_05"), resort.Toast);
        Assert.Contains($" {Palm.Honor}", resort.Toast);
        Money.Honor.Get(1);
        World.Play(9);
        Assert.False(button.On);
        Elsewhere.Palm.Go();
        Assert.StartsWith(Texts.Get("Popup_Waterpark_Message_02"), resort.Toast);
        ScreenControl.instance[RoomNumber.Waterpark].OpenUp();
        World.Play(9);
        Assert.True(button.On);
        World.Input.Tap(button.Middle);
        World.Play(1);
        Assert.Contains(World.Screens.Visible, screen => screen is UI_Popup_Gacha);
        World.Screens.HideAll();
        Elsewhere.Palm.Go();
        World.Play(1);
        Assert.IsType<UI_Popup_Gacha>(World.Screens.Visible[0]);
    }

    /// <summary>Whoever looks for a thing of other weeks reads a day, and that day it hangs there.</summary>
    [Theory]
    [InlineData(Content.Furniture)]
    [InlineData(Content.Costume)]
    public void What_hangs_there_later_has_its_day_told(Content content)
    {
        ScreenControl.instance[RoomNumber.Waterpark].OpenUp();
        Money.Honor.Get(800 - Money.Honor.Owned);
        var (palm, things) = (Json_Gacha.instance, Json_Gacha_List.instance);
        // Picks one thing for each rotation week. The list is copied because the loop below moves
        // the rotation on while it is being gone through.
        foreach (var wish in things.Rows.Where(row => row.Content == content).DistinctBy(row => row.Gacha_List_Rotation_Week).Reverse().ToArray())
        {
            Elsewhere.Palm.Go(wish);
            World.Play(1);
            // Only the date counts; a thing that hangs there already is shown without a toast.
            var day = palm.Returns(wish)!.Value.Date;
            Assert.Equal(wish.Hangs ? "" : Texts.Get("Palm_Later", Json_Gacha.Day(day)), resort.Toast);
            World.Screens.HideAll();
            World.Play(6);
            // He looks in every morning, also before the hour at which a fortnight ends.
            while (resort.Clock.Now.Date < day)
            {
                // Steps to nine o'clock of the next morning, whatever the hour was, and lets the
                // rotation check run once a day as a daily visit would.
                resort.Clock.Now = resort.Clock.Now.Date.AddDays(1).AddHours(9);
                palm.Check_Gacha_Rotation();
            }
            Assert.True(wish.Hangs);
        }
    }

    [Fact]
    public void The_palm_s_button_makes_its_entrance_once()
    {
        // Waits for the button and tells whether it first showed in the middle of the screen, at X
        // 540, where its entrance begins. Three seconds later it must be on, at full size and
        // ready for taps in either case.
        static bool Enters(Resort resort)
        {
            var button = UIManager.instance.Btn_Gacha;
            resort.Tend(() => button.On);
            bool middle = button.Position.X == 540;
            resort.World.Play(3);
            Assert.Equal((true, false, 1f), (button.On, button.Deaf, button.Scale.X));
            return middle;
        }
        ScreenControl.instance[RoomNumber.Waterpark].OpenUp();
        Money.Honor.Get(800 - Money.Honor.Owned);
        Assert.True(Enters(resort));
        World.Close();
        var later = new Resort(resort.Files).Open();
        // From then on it is there from the start, whatever the finger does, and comes under none.
        later.World.Input.Down(new(540, 1000));
        Assert.False(Enters(later));
    }

    [Fact]
    public void The_back_key_goes_on_until_one_is_home()
    {
        var (screen, purse, things) = Pay();
        for (int presses = 0; screen.Visible; presses++)
        {
            // Asserted before each press, so at most 15 presses are allowed and a page that won't
            // close fails the test instead of looping forever.
            Assert.InRange(presses, 0, 14);
            World.Input.Press(Key.Back);
            World.Play(3);
        }
        Assert.Equal(purse, Purse);
        Assert.Equal(things, Things.Order());
    }

    [Fact]
    public void While_the_page_slides_away_nobody_pays_for_a_second_shake()
    {
        Json_Report.instance[Report.PalmShaken].Report_Get = 1;
        var screen = UIManager.Open<UI_Popup_Gacha>();
        World.Play(1.5);
        // Found while the page is still at rest; its middle is read only at the tap, when the page
        // is already moving.
        var again = screen.Below<SoapButton>().First(button => button.Label.Text == $"{Palm.Price(Shake.Apples)}");
        Money.Apple.Get(1_000_000);
        // Buys directly and starts the scene without the confirming popup. If the tap below got
        // through, that popup would lie on top and the palm's page would no longer be last.
        screen.Appear_Pang(Palm.Buy(Shake.Apples));
        World.Tick();
        World.Input.Tap(again.Middle);
        World.Play(1);
        Assert.Same(screen, World.Screens.Visible[^1]);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void The_next_guest_wears_what_has_just_fallen_even_if_he_would_not_come_yet(int open)
    {
        var costume = Json_Gacha_List.instance.Things.Select(row => row.Present).OfType<GuestCostume>().First(costume => costume.Guest.Guest_Open == open);
        // Sends away everybody present, so a guest in costume found afterwards can only be one who
        // came after the costume was given.
        foreach (var guest in Pooling_Guest.instance.Here.ToArray())
            guest.On = false;
        costume.Give();
        Pooling_Guest.instance.GetPooled_Guest().Invite_Guest(0);
        Assert.Contains(Pooling_Guest.instance.Here, guest => guest.Look == costume.Guest.Look + "/costume");
    }

    [Fact]
    public void The_next_guest_on_a_table_asks_for_the_massage_that_has_just_fallen()
    {
        var fallen = Json_Gacha_List.instance.Things.First(row => row.Content == Content.Skill);
        fallen.Present.Give();
        // A table keeps the massage as its position in Rows, not as the row's index, so the fallen
        // index is translated first.
        int skill = Json_Skill_Massage.instance.Rows.FindIndex(row => row.index == fallen.Gacha_List_index);
        // The wait is the check itself: some table must come to ask for this skill.
        resort.Tend(() => MassageManager.instance.List_Massage.OfType<Data_MassageTable>().Any(table => table.Behaviour_Skill_Id == skill));
    }
}
