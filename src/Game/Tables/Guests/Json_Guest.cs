/*
 * Holds the guest table: what each guest asks for, whether he may come (Guest_Open) and whether he
 * was met (Guest_Get). Check_Open_Guest tests the closed rows against honor, skills, furniture,
 * wigs and reports, which live in other tables, and opens those that pass. Get_Guest records a
 * meeting, and Get_Guest_IAP opens a guest first and then goes through Get_Guest; both finish with
 * reports that depend on who has been met. A damaged save only raises needRepair, because
 * Data_Repair reads those other tables and JsonManager runs it after stepping through all of them.
 */
namespace Mewbay.Game;

/// <summary>A kind of guest.</summary>
public sealed class Data_Guest : Row
{
    /// <summary>0 normal, 1 special, 2 comes only when granted.</summary>
    public int Guest_Size,
        Guest_Type,
        Guest_Sprite_Num;
    public int Guest_Massage_01,
        Guest_Massage_02,
        Guest_Massage_03;
    public double Guest_Add_Money,
        Guest_Time;
    /// <summary>
    /// Conditions that must all hold before Check_Open_Guest opens the guest. In the id columns 0
    /// asks for nothing; the honor column is a minimum.
    /// </summary>
    public int Guest_Require_Honor,
        Guest_Require_Massage_01,
        Guest_Require_Massage_02,
        Guest_Require_Object_01,
        Guest_Require_Object_02;
    public int Guest_Require_Wig_01,
        Guest_Require_Wig_02,
        Guest_Require_Report;

    [Saved]
    public int Guest_Open,
        Guest_Get,
        Guest_Notice,
        Guest_Story;
    public int Guest_Clothes_index,
        Guest_Massage_Enter,
        Guest_Hair_Enter,
        Guest_Waterpark_Enter;
    public string Guest_Name = "",
        Guest_Content = "";
    public string Guest_Field_01 = "",
        Guest_Field_02 = "",
        Guest_Field_03 = "",
        Guest_Field_04 = "";
    public string Guest_Field_05 = "",
        Guest_Field_06 = "",
        Guest_Field_07 = "",
        Guest_Field_08 = "";

    /// <summary>One with a story of his own.</summary>
    public bool IsSpecial => Guest_Type == 1;

    /// <summary>In his everyday clothes.</summary>
    public string Look => $"{(IsSpecial ? "special" : "guest")}/{Guest_Sprite_Num:00}";
}

public sealed class Json_Guest() : Table<Json_Guest, Data_Guest>(13, "Guest", Merge.ByIndex, "Cloud_Guest")
{
    protected override void Damaged() => JsonManager.instance.needRepair = true;

    /// <summary>Who may come needn't wait for more Honor.</summary>
    public override void Data_Repair() => Check_Open_Guest();

    /// <summary>The guest with this id, or an empty one.</summary>
    public Data_Guest GetData_Guest(int id) => Rows.Find(r => r.index == id) ?? new();

    /// <summary>Guests met.</summary>
    public int Check_DictionaryCount() => Rows.Count(r => r.Guest_Get == 1);

    public bool Met(int id) => Rows.Exists(r => r.index == id && r.Guest_Get == 1);

    /// <summary>The guest was met.</summary>
    public void Get_Guest(int id)
    {
        // With an unknown id this marks a new row that isn't in Rows, so the table stays as it was
        // and Met still answers false.
        GetData_Guest(id).Guest_Get = 1;
        Save();
        if (Met(GuestId.Domino) && Met(GuestId.Dahlia))
            ReportManager.instance.Get_Report(Report.Ballroom);
    }

    /// <summary>Was invited, and is known from then on.</summary>
    public void Get_Guest_IAP(Data_Guest guest)
    {
        // Fulfilled isn't asked here, so this also opens guests of type 2, whom Check_Open_Guest
        // passes over. Get_Guest saves this flag together with its own.
        guest.Guest_Open = 1;
        Get_Guest(guest.index);
        if (Met(GuestId.Lotus) && Met(GuestId.Pearl))
            ReportManager.instance.Get_Report(Report.MoonAndPearl);
        if (Met(GuestId.Comet))
            ReportManager.instance.Get_Report(Report.Comet);
    }

    /// <summary>Opens every guest whose wishes are all fulfilled.</summary>
    public void Check_Open_Guest()
    {
        foreach (var guest in Rows.Where(r => r.Guest_Open == 0 && r.Guest_Type != 2 && Fulfilled(r)))
            guest.Guest_Open = 1;
        Save();
    }

    bool Fulfilled(Data_Guest guest) =>
        Check_Require_Honor(guest.Guest_Require_Honor) == 1
        && Check_Require_MassageSkill(guest.Guest_Require_Massage_01) == 1
        && Check_Require_MassageSkill(guest.Guest_Require_Massage_02) == 1
        && Check_Require_Object(guest.Guest_Require_Object_01) == 1
        && Check_Require_Object(guest.Guest_Require_Object_02) == 1
        && Check_Require_Wig(guest.Guest_Require_Wig_01) == 1
        && Check_Require_Wig(guest.Guest_Require_Wig_02) == 1
        && Check_Require_Report(guest.Guest_Require_Report) == 1;

    public int Check_Require_Honor(int honor) => Json_UserData.instance.UserData.UserData_Honor >= honor ? 1 : 0;

    public int Check_Require_MassageSkill(int id) => id == 0 || Json_Skill_Massage.instance.GetData_Skill(id).Skill_massage_get == 1 ? 1 : 0;

    /// <summary>
    /// A piece that isn't found is null, which doesn't match the pattern, so the wish stays
    /// unfulfilled.
    /// </summary>
    public int Check_Require_Object(int id) => id == 0 || RoomPlan.Piece(id) is { get: 1 } ? 1 : 0;

    public int Check_Require_Wig(int id) => id == 0 || Json_Hair_Wig.instance.GetData_Wig(id).Hair_Wig_Get == 1 ? 1 : 0;

    public int Check_Require_Report(int id) => id == 0 ? 1 : Json_Report.instance.Check_GetReport(id);
}
