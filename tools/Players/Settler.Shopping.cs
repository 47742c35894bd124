/*
 * Gathers furniture, massage skills, managers, wig patterns and clothes into one list of offers
 * and carries out the cheapest, so a single Shop call makes at most one purchase. Each offer pairs
 * a cost used for ranking with a delegate that opens the right screen and taps through it.
 * LookAround calls Shop unless the guide has set saves. The buying methods look at the game's data
 * after their taps and note a success when the item is really owned.
 */
using Mewbay.Game;

namespace Mewbay.Players;

// What he buys for the rooms, and what he learns.
public sealed partial class Settler
{
    /// <summary>Buys what is cheapest among the next pieces of every kind, and the next skill.</summary>
    void Shop()
    {
        // Each kind offers its lowest rung that passes IsNext. With no such piece MinBy gives
        // null, IndexOf gives -1, and the check on next drops the kind. The factor First changes
        // the ranking, not the price paid: a first piece at 1000 counts as 400 and goes before a
        // later piece at 500.
        var offers = ScreenControl
            .instance.Rooms.Where(room => room.Open)
            .SelectMany(room => room.Plan.Kinds)
            .Where(kind => kind.Refusal == null)
            .Select(kind => (kind, pieces: kind.Pieces.ToList()))
            .Select(k => (k.kind, k.pieces, next: k.pieces.IndexOf(k.pieces.Where(IsNext).MinBy(piece => piece.rung)!)))
            .Where(k => k.next >= 0 && !SavesForFloor(k.pieces[k.next]))
            .Where(k => UI_Facility_Menu_Detail.Affordable(k.pieces[k.next]) || IsWorthSaving(k.kind, k.pieces[k.next]) || IsWorthAnAd(k.pieces[k.next]))
            .Select(k =>
                (
                    Cost: k.pieces[k.next].buy * (k.kind.Key == Counter || !k.pieces.Exists(p => p.get == 1) ? First : 1),
                    Buy: (Action)(() => BuyPiece(k.kind, k.next))
                )
            )
            .ToList();
        // Has to come before the search, which accepts only rows whose Skill_massage_open is 1.
        Json_Skill_Massage.instance.OpenByHonor();
        int skill = Json_Skill_Massage.instance.Rows.FindIndex(s => s is { Skill_massage_get: 0, Skill_massage_open: 1, Skill_Massge_type: 0 });
        if (skill >= 0 && Json_Skill_Massage.instance.Rows[skill].Price is var price)
            if (price.Affordable || (habits.HasFlag(Habits.Posters) && Shortfall.Skill.Offers(price)))
                offers.Add((price.Amount, () => Learn(skill)));
        if (habits.HasFlag(Habits.Managers))
            offers.AddRange(Managers());
        offers.AddRange(Patterns());
        if (WaterparkManager.instance.Room.Open)
            offers.AddRange(
                from shop in ClothShop.All
                from cloth in shop.Clothes
                where cloth is { Get: 0, Reached: true, Price.Affordable: true }
                select ((double)cloth.Buy, (Action)(() => Dress(shop, cloth)))
            );
        // On equal costs MinBy keeps the earlier entry, so the order in which offers were added
        // settles ties.
        if (offers.Count > 0)
            offers.MinBy(o => o.Cost).Buy();
    }

    /// <summary>Whatever asks for crystals is left out, and so is what asks for more shells than he has.</summary>
    static bool IsNext(Data_Object piece) =>
        piece is { get: 0, @event: 0, Price: { } price } && price.Money != Money.Crystal && (price.Money != Money.Shell || price.Affordable);

    /// <summary>
    /// Lets a counter piece into the list before he can pay for it. If it turns out cheapest,
    /// BuyPiece returns without buying and nothing else is bought in that round, which is how he
    /// saves.
    /// </summary>
    static bool IsWorthSaving(FurnitureKind kind, Data_Object piece) => kind.Key == Counter && piece is { Reached: true, money_kind: 0 };

    bool IsWorthAnAd(Data_Object piece) =>
        habits.HasFlag(Habits.Posters) && piece is { Reached: true, @event: 0, Price: { } price } && Shortfall.Furniture.Offers(price);

    void BuyPiece(FurnitureKind kind, int number)
    {
        var piece = kind.Pieces[number];
        // Decided before the screen opens, since watching the ad may change what the piece offers.
        bool ad = IsWorthAnAd(piece);
        if (!ad && piece.Price is not { Affordable: true })
            return;
        var screen = Open<UI_Facility_Menu_Detail>(s => s.Set_Detail(kind));
        if (ad && screen.Below<SoapButton>().FirstOrDefault(b => b.Label.Text.Contains(Texts.Icon(ADManager.Icon))) is { } offer)
            Tap(offer);
        // The card is found by the piece's name and scrolled into view first, because Tap touches
        // nothing when eyes.Spot finds no place for it.
        var card = screen.Below<ItemCard>().First(card => card.Name == piece.name);
        screen.Below<ListView>().Last().Reveal(card, 0);
        Pass(.3);
        Tap(card.Below<SoapButton>().First());
        if (piece.get == 1)
            Note(Texts.Get(piece.name));
        Leave();
    }

    void Dress(ClothShop shop, Data_Waterpark_Clothes cloth)
    {
        Tap(Open<UI_Popup_Waterpark_ClothShop_Info>(s => s.Show(shop, cloth)).Below<PriceButton>().First());
        Pass(2);
        if (cloth.Get == 1)
            Note(Texts.Get(cloth.Name));
    }

    void Learn(int skill)
    {
        // Take(1) limits this to the first button that isn't too dear; if all are, the list is
        // empty and nothing is tapped.
        Open<UI_Popup_Massage_Skill_Info>(s => s.Open_Skill_Info(skill))
            .Below<SoapButton>()
            .Where(b => b.Tone != Tone.Dear)
            .Take(1)
            .ToList()
            .ForEach(Tap);
        if (Json_Skill_Massage.instance.Rows[skill] is { Skill_massage_get: 1 } learned)
            Note(Texts.Get(learned.Skill_Massage_name));
        Leave();
    }
}
