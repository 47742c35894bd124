/*
 * Poses the looks in the clips of Figures and judges the parts that come out. Pose appends to a
 * list that the caller clears, so several moments of a movement can be gathered and checked in one
 * go. Some tests look at the numbers, such as stretch, place and count of parts, while others draw
 * the sprites through Picture and look at pixels. One measures what posing allocates.
 */
using System.Numerics;
using Mewbay.Art;
using SkiaSharp;
using Xunit;

namespace Mewbay.Tests;

public class FigureTests
{
    static SKBitmap Picture(string sprite, int w, int h)
    {
        var bitmap = new SKBitmap(w, h);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        // The sprite's name is the message, so a failure tells which picture is unknown.
        Assert.True(Sprites.Draw(canvas, sprite, w, h), sprite);
        return bitmap;
    }

    [Fact]
    public void Every_movement_of_every_look_shows_whole_pictures()
    {
        var parts = new List<FigurePart>();
        var sizes = new Dictionary<string, Vector2>();
        foreach (var look in Figures.Looks)
        foreach (var clip in Figures.Clips)
        {
            parts.Clear();
            // Nothing is cleared between the moments, so parts that show up for just a part of the
            // movement are gathered too.
            for (float t = 0; t < 3; t += .37f)
                Figures.Pose(look, clip, t, parts);
            Assert.True(parts.Count > 0, $"{look} {clip}");
            foreach (var part in parts)
                sizes[part.Sprite] = part.Size;
        }
        // The loop below adds from several threads, which a plain list would not bear.
        var faults = new System.Collections.Concurrent.ConcurrentBag<string>();
        Parallel.ForEach(sizes, part =>
        {
            int w = (int)part.Value.X,
                h = (int)part.Value.Y;
            using var picture = Picture(part.Key, w, h);
            var pixels = picture.Pixels;
            bool Inked(int i) => pixels[i].Alpha > 60;
            if (Enumerable.Range(0, pixels.Length).Count(Inked) < 12)
                faults.Add(part.Key + " is empty");
            // Ink on the outermost rows or columns means the drawing went on beyond its size. With
            // w = 10 and h = 5, the bottom row starts at index 40 and the right column at 9.
            if (
                Enumerable.Range(0, w).Any(x => Inked(x) || Inked(x + w * (h - 1)))
                || Enumerable.Range(0, h).Any(y => Inked(y * w) || Inked(y * w + w - 1))
            )
                faults.Add(part.Key + " is cut off where its reach ends");
        });
        Assert.Empty(faults.Order());
    }

    [Fact]
    public void Bodies_hold_together_in_every_movement()
    {
        var parts = new List<FigurePart>();
        foreach (var look in Figures.Looks)
        foreach (var clip in Figures.Clips)
        {
            parts.Clear();
            for (float t = 0; t < 3; t += .19f)
                Figures.Pose(look, clip, t, parts);
            foreach (var part in parts)
            {
                // The lengths of the matrix rows are the scales along the part's own axes. Turning
                // leaves both at 1, so a rotated limb passes and one drawn at double length does
                // not.
                float across = new Vector2(part.At.M11, part.At.M12).Length(),
                    down = new Vector2(part.At.M21, part.At.M22).Length();
                Assert.True(Math.Min(across, down) > .3f && Math.Max(across, down) < 1.8f, $"{look} {clip} stretches {part.Sprite}: {across} {down}");
                // Y grows downwards, so the middle of a part may lie up to 330 above the figure's
                // origin and 30 below it.
                var middle = Vector2.Transform(part.Size / 2, part.At);
                Assert.True(MathF.Abs(middle.X) < 170 && middle.Y is > -330 and < 30, $"{look} {clip} loses {part.Sprite}: {middle}");
            }
        }
    }

