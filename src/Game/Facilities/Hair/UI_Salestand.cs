using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The stand's busts, and below them every wig there is: in stock, on the needles, or still to be learned.</summary>
[Popup("UI-Popup_Salestand")]
public sealed class UI_Salestand : Popup, ITicks
{
    readonly Stack busts = Stack.Row(14);
    readonly List<WigCard> cards = [];
    Data_Salestand? selected;
    int shown;

    /// <summary>What is to be tapped so that this wig gets a place.</summary>
    public Node Next(Data_Wig wig) => selected == null ? busts.Children[0] : cards[Json_Hair_Wig.instance.Rows.IndexOf(wig)].Card;

    static Data_Hair_SaleStand Stand => Data_Hair_SaleStand.instance;

    /// <summary>Wigs on all busts together.</summary>
    static int Displayed => Json_Salestand_Item.instance.Rows.Sum(slot => slot.Salestand_Item_Value);

    protected override Node Layout()
    {
        ADManager.Show_Banner();
        // What got ready in the meantime has been seen here.
        Closed += _ => Stand.News = null;
        Json_Hair_Wig.instance.Check_Honor();
        cards.AddRange(Json_Hair_Wig.instance.Rows.Select(wig => new WigCard(wig, () => Open_Wig_Detail(wig), () => Open_Detail(wig))));
        ShowBusts();
        return Panel("Kind_Stand", 1024, busts, Say("Stand_Message"), new ListView(912, 940, Stack.Grid(3, 16, cards.Select(card => card.Card))));
    }

    void ShowBusts()
    {
        shown = Displayed;
        busts.Clear();
        foreach (var slot in Json_Salestand_Item.instance.Rows)
            busts.Add(Bust(slot));
    }

    Button Bust(Data_Salestand slot) =>
        new()
        {
            Size = new(170, 206),
            Tap = () => Select_Salestand(slot),
            Kids =
            [
                new Skin(slot == selected ? "card-on" : "card") { Grow = new(1) },
                new Sprite("prop/bust", 84, 104).At(85, 92),
                new Sprite(slot.Wig?.Picture ?? "", 138).At(85, 72),
                slot.Empty ? Icon("plus", 52).At(85, 172) : Line(Type.Number, $"{slot.Salestand_Item_Value} / {Data_Hair_SaleStand.Capacity}").At(85, 174),
            ],
        };

    /// <summary>Guests go on buying, and needles go on clicking, while one looks on.</summary>
    public void Tick()
    {
        if (!Visible)
            return;
        cards.ForEach(card => card.Refresh());
        if (shown != Displayed)
            ShowBusts();
    }

    /// <summary>The same one again lets go of it.</summary>
    void Select_Salestand(Data_Salestand slot)
    {
        Click();
        selected = slot == selected ? null : slot;
        ShowBusts();
    }

    void Open_Wig_Detail(Data_Wig wig)
    {
        Click();
        if (selected != null)
            Entry_StandItem(selected, wig);
        else if (wig.Hair_Wig_Open == 0)
            GameManager.instance.Send_System_Message_Honor(wig.Hair_Wig_Need_Honor);
        else
            UIManager.Open<UI_Salestand_Wig_Detail>().Open_Wig_Detail(wig);
    }

    void Open_Detail(Data_Wig wig)
    {
        LetGo();
        Open_Wig_Detail(wig);
    }

    void LetGo()
    {
        selected = null;
        ShowBusts();
    }

    /// <summary>The player sees it standing there at once. Where that doesn't work the place is let go, and the next tap opens the wig's
    /// page.</summary>
    void Entry_StandItem(Data_Salestand slot, Data_Wig wig)
    {
        bool none = wig.Hair_Wig_Value == 0;
        var inTheWay = none ? slot : Stand.Entry_Item(slot, wig);
        if (inTheWay == null)
        {
            Hide();
            return;
        }
        LetGo();
        if (none)
            Tell("Popup_Wig_Message_01");
        else
            busts.Children[Json_Salestand_Item.instance.Rows.IndexOf(inTheWay)].ShakeTurn(14, 1.5f, 6);
    }
}
