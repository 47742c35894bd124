/*
 * Turns the rows of the money store into offers and keeps what the player has taken. A row's Offer
 * is built anew at each read, but holds references to the row's saved count and remaining time, so
 * that changes made through it land in the row, and the table's Save goes with it. Its Taken is
 * Count, which reports to analytics and to Deeds. The table cuts its rows into a list for each
 * currency, and NewDay resets the counts of some of them.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Money for money, an ad, or nothing.</summary>
public sealed class Data_Store_Money : Row
{
    /// <summary>0 free, 1 for an ad, else bought.</summary>
    public int Shop_Money_Type,
        Shop_Money_Value,
        Shop_Money_Reward_Kind,
        Shop_Money_Reward_Value;

    [Saved]
    public int Shop_Money_Buy_Count;
    public int Shop_Money_Buy_Max_Count;

    /// <summary>
    /// NewDay leaves this as it is: only the count starts again.
    /// </summary>
    [Saved]
    public double Shop_Money_Remaintime;
    public double Shop_Money_Cooltime;

    /// <summary>
    /// Shop_Money_Reward_Kind is the position here and in products, so both must keep the same
    /// order: 3 gives Money.Wool and "Wools". A number outside 0 to 5 throws.
    /// </summary>
    static readonly Money[] kinds = [Money.Crystal, Money.Apple, Money.Catnip, Money.Wool, Money.Shell, Money.Starfish];
    static readonly string[] products = ["Crystals", "Apples", "Catnip", "Wools", "Shells", "Starfish"];

    Money Kind => kinds[Shop_Money_Reward_Kind];
    string Product => products[Shop_Money_Reward_Kind];

    Way Way =>
        Shop_Money_Type switch
        {
            0 => Way.Free,
            1 => Way.Ad,
            _ => Way.Crystals,
        };

    /// <summary>As the store shows it.</summary>
    public Offer Offer =>
        new(Way, () => ref Shop_Money_Buy_Count, () => ref Shop_Money_Remaintime, Json_Store_Money.instance.Save)
        {
            Gives = day => [new Sum(Kind, Kind == Money.Apple && Way == Way.Ad ? Offer.Apples(day) : Shop_Money_Reward_Value)],
            Most = Way == Way.Crystals ? 0 : Shop_Money_Buy_Max_Count,
            Pause = Shop_Money_Cooltime,
            Cost = Shop_Money_Value,
            Product = "IAP_" + Product,
            Taken = Count,
        };

    void Count()
    {
        // The events use the singular: "Apples" becomes "Apple", while "Catnip" and "Starfish"
        // stay whole.
        var (analytics, sold) = (World.Current.Platform.Analytics, Product.TrimEnd('s'));
        if (Way == Way.Crystals)
            analytics.Send($"IAP_Store{sold}_{Shop_Money_Reward_Value}");
        if (Way == Way.Ad)
            analytics.Send(Kind == Money.Crystal ? "RewardAds_Store_Crystal" : "RewardAds_Store" + sold);
        if (Way == Way.Free)
            Deeds.Count(Deed.FreeCrystalsTaken);
        // Adds the amount, not one per purchase, and does so whichever way the catnip was got.
        if (Kind == Money.Catnip)
            Deeds.Count(Deed.CatnipFromStore, Shop_Money_Reward_Value);
    }
}

/// <summary>Every list begins with its row for an ad; that of the crystals begins with the free row.</summary>
public sealed class Json_Store_Money() : Table<Json_Store_Money, Data_Store_Money>(33, "Shop_Money", Merge.ByIndex, "Cloud_Store_Money")
{
    public List<Data_Store_Money> List_Data_Store_Crystal => Band(0, 110);
    public List<Data_Store_Money> List_Data_Store_Apple => Band(110, 10);
    public List<Data_Store_Money> List_Data_Store_Catnip => Band(120, 10);
    public List<Data_Store_Money> List_Data_Store_Wool => Band(130, 10);
    public List<Data_Store_Money> List_Data_Store_Shell => Band(140, 10);
    public List<Data_Store_Money> List_Data_Store_Starfish => Band(150, 10);

    /// <summary>The rows for an ad.</summary>
    public Data_Store_Money[] AdRows =>
        [
            List_Data_Store_Crystal[1],
            List_Data_Store_Apple[0],
            List_Data_Store_Catnip[0],
            List_Data_Store_Wool[0],
            List_Data_Store_Shell[0],
            List_Data_Store_Starfish[0],
        ];

    /// <summary>They and the free crystals are opened anew.</summary>
    public override void NewDay(bool monday)
    {
        // Rows are picked by their place in the lists, not by Shop_Money_Type, so reordering the
        // table changes which are reset. Bought rows keep their counts.
        foreach (var row in AdRows.Append(List_Data_Store_Crystal[0]))
            row.Shop_Money_Buy_Count = 0;
        Save();
    }
}
