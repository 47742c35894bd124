using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The light of the hour over a room: what the air does to every colour, the lamps that shine through it, and the view from the
/// window.</summary>
public sealed class Daylight : Node, ITicks
{
    const float LampLight = 620,
        Dusk = 3,
        // Where the wall ends and the floor begins.
        Horizon = 500;
    readonly Room room;
    readonly List<Sprite> lamps = [];
    readonly List<Firefly> fireflies = [];
    Air? air;
    Sprite? sun;
    (string Hour, bool Open) shown;
    float light;

    public Daylight(Room room)
    {
        this.room = room;
        Size = room.Size;
        foreach (var lamp in room.Plan.Lamps.Where(lamp => lamp.Shine == Shine.Lantern))
        {
            var glow = Add(new Sprite("glow/lamp", LampLight) { Blend = Blend.Add }).At(lamp.X, lamp.Y);
            glow.Add(new Sprite("glow/lamp", 260) { Blend = Blend.Add });
            lamps.Add(glow);
            for (int i = 0; i < 2; i++)
                fireflies.Add(glow.Add(new Firefly(fireflies.Count)));
        }
    }

    /// <summary>The night follows the game's own flag, which can be switched by hand.</summary>
    public static string Hour =>
        GameManager.instance.isNight
            ? "night"
            : TimeManager.instance.current_ServerTime.Hour switch
            {
                >= 5 and < 9 => "morning",
                >= 16 => "evening",
                _ => "noon",
            };

    public void Tick()
    {
        if (shown != (Hour, room.Open))
            Change(Hour, room.Open);
    }

    protected override void Pose()
    {
        for (int i = 0; i < lamps.Count; i++)
            lamps[i].Alpha = light * (.93f + .07f * MathF.Sin((float)World.Time * 2.3f + i * 2));
    }

    /// <summary>The lamps that hang in a closed room aren't there yet.</summary>
    void Change(string hour, bool open)
    {
        shown = (hour, open);
        bool night = hour == "night";
        string look =
            !night ? "air/" + hour
            : open ? "air/night-" + room.Plan.Word
            : "air/night-site";
        var ends = new[] { -1, 1 }.Where(side => ScreenControl.instance.Beside(room, side) == null);
        air = Fall(this, air, new Air(look, Size, ends) { Order = -1 });
        // It lies on the floor: those who stand there would turn pale.
        if (room.Plan.Sunny)
            sun = Fall(room.Back, sun, new Sprite("glow/window-" + hour, Size.X, Size.Y - Horizon) { Blend = Blend.Add, Pivot = default }.At(0, Horizon));
        room.Hour = hour;
        light = hour switch
        {
            _ when !open => 0,
            "night" => .85f,
            "evening" => .7f,
            _ => .25f,
        };
        foreach (var firefly in fireflies)
            firefly.On = night;
    }

    /// <summary>One light passes into the next; only what it is when the resort opens is there at once.</summary>
    static T Fall<T>(Node onto, T? before, T next)
        where T : Node
    {
        onto.Add(next);
        if (before == null || !GameManager.instance.isGameInitialize)
        {
            before?.Destroy();
            return next;
        }
        next.Alpha = 0;
        next.FadeTo(1, Dusk);
        before.FadeTo(0, Dusk).Then(before.Destroy);
        return next;
    }
}
