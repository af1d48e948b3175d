namespace Data;

/// <summary>The state of an achievement, an event's task or a stage's star. Finished: its reward can be claimed. Received: it was claimed.</summary>
public enum AchievementState
{
    Init = 0,
    Finished = 1,
    Received = 2,
}
