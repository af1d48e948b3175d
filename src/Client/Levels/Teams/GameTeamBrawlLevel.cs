namespace Client;

/// <summary>Six heroes fight each other and a horde of monsters. Nobody loses: the rank at the end counts.</summary>
[LevelKind(ELevelType.TeamBrawl)]
public sealed class GameTeamBrawlLevel : GameTeamLevel
{
    private const int MaxMonsters = 100;

    private readonly MonsterSpawner spawner;
    private int monsters;

    public GameTeamBrawlLevel() => spawner = new MonsterSpawner(this, () => monsters, SpawnMonster) { Timers = Timers, Quota = MaxMonsters };

    protected override bool IsLost => false;

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        if (unit.IsMonster) monsters++;
    }

    public override void OnUnitRecycled(BattleEntity unit)
    {
        base.OnUnitRecycled(unit);
        if (unit.IsMonster) monsters--;
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (LevelContext.GenConfig is not { } gen) return;
        spawner.StartEarningCredit();
        spawner.Start();
        spawner.Schedule(gen.EliteList);
        spawner.Schedule(gen.BossList, unitId =>
        {
            BattleUI.ShowWarning?.Invoke(EFightWarning.Boss);
            SpawnMonster(unitId);
        });
    }

    protected override void OnSecond()
    {
        base.OnSecond();
        for (var rank = 0; rank < Ranking.Count; rank++)
            EntityManager.Instance.GetEntity(Ranking[rank].ServerIdent)?.NameBox?.SetRank(rank);
    }

    /// <summary>Spawns a monster at any spawn point: in a free-for-all they are the same for all seats.</summary>
    private void SpawnMonster(int unitId) => SpawnAt(SpawnPointOf(seat: 0), unitId, parent: 0, ETeam.None, GetSpawnLevel());
}
