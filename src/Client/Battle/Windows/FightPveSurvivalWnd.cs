namespace Client;

/// <summary>How long the hero has held out, and how much of the way that is.</summary>
public sealed class FightPveSurvivalWnd : FightClockWnd
{
    protected override string Note => LevelContext.StageConfig is { TimeLimit: > 0 and var limit }
        ? $"{100 * Math.Min(BaseLevel.Instance?.ElapsedSeconds ?? 0, limit) / limit}%"
        : "";
}
