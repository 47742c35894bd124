namespace Mewbay.Game;

/// <summary>A day of a row of login rewards.</summary>
public abstract class Data_Attendance : Row
{
    [Saved]
    public int Attend_Reward_Get;
}

/// <summary>Login rewards, one a day.</summary>
public interface IAttendance
{
    IReadOnlyList<Data_Attendance> List { get; }

    /// <summary>The first day that isn't taken yet.</summary>
    int Get_CurAttend();

    /// <summary>After the last day the row begins again, if it ever does.</summary>
    void Reset_Attend();

    void Save();
}

public abstract class Json_Attendance<TSelf, TRow>(int number, string name, string cloudName)
    : Table<TSelf, TRow>(number, name, Merge.ByPosition, cloudName),
        IAttendance
    where TSelf : Json_Attendance<TSelf, TRow>
    where TRow : Data_Attendance, new()
{
    public IReadOnlyList<Data_Attendance> List => Rows;

    /// <summary>The first day that isn't taken yet; -1 when all are.</summary>
    protected int NextDay => Rows.FindIndex(r => r.Attend_Reward_Get == 0);

    public virtual int Get_CurAttend() => Math.Max(0, NextDay);

    public virtual void Reset_Attend() { }
}

public sealed class Data_Attend : Data_Attendance;

public sealed class Json_Attendance() : Json_Attendance<Json_Attendance, Data_Attend>(24, "Attend_Reward", "Cloud_Attend")
{
    public override void Reset_Attend()
    {
        if (NextDay >= 0)
            return;
        foreach (var day in Rows)
            day.Attend_Reward_Get = 0;
        Save();
    }
}

public sealed class Data_Attend_Starter : Data_Attendance;

public sealed class Json_Attendance_Starter()
    : Json_Attendance<Json_Attendance_Starter, Data_Attend_Starter>(47, "Starter_Attend", "Cloud_Attend_Starter")
{
    /// <summary>Begun and not finished.</summary>
    public bool Check_Starter() => Rows.Count(r => r.Attend_Reward_Get == 1) is >= 1 and <= 6;
}
