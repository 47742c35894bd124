/*
 * Drives the developer panel and the workbench screen through a whole resort, mostly by taps and
 * typed text as a player would. A test first calls resort.Open(), then Open or Panel brings up a
 * screen, and Tap presses a node and lets a moment pass. What came of it is read from the screens
 * or from the static instances of the game.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class PanelTests
{
    const string Code = "only those who know";
    /// <summary>
    /// Only constructed here, not opened, because one test must put its settings in place before
    /// the resort opens.
    /// </summary>
    readonly Resort resort = new();

    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>
    /// Everything else is hidden first, so that no earlier screen lies in front and catches the
    /// taps. The second of play comes before the caller touches anything.
    /// </summary>
    Screen Open(string name)
    {
        resort.World.Screens.HideAll();
        var screen = UIManager.Open<Screen>(name)!;
        resort.World.Play(1);
        return screen;
    }

    void Tap(Node node)
    {
        resort.World.Input.Tap(node.Middle);
        resort.World.Play(.1);
    }

    /// <summary>
    /// Pages count from 0, in the order of the tabs. Single throws unless the panel has exactly one
    /// tab bar.
    /// </summary>
    Screen Panel(int page)
    {
        var panel = Open("UI-Popup_Cheat");
        Tap(panel.Below<TabBar>().Single().Children[page]);
        return panel;
    }

    /// <summary>
    /// Case matters, and an empty code opens nothing, even for an empty entry.
    /// </summary>
    [Theory]
    [InlineData(Code, Code, true)]
    [InlineData(Code, "Only those who know", false)]
    [InlineData(Code, "", false)]
    [InlineData("", "", false)]
    public void Only_the_code_of_the_settings_opens_the_panel(string set, string typed, bool opens)
    {
        resort.World.Platform.Settings = new() { DeveloperCode = set };
        resort.Open();
        var safe = Open("UI-Popup_Safe");
        Tap(safe.Below<TextField>().Single());
        resort.World.Input.Type(typed);
        resort.Press("Button_Ok");
        Assert.Equal(opens, resort.World.Screens.Visible.Any(screen => screen is UI_Popup_Cheat));
        // The options show their Developer button under the same condition. Open has hidden the
        // panel by then, so the button must not depend on the panel being visible.
        Assert.Equal(opens, Open("UI-Popup_Option").Below<SoapButton>().Any(b => b.Label.Text == "Developer"));
    }

    [Theory]
    [InlineData(0, "1.5E3", 1500)]
    [InlineData(0, "NaN", 0)]
    [InlineData(0, "ten", 0)]
    [InlineData(1, "2.9", 2)]
    [InlineData(3, "7", 7)]
    [InlineData(3, "7.5", 0)]
    public void Amounts_are_added_as_they_are_typed_and_nonsense_stays_in_its_line(int line, string typed, double added)
    {
        resort.Open();
        var panel = Panel(1);
        // The sum of three kinds of money serves every line, so a case need not say which kind its
        // line adds to.
        double Owned() => User.UserData_Apple + User.UserData_Crystal + User.UserData_Catnip;
        double before = Owned();
        var field = panel.Below<TextField>().ElementAt(line);
        Tap(field);
        resort.World.Input.Type(typed);
        Tap(field.Parent!.Below<SoapButton>().Single());
        Assert.Equal(before + added, Owned());
        // An accepted amount empties its field; a refused one stays there to be corrected.
        Assert.Equal(added == 0 ? typed : "", field.Text);
    }

    /// <summary>The strict log of the tests lets no fault pass.</summary>
    [Fact]
    public void Every_button_does_its_work_and_the_resort_goes_on()
    {
        resort.Open();
        for (int page = 0; page < 7; page++)
        {
            int count = Panel(page).Below<ListView>().Single().Below<SoapButton>().Count();
            for (int i = 0; i < count; i++)
            {
                // The panel is opened afresh and the button looked up again each time, since the
                // one before may have changed or closed the screen. Tap is called directly, so a
                // button scrolled out of sight is reached too.
                var button = Panel(page).Below<ListView>().Single().Below<SoapButton>().ElementAt(i);
                if (button.Label.Text is not ("App Crash" or "Force Restart" or "Data Reset"))
                    button.Tap!();
                resort.World.Play(.1);
            }
        }
        // A button may have changed the speed, so it is set back before two minutes are played and
        // the state is checked.
        resort.World.TimeScale = 1;
        resort.World.Screens.HideAll();
        resort.World.Play(120);
        Assert.True(Json_Object_Restroom.instance.Rows.TrueForAll(p => p.get == 1));
        Assert.Contains(MassageManager.instance.List_Massage, table => table.isEnable);
        Assert.All(ScreenControl.instance.Rooms, room => Assert.True(room.Open));
        Assert.True(Data_Hair_SaleStand.instance.isEnable);
        Assert.All(FishingManager.instance.Lines, line => Assert.Equal((line.Rods[0], null), (line.InUse, line.Refusal)));
        Assert.All(FishingManager.instance.Berths, berth => Assert.True(berth.Boats.All(boat => boat.Owned)));
    }

    [Fact]
    public void A_card_turns_over_once_for_each_tap_that_finds_it_at_rest()
    {
        resort.Open();
        var card = Open("UI-Popup_Workbench").Below<Test_CardFlip>().Single();
        // The second tap comes a tenth of a second after the first, while the card is still
        // turning, and must be ignored. If it counted, the card would end unflipped.
        Tap(card);
        Tap(card);
        resort.World.Play(1);
        Assert.True(card.Flipped);
        Tap(card);
        resort.World.Play(1);
        Assert.False(card.Flipped);
    }

    [Fact]
    public void Sounds_follow_each_other_round_and_round()
    {
        resort.Open();
        Open("UI-Popup_Workbench");
        var heard = ((Silence)resort.World.Platform.Sound).Asked;
        // Forgets what was asked for while the screens opened. Prev then goes from the first sound
        // round to the last, and the two Next lead back to the first and on to the second.
        heard.Clear();
        foreach (var press in new[] { "Prev", "Next", "Next" })
            resort.Press(press);
        Assert.Equal(["music/waves", "effects/00-touch", "effects/01-service-start"], heard);
    }
}
