namespace Client;

/// <summary>Love on the run: the player's hero runs down an avenue in blossom and lasts as long as he touches nothing.</summary>
[LevelKind(ELevelType.MiniGameValentinesDay)]
public sealed class GameMiniValentinesDayLevel : MiniGameLevel
{
    /// <summary>Seconds in which a hand gets from a window back to the stick.</summary>
    private const float HandTime = 0.6f;

    protected override ECameraType View => ECameraType.MiniGame_ValentinesDay;

    /// <summary>He would run blindly until then.</summary>
    public override void Resume() => Moments.After(HandTime, static () =>
    {
        if (!BattlePause.IsHeld) Instance?.SetPaused(false);
    });

    protected override MiniGame CreateGame() => new RunnerGame();
}
