namespace Mewbay.Game;

/// <summary>A kind of massage. Many know it by its place in the table, others by its index.</summary>
public sealed class Data_Skill_Massage : Row
{
    [Saved]
    public int Skill_massage_lv,
        Skill_massage_open,
        Skill_massage_get = -1,
        Skill_massage_exp,
        Skill_massage_notice;
    public int Skill_massage_honor,
        Skill_massage_buy;
    public double Skill_massage_time;
    public int Skill_massage_public,
        Skill_Massge_type,
        Skill_Massge_shorten;
    public string Skill_Massage_name = "",
        Skill_Massage_content = "";
    public string Skill_Massage_field_01 = "",
        Skill_Massage_field_02 = "",
        Skill_Massage_field_03 = "",
        Skill_Massage_field_04 = "";
    public string Skill_Massage_field_05 = "",
        Skill_Massage_field_06 = "",
        Skill_Massage_field_07 = "";

    public int Tip => CalcurationMassageSkill.CalcurationMassageSkill_Tip(index, Skill_massage_lv);
    public int NextTip => CalcurationMassageSkill.CalcurationMassageSkill_Tip(index, Skill_massage_lv + 1);

    /// <summary>How far it is to the next level; 1 and more when it can be improved.</summary>
    public float Progress => (float)Skill_massage_exp / CalcurationMassageSkill.CalcurationMassageSkill_MaxExp(index, Skill_massage_lv);

    public Price Price => new(Money.Apple, Skill_massage_buy);
}

public sealed class Json_Skill_Massage() : Table<Json_Skill_Massage, Data_Skill_Massage>(7, "skill_massage", Merge.ByIndex, "Cloud_Skill_Massage")
{
    protected override void Loaded()
    {
        foreach (var row in Rows)
            (row.Skill_massage_lv, row.Skill_massage_exp) = (Math.Clamp(row.Skill_massage_lv, 0, Row.HighestLevel), Math.Max(0, row.Skill_massage_exp));
    }

    public int Count_MassageSkill() => Rows.Count(r => r.Skill_massage_get == 1);

    public bool Check_Learnable_Skill() =>
        Rows.Exists(r => r is { Skill_massage_get: 0, Skill_Massge_type: 0 } && r.Skill_massage_honor <= Money.Honor.Owned);

    /// <summary>Shows the skills for which the player has the Honor. They stay open if it falls.</summary>
    public void OpenByHonor()
    {
        foreach (var row in Rows.Where(r => r.Skill_massage_open == 0 && r.Skill_massage_honor <= Money.Honor.Owned))
        {
            row.Skill_massage_open = 1;
            if (row.Skill_Massge_type == 0)
                row.Skill_massage_notice = 1;
            Save();
        }
    }

    public bool Check_Upgradeable_MassageSkill() => Rows.Exists(r => r.Progress >= 1);

    /// <summary>A gift: the skill is learned, whatever it asks for.</summary>
    public void Get_Skill(int id)
    {
        if (Rows.Find(r => r.index == id) is { } skill)
            skill.Skill_massage_open = skill.Skill_massage_get = 1;
        Json_Guest.instance.Check_Open_Guest();
        Deeds.Count(Deed.SkillLearned);
        Save();
    }

    /// <summary>The skill with this index, or an empty one that nobody can learn.</summary>
    public Data_Skill_Massage GetData_Skill(int id) => Rows.Find(r => r.index == id) ?? new();

    public void GetAll_Skill()
    {
        foreach (var row in Rows)
            row.Skill_massage_open = row.Skill_massage_get = 1;
        Save();
    }
}
