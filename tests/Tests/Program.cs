using Xunit.Runner.InProc.SystemConsole;

namespace Tests;

/// <summary>Runs the tests, or after the word "fights" the laboratory.</summary>
internal static class Program
{
    private static int Main(string[] words) =>
        words is ["fights", .. var rest] ? Laboratory.Run(rest) : ConsoleRunner.Run(words).GetAwaiter().GetResult();
}
