using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>One thing on a shelf. What is paid with crystals comes in a bag, and `pieces` of it peep out.</summary>
public sealed class UI_Store_Item : Node, ITicks
{
    readonly Offer offer;
    readonly Label Store_Value = new(Type.Number),
        left = new(Type.Name) { Size = new(212, 36) };
    readonly Skin today = new("pill", 232, 38);
    readonly Sprite ad = Icon("ad", 66);
    readonly Badge First_Buy = new("x 2", 46);
    readonly SoapButton Btn_Buy;

    public Offer Offer => offer;

    public UI_Store_Item(Offer offer, int pieces = 0)
    {
        (this.offer, Size) = (offer, ItemCard.Standard);
        var picture = new Node { Size = new(256, 184) };
        picture.Add(Goods(pieces)).At(128, offer.Most > 0 ? 76 : 96);
        today.Add(left);
        picture.Add(today).At(128, 158);
        var card = Add(new ItemCard(Store_Value, picture, offer.Way == Way.Ad ? "warm" : "cool", null));
        card.Foot(Btn_Buy = PlainButton("", Buy_Item, Tone.Buy, 244));
        card.Add(First_Buy);
        Tick();
    }

    Node Goods(int pieces)
    {
        string icon = offer.Kind.Icon;
        return offer.Way switch
        {
            Way.Free => new Node { Kids = [Icon("gift", 124), Icon(icon, 72).At(44, 30)] },
            Way.Ad => new Node { Kids = [Icon(icon, 124), ad.At(54, 34)] },
            Way.Purchase => Icon(icon, 130),
            _ => new Node
            {
                Kids =
                [
                    .. Enumerable.Range(0, pieces).Select(n => Icon(icon, 78).At(38 * (n - (pieces - 1) / 2f), n % 2 == 0 ? -24 : -40)),
                    Icon("bag", 100 + 14 * pieces).At(0, 16),
                ],
            },
        };
    }

    public void Tick()
    {
        Store_Value.Text = $"{Texts.Icon(offer.Kind.Icon)} {Calcuration_Value.Change_Value(offer.Amount)}";
        (today.On, left.Text) = (offer.Left > 0, Texts.Get("Store_Left", offer.Left));
        // One of his black tickets may stand in for the ad.
        ad.Picture = GameManager.instance._isBlackTicket ? "icon/ticket" : "icon/ad";
        First_Buy.On = offer.IsFirst;
        Btn_Buy.Label.Text = Price();
        if (Btn_Buy.Enabled != offer.Ready)
            Btn_Buy.Enabled = offer.Ready;
        var tone =
            !offer.Ready ? Tone.Quiet
            : offer.Way == Way.Crystals && !offer.Price.Affordable ? Tone.Dear
            : Tone.Buy;
        if (Btn_Buy.Tone != tone)
            Btn_Buy.Tone = tone;
    }

    /// <summary>What it costs, or when it can be had again.</summary>
    string Price() =>
        offer switch
        {
            { SoldOut: true } => Texts.Get("Shop_Message_01"),
            { Rest: > 0 } => $"{(int)(offer.Rest / 60)}m {(int)(offer.Rest % 60)}s",
            { Way: Way.Purchase } => offer.MoneyPrice ?? "",
            { Way: Way.Crystals } => offer.Price.ToString(),
            { Way: Way.Ad } => Texts.Get("AD_Button_01"),
            _ => Texts.Get("Restroom_Free"),
        };

    void Buy_Item()
    {
        Click();
        offer.Take();
    }
}

/// <summary>A week in which guests pay double and come by themselves. While it runs, it tells for how long.</summary>
public sealed class UI_Store_Item_BoosterPack : Node, ITicks
{
    const string Product = "BoosterPack";
    const double Week = 604800;
    readonly SoapButton Btn_Buy;
    readonly Label left = new(Type.Number);

    static Data_Store Pack => Json_Store.instance.Data_BoosterPack;

    public UI_Store_Item_BoosterPack()
    {
        Btn_Buy = PlainButton("", Buy_Item, Tone.Honey, 330);
        Size = new(880, 110);
        On = Pack.Shop_Remaintime > 0 || World.Platform.Purchases.Price(Product) != null;
        Add(new Skin("ticket") { Grow = new(1) });
        Add(Icon("boost", 96)).At(80, 55);
        Add(new Words(Type.Heading.Left(), "Shop_Package_Name") { Size = new(340, 80) }).At(320, 55);
        Add(Btn_Buy).At(690, 55);
        Add(left).At(690, 55);
        Tick();
    }

    public void Tick()
    {
        bool runs = Pack.Shop_Remaintime > 0;
        (Btn_Buy.On, left.On) = (!runs, runs);
        Btn_Buy.Label.Text = World.Platform.Purchases.Price(Product) ?? "";
        left.Text = Texts.Icon("time") + " " + Duration.Text(Pack.Shop_Remaintime);
    }

    void Buy_Item()
    {
        Click();
        World.Platform.Purchases.Buy(Product, Buy_Complete_BoosterPack);
    }

    static void Buy_Complete_BoosterPack()
    {
        var week = new Boost(StoreManager.instance.Booster, "boost", "Shop_Package_Name", Week);
        week.Give();
        Pack.Shop_Buy_Count++;
        UIManager.Open<UI_Store_Confirm>().Show_GetItems(week);
    }
}
