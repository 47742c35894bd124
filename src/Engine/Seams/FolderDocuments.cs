using System.Text;

namespace Mewbay.Engine;

/// <summary>Documents as files in a folder, which the player may keep on a synced drive or on another machine. It isn't made when it's
/// missing: then that drive is away, and whatever went there would stay here. Others may write there too: a link that they have
/// laid leads to no other file of the player's.</summary>
public sealed class FolderDocuments(string folder, Action<Action> onGameThread) : IDocumentStore
{
    public string Place => Path.GetFullPath(folder);

    public void Read(string collection, string name, Action<DocumentAnswer> answer) =>
        Work(answer, collection, name, file => File.Exists(file) ? File.ReadAllText(file) : null);

    public void Write(string collection, string name, string text, Action<DocumentAnswer> answer) => Work(answer, collection, name, file =>
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            Replace(file, text);
            return text;
        });

    public void Delete(string collection, string name, Action<DocumentAnswer> answer) => Work(answer, collection, name, file =>
        {
            File.Delete(file);
            return null;
        });

    /// <summary>The old document stands until the new one is complete.</summary>
    static void Replace(string file, string text)
    {
        var fresh = file + ".new";
        try
        {
            File.Delete(fresh);
            using (var stream = new FileStream(fresh, FileMode.CreateNew, FileAccess.Write))
            {
                stream.Write(Encoding.UTF8.GetBytes(text));
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, file, overwrite: true);
        }
        catch (IOException)
        {
            // Half a document would only take up what little room there is.
            File.Delete(fresh);
            throw;
        }
    }

    /// <summary>On a thread of its own: a drive that doesn't answer holds up nobody else.</summary>
    void Work(Action<DocumentAnswer> answer, string collection, string name, Func<string, string?> work)
    {
        new Thread(() =>
        {
            var result = Try(Path.Combine(folder, collection, name + ".json"), name, work);
            onGameThread(() => answer(result));
        })
        {
            IsBackground = true,
        }.Start();
    }

    DocumentAnswer Try(string file, string name, Func<string, string?> work)
    {
        // A name may come from outside; it must stay a name.
        if (!name.All(c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-'))
            return new(null, "not a document's name");
        try
        {
            if (!Directory.Exists(folder))
                return new(null, $"there is no folder {folder}");
            if (new DirectoryInfo(Path.GetDirectoryName(file)!).LinkTarget != null || new FileInfo(file).LinkTarget != null)
                return new(null, "a link stands where the document should be");
            return new(work(file));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return new(null, e.Message);
        }
    }
}
