namespace Mewbay.Data;

/// <summary>What the day's errands and the long goals pay, by the numbers that the game knows.</summary>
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

/// <summary>What the player is asked to do: the givers' lines, the day's errands and the long goals.</summary>
public static class Quests
{
    const int Apples = 0,
        Second = 1,
        Third = 2;

    sealed record Quest(string Task, int Target, int Reward, int Amount);

    /// <summary>Pang's line leads through the first evenings, up to the door of the salon. Second is catnip, third are crystals.</summary>
    static readonly Quest[] guide =
    [
        new("Honor", 5, Apples, 300),
        new("Skill_1", 1, Second, 20),
        new("Staff", 2, Apples, 400),
        new("Massages", 5, Second, 30),
        new("Free_Crystals", 1, Apples, 500),
        new("Cushion", 1, Third, 5),
        new("Trained", 1, Second, 30),
        new("Pieces", 5, Apples, 800),
        new("Claims", 2, Second, 30),
        new("Pang", 1, Third, 5),
        new("Counter", 1, Apples, 1_000),
        new("Skill_4", 1, Second, 40),
        new("Staff", 4, Apples, 1_500),
        new("Pieces", 10, Second, 40),
        new("Catnip", 10, Apples, 2_000),
        new("Trained", 3, Second, 50),
        new("Pieces", 15, Apples, 2_500),
        new("Luna", 1, Third, 10),
        new("Staff", 6, Apples, 3_500),
        new("Pieces", 20, Second, 60),
        new("Honor_Reports", 110, Third, 10),
        new("Trained_3", 4, Second, 80),
        new("Skill_9", 1, Apples, 6_000),
        new("Claims", 10, Second, 60),
        new("Meshi", 1, Third, 15),
        new("Staff", 8, Apples, 9_000),
        new("Pieces", 25, Second, 80),
        new("Honor_Reports", 160, Apples, 15_000),
        new("Mei", 1, Third, 20),
        new("Trained_4", 5, Second, 100),
        new("Salon", 1, Third, 50),
    ];

    /// <summary>Aily's line: the salon. Second are crystals, third is wool.</summary>
    static readonly Quest[] aily =
    [
        new("Chair", 1, Apples, 10_000),
        new("Curls", 3, Third, 5),
        new("Mirror", 1, Second, 5),
        new("Stylists", 3, Apples, 15_000),
        new("Cuts", 10, Third, 10),
        new("Stand", 1, Second, 10),
        new("Display", 1, Apples, 20_000),
        new("Wig", 1, Third, 10),
        new("Wool", 30, Second, 10),
        new("Crafts", 5, Apples, 25_000),
        new("Aily", 1, Second, 20),
        new("Train", 1, Third, 20),
        new("Trips", 1, Second, 30),
    ];

    /// <summary>Wei's line: the waterpark. Second are crystals, third are shells.</summary>
    static readonly Quest[] wei =
    [
        new("Sunbed", 1, Third, 40),
        new("Slide", 1, Apples, 30_000),
        new("Tube", 1, Third, 50),
        new("Toy", 1, Second, 10),
        new("Fountain", 1, Third, 60),
        new("Splashes", 5, Apples, 40_000),
        new("Diving", 1, Second, 15),
        new("Wei", 1, Second, 30),
    ];

    /// <summary>Luna's line of earlier days. It is kept for those who have it in their saves. Second is catnip, third is wool.</summary>
    static readonly Quest[] luna =
    [
        new("Mat", 1, Apples, 500),
        new("Rug", 1, Apples, 500),
        new("Cushion", 1, Second, 20),
        new("Trained", 3, Second, 30),
        new("Counter", 1, Apples, 1_000),
        new("Prop", 1, Apples, 1_000),
        new("Managers", 2, Second, 40),
        new("Restrug", 1, Apples, 1_500),
        new("Skill", 1, Second, 40),
        new("Salon", 1, Third, 5),
    ];

    public static IEnumerable<Row> Guide => Line("Guide", guide);
    public static IEnumerable<Row> Aily => Line("Aily", aily);
    public static IEnumerable<Row> Wei => Line("Wei", wei);
    public static IEnumerable<Row> Luna => Line("Luna", luna);

    static IEnumerable<Row> Line(string giver, Quest[] line) =>
        line.Select(
            (q, p) =>
            {
                var row = new Row(giver + "_")
                {
                    { "index", 100 + p },
                    { "Name", $"{giver}_{q.Task}_Name" },
                    { "Content", $"{giver}_{q.Task}_Content" },
                };
                if (line != luna)
                    row.Add("Tip", $"{giver}_{q.Task}_Tip");
                row.Add("Now_Value", 0);
                row.Add("Clear_Value", q.Target);
                row.Add("Reward_Kind", q.Reward);
                row.Add("Reward_Value", q.Amount);
                row.Add("Clear_Check", 0);
                return row;
            }
        );

    enum Errand
    {
        Ads,
        Massages,
        Apples,
        Invitations,
        Arrivals,
        Rests,
        Chats,
        Trash,
        Wigs,
        Haircuts,
    }

    /// <summary>Type, Honor from which on it is asked, target, reward. Five of different types are drawn each day. They return for weeks, in which
    /// apples lose their worth, so none pays those.</summary>
    static readonly (Errand Errand, int From, double Target, Money Reward, int Amount)[] errands =
    [
        (Errand.Ads, 0, 1, Money.Honor, 2),
        (Errand.Massages, 0, 10, Money.Honor, 2),
        (Errand.Apples, 0, 3_000, Money.Honor, 2),
        (Errand.Invitations, 0, 8, Money.Honor, 1),
        (Errand.Arrivals, 0, 20, Money.Honor, 2),
        (Errand.Trash, 0, 3, Money.Honor, 2),
        (Errand.Rests, 30, 2, Money.Honor, 2),
        (Errand.Chats, 30, 3, Money.Honor, 2),
        (Errand.Massages, 60, 25, Money.Honor, 3),
        (Errand.Apples, 100, 20_000, Money.Honor, 3),
        (Errand.Arrivals, 100, 40, Money.Honor, 3),
        (Errand.Invitations, 150, 15, Money.Honor, 3),
        (Errand.Haircuts, 200, 5, Money.Wool, 5),
        (Errand.Wigs, 230, 3, Money.Wool, 6),
        (Errand.Haircuts, 400, 12, Money.Wool, 10),
        (Errand.Apples, 500, 100_000, Money.Honor, 5),
    ];

    /// <summary>The first row is the reward for having claimed the others.</summary>
    public static IEnumerable<Row> Daily =>
        errands
            .Prepend((Errand: Errand.Ads, From: 0, Target: 5, Reward: Money.Honor, Amount: 5))
            .Select(
                (e, p) =>
                    new Row("Daily_Quest_")
                    {
                        { "index", 1000 + p },
                        { "Type", (int)e.Errand },
                        { "Require_Open", 0 },
                        { "Require_Open_Value", e.From },
                        { "Open Count", 0 },
                        { "Max_Count", e.Target },
                        { "Accept", 0 },
                        { "Reward_Type", (int)e.Reward },
                        { "Reward_Value", e.Amount },
                        { "Complete", 0 },
                        { "Content", p == 0 ? "Daily_All" : $"Daily_{e.Errand}" },
                    }
            );
}
