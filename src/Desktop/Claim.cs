using System.Security.Cryptography;
using System.Text;

namespace Mewbay.Desktop;

/// <summary>The player's folder belongs to one running game: of two, the later save would win. The system takes the claim back,
/// however the game ends.</summary>
sealed class Claim : IDisposable
{
    /// <summary>How long a game that is just ending may take for its last save.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    /// <summary>What Windows, Linux and macOS answer when somebody else holds a file.</summary>
    static readonly int[] held = [32, 11, 35];

    readonly List<FileStream> files = [];

    /// <summary>One file lies in the folder, for other machines that share it. The other stays when the folder is deleted and made anew.</summary>
    static string[] Files(string folder)
    {
        var name = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
        return
        [
            Path.Combine(folder, "running"),
            Path.Combine(Path.GetTempPath(), "mewbay-" + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)))),
        ];
    }

    /// <summary>None when another game has the folder. Where nothing can be written there is nothing to claim either.</summary>
    public static Claim? Take(string folder)
    {
        var claim = new Claim();
        if (Array.TrueForAll(Files(folder), claim.Add))
            return claim;
        claim.Dispose();
        return null;
    }

    bool Add(string file)
    {
        for (var end = DateTime.UtcNow + patience; ; Thread.Sleep(100))
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                files.Add(new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose));
                return true;
            }
            catch (IOException e) when (held.Contains(e.HResult & 0xFFFF))
            {
                if (DateTime.UtcNow > end)
                    return false;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                return true;
            }
    }

    public void Dispose() => files.ForEach(file => file.Dispose());
}
