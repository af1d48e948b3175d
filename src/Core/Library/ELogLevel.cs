/*
 * Ranks log messages; EngineLoggerProvider casts these numbers straight to Engine.LogLevel, so
 * their order matters.
 */
namespace Core;

public enum ELogLevel
{
    Trace,
    Debug,
    Information,
    Warning,
    Error,
}
