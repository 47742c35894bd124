/*
 * Plays backup and restore through the game's own windows: a code is copied in one resort and
 * pasted in another, and the tests look at the shelf, the messages and the user data. Resorts
 * opened in one test share the shelf unless they get another store. Passing the same MemoryFiles
 * to a second Open stands for starting the same installation again. Game data is reached through
 * static instances, so after each Open the tests read User as that of the resort opened last.
 */
using System.Text.Json.Nodes;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>Players on different machines who share a place for their backups.</summary>
public class BackupTests
{
    readonly MemoryDocuments shelf = new();

    /// <summary>
    /// Looked up on each use and not kept in a field, since another resort or a restore may have
    /// put other data behind the instance.
    /// </summary>
    static Data_User User => Json_UserData.instance.UserData;
    static CloudSaveManager Cloud => CloudSaveManager.instance;

    /// <summary>
    /// The store is set before the resort opens, so that whatever the start does with documents
    /// already meets it.
    /// </summary>
    Resort Open(MemoryFiles? files = null, IDocumentStore? store = null)
    {
        var resort = new Resort(files);
        resort.World.Platform.Documents = store ?? shelf;
        return resort.Open();
    }

    static Screen Front(Resort resort) => resort.World.Screens.Visible[^1];

    /// <summary>
    /// The second that is played lets the window arrive before anything in it is pressed.
    /// </summary>
    static void Go(Resort resort, string screen)
    {
        UIManager.Open<Screen>(screen);
        resort.World.Play(1);
    }

    /// <summary>Backs up as a player does, and gives the code that was copied.</summary>
    static string BackUp(Resort resort)
    {
        // The code comes from the clipboard, so this works only where the upload succeeds and the
        // window with the copy button appears.
        Go(resort, "UI-Popup_Option");
        resort.Press("Option_Backup");
        resort.Press("Popup_Cloud_Upload");
        resort.Press("Cloud_Copy");
        return resort.World.Platform.Sharing.Clipboard;
    }

    static void Find(Resort resort, string code)
    {
        // The code goes in by way of the clipboard, as a player would paste it. What is in front
        // afterwards, a found backup or a message, is left for the caller to judge.
        resort.World.Platform.Sharing.Clipboard = code;
        Go(resort, "UI-Popup_CloudSelect");
        resort.Press("Cloud_Load");
        resort.Press("Cloud_Paste");
        resort.Press("Cloud_Find");
    }

    [Fact]
    public void A_resort_that_was_backed_up_goes_on_in_another_installation()
    {
        var old = Open();
        // Get adds to what is there, so the difference brings Honor to 56.78 whatever a new player
        // starts with. Crystals start at 20, and 300 and the 21 still on their way make the 341
        // that is expected below.
        Money.Honor.Get(56.78 - User.UserData_Honor);
        Money.Crystal.Get(300);
        // On their way to the counter.
        new Sum(Money.Crystal, 21).Deliver();
        // Changed only in memory and not saved here; the upload has to take it along all the same.
        Json_Object_Massage.instance.List_Massage_Rug[1].get = 1;
        var code = BackUp(old);
        var name = shelf.All.Keys.Single();
        Assert.DoesNotContain(code, name);

        var files = new MemoryFiles();
        var other = Open(files);
        // What follows the underscore in the document's name must not work as a code, or anyone
        // who can list the shelf could restore the backup.
        Find(other, name.Split('_')[1]);
        Assert.Equal(Texts.Get("Popup_Cloud_Load_Fail"), other.Toast);
        Find(other, code);
        // The found backup shows its Honor rounded to one decimal, so 56.78 reads 56.8.
        Assert.Contains(Front(other).Below<Label>(), l => l.Text.EndsWith("56.8"));
        other.Press("Cloud_Load");
        other.World.Play(10);
        Assert.Equal((56.78, 341, 1), (User.UserData_Honor, User.UserData_Crystal, Json_Object_Massage.instance.List_Massage_Rug[1].get));
        Assert.Equal(341, Money.Crystal.Owned);
        // A complete restore takes the backup off the shelf, so the same code fails the second
        // time.
        Assert.Empty(shelf.All);
        Find(other, code);
        Assert.Equal(Texts.Get("Popup_Cloud_Load_Fail"), other.Toast);

        // Starting again from the same files shows that the restore was saved and not only held in
        // memory.
        Open(files);
        Assert.Equal(341, User.UserData_Crystal);
    }

