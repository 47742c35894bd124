/*
 * Checks the options and what is reached from them: sound, language, the letter to the team, the
 * name on the sign and the deleting of saved data. Open shows a screen and plays a second before
 * anything is tapped; then tests press buttons by their text and read the saved data, the toast or
 * the visible screens. Several tests start a second resort from the same files, to see that a
 * change was really written and not just held in memory.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class OptionTests
{
    /// <summary>
    /// xUnit makes a new object of this class for each test case, so each begins with a freshly
    /// opened resort and files of its own.
    /// </summary>
    readonly Resort resort = new Resort().Open();

    /// <summary>
    /// Looked up at each use, because a new start may load the data into another object; a kept
    /// reference could show the old values.
    /// </summary>
    static Data_Option Options => Json_OptionData.instance.OptionData;
    static Data_User User => Json_UserData.instance.UserData;

    T Open<T>()
        where T : Screen
    {
        var screen = UIManager.Open<T>();
        resort.World.Play(1);
        return screen;
    }

    bool Visible(string name) => resort.World.Screens.Visible.Any(s => s.Name == name);

    [Fact]
    public void Effects_click_when_they_were_just_switched_on_and_not_when_they_went_off()
    {
        var option = Open<UI_Option>();
        var heard = ((Silence)resort.World.Platform.Sound).Asked;
        // Opening the screen may have made sounds of its own, which must not count.
        heard.Clear();
        option.SFX_Switch();
        // 1 means switched off and 0 switched on. The first switch turns the effects off in
        // silence, the second turns them on with a single click.
        Assert.Equal((1, 0), (Options.Option_SFX, heard.Count));
        option.SFX_Switch();
        Assert.Equal((0, 1), (Options.Option_SFX, heard.Count));
    }

    [Fact]
    public void What_is_switched_off_is_still_off_after_a_new_start()
    {
        // The toggles are listed before the first tap, so a change that a tap makes to the screen
        // can't disturb the loop.
        foreach (var toggle in Open<UI_Option>().Below<Toggle>().ToArray())
        {
            resort.World.Input.Tap(toggle.Middle);
            resort.World.Play(.1);
        }
        // The first world is not closed before this, so the choices must already be in the files.
        new Resort(resort.Files).Open();
        Assert.Equal((1, 1, 1), (Options.Option_BGM, Options.Option_SFX, Options.Option_Notification));
    }

    [Fact]
    public void Another_language_is_spoken_at_once()
    {
        resort.World.Platform.Sharing.Clipboard = "";
        Open<UI_Option>();
        resort.Press("English");
        resort.Press("Deutsch");
        Assert.Equal("Optionen", Texts.Get("Option_Title"));
        // Both the options and the choice of languages have closed by themselves.
        Assert.False(resort.World.Screens.AnyVisible);
    }

    [Fact]
    public void Options_that_cannot_be_read_begin_again_in_the_language_of_the_device()
    {
        resort.Files.Write("JsonData_00_OptionData.json", "{ broken");
        var next = new Resort(resort.Files);
        // Set after the constructor and before Open, in time for the options that are made anew
        // while the resort opens. The device's de-DE must turn into language 6, and the music is
        // back at 0, which is on.
        next.World.Platform.Language = "de-DE";
        next.Open();
        Assert.Equal((6, 0), (Options.Option_Language, Options.Option_BGM));
    }

    [Theory]
    [InlineData("", 0)]
    [InlineData("help@mewbay.example", 1)]
    public void Nobody_is_asked_to_write_where_no_letter_arrives(string address, int buttons)
    {
        // The settings are replaced before the screen is opened, because the screen decides about
        // its button from them.
        resort.World.Platform.Settings = new() { SupportAddress = address };
        Assert.Equal(buttons, Open<UI_Option>().Below<SoapButton>().Count(button => button.Label.Text == Texts.Get("Option_Help")));
    }

    [Fact]
    public void A_letter_to_the_team_begins_with_what_helps_it()
    {
        var platform = resort.World.Platform;
        platform.Settings = new() { SupportAddress = "help@mewbay.example" };
        platform.Language = "ko-KR";
        platform.Machine = new("Box", "Some OS", .5f, 8000);
        // Differs from the Korean of the device on purpose: the letter must name both, the
        // device's language under System and the chosen one, 10, as English.
        Options.Option_Language = 10;
        Open<UI_Option>().SendEmail();
        var link = ((SharingRecord)platform.Sharing).Done.Single();
        Assert.StartsWith($"mailto:{platform.Settings.SupportAddress}?subject=Mewbay%20-%20V%3A1.", link);
        // In a mailto link a space has to be written as %20; a plus sign would stay a plus sign in
        // the letter.
        Assert.DoesNotContain('+', link);
        // The body is unescaped and cut at its line ends. The first line is left out of the
        // comparison; the rest must match exactly, with the battery's .5 written as 50.
        var lines = Uri.UnescapeDataString(link.Split("&body=")[1]).Split("\r\n");
        Assert.Equal(
            ["", "System: Korean - Box - Some OS", "Language: English", "Battery Level: 50", "Memory: 8000", "ID: " + Installation.Id, ""],
            lines[1..]
        );
    }

    [Theory]
    [InlineData("https://mewbay.example", true)]
    [InlineData("mailto:a@b.example", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("--help", false)]
    public void Only_links_to_the_web_and_to_mail_are_opened(string address, bool opens) =>
        Assert.Equal(opens, resort.World.Platform.Sharing.Open(address));

    /// <summary>
    /// Twelve Latin letters pass and thirteen don't; six Korean syllables pass and seven don't, yet
    /// five with three digits still do. Spaces are taken out, so "Cat Nap" becomes "CatNap". The
    /// length is judged before the signs: "way_too_long_!" has fourteen characters and a forbidden
    /// sign, and is refused with message 02, not 03.
    /// </summary>
    [Theory]
    [InlineData("Cat Nap", "CatNap", null)]
    [InlineData("abcdefghijkl", "abcdefghijkl", null)]
    [InlineData("a^b", "a^b", null)]
    [InlineData("고양이다섯123", "고양이다섯123", null)]
    [InlineData("고양이리조트", "고양이리조트", null)]
    [InlineData("abcdefghijklm", null, "Popup_Shop_Name_Message_02")]
    [InlineData("고양이리조트야", null, "Popup_Shop_Name_Message_02")]
    [InlineData("way_too_long_!", null, "Popup_Shop_Name_Message_02")]
    [InlineData("wow!", null, "Popup_Shop_Name_Message_03")]
    [InlineData("   ", null, "Popup_Shop_Name_Message_03")]
    [InlineData("MyPornCat", null, "나쁜 말은 안되요!")]
    public void A_name_is_looked_at_before_it_is_taken(string typed, string? taken, string? refusal)
    {
        var name = Open<UI_Popup_Storename>();
        name.name_field.Text = typed;
        resort.Press("StoreName_Check");
        Assert.Equal(taken != null, name.Btn_Decision.On);
        Assert.Equal(refusal == null ? "" : Texts.Get(refusal), resort.Toast);
        // A refused name leaves the button for taking it switched off, so there is nothing more to
        // press.
        if (taken == null)
            return;
        resort.Press("StoreName_Take");
        Assert.Equal(taken, User.UserData_StoreName);
    }

    /// <summary>And once it is decided, no key changes it by accident.</summary>
    [Theory]
    [InlineData("My Very Long Hotel", "MyVeryLongHo")]
    [InlineData("고양이 리조트야", "고양이리조트")]
    public void Only_what_has_room_on_the_sign_can_be_typed(string typed, string shown)
    {
        var name = Open<UI_Popup_Storename>();
        // The line end does what the check button does, which is why the decision is possible
        // without pressing it. The Z after it must change nothing. "My Very Long Hotel" loses its
        // spaces and is cut after twelve letters, "MyVeryLongHo".
        resort.World.Input.Type(typed + "\nZ");
        resort.World.Play(.1);
        Assert.Equal((shown, true), (name.name_field.Text, name.Btn_Decision.On));
    }

    [Fact]
    public void A_name_that_was_changed_after_the_look_is_looked_at_again()
    {
        var name = Open<UI_Popup_Storename>();
        resort.World.Input.Type("Nap");
        resort.Press("StoreName_Check");
        // Typing goes to the field again after the button was pressed. The approval of "Nap" must
        // not hold for "Nap!".
        name.name_field.Focused = true;
        resort.World.Input.Type("!");
        resort.World.Tick();
        Assert.False(name.Btn_Decision.On);
    }

    [Fact]
    public void The_sign_can_be_reached_from_the_options()
    {
        Open<UI_Option>();
        // The button carries the name of the resort itself as its text.
        resort.Press(User.UserData_StoreName);
        resort.World.Play(2);
        resort.Press("Rename_Yes");
        // The whole list is compared: the options and the question before the popup have to be
        // gone.
        Assert.Equal(["UI-Popup_StoreName"], resort.World.Screens.Visible.Select(s => s.Name));
    }

    [Fact]
    public void Who_deletes_everything_begins_as_a_new_player()
    {
        // Something to lose, in the user data and in the message box.
        Money.Crystal.Get(500);
        Json_MessageBox.instance.Input_MessageBox(100, 0, 3);
        Open<UI_Popup_DeleteData_Select>();
        resort.Press("Delete_All");
        resort.Press("Delete_Yes");
        // Whoever is new is asked again what is asked once.
        resort.World.Play(3);
        // The constructor has marked such questions as answered, so their return shows that this
        // memory was deleted too.
        Assert.True(Visible("UI-Popup_GDPR"));

        // A second start reads the files, so the deletion must have reached them. The 20 crystals
        // are what a new player has, not a rest of the 500.
        new Resort(resort.Files).Open();
        Assert.Equal(20, User.UserData_Crystal);
        Assert.Empty(Json_MessageBox.instance.Rows);
    }

    [Fact]
    public void Who_deletes_the_savings_keeps_what_was_built()
    {
        var rug = Json_Object_Massage.instance.List_Massage_Rug[1];
        rug.get = 1;
        Json_Object_Massage.instance.Save();
        // Both reports are fulfilled, but only the honor of the first was collected. The expected
        // honor below therefore adds Report_Honor of told and nothing for kept.
        var (told, kept) = (Json_Report.instance[Report.PillowTalk], Json_Report.instance[Report.ThirtyDays]);
        (told.Report_Get, told.Report_Honor_Get, kept.Report_Get) = (1, 1, 1);
        // The first wig is overdue by 5 with an expected value of 2, the second still needs 30.
        // Deleting must finish the first, giving value 2 and time 0, and let the second go on.
        var wigs = Json_Hair_Wig.instance.Rows;
        (wigs[0].Hair_Wig_Craft_Time, wigs[0].Hair_Wig_Expected_Value, wigs[1].Hair_Wig_Craft_Time) = (-5, 2, 30);
        // Worked out before the deletion: honor is afterwards the sum of what the owned pieces in
        // these four rooms bring, plus the collected report. The casts give the different rows a
        // common type, so that they can be joined.
        double honor =
            Json_Object_Massage
                .instance.Rows.Cast<Data_Object>()
                .Concat(Json_Object_Restroom.instance.Rows)
                .Where(p => p.get == 1)
                .Sum(p => p.add_honor)
            + Json_Object_Hair
                .instance.Rows.Cast<Data_Object>()
                .Concat(Json_Object_Waterpark.instance.Rows)
                .Where(p => p.get == 1)
                .Sum(p => p.add_honor)
            + told.Report_Honor;
        Money.Crystal.Get(500);
        Money.Catnip.Get(7);
        // Catnip is bought or earned like the rest but is no part of the savings, so the amount is
        // remembered to be compared.
        int catnip = User.UserData_Catnip;
        // Apples on the floor are savings too.
        ItemManager.instance.Drop(MassageManager.instance.Room, new(Money.Apple, 100, 0), default, new(500, 1000));

        Open<UI_Popup_DeleteData_Select>();
        resort.Press("Delete_Things");
        resort.Press("Delete_Yes");
        resort.World.Play(5);
        Assert.Equal((0, 0, 0), (User.UserData_Apple, User.UserData_Crystal, User.UserData_Wool));
        Assert.Equal((honor, catnip), (User.UserData_Honor, User.UserData_Catnip));
        Assert.Equal(1, Json_Object_Massage.instance.List_Massage_Rug[1].get);
        // Fetched again, because the rows from before the deletion may no longer be those in use.
        wigs = Json_Hair_Wig.instance.Rows;
        Assert.Equal((2, 0d), (wigs[0].Hair_Wig_Value, wigs[0].Hair_Wig_Craft_Time));
        // A range, since the time runs on while the seconds above are played.
        Assert.InRange(wigs[1].Hair_Wig_Craft_Time, 10, 30);
    }
}
