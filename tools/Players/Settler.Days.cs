using Mewbay.Game;

namespace Mewbay.Players;

// What his days bring: whoever changes prices sees here whether there is something to wish for in the second month.
public sealed partial class Settler
{
    /// <summary>Apples earned that day and how many of them lay in the till, apples idle in the evening, what was new, and what apples can still
    /// buy.</summary>
    public readonly record struct Day(double Honor, double Earned, double Till, double Idle, double News, double Left);

    /// <summary>Apples out of the till.</summary>
    double emptied;

    /// <summary>Two sittings a day of so many minutes.</summary>
    public IEnumerable<Day> Days(int days, int minutes, string resources)
    {
        for (int day = 0; day < days; day++)
        {
            double news = 0;
            (earned, emptied) = (0, 0);
            foreach (int half in new[] { -12, 0 })
            {
                Sit(evening.AddDays(day).AddHours(half), resources);
                PlayOn(minutes);
                news += bought.Count;
                if (half == 0)
                    yield return new(Money.Honor.Owned, earned, emptied, Money.Apple.Owned, news, Wanted());
                world.Close();
            }
        }
    }

    static int Wanted() =>
        ScreenControl
            .instance.Rooms.SelectMany(room => room.Plan.Furniture().All)
            .Count(piece => piece is { get: 0, @event: 0, Price: { } price } && price.Money == Money.Apple);
}
