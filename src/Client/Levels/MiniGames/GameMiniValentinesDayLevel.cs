namespace Client;

/// <summary>Runs the game of the Valentine's Day event: the player's hero runs down an avenue until he hits something.</summary>
[LevelKind(ELevelType.MiniGameValentinesDay)]
public sealed class GameMiniValentinesDayLevel : MiniGameLevel
{
    /// <summary>Seconds that a player needs to get his finger from a closed window back to the stick.</summary>
    private const float ResumeDelay = 0.6f;

    protected override ECameraType View => ECameraType.MiniGame_ValentinesDay;

    /// <summary>Resumes after a moment, because until then the player could not steer the hero.</summary>
    public override void Resume() => RealTimeTimers.After(ResumeDelay, static () =>
    {
        if (!BattlePause.IsHeld) Instance?.SetPaused(false);
    });

    protected override MiniGame CreateGame() => new RunnerGame();
}
