namespace Mewbay.Game;

/// <summary>A building of the dock. Its floors open what is sold there, its other looks open nothing.</summary>
public sealed class Building(Func<IReadOnlyList<Data_Building>> rows)
{
    public static readonly Building Shop = new(() => Json_Fishing_Building.instance.Rows),
        Jetty = new(() => Json_Fishing_Dock_Building.instance.Rows);

    public IReadOnlyList<Data_Building> Rows => rows();
    public IEnumerable<Data_Building> Floors => Rows.Where(row => row.Type == 0);
    public IEnumerable<Data_Building> Looks => Rows.Where(row => row.Type == 1);

    public bool Stands => Floors.Any(floor => floor.Owned);

    /// <summary>What is to be seen of it; none until it stands.</summary>
    public Data_Building? Shown => Rows.FirstOrDefault(row => row.Chosen);

    /// <summary>Its highest floor, counted from 1.</summary>
    public int Level => Floors.LastOrDefault(floor => floor.Owned)?.Lv + 1 ?? 1;

    /// <summary>Whoever owns what waits for these floors has built them.</summary>
    public void Repair(IEnumerable<int> floors)
    {
        int highest = floors.DefaultIfEmpty(-1).Max();
        foreach (var floor in Floors.Where(floor => floor.Lv <= highest))
            floor.Upgrade = 1;
        if (Shown == null && Floors.LastOrDefault(floor => floor.Owned) is { } top)
            top.Chosen = true;
        Rows[0].Save();
    }

    /// <summary>The floor that something waits for, as its card says it; none when it stands.</summary>
    public string? Awaited(int floor) => Floors.FirstOrDefault(row => row.Lv == floor && !row.Owned) is { } row ? Texts.Get(row.Title) : null;
}
