/*
 * Plays crowded resorts second by second and notes each overlap as a line of text, so a failing
 * run lists them together. Both tests turn what is drawn into Sight rectangles: Faces takes the
 * figures from the draw list, See takes nodes, and Touches compares them. The first seconds are
 * played but not judged. The singletons belong to the running game, so a Resort is opened before
 * anything reads them. The faults are kept in a sorted set, so the same overlap seen in several
 * seconds is told once.
 */
using System.Numerics;
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>In a full room everything has its place: nothing covers a face, and no pay lies on other pay.</summary>
public class BusyRoomTests
{
    /// <summary>Eyes, nose and mouth, and the whole head around them.</summary>
    static readonly Vector2 features = new(70, 40),
        head = new(110, 70);

    /// <summary>
    /// A rectangle given by its middle and full size. What goes into the fault message and also
    /// decides: the tests look in it for the clip at the end and for the name of a type.
    /// </summary>
    readonly record struct Sight(string What, Vector2 Middle, Vector2 Size)
    {
        public bool Touches(Sight other)
        {
            // On each axis the distance of the middles less half of both sizes; below zero on both
            // axes means overlap. Two boxes of 70 by 40 whose middles are 60 and 10 apart give
            // (-10, -30) and touch. At 70 apart the gap is 0: edges that only meet don't count.
            var gap = Vector2.Abs(Middle - other.Middle) - (Size + other.Size) / 2;
            return gap.X < 0 && gap.Y < 0;
        }
    }

    /// <summary>Who walks passes behind many things; who lies, works or waits stays there.</summary>
    static List<Sight> Faces(World world)
    {
        var list = new DrawList();
        world.Draw(list);
        var found = new List<Sight>();
        var parts = new List<FigurePart>();
        foreach (var item in list.Items)
            if (item is { Kind: DrawKind.Figure, Clip: "Idle" or "Work" or "Lie" or "LieMassaged" })
            {
                // One list serves all figures, and Find takes the first face in it, so a face left
                // from the figure before would be taken for this one's.
                parts.Clear();
                Figures.Pose(item.Name, item.Clip, item.Time, parts);
                var face = parts.Find(p => p.Sprite.Contains("/face"));
                // The point lies halfway across the face and at 55 % of its height. Vectors are
                // multiplied from the left here, so the part's own matrix works first and the
                // figure's place in the world after it.
                found.Add(new($"{item.Name} {item.Clip}", Vector2.Transform(face.Size * new Vector2(.5f, .55f), face.At * item.At), features));
            }
        return found;
    }

