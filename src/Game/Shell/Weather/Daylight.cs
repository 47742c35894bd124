using Mewbay.Engine;

namespace Mewbay.Game;

/// The light of the hour over a room: what the air does to every colour, the lamps that shine through it, and the view from the window.
public sealed class Daylight : Node, ITicks
{
    const float LampLight = 620;
    readonly Furnishing furniture;
    readonly List<Sprite> lamps = [];
    readonly Sprite air;
    string hour = "";

    public Daylight(Furnishing furniture, IEnumerable<Place> plan)
    {
        this.furniture = furniture;
        Size = World.Design;
        air = Add(new Sprite("", World.Design.X, World.Design.Y) { Blend = Blend.Multiply });
        foreach (var lamp in plan.Where(p => p.Family == "prop/lantern"))
            lamps.Add(Add(new Sprite("glow/lamp", LampLight) { Blend = Blend.Add }).At(lamp.X, lamp.Y + 158));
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
        if (hour == Hour)
            return;
        hour = Hour;
        air.Picture = "air/" + hour;
        furniture.Hour = hour;
        foreach (var lamp in lamps)
            lamp.Alpha = hour switch
            {
                "night" => 1,
                "evening" => .7f,
                _ => .25f,
            };
    }
}
