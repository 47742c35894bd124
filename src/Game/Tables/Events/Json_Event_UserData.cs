/*
 * Keeps the player's own state in the seasonal events in two tables that are used through their
 * first row: one for the amounts of several feasts, one for the Halloween dice board. After
 * loading, both cut saved progress back to what the game's boards allow, so that later lookups
 * stay in range. The first also resets two ad counts each morning.
 */
namespace Mewbay.Game;

/// <summary>What the player has of the seasonal events.</summary>
[Saved(Amounts = true)]
public sealed class Data_Event : Row
{
    public int EventData_Chrismas_GiftBox,
        EventData_Chrismas_Socks,
        EventData_Chrismas_Socks_AdCount;
    public double EventData_Chrismas_SocksChargeTime;
    public int EventData_1stAnniverary_Card_Count,
        EventData_1stAnniverary_Card_AdCount;
    public int EventData_1stAnniverary_Hint_Count,
        EventData_1stAnniverary_Hint_AdCount;
    public int EventData_SummerFesta_Tube,
        EventData_SummerFesta_Complete_Count,
        EventData_SummerFesta_Tube_AdCount;
    public int EventData_2022_Halloween_Money,
        EventData_2022_Halloween_Money_AdCount;
    public int EventData_2022_Halloween_Bingo_Complete,
        EventData_2022_Halloween_Bingo_Complete_Line;
}

public sealed class Json_Event_UserData() : Table<Json_Event_UserData, Data_Event>(99, "Event_UserData", Merge.Single, "Cloud_Event_UserData")
{
    /// <summary>
    /// Needs at least one row in the table; Loaded and NewDay go through it as well.
    /// </summary>
    public Data_Event EventData_User => Rows[0];

    /// <summary>
    /// Only the upper end is bounded: a saved board beyond the last one becomes the last, a lower
    /// one stays.
    /// </summary>
    protected override void Loaded() =>
        EventData_User.EventData_2022_Halloween_Bingo_Complete = Math.Min(EventData_User.EventData_2022_Halloween_Bingo_Complete, Bingo.LastBoard);

    /// <summary>
    /// Just the ad counts for socks and Halloween money return to 0; the rest of the row is left
    /// alone.
    /// </summary>
    public override void NewDay(bool monday)
    {
        (EventData_User.EventData_Chrismas_Socks_AdCount, EventData_User.EventData_2022_Halloween_Money_AdCount) = (0, 0);
        Save();
    }
}

/// <summary>The player on the dice board.</summary>
[Saved(Amounts = true)]
public sealed class Data_Event_Halloween_Marble : Row
{
    public int Event_Halloween_Dice,
        Event_Halloween_Complete,
        Event_Halloween_MarblePos;
    public int Event_Halloween_CompleteReward,
        Event_Halloween_AD_Count;
}

public sealed class Json_Event_Halloween_Marble()
    : Table<Json_Event_Halloween_Marble, Data_Event_Halloween_Marble>(38, "Event_Halloween_Marble", Merge.Single, "Cloud_Halloween_Marble")
{
    public Data_Event_Halloween_Marble Data_Halloween_Marble => Rows[0];

    /// <summary>
    /// Works on the row itself, not on a copy, and doesn't save. The rewards fetched can't exceed
    /// the laps done: 5 rewards with 3 laps become 3.
    /// </summary>
    protected override void Loaded()
    {
        var player = Data_Halloween_Marble;
        // Positions count from 0, so with 20 stones the last valid one is 19.
        player.Event_Halloween_MarblePos = Math.Min(player.Event_Halloween_MarblePos, NightWalk.Stones.Length - 1);
        // Or the next laps would bring nothing.
        player.Event_Halloween_CompleteReward = Math.Min(player.Event_Halloween_CompleteReward, player.Event_Halloween_Complete);
    }
}
