namespace Mewbay.Engine;

/// <summary>Calls the player back while the game is out of his sight.</summary>
public interface INotifications
{
    /// <summary>`at` is a moment by the device's own clock.</summary>
    void Schedule(DateTime at, string text);

    /// <summary>Forgets all of them, also what is still shown.</summary>
    void CancelAll();
}

public sealed class NotificationRecord : INotifications
{
    public readonly List<(DateTime At, string Text)> Scheduled = [];

    public void Schedule(DateTime at, string text) => Scheduled.Add((at, text));

    public void CancelAll() => Scheduled.Clear();
}
