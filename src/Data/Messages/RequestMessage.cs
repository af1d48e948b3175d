namespace Data;

/// <summary>What the client asks of the server. A request is a positional record; its fields are numbered in order.</summary>
public abstract record RequestMessage;
