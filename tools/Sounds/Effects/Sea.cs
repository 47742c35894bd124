/*
 * Mixes six overlapping waves, each of two gusts and some drops, into one loop for each ear, then
 * brings both to a set loudness.
 */
using Mewbay.Sounds.Synth;

namespace Mewbay.Sounds.Effects;

/// <summary>The waves under the fishing dock, without an end.</summary>
static class Sea
{
    const double Seconds = 32;

    public static (float[] Left, float[] Right) Make()
    {
        var sides = new[] { new Loop(Seconds), new Loop(Seconds) };
        var random = new Random(3);
        for (int wave = 0; wave < 6; wave++)
        {
            // Each comes from another side, swells, breaks with a hiss, and runs back through the posts.
            double at = wave * Seconds / 6 + random.NextDouble(),
                from = random.NextDouble();
            for (int side = 0; side < 2; side++)
            {
                // `from` .2 gives .6 on the left and .9 on the right; neither ear falls below
                // half.
                double near = .5 + .5 * Math.Abs(side - from);
                // Seeds 1 to 12 give each wave other noise at each ear.
                int seed = 2 * wave + side + 1;
                sides[side].Put(Matter.Gust(7.5, new Curve((0, 220), (2.6, 700), (7.5, 260)), .7, seed), at, near);
                sides[side].Put(Matter.Gust(4, new Curve((0, 900), (1.5, 1900), (4, 1100)), .8, seed + 50), at + 2 + .2 * side, near * .22);
                sides[side].Put(Matter.Drops(14, 3, 380, 1100, seed), at + 3.2, near * .025);
            }
        }
        // One gain for both sides keeps their balance: measured at -23, they are multiplied by
        // about .5.
        double gain = Math.Pow(10, (-29 - Loudness.OfPiece(sides[0].Samples, sides[1].Samples)) / 20);
        return ([.. sides[0].Samples.Select(s => (float)(s * gain))], [.. sides[1].Samples.Select(s => (float)(s * gain))]);
    }
}
