using Mewbay.Engine;

namespace Mewbay.Desktop;

/// What the command line says. Everything has a default that plays the game.
sealed class Options(string[] args)
{
    public string? this[string name] => Array.IndexOf(args, "--" + name) is >= 0 and var i && i + 1 < args.Length ? args[i + 1] : null;

    /// The player's files.
    public string Data =>
        this["data"]
        ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Mewbay");

    public string Resources => this["resources"] ?? Find("resources");

    /// Beside the program, or further up while the game is being made.
    static string Find(string folder)
    {
        for (var at = AppContext.BaseDirectory; at != null; at = Path.GetDirectoryName(at.TrimEnd(Path.DirectorySeparatorChar)))
            if (Directory.Exists(Path.Combine(at, folder, "fonts")))
                return Path.Combine(at, folder);
        throw new DirectoryNotFoundException($"the folder {folder} is missing beside the program");
    }

    /// Settings stand in the environment, so that no secret is part of the program.
    public static Settings Settings
    {
        get
        {
            var standard = new Settings();
            return standard with
            {
                SaveKey = Environment.GetEnvironmentVariable("MEWBAY_SAVE_KEY") ?? standard.SaveKey,
                DeveloperCode = Environment.GetEnvironmentVariable("MEWBAY_DEVELOPER_CODE") ?? standard.DeveloperCode,
                SupportAddress = Environment.GetEnvironmentVariable("MEWBAY_SUPPORT") ?? standard.SupportAddress,
            };
        }
    }
}
