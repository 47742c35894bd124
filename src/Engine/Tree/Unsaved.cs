namespace Mewbay.Engine;

/// <summary>Files whose content may have changed. However often that happens in a tick, each is written once, at its end, and only
/// when it says something new. The disk works behind the game's back: what changes while it is busy goes into the next write,
/// all of it as it stands at the end of one tick.</summary>
public sealed class Unsaved(World world)
{
    /// <summary>While the disk takes nothing, it is asked again this often, in real seconds.</summary>
    const double Patience = 1;

    /// <summary>A file's text, asked for when it is written, and what that goes through on its way to the disk.</summary>
    readonly record struct Entry(Func<string> Text, Func<string, string>? Seal);

    readonly record struct Written(string Text, Func<string, string>? Seal)
    {
        public string Sealed => Seal?.Invoke(Text) ?? Text;
    }

    readonly Dictionary<string, Written> onDisk = [];
    Dictionary<string, Entry> waiting = [],
        underWay = [];
    Task way = Task.CompletedTask;
    double next;

    /// <summary>The disk refuses to take files. It is told once; what has changed stays here until the disk takes it.</summary>
    public event Action? Refused;

    public bool Refuses => next > 0;

    public bool Any => waiting.Count + underWay.Count > 0;

    /// <summary>While set, nothing is written: what belongs together waits for its last part.</summary>
    public bool Held;

    public void Add(string path, Func<string> text, Func<string, string>? seal = null) => waiting[path] = new(text, seal);

    /// <summary>What would be in a file by now, if the disk had taken it; none when nothing of it waits.</summary>
    public string? Waiting(string path) => waiting.TryGetValue(path, out var entry) || underWay.TryGetValue(path, out entry) ? entry.Text() : null;

    /// <summary>Tells what a file holds already.</summary>
    public void Know(string path, string text, Func<string, string>? seal = null) => onDisk[path] = new(text, seal);

    /// <summary>The end of a tick. It never waits for the disk.</summary>
    internal void Write()
    {
        if (!way.IsCompleted)
            return;
        Settle();
        if (world.RealTime >= next)
            Begin();
    }

    /// <summary>Waits until the disk has taken or refused everything.</summary>
    public void Finish()
    {
        Settle();
        // What changed meanwhile; and once more everything, should it turn out that the files have vanished.
        for (int i = 0; i < 2; i++)
        {
            Begin();
            Settle();
        }
    }

    void Begin()
    {
        if (Held || waiting.Count == 0)
            return;
        (waiting, underWay) = (underWay, waiting);
        var files = new List<KeyValuePair<string, Written>>();
        foreach (var (path, entry) in underWay)
        {
            var file = new Written(entry.Text(), entry.Seal);
            if (onDisk.GetValueOrDefault(path).Text == file.Text)
                continue;
            onDisk[path] = file;
            files.Add(new(path, file));
        }
        way = files.Count > 0 ? world.Platform.Files.Write(files.Select(f => (f.Key, f.Value.Sealed))) : Task.CompletedTask;
        if (way.IsCompleted)
            Settle();
    }

    /// <summary>Waits for what is under way, and learns what has become of it.</summary>
    void Settle()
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
            Keep(e is FileNotFoundException);
            if (!Refuses)
            {
                world.Platform.Log.Fault($"{string.Join(", ", underWay.Keys)} can't be written", e);
                Refused?.Invoke();
            }
            next = world.RealTime + Patience;
        }
        underWay.Clear();
    }

    /// <summary>What the disk didn't take waits again. If files have vanished, so does all that was ever there.</summary>
    void Keep(bool everything)
    {
        foreach (var (path, entry) in underWay)
            if (onDisk.Remove(path))
                waiting.TryAdd(path, entry);
        if (!everything)
            return;
        foreach (var (path, file) in onDisk)
            waiting.TryAdd(path, new(() => file.Text, file.Seal));
        onDisk.Clear();
    }
}
