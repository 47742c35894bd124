/*
 * Keeps which of the older lessons are done, which Json_Tutorial_New asks through IsDone when it
 * loads. If the saved records are damaged or lost, Damaged notes it, and Data_Repair later marks
 * lessons by what the player owns or has done in other tables.
 */
namespace Mewbay.Game;

/// <summary>A line of a lesson, and whether the lesson is done.</summary>
public class Data_Tutorial : Row
{
    public string Tutorial_Character_Name = "",
        Tutorial_Content = "";
    public int Tutorial_Image,
        Tutorial_Image_Position;

    [Saved]
    public int Tutorial_Get;
}

/// <summary>The lessons of an older order. No screen shows them; who has had them isn't taught again.</summary>
public sealed class Json_Tutorial() : Table<Json_Tutorial, Data_Tutorial>(14, "Tutorial", Merge.ByIndex, "Cloud_Tutorial")
{
    const int WakeByCrystals = 400;
    /// <summary>
    /// Set when this table's own records were damaged, and cleared once they are made up for.
    /// </summary>
    bool isRepair;

    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>What shows that the player has had these lessons.</summary>
    static readonly (Func<bool> Proof, int[] Lessons)[] proofs =
    [
        (() => Json_Object_Massage.instance.List_Massage_Table_01[0].get == 1, [100, 360, 390, 110]),
        (() => Json_Staff_Massage.instance.Rows[0].get == 1, [120, 370, 220]),
        (() => Json_Skill_Massage.instance.Rows[0].Skill_massage_get == 1, [130, 380, 140]),
        (() => User.UserData_D_Day >= 1, [150]),
        (() => Json_Object_Restroom.instance.List_Rest_Cushion_01[0].get == 1, [160, 350, 170, 400, 410]),
        (() => true, [420, 430, 440]),
        (() => Json_Achievement_Quest.instance.Counted(Goal.Trash) > 0, [210]),
        (() => Json_Hair_Wig.instance.Rows[0].Hair_Wig_Get == 1, [180, 190, 200]),
        (() => Json_Staff_Business.instance[Role.Pang].Staff_Business_get == 1, [230, 240]),
        (() => Json_LunaQuest.instance.Rows[0].Clear_Check == 1, [250]),
        (() => Json_AilyQuest.instance.Rows[0].Clear_Check == 1, [270]),
        (() => Json_WeiQuest.instance.Rows[0].Clear_Check == 1, [340]),
        (() => Json_Object_Massage.instance.List_Massage_Table_01[1].get == 1, [260]),
        (() => User.UserData_Waterpark_Open == 1, [280, 290, 300, 310, 320, 330]),
    ];

    /// <summary>A lesson by the index of its first line.</summary>
    public List<Data_Tutorial> this[int first] => Band(first, first < 1000 ? 10 : 100);

    /// <summary>
    /// Only the first line counts. An index without rows gives false instead of an exception.
    /// </summary>
    public bool IsDone(int lesson) => this[lesson] is [{ Tutorial_Get: 1 }, ..];

    protected override void Loaded()
    {
        // Reads the user's data, so that table must be loaded first. Nothing is saved here; the
        // mark is set again at each load.
        if (User.UserData_Honor >= 100)
            Complete(WakeByCrystals);
    }

    protected override void Damaged() => isRepair = JsonManager.instance.needRepair = true;

    public override void Data_Repair()
    {
        // Another table may have asked for the repair; then the lessons here stay as they were
        // read.
        if (!isRepair)
            return;
        isRepair = false;
        // The proofs are functions, so they look at the other tables now and not when the class is
        // first used. Lessons are only marked here, never unmarked. A D_Day of 1 marks lesson 150,
        // which is the rows 150 to 159.
        foreach (var (proof, lessons) in proofs)
            if (proof())
                Array.ForEach(lessons, Complete);
        Save();
    }

    /// <summary>
    /// Marks every line of the lesson but doesn't save; that is left to the caller.
    /// </summary>
    void Complete(int lesson) => this[lesson].ForEach(line => line.Tutorial_Get = 1);
}
