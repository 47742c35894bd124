namespace Mewbay.Game;

/// The eight who do a job of their own, in the order of their table.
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
