namespace Client;

/// <summary>
/// Base of modes in which three blue heroes fight three red ones. The side with the higher score wins when the time is up. At fixed seconds all
/// heroes grow stronger for a while, or a giant joins the red side.
/// </summary>
public abstract class GameTeamSidesLevel : GameTeamLevel
{
    /// <summary>Chance per mille that an event is a falling giant. Otherwise all heroes grow stronger for a while.</summary>
    private const int GiantChance = 500;

    protected override bool IsLost => SumOf(ETeam.Blue) < SumOf(ETeam.Red);

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var second in LevelContext.GenConfig?.EventDelays ?? []) Timers.After(second, StartRandomEvent);
    }

    private void StartRandomEvent()
    {
        if (BattleLogic.Roll(GiantChance))
        {
            DropGiant();
            return;
        }
        BattleUI.ShowWarning?.Invoke(EFightWarning.Strength);
        foreach (var hero in EntityManager.Instance.PlayerSideEntities)
        {
            if (hero.IsAlive) CombatRules.AddBuff(hero.ServerIdent, BuffIds.EventStrength, level: 1, hero.ServerIdent, skipDead: false);
        }
    }
}

/// <summary>Every victory raises the bounty on a hero's head. The hero who defeats him wins it for his side.</summary>
[LevelKind(ELevelType.TeamBounty)]
public sealed class GameTeamBountyLevel : GameTeamSidesLevel;

/// <summary>Crystals appear in one place. A hero keeps those that he has collected until he dies.</summary>
[LevelKind(ELevelType.TeamCrystal)]
public sealed class GameTeamCrystalLevel : GameTeamSidesLevel
{
    /// <summary>Seconds between two crystals.</summary>
    private const int CrystalInterval = 5;

    private static readonly Vector3 CrystalPosition = new(-4.5f, 0, -14.5f);

    protected override void OnStart()
    {
        base.OnStart();
        HudNavigationPool.Instance.Spawn(CrystalPosition, "icon/arrow/prize");
    }

    protected override void OnSecond()
    {
        base.OnSecond();
        if (ElapsedSeconds % CrystalInterval == 0) CombatRules.SpawnDrop(ItemIds.Crystal, amount: 1, CrystalPosition);
    }
}
