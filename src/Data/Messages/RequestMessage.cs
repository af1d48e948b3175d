namespace Data;

/// <summary>A request from the client to the server. Requests are positional records, and their fields are numbered in order.</summary>
public abstract record RequestMessage;

/// <summary>Takes a gift of an event. Each event has its own operations for this.</summary>
/// <param name="Ident">The day or the id of the gift.</param>
public abstract record ClaimRequest(int Ident) : RequestMessage;

/// <summary>Draws prizes of an event.</summary>
/// <param name="Type"><see cref="WithTickets"/>, or <see cref="WithVideo"/> for a single draw that is paid by watching a video.</param>
/// <param name="Count">Number of draws at once.</param>
public abstract record DrawRequest(int Type, int Count) : RequestMessage
{
    public const int WithTickets = 0, WithVideo = 1;
}
