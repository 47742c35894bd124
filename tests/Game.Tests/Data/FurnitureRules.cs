/*
 * Holds the furniture tables to what the game and its balance need: numbering, prices, pictures,
 * presents, a new player's first steps and the pace of earning. Most tests walk through rooms,
 * which gives each table its column prefix and the first ids of its places, and cut out single
 * places with Category. Rules on sheets only leave notes in the book until Check, while other
 * tests assert directly. The order of rooms counts, because some tests pick a room by its number
 * or take the first few.
 */
using Mewbay.Art;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests.Data;

public class FurnitureRules
{
    /// <summary>
    /// xunit makes a new instance for each case, so the notes of one don't fail another.
    /// </summary>
    readonly Book book = new();

    /// <summary>Tables with the prefix of their columns and the first ids of their categories. Those within brackets stand side by side in the room
    /// and hold the same pieces.</summary>
    static readonly (string Table, string Prefix, int[][] Kinds)[] rooms =
    [
        (
            "01_object_massage",
            "Massage_",
            [
                [10100, 10200, 10300, 10400, 10500, 10600],
                [10700],
                [10800],
                [10900],
                [11000],
                [11100],
                [11200],
                [11300],
                [11400],
            ]
        ),
        (
            "02_object_restroom",
            "Restroom_",
            [
                [30100, 30200, 30300, 30800],
                [30400],
                [30500],
                [30600],
                [30700],
                [30900],
                [31000],
            ]
        ),
        (
            "03_object_hair",
            "Hair_",
            [
                [20100],
                [20200, 20300, 20400, 20500],
                [20600, 20700, 20800, 20900],
                [21000],
                [21100],
                [21200],
                [21300],
                [21400],
                [21500],
            ]
        ),
        (
            "27_Object_Waterpark",
            "Waterpark_",
            [
                [40100],
                [40200],
                [40300],
                [40400],
                [40500],
                [40600],
                [40700, 40800],
                [40900],
                [41000],
                [41100],
                [41200],
            ]
        ),
    ];

    [Fact]
    public void Pieces_stand_where_rooms_and_pictures_look_for_them()
    {
        foreach (var (table, prefix, kinds) in rooms)
        {
            var room = book[table];
            // Catches rows outside the listed places: a row 11500 in the massage table would be in
            // the total but in none of the categories.
            room.Has(room.Count == kinds.SelectMany(k => k).Sum(first => Category(room, first).Count));
            foreach (var kind in kinds)
            {
                // The first place of a kind is the pattern for those beside it. The digits in its
                // pictures' names must give 1, 2, 3 in the order of its rows, and at most one of
                // its pieces may be set at the start.
                var pieces = Category(room, kind[0]);
                pieces
                    .Has(pieces.Count > 0)
                    .All(prefix + "img_num", r => int.Parse(string.Concat(r.Text(prefix + "img_num").Where(char.IsDigit))) == r.Position + 1)
                    .Has(pieces.Lines.Count(r => r[prefix + "set"] == 1) <= 1);
                // Pieces are compared by position: 10203 must have the name and the event of
                // 10103. That only works with as many rows in both places and ids without gaps,
                // which is why these rules stand beside it.
                foreach (int first in kind)
                    Category(room, first)
                        .CountsFrom(first)
                        .Has(Category(room, first).Count == pieces.Count)
                        .All(prefix + "name", r => r.Text(prefix + "name") == pieces[r.Position].Text(prefix + "name"))
                        .All(prefix + "event", r => r[prefix + "event"] == pieces[r.Position][prefix + "event"]);
            }
            // These rules hold for the whole table. Set may be 1 only where get is 1, so nothing
            // stands in a room without being owned. An event goes with money kinds 3 and 4 and
            // with no other: kind 4 without an event is noted, and so is kind 2 with event 7. Kind
            // 1 passes only in the water park, and event 9 only in the first two tables.
            room.Each(prefix + "get " + prefix + "set " + prefix + "special", x => x is 0 or 1)
                .Each(prefix + "buy " + prefix + "add_ability " + prefix + "add_honor " + prefix + "need_honor", x => x >= 0)
                .All(prefix + "set", r => r[prefix + "set"] <= r[prefix + "get"])
                // Shells are for the pool; a price in the money of a feast needs the feast.
                .All(prefix + "money_kind", r =>
                    r[prefix + "money_kind"] is 0 or 2 or 3 or 4 || (r[prefix + "money_kind"] == 1 && prefix == "Waterpark_")
                )
                .All(prefix + "event", r => (r[prefix + "event"] != 0) == (r[prefix + "money_kind"] >= 3))
                .All(prefix + "event", r =>
                    r[prefix + "event"] is 0 or (>= 3 and <= 8) or 11 || (r[prefix + "event"] == 9 && prefix is "Massage_" or "Restroom_")
                );
        }
        // Checked once after all rooms, so one run shows the breaches of every table.
        book.Check();
    }

