namespace Client;

/// <summary>Blue against red, three heroes each: the side that has more when the time is up has won. Now and then something happens to both.</summary>
public abstract class GameTeamSidesLevel : GameTeamLevel
{
    /// <summary>Per mille.</summary>
    private const int GiantChance = 501;

    protected override bool IsLost => SumOf(ETeam.Blue) < SumOf(ETeam.Red);

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var second in LevelContext.GenConfig?.EventDelays ?? []) Timers.After(second, BringEvent);
    }

    private void BringEvent()
    {
        if (RandomUtil.Range(0, 1000) < GiantChance)
        {
            DropGiant();
            return;
        }
        BattleScreens.Warn?.Invoke(EFightWarning.Strength);
        foreach (var hero in EntityManager.Instance.PlayerSideEntities)
        {
            if (hero.IsAlive) CombatRules.AddBuff(hero.ServerIdent, BuffIds.EventStrength, 1, hero.ServerIdent, false);
        }
    }
}

/// <summary>Every victory raises the price on a hero's head, and whoever defeats him wins it for his side.</summary>
[LevelKind(ELevelType.TeamBounty)]
public sealed class GameTeamBountyLevel : GameTeamSidesLevel;

/// <summary>Crystals grow at one place. A hero carries those that he has fetched until he falls.</summary>
[LevelKind(ELevelType.TeamCrystal)]
public sealed class GameTeamCrystalLevel : GameTeamSidesLevel
{
    private const int Pause = 5;

    private static readonly Vector3 Vein = new(-4.5f, 0, -14.5f);

    protected override void OnStart()
    {
        base.OnStart();
        HudNavigationPool.Instance.Spawn(Vein, "icon/arrow/prize");
    }

    protected override void OnSecond()
    {
        base.OnSecond();
        if (ElapsedSeconds % Pause == 0) CombatRules.SpawnDrop(ItemIds.Crystal, 1, Vein);
    }
}
