/*
 * Shows offers of the store as cards: UI_Store_Item for one of any kind, UI_Store_Item_BoosterPack
 * for the booster. Both constructors lay out their parts and call Tick once, so a card is filled
 * in from the start. Later ticks keep texts and buttons in step with the offer, whose waiting time
 * runs down. A tap goes on to the offer's Take, except where a used-up free gift leads to the
 * offerwall.
 */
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
    readonly Badge First_Buy = new("x 2", 46);
    readonly SoapButton Btn_Buy;

    public Offer Offer => offer;

    public UI_Store_Item(Offer offer, int pieces = 0)
    {
        (this.offer, Size) = (offer, ItemCard.Standard);
        var picture = new Node { Size = new(256, 184) };
        // Offers with a limit show what is left in a pill at 158, so their goods move up from 96
        // to 76.
        picture.Add(Goods(pieces)).At(128, offer.Most > 0 ? 76 : 96);
        today.Add(left);
        picture.Add(today).At(128, 158);
        var card = Add(new ItemCard(Store_Value, picture, offer.Way == Way.Ad ? "warm" : "cool", null));
        card.Foot(Btn_Buy = PlainButton("", Buy_Item, Tone.Buy, 244));
        card.Add(First_Buy);
        Tick();
    }

    /// <summary>
    /// `pieces` counts just for the last case, the bag. Three of them sit at -38, 0 and 38 across,
    /// the middle one 16 higher, and the bag grows to 142.
    /// </summary>
    Node Goods(int pieces)
    {
        // Makes a new picture at each call, as a bag needs several. It shows the first present,
        // while Store_Value lists them all.
        Node Picture(float size) => offer.Presents[0].Picture(new(size));
        return offer.Way switch
        {
            Way.Free => new Node { Kids = [Icon("gift", 124), Picture(72).At(44, 30)] },
            Way.Ad => new Node { Kids = [Picture(124), new AdSign(66).At(54, 34)] },
            Way.Purchase => Picture(130),
            _ => new Node
            {
                Kids =
                [
                    .. Enumerable.Range(0, pieces).Select(n => Picture(78).At(38 * (n - (pieces - 1) / 2f), n % 2 == 0 ? -24 : -40)),
                    Icon("bag", 100 + 14 * pieces).At(0, 16),
                ],
            },
        };
    }

    public void Tick()
    {
        Store_Value.Text = string.Join(" ", offer.Presents.Select(present => present.Line));
        (today.On, left.Text) = (offer.Left > 0, Texts.Get("Store_Left", offer.Left));
        First_Buy.On = offer.IsFirst;
        // Price takes the first case that fits, so sold out comes before waiting, and waiting
        // before the price. A rest of 125 seconds reads "2m 5s".
        Btn_Buy.Label.Text = Price();
        // A used-up gift isn't ready, but its button has to stay usable when it leads to the
        // offerwall.
        bool takes = offer.Ready || GoesOn;
        // Written just on a change, since Tick comes again and again; the tone below is handled
        // the same way.
        if (Btn_Buy.Enabled != takes)
            Btn_Buy.Enabled = takes;
        // Quiet goes before Dear, so Dear marks an offer whose button works but whose crystals the
        // player lacks.
        var tone =
            !takes ? Tone.Quiet
            : offer.Way == Way.Crystals && !offer.Price.Affordable ? Tone.Dear
            : Tone.Buy;
        if (Btn_Buy.Tone != tone)
            Btn_Buy.Tone = tone;
    }

    /// <summary>After the gift of the day the tasks of others bring more.</summary>
    bool GoesOn =>
        offer is { Way: Way.Free, SoldOut: true } && (offer.Kind == Money.Crystal || offer.Kind == Money.Apple) && World.Platform.Offers.Any;

    /// <summary>What it costs, or when it can be had again.</summary>
    string Price() =>
        offer switch
        {
            _ when GoesOn => $"+ {Texts.Icon("crystal")}",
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
        // The same test decides the text on the button, so the tap does what the button says.
        if (GoesOn)
            UIManager.Open<UI_Popup_Offerwall>();
        else
            offer.Take();
    }
}

/// <summary>A week in which guests pay double and come by themselves. While it runs, it tells for how long.</summary>
public sealed class UI_Store_Item_BoosterPack : Node, ITicks
{
    /// <summary>
    /// Seven days in seconds, 7 * 86400.
    /// </summary>
    const double Week = 604800;
    readonly SoapButton Btn_Buy;
    readonly Label left = new(Type.Number);
    /// <summary>
    /// The offer gets references into the saved row, so it counts and times in the table itself,
    /// and Save stores that.
    /// </summary>
    readonly Offer offer = new(Way.Purchase, () => ref Pack.Shop_Buy_Count, () => ref Pack.Shop_Remaintime, Json_Store.instance.Save)
    {
        Gives = _ => [new Boost(StoreManager.instance.Booster, "boost", "Shop_Package_Name", Week)],
        Product = "BoosterPack",
    };

    static Data_Store Pack => Json_Store.instance.Data_BoosterPack;

    public UI_Store_Item_BoosterPack()
    {
        Btn_Buy = PlainButton("", Buy_Item, Tone.Honey, 330);
        Size = new(880, 110);
        // Without a money price the ticket is hidden, unless a booster is still running. This is
        // decided once, here; Tick doesn't change it.
        On = offer.Rest > 0 || offer.MoneyPrice != null;
        Add(new Skin("ticket") { Grow = new(1) });
        Add(Icon("boost", 96)).At(80, 55);
        Add(new Words(Type.Heading.Left(), "Shop_Package_Name") { Size = new(340, 80) }).At(320, 55);
        Add(Btn_Buy).At(690, 55);
        // Lies in the same place as the button. Tick shows one or the other, depending on whether
        // the offer is ready.
        Add(left).At(690, 55);
        Tick();
    }

    public void Tick()
    {
        (Btn_Buy.On, left.On) = (offer.Ready, !offer.Ready);
        Btn_Buy.Label.Text = offer.MoneyPrice ?? "";
        left.Text = Time(offer.Rest);
    }

    void Buy_Item()
    {
        Click();
        offer.Take();
    }
}