    [Fact]
    public void Only_its_code_leads_to_a_backup()
    {
        var resort = Open();
        var code = BackUp(resort);
        // A second installation backs up to the same shelf and must get a code of its own.
        Assert.NotEqual(code, BackUp(Open()));
        Assert.DoesNotContain(code, Installation.Id);
        // The code is all that is needed to restore, so it must not turn up in texts that may be
        // passed on, such as the log or the support mail.
        Assert.DoesNotContain(((StrictLog)resort.World.Platform.Log).Lines, line => line.Contains(code));
        Assert.DoesNotContain(code, SupportMail.Link());
    }

    [Fact]
    public void A_second_backup_has_to_wait_and_takes_the_place_of_the_first()
    {
        var resort = Open();
        var code = BackUp(resort);
        var name = shelf.All.Keys.Single();
        // Puts a member that this game doesn't know right behind the opening brace. Its comma
        // needs the other members to follow, which a real backup has.
        shelf.All[name] = shelf.All[name].Insert(1, "\"Cloud_Later\":[{\"a\":20.0}],");
        resort.World.Screens.HideAll();
        Go(resort, "UI-Popup_CloudSelect");
        // The button shows the time left. "2m 5" fits 2 minutes and fifty-odd seconds, so the few
        // seconds played since the backup make no difference.
        var button = Front(resort).Below<SoapButton>().First(b => b.Label.Text.Contains("2m 5"));
        resort.World.Input.Tap(button.Middle);
        resort.World.Play(1);
        Assert.Equal("UI-Popup_CloudSelect", Front(resort).Name);

        // 180 seconds outlast the wait. The crystals then make the second backup differ from the
        // first, so that a document left as it was would be noticed.
        resort.World.Play(180);
        Money.Crystal.Get(1000);
        resort.Press("Popup_Cloud_Upload");
        Assert.Equal("UI-Popup_CloudSave", Front(resort).Name);
        var kept = shelf.All.Single();
        // The same name with one document on the shelf means replaced and not added.
        Assert.Equal(name, kept.Key);
        // What a newer game has added isn't lost by an older one.
        Assert.Contains("\"Cloud_Later\":[{\"a\":20.0}]", kept.Value);
        // The comma ends the number: without it, 1020 would also be found in 10200.
        Assert.Contains($"\"UserData_Crystal\":{User.UserData_Crystal},", kept.Value);
    }

    [Fact]
    public void A_backup_that_fails_shows_no_code_and_can_be_tried_again_at_once()
    {
        var resort = Open();
        shelf.Fault = "no space left";
        Go(resort, "UI-Popup_CloudSelect");
        resort.Press("Popup_Cloud_Upload");
        Assert.Contains(Front(resort).Below<Label>(), l => l.Text == Texts.Get("Popup_Cloud_Upload_Fail"));
        // Only an upload that succeeded may start the wait; otherwise the BackUp below would find
        // its button still counting down.
        Assert.False(Cloud.isUploadDelay);
        shelf.Fault = null;
        resort.World.Screens.HideAll();
        BackUp(resort);
        Assert.Single(shelf.All);
    }

    /// <summary>
    /// The cases in turn: the store reports a fault, the JSON stops in the middle, the list of
    /// users is empty, and a user stands beside a Cloud_Report that is a bare number.
    /// </summary>
    [Theory]
    [InlineData("gone", null, "Popup_Cloud_Unreachable")]
    [InlineData(null, "{\"Cloud_User\":[{\"UserDa", "Popup_Cloud_Damaged")]
    [InlineData(null, "{\"Cloud_User\":[]}", "Popup_Cloud_Damaged")]
    [InlineData(null, "{\"Cloud_User\":[{\"UserData_Honor\":5}],\"Cloud_Guest\":[{}],\"Cloud_Report\":7}", "Popup_Cloud_Damaged")]
    public void What_cant_be_restored_changes_nothing(string? fault, string? document, string message)
    {
        var resort = Open();
        // Filed under the older kind of name, which ends in the code itself, so that "abc" leads
        // to it without a real backup.
        shelf.All["CloudData/CloudData_abc"] = document ?? "";
        shelf.Fault = fault;
        Find(resort, "abc");
        Assert.Contains(Front(resort).Below<Label>(), l => l.Text == Texts.Get(message));
        Assert.True(shelf.All.ContainsKey("CloudData/CloudData_abc"));
        // LoginType still at 0 shows that the attempt left no trace in the preferences.
        Assert.Equal(0, resort.World.Platform.Preferences.Int("LoginType"));
    }

