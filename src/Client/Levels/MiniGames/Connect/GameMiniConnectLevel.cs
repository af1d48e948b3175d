namespace Client;

/// <summary>Runs the firework lines, the game of the New Year event.</summary>
[LevelKind(ELevelType.MiniGameConnect)]
public sealed class GameMiniConnectLevel : MiniGameLevel
{
    protected override ECameraType View => ECameraType.MiniGame_Connect;

    protected override MiniGame CreateGame() => new ConnectGame();
}
