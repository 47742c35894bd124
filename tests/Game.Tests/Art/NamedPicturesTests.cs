/*
 * Holds the picture names used by the game against the pictures that Sprites offers. The first
 * test searches the source code under src/Game for quoted names, so it needs the sources at hand
 * when it runs. The second reads the lines of the story and the tutorial from their tables and
 * compares each speaker's portrait with the look in the guest table.
 */
using System.Text.RegularExpressions;
using Mewbay.Art;
using Mewbay.Game;
using Xunit;
using Line = Mewbay.Game.Line;

namespace Mewbay.Tests;

public partial class NamedPicturesTests
{
    [Fact]
    public void Every_picture_that_the_game_names_exists()
    {
        // Families that share a word are merged first, since a dictionary throws on a second equal
        // key.
        var families = Sprites.Families.GroupBy(family => family.Word).ToDictionary(all => all.Key, all => all.SelectMany(family => family.Names).ToHashSet());
        // Goes line by line, skipping comments. "icon/apple" yields the word icon and the name
        // apple, and pairs whose word is no family, such as parts of a path, are dropped.
        var named = Directory
            .GetFiles(Path.Combine(Resort.Root, "src", "Game"), "*.cs", SearchOption.AllDirectories)
            // The boxes measure whole families.
            .Where(file => !file.EndsWith("Boxes.cs"))
            .SelectMany(File.ReadLines)
            .Where(line => !line.Contains("Boxes.Of("))
            .Where(line => !line.TrimStart().StartsWith("//"))
            .SelectMany(line => Named().Matches(line))
            .Select(match => (Word: match.Groups[1].Value, Name: match.Groups[2].Value))
            .Where(picture => families.ContainsKey(picture.Word))
            .ToHashSet();
        // Without this the test would also pass if the search found nothing at all.
        Assert.True(named.Count > 150, $"only {named.Count}");
        var missing = named.Where(picture => !families[picture.Word].Contains(picture.Name)).ToList();
        Assert.Empty(missing);
    }

    [Fact]
    public void Whoever_speaks_has_a_face_of_his_own()
    {
        new Resort().Open();
        var lines = Json_Special_Story.instance.Rows.Select(Line.Of).Concat(Json_Tutorial_New.instance.Rows.Select(Line.Of)).ToArray();
        Assert.Empty(lines.Select(line => line.Picture["portrait/".Length..]).Except(Sprites.Families.Single(family => family.Word == "portrait").Names));
        var guests = Json_Guest.instance.Rows.Where(row => row.IsSpecial).ToDictionary(row => row.Guest_Name, row => row.Look);
        // The portrait has to begin with the guest's look, so endings after it are allowed.
        // Speakers who are not special guests are passed over here.
        var wrong = lines.Where(line => guests.TryGetValue(line.Name, out var look) && !line.Picture.StartsWith($"portrait/{look}"))
            .Select(line => $"{line.Words}: {line.Name} has {line.Picture}")
            .ToArray();
        Assert.True(wrong.Length == 0, $"Line.portraits must list the faces of the cast in Dialogues.cs:\n{string.Join('\n', wrong)}");
    }

    /// <summary>What ends with a dash is only half a name, and a box is that of a whole family.</summary>
    [GeneratedRegex("(?<!Boxes\\.Of\\()\"([a-z]+)/([a-z0-9_-]*[a-z0-9])\"")]
    private static partial Regex Named();
}
