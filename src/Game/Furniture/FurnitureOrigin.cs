namespace Mewbay.Game;

/// <summary>Where a piece comes from that isn't always for sale.</summary>
static class FurnitureOrigin
{
    /// <summary>The key of a line about it; empty for what the menu sells every day.</summary>
    public static string Of(Data_Object piece) =>
        piece.@event switch
        {
            1 => "Facility_Summer_Event_Field_00",
            3 => "Facility_Halloween_Field_00",
            4 => "Facility_Halloween_Field_01",
            5 => "Facility_Churu_Shop_Field_00",
            6 => piece.money_kind == 0 ? "Facility_Christmas_Event_Field_00" : "Facility_Christmas_Event_Field_01",
            7 => "Skill_Massage_Field_08",
            8 or 10 => "Facility_1st_Field_00",
            9 => "Facility_Moregame_Field_00",
            -1 => "Facility_Convenience_Field_00",
            _ => "",
        };
}
