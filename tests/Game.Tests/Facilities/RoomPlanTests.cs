/*
 * Adds an invented room, the grove, to the plans of the game and checks that opening, furnishing,
 * earning, lamps and the shop menu follow from its RoomPlan alone. Wood supplies the furniture,
 * and the constructor registers a main scene that holds the grove before the resort is opened.
 * From then on the room is reached by its number, 7, and OpenIt pays for it and taps its sign. The
 * last test leaves the grove aside and looks at what is drawn beside each ordinary room in a wide
 * window.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>A room is its plan: one that the game doesn't have finds its way into the menu, the till, the light and the swipe by itself.</summary>
public class RoomPlanTests
{
    sealed class Bamboo : Data_Object;

    /// <summary>Four mirrors that are alike, and a pool.</summary>
    sealed class Wood : IFurniture
    {
        /// <summary>
        /// The order counts: the number of a piece and its place in All both follow from the
        /// position of its key.
        /// </summary>
        public IReadOnlyList<string> Keys { get; } = ["Grove_Mirror_01", "Grove_Mirror_02", "Grove_Mirror_03", "Grove_Mirror_04", "Grove_Rug"];
        public IReadOnlyList<Data_Object> All { get; }

        /// <summary>
        /// Two models for each key. The rug is the fifth key, so k is 4 and its models are 90500
        /// and 90501; the third mirror has 90300 and 90301.
        /// </summary>
        public Wood() =>
            All = [
                .. Keys.SelectMany(
                    (key, k) =>
                        Enumerable
                            .Range(0, 2)
                            .Select(p => new Bamboo
                            {
                                index = 90100 + 100 * k + p,
                                add_ability = 7,
                                add_honor = 3,
                                img_num = (key.EndsWith("Rug") ? "rug/" : "mirror/") + (p == 0 ? "01-tide" : "02-linen"),
                            })
                ),
            ];

        /// <summary>
        /// Works because All holds exactly two pieces for each key, in the order of Keys.
        /// </summary>
        public IReadOnlyList<Data_Object> this[string key] => All.Skip(2 * Keys.ToList().IndexOf(key)).Take(2).ToList();

        /// <summary>
        /// At most one of the two models is in use. What the resort earns is added up again
        /// afterwards, as it depends on the choice.
        /// </summary>
        public void Json_Equip(string key, int number)
        {
            for (int i = 0; i < 2; i++)
                this[key][i].set = i == number ? 1 : 0;
            Data_Counter.instance.SetCur_AppleValue();
        }
    }

    /// <summary>
    /// Shared by all tests of the class, because the static plan refers to it.
    /// </summary>
    static readonly Wood wood = new();

    /// <summary>
    /// The rug alone is marked as earning. Whether the room is open is kept in a field of the
    /// user's data that the plan reaches by reference.
    /// </summary>
    static readonly RoomPlan grove = new(7, "Grove")
    {
        At = 2,
        Name = "Room_Waterpark",
        Tab = 7,
        Money = Money.Shell,
        Furniture = () => wood,
        Flat = [new("rug", 540, 1300, "Grove_Rug") { Earns = true }],
        Standing = [.. Enumerable.Range(0, 4).Select(i => new Place("mirror", 200 + 200 * i, 900, $"Grove_Mirror_0{i + 1}"))],
        Lamps = [new(540, 150)],
        Trash = [new(300, 1600)],
        Opening = new(40, user => ref user.UserData_Fishing_Open_Dock, Report.SalonOpens, Deed.SalonOpened),
    };

    readonly World world;
    readonly Room room;

    static double Honor => Money.Honor.Owned;

    public RoomPlanTests()
    {
        // The pieces outlive a test, so what an earlier one gave or set is taken back first.
        foreach (var piece in wood.All)
            (piece.get, piece.set) = (0, 0);
        var resort = new Resort();
        world = resort.World;
        // Has to happen between making the resort and opening it, so that the scene that opens
        // already knows the grove.
        world.Scenes.Register("Main", () => new MainScene([.. RoomPlan.All, grove]));
        resort.Open();
        room = ScreenControl.instance[7];
    }

    void OpenIt()
    {
        ScreenControl.instance.Jump(7);
        // Brings Honor to exactly 40, the price of the room, whatever was owned before.
        Money.Honor.Get(40 - Honor);
        world.Input.Tap(new(540, 1590));
        world.Play(2);
    }

    [Fact]
    public void Its_sign_opens_it_for_Honor_while_the_game_runs()
    {
        ScreenControl.instance.Jump(7);
        Assert.EndsWith(" 40", room.Sign!.Below<Label>().Single().Text);
        // The same tap as in OpenIt, but without the Honor for it: the room stays shut.
        world.Input.Tap(new(540, 1590));
        world.Play(2);
        Assert.False(room.Open);

        OpenIt();
        Assert.True(room.Open);
        Assert.Equal(1, Json_UserData.instance.UserData.UserData_Fishing_Open_Dock);
        Assert.Equal(1, Json_Report.instance[Report.SalonOpens].Report_Check_num);
        Assert.Empty(room.Below<BuildingSite>());
    }

    [Fact]
    public void What_is_given_for_it_stands_there_earns_and_is_on_sale()
    {
        OpenIt();
        double honor = Honor;
        int earned = Data_Counter.instance.Cur_AppleValue;
        // 90501 is the second rug, 90101 the second model of the first mirror for all four
        // mirrors, and 90300 the first model of the third mirror alone.
        new Piece(90501).Give();
        new Piece(90101, everywhere: true).Give();
        new Piece(90300).Give();
        world.Play(1);
        // One rug, four mirrors and one more mirror are 6 pieces with 3 Honor each. Only the rug
        // earns, so apples grow by 7 once.
        Assert.Equal(honor + 6 * 3, Honor);
        Assert.Equal(earned + 7, Data_Counter.instance.Cur_AppleValue);

        // Four mirrors are four.
        string[] Standing() => [.. room.Floor.Below<Sprite>().Where(s => s.Picture.StartsWith("mirror/")).OrderBy(s => s.X).Select(s => s.Picture)];
        // From left to right. The third mirror was changed back to tide after all had become
        // linen, and the number before the model's name is gone from the picture.
        Assert.Equal(["mirror/linen", "mirror/linen", "mirror/tide", "mirror/linen"], Standing());
        Assert.Single(room.Back.Below<Sprite>(), s => s.Picture == "rug/linen");
        Assert.Single(room.Air.Below<Sprite>(), s => s.Picture == "glow/lamp" && s.Parent is Daylight);

        var menu = UIManager.Open<UI_Facility>();
        menu.Select_Menu(7);
        world.Play(1);
        // One card for each key, not for each model.
        Assert.Equal(5, menu.Below<ItemCard>().Count());
    }

    /// <summary>So much of the neighbours a maximised window shows, also where there are none.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Beside_no_room_a_wide_window_ends_in_darkness(bool open)
    {
        const float beside = 1213;
        var world = new Resort().Open().World;
        foreach (var room in ScreenControl.instance.Rooms)
        {
            // The second case opens what is still closed, so each room is looked at both as it
            // starts and open.
            if (open && !room.Open)
                room.OpenUp();
            ScreenControl.instance.Jump(room.Plan.Number);
            world.Play(1);
            var list = new DrawList();
            world.Draw(list, beside);
            // One unit inside the outer edges: -1212 on the left and as far beyond the design
            // width on the right.
            foreach (float x in new[] { 1 - beside, World.Design.X + beside - 1 })
                Assert.True(list.Items.ToArray().Any(item => Covers(item, new(x, 100))), $"{room.Plan.Word} at {x}");
        }
    }

    /// <summary>A wall or a sky does, and no light that lies on them.</summary>
    static bool Covers(DrawItem item, Vector2 place)
    {
        // Two opposite corners of the drawn sprite. A mirrored one has them the other way round,
        // hence Min and Max below.
        Vector2 a = item.At.Translation,
            b = Vector2.Transform(item.Size, item.At);
        return item is { Kind: DrawKind.Sprite, Blend: Blend.Normal, Name: not "white" }
            && new Area(Math.Min(a.X, b.X), Math.Min(a.Y, b.Y), Math.Max(a.X, b.X), Math.Max(a.Y, b.Y)).Has(place);
    }
}
