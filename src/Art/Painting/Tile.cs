namespace Mewbay.Art;

/// A drawing in one size. It lies on a page while it is needed, and is drawn again when it is needed once more.
sealed class Tile(string name, Func<Pixels?> draw)
{
    public string Name => name;
    public TileState State;
    public Sheet? Sheet;

    /// Its place on the page.
    public int X,
        Y,
        Width,
        Height;

    /// The frame in which it was last asked for.
    public long Used;

    /// Called on a worker.
    public Pixels? Draw() => draw();
}

enum TileState
{
    Away,
    Ordered,
    Ready,

    /// It was drawn, and there is nothing to be seen on it.
    Blank,
}

/// A page and the room that is left on it.
sealed record Sheet(IPage Page, Shelves Room, bool Stays = false);
