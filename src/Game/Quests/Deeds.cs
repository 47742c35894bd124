namespace Mewbay.Game;

/// <summary>What happens in the resort and is counted somewhere.</summary>
public enum Deed
{
    DayPlayed,
    ApplesEarned,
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
    MassageEnjoyed,
    GuestCalled,
    GuestCame,
    SalonOpened,
    HairCut,
    HairTreated,
    WoolPicked,
    TrainSent,
    WigLearned,
    WigsCrafted,
    ReportFound,
    AdWatched,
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
    FinestFishCaught,
    BaitBought,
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
    QuestRewarded,
    FreeCrystalsTaken,
    CatnipFromStore,
    LoginRewarded,
}

/// <summary>Whoever does something says so once. Who counts it stands here.</summary>
public static class Deeds
{
    static readonly Dictionary<Deed, Action<double>[]> counted = new()
    {
        [Deed.DayPlayed] = [Achievement(0)],
        [Deed.ApplesEarned] = [Achievement(1), Daily(2), Christmas(1002)],
        [Deed.RabbitChallenged] = [Achievement(2), Daily(3)],
        [Deed.GuestMet] = [Achievement(3)],
        [Deed.FurnitureBought] = [Achievement(4), _ => AnalyticsManager.OnAnalyticsFurniture("User_Furniture_Num_")],
        [Deed.HonorGained] = [Achievement(5), _ => AnalyticsManager.OnAnalytics_November_NewUser()],
        [Deed.StaffHired] = [Achievement(6), _ => AnalyticsManager.OnAnalytics_Employee_Massage_Staff_Count()],
        [Deed.TrashCleaned] = [Achievement(7), Daily(7)],
        [Deed.StaffRested] = [Achievement(8), Daily(5), _ => AnalyticsManager.OnAnalytics_Staff_Rest("Start")],
        [Deed.SleeperHeard] = [Achievement(9), Daily(6)],
        [Deed.SkillLearned] = [Achievement(10)],
        [Deed.Massage] = [Achievement(11), Daily(1), Christmas(1001)],
        [Deed.MassageEnjoyed] = [Asked(Giver.Guide, 103)],
        [Deed.GuestCalled] = [Achievement(12), Daily(3), Asked(Giver.Guide, 106)],
        [Deed.GuestCame] = [Daily(4)],
        [Deed.SalonOpened] = [Achievement(13)],
        [Deed.HairCut] = [Achievement(16), Daily(9), Asked(Giver.Aily, 104)],
        [Deed.HairTreated] = [Achievement(16), Daily(9), Asked(Giver.Aily, 101)],
        [Deed.WoolPicked] = [Asked(Giver.Aily, 108)],
        [Deed.TrainSent] = [Asked(Giver.Aily, 112)],
        [Deed.WigLearned] = [Achievement(14)],
        [Deed.WigsCrafted] = [Achievement(15), Daily(8)],
        [Deed.ReportFound] = [Achievement(17)],
        [Deed.AdWatched] = [Achievement(18), Daily(0)],
        [Deed.AdSeen] = [SummerAchievement(1001)],
        [Deed.BoostBegun] = [SummerAchievement(1005)],
        [Deed.SongHeard] = [SummerAchievement(1003)],
        [Deed.WaterparkOpened] = [Achievement(19)],
        [Deed.LifeguardHired] = [Achievement(20)],
        [Deed.GuestSwam] = [Achievement(21)],
        [Deed.FountainTapped] = [Asked(Giver.Wei, 105)],
        [Deed.CrystalsGained] = [Achievement(22)],
        [Deed.CrystalsSpent] = [SummerAchievement(1002)],
        [Deed.CatnipEarned] = [n => Json_Event_2022_Halloween_Quest.instance.Count_DailyQuest(1004, n), _ => AnalyticsManager.OnAnalytics_NewUser_Catnip()],
        [Deed.StarfishGained] = [Achievement(25)],
        [Deed.FishCaught] = [Achievement(23), Asked(Giver.Harold, 100), Asked(Giver.Harold, 102), Asked(Giver.Harold, 104), Asked(Giver.Harold, 108)],
        [Deed.FineFishCaught] = [Achievement(27)],
        [Deed.FinestFishCaught] = [Achievement(26)],
        [Deed.BaitBought] = [Achievement(24)],
        [Deed.RodRepaired] = [Achievement(29)],
        [Deed.BoatReturned] = [Achievement(28)],
        [Deed.ChristmasBalls] = [Christmas(1004)],
        [Deed.SummerTubes] = [n => Json_Event_SummerFesta_Quest.instance.Count_DailyQuest(1004, n), SummerAchievement(1004)],
        [Deed.CardsGained] = [Birthday(1004)],
        [Deed.PairTried] = [Birthday(1003)],
        [Deed.DiceRolled] = [n => Json_Event_Halloween_Quest.instance.Count_DailyQuest(1004, n)],
        [Deed.SnowballPlayed] = [Christmas(1003)],
        [Deed.FestivalPrizeTaken] = [n => Json_Event_SummerFesta_Quest.instance.Count_DailyQuest(1003, n)],
        [Deed.TillEmptied] = [Guide(110)],
        [Deed.QuestRewarded] = [Guide(108), Guide(123)],
        [Deed.FreeCrystalsTaken] = [Guide(104)],
        [Deed.CatnipFromStore] = [Guide(114)],
        [Deed.LoginRewarded] = [Christmas(1000)],
    };

    static Action<double> Achievement(int type) => n => Json_Achievement_Quest.instance.Count_Achievement(type, n);

    static Action<double> Daily(int type) => n => Json_Daily_Quest.instance.Count_DailyQuest(type, n);

    static Action<double> Christmas(int id) => n => Json_Event_Christmas_Quest.instance.Count_DailyQuest(id, n);

    static Action<double> Birthday(int id) => n => Json_Event_1stAnniversary_Quest.instance.Count_DailyQuest(id, n);

    static Action<double> SummerAchievement(int id) => n => Json_Event_SummerFesta_Achievement.instance.Count_DailyQuest(id, n);

    static Action<double> Guide(int quest) => n => Json_GuideQuest.instance.PutData(quest, (int)n);

    /// <summary>Some things count only while a giver asks for them.</summary>
    static Action<double> Asked(Giver giver, int quest) => n => giver.Did(quest, (int)n);

    public static void Count(Deed deed, double amount = 1)
    {
        foreach (var count in counted[deed])
            count(amount);
    }
}
