namespace Mewbay.Engine;

/// Files whose content has changed. However often that happens in a tick, each is written once, at its end.
public sealed class Unsaved(World world)
{
    /// While the disk takes nothing, it is asked again this often, in real seconds.
    const double Patience = 1;

    readonly Dictionary<string, Func<string>> files = [];
    double next;

    /// The disk has refused to take files. It is told once; what has changed stays here until the disk takes it.
    public event Action? Refused;

    public bool Any => files.Count > 0;

    /// The text is asked for when the file is written.
    public void Add(string path, Func<string> text) => files[path] = text;

    internal void Write()
    {
        if (!Any || world.RealTime < next)
            return;
        try
        {
            world.Platform.Files.Write([.. files.Select(file => (file.Key, file.Value()))]);
            files.Clear();
            next = 0;
        }
        catch (IOException e)
        {
            bool first = next == 0;
            next = world.RealTime + Patience;
            if (!first)
                return;
            world.Platform.Log.Fault($"{string.Join(", ", files.Keys)} can't be written", e);
            Refused?.Invoke();
        }
    }
}
