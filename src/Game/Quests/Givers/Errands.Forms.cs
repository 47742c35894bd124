using Mewbay.Engine;
using static Mewbay.Game.Towards;

namespace Mewbay.Game;

// The few kinds of things that quests ask for, and the way to each.
static partial class Errands
{
    static Data_User User => Json_UserData.instance.UserData;
    static UIManager Hud => UIManager.instance;

    static Data_Wig Pony => Json_Hair_Wig.instance.GetData_Wig(WigId.Pony);

    static RodLine SecondLine => FishingManager.instance.Lines[1];

    static Data_Waterpark_Clothes Tube => ClothShop.Tubes.Clothes[0];

    /// <summary>Something that happens is counted in the quest's own row.</summary>
    static Errand Counted(Deed deed, RoomPlan? room, Func<Node?> next) => new(quest => quest.Now_Value, room, next) { Counts = deed };

    static Errand Caught => Counted(Deed.FishCaught, RoomPlan.Dock, Bite) with { Scene = () => FishingManager.instance.List_Fishing_Chair[0] };

    static Errand Owned(RoomPlan room, string key, int piece = 0) =>
        new(_ => room.Furniture()[key][piece].get, room, () => Piece(room.Kind(key), room.Furniture()[key][piece]));

    static Errand Honor(RoomPlan? room, Func<Node?> next) => new(_ => Money.Honor.Owned, room, next);

    static Errand Skill(int id) =>
        new(_ => Json_Skill_Massage.instance.GetData_Skill(id).Skill_massage_get, RoomPlan.Massage, () => Towards.Skill(id));

    /// <summary>Masseurs of this level.</summary>
    static Errand Level(int level) =>
        new(_ => Json_Staff_Massage.instance.Check_GuideQuest_Staff_Level_Acheive_Count(level), null, () => Pupil(level));

    static Errand Hired(Role role) =>
        new(_ => Json_Staff_Business.instance[role].Hired ? 1 : 0, null, () => Recruit(Json_Staff_Business.instance[role]));

    static Errand Masseurs => new(_ => StaffKind.Massage.Hired, RoomPlan.Rest, () => Desk(StaffKind.Massage));

    static Errand Pieces => new(_ => Json_Object_Massage.instance.Check_Count_GuideQuest(), null, Furnish);

    static Errand Claims => Counted(Deed.QuestRewarded, null, () => Hud.Btn_Quest) with { Ahead = true };

    /// <summary>The gift that the store has of this money.</summary>
    static Errand Taken(Deed deed, Money money) => Counted(deed, null, () => Store(money)) with { Ahead = true };

    static Errand Bought(Deed deed, int bait) =>
        Counted(deed, RoomPlan.Dock, () => Bait(Json_Fishing_Bait.instance.Rows.First(row => row.index == bait)));

    static Errand Salon => new(_ => User.UserData_Hair_Open, RoomPlan.Hair, () => In(RoomPlan.Hair).Sign);

    static Room In(RoomPlan room) => ScreenControl.instance[room.Number];

    /// <summary>Any piece will do: the cheapest that the player can buy here and now.</summary>
    static Node? Furnish()
    {
        var here = ScreenControl.instance.Here;
        var offers =
            from kind in (here.Open ? here.Plan : RoomPlan.Massage).Kinds
            from piece in kind.Pieces
            where Json_Object_Massage.Counts(piece) && UI_Facility_Menu_Detail.Affordable(piece)
            select (kind, piece);
        return offers.OrderBy(offer => offer.piece.buy).FirstOrDefault() is { piece: not null } best ? Piece(best.kind, best.piece) : Hud.Btn_Facility;
    }

    static Node? Staff() => Hud.Btn_Staff;

    static Node? Recruit(Data_Staff_Business manager) =>
        Front<UI_Staff_Business_Detail>() is { } detail ? ButtonOf(detail)
        : Front<UI_Staff>() is { } list ? OnPage(list, 0, manager.Staff_Business_name)
        : Hud.Btn_Staff;

    /// <summary>Whoever needs the fewest lessons. While nobody can be taught, there may be room for one more.</summary>
    static Node? Pupil(int level) =>
        Front<UI_Staff_Training>() is { } question ? ButtonOf(question)
        : Front<UI_Staff_Detail>() is { } detail ? ButtonOf(detail)
        : Front<UI_Staff>() is not { } list ? Hud.Btn_Staff
        : StaffKind.Massage.Roster.Where(s => s.get == 1 && s.lv < level && !s.Sleeps).MaxBy(s => s.lv) is { } pupil
            ? OnPage(list, 1, UI_Staff.NameOf(pupil))
        : OnPage(list, 1, StaffKind.Massage.Name);

    /// <summary>Somebody's card in the staff list, or the tab behind which it is.</summary>
    static Node? OnPage(UI_Staff list, int page, string name) => Card(list, name) ?? list.Tabs.Children[page];

    /// <summary>A guest who waits to be served, by hand or by a machine, or the button that calls one. While all places are taken nobody else can
    /// lie down, but whoever is being served can be hurried.</summary>
    static Node? Waiting(RoomPlan room, bool byHand = true)
    {
        var places = In(room).Service!.Places;
        bool full = !places.Any(place => place.isEmpty);
        var next = places
            .Where(place => place.Guest is { } guest && (full || guest.Prepared))
            .OrderBy(place => !place.Guest!.Prepared)
            .ThenBy(place => place.NeedsStaff != byHand)
            .ThenBy(place => !place.isWorking);
        return next.FirstOrDefault()?.Guest ?? (Node)Hud.Btn_Promote;
    }

    /// <summary>While nobody can cut, those who wait for it may sit on every chair.</summary>
    static Node? Coiffure(bool byHand) =>
        StaffKind.Hair.Hired == 0 && In(RoomPlan.Hair).Service!.Places.All(chair => !chair.isEnable || chair is { NeedsStaff: true, Guest.Prepared: true })
            ? Towards.Room(RoomNumber.Rest) ?? Desk(StaffKind.Hair)
            : Waiting(RoomPlan.Hair, byHand);

    /// <summary>A fish that wants to be pulled out, or the button that calls somebody who fishes. Without bait or rods nobody catches
    /// anything.</summary>
    static Node? Bite()
    {
        var chairs = FishingManager.instance.List_Fishing_Chair.FindAll(chair => chair.isEnable);
        if (Json_Fishing_Bait.instance.InUse == null)
            return Bait(Json_Fishing_Bait.instance.Rows[0]);
        if (chairs.Count > 0 && chairs.TrueForAll(chair => chair.Line.Refusal != null))
            return chairs[0].Line is { Most: 0 } line ? Rod(line) : Repair(chairs[0].Line);
        return chairs.Find(chair => chair is { Bites: true, Line.Refusal: null }) ?? (Node)Hud.Btn_Promote;
    }

    static Node? Reports() => In(RoomPlan.Rest).Furniture["prop/desk"];

    static Func<Node?> Thing(RoomPlan room, string family) => () => In(room).Furniture[family];

    /// <summary>The free bag of this money in the store, and the tab on which it lies.</summary>
    static Node? Store(Money money)
    {
        if (Front<UI_IAPStore>() is not { } store)
            return ResourcesManager.instance.Wallet[Money.Crystal].Icon;
        var bags = store.Below<UI_Store_Item>().Where(bag => bag.Offer.Kind == money).ToList();
        return ButtonOf(bags.Find(bag => bag.Offer.Ready)) ?? (bags.Count > 0 ? null : store.Tab(money));
    }
}
