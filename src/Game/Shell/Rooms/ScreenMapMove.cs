using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The way between the rooms and the dock: a map covers the screen, the camera jumps, the map goes.</summary>
public sealed class ScreenMapMove : Manager<ScreenMapMove>
{
    readonly Scenery map;
    readonly Gauge way = new(700, "lagoon", 34) { Anchor = new(.5f, .8f) };
    readonly Figure traveller = new() { Clip = "Walk", Anchor = new(0, .5f) };

    public ScreenMapMove()
    {
        (Grow, Order) = (new(1), 150);
        way.Add(traveller);
        map = Add(
            new Scenery("")
            {
                Solid = true,
                On = false,
                Kids = [way],
            }
        );
    }

    /// <summary>The player is on his way. Nobody can send him elsewhere before he has arrived.</summary>
    public bool Travels => map.On;

    public void Init_Map_Type2(int room, float x = 0)
    {
        if (map.On)
            return;
        (map.On, map.Alpha, map.Picture) = (true, 0, "scene/way-" + Daylight.Hour);
        traveller.Look = room == RoomNumber.Dock ? "business/harold" : "business/pang";
        Walk(0);
        map.FadeTo(1, .5f)
            .After(.2f)
            .Then(() =>
            {
                ScreenControl.instance.Jump(room, x);
                this.Over(.8f, Walk).After(.2f).Then(() => Run(Arrive()));
            });
    }

    void Walk(float share)
    {
        way.Share = share;
        traveller.Position = new(way.Size.X * share, -14);
    }

    IEnumerator Arrive()
    {
        yield return UIManager.instance.Drawn();
        SoundManager.instance.Change_BGM_Room();
        map.FadeTo(0, .5f).Then(() => map.On = false);
    }
}
