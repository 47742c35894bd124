using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What feasts do to the resort: garlands hang in every room with a roof. In the rest area desk and screens dress up, and snow or confetti
/// falls.</summary>
public sealed class WeatherManager : Manager<WeatherManager>
{
    readonly Furnishing furniture;
    readonly Emitter mEfx_Weather_Snow;

    public WeatherManager(Furnishing furniture)
    {
        this.furniture = furniture;
        (Size, Anchor, Pivot, Clips) = (World.Design, default, default, true);
        mEfx_Weather_Snow = Add(
            new Emitter
            {
                Anchor = new(.5f, 0),
                Size = new(World.Design.X, 40),
                Speed = new(0, 170),
                SpeedSpread = new(40, 50),
                Life = 9,
                Large = 30,
                Spin = 60,
            }
        );
    }

    /// <summary>They are hung when all rooms are there.</summary>
    Sprite[] Garlands =>
        field ??= [
            .. ScreenControl.instance.Rooms.Where(room => room.Plan is { BySea: false, Apart: false }).Select(room => room.Drops.Add(Garland())),
        ];

    static Sprite Garland()
    {
        var box = Boxes.Of("prop/garland");
        return new Sprite("", box.Width, box.Height) { Pivot = new(.5f, 0) }.At(World.Design.X / 2, 112);
    }

    public void WeatherChange()
    {
        var feast = Feast.Today.FirstOrDefault(feast => feast.Dress != "");
        (mEfx_Weather_Snow.Pictures, mEfx_Weather_Snow.Rate) = (feast?.Falls ?? [], feast == null ? 0 : 7);
        foreach (var garland in Garlands)
            garland.Picture = feast == null ? "" : $"prop/garland{feast.Dress}";
        foreach (string piece in new[] { "prop/desk", "prop/screen" })
            furniture[piece].Picture = piece + feast?.Dress;
    }
}
