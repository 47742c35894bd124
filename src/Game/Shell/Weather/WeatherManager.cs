using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What the season does to the rest area: its desk and screens dress up, and it snows.</summary>
public sealed class WeatherManager : Manager<WeatherManager>
{
    static readonly string[] looks = ["", "-snow", "-party"];

    readonly Furnishing furniture;
    readonly Emitter mEfx_Weather_Snow;

    public WeatherManager(Furnishing furniture)
    {
        this.furniture = furniture;
        (Size, Anchor, Pivot) = (World.Design, default, default);
        mEfx_Weather_Snow = Add(
            new Emitter
            {
                Pictures = ["fx/snow"],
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
        int look =
            SeasonTime.CheckSeasonTime(Season.Christmas) ? 1
            : SeasonTime.CheckSeasonTime(Season.FirstAnniversary) ? 2
            : 0;
        mEfx_Weather_Snow.Rate = look > 0 ? 7 : 0;
        foreach (string piece in new[] { "prop/desk", "prop/screen" })
            furniture[piece].Picture = piece + looks[look];
    }
}
