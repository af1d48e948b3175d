namespace Data;

/// <summary>What the client asks of the server. A request is a positional record; its fields are numbered in order.</summary>
public abstract record RequestMessage;

/// <summary>Takes what an event gives. Each event has codes of its own for the same things.</summary>
/// <param name="Ident">The row's day or number.</param>
public abstract record ClaimRequest(int Ident) : RequestMessage;

/// <summary>Draws prizes of an event.</summary>
/// <param name="Type">1: one draw for a video.</param>
/// <param name="Count">How many draws at once.</param>
public abstract record DrawRequest(int Type, int Count) : RequestMessage;
