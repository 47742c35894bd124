namespace Mewbay.Game;

/// The names of characters' looks.
public static class Looks
{
    /// Who runs along the bar while the game loads.
    public static readonly string[] Loading = ["business/pang", "business/luna", "business/meshi", "business/mei", "business/aily"];

    /// The staff of the resort by their place in the business table.
    public static readonly string[] Business = ["pang", "luna", "meshi", "mei", "aily", "wei", "harold", "vin"];
}
