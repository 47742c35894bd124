using Mewbay.Engine;

namespace Mewbay.Game;

/// The clocks of the shop: two boosters, and the rows that an ad opens only now and then.
public sealed class StoreManager : Manager<StoreManager>, ITicks
{
    const int LongestLine = 29;

    static Json_Store_Money Moneys => Json_Store_Money.instance;

    readonly Timer booster = new(() => ref Json_Store.instance.Data_BoosterPack.Shop_Remaintime, Json_Store.instance.Save),
        hairBooster = new(() => ref Json_Store_Package.instance.HairBoosterRow.Shop_Package_Remaintime, Json_Store_Package.instance.Save),
        crystalAd = Ad(() => Moneys.List_Data_Store_Crystal[1]),
        appleAd = Ad(() => Moneys.List_Data_Store_Apple[0]),
        catnipAd = Ad(() => Moneys.List_Data_Store_Catnip[0]),
        woolAd = Ad(() => Moneys.List_Data_Store_Wool[0]),
        shellAd = Ad(() => Moneys.List_Data_Store_Shell[0]),
        starfishAd = Ad(() => Moneys.List_Data_Store_Starfish[0]);
    readonly Timer[] all;

    /// The ads of the little shop.
    static IEnumerable<Timer> LittleAds =>
        new[]
        {
            () => Json_Store.instance.List_Data_Store_Apple,
            () => Json_Store.instance.List_Data_Store_Wool,
            () => Json_Store.instance.List_Data_Store_Shell,
        }.Select(list => new Timer(() => ref list()[0].Shop_Remaintime, Json_Store.instance.Save));

    /// Seconds towards the next guest whom the booster pack calls.
    double boosterPromote;

    public StoreManager() => all = [booster, hairBooster, crystalAd, appleAd, catnipAd, woolAd, shellAd, starfishAd, .. LittleAds];

    static Timer Ad(Func<Data_Store_Money> row) => new(() => ref row().Shop_Money_Remaintime, Moneys.Save);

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
        foreach (var timer in all)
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

    public void Check_OfflineTime()
    {
        foreach (var timer in all)
            timer.Skip(TimeManager.instance.offline_time);
    }

    delegate ref double Seconds();

    /// Seconds that are left, in the row where they are saved.
    sealed class Timer(Seconds left, Action save)
    {
        public bool Runs => left() > 0;

        public void Pass()
        {
            ref double seconds = ref left();
            if (seconds <= 0 || (seconds -= World.Step) >= 0)
                return;
            seconds = 0;
            save();
        }

        /// What ended in the meantime keeps a moment, so that its end is seen.
        public void Skip(double passed)
        {
            ref double seconds = ref left();
            if (seconds > 0)
                seconds = GameManager.Sooner(seconds, passed);
            save();
        }
    }
}
