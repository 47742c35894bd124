using Mewbay.Engine;

namespace Mewbay.Game;

/// The stand in the hair salon where guests buy wigs. Until the salon opens it is only a place on the floor.
public sealed class Data_Hair_SaleStand : Manager<Data_Hair_SaleStand>
{
    const int Built = 2;

    /// By this number belongs together what is paid here.
    public const int id = -1;

    public readonly Room Room;
    Data_Wig data_wig = new();

    public Data_Hair_SaleStand(Room room)
    {
        Room = room;
        var place = room.Plan.Places.First(p => p.Family == "stand");
        this.At(place.X, place.Y);
    }

    static List<Data_Salestand> Slots => Json_Salestand_Item.instance.Rows;

    public static bool Stands => Json_UserData.instance.UserData.UserData_Hair_Salestand_Open == Built;

    public static bool Check_Salestand() => Slots.Exists(s => s.Salestand_Item_Index != -1);

    /// Takes one wig out of any slot that has some.
    public void Buy_Wig()
    {
        var slot = World.Chance.Pick(Slots.FindAll(s => s.Salestand_Item_Index != -1));
        data_wig = Json_Hair_Wig.instance.GetData_Wig(slot.Salestand_Item_Index);
        if (--slot.Salestand_Item_Value < 1)
            (slot.Salestand_Item_Index, slot.Salestand_Item_Value) = (-1, 0);
        Json_Salestand_Item.instance.Save();
    }

    /// The wig that was sold last.
    public Data_Wig GetData_BuyWig() => data_wig;
}
