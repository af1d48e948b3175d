namespace Data;

/// <summary>Names the types of request and reply of an operation.</summary>
/// <param name="request">The client's request; null for messages that the server sends on its own.</param>
/// <param name="reply">The data that comes back on success; null for none, object if its type depends on the request.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MessageAttribute(Type? request = null, Type? reply = null) : Attribute
{
    public Type? Request { get; } = request;

    public Type? Reply { get; } = reply;
}
