/*
 * Reads the working time of the calling thread on Linux, and the running clock elsewhere or when
 * the call fails. The readings have no common zero, so only the difference of two on the same
 * thread means anything.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Mewbay.Bench;

/// <summary>The time that this thread has worked, which other programs on the machine don't lengthen.</summary>
static partial class Cpu
{
    const int ThisThread = 3;

    [StructLayout(LayoutKind.Sequential)]
    struct Moment
    {
        public long Seconds,
            Nanoseconds;
    }

    [LibraryImport("libc")]
    private static partial int clock_gettime(int clock, out Moment moment);

    public static double Milliseconds =>
        OperatingSystem.IsLinux() && clock_gettime(ThisThread, out var t) == 0
            ? t.Seconds * 1e3 + t.Nanoseconds * 1e-6
            : Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;

    /// <summary>
    /// Work that the action hands to other threads isn't counted on Linux.
    /// </summary>
    public static double Of(Action work)
    {
        double start = Milliseconds;
        work();
        return Milliseconds - start;
    }
}
