namespace Client;

/// <summary>Hosts the cake tower of the Anniversary.</summary>
[LevelKind(ELevelType.MiniGameStackTumble)]
public sealed class GameMiniStackTumbleLevel : MiniGameLevel
{
    protected override ECameraType View => ECameraType.MiniGame_StackTumble;

    protected override MiniGame CreateGame() => new CakeTower();
}
