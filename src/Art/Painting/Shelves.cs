/*
 * Divides a page from top to bottom into rows without space between them, each with a list of the
 * gaps left in it. Take picks the best row, splits it if it is free and too high, and cuts the
 * place from the left of a gap; Release puts the place back and joins neighbouring gaps and free
 * rows, so that an emptied page is one row again.
 */
namespace Mewbay.Art;

/// <summary>Finds room for pictures on a page, in rows of similar height. What is given back can be used again.</summary>
sealed class Shelves
{
    sealed class Row(int y, int height, int width)
    {
        public int Y = y,
            Height = height;
        /// <summary>
        /// Sorted from left to right; `To` is the first pixel after the gap. A full row has no
        /// gaps.
        /// </summary>
        public readonly List<(int From, int To)> Gaps = [(0, width)];
    }

    readonly int width;
    readonly List<Row> rows;

    public Shelves(int width, int height) => (this.width, rows) = (width, [new(0, height, width)]);

    bool Free(Row row) => row.Gaps is [var gap] && gap.To - gap.From == width;

    public bool Empty => rows.Count == 1 && Free(rows[0]);

    /// <summary>The corner of a free place; none when the page is full.</summary>
    public (int X, int Y)? Take(int w, int h)
    {
        Row? best = null;
        // A row in use may be only a little too high: for h = 40 it may have up to 56. While
        // `best` is null the comparison is false, so its negation lets the first fitting row in.
        foreach (var row in rows)
            if (
                row.Height >= h
                && (Free(row) || row.Height <= h * 1.3f + 4)
                && row.Gaps.Exists(g => g.To - g.From >= w)
                && !(Worth(row) >= Worth(best))
            )
                best = row;
        if (best == null)
            return null;
        if (Free(best) && best.Height > h)
        {
            // The rest is inserted while `best` still has its old height: a free row of 512 gives
            // 40 and, below it, 472.
            rows.Insert(rows.IndexOf(best) + 1, new(best.Y + h, best.Height - h, width));
            best.Height = h;
        }
        int i = best.Gaps.FindIndex(g => g.To - g.From >= w);
        int x = best.Gaps[i].From;
        best.Gaps[i] = (x + w, best.Gaps[i].To);
        if (best.Gaps[i].From == best.Gaps[i].To)
            best.Gaps.RemoveAt(i);
        return (x, best.Y);

        // A row in use is filled before a new one is begun, the lowest first.
        int? Worth(Row? row) =>
            row == null ? null
            : Free(row) ? 100_000 + row.Height
            : row.Height;
    }

    /// <summary>
    /// Needs the x, y and w of a place that was taken. Its row is still found by y, since only free
    /// rows are joined.
    /// </summary>
    public void Release(int x, int y, int w)
    {
        int i = rows.FindIndex(r => r.Y == y);
        var gaps = rows[i].Gaps;
        int at = gaps.FindIndex(g => g.From > x);
        at = at < 0 ? gaps.Count : at;
        gaps.Insert(at, (x, x + w));
        // The right neighbour is joined first, since joining the left one first would shift the
        // index. With gaps 0-10 and 30-50, giving back 10-30 leaves 0-50.
        Join(at);
        Join(at - 1);
        JoinRows(i);
        JoinRows(i - 1);

        void Join(int k)
        {
            if (k < 0 || k + 1 >= gaps.Count || gaps[k].To != gaps[k + 1].From)
                return;
            gaps[k] = (gaps[k].From, gaps[k + 1].To);
            gaps.RemoveAt(k + 1);
        }

        void JoinRows(int k)
        {
            if (k < 0 || k + 1 >= rows.Count || !Free(rows[k]) || !Free(rows[k + 1]))
                return;
            rows[k].Height += rows[k + 1].Height;
            rows.RemoveAt(k + 1);
        }
    }
}
