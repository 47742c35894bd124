using System.Numerics;

namespace Mewbay.Engine;

/// <summary>The tweens that a node knows.</summary>
public static class Motion
{
    public static Tween MoveTo(this Node n, Vector2 to, float seconds, Func<float, float>? ease = null) => new(n, Channel.Place, seconds, ease, () =>
        {
            var from = n.Position;
            return t => n.Position = Vector2.Lerp(from, to, t);
        });

    public static Tween MoveAtSpeed(this Node n, Vector2 to, float pixelsPerSecond, Func<float, float>? ease = null) =>
        n.MoveTo(to, Vector2.Distance(n.Position, to) / pixelsPerSecond, ease);

    /// <summary>Hops to a place, the highest point `height` above the straight line.</summary>
    public static Tween JumpTo(this Node n, Vector2 to, float height, int hops, float seconds, Func<float, float>? ease = null) =>
        new(n, Channel.Place, seconds, ease, () =>
        {
            var from = n.Position;
            return t =>
            {
                float hop = t * hops % 1;
                n.Position = Vector2.Lerp(from, to, t) - new Vector2(0, t >= 1 ? 0 : 4 * height * hop * (1 - hop));
            };
        });

    /// <summary>Flies in a bow; `bow` is how far its middle lies from the straight line.</summary>
    public static Tween ArcTo(this Node n, Vector2 to, Vector2 bow, float seconds, Func<float, float>? ease = null) =>
        new(n, Channel.Place, seconds, ease, () =>
        {
            var from = n.Position;
            return t => n.Position = Vector2.Lerp(from, to, t) + 4 * t * (1 - t) * bow;
        });

    /// <summary>Walks through the points in a soft curve, at one speed all the way.</summary>
    public static Tween WalkPath(this Node n, IReadOnlyList<Vector2> points, float pixelsPerSecond)
    {
        var curve = new Curve([n.Position, .. points]);
        return new(n, Channel.Place, curve.Length / pixelsPerSecond, null, () => t => n.Position = curve.At(t));
    }

    public static Tween ScaleTo(this Node n, Vector2 to, float seconds, Func<float, float>? ease = null) => new(n, Channel.Scale, seconds, ease, () =>
        {
            var from = n.Scale;
            return t => n.Scale = from + (to - from) * t;
        });

    public static Tween ScaleTo(this Node n, float to, float seconds, Func<float, float>? ease = null) => n.ScaleTo(new Vector2(to), seconds, ease);

    /// <summary>Swells and settles again, as a tapped thing does. `by` .2 is a fifth larger at its largest.</summary>
    public static Tween Punch(this Node n, float by = .15f, float seconds = .3f) =>
        new(n, Channel.Scale, seconds, null, () => t => n.Scale = new(1 + by * MathF.Sin(t * MathF.PI * 3) * (1 - t) * (1 - t) * 1.6f));

    public static Tween TurnTo(this Node n, float degrees, float seconds, Func<float, float>? ease = null) =>
        new(n, Channel.Turn, seconds, ease, () =>
        {
            float from = n.Turn;
            return t => n.Turn = from + (degrees - from) * t;
        });

    public static Tween FadeTo(this Node n, float alpha, float seconds, Func<float, float>? ease = null) => new(n, Channel.Alpha, seconds, ease, () =>
        {
            float from = n.Alpha;
            return t => n.Alpha = from + (alpha - from) * t;
        });

    /// <summary>Trembles about its place, in directions that chance chooses, weaker towards the end.</summary>
    public static Tween Shake(this Node n, float strength, float seconds) =>
        new(n, Channel.Place, seconds, null, () =>
        {
            const int BeatsASecond = 10;
            var rest = n.Position;
            int beat = -1;
            Vector2 from = default,
                to = default;
            return t =>
            {
                float at = t * BeatsASecond * seconds;
                if ((int)at != beat)
                {
                    (beat, from) = ((int)at, to);
                    float angle = n.World.Chance.Range(0, MathF.Tau);
                    to = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * strength * (1 - t);
                }
                n.Position = t >= 1 ? rest : rest + Vector2.Lerp(from, to, at % 1);
            };
        });

    /// <summary>Rocks from side to side and comes to rest.</summary>
    public static Tween ShakeTurn(this Node n, float degrees, float seconds, int swings = 4) => new(n, Channel.Turn, seconds, null, () =>
        {
            float rest = n.Turn;
            return t => n.Turn = rest + degrees * MathF.Sin(t * swings * MathF.Tau) * (1 - t);
        });

    /// <summary>Any other value. Several may run at once.</summary>
    public static Tween Over(this Node n, float seconds, Action<float> set, Func<float, float>? ease = null) =>
        new(n, Channel.Value, seconds, ease, () => set);

    /// <summary>Stops the node's tweens, or those of one channel, where they are.</summary>
    public static void StopTweens(this Node n, Channel? channel = null)
    {
        foreach (var tween in n.World.Tweens.Items)
            if (tween.Moves(n, channel))
                tween.Stop();
    }
}
