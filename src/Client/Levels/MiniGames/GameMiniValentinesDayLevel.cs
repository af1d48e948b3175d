namespace Client;

/// <summary>Love on the run: the player's hero runs down an avenue in blossom and lasts as long as he touches nothing.</summary>
[LevelKind(ELevelType.MiniGameValentinesDay)]
public sealed class GameMiniValentinesDayLevel : MiniGameLevel
{
    protected override ECameraType View => ECameraType.MiniGame_ValentinesDay;

    protected override MiniGame CreateGame() => new RunnerGame();
}
