namespace Engine;

public enum LogLevel
{
    Trace,
    Debug,
    Information,
    Warning,
    Error,
}

/// <summary>What the layer has to say. The program above decides where it goes; the console hears only what is wrong.</summary>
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

    /// <summary>An exception that left a callback: the frame goes on without it.</summary>
    public static void Fault(Exception exception, string place) => Sink(LogLevel.Error, $"{place}: {exception}");
}
