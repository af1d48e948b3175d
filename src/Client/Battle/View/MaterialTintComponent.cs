namespace Client;

/// <summary>Colours the model: hits let it flash white (heroes red), and effects such as frost or poison give it a colour as long as they last.</summary>
public sealed class MaterialTintComponent : EntityComponent
{
    /// <summary>
    /// Seconds for which a hit colours a monster, and a hero. They are real seconds: at the higher speed of battles, large monsters would otherwise flicker.
    /// </summary>
    private const float FlashTime = 0.5f, WoundTime = 0.3f;

    private static readonly Vector4 Black = new(0, 0, 0, 1), Wound = Colours.Hex("#FF3020");

    /// <summary>Colours of effects. If a unit has several of them, the first one here counts. The colours are weak, so that faces can still be seen.</summary>
    private static readonly (EBuffEffectType Effect, Vector4 Colour)[] Tints =
    [
        (EBuffEffectType.Freeze, Colours.Hex("#0041FF98")),
        (EBuffEffectType.Burn, Colours.Hex("#FF870098")),
        (EBuffEffectType.Poison, Colours.Hex("#00FF3298")),
        (EBuffEffectType.SlowDown, Colours.Hex("#00FFFF98")),
    ];

    private readonly RenderValues look = new();
    // Created once: naming the method in the call would create a new delegate with every flash.
    private readonly Action<Vector4> setFlash;
    private IReadOnlyList<Renderer> renderers = [];

    public MaterialTintComponent()
    {
        setFlash = SetFlashColor;
        Subscribe(EntityEvent.ActionOnHurt, PlayHitFlash);
        Subscribe(EntityEvent.ActionOnChangeBuffEffectType, ApplyBuffTint);
        ResetColours();
    }

    public override void Detach()
    {
        ResetColours();
        renderers = [];
        base.Detach();
    }

    public override void OnModelChanged()
    {
        ResetColours();
        renderers = Owner?.Model?.GetRenderers() ?? [];
        ApplyBuffTint();
    }

    public void ApplyBuffTint()
    {
        // White changes nothing.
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

    /// <summary>Lets the model flash. A hit during a flash does not start another one.</summary>
    public void PlayHitFlash()
    {
        if (renderers.Count == 0 || Owner is not { InView: true } || Tweens.IsPlaying(this)) return;
        var (colour, time) = Owner.IsPlayerUnit ? (Wound, WoundTime) : (Colours.White, FlashTime);
        Tweens.Value(colour, Black, time, setFlash).On(TweenClock.Unscaled).Id(this);
    }

    public void SetFlashColor(Vector4 colour)
    {
        look[RenderValues.Flash] = colour;
        Apply();
    }

    /// <summary>Gives the model its normal colours back, as another unit may use it next.</summary>
    private void ResetColours()
    {
        Tweens.Kill(this);
        look[RenderValues.Tint] = Colours.White;
        look[RenderValues.Flash] = Black;
        Apply();
    }

    private void Apply()
    {
        for (var i = 0; i < renderers.Count; i++) renderers[i].Apply(look);
    }
}
