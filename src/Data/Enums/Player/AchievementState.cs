namespace Data;

/// <summary>How far an achievement or a star chest is.</summary>
public enum AchievementState
{
    Init = 0,
    Finished = 1,
    Received = 2,
}
