namespace Client;

/// <summary>A level with a fight or a mini-game: ticks everything in it, in a fixed order, and ends when the room says so.</summary>
public abstract class GameLevel : BaseLevel
{
    private const float SignTime = 1;

    private static GameLevel? instance;

    public static new GameLevel? Instance => instance.OrNone();

    /// <summary>For what follows a moment later in real time, also while the battle is paused or slow.</summary>
    protected LevelTimers Moments { get; } = new(TweenClock.Unscaled);

    /// <summary>The fight is being wound up: cards wait until the hero is back.</summary>
    public bool IsGameOver { get; set; }

    /// <summary>What is played here.</summary>
    public virtual ELevelType Type => (ELevelType)(LevelContext.SetupConfig?.LevelType ?? 0);

    public LevelTraits Traits => LevelTraits.Of(Type, LevelContext.StageId);

    /// <summary>Every unit counts as on the screen.</summary>
    public virtual bool SeesEverything => false;

    /// <summary>Whether a unit that is only shown has fallen before and lies there.</summary>
    public virtual bool IsFallen(int unitId) => false;

    /// <summary>Hears of all damage that gets through to a unit's health. False when the unit loses none.</summary>
    public virtual bool OnDamage(BattleEntity target, BattleEntity attacker, int damage) => true;

    public override void Win() => Finish(ELevelResult.Win, base.Win);

    public override void Lose() => Finish(ELevelResult.Lose, base.Lose);

    /// <summary>Called when no window holds up the battle any more.</summary>
    public virtual void Resume() => SetPaused(false);

    /// <summary>The player is leaving: he misses what was still to come, and nothing is decided any more.</summary>
    public override void Clear()
    {
        base.Clear();
        StopTimers();
        // A timer that was just stopped may have been the one to end a slow motion.
        if (Clock.TimeScale > 0) SetSpeedUp(IsSpeedUp);
    }

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        if (unit.IsPlayerUnit && LocalPlayerManager.Instance.IsLocalPlayerUnit(unit)) LocalPlayerManager.Instance.SetLocalPlayer(unit);
        if (LevelContext.StageConfig is not { } stage || !(unit.IsPlayerUnit || unit.IsMonster)) return;
        if (unit.Camp == EUnitCamp.FRIEND) AddBuffs(unit, stage.FriendBuffs);
        else if (unit.Camp == EUnitCamp.ENEMY) AddBuffs(unit, stage.EnemyBuffs);
    }

    /// <summary>Something huge falls from the sky, and fights for the red side.</summary>
    public void DropGiant()
    {
        BattleScreens.Warn?.Invoke(EFightWarning.Giant);
        var giant = CombatRules.SpawnUnit(UnitIds.FallenGiant, 0, new Vector3(0, 50, 0), 0, ETeam.Red, GetSpawnLevel(), null);
        if (giant is not null) Start(AwaitLanding(giant.ServerIdent));
    }

    protected override void OnAwake()
    {
        instance = this;
        ClientNetworkManager.RoomPropertiesUpdated = OnRoomResult;
    }

    protected virtual void StopTimers() => Moments.Stop();

    protected override void OnDestroyed()
    {
        SetPaused(false);
        StopTimers();
        ClientNetworkManager.RoomPropertiesUpdated = null;
    }

    protected override void OnUpdate(float delta)
    {
        ScenePools.Update(delta);
        Tweens.ManualUpdate(delta);
    }

    protected override void OnLateUpdate(float delta)
    {
        CameraManager.Instance.UpdateShake(delta);
        ScenePools.LateUpdate();
    }

    protected override void OnFixedUpdate(float step) => ScenePools.FixedUpdate(step);

    /// <summary>The battle is decided. Its room says so, and then everybody in it hears of it.</summary>
    protected void Decide(ELevelResult result)
    {
        if (NetworkFacade.GetCurrentRoom() is { } room) RoomProps.SetResult(room, (byte)result);
        else if (result == ELevelResult.Win) Win();
        else Lose();
    }

    /// <summary>Everybody watches how it falls, slowly and from near.</summary>
    protected void ShowFall(BattleEntity fallen, float seconds, float speed, Action then)
    {
        Clock.TimeScale = speed;
        CameraManager.Instance.SetAnchorPosition(fallen.Transform.Position);
        CameraManager.Instance.SetCameraType(ECameraType.LookBoss);
        Moments.After(seconds, () =>
        {
            if (State != ELevelState.End) then();
        });
    }

    public static void ShowSign(string effect, BattleEntity unit)
    {
        var effects = FxPoolManager.Instance;
        effects.Despawn(effects.Spawn(effect, unit.Transform.Position, Quaternion.Identity), SignTime);
    }

    /// <summary>One hears and feels how heavy it is.</summary>
    public static void ShowLanding(BattleEntity unit)
    {
        ShowSign("fx/ring/steel", unit);
        AudioPoolManager.Instance.PlaySound("snd/hit-heavy");
        CameraManager.Instance.Shake(0.6f, 0.3f);
    }

    protected static SceneUnit? SpawnAt(SceneObject place, int unitId, int parent, ETeam team, int index, PlayerData? player) => CombatRules.SpawnUnit(
        unitId, parent, NavMeshUtil.SamplePosition(place.Transform.Position), place.Transform.EulerAngles.Y, team, index, player);

    private static IEnumerator<WaitFor?> AwaitLanding(int ident)
    {
        yield return WaitFor.Until(() => EntityManager.Instance.GetEntity(ident) is not { Transform.Position.Y: > 0.1f });
        // A boss may have driven it away before.
        if (EntityManager.Instance.GetEntity(ident) is { } giant) ShowLanding(giant);
    }

    private static void AddBuffs(BattleEntity unit, List<int> buffs)
    {
        foreach (var buff in buffs) CombatRules.AddBuff(unit.ServerIdent, buff, 1, unit.ServerIdent, false);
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
        BattleScreens.ShowResult?.Invoke();
    }
}
