namespace Mewbay.Game;

public sealed class Data_Tutorial_New : Data_Tutorial
{
    /// <summary>Who speaks, whatever the face.</summary>
    public int Tutorial_CharID = -1;
}

/// <summary>The lessons. Each has a hundred indexes; it is done when its first line is.</summary>
public sealed class Json_Tutorial_New() : Table<Json_Tutorial_New, Data_Tutorial_New>(69, "New_Tutorial", Merge.ByIndex, "Cloud_Tutorial_New")
{
    bool isRepair;

    public List<Data_Tutorial_New> Tutorial_Honor => Band(10100);
    public List<Data_Tutorial_New> Tutorial_Employee_01 => Band(10300);
    public List<Data_Tutorial_New> Tutorial_Massage => Band(10700);
    public List<Data_Tutorial_New> Tutorial_Base_Complete => Band(10800);
    public List<Data_Tutorial_New> Tutorial_Rest_BuyCushion => Band(20000);
    public List<Data_Tutorial_New> Tutorial_Rest_Complete => Band(20500);
    public List<Data_Tutorial_New> Tutorial_Salestand_Wig_BuyAndCraft => Band(30000);
    public List<Data_Tutorial_New> Tutorial_Salestand_Wig_Complete => Band(30200);
    public List<Data_Tutorial_New> Tutorial_Waterpark_Complete => Band(40300);
    public List<Data_Tutorial_New> Tutorial_Fishing_Buy_Bait => Band(50200);
    public List<Data_Tutorial_New> Tutorial_Fishing_Complete => Band(50600);
    public List<Data_Tutorial_New> Tutorial_Fishingrod_Fixing_Complete => Band(60100);
    public List<Data_Tutorial_New> Tutorial_ETC_Trash => Band(70000);
    public List<Data_Tutorial_New> Tutorial_ETC_Change_Facility => Band(80000);

    /// <summary>A lesson by the index of its first line.</summary>
    public List<Data_Tutorial_New> this[int lesson] => Band(lesson);

    public bool IsDone(int lesson) => this[lesson][0].Tutorial_Get != 0;

    public bool IsDone(Func<Json_Tutorial_New, List<Data_Tutorial_New>> lesson) => lesson(this)[0].Tutorial_Get != 0;

    /// <summary>The last lesson about a room in the older order, and what it stands for in this one.</summary>
    static readonly (int Old, int From, int To)[] known =
    [
        (150, 10000, 10900),
        (410, 20000, 20600),
        (200, 30000, 30300),
        (330, 40000, 40400),
        (1700, 50000, 60200),
    ];

    protected override void Loaded()
    {
        foreach (var (old, from, to) in known)
            Complete(Json_Tutorial.instance.IsDone(old), from, to);
    }

    protected override void Damaged() => isRepair = JsonManager.instance.needRepair = true;

    /// <summary>Every game has had this table from its first day, or the older lessons.</summary>
    protected override void Missing() => Damaged();

    /// <summary>Marks the lessons that the player must have had, going by what is there, so that nobody is taught again.</summary>
    public override void Data_Repair()
    {
        // What a course has led to may be lost with another page. It begins anew, and what is still there isn't asked for again.
        if (JsonManager.instance.LacksPages)
        {
            var unfinished = Lessons.All.GroupBy(lesson => lesson.Course).Where(course => !IsDone(course.Last().Id));
            foreach (var lesson in unfinished.SelectMany(course => course))
                this[lesson.Id].ForEach(line => line.Tutorial_Get = 0);
            Save();
        }
        if (!isRepair)
            return;
        isRepair = false;
        Complete(Json_UserData.instance.UserData.UserData_D_Day >= 1, 10000, 10900);
        Complete(Json_Object_Restroom.instance.List_Rest_Cushion_01[0].get == 1, 20000, 20600);
        Complete(Json_Hair_Wig.instance.Rows[0].Hair_Wig_Get == 1, 30000, 30300);
        Complete(Json_UserData.instance.UserData.UserData_Waterpark_Open == 1 && Json_Waterpark_Suit.instance.Rows[0].Get == 1, 40000, 40400);
        Complete(Json_Object_Fishing.instance["Fishing_Chair_01"][0].get == 1, 50000, 60200);
        Complete(Json_Achievement_Quest.instance.Counted(Goal.Trash) > 0, 70000, 70100);
        Complete(Json_Report.instance[Report.NewForOld].Report_Get == 1, 80000, 80100);
        Save();
    }

    public void Complete(int lesson)
    {
        Complete(true, lesson, lesson + 100);
        Save();
    }

    /// <summary>The lessons that a new player has before his resort opens.</summary>
    public void Complete_Tutorial_All_Skip()
    {
        Complete(true, 10000, 10900);
        Save();
    }

    void Complete(bool had, int from, int to)
    {
        foreach (var line in Rows.Where(r => had && r.index >= from && r.index < to))
            line.Tutorial_Get = 1;
    }
}
