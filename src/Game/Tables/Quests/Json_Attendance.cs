namespace Mewbay.Game;

/// A day of a row of login rewards.
public abstract class Data_Attendance : Row
{
    [Saved]
    public int Attend_Reward_Get;
}

/// Login rewards, one a day.
public abstract class Json_Attendance<TSelf, TRow>(int number, string name, string cloudName)
    : Table<TSelf, TRow>(number, name, Merge.ByPosition, cloudName)
    where TSelf : Json_Attendance<TSelf, TRow>
    where TRow : Data_Attendance, new()
{
    /// The first day that isn't taken yet; -1 when all are.
    protected int NextDay => Rows.FindIndex(r => r.Attend_Reward_Get == 0);
}

public sealed class Data_Attend : Data_Attendance;

public sealed class Json_Attendance() : Json_Attendance<Json_Attendance, Data_Attend>(24, "Attend_Reward", "Cloud_Attend")
{
    public int Get_CurAttend() => Math.Max(0, NextDay);

    /// After the last day the row begins again.
    public void Reset_Attend()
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
    public int Get_CurAttend() => Math.Max(0, NextDay);

    /// Begun and not finished.
    public bool Check_Starter() => Rows.Count(r => r.Attend_Reward_Get == 1) is >= 1 and <= 6;
}
