namespace Mewbay.Engine;

/// Files whose content may have changed. However often that happens in a tick, each is written once, at its end, and only
/// when it says something new.
public sealed class Unsaved(World world)
{
    /// While the disk takes nothing, it is asked again this often, in real seconds.
    const double Patience = 1;

    readonly record struct Entry(Func<string> Text, Func<string, string>? Seal);

    readonly Dictionary<string, Entry> waiting = [];
    readonly Dictionary<string, string> onDisk = [];
    double next;

    /// The disk refuses to take files. It is told once; what has changed stays here until the disk takes it.
    public event Action? Refused;

    public bool Any => waiting.Count > 0;

    /// The text is asked for when the file is written. `seal` is what it goes through on its way to the disk.
    public void Add(string path, Func<string> text, Func<string, string>? seal = null) => waiting[path] = new(text, seal);

    /// What would be in a file by now, if the disk had taken it; none when nothing of it waits.
    public string? Waiting(string path) => waiting.TryGetValue(path, out var entry) ? entry.Text() : null;

    /// Tells what a file holds already.
    public void Know(string path, string text) => onDisk[path] = text;

    internal void Write()
    {
        if (!Any || world.RealTime < next)
            return;
        var changed = waiting.Select(w => (Path: w.Key, Text: w.Value.Text())).Where(f => onDisk.GetValueOrDefault(f.Path) != f.Text).ToList();
        try
        {
            if (changed.Count > 0)
                world.Platform.Files.Write([.. changed.Select(f => (f.Path, waiting[f.Path].Seal?.Invoke(f.Text) ?? f.Text))]);
        }
        catch (IOException e)
        {
            bool first = next == 0;
            next = world.RealTime + Patience;
            if (!first)
                return;
            world.Platform.Log.Fault($"{string.Join(", ", changed.Select(f => f.Path))} can't be written", e);
            Refused?.Invoke();
            return;
        }
        foreach (var (path, text) in changed)
            onDisk[path] = text;
        waiting.Clear();
        next = 0;
    }
}
