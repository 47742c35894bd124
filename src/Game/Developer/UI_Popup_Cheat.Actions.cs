/*
 * Changes the game's tables and managers directly, as the buttons of the panel ask for it. The
 * pages hand these methods to Do, which runs them and then calls SaveAll, so they can leave their
 * changes in memory. Methods that only touch shared state are static; one that changes a caption
 * needs the panel itself, to build its page again. Clear, Tire and Cheat_FishingOpen do the common
 * work for several buttons or rooms.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

// What the buttons do. Whatever they change in the tables is saved after them.
public sealed partial class UI_Popup_Cheat
{
    /// <summary>
    /// In seconds, 24 * 60 * 60; it is what a booster package has left when it is switched on.
    /// </summary>
    const double Day = 86400;

    /// <summary>
    /// Luna is appended here so that both the reset and the "Complete" buttons reach her quests.
    /// </summary>
    static IEnumerable<Giver> Givers => Giver.All.Append(Giver.Luna);

    /// <summary>
    /// Takes 0 to reopen the quests, as the reset does, or 1 to mark them done, as the "Complete"
    /// buttons do.
    /// </summary>
    static void Clear(IEnumerable<Data_Quest> quests, int cleared)
    {
        foreach (var quest in quests)
            quest.Clear_Check = cleared;
    }

    static void Cheat_Reset_GuideQuest() => Clear(Givers.SelectMany(giver => giver.Quests), 0);

    static void GameSpeed(int speed)
    {
        // Belongs to the world and not to the saved tables, so it outlasts the panel until another
        // speed is chosen or the data is reset.
        World.Current.TimeScale = speed;
        World.Current.Platform.Log.Say($"Now Speed : {speed}");
    }

    static void Cheat_Daytime() => Game.ChangeNightTime(1);

    static void Cheat_Nighttime() => Game.ChangeNightTime(0);

    /// <summary>All seasons at once, until the main scene begins again.</summary>
    static void Cheat_ActiveEventSeason()
    {
        Game.Custom_EventSeason = 1;
        SoundManager.instance.Change_BGM(0);
    }

    static void Cheat_IncreaseDday()
    {
        User.UserData_D_Day++;
        // The login is set to a fixed moment long past before the server's time is asked for, so
        // that the day change which follows finds an old login.
        User.UserData_Login_Time = ServerTime.Text(new(2021, 1, 1, 14, 55, 46));
        TimeManager.instance.GetServerTime(TimeType.DayChange);
    }

    static void Remove_Wating_Guest() => WaitingManager.instance.SendHome();

    static void Cheat_CreateTrash() => ItemManager.instance.Create_Trash_CurrentTime();

    static void Cheat_ReturnTrain() => User.UserData_TrainAdventure_Time = 1;

    static void Cheat_BoosterPackage()
    {
        var pack = Json_Store.instance.Data_BoosterPack;
        pack.Shop_Remaintime = Day;
        pack.Shop_Buy_Count++;
    }

    static void Cheat_BoosterPackageOff() => Json_Store.instance.Data_BoosterPack.Shop_Remaintime = 1;

    /// <summary>
    /// The button's caption holds the value from when the page was built, so page 0 is built again
    /// to show the new one.
    /// </summary>
    void Cheat_AD_OnOff()
    {
        Game.Cheat_Ad = !Game.Cheat_Ad;
        Select_Cheat_Page(0);
    }

    static void Daily_Complete()
    {
        // Every count is filled before the single check at the end, which so finds all the quests
        // full.
        foreach (var quest in Json_Daily_Quest.instance.Rows)
            quest.Daily_Quest_Count = quest.Daily_Quest_Max_Count;
        Json_Daily_Quest.instance.Check_Complete();
    }

    static void Achievement_Complete()
    {
        foreach (var quest in Json_Achievement_Quest.instance.Rows)
            quest.Achievement_Quest_Count = quest.Achievement_Quest_Max_Count;
        Json_Achievement_Quest.instance.Check_Complete();
    }

    static void Cheat_Get_Report()
    {
        foreach (var report in Json_Report.instance.Rows)
            (report.Report_Get, report.Report_Day) = (1, ServerTime.Text(World.Current.Platform.Clock.Now));
    }

    static void Get_All_Dictionary()
    {
        // Business staff are marked with 2, as HeadStart does for those it hires, while the pages
        // and guests below take 1.
        Json_Staff_Business.instance.Rows.ForEach(staff => staff.Staff_Business_get = 2);
        Json_Dictionary_Staff_Massage.instance.Rows.ForEach(page => page.Get = 1);
        Json_Dictionary_Staff_Hair.instance.Rows.ForEach(page => page.Get = 1);
        foreach (var guest in Json_Guest.instance.Rows)
            (guest.Guest_Get, guest.Guest_Open) = (1, 1);
    }

    static void Cheat_AllStaff_ClearTired() => Tire(_ => 0);

    static void Cheat_AllStaff_MaxTired() => Tire(staff => staff.hp);

    /// <summary>
    /// The function is asked for each member of staff, because the most tired value is that
    /// person's own hp. The rows of the two tables have different types, so the first are cast to
    /// Data_Staff before the others can follow.
    /// </summary>
    static void Tire(Func<Data_Staff, double> tired)
    {
        foreach (var staff in Json_Staff_Massage.instance.Rows.Cast<Data_Staff>().Concat(Json_Staff_Hair.instance.Rows))
            staff.tired = tired(staff);
    }

    /// <summary>The room is open and has been explained, every piece is the player's, and the first of each kind stands there.</summary>
    static void Cheat_GetAll(Room room)
    {
        // A room without an opening has no lessons to complete. Courses are one ahead of the
        // rooms: a plan with Number 2 takes the lessons of Course 3.
        if (room.Plan.Opening != null)
            // Lessons are numbered by rooms.
            foreach (var lesson in Lessons.All.Where(lesson => lesson.Course == room.Plan.Number + 1))
                Json_Tutorial_New.instance.Complete(lesson.Id);
        if (!room.Open)
            room.OpenUp();
        if (room.Plan == RoomPlan.Hair)
            Data_Hair_SaleStand.instance.Open();
        if (room.Plan == RoomPlan.Dock)
            Cheat_FishingOpen();
        foreach (var kind in room.Plan.Kinds)
        {
            // All pieces are owned before the first one is equipped, so Equip isn't asked for a
            // piece the player lacks.
            foreach (var piece in kind.Pieces)
                piece.get = 1;
            room.Equip(kind.Key, 0);
        }
    }

    /// <summary>All that the dock sells is the player's, and the first of each kind is in use.</summary>
    static void Cheat_FishingOpen()
    {
        // Each line's rods and each berth's boats stay a list of their own, because the loop puts
        // the first of every list to use. Joined into one list, only a single line would get its
        // rod. An empty list would throw at kind[0].
        IReadOnlyList<IGoods>[] kinds =
        [
            Building.Shop.Rows,
            Building.Jetty.Rows,
            Json_Fishing_Bait.instance.Rows,
            .. FishingManager.instance.Lines.Select(line => line.Rods),
            .. FishingManager.instance.Berths.Select(berth => berth.Boats),
        ];
        foreach (var kind in kinds)
        {
            // Takes just what is missing, so goods that are complete are passed over when the
            // button is tapped again.
            foreach (var goods in kind.Where(goods => goods.Missing > 0))
                goods.Take(goods.Missing);
            kind[0].Use();
        }
    }

    static void Cheat_GetAll_Costumes() => Json_Staff_Business_Costume.instance.Rows.ForEach(costume => costume.Business_Staff_Costume_Get = 1);

    static void Cheat_GetAll_Fishes()
    {
        foreach (var fish in Json_Fishing_Fishes.instance.Rows)
            (fish.Fishing_Fish_Count, fish.Fishing_Fish_Lv) = (1, 19);
    }

    static void Cheat_Fishingrod_Empty() => Json_Fishing_Fishingrod_Status.instance.Rows.ForEach(rod => rod.Fishingrod_Status_Cur_Durability = 0);

    static void Cheat_Fishingrod_Fixing() => Array.ForEach(FishingManager.instance.Lines, line => line.Complete());

    static void Toggle_FrameCheck()
    {
        // The counter is looked for in the front layer instead of being kept in a field, so a
        // panel opened later can still find it and take it away.
        var front = World.Current.Screens.Front;
        if (front.Below<FrameChecker>().FirstOrDefault() is { } shown)
            shown.Destroy();
        else
            front.Add(new FrameChecker());
    }

    static void Force_Restart() => Game.GameRestart();

    static void Cheat_Data_Reset()
    {
        // Deleting the data concerns what is saved, so the speed is put back by hand.
        World.Current.TimeScale = 1;
        Game.DeleteData();
    }

    /// <summary>
    /// FailFast ends the process on the spot. The SaveAll that Do would call afterwards is not
    /// reached.
    /// </summary>
    static void App_Crash() => Environment.FailFast("The developer panel asked for it.");
}
