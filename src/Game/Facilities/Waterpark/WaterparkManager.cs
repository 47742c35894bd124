using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The waterpark. Nobody serves anybody here: guests come in, do as they like, and leave shells.</summary>
public sealed class WaterparkManager : Manager<WaterparkManager>, ITicks
{
    public const int MostGuests = 10,
        MostSwimmers = 5;

    public readonly Room Room;
    public readonly Pool Pool;

    /// <summary>The sunbed, for whoever lies on it.</summary>
    public readonly Node Seat;

    /// <summary>The slide's foot, for whoever climbs it and slides.</summary>
    public readonly Node Steps;
    readonly Sprite drink,
        shower;

    public WaterparkManager(Room room)
    {
        Room = room;
        Pool = new Pool(room);
        var bed = room.Plan.Places.First(place => place.Family == "sunbed");
        Seat = room.Floor.Add(new Node()).At(bed.X, bed.Y + 1);
        var slide = room.Furniture["slide"];
        Steps = slide.Add(new Node()).At(slide.Pivot.X * slide.Size.X, slide.Pivot.Y * slide.Size.Y);
        drink = room.Furniture["sunitem"];
        shower = room.Furniture["prop/shower"];
        foreach (var palm in room.Plan.Places.Where(place => place.Family == "prop/palm"))
            room.Air.Add(new WateparkTree_Lighting()).At(palm.X, palm.Y - 270);
        room.Back.Add(new WaterparkStar_Lighting()).At(300, 240);
        _ = new UI_Waterpark_ClothShop_Open(room.Furniture["prop/clothstall"]);
    }

    /// <summary>Where one stands below the shower.</summary>
    public Vector2 Shower => shower.Position + new Vector2(-6, -4);

    /// <summary>It rains from the shower for a moment.</summary>
    public IEnumerator Rain()
    {
        const float Seconds = 2.4f;
        var rain = shower.Add(
            new Emitter
            {
                Pictures = ["fx/drop"],
                Rate = 26,
                Large = 15,
                LargeSpread = 5,
                Life = .42f,
                LifeSpread = .08f,
                Size = new(50, 4),
                Speed = new(0, 330),
                SpeedSpread = new(16, 40),
                Pull = new(0, 500),
            }
        ).At(69, 76);
        rain.After(Seconds, () => rain.Rate = 0);
        rain.After(Seconds + 1, rain.Destroy);
        yield return Wait.Seconds(Seconds);
    }

    /// <summary>What stands beside the sunbed is there for whoever lies on it.</summary>
    public void Tick() => drink.Alpha = Seat.Children.Any(guest => guest.On) ? 1 : 0;

    static IEnumerable<ParkVisit> Visits => Pooling_Guest.instance.List_Guest.Where(guest => guest.On).Select(guest => guest.Park).OfType<ParkVisit>();

    public int guest_count => Visits.Count();
    public int pool_count => Visits.Count(visit => visit.Swims);
    public bool isChairEnable => IsFree("Waterpark_Chair");

    static bool IsFree(string thing) => !Visits.Any(visit => visit.Uses == thing);

    /// <summary>There is a place for this guest.</summary>
    public bool Admits(Data_Guest guest) =>
        Room.Open
        && guest.Guest_Waterpark_Enter == 0
        && guest_count < MostGuests
        && Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Waterpark_Complete);

    public bool TakePool(ParkVisit visit, Plunge way) =>
        visit.Swims = pool_count < MostSwimmers && way.Stands && (way.Needs == null || Take(visit, way.Needs));

    public bool TakeSunbed(ParkVisit visit) => Json_Object_Waterpark.instance.Stands("Waterpark_Chair") && Take(visit, "Waterpark_Chair");

    public bool TakeShower(ParkVisit visit) => Take(visit, "prop/shower");

    static bool Take(ParkVisit visit, string thing)
    {
        if (!IsFree(thing))
            return false;
        visit.Uses = thing;
        return true;
    }

    static Data_Staff_Business Lifeguard => Json_Staff_Business.instance[Role.Wei];

    /// <summary>How long somebody swims, or lies in the sun.</summary>
    public static double Stay => 90 / (1 + CalcurationBusinessStaff.CalcurationBusinessDecreaseTime(Lifeguard.Staff_Business_lv));

    /// <summary>What a guest leaves: more with each pool and each view that the player owns, and with what the guest has used.</summary>
    public static int Shells(params IEnumerable<string> used) =>
        4
        + (Lifeguard.Hired ? CalcurationBusinessStaff.CalcurationBusinessAdditionalShell(Lifeguard.Staff_Business_lv) : 0)
        + used.Concat(["Waterpark_Pool", "Waterpark_Wallpaper"])
            .SelectMany(key => Json_Object_Waterpark.instance[key])
            .Where(piece => piece.get == 1)
            .Sum(piece => piece.add_ability);
}
