namespace Mewbay.Game;

// Which counters the HUD shows, room by room.
public sealed partial class ResourcesManager
{
    public readonly Wallet Wallet;

    public ResourcesManager()
    {
        Grow = new(1);
        Wallet = Add(new Wallet { Grow = new(1) });
    }

    public void Switch_ResourcesUI()
    {
        Wallet.ShowOnly(
            ScreenControl.instance.Room_Num switch
            {
                RoomNumber.Massage or RoomNumber.Rest => Wallet.Catnip,
                RoomNumber.Hair when User.UserData_Hair_Open == 1 => Wallet.Wool,
                RoomNumber.Waterpark when User.UserData_Waterpark_Open == 1 => Wallet.Shell,
                RoomNumber.Dock when User.UserData_Fishing_Open == 1 => Wallet.Starfish,
                _ => null,
            }
        );
    }

    /// Shows the counter that something is flying to: 0 catnip, 1 wool, 2 shells, 4 starfish.
    public void Get_Switch_ResourcesUI(int id)
    {
        if (id is 0 or 1 or 2 or 4)
            Wallet.ShowOnly(
                id switch
                {
                    0 => Wallet.Catnip,
                    1 => Wallet.Wool,
                    2 => Wallet.Shell,
                    _ => Wallet.Starfish,
                }
            );
    }

    /// 0 puts the counters behind the screens, 2 back in front.
    public void SortLayer_Resources(int layer) => Order = layer;
}
