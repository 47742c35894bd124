/*
 * Holds the rows and tables of two attendance events. Each row type turns the kinds and numbers in
 * its columns into presents, and each table offers the NextDay of its base class as the current
 * day.
 */
namespace Mewbay.Game;

public sealed class Data_1stAniv_Attend : Data_Attendance
{
    /// <summary>
    /// The kind decides what the index means: an amount of crystals for 0, nothing for 1, and the
    /// number of a piece for anything else.
    /// </summary>
    public int Attend_Reward_Kind,
        Attend_Reward_Index;
    public string Attend_Reward_Name = "";

    public Present Present =>
        Attend_Reward_Kind switch
        {
            0 => new Sum(Money.Crystal, Attend_Reward_Index),
            1 => new Keepsake(Report.Birthday),
            _ => new Piece(Attend_Reward_Index),
        };
}

public sealed class Json_Event_1stAnniversary_Attendance()
    : Json_Attendance<Json_Event_1stAnniversary_Attendance, Data_1stAniv_Attend>(48, "1stAnniversary_Attend_table", "Cloud_1stAnniversary_Attend")
{
    /// <summary>The day to offer; -1 when all are taken.</summary>
    public override int Get_CurAttend() => NextDay;
}

public sealed class Data_2ndAnniv_Attend : Data_Attendance
{
    public int Attend_Reward_Kind_00,
        Attend_Reward_Value_00,
        Attend_Reward_Kind_01,
        Attend_Reward_Value_01;

    /// <summary>
    /// The first pair comes first. A kind that Of doesn't know adds nothing, so a day has none, one
    /// or two presents: kinds 1 and 9 with values 100 and 5 give just 100 apples.
    /// </summary>
    public Present[] Presents => [.. Of(Attend_Reward_Kind_00, Attend_Reward_Value_00), .. Of(Attend_Reward_Kind_01, Attend_Reward_Value_01)];

    static IEnumerable<Present> Of(int kind, int value) =>
        kind switch
        {
            0 => [new Sum(Money.Crystal, value)],
            1 => [new Sum(Money.Apple, value)],
            2 => [new Sum(Money.Catnip, value)],
            3 => [new Sum(Money.Wool, value)],
            4 => [new Sum(Money.Shell, value)],
            5 => [new Sum(Money.Starfish, value)],
            6 => [new StaffCostume(value)],
            _ => [],
        };
}

public sealed class Json_Event_2ndAnniversary_Attendance()
    : Json_Attendance<Json_Event_2ndAnniversary_Attendance, Data_2ndAnniv_Attend>(71, "Event_2nd_Anniversary_Attend", "Cloud_2ndAnniversary_Attend")
{
    /// <summary>The day to offer; -1 when all are taken.</summary>
    public override int Get_CurAttend() => NextDay;
}
