using System.Text.Json;

namespace Engine;

/// <summary>What comes back from an address. A routine can wait for it.</summary>
public sealed class WebAnswer : WaitFor
{
    private static readonly JsonSerializerOptions ByFieldName = new() { IncludeFields = true, PropertyNameCaseInsensitive = true };

    private readonly Task<string> task;

    internal WebAnswer(string address, Task<string> task) => (Address, this.task) = (address, task);

    public string Address { get; }

    public bool IsDone { get; private set; }

    public bool Succeeded { get; private set; }

    /// <summary>Empty until it is there, and after a failure.</summary>
    public string Text { get; private set; } = "";

    protected internal override bool KeepsWaiting => !IsDone;

    /// <summary>The answer as a record, by the names of its fields. None when the request failed or this is no such record.</summary>
    public T? Read<T>() where T : class
    {
        if (!Succeeded) return null;
        try
        {
            return JsonSerializer.Deserialize<T>(Text, ByFieldName);
        }
        catch (JsonException exception)
        {
            Log.Warning($"{Address} does not answer with a {typeof(T).Name}: {exception.Message}");
            return null;
        }
    }

    /// <summary>True once it has arrived.</summary>
    internal bool Deliver()
    {
        if (!task.IsCompleted) return false;
        Succeeded = task.IsCompletedSuccessfully;
        if (Succeeded) Text = task.Result;
        else Log.Warning($"{Address} does not answer: {task.Exception?.GetBaseException().Message ?? "too slow"}");
        return IsDone = true;
    }
}
