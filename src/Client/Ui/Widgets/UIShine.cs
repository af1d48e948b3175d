namespace Client;

/// <summary>Lets a gleam run over an image at regular intervals. Images with the same material shine at the same time.</summary>
public sealed class UIShine : Component
{
    public float IntervalTime = 2, DurationTime = 1;

    protected override void WhenEnabled()
    {
        if (Get<UIImage>()?.Material is not { } material) return;
        material.Values[RenderValues.Shine] = Vector4.One;
        Tweens.Call(IntervalTime, () => Shine(material)).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenDisabled() => Tweens.Kill(this);

    private void Shine(Material material)
    {
        material.Values[RenderValues.Shine] = Vector4.One;
        Tweens.Value(material, RenderValues.Shine, 0, DurationTime).Ease(Ease.InOutQuad).On(TweenClock.Unscaled).Id(this);
    }
}
