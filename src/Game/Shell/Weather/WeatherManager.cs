using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What feasts do to the rest area: its desk and screens dress up, and snow or confetti falls.</summary>
public sealed class WeatherManager : Manager<WeatherManager>
{
    readonly Furnishing furniture;
    readonly Emitter mEfx_Weather_Snow;
    readonly Sprite garland = new("", Boxes.Of("prop/garland").Width, Boxes.Of("prop/garland").Height) { Pivot = new(.5f, 0) };

    public WeatherManager(Furnishing furniture)
    {
        this.furniture = furniture;
        (Size, Anchor, Pivot, Clips) = (World.Design, default, default, true);
        Add(garland).At(World.Design.X / 2, 112);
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

    public void WeatherChange()
    {
        var feast = Feast.Today.FirstOrDefault(feast => feast.Dress != "");
        (mEfx_Weather_Snow.Pictures, mEfx_Weather_Snow.Rate) = (feast?.Falls ?? [], feast == null ? 0 : 7);
        garland.Picture = feast == null ? "" : $"prop/garland{feast.Dress}";
        foreach (string piece in new[] { "prop/desk", "prop/screen" })
            furniture[piece].Picture = piece + feast?.Dress;
    }
}
