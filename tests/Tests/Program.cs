using Engine;
using Xunit.Runner.InProc.SystemConsole;

namespace Tests;

/// <summary>Runs the tests, or after "fights" the laboratory, after "month" the life of a player.</summary>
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
        var told = Log.Sink;
        Log.Sink = (level, text) =>
        {
            if (!TestContent.IsLeftOut(text)) told(level, text);
        };
        return ConsoleRunner.Run(words).GetAwaiter().GetResult();
    }
}
