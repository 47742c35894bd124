namespace Mewbay.Game;

/// <summary>What one of the eight with a job of their own can do at a level, and what the next level asks for.</summary>
public static class CalcurationBusinessStaff
{
    /// <summary>Seconds at work and at rest, and what each level changes; Honor; seconds and apples of the next level.</summary>
    readonly record struct Job(
        (int Base, int Step) Work,
        (int Base, int Step) Rest,
        (int Base, int Step) Honor,
        (int Base, int Step) Time,
        (int Base, int Step) Price
    );

    const int First = 10;

    static readonly Job newcomer = new((25, 5), (180, 5), (0, 3), (400, 200), (1500, 3000));

    static readonly Job[] jobs =
    [
        newcomer with
        {
            Work = (20, 10),
        },
        new((25, 5), (180, 5), (0, 5), (1500, 300), (3000, 6000)),
        new((20, 10), (230, 10), (1, 7), (2600, 400), (12000, 9000)),
        new((50, 10), (310, 10), (4, 8), (4050, 450), (27000, 12000)),
        new((25, 5), (180, 5), (3, 10), (5500, 500), (40000, 15000)),
        new((25, 5), (180, 5), (4, 11), (7300, 700), (70000, 25000)),
        new((25, 5), (180, 5), (5, 11), (9150, 850), (130000, 31000)),
        new((25, 5), (180, 5), (6, 11), (11050, 950), (175000, 37500)),
    ];

    static Job Of(int id) => id >= First && id < First + jobs.Length ? jobs[id - First] : newcomer;

    public static double CalcurationBusinessWorkTime(int id, int lv) => Of(id).Work.Base + Of(id).Work.Step * lv;

    public static double CalcurationBusinessRestTime(int id, int lv) => Of(id).Rest.Base - Of(id).Rest.Step * lv;

    public static int CalcurationBusinessHonor(int id, int lv) => Of(id).Honor.Base + Of(id).Honor.Step * lv;

    public static double CalcurationBusinessUpgradeTime(int id, int lv) => lv * (Of(id).Time.Base + Of(id).Time.Step * lv);

    public static int CalcurationBusinessUpgradePrice(int id, int lv) => Of(id).Price.Base + Of(id).Price.Step * lv * (lv - 1);

    /// <summary>Seconds between two guests whom the promoter calls.</summary>
    public static double CalcurationBusinessPromoteTime(int lv) => 124 - 4 * lv;

    public static int CalcurationBusinessCraftMaximum(int lv) => lv + 2;

    public static int CalcurationBusinessMultipleCraft(int lv) => lv / 5 + 1;

    /// <summary>By how much guests of the waterpark are quicker.</summary>
    public static double CalcurationBusinessDecreaseTime(int lv) => .15 + .25 * (lv - 1);

    /// <summary>By how much rods are repaired sooner.</summary>
    public static double CalcurationBusinessDecreaseTime_Fishing(int lv) => lv == 1 ? 0 : .05 + .015 * (lv - 1);

    public static int CalcurationBusinessAdditionalShell(int lv) => (int)(3 + 1.5 * (lv - 1));

    public static int CalcurationBusinessAdditionalStarfish(int lv) => lv == 1 ? 0 : lv;
}
