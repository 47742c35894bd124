namespace Mewbay.Engine;

/// <summary>What a player who asks for help may tell about the machine. The battery is full at 1, also where there is none.</summary>
public sealed record Machine(string Model, string System, float Battery = 1, long Megabytes = 0);
