using System.Diagnostics;

namespace Mewbay.Art;

/// <summary>Keeps tiles on a few large pages. They are drawn when they are first asked for, and leave when nobody has asked for long.
/// The first page is there from the start and stays: without a graphics card, to open one takes longer than a frame. It has room for nearly all
/// that is seen at once, as the card must be told of each change of pages.</summary>
sealed class Atlas(ISurface surface, int workers, Action<string, Exception> fault) : IDisposable
{
    const int PageWidth = 2048,
        PageHeight = 4096;

    /// <summary>Tiles with more pixels than a square of this side have a page of their own, and so have taller ones, beside which a row
    /// would stay empty: the rest then fits on one or two, which the card likes best.</summary>
    const int Large = 360;

    /// <summary>Frames after which a tile may go when room is short, and after which it goes in any case.</summary>
    const long Idle = 60 * 8,
        Forgotten = 60 * 60;

    readonly Workshop workshop = new(workers, fault);
    readonly List<Sheet> sheets = [new(surface.NewPage(PageWidth, PageHeight), new(PageWidth, PageHeight), Stays: true)];
    readonly List<Tile> placed = [];

    public long Frame { get; private set; }

    /// <summary>Whether a tile can be shown now; if not, it is ordered.</summary>
    public bool Has(Tile tile, Urgency urgency = Urgency.Shown)
    {
        tile.Used = Frame;
        if (tile.State == TileState.Away)
        {
            tile.State = TileState.Ordered;
            workshop.Order(tile, urgency);
        }
        return tile.State == TileState.Ready;
    }

    /// <summary>Takes in what has been drawn, for about so many milliseconds. Once a frame. The first one may have to wait until the card has
    /// finished the last picture; that time isn't counted, or each letter would hold up a frame of its own.</summary>
    public void Update(double milliseconds)
    {
        if (++Frame % 60 == 0)
            Clear(Forgotten);
        long start = 0;
        while ((start == 0 || Stopwatch.GetElapsedTime(start).TotalMilliseconds < milliseconds) && workshop.Fetch(out var tile, out var pixels))
        {
            tile.State = pixels == null ? TileState.Blank : TileState.Ready;
            if (pixels != null)
                Place(tile, pixels);
            if (start == 0)
                start = Stopwatch.GetTimestamp();
        }
    }

    void Place(Tile tile, Pixels pixels)
    {
        int w = pixels.Width,
            h = pixels.Height;
        if (w * h > Large * Large || h > Large || w > PageWidth / 2)
            Begin(w, h);
        else if (!Fits())
        {
            Clear(Idle);
            if (!Fits())
                Begin(PageWidth, PageHeight);
        }
        (tile.Width, tile.Height) = (w, h);
        tile.Sheet!.Page.Put(tile.X, tile.Y, pixels);
        placed.Add(tile);

        bool Fits() => sheets.Exists(Lay);

        void Begin(int width, int height)
        {
            var sheet = new Sheet(surface.NewPage(width, height), new(width, height));
            sheets.Add(sheet);
            Lay(sheet);
        }

        bool Lay(Sheet sheet)
        {
            if (sheet.Room.Take(w, h) is not { } at)
                return false;
            (tile.Sheet, tile.X, tile.Y) = (sheet, at.X, at.Y);
            return true;
        }
    }

    /// <summary>Lets go of tiles that nobody has asked for in so many frames, and of pages that are empty then.</summary>
    void Clear(long frames)
    {
        placed.RemoveAll(tile =>
        {
            if (Frame - tile.Used <= frames)
                return false;
            tile.Sheet!.Room.Release(tile.X, tile.Y, tile.Width);
            (tile.State, tile.Sheet) = (TileState.Away, null);
            return true;
        });
        sheets.RemoveAll(sheet =>
        {
            if (sheet.Stays || !sheet.Room.Empty)
                return false;
            sheet.Page.Dispose();
            return true;
        });
    }

    public void Dispose()
    {
        workshop.Dispose();
        foreach (var sheet in sheets)
            sheet.Page.Dispose();
    }
}
