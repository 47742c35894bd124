using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// What never stands still by the sea: the last wave on the sand, clouds, and a gull now and then.
public static class Seaside
{
    public static void Wake(Room room)
    {
        var surf = room.Furniture["coast/surf"];
        surf.MoveTo(surf.Position + new Vector2(16, 13), 2.6f, Ease.InOutSine).Loop(-1, back: true);
        var sky = room.Furniture["coast/sky"];
        foreach (var (y, size, seconds, late) in new[] { (150f, 260f, 150f, 40f), (300f, 170f, 210f, 120f) })
            Drift(sky, new Sprite("fx/cloud", size), y, seconds, late);
        Drift(sky, new Sprite("fx/gull", 44), 380, 34, 6);
        Drift(sky, new Sprite("fx/gull", 34), 350, 34, 4);
    }

    /// From one side to the other and again, some of the way already behind it.
    static void Drift(Sprite sky, Sprite thing, float y, float seconds, float late)
    {
        float way = sky.Size.X + 2 * thing.Size.X;
        sky.Add(thing);
        thing.Anchor = default;
        thing.Over(seconds, t => thing.Position = new((t + late / seconds) % 1 * way - thing.Size.X, y + 10 * MathF.Sin(t * 40))).Loop();
    }
}
