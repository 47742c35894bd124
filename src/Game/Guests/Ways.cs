using System.Numerics;

namespace Mewbay.Game;

/// <summary>The ways through the rooms, in the design pixels of each.</summary>
static class Ways
{
    public const float Aisle = 540;

    public static readonly Vector2 Entrance = new(850, 512),
        Inside = new(720, 546);

    /// <summary>Between the reception and the pond.</summary>
    static readonly Vector2 passage = new(550, 610);
    public static readonly Vector2[] Out = [new(Aisle, 800), new(560, 640), new(650, 552), new(850, 512)];

    /// <summary>Home, from wherever somebody is in the massage room.</summary>
    public static Vector2[] ToDoor(Vector2 from) =>
        from.Y < passage.Y ? [Entrance] : [.. Aisled(from, Out[0], RoomPlan.Massage), .. Out[1..]];

    /// <summary>Where one leaves a room for its neighbour on the left (-1) or right (1).</summary>
    public static Vector2 Edge(int way) => new(Aisle + 600 * way, 810);

    /// <summary>Along the wigs. Whoever comes from a chair goes up the aisle first.</summary>
    public static Vector2[] ToStand(Vector2 from) =>
        from.Y > standRow.Y ? Aisled(from, standRow, RoomPlan.Hair) : [new(900, 940), standRow];

    static readonly Vector2 standRow = new(360, 960);

    /// <summary>To and fro before the wigs.</summary>
    public static readonly Vector2[][] BesideStand =
    [
        [new(400, 950), new(480, 935)],
        [new(640, 950), new(520, 965)],
        [new(420, 970), new(660, 950)],
    ];

    public static Vector2 Beside(ServicePlace place) => new(place.X < Aisle ? Aisle - 50 : Aisle + 50, place.Y + 4);

    /// <summary>Beside something on the floor, which stays in sight.</summary>
    public static Vector2 Beside(Vector2 thing) => thing + new Vector2(thing.X < Aisle ? 64 : -64, 0);

    public static Vector2[] To(Vector2 from, ServicePlace place) =>
        place.Service.Room.Plan is { AisleEnds: not null } plan
            ? Aisled(from, Beside(place), plan)
            : Around(from, new(Aisle, place.Y - 120), Beside(place));

    /// <summary>From row to row one goes by the aisle.</summary>
    public static Vector2[] Aisled(Vector2 from, Vector2 to, RoomPlan plan) =>
        MathF.Abs(from.Y - to.Y) < 60 ? [to] : [.. IntoAisle(from, plan), .. IntoAisle(to, plan).Reverse(), to];

    /// <summary>Where something stands at its end, one turns in before that.</summary>
    static IEnumerable<Vector2> IntoAisle(Vector2 from, RoomPlan plan) =>
        plan.AisleEnds is { } end && from.Y < end
            ? [new(plan.Aisle + 400 * Math.Sign(from.X - plan.Aisle), end), new(plan.Aisle, end)]
            : [new(plan.Aisle, from.Y)];

    /// <summary>The tiles around the pool, as an oval.</summary>
    static readonly Vector2 pool = new(545, 1118),
        tiles = new(446, 278);

    /// <summary>From one side of the pool to another, the shorter way.</summary>
    public static Vector2[] AroundPool(Vector2 from, Vector2 to)
    {
        const float Stride = .4f;
        static float Side(Vector2 place) => MathF.Atan2((place.Y - pool.Y) / tiles.Y, (place.X - pool.X) / tiles.X);
        float first = Side(from),
            turn = MathF.IEEERemainder(Side(to) - first, MathF.Tau);
        int bends = (int)(MathF.Abs(turn) / Stride);
        return
        [
            .. Enumerable.Range(1, bends).Select(i => Tile(first + turn * i / (bends + 1))),
            to,
        ];
    }

    /// <summary>Where the first pool has its corners the way is wider, or one would walk on its rim.</summary>
    static Vector2 Tile(float side)
    {
        const float Wider = .12f;
        float corner = MathF.Sin(2 * side);
        return pool + tiles * (1 + Wider * corner * corner) * new Vector2(MathF.Cos(side), MathF.Sin(side));
    }

    /// <summary>Out of the waterpark, whose gate is on the right.</summary>
    public static Vector2[] FromPark(Vector2 from) => AroundPool(from, new(1160, 1380));

    /// <summary>To a neighbouring room, not across the tables, nor through the reception.</summary>
    public static Vector2[] Next(Vector2 from, int way, RoomPlan plan) =>
        from.Y <= Edge(way).Y ? Around(from, new(plan.Aisle, Edge(way).Y), Edge(way)) : Aisled(from, Edge(way), plan);

    /// <summary>Who stands behind the pond walks around it.</summary>
    public static Vector2[] Around(Vector2 from, params Vector2[] way) => from.Y < passage.Y && way[0].Y > passage.Y ? [passage, .. way] : way;
}
