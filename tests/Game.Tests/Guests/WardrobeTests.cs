/*
 * Checks which looks guests appear in once suits, tubes and costumes are bought, won or put away.
 * Seen invites the same guest a hundred times and gathers the different looks, so a test changes
 * the static clothes tables and compares the gathered set before and after. The last test matches
 * the costume looks in the tables against the pictures there are.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class WardrobeTests
{
    /// <summary>
    /// The resort isn't kept, since the tests reach it through the static instances that opening it
    /// leaves ready.
    /// </summary>
    public WardrobeTests() => new Resort().Open();

    /// <summary>The looks in which a guest comes over many days, and whether he brings a light.</summary>
    static string[] Seen(Data_Guest guest)
    {
        // Drops duplicates and sorts, so expected looks have to be listed in sorted order.
        var looks = new SortedSet<string>();
        for (int i = 0; i < 100; i++)
        {
            var visitor = Served.Only(guest.index);
            looks.Add(visitor.Look + (visitor.Below<NightLight>().Single().On ? " lit" : ""));
            // Sends him off before the next round, so that visits don't pile up in the pool.
            visitor.Exit_Guest();
        }
        return [.. looks];
    }

    [Fact]
    public void A_suit_and_a_tube_are_worn_as_soon_as_they_are_bought_and_together_when_both_are_there()
    {
        var guest = Json_Guest.instance.Rows[0];
        string look = $"guest/{guest.Guest_Sprite_Num:00}";
        int suit = Json_Guest_Clothes.instance.Rows.Single(c => c.index == guest.Guest_Clothes_index).Guest_Waterpark_Suit_index;
        // The guest must have a suit index other than 0, or the purchases below would have nothing
        // to match.
        Assert.NotEqual(0, suit);
        Assert.Equal([look], Seen(guest));

        Json_Waterpark_Tube.instance.Rows.Single(t => t.index == suit).Get = 1;
        // Kind 2 is the tube and kind 1, further down, the suit.
        Json_Guest_Clothes.instance.BuyEquip_Guest_Clothes(suit, 2);
        Assert.Equal([look, look + "/tube"], Seen(guest));

        Json_Waterpark_Suit.instance.Rows.Single(t => t.index == suit).Get = 1;
        // A second time after a lost save.
        for (int i = 0; i < 2; i++)
            Json_Guest_Clothes.instance.BuyEquip_Guest_Clothes(suit, 1);
        Assert.Equal([look, look + "/all", look + "/suit", look + "/tube"], Seen(guest));

        // One call for each kind from 0 to 3 puts everything away again, and only the plain look
        // is left.
        for (int kind = 0; kind < 4; kind++)
            Json_Guest_Clothes.instance.Equip_Guest_Clothes(suit, kind);
        Assert.Equal([look], Seen(guest));
    }

    [Fact]
    public void A_costume_is_worn_when_won_needs_no_light_at_night_and_stays_off_when_it_was_put_away()
    {
        var costumes = Json_Guest_Costume.instance;
        var costume = costumes.Rows[0];
        var guest = Json_Guest.instance.Rows.Single(g => g.Guest_Clothes_index == costume.Guest_Cotume_Clothes_index);
        Assert.Single(Seen(guest));
        costumes.Get_Gacha_Costume(costume.index);
        Assert.Equal([guest.Look, guest.Look + "/costume"], Seen(guest));
        GameManager.instance.ChangeNightTime(0);
        Assert.Equal([guest.Look + " lit", guest.Look + "/costume"], Seen(guest));
        GameManager.instance.ChangeNightTime(1);
        // This puts the worn costume away; winning it again must not put it back on.
        costumes.Equip_Guest_Costume(costume.index);
        costumes.Get_Gacha_Costume(costume.index);
        Assert.Single(Seen(guest));

        // These 19 include the costume already won, which mustn't count twice. The report
        // therefore stays at 0 until the twentieth.
        foreach (var other in costumes.Rows.Take(19))
            costumes.Get_Gacha_Costume(other.index);
        Assert.Equal(0, Json_Report.instance[Report.FashionShow].Report_Get);
        costumes.Get_Gacha_Costume(costumes.Rows[19].index);
        Assert.Equal(1, Json_Report.instance[Report.FashionShow].Report_Get);
    }

    [Fact]
    public void Everybody_has_a_picture_of_what_he_may_wear()
    {
        var worn = Json_Guest_Costume.instance.Rows.Select(row => row.On(Json_Guest.instance.Rows.Single(g => g.Guest_Clothes_index == row.Guest_Cotume_Clothes_index)));
        // Both sides are sorted and compared whole, so a missing picture fails as much as a
        // surplus one.
        Assert.Equal(Art.Figures.Looks.Where(look => look.Contains("/costume")).Order(), worn.Order());
    }
}
