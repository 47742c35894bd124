using System.Text.RegularExpressions;
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>Opens every screen there is, filled as its openers fill it, and looks at what would be drawn.</summary>
public partial class EveryScreenTests
{
    static readonly HashSet<string> pictures = [.. Sprites.Families.SelectMany(f => f.Names.Select(n => $"{f.Word}/{n}")), "white", ""];
    readonly Typesetter type = new(new Fonts(Path.Combine(ResourceFolder.Nearest, "fonts")));
    readonly SortedSet<string> faults = [];

    public static TheoryData<int> Languages => [.. Enumerable.Range(0, Language.All.Length)];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_picture_exists_and_every_text_fits_and_can_be_read(int language)
    {
        var world = new Resort(type: type).Open().World;
        Language.Trans_Location(language);
        StaffKind.Massage.Roster[0].Begin(3, 1, 0);
        StaffKind.Massage.Slots[0].inven_index = 0;
        Served.Cushions(1);
        RestManager.instance.Rest(StaffKind.Massage.Position, 0);
        EmployeeManager.instance.Employ(StaffKind.Massage);
        Json_Store_Package.instance.Rows.ForEach(package => package.Shop_Package_Open = 1);
        world.Play(4);
        Look(world, "the room");
        foreach (var name in world.Screens.Names.Where(n => !n.Contains("Cheat")).ToArray())
        {
            int count = 1;
            for (int i = 0; i < count; i++)
            {
                var screen = world.Screens.Get(name)!;
                var fill = Examples.Of(screen);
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

    void Look(World world, string where)
    {
        // Also what has to be scrolled to.
        foreach (var sprite in world.Screens.Visible.SelectMany(s => s.Below<Sprite>()).Where(s => !pictures.Contains(s.Picture)))
            faults.Add($"{where}: no picture {sprite.Picture}");
        // What flies in from the side has its middle outside.
        foreach (var label in world.Screens.Visible.SelectMany(s => s.Below<Label>()).Where(label => label.Showing))
        {
            float away = MathF.Abs(label.Middle.X - World.Design.X / 2),
                width = label.Size.X > 0 ? MathF.Min(label.Size.X, label.Needs.X) : label.Needs.X;
            if (away < World.Design.X / 2 && away + width / 2 > World.Design.X / 2)
                faults.Add($"{where}: reaches beyond the screen: {label.Text}");
        }
        foreach (var view in world.Screens.Visible.SelectMany(s => s.Below<ListView>()).Where(view => view.Longest > 0 && view.Content.Size.X > view.Box.X - 4))
            faults.Add($"{where}: the bar of a list lies on what it lists: {view.Content.Size.X} in {view.Box.X}");
        var list = new DrawList();
        world.Draw(list);
        foreach (var item in list.Items)
            if (item.Kind == DrawKind.Sprite && !pictures.Contains(item.Name))
                faults.Add($"{where}: no picture {item.Name}");
            else if (item.Kind == DrawKind.Text && Key().IsMatch(item.Name))
                faults.Add($"{where}: no text {item.Name}");
            else if (item is { Kind: DrawKind.Text, Size: var box } && type.Set(item.Name, item.Style!, box) is var text)
            {
                if (text.Letters.Any(letter => letter.Font != null && letter.Size < TextStyle.Smallest))
                    faults.Add($"{where}: too small to read: {item.Name}");
                if (box is { X: > 0, Y: > 0 } && (text.Size.X > box.X + 2 || text.Size.Y > box.Y + 8))
                    faults.Add($"{where}: {text.Size:0} doesn't fit into {box:0}: {item.Name}");
            }
    }

    [GeneratedRegex(@"^[A-Z][A-Za-z0-9]*(_[A-Za-z0-9]+)+$|\{\d")]
    private static partial Regex Key();
}
