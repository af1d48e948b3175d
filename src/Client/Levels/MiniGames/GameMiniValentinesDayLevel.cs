namespace Client;

/// <summary>Runs the game of the Valentine's Day event: the player's hero runs down an avenue until he hits something.</summary>
[LevelKind(ELevelType.MiniGameValentinesDay)]
public sealed class GameMiniValentinesDayLevel : MiniGameLevel
{
    protected override ECameraType View => ECameraType.MiniGame_ValentinesDay;

    protected override bool NeedsSteering => true;

    protected override MiniGame CreateGame() => new RunnerGame();
}
