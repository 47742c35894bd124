using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Who comes next.</summary>
static class GuestDraw
{
    /// <summary>Guests of a feast come only then.</summary>
    static bool InSeason(int id) => !Feast.All.Any(feast => feast.Guests.Contains(id) && !feast.On);

    /// <summary>By lot, but nobody meets himself: who is here already comes again only when all others are here as well.</summary>
    static Data_Guest Pick(List<Data_Guest> may)
    {
        var here = Pooling_Guest.instance.Here.CountBy(g => g.data_Guest).ToDictionary();
        int fewest = may.Min(g => here.GetValueOrDefault(g));
        return World.Current.Chance.Pick(may.FindAll(g => here.GetValueOrDefault(g) == fewest));
    }

    public static Data_Guest Next()
    {
        var rows = Json_Guest.instance.Rows;
        var may = rows.FindAll(g => g is { Guest_Open: 1, Guest_Type: not 1 } && InSeason(g.index));
        if (may.Count == 0)
            return rows[0];
        if (!Feast.Christmas.On)
            return Pick(may);
        // At Christmas two guests have odds of their own.
        int roll = World.Current.Chance.Range(0, 100);
        if (roll <= 7)
            return may.Find(g => g.index == (roll <= 4 ? 1062 : 1063)) ?? Pick(may);
        var others = may.FindAll(g => g.index is not (1062 or 1063));
        return others.Count == 0 ? rows[0] : Pick(others);
    }
}
