namespace Data;

/// <summary>The state of a task. Finished: its reward can be claimed. Received: it was claimed.</summary>
public enum DailyTaskState
{
    Init = 0,
    Finished = 1,
    Received = 2,
}
