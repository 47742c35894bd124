/*
 * Checks how the game starts: the way from the title to the resort, what a new player is given and
 * asked, and what happens when sound, drawing, key, save or disk fail. The constructor of Resort
 * calls Start.Begin, but the loading happens in the ticks after it. Tests use the gap before Open
 * to exchange parts of the platform. Where Start is to be called differently, or with another key,
 * a World is built by hand. Later starts take over the files of an earlier resort.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Mewbay.Players;
using Xunit;

namespace Mewbay.Tests;

public class StartTests
{
    [Fact]
    public void The_game_opens_from_its_title_into_the_resort()
    {
        var resort = new Resort().Open();
        Assert.Equal("Main", resort.World.Scenes.Name);
    }

    [Fact]
    public void A_new_player_has_all_that_his_first_guest_needs()
    {
        var resort = new Resort().Open();
        var table = MassageManager.instance.List_Massage[0];
        // Waits at most 600 steps of .1, a minute of play, until the guest at the first table is
        // ready to be served.
        for (int i = 0; i < 600 && table.Guest is not { Prepared: true }; i++)
            resort.World.Play(.1);
        // Eyes looks for the point to tap on the guest; if it finds none, Value throws and the
        // test fails here.
        resort.World.Input.Tap(new Eyes(resort.World, new Chance(1)).Spot(table.Guest!)!.Value);
        resort.World.Play(1);
        Assert.Equal((Guest_State.Served, 7), (table.Guest!.GS, table.InCharge_Staff?.type));
        resort.World.Screens.HideAll();
        resort.World.Play(60);
        Assert.Equal(1, Json_Report.instance[Report.OpeningDay].Report_Get);

        // Once, not at every start.
        double honor = Json_UserData.instance.UserData.UserData_Honor;
        // The second start reads the same files. Gifts handed out again would show as more honor
        // or a second masseur.
        resort.World.Close();
        new Resort(resort.Files).Open();
        Assert.Equal((honor, 1), (Json_UserData.instance.UserData.UserData_Honor, StaffKind.Massage.Hired));
    }

    /// <summary>The last two digits count, and nobody gets on without an answer.</summary>
    [Fact]
    public void Whoever_is_new_may_read_the_privacy_policy_and_is_asked_how_old_he_is()
    {
        // Without the head start the questions for new players are still open.
        var resort = new Resort(knows: false);
        var platform = resort.World.Platform;
        platform.Settings = new() { PrivacyPolicy = "https://mewbay.example/privacy" };
        // Not Open, because the first question must be caught as soon as it appears.
        resort.Until(() => resort.World.Screens.AnyVisible);
        resort.World.Play(1);
        resort.Press("Popup_GDPR_Policy");
        Assert.Equal(["https://mewbay.example/privacy"], ((SharingRecord)platform.Sharing).Done);
        resort.Press("Button_Ok");

        var gate = Assert.IsType<UI_Popup_AgeGate>(Assert.Single(resort.World.Screens.Visible));
        var ok = gate.Below<SoapButton>().Single(button => button.Label.Text == Texts.Get("Button_Ok"));
        // Each pair is a key and the age shown after it. A 0 alone gives no age. After 1 and 5 the
        // 7 pushes out the 1, so 15 becomes 57; the arrow takes the last digit away, 57 to 5 and
        // then to nothing.
        foreach (var (key, age) in new[] { ("0", "- -"), ("1", "1"), ("5", "15"), ("7", "57"), ("<", "5"), ("<", "- -"), ("1", "1"), ("5", "15") })
        {
            string text = key == "<" ? Texts.Icon("icon/left") : key;
            resort.World.Input.Tap(gate.Below<SoapButton>().Single(button => button.Label.Text == text).Middle);
            resort.World.Play(.1);
            // The button to go on is there exactly while an age is shown.
            Assert.Equal((true, age != "- -"), (gate.Below<Label>().Any(label => label.Text == age), ok.Showing));
        }
        resort.Press("Button_Ok");
        Assert.Equal((15, true), (platform.Preferences.Int("PlayerAge"), CCPA.isMinor));
    }

    sealed class Broken : ISound, IResources
    {
        public IVoice Play(string sound, float volume, float pitch, bool loops) => throw new InvalidOperationException("no sound");

        /// <summary>
        /// Returns null as if the store's packages were missing and reads the rest from the real
        /// resources, so one failure meets a game that is otherwise whole.
        /// </summary>
        public string? Text(string path) => path.Contains("Store_Package") ? null : new ResourceFolder(ResourceFolder.Nearest).Text(path);
    }

    [Fact]
    public void Whatever_fails_while_the_resort_starts_it_opens_and_shows_itself()
    {
        var resort = new Resort();
        var broken = new Broken();
        (resort.World.Platform.Log, resort.World.Platform.Sound, resort.World.Platform.Resources) = (new TextLog(TextWriter.Null), broken, broken);
        // Ticks are counted here instead of calling Open, which would also check the log of the
        // resort, and that has just been exchanged.
        for (int i = 0; i < 20 * 60; i++)
            resort.World.Tick();
        Assert.True(TutorialManager.instance.On);
        Assert.False(resort.World.Screens.Front.Below<TitlePicture>().First().Solid);
    }

    /// <summary>A window whose artists take their time.</summary>
    internal sealed class SlowWindow : IWindow
    {
        /// <summary>
        /// Stays false until a test sets it, as if the drawing were not finished.
        /// </summary>
        public bool Complete { get; set; }
        public bool Typing { get; set; }

        public void Quit() { }

        public void TakePicture(Action<string?> taken) { }
    }

    /// <summary>
    /// After 3 seconds the cover goes because the window reports that it is complete. In the second
    /// case it never does: the cover still stands after 6 seconds and is gone after 7, so the
    /// longest wait lies between.
    /// </summary>
    [Theory]
    [InlineData(3, true)]
    [InlineData(6, false)]
    public void The_resort_stays_covered_until_it_is_drawn_but_not_for_ever(int seconds, bool drawn)
    {
        var resort = new Resort();
        var window = new SlowWindow();
        resort.World.Platform.Window = window;
        resort.Until(() => resort.World.Scenes.Name == "Main");
        var cover = resort.World.Screens.Front.Below<TitlePicture>().First();
        resort.World.Play(seconds);
        // The guide waits as well, or it would begin behind the cover.
        Assert.Equal((1, false), (cover.Alpha, TutorialManager.instance.On));
        window.Complete = drawn;
        resort.World.Play(1);
        Assert.Equal((0, true), (cover.Alpha, TutorialManager.instance.On));
    }

    [Fact]
    public void A_second_start_says_in_the_players_language_that_the_resort_is_open_and_ends()
    {
        // No Resort here, since its constructor would begin the game; Refuse takes the place of
        // Begin. Nothing is saved either, so the language comes from the platform.
        var platform = new Platform { Resources = new ResourceFolder(ResourceFolder.Nearest), Language = "de" };
        var world = new World(platform);
        Start.Refuse(world);
        world.Play(1);
        var screen = world.Screens.Visible.Single();
        Assert.Contains(screen.Below<Label>(), l => l.Text == "Schon geöffnet");
        world.Input.Tap(screen.Below<SoapButton>().Single().Middle);
        world.Play(1);
        Assert.True(((NoWindow)platform.Window).HasQuit);
    }

    [Theory]
    [InlineData("anotherLampBurns")]
    [InlineData("short")]
    public void With_a_wrong_key_the_resort_stays_closed_and_whole(string key)
    {
        var resort = new Resort().Open();
        resort.World.Close();
        // A copy, which later writes to the resort's files can't touch. The damaged save goes into
        // both, so that it makes no difference in the comparison at the end.
        var before = resort.PowerCut().All;
        // A damaged save proves nothing about the key.
        before["Save/JsonData_00_UserData.json"] = resort.Files.All["Save/JsonData_00_UserData.json"] = "half";
        var world = new World(
            new Platform
            {
                Files = resort.Files,
                Resources = new ResourceFolder(ResourceFolder.Nearest),
                Settings = new() { SaveKey = key },
            }
        );
        Start.Begin(world);
        world.Play(5);
        Assert.Equal("UI-Popup_WrongKey", world.Screens.Visible.Single().Name);
        // Closing is a moment at which a game may save, so the files are compared after it.
        // Whatever lies outside Save/ may change.
        world.Close();
        Assert.Equal(before.Where(file => file.Key.StartsWith("Save/")), resort.Files.All.Where(file => file.Key.StartsWith("Save/")));
    }

    [Fact]
    public void Who_has_set_no_key_is_told_which_folder_keeps_the_resort_closed()
    {
        var resort = new Resort().Open();
        resort.World.Close();
        // The paths were put into an array first, so the loop doesn't walk through the collection
        // it writes to.
        foreach (var path in resort.Files.All.Keys.Where(path => path.StartsWith("Save/")).ToArray())
            resort.Files.All[path] = Convert.ToBase64String(new byte[48]);
        var world = new Resort(resort.Files).World;
        world.Play(5);
        Assert.Contains(world.Screens.Visible.Single().Below<Label>(), label => label.Text == Texts.Get("Popup_Unreadable_Message", "Save"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_full_disk_is_told_whether_it_was_full_before_or_gets_full_in_play(bool before)
    {
        var resort = new Resort();
        // Set before Open, so in the first case the opening itself meets the full disk and the
        // message is there without any play.
        resort.Files.Full = before;
        resort.Open();
        Assert.Equal(before, UI_SystemMessage.instance.On);
        resort.Files.Full = true;
        // Gives the save something new to write, which then fails on the full disk.
        Json_UserData.instance.UserData.UserData_Crystal++;
        Json_UserData.instance.Save();
        resort.World.Tick();
        Assert.True(UI_SystemMessage.instance.On);
    }
}
