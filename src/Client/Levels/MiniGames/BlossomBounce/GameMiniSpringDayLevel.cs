namespace Client;

/// <summary>Runs the game of the spring event: a bud leaps over a brook, from blossom to blossom, one for each beat of the song.</summary>
[LevelKind(ELevelType.MiniGameSpringDay)]
public sealed class GameMiniSpringDayLevel : MiniGameLevel
{
    protected override ECameraType View => ECameraType.MiniGame_SpringDay;

    protected override bool NeedsSteering => !Game<BlossomBounce>().IsWaiting;

    protected override MiniGame CreateGame() => new BlossomBounce();
}
