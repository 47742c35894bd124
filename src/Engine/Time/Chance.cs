namespace Mewbay.Engine;

/// <summary>All luck in the game comes from here, so that a seed gives the same day again.</summary>
public sealed class Chance(int seed)
{
    readonly Random random = new(seed);

    /// <summary>A whole number from `from` up to, but without, `to`.</summary>
    public int Range(int from, int to) => to <= from ? from : random.Next(from, to);

    public float Range(float from, float to) => from + (to - from) * random.NextSingle();

    /// <summary>True in so many of a hundred cases.</summary>
    public bool Percent(double percent) => random.NextDouble() * 100 < percent;

    /// <summary>True in one of so many cases.</summary>
    public bool OneIn(int cases) => random.Next(cases) == 0;

    public T Pick<T>(IReadOnlyList<T> items) => items[random.Next(items.Count)];

    /// <summary>All of them, in any order.</summary>
    public T[] Shuffled<T>(IEnumerable<T> items) => [.. items.OrderBy(_ => random.NextSingle())];
}
