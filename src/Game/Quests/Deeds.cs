/*
 * Passes each reported deed on to whoever counts it. Callers use Deeds.Count, which first runs the
 * counters listed for the deed, such as achievements, daily quests, feast quests and analytics,
 * and then tells every giver. A deed without an entry in the table still reaches the givers, so it
 * needs one only if something else counts it too.
 */
namespace Mewbay.Game;

/// <summary>What happens in the resort and is counted somewhere.</summary>
public enum Deed
{
    DayPlayed,
    ApplesEarned,
    /// <summary>
    /// Raises the same daily quest as GuestCalled, but a long-running goal of its own.
    /// </summary>
    RabbitChallenged,
    GuestMet,
    FurnitureBought,
    HonorGained,
    StaffHired,
    TrashCleaned,
    StaffRested,
    SleeperHeard,
    SkillLearned,
    Massage,
    /// <summary>
    /// Has no counters in the table and reaches only the givers, unlike Massage, which feeds a
    /// goal, a daily quest and the Christmas feast.
    /// </summary>
    MassageEnjoyed,
    GuestCalled,
    GuestCame,
    SalonOpened,
    /// <summary>
    /// Shares its goal and its daily quest with HairTreated, so reporting both for one visit would
    /// count it twice.
    /// </summary>
    HairCut,
    HairTreated,
    WoolPicked,
    TrainSent,
    WigLearned,
    WigsCrafted,
    /// <summary>
    /// Reaches only the givers; the goal and the daily quest for wigs are raised by WigsCrafted.
    /// </summary>
    PonyCrafted,
    ReportFound,
    AdWatched,
    /// <summary>
    /// Counts for the summer feast only, while AdWatched counts for the goal and the daily quest.
    /// Neither stands in for the other.
    /// </summary>
    AdSeen,
    BoostBegun,
    SongHeard,
    WaterparkOpened,
    LifeguardHired,
    GuestSwam,
    FountainTapped,
    CrystalsGained,
    CrystalsSpent,
    CatnipEarned,
    StarfishGained,
    FishCaught,
    FineFishCaught,
    /// <summary>
    /// The three fish deeds feed three separate goals, so reporting this one alone doesn't raise
    /// the count of all fish caught.
    /// </summary>
    FinestFishCaught,
    BaitBought,
    CrumbsBought,
    ShrimpBought,
    RodRepaired,
    BoatReturned,
    ChristmasBalls,
    SummerTubes,
    CardsGained,
    PairTried,
    DiceRolled,
    SnowballPlayed,
    FestivalPrizeTaken,
    TillEmptied,
    /// <summary>
    /// Reported by AchievementRow and by DailyRow for claimed rewards, and passed to the givers
    /// only, where the errand Claims counts it.
    /// </summary>
    QuestRewarded,
    FreeCrystalsTaken,
    CatnipFromStore,
    LoginRewarded,
}

