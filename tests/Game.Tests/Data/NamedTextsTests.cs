/*
 * Searches the game's sources for text keys passed to the calls in the pattern, and fails if one
 * is missing from the English texts.
 */
using System.Text.RegularExpressions;
using Xunit;

namespace Mewbay.Tests.Data;

public partial class NamedTextsTests
{
    [Fact]
    public void Every_text_that_the_code_names_exists()
    {
        var words = new[] { "Language/01_Text_translation_en", "ShopText/01_Shop_Text_en" }.SelectMany(new Book().Words).Select(x => x.Key).ToHashSet();
        var named = Directory
            .GetFiles(Path.Combine(Book.Root, "src", "Game"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Named().Matches(File.ReadAllText(file)))
            .Select(match => match.Groups[1].Value)
            .ToHashSet();
        // Without this the test would pass on nothing: if the pattern no longer matched, named
        // would be empty and no key could be missing.
        Assert.True(named.Count > 150, $"only {named.Count}");
        Assert.Empty(named.Except(words));
    }

    /// <summary>What is said or shown by its key. One that ends with a dash is only half a key.</summary>
    [GeneratedRegex("""\b(?:Tell|Texts\.Get|Say|Heading|Note|Button|Popup_Message|SetMessage|Explain|new Words)\((?:[^"();]|\([^"()]*\))*"([A-Z][A-Za-z]*(?:_\w+)*_\w*[A-Za-z0-9])""" + "\"")]
    private static partial Regex Named();
}
