namespace Mewbay.Game;

/// How staff look and what they are called. `position` tells the roster: 0 masseurs, 1 hairdressers.
public static class StaffLook
{
    public static Data_Dictionary_Staff Book(int position, Data_Staff staff) =>
        position == 1 ? Json_Dictionary_Staff_Hair.instance.Rows[staff.type] : Json_Dictionary_Staff_Massage.instance.Rows[staff.type];

    public static string Name(int position, Data_Staff staff) => Book(position, staff).Name;

    public static string Figure(int position, Data_Staff staff) => $"{(position == 1 ? "hair" : "massage")}/{staff.type:00}";

    public static string Head(int position, Data_Staff staff, bool tired = false, bool asleep = false) =>
        $"head/{Figure(position, staff)}{(asleep ? "/sleep" : tired ? "/tired" : "")}";
}
