namespace Mewbay.Game;

/// <summary>A picture of the album.</summary>
public sealed class Data_Polaroid : Row
{
    [Saved]
    public int Polaroid_Card_Shuffle,
        Polaroid_Complete,
        Polaroid_Reward_Get;
    public int Polaroid_Reward_Type,
        Polaroid_Reward_Index;

    public Present Present =>
        Polaroid_Reward_Type switch
        {
            0 => new Sum(Money.Crystal, Polaroid_Reward_Index),
            1 => new Keepsake((Report)Polaroid_Reward_Index),
            _ => new Piece(Polaroid_Reward_Index, everywhere: true),
        };
}

public sealed class Json_Event_1stAnniversary_Polaroid()
    : Table<Json_Event_1stAnniversary_Polaroid, Data_Polaroid>(51, "Event_1stAnniversary_Polaroid", Merge.ByPosition, "Cloud_1stAnniversary_Polaroid");

/// <summary>A card that lies on a picture. Its index is the picture; a card that wasn't dealt yet has no type.</summary>
[Saved]
public sealed class Data_PolaroidCard : Row
{
    public int Card_Num = -1,
        Card_Type = -1,
        Card_Complete;
}

public sealed class Json_Event_1stAnniversary_Polaroid_Card()
    : Table<Json_Event_1stAnniversary_Polaroid_Card, Data_PolaroidCard>(
        52,
        "Event_1stAnniversary_PolaroidCard",
        Merge.ByPosition,
        "Cloud_1stAnniversary_PolaroidCard"
    )
{
    const int Pictures = 14,
        Cards = 16;

    static IEnumerable<Data_PolaroidCard> Fresh =>
        Enumerable.Range(0, Pictures * Cards).Select(n => new Data_PolaroidCard { index = n / Cards, Card_Num = n % Cards });

    public override void Parsing() => SetRows([.. Fresh]);

    /// <summary>Each card says itself where it lies, wherever a save had it.</summary>
    protected override void Loaded()
    {
        var cards = Rows.ToLookup(card => (card.index, card.Card_Num));
        SetRows([.. Fresh.Select(fresh => cards[(fresh.index, fresh.Card_Num)].MaxBy(card => card.Card_Type) ?? fresh)]);
    }
}
