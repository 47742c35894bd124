namespace Mewbay.Game;

/// <summary>What the special guests tell when they are met, by the index of its first line.</summary>
public static class StoryId
{
    public const int Humanbird = 1000,
        Emperor = 2000,
        Hotdog = 3000,
        Giraffe = 4000,
        SpaceRabbit = 5000,
        PolarBear = 6000,
        NightCricket = 7000,
        Albatross = 8000,
        Pumpkin = 9000,
        Reindeer = 9500,
        Crow = 9600,
        Host = 9700,
        Muffler = 10000,
        Duke = 10200;
}
