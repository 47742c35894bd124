/*
 * Keeps each document as a JSON file under its collection's folder. Read, Write and Delete hand
 * their file work to Work, which runs it on the thread pool and brings the result, or the error's
 * message, back through `onGameThread`. Nothing here puts calls in order, so await one answer
 * before touching the same document again.
 */
using Mewbay.Engine;

namespace Mewbay.Desktop;

/// Documents as files in a folder, which the player may keep on a synced drive.
sealed class FolderDocuments(string folder, Action<Action> onGameThread) : IDocumentStore
{
    public void Read(string collection, string name, Action<DocumentAnswer> answer) =>
        Work(answer, collection, name, file => File.Exists(file) ? File.ReadAllText(file) : null);

    public void Write(string collection, string name, string text, Action<DocumentAnswer> answer) => Work(answer, collection, name, file =>
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file + ".new", text);
            // The text is complete before it takes the real name, so a write that breaks off
            // leaves the old document whole.
            File.Move(file + ".new", file, overwrite: true);
            return text;
        });

    public void Delete(string collection, string name, Action<DocumentAnswer> answer) => Work(answer, collection, name, file =>
        {
            // A missing file is no error, but a missing collection folder is answered with one.
            File.Delete(file);
            return null;
        });

    void Work(Action<DocumentAnswer> answer, string collection, string name, Func<string, string?> work) =>
        Task.Run(() =>
        {
            DocumentAnswer result;
            try
            {
                // A name may come from outside; it must stay a name.
                bool plain = name.All(c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-');
                result = plain ? new(work(Path.Combine(folder, collection, name + ".json"))) : new(null, "not a document's name");
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                result = new(null, e.Message);
            }
            onGameThread(() => answer(result));
        });
}
