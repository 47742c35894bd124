/*
 * Plays through rules that the tables apply to the player's records, using a device that reads the
 * nearest resource folder. A test about what a start puts right changes records inside device.Play
 * and looks at them afterwards; a test about a single check calls the table's method directly and
 * reads the marks it leaves. The tables are reached through their static instance, which is looked
 * up again after a start instead of being held in a variable across it.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>What the tables make of the player's records, and what they answer.</summary>
public sealed class RuleTests
{
    /// <summary>
    /// xUnit makes a new object of this class for each test case, so records changed in one case
    /// don't reach the next through this device.
    /// </summary>
    readonly Device device = new(new ResourceFolder(ResourceFolder.Nearest));

    public RuleTests() => device.Start();

    /// <summary>
    /// Work 1 ends at a start, and its time goes with it. Work 2 with 8 left keeps the time in both
    /// tables, but the massage row falls to 0 while the hair row stays at 2. Work 2 with no time
    /// left becomes 0 in both.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0, 0)]
    [InlineData(1, 8, 0, 0, 0, 0)]
    [InlineData(2, 8, 0, 8, 2, 8)]
    [InlineData(2, 0, 0, 0, 0, 0)]
    public void Nobody_works_on_after_a_start_but_rest_is_kept(int work, double time, int masseur, double rest, int stylist, double sleep)
    {
        device.Play(() =>
        {
            (Json_Staff_Massage.instance.Rows[1].work, Json_Staff_Massage.instance.Rows[1].time) = (work, time);
            (Json_Staff_Hair.instance.Rows[1].work, Json_Staff_Hair.instance.Rows[1].time) = (work, time);
        });
        Assert.Equal((masseur, rest), (Json_Staff_Massage.instance.Rows[1].work, Json_Staff_Massage.instance.Rows[1].time));
        Assert.Equal((stylist, sleep), (Json_Staff_Hair.instance.Rows[1].work, Json_Staff_Hair.instance.Rows[1].time));
    }

    /// <summary>Saves can be edited, and a lost file leaves the others pointing nowhere.</summary>
    [Theory]
    [InlineData(1, 3, 0, 0, 0)]
    [InlineData(0, 3, 0, -1, -1)]
    [InlineData(1, 99, 0, -1, -1)]
    [InlineData(1, -1, 0, -1, -1)]
    [InlineData(1, 3, 7, 0, -1)]
    [InlineData(1, 3, -1, 0, -1)]
    public void Slots_and_cushions_hold_only_who_is_there(int hired, int look, int position, int slot, int cushion)
    {
        // Slot 2 and cushion 1 both point at row 0 of the massage staff. They are emptied if that
        // row isn't hired or has a type such as 99 or -1. A position of 7 or -1 empties the
        // cushion alone, and the slot still holds 0.
        device.Play(() =>
        {
            (Json_Staff_Massage.instance.Rows[0].get, Json_Staff_Massage.instance.Rows[0].type) = (hired, look);
            Json_Staff_Massage_Inven.instance.Rows[2].inven_index = 0;
            // Points at nobody, so this slot has to come back as -1 in each case.
            Json_Staff_Massage_Inven.instance.Rows[3].inven_index = 1000;
            var bed = Json_Rest_Cushion.instance.Rows[1];
            (bed.Cushion_using, bed.Cushion_staff, bed.Cushion_position) = (1, 0, position);
        });
        Assert.Equal([slot, -1], Json_Staff_Massage_Inven.instance.Rows[2..4].Select(r => r.inven_index));
        // One number tells both fields: cushion 0 means in use (1) by staff 0, cushion -1 means
        // not in use (0) and staff -1.
        Assert.Equal((1 + cushion, cushion), (Json_Rest_Cushion.instance.Rows[1].Cushion_using, Json_Rest_Cushion.instance.Rows[1].Cushion_staff));
    }

    [Theory]
    [InlineData(true, true, 1)]
    [InlineData(true, false, 0)]
    [InlineData(false, true, 0)]
    public void The_guide_is_done_once_for_all_with_who_had_cleared_everything_before(bool guide, bool luna, int cleared)
    {
        device.Play(() =>
        {
            // Everything is cleared first, so that the last row of each list alone decides whether
            // the list is complete.
            Json_GuideQuest.instance.Rows.ForEach(r => r.Clear_Check = 1);
            Json_LunaQuest.instance.Rows.ForEach(r => r.Clear_Check = 1);
            Json_GuideQuest.instance.Rows[^1].Clear_Check = guide ? 1 : 0;
            Json_LunaQuest.instance.Rows[^1].Clear_Check = luna ? 1 : 0;
            // With 0 here the step counts as not yet done, and the next start carries it out.
            Json_FixData.instance.FixData.FixData_ExchangeData_GuideQuest = 0;
        });
        Assert.All(Json_GuideQuest.instance.Rows, r => Assert.Equal(cleared, r.Clear_Check));

        // The mark in FixData isn't taken back this time. In the two cases that expect 0, a second
        // run of the step would wipe this row again.
        device.Play(() => Json_GuideQuest.instance.Rows[0].Clear_Check = 1);
        Assert.Equal(1, Json_GuideQuest.instance.Rows[0].Clear_Check);
    }

    [Fact]
    public void A_guest_comes_when_every_wish_is_fulfilled()
    {
        var guests = Json_Guest.instance;
        // Wishes 24 Honor and a window.
        var guest = guests.GetData_Guest(1010);
        // Enough honor for a wish of 24, so the missing window alone keeps the guest away at the
        // first check.
        Json_UserData.instance.UserData.UserData_Honor = 1000;
        guests.Check_Open_Guest();
        Assert.Equal(0, guest.Guest_Open);
        Json_Object_Massage.instance.Get_ObjectData(guest.Guest_Require_Object_01).get = 1;
        guests.Check_Open_Guest();
        Assert.Equal(1, guest.Guest_Open);
        // Guests of type 2 stay closed through both checks, whatever the honor.
        Assert.All(guests.Rows.Where(r => r.Guest_Type == 2), r => Assert.Equal(0, r.Guest_Open));
    }

    [Fact]
    public void Goals_add_up_or_are_counted_afresh_and_stop_at_their_end()
    {
        var goals = Json_Achievement_Quest.instance;
        // A goal can have several rows; the last one is looked at.
        Data_Achievement Last(Goal goal) => goals.Rows.FindLast(r => r.Goal == goal)!;

        goals.Count_Achievement(Goal.Trash, 1);
        Assert.Equal((1, false), (Last(Goal.Trash).Achievement_Quest_Count, goals.isComplete));
        // Far more than the goal asks for: the count stops at its maximum instead of running past
        // it.
        goals.Count_Achievement(Goal.Trash, 1e9);
        Assert.Equal((Last(Goal.Trash).Achievement_Quest_Max_Count, true), (Last(Goal.Trash).Achievement_Quest_Count, goals.isComplete));

        // Pieces from two different tables, so the count has to look further than one of them.
        Json_Object_Hair.instance.Rows[0].get = Json_Object_Waterpark.instance.Rows[0].get = 1;
        int owned = goals.Check_GetFacility();
        // The 1000 is not added. This goal takes the number that Check_GetFacility finds, which
        // the test asks for instead of assuming how many pieces are there at the start.
        goals.Count_Achievement(Goal.Pieces, 1000);
        Assert.Equal(owned, Last(Goal.Pieces).Achievement_Quest_Count);
    }

    [Fact]
    public void Only_the_quests_of_the_day_count()
    {
        var daily = Json_Daily_Quest.instance;
        var (today, other) = (daily.Rows[2], daily.Rows[9]);
        // Both quests must count the same thing, or the 0 expected of the other one below would
        // prove nothing about Accept.
        Assert.Equal(today.Counts, other.Counts);
        today.Daily_Quest_Accept = 1;
        daily.Count_DailyQuest(today.Counts, 1e9);
        Assert.Equal((today.Daily_Quest_Max_Count, 0, true), (today.Daily_Quest_Count, other.Daily_Quest_Count, daily.isComplete));
        // A full count raises isComplete only until the quest is marked complete. The field is set
        // by hand here, so Check_Complete has to run before isComplete is read.
        today.Daily_Quest_Complete = 1;
        daily.Check_Complete();
        Assert.False(daily.isComplete);
    }

    [Fact]
    public void Sets_of_costumes_are_set_right_once()
    {
        var (sets, costumes) = (Json_Store_Costume.instance.Rows, Json_Staff_Business_Costume.instance.Rows);
        // Runs inside Play, so it fetches the tables itself. Dividing the index by 100 gives the
        // set: 1100 to 1199 give 11. Of the 14 hundreds only 1400 is owned.
        void Break()
        {
            // The third is owned whole, the fourth in part; both say the opposite. The first is Wonderland.
            foreach (var costume in Json_Staff_Business_Costume.instance.Rows)
                costume.Business_Staff_Costume_Get = costume.index / 100 is 11 or 13 || costume.index == 1400 ? 1 : 0;
            Json_Store_Costume.instance.Rows[3].Shop_Costume_AllCollect = 0;
            (Json_Store_Costume.instance.Rows[4].Shop_Costume_AllCollect, Json_Store_Costume.instance.Rows[4].Shop_Costume_Bouns_01) = (1, 1);
        }

        // How many costumes of the 11 hundreds are owned, then the collected marks of store rows 3
        // and 4.
        static (int, int, int) Marks() =>
            (
                Json_Staff_Business_Costume.instance.Rows.Count(r => r.index / 100 == 11 && r.Business_Staff_Costume_Get == 1),
                Json_Store_Costume.instance.Rows[3].Shop_Costume_AllCollect,
                Json_Store_Costume.instance.Rows[4].Shop_Costume_AllCollect
            );

        device.Play(() =>
        {
            Break();
            // Both marks at 0 let the start do its two repairs: the 11 hundreds are taken away,
            // and the marks of rows 3 and 4 become 1 and 0.
            var done = Json_FixData.instance.FixData;
            (done.FixData_WonderlnadCostumeReset, done.FixData_StarlightAndChrismasID) = (0, 0);
        });
        Assert.Equal((0, 1, 0), Marks());
        int whole = Json_Staff_Business_Costume.instance.Rows.Count(r => r.index / 100 == 11);
        // The same damage with the marks left as done: the start leaves it alone, so the 11
        // hundreds are still owned whole.
        device.Play(Break);
        Assert.Equal((whole, 0, 1), Marks());

        // Without its file, nobody knows that they were.
        device.Files.All["Save/JsonData_99_FixData.json"] = "half";
        // An unreadable FixData must not pass for "not yet done", or the player would lose the 11
        // hundreds a second time.
        device.Start();
        Assert.Equal((whole, 0, 1), Marks());
    }

    [Fact]
    public void The_design_says_which_costumes_there_are_and_the_player_which_is_worn()
    {
        const string file = "Save/JsonData_37_Business_Staff_Clothes.json";
        // The ids 7 and 8 give way to those of the design, while the equipped marks 1 and 0 are
        // kept by place. The save has no third place, and that one is expected to be 1, not 0.
        device.Files.All[file] = Envelope.Close(
            """[{"index":100,"Business_Staff_Clothes_Base_Set":1,"Business_Staff_Clothes_CostumeData":{"CostumeID":[7,8],"CostumeEquip":[1,0]}}]"""
        );
        device.Start();
        var clothes = Json_Staff_Business_Clothes.instance.Rows[0].Business_Staff_Clothes_CostumeData;
        Assert.Equal([1000, 1100, 1200], clothes.CostumeID[..3]);
        Assert.Equal([1, 0, 1], clothes.CostumeEquip[..3]);
    }

    [Fact]
    public void Packages_are_offered_to_who_has_come_far_enough()
    {
        (int, int) Offered() => (Json_Store_Package.instance.Rows[0].Shop_Package_Open, Json_Store_Package.instance.Rows[2].Shop_Package_Open);
        // One honor short of the 4000 set below. The offer is a stored mark, so
        // Check_Opend_Package has to run after each change before it is read.
        Json_UserData.instance.UserData.UserData_Honor = 3999;
        Json_Store_Package.instance.Check_Opend_Package();
        Assert.Equal((0, 0), Offered());
        Json_Object_Massage.instance.List_Massage_Table_06[0].get = 1;
        Json_UserData.instance.UserData.UserData_Honor = 4000;
        Json_Store_Package.instance.Check_Opend_Package();
        Assert.Equal((1, 1), Offered());
    }
}
