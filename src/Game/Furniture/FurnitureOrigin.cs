namespace Mewbay.Game;

/// <summary>Where a piece comes from that the menu doesn't sell every day.</summary>
static class FurnitureOrigin
{
    public static Elsewhere? Of(Data_Object piece)
    {
        Elsewhere InSeason(string line) => Elsewhere.InSeason(piece.@event, line);
        return piece.@event switch
        {
            _ when piece.OnSale => null,
            0 => null,
            1 => InSeason("Facility_Summer_Event_Field_00"),
            3 => InSeason("Facility_Halloween_Field_00") with { Screen = Feast.Halloween.Screen },
            4 => InSeason("Facility_Halloween_Field_01") with { Screen = Feast.HalloweenBingo.Screen },
            5 => InSeason("Facility_Churu_Shop_Field_00") with { Screen = "UI-Popup_ChuruStore" },
            6 => InSeason("Facility_Christmas_Event_Field_01") with { Screen = "UI-Popup_Chrismas_Store" },
            7 => Elsewhere.Palm,
            8 or 10 => InSeason("Facility_1st_Field_00") with { Screen = Feast.Birthday.Screen },
            9 => Elsewhere.Friends,
            -1 => InSeason("Facility_Convenience_Field_00"),
            11 => InSeason("Facility_SummerFesta_Field_00") with { Screen = Feast.SummerFestival.Screen },
            _ => InSeason("Skill_Massage_Field_07"),
        };
    }
}
