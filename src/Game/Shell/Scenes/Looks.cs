namespace Mewbay.Game;

/// <summary>The names of characters' looks.</summary>
public static class Looks
{
    /// <summary>Who runs along the bar while the game loads.</summary>
    public static readonly string[] Loading = ["business/pang", "business/luna", "business/meshi", "business/mei", "business/aily"];

    /// <summary>The staff of the resort by their place in the business table.</summary>
    public static readonly string[] Business = ["pang", "luna", "meshi", "mei", "aily", "wei", "harold", "vin"];
}
