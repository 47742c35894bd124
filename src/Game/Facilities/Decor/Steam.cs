using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Rises from the pieces of furniture that are hot.</summary>
public static class Steam
{
    /// <summary>Where it rises, in the picture's own box.</summary>
    static readonly Dictionary<string, Vector2> hot = new()
    {
        ["frame/towels"] = new(96, 46), // towels, fresh from the steamer
        ["frame/tide"] = new(96, 46),
        ["water/lemons"] = new(200, 190), // the lemon bath
        ["display/cairn"] = new(110, 110), // warm stones
    };

    public static void Over(Sprite piece)
    {
        piece.Below<Emitter>().FirstOrDefault(e => e.Name == "steam")?.Destroy();
        if (hot.TryGetValue(piece.Picture, out var place))
            piece
                .Add(
                    new Emitter
                    {
                        Name = "steam",
                        Pictures = ["fx/steam", "fx/steam-2"],
                        Rate = 1.1f,
                        Life = 2.4f,
                        Large = 62,
                        Size = new(90, 8),
                        Speed = new(0, -26),
                        SpeedSpread = new(6, 6),
                    }
                )
                .At(place.X, place.Y);
    }
}
