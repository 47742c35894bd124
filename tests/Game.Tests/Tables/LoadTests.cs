/*
 * Starts the game again and again on the same files and checks what the tables keep, repair or
 * report. Most tests go through Device, which loads all tables and collects what they log; the
 * others open a whole Resort to see rooms and popups. Damage is done between two starts, straight
 * in the files, where Envelope opens and seals a save. The order is the same in most tests: play,
 * save, close, damage, start, compare. The tables are reached through static instances, so after a
 * new start they have to be looked up again.
 */
using System.Collections;
using System.Text.Json;
using System.Text.RegularExpressions;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>All tables together, from start to start.</summary>
public sealed partial class LoadTests
{
    /// <summary>
    /// Keeps files and preferences from start to start within one test. The next test gets a new
    /// one.
    /// </summary>
    readonly Device device = new(new ResourceFolder(ResourceFolder.Nearest));

    static void Earn(World world, int crystals)
    {
        Json_UserData.instance.UserData.UserData_Crystal = crystals;
        Json_UserData.instance.Save();
        // The tick after Save gives the write its turn. Tests look at the files or start again
        // right afterwards.
        world.Tick();
    }

    /// <summary>The columns of each save. A plus marks those that joined later.</summary>
    static string[][] Format => [.. File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Tables/SaveFormat.txt")).Select(line => line.Split(' '))];

    [Fact]
    public void What_is_saved_of_each_table_never_changes_its_name()
    {
        var world = device.Start();
        // The message box is given a row because the loop below reads the first record of every
        // table.
        Json_MessageBox.instance.Rows.Add(new());
        Json_MessageBox.instance.Save();
        world.Tick();
        using var copy = JsonDocument.Parse(JsonManager.instance.Set_CloudData());
        // The first word of a format line is the name of the file, so a save without a line shows
        // up here.
        var unknown = device.Files.All.Keys.Where(path => path.StartsWith("Save/JsonData")).Except(Format.Select(words => $"Save/{words[0]}.json"));
        Assert.True(!unknown.Any(), $"Saves will know a new table. Add to SaveFormat.txt:\n{string.Join('\n', unknown)}");
        foreach (var words in Format)
        {
            using var save = JsonDocument.Parse(Envelope.Open(device.Files.All[$"Save/{words[0]}.json"]));
            // Some tables are saved as a list of rows and others as a single object. For a list
            // its first row stands for all.
            var record = save.RootElement.ValueKind == JsonValueKind.Array ? save.RootElement[0] : save.RootElement;
            // The first two words are the file and its name in the cloud copy. The columns begin
            // at the third.
            string[] known = [.. words[2..].Select(name => name.TrimStart('+'))],
                now = [.. record.EnumerateObject().Select(p => p.Name)];
            Assert.Empty(known.Except(now));
            // No known column is missing at this point, so a different count means that new ones
            // have joined.
            Assert.True(now.Length == known.Length, $"Saves will hold more. Add to {words[0]} in SaveFormat.txt: +{string.Join(" +", now.Except(known))}");
            // The cloud copy must hold the same text for the record as the file, under the name in
            // the second word.
            Assert.Equal(record.GetRawText(), copy.RootElement.GetProperty(words[1])[0].GetRawText());
        }
    }

    [Fact]
    public void Saves_from_before_a_column_joined_are_whole()
    {
        // Writes a complete set of today's saves, from which the later columns are then cut.
        device.Start().Close();
        foreach (var words in Format)
        foreach (var name in words.Where(word => word[0] == '+'))
        {
            string path = $"Save/{words[0]}.json";
            // Takes the comma before the name along, so {"a":1,"b":2} without b becomes {"a":1}. A
            // column that stands first in its row wouldn't match.
            var column = new Regex($",\"{name[1..]}\":(\"[^\"]*\"|[^,}}]*)");
            device.Files.All[path] = Envelope.Close(column.Replace(Envelope.Open(device.Files.All[path]), ""));
        }
        device.Start();
        // Said holds the lines since the last start, so this is about loading the shortened saves
        // and nothing before it.
        Assert.True(!device.Said.Any(), $"What joins is [Late]:\n{string.Join('\n', device.Said)}");
    }

    /// <summary>Some progress here and there, and a return to it.</summary>
    void Play()
    {
        device.Start();
        device.Play(() =>
        {
            // Each change is in a table of its own or in another part of one. The rug and the
            // cushion also serve as evidence when the file of the lessons is lost.
            Json_UserData.instance.UserData.UserData_D_Day = 3;
            Json_Object_Massage.instance.List_Massage_Rug[0].get = 1;
            Json_Object_Restroom.instance.List_Rest_Cushion_01[0].get = 1;
            Json_Staff_Hair.instance.Rows[0].get = 1;
            Json_Staff_Hair_Inven.instance.Rows[0].inven_index = 0;
            Json_Tutorial_New.instance.Tutorial_Honor[0].Tutorial_Get = 1;
        });
    }

    /// <summary>
    /// One text with all tables in it, so comparing two of them compares the whole game.
    /// </summary>
    static string All => JsonManager.instance.Set_CloudData();

    [Fact]
    public void Everything_is_found_again_and_restored_as_it_was_left()
    {
        Play();
        var left = All;
        device.Start();
        Assert.Equal(left, All);

        // Without its preferences the game begins anew, although the old saves are still among the
        // files.
        device.Platform.Preferences.DeleteAll();
        device.Start();
        Assert.NotEqual(left, All);
        // LoginType 3 asks the next start to restore the copy that it is given.
        device.Platform.Preferences.Set("LoginType", 3);
        device.Start(left);
        Assert.Equal(left, All);
        // This start gets no copy, so what it shows must have reached the disk.
        device.Start();
        Assert.Equal(left, All);
        Assert.Empty(device.Said);
    }

    /// <summary>What is used as a place in a list, a level or an amount.</summary>
    [Fact]
    public void Whatever_numbers_stand_in_the_saves_the_resort_opens_and_its_screens_do()
    {
        var resort = new Resort().Open();
        // Staff, guests and messages are needed so that the saves hold numbers that point to
        // something.
        Served.Furnish(masseurs: 2);
        (Json_Staff_Hair.instance.Rows[0].get, Json_Staff_Hair.instance.Rows[0].type) = (1, 1);
        Served.Cushions(1);
        RestManager.instance.Rest(StaffKind.Massage.Position, 0);
        foreach (int kind in new[] { Data_MessageBox.Guest, Data_MessageBox.Report, Data_MessageBox.RestMassage })
            Json_MessageBox.instance.Input_MessageBox(kind, 0, 1);
        resort.World.Close();
        var saves = resort.Files.All.Where(f => f.Key.StartsWith("Save/")).ToDictionary(f => f.Key, f => Envelope.Open(f.Value));
        // Tries each save with a number below every range, one that is too high for a short list,
        // and one just under the limit of an int.
        Parallel.ForEach(from save in saves from bad in new[] { -1, 7, 2_000_000_000 } select (save.Key, save.Value, bad), damaged =>
        {
            var files = resort.PowerCut();
            // The braces keep the group apart from the digits: $17 would mean group 17. Names
            // beginning with index are spared, but inven_index isn't.
            files.All[damaged.Key] = Envelope.Close(Numbers().Replace(damaged.Value, $"${{1}}{damaged.bad}"));
            var world = new Resort(files).Open().World;
            foreach (var name in new[] { "Staff", "Employee_Staff_Select", "Facility", "MessageBox", "Quest", "Report", "Massage_Skill" })
            {
                UIManager.Open<Screen>("UI-Popup_" + name);
                world.Play(.5);
                world.Screens.HideAll();
            }
            // Messages refer to staff and guests by number, so each is opened and not just listed.
            foreach (var message in Json_MessageBox.instance.Rows)
                new MessageBox_Item(message, _ => { }).Open();
            world.Play(1);
        });
    }

    /// <summary>Every number of a save but the keys of its rows.</summary>
    [GeneratedRegex("""("(?!index)[^"]+":)-?\d+(?:\.\d+)?(?:E\+\d+)?""")]
    private static partial Regex Numbers();

    [Theory]
    [InlineData("half")]
    [InlineData(null)]
    public void Without_the_profile_the_player_is_told_and_keeps_what_the_other_tables_know(string? profile)
    {
        // Both cases, a file that can't be read and one that isn't there, must end in the same
        // way.
        var resort = new Resort().Open();
        Json_Object_Massage.instance.List_Massage_Rug[0].get = 1;
        Money.Honor.Get(RoomPlan.Dock.Opening!.Honor);
        foreach (int room in new[] { RoomNumber.Hair, RoomNumber.Dock })
            ScreenControl.instance[room].OpenUp();
        HeadStart.FillStand();
        double honor = Json_UserData.instance.UserData.UserData_Honor;
        // Noted before the loss, to be compared with the code that the popup for the backup fills
        // in.
        var code = Installation.BackupCode;
        resort.World.Close();

        const string file = "Save/JsonData_00_UserData.json";
        resort.Files.All.Remove(file);
        if (profile != null)
            resort.Files.All[file] = profile;
        var later = new Resort(resort.Files).Open();
        later.World.Play(1);
        var user = Json_UserData.instance.UserData;
        // The honor stood in the lost profile, so it has to be worked out from other tables. The
        // days can't be, and begin again at 1.
        Assert.Equal((honor, 1), (user.UserData_Honor, user.UserData_D_Day));
        // The two rooms opened above are open again, and the one that wasn't opened stays closed.
        Assert.Equal([true, true, true, false, true], ScreenControl.instance.Rooms.Select(room => room.Open));
        Assert.True(Data_Hair_SaleStand.Stands);
        Assert.Equal("UI-Popup_ProfileLost", later.World.Screens.Visible.Single().Name);
        later.Press("Cloud_Load");
        Assert.Equal(code, later.World.Screens.Visible.OfType<UI_Popup_CloudLoad>().Single().mText_UID.Text);
        UIManager.Close<UI_Popup_CloudLoad>();
        later.World.Play(1);
        later.Press("Button_NoThanks");
        // Declining the backup settles the matter: the player goes on with what was found.
        Assert.False(Json_UserData.instance.IsLost);
    }

    [Fact]
    public void Lost_pages_are_written_anew_from_what_the_others_know()
    {
        // One number for each thing that the lost files held, in a fixed order. Index 2 counts the
        // suits that are worn and index 3 the daily quests that were accepted.
        static int[] Known() =>
            [
                Json_Guest.instance.Rows.Count(guest => guest.Guest_Open == 1),
                StaffKind.Massage.Roster.Count(staff => staff.get == 1 && StaffKind.Massage.Looks[staff.type].Get == 1),
                Json_Guest.instance.Rows.Count(guest => Wardrobe.Of(guest).Exists(outfit => outfit is { Kind: Wardrobe.Suit, Worn: true })),
                Json_Daily_Quest.instance.Rows.Count(quest => quest.Daily_Quest_Accept == 1),
                Json_Guest_Costume.instance.Rows.Count(costume => costume.Guest_Cotume_get == 1),
                Json_Staff_Business_Costume.instance.Rows.Count(costume => costume.Owned),
                Building.Shop.Shown?.index ?? 0,
                FishingManager.instance.Lines.Sum(line => line.Left),
                Giver.Guide.Quests.Count(quest => quest.Clear_Check == 1),
            ];
        var resort = new Resort().Open();
        HeadStart.To(900);
        foreach (var suit in ClothShop.Suits.Clothes.Take(3))
            ClothShop.Suits.Buy(suit);
        Money.PalmPoint.Get(1_000_000);
        Money.Crystal.Get(1_000_000);
        // The list is copied first, since an exchange may change what it walks over.
        foreach (var thing in Json_Gacha_List.instance.Things.ToArray())
            Palm.Exchange(thing);
        // With a guest who comes for nothing else.
        var set = CostumeSet.All.ElementAt(2);
        // The pattern also makes sure that the last bonus is an invitation and not some other
        // present.
        Assert.True(set.Buy(set.Costumes) && set.Claim(set.Bonuses[^1]) is Invitation);
        foreach (var quest in Giver.Guide.Quests)
            quest.Clear_Check = 1;
        Giver.Aily.Known = true;
        resort.World.Close();
        // The numbers are taken after an ordinary restart, so the one difference to the second
        // count is the lost files.
        resort = new Resort(resort.Files).Open();
        int[] known = Known();
        // Guards against comparing zeros with zeros: three suits were bought, and five daily
        // quests are accepted.
        Assert.Equal((3, 5), (known[2], known[3]));
        resort.World.Close();
        string[] lost =
        [
            "13_Guest", "16_Dictionary_Staff_Massage", "23_Guide_Quest", "30_Guest_Clothes", "36_Business_Staff_Costume", "46_Guest_Costume_table",
            "60_Fishingrod_Status", "61_Fishing_Fishingshop_Building", "99_Daily_Quest_List",
        ];
        // Remove returns false for a name that isn't there, so a misspelled file fails the test.
        Assert.All(lost, name => Assert.True(resort.Files.All.Remove($"Save/JsonData_{name}.json")));
        resort = new Resort(resort.Files).Open();
        Assert.Equal(known, Known());
    }

    /// <summary>Or the light of a lesson would wait for ever for what Honor still keeps from him.</summary>
    [Fact]
    public void Whoever_has_lost_profile_and_goals_has_the_Honor_that_his_rooms_took()
    {
        var resort = new Resort().Open();
        Money.Honor.Get(RoomPlan.Hair.Opening!.Honor);
        // The purse was just given what the room asks for, so the room can be opened.
        ScreenControl.instance[RoomNumber.Hair].TryOpen();
        resort.World.Close();
        foreach (var name in new[] { "00_UserData", "19_Achievement_Quest" })
            resort.Files.All.Remove($"Save/JsonData_{name}.json");
        _ = new Resort(resort.Files).Open();
        Assert.True(ScreenControl.instance[RoomNumber.Hair].Open);
        // With profile and goals gone, the open room is what still tells of the honor. It accounts
        // for exactly its own price.
        Assert.Equal(RoomPlan.Hair.Opening.Honor, Money.Honor.Owned);
    }

    [Fact]
    public void What_feasts_have_given_returns_and_nothing_else_comes()
    {
        static (int, int, int, int, double) Known() =>
            (
                RoomPlan.AllPieces.Count(piece => piece.get == 1),
                Json_Report.instance[Report.Birthday].Report_Get,
                Json_Staff_Business_Costume.instance.Rows.Count(costume => costume.Owned),
                Json_Staff_Business_Clothes.instance.Rows.Count(clothes => clothes.Worn != null),
                Money.Honor.Owned
            );
        var resort = new Resort().Open();
        // Picked by kind and not by index, so that the prize is a piece of a room and the birthday
        // present a keepsake.
        var prize = Json_Event_2022_Halloween_Bingo_Reward.instance.Rows.Last(prize => prize.Present is Piece);
        var birthday = Json_Event_1stAnniversary_Attendance.instance.Rows.First(day => day.Present is Keepsake);
        // Six of the eight costumes of a set, which is enough for its last bonus.
        var calendar = Json_Event_2ndAnniversary_Attendance.instance.Rows.Where(day => day.Presents[^1] is StaffCostume).Take(6).ToArray();
        Present.GiveAll([prize.Present, birthday.Present, .. calendar.SelectMany(day => day.Presents)]);
        (prize.Halloween_Bingo_Reward_Get, birthday.Attend_Reward_Get) = (2, 1);
        // The marks in the tables of the feasts are what remains when the things themselves are
        // lost, so they have to be set along with the presents.
        Array.ForEach(calendar, day => day.Attend_Reward_Get = 1);
        var set = CostumeSet.All.Single(set => set.Owned == 6);
        Assert.NotNull(set.Claim(set.Bonuses[^1]));
        // One of them has changed since.
        Json_Staff_Business_Clothes.instance.Rows.First(clothes => clothes.Worn != null).Wear(null);
        JsonManager.instance.SaveAll();
        var known = Known();
        resort.World.Close();
        // The files are lost one after the other. Each start has to mend its loss from the others,
        // and closing saves the result before the next one goes.
        foreach (var name in new[] { "27_Object_Waterpark", "15_Report", "36_Business_Staff_Costume" })
        {
            Assert.True(resort.Files.All.Remove($"Save/JsonData_{name}.json"));
            resort = new Resort(resort.Files).Open();
            // Equality works both ways: nothing that was given is missing, and nothing is there
            // that wasn't.
            Assert.Equal(known, Known());
            resort.World.Close();
        }
    }

    /// <summary>Or its light would wait for ever for somebody who can't come.</summary>
    [Fact]
    public void A_course_begins_anew_when_what_it_has_led_to_may_be_lost()
    {
        device.Start();
        device.Play(() =>
        {
            foreach (int lesson in new[] { 10000, 10800, 20000 })
                Json_Tutorial_New.instance.Complete(lesson);
        });
        // Takes away the table of the rest room and leaves the file of the lessons as it is.
        device.Files.All.Remove("Save/JsonData_02_object_restroom.json");
        device.Start();
        // Lesson 20000 is open again although its own save still says that it was done. 10000
        // doesn't depend on the lost table.
        Assert.Equal((true, false), (Json_Tutorial_New.instance.IsDone(10000), Json_Tutorial_New.instance.IsDone(20000)));
    }

    /// <summary>What is lost itself isn't said to be still there.</summary>
    [Theory]
    [InlineData("Profile_Lost_Message", "00_UserData")]
    [InlineData("Pages_Lost_Message", "05_staff_massage")]
    [InlineData("Pages_Lost_Message", "00_UserData", "01_object_massage")]
    public void Whoever_has_lost_something_is_told_once_and_shown_the_way_to_a_backup(string told, params string[] lost)
    {
        // The last case loses the profile and another table together and expects the message about
        // pages, so that one wins when both apply.
        var resort = new Resort().Open();
        resort.World.Close();
        // The text is neither JSON nor a sealed save, so the file is there but can't be read.
        foreach (var name in lost)
            resort.Files.All[$"Save/JsonData_{name}.json"] = "half";
        var later = new Resort(resort.Files).Open();
        later.World.Play(1);
        Assert.Contains(later.World.Screens.Visible.Single().Below<Label>(), label => label.Text == Texts.Get(told));
        later.Press("Cloud_Load");
        UIManager.Close<UI_Popup_CloudLoad>();
        later.World.Play(1);
        later.Press("Button_NoThanks");
        later.World.Close();
        later = new Resort(resort.Files).Open();
        later.World.Play(1);
        // The second start comes after the player has answered, and must open without any popup.
        Assert.False(later.World.Screens.AnyVisible);
    }

    /// <summary>A save may have been deleted, or left out of a copy. A table that is newer than the game has never had one.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void A_missing_save_is_lost_unless_the_game_has_had_fewer_tables(int joined, bool told)
    {
        var resort = new Resort().Open();
        resort.World.Close();
        resort.Files.All.Remove("Save/JsonData_13_Guest.json");
        var later = new Resort(resort.Files);
        // Has to happen before Open, which loads the tables. With one table fewer on record, the
        // missing save passes for that of a table which has just joined.
        later.World.Platform.Preferences.Set("Tables", later.World.Platform.Preferences.Int("Tables") - joined);
        later.Open().World.Play(1);
        Assert.Equal(told, later.World.Screens.Visible.Any(screen => screen is UI_Popup_ProfileLost));
    }

    [Fact]
    public void Who_leaves_before_his_first_game_is_made_has_lost_nothing()
    {
        var resort = new Resort();
        // Stops in the middle of loading, with at least ten tables complete. Until the manager
        // exists the comparison with null is false and the wait goes on.
        resort.Until(() => JsonManager.instance?.Complete_Json_Count > 9);
        resort.World.Close();
        _ = new Resort(resort.Files).Open();
        Assert.False(Json_UserData.instance.IsLost || JsonManager.instance.LacksPages);
    }

    [Fact]
    public void Who_has_lost_every_save_is_told_before_his_lessons_begin()
    {
        var resort = new Resort().Open();
        resort.World.Close();
        // The paths are copied first, because the loop writes to the collection that it reads.
        foreach (var path in resort.Files.All.Keys.Where(path => path.StartsWith("Save/")).ToArray())
            resort.Files.All[path] = "half";
        var later = new Resort(resort.Files);
        later.World.Play(20);
        Assert.Equal("UI-Popup_ProfileLost", later.World.Screens.Visible.Single().Name);
        // Twenty seconds have passed with the popup unanswered, and still no lesson runs. The
        // first one begins when the player declines.
        Assert.Null(TutorialManager.instance.Running);
        later.Press("Button_NoThanks");
        Assert.Equal(Lessons.All[0], TutorialManager.instance.Running);
    }

    [Fact]
    public void Nobody_owes_anything()
    {
        device.Start().Close();
        string[] purses = ["00_UserData", "99_Event_UserData", "38_Event_Halloween_Marble", "44_GachaData", "57_Fishing_Bait"];
        // Every number in these saves becomes -7, except where the name begins with index.
        foreach (var path in purses.Select(name => $"Save/JsonData_{name}.json"))
            device.Files.All[path] = Envelope.Close(Numbers().Replace(Envelope.Open(device.Files.All[path]), "${1}-7"));
        device.Start();
        // Changes nothing, but saves all tables, so that the corrected amounts reach the files
        // that are read next.
        device.Play(() => { });
        // A negative number shows in a save as a colon followed by a minus.
        Assert.All(purses, name => Assert.DoesNotContain(":-", Envelope.Open(device.Files.All[$"Save/JsonData_{name}.json"])));
    }

    [Theory]
    [InlineData("damaged")]
    [InlineData("lacks a column")]
    [InlineData("missing")]
    public void Whatever_becomes_of_the_lessons_file_nobody_is_taught_again(string file)
    {
        const string lessonsFile = "Save/JsonData_69_New_Tutorial.json";
        Play();
        device.Files.All.Remove(lessonsFile, out var saved);
        // The third form renames the column, so the file can still be opened and parsed but says
        // nothing about what was done.
        if (file != "missing")
            device.Files.All[lessonsFile] = file == "damaged" ? "half" : Envelope.Close(Envelope.Open(saved!).Replace("Tutorial_Get", "Get"));
        device.Start();
        var lessons = Json_Tutorial_New.instance;
        // The rug and the cushion from Play stand for these two lessons. Nothing there speaks for
        // the wig or for fishing.
        Assert.True(lessons.IsDone(t => t.Tutorial_Base_Complete) && lessons.IsDone(t => t.Tutorial_Rest_Complete));
        Assert.False(lessons.IsDone(t => t.Tutorial_Salestand_Wig_BuyAndCraft) || lessons.IsDone(t => t.Tutorial_Fishing_Complete));
        // One line is logged for the file, whichever way it was harmed.
        Assert.Single(device.Said);
    }

    [Fact]
    public void Who_has_had_the_lessons_in_their_older_order_isnt_taught_again()
    {
        var before = device.Start();
        // Marks a lesson in the older table alone. The newer one has to draw its own conclusion at
        // the next start.
        Json_Tutorial.instance[150][0].Tutorial_Get = 1;
        Json_Tutorial.instance.Save();
        before.Close();
        device.Start();
        var lessons = Json_Tutorial_New.instance;
        // The older lesson 150 covers 10000 and 10800 but doesn't reach as far as 20000.
        Assert.Equal((true, true, false), (lessons.IsDone(10000), lessons.IsDone(10800), lessons.IsDone(20000)));
    }

    [Theory]
    [InlineData(99.99, false)]
    [InlineData(100, true)]
    public void A_lost_file_of_the_older_lessons_is_made_up_for_by_what_is_there(double honor, bool woke)
    {
        var before = device.Start();
        // The two cases lie on either side of 100 honor, the point from which lesson 400 counts as
        // done.
        Json_UserData.instance.UserData.UserData_Honor = honor;
        Json_UserData.instance.UserData.UserData_Waterpark_Open = 1;
        Json_UserData.instance.Save();
        Json_Object_Massage.instance.List_Massage_Table_01[0].get = 1;
        Json_Object_Massage.instance.Save();
        before.Close();
        device.Start();
        Assert.Equal(woke, Json_Tutorial.instance.IsDone(400));
        device.Files.All["Save/JsonData_14_Tutorial.json"] = "half";
        device.Start();
        int[] done = [.. new[] { 100, 110, 120, 130, 160, 200, 330, 360, 420, 1000 }.Where(Json_Tutorial.instance.IsDone)];
        // The same list is expected with 99.99 and with 100 honor. Lesson 400 isn't asked for
        // here, having been checked before the file was damaged.
        Assert.Equal([100, 110, 330, 360, 420], done);
    }

    /// <summary>As far as the highest of the older ones has counted.</summary>
    [Fact]
    public void A_step_that_joins_later_begins_where_its_goal_stands()
    {
        device.Start();
        device.Play(() => Json_Achievement_Quest.instance.Count_Achievement(Goal.Massages, 7000));
        const string path = "Save/JsonData_19_Achievement_Quest.json";
        // Cuts the whole row from its comma to the first closing brace. It has to match a row that
        // isn't the first.
        var save = new Regex(""",\{"index":1102,[^}]*\}""");
        // Without a match the replacement would change nothing, and the test would pass without
        // having tested anything.
        Assert.Matches(save, Envelope.Open(device.Files.All[path]));
        device.Files.All[path] = Envelope.Close(save.Replace(Envelope.Open(device.Files.All[path]), ""));
        device.Start();
        // The new step takes over 2000 from the older ones, not the 7000 that were counted.
        Assert.Equal(2000, Json_Achievement_Quest.instance.Rows.Find(r => r.index == 1102)!.Achievement_Quest_Count);
    }

    /// <summary>Callers ask for a category's first piece or line.</summary>
    [Fact]
    public void No_category_is_empty()
    {
        device.Start();
        // Finds the categories by the beginning of their property names, so a new one is covered
        // without a change here. The message box is left out, as it may be empty.
        foreach (var table in JsonManager.instance.Children.OfType<ITable>().Where(t => t is not Json_MessageBox))
        foreach (var list in table.GetType().GetProperties().Where(p => p.Name.StartsWith("List_") || p.Name.StartsWith("Tutorial_")))
            Assert.True(list.GetValue(table) is ICollection { Count: > 0 }, $"{table.GetType().Name}.{list.Name}");
    }

    /// <summary>The game is closed, and opened again from its files.</summary>
    World Reopen()
    {
        // The preferences would otherwise stay in memory from the last start. New ones are read
        // from the file.
        device.Platform.Preferences = new(device.Platform);
        return device.Start();
    }

    [Fact]
    public void Whatever_happens_to_the_preferences_nobody_loses_the_game()
    {
        Earn(device.Start(), 7);
        var good = device.Files.All["preferences.json"];
        // Flips the lowest bit of one character at a time, so { becomes z and 1 becomes 0. There
        // are as many damaged files as the text has characters.
        var damages = Enumerable.Range(0, good.Length).Select(i => good[..i] + (char)(good[i] ^ 1) + good[(i + 1)..]);
        foreach (var damaged in damages.Append(null).Append("").Append("{}").Append("null"))
        {
            device.Files.All["preferences.json"] = damaged!;
            // Null stands for a file that is gone. The assignment above has to be undone for it.
            if (damaged == null)
                device.Files.All.Remove("preferences.json");
            // Closed at the first question, and opened again.
            device.Platform.Preferences = new(device.Platform);
            // Writes to the preferences before the game has loaded, which could hide from the next
            // start that they had been damaged.
            device.Platform.Preferences.Set("Tutorial_OpenApp", 1);
            new World(device.Platform).Close();
            Reopen();
            // The crystals aren't earned again between the rounds, so the first damage that costs
            // the game fails here and is shown as the message.
            Assert.True(Json_UserData.instance.UserData.UserData_Crystal == 7, damaged);
        }
    }

    [Fact]
    public void Who_wants_everything_deleted_begins_anew_once()
    {
        Earn(device.Start(), 7);
        device.Platform.Preferences.DeleteAll();
        // Closed before the new game was there.
        new World(device.Platform).Close();
        // The wish to delete has outlasted the world that was closed too early, and this start
        // carries it out. The 8 belongs to the new game.
        Earn(Reopen(), 8);
        Reopen();
        // Had the wish been carried out a second time, the 8 would be gone as well.
        Assert.Equal(8, Json_UserData.instance.UserData.UserData_Crystal);
        Assert.Contains("\"GuestConnected\":\"1\"", device.Files.All["preferences.json"]);
    }

    [Fact]
    public void A_reward_taken_according_to_the_preferences_is_carried_over_once()
    {
        device.Platform.Preferences.Set("GetAttendReward", 1);
        device.Start();
        // The first start makes a new game and leaves the preference alone. The second one moves
        // it into the profile.
        Assert.Equal((0, 1), (Json_UserData.instance.UserData.UserData_GetAttendance, device.Platform.Preferences.Int("GetAttendReward")));
        device.Start();
        // The -1 marks the preference as carried over, so it can't count again.
        Assert.Equal((1, -1), (Json_UserData.instance.UserData.UserData_GetAttendance, device.Platform.Preferences.Int("GetAttendReward")));
    }

    [Fact]
    public void A_copy_is_restored_and_let_go_only_when_it_is_on_disk()
    {
        Earn(device.Start(), 7);
        var copy = JsonManager.instance.Set_CloudData();
        // Sets the running game apart from the copy, so a 7 found later can only come from the
        // restore.
        Earn(JsonManager.instance.World, 0);

        device.Platform.Preferences.Set("LoginType", 3);
        // Lets the restore fail at the disk. LetGo must stay at 0, since the copy would then be
        // the last place that holds the game.
        device.Files.Full = true;
        device.Start(copy);
        Assert.Equal(0, device.LetGo);
        device.Files.Full = false;
        // Asked for again, because the start with the full disk has already dealt with the first
        // request.
        device.Platform.Preferences.Set("LoginType", 3);
        device.Start(copy);
        Assert.Equal((7, 1), (Json_UserData.instance.UserData.UserData_Crystal, device.LetGo));
        Assert.Equal((1, 1), (device.Platform.Preferences.Int("LoginType"), device.Platform.Preferences.Int("LoadCloud")));
        device.Start();
        Assert.Equal(7, Json_UserData.instance.UserData.UserData_Crystal);

        // The game ended between the choice and the restore: the copy is no longer in memory.
        device.Platform.Preferences.Set("LoginType", 3);
        device.Start();
        // LoginType asks for a copy, but none is handed over. The saves on disk must then be left
        // as they are.
        Assert.Equal(7, Json_UserData.instance.UserData.UserData_Crystal);
    }

    /// <summary>
    /// Refused are an empty text, broken JSON, a list in place of an object, a copy without a user,
    /// and a user whose honor isn't a number.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{ half")]
    [InlineData("[]")]
    [InlineData("""{"Cloud_User":[]}""")]
    [InlineData("""{"Cloud_User":[{"UserData_Honor":"none"}]}""")]
    public void What_isnt_a_copy_isnt_taken_for_one(string text) => Assert.Null(SaveCloudData.Read(text));

    [Fact]
    public void A_copy_from_an_older_game_restores_what_it_has()
    {
        device.Start();
        device.Platform.Preferences.Set("LoginType", 3);
        // Crystals that aren't a number, half a surrogate pair as a name and guests that aren't a
        // list are passed over. The honor can be read, which is enough for the copy to count.
        device.Start(
            """{"Cloud_User":[{"UserData_Honor":12.5,"UserData_Crystal":"x","UserData_StoreName":"\uD83D"}],"Cloud_Guest":5,"Cloud_Save_Date":"5/1/2026 1:02:03 PM"}"""
        );
        Assert.Equal(12.5, Json_UserData.instance.UserData.UserData_Honor);
        Assert.Equal((1, 1, 0, 1), Flags());
    }

    /// <summary>
    /// Passes on every resource but those whose path ends in the given name. For them it returns
    /// null, as if they didn't exist.
    /// </summary>
    sealed class Without(string table, IResources all) : IResources
    {
        public string? Text(string path) => path.EndsWith(table) ? null : all.Text(path);
    }

    [Fact]
    public void A_table_that_cant_be_made_leaves_the_players_file_alone()
    {
        const string table = "JsonData_00_UserData";
        Earn(device.Start(), 7);
        // Keeps the sealed text itself. Sealing uses a new IV each time, so even the same contents
        // written again would show as a difference.
        var (resources, file) = (device.Platform.Resources, device.Files.All[$"Save/{table}.json"]);
        (device.Platform.Resources, device.Platform.Log) = (new Without(table, resources), new TextLog(TextWriter.Null));
        var world = new World(device.Platform);
        // Device.Start can't be used here: it expects a StrictLog and a load that completes every
        // table.
        var tables = world.Scenes.Keep(new JsonManager());
        tables.Run(tables.Load_PlayerData());
        world.Play(5);
        // Saves everything on purpose after the failed load, since this is where an empty table
        // could replace the player's file.
        tables.SaveAll();
        world.Tick();
        Assert.Equal(file, device.Files.All[$"Save/{table}.json"]);
    }

    static (int, int, int, int) Flags()
    {
        // The order of the four values is the one that the tests compare with.
        var flags = Json_FixData.instance.FixData;
        return (
            flags.FixData_WonderlnadCostumeReset,
            flags.FixData_StarlightAndChrismasID,
            flags.FixData_ExchangeData_Tutorial,
            flags.FixData_ExchangeData_GuideQuest
        );
    }

    /// <summary>Another program holds a file: it can neither be read nor moved.</summary>
    sealed class Locked(MemoryFiles all, string held) : IFiles
    {
        public bool Has(string path) => all.Has(path);
        public string? Read(string path) => path == held ? throw new IOException("in use") : all.Read(path);
        /// <summary>
        /// Writing isn't blocked, not even for the held path. If the game tried to save over it,
        /// the text would change and the test would see it.
        /// </summary>
        public Task Write(IEnumerable<(string Path, string Text)> files) => all.Write(files);
        public bool Move(string path, string to) => path != held && all.Move(path, to);
    }

    [Fact]
    public void A_file_that_another_program_holds_is_never_written_over()
    {
        const string path = "Save/JsonData_00_UserData.json";
        var resort = new Resort().Open();
        // Closing comes first, so that the text kept for comparison is the final one.
        resort.World.Close();
        var file = resort.Files.All[path];
        var world = new World(new Platform { Files = new Locked(resort.Files, path), Resources = new ResourceFolder(ResourceFolder.Nearest), Log = new TextLog(TextWriter.Null) });
        var tables = world.Scenes.Keep(new JsonManager());
        tables.Run(tables.Load_PlayerData());
        world.Play(5);
        tables.SaveAll();
        world.Tick();
        // The profile couldn't be read, so this world has none of the player's data. Saving it all
        // must still leave the file untouched.
        Assert.Equal(file, resort.Files.All[path]);
    }
}
