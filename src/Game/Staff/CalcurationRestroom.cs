namespace Mewbay.Game;

public static class CalcurationRestroom
{
    /// <summary>Seconds that somebody rests who is tired to this share of what he can bear.</summary>
    public static double CalcurationRestTime(float fill) =>
        fill switch
        {
            < .31f => 300,
            < .61f => 900,
            < 1 => 2100,
            >= 1 => 3300,
            _ => 0,
        };
}
