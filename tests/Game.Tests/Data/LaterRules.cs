/*
 * Holds the tables of dialogues, fishing and seasonal feasts to what the game expects of them.
 * Each test reads tables by name from the book and chains rules on their rows; except for the one
 * that compares fish texts, they end with book.Check(). Two ways of reaching a row must be kept
 * apart: square brackets take its position in the table, Find takes its index and gives null if
 * there is none. Values read from a row are whole numbers, so dividing an index cuts off its last
 * digits, and many rules here use that to find the group a row belongs to.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests.Data;

/// <summary>Dialogues, the dock and the feasts.</summary>
public class LaterRules
{
    readonly Book book = new();

    /// <summary>
    /// Goes both ways: each lesson or story in the code needs its first line in the table, and each
    /// line in the table needs a lesson or story in the code.
    /// </summary>
    [Fact]
    public void Every_lesson_and_story_has_its_first_line()
    {
        foreach (
            var (table, prefix, firsts) in new[] { ("69_New_Tutorial", "Tutorial_", Lessons.All.Select(lesson => lesson.Id).ToHashSet()), ("22_Special_Story", "Story_", Stories.All.Keys.ToHashSet()) }
        )
        {
            // The hundreds of a line tell whose it is: 1203 / 100 * 100 is 1200, which has to be
            // an id in firsts. A lesson thus has room for a hundred lines, 1200 to 1299, and a
            // line numbered 1300 already belongs to the next.
            var lines = book[table];
            lines
                .Rises()
                .Has(firsts.All(id => lines.Find(id) != null))
                .All("index", r => firsts.Contains(r["index"] / 100 * 100))
                .Each(prefix + "Get", x => x == 0)
                .Each(prefix + "Image_Position", x => x is -1 or 0 or 1);
        }
        book["14_Tutorial"].Has(book["14_Tutorial"].Count == 44).Rises().Each("Tutorial_Get", x => x == 0);
        book.Check();
    }

    /// <summary>
    /// The first floor, rod, bait and piece of the dock must not cost anything. Honor may be asked
    /// for, but no more than 800.
    /// </summary>
    [Fact]
    public void The_dock_can_be_learnt_with_an_empty_purse()
    {
        book["61_Fishing_Fishingshop_Building"]
            .Where(r => r["index"] == 100)
            .Each("Fishingshop_Building_Buy", x => x == 0)
            .Each("Fishingshop_Building_Need_Honor", x => x <= 800);
        book["59_Fishing_Fishingrod"].Where(r => r["index"] == 1000).Each("Fishing_Fishingrod_Price Fishing_Fishingrod_Need_Rank", x => x == 0);
        // All comes before Where, because one bait alone may be set at the start and that has to
        // be checked on the whole table. Where then narrows the chain to the first two baits,
        // which must need no rank.
        book["57_Fishing_Bait"]
            .All("Fishing_Bait_Set", r => r["Fishing_Bait_Set"] == (r.Position == 0 ? 1 : 0))
            .Where(r => r.Position < 2)
            .Each("Fishing_Bait_Need_Rank", x => x == 0);
        book["57_Fishing_Bait"].Where(r => r.Position == 0).Each("Fishing_Bait_Money_Kind", x => x == 0);
        book["63_Object_Fishing"].Where(r => r["index"] == 50100).Each("Fishing_buy", x => x == 0).Each("Fishing_need_honor", x => x <= 800);
        // Only the first fish can be caught at the beginning; a 1 in any later row fails.
        book["58_Fishing_Fish"].All("Fishing_Fish_Getable", r => r["Fishing_Fish_Getable"] == (r.Position == 0 ? 1 : 0));
        book.Check();
    }

    /// <summary>
    /// The tables of the dock refer to each other by level, by position and by the thousands of an
    /// index, so a row that is added or moved in one of them can break another.
    /// </summary>
    [Fact]
    public void Fish_bait_rods_and_boats_fit_together()
    {
        var fish = book["58_Fishing_Fish"];
        var baits = book["57_Fishing_Bait"];
        var rods = book["59_Fishing_Fishingrod"];
        var floors = book["61_Fishing_Fishingshop_Building"];
        // The levels that the shop can reach. Fish and baits may ask only for these: if the floors
        // end at level 5, a fish that requires 6 could not be caught.
        var levels = floors.Lines.Where(r => r["Fishingshop_Building_Type"] == 0).Select(r => r["Fishingshop_Building_Lv"]).ToHashSet();
        // The sprite number has to equal the position, because the baits below name their fish by
        // sprite number and use it as a position. Find(1028), however, goes by index.
        fish.CountsFrom(1000)
            .All("Fishing_Fish_Sprite_Num", r => r["Fishing_Fish_Sprite_Num"] == r.Position)
            .Each("Fishing_Fish_Weight", x => x >= 1)
            .All("Fishing_Fish_Max", r => r["Fishing_Fish_Max"] >= r["Fishing_Fish_Min"])
            .All("Fishing_Require_FishingRod_Lv", r => levels.Contains(r["Fishing_Require_FishingRod_Lv"]))
            .Has(fish.Find(1028)!.Value["Fishing_Fish_Bait_Group"] == 4);
        // The three columns end in _00, _01 and _02, and the fish they name must belong to the
        // bait's own group. The number of baits must not be a multiple of nine: 17 passes, 18
        // fails.
        baits
            .CountsFrom(1000)
            .Has(baits.Count % 9 != 0)
            .All("Fishing_Bait_Group", r => r["Fishing_Bait_Group"] == r["Fishing_Bait_Sprite_Num"])
            .Each("Fishing_Bait_Money_Kind", x => x is 0 or 1)
            .All("Fishing_Bait_Need_Rank", r => levels.Contains(r["Fishing_Bait_Need_Rank"]))
            .All("Fishing_Fish_Sprite_Num_00", r =>
                Enumerable.Range(0, 3).All(n => fish[r[$"Fishing_Fish_Sprite_Num_{n:00}"]]["Fishing_Fish_Bait_Group"] == r["Fishing_Bait_Group"])
            );
        // Thousands are the kind of rod and the rest is its sprite: 2003 is kind 2 with sprite 3.
        rods.Each("Fishing_Fishingrod_Add_Ability", x => x >= 1)
            .All("Fishing_Fishingrod_Sprite_Num", r => r["index"] % 1000 == r["Fishing_Fishingrod_Sprite_Num"]);
        // Each kind needs equally many rows: 1000, 1001, 2000, 2001 give groups of two and two,
        // one distinct size, and a further 2002 would make it two sizes and fail. Distinct keeps
        // the order of first appearance, so the kinds also have to stand in order from 1.
        foreach (var (table, size) in new[] { ("59_Fishing_Fishingrod", 4), ("64_Fishing_Boat", 3) })
            book[table]
                .Has(book[table].Lines.GroupBy(r => r["index"] / 1000).Select(g => g.Count()).Distinct().Count() == 1)
                .Has(book[table].Lines.Select(r => r["index"] / 1000).Distinct().SequenceEqual(Enumerable.Range(1, size)));
        // A floor of type 0 at position 2 needs level 2 and index 102. Rows of other types carry
        // -1 instead of a level.
        floors
            .Has(levels.Contains(3))
            .All("Fishingshop_Building_Lv", r =>
                r["Fishingshop_Building_Type"] == 0
                    ? r["Fishingshop_Building_Lv"] == r.Position && r["index"] == 100 + r.Position
                    : r["Fishingshop_Building_Lv"] == -1
            );
        // One row for each of the four kinds of rod, at the round thousand; the boats below have
        // three.
        book["60_Fishingrod_Status"].Has(book["60_Fishingrod_Status"].Lines.Select(r => r["index"]).SequenceEqual([1000, 2000, 3000, 4000]));
        book["65_Fishing_Boat_Status"]
            .Has(book["65_Fishing_Boat_Status"].Lines.Select(r => r["index"]).SequenceEqual([1000, 2000, 3000]))
            .Each("Boat_Status_Cur_Sprite_Num", x => x == 0);
        // The limit of 70 is for all the rows of one boat together, not for each row.
        book["64_Fishing_Boat"]
            .Each("Fishing_Boat_Sprite_Num", x => x is >= 0 and <= 5)
            .Has(book["64_Fishing_Boat"].Lines.GroupBy(r => r["index"] / 1000).All(g => g.Sum(r => r["Fishing_Boat_Add_Ability"]) <= 70));

        var pieces = book["63_Object_Fishing"];
        // Each hundred from 501 to 513 needs at least one piece; 50100 / 100 is 501. With every
        // piece in place the entries take off at most 45 of the 60 seconds, which leaves 15
        // between guests.
        pieces
            .Has(Enumerable.Range(501, 13).All(kind => pieces.Lines.Any(r => r["index"] / 100 == kind)))
            .Each("Fishing_money_kind Fishing_Event Fishing_get Fishing_set", x => x == 0)
            // Guests come every 60 seconds less these.
            .Has(pieces.Lines.Sum(r => r["Fishing_Ability_Entry"]) <= 45)
            .Has(pieces.Lines.Sum(r => r["Fishing_Ability_Add"]) <= 200);
        book.Check();
    }

    /// <summary>
    /// Compares the texts and not their keys, within one language at a time. The languages are
    /// found on disk, so a new file is covered without a change here. A key that a language lacks
    /// throws at words[key].
    /// </summary>
    [Fact]
    public void No_fish_tells_the_same_thing_twice()
    {
        var keys = book["58_Fishing_Fish"].Lines.SelectMany(r => Enumerable.Range(0, 3).Select(n => r.Text($"Fishing_Fish_Content_{n:00}")));
        foreach (var path in Directory.GetFiles(Path.Combine(Book.Root, "resources/00_JSON/Language"), "*.json"))
        {
            var words = book.Words("Language/" + Path.GetFileNameWithoutExtension(path));
            var notes = keys.Select(key => words[key]);
            Assert.Equal(notes.Distinct(), notes);
        }
    }

    [Fact]
    public void Feasts_have_their_stalls_and_calendars()
    {
        var rooms = new[] { "01_object_massage", "02_object_restroom", "03_object_hair" };
        // Each stall comes with its number of rows, the index of its free last offer, the number
        // of its feast in the tables of rooms and how many pieces of furniture it sells.
        foreach (var (table, count, ad, feast, pieces) in new[] { ("40_Event_ChuruShop", 24, 1003, 5, 6), ("41_Event_Christmas_Shop", 39, 1004, 6, 8) })
        {
            var stall = book[table];
            stall.Has(stall.Count == count).CountsFrom(100).Each("Shop_Buy_Count", x => x == 0).Each("Shop_Buy_Max_Count", x => x is -1 or >= 1);
            // Of 24 rows, the one at position 23 must be the offer 1003, at price 0 and of kind 2.
            stall.Where(r => r.Position == count - 1).Each("Shop_index", x => x == ad).Each("Shop_Price", x => x == 0).Each("Shop_Kind", x => x == 2);
            // Below 10000 a Shop_index is an offer of the stall itself, and above it the index of
            // a piece of furniture.
            stall.Where(r => r["Shop_index"] < 10000).Each("Shop_index", x => x <= ad && x >= 1000).Each("Shop_Money_Value", x => x > 0);
            var furniture = stall.Where(r => r["Shop_index"] > 10000);
            // Single throws unless exactly one of the three rooms knows the piece. The event
            // column has another prefix in each room, so it is found by its ending.
            furniture
                .Has(furniture.Count == pieces)
                .Each("Shop_Price", x => x > 0)
                .All("Shop_index", r =>
                    rooms.Select(room => book[room].Find(r["Shop_index"])).OfType<Line>().Single() is var piece
                    && piece[piece.Columns.Single(column => column.EndsWith("_event"))] == feast
                );
        }
        book["42_Event_Christmas_Quest"].CountsFrom(1000).Has(book["42_Event_Christmas_Quest"].Count == 5);
        foreach (
            var (table, ids) in new[]
            {
                ("39_Event_Halloween_Quest", new[] { 1004 }),
                ("53_Event_1stAnniversary_Quest", [1003, 1004]),
                ("54_Event_SummerFesta_Quest", [1003, 1004]),
                ("67_Event_2022_Halloween_Bingo_Quest", [1004]),
            }
        )
            book[table].Has(book[table].Lines.Select(r => r["index"]).SequenceEqual(ids));
        book["55_Event_SummerFesta_Achievement"].CountsFrom(1001);

        var album = book["51_Event_1stAnniversary_Polaroid"];
        // Position 12 is the last picture but one, and its reward must be of type 0 with an index
        // of at most 10.
        album
            .Has(album.Count == 14)
            .CountsFrom(0)
            .Each("Polaroid_Reward_Type", x => x is >= 0 and <= 3)
            .Has(album[12]["Polaroid_Reward_Type"] == 0 && album[12]["Polaroid_Reward_Index"] <= 10);
        var summer = book["56_Event_SummerFesta_Reward"];
        // Ten rewards make an evening: position 23 / 10 is 2. The last evening is positions 40 to
        // 49, where type 3 is forbidden.
        summer
            .Has(summer.Count == 50)
            .All("SummerFesta_Reward_Num", r => r["SummerFesta_Reward_Num"] == r.Position / 10)
            .Each("SummerFesta_Reward_Type", x => x is >= 0 and <= 3)
            .Each("SummerFesta_Reward_Value", x => x > 0)
            // The last evening comes again and again, and furniture comes once.
            .All("SummerFesta_Reward_Type", r => r["SummerFesta_Reward_Type"] < 3 || r.Position < 40);
        // The furniture among the rewards, in the order of the rows. There must be eight pieces,
        // with pictures 0 to 7 in that order. One that the waterpark doesn't know gives null,
        // which isn't 11, and so fails.
        var won = summer.Lines.Where(r => r["SummerFesta_Reward_Type"] == 3).ToArray();
        var park = book["27_Object_Waterpark"];
        summer
            .Has(won.Select(r => r["SummerFesta_Reward_ImageNum"]).SequenceEqual(Enumerable.Range(0, 8)))
            .Has(won.All(r => park.Find(r["SummerFesta_Reward_Value"])?["Waterpark_event"] == 11));
        book["67_Event_2022_Halloween_Bingo_Panel"].Has(book["67_Event_2022_Halloween_Bingo_Panel"].Count == 25);
        var bingo = book["67_Event_2022_Halloween_Bingo_Reward"];
        // Twelve rewards belong to each index: position 25 / 12 is 2, and 84 rows make indexes 0
        // to 6.
        bingo
            .Has(bingo.Count == 84)
            .All("Halloween_Bingo_Reward_Index", r => r["Halloween_Bingo_Reward_Index"] == r.Position / 12)
            .Each("Halloween_Bingo_Reward_Type", x => x is >= 2 and <= 9)
            .Has(bingo.Lines.Count(r => r["Halloween_Bingo_Reward_Type"] > 5) == 6);

        var first = book["48_1stAnniversary_Attend_table"];
        first.Has(first[0]["Attend_Reward_Kind"] == 1).Where(r => r.Position > 0).Each("Attend_Reward_Kind", x => x == 0);
        var second = book["71_Event_2nd_Anniversary_Attend"];
        // Where stands last, so that the rules before it cover all rows. The range 1600 to 1607
        // holds only where the second reward is of kind 6.
        second
            .Has(second.Count % 3 == 0)
            .Each("Attend_Reward_Kind_00", x => x is >= 0 and <= 5)
            .Where(r => r["Attend_Reward_Kind_01"] == 6)
            .Each("Attend_Reward_Value_01", x => x is >= 1600 and <= 1607);
        book.Check();
    }
}
