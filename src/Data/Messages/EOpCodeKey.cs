namespace Data;

/// <summary>The parameters that a request or a reply carries.</summary>
public enum EOpCodeKey : byte
{
    UserID = 0,
    Data = 1,

    /// <summary>In an answer: the request was carried out before, and this is the stored answer.</summary>
    Again = 2,

    /// <summary>In an answer: the request may have changed the player.</summary>
    Changed = 3,

    /// <summary>In a request that must not be carried out twice: its own number. It stays the same when the request is repeated after a lost answer.</summary>
    Number = 4,
}
