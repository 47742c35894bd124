using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The next thing to touch on the way to something, as things stand: first what leads into its screens, then what to press there.</summary>
static class Towards
{
    static UIManager Hud => UIManager.instance;

    public static T? Front<T>()
        where T : Screen => World.Current.Screens.Visible is [.., T front] ? front : null;

    /// <summary>The card of this name on the frontmost screen.</summary>
    public static ItemCard? Card(Screen on, string name) => on.Below<ItemCard>().FirstOrDefault(card => card.Name == name);

    public static SoapButton? ButtonOf(Node? node) => node?.Below<SoapButton>().FirstOrDefault();

    /// <summary>The arrow that leads to a room; none in it.</summary>
    public static Node? Room(int number)
    {
        var rooms = ScreenControl.instance;
        return Math.Sign(rooms[number].Plan.At - rooms.Here.Plan.At) switch
        {
            > 0 => Hud.Btn_Screen_Right,
            < 0 => Hud.Btn_Screen_Left,
            _ => null,
        };
    }

    /// <summary>A piece of furniture. Its menu is opened by the HUD, or by the place where it will stand.</summary>
    public static Node? Piece(FurnitureKind kind, Data_Object piece, Node? place = null) =>
        Front<UI_Facility_Menu_Detail>() is { } pieces ? ButtonOf(Card(pieces, piece.name))
        : Front<UI_Facility>() is { } menu ? Card(menu, kind.Key)
        : place ?? Hud.Btn_Facility;

    /// <summary>A friend's poster on the wall where all of them hang.</summary>
    public static Node? Poster(Friend friend) =>
        Front<UI_Popup_MoreGames>()?.Below<UI_Popup_MoreGamesItem>().First(poster => poster.Name == friend.Name);

    /// <summary>Whoever looks at another one isn't told to learn that.</summary>
    public static Node? Skill(int id) =>
        Front<UI_Popup_Massage_Skill_Info>() is { } info ? info.IsAbout(id) ? ButtonOf(info) : null
        : Front<UI_Popup_Massage_Skill>() is { } skills ? Card(skills, Json_Skill_Massage.instance.GetData_Skill(id).Skill_Massage_name)
        : UI_Popup_Massage_Skill_Open.instance;

    /// <summary>Where staff are hired. Who lacks catnip is shown the gift of the day. A newcomer's own card stands in full light: it has one
    /// button.</summary>
    public static Node? Desk(StaffKind kind) =>
        Front<UI_Staff_Employee_Result>() != null ? null
        : Front<UI_Staff_Employee>() is { } desk
            ? desk.Below<SoapButton>().Where((button, place) => place == kind.Position || place >= StaffKind.All.Length).FirstOrDefault(button => button.Tone == Tone.Buy)
            : RestManager.instance.Desk;

    /// <summary>Somebody lies down there.</summary>
    public static Node? Nap(Data_Rest_Cushion cushion) => Front<UI_Staff_Rest>() is { } list ? ButtonOf(list) : cushion;

    /// <summary>The last button of a sleeper's page wakes him at once.</summary>
    public static Node? Waking(Data_Rest_Cushion cushion) => Front<UI_Staff_Detail>() is { } page ? page.Below<SoapButton>().Last() : cushion;

    static Node Stand => Data_Hair_SaleStand.instance.Booth;

    /// <summary>Learns how to make a wig, and makes it.</summary>
    public static Node? Craft(Data_Wig wig) =>
        Front<UI_Salestand_Wig_Craft>() is { } craft ? craft.Below<SoapButton>().Last()
        : Front<UI_Salestand_Wig_Detail>() is { } detail ? detail.IsAbout(wig) ? ButtonOf(detail) : null
        : Front<UI_Salestand>() is { } stand ? Card(stand, wig.Hair_Wig_name)
        : Stand;

    /// <summary>Puts a wig on the stand.</summary>
    public static Node? Display(Data_Wig wig) => Front<UI_Salestand>()?.Next(wig) ?? Stand;

    /// <summary>Has the stand's place built.</summary>
    public static Node? Field() => Front<UI_Salestand_Popup_Buy>() is { } offer ? ButtonOf(offer) : Stand;

    /// <summary>Something to wear from the stall in the park.</summary>
    public static Node? Cloth(ClothShop shop, Data_Waterpark_Clothes cloth) =>
        Front<UI_Popup_Waterpark_ClothShop_Info>() is { } info ? ButtonOf(info)
        : Front<UI_Popup_Waterpark_ClothShop>() is { } stall ? Card(stall, cloth.Name) ?? stall.Tab(shop)
        : UI_Waterpark_ClothShop_Open.instance;

    /// <summary>Something in a guest's closet, by his page in the collection book.</summary>
    public static Node? Closet(Data_Guest guest, string outfit) =>
        Front<UI_Guest_Closet>() is { } closet ? Card(closet, outfit)
        : Front<UI_DictionaryInfo>() is { } page ? ButtonOf(page)
        : Front<UI_Dictionary>() is { } book ? book.Below<Photo>().FirstOrDefault(photo => photo.Name == guest.Guest_Name)
        : Front<UI_Popup_Menu>() is { } menu ? menu.Below<RoundButton>().First(button => button.Name == "Menu_Dictionary")
        : Hud.Btn_Menu;

    static Storefront Shop => FishingManager.instance.Shop;

    /// <summary>Something on a page of the tackle shop. Nothing can be touched behind the shutter.</summary>
    static Node? InShop(int page, Node door, Func<UI_Popup_Fishing_Shop, Node?> next) =>
        Front<UI_Popup_Fishing_Shop>() is not { } shop ? door
        : shop.isShutter ? null
        : next(shop) ?? shop.Tab(page);

    /// <summary>The next floor of the tackle shop.</summary>
    public static Node? Floor() =>
        InShop(
            UI_Popup_Fishing_Shop.House,
            Building.Shop.Stands ? Shop.House : Shop.Plot,
            shop => shop.Below<FloorPage>().FirstOrDefault()?.Offer
        );

    /// <summary>The first rod of a chair.</summary>
    public static Node? Rod(RodLine line) =>
        InShop(UI_Popup_Fishing_Shop.Rods, Shop.Rods, shop => shop.Below<RodLineCard>().ElementAtOrDefault(line.Number)?.Btn_Buy);

    /// <summary>A handful of bait.</summary>
    public static Node? Bait(Data_Bait bait) =>
        Front<UI_Popup_Fishing_Shop_Bait_Info>() is { } info
            ? info.Btn_Buy
            : InShop(UI_Popup_Fishing_Shop.Bait, Shop.Stall, shop => Card(shop, bait.Title));

    /// <summary>Has the rods of a chair repaired.</summary>
    public static Node? Repair(RodLine line) =>
        Front<UI_Popup_Fishingrod_Fixing>() is { } question
            ? ButtonOf(question)
            : InShop(UI_Popup_Fishing_Shop.Rods, Shop.Rods, shop => ButtonOf(shop.Below<Durability>().FirstOrDefault(rods => rods.Line == line)));

    /// <summary>What lies in a room to be picked up.</summary>
    public static Node? Drop(int room, bool gift = false) =>
        ScreenControl.instance[room].Drops.Below<DropItem>().FirstOrDefault(item => !gift || item.Drop.IsGift);
}
