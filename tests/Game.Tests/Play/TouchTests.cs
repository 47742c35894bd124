using Mewbay.Engine;
using Mewbay.Game;
using Mewbay.Players;
using Xunit;

namespace Mewbay.Tests;

public class TouchTests
{
    readonly Resort resort = new Resort().Open();

    /// <summary>Taps are aimed at pictures, as players do it: also at badges, bubbles, ears and tails.</summary>
    [Theory]
    [InlineData(RoomNumber.Massage)]
    [InlineData(RoomNumber.Rest)]
    public void Whatever_can_be_touched_answers_anywhere_on_what_is_seen_of_it(int room)
    {
        var world = resort.World;
        Json_UserData.instance.UserData.UserData_Counter_Apple = 20;
        Served.Guest(resort);
        Served.Cushions(1);
        RestManager.instance.Rest(StaffKind.Massage.Position, 0);
        ScreenControl.instance.Jump(room);
        world.Play(3);
        world.Screens.HideAll();
        world.Play(1);
        var eyes = new Eyes(world, new Chance(1));
        var dead = new SortedSet<string>();
        foreach (var thing in world.Root.Below<Node>().Where(n => n.Showing && (n.SpeaksFor ?? n) is { Solid: true, Deaf: false }).ToArray())
            for (int i = 0; i < 25 && eyes.Spot(thing) is { } spot; i++)
                if (!Belongs(world.Input.Under(spot), thing.SpeaksFor ?? thing))
                    dead.Add($"{thing} in {thing.Parent} at {spot:0}: {world.Input.Under(spot)}");
        Assert.True(dead.Count == 0, string.Join('\n', dead));
    }

    static bool Belongs(Node? touched, Node thing)
    {
        while (touched != null && touched != thing)
            touched = touched.Parent;
        return touched != null;
    }
}
