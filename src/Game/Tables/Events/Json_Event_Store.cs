namespace Mewbay.Game;

/// <summary>Something that a stall has, or the row with which an ad fills the purse: that is the last.</summary>
public abstract class Data_Event_Store : Row
{
    public int Shop_Kind;
    public string Shop_Name = "";

    /// <summary>A piece of furniture, or the code of some money.</summary>
    public int Shop_index,
        Shop_Money_Value,
        Shop_Price;

    [Saved]
    public int Shop_Buy_Count;

    /// <summary>-1 = no limit.</summary>
    public int Shop_Buy_Max_Count;

    public bool IsFurniture => Shop_index > 10_000;
    public bool IsAd => Shop_Kind == 2;
}

/// <summary>A stall that takes the money of its feast.</summary>
public interface IStall
{
    Money Money { get; }
    IReadOnlyList<Data_Event_Store> Goods { get; }
    Present Present(Data_Event_Store row);

    /// <summary>How often it can still be had; none where that never ends.</summary>
    int? Left(Data_Event_Store row);

    /// <summary>Price and goods change hands in one tick; false when nothing does.</summary>
    bool Buy(Data_Event_Store row);
}

/// <summary>`money` says by a row's code what a bag holds.</summary>
public abstract class Json_Event_Store<TSelf, TRow>(int number, string name, string cloudName, Money takes, Func<int, Money> money)
    : Table<TSelf, TRow>(number, name, Merge.ByPlaceAlone, cloudName),
        IStall
    where TSelf : Json_Event_Store<TSelf, TRow>
    where TRow : Data_Event_Store, new()
{
    public Money Money => takes;
    public IReadOnlyList<Data_Event_Store> Goods => Rows;

    /// <summary>The player could have one of its pieces now.</summary>
    public bool Waits => Rows.Exists(row => row.IsFurniture && takes.Owned >= row.Shop_Price && Left(row) > 0);

    public Present Present(Data_Event_Store row) =>
        row.IsFurniture ? new Piece(row.Shop_index, everywhere: true) : new Sum(row.IsAd ? takes : money(row.Shop_index), row.Shop_Money_Value);

    public int? Left(Data_Event_Store row) =>
        row.IsFurniture ? (Present(row).Owned ? 0 : 1)
        : row.Shop_Buy_Max_Count < 0 ? null
        : Math.Max(0, row.Shop_Buy_Max_Count - row.Shop_Buy_Count);

    public bool Buy(Data_Event_Store row)
    {
        if (Left(row) == 0 || !new Price(takes, row.Shop_Price).Pay())
            return false;
        Present(row).Give();
        row.Shop_Buy_Count++;
        Save();
        return true;
    }

    /// <summary>The ad comes back every morning.</summary>
    public override void NewDay(bool monday)
    {
        Rows[^1].Shop_Buy_Count = 0;
        Save();
    }
}

public sealed class Data_Event_ChuruStore : Data_Event_Store;

public sealed class Json_Event_ChuruStore()
    : Json_Event_Store<Json_Event_ChuruStore, Data_Event_ChuruStore>(
        40,
        "Event_ChuruShop",
        "Cloud_Event_ChuruStore",
        Money.Churu,
        code => code == 1000 ? Money.Crystal : Money.Apple
    );

public sealed class Data_Event_Chrismas_Store : Data_Event_Store;

public sealed class Json_Event_Chrismas_Store()
    : Json_Event_Store<Json_Event_Chrismas_Store, Data_Event_Chrismas_Store>(
        41,
        "Event_Christmas_Shop",
        "Cloud_Event_Chrismas_Store",
        Money.Chrismasball,
        code =>
            code switch
            {
                1000 => Money.Catnip,
                1003 => Money.Crystal,
                _ => Money.Apple,
            }
    );
