/*
 * Runs the hair salon from the first guest to the returning train in a resort that Enter prepares
 * with one chair, one stylist and the train. Seat brings a guest to the chair, and Tap serves him
 * by calling ReceiveService directly. What a guest wishes is left to chance, so tests either
 * repeat visits until all three kinds have come or choose again until the wanted one is there. The
 * tests about the train close the world and enter again with the same files and a later clock.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class SalonTests
{
    /// <summary>
    /// Not readonly, as some tests put another resort in its place. The fixed clock lets later
    /// visits be reckoned from it.
    /// </summary>
    Resort resort = Enter(null, new(2026, 3, 5, 12, 0, 0));

    static Data_User User => Json_UserData.instance.UserData;
    static Data_Hair_Train Train => Data_Hair_Train.instance;

    /// <summary>A resort whose salon is open, with one chair, one stylist and a train.</summary>
    static Resort Enter(MemoryFiles? files, DateTime now)
    {
        var resort = new Resort(files, 1, now);
        resort.Open(bare: true);
        // With saved files the resort is left as it was loaded; furnishing it again would cover up
        // what the save is tested for.
        if (files != null)
            return resort;
        Money.Honor.Get(300);
        ScreenControl.instance[RoomNumber.Hair].TryOpen();
        foreach (string key in new[] { "HairChair_01", "Hair_Train" })
        {
            var piece = Json_Object_Hair.instance[key][0];
            (piece.get, piece.set) = (1, 1);
        }
        // The rows were changed directly, so the room has to be told to set up its furniture from
        // them.
        ScreenControl.instance[RoomNumber.Hair].Furniture.Furnish();
        StaffKind.Hair.Roster[0].Begin(3, 0, 0);
        Json_Report.instance.Rows.ForEach(report => report.Report_Get = 1);
        return resort;
    }

    static Data_Hair_Chair Chair => (Data_Hair_Chair)HairManager.instance.Service.Places[0];

    /// <summary>Somebody comes, sits down in the chair, and can be tapped.</summary>
    Guest_BehaviourTree Seat()
    {
        GameManager.instance.Spawn_Guest(0);
        // Waits up to 60 seconds. An empty chair counts as not ready, just like a guest who is
        // still on his way.
        for (int i = 0; i < 600 && Chair.Guest is not { Prepared: true }; i++)
            resort.World.Play(.1);
        // Windows that came up meanwhile are put away, so that a test begins with a clear screen.
        resort.World.Screens.HideAll();
        return Chair.Guest!;
    }

    void Tap(Guest_BehaviourTree guest, int times)
    {
        for (int i = 0; i < times; i++)
            guest.ReceiveService();
        resort.World.Screens.HideAll();
    }

    /// <summary>One chair, and whoever sits on it wants a cut: without a stylist the machines stand still too.</summary>
    [Fact]
    public void Aily_points_at_whoever_can_be_served_or_else_to_where_stylists_are_hired()
    {
        StaffKind.Hair.Roster[0].Leave();
        var guest = Seat();
        var curls = Giver.Aily.Errand(Giver.Aily.Quests[1]);
        foreach (bool cut in new[] { true, false })
        {
            // Chooses again until the wish needs a stylist or doesn't, as this round wants it.
            for (int wish = 0; wish < 100 && Chair.NeedsStaff != cut; wish++)
                Chair.Select_Behaviour(guest.data_Guest);
            curls.Show();
            resort.World.Play(1);
            // For a cut the finger shows the way out of the room to where somebody can be hired;
            // for a machine it shows the guest himself.
            Assert.Equal(cut ? UIManager.instance.Btn_Screen_Right : guest, Pointer.instance.Target);
        }
    }

    /// <summary>A cut needs somebody, tires him and gives wool; the machines work alone.</summary>
    [Fact]
    public void A_stylist_cuts_and_machines_do_the_rest()
    {
        var seen = new HashSet<int>();
        // Ends once all three kinds have been seen; 60 visits are the limit.
        for (int visit = 0; visit < 60 && seen.Count < 3; visit++)
        {
            var (guest, kind, stylist) = (Seat(), Chair.Behaviour_Skill_Id, StaffKind.Hair.Roster[0]);
            // Set back each time, so that a cut leaves exactly 1 and a machine 0.
            stylist.tired = 0;
            // One tap starts the service, the 25 after it finish it, and a moment of play lets the
            // payment drop.
            Tap(guest, 1);
            Assert.Equal((Guest_State.Served, kind == 0 ? stylist : null), (guest.GS, Chair.InCharge_Staff));
            Tap(guest, 25);
            resort.World.Play(.1);
            var paid = HairManager.instance.Service.Room.Drops.Children.OfType<DropItem>().Select(d => d.Drop.Kind).ToHashSet();
            Assert.Contains(Money.Apple, paid);
            Assert.Equal((kind == 0, kind == 0 ? 1 : 0), (paid.Contains(Money.Wool), stylist.tired));
            // Otherwise wool from an earlier cut would still lie there and be taken for the
            // payment of a machine.
            ItemManager.instance.ClearFloor();
            seen.Add(kind);
        }
        Assert.Equal(3, seen.Count);
    }

    /// <summary>The first tap asks for the service; the second only wakes the machine.</summary>
    [Fact]
    public void Who_cannot_leave_the_perm_machine_alone_gets_a_story_out_of_it()
    {
        var story = Json_Report.instance[Report.TenCurls];
        story.Report_Get = 0;
        var seen = new HashSet<int>();
        for (int visit = 0; visit < 60 && seen.Count < 3; visit++)
        {
            var (guest, kind) = (Seat(), Chair.Behaviour_Skill_Id);
            Tap(guest, 1);
            // Eleven taps so far. Two of them only start things, so this makes nine that count,
            // and the next is the tenth.
            Tap(guest, 10);
            Assert.Equal(0, story.Report_Get);
            Tap(guest, 1);
            Assert.Equal(kind == 1 ? 1 : 0, story.Report_Get);
            // Forgotten again, so each visit starts counting from nothing.
            story.Report_Get = story.Report_Check_num = 0;
            // Enough to finish the service, so the chair is free for the next guest.
            Tap(guest, 12);
            resort.World.Play(.1);
            seen.Add(kind);
        }
        Assert.Equal(3, seen.Count);
    }

    /// <summary>Or he would keep them from those whom the machines can serve.</summary>
    [Fact]
    public void The_resorts_own_staff_leave_a_guest_alone_who_waits_for_a_stylist_that_nobody_has_hired()
    {
        var guest = Seat();
        // Kind 0 is the cut, the only wish that needs a stylist.
        for (int wish = 0; wish < 100 && Chair.Behaviour_Skill_Id != 0; wish++)
            Chair.Select_Behaviour(guest.data_Guest);
        StaffKind.Hair.Roster[0].Leave();
        // The staff's own way of serving changes nothing about him, and right afterwards nobody is
        // handed out to them. Eleven seconds later the same guest is.
        guest.ReceiveService_Auto();
        Assert.Equal((Guest_State.Prepared, null), (guest.GS, Pooling_Guest.instance.Get_Guest()));
        resort.World.Play(11);
        Assert.Equal(guest, Pooling_Guest.instance.Get_Guest());
    }

    [Fact]
    public void A_chair_that_was_a_gift_waits_until_the_salon_opens()
    {
        // Replaces the prepared resort by one in which the salon is still closed.
        resort = new Resort().Open(bare: true);
        new Piece(20200).Give();
        GameManager.instance.Spawn_Guest(0);
        resort.World.Play(15);
        Assert.True(WaitingManager.instance.Count > 0 && Chair.Guest == null);
        Money.Honor.Get(300);
        ScreenControl.instance[RoomNumber.Hair].TryOpen();
        // No time is played after opening, so the opening itself has to seat the one who waits.
        Assert.NotNull(Chair.Guest);
    }

    /// <summary>The first chair's third model turns by itself; any chair that is bought makes one look.</summary>
    [Theory]
    [InlineData("HairChair_01", 0, 1)]
    [InlineData("HairChair_02", 1, 1)]
    [InlineData("HairChair_02", 0, 0)]
    public void The_chair_with_opinions_makes_a_story(string bought, int owned, int told)
    {
        // In the first case the chair that is bought is the third model itself. In the others it
        // is a second chair, and the story depends on whether the first chair's third model is
        // owned.
        var room = ScreenControl.instance[RoomNumber.Hair];
        var (first, piece) = (Json_Object_Hair.instance["HairChair_01"][2], Json_Object_Hair.instance[bought][2]);
        var story = Json_Report.instance[Report.ThirdChair];
        (first.get, story.Report_Get, piece.need_honor) = (owned, 0, 0);
        // The exact price, with no Honor asked for, so the purchase can't fail for want of either.
        Money.Apple.Get(piece.buy);
        UI_Facility.Go_Menu_Detail(room, bought);
        resort.World.Play(1);
        resort.World.Screens.Visible[^1].Below<ItemCard>().ElementAt(2).Below<SoapButton>().First().Tap!();
        Assert.Equal((1, told), (piece.get, story.Report_Get));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Wig_stands_are_for_sale_once_their_place_is_built(int built, bool shown)
    {
        // Only 2 counts as built; at 1 the menu doesn't open yet.
        User.UserData_Hair_Salestand_Open = built;
        UI_Facility.Go_Menu_Detail(ScreenControl.instance[RoomNumber.Hair], "Hair_SaleStand");
        resort.World.Play(1);
        Assert.Equal(shown, resort.World.Screens.Visible.OfType<UI_Facility_Menu_Detail>().Any());
    }

    [Fact]
    public void The_train_comes_home_with_something_also_when_nobody_plays()
    {
        Train.Below<Sprite>().First().Touch!.Tapped();
        resort.World.Play(20);
        // Nothing is brought yet while the train is away, and the time counts down in seconds.
        Assert.Equal(0, User.UserData_TrainAdventure_Reward);
        Assert.InRange(User.UserData_TrainAdventure_Time, 7000, 7190);
        resort.World.Screens.HideAll();
        Giver.Aily.Errand(Giver.Aily.Quests[^1]).Show();
        Assert.IsType<TimeSign>(Pointer.instance.Target);
        resort.World.Close();

        // Whoever leaves while it drives in finds the same thing again.
        resort = Enter(resort.Files, resort.Clock.Now.AddHours(3));
        resort.World.Play(1);
        int reward = User.UserData_TrainAdventure_Reward;
        Assert.InRange(reward, 1, 3);
        resort.World.Close();
        resort = Enter(resort.Files, resort.Clock.Now.AddMinutes(1));
        // What it brings is chosen once and saved. Choosing again at each start would let a player
        // restart until he likes it.
        Assert.Equal(reward, User.UserData_TrainAdventure_Reward);
        resort.World.Play(12);

        var kind = Data_Hair_Train.Kind;
        // Kind and worth are read before collecting, because the reward they belong to is 0
        // afterwards.
        double owned = kind.Owned;
        int worth = Data_Hair_Train.Worth;
        Train.Below<Sprite>().First().Touch!.Tapped();
        resort.World.Play(1);
        resort.Press("Popup_Counter_Collect");
        resort.World.Play(4);
        Assert.Equal((owned + worth, 0, 0d), (kind.Owned, User.UserData_TrainAdventure_Reward, User.UserData_TrainAdventure_Time));
    }
}
