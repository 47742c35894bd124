/*
 * Checks how the Typesetter turns a string into placed letters: glyphs, line breaks, tags,
 * shrinking and alignment. Measure tells the room a text needs, Set places its letters in a box,
 * and Letters counts them. The tests mostly hold one of these against another instead of fixed
 * pixel values, so they do not hang on the exact widths of a font. Language is state of the
 * typesetter and has to be set before the call that depends on it.
 */
using System.Numerics;
using Mewbay.Art;
using Mewbay.Engine;
using Xunit;
using Lettering = Mewbay.Engine.Face;

namespace Mewbay.Tests;

public class TextTests
{
    /// <summary>
    /// The fonts are shared by all tests, while each test gets a typesetter of its own, so a
    /// language set in one does not reach the others.
    /// </summary>
    static readonly Fonts fonts = new(Path.Combine(ResourceFolder.Nearest, "fonts"));
    readonly Typesetter type = new(fonts);
    readonly TextStyle style = new(Lettering.Body, 40, Rgba.Black) { Align = default };

    [Theory]
    [InlineData(0, "안녕하세요 12.5K")]
    [InlineData(2, "¿Señor? ¡Sí!")]
    [InlineData(3, "Où ça, Cœur\u202F!")]
    [InlineData(4, "欢迎来到度假村，“按摩”")]
    [InlineData(5, "歡迎來到度假村，「按摩」")]
    [InlineData(6, "Größe, Übung")]
    [InlineData(8, "ねこの温泉へようこそ、髙橋さん")]
    [InlineData(9, "Não, ação")]
    [InlineData(11, "ที่นี่มีน้ำ ฐู ๆ")]
    [InlineData(12, "Ёжик, щука")]
    [InlineData(13, "Những chú mèo ưỡn ẹo")]
    public void Every_language_has_its_letters_and_any_name_in_Korean(int language, string text)
    {
        type.Language = language;
        // Glyph 0 is what a font gives for a character it lacks. The added syllables are there
        // because a player's name may appear in any language.
        foreach (var face in Enum.GetValues<Lettering>())
            Assert.DoesNotContain(type.Set(text + " 뷁쀍햏", style with { Face = face }, default).Letters, l => l.Glyph == 0);
    }

    /// <summary>A line may just be as wide as the widest of the expected lines.</summary>
    [Theory]
    [InlineData(1, "one two |three four")]
    [InlineData(1, "first\n|second")]
    [InlineData(1, "Tide-|Pool")]
    [InlineData(1, "for 1,000 |or -5")]
    [InlineData(0, "손님들은 예쁜 |방을 좋아해요")]
    [InlineData(3, "Où ça |tout ça ?")]
    [InlineData(3, "Touche |« Aménager » |et choisis")]
    [InlineData(8, "りんごが|「二つ」")]
    [InlineData(8, "お客さんが、|カウンターに|少しずつ")]
    [InlineData(8, "クッションを|選びましょう。")]
    [InlineData(8, "一枚の|絵はがきを")]
    [InlineData(4, "苹果12.5K|个好吃")]
    [InlineData(4, "请先选择|第一张|按摩床。")]
    [InlineData(5, "把按摩師|培訓到2級。")]
    [InlineData(11, "เลือก\u200Bเตียง\u200B|นวด\u200Bตัว\u200Bแรก")]
    [InlineData(1, "unbreakab|lylongwor|d")]
    [InlineData(11, "น้ำน้ำน้ำ|น้ำ")]
    public void Lines_break_where_they_may(int language, string expected)
    {
        type.Language = language;
        // At the smallest size the text cannot shrink to fit, so it has to break.
        var style = this.style with { Size = TextStyle.Smallest };
        var lines = expected.Split('|');
        // Spaces and line ends at the end of a line take no part in its width.
        float width = lines.Max(l => type.Measure(l.TrimEnd('\n', ' '), style).X);
        var set = type.Set(string.Concat(lines), style, new(width, 0));
        // A line starts where a letter stands more than half a letter size left of the one before
        // it. The smaller steps back of marks do not count.
        var starts = set.Letters.Where((l, i) => i > 0 && l.At.X < set.Letters[i - 1].At.X - style.Size / 2).Select(l => l.Number);
        // Adds up the letters of all lines but the last. "Tide-|Pool" gives 5 and "one two |three
        // four" gives 8, as the space counts.
        Assert.Equal(lines.SkipLast(1).Aggregate(new List<int> { 0 }, (all, line) => [.. all, all[^1] + type.Letters(line)]).Skip(1), starts);
        Assert.Equal(lines.Length * type.Measure("x", style).Y, set.Size.Y, .1f);
    }

