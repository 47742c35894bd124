using System.Collections.Concurrent;
using System.Text;
using System.Text.RegularExpressions;

namespace Mewbay.Engine;

/// <summary>The player's files, by paths such as "Save/JsonData_13_Guest.json".</summary>
public interface IFiles
{
    bool Has(string path);

    /// <summary>None when there is no such file. Throws an IOException when the disk doesn't give it back.</summary>
    string? Read(string path);

    /// <summary>Replaces all the files in one step: whoever reads them, even after a crash, finds the old texts or the new ones.
    /// The task ends when they are on disk, or with an IOException: a FileNotFoundException when older files have vanished,
    /// without which these would say nothing. The texts are asked for on the way to the disk, perhaps on another thread.</summary>
    Task Write(IEnumerable<(string Path, string Text)> files);

    /// <summary>Gives a file another name; false when the disk doesn't let it go.</summary>
    bool Move(string path, string to);

    /// <summary>Where the player finds a file or a folder.</summary>
    string Place(string path) => path;
}

public static class FilesExtensions
{
    public static Task Write(this IFiles files, string path, string text) => files.Write([(path, text)]);

    /// <summary>Keeps a file that can't be read, and tells what became of it.</summary>
    public static string PutAside(this IFiles files, string path) => files.PutAside(path, out _);

    public static string PutAside(this IFiles files, string path, out bool stays)
    {
        var name = files.NameAside(path);
        stays = !files.Move(path, name);
        return stays ? "It stays where it is" : $"It is kept as {name}";
    }

    public static string NameAside(this IFiles files, string path) => NameAside(path, files.Has);

    /// <summary>A name that nothing has yet: what was kept before may be all that is left of a game.</summary>
    public static string NameAside(string path, Predicate<string> taken)
    {
        var name = path + ".bad";
        for (int n = 2; taken(name); n++)
            name = $"{path}.bad{n}";
        return name;
    }
}

/// <summary>New files are written into a folder of their own. Another name for that folder makes them valid, all at once; then they
/// move to their places.</summary>
public sealed partial class DiskFiles(string folder, ILog log) : IFiles
{
    /// <summary>What a link leads to was never written here.</summary>
    static readonly EnumerationOptions noLinks = new() { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };
    static readonly UTF8Encoding utf8 = new(false);
    readonly string writing = Path.Combine(folder, "writing"),
        written = Path.Combine(folder, "written");

    /// <summary>Who reads waits while files move to their places, but not for the disk to flush.</summary>
    readonly Lock gate = new();

    /// <summary>What is to be written, in order. It has a thread of its own, as all others may be busy drawing.</summary>
    readonly Lazy<BlockingCollection<Task>> desk = new(() =>
    {
        var tasks = new BlockingCollection<Task>();
        new Thread(() =>
        {
            foreach (var task in tasks.GetConsumingEnumerable())
                task.RunSynchronously();
        })
        {
            IsBackground = true,
        }.Start();
        return tasks;
    });

    /// <summary>The files that have been read or written here.</summary>
    readonly HashSet<string> known = [];

    static string In(string folder, string path) => Path.Combine(folder, path.TrimStart('/'));

    /// <summary>Where a file is: after a crash it may not have reached its place yet.</summary>
    string Find(string path) => File.Exists(In(written, path)) ? In(written, path) : In(folder, path);

    public string Place(string path) => Path.GetFullPath(In(folder, path));

    public bool Has(string path)
    {
        lock (gate)
            return File.Exists(Find(path));
    }

    public string? Read(string path)
    {
        try
        {
            lock (gate)
            {
                if (!Has(path))
                    return null;
                known.Add(path);
                return File.ReadAllText(Find(path), utf8);
            }
        }
        catch (UnauthorizedAccessException e)
        {
            throw new IOException(e.Message, e);
        }
    }

