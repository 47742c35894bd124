/*
 * Lists, for each giver, what the quests ask for and where the player is led. The entries are
 * built once from the forms in the other half of this class, but their delegates read the game's
 * state whenever progress or the next step is asked for. An entry belongs to its quest by position
 * alone, so inserting, removing or moving one must go together with the giver's table.
 */
using Mewbay.Engine;
using static Mewbay.Game.Towards;

namespace Mewbay.Game;

/// <summary>The quests of all givers, in the order of their tables.</summary>
static partial class Errands
{
    /// <summary>
    /// Forms that recur, such as Masseurs or Pieces, read the same running total each time, so how
    /// much is asked for must come from the quest's own row. Claims and the deeds with Ahead also
    /// count what was done before their turn. An errand without a room, like the first, only points
    /// and leads nowhere.
    /// </summary>
    public static readonly Errand[] Guide =
    [
        Honor(null, Furnish),
        Skill(SkillId.OilOfHappiness),
        Masseurs,
        Counted(Deed.MassageEnjoyed, RoomPlan.Massage, () => Waiting(RoomPlan.Massage)),
        Taken(Deed.FreeCrystalsTaken, Money.Crystal),
        Owned(RoomPlan.Rest, "Cushion_01"),
        Level(2) with { Counts = Deed.GuestCalled },
        Pieces,
        Claims,
        // The till holds something by the time he asks for it.
        Hired(Role.Pang) with
        {
            Asked = () => Data_Counter.instance.Get_Guide_Apple(),
        },
        Counted(Deed.TillEmptied, RoomPlan.Massage, () => Data_Counter.instance) with { Ahead = true },
        Skill(SkillId.PinkSalt),
        Masseurs,
        Pieces,
        Taken(Deed.CatnipFromStore, Money.Catnip),
        Level(2),
        Pieces,
        Hired(Role.Luna),
        Masseurs,
        Pieces,
        Honor(RoomPlan.Rest, Reports),
        Level(3),
        Skill(SkillId.Aloe),
        Claims,
        Hired(Role.Meshi),
        Masseurs,
        Pieces,
        Honor(RoomPlan.Rest, Reports),
        Hired(Role.Mei),
        Level(4),
        Salon,
    ];

    /// <summary>
    /// The order follows what each step needs: the pony wig is learned before it is crafted, and
    /// the train bought before it is sent. The wool errand has nothing to point at, so showing it
    /// only leads to the salon, and its progress is the wool owned, although WoolPicked also adds
    /// to the saved count.
    /// </summary>
    public static readonly Errand[] Aily =
    [
        Owned(RoomPlan.Hair, "HairChair_01"),
        Counted(Deed.HairTreated, RoomPlan.Hair, () => Coiffure(byHand: false)),
        Owned(RoomPlan.Hair, "Hair_Mirror_01"),
        new(_ => StaffKind.Hair.Hired, RoomPlan.Rest, () => Towards.Desk(StaffKind.Hair)),
        Counted(Deed.HairCut, RoomPlan.Hair, () => Coiffure(byHand: true)),
        new(_ => Data_Hair_SaleStand.Stands ? 1 : 0, RoomPlan.Hair, Field),
        Owned(RoomPlan.Hair, "Hair_SaleStand"),
        new(_ => Pony.Hair_Wig_Get, RoomPlan.Hair, () => Pony.Known ? null : Craft(Pony)),
        new(_ => Money.Wool.Owned, RoomPlan.Hair) { Counts = Deed.WoolPicked },
        Counted(Deed.PonyCrafted, RoomPlan.Hair, () => Craft(Pony)),
        Hired(Role.Aily),
        Owned(RoomPlan.Hair, "Hair_Train"),
        Counted(Deed.TrainSent, RoomPlan.Hair, () => Data_Hair_Train.instance.Shown),
    ];

    /// <summary>
    /// The fountain is bought before it is tapped. Tapping is the only step here counted by a deed;
    /// the others read what is owned or hired.
    /// </summary>
    public static readonly Errand[] Wei =
    [
        Owned(RoomPlan.Waterpark, "Waterpark_Chair"),
        Owned(RoomPlan.Waterpark, "Waterpark_Slide"),
        new(_ => Tube.Get, RoomPlan.Waterpark, () => Cloth(ClothShop.Tubes, Tube)),
        Owned(RoomPlan.Waterpark, "Waterpark_Toy"),
        Owned(RoomPlan.Waterpark, "Waterpark_Fountain"),
        Counted(Deed.FountainTapped, RoomPlan.Waterpark, Thing(RoomPlan.Waterpark, "fountain")),
        Owned(RoomPlan.Waterpark, "Waterpark_Diving"),
        Hired(Role.Wei),
    ];

    /// <summary>
    /// Each Caught counts in its own quest's row, so catches for an earlier one don't carry over.
    /// </summary>
    public static readonly Errand[] Harold =
    [
        Caught,
        Bought(Deed.CrumbsBought, BaitId.BreadCrumbs),
        Caught,
        Owned(RoomPlan.Dock, "Fishing_Bait_01"),
        Caught,
        new(_ => SecondLine.Rods[0].Fishing_Fishingrod_Get, RoomPlan.Dock, () => Rod(SecondLine)),
        Owned(RoomPlan.Dock, "Fishing_Chair_02"),
        Bought(Deed.ShrimpBought, BaitId.Shrimp),
        Caught,
        Owned(RoomPlan.Dock, "Fishing_Tree"),
        new(_ => Json_Fishing_Building.instance.Rows[1].Upgrade, RoomPlan.Dock, Floor),
    ];

    /// <summary>
    /// Nothing here is counted by a deed: progress is read from the game's state, so what the
    /// player already has shows at once. Owned takes a piece's index from 0, and the 1 used here
    /// asks for the second piece of its family.
    /// </summary>
    public static readonly Errand[] Luna =
    [
        Told("Hire_Pang", Hired(Role.Pang)),
        Told("BuyFacility_First-FluffyBread", Owned(RoomPlan.Massage, "Table_01", 1)),
        Told("BuyFacility_First-OrangeBox", Owned(RoomPlan.Rest, "Cushion_01", 1)),
        Told("Employee_Train", new(_ => StaffKind.All.Sum(kind => kind.Roster.Count(staff => staff.training > 0)), RoomPlan.Massage, Staff)),
        Told("BuyFacility_BodyScrubPad", Owned(RoomPlan.Massage, "Massage_Rug", 1)),
        Told("BuyFacility_High-gradeCounter", Owned(RoomPlan.Massage, "Massage_Counter", 1)),
        Told("GiveRaise_Pang", new(_ => Json_Staff_Business.instance.Rows.Count(staff => staff.Staff_Business_lv > 1), null, () => Recruit(Json_Staff_Business.instance[Role.Pang]))),
        Told("BuyFacility_PebbleGarden", Owned(RoomPlan.Rest, "Restroom_Rug", 1)),
        Told("BuyFacility_CatBalloons", Owned(RoomPlan.Massage, "Massage_Prop", 1)),
        Told("Expand_HairSalon", Salon),
    ];

    /// <summary>With a word of its own in the analytics.</summary>
    static Errand Told(string word, Errand errand) => errand with { Word = word };
}
