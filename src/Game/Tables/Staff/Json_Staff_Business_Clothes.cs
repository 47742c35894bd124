/*
 * Reads, writes and applies what each of the business staff wears. The costumes are two arrays
 * that run in step: the same place in both speaks of the same costume. A choice made in the game
 * goes through Wear, which rewrites the flags and marks the table to be saved. When records are
 * loaded, Take carries only that choice into the design row, whose list of costumes stays as it
 * is.
 */
using System.Text;
using System.Text.Json;

namespace Mewbay.Game;

/// <summary>The costumes of one staff member, and for each whether it is worn (0) or not (1).</summary>
public sealed class Data_Staff_Costume(int count)
{
    public int[] CostumeID { get; private init; } = new int[count];
    public int[] CostumeEquip { get; private init; } = new int[count];

    /// <summary>
    /// Takes one whole JSON value from the reader. Both lists must be there and equally long: two
    /// ids with one flag give false. The costumes are set even then, from whatever could be read.
    /// </summary>
    internal static bool Read(ref Utf8JsonReader json, out Data_Staff_Costume costumes)
    {
        var value = JsonElement.ParseValue(ref json);
        // The single & runs both calls, so that both arrays are set for the next statement even
        // when the first list can't be read.
        bool read = Ints(value, nameof(CostumeID), out var ids) & Ints(value, nameof(CostumeEquip), out var worn) && ids.Length == worn.Length;
        costumes = new(0) { CostumeID = ids, CostumeEquip = worn };
        return read;
    }

    static bool Ints(JsonElement value, string name, out int[] numbers)
    {
        numbers = [];
        if (value.ValueKind != JsonValueKind.Object || !value.TryGetProperty(name, out var list) || list.ValueKind != JsonValueKind.Array)
            return false;
        numbers = new int[list.GetArrayLength()];
        // The kind is checked first because TryGetInt32 throws on anything but a number. A number
        // such as 1.5 only makes it return false.
        for (int i = 0; i < numbers.Length; i++)
            if (list[i].ValueKind != JsonValueKind.Number || !list[i].TryGetInt32(out numbers[i]))
                return false;
        return true;
    }

    internal static void Write(StringBuilder json, Data_Staff_Costume costumes) =>
        json.Append($"{{\"{nameof(CostumeID)}\":[")
            .AppendJoin(',', costumes.CostumeID)
            .Append($"],\"{nameof(CostumeEquip)}\":[")
            .AppendJoin(',', costumes.CostumeEquip)
            .Append("]}");
}

/// <summary>What one of the business staff wears.</summary>
[Saved]
public sealed class Data_Staff_Business_Clothes : Row
{
    /// <summary>0 while the plain clothes are worn.</summary>
    public int Business_Staff_Clothes_Base_Set;
    public Data_Staff_Costume Business_Staff_Clothes_CostumeData = new(0);

    /// <summary>The costumes that there are for him.</summary>
    public IEnumerable<Data_Staff_Business_Costume> Costumes =>
        Business_Staff_Clothes_CostumeData.CostumeID.Select(id => Json_Staff_Business_Costume.instance.Rows.First(c => c.index == id));

    /// <summary>None while he wears his plain clothes.</summary>
    public Data_Staff_Business_Costume? Worn =>
        Business_Staff_Clothes_Base_Set == 0 ? null : Costumes.ElementAtOrDefault(Array.IndexOf(Business_Staff_Clothes_CostumeData.CostumeEquip, 0));

    /// <summary>Puts a costume on, or the plain clothes.</summary>
    public void Wear(Data_Staff_Business_Costume? costume)
    {
        Business_Staff_Clothes_Base_Set = costume == null ? 0 : 1;
        var (ids, worn) = (Business_Staff_Clothes_CostumeData.CostumeID, Business_Staff_Clothes_CostumeData.CostumeEquip);
        // With ids 5, 6 and 7, putting on 6 gives the flags 1, 0, 1. With null no id is equal, so
        // all become 1.
        for (int i = 0; i < worn.Length; i++)
            worn[i] = ids[i] == costume?.index ? 0 : 1;
        Json_Staff_Business_Clothes.instance.Save();
    }
}

public sealed class Json_Staff_Business_Clothes()
    : Table<Json_Staff_Business_Clothes, Data_Staff_Business_Clothes>(37, "Business_Staff_Clothes", Merge.ByIndex, "Cloud_Staff_Business_Clothes")
{
    /// <summary>
    /// Throws when no row has the index that the staff member names.
    /// </summary>
    public Data_Staff_Business_Clothes Of(Data_Staff_Business staff) => Rows.First(r => r.index == staff.Staff_Business_Clothes);

    /// <summary>Which costumes there are is for the design to say; the player says which is worn.</summary>
    protected override void Take(Data_Staff_Business_Clothes record, Data_Staff_Business_Clothes row)
    {
        row.Business_Staff_Clothes_Base_Set = record.Business_Staff_Clothes_Base_Set;
        var worn = record.Business_Staff_Clothes_CostumeData.CostumeEquip;
        var costumes = row.Business_Staff_Clothes_CostumeData.CostumeEquip;
        // Goes by place, not by id, and stops at the shorter array; a costume beyond the saved
        // flags keeps the flag of the design. Saved 1, 0 over designed 0, 1, 1 gives 1, 0, 1.
        worn.AsSpan(0, Math.Min(worn.Length, costumes.Length)).CopyTo(costumes);
    }
}
