/*
 * Tests that LogFile writes warnings to log.txt, passes them on to the sink set before it, and
 * limits its size. The static Log.Sink is restored afterwards.
 */
using Core;
using Engine;
using Xunit;

namespace Tests;

public sealed class LogFileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("fivefold").FullName;
    private readonly Action<LogLevel, string> previous = Log.Sink;

    public void Dispose()
    {
        Log.Sink = previous;
        Directory.Delete(folder, true);
    }

    [Fact]
    public void The_last_messages_are_in_a_log_file_that_stays_small()
    {
        var messages = 0;
        Log.Sink = (_, _) => messages++;
        LogFile.Use(folder);
        // About 2,000,000 characters, more than the 1,200,000 bytes allowed below, so old messages
        // must go.
        for (var i = 0; i < 40; i++) Log.Warning($"{i} {new string('.', 50_000)}");
        Assert.Equal(40, messages);
        Assert.Contains("Warning: 39 ", File.ReadAllText(Path.Combine(folder, "log.txt")));
        Assert.InRange(new DirectoryInfo(folder).GetFiles().Sum(file => file.Length), 100_000, 1_200_000);

        // The game goes on when the log cannot be written.
        Directory.Delete(folder, true);
        // A file now has the folder's name, so nothing can be written inside.
        File.WriteAllText(folder, "");
        Log.Warning("no folder");
        File.Delete(folder);
        // Dispose expects a folder to delete.
        Directory.CreateDirectory(folder);
    }
}
