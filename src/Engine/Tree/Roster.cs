namespace Mewbay.Engine;

/// <summary>A list that may grow while it is walked. What joins on the way has its first turn in the next walk.</summary>
sealed class Roster<T>
{
    readonly List<T> items = [];

    public void Add(T item) => items.Add(item);

    public IEnumerable<T> Items => items;

    /// <summary>Gives everyone a turn, in order of joining; whoever answers false leaves.</summary>
    public void Run(Func<T, bool> turn)
    {
        int count = items.Count,
            kept = 0;
        for (int i = 0; i < count; i++)
        {
            var item = items[i];
            if (!turn(item))
                continue;
            if (kept != i)
                items[kept] = item;
            kept++;
        }
        if (kept < count)
            items.RemoveRange(kept, count - kept);
    }
}
