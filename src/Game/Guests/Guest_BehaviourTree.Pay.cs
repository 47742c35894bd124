using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// What a guest leaves beside his table.
public sealed partial class Guest_BehaviourTree
{
    void Pay(Data_MassageTable table)
    {
        Drop_Massage_Apple(table);
        Drop(table, Money.Catnip, 1);
        if (data_Guest.Guest_Add_Money != 0 && World.Chance.Range(0, 100) <= (int)data_Guest.Guest_Add_Money)
            Drop_Massage_Apple(table);
        if (Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete))
            Drop_Rarities(table);
        Json_Skill_Massage.instance.Rows[table.Behaviour_Skill_Id].Skill_massage_exp++;
        Json_Skill_Massage.instance.Save();
        GetReport_OpeningDay();
        GetRand_Report_CompleteService();
    }

    /// Crystals come from anybody now and then, dice from three who bring the game along.
    void Drop_Rarities(Data_MassageTable table)
    {
        if (World.Chance.Range(0, 100) <= 4)
            for (int n = World.Chance.Range(1, 4); n > 0; n--)
                Drop(table, Money.Crystal, 1);
        int dice =
            Is(1056) || Is(1057) ? 1
            : Is(1059) ? 3
            : 0;
        if (dice > 0 && World.Chance.Range(0, 100) < dice)
            Drop(table, Money.Dice, 1);
    }

    void Drop_Massage_Apple(Data_MassageTable table)
    {
        var skill = Json_Skill_Massage.instance.Rows[table.Behaviour_Skill_Id];
        int furniture = Json_Object_Massage.instance[$"Table_0{table.Number + 1}"].Where(m => m.get == 1).Sum(m => m.add_ability);
        int amount =
            furniture + CalcurationMassageSkill.CalcurationMassageSkill_Tip(skill.index, skill.Skill_massage_lv) + InCharge_Staff_Massage!.tip;
        var (value, look) = Multiplied(amount);
        Drop(table, Money.Apple, value, look);
    }

    /// Twice for a booster pack, twice for boost time.
    static (int Value, int Look) Boosted(int amount)
    {
        int factor = (StoreManager.instance.Check_BoosterPack() ? 2 : 1) * (GameManager.instance.BoostTime > 0 ? 2 : 1);
        return (Money.Whole((double)amount * factor), factor > 1 ? 1 : 0);
    }

    /// Half of that while more than two pieces of trash lie about.
    public static (int Value, int Look) Multiplied(int amount)
    {
        var paid = Boosted(amount);
        return ItemManager.instance.Check_Trash() ? (paid.Value / 2, 2) : paid;
    }

    /// It hops off the table and comes to rest before it.
    void Drop(Data_MassageTable table, Money kind, int value, int look = 0) =>
        ItemManager.instance.DropAmong(table.PayPlaces, Massages.Room, new(kind, value, table.id, look), table.Position - new Vector2(0, 130));
}
