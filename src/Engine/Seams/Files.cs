using System.Text;

namespace Mewbay.Engine;

/// The player's files, by paths such as "Save/JsonData_13_Guest.json".
public interface IFiles
{
    /// None when there is no such file.
    string? Read(string path);

    /// Replaces the file in one step: whoever reads it finds the old text or the new one, never half of it.
    /// Throws an IOException when that isn't possible; the old file then stands.
    void Write(string path, string text);

    void Delete(string path);

    /// Gives a file another name, over whatever had it.
    void Move(string path, string to);
}

public sealed class DiskFiles(string folder) : IFiles
{
    static readonly UTF8Encoding utf8 = new(false);

    string Full(string path) => Path.Combine(folder, path.TrimStart('/'));

    public string? Read(string path) => File.Exists(Full(path)) ? File.ReadAllText(Full(path), utf8) : null;

    public void Write(string path, string text)
    {
        string file = Full(path),
            fresh = file + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        try
        {
            using (var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write))
            {
                stream.Write(utf8.GetBytes(text));
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, file, overwrite: true);
        }
        catch (UnauthorizedAccessException e)
        {
            throw new IOException(e.Message, e);
        }
    }

    public void Delete(string path) => File.Delete(Full(path));

    public void Move(string path, string to)
    {
        if (File.Exists(Full(path)))
            File.Move(Full(path), Full(to), overwrite: true);
    }
}

public sealed class MemoryFiles : IFiles
{
    public readonly Dictionary<string, string> All = [];
    public int Writes;

    /// Provokes a full disk.
    public bool Full;

    public string? Read(string path) => All.GetValueOrDefault(path);

    public void Write(string path, string text)
    {
        if (Full)
            throw new IOException("no space left");
        All[path] = text;
        Writes++;
    }

    public void Delete(string path) => All.Remove(path);

    public void Move(string path, string to)
    {
        if (All.Remove(path, out var text))
            All[to] = text;
    }
}
