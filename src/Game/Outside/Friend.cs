namespace Mewbay.Game;

/// <summary>Friends who run a resort of their own. With their poster comes something for the report book, and it bears a code.</summary>
public sealed record Friend(string Word, string Code, int Crystals, Report Present)
{
    /// <summary>In the order of their posters: "friend/01" ...</summary>
    public static readonly Friend[] All =
    [
        new("Speck", "ONEBED", 10, Report.Postcard),
        new("Mitten", "SNOWHAT", 10, Report.LostMitten),
        new("Lighthouse", "SHADES", 15, Report.Lighthouse),
        new("Loaf", "BREADCAT", 15, Report.Recipe),
        new("Puddle", "WETPAWS", 15, Report.Umbrella),
        new("Gusty", "HOLDON", 15, Report.Kite),
        new("Cardboard", "IFITS", 20, Report.OldPhotograph),
    ];

    public string Name => $"Friend_{Word}_Name";
    public string Promise => $"Friend_{Word}_Promise";
    public string Poster => $"friend/{Array.IndexOf(All, this) + 1:00}";
    public bool isReward => Json_Report.instance[Present].Report_Get == 1;
}
