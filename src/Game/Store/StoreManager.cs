using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The clocks of the shop: two boosters, and the rows that an ad opens only now and then.</summary>
public sealed class StoreManager : Manager<StoreManager>, ITicks
{
    public readonly SavedTimer Booster,
        HairBooster;
    public readonly SavedTimer[] Timers;

    /// <summary>Seconds towards the next guest whom the booster pack calls.</summary>
    double boosterPromote;

    public StoreManager()
    {
        var (moneys, packages, little) = (Json_Store_Money.instance, Json_Store_Package.instance, Json_Store.instance);
        var (pack, hair) = (little.Data_BoosterPack, packages.HairBoosterRow);
        Booster = new(() => ref pack.Shop_Remaintime, little.Save);
        HairBooster = new(() => ref hair.Shop_Package_Remaintime, packages.Save);
        Timers =
        [
            Booster,
            HairBooster,
            .. moneys.AdRows.Select(row => new SavedTimer(() => ref row.Shop_Money_Remaintime, moneys.Save)),
            .. little.AdRows.Select(row => new SavedTimer(() => ref row.Shop_Remaintime, little.Save)),
        ];
    }

    public bool Check_BoosterPack() => Booster.Runs;

    public bool Check_HairBooster() => HairBooster.Runs;

    public void Tick()
    {
        if (GameManager.instance.isGameInitialize && Booster.Runs)
            CallGuests();
    }

    /// <summary>The booster pack uses the player's calls by itself, one a second, while there is room.</summary>
    void CallGuests()
    {
        boosterPromote += World.Step;
        if (boosterPromote < 1 || !GameManager.RoomForMore)
            return;
        if (Json_UserData.instance.UserData.UserData_Promote_Stack >= 1)
            GameManager.instance.Promote_Guest();
        boosterPromote = 0;
    }
}
