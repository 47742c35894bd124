/*
 * Decides at certain moments of a guest's visit whether a report comes of them. A method here
 * joins a report to a condition, such as who the guest is, whom the player has met or what he
 * owns, and hands both to Count, which asks ReportManager for the report at once, or to Roll,
 * which leaves the outcome to Roll_Report. Other steps of the visit call these methods, as Pay
 * does at its end; when the condition fails, nothing happens.
 */
namespace Mewbay.Game;

// Small moments of a visit that may become a report. "Rand" counts one time in twenty, the others always.
public sealed partial class Guest_BehaviourTree
{
    bool Is(int guest) => data_Guest.index == guest;

    static bool Met(params int[] guests) => guests.All(Json_Guest.instance.Met);

    /// <summary>
    /// An index that stands in no room's table finds null, which counts as not owned.
    /// </summary>
    static bool Owned(int piece) => RoomPlan.Piece(piece) is { get: 1 };

    /// <summary>His own suit or tube has been bought.</summary>
    bool Has(ClothShop shop) => shop.Clothes.Any(cloth => cloth.Get == 1 && ClothShop.Wearer(cloth) == data_Guest);

    /// <summary>
    /// Where the condition is left out it is true, so reaching the call is enough.
    /// </summary>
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

    /// <summary>
    /// Over 19 means that twenty are enough, whereas the guest book above asks for 21.
    /// </summary>
    void GetRand_Report_MassageSkill_20() => Roll(Report.TwentySkills, Json_Skill_Massage.instance.Count_MassageSkill() > 19);

    void GetRand_Report_Monkey_Trio() =>
        Roll(
            Report.Terzetto,
            (Is(GuestId.Re) || Is(GuestId.Mi) || Is(GuestId.Mango))
                && Met(GuestId.Do, GuestId.Re, GuestId.Mi)
                && new[] { WigId.Pageboy, WigId.Buns, WigId.CandyPony }.All(wig => Json_Hair_Wig.instance.GetData_Wig(wig).Hair_Wig_Get == 1)
        );

    // A service begins, ends or is cancelled.
    void GetRand_Report_Penguin() => Roll(Report.ColdFeet, Is(GuestId.Puddle) && Met(GuestId.Glacier));

    void GetRand_Report_MoutainCrazy() => Roll(Report.Summit, Is(GuestId.Edelweiss) && Met(GuestId.Puddle));

    /// <summary>
    /// Anybody may be the guest here: the skill decides, and that both of the others have been met.
    /// </summary>
    void GetReport_HoneyMassage(int skill) => Count(Report.Candlelight, skill == SkillId.Candle && Met(GuestId.Inkwell, GuestId.ProfessorSable));

    void GetRand_Report_TrashCancle() => Roll(Report.MindYourStep);

    void GetReport_GuestAngry() => Count(Report.StormyExit);

    void GetRand_Report_CancleService() => Roll(Report.SecondThoughts);

    /// <summary>
    /// Pay calls this last, after the drops. It isn't enough that Waffles is the guest: Waffles
    /// must also count as met, and the base tutorial must be complete.
    /// </summary>
    void GetRand_Report_CompleteService() =>
        Roll(Report.WafflesTip, Is(GuestId.Waffles) && Met(GuestId.Waffles) && Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete));

    // In the hair salon.
    void GetReport_HeadDone() => Count(Report.FirstCurls);

    void GetRand_Report_CutService() => Roll(Report.NewHead);

    void GetRand_Report_HairStaff_01() => Roll(Report.FringeBenefits);

    /// <summary>
    /// Goes through Count, so no lot is drawn. The sum must be exactly 2: with one row of each
    /// master that is 1 + 1, and while Master Ivory isn't working it stays at 1 and nothing is
    /// reported.
    /// </summary>
    public void GetRand_Report_IndianChief()
    {
        var staff = Json_Staff_Hair.instance.Rows;
        int chiefs = staff.Count(s => s.type == StylistId.MasterObsidian) + staff.Count(s => s is { type: StylistId.MasterIvory, Works: true });
        Count(Report.TwoChiefs, chiefs == 2);
    }

    void GetRand_Report_TrueOfAily() => Roll(Report.AilysSecret, !Json_Staff_Business.instance[Role.Aily].Locked);

    // At the wig stand.
    public void GetRand_Report_Coconut_Salestand() => Roll(Report.WigFromTheSea, Owned(PieceId.PicnicStand));

    // In the waterpark.
    public void GetRand_Report_WaterparkEnter_Nocarryin() => Roll(Report.NoPicnics, Is(GuestId.DuchessFern));

    public void GetReport_WaterparkEnter_Sandbath() =>
        Count(Report.SandBath, Is(GuestId.Sandy) && Owned(PieceId.SandboxToy));

    public void GetRand_Report_SwimRaccon() => Roll(Report.DucksCaptain, Is(GuestId.Pip) && Has(ClothShop.Tubes));

    /// <summary>
    /// Three things must come together: the right guest, night, and a suit of his own that has been
    /// bought.
    /// </summary>
    public void GetReport_Snorkeling() =>
        Count(Report.NightDive, Is(GuestId.Inkwell) && GameManager.instance.isNight && Has(ClothShop.Suits));

    public void GetReport_Waterpool_HamsterAll() => Count(Report.FullKit, Is(GuestId.Apricot) && ClosetId == Wardrobe.Everything);

    public void GetReport_DivingofMango() => Count(Report.MangoDives, Is(GuestId.Mango));

    public void GetReport_TanningtoSunbed() => Count(Report.TanLines, Is(GuestId.ProfessorSable) && Has(ClothShop.Suits));

    public void GetReport_PoolExitShower() => Count(Report.LongShower, Is(GuestId.Drizzle));
}
