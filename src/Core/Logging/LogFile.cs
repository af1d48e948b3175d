using Engine;

namespace Core;

/// <summary>Writes the log to a file, in which faults can be found afterwards. Keys and tokens are never logged.</summary>
public static class LogFile
{
    private const string FileName = "log.txt", PreviousFileName = "log-before.txt";

    /// <summary>Size in bytes at which the file is full. It is then renamed, and replaces the previous full file.</summary>
    private const int MaxSize = 512 << 10;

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
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => Write(folder, $"Crash: {crash.ExceptionObject}");
    }

    /// <summary>Opens the file for every line, so that no line is lost in a crash and a server in a process of its own can write to it, too.</summary>
    private static void Write(string folder, string text)
    {
        var file = new FileInfo(Path.Combine(folder, FileName));
        try
        {
            lock (gate)
            {
                if (file is { Exists: true, Length: > MaxSize }) file.MoveTo(Path.Combine(folder, PreviousFileName), overwrite: true);
                Directory.CreateDirectory(folder);
                File.AppendAllText(Path.Combine(folder, FileName), $"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff} {text}{Environment.NewLine}");
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The disk may be full. The console still shows the text.
        }
    }
}
