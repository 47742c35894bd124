namespace Mewbay.Engine;

/// <summary>The device's own clock.</summary>
public interface IClock
{
    DateTime Now { get; }
    TimeSpan UtcOffset { get; }

    /// <summary>Knows neither time zones nor summer time: what passes is measured by it.</summary>
    DateTime UtcNow => Now - UtcOffset;
}

public sealed class SystemClock : IClock
{
    public DateTime Now => DateTime.Now;
    public TimeSpan UtcOffset => TimeZoneInfo.Local.GetUtcOffset(DateTime.Now);
}

/// <summary>A clock that stands wherever it is set, and runs with the game.</summary>
public sealed class SetClock(DateTime start) : IClock
{
    double began = World.Current.Time;

    public DateTime Now
    {
        get => start.AddSeconds(World.Current.Time - began);
        set => (start, began) = (value, World.Current.Time);
    }

    public TimeSpan UtcOffset { get; set; }
}

/// <summary>Time from outside.</summary>
public interface INetworkTime
{
    bool Reachable { get; }

    /// <summary>The time in UTC that a server tells; none when it doesn't answer within the time given.</summary>
    DateTime? Ask(string server, TimeSpan patience);
}

public sealed class NoNetwork : INetworkTime
{
    public bool Reachable { get; set; } = true;
    public DateTime? Answer;
    public readonly List<string> Asked = [];

    public DateTime? Ask(string server, TimeSpan patience)
    {
        Asked.Add(server);
        return Answer;
    }
}
