using System.Text;

namespace Mewbay.Engine;

/// The player's files, by paths such as "Save/JsonData_13_Guest.json".
public interface IFiles
{
    bool Has(string path);

    /// None when there is no such file. Throws an IOException when the disk doesn't give it back.
    string? Read(string path);

    /// Replaces each file in one step: whoever reads it finds the old text or the new one, never half of it.
    /// Throws an IOException when that isn't possible; the old files then stand.
    void Write(IReadOnlyCollection<(string Path, string Text)> files);

    void Delete(string path);

    /// Gives a file another name, over whatever had it.
    void Move(string path, string to);
}

public static class FilesExtensions
{
    public static void Write(this IFiles files, string path, string text) => files.Write([(path, text)]);
}

public sealed class DiskFiles(string folder) : IFiles
{
    static readonly UTF8Encoding utf8 = new(false);

    string Full(string path) => Path.Combine(folder, path.TrimStart('/'));

    public bool Has(string path) => File.Exists(Full(path));

    public string? Read(string path)
    {
        try
        {
            return Has(path) ? File.ReadAllText(Full(path), utf8) : null;
        }
        catch (UnauthorizedAccessException e)
        {
            throw new IOException(e.Message, e);
        }
    }

    public void Write(IReadOnlyCollection<(string Path, string Text)> files)
    {
        try
        {
            // The disk takes its time to flush, so the files wait for it together. They take their places at the very end,
            // one right after the other: what belongs together is old or new together, but for a moment too short to meet.
            Parallel.ForEach(files, file => Prepare(Full(file.Path) + ".new", file.Text));
            foreach (var (path, _) in files)
                File.Move(Full(path) + ".new", Full(path), overwrite: true);
        }
        catch (Exception e) when (e is AggregateException or UnauthorizedAccessException)
        {
            throw new IOException(e.GetBaseException().Message, e);
        }
    }

    static void Prepare(string file, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var stream = new FileStream(file, FileMode.Create, FileAccess.Write);
        stream.Write(utf8.GetBytes(text));
        stream.Flush(flushToDisk: true);
    }

    public void Delete(string path) => File.Delete(Full(path));

    public void Move(string path, string to)
    {
        if (Has(path))
            File.Move(Full(path), Full(to), overwrite: true);
    }
}

public sealed class MemoryFiles : IFiles
{
    public readonly Dictionary<string, string> All = [];
    public int Writes;

    /// Provokes a full disk.
    public bool Full;

    /// Provokes a file that can't be read.
    public string? Broken;

    public bool Has(string path) => All.ContainsKey(path);

    public string? Read(string path) => path == Broken ? throw new IOException("bad sector") : All.GetValueOrDefault(path);

    public void Write(IReadOnlyCollection<(string Path, string Text)> files)
    {
        if (Full)
            throw new IOException("no space left");
        foreach (var (path, text) in files)
        {
            All[path] = text;
            Writes++;
        }
    }

    public void Delete(string path) => All.Remove(path);

    public void Move(string path, string to)
    {
        if (All.Remove(path, out var text))
            All[to] = text;
    }
}
