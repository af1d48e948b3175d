using Engine;
using Xunit.MicrosoftTestingPlatform;
using Xunit.Runner.InProc.SystemConsole;

namespace Tests;

/// <summary>Runs the tests. The first argument "fights" starts the experiments of Laboratory instead, "month" the simulated player of Month.</summary>
internal static class Program
{
    private static int Main(string[] words) =>
        words switch
        {
            ["fights", .. var rest] => Laboratory.Run(rest),
            ["month", .. var rest] => Month.Run(rest),
            _ => RunTests(words),
        };

    private static int RunTests(string[] words)
    {
        var previous = Log.Sink;
        Log.Sink = (level, text) =>
        {
            if (!TestContent.IsLeftOut(text)) previous(level, text);
        };
        // "dotnet test" and the test windows of editors start the program with this argument.
        return (words.Contains("--server")
            ? TestPlatformTestFramework.RunAsync(words, SelfRegisteredExtensions.AddSelfRegisteredExtensions)
            : ConsoleRunner.Run(words)).GetAwaiter().GetResult();
    }
}
