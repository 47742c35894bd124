/*
 * Checks how a Typesetter turns text into placed glyphs: that the fonts cover sample texts, where
 * lines break, that tags take no room, and how text shrinks to its box. Each test passes text
 * through Fit or Measure in a style of size 40 and looks at the result. The fonts are loaded once
 * for the class, while xunit makes a new typesetter for each case, so a Language set in one case
 * doesn't reach the next.
 */
using System.Numerics;
using Mewbay.Art;
using Mewbay.Engine;
using Xunit;
using Lettering = Mewbay.Engine.Face;

namespace Mewbay.Tests;

public class TypesetterTests
{
    static readonly Fonts fonts = new(Path.Combine(Resort.Root, "resources", "fonts"));
    readonly Typesetter type = new(fonts);
    readonly TextStyle style = new(Lettering.Body, 40, Rgba.Black);

    SetText Set(string text, float width = 10000, float height = 10000) => type.Fit(text, style, new(width, height));

    /// <summary>
    /// Divides the height of the set text by that of one line, 1.26 times the size really used, so
    /// the count holds after shrinking too. At size 40 a line is 50.4 high, and 100.8 gives 2.
    /// </summary>
    static int Lines(SetText set) => (int)MathF.Round(set.Size.Y / (set.FontSize * 1.26f));

    [Theory]
    [InlineData(0, "안녕하세요 뷁")]
    [InlineData(1, "Purr & café")]
    [InlineData(4, "欢迎来到度假村")]
    [InlineData(5, "歡迎來到度假村")]
    [InlineData(8, "ねこの温泉へようこそ")]
    [InlineData(11, "ที่นี่มีน้ำ")]
    [InlineData(12, "Ёжик, привет")]
    [InlineData(13, "Chào mừng đến với")]
    public void Every_language_has_glyphs_for_its_letters(int language, string text)
    {
        type.Language = language;
        // Glyph 0 is what a font shows for a character it lacks, so one of them in any face fails
        // the case.
        foreach (var face in Enum.GetValues<Lettering>())
            Assert.DoesNotContain(type.Fit(text, style with { Face = face }, new(9999, 100)).Glyphs, g => g.Glyph == 0);
    }

    [Fact]
    public void Marks_of_Thai_stand_over_their_letter_and_not_behind_it()
    {
        type.Language = 11;
        // The second text has two marks more than the first, yet may differ in width by no more
        // than 1.
        Assert.Equal(type.Measure("ท", style).X, type.Measure("ที่", style).X, 1f);
    }

    [Theory]
    [InlineData("one two three four", 200, 2)]
    [InlineData("ねこのおんせんへようこそ", 250, 2)]
    [InlineData("first\nsecond", 10000, 2)]
    [InlineData("ยินดี\u200bต้อนรับ\u200bสู่\u200bรีสอร์ต", 300, 2)]
    [InlineData("unbreakablylongword", 100, 1)]
    public void Lines_break_where_they_may(string text, float width, int lines)
    {
        // The first letter tells the language: "o" gives 1, "ね" lies above U+3000 and gives 8, and
        // Thai lies between the two and gives 11.
        type.Language =
            text[0] > 'z'
                ? text[0] > '\u3000'
                    ? 8
                    : 11
                : 1;
        // Smallest is 1 so that the long word has room to shrink into a width of 100 and stay on
        // one line.
        Assert.Equal(lines, Lines(type.Fit(text, style with { Smallest = 1 }, new(width, 10000))));
    }

    [Fact]
    public void Tags_colour_and_show_icons_but_take_no_room_and_no_time()
    {
        var set = Set("a<color=#ff0000>b</color>c <sprite name=\"Icon_Apple\"> < 5");
        Assert.Equal(Rgba.Hex("#ff0000"), set.Glyphs[1].Color);
        Assert.Null(set.Glyphs[2].Color);
        Assert.Equal("icon/apple", Assert.Single(set.Glyphs, g => g.Icon != "").Icon);
        // Letter counts only what is read: the characters of the colour tag between a and b don't
        // move b from 1.
        Assert.Equal([0, 1, 2], set.Glyphs.Take(3).Select(g => g.Letter));
        Assert.Equal(type.Measure("abc", style), type.Measure("a<color=#ff0000>b</color>c", style));
    }

    [Fact]
    public void A_text_shrinks_to_its_box_but_not_below_its_smallest()
    {
        Assert.Equal(40, Set("short", 400, 60).FontSize);
        Assert.InRange(Set("rather a long text for this", 300, 60).FontSize, 24, 39);
        // Two hundred letters can't fit here, so the size stops at the smallest that the style
        // allows by itself.
        Assert.InRange(Set(new string('w', 200), 50, 60).FontSize, 22, 25);
    }
}
