using System.Numerics;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class LineTests
{
    readonly Resort resort = new Resort().Open(bare: true);

    /// <summary>From the front.</summary>
    static List<Guest_BehaviourTree> Waiting =>
        [.. Pooling_Guest.instance.List_Guest.Where(g => g is { On: true, GS: Guest_State.Waiting }).OrderByDescending(g => g.Y)];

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
        var feet = Waiting.ConvertAll(g => g.Position);
        Assert.True(feet.Count >= guests);
        foreach (var behind in feet)
        foreach (var front in feet.Where(f => f.Y > behind.Y))
            Assert.True(MathF.Abs(front.X - behind.X) > 60 || front.Y - behind.Y > 50, $"{front} hides {behind}");
    }

    [Fact]
    public void The_first_who_fits_leaves_the_line_and_the_others_move_up()
    {
        Come(4);
        var line = Waiting;
        var places = line.ConvertAll(g => g.Position);
        Served.Furnish();
        Assert.Equal(Guest_State.Coming, line[0].GS);
        resort.World.Play(15);
        Assert.Equal(Guest_State.Prepared, line[0].GS);
        for (int i = 1; i < line.Count; i++)
            Assert.Equal(places[i - 1], line[i].Position);
    }
}
