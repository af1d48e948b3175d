namespace Data;

/// <summary>The kinds of gifts that an event has.</summary>
public enum EventClaim
{
    /// <summary>For signing in, on each day of the event.</summary>
    Sign,

    /// <summary>A further gift on some of these days.</summary>
    SignChest,

    Task,

    /// <summary>A chest for a certain number of draws.</summary>
    DrawChest,
}
