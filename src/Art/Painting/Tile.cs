namespace Mewbay.Art;

/// <summary>A drawing in one size. It lies on a page while it is needed, and is drawn again when it is needed once more.</summary>
sealed class Tile(string name, Func<Pixels?> draw)
{
    public string Name => name;
    public TileState State;
    public Sheet? Sheet;

    /// <summary>Its place on the page.</summary>
    public int X,
        Y,
        Width,
        Height;

    /// <summary>The frame in which it was last asked for.</summary>
    public long Used;

    /// <summary>Called on a worker.</summary>
    public Pixels? Draw() => draw();
}

enum TileState
{
    Away,
    Ordered,
    Ready,

    /// <summary>It was drawn, and there is nothing to be seen on it.</summary>
    Blank,
}

/// <summary>A page and the room that is left on it.</summary>
sealed record Sheet(IPage Page, Shelves Room, bool Stays = false);
