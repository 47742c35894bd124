/*
 * Asks the operating system anew at each call and keeps nothing. Windows names its language
 * through a native call, other systems through environment variables.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using Mewbay.Engine;

namespace Mewbay.Desktop;

/// <summary>What this machine is and which language it speaks.</summary>
static partial class ThisMachine
{
    const int LongestLocale = 85;

    /// <summary>"de_DE", "zh-TW". Where nothing is set, English.</summary>
    public static string Language
    {
        get
        {
            if (OperatingSystem.IsWindows())
            {
                var name = new char[LongestLocale];
                // The returned length counts the closing zero: 6 for "de-DE", of which 5 are kept.
                // A failed call returns 0 and gives an empty text.
                return new string(name, 0, Math.Max(0, GetUserDefaultLocaleName(name, name.Length) - 1));
            }
            var set = new[] { "LC_ALL", "LC_MESSAGES", "LANG" }
                .Select(Environment.GetEnvironmentVariable)
                .FirstOrDefault(l => !string.IsNullOrEmpty(l));
            // Drops encoding and variant: "de_DE.UTF-8" becomes "de_DE".
            return set?.Split('.', '@')[0] ?? "en";
        }
    }

    /// <summary>
    /// The shift turns bytes into mebibytes: 8 GiB arrive as 8192.
    /// </summary>
    public static Machine Machine =>
        new(
            RuntimeInformation.OSArchitecture.ToString(),
            RuntimeInformation.OSDescription,
            Battery,
            GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20
        );

    /// <summary>Only Linux tells it in a file.</summary>
    static float Battery
    {
        get
        {
            const string supplies = "/sys/class/power_supply";
            try
            {
                // The first supply with a capacity file decides; "87" becomes 0.87.
                foreach (var supply in Directory.Exists(supplies) ? Directory.GetDirectories(supplies) : [])
                    if (Path.Combine(supply, "capacity") is var file && File.Exists(file))
                        return float.Parse(File.ReadAllText(file), CultureInfo.InvariantCulture) / 100;
            }
            catch (Exception e) when (e is IOException or FormatException or UnauthorizedAccessException) { }
            // Without a battery, or with one that can't be read, the charge counts as full.
            return 1;
        }
    }

    [LibraryImport("kernel32.dll", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int GetUserDefaultLocaleName([Out] char[] name, int length);
}
