/*
 * Ties the slots of the massage and hair staff lists to the staff who hold them. A slot names its
 * holder by place in the roster that the concrete table supplies, and Loaded empties slots whose
 * holder the player doesn't have. The roster's table must be loaded before: against an empty
 * roster every slot would be emptied.
 */
namespace Mewbay.Game;

/// <summary>A slot of a staff list, and the place in the roster of who sits there; -1 when it is empty.</summary>
public abstract class Data_Staff_Inven : Row
{
    [Saved]
    public int inven_get;

    [Saved]
    public double inven_cooltime;

    [Saved]
    public int inven_index = -1;
}

public abstract class Json_Staff_Inven<TSelf, TRow>(int number, string name, string cloudName)
    : Table<TSelf, TRow>(number, name, Merge.ByPosition, cloudName)
    where TSelf : Json_Staff_Inven<TSelf, TRow>
    where TRow : Data_Staff_Inven, new()
{
    protected abstract IReadOnlyList<Data_Staff> Roster { get; }

    /// <summary>A slot whose holder isn't there is empty.</summary>
    protected override void Loaded()
    {
        // ElementAtOrDefault gives null for -1 and for a place past the end, and null fails the
        // pattern as well, so no check of the range is needed.
        foreach (var slot in Rows)
            if (Roster.ElementAtOrDefault(slot.inven_index) is not { get: 1 })
                slot.inven_index = -1;
    }
}

[Prefix("Staff_Massage_")]
public sealed class Data_Massage_Inven : Data_Staff_Inven;

public sealed class Json_Staff_Massage_Inven()
    : Json_Staff_Inven<Json_Staff_Massage_Inven, Data_Massage_Inven>(11, "Staff_Massage_Inven", "Cloud_Inven_Massage")
{
    protected override IReadOnlyList<Data_Staff> Roster => Json_Staff_Massage.instance.Rows;

    public int Check_GetCount_Staff_Massage() => Rows.Count(r => r.inven_index != -1);
}

[Prefix("Staff_Hair_")]
public sealed class Data_Hair_Inven : Data_Staff_Inven;

public sealed class Json_Staff_Hair_Inven() : Json_Staff_Inven<Json_Staff_Hair_Inven, Data_Hair_Inven>(12, "Staff_Hair_Inven", "Cloud_Inven_Hair")
{
    protected override IReadOnlyList<Data_Staff> Roster => Json_Staff_Hair.instance.Rows;
}
