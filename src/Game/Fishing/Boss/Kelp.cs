using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Weed in the current. Each length grows from the top of the one below and sways a little later.</summary>
public sealed class Kelp : Node, ITicks
{
    readonly List<Sprite> lengths = [];

    public Kelp(int count, float size)
    {
        Node foot = this;
        for (int i = 1; i <= count; i++)
        {
            var next = new Sprite(i < count ? "deep/kelp" : "deep/kelp-tip", 190 * size, 200 * size) { Anchor = new(.5f, 0), Pivot = new(.5f, 1) };
            lengths.Add(next);
            foot = foot.Add(next);
        }
    }

    public void Tick()
    {
        for (int i = 0; i < lengths.Count; i++)
            lengths[i].Turn = 5 * MathF.Sin((float)World.Time * 1.3f + X * .01f - .7f * i);
    }
}
