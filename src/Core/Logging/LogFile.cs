using Engine;

namespace Core;

/// <summary>What was logged last, for the day on which something goes wrong. Keys and tokens are never logged.</summary>
public static class LogFile
{
    private const string Name = "log.txt", Before = "log-before.txt";

    /// <summary>Bytes. When the file is full it takes the place of the one before it.</summary>
    private const int Limit = 512 << 10;

    private static readonly Lock gate = new();

    /// <summary>From now on the log also goes to a file in this folder. A crash is written there, too.</summary>
    public static void Use(string folder)
    {
        var told = Log.Sink;
        Log.Sink = (level, text) =>
        {
            told(level, text);
            Write(folder, $"{level}: {text}");
        };
        AppDomain.CurrentDomain.UnhandledException += (_, end) => Write(folder, $"Crash: {end.ExceptionObject}");
    }

    /// <summary>Opened for every line: nothing waits in memory when the program dies, and a server alone may write there as well.</summary>
    private static void Write(string folder, string text)
    {
        var file = new FileInfo(Path.Combine(folder, Name));
        try
        {
            lock (gate)
            {
                if (file is { Exists: true, Length: > Limit }) file.MoveTo(Path.Combine(folder, Before), overwrite: true);
                Directory.CreateDirectory(folder);
                File.AppendAllText(Path.Combine(folder, Name), $"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff} {text}{Environment.NewLine}");
            }
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // A full disk. Whoever starts the game from a console still reads it there.
        }
    }
}
