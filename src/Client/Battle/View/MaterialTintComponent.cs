namespace Client;

/// <summary>Colours the model: white for a moment by a hit, heroes red; blue by frost, green by poison.</summary>
public sealed class MaterialTintComponent : EntityComponent
{
    private const float FlashTime = 0.5f, WoundTime = 0.3f;

    private static readonly Vector4 Black = new(0, 0, 0, 1), Wound = Colours.Of("#FF3020");

    /// <summary>The first effect that the unit has decides its colour. The colours are weak enough for faces to be seen.</summary>
    private static readonly (EBuffEffectType Effect, Vector4 Colour)[] Tints =
    [
        (EBuffEffectType.Freeze, Colours.Of("#0041FF98")),
        (EBuffEffectType.Burn, Colours.Of("#FF870098")),
        (EBuffEffectType.Poison, Colours.Of("#00FF3298")),
        (EBuffEffectType.SlowDown, Colours.Of("#00FFFF98")),
    ];

    private readonly RenderValues look = new();
    private readonly Action<Vector4> setFlash;
    private IReadOnlyList<Renderer> renderers = [];

    public MaterialTintComponent()
    {
        setFlash = SetFlashColor;
        Hear(EntityEvent.ActionOnHurt, PlayHitFlash);
        Hear(EntityEvent.ActionOnChangeBuffEffectType, ApplyBuffTint);
        Rest();
    }

    public override void Detach()
    {
        Rest();
        renderers = [];
        base.Detach();
    }

    public override void OnModelChanged()
    {
        Rest();
        renderers = Owner?.Model?.GetRenderers() ?? [];
        ApplyBuffTint();
    }

    public void ApplyBuffTint()
    {
        var tint = Colours.White;
        foreach (var (effect, colour) in Tints)
        {
            if (Owner?.Buffs is not { } buffs || !buffs.HasEffect(effect)) continue;
            // Heroes get only half of the tint, so that players still recognise them.
            tint = Owner.IsPlayerUnit ? colour with { W = colour.W / 2 } : colour;
            break;
        }
        look[RenderValues.Tint] = tint;
        Apply();
    }

    /// <summary>A hit during the flash does not begin it anew.</summary>
    public void PlayHitFlash()
    {
        if (renderers.Count == 0 || Owner is not { InView: true } || Tweens.IsPlaying(this)) return;
        var (colour, time) = Owner.IsPlayerUnit ? (Wound, WoundTime) : (Colours.White, FlashTime);
        Tweens.Value(colour, Black, time, setFlash).Id(this);
    }

    public void SetFlashColor(Vector4 colour)
    {
        look[RenderValues.Flash] = colour;
        Apply();
    }

    /// <summary>The old model goes back as it was.</summary>
    private void Rest()
    {
        Tweens.Kill(this);
        (look[RenderValues.Tint], look[RenderValues.Flash]) = (Colours.White, Black);
        Apply();
    }

    private void Apply()
    {
        for (var i = 0; i < renderers.Count; i++) renderers[i].Apply(look);
    }
}
