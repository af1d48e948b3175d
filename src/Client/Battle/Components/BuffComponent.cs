namespace Client;

/// <summary>The buffs on a unit and what they change.</summary>
public sealed class BuffComponent : EntityComponent, FrameTickable
{
    public bool HasEffect(EBuffEffectType type) => false;

    /// <summary>The first running buff of that number.</summary>
    public Buff? FindBuff(int buffId) => null;

    /// <summary>Without asking whether the unit may have it; see <see cref="CombatRules.AddBuff"/>.</summary>
    public void AddBuff(int buffId, int level, int casterIdent) { }

    public void EndBuff(int buffId) { }

    public void EndAllBuffs() { }

    /// <summary>What buffs make of a value.</summary>
    public int ModifyAttribute(EPA attribute, int value) => value;

    public void Tick(float delta) { }
}
