namespace Data;

/// <summary>The state of a daily offer, or of a day of the idle battle.</summary>
public enum ActivityState
{
    Init = 0,
    Finished = 1,
    Received = 2,
}
