namespace Client;

/// <summary>The buffs on a unit and what they change.</summary>
public sealed class BuffComponent : EntityComponent, FrameTickable
{
    public bool HasEffectType(EBuffEffectType type) => false;

    public void EndAllBuffs() { }

    public void Tick(float delta) { }
}
