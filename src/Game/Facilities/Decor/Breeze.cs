using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A draught that comes and goes. What is light enough sways in it, about the point where it hangs or stands.</summary>
public sealed class Breeze : Node
{
    /// <summary>By how many degrees at most.</summary>
    static readonly Dictionary<string, float> light = new()
    {
        ["prop/lantern"] = 2.6f,
        ["prop/bush"] = 1,
        ["prop/palm"] = 1.5f,
        ["display/agave"] = 1,
        ["display/camellia"] = 1,
        ["display/bonsai"] = .7f,
        ["display/pampas"] = 1.6f,
        ["display/coconutpalm"] = 1.4f,
    };
    readonly Sprite piece;

    public Breeze(Sprite piece) => this.piece = Add(piece);

    /// <summary>Some of the family are light enough.</summary>
    public static bool Moves(string family) => light.Keys.Any(picture => picture == family || picture.StartsWith(family + "/"));

    protected override void Pose()
    {
        float t = (float)World.Time,
            gust = MathF.Max(0, MathF.Sin(t * .45f + X * .002f));
        Turn = light.GetValueOrDefault(piece.Picture) * (.25f + .75f * gust) * MathF.Sin(t * 1.9f + X);
    }
}
