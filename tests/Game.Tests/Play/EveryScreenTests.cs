using System.Text.RegularExpressions;
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// Opens every screen there is, filled as its openers fill it, and looks at what would be drawn.
public partial class EveryScreenTests
{
    static readonly HashSet<string> pictures = [.. Sprites.Families.SelectMany(f => f.Names.Select(n => $"{f.Word}/{n}")), "white", ""];
    readonly Typesetter type = new(new Fonts(Path.Combine(ResourceFolder.Nearest, "fonts")));
    readonly SortedSet<string> faults = [];

    public static TheoryData<int> Languages => [.. Enumerable.Range(0, 14)];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_picture_exists_and_every_text_fits(int language)
    {
        var world = new Resort(type: type).Open().World;
        Language.Trans_Location(language);
        StaffKind.Massage.Roster[0].Begin(3, 1, 0);
        StaffKind.Massage.Slots[0].inven_index = 0;
        Served.Cushions(1);
        RestManager.instance.Rest(StaffKind.Massage.Position, 0);
        EmployeeManager.instance.Employ(StaffKind.Massage);
        world.Play(4);
        Look(world, "the room");
        foreach (var name in world.Screens.Names.Where(n => !n.Contains("Cheat")).ToArray())
        {
            int count = 1;
            for (int i = 0; i < count; i++)
            {
                var screen = world.Screens.Get(name)!;
                var fill = Fill(screen);
                count = Math.Max(1, fill.Length);
                fill.ElementAtOrDefault(i)?.Invoke();
                screen.Show();
                world.Play(.3);
                Look(world, name);
                world.Screens.HideAll();
                world.Play(.2);
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// What a screen can show; none where it fills itself.
    static Action[] Fill(Screen screen)
    {
        var staff = StaffKind.Massage.Roster[0];
        var cushion = RestManager.instance.List_Cushions[0];
        return screen switch
        {
            UI_Facility_Menu_Detail s =>
            [
                .. new[] { RoomPlan.Massage, RoomPlan.Rest }.SelectMany(room => room.Kinds).Select(kind => (Action)(() => s.Set_Detail(kind))),
            ],
            UI_DictionaryInfo_Guest s => Each(Json_Guest.instance.Rows, s.Show_Info),
            UI_Report_Result s => Each(Json_Report.instance.Rows, s.Open_Report_Result),
            UI_Popup_Massage_Skill_Info s => Each(Enumerable.Range(0, Json_Skill_Massage.instance.Rows.Count), s.Open_Skill_Info),
            UI_Report_Zoom s => [() => s.Report_Zoom(Json_Report.instance.Rows[0])],
            UI_Facility s => [() => s.Select_Menu(0), () => s.Select_Menu(2)],
            UI_Staff s => [() => s.Select_Menu(1)],
            UI_Staff_Detail s => [() => s.Set_Staff(staff)],
            UI_Staff_Confirm s => [() => s.Ask(staff, () => { })],
            UI_Staff_DismissMessage s => [() => s.Show_Message(staff)],
            UI_Staff_Training s => [() => s.Ask(staff, () => { })],
            UI_Staff_Training_Result s => [() => s.ShowData(staff, staff.Abilities())],
            UI_Popup_CloudData s => [() => s.SetValue_CloudData("MEOW", 1234, "3/5/2026")],
            UI_Popup_Message s => [() => s.SetMessage("Popup_Guest_Message_04")],
            UI_Popup_Rest_SpeechBox s => [() => s.Show_Speech(cushion)],
            UI_Staff_Rest s => [() => s.Set_Cushion(cushion)],
            UI_Popup_AD_Rest_OneStaff s => [() => s.SetData(staff)],
            UI_Popup_AD_Rest_Complete s => [() => s.SetData(staff)],
            UI_IAPStore_NotEnough_Moneys s => Each(Money.All, money => s.Show_NotEnough_Moneys(new(money, 1234))),
            UI_Popup_AchievementBonus s => [() => s.Ask(Money.Apple, 100, _ => { })],
            RewardPopup s and not UI_Store_Confirm => [() => s.Show_GetItems(1, 50)],
            UI_Store_Confirm s => [() => s.Buy_Complete(Money.Crystal, 50)],
            _ => [],
        };
    }

    static Action[] Each<T>(IEnumerable<T> items, Action<T> show) => [.. items.Select(item => (Action)(() => show(item)))];

    void Look(World world, string where)
    {
        var list = new DrawList();
        world.Draw(list);
        foreach (var item in list.Items)
            if (item.Kind == DrawKind.Sprite && !pictures.Contains(item.Name))
                faults.Add($"{where}: no picture {item.Name}");
            else if (item.Kind == DrawKind.Text && Key().IsMatch(item.Name))
                faults.Add($"{where}: no text {item.Name}");
            else if (item is { Kind: DrawKind.Text, Size: { X: > 0, Y: > 0 } box } && type.Set(item.Name, item.Style!, box).Size is var size)
                if (size.X > box.X + 2 || size.Y > box.Y + 8)
                    faults.Add($"{where}: {size:0} doesn't fit into {box:0}: {item.Name}");
    }

    [GeneratedRegex(@"^[A-Z][A-Za-z0-9]*(_[A-Za-z0-9]+)+$|\{\d")]
    private static partial Regex Key();
}
