using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A calendar of presents, one a day: the table that knows which are taken, and what each day brings.</summary>
public sealed record Track(string Screen, IAttendance Table, Func<int, Present[]> Gifts)
{
    static readonly (int Crystals, double Apples)[] welcome = [(50, 0), (50, 25_000), (100, 0), (100, 75_000), (200, 0), (0, 150_000), (200, 200_000)];
    static readonly int[] crystals = [0, 10, 0, 10, 0, 10, 30];

    /// <summary>Today's present is still to be had; and it was taken.</summary>
    public Func<bool> Waits { get; init; } = () => User.UserData_GetAttendance == 0;
    public Action Taken { get; init; } = () =>
    {
        User.UserData_GetAttendance = 1;
        Json_UserData.instance.Save();
        Deeds.Count(Deed.LoginRewarded);
    };

    /// <summary>Nobody leaves without his present: closing takes it too.</summary>
    public bool Insists { get; init; }

    /// <summary>The day gets its stamp before one sees the present.</summary>
    public bool Stamps { get; init; }

    /// <summary>Keys of what stands above it, and who says it.</summary>
    public string Title { get; init; } = "Menu_Attendance";
    public string Message { get; init; } = "Attendance_Message";
    public string Host { get; init; } = "pang";

    /// <summary>One that comes with a feast goes with it.</summary>
    public Feast? Feast { get; init; }

    public int Days => Table.List.Count;

    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>For those who are new here. Whoever sent them hears that they came back.</summary>
    static Track Starter
    {
        get
        {
            var track = new Track(UI_Popup_Attendance.Starter, Json_Attendance_Starter.instance, day => Money(welcome[day].Crystals, welcome[day].Apples));
            return track with
            {
                Taken = () =>
                {
                    track.Taken();
                    World.Current.Platform.Attribution.Send("DailyReward");
                },
            };
        }
    }

    /// <summary>Begins anew after its last day. Every other day pays what the till holds.</summary>
    static Track Regular =>
        new(
            UI_Popup_Attendance.Regular,
            Json_Attendance.instance,
            day => Money(crystals[day], day % 2 == 0 ? Json_Object_Massage.instance.Get_AttendApple() : 0)
        );

    /// <summary>Of a feast: it doesn't begin anew. `flag` is the preference that remembers for a day that something was taken.</summary>
    static Track Festive(Feast feast, IAttendance table, string flag, Func<int, Present[]> gifts)
    {
        var preferences = World.Current.Platform.Preferences;
        return new(feast.Screen, table, gifts)
        {
            Waits = () => preferences.Int(flag) != Today && table.Get_CurAttend() >= 0,
            Taken = () => preferences.Set(flag, Today),
            Stamps = true,
            Title = feast.Title,
            Feast = feast,
        };
    }

    static int Today => DateOnly.FromDateTime(ServerTime.Now).DayNumber;

    public static Track Birthday =>
        Festive(Feast.BirthdayCalendar, Json_Event_1stAnniversary_Attendance.instance, "1stAnnivAttend", day =>
            [Json_Event_1stAnniversary_Attendance.instance.Rows[day].Present]
        ) with
        {
            Message = "Birthday_Calendar_Message",
            Host = "luna",
        };

    public static Track SecondBirthday =>
        Festive(Feast.SecondBirthday, Json_Event_2ndAnniversary_Attendance.instance, "2ndAnnivAttend", day =>
            Json_Event_2ndAnniversary_Attendance.instance.Rows[day].Presents
        ) with
        {
            Message = "Birthday_Costumes_Message",
            Host = "mei",
            Insists = true,
        };

    public static Track Of(string screen) => new[] { Starter, Regular, Birthday, SecondBirthday }.First(track => track.Screen == screen);

    /// <summary>Without what is none.</summary>
    static Present[] Money(int crystals, double apples) =>
        [.. new Sum[] { new(Game.Money.Crystal, crystals), new(Game.Money.Apple, apples) }.Where(sum => sum.Amount > 0)];
}