    [Fact]
    public void An_older_backup_whose_name_tells_its_code_is_found_until_a_new_one_takes_its_place()
    {
        var resort = Open();
        var code = BackUp(resort);
        var name = shelf.All.Keys.Single();
        shelf.All.Remove(name, out var text);
        // Moves the text to a name that ends in the code and leaves nothing under the newer name,
        // so only the older way can find it.
        shelf.All["CloudData/CloudData_" + code] = text!;
        Find(resort, code);
        Assert.Equal("UI-Popup_CloudData", Front(resort).Name);
        // Called directly, since the button would still make the player wait after the backup just
        // made.
        Cloud.Cloud_Upload();
        resort.World.Play(1);
        // The new document is back under its own name, and the one that told the code is gone.
        Assert.Equal([name], shelf.All.Keys);
    }

    [Fact]
    public void A_backup_with_a_damaged_part_gives_the_others_and_stays()
    {
        var old = Open();
        Money.Crystal.Get(321);
        var code = BackUp(old);
        var name = shelf.All.Keys.Single();
        var damaged = JsonNode.Parse(shelf.All[name])!;
        // One part is no list any more, and the store's name is far too long; the rest stays
        // readable.
        damaged["Cloud_Guest"] = 5;
        damaged["Cloud_User"]![0]!["UserData_StoreName"] = new string('M', 400_000);
        shelf.All[name] = damaged.ToJsonString();

        var other = Open();
        Find(other, code);
        other.Press("Cloud_Load");
        other.World.Play(10);
        // 20 crystals at the start and 321 more make 341. The long name isn't refused but cut to
        // LongestName.
        Assert.Equal((341, Data_User.LongestName), (User.UserData_Crystal, User.UserData_StoreName.Length));
        // Since not everything could be restored, the backup stays, unlike after a complete
        // restore.
        Assert.Single(shelf.All);
    }

    [Theory]
    [InlineData("")]
    [InlineData("no such")]
    [InlineData("../secret")]
    public void A_wrong_code_finds_nothing(string code)
    {
        // A document really lies under the name that the last code would give, so that case passes
        // only if the code itself is turned down.
        shelf.All["CloudData/CloudData_../secret"] = "{}";
        var resort = Open();
        Find(resort, code);
        Assert.Equal(Texts.Get("Popup_Cloud_Load_Fail"), resort.Toast);
        Assert.Equal("UI-Popup_CloudLoad", Front(resort).Name);
    }

    [Fact]
    public void Who_leaves_in_the_middle_of_a_restore_finds_both_resorts_as_they_were()
    {
        var old = Open();
        Money.Crystal.Get(321);
        var code = BackUp(old);

        var files = new MemoryFiles();
        var other = Open(files);
        Money.Crystal.Get(5);
        Json_Object_Massage.instance.List_Massage_Rug[1].get = 1;
        // Saved before the restore begins, so that the files hold this resort's own state to come
        // back to.
        Json_Object_Massage.instance.Save();
        Find(other, code);
        other.Press("Cloud_Load");
        // Stops when half of the tables are done. The user data is already the other resort's by
        // then, as the 341 shows.
        other.Until(() => JsonManager.instance.Complete_Json_Count == JsonManager.instance.jsonCount / 2);
        Assert.Equal(341, User.UserData_Crystal);

        Open(files);
        // The new start finds 20 and 5 crystals and its own rug, so nothing of the half-done
        // restore had replaced the saved state.
        Assert.Equal((25, 1), (User.UserData_Crystal, Json_Object_Massage.instance.List_Massage_Rug[1].get));
        Assert.Single(shelf.All);
    }

    /// <summary>A place that never answers.</summary>
    sealed class Silence : IDocumentStore
    {
        public string Place => "nowhere";

        public void Read(string collection, string name, Action<DocumentAnswer> answer) { }

        public void Write(string collection, string name, string text, Action<DocumentAnswer> answer) { }

        public void Delete(string collection, string name, Action<DocumentAnswer> answer) { }
    }

    [Fact]
    public void A_place_that_hangs_lets_the_game_go_on()
    {
        var resort = Open(store: new Silence());
        Go(resort, "UI-Popup_CloudSelect");
        resort.Press("Popup_Cloud_Upload");
        Assert.Equal("UI-Popup_Store_Loading", Front(resort).Name);
        // Nothing will ever answer, so these 20 seconds have to outlast the game's own patience.
        resort.World.Play(20);
        Assert.Contains(Front(resort).Below<Label>(), l => l.Text == Texts.Get("Popup_Cloud_Upload_Fail"));
        // The loading window must have closed too; one left behind would lock the player out.
        Assert.Single(resort.World.Screens.Visible);
    }
}
