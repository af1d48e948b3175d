using System.Diagnostics;
using Client;
using Content;
using Engine;
using Server;

namespace Benchmarks;

/// <summary>Measures how long a player waits for the title and for the hub, in a process in which nothing is loaded or compiled yet.</summary>
public static class StartupBenchmarks
{
    /// <summary>Argument with which this program starts the game, logs in and prints how long both took.</summary>
    public const string Play = "--way-in";

    /// <summary>Seconds for which a loading window stays open with a full bar. They are not counted.</summary>
    private const double FullBarTime = 1;

    public static Benchmark[] All =>
    [
        new("Start-to-title", "s", 2, () => RunChild()[0]),
        new("Login-to-hub", "s", 1, () => RunChild()[1] - FullBarTime),
    ];

    public static int StartAndLogIn()
    {
        Log.Sink = (_, _) => { };
        var folder = Directory.CreateTempSubdirectory("fivefold").FullName;
        ContentStore.Folder = Project.FullPath("content");
        StartUp.Prepare();
        Device.DataFolder = folder;
        LocalServer.Use(isAlone: true);
        MainScript.Run();
        RunUntil(() => Window<TitleWnd>.Exist && !Window<LoadingSingleWnd>.Exist);
        using var self = Process.GetCurrentProcess();
        Console.WriteLine((DateTime.Now - self.StartTime).TotalSeconds);

        SDKManager.Instance.Login();
        RunUntil(() => ChannelSdk.Dialog is ProfileChooser { IsWaiting: false });
        var start = Stopwatch.GetTimestamp();
        ((ProfileChooser)ChannelSdk.Dialog!).Create("Ann", isAdvanced: true);
        RunUntil(() => BaseLevel.Instance is MainLevel && !Window<LoadingSingleWnd>.Exist);
        Console.WriteLine(Stopwatch.GetElapsedTime(start).TotalSeconds);

        Host.Quit();
        LocalServer.Stop();
        Directory.Delete(folder, true);
        return 0;
    }

    // ./bench sets these variables, but players start the game without them.
    private static double[] RunChild() => ChildProcess.Run(Play, new() { ["DOTNET_TC_CallCountingDelayMs"] = null, ["DOTNET_TieredPGO"] = null });

    /// <summary>Runs the game at 60 frames a second until the condition is met.</summary>
    private static void RunUntil(Func<bool> condition)
    {
        var start = Stopwatch.GetTimestamp();
        var last = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > 20) throw new TimeoutException("The game did not get to its title or hub.");
            Thread.Sleep(Math.Max(0, 16 - (int)Stopwatch.GetElapsedTime(last).TotalMilliseconds));
            var passed = (float)Stopwatch.GetElapsedTime(last).TotalSeconds;
            last = Stopwatch.GetTimestamp();
            Host.Step(passed);
        }
    }
}
