using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What openers fill screens with, so that each can be looked at as a player sees it.</summary>
public static class Examples
{
    /// <summary>The things that a screen can show; none where it fills itself.</summary>
    public static Action[] Of(Screen screen)
    {
        var staff = StaffKind.Massage.Roster[0];
        var cushion = RestManager.instance.List_Cushions[0];
        return screen switch
        {
            UI_Facility_Menu_Detail s => [.. Each(Kinds, s.Set_Detail), .. Each(Origins, piece => Choose(s, piece))],
            UI_Dictionary s => [() => s.Select(0), () => s.Select(1)],
            UI_DictionaryInfo s => Each([.. Entry.Guests.Concat(Entry.Managers).Concat(StaffKind.All.SelectMany(Entry.Staff)).Where(entry => s.Name.EndsWith(entry.Page))], s.Show),
            UI_Guest_Closet s => Each(Json_Guest.instance.Rows.Take(9), s.GetClosetData),
            UI_Report_Result s => Each(Json_Report.instance.Rows, s.Open_Report_Result),
            UI_Popup_Massage_Skill_Info s => Each(Enumerable.Range(0, Json_Skill_Massage.instance.Rows.Count), s.Open_Skill_Info),
            UI_Report_Zoom s => [() => s.Report_Zoom(Json_Report.instance[Report.OpeningDay])],
            UI_Popup_GiverQuest s => Each(s.Quests, s.Show_Quest),
            UI_Popup_Manual s => Each(UI_Popup_Manual.All, page =>
            {
                s.Select_Manual(page.Chapter);
                s.Select_ManualList(page.Topic);
            }),
            UI_Quest s => [() => s.Select(0), () => s.Select(1)],
            UI_Facility s => Each(Enumerable.Range(0, 4), s.Select_Menu),
            UI_Staff s => Each(Enumerable.Range(0, 3), s.Select_Menu),
            UI_Staff_Business_Detail s => Each(Json_Staff_Business.instance.Rows, s.Set_Staff),
            UI_Staff_Detail s => [() => s.Set_Staff(staff)],
            UI_Staff_Employee_Result => [Apply],
            UI_Staff_Confirm s => [() => s.Ask(staff, () => { })],
            UI_Staff_DismissMessage s => [() => s.Show_Message(staff)],
            UI_Staff_Training s => [() => s.Ask(staff, () => { })],
            UI_Staff_Training_Result s => [() => s.ShowData(staff, staff.Abilities())],
            UI_Business_Closet s => Each(Json_Staff_Business.instance.Rows, s.GetClosetData),
            UI_Popup_Business_Buy_Costume s => Each(Json_Staff_Business_Costume.instance.Rows.Where(c => c.Price != null), c => s.Offer(c, c.Price!.Value)),
            UI_Popup_CloudData s => [() => s.SetValue_CloudData("MEOW", 1234, "3/5/2026")],
            UI_Popup_CloudSave s => [() => s.mText_UUID.Text = "MEOW"],
            UI_Popup_Message s => [() => s.SetMessage("Popup_Guest_Message_04")],
            UI_Popup_Rest_SpeechBox s =>
            [
                () =>
                {
                    if (cushion.Staff == null)
                        cushion.Rest_Staff(staff.Kind.Position, staff.inven);
                    s.Show_Speech(cushion);
                },
            ],
            UI_Popup_Waterpark_ClothShop s => [() => s.SelectMenu(0), () => s.SelectMenu(1)],
            UI_Popup_Waterpark_ClothShop_Info s =>
            [
                () => s.Show(ClothShop.Suits, ClothShop.Suits.Clothes[1]),
                () => s.Show(ClothShop.Tubes, ClothShop.Tubes.Clothes[3]),
            ],
            UI_Popup_Fishing_Dock s => [() => s.Shop_Select_Menu(0), () => s.Shop_Select_Menu(1)],
            UI_Popup_Boat_Info s => Each(Json_Fishing_Boat.instance.GetDataList_Boat(0), s.Show),
            UI_Staff_Rest s => [() => s.Set_Cushion(cushion)],
            UI_Popup_AD_Rest_OneStaff s => [() => s.SetData(staff)],
            UI_Popup_AD_Rest_Complete s => [() => s.SetData(staff)],
            UI_Popup_Attendance s =>
            [
                () =>
                {
                    Json_UserData.instance.UserData.UserData_GetAttendance = 0;
                    s.ShowData_Attendance();
                    s.Check_Attendance();
                },
            ],
            UI_Popup_1stAnniversary_Album s => Each(Enumerable.Range(0, Album.Pages), s.Show_Page),
            UI_Popup_Halloween s => Each(Enumerable.Range(0, NightWalk.Presents).Select(NightWalk.Brings), s.ShowPrize),
            UI_Popup_GetItem_CanAds s => [() => s.Show_Prize(new(Money.Apple, 5000), new Sum(Money.Apple, 5000).Deliver())],
            UI_Popup_Present s => Each(Presents, s.Show_GetItems),
            PresentCard s => [.. Each(Presents.Select(all => all[^1]), s.Show), .. Each(Json_Gacha_List.instance.Things, s.Sell)],
            UI_Salestand_Wig_Detail s => Each(Json_Hair_Wig.instance.Rows, s.Open_Wig_Detail),
            UI_Salestand_Wig_Craft s => Each(Json_Hair_Wig.instance.Rows, s.Show),
            UI_IAPStore s => Each([UI_IAPStore.Furniture, UI_IAPStore.Crystals, UI_IAPStore.Moneys, UI_IAPStore.Costumes, UI_IAPStore.Packages], s.IAPStore_SelectTap),
            UI_IAPStore_Preview_Facility s =>
            [
                .. from room in ScreenControl.instance.Rooms
                where room.Open
                from number in FurnitureSet.In(room.Plan)
                select (Action)(() => s.Init(room.Plan, number)),
            ],
            UI_IAPStore_Preview_Costume s => Each(CostumeSet.All, s.Init),
            UI_IAPStore_OpenPackage s => Each([Package.HairBooster, Package.Waterpark, Package.Fishing], s.Shake),
            UI_IAPStore_CheckPurchase s => Each(Json_Store_Money.instance.Rows.Where(row => row.Shop_Money_Type == 2), row => s.Ask(row.Offer)),
            UI_IAPStore_NotEnough_Moneys s => Each(Money.All, money => s.Show_NotEnough_Moneys(new(money, 1234))),
            UI_Popup_AchievementBonus s => [() => s.Ask(new Sum(Money.Apple, 100), _ => { })],
            UI_Popup_Fishing_Shop s => Each(Enumerable.Range(0, 3), s.Shop_Select_Menu),
            UI_Popup_Fishing_Shop_Bait_Info s => Each(Json_Fishing_Bait.instance.Rows, s.Show_Bait_Info),
            UI_Popup_Fishing_Shop_FishingRod_Info s => Each(Json_Fishing_Fishingrod.instance.Rows.Take(5), s.Show),
            UI_Popup_Fishingrod_Fixing s => Each(FishingManager.instance.Lines, s.Show),
            UI_Popup_Fishing_Shop_Building_Skin s => Each([Building.Shop, Building.Jetty], s.Create_Items),
            UI_Popup_Fishing_Result s => Each(Json_Fishing_Fishes.instance.Rows, fish => s.Show_Result(new(fish, Json_Fishing_Bait.instance.Rows[0], 5, 40))),
            UI_Popup_Event_Help s => [() => s.Show_Help("Popup_Guide_Title", "Roulette_Shop_Manual_Content_00")],
            UI_Popup_Friend s => Each(Friend.All, s.Show),
            RewardPopup s => [() => s.Show_GetItems(new Sum(Money.Apple, 50))],
            _ => [],
        };
    }