    [Fact]
    public void Marks_stand_with_their_letter_and_count_with_it()
    {
        type.Language = 11;
        Assert.Equal(type.Measure("ท", style).X, type.Measure("ที่", style).X, 1f);
        // Two base letters with their marks make 2, and neither the tags nor the line end add to
        // it.
        Assert.Equal(2, type.Letters("ที่<b>ดี</b>\n"));
        Assert.All(type.Set("ที่", style, default).Letters, l => Assert.Equal(0, l.Number));
    }

    [Fact]
    public void Tags_change_letters_and_cost_none()
    {
        // Holds a colour with bold nested in it, an icon by name, an icon by number, and "<" signs
        // that open no tag and must stay as text.
        var set = type.Set(
            "a<color=#ff0000>b<b>c</b></color>d <sprite name=\"Icon_Apple\"><sprite=1> 1 < 2 <3",
            style with
            {
                Icons = ["honor", "Icon_Churu"],
            },
            default
        );
        Assert.Equal([null, Rgba.Hex("#ff0000"), Rgba.Hex("#ff0000"), null], set.Letters.Take(4).Select(l => l.Color));
        Assert.Equal([false, false, true, false], set.Letters.Take(4).Select(l => l.Bold));
        // Icons are letters without a font. The number counts from 0, so sprite=1 takes
        // "Icon_Churu" from the style's list.
        Assert.Equal(["icon/apple", "icon/catnip"], set.Letters.Where(l => l.Font == null).Select(l => l.Icon));
        // Each # stands for one icon. That makes 16 letters, so the last one is number 15.
        Assert.Equal("abcd ## 1 < 2 <3".Length, set.Letters[^1].Number + 1);
    }

    [Fact]
    public void A_text_shrinks_to_its_box_but_not_below_its_smallest()
    {
        float Size(string text, float width, float height) => type.Set(text, style, new(width, height)).Letters[0].Size;
        // In turn, a text that fits and keeps its 40, one that has to shrink, and one that still
        // does not fit at the smallest size and stops there.
        Assert.Equal(40, Size("short", 400, 60));
        Assert.InRange(Size("rather a long text for this", 440, 60), 29, 39);
        Assert.Equal(TextStyle.Smallest, Size(new string('w', 200), 50, 60));
    }

    [Theory]
    [InlineData("A text that needs several lines, and <b>more</b> than one.", 300)]
    [InlineData("one", 1000)]
    public void A_text_fits_the_box_that_was_measured_for_it(string text, float width)
    {
        // The measured size goes back in as the box. Size must match exactly, as the slightest
        // difference in rounding could make the text shrink or break anew.
        var needs = type.Measure(text, style, width);
        var set = type.Set(text, style, needs);
        Assert.Equal(40, set.Letters[0].Size);
        Assert.Equal(needs, set.Size);
    }

    [Fact]
    public void Centred_lines_leave_no_word_alone()
    {
        const string Text = "All of this was saved for you, so sleep well";
        // Just too narrow for one line. If the text is 400 wide, the box is 380 and the bound 266:
        // centred lines are balanced to about 200 each, while the others fill the first line.
        float width = type.Measure(Text, style).X * .95f;
        Assert.True(type.Set(Text, style with { Align = new(.5f, 0) }, new(width, 0)).Size.X < width * .7f);
        Assert.True(type.Set(Text, style, new(width, 0)).Size.X > width * .7f);
    }

    [Fact]
    public void No_sign_is_left_alone_on_the_last_line()
    {
        type.Language = 4;
        const string Text = "请先选择第一张按摩床，好。";
        // Ten less than the whole line needs, so filling up the first line would push just the end
        // over. At least 3 of the 13 signs have to move down.
        float width = type.Measure(Text, style).X - 10;
        var letters = type.Set(Text, style, new(width, 0)).Letters;
        Assert.InRange(letters.Count(l => l.At.Y > letters[0].At.Y + 1), 3, 8);
    }

    [Fact]
    public void Lines_stand_in_their_box_as_the_style_says()
    {
        var box = new Vector2(500, 200);
        Letter First(Vector2 align) => type.Set("x", style with { Align = align }, box).Letters[0];
        var size = type.Measure("x", style);
        // Places are compared with the corner, which cancels the letter's own offset. With a size
        // of (20, 50), the spare room is (480, 150), and the middle moves by half of it.
        var (corner, middle, end) = (First(default), First(new(.5f)), First(new(1)));
        Assert.Equal(0, Vector2.Distance(box - size, end.At - corner.At), .01f);
        Assert.Equal(0, Vector2.Distance((box - size) / 2, middle.At - corner.At), .01f);
    }
}
