namespace Data;

/// <summary>How far a task is.</summary>
public enum DailyTaskState
{
    Init = 0,
    Finished = 1,
    Received = 2,
}
