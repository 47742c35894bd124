using System.Text.Json;
using Mewbay.Tests.Data;
using Xunit;

namespace Mewbay.Tests;

public class SavedIdsTests
{
    /// <summary>A save holds numbers only: "the mat 10110 is owned". If that number means another mat one day, the player has lost his.</summary>
    [Fact]
    public void Numbers_in_saves_mean_today_what_they_always_meant()
    {
        var book = new Book();
        var known = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Tables/SavedIds.txt"));
        var now = known
            .Select(line => line.Split(' ')[0])
            .Distinct()
            .SelectMany(table => book[table].Lines.Select(row => $"{table} {row["index"]} {Meaning(row.Row)}"))
            .ToArray();
        string lost = string.Join('\n', known.Except(now).Take(10));
        const string Trap = "Saves would find something else under these numbers, and a goal that was claimed would pay again.";
        Assert.True(lost == "", $"{Trap} What is new stands at the end of its list.\n{lost}");
        Assert.True(now.Length == known.Length, $"Saves will know what is new. Add to SavedIds.txt:\n{string.Join('\n', now.Except(known))}");
    }

    /// <summary>Its picture without the number, "mat/jungle", or else the key of its name. Steps of a goal differ only in how far they go.</summary>
    static string Meaning(JsonElement row)
    {
        var texts = row.EnumerateObject().Where(column => column.Value.ValueKind == JsonValueKind.String).ToArray();
        string? Text(string column) =>
            texts.Where(x => x.Name.EndsWith(column, StringComparison.OrdinalIgnoreCase)).Select(x => x.Value.GetString()).FirstOrDefault();
        return Text("img_num") is { } picture ? string.Concat(picture.Where(c => c != '-' && !char.IsDigit(c)))
            : row.TryGetProperty("Achievement_Quest_Max_Count", out var target) ? $"{Text("content")} {target}"
            : Text("name") ?? Text("content")!;
    }
}
