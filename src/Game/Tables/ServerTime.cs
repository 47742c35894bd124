using System.Globalization;
using Mewbay.Engine;

namespace Mewbay.Game;

/// A "now" that doesn't follow the device's clock as long as a time server answers.
public sealed class ServerTime : Manager<ServerTime>
{
    const string Pattern = "M/d/yyyy h:mm:ss tt";

    /// An answer from before this game was made isn't one.
    static readonly DateTime earliest = new(2025, 1, 1);
    static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    DateTime? cachedTime;
    int failNum;

    /// The moment of the last answer: who needs a fresh time asks first. Without an answer, the device's clock.
    public static DateTime Now => instance?.cachedTime ?? World.Current.Platform.Clock.Now;

    /// Asks one server. After a failure the next question goes to the next one.
    public void Init()
    {
        var platform = World.Platform;
        var servers = platform.Settings.TimeServers;
        var server = servers[(failNum + 1) % servers.Count];
        cachedTime = platform.NetworkTime.Ask(server, patience) is { } utc && utc > earliest ? utc + platform.Clock.UtcOffset : null;
        if (cachedTime == null)
            failNum++;
        platform.Log.Say(cachedTime == null ? $"Could not get {server} time" : $"Time pulled from {server}");
    }

    /// A moment as the tables keep it.
    public static string Text(DateTime moment) => moment.ToString(Pattern, CultureInfo.InvariantCulture);

    /// What Text has written; none for anything else.
    public static DateTime? Read(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var moment) ? moment : null;
}
