using System.Numerics;

namespace Mewbay.Game;

/// <summary>What a guest has taken in the waterpark: a place in it, and for a while one in the pool, or the sunbed. The park keeps no lists and
/// no counters, it counts these: so a guest who ends his visit, or is gone for whatever reason, has given everything back.</summary>
public sealed class ParkVisit
{
    /// <summary>How many ways he has gone since he came in.</summary>
    public int Moving_Count;

    /// <summary>He is in the water, or on his way there.</summary>
    public bool Swims;

    /// <summary>What only one can use at a time, and he does or is about to: the sunbed, the slide, the diving board or the shower.</summary>
    public string? Uses;

    /// <summary>Where he swims to. Others look for a place elsewhere.</summary>
    public Vector2 Stroke;
}
