namespace Mewbay.Game;

/// <summary>Where a piece comes from that the menu doesn't sell every day.</summary>
static class FurnitureOrigin
{
    /// <summary>By the `event` of the piece. Its stage is what it is shown before: one sees at once which pieces belong to a feast.</summary>
    static readonly Dictionary<int, (Elsewhere Place, string? Stage)> all = new()
    {
        [-1] = (Elsewhere.InSeason(-1, "Facility_Convenience_Field_00"), null),
        [1] = (Elsewhere.InSeason(1, "Facility_Summer_Event_Field_00"), null),
        [3] = (At(Feast.Halloween, "Facility_Halloween_Field_00"), "halloween"),
        [4] = (At(Feast.HalloweenBingo, "Facility_Halloween_Field_01"), "halloween"),
        [5] = (At(Feast.TreatStall, "Facility_Churu_Shop_Field_00"), "honey"),
        [6] = (At(Feast.Christmas, "Facility_Christmas_Event_Field_01") with { Screen = "UI-Popup_Chrismas_Store" }, "christmas"),
        [7] = (Elsewhere.Palm, "coconut"),
        [8] = (At(Feast.Birthday, "Facility_1st_Field_00"), "cake"),
        [9] = (Elsewhere.Friends, "picnic"),
        [10] = (At(Feast.BirthdayCalendar, "Facility_1st_Field_00"), "cake"),
        [11] = (At(Feast.SummerFestival, "Facility_SummerFesta_Field_00"), "lanterns"),
    };

    static readonly Elsewhere sale = new("Spring_Sale");

    static Elsewhere At(Feast feast, string line) => Elsewhere.InSeason(feast.Window, line) with { Screen = feast.Screen };

    public static Elsewhere? Of(Data_Object piece) =>
        piece.@event == 0 ? null
        : piece is { OnSale: true, get: 0 } ? sale
        : all.TryGetValue(piece.@event, out var origin) ? origin.Place
        : Elsewhere.InSeason(piece.@event, "Skill_Massage_Field_07");

    public static string? Stage(Data_Object piece) => all.GetValueOrDefault(piece.@event).Stage;
}
