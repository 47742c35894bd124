using Mewbay.Engine;

namespace Mewbay.Game;

/// What a guest wears today.
static class Wardrobe
{
    static readonly string[] outfits = ["", "/suit", "/tube", "/all"];

    /// One of the things that he has on, each as likely; 0 is the worn state.
    public static string Choose(Data_Guest guest)
    {
        var clothes = Json_Guest_Clothes.instance.Rows.Find(c => c.index == guest.Guest_Clothes_index) ?? new();
        int[] flags =
        [
            clothes.Guest_Clothes_Base_Set,
            clothes.Guest_Clothes_Waterpark_Suit_Set,
            clothes.Guest_Clothes_Waterpark_Tube_Set,
            clothes.Guest_Clothes_Waterpark_All_Set,
        ];
        var worn = Enumerable.Range(0, flags.Length).Where(i => flags[i] == 0).ToArray();
        return $"guest/{guest.Guest_Sprite_Num:00}" + outfits[worn.Length == 0 ? 0 : World.Current.Chance.Pick(worn)];
    }
}
