namespace Mewbay.Engine;

/// What ships with the game as data, by path without extension: "00_Json/JsonData_13_Guest".
public interface IResources
{
    /// None when there is no such resource.
    string? Text(string path);
}

/// Resources in a folder of JSON files. Folder names are found in any spelling of upper and lower case.
public sealed class ResourceFolder(string folder) : IResources
{
    static readonly EnumerationOptions anyCase = new() { MatchCasing = MatchCasing.CaseInsensitive };

    public string? Text(string path)
    {
        var parts = path.Split('/');
        foreach (var place in Find(folder, parts[..^1]))
        {
            var file = Path.Combine(place, parts[^1] + ".json");
            if (File.Exists(file))
                return File.ReadAllText(file);
        }
        return null;
    }

    static IEnumerable<string> Find(string place, string[] folders) =>
        !Directory.Exists(place) ? []
        : folders.Length == 0 ? [place]
        : Directory.EnumerateDirectories(place, folders[0], anyCase).SelectMany(d => Find(d, folders[1..]));
}
