using static Mewbay.Game.CalcurationBusinessStaff;

namespace Mewbay.Game;

/// <summary>One of the eight who do a job of their own. The place in the table is the `Role`.</summary>
public sealed class Data_Staff_Business : Row
{
    /// <summary>0 locked, 1 offered, 2 hired.</summary>
    [Saved]
    public int Staff_Business_lv = -1,
        Staff_Business_get,
        Staff_Business_work = -1;

    [Saved]
    public double Staff_Business_work_time,
        Staff_Business_rest_time,
        Staff_Business_time;

    [Saved]
    public int Staff_Business_notice;
    public int Staff_Business_buy,
        Staff_Business_Clothes;
    public string Staff_Business_name = "",
        Staff_Business_content = "";
    public string Staff_Business_field_01 = "",
        Staff_Business_field_02 = "",
        Staff_Business_field_03 = "",
        Staff_Business_field_04 = "",
        Staff_Business_field_05 = "";

    public const int MaxLv = 20;

    public bool Locked => Staff_Business_get == 0;
    public bool Hired => Staff_Business_get == 2;
    public bool Works => Staff_Business_work == 1;

    /// <summary>Those who have no working hours never do.</summary>
    public bool Sleeps => Hired && !Works && Staff_Business_rest_time > 0;

    public bool Best => Staff_Business_lv >= MaxLv;

    /// <summary>His figure, in what he wears.</summary>
    public string Look => Json_Staff_Business_Clothes.instance.Of(this).Worn?.Business_Staff_Costume_Icon ?? Plain;

    /// <summary>The same in his working clothes.</summary>
    public string Plain => "business/" + Looks.Business[index - 10];

    /// <summary>Seconds of training that the next level takes.</summary>
    public double Training => CalcurationBusinessUpgradeTime(index, Staff_Business_lv);

    /// <summary>Ready for the next level.</summary>
    public bool Trained => Hired && !Best && Staff_Business_time >= Training;

    /// <summary>What it costs to hire him, or to raise him to the next level.</summary>
    public Price Price => new(Money.Apple, Hired ? CalcurationBusinessUpgradePrice(index, Staff_Business_lv) : Staff_Business_buy);

    /// <summary>What he adds to the good name of the resort.</summary>
    public int Honor => Hired ? CalcurationBusinessHonor(index, Staff_Business_lv) : 0;
}

public sealed class Json_Staff_Business()
    : Table<Json_Staff_Business, Data_Staff_Business>(4, "staff_business", Merge.ByIndex, "Cloud_Staff_Business")
{
    public Data_Staff_Business this[Role role] => Rows[(int)role];

    protected override void Loaded()
    {
        foreach (var row in Rows)
            (row.Staff_Business_lv, row.Staff_Business_get) = (
                Math.Clamp(row.Staff_Business_lv, 1, Data_Staff_Business.MaxLv),
                Math.Clamp(row.Staff_Business_get, 0, 2)
            );
    }

    /// <summary>Who comes with a room is there when it is open.</summary>
    public override void Data_Repair()
    {
        var user = Json_UserData.instance.UserData;
        foreach (var role in RoomPlan.All.Where(room => room.Opening?.Flag(user) == 1).SelectMany(room => room.Opening!.Crew))
            this[role].Staff_Business_get = 2;
        Save();
    }

    public int Count_Dictionary_Business() => Rows.Count(r => r.Hired);
}
