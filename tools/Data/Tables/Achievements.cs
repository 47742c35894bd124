namespace Mewbay.Data;

/// <summary>The long goals, each with rising steps that count together.</summary>
public static class Achievements
{
    enum Money
    {
        Honor,
        Apples,
        Wool,
        Shells,
        Crystals,
        Starfish,
        Catnip,
    }

    /// <summary>The reward is that of the first step; every further one pays as much again.</summary>
    sealed record Goal(string Name, Money Money, int Reward, params double[] Steps);

    /// <summary>In the order of the types that the game counts.</summary>
    static readonly Goal[] goals =
    [
        new("Days", Money.Crystals, 10, 3, 7, 14, 30, 100),
        new("Apples", Money.Crystals, 5, 10_000, 100_000, 1_000_000, 10_000_000, 100_000_000),
        new("Rabbit", Money.Apples, 5_000, 1, 5, 20),
        new("Guests", Money.Crystals, 10, 5, 15, 25, 35, 50),
        new("Pieces", Money.Crystals, 5, 10, 25, 60, 120, 250, 400),
        new("Honor", Money.Crystals, 10, 50, 200, 500, 1_000, 3_000, 6_000),
        new("Staff", Money.Catnip, 20, 3, 8, 15),
        new("Trash", Money.Apples, 500, 5, 30, 100, 500),
        new("Rests", Money.Catnip, 10, 5, 30, 100, 500),
        new("Chats", Money.Honor, 2, 5, 30, 100, 500),
        new("Skills", Money.Crystals, 10, 3, 8, 15, 25, 40),
        new("Massages", Money.Catnip, 20, 20, 100, 500, 2_000, 10_000),
        new("Invitations", Money.Apples, 500, 20, 100, 500, 2_000),
        new("Salon", Money.Crystals, 30, 1),
        new("Wigs", Money.Wool, 5, 3, 10, 20),
        new("Crafts", Money.Wool, 10, 10, 100, 1_000),
        new("Haircuts", Money.Catnip, 20, 20, 200, 2_000),
        new("Reports", Money.Crystals, 10, 5, 20, 40, 70),
        new("Ads", Money.Crystals, 5, 5, 25, 100),
        new("Waterpark", Money.Crystals, 40, 1),
        new("Wei", Money.Crystals, 30, 1),
        new("Swims", Money.Shells, 30, 20, 200, 2_000),
        new("Crystals", Money.Catnip, 30, 100, 1_000, 5_000),
        new("Fish", Money.Starfish, 50, 20, 200, 2_000),
        new("Bait", Money.Starfish, 40, 50, 500, 3_000),
        new("Starfish", Money.Crystals, 10, 1_000, 20_000, 200_000),
        new("Giants", Money.Starfish, 100, 5, 50, 300),
        new("Beauties", Money.Starfish, 60, 10, 100, 600),
        new("Boats", Money.Crystals, 10, 10, 100, 500),
        new("Repairs", Money.Starfish, 40, 5, 50, 200),
    ];

    /// <summary>First all first steps, then all second ones, so that the row of a type is also its number.</summary>
    public static IEnumerable<Row> Rows =>
        goals
            .SelectMany((g, type) => g.Steps.Select((goal, step) => (g, type, goal, step)))
            .OrderBy(x => x.step)
            .Select(
                (x, p) =>
                    new Row("Achievement_Quest_")
                    {
                        { "index", 1000 + p },
                        { "Type", x.type },
                        { "Count", 0 },
                        { "Max_Count", x.goal },
                        { "Reward", (int)x.g.Money },
                        { "Reward_Value", x.g.Reward * (x.step + 1) },
                        { "Reward_Ad", x.g.Money == Money.Honor ? 0 : 1 },
                        { "Complete", 0 },
                        { "Content", "Achievement_" + x.g.Name },
                    }
            );
}
