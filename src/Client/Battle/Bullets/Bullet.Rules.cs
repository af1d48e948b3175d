namespace Client;

/// <summary>Runs the rules of the bullet's definition: an event triggers actions if all conditions hold.</summary>
public abstract partial class Bullet
{
    /// <summary>Values of <see cref="BulletSummonBulletParams.PosMode"/>. With 0, a new bullet starts here, too, but without this bullet's rotation.</summary>
    private const int AtCaster = 1, AtBullet = 2, AtEventUnit = 3;

    /// <summary>Deepest nesting of rules that trigger each other. Ends endless recursion.</summary>
    private const int MaxRuleDepth = 8;

    private static readonly List<BattleEntity> Enemies = [];
    private static int ruleDepth;

    private readonly List<RuleTimer> timers = [];
    private int timerCount;

    /// <summary>Runs the rules for a custom event, whose id is set in the battle data.</summary>
    public void RaiseCustomEvent(int eventId, BattleEntity eventUnit) => Raise(ELogicEventType.Custom, eventUnit, eventId);

    /// <summary>Returns a random living enemy of the caster, or null.</summary>
    /// <param name="range">Largest distance from the caster, from edge to edge; below 0 for any distance.</param>
    /// <param name="onlyInView">Whether to leave out units that are not on the screen.</param>
    public BattleEntity? PickEnemy(float range, bool onlyInView = false)
    {
        if (GetParent() is not { } caster) return null;
        var manager = EntityManager.Instance;
        var units = EntityManager.Instance.Entities;
        Enemies.Clear();
        for (var i = 0; i < units.Count; i++)
        {
            var other = units[i];
            if (other.IsDead || (onlyInView && !other.InView) || !manager.MatchesCamp(caster, other, EUnitCamp.ENEMY)) continue;
            if (range < 0 || manager.GetEdgeDistance(caster, other) <= range) Enemies.Add(other);
        }
        return Enemies.Count == 0 ? null : RandomUtil.PickAny(Enemies);
    }

    /// <summary>Runs the rules for an event. Returns false when one of them has turned this bullet into another one.</summary>
    /// <param name="type">Kind of event.</param>
    /// <param name="eventUnit">Unit that the event is about, such as the victim of a hit.</param>
    /// <param name="customId">Id of a custom event.</param>
    private bool Raise(ELogicEventType type, BattleEntity? eventUnit, int customId = 0)
    {
        var definition = Definition;
        foreach (var rule in definition.LogicItems)
        {
            if (!IsTriggeredBy(rule, type, customId)) continue;
            BattleLogic.ReportToTests?.Invoke(type);
            Run(rule, eventUnit);
        }
        return definition == Definition;
    }

    private static bool IsTriggeredBy(BulletLogicItem rule, ELogicEventType type, int customId)
    {
        foreach (var trigger in rule.Events)
        {
            if (trigger.EventType == type && (trigger is not BulletCustomEvent custom || custom.EventId == customId)) return true;
        }
        return false;
    }

    private void Run(BulletLogicItem rule, BattleEntity? eventUnit)
    {
        foreach (var condition in rule.Conditions)
        {
            BattleLogic.ReportToTests?.Invoke(condition);
            if (!IsMet(condition, eventUnit)) return;
        }
        if (ruleDepth == MaxRuleDepth) return;
        ruleDepth++;
        try
        {
            foreach (var action in rule.Actions) RunAction(action, eventUnit);
        }
        finally
        {
            ruleDepth--;
        }
    }

    private bool IsMet(BulletLogicCondition condition, BattleEntity? eventUnit) => condition switch
    {
        BulletBuffCondition buff => RandomUtil.Compare(BattleLogic.GetBuffLevel(GetParent(), buff.BuffIdent), buff.Level, buff.CompareType),
        BulletProbabilityCondition chance => BattleLogic.Roll(chance.Value),
        BulletBuffSpecialTypeCondition effect => BattleLogic.HasEffect(BattleLogic.Find(this, this, effect.OwnerType), effect.EffectType),
        SkinCondition skin => (eventUnit?.ModelConfig ?? eventUnit?.UnitConfig)?.Id == skin.SkinUnitIdent,
        UnitCondition unit => eventUnit is { IsAlive: true } && eventUnit.UnitConfig?.Id == unit.UnitIdent,
        SkillStarCondition skill => eventUnit is { IsAlive: true } && HasSkill(eventUnit, skill),
        _ => true,
    };

