/*
 * Checks the clocks that count down in seconds, such as packs, ads, crafts and repairs, both
 * during play and while the game is closed. The tests write the remaining seconds straight into
 * the data, then let time pass with World.Play or by opening a new Resort on the same files with a
 * later clock. The list All reaches the clocks by reference, so that one test can wind and read
 * them alike. The last tests cover what a player who leaves can be told, and how durations are
 * worded.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class StoreTimerTests
{
    readonly Resort resort = new Resort().Open();

    /// <summary>
    /// Looked up at each use, so after a restart it leads to the data of the new game.
    /// </summary>
    static Data_User User => Json_UserData.instance.UserData;

    [Fact]
    public void The_booster_pack_calls_a_guest_each_second_while_there_are_calls()
    {
        // Two calls at one a second are used up within 3.4 seconds, while the pack still runs.
        // Another 0.2 make 3.6 and end it.
        Json_Store.instance.Data_BoosterPack.Shop_Remaintime = 3.5;
        User.UserData_Promote_Stack = 2;
        int guests = Guests();
        resort.World.Play(3.4);
        Assert.True(StoreManager.instance.Check_BoosterPack());
        Assert.Equal((guests + 2, 0), (Guests(), User.UserData_Promote_Stack));
        resort.World.Play(.2);
        Assert.False(StoreManager.instance.Check_BoosterPack());
        // The clock stops at exactly 0 and doesn't go below.
        Assert.Equal(0, Json_Store.instance.Data_BoosterPack.Shop_Remaintime);
    }

    static int Guests() => Pooling_Guest.instance.List_Guest.Count(g => g.On);

    [Fact]
    public void Time_passes_for_all_clocks_while_the_game_is_closed_and_their_end_is_seen_afterwards()
    {
        // The hour away is longer than 100 and 300 seconds but shorter than a day, so two clocks
        // run out and the hair booster keeps about 86,400 - 3,600 = 82,800.
        Json_Store.instance.Data_BoosterPack.Shop_Remaintime = 100;
        Json_Store_Package.instance.HairBoosterRow.Shop_Package_Remaintime = 86400;
        Json_Store_Money.instance.List_Data_Store_Wool[0].Shop_Money_Remaintime = 300;
        resort.World.Close();
        var later = new Resort(resort.Files, 2, resort.Clock.Now.AddHours(1)).Open();
        // The wool's 300 seconds are long over, yet its clock must still stand above zero right
        // after opening. It reaches zero in the first second of play, so that whoever watches for
        // the end sees it happen.
        Assert.Equal((true, false), (StoreManager.instance.Check_HairBooster(), Json_Store_Money.instance.List_Data_Store_Wool[0].Shop_Money_Remaintime <= 0));
        Assert.InRange(Json_Store_Package.instance.HairBoosterRow.Shop_Package_Remaintime, 82000, 82800);
        later.World.Play(1);
        Assert.Equal((false, true), (StoreManager.instance.Check_BoosterPack(), Json_Store_Money.instance.List_Data_Store_Wool[0].Shop_Money_Remaintime <= 0));
    }

    /// <summary>Everything that runs down while nobody plays.</summary>
    static (string Name, Seconds Left)[] All =>
        [
            ("wheel", () => ref User.UserData_Roulette_Time),
            ("train", () => ref User.UserData_TrainAdventure_Time),
            ("builders of the wig stand", () => ref User.UserData_Hair_Salestand_Cooltime),
            ("cushion", () => ref Json_Rest_Cushion.instance.Rows[0].Cushion_time),
            ("wig", () => ref Json_Hair_Wig.instance.Rows[0].Hair_Wig_Craft_Time),
            ("boat", () => ref Json_Fishing_Boat_Status.instance.Rows[0].Boat_Status_Remain_Time),
            ("rods", () => ref Json_Fishing_Fishingrod_Status.instance.Rows[0].Fishingrod_Status_RepairTime),
            ("manager's rest", () => ref Json_Staff_Business.instance.Rows[0].Staff_Business_rest_time),
            ("booster", () => ref Json_Store.instance.Data_BoosterPack.Shop_Remaintime),
            ("hair booster", () => ref Json_Store_Package.instance.HairBoosterRow.Shop_Package_Remaintime),
            .. Enumerable.Range(0, 3).Select(n => ($"ad {n} of the little shop", (Seconds)(() => ref Json_Store.instance.AdRows[n].Shop_Remaintime))),
            .. Enumerable.Range(0, 6).Select(n => ($"ad {n} of the store", (Seconds)(() => ref Json_Store_Money.instance.AdRows[n].Shop_Money_Remaintime))),
        ];

    /// <summary>A power cut comes just before everything is saved anyway.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_hour_away_is_an_hour_for_every_clock(bool cut)
    {
        Served.Cushions(1);
        RestManager.instance.Rest(0, 0);
        User.UserData_Hair_Salestand_Open = 1;
        (Json_Staff_Business.instance.Rows[0].Staff_Business_get, Json_Staff_Business.instance.Rows[0].Staff_Business_work) = (2, 0);
        // Each delegate returns a reference, so the assignment winds the clock itself, here to a
        // full day.
        foreach (var (_, left) in All)
            left() = 86_400;
        GameManager.instance.GameSave();
        // With a cut there are 330 seconds of play after the save and no close, so whatever ran
        // down since the last save is lost.
        resort.World.Play(cut ? 330 : 1);
        if (!cut)
            resort.World.Close();
        // A day less an hour leaves 82,800. With a cut the 330 seconds played count as well, but
        // up to 60 of them may be lost, which gives 82,530.
        double most = cut ? 82_800 - 330 + 60 : 82_800;
        _ = new Resort(resort.Files, 2, resort.Clock.Now.AddHours(1)).Open();
        // Clocks may be up to 120 seconds lower than `most`. Those out of range are listed with
        // name and value, so a failure tells which they are.
        Assert.Empty(All.Where(clock => clock.Left() < most - 120 || clock.Left() > most).Select(clock => $"{clock.Name}: {clock.Left()}"));
    }

    [Fact]
    public void A_player_who_leaves_can_be_told_what_will_wait_for_him()
    {
        Assert.Empty(Clocks.instance.Due);
        User.UserData_Roulette_Time = 900;
        (Json_Hair_Wig.instance.Rows[0].Hair_Wig_Craft_Time, Json_Hair_Wig.instance.Rows[4].Hair_Wig_Craft_Time) = (50, 300);
        Json_Store.instance.Data_BoosterPack.Shop_Remaintime = 5;
        // The two wigs, at 50 and 300 seconds, make one notice at the time of the later one. The
        // booster pack makes none, and the notices come in order of time.
        Assert.Equal(
            [(300, Texts.Get("Name_Aily"), "The last wig is off the needles."), (900, "", "The wheel wants to be spun.")],
            Clocks.instance.Due
        );
    }

    /// <summary>
    /// Fractions are cut off, and a second unit of zero is left out: 86,459 seconds are one day, no
    /// hours and 59 seconds, so only "1d" remains. Negative values read as zero.
    /// </summary>
    [Theory]
    [InlineData(0, "0s")]
    [InlineData(59.9, "59s")]
    [InlineData(187, "3m 7s")]
    [InlineData(7200, "2h")]
    [InlineData(7505, "2h 5m")]
    [InlineData(86_400 + 59, "1d")]
    [InlineData(-1, "0s")]
    public void Durations_are_told_in_their_two_largest_units(double seconds, string text) => Assert.Equal(text, Duration.Text(seconds));
}