    /// <summary>At one place, who pays as much or more in the same money gets as much or more. Only the first wig stand does more than the next ones:
    /// it makes the start.</summary>
    [Fact]
    public void Looks_never_cost_strength()
    {
        const int firstStand = 20100;
        foreach (var (table, prefix, kinds) in rooms)
        foreach (int place in kinds.SelectMany(k => k))
        {
            // Pieces owned from the start are left out, since nobody pays for them.
            var pieces = Category(book[table], place).Where(r => r["index"] != firstStand && r[prefix + "get"] == 0);
            // The columns are read from the first row, so each table is tested on those strengths
            // it has. A piece is noted if another one for the same money and event costs no more
            // but gives more: at 100 for 5, it loses to one at 80 for 6. At equal prices both must
            // give the same, because each is then as cheap as the other.
            foreach (var strength in pieces[0].Columns.Where(c => c.EndsWith("add_ability") || c.EndsWith("cushion_time") || c.EndsWith("add_honor")))
                pieces.All(strength, piece =>
                    !pieces.Lines.Any(other =>
                        other[prefix + "money_kind"] == piece[prefix + "money_kind"]
                        && other[prefix + "event"] == piece[prefix + "event"]
                        && other[prefix + "buy"] <= piece[prefix + "buy"]
                        && other.Number(strength) > piece.Number(strength)
                    )
                );
        }
        // Naps end where they are shortest: with every cushion of a place.
        foreach (int place in rooms[1].Kinds[0])
            Assert.True(Category(book["02_object_restroom"], place).Lines.Sum(r => r.Number("Restroom_cushion_time")) > 9.99);
        // The sum of the cushions is asserted on the spot, but what the loop before it noted comes
        // out only here.
        book.Check();
    }

    /// <summary>Otherwise the first crystals would buy what an evening's work is for.</summary>
    [Fact]
    public void Crystals_buy_looks_and_not_income()
    {
        const int firstEvening = 50;
        foreach (var (table, prefix, kinds) in rooms)
        foreach (int place in kinds.SelectMany(k => k))
        {
            var pieces = Category(book[table], place);
            // The pieces for ordinary money that need more than 50 Honor. No crystal piece of the
            // same place may add more ability than the weakest of them: if they give 12 and 20, it
            // may give 12 at most. A place without such late pieces sets no limit, and only the
            // rule of exactly 1 Honor is left.
            var late = pieces.Lines.Where(r => r[prefix + "money_kind"] == 0 && r[prefix + "need_honor"] > firstEvening).ToArray();
            pieces
                .Where(r => r[prefix + "money_kind"] == 2)
                .Each(prefix + "add_honor", x => x == 1)
                .All(prefix + "add_ability", r => late.All(other => r[prefix + "add_ability"] <= other[prefix + "add_ability"]));
        }
        book.Check();
    }

