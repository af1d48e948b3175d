namespace Client;

// Turning points of a battle: a boss appears or dies, the hero dies, the time is up.
public partial class GamePveLevel
{
    /// <summary>Seconds in real time for which a death is shown.</summary>
    protected const float DeathTime = 2;

    /// <summary>Speed of the game while a death is shown: that of a boss, and that of the hero; 1 is normal.</summary>
    private const float SlowMotion = 0.25f, HeroSlowMotion = 0.5f;

    /// <summary>Seconds in real time for which the camera shows the arrival of a boss.</summary>
    private const float ArrivalTime = 1.2f;

    /// <summary>Seconds between two checks for enemies and drops that are left at the end.</summary>
    private const float SweepInterval = 2;

    /// <summary>Seconds in real time between two checks whether a body rises again, while the offer to revive the hero waits for that.</summary>
    private const float BodyCheckInterval = 0.1f;

    private Tween arrivalTimer;
    private bool isTimeUp;

    /// <summary>Whether the battle is decided, and only shows its end. Whether the hero dies no longer matters.</summary>
    public bool IsResultCertain { get; private set; }

    /// <summary>Camera while no boss is there.</summary>
    protected virtual ECameraType UsualView => ECameraType.Normal;

    /// <summary>Camera while a boss is there.</summary>
    protected virtual ECameraType BossView => ECameraType.NormalBoss;

    /// <summary>Whether the battle is won as soon as the last bodies have gone, unless one of them rises again.</summary>
    protected virtual bool AreAllDown => false;

    /// <summary>Ends the battle as won because the player wants to.</summary>
    public void FinishEarly()
    {
        IsGameOver = true;
        TakeLastDrops();
        Win();
    }

    /// <summary>Called for every boss that appears. Where bosses pause the spawning, announces him and removes all other enemies.</summary>
    protected virtual void OnBossSpawned(BattleEntity boss)
    {
        if (Rules.BossesToPauseSpawning is not { } bossLimit) return;
        if (AliveBosses == 1) BattleUI.ShowWarning?.Invoke(EFightWarning.Boss);
        ShowArrival(boss);
        if (AliveBosses >= bossLimit) Spawner.Timers.Pause();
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
        if (Rules.BossesToPauseSpawning is null) return;
        Spawner.Timers.Resume();
        Spawner.Credit = 0;
    }

    protected virtual void OnBossDied(BattleEntity boss)
    {
        if (Rules.BossesToPauseSpawning is not null) ShowDeath(boss, DeathTime, AfterBossDeath);
    }

    /// <summary>Called after the slow motion of a boss's death: the fight goes on.</summary>
    protected virtual void AfterBossDeath()
    {
        CameraManager.Instance.ShowBeside(EntityManager.Instance.FindBoss()?.Transform);
        // The hero has died meanwhile: his own slow motion and camera must go on.
        if (!IsResultCertain && LocalPlayerManager.Instance.LocalPlayer is { IsDead: true }) return;
        ApplySpeed();
        ShowHero();
    }

    /// <summary>Lets a boss fall from the sky onto his position. The camera then keeps the hero and the first boss in view.</summary>
    protected void ShowArrival(BattleEntity boss)
    {
        var cameras = CameraManager.Instance;
        boss.Model?.PlayLandTween(() => ShowLanding(boss));
        if (AliveBosses > 1) return;
        cameras.ShowBeside(boss.Transform);
        if (LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero) cameras.SetArrival(hero.Transform, boss.Transform);
        cameras.SetCameraType(ECameraType.LookBoss);
        arrivalTimer = RealTimeTimers.After(ArrivalTime, ShowHero);
    }

    /// <summary>Turns the camera back to the hero, and offers the cards that he has earned meanwhile.</summary>
    private void ShowHero()
    {
        CameraManager.Instance.SetCameraType(EntityManager.Instance.FindBoss() is null ? UsualView : BossView);
        LocalPlayerManager.Instance.LocalPlayer?.BattleCards?.ProcessPendingPicks();
    }

    protected void ShowDeath(BattleEntity fallen, float seconds, Action then)
    {
        arrivalTimer.Kill();
        ShowDeath(fallen, seconds, SlowMotion, then);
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
        if (Rules.ResultAfterTimeUp == ELevelResult.None) return;
        isTimeUp = IsGameOver = true;
        Spawner.Timers.Stop();
        if (Rules.KillsAllAtEnd) KillAllAndEnd(Rules.ResultAfterTimeUp);
        else EndBattle(Rules.ResultAfterTimeUp);
    }

