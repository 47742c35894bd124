using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// A fish in a little window: a dark shape until one was caught.
public static class FishShape
{
    public static Sprite Of(Data_Fishes fish, float size) => new(fish.Picture, size) { Tint = fish.Fishing_Fish_Count > 0 ? Rgba.White : Ink.Night };

    /// Those that a bait or a rod is for, by the numbers of their pictures.
    public static Stack Row(params IEnumerable<int> pictures)
    {
        var fishes = Json_Fishing_Fishes.instance.Rows.Where(fish => pictures.Contains(fish.Fishing_Fish_Sprite_Num));
        return Inset(700, new Words(Type.Name, "Fishing_Made_For"), Stack.Row(8, fishes.Select(fish => new Skin("stage-cool", 100, 92) { Kids = [Of(fish, 84)] })));
    }
}
