namespace Mewbay.Art;

/// Who gives massages.
static class Masseurs
{
    public static readonly Look[] All =
    [
        new("Tofu", "", Coat.Patch, "FFF0DA E0A36A FFFFFF 6FAF8B", "3FA9A1 FFF7E8") { Wear = Clothes.Wrap, Hat = Hats.TowelTwist },
    ];
}
