namespace Client;

/// <summary>Holds the buffs of a unit and the sum of what they change.</summary>
public sealed partial class BuffComponent : EntityComponent, FrameTickable
{
    private readonly List<Buff> buffs = [];

    /// <summary>Buffs that have changed the unit once and for good, but whose rules still react to events.</summary>
    private readonly List<Buff> oneTimeBuffs = [];

    // Sum of all changes to each attribute: relative ones per mille, and absolute ones.
    private readonly int[] ratios = new int[(int)EPA.MAX], values = new int[(int)EPA.MAX];

    /// <summary>A bit for each <see cref="EBuffEffectType"/> that the unit has.</summary>
    private int effectMask;

    public override void Detach()
    {
        foreach (var buff in buffs) buff.Recycle();
        foreach (var buff in oneTimeBuffs) buff.Recycle();
        buffs.Clear();
        oneTimeBuffs.Clear();
        Array.Clear(ratios);
        Array.Clear(values);
        effectMask = 0;
        base.Detach();
    }

    public override void OnModelChanged() => RecomputeEffectMask();

    public bool HasEffect(EBuffEffectType type) => RandomUtil.HasBit(effectMask, (int)type);

    /// <summary>Returns the first running buff with this id, or null.</summary>
    public Buff? FindBuff(int buffId)
    {
        foreach (var buff in buffs)
        {
            if (buff.Config.Id == buffId && !buff.IsStopped) return buff;
        }
        return null;
    }

    /// <summary>Adds a buff without checking whether the unit may get it. Rules call <see cref="CombatRules.AddBuff"/>, which does.</summary>
    public void AddBuff(int buffId, int level, int casterIdent)
    {
        if (Owner is null || BuffConfigTable.Instance.Get(buffId, level) is not { } row) return;
        if (row.StackMode == BuffConfig.Restart && FindBuff(buffId) is { } running)
            running.Refresh(row, row.Interval > 0 ? StrongerOf(running.SourceIdent, casterIdent) : casterIdent);
        else if (row.StackMode is BuffConfig.Restart or BuffConfig.AddSecond) Begin(row, casterIdent);
        NotifyChange();
        // Ordinary monsters only show the condition by their colour: words over all of them would cover the damage numbers.
        if (ConditionOf((EBuffEffectType)row.EffectType) is { } condition
            && Owner is CombatUnit unit and ({ IsPlayerUnit: true } or { IsElite: true } or { IsBoss: true }))
            unit.ShowResult(condition, value: 0, isAlwaysShown: false);
    }

    /// <summary>Attaches the effects of the buffs to the unit's new model.</summary>
    public void MoveEffects()
    {
        foreach (var buff in buffs) buff.MoveEffects();
    }

    public void EndBuff(int buffId)
    {
        if (FindBuff(buffId) is null) return;
        // Counted before the loop: the last rules of a buff may add new buffs, which must not be stopped.
        for (var (i, count) = (0, buffs.Count); i < count; i++)
        {
            if (buffs[i].Config.Id == buffId) buffs[i].Stop();
        }
        NotifyChange();
    }

    /// <summary>Ends all buffs. <see cref="HasEffect"/> still knows them until the next tick, for rules that react to the unit's death.</summary>
    public void EndAllBuffs()
    {
        for (var (i, count) = (0, buffs.Count); i < count; i++) buffs[i].Stop();
        Owner?.OnBuffsChanged();
    }

    /// <summary>Returns the value of an attribute after the changes by all buffs.</summary>
    public int ModifyAttribute(EPA attribute, int value)
    {
        var ratio = ratios[(int)attribute];
        return (ratio == 0 ? value : value + (int)((long)value * ratio / 1000)) + values[(int)attribute];
    }

    public void Tick(float delta)
    {
        var before = buffs.Count;
        for (var i = before - 1; i >= 0; i--)
        {
            var buff = buffs[i];
            if (buff.IsStopped)
            {
                buffs.RemoveAt(i);
                buff.Recycle();
            }
            else buff.Tick(delta);
        }
        if (buffs.Count != before) RecomputeEffectMask();
    }

    /// <summary>
    /// Returns the unit whose damage counts from now on. When a pet poisons an enemy again, the poison of its hero must not become as weak as its own.
    /// </summary>
    private static int StrongerOf(int oldCaster, int newCaster) => DamageOf(oldCaster) > DamageOf(newCaster) ? oldCaster : newCaster;

    private static int DamageOf(int caster) => EntityManager.Instance.GetEntity(caster)?.GetAttribute(EPA.Damage) ?? 0;

    private static ECombatResult? ConditionOf(EBuffEffectType effect) => effect switch
    {
        EBuffEffectType.SlowDown => ECombatResult.SlowDown,
        EBuffEffectType.Burn => ECombatResult.Burn,
        EBuffEffectType.Poison => ECombatResult.Poison,
        EBuffEffectType.Blind => ECombatResult.Blind,
        EBuffEffectType.Weak => ECombatResult.Weak,
        EBuffEffectType.Dizzy => ECombatResult.Dizzy,
        EBuffEffectType.Freeze => ECombatResult.Freeze,
        _ => null,
    };

    private void Begin(BuffConfig row, int casterIdent)
    {
        var buff = ZObjectPool<Buff>.Shared.Rent();
        buff.Init(this, Owner!, row, casterIdent);
        if (buff.Start())
        {
            buffs.Add(buff);
            return;
        }
        buff.Stop();
        if (buff.HasRules) oneTimeBuffs.Add(buff);
        else buff.Recycle();
    }

    private void NotifyChange()
    {
        RecomputeEffectMask();
        Owner?.OnBuffsChanged();
    }

    private void RecomputeEffectMask()
    {
        var before = effectMask;
        effectMask = 0;
        foreach (var buff in buffs)
        {
            if (!buff.IsStopped && buff.Config.EffectType > 0) effectMask = RandomUtil.SetBit(effectMask, buff.Config.EffectType);
        }
        if (effectMask != before) Owner?.RaiseBuffEffectTypeChanged();
    }
}
