namespace Client;

/// <summary>What the bullet's definition lets happen besides: events, the conditions under which they count, and actions.</summary>
public abstract partial class Bullet
{
    /// <summary>Rules that call each other in a circle end here.</summary>
    private const int DeepestRule = 8;

    private static readonly List<BattleEntity> Enemies = [];
    private static int ruleDepth;

    private readonly List<RuleTimer> timers = [];
    private int timerCount;

    /// <summary>Runs its rules for an event that the battle's data has made up.</summary>
    public void RaiseCustomEvent(int eventId, BattleEntity host) => Raise(ELogicEventType.Custom, host, eventId);

    /// <summary>Any enemy of the caster that still stands.</summary>
    /// <param name="range">From edge to edge; below 0 at any distance.</param>
    /// <param name="onlyInView">Only units that the player sees.</param>
    public BattleEntity? PickEnemy(float range, bool onlyInView = false)
    {
        if (GetParent() is not { } caster) return null;
        var (manager, units) = (EntityManager.Instance, EntityManager.Instance.Entities);
        Enemies.Clear();
        for (var i = 0; i < units.Count; i++)
        {
            var other = units[i];
            if (other.IsDead || (onlyInView && !other.InView) || !manager.MatchesCamp(caster, other, EUnitCamp.ENEMY)) continue;
            if (range < 0 || manager.GetEdgeDistance(caster, other) <= range) Enemies.Add(other);
        }
        return Enemies.Count == 0 ? null : RandomUtil.Any(Enemies);
    }

    /// <summary>Runs the rules that wait for an event. False when one of them has made another bullet of this one.</summary>
    /// <param name="type">The event.</param>
    /// <param name="host">The unit that it is about.</param>
    /// <param name="customId">Of a custom event.</param>
    private bool Raise(ELogicEventType type, BattleEntity? host, int customId = 0)
    {
        var definition = Definition;
        foreach (var rule in definition.LogicItems)
        {
            if (!Hears(rule, type, customId)) continue;
            BattleLogic.Used?.Invoke(type);
            Run(rule, host);
        }
        return definition == Definition;
    }

    private static bool Hears(BulletLogicItem rule, ELogicEventType type, int customId)
    {
        foreach (var one in rule.Events)
        {
            if (one.EventType == type && (one is not BulletCustomEvent custom || custom.EventId == customId)) return true;
        }
        return false;
    }

    private void Run(BulletLogicItem rule, BattleEntity? host)
    {
        foreach (var condition in rule.Conditions)
        {
            BattleLogic.Used?.Invoke(condition);
            if (!Holds(condition, host)) return;
        }
        if (ruleDepth == DeepestRule) return;
        ruleDepth++;
        try
        {
            foreach (var action in rule.Actions) Do(action, host);
        }
        finally
        {
            ruleDepth--;
        }
    }

    private bool Holds(BulletLogicCondition condition, BattleEntity? host) => condition switch
    {
        BulletBuffCondition buff => RandomUtil.Compare(BattleLogic.GetBuffLevel(GetParent(), buff.BuffIdent), buff.Level, buff.CompareType),
        BulletProbabilityCondition chance => BattleLogic.Roll(chance.Value),
        BulletBuffSpecialTypeCondition effect => BattleLogic.HasEffect(BattleLogic.Find(this, this, effect.OwnerType), effect.EffectType),
        SkinCondition skin => (host?.ModelConfig ?? host?.UnitConfig)?.Id == skin.SkinUnitIdent,
        UnitCondition unit => host is { IsAlive: true } && host.UnitConfig?.Id == unit.UnitIdent,
        SkillStarCondition skill => host is { IsAlive: true } && HasSkill(host, skill),
        _ => true,
    };

    /// <summary>Whether the hero of the host's player has reached exactly that level of a skill.</summary>
    private static bool HasSkill(BattleEntity host, SkillStarCondition skill)
    {
        if (host.SceneUnit?.PlayerData?.DevelopmentData.PackageData.GetItemByConfigId(skill.HeroItemIdent) is not { } hero) return false;
        var level = 0;
        foreach (var row in SkillConfigTable.Instance.GetGroup(skill.SkillIdent))
        {
            if (row.OwnerId == skill.HeroItemIdent && row.UnlockLevel <= hero.EquipExt.Level) level++;
        }
        return level == skill.Count;
    }