    /// <summary>"Table · Tea House" is shown by "mat/tea". No name fits the picture of another piece, so that two rows can't change places
    /// unnoticed.</summary>
    [Fact]
    public void Every_piece_looks_like_its_name_and_every_picture_has_a_piece()
    {
        var words = book.Words("Language/01_Text_translation_en");
        // Cuts off "Title_" and lowers the rest, so that the key is the word that stands behind
        // the slash in a picture's name.
        var titles = words.Where(x => x.Key.StartsWith("Title_")).ToDictionary(x => x.Key[6..].ToLowerInvariant(), x => x.Value);
        const string dock = "63_Object_Fishing";
        // The dock isn't one of the rooms, so it is added for this test alone.
        foreach (var (table, prefix) in rooms.Select(room => (room.Table, room.Prefix)).Append((dock, "Fishing_")))
        {
            // The dock's pieces have no titles, but the word stands in their names: "Folding Chair".
            bool Fits(string name, string word) =>
                table == dock ? name.Contains(word, StringComparison.OrdinalIgnoreCase) : name.Split(" · ")[^1] == titles[word];

            // Places side by side hold the same pieces, so Distinct leaves each pair of name and
            // picture once. Without it a picture would be found several times below and fail.
            var pieces = book[table].Lines.Select(r => (Name: words[r.Text(prefix + "name")], Picture: Picture(r, prefix))).Distinct();
            foreach (var kind in pieces.GroupBy(piece => piece.Picture.Split('/')[0]))
            {
                string[] pictures = [.. kind.Select(piece => piece.Picture)],
                    drawn = [.. Drawn(kind.Key)];
                // Together with the next line this works both ways: no piece lacks its picture,
                // and no picture of the family is left without a piece.
                Assert.True(pictures.All(drawn.Contains), $"Nobody has drawn {string.Join(' ', pictures.Except(drawn))}");
                Assert.Empty(drawn.Except(pictures));
                // Holds each name against all pictures of its family, and only its own may fit. If
                // two words had the same title, both would fit and the test would fail.
                foreach (var (name, picture) in kind)
                    Assert.Equal([picture], pictures.Where(p => Fits(name, p.Split('/')[1])));
            }
        }
        // Wigs have a table of their own without places. Both sides are sorted, and nothing
        // removes doubles, so two wigs with one picture fail as well.
        Assert.Equal(book["09_Hair_Wig"].Lines.Select(r => new Data_Wig { Hair_Wig_name = r.Text("Hair_Wig_name") }.Picture).Order(), Drawn("wig"));
    }

    /// <summary>
    /// Asks the game's own class for the picture, for all the rooms and the dock, so the test
    /// doesn't need a second copy of that rule.
    /// </summary>
    static string Picture(Line row, string prefix) => new Data_MassageObject { img_num = row.Text(prefix + "img_num") }.Picture;

    /// <summary>Windows are drawn for each hour: "window/tide-night".</summary>
    static IEnumerable<string> Drawn(string family) =>
        Sprites.Families.Single(f => f.Word == family).Names.Where(name => !name.Contains('-')).Select(name => $"{family}/{name}").Order();

    [Theory]
    [InlineData(7, "10124 10125 10126 10713 10816 10918 10919 11016 11017 11215 11216 20114 20222 20614 21017 21018 21108 21505")]
    [InlineData(7, "30122 30123 30124 30414 30513 30712 30713 40110 40310 40509 40909 41009")]
    [InlineData(3, "30111 30112 30113 30409 30508 30608 30708 30903 31003")]
    [InlineData(9, "10114 11105")]
    public void Presents_come_from_where_the_game_gives_them(int season, string ids)
    {
        foreach (int id in ids.Split(' ').Select(int.Parse))
        {
            // The ten-thousands of an id tell its table: 10124 gives 1 and the massage room, 30122
            // gives 3 and the restroom. Ids with 2 are hair, which stands third in rooms, so the
            // number can't simply be used as the position.
            var (table, prefix, _) = rooms[
                (id / 10000) switch
                {
                    1 => 0,
                    3 => 1,
                    2 => 2,
                    _ => 3,
                }
            ];
            // An id that isn't in the table leaves an empty sheet, on which the rule about the
            // event would pass. The search with Find makes that a breach.
            book[table].Where(r => r["index"] == id).Has(book[table].Find(id) != null).All(prefix + "event", r => r[prefix + "event"] == season);
        }
        book.Check();
    }

    [Fact]
    public void A_new_player_can_take_the_first_steps()
    {
        var profile = book["00_UserData"][0];
        var massage = book["01_object_massage"];
        var first = massage.Find(10100)!.Value;
        // The first mat and this skill are paid from the Apples of a new profile: at prices of 30
        // and 20 it would have to hold at least 50. The mat must also add Honor.
        int skill = book["07_skill_massage"][0]["Skill_massage_buy"];

        // The lessons insist on the first mat and the first skill, and no money comes in before them.
        Category(massage, 10100).Has(profile["UserData_Apple"] >= first["Massage_buy"] + skill).Has(first["Massage_add_honor"] > 0);
        // No mat may be owned at the start, or the lesson about buying the first would have
        // nothing to do. The sheet is then narrowed to that mat, which must need no Honor, no
        // event and no special money.
        massage
            .Where(r => r["index"] < 10700)
            .Each("Massage_get", x => x == 0)
            .Where(r => r["index"] == 10100)
            .Each("Massage_need_honor Massage_money_kind Massage_event", x => x == 0);

        // The first cushion is asked for when everybody is too tired to earn anything.
        book["02_object_restroom"]
            .Where(r => r["index"] == 30100)
            .Each("Restroom_need_honor Restroom_money_kind Restroom_event Restroom_buy Restroom_get", x => x == 0);

        // The counter must be there, and hold the guide's gift.
        massage.Where(r => r["index"] == 10700).Each("Massage_get Massage_set", x => x == 1).Each("Massage_add_ability", x => x >= 1000);
        book.Check();
    }

