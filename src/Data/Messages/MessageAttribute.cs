namespace Data;

/// <summary>The records of an operation.</summary>
/// <param name="request">What the client sends; none for what the server says by itself.</param>
/// <param name="reply">What comes back with a success, if anything does.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MessageAttribute(Type? request = null, Type? reply = null) : Attribute
{
    public Type? Request { get; } = request;

    public Type? Reply { get; } = reply;
}
