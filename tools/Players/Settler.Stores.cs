/*
 * Runs at the end of each LookAround and tries the wheel, packages, palm, crystal looks and store
 * offers in that order, each held back by its own habits. Wants is the single rule for which store
 * offers he accepts, and Take applies it to an open store. The palm has its own budget, forPalm,
 * which Pass fills with a fifth of the apples that come in. BuyLooks hands its purchase to
 * BuyPiece.
 */
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

// What the stores tempt him to.
public sealed partial class Settler
{
    /// <summary>Apples he has put aside.</summary>
    double forPalm;

    void VisitStores()
    {
        TurnWheel();
        Unpack();
        ShakePalm();
        if (habits.HasFlag(Habits.Looks))
            BuyLooks();
        // Looks at the offers first, so that no time passes in opening the store when nothing
        // there is wanted.
        if (Json_Store_Money.instance.Rows.Select(row => row.Offer).Any(Wants))
            foreach (int tab in new[] { UI_IAPStore.Crystals, UI_IAPStore.Moneys })
                Take(Open<UI_IAPStore>(store => store.IAPStore_SelectTap(tab)));
        if (
            habits.HasFlag(Habits.Posters)
            && Json_Store.instance.AdRows[0] is { Shop_Remaintime: <= 0 } ad
            && ad.Shop_Buy_Count < ad.Shop_Buy_Max_Count
        )
            Take(Open<UI_Store>());
    }

    void Unpack()
    {
        if (habits.HasFlag(Habits.Packages))
            foreach (var package in Package.All.Where(package => package.OnShelf && package.Offer.Ready))
            {
                package.Offer.Take();
                Pass(TapEvery);
                Leave();
            }
    }

    void ShakePalm()
    {
        // Read once, and even without the palm habit, so a price must exist. With a price of 100
        // and 250 put aside he shakes twice and keeps 50. When Buy answers null the loop ends and
        // nothing is deducted.
        double price = Palm.Price(Shake.Apples)!.Value.Amount;
        for (; habits.HasFlag(Habits.Palm) && Palm.Open && forPalm >= price && Palm.Buy(Shake.Apples) is { } fallen; forPalm -= price)
            Palm.Bring_In(fallen);
    }

    /// <summary>One turn; then an ad doubles the prize, turns the wheel once more or takes an hour off its rest.</summary>
    void TurnWheel()
    {
        if (!habits.HasFlag(Habits.Wheel) || !UIManager.instance.Btn_Roulett.On || Roulette.Left > 0 && !Roulette.Ads.Over)
            return;
        var wheel = Open<UI_Popup_Roulett>();
        Tap(wheel.Below<SoapButton>().First(button => button.Showing));
        Pass(5);
        // Whatever lies over the wheel is dealt with from the front: a honey button is tapped,
        // anything else is left, until the wheel is frontmost or no screen remains.
        while (world.Screens.Visible is [.., var front] && front != wheel)
            if (front.Below<SoapButton>().FirstOrDefault(button => button.Showing && button.Tone == Tone.Honey) is { } ad)
            {
                Tap(ad);
                Pass(5);
            }
            else
                Leave();
        Leave();
    }

    bool Wants(Offer offer) =>
        offer.Ready
        && offer.Way switch
        {
            Way.Free or Way.Ad => habits.HasFlag(Habits.Posters)
                && (offer.Kind == Money.Apple || offer.Kind == Money.Crystal || offer.Kind == Money.Catnip),
            _ => habits.HasFlag(Habits.Bags) && offer.Kind == Money.Apple && offer.Price.Affordable,
        };

    /// <summary>Whatever he wants of what he sees; questions are answered with yes.</summary>
    void Take(Screen store)
    {
        // ToArray fixes the items before any tap can change the store. They are taken last to
        // first, and Wants is asked again for each because an earlier purchase may have used up
        // the money.
        foreach (var item in store.Below<UI_Store_Item>().Where(item => Wants(item.Offer)).Reverse().ToArray())
        {
            if (Wants(item.Offer))
                Tap(item.Below<SoapButton>().Single());
            while (world.Screens.Visible is [.., var front] && front != store)
                Leave();
        }
        Leave();
    }

    /// <summary>The cheapest piece that crystals can buy, for whichever place.</summary>
    void BuyLooks()
    {
        // The number is taken before the filter, so it stays the index into kind.Pieces that
        // BuyPiece expects. Just the first action is invoked.
        var pieces =
            from room in ScreenControl.instance.Rooms
            where room.Open
            from kind in room.Plan.Kinds
            from piece in kind.Pieces.Select((piece, number) => (piece, number))
            where piece.piece is { get: 0, Reached: true, Price: { Affordable: true } price } && price.Money == Money.Crystal
            orderby piece.piece.buy
            select (Action)(() => BuyPiece(kind, piece.number));
        pieces.FirstOrDefault()?.Invoke();
    }
}
