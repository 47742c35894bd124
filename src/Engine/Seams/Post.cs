namespace Mewbay.Engine;

/// <summary>Letters to a server.</summary>
public interface IPost
{
    /// <summary>Sends a form. `answered` gets the reply's text on the game's thread; none when there is none.</summary>
    void Send(string address, IReadOnlyDictionary<string, string> form, Action<string?> answered);
}

/// <summary>For tests: nothing leaves, and `Reply` is what comes back a moment later.</summary>
public sealed class PostRecord : IPost
{
    public readonly List<(string Address, IReadOnlyDictionary<string, string> Form)> Sent = [];
    public string? Reply;

    public void Send(string address, IReadOnlyDictionary<string, string> form, Action<string?> answered)
    {
        Sent.Add((address, form));
        World.Current.Root.After(.1, () => answered(Reply));
    }
}
