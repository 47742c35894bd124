/*
 * Lays goods out as cards and keeps each card's foot in step with what can be done: locked, for
 * sale, or owned. Buying and choosing never touch the cards directly. They change the goods, and
 * the next tick compares a snapshot of them with the last one and refreshes all cards if anything
 * differs.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Goods side by side. What can't be had yet has no button, and says what opens it.</summary>
public sealed class GoodsPage : Node, ITicks
{
    readonly List<(IGoods Goods, ItemCard Card)> cards = [];
    readonly Action<IGoods> look;
    List<(int, bool, string?)> shown = [];

    /// <summary>`look` shows one of them alone; what is sold by the piece is bought there.</summary>
    public GoodsPage(IEnumerable<IGoods> goods, Vector2 size, Action<IGoods> look)
    {
        (Size, this.look) = (size, look);
        // Select is lazy: Card fills the list while the grid reads the sequence, so Tick has to
        // come after.
        Add(new ListView(size.X, size.Y, Stack.Grid(3, 16, goods.Select(Card))));
        Tick();
    }

    Node Card(IGoods goods, int number)
    {
        var (name, picture) = (new Words(Type.Name, goods.Title), FurniturePicture.Fit(goods.Picture, new(236, 168)));
        // With three columns the alternating colours make a chequerboard: card 0 is warm, and card
        // 3 below it cool.
        var card = new ItemCard(name, picture, number % 2 == 0 ? "warm" : "cool", () => Look(goods)) { Name = goods.Title };
        cards.Add((goods, card));
        return card;
    }

    void Look(IGoods goods)
    {
        Kit.Click();
        if (goods.Needs == null)
            look(goods);
    }

    /// <summary>Goods change hands in other screens as well.</summary>
    public void Tick()
    {
        // Values are compared, not references, so an unchanged tick rebuilds no buttons. A card
        // that shows anything else that can change needs it in this tuple.
        var now = cards.ConvertAll(entry => (entry.Goods.Missing, entry.Goods.Chosen, entry.Goods.Needs));
        if (now.SequenceEqual(shown))
            return;
        shown = now;
        foreach (var (goods, card) in cards)
            Refresh(goods, card);
    }

    void Refresh(IGoods goods, ItemCard card)
    {
        card.Chosen = goods is { Owned: true, Chosen: true };
        // Needs goes first, so locked goods get no button, and bait goes before the general cases
        // because it is counted.
        if (goods.Needs is { } needs)
            card.Lock(needs);
        else if (goods is Data_Bait bait)
            Count(card, bait);
        else if (!goods.Owned)
            card.Sell(goods.Price, () => Offer(goods, card));
        else
            card.Own(goods.Chosen, () => Use(goods), "Fishery_Bate_01", "Fishery_Bate_02");
    }

    /// <summary>Bait comes by the piece, and the tin may hold some already.</summary>
    void Count(ItemCard card, Data_Bait bait)
    {
        var count = Kit.Line(Type.Number, $"x {bait.Fishing_Bait_Value}", 84, 50);
        if (!bait.Owned)
            card.Sell(bait.Price, () => Look(bait));
        else if (bait.Missing > 0)
            card.Foot(Stack.Row(8, count, Kit.Buy(bait.Price, () => Look(bait), 152)));
        else
            card.Foot(new Skin("ticket", 244, 64) { Kids = [count] });
    }

    static void Offer(IGoods goods, Node card)
    {
        // Only a crystal price that can be paid is confirmed first; otherwise Sell runs at once
        // and Buy decides.
        if (goods.Price.Money == Money.Crystal && goods.Price.Affordable)
            UIManager
                .Open<UI_IAPStore_CheckPurchase>()
                .Ask(FurniturePicture.Fit(goods.Picture, new(560, 240)), Texts.Get(goods.Title), goods.Price, () => Sell(goods, card));
        else
            Sell(goods, card);
    }

    public static void Sell(IGoods goods, Node card)
    {
        // Buy returns false when nothing is missing, something is needed first or payment fails;
        // then there is neither sound nor sparkle.
        if (!goods.Buy())
            return;
        Sfx.Get_Massageskill.Play();
        Effects.Rise(card, "fx/sparkle", 6);
    }

    static void Use(IGoods goods)
    {
        Kit.Click();
        goods.Use();
    }
}
