/*
 * Checks the window for codes from typing to reward: friends' codes known to the game, codes that
 * a server answers, and the words that lead to the privacy switches. Enter opens the window,
 * types, confirms and returns the toast. Post stands between game and server: a test sets its
 * Reply first and reads what went out from Sent. Rewards are counted only after some more play,
 * and used codes are kept in the preferences, so several tests open a second Resort on the same
 * files.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class CodeTests
{
    readonly Resort resort = new Resort().Open();

    PostRecord Post => (PostRecord)resort.World.Platform.Post;

    /// <summary>Types a code, as soon as there is a place for it, and confirms it; answers what the player is told.</summary>
    static string Enter(Resort resort, string code)
    {
        resort.World.Screens.HideAll();
        UIManager.Open<UI_Popup_Safe>();
        // Gives the window time to open, since typing goes to whatever takes input at that moment.
        resort.World.Play(1);
        resort.World.Input.Type(code);
        resort.World.Tick();
        resort.Press("Button_Ok");
        return resort.Toast;
    }

    [Fact]
    public void Each_friend_s_code_works_once_in_small_letters_too_and_after_a_new_start()
    {
        double crystals = Money.Crystal.Owned;
        foreach (var friend in Friend.All)
        {
            // The spaces around the code must not matter.
            Assert.Equal(Texts.Get("Popup_Safe_Success"), Enter(resort, $" {friend.Code} "));
            Assert.False(resort.World.Screens.AnyVisible);
        }
        // The end of the first.
        Assert.False(Codes.Used("BED"));
        // The crystals are counted only after this, when they have had time to arrive.
        resort.World.Play(5);
        double rich = crystals + Friend.All.Sum(friend => friend.Crystals);
        Assert.Equal(rich, Money.Crystal.Owned);

        // An older game takes this one's place.
        resort.World.Close();
        var next = new Resort(resort.Files).Open();
        foreach (var friend in Friend.All)
            Assert.Equal(Texts.Get("Popup_Safe_Used"), Enter(next, friend.Code.ToLowerInvariant()));
        next.World.Play(5);
        Assert.Equal(rich, Money.Crystal.Owned);
    }

    [Fact]
    public void The_back_key_leaves_at_once_also_while_one_types()
    {
        resort.World.Screens.HideAll();
        var options = UIManager.Open<UI_Option>();
        resort.World.Play(1);
        resort.Press("Option_Code");
        Assert.IsType<UI_Popup_Safe>(resort.World.Screens.Visible[^1]);
        resort.World.Input.Type("ONE");
        resort.World.Input.Press(Key.Back);
        // A single tick has to be enough: the key must reach the window although its text field is
        // in use, and the options lie on top again.
        resort.World.Tick();
        Assert.Same(options, resort.World.Screens.Visible[^1]);
    }

    [Theory]
    [InlineData("", "Popup_Safe_Empty", true)]
    [InlineData("ONEBE", "Popup_Safe_Fail", false)]
    [InlineData("ONEBED,", "Popup_Safe_Fail", false)]
    [InlineData("{0} <b>", "Popup_Safe_Fail", false)]
    public void What_opens_nothing_says_so_and_a_wrong_code_closes_the_window(string code, string told, bool open)
    {
        double crystals = Money.Crystal.Owned;
        Assert.Equal(Texts.Get(told), Enter(resort, code));
        // An empty entry leaves the window open, a wrong code closes it, and neither changes the
        // crystals.
        Assert.Equal((crystals, open), (Money.Crystal.Owned, resort.World.Screens.Visible.Any(screen => screen is UI_Popup_Safe)));
    }

    [Fact]
    public void An_owner_s_server_is_told_the_code_and_a_random_number_and_nothing_else()
    {
        resort.World.Platform.Settings = new() { CodeServer = "https://codes.example/" };
        // A friend's code is settled without the server, so only the second entry may show up in
        // Sent.
        Enter(resort, Friend.All[0].Code);
        Enter(resort, "Fish & Chips");
        var (address, form) = Assert.Single(Post.Sent);
        // The setting ends in a slash, yet the address must not contain a double one.
        Assert.Equal("https://codes.example/api/claim-reward", address);
        Assert.Equal(
            new Dictionary<string, string> { ["uuid"] = Installation.Id, ["name"] = "fish%20%26%20chips", ["gameName"] = "Mewbay" },
            form
        );
    }

    /// <summary>In crystals, apples and wool.</summary>
    [Theory]
    [InlineData("""{"success":1,"reply":"Hi","data":[{"reward_name":"Crystal","quantity":5},{"reward_name":"apple","quantity":7}]}""", true, 5, 7)]
    [InlineData("""{"success":0,"data":[{"reward_name":"WOOL","quantity":3},{"reward_name":"moon","quantity":3},null]}""", true, 0, 0, 3)]
    [InlineData("""{"data":[{"reward_name":"APPLE","quantity":-7},{"reward_name":"MEWBAY_FURNITURE","quantity":60000}]}""", false)]
    [InlineData("""{"data":[{"reward_name":"MEWBAY_COSTUME","quantity":5},{"quantity":1}]}""", false)]
    [InlineData("""{"success":1,"data":[]}""", false)]
    [InlineData("""{"success":1,"reply":"Thanks"}""", false)]
    [InlineData("""{"data":[{"reward_name":"APPLE","quantity":99999999999}]}""", false)]
    [InlineData("<html>502</html>", false)]
    [InlineData("null", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void Whatever_a_server_answers_only_known_presents_are_given(string? reply, bool works, int crystals = 0, int apples = 0, int wool = 0)
    {
        resort.World.Platform.Settings = new() { CodeServer = "https://codes.example" };
        Post.Reply = reply;
        Money[] kinds = [Money.Crystal, Money.Apple, Money.Wool];
        double[] before = [.. kinds.Select(kind => kind.Owned)];
        // Whoever hears nothing can try the same code again.
        var (told, left) = reply == null ? ("Popup_Internet_Title", "MEOW") : (works ? "Popup_Safe_Success" : "Popup_Safe_Fail", null);
        // What decides is whether the answer holds a known present in a valid amount, not its
        // success value: the case with success 0 still gives 3 wool, passing over "moon" and null.
        Assert.Equal(Texts.Get(told), Enter(resort, "MEOW"));
        // Without an answer the window stays open with the code in it; otherwise it is closed and
        // there is no text to compare.
        Assert.Equal(left, resort.World.Screens.Visible.OfType<UI_Popup_Safe>().SingleOrDefault()?.code.Text);
        resort.World.Play(5);
        Assert.Equal([crystals, apples, wool], kinds.Select((kind, n) => kind.Owned - before[n]));
        // Only a code that gave something is remembered as used; one that failed can be entered
        // again.
        Assert.Equal(works, Enter(resort, "MEOW") == Texts.Get("Popup_Safe_Used"));
    }

    [Fact]
    public void A_code_can_also_be_worth_furniture_and_a_costume()
    {
        resort.World.Platform.Settings = new() { CodeServer = "https://codes.example" };
        // For these two kinds the quantity is the id of the piece or costume, not a number of
        // them.
        Post.Reply = """{"data":[{"reward_name":"MEWBAY_FURNITURE","quantity":10124},{"reward_name":"MEWBAY_COSTUME","quantity":1000}]}""";
        Enter(resort, "MEOW");
        Assert.True(new Piece(10124).Owned);
        Assert.True(new StaffCostume(1000).Owned);
    }

    /// <summary>The server has counted the code, so whoever closes the window must not lose its present.</summary>
    [Fact]
    public void A_late_answer_is_given_too_and_goes_by_the_code_that_was_sent()
    {
        resort.World.Platform.Settings = new() { CodeServer = "https://codes.example" };
        Post.Reply = """{"data":[{"reward_name":"CRYSTAL","quantity":5}]}""";
        double crystals = Money.Crystal.Owned;
        var safe = UIManager.Open<UI_Popup_Safe>();
        safe.code.Text = "MEOW";
        resort.World.Play(1);
        var ok = safe.Below<SoapButton>().Single();
        // Two taps in a row may send the code only once.
        ok.Tap!();
        ok.Tap!();
        // Changed after sending, so remembering the field's text instead of the sent code would
        // store the wrong one.
        safe.code.Text = "PURR";
        resort.World.Screens.HideAll();
        resort.World.Play(5);
        Assert.Single(Post.Sent);
        // Used codes are kept in one text, each followed by a comma.
        Assert.Equal((crystals + 5, "MEOW,"), (Money.Crystal.Owned, resort.World.Platform.Preferences.Text("CodesUsed")));
    }

    [Theory]
    [InlineData("ccpa", "CCPAOut")]
    [InlineData("GDPR", "GDPROut")]
    public void Who_doesn_t_want_to_be_counted_isn_t_also_after_a_new_start(string word, string kept)
    {
        // These words go in like codes, in small or capital letters, but open a screen with one
        // switch.
        Enter(resort, word);
        resort.World.Input.Tap(resort.World.Screens.Visible.Single().Below<Toggle>().Single().Middle);
        resort.World.Play(1);
        Assert.Equal(1, resort.World.Platform.Preferences.Int(kept));
        // The first resort isn't closed before this, so the choice must already have been stored
        // when the switch was tapped.
        var next = new Resort(resort.Files).Open();
        Assert.Empty(((QuietAnalytics)next.World.Platform.Analytics).Sent);
    }
}
