/*
 * Keeps the 2022 Halloween bingo in two tables, one for the fields of the board and one for the
 * prizes of its lines. A prize row turns its type and value into a Present, and the prize table
 * decides for each board whether saved prizes replace those of the design.
 */
namespace Mewbay.Game;

/// <summary>A field of the bingo board.</summary>
[Saved]
public sealed class Data_Bingo_Panel : Row
{
    public int Halloween_Bingo_Panel_Cur_Num,
        Halloween_Bingo_Panel_Reward_Value,
        Halloween_Bingo_Panel_Get;
}

public sealed class Json_Event_2022_Halloween_Bingo_Panel()
    : Table<Json_Event_2022_Halloween_Bingo_Panel, Data_Bingo_Panel>(
        67,
        "Event_2022_Halloween_Bingo_Panel",
        Merge.ByPosition,
        "Cloud_2022_Halloween_Bingo_Panel"
    );

/// <summary>What a line of the bingo board gives.</summary>
public sealed class Data_Bingo_Reward : Row
{
    /// <summary>
    /// Type and value are saved along with Get, so a board that was begun can hold other prizes
    /// than the design has now.
    /// </summary>
    [Saved]
    public int Halloween_Bingo_Reward_Index,
        Halloween_Bingo_Reward_Type,
        Halloween_Bingo_Reward_Value,
        Halloween_Bingo_Reward_Get;
    public int Halloween_Bingo_Reward_ImageNo;

    /// <summary>
    /// Type 2 with value 300 gives 300 wool; a type outside 0 to 5 makes the value the number of a
    /// piece.
    /// </summary>
    public Present Present =>
        Halloween_Bingo_Reward_Type switch
        {
            0 => Sum(Money.Crystal),
            1 => Sum(Money.Apple),
            2 => Sum(Money.Wool),
            3 => Sum(Money.Shell),
            4 => Sum(Money.Catnip),
            5 => Sum(Money.Honor),
            _ => new Piece(Halloween_Bingo_Reward_Value, everywhere: true),
        };

    Sum Sum(Money kind) => new(kind, Halloween_Bingo_Reward_Value);
}

public sealed class Json_Event_2022_Halloween_Bingo_Reward()
    : Table<Json_Event_2022_Halloween_Bingo_Reward, Data_Bingo_Reward>(
        67,
        "Event_2022_Halloween_Bingo_Reward",
        Merge.ByPosition,
        "Cloud_2022_Halloween_Bingo_Reward"
    )
{
    /// <summary>A board that has brought something keeps its prizes; until then it has what the design gives it now.</summary>
    protected override void Take(Data_Bingo_Reward record, Data_Bingo_Reward row)
    {
        // One record with Get above 0 is enough for its whole index: it lets each row of board 3
        // through, while the rows of a board without one stay untouched.
        if (Records.Any(other => other.Halloween_Bingo_Reward_Index == row.Halloween_Bingo_Reward_Index && other.Halloween_Bingo_Reward_Get > 0))
            base.Take(record, row);
    }
}
