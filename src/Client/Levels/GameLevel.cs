namespace Client;

/// <summary>Base of levels with a fight or a mini-game. Updates everything in the scene in a fixed order, and ends when the room reports a result.</summary>
public abstract class GameLevel : BaseLevel
{
    /// <summary>Seconds for which <see cref="ShowSign"/> shows an effect.</summary>
    private const float SignTime = 1;

    private static GameLevel? instance;

    public static new GameLevel? Instance => instance.OrNull();

    /// <summary>Timers in real time, which also run while the battle is paused or in slow motion.</summary>
    protected LevelTimers RealTimeTimers { get; } = new(TweenClock.Unscaled);

    /// <summary>Whether the fight is ending, or the hero is dead. No cards are offered until he is revived.</summary>
    public virtual bool IsGameOver { get; set; }

    public virtual ELevelType Type => (ELevelType)(LevelContext.SetupConfig?.LevelType ?? 0);

    public LevelTraits Traits => LevelTraits.Of(Type, LevelContext.StageId);

    /// <summary>Whether all units count as visible, wherever the camera looks.</summary>
    public virtual bool SeesEverything => false;

    /// <summary>Whether a hero who is only displayed, not fighting, is shown lying dead on the ground.</summary>
    public virtual bool IsShownDead(int unitId) => false;

    /// <summary>Called with all damage that is about to reduce a unit's health. Returns false to spare the unit.</summary>
    public virtual bool OnDamage(BattleEntity target, BattleEntity attacker, int damage) => true;

    public override void Win() => Finish(ELevelResult.Win, base.Win);

    public override void Lose() => Finish(ELevelResult.Lose, base.Lose);

    /// <summary>Called when the last window that kept the battle paused has closed.</summary>
    public virtual void Resume() => SetPaused(false);