    private void Do(BulletActionParams action, BattleEntity? host)
    {
        BattleLogic.Used?.Invoke(action);
        var caster = GetParent();
        switch (action)
        {
            case BulletAddBuffParams { BuffIdent: > 0 } buff when host is not null:
                CombatRules.AddBuff(host.ServerIdent, buff.BuffIdent, buff.Level, caster?.ServerIdent ?? 0, true);
                break;
            case BulletPlayEffectParams effect:
                PlayEffect(effect, host);
                break;
            case BulletPlayLaserEffectParams effect:
                PlayLaserEffect(effect);
                break;
            case BulletPlaySoundParams sound when caster is { InView: true }:
                PlaySound(sound);
                break;
            case BulletWarningSphereParams warning when caster is not null:
                var middle = warning.PosType == EBulletPosType.Target ? TargetPoint : SpawnPosition;
                WarningPoolManager.Instance.SpawnSphere(caster.ServerIdent, warning.Radius, middle, warning.Duration * 0.001f, warning.FollowType);
                break;
            case BulletShakeParams shake:
                CameraManager.Instance.Shake(shake.Amplitude, shake.Duration * 0.001f);
                break;
            case BulletSummonBulletParams summon when caster is not null:
                SummonBullet(summon, caster, host);
                break;
            case BulletSummonEntityParams summon when caster is not null:
                BattleLogic.SummonEntity(caster, summon.UnitIdent, summon.MaxCount);
                break;
            case BulletChangeBulletParams change when BattleDataLoader.Instance.GetBulletConfig(change.BulletIdent) is { } other:
                Init(other, Transform.Position, Transform.Rotation, TargetPoint);
                break;
            case BulletSendEventParams message when host is { IsAlive: true }:
                host.BehaviorTree?.SendEvent(message.EventName);
                break;
            default:
                Prepare(action, caster);
                break;
        }
    }

    /// <summary>Where and when the flight begins; later it changes nothing any more.</summary>
    private void Prepare(BulletActionParams action, BattleEntity? caster)
    {
        switch (action)
        {
            case BulletRandomTargetParams { Range: var range }:
                if (PickEnemy(range) is { } victim) (SpawnPosition, SpawnRotation) = (victim.Transform.Position, victim.Transform.Rotation);
                else (SpawnPosition, SpawnRotation) = (RandomUtil.RingPoint(SpawnPosition, 0, range), BattleLogic.AnyTurn());
                break;
            case BulletFaceRandomTargetParams { Range: var range }:
                SpawnRotation = PickEnemy(range) is { } target
                    ? Transform.Looking((target.Transform.Position - Transform.Position) with { Y = 0 })
                    : BattleLogic.AnyTurn();
                break;
            case BulletRandomRotationParams:
                SpawnRotation = BattleLogic.AnyTurn();
                break;
            case BulletRandomPositionParams ring:
                SpawnPosition = RandomUtil.RingPoint(SpawnPosition, ring.MinDistance, ring.Spread);
                break;
            case BulletRelativePositionParams when caster is not null:
                SpawnPosition = caster.Transform.Position;
                break;
            case BulletRandomDelayParams delay:
                startDelay = RandomUtil.Range(delay.MinDelay, delay.MaxDelay);
                break;
        }
    }

    private void SummonBullet(BulletSummonBulletParams summon, BattleEntity caster, BattleEntity? host)
    {
        var place = summon.PosMode switch { 1 => caster, 3 => host, _ => this };
        if (place is not { IsAlive: true } && place != this) return;
        var rotation = summon.PosMode is 1 or 2 or 3 ? place.Transform.Rotation : Quaternion.Identity;
        BattleLogic.SummonBullet(summon.BulletIdent, caster, place.Transform.Position, rotation, TargetPoint);
    }

    private void StartTimers()
    {
        foreach (var rule in Definition.LogicItems)
        {
            if (rule.Events.Find(static one => one is BulletTimerEvent) is not BulletTimerEvent clock) continue;
            if (timerCount == timers.Count) timers.Add(new RuleTimer(this));
            var timer = timers[timerCount++];
            timer.Rule = rule;
            BattleLogic.Repeat(this, clock.Delay, clock.Interval, clock.Loops, timer.Run);
        }
    }

    /// <summary>A rule that runs by the clock. It serves every bullet that this object becomes.</summary>
    private sealed class RuleTimer
    {
        public readonly Action Run;

        public RuleTimer(Bullet bullet) => Run = () =>
        {
            BattleLogic.Used?.Invoke(ELogicEventType.Timer);
            bullet.Run(Rule, bullet.GetParent());
        };

        public BulletLogicItem Rule { get; set; } = null!;
    }
}
