namespace Mewbay.Engine;

/// <summary>What ships with the game as data, by path without extension: "00_Json/JsonData_13_Guest".</summary>
public interface IResources
{
    /// <summary>None when there is no such resource.</summary>
    string? Text(string path);
}

/// <summary>Resources in a folder of JSON files. Folder names are found in any spelling of upper and lower case.</summary>
public sealed class ResourceFolder(string folder) : IResources
{
    static readonly EnumerationOptions anyCase = new() { MatchCasing = MatchCasing.CaseInsensitive };
    readonly Dictionary<string, string[]> places = [];

    /// <summary>The folder beside the program, or above it while the game is being made.</summary>
    public static string Nearest
    {
        get
        {
            for (var place = AppContext.BaseDirectory; place != null; place = Path.GetDirectoryName(place))
                if (Directory.Exists(Path.Combine(place, "resources/fonts")))
                    return Path.Combine(place, "resources");
            throw new DirectoryNotFoundException("the folder resources is missing beside the program");
        }
    }

    public string? Text(string path)
    {
        int slash = path.LastIndexOf('/');
        var parent = path[..Math.Max(0, slash)];
        if (!places.TryGetValue(parent, out var found))
            places[parent] = found = [.. Find(folder, parent.Split('/', StringSplitOptions.RemoveEmptyEntries))];
        foreach (var place in found)
        {
            var file = Path.Combine(place, path[(slash + 1)..] + ".json");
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