    /// <summary>Seen from the middle of the table top: in each moment one paw has sunk into the towel.</summary>
    [Fact]
    public void Whoever_works_behind_a_table_kneads_the_back_of_whoever_lies_on_it()
    {
        var parts = new List<FigurePart>();
        foreach (var look in Figures.Looks.Where(l => l.StartsWith("massage/")))
            for (int press = 0; press < 2; press++)
            {
                parts.Clear();
                // The two moments, .225 and .675, are half a second less .05 apart, and the paw
                // that is down changes between them.
                Figures.Pose(look, "WorkPaws", .225f + .45f * press, parts);
                // Takes a point in the middle of each paw, nine tenths down, and moves it from the
                // masseur's place into the table's measure. The order of the parts counts, as
                // paws[press] must be the lower one.
                var paws = parts.Select(p => Vector2.Transform(p.Size * new Vector2(.5f, .9f), p.At) + Game.Masseur.Place).ToArray();
                Assert.Equal(2, paws.Length);
                Assert.All(paws, p => Assert.InRange(p.X, -10, 85));
                Assert.True(paws[press].Y - paws[1 - press].Y > 12, $"{look} hardly moves");
                Assert.InRange(paws[press].Y, -32, -16);
            }
    }

    /// <summary>All but the one that is given with bare paws.</summary>
    [Fact]
    public void A_massage_shows_what_it_is_given_with()
    {
        var parts = new List<FigurePart>();
        var bare = new List<string>();
        foreach (string skill in Sprites.Families.Single(f => f.Word == "skill").Names.Select(name => "skill/" + name))
        {
            parts.Clear();
            for (float t = 0; t < 3; t += .19f)
                Figures.Pose("massage/00+" + skill, "WorkPaws", t, parts);
            Assert.All(parts.Select(p => p.Sprite).Distinct(), sprite => Picture(sprite, 40, 40).Dispose());
            // Not finding the skill's own sprite among the parts means that it is given with bare
            // paws.
            if (!parts.Exists(p => p.Sprite == skill))
                bare.Add(skill);
        }
        Assert.Equal(["skill/03"], bare);
    }

    [Fact]
    public void Guests_can_be_told_apart_by_outline_or_colour()
    {
        const int W = 60,
            H = 80;
        // Eight characters are "guest/" and two more, which leaves out looks with anything added
        // to their name.
        var guests = Figures.Looks.Where(l => l.StartsWith("guest/") && l.Length == 8).ToArray();
        // AsOrdered keeps pictures[i] the picture of guests[i], on which the message below relies.
        var pictures = guests.AsParallel().AsOrdered().Select(g => Picture("figure/" + g, W, H).Pixels).ToArray();
        for (int a = 0; a < guests.Length; a++)
        for (int b = 0; b < a; b++)
        {
            int seen = 0,
                different = 0;
            for (int i = 0; i < W * H; i++)
            {
                SKColor p = pictures[a][i],
                    q = pictures[b][i];
                bool here = p.Alpha > 128,
                    there = q.Alpha > 128;
                if (here || there)
                    seen++;
                // A pixel differs if just one of the two covers it, or if both do and their
                // colours are more than 110 apart. (200, 100, 50) and (160, 60, 20) are exactly
                // 110 apart and still count as the same.
                if (here != there || here && Math.Abs(p.Red - q.Red) + Math.Abs(p.Green - q.Green) + Math.Abs(p.Blue - q.Blue) > 110)
                    different++;
            }
            Assert.True(
                different > seen * .34f,
                $"{Figures.Name(guests[a])} looks like {Figures.Name(guests[b])}: {different} of {seen}"
            );
        }
    }

    [Fact]
    public void Posing_costs_next_to_nothing()
    {
        // One list serves all rounds, as a new or growing one would count as allocation. The looks
        // and clips are arrays for the same reason, since walking through them needs no enumerator
        // on the heap.
        var parts = new List<FigurePart>(64);
        string[] looks = [.. Figures.Looks],
            clips = [.. Figures.Clips];
        long Crowd()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            foreach (var look in looks)
            foreach (var clip in clips)
            {
                parts.Clear();
                Figures.Pose(look, clip, 1.3f, parts);
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // A first round goes uncounted, so what is set up on first use does not spoil the
        // measurement.
        Crowd();
        // a collection on another thread can add to a round
        Assert.Equal(0, Enumerable.Range(0, 5).Min(_ => Crowd()));
    }

    /// <summary>
    /// A known look with an unknown clip, an unknown look and empty names all have to leave the
    /// list empty without throwing.
    /// </summary>
    [Theory]
    [InlineData("guest/00", "Moonwalk")]
    [InlineData("nobody", "Idle")]
    [InlineData("", "")]
    public void Unknown_looks_and_movements_show_nothing(string look, string clip)
    {
        var parts = new List<FigurePart>();
        Figures.Pose(look, clip, 1, parts);
        Assert.Empty(parts);
    }
}
