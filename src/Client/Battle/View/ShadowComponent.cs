namespace Client;

/// <summary>Keeps a shadow below the unit as long as it lives and can be seen.</summary>
public sealed class ShadowComponent : EntityComponent, FrameTickable
{
    /// <summary>Radius of the shadow as a share of the radius of the unit: of most units, and of bosses.</summary>
    private const float ShadowSize = 0.75f, BossShadowSize = 2;

    private ShadowItem? shadow;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        shadow = ShadowPoolManager.Instance.SpawnShadow();
        if (shadow is not null) shadow.Radius = (owner.UnitConfig?.Radius ?? 0) * (owner.IsBoss ? BossShadowSize : ShadowSize);
    }

    public override void Detach()
    {
        if (shadow is not null) ShadowPoolManager.Instance.DespawnShadow(shadow);
        shadow = null;
        base.Detach();
    }

    public void Tick(float delta)
    {
        if (shadow is null || Owner is not { } owner) return;
        if (owner is { IsLiving: true, NearView: true }) shadow.Transform.Position = owner.Transform.Position;
        else shadow.Hide();
    }
}
