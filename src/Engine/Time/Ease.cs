/*
 * Maps progress to eased progress with pure functions, which Tween calls with the part of the
 * round it has reached. Most Out and InOut forms are derived from an In form by the two helpers at
 * the end, so changing an In curve changes those too.
 */
namespace Mewbay.Engine;

/// <summary>Curves from 0 to 1, for anything that moves.</summary>
public static class Ease
{
    const float Back = 1.70158f;

    public static float Linear(float t) => t;

    public static float InSine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);

    public static float OutSine(float t) => MathF.Sin(t * MathF.PI / 2);

    public static float InOutSine(float t) => (1 - MathF.Cos(t * MathF.PI)) / 2;

    public static float InQuad(float t) => t * t;

    public static float OutQuad(float t) => Out(InQuad, t);

    public static float InCubic(float t) => t * t * t;

    public static float OutCubic(float t) => Out(InCubic, t);

    public static float InOutCubic(float t) => InOut(InCubic, t);

    public static float InQuint(float t) => t * t * t * t * t;

    /// <summary>
    /// The power alone would start at about .001 instead of 0, so the ends are pinned.
    /// </summary>
    public static float InExpo(float t) =>
        t <= 0 ? 0
        : t >= 1 ? 1
        : MathF.Pow(2, 10 * t - 10);

    public static float OutExpo(float t) => Out(InExpo, t);

    public static float InCirc(float t) => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t));

    public static float OutCirc(float t) => Out(InCirc, t);

    /// <summary>
    /// Dips below 0 first, about -.088 at t = .5, so whatever it drives must bear values outside 0
    /// to 1.
    /// </summary>
    public static float InBack(float t) => t * t * ((Back + 1) * t - Back);

    public static float OutBack(float t) => Out(InBack, t);

    public static float OutElastic(float t) =>
        t <= 0 ? 0
        : t >= 1 ? 1
        : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - .75f) * MathF.Tau / 3) + 1;

    static float Out(Func<float, float> ease, float t) => 1 - ease(1 - t);

    /// <summary>
    /// Two half-size copies, the second mirrored: InCubic gives .0625 at .25 and .9375 at .75.
    /// </summary>
    static float InOut(Func<float, float> ease, float t) => t < .5f ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2;
}
