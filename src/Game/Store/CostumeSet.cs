using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Costumes in one style for the resort's own people, and what there is for having many of them.</summary>
public sealed class CostumeSet
{
    /// <summary>What the statistics call them.</summary>
    static readonly string[] told =
    [
        "Convenience", "Wonderland", "Halloween", "Starlight", "Christmas", "Jungle", "2ndAnniversary", "Blackbunny", "Deepsea", "Frog",
    ];

    readonly int number;

    public Data_Store_Costume Row { get; }
    public Data_Staff_Business_Costume[] Costumes { get; }
    public Bonus[] Bonuses { get; }

    /// <summary>By its place in the table.</summary>
    public CostumeSet(int number)
    {
        this.number = number;
        Row = Json_Store_Costume.instance.Rows[number];
        Costumes = [.. Json_Staff_Business_Costume.instance.Rows.Where(costume => costume.Business_Staff_Costume_Kind == number)];
        Present[] gifts = number switch
        {
            Halloween => [Crystals(20), Crystals(40), new Invitation(GuestId.Boo)],
            Christmas => [Crystals(20), new Invitation(GuestId.Tinsel), new Invitation(GuestId.Icicle)],
            _ => [Crystals(20), Crystals(40), Crystals(80)],
        };
        Bonuses =
        [
            new(2, gifts[0], () => ref Row.Shop_Costume_Bouns_01),
            new(4, gifts[1], () => ref Row.Shop_Costume_Bouns_02),
            new(6, gifts[2], () => ref Row.Shop_Costume_Bouns_03),
        ];
    }

    const int Halloween = 2,
        Christmas = 4;

    static Sum Crystals(int amount) => new(Money.Crystal, amount);

    public static IEnumerable<CostumeSet> All => Json_Store_Costume.instance.Rows.Select((_, number) => new CostumeSet(number));

    public int Owned => Costumes.Count(costume => costume.Owned);

    /// <summary>What is behind the cats who show it.</summary>
    public string Backdrop => "catwalk/" + Costumes[0].Business_Staff_Costume_Icon.Split('/')[^1];

    /// <summary>Some of them, or all.</summary>
    public Suite Suite(params IEnumerable<Data_Staff_Business_Costume> picked)
    {
        var costumes = picked.ToArray();
        return new(
            Row.Shop_Costume_Name,
            [.. costumes.Select(costume => new StaffCostume(costume.index))],
            () => costumes.Where(costume => !costume.Owned).Sum(costume => costume.Business_Staff_Costume_Buy)
        );
    }

    /// <summary>Everybody puts on what was bought for him. False when it is too dear.</summary>
    public bool Buy(IReadOnlyCollection<Data_Staff_Business_Costume> picked)
    {
        bool rest = Costumes.Length - Owned == picked.Count;
        if (!Suite(picked).Buy())
            return false;
        if (rest)
        {
            Row.Shop_Costume_AllCollect = 1;
            Json_Store_Costume.instance.Save();
            World.Current.Platform.Analytics.Send("IAPStore_Purchased_Costume_" + told[number]);
        }
        return true;
    }

    public bool Ready(Bonus bonus) => !bonus.Taken && Owned >= bonus.Needs;

    /// <summary>Answers what there was; nothing when it can't be had.</summary>
    public Present? Claim(Bonus bonus)
    {
        if (!Ready(bonus))
            return null;
        var gift = bonus.Gift.OrCrystals;
        bonus.Take();
        Json_Store_Costume.instance.Save();
        gift.Give();
        string set = number < 2 ? told[number] + "_" : "";
        World.Current.Platform.Analytics.Send($"{set}Custome_Bonus_{Array.IndexOf(Bonuses, bonus) + 1:00}");
        return gift;
    }
}

/// <summary>What there is for having so many costumes of a set, once.</summary>
public sealed class Bonus(int needs, Present gift, Pieces taken)
{
    public int Needs => needs;
    public Present Gift => gift;
    public bool Taken => taken() == 1;

    internal void Take() => taken() = 1;
}
