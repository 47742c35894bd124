namespace Mewbay.Game;

/// <summary>A message that waits for the player. Its index is its kind.</summary>
[Saved]
public sealed class Data_MessageBox : Row
{
    public const int Guest = 100,
        Report = 200,
        RestMassage = 300,
        RestHair = 301;

    public int MessageBox_Type,
        MessageBox_Id;
}

/// <summary>What happened while a lesson or a story was on screen, and can be looked at later.</summary>
public sealed class Json_MessageBox() : Table<Json_MessageBox, Data_MessageBox>(68, "MessageBox", Merge.SavedList, "Cloud_MessageBox")
{
    protected override void Loaded() => Rows.RemoveAll(m => !IsAboutSomething(m));

    static bool IsAboutSomething(Data_MessageBox message) =>
        message.index switch
        {
            Data_MessageBox.Guest => Json_Guest.instance.Rows.Exists(g => g.index == message.MessageBox_Id),
            Data_MessageBox.Report => Json_Report.instance.Rows.ElementAtOrDefault(message.MessageBox_Id) is { Report_Honor_Get: 0 },
            Data_MessageBox.RestMassage => Json_Staff_Massage.instance.Rows.Exists(s => s.index == message.MessageBox_Id && s.get == 1),
            Data_MessageBox.RestHair => Json_Staff_Hair.instance.Rows.Exists(s => s.index == message.MessageBox_Id && s.get == 1),
            _ => false,
        };

    /// <summary>The offer to rest somebody is made once.</summary>
    public void Input_MessageBox(int id, int message_type, int message_id)
    {
        if (id >= Data_MessageBox.RestMassage && Rows.Exists(m => m.index == id && m.MessageBox_Id == message_id))
            return;
        Rows.Add(
            new()
            {
                index = id,
                MessageBox_Type = message_type,
                MessageBox_Id = message_id,
            }
        );
        Save();
    }

    public void Remove_MessageBox(Data_MessageBox message)
    {
        Rows.Remove(message);
        Save();
    }

    /// <summary>The player has seen to it without this message.</summary>
    public void Forget(int id, int about)
    {
        Rows.RemoveAll(m => m.index == id && m.MessageBox_Id == about);
        Save();
    }
}
