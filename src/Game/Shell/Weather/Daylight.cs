using Mewbay.Engine;

namespace Mewbay.Game;

/// The light of the hour over a room: what the air does to every colour, the lamps that shine through it, and the view from the window.
public sealed class Daylight : Node, ITicks
{
    const float LampLight = 620;
    readonly Room room;
    readonly List<Sprite> lamps = [];
    readonly List<Firefly> fireflies = [];
    readonly Sprite air;
    string hour = "";
    float light;

    public Daylight(Room room)
    {
        this.room = room;
        Size = room.Size;
        air = Add(new Sprite("", Size.X, Size.Y) { Blend = Blend.Multiply });
        foreach (var lamp in room.Plan.Lamps)
        {
            var glow = Add(new Sprite("glow/lamp", LampLight) { Blend = Blend.Add }).At(lamp.X, lamp.Y);
            glow.Add(new Sprite("glow/lamp", 260) { Blend = Blend.Add });
            lamps.Add(glow);
            for (int i = 0; i < 2; i++)
                fireflies.Add(glow.Add(new Firefly(fireflies.Count)));
        }
    }

    /// The night follows the game's own flag, which can be switched by hand.
    static string Hour =>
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
        if (hour != Hour)
            Change(Hour);
        for (int i = 0; i < lamps.Count; i++)
            lamps[i].Alpha = light * (.93f + .07f * MathF.Sin((float)World.Time * 2.3f + i * 2));
    }

    void Change(string to)
    {
        hour = to;
        air.Picture = "air/" + hour;
        room.Furniture.Hour = hour;
        light = hour switch
        {
            "night" => 1,
            "evening" => .7f,
            _ => .25f,
        };
        foreach (var firefly in fireflies)
            firefly.On = hour == "night";
    }
}
