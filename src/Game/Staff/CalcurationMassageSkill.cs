/*
 * Works out a massage skill's tip and the massages up to its next level from id and level alone,
 * and keeps no state. The tip grows linearly, with a step and a base for each skill; the massages
 * follow one formula for all skills, such as 50 at level 1. Rows are found by position, so
 * inserting or reordering them changes the tips of other skills.
 */
namespace Mewbay.Game;

/// <summary>What a massage skill is worth.</summary>
public static class CalcurationMassageSkill
{
    const int First = 1000;

    /// <summary>By skill: what each level adds to the tip, and what the tip begins with.</summary>
    static readonly (int Step, int Base)[] tips =
    [
        (170, -70),
        (200, -80),
        (240, -100),
        (300, -130),
        (350, -140),
        (400, -130),
        (430, -80),
        (250, -100),
        (470, 160),
        (480, 230),
        (500, 290),
        (510, 340),
        (520, 430),
        (530, 570),
        (540, 210),
        (550, 800),
        (580, 890),
        (610, 990),
        (630, 1220),
        (650, 1450),
        (700, 1800),
        (720, 1080),
        (750, 2000),
        (800, 2220),
        (850, 2500),
        (870, 2630),
        (900, 2700),
        (950, 2950),
        (970, 3030),
        (980, 1520),
        (1020, 3680),
        (1040, 3760),
        (1050, 3950),
        (1100, 4300),
        (1120, 4580),
        (1150, 4850),
        (1180, 5120),
        (1210, 5490),
        (1250, 5850),
        (1270, 6030),
        (1330, 6270),
        (1400, 6500),
        (1430, 3870),
        (1450, 4250),
        (1450, 6650),
        (1530, 7670),
        (1600, 8400),
        (460, 290),
        (820, 2370),
        (825, 2395),
        (830, 2420),
        (835, 2445),
    ];

    public static int CalcurationMassageSkill_Tip(int skill_id, int lv)
    {
        // An id outside the table, which covers 1000 to 1051, earns nothing instead of throwing.
        if (skill_id < First || skill_id >= First + tips.Length)
            return 0;
        // Skill 1000 gives 170 - 70 = 100 at level 1 and 270 at level 2.
        var (step, start) = tips[skill_id - First];
        return step * lv + start;
    }

    /// <summary>The massages that it takes to the next level.</summary>
    public static int CalcurationMassageSkill_MaxExp(int skill_id, int lv) => 30 * lv + 20;
}
