using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The park on an evening of the festival, as large as the room. Each prize brings something: furniture that shines there from now on, or a
/// guest who stays for the evening.</summary>
public sealed class FestivalPark : Node
{
    static readonly RoomPlan plan = RoomPlan.Waterpark;

    /// <summary>Where the guests of an evening are, in the order in which they come.</summary>
    static readonly (float X, float Y, string Clip)[] spots =
    [
        (468, 884, "Wave"),
        (330, 1090, "Swim"),
        (560, 1040, "Swim"),
        (420, 1440, "Idle"),
        (800, 876, "Cheer"),
        (450, 1230, "Swim"),
        (980, 1372, "Idle"),
        (640, 1230, "Swim"),
        (560, 1670, "Cheer"),
        (190, 1690, "Wave"),
    ];

    /// <summary>Waits in the dusk until it is won.</summary>
    static readonly Rgba unlit = Rgba.Hex("#5A4E8A80");

    /// <summary>The palms stand before the sky and all that happens there, in the light of their bulbs.</summary>
    static readonly Rgba bulbs = Rgba.Hex("#E2CFC4");

    readonly Dictionary<Data_SummerFesta_Reward, List<Node>> brought = [];
    readonly Node ground = new() { Grow = new(1) },
        floor = new() { Grow = new(1), ByDepth = true },
        lights = new() { Grow = new(1) },
        sky = new() { Grow = new(1) },
        palms = new() { Grow = new(1), Tint = bulbs };

    /// <summary>Comes with the night: another sky, another air, and the shine of the lanterns.</summary>
    readonly List<Node> night = [];

    public FestivalPark()
    {
        (Size, Clips, Deaf) = (World.Design, true, true);
        foreach (var place in plan.Flat)
        {
            string picture = place.Key == "" ? place.Family : plan.Kind(place.Key).Chosen.Picture;
            Stand(place, ground, picture, "evening");
            if (place.Sky)
                night.Add(Stand(place, ground, picture, "night"));
        }
        foreach (var (fixture, layer) in new[] { ("prop/palm", palms), ("prop/clothstall", floor) })
        foreach (var place in plan.Standing.Where(place => place.Family == fixture))
            Stand(place, layer, fixture, "evening");
        foreach (var prize in Festival.Furniture)
            brought[prize] = [.. Furnish(RoomPlan.Piece(prize.SummerFesta_Reward_Value)!)];
        var guests = Json_Guest.instance.Rows.Skip(Festival.Evening * spots.Length);
        foreach (var (prize, spot, guest) in Festival.Prizes.Where(prize => !prize.IsFurniture).Zip(spots, guests))
            brought[prize] = [floor.Add(new Figure(guest.Look) { Clip = spot.Clip }).At(spot.X, spot.Y)];
        Add(ground);
        Add(floor);
        Add(new Air("air/evening", Size));
        night.Add(Add(new Air("air/night-" + plan.Word, Size)));
        night.Add(Add(lights));
        Add(sky);
        Add(palms);
        foreach (var prize in brought.Keys)
            Show(prize, prize.Taken);
        night.ForEach(part => part.Alpha = Night);
    }

    /// <summary>It gets darker with each prize. The last evening is all night.</summary>
    static float Night => Math.Min(1, (Festival.Evening + Festival.Prizes.Count(prize => prize.Taken) / 10f) / 3);

    static Fitting Stand(Place place, Node layer, string picture, string hour)
    {
        var piece = new Fitting(place) { Hour = hour };
        piece.StandIn(layer);
        piece.Dress(picture);
        return piece;
    }

    /// <summary>At each place for its kind, with a light of its own.</summary>
    IEnumerable<Node> Furnish(Data_Object piece)
    {
        foreach (var place in plan.Standing.Where(place => place.Family == piece.Family))
        {
            var fitting = Stand(place, floor, piece.Picture, "evening");
            yield return fitting;
            float high = fitting.Size.Y * fitting.Pivot.Y;
            yield return lights.Add(new Sprite("glow/lamp", 260 + high) { Blend = Blend.Add }).At(place.X, place.Y - .7f * high);
        }
    }

    void Show(Data_SummerFesta_Reward prize, bool there)
    {
        foreach (var node in brought[prize])
            if (node is Fitting)
                node.Tint = there ? Rgba.White : unlit;
            else
                node.On = there;
    }

    /// <summary>What has just been won pops into its place.</summary>
    public void Arrive(Data_SummerFesta_Reward prize)
    {
        Show(prize, true);
        Sfx.Summerfesta_Pop.Play();
        foreach (var node in brought[prize])
        {
            if (node.Parent != lights)
                Effects.Cloud(node);
            node.Scale = default;
            node.ScaleTo(1, .5f, Ease.OutBack).After(.1f);
        }
        foreach (var part in night)
            part.FadeTo(Night, 1.5f);
    }

    public void Launch(int firework, Vector2 at, float width) => sky.Add(new Firework(firework, width)).At(at.X, at.Y);
}
