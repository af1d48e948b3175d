namespace Data;

/// <summary>The parameters that a request or a reply carries.</summary>
public enum EOpCodeKey : byte
{
    UserID = 0,
    Data = 1,

    /// <summary>In a request: its answer was lost, and nobody knows whether the server has followed it. In an answer: it had.</summary>
    Again = 2,

    /// <summary>In an answer: the request may have changed the player.</summary>
    Changed = 3,
}
