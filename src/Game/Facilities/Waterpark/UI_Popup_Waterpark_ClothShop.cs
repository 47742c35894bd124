/*
 * Shows the clothes of one ClothShop at a time as a grid of cards and leads to the popup that
 * sells them. A tab's index is the place of its shop in ClothShop.All, and Show rebuilds both the
 * grid and the list of cards for it. Tapping an open cloth brings up
 * UI_Popup_Waterpark_ClothShop_Info; when that closes, Refresh sets the one card again from the
 * cloth's Open and Get.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Everything to wear in the water, on the guests for whom it was made.</summary>
[Popup("UI-Popup_Waterpark_ClothShop")]
public sealed class UI_Popup_Waterpark_ClothShop : Popup
{
    readonly Node list = new() { Size = new(912, 1120) };
    readonly List<(ItemCard Card, Badge New)> cards = [];
    readonly TabBar tabs;
    ClothShop shop = ClothShop.Suits;

    public UI_Popup_Waterpark_ClothShop() => tabs = new TabBar(912, [.. ClothShop.All.Select(shop => new Words(Type.Name, shop.Name))], Show);

    protected override Node Layout()
    {
        ADManager.Show_Banner();
        tabs.Select(0);
        return Panel("Clothes_Title", 1024, tabs, list);
    }

    public void SelectMenu(int tab) => tabs.Select(tab);

    public Node Tab(ClothShop shop) => tabs.Children[Array.IndexOf(ClothShop.All, shop)];

    void Show(int tab)
    {
        shop = ClothShop.All[tab];
        shop.Unlock();
        cards.Clear();
        list.Clear();
        // Building the grid runs Card for each cloth and so fills the list of cards; only
        // afterwards can the first cloth not yet bought be found there and revealed.
        var view = list.Add(new ListView(list.Size.X, list.Size.Y, Stack.Grid(3, 16, shop.Clothes.Select(cloth => (Node)Card(cloth)))));
        if (shop.Clothes.FirstOrDefault(cloth => cloth.Get == 0) is { } next)
            view.Reveal(cards.Find(c => c.Card.Name == next.Name).Card, 0);
    }

    ItemCard Card(Data_Waterpark_Clothes cloth)
    {
        var card = new ItemCard(new Words(Type.Name, cloth.Field_04), new Sprite("figure/" + shop.Worn(cloth), 186), "cool", () => Open_Info(cloth)) { Name = cloth.Name };
        // The pair must be in the list before Refresh, which finds it by Name, so names within one
        // shop have to differ.
        cards.Add((card, card.Mark(Texts.Get("Badge_New"))));
        Refresh(cloth);
        return card;
    }

    void Refresh(Data_Waterpark_Clothes cloth)
    {
        var (card, mark) = cards.Find(c => c.Card.Name == cloth.Name);
        mark.On = cloth is { Open: 1, Get: 0 };
        if (cloth.Open == 0)
            card.Lock($"{Texts.Icon("Icon_Honor")} {cloth.Need_Honor}");
        else if (cloth.Get == 0)
            card.Sell(cloth.Price);
        else
            card.Own(true, () => { }, inUse: "Clothes_Bought");
    }

    void Open_Info(Data_Waterpark_Clothes cloth)
    {
        Click();
        if (cloth.Open == 0)
        {
            GameManager.instance.Send_System_Message_Honor(cloth.Need_Honor);
            return;
        }
        var info = UIManager.Open<UI_Popup_Waterpark_ClothShop_Info>();
        info.Show(shop, cloth);
        info.Closed += _ => Refresh(cloth);
    }
}
