using System.Numerics;

namespace Mewbay.Game;

/// What a guest has taken in the waterpark: a place in it, and for a while one in the pool, or the sunbed. The park keeps no lists and
/// no counters, it counts these: so a guest who ends his visit, or is gone for whatever reason, has given everything back.
public sealed class ParkVisit
{
    /// How many ways he has gone since he came in.
    public int Moving_Count;

    /// He is in the water, or on his way there.
    public bool Swims;

    /// What only one can use at a time, and he does or is about to: the sunbed, the slide, the diving board or the shower.
    public string? Uses;

    /// Where he swims to. Others look for a place elsewhere.
    public Vector2 Stroke;
}
