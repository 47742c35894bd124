/*
 * Plays the hiring of masseurs and hairdressers against a whole resort, partly by tapping screens
 * and partly by calling the desk directly. Employ takes the price and puts an applicant into
 * Candidate, Repick_Employee swaps him for another, and Pick_Employee moves him into a row of the
 * staff table and a slot of the inventory. The static properties read singletons, so after a
 * second Resort is opened on the same Files they show the reloaded game. xUnit builds the class
 * anew for each test, which gives each one its own resort.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class HiringTests
{
    readonly Resort resort = new Resort().Open(bare: true);

    static EmployeeManager Desk => EmployeeManager.instance;
    static List<Data_Staff_Massage> Masseurs => Json_Staff_Massage.instance.Rows;

    /// <summary>
    /// Takes the topmost screen of that name and its first button whose label contains the text,
    /// and throws when there is none. The half second afterwards lets the tap take effect before
    /// the caller looks.
    /// </summary>
    void Tap(string screen, string text)
    {
        var button = resort.World.Screens.Visible.Last(s => s.Name == screen).Below<SoapButton>().First(b => b.Label.Text.Contains(text));
        resort.World.Input.Tap(button.Middle);
        resort.World.Play(.5);
    }

    /// <summary>
    /// Goes past the screens. Employ has to come first, because Pick_Employee has nobody to take in
    /// without a candidate.
    /// </summary>
    static void Hire(StaffKind kind)
    {
        Assert.True(Desk.Employ(kind));
        Desk.Pick_Employee();
    }

    [Fact]
    public void A_new_player_hires_his_first_masseur_for_the_catnip_of_the_day()
    {
        const string desk = "UI-Popup_Employee_Staff_Select",
            card = "UI-Popup_Employee_Staff_Result";
        double catnip = Money.Catnip.Owned;
        UIManager.Open<Screen>(desk);
        resort.World.Play(1);
        Tap(desk, "Take 30");
        resort.World.Play(2);
        Assert.Equal(catnip + 30, Money.Catnip.Owned);

        Tap(desk, "30");
        Assert.Equal(catnip, Money.Catnip.Owned);
        // Paying and hiring are two steps: the catnip is gone by now, yet the roster stays empty
        // until Welcome is tapped.
        Assert.Equal(0, StaffKind.Massage.Hired);
        var first = Desk.Candidate;

        // Somebody else costs an ad, no catnip.
        Tap(card, "Next");
        Assert.NotSame(first, Desk.Candidate);
        Assert.Equal(catnip, Money.Catnip.Owned);

        var chosen = Desk.Candidate!;
        Tap(card, "Welcome");
        var (type, stat, lv, inven) = (Masseurs[0].type, Masseurs[0].stat, Masseurs[0].lv, Masseurs[0].inven);
        // The row takes look and class from the candidate that was on the card, and starts at
        // level 1 in slot 0. The slot points back with inven_index 0.
        Assert.Equal((chosen.type, chosen.stat, 1, 0), (type, stat, lv, inven));
        Assert.Equal(0, Json_Staff_Massage_Inven.instance.Rows[0].inven_index);
        Assert.Equal(1, Json_Dictionary_Staff_Massage.instance.Rows[type].Get);
        Assert.False(resort.World.Screens.AnyVisible);
    }

    [Fact]
    public void Without_catnip_nobody_comes()
    {
        // Leaves 29, one short of the price, so the refusal is tested right at its edge.
        Money.Catnip.Spend(Money.Catnip.Owned - 29);
        UIManager.Open<UI_Staff_Employee>();
        resort.World.Play(1);
        Tap("UI-Popup_Employee_Staff_Select", "> 30");
        Assert.Null(Desk.Candidate);
        Assert.Equal(29, Money.Catnip.Owned);
    }

    [Fact]
    public void A_full_house_takes_nobody_and_a_free_place_is_filled_again()
    {
        // One hire for each row of the table fills the house. Hiring has to fill rows in place,
        // since adding to the list would break this loop.
        foreach (var _ in Masseurs)
            Hire(StaffKind.Massage);
        Assert.False(Desk.Employ(StaffKind.Massage));
        Assert.Equal(Enumerable.Range(0, Masseurs.Count), Json_Staff_Massage_Inven.instance.Rows.Select(s => s.inven_index));

        // Both ends of the link are cut, the row by Leave and the slot by -1. The next hire then
        // has one free place and must restore both at number 3.
        Masseurs[3].Leave();
        Json_Staff_Massage_Inven.instance.Rows[3].inven_index = -1;
        Hire(StaffKind.Massage);
        Assert.Equal((1, 3), (Masseurs[3].get, Json_Staff_Massage_Inven.instance.Rows[3].inven_index));
    }

    [Fact]
    public void A_slot_that_is_passed_over_links_nobody_twice()
    {
        // A slot with cooling time left is not given out, so it stays at -1 and the two hires land
        // in slots 1 and 2. Compare_Inven, run afterwards, has to leave these links as they are.
        Json_Staff_Massage_Inven.instance.Rows[0].inven_cooltime = 5;
        Hire(StaffKind.Massage);
        Hire(StaffKind.Massage);
        Json_Staff_Massage.instance.Compare_Inven();
        Assert.Equal([-1, 1, 2], Json_Staff_Massage_Inven.instance.Rows.Take(3).Select(s => s.inven_index));
    }

    [Fact]
    public void A_second_welcome_does_nothing()
    {
        Hire(StaffKind.Massage);
        Desk.Pick_Employee();
        Assert.Equal(1, StaffKind.Massage.Hired);
        // The achievement is counted by the same call that hires, so a repeated call must leave it
        // at 1 too.
        Assert.Equal(1, Json_Achievement_Quest.instance.Counted(Goal.Staff));
    }

    [Fact]
    public void Who_has_been_paid_for_stays_when_the_game_closes()
    {
        Assert.True(Desk.Employ(StaffKind.Massage));
        UIManager.Open<UI_Staff_Employee_Result>();
        resort.World.Play(1);
        resort.World.Input.Press(Key.Back);
        resort.World.Play(.5);
        // The back key on the card hires nobody. It is the pause that follows which takes the paid
        // applicant in and saves him, as the game reopened from the same files shows.
        Assert.Equal(0, StaffKind.Massage.Hired);
        resort.World.Pause(true);
        new Resort(resort.Files).Open();
        Assert.Equal(1, StaffKind.Massage.Hired);
    }

    /// <summary>While he looks at the poster that brings the next one.</summary>
    [Fact]
    public void Who_has_been_turned_down_does_not_stay_because_the_player_turns_away()
    {
        resort.World.Platform.Ads = new PosterAds();
        Assert.True(Desk.Employ(StaffKind.Massage));
        var card = UIManager.Open<UI_Staff_Employee_Result>();
        resort.World.Play(1);
        var first = Desk.Candidate;
        Tap(card.Name, "Next");
        // The pause falls while the poster is up and the first applicant has been turned down.
        // Unlike in the test above, it must not hire him.
        resort.World.Pause(true);
        resort.World.Pause(false);
        resort.World.Play(6);
        resort.World.Input.Press(Key.Back);
        resort.World.Play(1);
        Assert.Equal((0, true), (StaffKind.Massage.Hired, card.Visible));
        Assert.NotSame(first, Desk.Candidate);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_power_cut_leaves_the_catnip_or_the_masseur(bool welcomed)
    {
        // Fixes the state that the reopened game falls back on. There is no pause or closing
        // later, so whatever else survives was saved by the purchase itself: before the welcome
        // the 30 catnip are back and nobody is hired, after it 30 are missing and one masseur is
        // there.
        JsonManager.instance.SaveAll();
        double catnip = Money.Catnip.Owned;
        UIManager.Open<UI_Staff_Employee>();
        resort.World.Play(1);
        Tap("UI-Popup_Employee_Staff_Select", "> 30");
        Assert.Equal(catnip - 30, Money.Catnip.Owned);
        if (welcomed)
            Desk.Pick_Employee();
        resort.World.Tick();
        new Resort(resort.Files).Open();
        Assert.Equal(welcomed ? (catnip - 30, 1) : (catnip, 0), (Money.Catnip.Owned, StaffKind.Massage.Hired));
    }

    [Fact]
    public void The_lesson_brings_the_same_masseur_for_nothing()
    {
        // With this lesson step not yet done, a masseur costs 0 while a hairdresser still costs
        // 30.
        Json_Tutorial_New.instance.Tutorial_Employee_01[0].Tutorial_Get = 0;
        Assert.Equal((0, 30), (EmployeeManager.PriceOf(StaffKind.Massage).Amount, EmployeeManager.PriceOf(StaffKind.Hair).Amount));
        Desk.TutorialSkip_Employee();
        Assert.Equal((7, 0), (Masseurs[0].type, Masseurs[0].stat));
    }

    [Fact]
    public void Every_look_and_class_can_come()
    {
        var looks = new HashSet<int>();
        var classes = new HashSet<int>();
        Desk.Employ(StaffKind.Hair);
        // If the odds were even, 400 draws would miss a given one of the 20 looks about once in a
        // billion runs, so a gap in the set points to the draw and not to bad luck.
        for (int i = 0; i < 400; i++)
        {
            Desk.Repick_Employee();
            looks.Add(Desk.Candidate!.type);
            classes.Add(Desk.Candidate.stat);
        }
        Assert.Equal(Enumerable.Range(0, 20), looks.Order());
        Assert.Equal(Enumerable.Range(0, 4), classes.Order());
    }

    [Fact]
    public void The_card_tells_what_the_next_applicant_costs_and_nobody_leaves_it_for_the_store()
    {
        // A single ticket pays for the first Next. The label then has to change to the ad, because
        // the ticket is used up.
        Money.Ticket.Get(1);
        Assert.True(Desk.Employ(StaffKind.Massage));
        var card = UIManager.Open<UI_Staff_Employee_Result>();
        resort.World.Play(1);
        string Next() => card.Below<SoapButton>().First().Label.Text;
        Assert.StartsWith(Texts.Icon("ticket"), Next());
        Tap(card.Name, "Next");
        Assert.StartsWith(Texts.Icon("ad"), Next());
        // The call for the store is ignored while the card is up, and the card remains the sole
        // screen.
        ResourcesManager.instance.Popup_Open_Store(UI_IAPStore.Crystals);
        Assert.Same(card, Assert.Single(resort.World.Screens.Visible));
    }
}
