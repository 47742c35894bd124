/*
 * Passes drawing work from a caller to background threads and back. Order puts a tile in a queue
 * guarded by its own lock, a worker wakes in Next, draws it and puts the result in a second,
 * concurrent queue, from which Fetch takes it without waiting.
 */
using System.Collections.Concurrent;

namespace Mewbay.Art;

/// <summary>How soon a tile is needed.</summary>
enum Urgency
{
    /// <summary>
    /// The order of these values is the order of work: the lowest is drawn first.
    /// </summary>
    Letter,
    Shown,
    Near,
}

/// <summary>Draws tiles on threads of its own, the urgent ones first.</summary>
sealed class Workshop : IDisposable
{
    /// <summary>
    /// The serial number keeps tiles of equal urgency in the order they came.
    /// </summary>
    readonly PriorityQueue<Tile, (Urgency, long)> orders = new();
    readonly ConcurrentQueue<(Tile Tile, Pixels? Pixels)> done = new();
    readonly Action<string, Exception> fault;
    long serial;
    bool closed;

    public Workshop(int workers, Action<string, Exception> fault)
    {
        this.fault = fault;
        for (int i = 0; i < workers; i++)
            new Thread(Work)
            {
                IsBackground = true,
                Name = "Workshop",
                Priority = ThreadPriority.BelowNormal,
            }.Start();
    }

    public void Order(Tile tile, Urgency urgency)
    {
        lock (orders)
        {
            orders.Enqueue(tile, (urgency, serial++));
            Monitor.Pulse(orders);
        }
    }

    /// <summary>Hands out a finished tile; it has no pixels when there is nothing to be seen on it.</summary>
    public bool Fetch(out Tile tile, out Pixels? pixels)
    {
        bool any = done.TryDequeue(out var finished);
        (tile, pixels) = finished;
        return any;
    }

    void Work()
    {
        while (Next() is { } tile)
        {
            Pixels? pixels = null;
            try
            {
                pixels = tile.Draw();
            }
            catch (Exception e)
            {
                // A failed tile is still handed back, without pixels, and the worker goes on to
                // the next.
                fault($"{tile.Name} can't be drawn", e);
            }
            done.Enqueue((tile, pixels));
        }
    }

    Tile? Next()
    {
        lock (orders)
            while (!closed)
            {
                if (orders.TryDequeue(out var tile, out _))
                    return tile;
                Monitor.Wait(orders);
            }
        return null;
    }

    public void Dispose()
    {
        // Workers finish the tile in hand and then stop; waiting orders are dropped, and nothing
        // here waits for the threads.
        lock (orders)
        {
            closed = true;
            Monitor.PulseAll(orders);
        }
    }
}
