using System.Collections.Concurrent;
using System.Diagnostics;

namespace Mewbay.Art;

/// What shows pixels: a graphics card, or a picture in memory.
public interface IPages
{
    int Add(int width, int height);
    void Write(int page, int x, int y, Bitmap bitmap);
    void Remove(int page);
}

/// Where a drawn thing lies on a page.
public sealed record Tile(int Page, int X, int Y, Bitmap Bitmap);

/// Keeps everything that was drawn on a few large pages. Big drawings are made by workers, so that a new screen never holds up the game;
/// pages that nobody has looked at for a while are given back.
public sealed class Atlas : IDisposable
{
    const int PageSize = 2048,
        MostPages = 10,
        Idle = 60 * 20;

    sealed class Page(int id, bool shared)
    {
        public readonly int Id = id;
        public readonly bool Shared = shared;
        public readonly List<(int Y, int Height, int Used)> Shelves = [];
        public readonly List<object> Keys = [];
        public int LastUse;
    }

    readonly IPages pages;
    readonly Dictionary<object, Tile?> tiles = [];
    readonly Dictionary<int, Page> book = [];
    readonly BlockingCollection<(object Key, Func<Bitmap?> Draw)> orders = [];
    readonly ConcurrentQueue<(object Key, Bitmap? Bitmap)> drawn = new();
    int now;

    /// Pictures ordered and not yet here.
    public int Pending { get; private set; }

    public Atlas(IPages pages, int workers = 2)
    {
        this.pages = pages;
        for (int i = 0; i < workers; i++)
            new Thread(Work) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    void Work()
    {
        foreach (var (key, draw) in orders.GetConsumingEnumerable())
            try
            {
                drawn.Enqueue((key, draw()));
            }
            catch (Exception e)
            {
                Console.Error.WriteLine($"{key} can't be drawn: {e}");
                drawn.Enqueue((key, null));
            }
    }

    /// The tile, or none as long as it is being drawn. `known` tells that it was asked for before.
    public Tile? Find(object key, Func<Bitmap?> draw, bool atOnce = false)
    {
        if (tiles.TryGetValue(key, out var tile))
        {
            if (tile != null)
                book[tile.Page].LastUse = now;
            return tile;
        }
        if (atOnce)
            return Keep(key, draw());
        tiles[key] = null;
        Pending++;
        orders.Add((key, draw));
        return null;
    }

    /// Takes what the workers have finished, for as long as a frame can spare.
    public void Collect(double milliseconds)
    {
        now++;
        var clock = Stopwatch.StartNew();
        while (clock.Elapsed.TotalMilliseconds < milliseconds && drawn.TryDequeue(out var done))
        {
            Pending--;
            Keep(done.Key, done.Bitmap);
        }
        if (book.Count > MostPages && book.Values.MinBy(p => p.LastUse) is { } oldest && now - oldest.LastUse > Idle)
            Forget(oldest);
    }

    void Forget(Page page)
    {
        foreach (var key in page.Keys)
            tiles.Remove(key);
        book.Remove(page.Id);
        pages.Remove(page.Id);
    }

    Tile? Keep(object key, Bitmap? bitmap)
    {
        if (bitmap == null)
            return tiles[key] = null;
        // A pixel of air keeps neighbours from shining through.
        var (page, x, y) = Place(bitmap.Width + 2, bitmap.Height + 2);
        pages.Write(page.Id, x + 1, y + 1, bitmap);
        page.Keys.Add(key);
        page.LastUse = now;
        // The pixels are on the page now; only their measures are still needed.
        return tiles[key] = new(page.Id, x + 1, y + 1, bitmap with { Pixels = [] });
    }

    (Page, int X, int Y) Place(int width, int height)
    {
        if (width > PageSize / 2 || height > PageSize / 2)
            return (NewPage(width, height, shared: false), 0, 0);
        foreach (var page in book.Values)
            if (page.Shared && Shelve(page, width, height) is { } place)
                return (page, place.X, place.Y);
        var fresh = NewPage(PageSize, PageSize, shared: true);
        var (x, y) = Shelve(fresh, width, height)!.Value;
        return (fresh, x, y);
    }

    Page NewPage(int width, int height, bool shared)
    {
        var page = new Page(pages.Add(width, height), shared) { LastUse = now };
        return book[page.Id] = page;
    }

    static (int X, int Y)? Shelve(Page page, int width, int height)
    {
        for (int i = 0; i < page.Shelves.Count; i++)
        {
            var (y, tall, used) = page.Shelves[i];
            if (height > tall || height < tall * .7 - 4 || used + width > PageSize)
                continue;
            page.Shelves[i] = (y, tall, used + width);
            return (used, y);
        }
        int top = page.Shelves.Count == 0 ? 0 : page.Shelves[^1].Y + page.Shelves[^1].Height;
        if (top + height > PageSize)
            return null;
        page.Shelves.Add((top, height, width));
        return (0, top);
    }

    public void Dispose() => orders.CompleteAdding();
}
