/*
 * Keeps a list of short-lived specks and draws each as a sprite. Tick sows new ones at the steady
 * rate, then ages and moves all by one fixed step and drops those whose life is over; Burst sows
 * extra ones at once. Places are in the node's own space, so living specks move along with it.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Mewbay.Engine;

/// <summary>Small pictures that rise, fall or fly apart from its box and fade.</summary>
public class Emitter : Node, ITicks
{
    record struct Speck(string Picture, Vector2 At, Vector2 Speed, float Turn, float Spin, float Size, float Age, float Life);

    public IReadOnlyList<string> Pictures = [];

    /// <summary>Specks a second; 0 rests.</summary>
    public float Rate;
    public float Life = 1,
        LifeSpread = .3f;
    public Vector2 Speed,
        SpeedSpread,
        Pull;
    public float Large = 40,
        LargeSpread = 12,
        Spin;
    public Blend Blend;
    readonly List<Speck> specks = [];
    /// <summary>
    /// Fraction of a speck carried between ticks: at .4 a tick, the third reaches 1.2, sows one and
    /// leaves .2.
    /// </summary>
    float due;

    public void Burst(int count)
    {
        for (; count > 0 && Pictures.Count > 0; count--)
            Sow();
    }

    void Sow()
    {
        // Each axis runs from -1 to 1; adding one and halving makes it a share of the box.
        Vector2 Spread() => new(World.Chance.Range(-1f, 1f), World.Chance.Range(-1f, 1f));
        var c = World.Chance;
        specks.Add(
            new(
                c.Pick(Pictures),
                (Spread() + Vector2.One) / 2 * Box,
                Speed + Spread() * SpeedSpread,
                c.Range(-Spin, Spin),
                c.Range(-Spin, Spin),
                Large + c.Range(-1f, 1f) * LargeSpread,
                0,
                Life + c.Range(-1f, 1f) * LifeSpread
            )
        );
    }

    public void Tick()
    {
        const float Step = (float)World.Step;
        for (due += Rate * Step; due >= 1; due--)
            Burst(1);
        bool over = false;
        // The span's refs change the structs inside the list, which mustn't grow or shrink
        // meanwhile, so removal waits until after the loop.
        foreach (ref var s in CollectionsMarshal.AsSpan(specks))
        {
            s.Age += Step;
            s.Speed += Pull * Step;
            s.At += s.Speed * Step;
            s.Turn += s.Spin * Step;
            over |= s.Age >= s.Life;
        }
        if (over)
            specks.RemoveAll(static s => s.Age >= s.Life);
    }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        foreach (var s in specks)
        {
            // It grows to full size in the first sixth of its life.
            float t = s.Age / s.Life,
                size = s.Size * MathF.Min(1, t * 6);
            // One size is asked for and scaled, so that a speck is drawn once and not for every moment of its life.
            var place =
                Matrix3x2.CreateTranslation(new(-Large / 2))
                * Matrix3x2.CreateScale(size / Large)
                * Matrix3x2.CreateRotation(s.Turn * MathF.PI / 180)
                * Matrix3x2.CreateTranslation(s.At)
                * at;
            // Opaque until t = .6, half faded at .8, gone at 1.
            list.Add(new(DrawKind.Sprite, s.Picture, new(Large), place, tint.Fade(MathF.Min(1, (1 - t) * 2.5f)), window) { Blend = Blend });
        }
    }
}
