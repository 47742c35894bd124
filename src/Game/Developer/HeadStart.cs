using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A resort that has come so far, without the hours that it takes. For those who look at the game and measure it.</summary>
public static class HeadStart
{
    const int Line = 30,
        Patience = 6000,
        // With so much Honor the wig stand is built.
        WigStand = 250;

    /// <summary>While the game loads: the calendar would lie over everything.</summary>
    static void TakeGift()
    {
        if (World.Scenes.Name != "Main")
            Json_UserData.instance?.Rows.ForEach(user => user.UserData_GetAttendance = 1);
    }

    /// <summary>Has played before: the questions of the first start are answered, and nobody introduces himself.</summary>
    public static void Know(Preferences preferences)
    {
        string[] known = ["HasShownGDPR", "Check_Age", "Guide_Arrives", "First_OpenGuide", .. Feast.All.Select(feast => feast.Seen).Where(key => key != "")];
        foreach (string key in known)
            preferences.Set(key, 1);
    }

    /// <summary>Plays on until the resort is open to somebody who has had all his lessons, and the day's gift unless he wants to see it.
    /// False when it doesn't open.</summary>
    public static bool Open(World world, bool gift = false)
    {
        for (int i = 0; i < Patience && GameManager.instance is not { isGameInitialize: true }; i++)
        {
            world.Tick();
            if (!gift)
                TakeGift();
            if (TutorialManager.instance is not { Running: not null } lessons)
                continue;
            Json_Report.instance[Report.OpeningDay].Report_Get = 1;
            Json_Report.instance.Save();
            lessons.Tutorial_AllSkip();
            Surprises.instance.Rest(0);
            foreach (var lesson in Lessons.All)
                Json_Tutorial_New.instance.Complete(lesson.Id);
        }
        // What greets the day does so now.
        world.Tick();
        return GameManager.instance is { isGameInitialize: true };
    }

    /// <summary>What a player with this Honor has bought, hired and learned.</summary>
    public static void To(double honor)
    {
        Money.Honor.Get(Math.Max(0, honor - Money.Honor.Owned));
        foreach (var room in ScreenControl.instance.Rooms)
        {
            if (!room.Open)
                room.TryOpen();
            if (room.Open)
                Furnish(room);
        }
        if (honor >= WigStand)
            FillStand();
        if (ScreenControl.instance[RoomNumber.Dock].Open)
            Equip(honor);
        foreach (var skill in Json_Skill_Massage.instance.Rows.Where(s => s.Skill_Massge_type == 0 && s.Skill_massage_honor <= honor))
            (skill.Skill_massage_open, skill.Skill_massage_get) = (1, 1);
        foreach (var kind in StaffKind.All.Where(k => k.Open))
            while (kind.Hired < 2 + honor / 15 && kind.FreePlace() is { } place)
            {
                var staff = kind.Roster[place.Row];
                staff.Begin((7 * place.Row + 3) % kind.Looks.Count, place.Row % 4, place.Row);
                (kind.Slots[place.Slot].inven_index, staff.Book().Get) = (place.Row, 1);
            }
        foreach (var manager in Job.Everybody().Where(m => Job.Of(m).IsOpen && m.Staff_Business_buy <= 200 * honor))
            manager.Staff_Business_get = 2;
        Json_Guest.instance.Check_Open_Guest();
        // What only a closed room brings, nobody has.
        var closed = ScreenControl.instance.Rooms.Where(room => !room.Open).Select(room => room.Plan.Money).ToArray();
        foreach (var money in new[] { Money.Apple, Money.Catnip, Money.Crystal, Money.Wool, Money.Shell, Money.Starfish }.Except(closed))
            money.Get(money == Money.Apple ? 500 * honor : honor);
        World.Screens.HideAll();
    }

    static World World => World.Current;

    /// <summary>A few wigs are known, and stand there for sale.</summary>
    public static void FillStand()
    {
        Json_UserData.instance.UserData.UserData_Hair_Salestand_Open = Data_Hair_SaleStand.Built;
        foreach (var slot in Json_Salestand_Item.instance.Rows)
        {
            var wig = Json_Hair_Wig.instance.Rows[3 * slot.index];
            Json_Hair_Wig.instance.Get_Wig(wig.index);
            (slot.Salestand_Item_Index, slot.Salestand_Item_Value, wig.Hair_Wig_Value) = (wig.index, 4, 7);
        }
        ScreenControl.instance[RoomNumber.Hair].Furniture.Furnish();
    }

    /// <summary>The tackle shop has grown with the Honor, each chair has its rods, and the tin is full.</summary>
    static void Equip(double honor)
    {
        foreach (var floor in Building.Shop.Floors.Concat(Building.Jetty.Floors).Where(floor => floor is { Owned: false } && floor.Need_Honor <= honor))
            floor.Take(1);
        foreach (var boat in FishingManager.instance.Berths.SelectMany(berth => berth.Boats).Where(boat => boat is { Owned: false, Needs: null }))
            boat.Take(1);
        foreach (var rod in FishingManager.instance.Lines.SelectMany(line => line.Rods).Where(rod => rod is { Owned: false, Needs: null }))
            rod.Take(1);
        foreach (var bait in Json_Fishing_Bait.instance.Rows.Where(bait => bait.Needs == null))
            bait.Take(bait.Missing);
    }

    static void Furnish(Room room)
    {
        foreach (var kind in room.Plan.Kinds)
        {
            var bought = kind.Pieces.Where(p => p is { Reached: true, Price: { } price } && price.Money != Money.Crystal).ToList();
            foreach (var piece in bought)
                (piece.get, piece.set) = (1, piece == bought[^1] ? 1 : 0);
        }
        room.Furniture.Furnish();
    }

    /// <summary>A busy moment: the line is full, everybody is served at once by somebody fresh, and nobody picks up what is left.</summary>
    public static void Serve()
    {
        if (WaitingManager.instance.Count < Line)
            GameManager.instance.Spawn_Guest(0);
        foreach (var guest in Pooling_Guest.instance.List_Guest.Where(g => g is { On: true, Prepared: true }))
            guest.ReceiveService_Auto();
        foreach (var staff in StaffKind.All.SelectMany(kind => kind.Roster))
            staff.tired = 0;
        World.Screens.HideAll();
    }
}
