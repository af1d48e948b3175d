namespace Client;

/// <summary>Shrinks an element while it is pressed. Buttons do this by themselves.</summary>
public sealed class UITweenScale : Component
{
    public float EndValue = 0.85f, StartValue = 1, Duration = 0.2f;

    protected override void WhenPressed(PointerEvent press) => ScaleTo(EndValue);

    protected override void WhenReleased(PointerEvent press) => ScaleTo(StartValue);

    protected override void WhenDestroyed() => Tweens.Kill(this);

    private void ScaleTo(float value)
    {
        Tweens.Kill(this);
        Tweens.Scale(Transform, value, Duration).On(TweenClock.Unscaled).Id(this);
    }
}
