using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Masseurs and hairdressers are hired, trained and sent to rest in the same way, each in tables of their own.</summary>
public sealed class StaffKind(string name, int position)
{
    /// <summary>As screens, texts and tables call them: "Massage", "Hair".</summary>
    public string Name => name;

    /// <summary>As the cushions number the rosters.</summary>
    public int Position => position;

    /// <summary>Where they work.</summary>
    public required RoomPlan Room { get; init; }

    /// <summary>The class that a free place in the roster is saved with.</summary>
    public required int ClassOfNobody { get; init; }
    public required Func<IReadOnlyList<Data_Staff>> Rows { private get; init; }
    public required Func<IReadOnlyList<Data_Staff_Inven>> Places { private get; init; }
    public required Func<IReadOnlyList<Data_Dictionary_Staff>> Book { private get; init; }
    public required Func<ITable[]> Tables { private get; init; }
    public required Func<int, int> TrainingPrice { get; init; }
    public required Func<Data_Staff> Nobody { get; init; }

    /// <summary>The letter that tells of somebody tired.</summary>
    public required int Letter { get; init; }

    public IReadOnlyList<Data_Staff> Roster => Rows();
    public IReadOnlyList<Data_Staff_Inven> Slots => Places();

    /// <summary>The pages of the collection book, by look.</summary>
    public IReadOnlyList<Data_Dictionary_Staff> Looks => Book();

    public int Hired => Roster.Count(s => s.get == 1);

    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>Whether their room is open.</summary>
    public bool Open => this == Massage || User.UserData_Hair_Open == 1;

    /// <summary>1 when the player doesn't want to be asked before a training.</summary>
    public ref int TrainsUnasked => ref (this == Massage ? ref User.UserData_Massage_Training : ref User.UserData_Hair_Training);

    /// <summary>A free slot of the staff list, and the row of the roster beside it where that is free too; none when somebody would have to go
    /// first.</summary>
    public (int Slot, int Row)? FreePlace()
    {
        int slot = Slots.TakeWhile(s => s.inven_index != -1 || s.inven_cooltime > 0).Count();
        int row = Roster.ElementAtOrDefault(slot) is { get: 0 } ? slot : Roster.TakeWhile(s => s.get != 0).Count();
        return slot < Slots.Count && row < Roster.Count ? (slot, row) : null;
    }

    /// <summary>Somebody moves on, and his place is free again.</summary>
    public void Dismiss(Data_Staff staff)
    {
        foreach (var slot in Slots.Where(s => s.inven_index == staff.inven))
            (slot.inven_get, slot.inven_cooltime, slot.inven_index) = (0, 0, -1);
        Forget(staff);
        staff.Leave();
        Save();
    }

    /// <summary>That he is tired needn't be read any more.</summary>
    public void Forget(Data_Staff staff) => Json_MessageBox.instance.Forget(Letter, staff.index);

    /// <summary>Somebody is up who can still work, though he may be busy.</summary>
    public bool AnyAwake => Roster.Any(s => s is { get: 1, Exhausted: false, Sleeps: false });

    /// <summary>Who wakes up first when all are asleep; none while somebody is up.</summary>
    public Data_Staff? Awaited => AnyAwake ? null : Roster.Where(s => s is { get: 1, Sleeps: true }).MinBy(s => s.time);

    /// <summary>Those who have nothing to do and can work.</summary>
    IEnumerable<Data_Staff> Ready => Roster.Where(s => s is { get: 1, Idle: true, Exhausted: false });

    public bool AnyFree => Ready.Any();

    /// <summary>Any of them.</summary>
    public Data_Staff? Free() => Ready.ToList() is { Count: > 0 } free ? World.Current.Chance.Pick(free) : null;

    public void Save()
    {
        foreach (var table in Tables())
            table.Save();
    }

    public static readonly StaffKind Massage = new("Massage", 0)
    {
        Room = RoomPlan.Massage,
        ClassOfNobody = -1,
        Rows = () => Json_Staff_Massage.instance.Rows,
        Places = () => Json_Staff_Massage_Inven.instance.Rows,
        Book = () => Json_Dictionary_Staff_Massage.instance.Rows,
        Tables = () => [Json_Staff_Massage.instance, Json_Staff_Massage_Inven.instance, Json_Dictionary_Staff_Massage.instance],
        TrainingPrice = CalcurationMassageStaff.CalcurationMassageUpgradePrice,
        Nobody = () => new Data_Staff_Massage(),
        Letter = Data_MessageBox.RestMassage,
    };

    public static readonly StaffKind Hair = new("Hair", 1)
    {
        Room = RoomPlan.Hair,
        ClassOfNobody = 0,
        Rows = () => Json_Staff_Hair.instance.Rows,
        Places = () => Json_Staff_Hair_Inven.instance.Rows,
        Book = () => Json_Dictionary_Staff_Hair.instance.Rows,
        Tables = () => [Json_Staff_Hair.instance, Json_Staff_Hair_Inven.instance, Json_Dictionary_Staff_Hair.instance],
        TrainingPrice = CalcurationHairStaff.CalcurationHairUpgradePrice,
        Nobody = () => new Data_Staff_Hair(),
        Letter = Data_MessageBox.RestHair,
    };

    public static readonly StaffKind[] All = [Massage, Hair];

    public static StaffKind Of(int position) => All[position];
}
