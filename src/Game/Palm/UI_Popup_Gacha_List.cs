/*
 * Shows palm rows as cards under two popup names, with Name deciding between shop and plain list.
 * Layout picks the rows, Card makes a card for each and keeps the pair in cards, and Refresh sets
 * its foot. When a PresentCard opened from here closes, all pairs are refreshed, so the list
 * needn't be rebuilt.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>All that may fall from the palm now, or the same things with their prices in points.</summary>
[Popup("UI-Popup_Gacha_List")]
[Popup("UI-Popup_Gacha_Mileage_Shop")]
public sealed class UI_Popup_Gacha_List : Popup, IDeals
{
    readonly List<(Data_GachaList Row, ItemCard Card)> cards = [];

    bool Sells => Name == "UI-Popup_Gacha_Mileage_Shop";

    public Money? DealsIn => Money.PalmPoint;

    protected override Node Layout()
    {
        // Only the plain list adds the money rows. Select is lazy, so Card runs, and cards fills,
        // as the ListView goes through the rows.
        var rows = Json_Gacha_List.instance.Things.Concat(Sells ? [] : Json_Gacha_List.instance.Hanging.Where(row => row.Content == Content.Money));
        var panel = Panel(Sells ? "Palm_Shop" : "Palm_List", 1024, new ListView(912, 1220, Stack.Grid(3, 16, rows.Select(Card))));
        if (Sells)
            UI_Popup_Event_Help.Corner(panel, "Gacha_Manual_Content_01", title: "Menu_Manual");
        return panel;
    }

    Node Card(Data_GachaList row, int number)
    {
        var present = row.Present;
        var name = new Label(Type.Name, present.Brief);
        // Money has no info to open, so its card gets no tap.
        Action? tap = row.Content == Content.Money ? null : () => Show_Info(row);
        var card = new ItemCard(name, present.Picture(new(236, 168)), number % 2 == 0 ? "warm" : "cool", tap) { Name = row.Gacha_List_Goods_Name };
        card.Add(new Sprite($"palm/nut-{row.Gacha_List_Class}", 58)).At(36, 40);
        cards.Add((row, card));
        Refresh(row, card);
        return card;
    }

    void Refresh(Data_GachaList row, ItemCard card)
    {
        // Owned is asked first, so a thing already taken shows no price in the shop either.
        if (row.Owned)
            card.Foot(Taken);
        else if (Sells)
            card.Sell(row.Price);
        else
            card.Foot(PalmPage.Ways(row, 56));
    }

    void Show_Info(Data_GachaList row)
    {
        Click();
        var info = UIManager.Open<PresentCard>();
        if (Sells)
            info.Sell(row);
        else
            info.Show(row.Present);
        info.Closed += _ => cards.ForEach(entry => Refresh(entry.Row, entry.Card));
    }
}
