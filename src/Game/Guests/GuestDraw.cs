using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Who comes next.</summary>
static class GuestDraw
{
    /// <summary>Guests of a feast come only then.</summary>
    static bool InSeason(int id) => !Feast.All.Any(feast => feast.Guests.Contains(id) && !feast.On);

    /// <summary>So many who follow each other are all different, as far as there are so many: they will stand beside each other.</summary>
    const int Neighbours = 6;

    /// <summary>By lot, but nobody meets himself: who is here already comes again only when all others are here as well.</summary>
    static Data_Guest Pick(List<Data_Guest> may)
    {
        var here = Pooling_Guest.instance.Here.Select(g => g.data_Guest).ToList();
        var others = may.Except(here.TakeLast(Math.Min(Neighbours, may.Count) - 1)).ToList();
        int fewest = others.Min(g => here.Count(h => h == g));
        return World.Current.Chance.Pick(others.FindAll(g => here.Count(h => h == g) == fewest));
    }

    public static Data_Guest Next()
    {
        var rows = Json_Guest.instance.Rows;
        var may = rows.FindAll(g => g is { Guest_Open: 1, Guest_Type: not 1 } && InSeason(g.index));
        if (may.Count == 0)
            return rows[0];
        if (!Feast.Christmas.On)
            return Pick(may);
        // Its two guests have odds of their own.
        var festive = Feast.Christmas.Guests;
        int roll = World.Current.Chance.Range(0, 100);
        if (roll < 8)
            return may.Find(g => g.index == festive[roll < 5 ? 0 : 1]) ?? Pick(may);
        var others = may.FindAll(g => !festive.Contains(g.index));
        return others.Count == 0 ? rows[0] : Pick(others);
    }
}
