/*
 * Opens the two help screens and checks their timing and the ways out of them. World.Play lets the
 * time pass in which lines and buttons appear; Front and Title then tell which screen and which
 * page the player sees.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class ManualTests
{
    readonly Resort resort = new Resort().Open();
    World World => resort.World;

    /// <summary>
    /// The last visible screen lies on top; null when none is open.
    /// </summary>
    Screen? Front => World.Screens.Visible.LastOrDefault();

    /// <summary>
    /// Needs an open screen with exactly one towel and one label on it, or it throws.
    /// </summary>
    string Title => Front!.Below<Towel>().Single().Below<Label>().Single().Text;

    [Fact]
    public void A_question_is_answered_line_by_line_and_the_way_back_is_the_way_in()
    {
        var manual = UIManager.Open<UI_Popup_Manual>();
        string top = Title;
        manual.Select_Manual(3);
        string chapter = Title;
        // Counts the lines that have faded in: one after the first second, two after the next.
        int Said() => manual.Below<ListView>().Last().Content.Children.Count(line => line.Alpha > .9f);
        // Who comes back hears it from the beginning.
        for (int i = 0; i < 2; i++)
        {
            // By a double click.
            manual.Select_ManualList(0);
            manual.Select_ManualList(0);
            World.Play(1);
            Assert.Equal(1, Said());
            World.Play(1);
            Assert.Equal((2, chapter), (Said(), Title));
            if (i == 0)
                resort.Press("Manual_Back");
            else
                World.Input.Press(Key.Back);
            World.Play(1);
        }
        Assert.Equal(chapter, Title);
        resort.Press("Manual_Back");
        Assert.Equal(top, Title);
        World.Input.Press(Key.Back);
        World.Play(1);
        Assert.Null(Front);
    }

    [Fact]
    public void The_one_page_about_the_game_stays_as_long_as_it_takes_to_read()
    {
        var page = UIManager.Open<UI_Popup_HowtoPlay>();
        World.Play(4.5);
        Assert.DoesNotContain(page.Below<SoapButton>(), button => button.Showing);
        // While the button is still missing, neither the back key nor a tap beside the page may
        // close it.
        World.Input.Press(Key.Back);
        World.Input.Tap(new(20, 900));
        World.Play(1);
        Assert.True(page.Visible);
        resort.Press("HowtoPlay_Close");
        Assert.Null(Front);
    }
}
