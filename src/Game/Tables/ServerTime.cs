using System.Globalization;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A "now" that doesn't follow the device's clock. Also while no time server answers, what the last one said puts that clock right:
/// otherwise one that is hours wrong would turn each lost connection into hours of progress.</summary>
public sealed class ServerTime : Manager<ServerTime>
{
    const string Pattern = "M/d/yyyy h:mm:ss tt",
        MinutesSlow = "ClockMinutesSlow";

    /// <summary>In minutes. No clock is as wrong as that.</summary>
    const int Century = 100 * 365 * 24 * 60;

    /// <summary>An answer from before this game was made isn't one.</summary>
    static readonly DateTime earliest = new(2025, 1, 1);
    static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    DateTime? cachedTime;
    int failNum;

    /// <summary>The moment of the last answer: who needs a fresh time asks first. Without an answer, the device's clock, put right.</summary>
    public static DateTime Now => instance?.cachedTime ?? Device(World.Current.Platform);

    static DateTime Device(Platform platform) =>
        platform.Clock.Now.AddMinutes(platform.Preferences.Int(MinutesSlow) is > -Century and < Century and var slow ? slow : 0);

    /// <summary>Asks one server. After a failure the next question goes to the next one.</summary>
    public void Init()
    {
        var platform = World.Platform;
        var servers = platform.Settings.TimeServers;
        var server = servers[(failNum + 1) % servers.Count];
        cachedTime = platform.NetworkTime.Ask(server, patience) is { } utc && utc > earliest ? utc + platform.Clock.UtcOffset : null;
        if (cachedTime is { } now)
            platform.Preferences.Set(MinutesSlow, (int)Math.Round((now - platform.Clock.Now).TotalMinutes));
        else
            failNum++;
        platform.Log.Say(cachedTime == null ? $"Could not get {server} time" : $"Time pulled from {server}");
    }

    /// <summary>A moment as the tables keep it.</summary>
    public static string Text(DateTime moment) => moment.ToString(Pattern, CultureInfo.InvariantCulture);

    /// <summary>How far the clocks here are ahead of UTC, as the tables keep it.</summary>
    public static string Offset => Here.ToString(Here < TimeSpan.Zero ? @"\-hh\:mm" : @"\+hh\:mm", CultureInfo.InvariantCulture);

    static TimeSpan Here => World.Current.Platform.Clock.UtcOffset;

    /// <summary>What Text and Offset have written, perhaps elsewhere, by the clocks here.</summary>
    public static DateTime? Read(string text, string offset) =>
        DateTimeOffset.TryParse($"{text} {offset}", CultureInfo.InvariantCulture, out var moment) ? moment.UtcDateTime + Here : null;

    /// <summary>What Text has written; none for anything else.</summary>
    public static DateTime? Read(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var moment) ? moment : null;
}
