using System.Security.Cryptography;
using System.Text;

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

    static Aes Cipher(string key)
    {
        var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return aes;
    }
}