    public bool Move(string path, string to)
    {
        try
        {
            lock (gate)
            {
                File.Move(Find(path), In(folder, to));
                known.Remove(path);
            }
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public Task Write(IEnumerable<(string Path, string Text)> files)
    {
        var task = new Task(() =>
        {
            try
            {
                Replace([.. files]);
            }
            catch (Exception e) when (e is AggregateException or UnauthorizedAccessException)
            {
                throw new IOException(e.GetBaseException().Message, e);
            }
        });
        desk.Value.Add(task);
        return task;
    }

    void Replace((string Path, string Text)[] files)
    {
        Insist(Settle);
        lock (gate)
            Miss();
        Insist(() =>
        {
            if (Directory.Exists(writing))
                Directory.Delete(writing, recursive: true);
        });
        // The disk takes its time to flush, so the files wait for it together.
        Parallel.ForEach(files, file => Prepare(In(writing, file.Path), file.Text));
        Insist(() =>
        {
            if (Directory.Exists(writing))
                Directory.Move(writing, written);
            Settle();
        });
        lock (gate)
            known.UnionWith(files.Select(f => f.Path));
    }

    /// <summary>Windows moves nothing that somebody reads, such as a virus scanner or a backup. That is over in a moment.</summary>
    void Insist(Action move)
    {
        for (int tries = OperatingSystem.IsWindows() ? 20 : 1; ; Thread.Sleep(50))
            try
            {
                lock (gate)
                    move();
                return;
            }
            catch (Exception e) when (--tries > 0 && e is (IOException or UnauthorizedAccessException)) { }
    }

    /// <summary>Says once that files are gone.</summary>
    void Miss()
    {
        if (known.FirstOrDefault(path => !Has(path)) is not { } gone)
            return;
        known.Clear();
        throw new FileNotFoundException($"{gone} has vanished");
    }

    static void Prepare(string file, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var stream = new FileStream(file, FileMode.Create, FileAccess.Write);
        stream.Write(utf8.GetBytes(text));
        stream.Flush(flushToDisk: true);
    }

    void Settle()
    {
        if (!Directory.Exists(written))
            return;
        var paths = Directory.GetFiles(written, "*", noLinks).Select(file => Path.GetRelativePath(written, file)).ToLookup(Names().IsMatch);
        foreach (var path in paths[true])
        {
            var place = In(folder, path);
            Directory.CreateDirectory(Path.GetDirectoryName(place)!);
            Carry(In(written, path), place);
        }
        if (!paths[false].Any())
        {
            Directory.Delete(written, recursive: true);
            return;
        }
        var aside = FilesExtensions.NameAside(written, Path.Exists);
        Directory.Move(written, aside);
        log.Say($"{string.Join(", ", paths[false].Take(10))}: the game has no such files. They are kept in {aside}");
    }

    /// <summary>Through a link it may be a way to another drive, which has to hold the whole copy before the original goes.</summary>
    static void Carry(string file, string place)
    {
        if (new DirectoryInfo(Path.GetDirectoryName(place)!).LinkTarget == null)
        {
            File.Move(file, place, overwrite: true);
            return;
        }
        // A link in this place is replaced, not followed.
        File.Delete(place);
        File.Copy(file, place);
        using (var copy = File.OpenHandle(place, access: FileAccess.Write))
            RandomAccess.FlushToDisk(copy);
        File.Delete(file);
    }

    /// <summary>All that the game writes. Nothing else moves to its place: that may be a link to where the player has files of his own.</summary>
    [GeneratedRegex(@"^(preferences\.json|window\.txt|JsonData_00_OptionData\.json|Save[\\/](JsonData_\d\d_\w+|Owed)\.json)(\.bad\d*)?$")]
    private static partial Regex Names();
}

public sealed class MemoryFiles : IFiles
{
    public readonly Dictionary<string, string> All = [];
    public int Writes;

    /// <summary>Provokes a full disk.</summary>
    public bool Full;

    /// <summary>Provokes a disk that takes its time.</summary>
    public Task Way = Task.CompletedTask;

    /// <summary>Provokes a file that can't be read.</summary>
    public string? Broken;

    public bool Has(string path) => All.ContainsKey(path);

    public string? Read(string path) => path == Broken ? throw new IOException("bad sector") : All.GetValueOrDefault(path);

    public Task Write(IEnumerable<(string Path, string Text)> files)
    {
        if (Full)
            return Task.FromException(new IOException("no space left"));
        foreach (var (path, text) in files)
        {
            All[path] = text;
            Writes++;
        }
        return Way;
    }

    public bool Move(string path, string to) => All.Remove(path, out var text) && All.TryAdd(to, text);
}
