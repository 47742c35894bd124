/*
 * Follows the light from the windows through a day by moving the clock and reading which window
 * pictures lie on the back of a room. A room without them gives an empty text.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class DaylightTests
{
    /// <summary>
    /// While two lights overlap, both names are joined, so a comparison with one name holds only
    /// when that light is alone.
    /// </summary>
    static string Sun(int room) =>
        string.Join(' ', ScreenControl.instance[room].Back.Below<Sprite>().Where(s => s.Picture.StartsWith("glow/window")).Select(s => s.Picture));

    [Fact]
    public void The_sun_wanders_over_the_floor_and_leaves_it_to_the_moon()
    {
        var resort = new Resort(now: new(2026, 6, 10, 8, 59, 0)).Open();
        resort.World.Play(1);
        Assert.Equal("glow/window-morning", Sun(RoomNumber.Massage));
        Assert.Equal("", Sun(RoomNumber.Waterpark));
        foreach (var (hour, light) in new[] { (12, "noon"), (16, "evening"), (23, "night") })
        {
            resort.Clock.Now = resort.Clock.Now.Date.AddHours(hour);
            // One light passes into the next.
            resort.Until(() => Sun(RoomNumber.Massage) == "glow/window-" + light);
        }
    }
}
