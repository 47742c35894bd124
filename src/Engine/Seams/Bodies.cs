using System.Numerics;

namespace Mewbay.Engine;

/// <summary>Knows where a character or a thing is to be seen: that is where it can be touched.</summary>
public interface IBodies
{
    /// <summary>How far a point is from a look in a movement at a moment, 0 on it. Points are seen from between the feet, y down.</summary>
    float Away(string look, string clip, float seconds, Vector2 point);

    /// <summary>How tall a look is, with its hat.</summary>
    float Height(string look);

    /// <summary>Whether a picture of this size has anything at a point of its box.</summary>
    bool Fills(string picture, Vector2 size, Vector2 point);
}

/// <summary>Guesses the room that a character takes without any art.</summary>
public sealed class RoughBodies : IBodies
{
    static readonly Area standing = new(-70, -200, 70, 0),
        lying = new(-140, -100, 140, 0);

    public float Height(string look) => 200;

    public bool Fills(string picture, Vector2 size, Vector2 point) => true;

    public float Away(string look, string clip, float seconds, Vector2 point)
    {
        var body = clip is "Lie" or "LieMassaged" or "Rest" ? lying : standing;
        return Vector2.Distance(point, Vector2.Clamp(point, new(body.Left, body.Top), new(body.Right, body.Bottom)));
    }
}
