using Engine;

namespace Core;

/// <summary>Writes the log to a file, in which faults can be found afterwards. Keys and tokens are never logged.</summary>
public static class LogFile
{
    private const string Name = "log.txt", Before = "log-before.txt";

    /// <summary>Bytes after which the file is full. It is then renamed and replaces the previous one.</summary>
    private const int Limit = 512 << 10;

    private static readonly Lock gate = new();

    /// <summary>Starts to write the log to a file in this folder as well. Crashes are written there, too.</summary>
    public static void Use(string folder)
    {
        var previous = Log.Sink;
        Log.Sink = (level, text) =>
        {
            previous(level, text);
            Write(folder, $"{level}: {text}");
        };
        AppDomain.CurrentDomain.UnhandledException += (_, end) => Write(folder, $"Crash: {end.ExceptionObject}");
    }

    /// <summary>Opens the file for every line, so that no line is lost in a crash and a server in a process of its own can write to it, too.</summary>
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
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The disk may be full. The console still shows the text.
        }
    }
}
