/*
 * Passes messages on to the engine's log at three levels; the Format variants fill in the text
 * first and then call their plain counterparts.
 */
namespace Core;

/// <summary>The game's log.</summary>
public static class LogHelper
{
    public static void Log(string message) => Engine.Log.Information(message);

    /// <summary>
    /// A placeholder without a matching argument throws a FormatException before anything is
    /// logged.
    /// </summary>
    public static void LogFormat(string format, params ReadOnlySpan<object?> args) => Log(string.Format(format, args));

    public static void LogWarning(string message) => Engine.Log.Warning(message);

    public static void LogWarningFormat(string format, params ReadOnlySpan<object?> args) => LogWarning(string.Format(format, args));

    public static void LogError(string message) => Engine.Log.Error(message);

    public static void LogErrorFormat(string format, params ReadOnlySpan<object?> args) => LogError(string.Format(format, args));
}
