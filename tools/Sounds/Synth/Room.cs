namespace Mewbay.Sounds.Synth;

/// <summary>A reverberating room: eight echoes that feed each other, each a little duller than the one before.</summary>
public sealed class Room
{
    static readonly int[] Lengths = [1423, 1637, 1867, 2111, 2399, 2659, 2903, 3191];

    readonly float[][] echoes = [.. Lengths.Select(n => new float[n])];
    readonly float[][] blur = [new float[241], new float[577]];
    readonly double[] dull = new double[8],
        feedback;
    readonly double brightness,
        loudness;
    double rumble;
    int time;

    /// <summary>`seconds` is how long the room rings; `brightness`, from 0 to 1, is how much of the treble its walls give back.</summary>
    public Room(double seconds, double brightness = .6)
    {
        feedback = [.. Lengths.Select(n => Math.Pow(10, -3.0 * n / (seconds * Clip.Rate)))];
        this.brightness = brightness;
        // A longer room is not a louder one: all that comes back is as loud as what went in.
        loudness = .64 / Math.Pow(seconds, .42);
    }

    public (float Left, float Right) Next(double input)
    {
        // Bass turns to mud in a room.
        rumble += .025 * (input - rumble);
        double x = input - rumble;
        foreach (var line in blur)
        {
            double late = line[time % line.Length],
                now = x - .6 * late;
            line[time % line.Length] = (float)now;
            x = late + .6 * now;
        }
        Span<double> heard = stackalloc double[8];
        double sum = 0;
        for (int i = 0; i < 8; i++)
        {
            dull[i] += brightness * (echoes[i][time % Lengths[i]] - dull[i]);
            sum += heard[i] = dull[i] * feedback[i];
        }
        for (int i = 0; i < 8; i++)
            echoes[i][time % Lengths[i]] = (float)(x + heard[i] - sum / 4);
        time++;
        return ((float)(loudness * (heard[0] - heard[2] + heard[4] - heard[6])), (float)(loudness * (heard[1] - heard[3] + heard[5] - heard[7])));
    }
}