    /// <summary>
    /// Trims 4 % from each side, so things may overlap a little at their edges: a box 100 wide
    /// counts as 92.
    /// </summary>
    static Sight See(Node thing) => new(thing.ToString(), thing.Middle, thing.Box * .92f);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Nothing_covers_a_face_or_other_pay(int seed)
    {
        var world = new Resort(seed: seed, now: new DateTime(2026, 12, 20, 12, 0, 0)).Open().World;
        HeadStart.To(600);
        var room = MassageManager.instance.Room;
        var faults = new SortedSet<string>();
        for (int second = 0; second < 150; second++)
        {
            // Seconds 0, 3, 6 and so on pass without serving, so that the room is also seen with
            // work left undone.
            if (second % 3 > 0)
                HeadStart.Serve();
            world.Play(1);
            if (second < 40)
                continue;
            // Each drop is compared with those before it, so a pair is looked at once. Place is
            // used here and not Position, which also catches drops that haven't reached their
            // place yet.
            var pay = room.Drops.Children.OfType<DropItem>().ToList();
            foreach (var (i, drop) in pay.Index())
                if (pay.Take(i).FirstOrDefault(other => Vector2.Distance(other.Place, drop.Place) < 52) is { } under)
                    faults.Add($"{drop.Drop.Icon} {drop.Place} on {under.Drop.Icon} {under.Place}");
            // The guide has no portrait where he stands himself: his face is the button.
            var buttons = UIManager.instance.Below<Button>().Where(b => b != UIManager.instance.Givers.Icon || !MassageManager.instance.Porter.On);
            var signs = room.Signs.Below<Node>().Where(n => n is Wish or ServiceRing or SpeechBubble);
            Node[] things = [.. pay.Where(d => d.Position == d.Place), .. signs, .. buttons];
            var seen = things.Where(n => n.Showing && n.Scale.X > .9f).Select(See).ToList();
            var faces = Faces(world);
            foreach (var (i, face) in faces.Index())
            {
                // Those who stand in the line have a test of their own.
                var others = faces.Skip(i + 1).Where(f => !face.What.EndsWith("Idle")).Select(f => f with { Size = head });
                // Faces keeps the order of the draw list, so each pair is tested one way: the
                // earlier one's features against the later one's whole head. With middles 85 apart
                // at the same height, half the widths make (70 + 110) / 2 = 90, the gap is -5, and
                // that is a fault.
                foreach (var thing in seen.Concat(others).Where(face.Touches))
                    faults.Add($"{thing.What} {thing.Middle:0} covers {face.What} {face.Middle:0}");
            }
            // Sights are equal by value, so s != ring leaves out the ring itself. A speech bubble
            // may lie on a ring.
            foreach (var ring in seen.Where(s => s.What == nameof(ServiceRing)))
            foreach (var thing in seen.Where(s => s != ring && s.What != nameof(SpeechBubble) && s.Touches(ring)))
                faults.Add($"{thing.What} {thing.Middle:0} covers a ring at {ring.Middle:0}");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>More than a joke: signs, stalls, what earns or brings something.</summary>
    static bool Offers(Node thing) =>
        thing is Wish or ServiceRing || thing is { Solid: true, Touch: not null } and not (Decoration or Visitor);

    /// <summary>How much of it lies behind buttons.</summary>
    static float Hidden(Node thing) =>
        (
            from x in Enumerable.Range(1, 9)
            from y in Enumerable.Range(1, 9)
            select thing.World.Input.Under(thing.ToScreen(thing.Box * new Vector2(x, y) / 10))?.Within(UIManager.instance) == true ? 1f : 0
        ).Average();

    /// <summary>Three feasts at once, the palm, a letter, a golden hour, and somebody who asks for something.</summary>
    [Theory]
    [InlineData(RoomNumber.Massage)]
    [InlineData(RoomNumber.Rest)]
    [InlineData(RoomNumber.Hair)]
    [InlineData(RoomNumber.Waterpark)]
    [InlineData(RoomNumber.Dock)]
    public void No_button_covers_what_a_room_offers_in_the_fullest_week(int number)
    {
        var world = new Resort(now: new DateTime(2026, 5, 1, 12, 0, 0)).Open().World;
        HeadStart.To(900);
        Json_UserData.instance.UserData.UserData_D_Day = 9;
        Resort.Meet(Giver.Aily);
        GameManager.instance.Forced_Boostmode();
        ScreenControl.instance.Jump(number);
        var hud = UIManager.instance;
        var faults = new SortedSet<string>();
        for (int second = 0; second < 90; second++)
        {
            if (second % 3 > 0)
                HeadStart.Serve();
            world.Play(1);
            if (second < 30)
                continue;
            // What speaks for a button counts as one, and what is still growing or shrinking is
            // left out.
            var buttons = hud.Below<Node>().Where(n => n.Showing && n.Scale.X > .9f && (n is Button || n.SpeaksFor is Button)).Select(See).ToList();
            foreach (var face in Faces(world))
            foreach (var button in buttons.Where(face.Touches))
                faults.Add($"{button.What} {button.Middle:0} covers {face.What} {face.Middle:0}");
            // Hidden probes 81 points of the box, and a tenth may be covered: 8 points make 0.099
            // and pass, 9 make 0.111 and are a fault.
            foreach (var thing in ScreenControl.instance.Here.Below<Node>().Where(n => n.Showing && Offers(n)))
                if (Hidden(thing) is var share and > .1f)
                    faults.Add($"{share:P0} of {thing} {thing.Middle:0} hidden");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        // Proves that the screen was as full as intended; with fewer icons the checks above would
        // pass too easily.
        Assert.Equal(8, hud.Below<HudIcon>().Count(icon => icon.Showing));
    }
}
