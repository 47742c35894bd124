/*
 * Checks how trash comes, how it is limited and what cleaning it up brings. It comes from time
 * away, from time played and from direct calls of ItemManager. The saved UserData_Trash_Count and
 * the pieces counted by Check_Trash_Count have to agree, so some tests compare both.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class TrashTests
{
    readonly Resort resort = new Resort().Open();

    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>
    /// The rows fit one piece for each 1,800 seconds, up to five: 3,500 seconds bring one and 3,700
    /// two, while four pieces and another 7,200 seconds stop at five.
    /// </summary>
    [Theory]
    [InlineData(0, 1700, 0)]
    [InlineData(0, 3500, 1)]
    [InlineData(0, 3700, 2)]
    [InlineData(4, 7200, 5)]
    [InlineData(0, 1e9, 5)]
    public void Trash_blows_in_while_nobody_plays(int pending, double seconds, int then)
    {
        User.UserData_Trash_Count = pending;
        resort.World.Close();
        var later = new Resort(resort.Files, 2, resort.Clock.Now.AddSeconds(seconds)).Open();
        Assert.Equal((then, then), (User.UserData_Trash_Count, ItemManager.instance.Check_Trash_Count()));
        Assert.Equal(then > 2, ItemManager.instance.Check_Trash());
        later.World.Close();
    }

    [Fact]
    public void A_tap_cleans_it_up_and_finds_a_crystal_or_three()
    {
        // A wrapper would bring its report, and that would lie in front.
        Json_Report.instance[Report.FishboneCase].Report_Get = 1;
        ItemManager.instance.Create_Trash_CurrentTime();
        double crystals = Money.Crystal.Owned;
        resort.World.Tick();
        var trash = ItemManager.instance.List_Trash.Single();
        // The piece may fall in any open room, so its room is looked up and shown before a tap on
        // the screen can hit it.
        var room = ScreenControl.instance.Rooms.Single(room => trash.Within(room));
        ScreenControl.instance.Jump(room.Plan.Number);
        resort.World.Input.Tap(trash.Middle);
        resort.World.Play(1);
        Assert.Equal(0, User.UserData_Trash_Count);
        // Cleaning pays nothing by itself. The crystals lie in the room as a drop and count only
        // once that is tapped.
        Assert.Equal(crystals, Money.Crystal.Owned);
        resort.World.Input.Tap(room.Drops.Children.OfType<DropItem>().Single().Middle);
        resort.World.Play(1);
        Assert.InRange(Money.Crystal.Owned - crystals, 1, 3);
    }

    [Fact]
    public void It_comes_by_itself_until_five_pieces_lie_about_and_a_pause_adds_none_twice()
    {
        resort.World.Play(400);
        Assert.Equal(1, User.UserData_Trash_Count);
        // Together with the piece that is there, nine calls go well beyond the limit of five.
        for (int i = 0; i < 9; i++)
            ItemManager.instance.Create_Trash_CurrentTime();
        resort.World.Pause(true);
        resort.World.Pause(false);
        Assert.Equal((5, 5), (User.UserData_Trash_Count, ItemManager.instance.Check_Trash_Count()));
    }

    [Fact]
    public void It_falls_only_in_rooms_that_are_open()
    {
        Json_Tutorial_New.instance.Tutorial_ETC_Trash[0].Tutorial_Get = 1;
        // Create_Trash doesn't stop at five, unlike Create_Trash_CurrentTime. With sixty pieces an
        // open room is hardly missed by chance, and the sum of 60 shows that none fell elsewhere.
        for (int i = 0; i < 60; i++)
            ItemManager.instance.Create_Trash();
        var rooms = new[] { MassageManager.instance.Room, RestManager.instance.Room };
        Assert.Equal(60, rooms.Sum(r => r.Below<Data_Trash>().Count()));
        Assert.All(rooms, r => Assert.NotEmpty(r.Below<Data_Trash>()));
    }

    [Fact]
    public void A_damaged_file_of_the_lessons_doesnt_stop_the_wind()
    {
        Json_Object_Restroom.instance.List_Rest_Cushion_01[0].get = 1;
        Json_Object_Restroom.instance.Save();
        resort.World.Close();
        // This isn't valid JSON, so the new game has to manage without what the file held.
        resort.Files.All["Save/JsonData_69_New_Tutorial.json"] = "half";
        var later = new Resort(resort.Files).Open();
        int before = ItemManager.instance.Check_Trash_Count();
        // Goes second by second, so that a screen that opens meanwhile is hidden before the next
        // one. The 310 seconds are enough for exactly one piece.
        for (int i = 0; i < 310; i++)
        {
            later.World.Screens.HideAll();
            later.World.Play(1);
        }
        Assert.Equal(before + 1, ItemManager.instance.Check_Trash_Count());
    }
}
