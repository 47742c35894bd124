using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Pang at the reception. He waves at whoever comes in, and looks after those who pass.</summary>
public sealed class Porter : Figure
{
    public static readonly Vector2 Place = new(206, 640),
        Face = Place - new Vector2(0, 130);
    const double WaveSeconds = 1.8;

    /// <summary>Who walks behind the tables is out of his sight.</summary>
    const float Sight = 860;

    /// <summary>He gets up on his toes to be seen over the counter.</summary>
    const float Toes = 30;
    double waveUntil;
    float risen;
    readonly Emitter dreams = new()
    {
        Pictures = ["fx/sleep"],
        Life = 2.8f,
        Large = 34,
        LargeSpread = 8,
        Speed = new(9, -32),
        SpeedSpread = new(8, 6),
        Spin = 14,
        Position = new(50, -70),
    };

    public Porter()
        : base("business/pang") => Add(dreams);

    /// <summary>Tired from his round, he dozes on his feet between two guests.</summary>
    public bool Dozes
    {
        set => dreams.Rate = value ? .55f : 0;
    }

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
