/*
 * Checks that the names of the rooms fit on their tabs in languages 8 and 12. The real fonts are
 * used, and the same typesetter is given to the resort, so that the test measures as the game
 * does.
 */
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class TabBarTests
{
    readonly Typesetter type = new(new Fonts(Path.Combine(ResourceFolder.Nearest, "fonts")));

    /// <summary>In Japanese and Russian one room has a much longer name than the others.</summary>
    [Theory]
    [InlineData(8)]
    [InlineData(12)]
    public void No_word_on_a_tab_breaks(int language)
    {
        _ = new Resort(type: type).Open();
        Language.Trans_Location(language);
        var names = RoomPlan.All.Where(plan => !plan.Apart).Select(plan => new Label(Game.Type.Name, Texts.Get(plan.Name))).ToArray();
        // Built for what it does to the labels: it gives them the size that is measured below.
        _ = new TabBar(900, names, _ => { });
        foreach (var name in names)
        {
            // A name may take one line for each word. Two words on three lines would mean that one
            // was broken; the 1 allows for rounding.
            float line = type.Measure(name.Text, name.Style).Y;
            int words = name.Text.Split(' ').Length;
            Assert.InRange(type.Set(name.Text, name.Style, name.Size).Size.Y, 0, line * words + 1);
        }
    }
}
