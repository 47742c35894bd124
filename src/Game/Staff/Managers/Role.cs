namespace Mewbay.Game;

/// <summary>The eight who do a job of their own, in the order of their table.</summary>
public enum Role
{
    Pang,
    Luna,
    Meshi,
    Mei,
    Aily,
    Wei,
    Harold,
    Vin,
}