    /// <summary>Called when the player leaves the level: stops all timers, so that nothing more happens and no result is reported.</summary>
    public override void Clear()
    {
        base.Clear();
        StopTimers();
        // One of the stopped timers may have been about to end a slow motion. A speed of 0 is no slow motion, but a pause of the whole game.
        if (Clock.TimeScale > 0) ApplySpeed();
    }

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        BattlePreloader.Instance.Add(unit.ModelConfig ?? unit.UnitConfig);
        if (unit.IsPlayerUnit && LocalPlayerManager.Instance.IsLocalPlayerUnit(unit)) LocalPlayerManager.Instance.SetLocalPlayer(unit);
        if (unit.IsPlayerUnit || unit.IsMonster) GiveConditions(unit);
    }

    public override void OnUnitRevived(BattleEntity unit)
    {
        base.OnUnitRevived(unit);
        // A monster has lost all its buffs by its death.
        if (unit.IsMonster) GiveConditions(unit);
    }

    /// <summary>Drops a giant from the sky, who fights for the red side.</summary>
    public void DropGiant()
    {
        BattleUI.ShowWarning?.Invoke(EFightWarning.Giant);
        var giant = CombatRules.SpawnUnit(UnitIds.FallenGiant, parentIdent: 0, new Vector3(0, 50, 0), yaw: 0, ETeam.Red, GetSpawnLevel());
        if (giant is not null) Start(AwaitLanding(giant.ServerIdent));
    }

    protected override void OnAwake()
    {
        instance = this;
        BattleInputState.Instance.Clear();
        ClientNetworkManager.RoomPropertiesUpdated = OnRoomResult;
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (LevelContext.GenConfig is { } gen) BattlePreloader.Instance.Add(gen);
    }

    protected virtual void StopTimers() => RealTimeTimers.Stop();

    protected override void OnDestroyed()
    {
        SetPaused(false);
        StopTimers();
        ClientNetworkManager.RoomPropertiesUpdated = null;
    }

    protected override void OnUpdate(float delta)
    {
        ScenePools.Update(delta);
        Tweens.ManualUpdate(delta * Pace);
    }

    protected override void OnLateUpdate(float delta)
    {
        CameraManager.Instance.UpdateShake(delta);
        ScenePools.LateUpdate();
    }

    protected override void OnFixedUpdate(float step) => ScenePools.FixedUpdate(step);

    /// <summary>Chooses the side from which the camera sees the arena: that of the mode, or any of the four. -180 and 180 degrees are the same side.</summary>
    protected void ChooseSide() => CameraManager.Instance.SetYaw(Traits.Yaw ?? 90 * RandomUtil.Range(-2, 3));

    /// <summary>Ends the battle by writing the result to its room, which reports it to the level. Without a room the result counts at once.</summary>
    protected void EndBattle(ELevelResult result)
    {
        if (NetworkFacade.GetCurrentRoom() is { } room) RoomProps.SetResult(room, (byte)result);
        else if (result == ELevelResult.Win) Win();
        else Lose();
    }

    /// <summary>Shows the death of a unit in slow motion and from near, unless the level has ended: nothing would end the slow motion then.</summary>
    /// <param name="fallen">The unit that has died.</param>
    /// <param name="seconds">Duration of the slow motion in real time.</param>
    /// <param name="speed">Speed of the game in the meantime; 1 is normal.</param>
    /// <param name="then">Runs afterwards, unless the level has ended or the player is leaving it.</param>
    protected void ShowDeath(BattleEntity fallen, float seconds, float speed, Action then)
    {
        if (State != ELevelState.Gameing) return;
        Clock.TimeScale = speed;
        CameraManager.Instance.SetAnchorPosition(fallen.Transform.Position);
        CameraManager.Instance.SetCameraType(ECameraType.LookBoss);
        RealTimeTimers.After(seconds, () =>
        {
            if (State == ELevelState.Gameing) then();
        });
    }

    /// <summary>Shows an effect for a moment where the unit stands.</summary>
    public static void ShowSign(string effect, BattleEntity unit)
    {
        var effects = FxPoolManager.Instance;
        effects.Despawn(effects.Spawn(effect, unit.Transform.Position, Quaternion.Identity), SignTime);
    }

    /// <summary>Shows the landing of a heavy unit, with a sound and a shaking camera.</summary>
    public static void ShowLanding(BattleEntity unit)
    {
        ShowSign("fx/ring/steel", unit);
        AudioPoolManager.Instance.PlaySound("snd/hit-heavy");
        CameraManager.Instance.Shake(strength: 0.6f, seconds: 0.3f);
    }

    /// <summary>Spawns a unit at a spawn point. The index is the level of a monster; for heroes in team modes it is their seat.</summary>
    protected static SceneUnit? SpawnAt(SceneObject spawnPoint, int unitId, int parent, ETeam team, int index, PlayerData? player = null) =>
        CombatRules.SpawnUnit(
            unitId, parent, NavMeshUtil.SamplePosition(spawnPoint.Transform.Position), spawnPoint.Transform.EulerAngles.Y, team, index, player);

    private static IEnumerator<WaitFor?> AwaitLanding(int ident)
    {
        yield return WaitFor.Until(() => EntityManager.Instance.GetEntity(ident) is not { Transform.Position.Y: > 0.1f });
        // A boss may have removed the giant before he landed.
        if (EntityManager.Instance.GetEntity(ident) is not { } giant) yield break;
        giant.BehaviorTree?.SetVariable("HasLanded", 1);
        ShowLanding(giant);
    }

    /// <summary>Gives a hero or monster the buffs that its side has for the whole battle, except those that it has already.</summary>
    protected virtual void GiveConditions(BattleEntity unit)
    {
        if (LevelContext.StageConfig is not { } stage) return;
        var buffs = unit.Camp switch { EUnitCamp.FRIEND => stage.FriendBuffs, EUnitCamp.ENEMY => stage.EnemyBuffs, _ => [] };
        foreach (var buff in buffs) GiveCondition(unit, buff);
    }

    protected static void GiveCondition(BattleEntity unit, int buff)
    {
        if (BattleLogic.GetBuffLevel(unit, buff) == 0) CombatRules.AddBuff(unit.ServerIdent, buff, level: 1, unit.ServerIdent, skipDead: false);
    }

    private void OnRoomResult()
    {
        switch ((ELevelResult)RoomProps.GetResult(NetworkFacade.GetCurrentRoom()))
        {
            case ELevelResult.Win:
                Win();
                break;
            case ELevelResult.Lose:
                Lose();
                break;
        }
    }

    private void Finish(ELevelResult result, Action end)
    {
        if (State is ELevelState.Clear or ELevelState.End) return;
        end();
        SetSpeedUp(false);
        LevelContext.Result = result;
        BattleUI.ShowResult?.Invoke();
    }
}
