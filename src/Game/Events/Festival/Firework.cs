using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A rocket climbs to its place, opens into a picture made of sparks, and goes out.</summary>
public sealed class Firework : Node, ITicks
{
    const float Climbs = .9f,
        Shines = 2.6f,
        Below = 620,
        Spark = 30;

    /// <summary>What cats like to see in the sky.</summary>
    const string Drawn = """
        o.........o
        oo.......oo
        o.o.....o.o
        o..ooooo..o
        o.........o
        o..o...o..o
        o....o....o
        .o..o.o..o.
        ..ooooooo..

        ...ooooo....o
        .oo.....o..oo
        o..o.....oo.o
        o..........oo
        o........oo.o
        .oo.....o..oo
        ...ooooo....o

        ...oo.oo...
        ...oo.oo...
        oo.......oo
        oo..ooo..oo
        ...ooooo...
        ..ooooooo..
        ..ooo.ooo..

        ..oo...oo..
        .o..o.o..o.
        o....o....o
        o.........o
        .o.......o.
        ..o.....o..
        ...o...o...
        ....o.o....
        .....o.....
        """;

    static readonly Vector2[][] pictures = [.. Drawn.ReplaceLineEndings("\n").Split("\n\n").Select(Read), Flower(46)];
    static readonly Rgba[] colors = [.. "#FFC46B #FF8FA3 #8FE3FF #FFE98A #B9A4FF #9DF0B4".Split(' ').Select(Rgba.Hex)];

    public static int Pictures => pictures.Length;

    readonly Vector2[] sparks;
    readonly Rgba color;
    readonly float radius;
    readonly Sprite flash;
    float age;

    /// <summary>It opens where it stands.</summary>
    public Firework(int picture, float radius)
    {
        (sparks, this.radius) = (pictures[picture], radius);
        color = World.Chance.Pick(colors);
        flash = Add(
            new Sprite("glow/soft", 1000)
            {
                Blend = Blend.Add,
                Tint = color,
                Alpha = 0,
            }
        );
    }

    /// <summary>From -1 to 1 on the longer side.</summary>
    static Vector2[] Read(string drawing)
    {
        var rows = drawing.Split('\n');
        var size = new Vector2(rows[0].Length - 1, rows.Length - 1);
        return
        [
            .. from y in Enumerable.Range(0, rows.Length)
            from x in Enumerable.Range(0, rows[y].Length)
            where rows[y][x] == 'o'
            select (2 * new Vector2(x, y) - size) / Math.Max(size.X, size.Y),
        ];
    }

    /// <summary>As seeds lie in a sunflower.</summary>
    static Vector2[] Flower(int seeds) =>
        [.. Enumerable.Range(1, seeds).Select(n => MathF.Sqrt((float)n / seeds) * new Vector2(MathF.Cos(n * 2.4f), MathF.Sin(n * 2.4f)))];

    protected override void Start() => Sfx.Firework_Rise.Play(World.Chance.Range(-.2f, .2f));

    public void Tick()
    {
        bool climbed = age >= Climbs;
        age += (float)World.Step;
        if (age >= Climbs && !climbed)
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
        if (age < Climbs)
            for (int i = 0; i < 9; i++)
                Dot(list, at, new(6 * MathF.Sin(i * 2), Below * (1 - Ease.OutQuad(Math.Max(0, age / Climbs - i * .025f)))), .9f - i * .08f, tint.Fade(1 - i * .1f), window);
        else
        {
            float t = (age - Climbs) / Shines,
                open = radius * Ease.OutExpo(Math.Min(1, 1.6f * t));
            for (int i = 0; i < sparks.Length; i++)
            {
                // They sink, and twinkle before they go out.
                var place = open * sparks[i] + new Vector2(0, 90 * t * t);
                float light = Math.Min(1, 2.2f * (1 - t)) * (t < .5f ? 1 : .65f + .35f * MathF.Sin(30 * t + i * 2.4f));
                Dot(list, at, place, 1.3f - .5f * t, (tint * color).Fade(light), window);
                Dot(list, at, place, .5f - .3f * t, tint.Fade(light), window);
            }
        }
    }

    static void Dot(DrawList list, in Matrix3x2 at, Vector2 place, float scale, Rgba tint, Area window) =>
        list.Add(
            new(
                DrawKind.Sprite,
                "fx/snow",
                new(Spark),
                Matrix3x2.CreateTranslation(new(-Spark / 2)) * Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(place) * at,
                tint,
                window
            )
            {
                Blend = Blend.Add,
            }
        );
}
