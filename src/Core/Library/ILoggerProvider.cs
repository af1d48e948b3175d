namespace Core;

/// <summary>Takes what <see cref="ZDebug"/> has to say.</summary>
public interface ILoggerProvider
{
    void Post(ELogLevel level, string log);
}

/// <summary>Hands it on to the log of the engine.</summary>
public sealed class EngineLoggerProvider : ILoggerProvider
{
    public void Post(ELogLevel level, string log)
    {
        if (Enum.IsDefined(level)) Engine.Log.Sink((Engine.LogLevel)level, log);
    }
}