    static IEnumerable<FurnitureKind> Kinds => ScreenControl.instance.Rooms.Where(room => room.Open).SelectMany(room => room.Plan.Kinds);

    /// <summary>A piece of all that comes from the same place, and its kind.</summary>
    static IEnumerable<(FurnitureKind Kind, Data_Object Piece)> Origins =>
        Kinds.SelectMany(kind => kind.Pieces.Select(piece => (kind, piece))).DistinctBy(one => one.piece.@event);

    static void Choose(UI_Facility_Menu_Detail menu, (FurnitureKind Kind, Data_Object Piece) one)
    {
        menu.Set_Detail(one.Kind);
        menu.Below<ItemCard>().First(card => card.Name == one.Piece.name).Tap!();
    }

    static Present[][] Presents =>
        [
            [new Sum(Money.Crystal, 50), new Sum(Money.Apple, 25000)],
            [new Piece(PieceId.CoconutMat)],
            [new StaffCostume(1000), new GuestCostume(100)],
            [new Invitation(GuestId.Lotus)],
            [new Skill(SkillId.RainbowStone)],
            [new Pattern(WigId.CrystalPony)],
            [new Keepsake(Report.Birthday)],
        ];

    /// <summary>Somebody introduces himself. Where all places are taken, one is made free for him.</summary>
    static void Apply()
    {
        var kind = StaffKind.Massage;
        if (kind.FreePlace() == null)
            kind.Dismiss(kind.Roster[^1]);
        EmployeeManager.instance.Employ(kind);
    }

    static Action[] Each<T>(IEnumerable<T> items, Action<T> show) => [.. items.Select(item => (Action)(() => show(item)))];
}
