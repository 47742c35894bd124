using System.Security.Cryptography;
using System.Text;

namespace Mewbay.Tests;

/// <summary>The sealed form of a save, written down a second time: what players have on disk must stay readable.</summary>
static class Envelope
{
    const string Key = "quietLampOrchard";

    public static string Close(string text, string key = Key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.ASCII.GetBytes(key);
        aes.GenerateIV();
        using var cipher = aes.CreateEncryptor();
        var plain = Encoding.UTF8.GetBytes(text);
        return Convert.ToBase64String([.. aes.IV, .. cipher.TransformFinalBlock(plain, 0, plain.Length)]);
    }

    public static string Open(string text)
    {
        var all = Convert.FromBase64String(text);
        using var aes = Aes.Create();
        (aes.Key, aes.IV) = (Encoding.ASCII.GetBytes(Key), all[..16]);
        using var cipher = aes.CreateDecryptor();
        return Encoding.UTF8.GetString(cipher.TransformFinalBlock(all, 16, all.Length - 16));
    }
}
