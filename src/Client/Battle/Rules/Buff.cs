namespace Client;

/// <summary>
/// A buff that a unit has: what it changes, for how long, and the rules that react to what happens to the unit. One that works at once changes
/// the unit for good; its rules go on until the unit leaves.
/// </summary>
public sealed partial class Buff : IObjPooled
{
    /// <summary>So long bosses and heroes in team modes are dizzy or frozen.</summary>
    private const float BriefControl = 0.1f;

    private readonly (EntityEvent Event, IEventHandler Handler, int Rules)[] listeners;

    /// <summary>Those that end with the buff, each with the action that began it.</summary>
    private readonly List<(FxItem Item, PlayEffectActionParams Action)> effects = [];

    private BuffComponent component = null!;
    private BattleEntity owner = null!;
    private LogicDefinition? logic;
    private float timeLeft, duration, interval, intervalLeft;
    private int rules, listening, triggerCount;
    private bool hasTimers;

    public Buff() => listeners = CreateListeners();

    public BuffConfig Config { get; private set; } = null!;

    /// <summary>Who gave it.</summary>
    public int SourceIdent { get; private set; }

    /// <summary>It is over; the unit forgets it with its next tick.</summary>
    public bool IsStopped { get; private set; }

    /// <summary>It still reacts to events or runs by the clock.</summary>
    public bool HasRules => listening != 0 || hasTimers;

    private bool IsKept => Config.BuffType == (int)EBuffType.Keep;

    /// <summary>Its changes last as long as it does, and not from interval to interval.</summary>
    private bool ChangesEnd => IsKept && Config.Interval == 0;

    public void OnRent() { }

    public void OnRecycle()
    {
        if (hasTimers) Tweens.Kill(this);
        EndEffects();
        for (var i = 0; i < listeners.Length; i++)
        {
            if (RandomUtil.HasBit(listening, i)) owner.Unsubscribe(listeners[i].Event, listeners[i].Handler);
        }
        (component, owner, Config, logic, SourceIdent) = (null!, null!, null!, null, 0);
        (timeLeft, duration, interval, intervalLeft) = (0, 0, 0, 0);
        (rules, listening, triggerCount, lentLuck) = (0, 0, 0, 0);
        (hasTimers, IsStopped) = (false, false);
    }

    public void Recycle() => ZObjectPool<Buff>.Shared.Recycle(this);

    public void Init(BuffComponent buffs, BattleEntity unit, BuffConfig row, int sourceIdent)
    {
        (component, owner) = (buffs, unit);
        Read(row, sourceIdent);
    }

    /// <summary>Begins to work. True when it stays with the unit.</summary>
    public bool Start()
    {
        Raise(ELogicBuffEventType.Create);
        StartTimers();
        if (interval == 0) ChangeAttributes();
        return IsKept;
    }

    /// <summary>Begins again with another row, mostly the next level. Its clocks go on.</summary>
    public void Refresh(BuffConfig row, int sourceIdent)
    {
        if (ChangesEnd) ChangeAttributes(remove: true);
        Read(row, sourceIdent);
        if (ChangesEnd) ChangeAttributes();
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
        // All of the same kind end together.
        if (duration > 0 && (timeLeft -= delta) <= 0) component.EndBuff(Config.Id);
    }

    public void Stop()
    {
        if (IsStopped) return;
        // First of all: its own last rule may end it, or give it to the unit again.
        IsStopped = true;
        EndEffects();
        Raise(ELogicBuffEventType.Destroy);
        if (ChangesEnd) ChangeAttributes(remove: true);
        TakeBackLuck();
    }

    /// <summary>What hangs on the unit's figure goes over to the one that it has now.</summary>
    public void MoveEffects()
    {
        foreach (var (item, effect) in effects)
        {
            if (effect.BindType == EEffectBindType.SUB) item.SetFollowTarget(PlaceOf(effect), EEffectFollowType.PosAndRot, effect.Offset, null);
        }
    }

    private void Read(BuffConfig row, int sourceIdent)
    {
        (Config, SourceIdent) = (row, sourceIdent);
        logic = BattleDataLoader.Instance.GetLogicDefinition(row.Id, row.Level);
        duration = row.Duration * 0.001f;
        interval = row.Interval * 0.001f;
        timeLeft = TimeOn(owner, (EBuffEffectType)row.EffectType, duration);
        Listen();
    }

    private static float TimeOn(BattleEntity unit, EBuffEffectType effect, float seconds)
    {
        if (effect is not (EBuffEffectType.Dizzy or EBuffEffectType.Freeze)) return seconds;
        if (unit.IsBoss || LevelTraits.Now.IsTeam) return BriefControl;
        return unit.IsElite ? seconds / 2 : seconds;
    }

    private void ChangeAttributes(bool remove = false)
    {
        var (row, sign) = (Config, remove ? -1 : 1);
        for (var i = 0; i < row.Attributes.Length; i++)
        {
            var (ratio, value) = row.ChangeAt(i);
            component.ApplyAttributeEffect(row.Attributes[i], sign * ratio, sign * value, (ECombatResult)row.ResultType, SourceIdent, remove);
        }
    }
}
