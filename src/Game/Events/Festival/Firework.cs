/*
 * Draws one rocket from its climb to its last spark, with no node per spark. Tick() moves age on,
 * sounds the burst, lights the flash and destroys the node at the end; Paint() works out every dot
 * anew from age, through Climbing() before the burst and Flying() after it. The pictures are
 * turned into lists of points once, when the type is first used, and shared by all rockets.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A rocket climbs, opens into a picture made of sparks, and goes out.</summary>
public sealed class Firework : Node, ITicks
{
    /// <summary>
    /// Seconds: the burst comes at .9, and the node destroys itself at 3.5.
    /// </summary>
    const float Climbs = .9f,
        Shines = 2.6f,
        // Behind the hedge.
        Ground = 610,
        Spark = 30;

    /// <summary>What cats like to see in the sky, 100 wide.</summary>
    static readonly Vector2[][] pictures =
    [
        Drawn(
            "M-44,-8 L-43,-46 L-18,-31 C-8,-34 8,-34 18,-31 L43,-46 L44,-8 C52,22 28,40 0,40 C-28,40 -52,22 -44,-8",
            "M-19,-4 L-19,6",
            "M19,-4 L19,6",
            "M-13,18 C-11,27 -1,27 0,18 C1,27 11,27 13,18"
        ),
        Drawn("M-50,0 C-36,-34 4,-34 24,-4 L50,-26 L43,0 L50,26 L24,4 C4,34 -36,34 -50,0", "M-30,-7 L-29,-7", "M-12,-15 C-4,-6 -4,6 -12,15"),
        Drawn(
            "M0,0 C20,0 34,16 28,30 C20,42 8,34 0,34 C-8,34 -20,42 -28,30 C-34,16 -20,0 0,0",
            "M-46,-4 C-46,-20 -29,-20 -29,-4 C-29,10 -46,10 -46,-4",
            "M-23,-27 C-23,-45 -5,-45 -5,-27 C-5,-11 -23,-11 -23,-27",
            "M23,-27 C23,-45 5,-45 5,-27 C5,-11 23,-11 23,-27",
            "M46,-4 C46,-20 29,-20 29,-4 C29,10 46,10 46,-4"
        ),
        Drawn("M0,42 C-46,10 -52,-36 -23,-38 C-8,-38 0,-26 0,-18 C0,-26 8,-38 23,-38 C52,-36 46,10 0,42"),
        Flower(60),
    ];

    /// <summary>
    /// Six colors against five pictures: numbers that count up bring the same pair again only after
    /// 30 rockets. The number mustn't be negative, as it is used as a remainder to index both
    /// tables.
    /// </summary>
    static readonly Rgba[] colors = [.. "#FF8A3C #FF4F86 #3FC0FF #FFC93F #A070FF #4FE08A".Split(' ').Select(Rgba.Hex)];

    /// <summary>
    /// This is the shared array out of pictures, not a copy, so it must not be changed.
    /// </summary>
    readonly Vector2[] sparks;
    readonly float scale;
    readonly Rgba color;
    readonly Sprite flash;
    float age;

    /// <summary>It opens where it stands.</summary>
    public Firework(int number, float width)
    {
        (sparks, color, scale) = (pictures[number % pictures.Length], colors[number % colors.Length], width / 100);
        flash = Add(
            new Sprite("glow/soft", 3 * width)
            {
                Blend = Blend.Add,
                Tint = color,
                Alpha = 0,
            }
        );
    }

    /// <summary>Sparks in a row along each line.</summary>
    static Vector2[] Drawn(params string[] lines)
    {
        const float Apart = 6.4f;
        return
        [
            .. from line in lines
            let curve = new Curve(new Outline(line).Points)
            let count = 1 + (int)(curve.Length / Apart)
            from n in Enumerable.Range(0, count)
            select curve.At((float)n / count),
        ];
    }

    /// <summary>As seeds lie in a sunflower.</summary>
    static Vector2[] Flower(int seeds) =>
        [.. Enumerable.Range(1, seeds).Select(n => 50 * MathF.Sqrt((float)n / seeds) * new Vector2(MathF.Cos(n * 2.4f), MathF.Sin(n * 2.4f)))];

    protected override void Start() => Sfx.Firework_Rise.Play(World.Chance.Range(-.2f, .2f));

    public void Tick()
    {
        // Taken before age moves on, so that exactly one step sees the change from closed to open,
        // and the burst sounds once.
        bool open = age >= Climbs;
        age += (float)World.Step;
        if (!open && age >= Climbs)
        {
            Sfx.Firework_Burst.Play(World.Chance.Range(-.2f, .2f));
            flash.Alpha = 1;
            flash.FadeTo(0, 1.2f);
        }
        if (age >= Climbs + Shines)
            Destroy();
    }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        // The climbing trail has 3 * 4 = 12 dots; the last has size .15 and strength .12. From 15
        // dots on the size would fall below zero.
        const int Tail = 4;
        // Sparks grow more slowly than the picture: width 400 gives 1, width 100 gives .5.
        float large = MathF.Sqrt(scale / 4);
        if (age < Climbs)
            for (int i = 0; i < 3 * Tail; i++)
                Dot(list, at, Climbing(age / Climbs - .02f * i), .7f - .05f * i, tint.Fade(1 - .08f * i), window);
        else
            for (int i = 0; i < sparks.Length; i++)
            {
                // They twinkle before they go out.
                float t = (age - Climbs) / Shines,
                    light = Math.Min(1, 2.4f * (1 - t)) * (t < .45f ? 1 : .6f + .4f * MathF.Sin(30 * t + i * 2.4f));
                // Each spark drags copies of where it was shortly before; the third is .06 behind,
                // at 46% size and 34% strength. From t = .45 on the light flickers, each spark in
                // its own phase, and it reaches 0 at t = 1, when the node goes.
                for (int tail = Tail - 1; tail >= 0; tail--)
                    Dot(list, at, Flying(sparks[i], t - .02f * tail), large * (1 - .18f * tail), (tint * color).Fade(light * (1 - .22f * tail)), window);
                Dot(list, at, Flying(sparks[i], t), .4f * large, tint.Fade(light * .9f), window);
            }
    }

    /// <summary>
    /// An offset from the place of the burst: standing at y 250, the rocket starts 360 below and
    /// ends at 0. Trail dots from before the start have a negative t, which is held at 0 so that
    /// they wait on the ground.
    /// </summary>
    Vector2 Climbing(float t) => new(5 * MathF.Sin(14 * t), (Ground - Y) * (1 - Ease.OutQuad(Math.Max(0, t))));

    Vector2 Flying(Vector2 spark, float t)
    {
        t = Math.Max(0, t);
        // The picture is fully open at t = 2/3, while the sparks sink by 100 * t * t, which is 25
        // at half time and 100 at the end.
        return scale * Ease.OutExpo(Math.Min(1, 1.5f * t)) * spark + new Vector2(0, 100 * t * t);
    }

    static void Dot(DrawList list, in Matrix3x2 at, Vector2 place, float size, Rgba tint, Area window) =>
        list.Add(
            new(
                DrawKind.Sprite,
                "fx/snow",
                new(Spark),
                Matrix3x2.CreateTranslation(new(-Spark / 2)) * Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(place) * at,
                tint,
                window
            )
            {
                Blend = Blend.Add,
            }
        );
}
