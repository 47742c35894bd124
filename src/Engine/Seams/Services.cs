namespace Mewbay.Engine;

/// <summary>How a rewarded ad came to its end.</summary>
public enum AdEnd
{
    Rewarded,
    Closed,
    Failed,
}

/// <summary>Rewarded ads. The end is told exactly once, on the game's thread.</summary>
public interface IAds
{
    bool Ready { get; }
    void Show(string placement, Action<AdEnd> ended);

    /// <summary>The strip at the screen's edge.</summary>
    bool Banner { get; set; }

    /// <summary>Whoever watches is a minor: nobody asks who he is, and nothing is shown that isn't for him.</summary>
    bool ForMinor { get; set; }
}

/// <summary>For tests: every ad ends as `End` says, after `Seconds`. Until then there is no other.</summary>
public sealed class InstantAds : IAds
{
    bool runs;

    public bool Ready
    {
        get => field && !runs;
        set;
    } = true;

    public bool Banner { get; set; }
    public bool ForMinor { get; set; }
    public AdEnd End = AdEnd.Rewarded;
    public double Seconds = .1;

    public void Show(string placement, Action<AdEnd> ended)
    {
        var end = Ready ? End : AdEnd.Failed;
        runs = true;
        World.Current.Root.After(Seconds, () =>
        {
            runs = false;
            ended(end);
        });
    }
}

/// <summary>Named events with their values.</summary>
public interface IAnalytics
{
    void Send(string name, params (string Key, object Value)[] values);

    /// <summary>Off for whoever doesn't want to be counted.</summary>
    bool Collects { set; }

    /// <summary>The player is a minor: he may be counted, and not followed.</summary>
    bool ForMinor { get; set; }
}

/// <summary>Keeps the last events in memory, where only the developers' panel reads them.</summary>
public sealed class QuietAnalytics : IAnalytics
{
    public readonly Queue<string> Sent = new();

    public bool Collects { get; set; } = true;

    public bool ForMinor { get; set; }

    public void Send(string name, params (string Key, object Value)[] values)
    {
        if (!Collects)
            return;
        Sent.Enqueue(name);
        if (Sent.Count > 1000)
            Sent.Dequeue();
    }
}

/// <summary>What leaves the game at the player's wish.</summary>
public interface ISharing
{
    string Clipboard { get; set; }
    void Share(string text, string? picture);

    /// <summary>Opens http, https and mailto addresses, and no others; false when it didn't.</summary>
    bool Open(string address);
}

public sealed class SharingRecord : ISharing
{
    public readonly List<string> Done = [];
    public string Clipboard { get; set; } = "";

    public void Share(string text, string? picture) => Done.Add(text);

    public bool Open(string address)
    {
        if (!Links.Allowed(address))
            return false;
        Done.Add(address);
        return true;
    }
}

/// <summary>Tasks of others that are paid for in crystals.</summary>
public interface IOffers
{
    bool Any { get; }

    /// <summary>`earned` is told what the player has been promised, on the game's thread.</summary>
    void Show(Action<int> earned);
}

/// <summary>Nobody offers anything.</summary>
public sealed class NoOffers : IOffers
{
    public bool Any => false;

    public void Show(Action<int> earned) { }
}

/// <summary>Where installations come from, as a service for that would like to know. Who is too young is opted out.</summary>
public interface IAttribution
{
    void Connect(bool optIn);
    void Send(string name);
}

/// <summary>Tells nobody.</summary>
public sealed class AttributionRecord : IAttribution
{
    public readonly List<string> Done = [];

    public void Connect(bool optIn) => Done.Add(optIn ? "opt in" : "opt out");

    public void Send(string name) => Done.Add(name);
}

public static class Links
{
    public static bool Allowed(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or "mailto";
}
