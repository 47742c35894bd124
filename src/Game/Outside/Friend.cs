namespace Mewbay.Game;

/// <summary>Friends who run a resort of their own. With their poster comes something for the report book, and it bears a code.</summary>
public sealed record Friend(string Word, string Code, int Crystals, Report Letter)
{
    /// <summary>In the order of their posters: "friend/01" ...</summary>
    public static readonly Friend[] All =
    [
        new("Speck", "ONEBED", 10, Report.Postcard),
        new("Mitten", "SNOWHAT", 10, Report.LostMitten),
        new("Lighthouse", "SHADES", 15, Report.Lighthouse),
        new("Loaf", "BREADCAT", 15, Report.Recipe),
        new("Puddle", "WETPAWS", 15, Report.Umbrella) { Parcel = (500, PieceId.CascadePond) },
        new("Gusty", "HOLDON", 15, Report.Kite),
        new("Cardboard", "IFITS", 20, Report.OldPhotograph) { Parcel = (400, PieceId.ToysMat) },
    ];

    public string Name => $"Friend_{Word}_Name";
    public string Promise => $"Friend_{Word}_Promise";
    public string Poster => $"friend/{Array.IndexOf(All, this) + 1:00}";

    /// <summary>Furniture for a resort that has come so far.</summary>
    (int Honor, int Piece)? Parcel { get; init; }
    Piece? Furniture => Parcel is { } parcel && new Piece(parcel.Piece, everywhere: true) is { Owned: false } piece ? piece : null;

    public bool Gives(Data_Object piece) => Parcel is { } parcel && new Piece(parcel.Piece, everywhere: true).Includes(piece);

    /// <summary>What the parcel waits for; none when there is none, or nothing to wait for.</summary>
    public string? Needs =>
        Furniture != null && Money.Honor.Owned < Parcel!.Value.Honor ? $"{Texts.Icon("Icon_Honor")} {Parcel.Value.Honor}" : null;

    /// <summary>What a look at the poster brings; none when the player has it all.</summary>
    public Present? Reward =>
        new Keepsake(Letter) is { Owned: false } letter ? letter
        : Needs == null ? Furniture
        : null;
}