    [Fact]
    public void Givers_ask_only_for_pieces_that_are_for_sale()
    {
        // These pieces must not be owned already or belong to an event, and money kinds 0 and 1
        // leave out crystals and the money of feasts. Otherwise a giver could ask for something
        // that a player can't simply buy.
        foreach (
            var (table, prefix, ids) in new[]
            {
                ("03_object_hair", "Hair_", new[] { 20100, 20200, 20600, 21200 }),
                ("27_Object_Waterpark", "Waterpark_", new[] { 40100, 40300, 40500, 40600, 40900 }),
            }
        )
            book[table]
                .Where(r => ids.Contains(r["index"]))
                .Has(ids.Length > 0)
                .Each($"{prefix}get {prefix}event", x => x == 0)
                .Each(prefix + "money_kind", x => x is 0 or 1);
        book.Check();
    }

    [Theory]
    [InlineData(5, 2)]
    [InlineData(110, 2)]
    [InlineData(160, 2)]
    [InlineData(200, 2)]
    [InlineData(500, 3)]
    [InlineData(800, 4)]
    [InlineData(3000, 4)]
    public void Honor_for_the_next_door_can_be_earned_before_it(int honor, int open)
    {
        // Adds up the Honor of all pieces that can be bought for ordinary money before the door
        // opens. Open counts rooms from the start of the list, so 3 takes in the hair table.
        // Pieces that need exactly the door's Honor come too late to help and don't count.
        int earned = rooms[..open]
            .Sum(room =>
                book[room.Table]
                    .Lines.Where(r => r[room.Prefix + "get"] == 0 && r[room.Prefix + "money_kind"] == 0 && r[room.Prefix + "need_honor"] < honor)
                    .Sum(r => r[room.Prefix + "add_honor"])
            );
        // Leaves nearly a third to spare, so that no player has to buy every piece: for a door at
        // 110 Honor, at least 143 must be on offer.
        Assert.True(earned >= 1.3 * honor, $"{earned} Honor can be bought before {honor}");
    }

    /// <summary>
    /// Whole-number division drops the last two digits: 10124 and 10100 both give 101. A place
    /// therefore spans the hundred ids from its first, and positions in the result count from 0
    /// again.
    /// </summary>
    static Sheet Category(Sheet room, int first) => room.Where(r => r["index"] / 100 == first / 100);

    /// <summary>Before the salon opens, everything pretty stands in the first two rooms.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(20)]
    [InlineData(50)]
    [InlineData(80)]
    [InlineData(110)]
    [InlineData(150)]
    public void The_till_holds_some_hours_of_what_a_resort_earns(int honor)
    {
        // Adds the strength of all pieces in a range of ids that ordinary money can buy at this
        // Honor, as if the player owned every one of them. Crystal and feast pieces don't count.
        double Worth(string table, string prefix, Func<double, bool> kind) =>
            book[table]
                .Lines.Where(r => kind(r.Number("index")) && r.Number(prefix + "money_kind") == 0 && r.Number(prefix + "need_honor") <= honor)
                .Sum(r => r.Number(prefix + "add_ability"));
        // The ids from 10700 to 10799 are the counter, whose strength is what it can hold. Income
        // comes from the furniture behind it and from the restroom beyond its cushions; mats and
        // cushions are left out, as their strength isn't counted as earnings here.
        double holds = Worth("01_object_massage", "Massage_", id => id is >= 10700 and < 10800),
            earns = Worth("01_object_massage", "Massage_", id => id >= 10800) + Worth("02_object_restroom", "Restroom_", id => id >= 30400);
        // Takes the earnings as per minute, and 60 turns minutes into hours. A counter that holds
        // 6000 with earnings of 20 is full after 300 minutes, or 5 hours, which lies within the
        // limits.
        Assert.InRange(holds / earns / 60, 4, 10);
    }
}
