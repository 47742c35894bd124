using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Desktop;

/// <summary>A minimised window has only its title to speak with. What is due stands there until the next has something to say; at night nobody is
/// called.</summary>
sealed class TitleNotices(Action<string?> say) : INotifications
{
    /// <summary>So long each of them can be read.</summary>
    static readonly TimeSpan read = TimeSpan.FromSeconds(8);
    readonly PriorityQueue<string, DateTime> waiting = new();
    DateTime free;

    public void Schedule(DateTime at, string text) => waiting.Enqueue(text, at);

    public void CancelAll()
    {
        waiting.Clear();
        free = default;
        say(null);
    }

    /// <summary>Called again and again while the window is minimised.</summary>
    public void Look(DateTime now)
    {
        if (now < free || !waiting.TryPeek(out var text, out var at) || at > now || NotificationManager.NightTime(now.Hour))
            return;
        waiting.Dequeue();
        free = now + read;
        say(text);
    }
}
