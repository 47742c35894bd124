namespace Mewbay.Game;

// Small moments of a visit that may become a report. "Rand" counts one time in twenty, the others always.
public sealed partial class Guest_BehaviourTree
{
    bool Is(int guest) => data_Guest.index == guest;

    static bool Met(params int[] places) => places.All(p => Json_Guest.instance.Rows.ElementAtOrDefault(p) is { Guest_Get: 1 });

    static bool Owned(IEnumerable<Data_Object> pieces, int place) => pieces.ElementAtOrDefault(place) is { get: 1 };

    static bool Bought(IEnumerable<Data_Waterpark_Clothes> clothes, int place) => clothes.ElementAtOrDefault(place) is { Get: 1 };

    static void Count(Report report, bool happened = true)
    {
        if (happened)
            ReportManager.instance.Get_Report(report, unasked: true);
    }

    static void Roll(Report report, bool happened = true)
    {
        if (happened)
            ReportManager.instance.Roll_Report(report);
    }

    // On his way in.
    void GetRand_Report_Dictionary20() => Roll(Report.FullGuestBook, Json_Guest.instance.Check_DictionaryCount() > 20);

    void GetRand_Report_MassageSkill_20() => Roll(Report.TwentySkills, Json_Skill_Massage.instance.Count_MassageSkill() > 19);

    void GetRand_Report_Monkey_Trio() =>
        Roll(
            Report.Terzetto,
            (Is(1031) || Is(1032) || Is(1033)) && Met(30, 31, 32) && new[] { 3, 4, 15 }.All(p => Json_Hair_Wig.instance.Rows[p].Hair_Wig_Get == 1)
        );

    // A service begins, ends or is cancelled.
    void GetRand_Report_Penguin() => Roll(Report.ColdFeet, Is(1035) && Met(34));

    void GetRand_Report_MoutainCrazy() => Roll(Report.Summit, Is(1036) && Met(35));

    void GetReport_HoneyMassage(int skill) => Count(Report.Candlelight, skill == 21 && Met(1, 3));

    void GetRand_Report_TrashCancle() => Roll(Report.MindYourStep);

    void GetReport_GuestAngry() => Count(Report.StormyExit);

    void GetRand_Report_CancleService() => Roll(Report.SecondThoughts);

    void GetRand_Report_CompleteService() =>
        Roll(Report.WafflesTip, Is(1021) && Met(21) && Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete));

    // In the hair salon.
    void GetReport_HeadDone() => Count(Report.FirstCurls);

    void GetRand_Report_CutService() => Roll(Report.NewHead);

    void GetRand_Report_HairStaff_01() => Roll(Report.FringeBenefits);

    public void GetRand_Report_IndianChief()
    {
        var staff = Json_Staff_Hair.instance.Rows;
        Count(Report.TwoChiefs, staff.Count(s => s.type == 15) + staff.Count(s => s is { type: 16, Works: true }) == 2);
    }

    void GetRand_Report_TrueOfAily() => Roll(Report.AilysSecret, !Json_Staff_Business.instance[Role.Aily].Locked);

    // At the wig stand.
    public void GetRand_Report_Coconut_Salestand() => Roll(Report.WigFromTheSea, Owned(Json_Object_Hair.instance.List_Hair_SaleStand, 3));

    // In the waterpark.
    public void GetRand_Report_WaterparkEnter_Nocarryin() => Roll(Report.NoPicnics, Is(1020));

    public void GetReport_WaterparkEnter_Sandbath() =>
        Count(Report.SandBath, Is(1038) && Owned(Json_Object_Waterpark.instance.List_Waterpark_Toy, 2));

    public void GetRand_Report_SwimRaccon() => Roll(Report.DucksCaptain, Is(1005) && Bought(Json_Waterpark_Tube.instance.Rows, 5));

    public void GetReport_Snorkeling() =>
        Count(Report.NightDive, Is(1001) && GameManager.instance.isNight && Bought(Json_Waterpark_Suit.instance.Rows, 4));

    public void GetReport_Waterpool_HamsterAll() => Count(Report.FullKit, Is(1000) && ClosetId == Wardrobe.Everything);

    public void GetReport_DivingofMango() => Count(Report.MangoDives, Is(1033));

    public void GetReport_TanningtoSunbed() => Count(Report.TanLines, Is(1003) && Bought(Json_Waterpark_Suit.instance.Rows, 3));

    public void GetReport_PoolExitShower() => Count(Report.LongShower, Is(1046));
}
