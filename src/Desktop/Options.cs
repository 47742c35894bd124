using Mewbay.Engine;

namespace Mewbay.Desktop;

/// <summary>What the command line says. Everything has a default that plays the game.</summary>
sealed class Options(string[] args)
{
    public const string Help = """
        Mewbay: a cosy resort, run by and for cats.

          --data DIR       where the game keeps its files
          --backups DIR    a folder for backups, which several machines may share
          --resources DIR  tables, texts, fonts and sounds of the game
          --help           this text
        """;

    public bool AsksForHelp => args.Intersect(["--help", "-h"]).Any();

    public string? this[string name] => Array.IndexOf(args, "--" + name) is >= 0 and var i && i + 1 < args.Length ? args[i + 1] : null;

    /// <summary>The player's files.</summary>
    public string Data =>
        this["data"]
        ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Mewbay");

    /// <summary>Where the player keeps his pictures, unless his files have a place of their own.</summary>
    public string Pictures => this["data"] ?? (Environment.GetFolderPath(Environment.SpecialFolder.MyPictures) is { Length: > 0 } own ? own : Data);

    /// <summary>The players' backups, perhaps those of several machines.</summary>
    public string Backups => this["backups"] ?? Made(Path.Combine(Data, "Backups"));

    /// <summary>A folder that can't be made is missed by whoever needs it.</summary>
    static string Made(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
        return folder;
    }

    public string Resources => this["resources"] ?? ResourceFolder.Nearest;

    /// <summary>Settings stand in the environment, so that no secret is part of the program.</summary>
    public static Settings Settings
    {
        get
        {
            static string Of(string name, string standard) => Environment.GetEnvironmentVariable(name) ?? standard;
            var standard = new Settings();
            return standard with
            {
                SaveKey = Of("MEWBAY_SAVE_KEY", standard.SaveKey),
                DeveloperCode = Of("MEWBAY_DEVELOPER_CODE", standard.DeveloperCode),
                SupportAddress = Of("MEWBAY_SUPPORT", standard.SupportAddress),
                CodeServer = Of("MEWBAY_CODES", standard.CodeServer),
                Page = Of("MEWBAY_PAGE", standard.Page),
                PrivacyPolicy = Of("MEWBAY_PRIVACY", standard.PrivacyPolicy),
                Survey = (Of("MEWBAY_SURVEY_KR", standard.Survey.Korean), Of("MEWBAY_SURVEY", standard.Survey.Others)),
            };
        }
    }
}
