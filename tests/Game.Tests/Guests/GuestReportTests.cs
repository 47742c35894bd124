/*
 * Checks when a guest's doings become a story, mostly by putting the staff, clothes or skills into
 * a known state and calling the report method on a prepared guest. Served supplies the guests:
 * Guest brings one who is being attended to, Only gives a particular one. Results are read from
 * the report's row, either as told, through Counted, or as progress, through Report_Check_num.
 * Most tests pair a case that must report with a near miss that must not.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class GuestReportTests
{
    readonly Resort resort = new Resort().Open();

    static int Counted(Report report) => Json_Report.instance[report].Report_Get;

    [Fact]
    public void A_cancelled_guest_is_a_story_unless_the_floor_was_to_blame()
    {
        void Cancel(int trash)
        {
            Json_UserData.instance.UserData.UserData_Trash_Count = trash;
            var guest = Served.Guest(resort);
            guest.Target!.Cancle();
            resort.World.Play(1);
        }
        // Three pieces of rubbish put the blame on the floor, two don't. The silent case comes
        // first, so the count is still 0 when the other begins.
        Cancel(3);
        Assert.Equal(0, Counted(Report.StormyExit));
        Cancel(2);
        Assert.Equal(1, Counted(Report.StormyExit));
    }

    /// <summary>
    /// The sum decides, not the mixture: 1 + 1 and 0 + 2 are reported, while 2 + 1 and 1 + 2 make
    /// three and are not.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(2, 1, 0)]
    [InlineData(1, 2, 0)]
    [InlineData(0, 2, 1)]
    public void Two_chiefs_are_two_and_no_more(int ofFifteen, int atWork, int reported)
    {
        var staff = Json_Staff_Hair.instance.Rows;
        for (int i = 0; i < ofFifteen; i++)
            staff[i].type = StylistId.MasterObsidian;
        for (int i = ofFifteen; i < ofFifteen + atWork; i++)
            (staff[i].type, staff[i].work) = (StylistId.MasterIvory, 1);
        (staff[^1].type, staff[^1].work) = (StylistId.MasterIvory, 0);
        Served.Only(GuestId.Apricot).GetRand_Report_IndianChief();
        Assert.Equal(reported, Counted(Report.TwoChiefs));
    }

    [Fact]
    public void A_story_of_one_guest_is_never_told_of_another()
    {
        var other = Served.Only(1004);
        // Each report method has to check for itself who the guest is, so calling it on somebody
        // else must leave no trace.
        other.GetReport_DivingofMango();
        other.GetReport_PoolExitShower();
        Assert.Equal((0, 0), (Counted(Report.MangoDives), Counted(Report.LongShower)));
        Served.Only(GuestId.Mango).GetReport_DivingofMango();
        Assert.Equal((1, 0), (Counted(Report.MangoDives), Counted(Report.LongShower)));
    }

    [Fact]
    public void A_swimmer_is_a_story_in_his_own_suit()
    {
        var sable = Served.Only(GuestId.ProfessorSable);
        // All suits are owned except his own, so owning other people's suits must not be enough.
        foreach (var suit in ClothShop.Suits.Clothes)
            suit.Get = suit.Field_04 == sable.data_Guest.Guest_Name ? 0 : 1;
        sable.GetReport_TanningtoSunbed();
        Assert.Equal(0, Json_Report.instance[Report.TanLines].Report_Check_num);
        // Single also proves that exactly one suit in the shop belongs to him.
        ClothShop.Suits.Clothes.Single(suit => suit.Get == 0).Get = 1;
        sable.GetReport_TanningtoSunbed();
        Assert.Equal(1, Json_Report.instance[Report.TanLines].Report_Check_num);
    }

    /// <summary>One in twenty, and only when he has met the other one.</summary>
    [Fact]
    public void Chance_is_asked_last()
    {
        var row = Json_Report.instance[Report.NoPicnics];
        // Raises the limit far above the number of tries, so that the counter can't stop early and
        // distort the share.
        row.Report_Max_Num = 100000;
        var fern = Served.Only(GuestId.DuchessFern);
        for (int i = 0; i < 4000; i++)
            fern.GetRand_Report_WaterparkEnter_Nocarryin();
        // One in twenty of 4000 is 200, with a spread of about 14, so the window reaches more than
        // four spreads to each side.
        Assert.InRange(row.Report_Check_num, 140, 260);
        int before = row.Report_Check_num;
        var other = Served.Only(1004);
        // At the same chance, 400 calls would bring about 20 reports, so an unchanged count shows
        // that the guest himself is ruled out.
        for (int i = 0; i < 400; i++)
            other.GetRand_Report_WaterparkEnter_Nocarryin();
        Assert.Equal(before, row.Report_Check_num);
    }

    /// <summary>
    /// Both conditions are needed: skill 21 with the other guest unknown reports nothing, and
    /// neither does skill 20 with him known.
    /// </summary>
    [Theory]
    [InlineData(21, true, 1)]
    [InlineData(21, false, 0)]
    [InlineData(20, true, 0)]
    public void Honey_is_a_story_of_two_who_are_known(int skill, bool known, int reported)
    {
        // He isn't the one who comes now.
        Json_Guest.instance.Rows[3].Guest_Open = 0;
        var guest = Served.Guest(resort);
        foreach (var row in Json_Guest.instance.Rows)
            row.Guest_Get = 1;
        Json_Guest.instance.Rows[3].Guest_Get = known ? 1 : 0;
        // Everybody wishes for the same.
        foreach (var row in Json_Skill_Massage.instance.Rows)
            row.Skill_massage_get = 0;
        // With a single skill owned, the choice of massage is no longer left to chance.
        Json_Skill_Massage.instance.Rows[skill].Skill_massage_get = 1;
        guest.data_Guest.Guest_Massage_01 = 0;
        // The wish is chosen again here, after the skills were changed, because the guest had
        // already been brought in before.
        guest.Target!.Select_Behaviour(guest.data_Guest);
        // News may have come while he lay down.
        resort.World.Screens.HideAll();
        guest.ReceiveService();
        // The state is compared as well, so a case with 0 reports can't pass merely because the
        // service never took place.
        Assert.Equal((Guest_State.Served, reported), (guest.GS, Json_Report.instance[Report.Candlelight].Report_Check_num));
    }

    [Fact]
    public void A_band_is_a_band_when_both_rest()
    {
        Served.Furnish(1, 2);
        var cushions = RestManager.instance;
        Served.Cushions(2);
        var hairdresser = Json_Staff_Hair.instance.Rows[0];
        hairdresser.Begin(StylistId.Ziggy, 0, 0);
        Json_Staff_Massage.instance.Rows[1].type = MasseurId.Bongo;
        // The first of the two rests alone and brings no story; it takes the second one's rest to
        // make the pair.
        cushions.Rest(0, 1);
        Assert.Equal(0, Json_Report.instance[Report.CushionBand].Report_Check_num);
        cushions.Rest(1, 0);
        Assert.Equal(1, Json_Report.instance[Report.CushionBand].Report_Check_num);
    }
}
