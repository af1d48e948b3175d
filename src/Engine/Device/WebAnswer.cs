using System.Text.Json;

namespace Engine;

/// <summary>The answer to <see cref="Device.Get"/>. A routine can wait for it.</summary>
public sealed class WebAnswer : WaitFor
{
    private static readonly JsonSerializerOptions ByFieldName = new() { IncludeFields = true, PropertyNameCaseInsensitive = true };

    private readonly Task<string> task;

    internal WebAnswer(string address, Task<string> task) => (Address, this.task) = (address, task);

    public string Address { get; }

    public bool IsDone { get; private set; }

    public bool Succeeded { get; private set; }

    /// <summary>Text of the answer. Empty until it has arrived, and after a failure.</summary>
    public string Text { get; private set; } = "";

    protected internal override bool KeepsWaiting => !IsDone;

    /// <summary>Reads the answer as JSON, by the names of the fields. Null when the request has failed or the text does not fit.</summary>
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

    /// <summary>Takes over the result if it has arrived, and returns whether it has.</summary>
    internal bool Deliver()
    {
        if (!task.IsCompleted) return false;
        Succeeded = task.IsCompletedSuccessfully;
        if (Succeeded) Text = task.Result;
        else Log.Warning($"{Address} does not answer: {task.Exception?.GetBaseException().Message ?? "too slow"}");
        return IsDone = true;
    }
}
