using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What never stands still by the sea: the last wave on the sand, buoys, fish below and gulls above.</summary>
public static class Seaside
{
    public static void Wake(Room room)
    {
        var surf = room.Furniture["coast/surf"];
        surf.MoveTo(surf.Position + new Vector2(16, 13), 2.6f, Ease.InOutSine).Loop(-1, back: true);
        foreach (var (waves, way, seconds) in new[] { ("coast/swells", new Vector2(38, 5), 4.7f), ("coast/crests", new Vector2(-30, 4), 3.9f) })
        foreach (var tile in room.Back.Below<Sprite>().Where(sprite => sprite.Picture == waves))
            tile.MoveTo(tile.Position + way, seconds, Ease.InOutSine).Loop(-1, back: true);
        var buoy = room.Furniture["coast/buoy"];
        buoy.Turn = -5;
        buoy.TurnTo(5, 2.2f, Ease.InOutSine).Loop(-1, back: true);
        var gull = room.Furniture["coast/gull"];
        gull.Run(Strut(gull, gull.Position));

        var sky = room.Furniture["coast/sky"];
        foreach (var (y, size, seconds, late) in new[] { (120f, 260f, 390f, 190f), (330f, 170f, 550f, 340f) })
            Drift(sky, new Sprite("fx/cloud", size), y, seconds, late);
        Drift(sky, new Sprite("fx/gull", 44), 380, 88, 40);
        Drift(sky, new Sprite("fx/gull", 34), 350, 88, 38);
        foreach (var (y, size, seconds, late) in new[] { (1490f, 90f, 80f, 10f), (1560f, 130f, 120f, 76f), (1630f, 110f, 100f, 50f) })
            Swim(room.Back.Add(new Sprite("fx/fish", size) { Tint = Rgba.Hex("#0F2F5A80") }), room.Size.X, y, seconds, late);
        room.Air.Add(new Distance(.9f)).At(0, 0).Add(new Moon()).At(690, 250);
        // A fire shines through the night, too.
        room.Furniture["campfire"].Below<Campfire_Lighting>().Single().MoveInto(room.Air);
    }

    /// <summary>To and fro on the quay, with a look at everybody's bait.</summary>
    static IEnumerator Strut(Sprite gull, Vector2 home)
    {
        var chance = new Chance(4);
        while (true)
        {
            yield return Wait.Seconds(chance.Range(2f, 7f));
            var to = home + new Vector2(chance.Range(-46f, 46f), 0);
            gull.Scale = new(to.X < gull.X ? 1 : -1, 1);
            yield return gull.JumpTo(to, 9, 3, .7f);
        }
    }

    /// <summary>From one side to the other and again, some of the way already behind it.</summary>
    static void Drift(Sprite sky, Sprite thing, float y, float seconds, float late)
    {
        float way = sky.Size.X + 2 * thing.Size.X;
        sky.Add(thing);
        thing.Anchor = default;
        thing.Over(seconds, t => thing.Position = new((t + late / seconds) % 1 * way - thing.Size.X, y + 10 * MathF.Sin(t * 40))).Loop();
    }

    /// <summary>In from the open sea, and out of sight where the beach begins.</summary>
    static void Swim(Sprite fish, float sea, float y, float seconds, float late)
    {
        const float Beach = 1240;
        fish.Anchor = default;
        fish.Over(
                seconds,
                t =>
                {
                    float way = (t + late / seconds) % 1;
                    fish.Position = new(sea + (Beach - sea) * way, y + 22 * MathF.Sin(t * 31));
                    fish.Alpha = MathF.Min(1, 12 * MathF.Min(way, 1 - way));
                }
            )
            .Loop();
    }
}
