namespace Data;

/// <summary>The parameters that a request or a reply carries.</summary>
public enum EOpCodeKey : byte
{
    UserID = 0,
    Data = 1,
}
