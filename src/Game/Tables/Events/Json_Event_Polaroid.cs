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

    public override void Parsing() =>
        SetRows([.. Enumerable.Range(0, Pictures * Cards).Select(n => new Data_PolaroidCard { index = n / Cards, Card_Num = n % Cards })]);

    /// <summary>A card belongs to its picture, wherever its record stands.</summary>
    protected override void Take(Data_PolaroidCard record, Data_PolaroidCard row)
    {
        if (Rows.Find(card => card.index == record.index && card.Card_Num == record.Card_Num) is { } own)
            base.Take(record, own);
    }

    /// <summary>A picture whose cards aren't pairs could never be uncovered: its cards lie on it anew.</summary>
    protected override void Loaded()
    {
        foreach (var cards in Rows.Chunk(Cards).Where(cards => !Pairs(cards)))
        foreach (var card in cards)
            (card.Card_Type, card.Card_Complete) = (-1, 0);
    }

    static bool Pairs(Data_PolaroidCard[] cards) =>
        cards.CountBy(card => (card.Card_Type, card.Card_Complete)).All(pair => pair.Value == 2 && pair.Key.Card_Type is >= 0 and < Cards / 2);
}
