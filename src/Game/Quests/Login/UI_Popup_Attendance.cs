/*
 * Draws a calendar of daily presents and hands out today's. The popup's name picks a Track, which
 * supplies the table, the gifts and the rules; ShowData_Attendance builds one AttendanceDay for
 * each day from it. The button, today's cell and, on a track that insists, closing itself lead to
 * Get_Attendance. That books the presents, marks and saves the day, redraws, and opens the present
 * card, at once or after the stamp. When the card closes, the calendar goes with it.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The calendar of login rewards: one a day, whether the player comes back or never leaves.</summary>
[Popup(Regular)]
[Popup(Starter)]
[Popup(Birthday)]
[Popup(SecondBirthday)]
public sealed class UI_Popup_Attendance : Popup
{
    public const string Regular = "UI-Popup_Attendance",
        Starter = "UI-Popup_Starter_Attendance",
        Birthday = "UI-Popup_1stAnniversary_Attend",
        SecondBirthday = "UI-Popup_2ndAnniversary_Attend",
        PresentCard = "UI-Popup_Attendance_GetReward";
    /// <summary>
    /// Exactly one row of cells: 4 * 205 + 3 * 16 = 868. It has to change along with the sizes in
    /// AttendanceDay.
    /// </summary>
    const float Wide = 868,
        Tallest = 1040;

    readonly Stack foot = Row();
    readonly Node page = new();
    AttendanceDay[] cells = [];
    Track track = null!;

    /// <summary>Today's login is still to be rewarded.</summary>
    public static bool Waits => Track.Of(Regular).Waits();

    /// <summary>The first days have a calendar of their own.</summary>
    public static string Today =>
        Json_UserData.instance.UserData.UserData_D_Day < 3 || Json_Attendance_Starter.instance.Check_Starter() ? Starter : Regular;

    /// <summary>The day begins with it: nobody leaves without his reward.</summary>
    public static void Greet() => UIManager.Open<UI_Popup_Attendance>(Today)!.Check_Attendance();

    protected override Node Layout()
    {
        track = Track.Of(Name);
        // Needs the track, and fills page and foot before the panel takes them in.
        ShowData_Attendance();
        var panel = Panel(track.Title, 980, Welcome(), page, foot);
        if (track.Feast is { } feast)
            panel.Add(Until(feast.Until));
        return panel;
    }

    Skin Welcome() =>
        new("stage", Wide, 250)
        {
            Clips = true,
            Kids =
            [
                new Sprite("portrait/business/" + track.Host, 380).At(190, 140),
                new Words(Type.Message.Left(), track.Message) { Size = new(440, 150) }.At(620, 92),
                Icon("gift", 96).At(376, 196),
            ],
        };

    public void ShowData_Attendance()
    {
        bool waits = track.Waits();
        // Reset only while a present waits, and before the current day and the cells are read. The
        // redraw after a claim skips it, so the day just taken still shows as taken.
        if (waits)
            track.Table.Reset_Attend();
        // With -1 no cell is lit or can be tapped, and a long list opens at its first day.
        int today = waits ? track.Table.Get_CurAttend() : -1;
        cells = Enumerable.Range(0, track.Days).Select(day => new AttendanceDay(track, day, day == today) { Tap = day == today ? Get_Attendance : null }).ToArray();
        // Rounded up: 7 days make (7 + 3) / 4 = 2 rows, 2 * 252 - 16 = 488 high. Four rows (992)
        // still fit under Tallest; from the 17th day on the page scrolls.
        int rows = (track.Days + AttendanceDay.Across - 1) / AttendanceDay.Across;
        var days = new Node { Size = new(Wide, rows * (AttendanceDay.Tall + AttendanceDay.Gap) - AttendanceDay.Gap) };
        // Cells are placed by their middle. Taking half of each cell's own size keeps the wide
        // last one flush with its column: day 6 of 0 to 6 lies at 2 * 221 + 213 = 655 and ends at
        // 868.
        foreach (var (day, cell) in cells.Index())
            days.Add(cell)
                .At(
                    day % AttendanceDay.Across * (AttendanceDay.Wide + AttendanceDay.Gap) + cell.Size.X / 2,
                    day / AttendanceDay.Across * (AttendanceDay.Tall + AttendanceDay.Gap) + cell.Size.Y / 2
                );
        page.Clear();
        page.Size = new(Wide, Math.Min(Tallest, days.Size.Y));
        if (days.Size.Y <= Tallest)
            page.Add(days);
        else
            page.Add(new ListView(Wide + 32, Tallest, Column(days))).Reveal(cells[Math.Max(0, today)], 0);
        foot.Clear();
        foot.Add<Node>(
            waits ? Button("Daily_Quest_Button_03", Get_Attendance, Tone.Buy, 360)
            : track.Table.Get_CurAttend() < 0 || track.Feast is { } feast && SeasonTime.IsLastDay(feast.Window) ? Taken
            : Heading("Shop_Message_01")
        );
    }

    public void Check_Attendance()
    {
        // Nothing here turns these back on. The way out is to take the present, whose card hides
        // the calendar.
        ClosesOnBack = ClosesBeside = false;
        foreach (var button in Front.Below<CloseButton>())
            button.On = false;
    }

    /// <summary>Marks the day, and what it brings is the player's from now on.</summary>
    void Get_Attendance()
    {
        Click();
        // Asked again because several ways lead here; after the first claim Waits is false and
        // nothing is paid twice.
        if (!track.Waits())
            return;
        int day = track.Table.Get_CurAttend();
        // Kept as one array, so that the card shows what was booked: Gifts works its answer out
        // anew on every call, and the regular track's apples depend on the till.
        Present[] presents = [.. track.Gifts(day).Select(present => present.OrCrystals)];
        var money = Present.Book(presents);
        track.Table.List[day].Attend_Reward_Get = 1;
        track.Table.Save();
        // Has to come before the redraw, which asks Waits whether to offer the button again.
        track.Taken();
        ShowData_Attendance();
        if (!track.Stamps)
        {
            Show(presents, money);
            return;
        }
        // It closes with the card of the present, and not before.
        (Front.Deaf, ClosesOnBack, ClosesBeside) = (true, false, false);
        // The redraw has replaced the cells. This is the new one, built as taken, and only such a
        // cell carries the stamp.
        cells[day].Stamp(() => Show(presents, money));
    }

    void Show(Present[] presents, Delivery[] money)
    {
        var card = UIManager.Open<UI_Popup_Present>(PresentCard)!;
        card.Show_Given(presents, money);
        card.Closed += _ => Hide();
    }

    protected override void Close()
    {
        // Closing turns into claiming, and the popup stays open for the card. By then Taken has
        // made Waits false, so the next attempt closes it. Abandon keeps the same rule.
        if (track.Insists && track.Waits())
            Get_Attendance();
        else
            base.Close();
    }

    protected override void Abandon(Closing why)
    {
        if (track.Insists && track.Waits())
            Get_Attendance();
        else
            base.Abandon(why);
    }
}

/// <summary>A day of the calendar. The last one takes all the room that its row has left.</summary>
public sealed class AttendanceDay : Button
{
    public const int Across = 4;
    public const float Wide = 205,
        Tall = 236,
        Gap = 16;

    public AttendanceDay(Track track, int day, bool today)
    {
        bool taken = track.Table.List[day].Attend_Reward_Get == 1;
        var gifts = track.Gifts(day);
        // The last of seven days has index 6 and spans 4 - 6 % 4 = 2 cells, 426 wide; the last of
        // eight spans just one.
        int cells = day == track.Days - 1 ? Across - day % Across : 1;
        float middle = (cells * (Wide + Gap) - Gap) / 2;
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
        // Two kinds stand side by side where there is room, and else one before the other; beside a thing one doesn't look at money.
        bool room = cells > 1;
        float apart = room ? 2 * middle / gifts.Length : 56;
        // In a narrow cell the first gift that isn't money is the only picture shown; sums beside
        // it keep their line of text.
        var thing = room ? null : Array.Find(gifts, gift => gift is not Sum);
        // A thing has all the room down to the line about the money.
        (float high, Vector2 window) =
            thing == null ? (108, new(gifts.Length == 1 || room ? 104 : 78))
            : gifts.Length == 1 ? (138, new(160, 144))
            : (116f, new Vector2(160, 104));
        foreach (var (n, gift) in gifts.Index())
        {
            // Spreads the gifts evenly around the middle: two in a narrow cell stand at -28 and
            // +28, two in a cell 426 wide at -106.5 and +106.5.
            float aside = apart * (n - (gifts.Length - 1) / 2f);
            var picture = Add(gift.Picture(window)).At(thing == null ? middle + aside : middle, high);
            (picture.On, picture.Alpha) = (thing == null || thing == gift, taken ? .45f : 1);
            var text = Line(Type.Name with { Wrap = room }, gift is Sum || room ? gift.Line : "", (room ? apart : Wide) - 24, room ? 74 : 40);
            Add(text).At(room ? middle + aside : middle, room || gifts.Length == 1 || thing != null ? 198 : 174 + 36 * n);
        }
        if (taken)
            Add(stamp).At(middle, high);
    }

    readonly Sprite stamp = Icon("check", 92);

    /// <summary>It comes down with a thump, and then there is something to see.</summary>
    public void Stamp(Action then)
    {
        // Starts at one and a half times its size and settles to 1; `then` runs half a second
        // after the confetti.
        stamp.Scale = new(1.5f);
        stamp
            .ScaleTo(1, 1, Ease.OutElastic)
            .Then(() =>
            {
                Sfx.Get_Dictionary.Play();
                Effects.Rise(this, "fx/confetti-1", 12);
                After(.5, then);
            });
    }
}
