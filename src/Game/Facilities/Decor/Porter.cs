using Mewbay.Engine;

namespace Mewbay.Game;

/// Pang at the reception. He waves at whoever comes in, and looks after those who pass.
public sealed class Porter() : Figure("business/pang")
{
    const double WaveSeconds = 1.8;

    /// Who walks behind the tables is out of his sight.
    const float Sight = 860;

    /// He gets up on his toes to be seen over the counter.
    const float Toes = 30;
    double waveUntil;
    float risen;

    public void Greet() => waveUntil = World.Time + WaveSeconds;

    public override void Tick()
    {
        base.Tick();
        bool waves = World.Time < waveUntil;
        float rise = (waves ? Toes : 0) - risen;
        risen += rise * .16f;
        Y -= rise * .16f;
        Clip =
            waves ? "Wave"
            : SomebodyPasses() ? "Watch"
            : "Idle";
    }

    static bool SomebodyPasses()
    {
        foreach (var guest in Pooling_Guest.instance.List_Guest)
            if (guest is { On: true, Clip: "Walk", Y: < Sight })
                return true;
        return false;
    }
}
