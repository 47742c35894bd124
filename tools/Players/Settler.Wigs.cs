/*
 * Looks after the wig stand on each LookAround: buys the place, improves a ripe wig, puts one wig
 * on display and starts a new batch. Patterns works apart from this and feeds lessons to Shop as
 * offers. Display, Craft and Patterns take the order of the Wigs rows as their ranking, from
 * cheapest to dearest, and don't sort, so a change in that order changes what he picks.
 */
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

// The stand in the salon, and the needles behind it.
public sealed partial class Settler
{
    static List<Data_Wig> Wigs => Json_Hair_Wig.instance.Rows;

    void TendWigs()
    {
        var stand = Data_Hair_SaleStand.instance;
        if (!stand.Room.Open)
            return;
        if (User.UserData_Hair_Salestand_Open == 0 && Data_Hair_SaleStand.Field.Affordable)
        {
            Tap(Open<UI_Salestand_Popup_Buy>().Below<SoapButton>().First());
            Note("the place for a wig stand");
        }
        // Asked after the purchase above, so a stand that has just become usable is tended in the
        // same visit.
        if (!stand.isEnable)
            return;
        Json_Hair_Wig.instance.Check_Honor();
        if (Wigs.Find(wig => wig.Ripe) is { } ripe)
        {
            Open<UI_Salestand_Wig_Detail>(s => s.Open_Wig_Detail(ripe));
            Press("Skill_Button_Upgrade");
            Leave();
        }
        Display();
        Craft();
    }

    /// <summary>The dearest wig in stock goes to the emptiest place that can take it.</summary>
    void Display()
    {
        var slots = Json_Salestand_Item.instance.Rows;
        foreach (var wig in Wigs.Where(wig => wig.Hair_Wig_Value > 0).Reverse())
        {
            // A slot that already holds this wig comes before an empty one. If that slot is full,
            // the wig is skipped and the next one down the list is tried.
            int slot = slots.FindIndex(s => s.Wig == wig);
            if (slot < 0)
                slot = slots.FindIndex(s => s.Empty);
            if (slot < 0 || slots[slot].Salestand_Item_Value >= Data_Hair_SaleStand.Capacity)
                continue;
            var screen = Open<UI_Salestand>();
            // The exact type test leaves out subclasses such as CloseButton, which would otherwise
            // shift the count that ElementAt(slot) relies on.
            Tap(screen.Below<Button>().Where(b => b.GetType() == typeof(Button)).ElementAt(slot));
            // The cards must stand in the same order as the Wigs rows for this index to fit.
            var card = screen.Below<ItemCard>().ElementAt(Wigs.IndexOf(wig));
            screen.Below<ListView>().Single().Reveal(card, 0);
            Pass(.3);
            Tap(card);
            while (world.Screens.AnyVisible)
                Leave();
            return;
        }
    }

    /// <summary>As many as he can pay of the best that he knows.</summary>
    void Craft()
    {
        var wig = Wigs.FindLast(w => w is { Known: true, Crafting: false } && new Batch(w, 1) is { Apples.Affordable: true, Wool.Affordable: true });
        // With Aily hired, one running batch still allows a second and two stop him; without her,
        // one is enough to stop him.
        if (wig == null || Wigs.Count(w => w.Crafting) > (Json_Staff_Business.instance[Role.Aily].Hired ? 1 : 0))
            return;
        var buttons = Open<UI_Salestand_Wig_Craft>(s => s.Show(wig)).Below<SoapButton>().ToList();
        // The second button is tapped only when a batch of CraftManager.Maximum can be paid in
        // both apples and wool; the last button is tapped either way.
        if (new Batch(wig, CraftManager.Maximum) is { Apples.Affordable: true, Wool.Affordable: true })
            Tap(buttons[1]);
        Tap(buttons[^1]);
        while (world.Screens.AnyVisible)
            Leave();
    }

    /// <summary>The cheapest pattern that he doesn't know yet.</summary>
    IEnumerable<(double Cost, Action Buy)> Patterns() =>
        Wigs.Where(wig => Data_Hair_SaleStand.instance.isEnable && wig is { Known: false, Hair_Wig_Open: 1, Hair_Wig_type: 0, Lesson.Affordable: true })
            .Take(1)
            .Select(wig => ((double)wig.Hair_Wig_Buy, (Action)(() => Learn(wig))));

    void Learn(Data_Wig wig)
    {
        Tap(Open<UI_Salestand_Wig_Detail>(s => s.Open_Wig_Detail(wig)).Below<SoapButton>().First());
        if (wig.Known)
            Note(Texts.Get(wig.Hair_Wig_name));
        Leave();
    }
}
