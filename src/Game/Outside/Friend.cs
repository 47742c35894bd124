namespace Mewbay.Game;

/// <summary>Friends who run a resort of their own. They send a present, and their poster bears a code.</summary>
public sealed record Friend(string Word, string Code, int Crystals, Report Letter)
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
    public Present Present => new Keepsake(Letter);
}
