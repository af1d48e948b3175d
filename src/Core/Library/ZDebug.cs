/*
 * Builds log messages and hands them to the registered providers. The format overloads fill in the
 * text and call the plain overload of their level, which ends in Post. Post calls the providers in
 * list order and on the caller's thread, so a slow provider holds up the code that logs.
 */
using System.Diagnostics;

namespace Core;

/// <summary>The log of this library. Release builds only log errors: all other calls are left out, and their arguments are not evaluated.</summary>
public static class ZDebug
{
    public static List<ILoggerProvider> Providers { get; } = [new EngineLoggerProvider()];

    /// <summary>
    /// The symbol is tested where a call is compiled, so the project that contains the call decides
    /// whether it stays.
    /// </summary>
    [Conditional("DEBUG")]
    public static void LogTrace(string message) => Post(ELogLevel.Trace, $"[trace] {message}");

    [Conditional("DEBUG")]
    public static void LogTrace(string format, params ReadOnlySpan<object?> args) => LogTrace(string.Format(format, args));

    [Conditional("DEBUG")]
    public static void LogDebug(string message) => Post(ELogLevel.Debug, $"[debug] {message}");

    [Conditional("DEBUG")]
    public static void LogDebug(string format, params ReadOnlySpan<object?> args) => LogDebug(string.Format(format, args));

    [Conditional("DEBUG")]
    public static void LogInfo(string message) => Post(ELogLevel.Information, message);

    [Conditional("DEBUG")]
    public static void LogInfo(string format, params ReadOnlySpan<object?> args) => LogInfo(string.Format(format, args));

    [Conditional("DEBUG")]
    public static void LogWarning(string message) => Post(ELogLevel.Warning, message);

    [Conditional("DEBUG")]
    public static void LogWarning(string format, params ReadOnlySpan<object?> args) => LogWarning(string.Format(format, args));

    /// <summary>
    /// A call with one string and no arguments binds to this overload and not to the format one, so
    /// braces in the text are kept as they are.
    /// </summary>
    public static void LogError(string message) => Post(ELogLevel.Error, message);

    public static void LogError(string format, params ReadOnlySpan<object?> args) => LogError(string.Format(format, args));

    public static void LogError(Exception e) => LogError(e.ToString());

    public static void LogError(Exception e, string message) => LogError($"{message}{Environment.NewLine}{e}");

    public static void LogError(Exception e, string format, params ReadOnlySpan<object?> args) => LogError(e, string.Format(format, args));

    private static void Post(ELogLevel level, string text)
    {
        // A provider must not change the list from its Post, because the loop would then throw.
        foreach (var provider in Providers) provider.Post(level, text);
    }
}
