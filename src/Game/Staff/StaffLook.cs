namespace Mewbay.Game;

/// How staff look and what they are called.
public static class StaffLook
{
    /// The staff member's page in the collection book.
    public static Data_Dictionary_Staff Book(this Data_Staff staff) => staff.Kind.Looks[staff.type];

    public static string Figure(this Data_Staff staff) => $"{staff.Kind.Name.ToLowerInvariant()}/{staff.type:00}";

    /// A face that tells how things are.
    public static string Head(this Data_Staff staff) => $"head/{staff.Figure()}{(staff.work == 2 ? "/sleep" : staff.Mood == 2 ? "/tired" : "")}";

    /// The gauge of tiredness has a colour for each mood.
    public static string MoodColor(this Data_Staff staff) =>
        staff.Mood switch
        {
            0 => "leaf",
            1 => "honey",
            _ => "ember",
        };
}
