namespace Mewbay.Game;

/// One of the eight who do a job of their own. The place in the table is the role.
public sealed class Data_Staff_Business : Row
{
    /// 0 locked, 1 offered, 2 hired.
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
}

public sealed class Json_Staff_Business()
    : Table<Json_Staff_Business, Data_Staff_Business>(4, "staff_business", Merge.ByIndex, "Cloud_Staff_Business")
{
    public int Count_Dictionary_Business() => Rows.Count(r => r.Staff_Business_get == 2);
}
