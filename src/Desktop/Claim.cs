namespace Mewbay.Desktop;

/// <summary>The player's folder belongs to one running game: of two, the later save would win. The system takes the claim back,
/// however the game ends.</summary>
static class Claim
{
    const string File = "running";

    /// <summary>How long a game that is just ending may take for its last save.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    /// <summary>What Windows, Linux and macOS answer when somebody else holds a file.</summary>
    static readonly int[] held = [32, 11, 35];

    /// <summary>False when another game has the folder. Where nothing can be written there is nothing to claim either.</summary>
    public static bool Take(string folder, out FileStream? claim)
    {
        claim = null;
        for (var end = DateTime.UtcNow + patience; ; Thread.Sleep(100))
            try
            {
                Directory.CreateDirectory(folder);
                claim = new(Path.Combine(folder, File), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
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
}