    /// <summary>Called when the result is certain: no further enemies come.</summary>
    protected void OnResultCertain()
    {
        IsResultCertain = IsGameOver = true;
        Spawner.Timers.Stop();
    }

    /// <summary>Kills all enemies, and ends the battle when the hero has collected everything that they dropped.</summary>
    protected void KillAllAndEnd(ELevelResult result)
    {
        KillAllEnemies();
        Spawner.Timers.Every(SweepInterval, () =>
        {
            // Killed enemies may have left new enemies and new drops.
            KillAllEnemies();
            // The hero has fallen in the last moment, or together with the last boss. He will not be revived, but what he has won is his.
            if (LocalPlayerManager.Instance.LocalPlayer is { IsDead: true }) TakeAllDrops();
            if (!HasDropsLeft()) EndBattle(result);
        });
    }

    /// <summary>Gives the hero at once everything that lies on the ground, because the battle ends now or because he is dead.</summary>
    protected static void TakeAllDrops()
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { } hero) return;
        var drops = DropItemPoolManager.Instance.Items;
        for (var i = 0; i < drops.Count; i++)
        {
            if (!drops[i].ShouldDespawn) CombatRules.CollectDrop(hero, drops[i]);
        }
    }

    /// <summary>
    /// Gives the hero what still lies on the ground when the battle ends before its time. He loses it only if he has fallen in a mode where that is a defeat.
    /// </summary>
    private void TakeLastDrops()
    {
        if (Rules.ResultAfterDeath == ELevelResult.Win || LocalPlayerManager.Instance.LocalPlayer is { IsDead: false }) TakeAllDrops();
    }

    private static void KillAllEnemies()
    {
        var hero = LocalPlayerManager.Instance.LocalPlayer;
        // The hero has survived: a shot that is still in the air, or poison, must not kill him now.
        if (hero is not null) CombatRules.AddBuff(hero.ServerIdent, BuffIds.Untouchable, level: 1, hero.ServerIdent, skipDead: true);
        var units = EntityManager.Instance.Entities;
        for (var i = units.Count - 1; i >= 0; i--)
        {
            if (units[i] is not { IsMonster: true, IsDead: false, Camp: not EUnitCamp.FRIEND } enemy) continue;
            CombatRules.KillUnit(enemy.ServerIdent);
            CombatRules.GrantDeathRewards(enemy);
        }
        hero?.Pickup?.CollectAllDrops();
    }

    private static bool HasDropsLeft()
    {
        foreach (var drop in DropItemPoolManager.Instance.Items)
        {
            if (drop is { ShouldDespawn: false, IsLost: false }) return true;
        }
        return false;
    }

    private void OnHeroDied(BattleEntity hero)
    {
        if (IsResultCertain) return;
        IsGameOver = true;
        if (Rules.PausesWhileHeroDead) Spawner.Timers.Pause();
        arrivalTimer.Kill();
        ShowDeath(hero, DeathTime, HeroSlowMotion, OfferRevive);
    }

    /// <summary>Offers to revive the hero, once in a battle.</summary>
    private void OfferRevive()
    {
        if (IsResultCertain || State == ELevelState.End) return;
        ApplySpeed();
        // The time has run out while his fall was shown: the battle ends by itself.
        if (isTimeUp) return;
        // The last enemy has fallen, too. The battle is won as soon as his body is gone, so the offer waits: he may also rise again.
        if (AreAllDown) RealTimeTimers.After(BodyCheckInterval, OfferRevive);
        else if (LevelContext.ReviveCount > 0 || BattleUI.OfferRevive is not { } offer) GiveUp();
        else offer(ContinueBattle, GiveUp);
    }

    /// <summary>Ends the battle because the hero has fallen and is not revived.</summary>
    private void GiveUp()
    {
        TakeLastDrops();
        EndBattle(Rules.ResultAfterDeath);
    }

    private void ContinueBattle()
    {
        IsGameOver = false;
        if (Rules.PausesWhileHeroDead) Spawner.Timers.Resume();
        ShowHero();
    }
}
