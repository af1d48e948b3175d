namespace Client;

/// <summary>
/// Up to three heroes of the player fight those of another player. Nobody steers them and the dead are not revived. The side with more living heroes at the
/// end wins.
/// </summary>
[LevelKind(ELevelType.TeamPeakArena)]
public sealed class GameTeamPeakArenaLevel : GameTeamLevel
{
    /// <summary>Seconds of the slow motion that shows the last death, and speed of the game meanwhile.</summary>
    private const float LastDeathTime = 2.5f, LastDeathSpeed = 0.35f;

    /// <summary>Some attacks only aim at units on the screen. All count as visible here, so that the camera does not decide who wins.</summary>
    public override bool SeesEverything => true;

    protected override bool IsLost => CountStanding(ETeam.Blue) < CountStanding(ETeam.Red);

    public override bool OnDamage(BattleEntity target, BattleEntity attacker, int damage)
    {
        attacker.CreditedUnit.KillRecord?.Damage += Math.Min(damage, target.GetAttribute(EPA.CurrentHealth));
        return true;
    }

    /// <summary>Does nothing: dead heroes are not revived here, and those who appear are already at their spawn points.</summary>
    public override void OnUnitRevived(BattleEntity unit) { }

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        if (unit.IsPlayerUnit) CameraManager.Instance.AddGroupTarget(unit.Transform);
    }

    public override void OnUnitDead(BattleEntity unit)
    {
        base.OnUnitDead(unit);
        CameraManager.Instance.RemoveGroupTarget(unit.Transform);
        if (IsGameOver || State == ELevelState.End) return;
        var blue = CountStanding(ETeam.Blue);
        var red = CountStanding(ETeam.Red);
        if (blue > 0 && red > 0) return;
        IsGameOver = true;
        Timers.Stop();
        ShowDeath(unit, LastDeathTime, LastDeathSpeed, () =>
        {
            ApplySpeed();
            CameraManager.Instance.SetCameraType(ECameraType.WorldBoss);
            EndBattle(blue == 0 && red > 0 ? ELevelResult.Lose : ELevelResult.Win);
        });
    }

    protected override void OnStart()
    {
        base.OnStart();
        CameraManager.Instance.SetCameraType(ECameraType.WorldBoss);
        if (Scenes.Tagged("ArenaCenter") is [var centre, ..]) CameraManager.Instance.SetBattleCameraTarget(centre.Transform);
        // Keeps all living heroes in view, wherever they fight.
        CameraManager.Instance.ShowBeside(CameraManager.Instance.TargetGroup);
        CameraManager.Instance.SnapCameras();
    }

    protected override void SpawnHeroes()
    {
        SpawnSide(LevelContext.ArenaAllies, ETeam.Blue);
        SpawnSide(LevelContext.ArenaOpponents, ETeam.Red);
    }

    private static int CountStanding(ETeam team)
    {
        var count = 0;
        foreach (var unit in EntityManager.Instance.Entities)
        {
            if (unit is { IsPlayerUnit: true, IsDead: false } && unit.GetTeam() == team) count++;
        }
        return count;
    }

    private void SpawnSide(List<PlayerData>? players, ETeam team)
    {
        foreach (var ((index, player), spawnPoint) in (players ?? []).Index().Zip(SpawnPointsOf(team))) SpawnHero(player, spawnPoint, team, index);
    }
}
