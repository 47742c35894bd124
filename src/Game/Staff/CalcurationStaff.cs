namespace Mewbay.Game;

/// <summary>What a staff member of the massage room can do, by class (0 to 3) and level.</summary>
public static class CalcurationMassageStaff
{
    public static double CacurationMassageService(int stat, int lv) =>
        stat switch
        {
            0 or 1 => .1 + .2 * (lv - 1),
            2 => .15 + .25 * (lv - 1),
            3 => .08 + .17 * (lv - 1),
            _ => 0,
        };

    public static int CacurationMassageMaxHp(int stat, int lv) =>
        stat switch
        {
            0 or 3 => 8 * lv + 12,
            1 => 13 * lv + 17,
            2 => 7 * lv + 10,
            _ => 0,
        };

    public static int CacurationMassageTip(int stat, int lv) =>
        stat switch
        {
            0 or 2 => 14 * lv * (lv - 1) + 10,
            1 => 10 * lv * (lv - 1) + 7,
            3 => 20 * lv * (lv - 1) + 15,
            _ => 0,
        };

    /// <summary>The catnip for the training to the next level.</summary>
    public static int CalcurationMassageUpgradePrice(int lv) => 10 * (lv - 1) * (lv - 1) + 15;
}

/// <summary>The same for the hair salon. Hairdressers work and tire like masseurs.</summary>
public static class CalcurationHairStaff
{
    public static double CacurationHairService(int stat, int lv) => CalcurationMassageStaff.CacurationMassageService(stat, lv);

    public static int CacurationHairMaxHp(int stat, int lv) => CalcurationMassageStaff.CacurationMassageMaxHp(stat, lv);

    public static int CacurationHairTip(int stat, int lv) =>
        stat switch
        {
            0 or 2 => 14 * lv * (lv - 1) + 10,
            1 => 10 * lv * (lv - 1) + 10,
            3 => 20 * lv * (lv - 1) + 10,
            _ => 0,
        };

    public static int CalcurationHairUpgradePrice(int lv) => CalcurationMassageStaff.CalcurationMassageUpgradePrice(lv);

    /// <summary>The wool of a haircut.</summary>
    public static int CacurationHairMaterial(int stat, int lv) => stat is >= 0 and <= 3 ? lv : 0;
}
