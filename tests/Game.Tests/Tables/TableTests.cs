/*
 * Follows a table from its design rows and its saved file to the rows in memory and back to the
 * disk. A test puts design text on the shelf and a sealed save into the files, then calls
 * CheckData, which joins the two. Save asks for a write, and the world's next tick carries it out,
 * so the files are looked at after a tick. What can't be used from a save leaves a copy ending in
 * .bad and a line in the log.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>One table and its file.</summary>
public sealed class TableTests
{
    const string SuitFile = "Save/JsonData_28_Waterpark_Suit.json";

    readonly MemoryFiles files = new();
    readonly StrictLog log = new();
    readonly Shelf shelf = new();
    readonly World world;

    public TableTests()
    {
        world = new World(
            new Platform
            {
                Files = files,
                Log = log,
                Resources = shelf,
            }
        );
        world.Scenes.Keep(new JsonManager());
        // Setting up may log as well; the tests count lines and want those of their own CheckData.
        log.Lines.Clear();
    }

    /// <summary>Design rows given as "index open get, index open get".</summary>
    static string Suits(string rows) =>
        $"[{string.Join(',', rows.Split(", ").Select(r => r.Split(' ')).Select(r => $$"""
            {"index":{{r[0]}},"Waterpark_Suit_Money_Kind":"1","Waterpark_Suit_Need_Honor":0,"Waterpark_Suit_Add_Honor":2,"Waterpark_Suit_Buy":{{r[0]}}00,
            "Waterpark_Suit_Open":{{r[1]}},"Waterpark_Suit_Get":{{r[2]}},"Waterpark_Suit_Notice":0,"Waterpark_Suit_Name":"n","Waterpark_Suit_Content":"c",
            "Waterpark_Suit_Field_01":"","Waterpark_Suit_Field_02":"","Waterpark_Suit_Field_03":"","Waterpark_Suit_Field_04":""}
            """))}]";

    /// <summary>
    /// The same form that Suits takes, so design and result can be compared by eye.
    /// </summary>
    static string Show(Json_Waterpark_Suit table) => string.Join(", ", table.Rows.Select(r => $"{r.index} {r.Open} {r.Get}"));

    /// <summary>
    /// O, G and N stand for the Open, Get and Notice columns. Records are matched by index, but a
    /// missing column is filled by place: in the third case row 2 stands last, where the design has
    /// row 3, and so gets its Get of 1. In the case edited by hand, "2" and 1.0 are read as whole
    /// numbers, while "much" and 2.5 are refused and leave the design's 0.
    /// </summary>
    [Theory]
    [InlineData(
        "in another order",
        """[{"index":2,"O":1,"G":1,"N":0},{"index":1,"O":1,"G":0,"N":0},{"index":3,"O":0,"G":0,"N":0}]""",
        "1 1 0, 2 1 1, 3 0 0",
        ""
    )]
    [InlineData("older than row 3", """[{"index":1,"O":1,"G":1,"N":0},{"index":2,"O":0,"G":0,"N":0}]""", "1 1 1, 2 0 0, 3 0 1", "")]
    [InlineData(
        "older than a column: it comes from the design row at the same place",
        """[{"index":1,"O":1,"N":0},{"index":3,"O":0,"N":0},{"index":2,"O":0,"N":0}]""",
        "1 1 0, 2 0 1, 3 0 0",
        "Waterpark_Suit_Get is missing"
    )]
    [InlineData(
        "twice the same row: the first counts",
        """[{"index":1,"O":1,"G":1,"N":0},{"index":1,"O":0,"G":0,"N":0}]""",
        "1 1 1, 2 0 0, 3 0 1",
        "row 1 is there more than once"
    )]
    [InlineData(
        "a row that has lost its index: its place tells it",
        """[{"index":1,"O":0,"G":0,"N":0},{"index":3,"O":1,"G":1,"N":0},{"index":3,"O":0,"G":0,"N":0}]""",
        "1 0 0, 2 0 0, 3 1 1",
        "row 3 is there more than once"
    )]
    [InlineData(
        "nothing where a row was",
        """[{"index":1,"O":1,"G":1,"N":0},null,{"index":3,"O":1,"G":0,"N":0}]""",
        "1 1 1, 2 0 0, 3 1 0",
        "at place 1 there is no record"
    )]
    [InlineData(
        "a row that is gone, and more records than rows",
        """[{"index":9,"O":1,"G":1,"N":0},{"index":1,"O":1,"G":1,"N":0},{"index":2,"O":1,"G":1,"N":0},{"index":3,"O":1,"G":0,"N":0}]""",
        "1 1 1, 2 1 1, 3 1 0",
        "there is no row 9"
    )]
    [InlineData(
        "edited by hand: one bad value costs that value alone",
        """[{"index":1,"O":"much","G":1,"N":0},{"index":"2","O":1.0,"G":2.5,"N":[1,{"x":2}]}]""",
        "1 0 1, 2 1 0, 3 0 1",
        "Waterpark_Suit_Open can't be much"
    )]
    [InlineData("another table's file", """[{"index":1,"Guest_Open":1},7]""", "1 0 0, 2 0 0, 3 0 1", "Waterpark_Suit_Open is missing")]
    [InlineData("no list at all", "null", "1 0 0, 2 0 0, 3 0 1", "there are no records")]
    public void What_is_good_in_a_save_is_kept(string save, string text, string rows, string said)
    {
        // Row 3 is owned by design, so a 1 in its last column shows that the design's value was
        // used.
        shelf["28_Waterpark_Suit"] = Suits("1 0 0, 2 0 0, 3 0 1");
        // The short names are spelled out before sealing, because the table looks for the full
        // column names.
        text = text.Replace("\"O\"", "\"Waterpark_Suit_Open\"")
            .Replace("\"G\"", "\"Waterpark_Suit_Get\"")
            .Replace("\"N\"", "\"Waterpark_Suit_Notice\"");
        files.All[SuitFile] = Envelope.Close(text);
        Json_Waterpark_Suit.instance.CheckData();
        world.Tick();
        Assert.Equal(rows, Show(Json_Waterpark_Suit.instance));
        // The file is put aside exactly when there is something to say about it.
        Assert.Equal(said != "", files.All.ContainsKey(SuitFile + ".bad"));
        // Several faults in one file still make one line, which names the file first.
        if (said == "")
            Assert.Empty(log.Lines);
        else
            Assert.True(log.Lines.Single().StartsWith(SuitFile) && log.Lines[0].Contains(said), $"{save}: {log.Lines[0]}");
    }

    [Theory]
    [InlineData("damaged on the disk")]
    [InlineData("cut off")]
    [InlineData("empty")]
    [InlineData("not sealed")]
    [InlineData("sealed with another key")]
    public void A_save_that_cant_be_read_is_put_aside_and_the_design_takes_its_place(string what)
    {
        shelf["28_Waterpark_Suit"] = Suits("1 0 0, 2 1 1");
        const string save = """[{"index":1,"Waterpark_Suit_Open":1,"Waterpark_Suit_Get":1,"Waterpark_Suit_Notice":0}]""";
        // Damaged on the disk and sealed with another key share the last arm; the former is told
        // apart by files.Broken below.
        files.All[SuitFile] = what switch
        {
            "cut off" => Envelope.Close(save)[..60],
            "empty" => "",
            "not sealed" => save,
            _ => Envelope.Close(save, "anotherKeyOfOurs"),
        };
        files.Broken = what == "damaged on the disk" ? SuitFile : null;
        // Taken before CheckData, since the design's rows replace the file afterwards.
        var bad = files.All[SuitFile];
        Json_Waterpark_Suit.instance.CheckData();
        world.Tick();
        Assert.Equal("1 0 0, 2 1 1", Show(Json_Waterpark_Suit.instance));
        // The copy has to be the very text that was there, so that nothing of the save is lost.
        Assert.Equal(bad, files.All[SuitFile + ".bad"]);
        // The save had row 1 only, so a row 2 in the new file can only come from the design.
        Assert.Contains("\"index\":2", Envelope.Open(files.All[SuitFile]));
        Assert.StartsWith("Failed DecryptJson_Waterpark_Suit", log.Lines.Single());
    }

    [Fact]
    public void The_saves_of_another_key_are_all_kept_however_often_the_key_changes()
    {
        // Three different texts, so that a copy written over another would be noticed.
        var saves = new[] { "first", "second", "third" }.Select(text => Envelope.Close($"[\"{text}\"]", "anotherKeyOfOurs")).ToArray();
        foreach (var save in saves)
        {
            files.All[SuitFile] = save;
            Json_Waterpark_Suit.instance.CheckData();
            world.Tick();
        }
        // The oldest keeps the plain ending, and later ones are numbered from 2 upwards.
        Assert.Equal(saves, new[] { ".bad", ".bad2", ".bad3" }.Select(end => files.All[SuitFile + end]));
    }

    [Fact]
    public void A_table_that_goes_by_place_takes_the_index_from_the_save_and_leaves_out_what_is_too_much()
    {
        // This table pairs records with rows by place, unlike the suits: the first row takes over
        // index 7 from the save, the second index 1, and the third record has no row and is
        // dropped.
        shelf["24_Attend_Reward"] = """[{"index":1,"Attend_Reward_Get":0},{"index":2,"Attend_Reward_Get":0}]""";
        files.All["Save/JsonData_24_Attend_Reward.json"] = Envelope.Close(
            """[{"index":7,"Attend_Reward_Get":1},{"index":1,"Attend_Reward_Get":0},{"index":3,"Attend_Reward_Get":1}]"""
        );
        Json_Attendance.instance.CheckData();
        Assert.Equal([(7, 1), (1, 0)], Json_Attendance.instance.Rows.Select(r => (r.index, r.Attend_Reward_Get)));
        Assert.Contains("3 records are too many for 2 rows", log.Lines.Single());
    }

    [Fact]
    public void A_thousand_changes_in_a_tick_are_one_write_and_no_change_is_none()
    {
        Json_Waterpark_Suit.instance.CheckData();
        Json_Waterpark_Tube.instance.CheckData();
        // Lets the writes that loading asks for go through first, so that they aren't counted
        // below.
        world.Tick();
        files.Writes = 0;
        for (int i = 0; i < 1000; i++)
        {
            Json_Waterpark_Suit.instance.Rows[0].Get = i;
            Json_Waterpark_Suit.instance.Save();
            Json_Waterpark_Tube.instance.Save();
        }
        // Save by itself doesn't touch the disk.
        Assert.Equal(0, files.Writes);
        world.Tick();
        // One write for two tables: the tube was saved a thousand times too, but its content
        // hadn't changed.
        Assert.Equal(1, files.Writes);
        // The text written is that of the last change, not of the first call to Save.
        Assert.Contains("\"Waterpark_Suit_Get\":999", Envelope.Open(files.All[SuitFile]));
    }

    [Fact]
    public void While_the_disk_is_full_the_player_is_told_once_and_nothing_is_lost_not_even_in_a_restart()
    {
        int told = 0;
        world.Unsaved.Refused += () => told++;
        Json_Waterpark_Suit.instance.CheckData();
        world.Tick();
        files.Full = true;
        Json_Waterpark_Suit.instance.Rows[0].Get = 5;
        Json_Waterpark_Suit.instance.Save();
        // The disk stays full the whole time, and the player still isn't told a second time.
        world.Play(10);
        Assert.Equal(1, told);
        // Loads the table again while the 5 isn't on the disk yet. It has to come from what is
        // waiting to be written, not from the older file.
        Json_Waterpark_Suit.instance.CheckData();
        Assert.Equal(5, Json_Waterpark_Suit.instance.Rows[0].Get);
        files.Full = false;
        // No new call to Save: the waiting text is written by itself once there is room.
        world.Play(2);
        Assert.Contains("\"Waterpark_Suit_Get\":5", Envelope.Open(files.All[SuitFile]));
        files.Full = true;
        Json_Waterpark_Suit.instance.Rows[0].Get = 6;
        Json_Waterpark_Suit.instance.Save();
        world.Tick();
        // A write that succeeded ends the first trouble, so the next refusal is told again.
        Assert.Equal(2, told);
    }
}
