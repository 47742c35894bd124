namespace Mewbay.Game;

/// <summary>A line of a story that a special guest tells, and whether it was heard.</summary>
public sealed class Data_Special_Story : Row
{
    public int Story_Type;
    public string Story_Character_Name = "",
        Story_Content = "";
    public int Story_Image,
        Story_Image_Position,
        Story_CharID = -1;

    [Saved]
    public int Story_Get;
}

/// <summary>The stories. Each has a hundred indexes; the first line's index is the name by which it is opened.</summary>
public sealed class Json_Special_Story() : Table<Json_Special_Story, Data_Special_Story>(22, "Special_Story", Merge.ByIndex, "Cloud_Special_Story")
{
    /// <summary>A story by the index of its first line.</summary>
    public List<Data_Special_Story> this[int story] => Band(story);

    public bool Heard(int story) => this[story][0].Story_Get != 0;

    public void Complete_Story(int story)
    {
        foreach (var line in this[story])
            line.Story_Get = 1;
        Save();
    }
}
