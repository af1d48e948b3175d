namespace Client;

/// <summary>Up to three heroes of the player against those of another one. Nobody steers them, and who falls stays down: the last ones standing win.</summary>
[LevelKind(ELevelType.TeamPeakArena)]
public sealed class GameTeamPeakArenaLevel : GameTeamLevel
{
    private const float LastFallTime = 2.5f, LastFallSpeed = 0.35f;

    /// <summary>Where the picture looks must not decide who fights.</summary>
    public override bool SeesEverything => true;

    protected override bool IsLost => CountStanding(ETeam.Blue) < CountStanding(ETeam.Red);

    public override bool OnDamage(BattleEntity target, BattleEntity attacker, int damage)
    {
        attacker.KillRecord?.Damage += Math.Min(damage, target.GetAttribute(EPA.CurrentHealth));
        return true;
    }

    /// <summary>Gets up where he fell, should somebody help him.</summary>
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
        var (blue, red) = (CountStanding(ETeam.Blue), CountStanding(ETeam.Red));
        if (blue > 0 && red > 0) return;
        IsGameOver = true;
        Timers.Stop();
        ShowFall(unit, LastFallTime, LastFallSpeed, () =>
        {
            SetSpeedUp(IsSpeedUp);
            CameraManager.Instance.SetCameraType(ECameraType.WorldBoss);
            Decide(blue == 0 && red > 0 ? ELevelResult.Lose : ELevelResult.Win);
        });
    }

    protected override void OnStart()
    {
        base.OnStart();
        CameraManager.Instance.SetCameraType(ECameraType.WorldBoss);
        if (Scenes.Tagged("ArenaCenter") is [var middle, ..]) CameraManager.Instance.SetBattleCameraTarget(middle.Transform);
        // Wherever they drive each other, those who stand stay in the picture.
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
        foreach (var ((index, player), place) in (players ?? []).Index().Zip(PlacesOf(team))) SpawnHero(player, place, team, index);
    }
}
