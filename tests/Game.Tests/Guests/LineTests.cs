/*
 * Plays a bare resort and checks how waiting guests queue up: their spacing, who stays invisible
 * behind the door, who moves up and how they react to a tap. Come spawns guests and lets time
 * pass; Waiting and Seen then query the static guest pool anew on each access. A test that
 * compares before and after must therefore keep the list in a local before it moves the world.
 * xUnit builds the class again for each test case, so each one starts with its own Resort.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class LineTests
{
    readonly Resort resort = new Resort().Open(bare: true);

    /// <summary>From the front.</summary>
    static List<Guest_BehaviourTree> Waiting =>
        [.. Pooling_Guest.instance.List_Guest.Where(g => g is { On: true, GS: Guest_State.Waiting }).OrderByDescending(g => g.Y)];

    /// <summary>The others are behind the door.</summary>
    static List<Guest_BehaviourTree> Seen => Waiting.FindAll(g => g.Alpha > 0);

    /// <summary>
    /// Spawns them in one go and only then lets 25 pass, so that they have walked to their places
    /// before a test reads positions. More than the requested number may be waiting afterwards.
    /// </summary>
    void Come(int guests)
    {
        for (int i = 0; i < guests; i++)
            GameManager.instance.Spawn_Guest(0);
        resort.World.Play(25);
    }

    /// <summary>A face is about 60 wide and 50 high and lies 126 above the feet; who stands further down the screen stands in front.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(12)]
    [InlineData(20)]
    public void No_face_hides_another_in_the_line(int guests)
    {
        Come(guests);
        Assert.True(Waiting.Count >= guests);
        var feet = Seen.ConvertAll(g => g.Position);
        // The expected number comes from Waiting.Count, not from guests, because extra ones may
        // have come. With 20 waiting, Min(12, 20) lets 12 be seen.
        Assert.Equal(Math.Min(12, Waiting.Count), feet.Count);
        // Compares pairs with a strictly larger Y in front, which leaves out a guest paired with
        // himself. Feet at (500, 700) and (540, 730) would fail, being 40 apart sideways and 30 in
        // depth.
        foreach (var behind in feet)
        foreach (var front in feet.Where(f => f.Y > behind.Y))
            Assert.True(MathF.Abs(front.X - behind.X) > 60 || front.Y - behind.Y > 50, $"{front} hides {behind}");
    }

    /// <summary>From ears to feet a cat is about 170 high, and 100 wide.</summary>
    [Fact]
    public void In_the_aisle_nobody_stands_right_before_somebody_else()
    {
        Come(9);
        var aisle = Seen.ConvertAll(g => g.Position).FindAll(feet => feet.Y > 640);
        // Without this an empty aisle would pass, as the loops below would have nothing to
        // compare.
        Assert.True(aisle.Count > 6);
        foreach (var behind in aisle)
        foreach (var front in aisle.Where(feet => feet.Y > behind.Y))
            Assert.True(MathF.Abs(front.X - behind.X) >= 100 || front.Y - behind.Y >= 170, $"{front} hides {behind}");
    }

    [Fact]
    public void Who_waits_behind_the_door_comes_in_when_there_is_room()
    {
        Come(15);
        // Kept before anybody leaves, since the same guests are examined again once they have come
        // in.
        var outside = Waiting.FindAll(g => g.Alpha == 0);
        Assert.Equal(Waiting.Count - 12, outside.Count);
        Assert.All(outside, g => Assert.True(g.Deaf));
        // As many leave as wait outside, beginning with the largest Y. Seen is evaluated once into
        // a list of its own, so Leave may change the queue during the loop.
        Seen.Take(outside.Count).ToList().ForEach(WaitingManager.instance.Leave);
        resort.World.Play(15);
        Assert.All(outside, g => Assert.True(g is { Alpha: 1, Deaf: false } && g.Y > 520, $"{g.Position}"));
    }

    /// <summary>Also when only three different ones can come.</summary>
    [Fact]
    public void Nobody_waits_beside_his_double_or_blinks_in_step_with_him()
    {
        for (int i = 0; i < Json_Guest.instance.Rows.Count; i++)
            Json_Guest.instance.Rows[i].Guest_Open = i < 3 ? 1 : 0;
        for (int i = 0; i < 10; i++)
        {
            GameManager.instance.Spawn_Guest(0);
            resort.World.Play(.5);
        }
        resort.World.Play(15);
        var line = WaitingManager.instance.Line.Cast<Guest_BehaviourTree>().ToList();
        Assert.True(line.Count >= 10);
        // Only neighbours are compared; with three kinds for ten or more places, the same one must
        // return further down the line.
        for (int i = 1; i < line.Count; i++)
            Assert.NotEqual(line[i - 1].data_Guest, line[i].data_Guest);
        // All have to stop at once.
        WaitingManager.instance.Leave(line[0]);
        resort.World.Play(5);
        var drawn = new DrawList();
        resort.World.Draw(drawn);
        var breaths = new List<float>();
        foreach (var item in drawn.Items)
            if (item is { Kind: DrawKind.Figure, Clip: "Idle" })
                breaths.Add(MathF.Round(item.Time, 1));
        // Times are rounded to tenths, so nearly equal ones count as the same. Ten idle figures
        // need at least eight different times, and an empty list fails because 0 isn't greater
        // than 0.
        Assert.True(breaths.Distinct().Count() > breaths.Count * .7f, string.Join(' ', breaths));
    }

    [Fact]
    public void Who_waits_answers_a_tap()
    {
        Come(2);
        var first = Waiting[0];
        resort.World.Input.Tap(first.Middle);
        resort.World.Play(.2);
        Assert.Contains(first.Below<Emitter>(), hearts => hearts.Pictures.Contains("fx/heart"));
        Assert.Equal(Guest_State.Waiting, first.GS);
    }

    [Fact]
    public void The_first_who_fits_leaves_the_line_and_the_others_move_up()
    {
        Come(4);
        var line = Waiting;
        var places = line.ConvertAll(g => g.Position);
        Served.Furnish();
        // Nothing is played between Furnish and this check, so equipping the table has to call the
        // first guest at once.
        Assert.Equal(Guest_State.Coming, line[0].GS);
        resort.World.Play(15);
        Assert.Equal(Guest_State.Prepared, line[0].GS);
        // The places were noted before the first one left, so each guest must now stand exactly
        // where the one ahead of him stood.
        for (int i = 1; i < line.Count; i++)
            Assert.Equal(places[i - 1], line[i].Position);
    }
}