/// <summary>Whoever does something says so once. Who counts it stands here, and in `Errands` for the givers.</summary>
public static class Deeds
{
    /// <summary>
    /// Built once, but each delegate looks up its table's instance only when it is called. Entries
    /// that ignore their argument send an analytics event whatever the amount.
    /// </summary>
    static readonly Dictionary<Deed, Action<double>[]> counted = new()
    {
        [Deed.DayPlayed] = [Reaches(Goal.Days)],
        [Deed.ApplesEarned] = [Reaches(Goal.Apples), Today(DailyQuest.Apples), Christmas(FeastQuest.Apples)],
        [Deed.RabbitChallenged] = [Reaches(Goal.Rabbit), Today(DailyQuest.Invitations)],
        [Deed.GuestMet] = [Reaches(Goal.Guests)],
        [Deed.FurnitureBought] = [Reaches(Goal.Pieces), _ => AnalyticsManager.OnAnalyticsFurniture("User_Furniture_Num_")],
        [Deed.HonorGained] = [Reaches(Goal.Honor), _ => AnalyticsManager.OnAnalytics_November_NewUser()],
        [Deed.StaffHired] = [Reaches(Goal.Staff), _ => AnalyticsManager.OnAnalytics_Employee_Massage_Staff_Count()],
        [Deed.TrashCleaned] = [Reaches(Goal.Trash), Today(DailyQuest.Trash)],
        [Deed.StaffRested] = [Reaches(Goal.Rests), Today(DailyQuest.Rests), _ => AnalyticsManager.OnAnalytics_Staff_Rest("Start")],
        [Deed.SleeperHeard] = [Reaches(Goal.Chats), Today(DailyQuest.Chats)],
        [Deed.SkillLearned] = [Reaches(Goal.Skills)],
        [Deed.Massage] = [Reaches(Goal.Massages), Today(DailyQuest.Massages), Christmas(FeastQuest.Massages)],
        [Deed.GuestCalled] = [Reaches(Goal.Invitations), Today(DailyQuest.Invitations)],
        [Deed.GuestCame] = [Today(DailyQuest.Arrivals)],
        [Deed.SalonOpened] = [Reaches(Goal.Salon)],
        [Deed.HairCut] = [Reaches(Goal.Haircuts), Today(DailyQuest.Haircuts)],
        [Deed.HairTreated] = [Reaches(Goal.Haircuts), Today(DailyQuest.Haircuts)],
        [Deed.WigLearned] = [Reaches(Goal.Wigs)],
        [Deed.WigsCrafted] = [Reaches(Goal.Crafts), Today(DailyQuest.Wigs)],
        [Deed.ReportFound] = [Reaches(Goal.Reports)],
        [Deed.AdWatched] = [Reaches(Goal.Ads), Today(DailyQuest.Ads)],
        [Deed.AdSeen] = [Summer(FeastQuest.Ads)],
        [Deed.BoostBegun] = [Summer(FeastQuest.Boosts)],
        [Deed.SongHeard] = [Summer(FeastQuest.Songs)],
        [Deed.WaterparkOpened] = [Reaches(Goal.Waterpark)],
        [Deed.LifeguardHired] = [Reaches(Goal.Wei)],
        [Deed.GuestSwam] = [Reaches(Goal.Swims)],
        [Deed.CrystalsGained] = [Reaches(Goal.Crystals)],
        [Deed.CrystalsSpent] = [Summer(FeastQuest.Crystals)],
        [Deed.CatnipEarned] =
        [
            n => Json_Event_2022_Halloween_Quest.instance.Count_DailyQuest(FeastQuest.Catnip, n),
            _ => AnalyticsManager.OnAnalytics_NewUser_Catnip(),
        ],
        [Deed.StarfishGained] = [Reaches(Goal.Starfish)],
        [Deed.FishCaught] = [Reaches(Goal.Fish)],
        [Deed.FineFishCaught] = [Reaches(Goal.Beauties)],
        [Deed.FinestFishCaught] = [Reaches(Goal.Giants)],
        [Deed.BaitBought] = [Reaches(Goal.Bait)],
        [Deed.RodRepaired] = [Reaches(Goal.Repairs)],
        [Deed.BoatReturned] = [Reaches(Goal.Boats)],
        [Deed.ChristmasBalls] = [Christmas(FeastQuest.Presents)],
        [Deed.SummerTubes] = [n => Json_Event_SummerFesta_Quest.instance.Count_DailyQuest(FeastQuest.Tubes, n), Summer(FeastQuest.Tubes)],
        [Deed.CardsGained] = [Birthday(FeastQuest.Cards)],
        [Deed.PairTried] = [Birthday(FeastQuest.Pairs)],
        [Deed.DiceRolled] = [n => Json_Event_Halloween_Quest.instance.Count_DailyQuest(FeastQuest.Dice, n)],
        [Deed.SnowballPlayed] = [Christmas(FeastQuest.Snowball)],
        [Deed.FestivalPrizeTaken] = [n => Json_Event_SummerFesta_Quest.instance.Count_DailyQuest(FeastQuest.Prizes, n)],
        [Deed.LoginRewarded] = [Christmas(FeastQuest.Visit)],
    };

    /// <summary>
    /// This helper and those below return a delegate with the goal or quest already bound, so that
    /// the table can list counters without calling them.
    /// </summary>
    static Action<double> Reaches(Goal goal) => n => Json_Achievement_Quest.instance.Count_Achievement(goal, n);

    static Action<double> Today(DailyQuest quest) => n => Json_Daily_Quest.instance.Count_DailyQuest(quest, n);

    static Action<double> Christmas(int id) => n => Json_Event_Christmas_Quest.instance.Count_DailyQuest(id, n);

    static Action<double> Birthday(int id) => n => Json_Event_1stAnniversary_Quest.instance.Count_DailyQuest(id, n);

    /// <summary>
    /// Counts in the achievements of the summer feast, not in its quests, which have a table of
    /// their own. SummerTubes raises both, FestivalPrizeTaken only the quests.
    /// </summary>
    static Action<double> Summer(int id) => n => Json_Event_SummerFesta_Achievement.instance.Count_DailyQuest(id, n);

    public static void Count(Deed deed, double amount = 1)
    {
        // An unlisted deed gets an empty list and goes straight to the givers.
        foreach (var count in counted.GetValueOrDefault(deed, []))
            count(amount);
        // Givers count whole numbers: 2.7 reaches the counters above as it is, but the givers as
        // 2, and anything below 1 as 0.
        foreach (var giver in Giver.All)
            giver.Did(deed, (int)amount);
    }
}
