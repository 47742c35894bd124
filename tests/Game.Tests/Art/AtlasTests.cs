/*
 * Checks how an Atlas packs tiles into pages, with pages that keep their pixels in memory so they
 * can be read back. Memory hands out the pages and counts the open ones, and each Put copies a
 * picture into its page's array. The tests drive the atlas frame by frame, Update first and then
 * Has for the tiles on show. One test looks at the sheet the tiles landed on, the other compares
 * pixels.
 */
using System.Runtime.InteropServices;
using Mewbay.Art;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

public class AtlasTests
{
    /// <summary>Pages that remember what was put on them.</summary>
    sealed class Memory : ISurface
    {
        /// <summary>
        /// Rises with each new page and falls with each Dispose, so it tells how many pages the
        /// atlas holds at the moment.
        /// </summary>
        public int Open;

        public IPage NewPage(int width, int height)
        {
            Open++;
            return new Page(this, width, height);
        }

        public void Draw(IPage page, in Quad quad) { }

        public bool Gather(Area bounds, byte alpha, Area window) => false;

        public void Show() { }

        public sealed class Page(Memory all, int width, int height) : IPage
        {
            public readonly uint[,] Pixels = new uint[height, width];

            public void Put(int x, int y, Pixels pixels)
            {
                var colors = MemoryMarshal.Cast<byte, uint>(pixels.Data);
                // The data runs row by row: in a picture 4 wide, i = 6 lands one row down and two
                // to the right. A place beyond the page throws.
                for (int i = 0; i < colors.Length; i++)
                    Pixels[y + i / pixels.Width, x + i % pixels.Width] = colors[i];
            }

            public void Dispose() => all.Open--;
        }
    }

    [Fact]
    public void A_narrow_and_tall_picture_leaves_the_rest_of_a_page_to_others()
    {
        var memory = new Memory();
        using var atlas = new Atlas(memory, 1, (what, cause) => throw new InvalidOperationException(what, cause));
        Tile Make(int width, int height) => new("tile", () => new(width, height, new byte[width * height * 4]));
        // They would fill nine tenths of a page between them.
        Tile[] bars = [Make(45, 700), Make(30, 800)],
            portraits = [.. Enumerable.Range(0, 15 * 14).Select(_ => Make(135, 130))];
        bool AllThere()
        {
            atlas.Update(5);
            return bars.Concat(portraits).All(tile => atlas.Has(tile));
        }
        Assert.True(SpinWait.SpinUntil(AllThere, TimeSpan.FromSeconds(30)));
        Assert.Single(portraits.Select(tile => tile.Sheet).Distinct());
    }

    [Fact]
    public void What_is_on_a_page_stays_whole_while_others_come_and_go()
    {
        var memory = new Memory();
        using var atlas = new Atlas(memory, 2, (what, cause) => throw new InvalidOperationException(what, cause));
        var luck = new Random(5);
        var tiles = Enumerable.Range(1, 600).Select(Make).ToArray();

        for (int scene = 0; scene < 40; scene++)
        {
            // Every scene shows other tiles, long enough for the old ones to be forgotten.
            var shown = tiles.Where(_ => luck.Next(5) == 0).ToArray();
            // A scene lasts at least 4000 frames, and longer until its last tile is ready, since
            // Check needs a sheet and finished pixels.
            for (int frame = 0; frame < 4000 || shown.Any(t => t.State != TileState.Ready); frame++)
            {
                atlas.Update(5);
                foreach (var tile in shown)
                    atlas.Has(tile);
            }
            foreach (var tile in shown)
                Check(tile);
            Assert.InRange(memory.Open, 1, 8);
        }

        Tile Make(int color)
        {
            // The upper bound is exclusive. Colours 50, 100 and so on may be up to 1799 wide, so
            // 12 of the 600 tiles can be far wider than the rest.
            int width = luck.Next(3, color % 50 == 0 ? 1800 : 300),
                height = luck.Next(3, 300);
            var data = new uint[width * height];
            Array.Fill(data, (uint)color);
            return new("tile", () => new(width, height, MemoryMarshal.AsBytes<uint>(data).ToArray()));
        }

        void Check(Tile tile)
        {
            var page = ((Memory.Page)tile.Sheet!.Page).Pixels;
            // Tiles were made in the order of their colours from 1 up, so the index gives the
            // colour back. Zero stays free for bare page.
            uint color = (uint)Array.IndexOf(tiles, tile) + 1;
            for (int y = 0; y < tile.Height; y++)
            for (int x = 0; x < tile.Width; x++)
                if (page[tile.Y + y, tile.X + x] != color)
                    Assert.Fail($"tile {color} was painted over");
        }
    }
}
