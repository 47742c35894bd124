namespace Mewbay.Game;

/// <summary>Wigs of which the game speaks, by the index of their row.</summary>
public static class WigId
{
    public const int Pony = 101,
        Pageboy = 103,
        Buns = 104,
        CandyPony = 115,
        PumpkinLong = 120,
        CrystalPony = 127;
}
