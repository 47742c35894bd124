/*
 * Runs the game once for each language and kind of player and gathers missing pictures, missing
 * texts and bad layout, to be told together at the end. The open rooms come first, then the
 * screens one after another; each is played for a moment and handed to Look. Look walks the nodes
 * and also the draw list, and passes words to Read, which sets them again with the typesetter the
 * world itself uses. Each screen is hidden before the next is filled, so that a fault is told with
 * the right place.
 */
using System.Numerics;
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
    /// <summary>
    /// The fault is the key, and the value is the place where it was first seen.
    /// </summary>
    readonly Dictionary<string, string> faults = [];

    /// <summary>
    /// Pairs each language with both players: three languages would make six runs.
    /// </summary>
    public static MatrixTheoryData<int, bool> Players => new(Enumerable.Range(0, Language.All.Length), [false, true]);

    /// <summary>A newcomer sees them on a quiet day, and somebody rich in spring, when several feasts are on.</summary>
    [Theory]
    [MemberData(nameof(Players))]
    public void Every_picture_exists_and_every_text_fits_and_can_be_read(int language, bool rich)
    {
        var world = new Resort(now: rich ? new(2026, 5, 2, 12, 0, 0) : null, type: type).Open().World;
        Language.Trans_Location(language);
        if (rich)
        {
            HeadStart.To(1500);
            world.Platform.Settings = new() { CodeServer = "https://mewbay.example", PrivacyPolicy = "https://mewbay.example" };
            // Some feasts begin on the player's second day.
            Json_UserData.instance.UserData.UserData_D_Day = 2;
            Json_Report.instance.Rows.ForEach(report => report.Report_Get = 1);
            Json_Guest.instance.Rows.ForEach(guest => guest.Guest_Get = 1);
            Album.Photographs.ForEach(photo => photo.Polaroid_Complete = 1);
        }
        Json_Store_Package.instance.Rows.ForEach(package => package.Shop_Package_Open = 1);
        world.Play(4);
        // Rooms that are still closed are passed over, so how many are seen depends on the player.
        foreach (var room in ScreenControl.instance.Rooms.Where(room => room.Open))
        {
            ScreenControl.instance.Jump(room.Plan.Number);
            world.Play(1);
            Look(world, $"the {room.Plan.Word}");
        }
        foreach (var name in world.Screens.Names.Where(n => !n.Contains("Cheat")).ToArray())
        {
            // How many examples a screen has is known only once it has been fetched, so the loop
            // starts with one and corrects the count inside. Three examples give the passes 0, 1
            // and 2. With none, Math.Max keeps the count at 1, ElementAtOrDefault gives null, and
            // the screen is shown once as it is.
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
        Assert.True(faults.Count == 0, string.Join('\n', faults.Select(fault => $"{fault.Value}: {fault.Key}")));
    }

    void Look(World world, string where)
    {
        Node[] shown = [UIManager.instance, .. world.Screens.Visible];
        // Also what has to be scrolled to.
        foreach (var sprite in shown.SelectMany(s => s.Below<Sprite>()).Where(s => !pictures.Contains(s.Picture)))
            Fault($"no picture {sprite.Picture}");
        foreach (var label in shown.SelectMany(s => s.Below<Label>()).Where(label => label.Showing))
        {
            Read(label.Text, label.Style, label.Box);
            // What flies in from the side has its middle outside.
            float away = MathF.Abs(label.Middle.X - World.Design.X / 2),
                width = label.Box.X > 0 ? MathF.Min(label.Box.X, label.Needs.X) : label.Needs.X;
            // The width is what the text needs, but no more than its box. On a screen 1000 wide, a
            // label with its middle at 900 is 400 away; if it needs 250, it reaches 400 + 125 =
            // 525, which is more than 500 and a fault. With its middle at 1100 it is passed over.
            if (away < World.Design.X / 2 && away + width / 2 > World.Design.X / 2)
                Fault($"reaches beyond the screen: {label.Text}");
        }
        // A list that can be scrolled has to leave 4 free for the bar: in a box 300 wide, contents
        // of 296 pass and 297 don't.
        foreach (var view in shown.SelectMany(s => s.Below<ListView>()).Where(view => view.Longest > 0 && view.Content.Size.X > view.Box.X - 4))
            Fault($"the bar of a list lies on what it lists: {view.Content.Size.X} in {view.Box.X}");
        foreach (var money in world.Screens.Visible.SelectMany(s => s.Below<PriceButton>()).Where(b => b.Showing).Select(b => b.Price.Money).Distinct())
            if (!ResourcesManager.instance.Wallet[money].On)
                Fault($"sells for {money.Icon}, and no counter says how much there is");
        // The nodes above include what is scrolled away; the draw list adds what the world draws
        // outside the screens. For a text item, Name holds the words.
        var list = new DrawList();
        world.Draw(list);
        foreach (var item in list.Items)
            if (item.Kind == DrawKind.Sprite && !pictures.Contains(item.Name))
                Fault($"no picture {item.Name}");
            else if (item.Kind == DrawKind.Text)
                Read(item.Name, item.Style!, item.Size);

        void Read(string words, TextStyle style, Vector2 box)
        {
            if (Key().IsMatch(words))
                Fault($"no text {words}");
            var text = type.Set(words, style, box);
            // Glyph 0 is what a font gives for a letter it doesn't have.
            if (text.Letters.Any(letter => letter is { Font: not null, Glyph: 0 }))
                Fault($"none of the fonts in Art/Text/Fonts has all letters of: {words}");
            if (text.Letters.Any(letter => letter.Font != null && letter.Size < TextStyle.Smallest))
                Fault($"too small to read: {words}");
            // A box without width or height sets no limit. Otherwise 2 across and 8 down are
            // allowed: in a box of 100 by 40, a text of 102 by 48 still passes.
            if (box is { X: > 0, Y: > 0 } && (text.Size.X > box.X + 2 || text.Size.Y > box.Y + 8))
                Fault($"{text.Size:0} doesn't fit into {box:0}: {words}");
        }

        // Told once: what lies behind a screen is seen with each.
        void Fault(string what) => faults.TryAdd(what, where);
    }

    /// <summary>
    /// Finds a key shown in place of its text, and a gap nobody filled. The first half must match
    /// the whole text: "Manual_Back" is found, "Back" isn't. The second finds "{0" anywhere.
    /// </summary>
    [GeneratedRegex(@"^[A-Z][A-Za-z0-9]*(_[A-Za-z0-9]+)+$|\{\d")]
    private static partial Regex Key();
}
