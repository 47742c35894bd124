namespace Mewbay.Game;

/// <summary>How staff look and what they are called.</summary>
public static class StaffLook
{
    /// <summary>The staff member's page in the collection book.</summary>
    public static Data_Dictionary_Staff Book(this Data_Staff staff) => staff.Kind.Looks[staff.type];

    public static string Figure(this Data_Staff staff) => staff.Kind.Figure(staff.type);

    public static string Figure(this StaffKind kind, int look) => $"{kind.Name.ToLowerInvariant()}/{look:00}";

    /// <summary>"Good at making friends", by the class.</summary>
    public static string Talent(this Data_Staff staff) => Texts.Get("Restroom_Type", Texts.Get($"Restroom_Type_Kind_{staff.stat:00}"));

    /// <summary>A face that tells how things are.</summary>
    public static string Head(this Data_Staff staff) => $"head/{staff.Figure()}{(staff.Sleeps ? "/sleep" : staff.Mood == 2 ? "/tired" : "")}";

    /// <summary>What somebody can do, in the words and figures of the screens.</summary>
    public static (string Name, string Value)[] Abilities(this Data_Staff staff)
    {
        string speed = $"{Texts.Icon("Icon_Time")} {Calcuration_Value.Fixed(staff.speed * 100, 0)}%",
            tip = $"{Texts.Icon("Icon_Apple")} {staff.tip}";
        return staff is Data_Staff_Hair hair
            ? [(staff.field_01, speed), (staff.field_02, tip), (staff.field_03, $"{Texts.Icon("Icon_Wool")} {hair.material}")]
            : [(staff.field_01, speed), (staff.field_02, tip)];
    }
}
