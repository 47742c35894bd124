namespace Mewbay.Game;

/// <summary>The summer festival: four evenings with ten prizes each, one for every thirty tubes. After them one more comes again and
/// again.</summary>
public static class Festival
{
    public const int Evenings = 4,
        PrizesOfEvening = 10,
        TubesForPrize = 30,
        TubesForEvening = PrizesOfEvening * TubesForPrize;

    static Data_Event Player => Json_Event_UserData.instance.EventData_User;
    static Json_Event_SummerFesta_Reward Table => Json_Event_SummerFesta_Reward.instance;

    /// <summary>For tubes, three in all.</summary>
    public static readonly AdLimit Ads = AdLimit.AtFeast(() => ref Player.EventData_SummerFesta_Tube_AdCount, 3, daily: false);

    /// <summary>The first is 0.</summary>
    public static int Evening => Math.Min(Player.EventData_SummerFesta_Complete_Count, Evenings);

    /// <summary>There have been four: now the whole park shines.</summary>
    public static bool Encore => Evening == Evenings;

    /// <summary>Those that count this evening. What was too many for the last one isn't lost. The table keeps those of all evenings.</summary>
    public static double Tubes
    {
        get => Player.EventData_SummerFesta_Tube - TubesForEvening * Evening;
        set
        {
            Player.EventData_SummerFesta_Tube = Money.Whole(value + TubesForEvening * Evening);
            Json_Event_UserData.instance.Save();
        }
    }

    public static Data_SummerFesta_Reward[] Prizes => [.. Table.Rows.Skip(Evening * PrizesOfEvening).Take(PrizesOfEvening)];

    public static IEnumerable<Data_SummerFesta_Reward> Furniture => Table.Rows.Where(prize => prize.IsFurniture);

    public static int Price(Data_SummerFesta_Reward prize) => TubesForPrize * (1 + Table.Rows.IndexOf(prize) % PrizesOfEvening);

    public static bool MayTake(Data_SummerFesta_Reward prize) => !prize.Taken && prize.SummerFesta_Reward_Num == Evening && Tubes >= Price(prize);

    /// <summary>All prizes of the evening are taken, and the next one can come.</summary>
    public static bool Over => Prizes.All(prize => prize.Taken);

    /// <summary>From the end of the last evening on there are fireworks.</summary>
    public static bool Fireworks => Encore || (Evening == Evenings - 1 && Over);

    public static bool Waits =>
        Over || Prizes.Any(MayTake) || Json_Event_SummerFesta_Quest.instance.isComplete || Json_Event_SummerFesta_Achievement.instance.isComplete;

    /// <summary>Answers what it was, and money that can fly when the player has seen it.</summary>
    public static (Present Present, Delivery[] Money) Take(Data_SummerFesta_Reward prize)
    {
        var present = prize.Present.OrCrystals;
        var money = Present.Book(present);
        prize.SummerFesta_Reward_Get = 1;
        Table.Save();
        Deeds.Count(Deed.FestivalPrizeTaken);
        return (present, money);
    }

    public static void Next()
    {
        if (!Over)
            return;
        if (Encore)
        {
            Money.SummerFesta_Tube.Spend(TubesForEvening);
            foreach (var prize in Prizes)
                prize.SummerFesta_Reward_Get = 0;
            Table.Save();
        }
        else
        {
            Player.EventData_SummerFesta_Complete_Count++;
            // Who has lost his by a damaged save begins with none, and owes none.
            Tubes = Math.Max(0, Tubes);
            ResourcesManager.instance.Wallet.Refresh();
        }
    }
}
