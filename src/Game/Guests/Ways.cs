using System.Numerics;

namespace Mewbay.Game;

/// The ways through the massage room, in its design pixels.
static class Ways
{
    const float Aisle = 540;

    public static readonly Vector2 Entrance = new(850, 512),
        Inside = new(720, 546);

    /// Between the reception and the pond.
    static readonly Vector2 passage = new(550, 610);
    public static readonly Vector2[] Out = [new(590, 800), new(560, 640), new(650, 552), new(850, 512)];

    public static Vector2 Beside(Data_MassageTable table) => new(table.X < Aisle ? Aisle - 50 : Aisle + 50, table.Y + 4);

    public static Vector2[] ToTable(Vector2 from, Data_MassageTable table) => Around(from, new(Aisle, table.Y - 120), Beside(table));

    /// Who stands behind the pond walks around it.
    public static Vector2[] Around(Vector2 from, params Vector2[] way) => from.Y < passage.Y && way[0].Y > passage.Y ? [passage, .. way] : way;
}
