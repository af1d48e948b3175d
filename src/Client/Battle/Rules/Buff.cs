namespace Client;

/// <summary>
/// A buff on a unit: what it changes, for how long, and rules that react to events of the unit. A buff that takes effect only once changes the
/// unit for good, and its rules go on until the unit leaves the scene.
/// </summary>
public sealed partial class Buff : IObjPooled
{
    /// <summary>Seconds for which bosses, and all units in team modes, are stunned or frozen.</summary>
    private const float ShortControlTime = 0.1f;

    /// <summary>
    /// In team modes, buffs heal only this fraction at every interval. Heroes have ten times the health there, and would regain more than one attacker takes.
    /// </summary>
    private const int TeamHealingDivisor = 4;

    private readonly (EntityEvent Event, IEventHandler Handler, int RuleEventMask)[] listeners;

    /// <summary>Effects that end together with the buff, each with the action that started it.</summary>
    private readonly List<(FxItem Item, PlayEffectActionParams Action)> effects = [];

    private BuffComponent component = null!;
    private BattleEntity owner = null!;
    private LogicDefinition? logic;
    private float timeLeft, duration, interval, intervalLeft;
    private bool hasTimers;

    /// <summary>A bit for each <see cref="ELogicBuffEventType"/> to which the rules react.</summary>
    private int ruleEventMask;

    /// <summary>A bit for each of the <see cref="listeners"/> that is subscribed.</summary>
    private int subscribedMask;

    /// <summary>Events counted so far, for rules that react only to every n-th event.</summary>
    private int triggerCount;

    public Buff() => listeners = CreateListeners();

    public BuffConfig Config { get; private set; } = null!;

    /// <summary>Id of the unit that gave the buff.</summary>
    public int SourceIdent { get; private set; }

    /// <summary>Whether the buff has ended. Buffs that take effect only once count as ended from the start, though their rules go on.</summary>
    public bool IsStopped { get; private set; }

    /// <summary>Whether the buff still reacts to events or runs on a timer.</summary>
    public bool HasRules => subscribedMask != 0 || hasTimers;

    private bool IsKept => Config.BuffType == (int)EBuffType.Keep;

    /// <summary>Whether the changes are taken back when the buff ends. Those that a buff makes at every interval are not.</summary>
    private bool AreChangesTemporary => IsKept && Config.Interval == 0;

    public void OnRent() { }

    public void OnRecycle()
    {
        if (hasTimers) Tweens.Kill(this);
        EndEffects();
        for (var i = 0; i < listeners.Length; i++)
        {
            if (RandomUtil.HasBit(subscribedMask, i)) owner.Unsubscribe(listeners[i].Event, listeners[i].Handler);
        }
        component = null!;
        owner = null!;
        Config = null!;
        logic = null;
        SourceIdent = 0;
        timeLeft = 0;
        duration = 0;
        interval = 0;
        intervalLeft = 0;
        ruleEventMask = 0;
        subscribedMask = 0;
        triggerCount = 0;
        addedCritical = 0;
        hasTimers = false;
        IsStopped = false;
    }

    public void Recycle() => ZObjectPool<Buff>.Shared.Recycle(this);

    public void Init(BuffComponent buffs, BattleEntity unit, BuffConfig row, int sourceIdent)
    {
        component = buffs;
        owner = unit;
        SetRow(row, sourceIdent);
    }

    /// <summary>Starts the buff. Returns whether it stays on the unit.</summary>
    public bool Start()
    {
        Raise(ELogicBuffEventType.Create);
        StartTimers();
        if (interval == 0) ChangeAttributes();
        return IsKept;
    }

    /// <summary>Gives the buff another row, usually that of its next level, and its full duration again. Intervals and timers go on.</summary>
    public void Refresh(BuffConfig row, int sourceIdent)
    {
        if (AreChangesTemporary) ChangeAttributes(remove: true);
        SetRow(row, sourceIdent);
        if (AreChangesTemporary) ChangeAttributes();
        Raise(ELogicBuffEventType.LayerChange);
    }

    public void Tick(float delta)
    {
        if (interval > 0 && (intervalLeft -= delta) < 0)
        {
            intervalLeft = interval;
            if (!owner.IsDead)
            {
                Raise(ELogicBuffEventType.Trigger);
                ChangeAttributes();
            }
        }
        // All buffs of the same kind end together.
        if (duration > 0 && (timeLeft -= delta) <= 0) component.EndBuff(Config.Id);
    }

    public void Stop()
    {
        if (IsStopped) return;
        // Must be set first: the rules that run now may end this buff, or give it to the unit again.
        IsStopped = true;
        EndEffects();
        Raise(ELogicBuffEventType.Destroy);
        if (AreChangesTemporary) ChangeAttributes(remove: true);
        RemoveCritical();
    }

    /// <summary>Attaches the effects that follow the unit's model to its new model.</summary>
    public void MoveEffects()
    {
        foreach (var (item, effect) in effects)
        {
            if (effect.BindType != EEffectBindType.SUB) continue;
            item.SetFollowTarget(GetAttachmentPoint(effect), EEffectFollowType.PosAndRot, effect.Offset, rotation: null);
        }
    }

    private void SetRow(BuffConfig row, int sourceIdent)
    {
        Config = row;
        SourceIdent = sourceIdent;
        logic = BattleDataLoader.Instance.GetLogicDefinition(row.Id, row.Level);
        duration = row.Duration * 0.001f;
        interval = row.Interval * 0.001f;
        timeLeft = DurationOn(owner, (EBuffEffectType)row.EffectType, duration);
        Listen();
    }

    private static float DurationOn(BattleEntity unit, EBuffEffectType effect, float seconds)
    {
        if (effect is not (EBuffEffectType.Dizzy or EBuffEffectType.Freeze)) return seconds;
        if (unit.IsBoss || LevelTraits.Now.IsTeam) return ShortControlTime;
        return unit.IsElite ? seconds / 2 : seconds;
    }

    private void ChangeAttributes(bool remove = false)
    {
        var row = Config;
        var sign = remove ? -1 : 1;
        for (var i = 0; i < row.Attributes.Length; i++)
        {
            var (ratio, value) = row.ChangeAt(i);
            if (row.Interval > 0 && row.Attributes[i] == EPA.CurrentHealth && ratio > 0 && LevelTraits.Now.IsTeam) ratio /= TeamHealingDivisor;
            component.ApplyAttributeEffect(row.Attributes[i], sign * ratio, sign * value, (ECombatResult)row.ResultType, SourceIdent, remove);
        }
    }
}
