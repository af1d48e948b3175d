namespace Data;

/// <summary>The state of an achievement, of a task of an event or of a star of a stage.</summary>
public enum AchievementState
{
    Init = 0,
    Finished = 1,
    Received = 2,
}
