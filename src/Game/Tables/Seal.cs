using System.Security.Cryptography;
using System.Text;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Saves are sealed against curiosity, not against attack: what comes out of an opened one is still unchecked input.</summary>
static class Seal
{
    const int Start = 16;

    public static string Close(string text, string key)
    {
        using var aes = Cipher(key);
        var start = RandomNumberGenerator.GetBytes(Start);
        return Convert.ToBase64String([.. start, .. aes.EncryptCbc(Encoding.UTF8.GetBytes(text), start)]);
    }

    /// <summary>Throws a FormatException or a CryptographicException when the text wasn't sealed with this key.</summary>
    public static string Open(string text, string key)
    {
        using var aes = Cipher(key);
        var all = Convert.FromBase64String(text);
        if (all.Length <= Start)
            throw new FormatException("too short for a sealed text");
        return Encoding.UTF8.GetString(aes.DecryptCbc(all.AsSpan(Start), all.AsSpan(0, Start)));
    }

    /// <summary>Ends the game before a wrong key can put the player's saves aside as damaged.</summary>
    public static void Check(Platform platform)
    {
        const string Mark = "Seal";
        var key = Encoding.UTF8.GetBytes(platform.Settings.SaveKey);
        if (key.Length != Start)
            throw new InvalidOperationException($"MEWBAY_SAVE_KEY has {key.Length} letters instead of {Start}. No save was touched.");
        // Enough to tell two keys apart, and far too little to guess one.
        string mark = Convert.ToHexString(SHA256.HashData(key)[..2]);
        var preferences = platform.Preferences;
        string before = preferences.Text(Mark);
        if (before != "" && before != mark)
            throw new InvalidOperationException("MEWBAY_SAVE_KEY isn't the key that these saves were sealed with. None was touched.");
        if (before == "" && Opens(platform))
            preferences.Set(Mark, mark);
    }

    /// <summary>The player's profile, or there is none yet.</summary>
    static bool Opens(Platform platform)
    {
        try
        {
            if (platform.Files.Read(JsonManager.SavePath + "/JsonData_00_UserData.json") is { } text)
                Open(text, platform.Settings.SaveKey);
            return true;
        }
        catch (Exception e) when (e is IOException or CryptographicException or FormatException)
        {
            return false;
        }
    }

    static Aes Cipher(string key)
    {
        var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return aes;
    }
}
