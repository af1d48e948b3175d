namespace Data;

/// <summary>What an event gives to those who have come so far.</summary>
public enum EventClaim
{
    /// <summary>For each day of the event.</summary>
    Sign,

    /// <summary>For some of the days, besides.</summary>
    SignChest,

    Task,

    /// <summary>For a number of draws.</summary>
    DrawChest,
}
