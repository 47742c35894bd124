using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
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

    /// <summary>Whether the key is that of the saves. One that opens proves it. Where none does although some are sealed, it is the key: they would
    /// all be put aside as damaged.</summary>
    public static bool Fits(Platform platform, IEnumerable<string> saves)
    {
        string key = platform.Settings.SaveKey;
        bool fits = Encoding.UTF8.GetByteCount(key) == Start;
        foreach (var save in saves)
            try
            {
                if (platform.Files.Read(save) is not { } text)
                    continue;
                using var records = JsonDocument.Parse(Open(text, key));
                return true;
            }
            catch (Exception e) when (e is CryptographicException or JsonException)
            {
                fits = false;
            }
            catch (Exception e) when (e is IOException or FormatException) { }
        return fits;
    }

    static Aes Cipher(string key)
    {
        var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return aes;
    }
}
