namespace Engine;

public enum LogLevel
{
    Trace,
    Debug,
    Information,
    Warning,
    Error,
}

/// <summary>The engine's log. The program decides with <see cref="Sink"/> where messages go; without it, the console shows warnings and errors.</summary>
public static class Log
{
    public static Action<LogLevel, string> Sink { get; set; } = static (level, text) =>
    {
        if (level >= LogLevel.Warning) Console.Error.WriteLine($"{level}: {text}");
    };

    public static void Debug(string text) => Sink(LogLevel.Debug, text);

    public static void Information(string text) => Sink(LogLevel.Information, text);

    public static void Warning(string text) => Sink(LogLevel.Warning, text);

    public static void Error(string text) => Sink(LogLevel.Error, text);

    /// <summary>Logs an exception that a callback has thrown. The frame goes on without the rest of that callback.</summary>
    public static void Fault(Exception exception, string location) => Sink(LogLevel.Error, $"{location}: {exception}");
}
