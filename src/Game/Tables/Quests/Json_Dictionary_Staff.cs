/*
 * Keeps the collection books for massage and hair staff as two tables with one row shape. The
 * shared fields get their file names from the prefix on each row class, and the table classes add
 * only number, name and merge rule.
 */
namespace Mewbay.Game;

/// <summary>A look of staff for the collection book, with what it says. Its place in the table is the look.</summary>
public abstract class Data_Dictionary_Staff : Row
{
    public int Type;

    /// <summary>
    /// The attribute covers both fields; the texts below come from the design.
    /// </summary>
    [Saved]
    public int Get,
        Notice;
    public string Name = "",
        Content = "";
    public string Employ_00 = "",
        Employ_01 = "",
        Employ_02 = "";
    public string Rest_00 = "",
        Rest_01 = "",
        Rest_02 = "";
    public string Work_00 = "",
        Work_01 = "",
        Work_02 = "";
}

/// <summary>
/// `Get` is thus "Dictionary_Staff_Massage_Get" in files.
/// </summary>
[Prefix("Dictionary_Staff_Massage_")]
public sealed class Data_Dictionary_Staff_Massage : Data_Dictionary_Staff;

/// <summary>
/// The spelling "Dictionray" is the key in cloud copies; with another, existing copies would seem
/// to lack this table.
/// </summary>
public sealed class Json_Dictionary_Staff_Massage()
    : Table<Json_Dictionary_Staff_Massage, Data_Dictionary_Staff_Massage>(
        16,
        "Dictionary_Staff_Massage",
        Merge.ByIndex,
        "Cloud_Dictionray_Staff_Massage"
    );

[Prefix("Dictionary_Staff_Hair_")]
public sealed class Data_Dictionary_Staff_Hair : Data_Dictionary_Staff;

public sealed class Json_Dictionary_Staff_Hair()
    : Table<Json_Dictionary_Staff_Hair, Data_Dictionary_Staff_Hair>(17, "Dictionary_Staff_Hair", Merge.ByIndex, "Cloud_Dictionray_Staff_Hair");
