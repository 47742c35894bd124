using Mewbay.Game;

namespace Mewbay.Tests;

/// <summary>A massage room with one table, one masseur and all skills, and guests who lie on it.</summary>
static class Served
{
    public static void Cushions(int count)
    {
        foreach (var cushion in RestManager.instance.List_Cushions.Take(count))
        {
            Json_Object_Restroom.instance[$"Cushion_0{cushion.id + 1}"][0].get = 1;
            cushion.Equip();
        }
    }

    public static void Furnish(int tables = 1, int masseurs = 1)
    {
        for (int i = 0; i < tables; i++)
        {
            var mat = Json_Object_Massage.instance[$"Table_0{i + 1}"][0];
            (mat.get, mat.set) = (1, 1);
            MassageManager.instance.List_Massage[i].Equip();
        }
        for (int i = 0; i < masseurs; i++)
        {
            var staff = Json_Staff_Massage.instance.Rows[i];
            (staff.get, staff.type, staff.stat, staff.lv, staff.inven) = (1, i, 0, 1, i);
        }
        foreach (var skill in Json_Skill_Massage.instance.Rows)
            skill.Skill_massage_get = 1;
    }

    /// <summary>Nobody but the guest with this id comes, and he comes now.</summary>
    public static Guest_BehaviourTree Only(int id)
    {
        foreach (var row in Json_Guest.instance.Rows)
            row.Guest_Open = row.index == id ? 1 : 0;
        var guest = Pooling_Guest.instance.GetPooled_Guest();
        guest.Invite_Guest(0);
        Xunit.Assert.Equal(id, guest.data_Guest.index);
        return guest;
    }

    /// <summary>The one who lies on the first table and waits to be served.</summary>
    public static Guest_BehaviourTree Guest(Resort resort)
    {
        Furnish();
        var table = MassageManager.instance.List_Massage[0];
        if (table.isEmpty)
            GameManager.instance.Spawn_Guest(0);
        for (int i = 0; i < 300 && table.Guest is not { Prepared: true }; i++)
            resort.World.Play(.1);
        Xunit.Assert.Equal(Guest_State.Prepared, table.Guest?.GS);
        return table.Guest!;
    }
}
