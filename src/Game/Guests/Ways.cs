using System.Numerics;

namespace Mewbay.Game;

/// The ways through the massage room, in its design pixels.
static class Ways
{
    const float Aisle = 540;

    public static readonly Vector2 Entrance = new(850, 512);
    public static readonly Vector2[] In = [new(640, 548), new(520, 640), new(Aisle, 790)];
    public static readonly Vector2[] Out = [new(590, 800), new(560, 640), new(650, 552), new(850, 512)];

    /// Guests who wait stand in two files down the aisle.
    public static Vector2 InLine(int place) => new(Aisle + (place % 2 == 0 ? -42 : 42), 850 + place * 31);

    public static Vector2 Beside(Data_MassageTable table) => new(table.X < Aisle ? Aisle - 50 : Aisle + 50, table.Y + 4);

    public static Vector2[] ToTable(Data_MassageTable table) => [new(Aisle, table.Y - 120), Beside(table)];
}
