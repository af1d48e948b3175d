namespace Data;

/// <summary>The parameters that a request or a reply carries.</summary>
public enum EOpCodeKey : byte
{
    UserID = 0,
    Data = 1,

    /// <summary>In an answer: the server had followed the request before.</summary>
    Again = 2,

    /// <summary>In an answer: the request may have changed the player.</summary>
    Changed = 3,

    /// <summary>In a request that must happen once: a number of its own, which it keeps when its answer was lost and it comes again.</summary>
    Number = 4,
}
