namespace Data;

/// <summary>The parameters that a request or a reply carries.</summary>
public enum EOpCodeKey : byte
{
    UserID = 0,
    Data = 1,

    /// <summary>
    /// In an answer: the request was carried out before, and this is the stored answer. In a request: the server must not carry it out, but only repeat its
    /// answer.
    /// </summary>
    Again = 2,

    /// <summary>In a request that changes the player: its own number. It stays the same when the request is repeated after a lost answer, so that it counts once.</summary>
    Number = 4,
}
