namespace Mewbay.Game;

/// <summary>Massages of which the game speaks, by the index of their row.</summary>
public static class SkillId
{
    public const int HotStones = 1000,
        OilOfHappiness = 1001,
        WarmTowels = 1003,
        PinkSalt = 1004,
        Aloe = 1009,
        IceCubes = 1019,
        Seaweed = 1020,
        Candle = 1021,
        PumpkinMask = 1047,
        RainbowStone = 1049;
}
