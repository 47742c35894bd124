using System.Numerics;

namespace Mewbay.Game;

/// The ways through the rooms, in the design pixels of each.
static class Ways
{
    const float Aisle = 540;

    public static readonly Vector2 Entrance = new(850, 512),
        Inside = new(720, 546);

    /// Between the reception and the pond.
    static readonly Vector2 passage = new(550, 610);
    public static readonly Vector2[] Out = [new(590, 800), new(560, 640), new(650, 552), new(850, 512)];

    /// Past the reception into the hair salon, which begins at the left edge.
    public static readonly Vector2[] ToHair = [new(500, 830), new(-60, 800)];
    public static readonly Vector2[] ToStand = [new(900, 900), new(360, 920)],
        OutOfHair = [new(700, 920), new(1140, 860)];

    /// To and fro before the wigs.
    public static readonly Vector2[][] BesideStand =
    [
        [new(250, 930), new(330, 915)],
        [new(420, 930), new(300, 945)],
        [new(200, 950), new(380, 930)],
    ];

    public static Vector2 Beside(Data_MassageTable table) => new(table.X < Aisle ? Aisle - 50 : Aisle + 50, table.Y + 4);

    public static Vector2[] ToTable(Vector2 from, Data_MassageTable table) => Around(from, new(Aisle, table.Y - 120), Beside(table));

    /// Who stands behind the pond walks around it.
    public static Vector2[] Around(Vector2 from, params Vector2[] way) => from.Y < passage.Y && way[0].Y > passage.Y ? [passage, .. way] : way;
}
