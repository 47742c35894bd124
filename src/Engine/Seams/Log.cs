namespace Mewbay.Engine;

public interface ILog
{
    /// <summary>Faults are thrown where they happen instead of being written down: right for tests, wrong for players.</summary>
    bool Throws => false;
    void Say(string line);
    void Fault(string what, Exception? cause = null);
}

/// <summary>For tests: remembers what was said and lets no fault pass.</summary>
public sealed class StrictLog : ILog
{
    public readonly List<string> Lines = [];

    public bool Throws => true;

    public void Say(string line) => Lines.Add(line);

    public void Fault(string what, Exception? cause = null) => Lines.Add(cause == null ? what : $"{what}: {cause.Message}");
}

/// <summary>Writes lines with their time, and the whole cause of a fault. What can't be written down is let go: a log ends no game.</summary>
public sealed class TextLog(TextWriter writer) : ILog
{
    public void Say(string line)
    {
        lock (writer)
        {
            try
            {
                writer.WriteLine($"{DateTime.Now:HH:mm:ss} {line}");
                writer.Flush();
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or ObjectDisposedException) { }
        }
    }

    public void Fault(string what, Exception? cause = null) => Say(cause == null ? what : $"{what}: {cause}");
}
