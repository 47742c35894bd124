using Mewbay.Engine;

namespace Mewbay.Game;

/// What a guest wears today.
static class Wardrobe
{
    public const int Costume = -1,
        Suit = 1,
        Tube = 2,
        Everything = 3;

    /// Everyday clothes, a swimsuit, a tube, or suit and tube.
    static readonly string[] outfits = ["", "/suit", "/tube", "/all"];

    /// One of the looks that are switched on, each as likely. Without any he comes in his everyday clothes.
    public static (int Outfit, string Look) Choose(Data_Guest guest)
    {
        var clothes = Json_Guest_Clothes.instance.Rows.Find(c => c.index == guest.Guest_Clothes_index) ?? new();
        int[] flags =
        [
            clothes.Guest_Clothes_Base_Set,
            clothes.Guest_Clothes_Waterpark_Suit_Set,
            clothes.Guest_Clothes_Waterpark_Tube_Set,
            clothes.Guest_Clothes_Waterpark_All_Set,
        ];
        int costumes = Json_Guest_Costume
            .instance.GetList_Guest_Costumes(guest.Guest_Clothes_index)
            .Count(c => c is { Guest_Cotume_get: 1, Guest_Cotume_equip: 0 });
        int[] worn = [.. Enumerable.Range(0, flags.Length).Where(i => flags[i] == 0), .. Enumerable.Repeat(Costume, costumes)];
        int outfit = worn.Length == 0 ? 0 : World.Current.Chance.Pick(worn);
        return (outfit, $"guest/{guest.Guest_Sprite_Num:00}" + (outfit == Costume ? "/costume" : outfits[outfit]));
    }
}
