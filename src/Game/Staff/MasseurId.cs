namespace Mewbay.Game;

/// <summary>Masseurs of whom the game tells something of their own, by their look.</summary>
public static class MasseurId
{
    public const int Clover = 7,
        Bongo = 10,
        Pinto = 11;
}
