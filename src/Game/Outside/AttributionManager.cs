using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Says again at each return whether the player is old enough to be asked where he comes from.</summary>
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

    void Connect() => World.Platform.Attribution.Connect(optIn: !CCPA.isMinor);
}
