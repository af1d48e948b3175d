namespace Client;

// Turning points of a battle: a boss appears or dies, the hero dies, the time is up.
public partial class GamePveLevel
{
    protected const float FallTime = 2;

    private const float SlowMotion = 0.25f, HeroSlowMotion = 0.5f, ArrivalTime = 1.2f, SweepInterval = 2;

    private Tween arrival;
    private bool isSettled;

    /// <summary>Camera while no boss is there.</summary>
    protected virtual ECameraType UsualView => ECameraType.Normal;

    /// <summary>Camera while a boss is there.</summary>
    protected virtual ECameraType BossView => ECameraType.NormalBoss;

    protected virtual void OnBossSpawned(BattleEntity boss)
    {
        if (Course.BossesAlone is not { } enough) return;
        if (AliveBosses == 1) BattleScreens.Warn?.Invoke(EFightWarning.Boss);
        ShowArrival(boss);
        if (AliveBosses >= enough) Spawner.Timers.Pause();
        foreach (var unit in EntityManager.Instance.Entities)
        {
            if (unit is not { IsMonster: true, IsBoss: false, Camp: not EUnitCamp.FRIEND }) continue;
            if (unit.InView) ShowSign("fx/pop", unit);
            CombatRules.DespawnUnit(unit.ServerIdent);
        }
    }

    /// <summary>Called when the last boss is gone: other enemies spawn again.</summary>
    protected virtual void OnBossesGone()
    {
        if (Course.BossesAlone is null) return;
        Spawner.Timers.GoOn();
        Spawner.Credit = 0;
    }

    protected virtual void OnBossFallen(BattleEntity boss)
    {
        if (Course.BossesAlone is not null) ShowFall(boss, FallTime, AfterBossFall);
    }

    /// <summary>Called after the slow motion of a boss's death: the fight goes on.</summary>
    protected virtual void AfterBossFall()
    {
        CameraManager.Instance.ShowBeside(EntityManager.Instance.FindBoss()?.Transform);
        // The hero has died meanwhile, and the camera shows that in slow motion.
        if (!isSettled && LocalPlayerManager.Instance.LocalPlayer is { IsDead: true }) return;
        SetSpeedUp(IsSpeedUp);
        ShowHero();
    }

    /// <summary>Lets a boss land in front of the hero. From then on the camera keeps both in view.</summary>
    protected void ShowArrival(BattleEntity boss)
    {
        var cameras = CameraManager.Instance;
        boss.Model?.PlayLandTween(() => ShowLanding(boss));
        if (AliveBosses > 1) return;
        cameras.ShowBeside(boss.Transform);
        if (LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero) cameras.SetArrival(hero.Transform, boss.Transform);
        cameras.SetCameraType(ECameraType.LookBoss);
        arrival = Moments.After(ArrivalTime, ShowHero);
    }

    /// <summary>Turns the camera back to the hero, and offers the cards that he has earned meanwhile.</summary>
    private void ShowHero()
    {
        CameraManager.Instance.SetCameraType(EntityManager.Instance.FindBoss() is null ? UsualView : BossView);
        LocalPlayerManager.Instance.LocalPlayer?.BattleCards?.ProcessPendingPicks();
    }

    protected void ShowFall(BattleEntity fallen, float seconds, Action then)
    {
        arrival.Kill();
        ShowFall(fallen, seconds, SlowMotion, then);
    }

    /// <summary>Starts counting the seconds of the battle.</summary>
    protected void StartClock(LevelTimers timers) => timers.Every(1, () =>
    {
        ElapsedSeconds++;
        OnSecond();
    });

    protected virtual void OnSecond()
    {
        if (GetRemainingSeconds() == 0) OnTimeUp();
    }

    protected virtual void OnTimeUp()
    {
        if (Course.AfterTime == ELevelResult.None) return;
        IsGameOver = true;
        Spawner.Timers.Stop();
        if (Course.SweepsAtEnd) Gather(Course.AfterTime);
        else Decide(Course.AfterTime);
    }

    /// <summary>Called when the result is certain. Whether the hero dies after that no longer matters.</summary>
    protected void Settle()
    {
        isSettled = IsGameOver = true;
        Spawner.Timers.Stop();
    }

    /// <summary>Kills all enemies, and ends the battle when the hero has collected everything that they dropped.</summary>
    protected void Gather(ELevelResult result)
    {
        Sweep();
        Spawner.Timers.Every(SweepInterval, () =>
        {
            // Killed enemies may have left new enemies and new drops.
            Sweep();
            if (!HasDropsToCome()) Decide(result);
        });
    }

    private static void Sweep()
    {
        var hero = LocalPlayerManager.Instance.LocalPlayer;
        // The hero has survived: a shot that is still in the air, or poison, must not kill him now.
        if (hero is not null) CombatRules.AddBuff(hero.ServerIdent, BuffIds.Untouchable, 1, hero.ServerIdent, skipDead: true);
        var units = EntityManager.Instance.Entities;
        for (var i = units.Count - 1; i >= 0; i--)
        {
            if (units[i] is not { IsMonster: true, IsDead: false, Camp: not EUnitCamp.FRIEND } enemy) continue;
            CombatRules.KillUnit(enemy.ServerIdent);
            CombatRules.GrantDeathRewards(enemy);
        }
        hero?.Pickup?.CollectAllDrops();
    }

    private bool HasDropsToCome()
    {
        // The hero is dead and will not be revived, so nobody collects the drops.
        if (isSettled && LocalPlayerManager.Instance.LocalPlayer is not { IsDead: false }) return false;
        foreach (var drop in DropItemPoolManager.Instance.Items)
        {
            if (drop is { ShouldDespawn: false, IsLost: false }) return true;
        }
        return false;
    }

    private void OnHeroFallen(BattleEntity hero)
    {
        if (isSettled) return;
        IsGameOver = true;
        if (Course.WaitsForHero) Spawner.Timers.Pause();
        arrival.Kill();
        ShowFall(hero, FallTime, HeroSlowMotion, OfferRevive);
    }

    /// <summary>Offers to revive the hero, once in a battle.</summary>
    private void OfferRevive()
    {
        if (isSettled) return;
        SetSpeedUp(IsSpeedUp);
        if (LevelContext.ReviveCount > 0 || BattleScreens.OfferRevive is not { } offer) Decide(Course.AfterFall);
        else offer(GoOn, () => Decide(Course.AfterFall));
    }

    private void GoOn()
    {
        IsGameOver = false;
        if (Course.WaitsForHero) Spawner.Timers.GoOn();
        ShowHero();
    }
}
