namespace Mewbay.Game;

/// <summary>One half of what the stall in the park sells: swimsuits or tubes. Everybody who swims has one of each.
/// `number` and `look` are how the wardrobe calls them.</summary>
public sealed class ClothShop(string name, int number, string look, Func<IReadOnlyList<Data_Waterpark_Clothes>> clothes, Action save)
{
    public static readonly ClothShop Suits = new("Kind_Suit", Wardrobe.Suit, "/suit", () => Json_Waterpark_Suit.instance.Rows, () => Json_Waterpark_Suit.instance.Save()),
        Tubes = new("Kind_Tube", Wardrobe.Tube, "/tube", () => Json_Waterpark_Tube.instance.Rows, () => Json_Waterpark_Tube.instance.Save());

    public static readonly ClothShop[] All = [Suits, Tubes];

    public string Name => name;
    public IReadOnlyList<Data_Waterpark_Clothes> Clothes => clothes();

    /// <summary>There is something that the player has earned and doesn't own, whether he can pay for it or not.</summary>
    public static bool Check_Buyable_Clothes() => All.SelectMany(shop => shop.Clothes).Any(cloth => cloth is { Get: 0, Reached: true });

    /// <summary>Whoever wears it.</summary>
    public static Data_Guest? Wearer(Data_Waterpark_Clothes cloth)
    {
        var outfit = Json_Guest_Clothes.instance.Rows.Find(row => row.Guest_Waterpark_Suit_index == cloth.index);
        return Json_Guest.instance.Rows.Find(guest => guest.Guest_Clothes_index == outfit?.index);
    }

    /// <summary>How he looks in it.</summary>
    public string Worn(Data_Waterpark_Clothes cloth) => $"guest/{Wearer(cloth)?.Guest_Sprite_Num ?? 0:00}{look}";

    /// <summary>What the player has enough Honor for stays on sale.</summary>
    public void Unlock()
    {
        foreach (var cloth in Clothes.Where(cloth => cloth is { Open: 0, Reached: true }))
            cloth.Open = 1;
        save();
    }

    /// <summary>What is new in somebody's closet has been seen there.</summary>
    public void Look(int number)
    {
        if (Clothes.FirstOrDefault(cloth => cloth.index == number) is not { Notice: 1 } cloth)
            return;
        cloth.Notice = 2;
        save();
    }

    /// <summary>False when it is too dear.</summary>
    public bool Buy(Data_Waterpark_Clothes cloth)
    {
        Sfx.Get_Massageskill.Play();
        if (cloth.Get == 1 || !cloth.Price.Pay())
            return false;
        (cloth.Get, cloth.Notice) = (1, 1);
        save();
        Json_Guest_Clothes.instance.BuyEquip_Guest_Clothes(cloth.index, number);
        UIManager.instance.Dictionary_Notice = true;
        Money.Honor.Get(cloth.Add_Honor);
        return true;
    }
}
