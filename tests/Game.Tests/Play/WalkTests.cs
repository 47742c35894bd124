/*
 * Plays a developed resort for 6000 steps of a tenth of a second, ten minutes in all, and watches
 * who walks in one room. Each step compares a walker's place with the one a step earlier: crossing
 * the line on which a thing stands, close to its middle, is a fault. Faults gather in a set and
 * are reported together at the end.
 */
using System.Numerics;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class WalkTests
{
    /// <summary>Who gets from behind a thing to before it without going around it has walked through it.</summary>
    [Theory]
    [InlineData(RoomNumber.Massage, 1)]
    [InlineData(RoomNumber.Rest, 1)]
    [InlineData(RoomNumber.Rest, 8)]
    [InlineData(RoomNumber.Hair, 1)]
    [InlineData(RoomNumber.Hair, 2)]
    public void Nobody_walks_through_furniture(int number, int seed)
    {
        var world = new Resort(seed: seed).Open().World;
        HeadStart.To(700);
        var room = ScreenControl.instance[number];
        var things = room.Plan.Standing.Where(thing => thing.Family != "train").ToArray();
        var before = new Dictionary<Walker, Vector2>();
        var faults = new SortedSet<string>();
        for (int tenth = 0; tenth < 6000; tenth++)
        {
            if (tenth % 10 == 0)
                HeadStart.Serve();
            world.Play(.1);
            // Pang picks up what lies right at the foot of a table.
            var walking = room.Floor.Children.OfType<Walker>().Where(who => who is { On: true, Clip: "Walk" or "Carry" } and not Pang);
            var now = walking.ToDictionary(who => who, who => who.Position);
            // For a thing at Y 500 and 200 wide, a step from Y 495 to 505 is a fault if X is less
            // than 60 from its middle.
            foreach (var (who, at) in now)
            foreach (var thing in things)
                if (
                    before.TryGetValue(who, out var was)
                    && was.Y < thing.Y != at.Y < thing.Y
                    && MathF.Abs(at.X - thing.X) < .3f * Boxes.Of(thing.Family).Width
                )
                    faults.Add($"{who.Look} through {thing.Family} {thing.Key} at {at}");
            // The whole map is replaced, so whoever pauses is forgotten and is not judged by a
            // place from before the pause.
            before = now;
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
