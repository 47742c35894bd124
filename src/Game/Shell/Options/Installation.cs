using System.Security.Cryptography;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What is installed here, and the names that it has drawn for itself. They tell nothing of the machine, and none leads to
/// another.</summary>
public static class Installation
{
    public static string Version => typeof(Installation).Assembly.GetName().Version!.ToString(3);

    // Neither 0 and o nor 1 and l, so that a code survives being written down.
    const string Letters = "abcdefghijkmnpqrstuvwxyz23456789";

    /// <summary>By which help, codes and advertising know the player.</summary>
    public static string Id => Drawn("InstallationId", () => Guid.NewGuid().ToString("N"));

    /// <summary>By which the player's backup is found.</summary>
    public static string BackupCode =>
        Drawn("BackupCode", () => string.Join('-', Enumerable.Range(0, 4).Select(_ => RandomNumberGenerator.GetString(Letters, 4))));

    static string Drawn(string name, Func<string> draw)
    {
        var preferences = World.Current.Platform.Preferences;
        if (!preferences.Has(name))
            preferences.Set(name, draw());
        return preferences.Text(name);
    }
}
