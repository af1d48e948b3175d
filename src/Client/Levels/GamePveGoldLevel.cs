namespace Client;

/// <summary>Thieves who drop gold come without a pause until the time is up. The hero gets everything that they have dropped, even when he dies.</summary>
[LevelKind(ELevelType.PveGold)]
public sealed class GamePveGoldLevel : GamePveLevel
{
    /// <summary>Seconds between two attempts to spawn a thief: so short that only the spawner's credit and quota limit their number.</summary>
    private const float SpawnInterval = 0.001f;

    protected override PveRules Rules { get; } = new() { ResultAfterDeath = ELevelResult.Win };

    public override void StartGame()
    {
        ScatterGifts();
        base.StartGame();
    }

    protected override void OnStart()
    {
        base.OnStart();
        StartClock(Spawner.Timers);
        Spawner.StartEarningCredit();
        Spawner.Start(SpawnInterval);
    }
}
