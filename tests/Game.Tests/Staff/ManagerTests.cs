/*
 * Tests the managers of the resort, who are hired and raised through Job and then do their work by
 * themselves while the world plays. Most checks set a balance, a level or a timer directly, let
 * some seconds pass and read the result from the singletons. Training and sleep also run on
 * through the CatchUp calls, which pass time without playing it. The numbers of seconds matter,
 * since a manager at level 1 works about half a minute before he falls asleep.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>The resort's own people: hired, at work, asleep.</summary>
public class ManagerTests
{
    readonly Resort resort = new Resort().Open(bare: true);

    static Data_Staff_Business Row(Role role) => Json_Staff_Business.instance[role];

    /// <summary>
    /// Adds the full price first, so the hiring can't fail for want of apples. The level is written
    /// afterwards, past training and cost, and the report screen is closed so that it doesn't cover
    /// what a test opens.
    /// </summary>
    static Data_Staff_Business Hire(Role role, int level = 1)
    {
        Money.Apple.Get(Row(role).Price.Amount);
        Assert.True(Job.Hire(Row(role)));
        Row(role).Staff_Business_lv = level;
        UIManager.Close<UI_Report_Result>();
        return Row(role);
    }

    /// <summary>
    /// The apples lie in the massage room and don't count as owned until somebody brings them in.
    /// </summary>
    static void Drop(double apples) => ItemManager.instance.Drop(MassageManager.instance.Room, new(Money.Apple, apples, 1), new(300, 900), new(300, 1060));

    [Fact]
    public void Hiring_costs_once_and_brings_Honor()
    {
        var (apples, honor) = (Money.Apple.Owned, Money.Honor.Owned);
        // Brings the balance to 1,999, one apple below the price of 2,000. With 3,000 more there
        // are 4,999, and one hiring leaves 2,999; the refused second one costs nothing.
        Money.Apple.Get(1_999 - apples);
        Assert.False(Job.Hire(Row(Role.Pang)));
        UIManager.Close<UI_IAPStore_NotEnough_Moneys>();
        Money.Apple.Get(3_000);
        Assert.True(Job.Hire(Row(Role.Pang)));
        Assert.False(Job.Hire(Row(Role.Pang)));
        Assert.Equal((2_999, honor + 3), (Money.Apple.Owned, Money.Honor.Owned));
    }

    [Fact]
    public void A_level_takes_training_and_apples()
    {
        var pang = Hire(Role.Pang);
        Money.Apple.Get(2_000);
        // The apples are there but the training time isn't, so the raise fails without taking
        // them.
        Assert.False(Job.Raise(pang));
        // A night more than it takes; the next level begins anew.
        BusinessManager.CatchUp(pang.Training + 30_000);
        Assert.True(Job.Raise(pang));
        Assert.False(Job.Raise(pang));
        // The 30,000 seconds too many are dropped and not carried over, which is why the second
        // raise fails. Honor goes from 3 at level 1 to 6 at level 2.
        Assert.Equal((2, 0), (pang.Staff_Business_lv, pang.Staff_Business_time));
        Assert.Equal(6, pang.Honor);

        (pang.Staff_Business_lv, pang.Staff_Business_time) = (Data_Staff_Business.MaxLv, 1e9);
        // At the highest level no amount of time counts as trained, so there is no raise beyond
        // MaxLv.
        Assert.False(pang.Trained);
    }

    [Fact]
    public void An_ad_trains_for_two_hours_where_there_is_one_to_see()
    {
        var meshi = Hire(Role.Meshi, level: 3);
        var ads = (InstantAds)resort.World.Platform.Ads;
        ads.Ready = false;
        var screen = UIManager.Open<UI_Staff_Business_Detail>();
        screen.Set_Staff(meshi);
        // Plays a second before it looks, so that the screen can show or drop the button. Those
        // seconds are training as well, hence the few seconds of room in the range below.
        SoapButton? Ad()
        {
            resort.World.Play(1);
            return screen.Below<SoapButton>().FirstOrDefault(b => b.Tone == Tone.Honey);
        }

        Assert.Null(Ad());
        ads.Ready = true;
        double before = meshi.Staff_Business_time;
        resort.World.Input.Tap(Ad()!.Middle);
        Assert.NotNull(Ad());
        Assert.InRange(meshi.Staff_Business_time - before, 7_200, 7_205);
        resort.World.Input.Tap(Ad()!.Middle);
        // 11,400 seconds are enough.
        Assert.Null(Ad());
        // Two ads make 14,400 seconds, more than the 11,400 needed, and with the training complete
        // the offer of an ad disappears.
        Assert.True(meshi.Trained);
    }

    [Fact]
    public void Who_has_slept_long_enough_while_nobody_played_gets_up()
    {
        var pang = Hire(Role.Pang);
        resort.World.Play(35);
        Assert.True(pang.Sleeps);
        // The time passes on the clocks alone. The short play after it gives him the chance to
        // notice that his sleep is over.
        Clocks.instance.CatchUp(100_000);
        resort.World.Play(.2);
        Assert.True(pang.Works);
    }

    [Fact]
    public void Pang_brings_in_what_lies_about_every_ten_seconds_unless_he_sleeps()
    {
        var pang = Hire(Role.Pang);
        double before = Money.Apple.Owned;
        Drop(7);
        // After 9 seconds he hasn't gone yet; by 13 his round of ten seconds is done and the 7
        // apples are in.
        resort.World.Play(9);
        Assert.Equal(before, Money.Apple.Owned);
        resort.World.Play(4);
        Assert.Equal(before + 7, Money.Apple.Owned);

        // There is only one of him.
        Assert.False(MassageManager.instance.Porter.On);

        // Together with the 13 seconds above he has been up for 33, long enough to fall asleep.
        // The second 7 apples then stay where they are for 30 seconds, and the Porter, off while
        // he worked, is on.
        resort.World.Play(20);
        Assert.True(pang.Sleeps);
        Drop(7);
        resort.World.Play(30);
        Assert.Equal(before + 7, Money.Apple.Owned);
        Assert.True(MassageManager.instance.Porter.On);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(30, 0)]
    public void Luna_calls_a_guest_where_there_is_room_for_him_and_waits_again(int waiting, int called)
    {
        int Guests() => Pooling_Guest.instance.List_Guest.Count(g => g.On);
        for (int i = 0; i < waiting; i++)
            GameManager.instance.Spawn_Guest(0);
        resort.World.Play(10);
        var luna = Hire(Role.Luna);
        resort.World.Play(.1);
        int before = Guests();
        // Makes the next call due within the second that follows. The timer then starts again from
        // 120 in both cases, even when the resort is full and no guest is called.
        luna.Staff_Business_work_time = .5;
        resort.World.Play(1);
        Assert.InRange(luna.Staff_Business_work_time, 119, 120);
        // Gives the called guest time to turn up before he is counted.
        resort.World.Play(2);
        Assert.Equal(before + called, Guests());
    }

    [Fact]
    public void Meshi_sends_masseurs_and_says_only_once_that_there_are_none()
    {
        string nobody = Texts.Get("Popup_Guest_Message_06", Texts.Get("Popup_Staff_Massage"));
        Json_Report.instance.Rows.ForEach(report => report.Report_Get = 1);
        Hire(Role.Meshi, level: 20);
        var guest = Served.Guest(resort);
        var masseur = StaffKind.Massage.Roster[0];
        // As tired as his hp allows, the one masseur can't be sent, so the guest stays at
        // Prepared.
        masseur.tired = masseur.hp;
        int told = 0;
        for (double t = 0; t < 60; t += .5)
        {
            if (resort.Toast == nobody)
            {
                told++;
                // Takes the message away once it is counted, so that the same toast isn't counted
                // twice and a second one would be noticed.
                UI_SystemMessage.instance.On = false;
            }
            resort.World.Play(.5);
        }
        Assert.Equal((1, Guest_State.Prepared), (told, guest.GS));

        masseur.tired = 0;
        resort.World.Play(25);
        Assert.Equal(Guest_State.Served, guest.GS);
        // Nobody has asked for the page of a new guest just now.
        Assert.False(resort.World.Screens.AnyVisible);
        // The news of the guest goes into the message box instead of opening a screen over the
        // game.
        Assert.Contains(Json_MessageBox.instance.Rows, message => message.index == Data_MessageBox.Guest);
    }

    [Fact]
    public void Mei_sweeps_up_trash_in_whichever_room_it_lies()
    {
        Hire(Role.Mei, level: 5);
        ItemManager.instance.Create_Trash();
        resort.World.Play(40);
        Assert.Empty(ItemManager.instance.List_Trash);
    }

    [Fact]
    public void A_costume_is_paid_once_put_on_and_worn_again_tomorrow()
    {
        var pang = Hire(Role.Pang);
        // Exactly 100 crystals, of which the costume takes 80.
        Money.Crystal.Get(100 - Money.Crystal.Owned);
        var closet = UIManager.Open<UI_Business_Closet>();
        closet.GetClosetData(pang);
        resort.World.Play(1);
        resort.World.Input.Tap(closet.Below<ItemCard>().ElementAt(1).Middle);
        resort.World.Play(1);
        var buy = resort.World.Screens.Visible[^1].Below<SoapButton>().Single().Middle;
        resort.World.Input.Tap(buy);
        // The second tap hits the same place before any time has passed. It must not charge again,
        // so 20 crystals are left.
        resort.World.Input.Tap(buy);
        resort.World.Play(1);
        Assert.Equal((20, "business/pang/store"), (Money.Crystal.Owned, pang.Look));

        resort.World.Close();
        new Resort(resort.Files).Open();
        Assert.Equal("business/pang/store", Row(Role.Pang).Look);
        // Null takes the costume off, and the look goes back to the plain picture.
        Json_Staff_Business_Clothes.instance.Of(Row(Role.Pang)).Wear(null);
        Assert.Equal("business/pang", Row(Role.Pang).Look);
    }

    [Fact]
    public void Whose_place_of_work_is_missing_waits_for_it_in_the_list()
    {
        UIManager.Open<UI_Staff>().Select_Menu(0);
        resort.World.Play(1);
        var cards = resort.World.Screens.Visible[^1].Below<ItemCard>().ToList();
        // The cards stand in the order of the table. The loop below relies on it when it uses the
        // role as the index of a card.
        Assert.Equal(Json_Staff_Business.instance.Rows.Select(staff => staff.Staff_Business_name), cards.Select(card => card.Name));
        foreach (var (who, needs) in new[] { (Role.Aily, "Popup_Business_Lock_Message_00"), (Role.Wei, "Popup_Waterpark_Message_02"), (Role.Vin, "Popup_Fishery_Message_11") })
        {
            cards[(int)who].Tap!();
            Assert.Equal(Texts.Get(needs), resort.Toast);
        }
        // A card whose place of work is missing answers with a toast and opens no screen.
        Assert.Single(resort.World.Screens.Visible);
    }
}
