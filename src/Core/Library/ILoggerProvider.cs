namespace Core;

/// <summary>Receives the messages of <see cref="ZDebug"/>.</summary>
public interface ILoggerProvider
{
    void Post(ELogLevel level, string log);
}

/// <summary>Passes the messages on to the engine's log.</summary>
public sealed class EngineLoggerProvider : ILoggerProvider
{
    public void Post(ELogLevel level, string log)
    {
        if (Enum.IsDefined(level)) Engine.Log.Sink((Engine.LogLevel)level, log);
    }
}
