using Mewbay.Desktop;
using Microsoft.Xna.Framework;
using Xunit;

namespace Mewbay.Tests;

public class PlaceTests
{
    /// <summary>Two screens side by side, with a task bar below the first; the frame is 1 wide, its title bar 20 high.</summary>
    [Theory]
    [InlineData(300, 100, 300, 100)]
    [InlineData(300, 900, 300, 239)]
    [InlineData(300, -50, 300, 20)]
    [InlineData(1900, 100, 1921, 100)]
    [InlineData(5000, 5000, 2699, 223)]
    public void The_whole_window_comes_onto_a_screen(int x, int y, int seenX, int seenY) =>
        Assert.Equal(
            new Point(seenX, seenY),
            WindowPlace.Within([new(0, 0, 1920, 1040), new(1920, 0, 1280, 1024)], new(x, y, 500, 800), (1, 20, 1, 1))
        );

    [Fact]
    public void Of_a_window_that_is_larger_than_the_screen_one_can_grip_the_title_bar() =>
        Assert.Equal(new Point(0, 20), WindowPlace.Within([new(0, 0, 800, 600)], new(200, 300, 1000, 900), (0, 20, 0, 0)));

    [Theory]
    [InlineData(800, 580, true)]
    [InlineData(800, 600, false)]
    [InlineData(900, 500, false)]
    [InlineData(800, int.MaxValue, false)]
    public void A_size_comes_back_where_a_screen_has_room_for_it(int width, int height, bool fits) =>
        Assert.Equal(fits, WindowPlace.Fits([new(0, 0, 640, 480), new(640, 0, 800, 600)], new(width, height)));
}
