namespace Client;

/// <summary>Blossom bounce: a bud leaps over a brook, a blossom for each beat of the song.</summary>
[LevelKind(ELevelType.MiniGameSpringDay)]
public sealed class GameMiniSpringDayLevel : MiniGameLevel
{
    protected override ECameraType View => ECameraType.MiniGame_SpringDay;

    protected override MiniGame CreateGame() => new BlossomBounce();
}
