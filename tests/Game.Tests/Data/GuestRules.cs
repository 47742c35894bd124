/*
 * Checks the guest table against the tables it points into and against the code that uses its
 * numbers. The tests pick rows from the book, chain rules on their columns and end with
 * book.Check(). The first looks at what guests ask for and when, the second at who is special,
 * invited or ordinary, and the third at clothes, swimsuits and costumes. xUnit makes a new
 * instance for each test, so the book field is never shared between them.
 */
using Mewbay.Art;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests.Data;

public class GuestRules
{
    readonly Book book = new();

    /// <summary>
    /// The ten-thousands of Guest_Require_Object_01 tell which table holds the piece: 20105 / 10000
    /// is 2, so it is looked up in 03_object_hair, and 30105 in 02_object_restroom. The doors don't
    /// follow the numbers of the tables. A guest who needs no piece has 0, matches no door and is
    /// passed over.
    /// </summary>
    [Fact]
    public void Guests_can_come_and_be_served()
    {
        // A second required piece is allowed only beside a first: 01 = 0 with 02 = 20105 fails,
        // while 01 = 20105 with 02 = 0 passes. Guest_Time may be a fraction up to a half.
        var guests = book["13_Guest"];
        guests
            .CountsFrom(1000)
            .Each("Guest_Size", x => x is 0 or 1)
            .Each("Guest_Type", x => x is 0 or 1 or 2)
            .Each("Guest_Massage_Enter Guest_Get Guest_Notice", x => x == 0)
            .Each("Guest_Time", x => x is >= 0 and <= .5)
            .Each("Guest_Require_Honor", x => x is >= 0 and <= 4000)
            .Names("Guest_Massage_01 Guest_Massage_02 Guest_Massage_03 Guest_Require_Massage_01 Guest_Require_Massage_02", book["07_skill_massage"])
            .Names("Guest_Require_Wig_01 Guest_Require_Wig_02", book["09_Hair_Wig"])
            .Names("Guest_Require_Report", book["15_Report"])
            .All("Guest_Require_Object_02", r => r["Guest_Require_Object_02"] == 0 || r["Guest_Require_Object_01"] != 0);
        // Only few, and late, dream of a massage that the resort may not know.
        var dreamers = guests.Where(r => r["Guest_Massage_01"] != 0 && r["Guest_Massage_01"] != r["Guest_Require_Massage_01"]);
        // A dreamer's first wish is set but isn't the massage he requires before he comes, so
        // nothing else in his row promises that it is known. He needs more than 200 honor.
        dreamers.Has(dreamers.Count is 2 or 3).Each("Guest_Require_Honor", x => x > 200);
        // The first three rows are open from the start and ask for no honor, so somebody can come
        // to a new resort.
        guests.Where(r => r.Position < 3).Each("Guest_Open", x => x == 1).Each("Guest_Type Guest_Require_Honor", x => x == 0);

        // What a guest comes for can be bought, and bought by then.
        foreach (
            var (table, prefix, door) in new[]
            {
                ("01_object_massage", "Massage_", 1),
                ("03_object_hair", "Hair_", 2),
                ("02_object_restroom", "Restroom_", 3),
                ("27_Object_Waterpark", "Waterpark_", 4),
            }
        )
            guests
                .Where(r => r["Guest_Require_Object_01"] / 10000 == door)
                .All("Guest_Require_Object_01", r =>
                    book[table].Find(r["Guest_Require_Object_01"]) is { } piece
                    && piece[prefix + "money_kind"] == 0
                    && piece[prefix + "need_honor"] <= r["Guest_Require_Honor"]
                );
        book.Check();
    }

