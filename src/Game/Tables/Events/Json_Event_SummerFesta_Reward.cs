/*
 * Lists the prizes of the summer festival, each tied to an evening, with a saved mark for those
 * already taken; a row builds its own Present from type and value.
 */
namespace Mewbay.Game;

/// <summary>A prize of the summer festival.</summary>
public sealed class Data_SummerFesta_Reward : Row
{
    /// <summary>The evening that brings it.</summary>
    public int SummerFesta_Reward_Num;

    [Saved]
    public int SummerFesta_Reward_Get;
    public int SummerFesta_Reward_Type,
        SummerFesta_Reward_Value,
        SummerFesta_Reward_ImageNum;

    public bool Taken => SummerFesta_Reward_Get == 1;
    /// <summary>
    /// Only type 3 counts here, while Present makes a piece of any type but 0 to 2, so a new type
    /// concerns both.
    /// </summary>
    public bool IsFurniture => SummerFesta_Reward_Type == 3;

    public Present Present =>
        SummerFesta_Reward_Type switch
        {
            0 => new Sum(Money.Crystal, SummerFesta_Reward_Value),
            1 => new Sum(Money.Apple, SummerFesta_Reward_Value),
            2 => new Sum(Money.Honor, SummerFesta_Reward_Value),
            _ => new Piece(SummerFesta_Reward_Value, everywhere: true),
        };
}

public sealed class Json_Event_SummerFesta_Reward()
    : Table<Json_Event_SummerFesta_Reward, Data_SummerFesta_Reward>(56, "Event_SummerFesta_Reward", Merge.ByPosition, "Cloud_SummerFesta_Reward");
