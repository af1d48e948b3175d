namespace Client;

/// <summary>The buffs on a unit and what they change.</summary>
public sealed partial class BuffComponent : EntityComponent, FrameTickable
{
    private readonly List<Buff> buffs = [];

    /// <summary>Buffs that worked at once and left rules behind.</summary>
    private readonly List<Buff> lasting = [];

    // What all buffs together do to each attribute: per mille, and flat.
    private readonly int[] ratios = new int[(int)EPA.MAX], values = new int[(int)EPA.MAX];
    private int effects;

    public override void Detach()
    {
        foreach (var buff in buffs) buff.Recycle();
        foreach (var buff in lasting) buff.Recycle();
        buffs.Clear();
        lasting.Clear();
        Array.Clear(ratios);
        Array.Clear(values);
        effects = 0;
        base.Detach();
    }

    public override void OnModelChanged() => RecomputeEffectMask();

    public bool HasEffect(EBuffEffectType type) => RandomUtil.HasBit(effects, (int)type);

    /// <summary>The first running buff of that number.</summary>
    public Buff? FindBuff(int buffId)
    {
        foreach (var buff in buffs)
        {
            if (buff.Config.Id == buffId && !buff.IsStopped) return buff;
        }
        return null;
    }

    /// <summary>Without asking whether the unit may have it; see <see cref="CombatRules.AddBuff"/>.</summary>
    public void AddBuff(int buffId, int level, int casterIdent)
    {
        if (Owner is null || BuffConfigTable.Instance.Get(buffId, level) is not { } row) return;
        if (row.StackMode == 0 && FindBuff(buffId) is { } running) running.Refresh(row, casterIdent);
        else if (row.StackMode is 0 or 1) Begin(row, casterIdent);
        TellChange();
        // The others show it by their colour: words over everybody would cover the numbers.
        if (ConditionOf((EBuffEffectType)row.EffectType) is { } condition && Owner is CombatUnit unit and ({ IsPlayerUnit: true } or { IsElite: true } or { IsBoss: true }))
            unit.ShowResult(condition, 0, isRare: false);
    }

    /// <summary>The unit has another figure.</summary>
    public void MoveEffects()
    {
        foreach (var buff in buffs) buff.MoveEffects();
    }

    public void EndBuff(int buffId)
    {
        if (FindBuff(buffId) is null) return;
        // The last rule of a buff may bring new ones, which stay.
        for (var (i, count) = (0, buffs.Count); i < count; i++)
        {
            if (buffs[i].Config.Id == buffId) buffs[i].Stop();
        }
        TellChange();
    }

    /// <summary>What the unit suffered from is known until the next tick, for those who ask at its death.</summary>
    public void EndAllBuffs()
    {
        for (var (i, count) = (0, buffs.Count); i < count; i++) buffs[i].Stop();
        Owner?.OnBuffsChanged();
    }

    /// <summary>What buffs make of a value.</summary>
    public int ModifyAttribute(EPA attribute, int value)
    {
        var (ratio, more) = (ratios[(int)attribute], values[(int)attribute]);
        return (ratio == 0 ? value : value + (int)((long)value * ratio / 1000)) + more;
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
        if (buff.HasRules) lasting.Add(buff);
        else buff.Recycle();
    }

    private void TellChange()
    {
        RecomputeEffectMask();
        Owner?.OnBuffsChanged();
    }

    private void RecomputeEffectMask()
    {
        var before = effects;
        effects = 0;
        foreach (var buff in buffs)
        {
            if (!buff.IsStopped && buff.Config.EffectType > 0) effects = RandomUtil.SetBit(effects, buff.Config.EffectType);
        }
        if (effects != before) Owner?.RaiseBuffEffectTypeChanged();
    }
}
