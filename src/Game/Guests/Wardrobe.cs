using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Something that a guest can come in. Those that are switched on take turns.</summary>
public sealed record Outfit(int Kind, string Look, string Name, bool Owned, bool Worn, Action Switch)
{
    /// <summary>Bought, and not yet looked at.</summary>
    public bool New { get; init; }

    /// <summary>The costume that it is, if it is one.</summary>
    public Data_Guest_Costume? Costume { get; init; }
}

/// <summary>What a guest has to wear.</summary>
public static class Wardrobe
{
    public const int Costume = -1,
        Suit = 1,
        Tube = 2,
        Everything = 3;

    /// <summary>Everyday clothes, then a suit, a tube and both together for those who swim, then the costumes.</summary>
    public static List<Outfit> Of(Data_Guest guest)
    {
        string look = guest.Look;
        var table = Json_Guest_Clothes.instance;
        var clothes = table.Rows.Find(c => c.index == guest.Guest_Clothes_index) ?? new();
        int number = clothes.Guest_Waterpark_Suit_index;
        var outfits = new List<Outfit>
        {
            new(0, look, "Closet_Everyday", true, clothes.Guest_Clothes_Base_Set == 0, () => table.Equip_Guest_Clothes_NoWaterpark(clothes.index)),
        };
        if (number != 0)
        {
            var (suit, tube) = (Json_Waterpark_Suit.instance.Rows.Find(r => r.index == number), Json_Waterpark_Tube.instance.Rows.Find(r => r.index == number));
            void Add(int kind, string worn, string name, int flag, params Data_Waterpark_Clothes?[] parts)
            {
                bool owned = Array.TrueForAll(parts, part => part is { Get: 1 });
                outfits.Add(
                    new(kind, look + worn, name, owned, owned && flag == 0, () => table.Equip_Guest_Clothes(number, kind))
                    {
                        New = parts is [{ Get: 1, Notice: 1 }],
                    }
                );
            }
            Add(Suit, "/suit", "Kind_Suit", clothes.Guest_Clothes_Waterpark_Suit_Set, suit);
            Add(Tube, "/tube", "Kind_Tube", clothes.Guest_Clothes_Waterpark_Tube_Set, tube);
            Add(Everything, "/all", "Closet_Pair", clothes.Guest_Clothes_Waterpark_All_Set, suit, tube);
        }
        foreach (var costume in Json_Guest_Costume.instance.GetList_Guest_Costumes(guest.Guest_Clothes_index))
            outfits.Add(
                new(
                    Costume,
                    costume.On(guest),
                    costume.Guest_Cotume_name,
                    costume.Guest_Cotume_get == 1,
                    costume is { Guest_Cotume_get: 1, Guest_Cotume_equip: 0 },
                    () => Json_Guest_Costume.instance.Equip_Guest_Costume(costume.index)
                )
                {
                    Costume = costume,
                }
            );
        return outfits;
    }

    /// <summary>What is new in there has been seen.</summary>
    public static void Look(Data_Guest guest)
    {
        int number = Json_Guest_Clothes.instance.Rows.Find(c => c.index == guest.Guest_Clothes_index)?.Guest_Waterpark_Suit_index ?? 0;
        foreach (var shop in ClothShop.All)
            shop.Look(number);
    }

    /// <summary>What he wears today: one of the looks that are switched on, each as likely. Without any he comes in his everyday clothes.</summary>
    public static (int Outfit, string Look) Choose(Data_Guest guest)
    {
        var outfits = Of(guest);
        var worn = outfits.FindAll(outfit => outfit.Worn);
        var today = worn.Count == 0 ? outfits[0] : World.Current.Chance.Pick(worn);
        return (today.Kind, today.Look);
    }
}
