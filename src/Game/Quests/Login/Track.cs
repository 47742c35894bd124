namespace Mewbay.Game;

/// <summary>Seven days of login rewards: the table that knows which are taken, and what each pays.</summary>
public sealed record Track(IAttendance Table, Func<int, (int Crystals, double Apples)> Reward)
{
    public const int Days = 7;

    static readonly (int, double)[] welcome = [(50, 0), (50, 25_000), (100, 0), (100, 75_000), (200, 0), (0, 150_000), (200, 200_000)];
    static readonly int[] crystals = [0, 10, 0, 10, 0, 10, 30];

    /// <summary>For those who are new here.</summary>
    public static Track Starter => new(Json_Attendance_Starter.instance, day => welcome[day]);

    /// <summary>Begins anew after its last day. Every other day pays what the till holds.</summary>
    public static Track Regular =>
        new(Json_Attendance.instance, day => (crystals[day], day % 2 == 0 ? Json_Object_Massage.instance.Get_AttendApple() : 0));

    /// <summary>A day's reward as money, without what is none.</summary>
    public IEnumerable<(Money Kind, double Amount)> Gifts(int day)
    {
        var (crystals, apples) = Reward(day);
        return new[] { (Money.Crystal, (double)crystals), (Money.Apple, apples) }.Where(gift => gift.Item2 > 0);
    }
}
