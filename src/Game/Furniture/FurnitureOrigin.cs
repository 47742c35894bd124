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
            8 => InSeason("Facility_1st_Field_00") with { Screen = Feast.Birthday.Screen },
            9 => Elsewhere.Friends,
            10 => InSeason("Facility_1st_Field_00") with { Screen = Feast.BirthdayCalendar.Screen },
            -1 => InSeason("Facility_Convenience_Field_00"),
            11 => InSeason("Facility_SummerFesta_Field_00") with { Screen = Feast.SummerFestival.Screen },
            _ => InSeason("Skill_Massage_Field_07"),
        };
    }

    /// <summary>What it is shown before: one sees at once which pieces belong to a feast.</summary>
    public static string? Stage(Data_Object piece) =>
        piece.@event switch
        {
            3 or 4 => "halloween",
            5 => "honey",
            6 => "christmas",
            7 => "coconut",
            8 or 10 => "cake",
            9 => "picnic",
            11 => "lanterns",
            _ => null,
        };
}
