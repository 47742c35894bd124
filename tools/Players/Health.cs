using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

public sealed class StuckException(string what) : Exception(what);

/// <summary>Looks for what nobody holds and nobody frees: tables, chairs, staff and places in a line belong to a guest who is there, or to none.
/// And for what stands still: somebody must come, move up, and get rid of a screen, and managers must do their work and rest from it.</summary>
public sealed class Health
{
    /// <summary>A visit takes two or three minutes at most, without the time in which a guest waits to be served.</summary>
    const double Patience = 300;

    /// <summary>In the park one may stroll, lie in the sun and swim.</summary>
    const double Leisure = 900;

    /// <summary>No more guests come while so many wait.</summary>
    const int FullLine = 30;

    readonly Dictionary<Guest_BehaviourTree, (Guest_State State, double Since)> states = [];

    /// <summary>How long something has been so, also over a restart: players without sense close the game every few minutes.</summary>
    readonly Dictionary<object, double> lasted = [];
    HashSet<Guest_BehaviourTree> here = [],
        line = [];
    (World? World, double Time) last;

    public void Check(World world)
    {
        if (GameManager.instance is not { isGameInitialize: true })
            return;
        var guests = Pooling_Guest.instance.List_Guest;
        Flow(guests, world);
        var places = Rooms.SelectMany(room => room.Places).ToList();
        foreach (var place in places)
        {
            string name = $"place {place.Number} of the {place.Service.Room.Plan.Word}";
            if (place.Guest is { } guest && (!guest.On || guest.Target != place))
                throw new StuckException($"{name} belongs to somebody who isn't there");
            if (place.isWorking && place.Guest?.GS != Guest_State.Served)
                throw new StuckException($"somebody works at {name}, where nobody is served");
        }
        foreach (var kind in StaffKind.All)
        foreach (var (row, staff) in kind.Roster.Index())
        {
            string name = $"{kind.Name} staff {staff.index} (work {staff.work})";
            int works = places.Count(p => p.InCharge_Staff == staff);
            if (staff is { get: 1, Works: true } != (works == 1) || works > 1)
                throw new StuckException($"{name} is at {works} places");
            int cushions = Json_Rest_Cushion.instance.Rows.Count(c => c.Cushion_staff == row && c.Cushion_position == kind.Position);
            if (staff.Sleeps != (cushions == 1))
                throw new StuckException($"{name} rests on {cushions} cushions");
        }
        foreach (var guest in Rooms.SelectMany(room => room.Waiting))
            if (!guest.On || guest.GS != Guest_State.Reserved)
                throw new StuckException("somebody waits to be served who isn't there any more");
        Park(guests);
        if (guests.Count(g => g.GS == Guest_State.Waiting && g.On) != WaitingManager.instance.Line.OfType<Guest_BehaviourTree>().Count())
            throw new StuckException("the line and those who stand in it don't agree");
        foreach (var guest in guests)
            Watch(guest, world.Time);
    }

    static void Park(IEnumerable<Guest_BehaviourTree> guests)
    {
        var park = WaterparkManager.instance;
        if (park.guest_count > 10 || park.pool_count > 5)
            throw new StuckException($"{park.guest_count} guests are in the park, {park.pool_count} of them in the pool");
        if (guests.Where(g => g is { On: true, Park: not null } && g.GS != Guest_State.Waterpark).Any())
            throw new StuckException("somebody has a place in the park who isn't there");
        if (guests.Where(g => g.On && g.Parent == park.Seat && g.Park is not { Uses: "Waterpark_Chair" }).Any())
            throw new StuckException("somebody lies on the sunbed, and others may take it");
    }

    static IEnumerable<ServiceRoom> Rooms => ScreenControl.instance.Rooms.Select(room => room.Service).OfType<ServiceRoom>();

    void Flow(IEnumerable<Guest_BehaviourTree> guests, World world)
    {
        double passed = world == last.World ? world.Time - last.Time : 0;
        last = (world, world.Time);
        var (wereHere, stood) = (here, line);
        here = [.. guests.Where(g => g.On)];
        line = [.. here.Where(g => g.GS == Guest_State.Waiting)];
        bool free = line.Any(guest =>
            Rooms.Any(room => room.FreeFor(guest.data_Guest) != null) || WaterparkManager.instance.Admits(guest.data_Guest)
        );
        Limit("nobody has come", 15, line.Count < FullLine, !here.IsSubsetOf(wereHere));
        Limit("a place was free, and nobody from the line got it", 1, free, stood.Any(g => g.On && (g.Target != null || g.Park != null)));
        foreach (var screen in lasted.Keys.OfType<Screen>().Concat(world.Screens.Visible).ToHashSet())
            Limit(screen, 5, true, !screen.Visible || screen.Destroyed || screen.World != world);

        // Three of the slowest wigs take two hours and a half without help.
        foreach (var wig in Json_Hair_Wig.instance.Rows)
            Limit(wig.Hair_Wig_name, 180, wig.Crafting || wig.Hair_Wig_Expected_Value > 0, wig is { Crafting: false, Hair_Wig_Expected_Value: 0 });

        var people = Json_Staff_Business.instance;
        var (pang, meshi, mei) = (people[Role.Pang], people[Role.Meshi], people[Role.Mei]);
        foreach (var somebody in new[] { pang, meshi, mei })
        foreach (bool works in new[] { true, false })
            Limit($"{somebody.Staff_Business_name} {(works ? "works" : "rests")}", 6, somebody.Hired, somebody.Works != works);
        Left(ScreenControl.instance.Rooms.SelectMany(room => room.Drops.Below<DropItem>()).Where(Pang.Takes), pang, 1);
        Left(ItemManager.instance.List_Trash, mei, 5);

        // So long somebody may work and leave a thing lying.
        void Left<T>(IEnumerable<T> lying, Data_Staff_Business whose, int minutes)
            where T : Node
        {
            var now = lying.ToHashSet();
            foreach (var thing in now.Concat(lasted.Keys.OfType<T>()).ToHashSet())
                Limit(thing, minutes, whose is { Hired: true, Works: true }, !now.Contains(thing));
        }

        void Limit(object what, int minutes, bool so, bool over)
        {
            if (over)
                lasted.Remove(what);
            else if (so && (lasted[what] = lasted.GetValueOrDefault(what) + passed) > minutes * 60)
                throw new StuckException($"{minutes} minutes: {what}");
        }
    }

    void Watch(Guest_BehaviourTree guest, double now)
    {
        if (!guest.On || guest.GS is Guest_State.Prepared or Guest_State.Waiting or Guest_State.Reserved)
            states.Remove(guest);
        else if (!states.TryGetValue(guest, out var was) || was.State != guest.GS)
            states[guest] = (guest.GS, now);
        else if (now - was.Since > (guest.Park == null ? Patience : Leisure))
            throw new StuckException($"a guest has been {guest.GS} for {now - was.Since:0} s");
    }
}
