using Mewbay.Engine;

namespace Mewbay.Game;

/// A fish in a little window: black until one was caught.
public static class FishShape
{
    static readonly Rgba unknown = Rgba.Hex("#35263F");

    public static Sprite Of(Data_Fishes fish, float size) => new(fish.Picture, size) { Tint = fish.Fishing_Fish_Count > 0 ? Rgba.White : unknown };

    /// By the numbers of their pictures.
    public static Stack Row(params IEnumerable<int> pictures) =>
        Stack.Row(
            10,
            from number in pictures
            from fish in Json_Fishing_Fishes.instance.Rows
            where fish.Fishing_Fish_Sprite_Num == number
            select new Skin("inset", 104, 104) { Kids = [Of(fish, 90)] }
        );
}
