namespace Mewbay.Game;

/// A message that waits for the player. Its index is its kind.
[Saved]
public sealed class Data_MessageBox : Row
{
    public int MessageBox_Type,
        MessageBox_Id;
}

public sealed class Json_MessageBox() : Table<Json_MessageBox, Data_MessageBox>(68, "MessageBox", Merge.SavedList, "Cloud_MessageBox")
{
    public List<Data_MessageBox> List_MessageBox => Rows;
}