    /// <summary>Whether the owner of the unit has unlocked exactly the given level of a hero's skill.</summary>
    private static bool HasSkill(BattleEntity unit, SkillStarCondition skill)
    {
        if (unit.SceneUnit?.PlayerData?.DevelopmentData.PackageData.GetItemByConfigId(skill.HeroItemIdent) is not { } hero) return false;
        var level = 0;
        foreach (var row in SkillConfigTable.Instance.GetGroup(skill.SkillIdent))
        {
            if (row.OwnerId == skill.HeroItemIdent && row.UnlockLevel <= hero.EquipExt.Level) level++;
        }
        return level == skill.Count;
    }

    private void RunAction(BulletActionParams action, BattleEntity? eventUnit)
    {
        BattleLogic.ReportToTests?.Invoke(action);
        var caster = GetParent();
        switch (action)
        {
            case BulletAddBuffParams { BuffIdent: > 0 } buff when eventUnit is not null:
                CombatRules.AddBuff(eventUnit.ServerIdent, buff.BuffIdent, buff.Level, caster?.ServerIdent ?? 0, skipDead: true);
                break;
            case BulletPlayEffectParams effect:
                PlayEffect(effect, eventUnit);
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
                SummonBullet(summon, caster, eventUnit);
                break;
            case BulletSummonEntityParams summon when caster is not null:
                BattleLogic.SummonEntity(caster, summon.UnitIdent, summon.MaxCount);
                break;
            case BulletChangeBulletParams change when BattleDataLoader.Instance.GetBulletConfig(change.BulletIdent) is { } other:
                Init(other, Transform.Position, Transform.Rotation, TargetPoint);
                break;
            case BulletSendEventParams message when eventUnit is { IsAlive: true }:
                eventUnit.BehaviorTree?.SendEvent(message.EventName);
                break;
            default:
                Prepare(action, caster);
                break;
        }
    }

    /// <summary>Actions that change where and when the flight begins. They are meant for rules that run before the start.</summary>
    private void Prepare(BulletActionParams action, BattleEntity? caster)
    {
        switch (action)
        {
            case BulletRandomTargetParams { Range: var range }:
                if (PickEnemy(range) is { } victim)
                {
                    SpawnPosition = victim.Transform.Position;
                    SpawnRotation = victim.Transform.Rotation;
                }
                else
                {
                    SpawnPosition = RandomUtil.RingPoint(SpawnPosition, minDistance: 0, range);
                    SpawnRotation = BattleLogic.RandomYaw();
                }
                break;
            case BulletFaceRandomTargetParams { Range: var range }:
                SpawnRotation = PickEnemy(range) is { } target
                    ? Transform.LookRotation((target.Transform.Position - Transform.Position) with { Y = 0 })
                    : BattleLogic.RandomYaw();
                break;
            case BulletRandomRotationParams:
                SpawnRotation = BattleLogic.RandomYaw();
                break;
            case BulletRandomPositionParams ring:
                SpawnPosition = RandomUtil.RingPoint(SpawnPosition, ring.MinDistance, ring.Spread);
                break;
            case BulletRelativePositionParams when caster is not null:
                SpawnPosition = caster.Transform.Position;
                break;
            case BulletRandomDelayParams delay:
                startDelay = RandomUtil.Range(delay.MinDelay, delay.MaxDelay) * 0.001f;
                break;
        }
    }

    private void SummonBullet(BulletSummonBulletParams summon, BattleEntity caster, BattleEntity? eventUnit)
    {
        var origin = summon.PosMode switch { AtCaster => caster, AtEventUnit => eventUnit, _ => this };
        if (origin is not { IsAlive: true } && origin != this) return;
        var rotation = summon.PosMode is AtCaster or AtBullet or AtEventUnit ? origin.Transform.Rotation : Quaternion.Identity;
        BattleLogic.SummonBullet(summon.BulletIdent, caster, origin.Transform.Position, rotation, TargetPoint);
    }

    private void StartTimers()
    {
        foreach (var rule in Definition.LogicItems)
        {
            if (rule.Events.Find(static trigger => trigger is BulletTimerEvent) is not BulletTimerEvent clock) continue;
            if (timerCount == timers.Count) timers.Add(new RuleTimer(this));
            var timer = timers[timerCount++];
            timer.Rule = rule;
            BattleLogic.Repeat(this, clock.Delay, clock.Interval, clock.Loops, timer.Run);
        }
    }

    /// <summary>Runs a rule on a timer. Stays with the pooled bullet for its next use, so that nothing is allocated.</summary>
    private sealed class RuleTimer
    {
        public readonly Action Run;

        public RuleTimer(Bullet bullet) => Run = () =>
        {
            BattleLogic.ReportToTests?.Invoke(ELogicEventType.Timer);
            bullet.Run(Rule, bullet.GetParent());
        };

        public BulletLogicItem Rule { get; set; } = null!;
    }
}
