namespace Mewbay.Game;

/// A line of a lesson, and whether the lesson is done.
public class Data_Tutorial : Row
{
    public string Tutorial_Character_Name = "",
        Tutorial_Content = "";
    public int Tutorial_Image,
        Tutorial_Image_Position;

    [Saved]
    public int Tutorial_Get;
}

/// The lessons of an older order. No screen shows them; who has had them isn't taught again.
public sealed class Json_Tutorial() : Table<Json_Tutorial, Data_Tutorial>(14, "Tutorial", Merge.ByIndex, "Cloud_Tutorial")
{
    /// A lesson by the index of its first line.
    public List<Data_Tutorial> this[int first] => Band(first, first < 1000 ? 10 : 100);
}
