using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The calendar of login rewards: one a day, whether the player comes back or never leaves.</summary>
[Popup(Regular)]
[Popup(Starter)]
public sealed class UI_Popup_Attendance : Popup
{
    public const string Regular = "UI-Popup_Attendance",
        Starter = "UI-Popup_Starter_Attendance";
    const float Wide = 868;

    readonly Stack foot = Row();
    readonly Node days = new() { Size = new(Wide, 2 * AttendanceDay.Tall + 16) };
    Track track = null!;

    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>Today's reward is still to be had.</summary>
    public static bool Waits => User.UserData_GetAttendance == 0;

    /// <summary>The first days have a calendar of their own.</summary>
    public static string Today => User.UserData_D_Day < 3 || Json_Attendance_Starter.instance.Check_Starter() ? Starter : Regular;

    protected override Node Layout()
    {
        track = Name == Starter ? Track.Starter : Track.Regular;
        ShowData_Attendance();
        return Panel("Menu_Attendance", 980, Welcome(), days, foot);
    }

    static Skin Welcome() =>
        new("stage", Wide, 250)
        {
            Clips = true,
            Kids =
            [
                new Sprite("portrait/business/pang", 380).At(190, 140),
                new Words(Type.Message.Left(), "Attendance_Message") { Size = new(440, 150) }.At(620, 92),
                Icon("gift", 96).At(376, 196),
            ],
        };

    public void ShowData_Attendance()
    {
        if (Waits)
            track.Table.Reset_Attend();
        int today = Waits ? track.Table.Get_CurAttend() : -1;
        days.Clear();
        for (int day = 0; day < Track.Days; day++)
        {
            var cell = days.Add(new AttendanceDay(track, day, day == today));
            cell.At(day % 4 * (AttendanceDay.Wide + 16) + cell.Size.X / 2, day / 4 * (AttendanceDay.Tall + 16) + cell.Size.Y / 2);
        }
        foot.Clear();
        foot.Add<Node>(Waits ? Button("Daily_Quest_Button_03", Get_Attendance, Tone.Buy, 360) : Heading("Shop_Message_01"));
    }

    /// <summary>The day begins with it: nobody leaves without his reward.</summary>
    public void Check_Attendance()
    {
        ClosesOnBack = ClosesBeside = false;
        foreach (var button in Front.Below<CloseButton>())
            button.On = false;
    }

    /// <summary>Marks the day, and what it pays is underway from now on.</summary>
    void Get_Attendance()
    {
        Click();
        if (!Waits)
            return;
        int day = track.Table.Get_CurAttend();
        var card = UIManager.Open<UI_Popup_Attendance_GetReward>();
        card.Show_GetItems([.. track.Gifts(day)]);
        track.Table.List[day].Attend_Reward_Get = 1;
        track.Table.Save();
        User.UserData_GetAttendance = 1;
        Json_UserData.instance.Save();
        Deeds.Count(Deed.LoginRewarded);
        ShowData_Attendance();
    }
}

/// <summary>A day of the calendar. The last one takes the place of two.</summary>
public sealed class AttendanceDay : Node
{
    public const float Wide = 205,
        Tall = 236;

    public AttendanceDay(Track track, int day, bool today)
    {
        bool taken = track.Table.List[day].Attend_Reward_Get == 1;
        var gifts = track.Gifts(day).ToArray();
        float middle = (day == Track.Days - 1 ? 2 * Wide + 16 : Wide) / 2;
        Size = new(2 * middle, Tall);
        Add(
            new Skin(
                today ? "card-on"
                : taken ? "card-done"
                : "card"
            )
            {
                Grow = new(1),
            }
        );
        Add(new Words(Type.Name, "Popup_Attend_Reward_01", day + 1) { Size = new(Wide - 24, 44) }).At(middle, 34);
        // Two kinds stand side by side where there is room, and else one before the other.
        float apart = middle > Wide ? 150 : 56;
        foreach (var (n, (kind, amount)) in gifts.Index())
        {
            float aside = apart * (n - (gifts.Length - 1) / 2f);
            Add(new Sprite("icon/" + kind.Icon, gifts.Length == 1 || middle > Wide ? 104 : 78) { Alpha = taken ? .45f : 1 }).At(middle + aside, 108);
            var text = Line(Type.Number.At(29), $"{Texts.Icon(kind.Icon)} {Calcuration_Value.Change_Value(amount)}", Wide - 24, 40);
            Add(text).At(middle > Wide ? middle + aside : middle, middle > Wide || gifts.Length == 1 ? 194 : 174 + 36 * n);
        }
        if (taken)
            Add(Icon("check", 92)).At(middle, 108);
    }
}
