using System.Diagnostics;
using Client;
using Content;
using Engine;
using Server;

namespace Benchmarks;

/// <summary>Nobody waits long to play. Taken from a game that has just been started: nothing in it is warm.</summary>
public static class WayInPromises
{
    /// <summary>Makes this program play the way in, and tell how long it took.</summary>
    public const string Play = "--way-in";

    /// <summary>Seconds for which a loading window shows its full bar.</summary>
    private const double LastLook = 1;

    public static Promise[] All =>
    [
        new("Start-to-title", "s", 2, () => Take()[0]),
        new("Login-to-hub", "s", 1, () => Take()[1] - LastLook),
    ];

    public static int PlayWayIn()
    {
        Log.Sink = (_, _) => { };
        var folder = Directory.CreateTempSubdirectory("fivefold").FullName;
        ContentStore.Folder = Project.Folder("content");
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

    // Players start without this setting.
    private static double[] Take() => OwnProgram.Run(Play, new() { ["DOTNET_TC_CallCountingDelayMs"] = null });

    /// <summary>Sixty frames a second, as on a display.</summary>
    private static void RunUntil(Func<bool> condition)
    {
        var (start, last) = (Stopwatch.GetTimestamp(), Stopwatch.GetTimestamp());
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > 20) throw new TimeoutException("The way in does not go on.");
            Thread.Sleep(Math.Max(0, 16 - (int)Stopwatch.GetElapsedTime(last).TotalMilliseconds));
            var passed = (float)Stopwatch.GetElapsedTime(last).TotalSeconds;
            last = Stopwatch.GetTimestamp();
            Host.Step(passed);
        }
    }
}
