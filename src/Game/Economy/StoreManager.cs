using Mewbay.Engine;

namespace Mewbay.Game;

/// The clocks of the shop: two boosters, and the rows that an ad opens only now and then.
public sealed class StoreManager : Manager<StoreManager>, ITicks
{
    const int LongestLine = 29;

    /// Seconds that are left, wherever they are kept, and what to save when they are over.
    sealed record Timer(Func<double> Get, Action<double> Set, Action Save)
    {
        public bool Runs => Get() > 0;

        /// A timer that reaches exactly 0 ends without a word.
        public void Pass()
        {
            if (!Runs)
                return;
            Set(Get() - World.Step);
            if (Get() >= 0)
                return;
            Set(0);
            Save();
        }
    }

    static Json_Store Shop => Json_Store.instance;
    static Json_Store_Package Packages => Json_Store_Package.instance;
    static Json_Store_Money Moneys => Json_Store_Money.instance;

    readonly Timer booster = new(() => Shop.Data_BoosterPack.Shop_Remaintime, t => Shop.Data_BoosterPack.Shop_Remaintime = t, () => Shop.Save()),
        hairBooster =
            new(
                () => Packages.HairBoosterRow.Shop_Package_Remaintime,
                t => Packages.HairBoosterRow.Shop_Package_Remaintime = t,
                () => Packages.Save()
            ),
        crystalAd = Ad(() => Moneys.List_Data_Store_Crystal[1]),
        appleAd = Ad(() => Moneys.List_Data_Store_Apple[0]),
        catnipAd = Ad(() => Moneys.List_Data_Store_Catnip[0]),
        woolAd = Ad(() => Moneys.List_Data_Store_Wool[0]),
        shellAd = Ad(() => Moneys.List_Data_Store_Shell[0]),
        starfishAd = Ad(() => Moneys.List_Data_Store_Starfish[0]);

    IEnumerable<Timer> All => [booster, hairBooster, crystalAd, appleAd, catnipAd, woolAd, shellAd, starfishAd];

    /// Seconds towards the next guest whom the booster pack calls.
    double boosterPromote;

    static Timer Ad(Func<Data_Store_Money> row) => new(() => row().Shop_Money_Remaintime, t => row().Shop_Money_Remaintime = t, () => Moneys.Save());

    public bool isCrystalAdAble => !crystalAd.Runs;
    public bool isAppleAdAble => !appleAd.Runs;
    public bool isCatnipAdAble => !catnipAd.Runs;
    public bool isWoolAdAble => !woolAd.Runs;
    public bool isShellAdAble => !shellAd.Runs;
    public bool isStarfishAdAble => !starfishAd.Runs;

    public bool Check_BoosterPack() => booster.Runs;

    public bool Check_HairBooster() => hairBooster.Runs;

    public void Tick()
    {
        if (!GameManager.instance.isGameInitialize)
            return;
        if (booster.Runs)
            CallGuests();
        foreach (var timer in All)
            timer.Pass();
    }

    /// The booster pack uses the player's calls by itself, one a second, while the line isn't too long.
    void CallGuests()
    {
        boosterPromote += World.Step;
        if (boosterPromote < 1 || WaitingManager.instance.Count > LongestLine)
            return;
        if (Json_UserData.instance.UserData.UserData_Promote_Stack >= 1)
            GameManager.instance.Promote_Guest();
        boosterPromote = 0;
    }

    /// What ended in the meantime keeps a moment, so that its end is seen.
    public void Check_OfflineTime()
    {
        foreach (var timer in All.Where(t => t.Runs))
            timer.Set(GameManager.Sooner(timer.Get(), TimeManager.instance.offline_time));
        Shop.Save();
        Packages.Save();
        Moneys.Save();
    }
}
