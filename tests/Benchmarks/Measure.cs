using System.Diagnostics;

namespace Benchmarks;

/// <summary>Figures that mean the same on a fast and on a busy machine.</summary>
public static class Measure
{
    private const int Rounds = 41, ManyRounds = 1000;

    /// <summary>How many times as long ours takes: the median of runs side by side.</summary>
    public static double Ratio(Action ours, Action theirs)
    {
        Warm(ours);
        Warm(theirs);
        // Both are run until a round is long enough for the clock.
        var repeats = (int)Math.Clamp(0.002 / Math.Max(Seconds(theirs, 1), 1e-7), 1, 10_000);
        return Median(() => Seconds(ours, repeats) / Seconds(theirs, repeats));
    }

    /// <summary>Milliseconds of one run.</summary>
    public static double Milliseconds(Action run)
    {
        Warm(run);
        return Median(() => Seconds(run, 1) * 1000);
    }

    /// <summary>What 99 of 100 runs keep below.</summary>
    public static double SlowMilliseconds(Action run)
    {
        Warm(run);
        return Sorted(ManyRounds, () => Seconds(run, 1) * 1000)[ManyRounds * 99 / 100];
    }

    /// <summary>The same as <see cref="Milliseconds(Action)"/> for something that must be prepared anew each time.</summary>
    public static double Milliseconds(Action run, Action prepare)
    {
        Warm(() =>
        {
            prepare();
            run();
        });
        return Median(() =>
        {
            prepare();
            return Seconds(run, 1) * 1000;
        });
    }

    /// <summary>Bytes that a run allocates once everything is warm. Now and then a pool still grows, which the median leaves out.</summary>
    public static double Bytes(Action run)
    {
        Warm(run);
        return Median(() =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        });
    }

    private static double Median(Func<double> figure) => Sorted(Rounds, figure)[Rounds / 2];

    private static double[] Sorted(int rounds, Func<double> figure)
    {
        var figures = new double[rounds];
        for (var i = 0; i < rounds; i++) figures[i] = figure();
        Array.Sort(figures);
        return figures;
    }

    private static double Seconds(Action run, int repeats)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < repeats; i++) run();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    // Methods are compiled anew, in the background, after 30 calls, and once more with what was learnt from them.
    private static void Warm(Action run)
    {
        for (var pass = 0; pass < 4; pass++)
        {
            for (var i = 0; i < 40; i++) run();
            Thread.Sleep(50);
        }
    }
}
