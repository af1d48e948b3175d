namespace Data;

/// <summary>The state of a task.</summary>
public enum DailyTaskState
{
    Init = 0,
    Finished = 1,
    Received = 2,
}
