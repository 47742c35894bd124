using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The rods of one chair. They wear out together, and are repaired together.</summary>
public sealed class RodLine
{
    /// <summary>Seconds for each point that is missing.</summary>
    const int Slow = 300;
    const double Wears = 89;

    /// <summary>The one about repairs.</summary>
    const int Lesson = 60000;

    public readonly int Number;
    public readonly SavedTimer Timer;

    public RodLine(int number) =>
        (Number, Timer) = (number, new SavedTimer(() => ref State.Fishingrod_Status_RepairTime, Table.Save) { Ended = Complete, Moment = 3 });

    /// <summary>Its cards take turns in colour.</summary>
    public bool Warm => Number % 2 == 0;

    static Json_Fishing_Fishingrod_Status Table => Json_Fishing_Fishingrod_Status.instance;
    Data_Fishingrod_Status State => Table.Rows[Number];

    public IReadOnlyList<Data_Fishingrod> Rods => Json_Fishing_Fishingrod.instance.GetDataList_Fishingrod_FindID(Number);

    /// <summary>The rod that is fished with; none before the first was bought.</summary>
    public Data_Fishingrod? InUse => Rods.FirstOrDefault(rod => rod is { Owned: true, Chosen: true });

    /// <summary>How many catches its rods last, and how many are left.</summary>
    public int Most => Rods.Where(rod => rod.Owned).Sum(rod => rod.Fishing_Fishingrod_Add_Ability);
    public int Left => Math.Min(Most, State.Fishingrod_Status_Cur_Durability);

    /// <summary>Seconds until the repair is done; 0 while there is none.</summary>
    public double Repair => Timer.Left;

    /// <summary>Why one can't fish with it, as a key; none when one can.</summary>
    public string? Refusal =>
        Most == 0 ? "Popup_Fishery_Message_05"
        : Timer.Runs ? "Popup_Fishery_Message_07"
        : Left == 0 && !FishingManager.Learning ? "Popup_Fishery_Message_03"
        : null;

    public void Wear()
    {
        if (World.Current.Chance.Percent(Wears))
            Strengthen(-1);
    }

    /// <summary>A rod was bought or used.</summary>
    public void Strengthen(int by)
    {
        State.Fishingrod_Status_Cur_Durability = Math.Max(0, Left + by);
        Table.Save();
    }

    static Data_Staff_Business Vin => Json_Staff_Business.instance[Role.Vin];

    /// <summary>The very first repair is done at once, for the player to see what it does.</summary>
    static bool First => !Json_Tutorial_New.instance.IsDone(Lesson);

    /// <summary>Seconds that a repair would take now. Vin gets quicker.</summary>
    public double RepairTakes =>
        First ? 0 : (Most - Left) * Slow / (1 + CalcurationBusinessStaff.CalcurationBusinessDecreaseTime_Fishing(Vin.Staff_Business_lv));

    public void Begin()
    {
        if (First)
        {
            Json_Tutorial_New.instance.Complete(Lesson);
            Complete();
            return;
        }
        State.Fishingrod_Status_State = 1;
        Timer.Begin(RepairTakes);
    }

    /// <summary>By time, or sooner by an ad.</summary>
    public void Complete()
    {
        (State.Fishingrod_Status_State, State.Fishingrod_Status_RepairTime, State.Fishingrod_Status_Cur_Durability) = (0, 0, Most);
        Table.Save();
        Deeds.Count(Deed.RodRepaired);
    }
}
