using System.Globalization;

namespace Mewbay.Game;

/// <summary>What a guest's page says of him: what he comes for, red where it is missing, and how he is. Special guests have two sentences of
/// their own.</summary>
static class GuestLines
{
    public static IEnumerable<string> Of(Data_Guest guest)
    {
        var book = Json_Guest.instance;
        string?[] first = guest.IsSpecial
            ? [Texts.Get(guest.Guest_Field_01), Texts.Get(guest.Guest_Field_02)]
            :
            [
                Line(guest.Guest_Field_01, Furniture, book.Check_Require_Object, guest.Guest_Require_Object_01, guest.Guest_Require_Object_02),
                Line(guest.Guest_Field_02, Skill, book.Check_Require_MassageSkill, guest.Guest_Require_Massage_01, guest.Guest_Require_Massage_02),
            ];
        string?[] lines =
        [
            .. first,
            Line(guest.Guest_Field_03, Wig, book.Check_Require_Wig, guest.Guest_Require_Wig_01, guest.Guest_Require_Wig_02),
            Line(guest.Guest_Field_04, Report, book.Check_Require_Report, guest.Guest_Require_Report),
            Line(guest.Guest_Field_05, Number, book.Check_Require_Honor, guest.Guest_Require_Honor),
            guest.Guest_Add_Money != 0 ? Texts.Icon("Icon_Apple") + " " + Texts.Get(guest.Guest_Field_06) : null,
            guest.Guest_Time != 0 ? Texts.Icon("Icon_Clock") + " " + Texts.Get(guest.Guest_Field_07) : null,
        ];
        return lines.OfType<string>();
    }

    static string? Line(string label, Func<int, string> name, Func<int, int> fulfilled, params int[] wishes)
    {
        var names = wishes.Where(w => w != 0).Select(w => fulfilled(w) > 0 ? name(w) : Texts.Format(Json_TextData.Text_Color_Red, name(w))).ToArray();
        return names.Length == 0 ? null : $"{Texts.Get(label)} {string.Join(", ", names)}";
    }

    static string Furniture(int id) => Texts.Get(RoomPlan.Piece(id)?.name ?? "");

    static string Skill(int id) => Texts.Get(Json_Skill_Massage.instance.GetData_Skill(id).Skill_Massage_name);

    static string Wig(int id) => Texts.Get(Json_Hair_Wig.instance.GetData_Wig(id).Hair_Wig_name);

    static string Report(int id) => Texts.Get(Json_Report.instance.Rows.Find(r => r.index == id)?.Report_Name ?? "");

    static string Number(int honor) => honor.ToString(CultureInfo.InvariantCulture);
}
