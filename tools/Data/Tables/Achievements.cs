/*
 * Turns two hand-kept lists into the rows of the achievement table. One list gives each goal its
 * currency and base reward, the other gives the steps with their targets. `Rows` walks the steps
 * in order and joins each to its goal by name; a row's index, type and reward all come from
 * positions in these lists, so moving an entry changes data that is already in use.
 */
namespace Mewbay.Data;

/// <summary>The long goals, each with rising steps that count together.</summary>
public static class Achievements
{
    /// <summary>In the order of the types that the game counts. The reward is that of the first step; every further one pays as much again,
    /// and none in apples, which lose their worth.</summary>
    static readonly (string Name, Money Money, int Reward)[] goals =
    [
        ("Days", Money.Crystals, 10),
        ("Apples", Money.Crystals, 5),
        ("Rabbit", Money.Crystals, 10),
        ("Guests", Money.Crystals, 10),
        ("Pieces", Money.Crystals, 5),
        ("Honor", Money.Crystals, 10),
        ("Staff", Money.Catnip, 20),
        ("Trash", Money.Catnip, 10),
        ("Rests", Money.Catnip, 10),
        ("Chats", Money.Honor, 2),
        ("Skills", Money.Crystals, 10),
        ("Massages", Money.Catnip, 20),
        ("Invitations", Money.Catnip, 10),
        ("Salon", Money.Crystals, 30),
        ("Wigs", Money.Wool, 5),
        ("Crafts", Money.Wool, 10),
        ("Haircuts", Money.Catnip, 20),
        ("Reports", Money.Crystals, 10),
        ("Ads", Money.Crystals, 5),
        ("Waterpark", Money.Crystals, 40),
        ("Wei", Money.Crystals, 30),
        ("Swims", Money.Shells, 30),
        ("Crystals", Money.Catnip, 30),
        ("Fish", Money.Starfish, 50),
        ("Bait", Money.Starfish, 40),
        ("Starfish", Money.Crystals, 10),
        ("Giants", Money.Starfish, 100),
        ("Beauties", Money.Starfish, 60),
        ("Boats", Money.Crystals, 10),
        ("Repairs", Money.Starfish, 40),
    ];

    /// <summary>Saves know a step by its place, also whether it has paid: new ones stand at the end, whichever goal they belong to.</summary>
    static readonly (string Goal, double Target)[] steps =
    [
        ("Days", 3), ("Apples", 10_000), ("Rabbit", 1), ("Guests", 5), ("Pieces", 10), ("Honor", 50), ("Staff", 3), ("Trash", 5), ("Rests", 5),
        ("Chats", 5), ("Skills", 3), ("Massages", 20), ("Invitations", 20), ("Salon", 1), ("Wigs", 3), ("Crafts", 10), ("Haircuts", 20),
        ("Reports", 5), ("Ads", 5), ("Waterpark", 1), ("Wei", 1), ("Swims", 20), ("Crystals", 100), ("Fish", 20), ("Bait", 50), ("Starfish", 1_000),
        ("Giants", 5), ("Beauties", 10), ("Boats", 10), ("Repairs", 5),
        ("Days", 7), ("Apples", 100_000), ("Rabbit", 5), ("Guests", 15), ("Pieces", 25), ("Honor", 200), ("Staff", 8), ("Trash", 30), ("Rests", 30),
        ("Chats", 30), ("Skills", 8), ("Massages", 100), ("Invitations", 100), ("Wigs", 10), ("Crafts", 100), ("Haircuts", 200), ("Reports", 20),
        ("Ads", 25), ("Swims", 200), ("Crystals", 1_000), ("Fish", 200), ("Bait", 500), ("Starfish", 20_000), ("Giants", 50), ("Beauties", 100),
        ("Boats", 100), ("Repairs", 50),
        ("Days", 14), ("Apples", 1_000_000), ("Rabbit", 20), ("Guests", 25), ("Pieces", 60), ("Honor", 500), ("Staff", 15), ("Trash", 100),
        ("Rests", 100), ("Chats", 100), ("Skills", 15), ("Massages", 500), ("Invitations", 500), ("Wigs", 20), ("Crafts", 1_000), ("Haircuts", 2_000),
        ("Reports", 40), ("Ads", 100), ("Swims", 2_000), ("Crystals", 5_000), ("Fish", 2_000), ("Bait", 3_000), ("Starfish", 200_000),
        ("Giants", 300), ("Beauties", 600), ("Boats", 500), ("Repairs", 200),
        ("Days", 30), ("Apples", 10_000_000), ("Guests", 35), ("Pieces", 120), ("Honor", 1_000), ("Trash", 500), ("Rests", 500), ("Chats", 500),
        ("Skills", 25), ("Massages", 2_000), ("Invitations", 2_000), ("Reports", 70),
        ("Days", 100), ("Apples", 100_000_000), ("Guests", 50), ("Pieces", 250), ("Honor", 3_000), ("Skills", 40), ("Massages", 10_000),
        ("Pieces", 400), ("Honor", 6_000),
    ];

    /// <summary>
    /// Worked out anew at each reading, one row per step. `p` is the step's place in the whole
    /// list, not within its goal.
    /// </summary>
    public static IEnumerable<Row> Rows =>
        steps.Select(
            (step, p) =>
            {
                // The type is the goal's place in `goals`. A name that isn't there gives -1, and
                // the lookup on the next line then throws, so a misspelt goal stops the run.
                int type = Array.FindIndex(goals, goal => goal.Name == step.Goal);
                var (name, money, reward) = goals[type];
                // Counts the steps of the same goal that stand earlier in the list, whatever their
                // targets. A goal's steps must therefore stand in rising order, and one added at
                // the end leaves the earlier rewards as they are.
                int paid = steps.Take(p).Count(before => before.Goal == name);
                // The second step of Days stands at place 30 with one before it: index 1030,
                // reward 10 * (1 + 1) = 20 crystals. The sixth of Pieces pays 5 * 6 = 30. `Reward`
                // holds the number of the `Money` member, so the order of that enum matters here.
                // Steps that pay Honor get 0 for `Reward_Ad`, and all steps of a goal share one
                // text key.
                return new Row("Achievement_Quest_")
                {
                    { "index", 1000 + p },
                    { "Type", type },
                    { "Count", 0 },
                    { "Max_Count", step.Target },
                    { "Reward", (int)money },
                    { "Reward_Value", reward * (paid + 1) },
                    { "Reward_Ad", money == Money.Honor ? 0 : 1 },
                    { "Complete", 0 },
                    { "Content", "Achievement_" + name },
                };
            }
        );
}
