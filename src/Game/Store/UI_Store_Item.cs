using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// One thing on a shelf of the little shop.
public sealed class UI_Store_Item : Node, ITicks
{
    readonly Shelf shelf;
    readonly int id;
    readonly Label Store_Value = new(Type.Number),
        AD_Count = new(Type.Body) { Anchor = new(1, 1), Position = new(-54, -24) };
    readonly Badge First_Buy = new("x 2", 46);
    readonly SoapButton Btn_Buy;

    public UI_Store_Item(Shelf shelf, int id)
    {
        (this.shelf, this.id, Size) = (shelf, id, ItemCard.Standard);
        Btn_Buy = PlainButton("", Buy_Item, Tone.Buy, 244);
        var picture = new Node { Size = new(256, 184), Kids = [Icon(shelf.IsGift(id) ? "gift" : shelf.Kind.Icon, 130), AD_Count] };
        var card = Add(new ItemCard(Store_Value, picture, id % 2 == 0 ? "warm" : "cool", null));
        card.Foot(Btn_Buy);
        card.Add(First_Buy);
        Tick();
    }

    public void Tick()
    {
        Store_Value.Text = $"{Texts.Icon(shelf.Kind.Icon)} {shelf.Value(id)}";
        AD_Count.Text = shelf.Count(id);
        First_Buy.On = shelf.First(id);
        Btn_Buy.Label.Text = shelf.Price(id);
        if (Btn_Buy.Enabled != shelf.Ready(id))
            Btn_Buy.Enabled = shelf.Ready(id);
    }

    void Buy_Item()
    {
        Click();
        shelf.Buy(id);
    }
}

/// A week in which guests pay double and come by themselves. While it runs, it tells for how long.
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
        left.Text = Texts.Icon("time") + " " + Left(Pack.Shop_Remaintime);
    }

    static string Left(double seconds)
    {
        var clock = TimeManager.instance;
        int d = clock.GetDay(seconds),
            h = clock.GetHour(seconds),
            m = clock.GetMinute(seconds),
            s = clock.GetSecond(seconds);
        return d > 0 ? $"{d}d {h}h"
            : h > 0 ? $"{h}h {m}m"
            : m > 0 ? $"{m}m {s}s"
            : $"{s}s";
    }

    void Buy_Item()
    {
        Click();
        World.Platform.Purchases.Buy(Product, Buy_Complete_BoosterPack);
    }

    static void Buy_Complete_BoosterPack()
    {
        Pack.Shop_Remaintime = Week;
        Pack.Shop_Buy_Count++;
        Json_Store.instance.Save();
        UIManager.Open<UI_Store_Confirm>().Buy_Complete_Package("Shop_Package_Name");
    }
}
