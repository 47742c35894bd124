using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A fish in a little window: a dark shape until one was caught.</summary>
public static class FishShape
{
    public static Sprite Of(Data_Fishes fish, float size) => new(fish.Picture, size) { Tint = fish.Fishing_Fish_Count > 0 ? Rgba.White : Ink.Night };

    /// <summary>Those that a bait or a rod is good for.</summary>
    public static Stack Row(int[] pictures) =>
        Inset(
            700,
            new Words(Type.Name, "Fishing_Made_For"),
            Stack.Row(
                8,
                from fish in Json_Fishing_Fishes.instance.Rows
                where pictures.Contains(fish.Fishing_Fish_Sprite_Num)
                select new Skin("stage-cool", 100, 92) { Kids = [Of(fish, 84)] }
            )
        );
}
