namespace Mewbay.Engine;

/// Files whose content may have changed. However often that happens in a tick, each is written once, at its end, and only
/// when it says something new. The disk has until the end of the next tick: so long it holds up no picture.
public sealed class Unsaved(World world)
{
    /// While the disk takes nothing, it is asked again this often, in real seconds.
    const double Patience = 1;

    readonly record struct Entry(Func<string> Text, Func<string, string>? Seal);

    readonly Dictionary<string, string> onDisk = [];
    Dictionary<string, Entry> waiting = [],
        underWay = [];
    Task way = Task.CompletedTask;
    double next;

    /// The disk refuses to take files. It is told once; what has changed stays here until the disk takes it.
    public event Action? Refused;

    public bool Refuses => next > 0;

    public bool Any => waiting.Count + underWay.Count > 0;

    /// While set, nothing is written: what belongs together waits for its last part.
    public bool Held;

    /// The text is asked for when the file is written. `seal` is what it goes through on its way to the disk.
    public void Add(string path, Func<string> text, Func<string, string>? seal = null) => waiting[path] = new(text, seal);

    /// What would be in a file by now, if the disk had taken it; none when nothing of it waits.
    public string? Waiting(string path) => waiting.TryGetValue(path, out var entry) || underWay.TryGetValue(path, out entry) ? entry.Text() : null;

    /// Tells what a file holds already.
    public void Know(string path, string text) => onDisk[path] = text;

    internal void Write()
    {
        Finish();
        if (waiting.Count == 0 || Held || world.RealTime < next)
            return;
        (waiting, underWay) = (underWay, waiting);
        var files = new List<(string, string)>();
        foreach (var (path, entry) in underWay)
        {
            var text = entry.Text();
            if (onDisk.GetValueOrDefault(path) == text)
                continue;
            onDisk[path] = text;
            files.Add((path, entry.Seal?.Invoke(text) ?? text));
        }
        way = files.Count > 0 ? world.Platform.Files.Write(files) : Task.CompletedTask;
        if (way.IsCompleted)
            Finish();
    }

    /// Waits until the disk has taken or refused what is under way.
    public void Finish()
    {
        if (underWay.Count == 0)
            return;
        try
        {
            way.GetAwaiter().GetResult();
            next = 0;
        }
        catch (IOException e)
        {
            bool first = !Refuses;
            next = world.RealTime + Patience;
            foreach (var (path, entry) in underWay)
            {
                onDisk.Remove(path);
                waiting.TryAdd(path, entry);
            }
            if (first)
            {
                world.Platform.Log.Fault($"{string.Join(", ", underWay.Keys)} can't be written", e);
                Refused?.Invoke();
            }
        }
        underWay.Clear();
    }
}
