/*
 * Follows a masseur after he is hired: training, dismissal, rest, his place in the list and the
 * face he shows. The tests write fields such as work, tired and training directly to reach a
 * state, then go through the detail screen and compare the row with its inventory slot or cushion.
 * In work, 0 is free, 1 is busy and 2 is resting.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class StaffTests
{
    readonly Resort resort = new Resort().Open(bare: true);

    /// <summary>No report comes between, whatever luck brings.</summary>
    public StaffTests() => Json_Report.instance.Rows.ForEach(report => report.Report_Get = 1);

    static List<Data_Staff_Massage> Masseurs => Json_Staff_Massage.instance.Rows;
    /// <summary>
    /// There has to be a visible screen; with none, the index fails.
    /// </summary>
    Screen Front => resort.World.Screens.Visible[^1];

    /// <summary>
    /// Returns the last hired row of the table. That is the newcomer as long as no earlier row was
    /// free for him.
    /// </summary>
    static Data_Staff_Massage Hire()
    {
        Assert.True(EmployeeManager.instance.Employ(StaffKind.Massage));
        EmployeeManager.instance.Pick_Employee();
        return Masseurs.Last(s => s.get == 1);
    }

    void Open(Data_Staff staff)
    {
        UIManager.Open<UI_Staff_Detail>().Set_Staff(staff);
        resort.World.Play(.5);
    }

    /// <summary>
    /// Takes the key of a text, not the text, and looks on the front screen alone. A button on a
    /// screen behind it isn't found.
    /// </summary>
    void Tap(string key)
    {
        var button = Front.Below<SoapButton>().First(b => b.Label.Text.Contains(Texts.Get(key)));
        resort.World.Input.Tap(button.Middle);
        resort.World.Play(.5);
    }

    [Fact]
    public void A_training_costs_catnip_and_lifts_the_staff_member_by_a_level()
    {
        var staff = Hire();
        staff.stat = 2;
        Money.Catnip.Get(40 - Money.Catnip.Owned);
        Open(staff);
        Tap("Popup_Staff_Train");
        // The first tap brings up a question, so nothing has been spent yet.
        Assert.Equal(40, Money.Catnip.Owned);

        // From now on without being asked.
        resort.World.Input.Tap(Front.Below<Toggle>().Single().Middle);
        resort.World.Play(.1);
        Tap("Popup_Staff_Train");
        // The first training costs 15 of the 40 catnip and the second the remaining 25. With 0
        // left the third tap changes nothing and he stays at level 3.
        Assert.Equal((25, 2, 1, .4, 38), (Money.Catnip.Owned, staff.lv, staff.training, staff.speed, staff.tip));
        Tap("Button_Ok");
        Tap("Popup_Staff_Train");
        Assert.Equal((0, 3, 2), (Money.Catnip.Owned, staff.lv, staff.training));
        Tap("Button_Ok");
        Tap("Popup_Staff_Train");
        Assert.Equal(3, staff.lv);
    }

    [Fact]
    public void After_ten_trainings_there_is_nothing_left_to_teach()
    {
        var staff = Hire();
        Json_UserData.instance.UserData.UserData_Massage_Training = 1;
        Money.Catnip.Get(5_000);
        (staff.lv, staff.training) = (10, 9);
        Open(staff);
        Tap("Popup_Staff_Train");
        Tap("Button_Ok");
        // Read after the tenth training is paid, so it shows that the button, which has another
        // label by now, takes nothing more.
        double catnip = Money.Catnip.Owned;
        Tap("Button_Training_01");
        Assert.Equal((11, 10, catnip), (staff.lv, staff.training, Money.Catnip.Owned));
    }

    [Fact]
    public void The_last_one_stays_and_the_others_may_go_when_they_have_nothing_to_do()
    {
        var first = Hire();
        Open(first);
        Tap("Popup_Staff_Dismiss");
        // He is the only masseur, so he can't be dismissed and the screen stays. With a second one
        // hired it is his work that holds him back.
        Assert.IsType<UI_Staff_Detail>(Front);
        resort.World.Screens.HideAll();

        Hire();
        (first.training, first.work) = (7, 1);
        Open(first);
        Tap("Popup_Staff_Dismiss");
        Assert.IsType<UI_Staff_Detail>(Front);

        first.work = 0;
        Tap("Popup_Staff_Dismiss");
        Tap("Popup_Dismiss_Yes");
        Assert.Single(resort.World.Screens.Visible.OfType<UI_Staff_DismissMessage>());
        // Leaving clears get and the slot, but the old training remains in the row. The next hire
        // into that row has to set it back to 0, or the newcomer would inherit 7.
        Assert.Equal((0, -1, 7), (first.get, Json_Staff_Massage_Inven.instance.Rows[0].inven_index, first.training));

        var next = Hire();
        Assert.Equal(2, StaffKind.Massage.Hired);
        Assert.Equal((1, 0), (first.get, first.training));
    }

    [Fact]
    public void Rest_is_for_the_tired_and_ends_at_once_for_crystals()
    {
        var staff = Hire();
        Served.Cushions(1);
        Open(staff);
        Tap("Restroom_Rest");
        // Somebody who isn't tired is not sent to rest, even with a cushion free.
        Assert.Equal(0, staff.work);
        staff.tired = staff.hp;
        Tap("Restroom_Rest");
        Assert.Equal(2, staff.work);
        Assert.False(resort.World.Screens.AnyVisible);

        // The time left is kept both by the masseur and by his cushion, so both are set. Ending it
        // costs exactly the 3 crystals he is given.
        staff.time = Json_Rest_Cushion.instance.Rows[0].Cushion_time = 602;
        Open(staff);
        Money.Crystal.Get(3 - Money.Crystal.Owned);
        resort.World.Input.Tap(Front.Below<SoapButton>().Last().Middle);
        resort.World.Play(1);
        Assert.Equal((0, 0, 0.0), (Money.Crystal.Owned, staff.work, staff.tired));
    }

    [Fact]
    public void The_list_shows_first_who_can_work()
    {
        for (int i = 0; i < 4; i++)
            Hire().type = i;
        // Leaves looks 0 and 3 free, look 2 resting and row 1 empty. The list puts the free ones
        // first in table order, then the resting one, then the vacant place.
        Masseurs[1].Leave();
        Masseurs[2].work = 2;
        UIManager.Open<UI_Staff>().Select_Menu(1);
        resort.World.Play(.1);
        var names = Front.Below<ItemCard>().Select(c => c.Below<Words>().First().Text).Take(4);
        string Name(int look) => Texts.Get(Json_Dictionary_Staff_Massage.instance.Rows[look].Name);
        Assert.Equal([Name(0), Name(3), Name(2), Texts.Get("Popup_Staff_Vacant")], names);
    }

    [Theory]
    [InlineData(3, 10, 0)]
    [InlineData(3.1, 10, 1)]
    [InlineData(7.9, 10, 1)]
    [InlineData(8, 10, 2)]
    public void A_face_tells_how_tired_somebody_is(double tired, int level, int mood)
    {
        // Class 2 bears 7 for each level and 10 more.
        var staff = new Data_Staff_Massage { stat = 2, lv = level };
        // The first number is in tenths of hp, here 7 x 10 + 10 = 80. So 3 means 24 and still
        // gives mood 0, anything above it gives mood 1, and 8, which is 64, gives mood 2.
        staff.tired = tired / 10 * staff.hp;
        Assert.Equal(mood, staff.Mood);
    }
}
