namespace Mewbay.Art;

/// <summary>Remembers what was made lately. Of what nobody has asked for, up to two times `size` things are kept.</summary>
sealed class Recent<TKey, T>(int size)
    where TKey : notnull
    where T : class
{
    Dictionary<TKey, T> young = [],
        old = [];

    public T? Find(TKey key) =>
        young.TryGetValue(key, out var found) ? found
        : old.TryGetValue(key, out found) ? Keep(key, found)
        : null;

    public T Keep(TKey key, T made)
    {
        if (young.Count >= size)
            (young, old) = ([], young);
        return young[key] = made;
    }
}
