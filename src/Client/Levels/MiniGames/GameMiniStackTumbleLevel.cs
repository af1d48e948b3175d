namespace Client;

/// <summary>Runs the cake tower, a game of the anniversary event.</summary>
[LevelKind(ELevelType.MiniGameStackTumble)]
public sealed class GameMiniStackTumbleLevel : MiniGameLevel
{
    protected override ECameraType View => ECameraType.MiniGame_StackTumble;

    protected override MiniGame CreateGame() => new CakeTower();
}
