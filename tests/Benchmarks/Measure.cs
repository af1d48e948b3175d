using System.Diagnostics;

namespace Benchmarks;

/// <summary>Measures time and memory so that the results hardly depend on what else the machine is doing.</summary>
public static class Measure
{
    private const int Rounds = 41, ManyRounds = 1000;

    /// <summary>Returns the time of our code divided by that of the other: the median of rounds in which both run.</summary>
    public static double Ratio(Action ours, Action theirs)
    {
        Warm(ours);
        Warm(theirs);
        // Fast actions are repeated until a round takes about 2 ms, because shorter times cannot be measured exactly.
        var repeats = (int)Math.Clamp(0.002 / Math.Max(Seconds(theirs, 1), 1e-7), 1, 10_000);
        return Median(() => Seconds(ours, repeats) / Seconds(theirs, repeats));
    }

    /// <summary>Returns the median time of a run, in milliseconds.</summary>
    public static double Milliseconds(Action run)
    {
        Warm(run);
        return Median(() => Seconds(run, 1) * 1000);
    }

    /// <summary>Returns the milliseconds that 99 of 100 runs stay below.</summary>
    public static double SlowMilliseconds(Action run)
    {
        Warm(run);
        return Sorted(ManyRounds, () => Seconds(run, 1) * 1000)[ManyRounds * 99 / 100];
    }

    /// <summary>Returns the median time of a run, in milliseconds. Another action prepares each run, and is not measured.</summary>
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

    /// <summary>Returns the bytes that a run allocates after the warm-up. The median leaves out the few runs in which a pool still grows.</summary>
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

    // .NET compiles a method again in the background after 30 calls. Without ./bench, which switches that off, it also collects a profile and then
    // compiles the method once more.
    private static void Warm(Action run)
    {
        for (var pass = 0; pass < 4; pass++)
        {
            for (var i = 0; i < 40; i++) run();
            Thread.Sleep(50);
        }
    }
}
