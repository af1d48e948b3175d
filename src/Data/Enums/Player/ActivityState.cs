namespace Data;

/// <summary>How far a daily offer is.</summary>
public enum ActivityState
{
    Init = 0,
    Finished = 1,
    Received = 2,
}
