using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Tells the services again at each return whether the player is old enough to be asked where he comes from, and to be followed.</summary>
public sealed class AttributionManager : Manager<AttributionManager>
{
    protected override void Start()
    {
        Connect();
        World.Paused += OnPause;
    }

    protected override void Ended() => World.Paused -= OnPause;

    void OnPause(bool paused)
    {
        if (!paused)
            Connect();
    }

    void Connect()
    {
        World.Platform.Attribution.Connect(optIn: !CCPA.isMinor);
        World.Platform.Ads.ForMinor = CCPA.isMinor;
        CCPA.SetAnalyticsCollection();
    }
}
