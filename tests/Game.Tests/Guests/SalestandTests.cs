/*
 * Follows guests from the massage table to the door and checks whether they stop at the wig stand
 * and what they buy there. Visits handles one guest at a time: Served.Guest gets him onto the
 * table, then the loop asks for his massage and plays until he is gone. Stock, levels and reports
 * live in static tables, so a test fills them before it calls Visits and reads them afterwards.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class SalestandTests
{
    readonly Resort resort = new Resort().Open();

    static List<Data_Salestand> Slots => Json_Salestand_Item.instance.Rows;

    static IEnumerable<Drop> Paid => Data_Hair_SaleStand.instance.Room.Drops.Children.OfType<DropItem>().Select(d => d.Drop);

    /// <summary>
    /// With Report_Get at 1 the full Report_Max_Num counts, otherwise the number reached so far.
    /// </summary>
    static int Count(Report report) =>
        Json_Report.instance[report] is { Report_Get: 1 } row ? row.Report_Max_Num : Json_Report.instance[report].Report_Check_num;

    /// <summary>One guest after the other is massaged and goes home; answers how many of them came by the stand.</summary>
    int Visits(int guests)
    {
        int strolled = 0;
        for (int i = 0; i < guests; i++)
        {
            var guest = Served.Guest(resort);
            // There is one masseur for up to 40 visits; without the reset his tiredness would add
            // up from guest to guest.
            Json_Staff_Massage.instance.Rows[0].tired = 0;
            bool seen = false;
            // Gives up after 3000 steps of .1; the check that he is gone then fails instead of the
            // loop hanging.
            for (int t = 0; t < 3000 && guest.On; t++)
            {
                // News may come at any time, and then he isn't heard.
                if (guest.Prepared)
                    guest.ReceiveService();
                resort.World.Play(.1);
                // Looked at after each step and kept once true, because he has left that floor
                // again by the end.
                seen |= guest.Parent == Data_Hair_SaleStand.instance.Room.Floor;
                resort.World.Screens.HideAll();
            }
            Assert.False(guest.On);
            strolled += seen ? 1 : 0;
        }
        return strolled;
    }

    [Fact]
    public void Without_a_stand_everybody_goes_home_after_a_massage()
    {
        (Slots[0].Salestand_Item_Index, Slots[0].Salestand_Item_Value) = (100, 9);
        Assert.Equal(0, Visits(12));
        Assert.Equal(9, Slots[0].Salestand_Item_Value);
    }

    [Fact]
    public void One_guest_in_three_looks_at_the_wigs_and_every_other_of_them_buys_until_none_is_left()
    {
        Json_UserData.instance.UserData.UserData_Hair_Salestand_Open = 2;
        (Slots[3].Salestand_Item_Index, Slots[3].Salestand_Item_Value) = (103, 2);
        Json_Hair_Wig.instance.GetData_Wig(103).Hair_Wig_Lv = 2;
        Json_UserData.instance.UserData.UserData_Trash_Count = 5;
        // A third of 40 is about 13; the wide range leaves room for chance.
        Assert.InRange(Visits(40), 6, 22);
        // Selling the last of the two wigs also clears the slot's index to -1.
        Assert.Equal((-1, 0), (Slots[3].Salestand_Item_Index, Slots[3].Salestand_Item_Value));
        Assert.Equal([6600, 6600], Paid.Select(d => d.Value));
        Assert.Equal((Math.Min(2, Json_Report.instance[Report.FirstWig].Report_Max_Num), 2), (Count(Report.FirstWig), Count(Report.FiveHundredWigs)));
    }
}
