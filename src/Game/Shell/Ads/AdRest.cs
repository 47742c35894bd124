using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Ads of one sort rest for a while after each that was watched, also over a restart: otherwise they would earn more than guests
/// do.</summary>
public sealed class AdRest(string name, int seconds)
{
    static Platform Platform => World.Current.Platform;

    static int Now => (int)(Platform.Clock.UtcNow - new DateTime(2025, 1, 1)).TotalSeconds;

    /// <summary>Seconds until the next may be watched. A clock that was set back doesn't hold anybody up.</summary>
    public int Left => Math.Abs(Now - Platform.Preferences.Int(name)) is var since && since < seconds ? seconds - since : 0;

    public bool Over => Platform.Ads.Ready && Left == 0;

    public void Begin() => Platform.Preferences.Set(name, Now);
}
