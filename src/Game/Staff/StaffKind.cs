using Mewbay.Engine;

namespace Mewbay.Game;

/// Masseurs and hairdressers are hired, trained and sent to rest in the same way, each in tables of their own.
public sealed class StaffKind(string name, int position)
{
    /// As screens, texts and tables call them: "Massage", "Hair".
    public string Name => name;

    /// As the cushions number the rosters.
    public int Position => position;

    /// The class that a free place in the roster is saved with.
    public required int ClassOfNobody { get; init; }
    public required Func<IReadOnlyList<Data_Staff>> Rows { private get; init; }
    public required Func<IReadOnlyList<Data_Staff_Inven>> Places { private get; init; }
    public required Func<IReadOnlyList<Data_Dictionary_Staff>> Book { private get; init; }
    public required Func<ITable[]> Tables { private get; init; }
    public required Func<int, int> TrainingPrice { get; init; }
    public required Func<Data_Staff> Nobody { get; init; }

    public IReadOnlyList<Data_Staff> Roster => Rows();
    public IReadOnlyList<Data_Staff_Inven> Slots => Places();

    /// The pages of the collection book, by look.
    public IReadOnlyList<Data_Dictionary_Staff> Looks => Book();

    public int Hired => Roster.Count(s => s.get == 1);

    static Data_User User => Json_UserData.instance.UserData;

    /// Whether their room is open.
    public bool Open => this == Massage || User.UserData_Hair_Open == 1;

    /// 1 when the player doesn't want to be asked before a training.
    public ref int TrainsUnasked => ref (this == Massage ? ref User.UserData_Massage_Training : ref User.UserData_Hair_Training);

    /// A free slot of the staff list, and the row of the roster beside it where that is free too; none when somebody would have to go first.
    public (int Slot, int Row)? FreePlace()
    {
        int slot = Slots.TakeWhile(s => s.inven_index != -1 || s.inven_cooltime > 0).Count();
        int row = Roster.ElementAtOrDefault(slot) is { get: 0 } ? slot : Roster.TakeWhile(s => s.get != 0).Count();
        return slot < Slots.Count && row < Roster.Count ? (slot, row) : null;
    }

    /// Somebody moves on, and his place is free again.
    public void Dismiss(Data_Staff staff)
    {
        foreach (var slot in Slots.Where(s => s.inven_index == staff.inven))
            (slot.inven_get, slot.inven_cooltime, slot.inven_index) = (0, 0, -1);
        staff.Leave();
        Save();
    }

    /// Somebody is up who can still work, though he may be busy.
    public bool AnyAwake => Roster.Any(s => s is { get: 1, Exhausted: false, Sleeps: false });

    /// Who wakes up first when all are asleep; none while somebody is up.
    public Data_Staff? Awaited => AnyAwake ? null : Roster.Where(s => s is { get: 1, Sleeps: true }).MinBy(s => s.time);

    /// Any of those who have nothing to do and can work.
    public Data_Staff? Free()
    {
        var free = Roster.Where(s => s is { get: 1, Idle: true, Exhausted: false }).ToList();
        return free.Count == 0 ? null : World.Current.Chance.Pick(free);
    }

    /// Somebody is free: whoever waits for service may get it.
    public void Arrived()
    {
        foreach (var room in ScreenControl.instance.Rooms)
            if (room.Service?.Staff == this)
                room.Service.Check_Reservation();
    }

    public void Save()
    {
        foreach (var table in Tables())
            table.Save();
    }

    public static readonly StaffKind Massage = new("Massage", 0)
    {
        ClassOfNobody = -1,
        Rows = () => Json_Staff_Massage.instance.Rows,
        Places = () => Json_Staff_Massage_Inven.instance.Rows,
        Book = () => Json_Dictionary_Staff_Massage.instance.Rows,
        Tables = () => [Json_Staff_Massage.instance, Json_Staff_Massage_Inven.instance, Json_Dictionary_Staff_Massage.instance],
        TrainingPrice = CalcurationMassageStaff.CalcurationMassageUpgradePrice,
        Nobody = () => new Data_Staff_Massage(),
    };

    public static readonly StaffKind Hair = new("Hair", 1)
    {
        ClassOfNobody = 0,
        Rows = () => Json_Staff_Hair.instance.Rows,
        Places = () => Json_Staff_Hair_Inven.instance.Rows,
        Book = () => Json_Dictionary_Staff_Hair.instance.Rows,
        Tables = () => [Json_Staff_Hair.instance, Json_Staff_Hair_Inven.instance, Json_Dictionary_Staff_Hair.instance],
        TrainingPrice = CalcurationHairStaff.CalcurationHairUpgradePrice,
        Nobody = () => new Data_Staff_Hair(),
    };

    public static readonly StaffKind[] All = [Massage, Hair];

    public static StaffKind Of(int position) => All[position];
}
