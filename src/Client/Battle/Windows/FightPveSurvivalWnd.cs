namespace Client;

/// <summary>Shows how long the hero has survived, and which part of the stage that is.</summary>
public sealed class FightPveSurvivalWnd : FightClockWnd
{
    protected override string Note => LevelContext.StageConfig is { TimeLimit: > 0 and var limit }
        ? $"{100 * Math.Min(BaseLevel.Instance?.ElapsedSeconds ?? 0, limit) / limit}%"
        : "";
}
