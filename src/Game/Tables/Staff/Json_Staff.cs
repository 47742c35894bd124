namespace Mewbay.Game;

/// <summary>A place for a masseur or a hairdresser. What its holder can do follows from class and level.</summary>
public abstract class Data_Staff : Row
{
    /// <summary>As many looks as there are portraits.</summary>
    public const int Looks = 20;

    [Saved]
    public int type = -1,
        stat = -1,
        inven = -1,
        lv,
        get,
        work;

    [Saved]
    public double tired,
        time;

    [Saved]
    public int training;
    public string field_01 = "",
        field_02 = "",
        field_03 = "",
        field_04 = "";

    /// <summary>He was woken before the time. Until he has slept his fill he has nothing new to tell.</summary>
    public bool Woken { get; set; }

    public abstract double speed { get; }
    public abstract int tip { get; }
    public abstract int hp { get; }

    public abstract StaffKind Kind { get; }

    public bool Idle => work == 0;
    public bool Works => work == 1;
    public bool Sleeps => work == 2;

    public bool Exhausted => tired >= hp;

    /// <summary>0 fresh, 1 working hard, 2 in need of a cushion.</summary>
    public int Mood =>
        ((float)tired / hp) switch
        {
            <= .3f => 0,
            var r when r <= .8 => 1,
            _ => 2,
        };

    /// <summary>Somebody starts to work here, fresh and untrained.</summary>
    public void Begin(int look, int stat, int place) =>
        (type, this.stat, inven, lv, get, work, tired, time, training, Woken) = (look, stat, place, 1, 1, 0, 0, 0, 0, false);

    /// <summary>The place is free again. The trainings stay noted until the next one comes.</summary>
    public void Leave() => (type, stat, inven, lv, get, work, tired, time) = (0, Kind.ClassOfNobody, 0, 0, 0, 0, 0, 0);

    /// <summary>One level up.</summary>
    public void Train() => (lv, training) = (lv + 1, training + 1);
}

/// <summary>The masseurs or the hairdressers.</summary>
public abstract class Json_Staff<TSelf, TRow>(int number, string name, string cloudName)
    : Table<TSelf, TRow>(number, name, Merge.ByPosition, cloudName)
    where TSelf : Json_Staff<TSelf, TRow>
    where TRow : Data_Staff, new()
{
    /// <summary>Nobody without a face works here, and everybody has a class, a level and his own place.</summary>
    protected override void Loaded()
    {
        foreach (var row in Rows.Where(r => r.type is < 0 or >= Data_Staff.Looks))
            row.get = 0;
        foreach (var (place, row) in Rows.Index().Where(r => r.Item.get == 1))
        {
            (row.stat, row.lv, row.inven) = (Math.Clamp(row.stat, 0, 3), Math.Clamp(row.lv, 1, Row.HighestLevel), place);
            (row.tired, row.time) = (Math.Max(0, row.tired), Math.Max(0, row.time));
        }
    }

    /// <summary>The slots of the staff list, and how they are saved.</summary>
    protected abstract (IReadOnlyList<Data_Staff_Inven> Rows, Action Save) Slots { get; }

    /// <summary>The collection book has a page for everybody who works here.</summary>
    public override void Data_Repair()
    {
        foreach (var staff in Rows.Where(r => r.get == 1))
            staff.Book().Get = 1;
        Rows[0].Kind.Save();
    }

    /// <summary>Ties the slots to those who sit in them.</summary>
    public void Compare_Inven()
    {
        foreach (var (row, slot) in Rows.Zip(Slots.Rows))
            if (row.get == 1)
                slot.inven_index = row.inven;
        Slots.Save();
    }

    /// <summary>The staff member with this index, or an empty one that has no place.</summary>
    public TRow GetData_Staff_Id(int id) => Rows.FindLast(r => r.index == id) ?? new();

    /// <summary>The place of the first who is exhausted and has nothing to do; -1 when there is none.</summary>
    public int Check_Staff_MaxTired() => Rows.FindIndex(r => r.get == 1 && r.Exhausted && r.Idle);

    public void Clear_Tired_Staff(TRow data)
    {
        foreach (var row in Rows.Where(r => r.index == data.index))
            row.tired = 0;
        Save();
    }
}

[Prefix("Staff_Massage_")]
public sealed class Data_Staff_Massage : Data_Staff
{
    public override StaffKind Kind => StaffKind.Massage;
    public override double speed => CalcurationMassageStaff.CacurationMassageService(stat, lv);
    public override int tip => CalcurationMassageStaff.CacurationMassageTip(stat, lv);
    public override int hp => CalcurationMassageStaff.CacurationMassageMaxHp(stat, lv);
}

public sealed class Json_Staff_Massage() : Json_Staff<Json_Staff_Massage, Data_Staff_Massage>(5, "staff_massage", "Cloud_Staff_Massage")
{
    protected override (IReadOnlyList<Data_Staff_Inven> Rows, Action Save) Slots =>
        (Json_Staff_Massage_Inven.instance.Rows, Json_Staff_Massage_Inven.instance.Save);

    /// <summary>Nobody goes on working after a start. Who was resting keeps the time that is left, until a cushion takes it up.</summary>
    protected override void Loaded()
    {
        base.Loaded();
        foreach (var row in Rows)
            (row.work, row.time) = (0, row.Sleeps ? row.time : 0);
    }

    public int Check_GuideQuest_Staff_Level_Acheive_Count(int staff_lv) => Rows.Count(r => r.get == 1 && r.lv >= staff_lv);
}

[Prefix("Staff_Hair_")]
public sealed class Data_Staff_Hair : Data_Staff
{
    public Data_Staff_Hair() => lv = 1;

    public override StaffKind Kind => StaffKind.Hair;
    public override double speed => CalcurationHairStaff.CacurationHairService(stat, lv);
    public override int tip => CalcurationHairStaff.CacurationHairTip(stat, lv);
    public override int hp => CalcurationHairStaff.CacurationHairMaxHp(stat, lv);
    public int material => CalcurationHairStaff.CacurationHairMaterial(stat, lv);
}

public sealed class Json_Staff_Hair() : Json_Staff<Json_Staff_Hair, Data_Staff_Hair>(6, "staff_hair", "Cloud_Staff_Hair")
{
    protected override (IReadOnlyList<Data_Staff_Inven> Rows, Action Save) Slots =>
        (Json_Staff_Hair_Inven.instance.Rows, Json_Staff_Hair_Inven.instance.Save);

    /// <summary>Who was resting rests on; everybody else is free.</summary>
    protected override void Loaded()
    {
        base.Loaded();
        foreach (var row in Rows.Where(r => !r.Sleeps || r.time <= 0))
            (row.work, row.time) = (0, 0);
    }
}
