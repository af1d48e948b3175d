namespace Data;

/// <summary>
/// The state of a daily offer. Finished: its reward can be claimed. Received: it was claimed. For days of the idle battle the states mean something else, see
/// <see cref="IdleBattleDayRecord.State"/>.
/// </summary>
public enum ActivityState
{
    Init = 0,
    Finished = 1,
    Received = 2,
}
