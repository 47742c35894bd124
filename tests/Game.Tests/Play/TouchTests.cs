/*
 * Checks that a tap meant for something on screen reaches it. The first two tests aim at points
 * where a node is seen, ask Input.Under what lies there, and accept the node itself or whatever
 * Belongs finds below it in the tree. The last two send real taps and key presses into a story
 * talk and let world time pass between them. xUnit builds the class anew for each test case, so
 * each begins with a resort of its own, opened by the field.
 */
using System.Numerics;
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
        // A node that speaks for another is judged by that other: its Solid and Deaf decide, and a
        // tap must land on it or below it. Up to 25 spots are tried per node, fewer once Spot
        // gives null, so a node with no spot at all passes without a check.
        foreach (var thing in world.Root.Below<Node>().Where(n => n.Showing && (n.SpeaksFor ?? n) is { Solid: true, Deaf: false }).ToArray())
            for (int i = 0; i < 25 && eyes.Spot(thing) is { } spot; i++)
                if (!Belongs(world.Input.Under(spot), thing.SpeaksFor ?? thing))
                    dead.Add($"{thing} in {thing.Parent} at {spot:0}: {world.Input.Under(spot)}");
        Assert.True(dead.Count == 0, string.Join('\n', dead));
    }

    /// <summary>The piece answers where it is to be seen, and not in all of its box.</summary>
    [Fact]
    public void The_sign_to_the_massages_can_be_tapped_behind_whatever_stands_in_the_corner()
    {
        var (world, sign) = (resort.World, UI_Popup_Massage_Skill_Open.instance);
        var pieces = Json_Object_Massage.instance["Massage_Prop"];
        // 11 columns by 10 rows make 110 points, x from 25 to 125 and y from 20 to 110, in the
        // sign's own coordinates until ToScreen turns them.
        var board = (from x in Enumerable.Range(0, 11) from y in Enumerable.Range(0, 10) select new Vector2(25 + 10 * x, 20 + 10 * y)).ToList();
        foreach (var piece in pieces)
        {
            // One piece at a time is set and the others are cleared, so a failure names the piece
            // that covers the sign.
            pieces.ForEach(other => other.set = other == piece ? 1 : 0);
            MassageManager.instance.Room.Furniture.Furnish();
            // Who stands before whom is settled when it is drawn.
            world.Draw(new DrawList());
            int free = board.Count(at => Belongs(world.Input.Under(sign.ToScreen(at)), sign));
            // Two thirds of 110 is 72.6, so at least 73 points must still reach the sign.
            Assert.True(free > .66 * board.Count, $"{piece.Picture} leaves {free} of {board.Count}");
        }
    }

    /// <summary>He didn't mean what has just come up before his finger.</summary>
    [Fact]
    public void Whoever_is_still_hammering_gets_to_read_the_first_line()
    {
        var world = resort.World;
        SpecialGuestManager.instance.Show_SpecialStory(StoryId.Reindeer);
        string first = Texts.Get(Json_Special_Story.instance[9500][0].Story_Content);
        bool Reads() => world.Screens.Front.Below<TalkBox>().Any(box => box.Showing && box.Below<Label>().Any(label => label.Text == first));
        double begins = world.Time;
        // The first half second counts even if the line is not up yet, since the talk needs a
        // moment to appear. After that the loop ends as soon as the line is gone, or at 20 seconds
        // if it never goes.
        while (world.Time < begins + 20 && (world.Time < begins + .5 || Reads()))
        {
            world.Input.Tap(new(540, 1500));
            world.Play(.2);
        }
        // With five taps a second the line has to hold out for 3 seconds and still give way by 5,
        // so neither a skipped line nor a stuck talk passes.
        Assert.InRange(world.Time - begins, 3, 5);
    }

    [Fact]
    public void The_enter_key_goes_on_in_a_talk()
    {
        var world = resort.World;
        SpecialGuestManager.instance.Show_SpecialStory(StoryId.Reindeer);
        // One press every three seconds, 20 at most. A talk that ignores the key is still running
        // after them and fails below.
        for (int lines = 0; lines < 20 && GameManager.instance.isStory; lines++)
        {
            world.Play(1.5);
            world.Input.Press(Key.On);
            world.Play(1.5);
        }
        Assert.False(GameManager.instance.isStory);
    }

    /// <summary>
    /// Climbs from the touched node through its parents until it meets the thing. If nothing was
    /// touched, or the root is passed, the result is false.
    /// </summary>
    static bool Belongs(Node? touched, Node thing)
    {
        while (touched != null && touched != thing)
            touched = touched.Parent;
        return touched != null;
    }
}
