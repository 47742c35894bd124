using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// The finger on the floor. It sweeps up the drops that it passes over; where it touched no guest and found no drop, it leads
// to the next room.
public sealed partial class ItemManager
{
    const float Stride = 24,
        Shortest = 120;
    bool held,
        forRoom;
    Vector2 last;

    void Sweep()
    {
        var input = World.Input;
        if (!input.Held)
        {
            // Where it is by now doesn't count: after a quick tap it may be anywhere.
            if (held && forRoom)
                ChangeRoom(input.Way);
            held = false;
            return;
        }
        if (!held)
            (held, forRoom, last) = (true, IsGround(input.Target), input.At);
        // A quick finger is far away again in the next tick, so the way between counts too.
        var way = input.At - last;
        for (int i = (int)(way.Length() / Stride); i >= 0; i--)
            if (input.Under(input.At - way * i / (way.Length() / Stride + 1)) is DropItem { Drop.IsGift: false } drop)
            {
                Collect(drop);
                forRoom = false;
            }
        last = input.At;
    }

    /// <summary>The floor, or something that stands on it and minds its own business.</summary>
    static bool IsGround(Node? touched)
    {
        if (touched == null)
            return true;
        if (touched is DropItem or Visitor)
            return false;
        while (touched is not (null or Room))
            touched = touched.Parent;
        return touched is Room;
    }

    static void ChangeRoom(Vector2 way)
    {
        if (MathF.Abs(way.X) > Shortest && MathF.Abs(way.X) > 1.5f * MathF.Abs(way.Y))
            ScreenControl.instance.Swipe_Direction(way.X > 0 ? -1 : 1);
    }
}
