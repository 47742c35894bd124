namespace Mewbay.Engine;

/// <summary>Documents kept outside this installation, by collection and name. Answers come later, on the game's thread.</summary>
public interface IDocumentStore
{
    /// <summary>Where they are, as the player would look for them.</summary>
    string Place { get; }
    void Read(string collection, string name, Action<DocumentAnswer> answer);
    void Write(string collection, string name, string text, Action<DocumentAnswer> answer);
    void Delete(string collection, string name, Action<DocumentAnswer> answer);
}

/// <summary>`Text` is none when there is no such document; `Fault` says why nothing could be done.</summary>
public readonly record struct DocumentAnswer(string? Text, string? Fault = null)
{
    public bool Failed => Fault != null;
}

public sealed class MemoryDocuments : IDocumentStore
{
    public readonly Dictionary<string, string> All = [];

    public string Place => "memory";

    /// <summary>Provokes a failure of everything.</summary>
    public string? Fault;

    public void Read(string collection, string name, Action<DocumentAnswer> answer) =>
        Answer(answer, () => All.GetValueOrDefault($"{collection}/{name}"));

    public void Write(string collection, string name, string text, Action<DocumentAnswer> answer) =>
        Answer(answer, () => All[$"{collection}/{name}"] = text);

    public void Delete(string collection, string name, Action<DocumentAnswer> answer) =>
        Answer(answer, () => All.Remove($"{collection}/{name}", out var old) ? old : null);

    void Answer(Action<DocumentAnswer> answer, Func<string?> work)
    {
        var result = Fault != null ? new DocumentAnswer(null, Fault) : new(work());
        World.Current.Root.After(.1, () => answer(result));
    }
}