    /// <summary>
    /// Sprite numbers are padded to two digits to find a figure: type 1 with sprite 3 gives
    /// "special/03", the other types "guest/03". A figure called "Old Cat" then needs the key
    /// Name_Old_Cat.
    /// </summary>
    [Fact]
    public void Special_guests_have_their_places()
    {
        // Comes before the comparison below, which reads SpecialGuestManager.instance.
        new Resort().Open(bare: true);
        var guests = book["13_Guest"];
        var special = guests.Where(r => r["Guest_Type"] == 1);
        // Both lists are sorted, so the order of rows doesn't matter but doubles do: 1, 2, 2 isn't
        // equal to 1, 2.
        special
            .Has(special.Lines.Select(r => r["Guest_Sprite_Num"]).Order().SequenceEqual(SpecialGuestManager.instance.All.Select(guest => guest.Number).Order()))
            .Each("Guest_Clothes_index Guest_Massage_01 Guest_Require_Object_01 Guest_Require_Report", x => x == 0)
            .Each("Guest_Story", x => x == 1);

        // Everybody comes as himself.
        guests.All("Guest_Sprite_Num", r =>
            r.Text("Guest_Name") == "Name_" + Figures.Name($"{(r["Guest_Type"] == 1 ? "special" : "guest")}/{r["Guest_Sprite_Num"]:00}").Replace(' ', '_')
        );
        // Types 0 and 2 alike. Guest_Waterpark_Enter is 0 for those who may swim and 1 for the
        // rest. Each of these guests needs a row in 30_Guest_Clothes, or .Value throws.
        var ordinary = guests.Where(r => r["Guest_Type"] != 1);

        // These visit only at their feasts or are given away.
        int[] invited = [GuestId.Jack, GuestId.Boo, GuestId.Hex, GuestId.Tinsel, GuestId.Icicle, GuestId.Lotus, GuestId.Comet, GuestId.Pearl];
        // The last loop takes the other constants of GuestId by reflection and expects type 0, so
        // a new one that is invited has to join this list.
        foreach (int id in invited)
            guests.Where(r => r["index"] == id).Each("Guest_Type", x => x == 2);
        // Who has a suit in the shop may swim, and so may three whose stories are about the water.
        ordinary.All("Guest_Waterpark_Enter", r =>
            r["Guest_Waterpark_Enter"]
            == (
                book["30_Guest_Clothes"].Find(r["Guest_Clothes_index"])!.Value["Guest_Waterpark_Suit_index"] != 0
                || r["index"] is GuestId.Mango or GuestId.Sandy or GuestId.Drizzle
                    ? 0
                    : 1
            )
        );
        // Whoever else has a story of his own comes by himself.
        foreach (int id in typeof(GuestId).GetFields().Select(name => (int)name.GetRawConstantValue()!).Except(invited))
            guests.Where(r => r["index"] == id).Each("Guest_Type", x => x == 0);
        book.Check();
    }

    [Fact]
    public void Wardrobes_fit_their_owners()
    {
        var outfits = book["30_Guest_Clothes"];
        var suits = book["28_Waterpark_Suit"];
        var guests = book["13_Guest"].Where(r => r["Guest_Type"] != 1);
        // Guests may share an outfit, but each outfit needs an owner: with 50 outfits, 49
        // different numbers among the guests fail.
        guests.Names("Guest_Clothes_index", outfits).Has(guests.Lines.Select(r => r["Guest_Clothes_index"]).Distinct().Count() == outfits.Count);
        // One number picks both the suit and the tube, so it is looked up in both tables. Outfits
        // with 0 are left out of the count, and a suit that no outfit names makes it fall short.
        outfits
            .Each("index", x => x >= 4)
            .Each("Guest_Clothes_Base_Set", x => x == 0)
            .Each("Guest_Clothes_Waterpark_Suit_Set Guest_Clothes_Waterpark_Tube_Set Guest_Clothes_Waterpark_All_Set", x => x == 1)
            .Names("Guest_Waterpark_Suit_index", suits)
            .Names("Guest_Waterpark_Suit_index", book["29_Waterpark_Tube"])
            .Has(outfits.Lines.Select(r => r["Guest_Waterpark_Suit_index"]).Where(x => x > 0).Distinct().Count() == suits.Count);

        // The lesson at the pool insists on the first suit, before there are any shells.
        suits
            .Where(r => r.Position == 0)
            .Each("Waterpark_Suit_Buy", x => x == 0)
            .Each("Waterpark_Suit_Need_Honor", x => x <= 500)
            .Each("Waterpark_Suit_Money_Kind", x => x == 1);
        foreach (var (table, prefix) in new[] { ("28_Waterpark_Suit", "Waterpark_Suit_"), ("29_Waterpark_Tube", "Waterpark_Tube_") })
            book[table]
                .Each(prefix + "Money_Kind", x => x is 0 or 1)
                .Each($"{prefix}Open {prefix}Get {prefix}Notice", x => x == 0)
                .Each("index", x => x > 0);

        var costumes = book["46_Guest_Costume_table"];
        // An outfit may have up to three costumes; a fourth row with the same
        // Guest_Cotume_Clothes_index fails.
        costumes
            .Has(costumes.Count >= 20)
            .Names("Guest_Cotume_Clothes_index", outfits)
            .Each("Guest_Cotume_get Guest_Cotume_Clothes_notice", x => x == 0)
            .Each("Guest_Cotume_equip", x => x == 1)
            .Has(costumes.Lines.GroupBy(r => r["Guest_Cotume_Clothes_index"]).All(g => g.Count() <= 3));
        book.Check();
    }
}
