namespace Client;

/// <summary>Lets sparks and light burst out at an element. A newer effect takes the place of the last one.</summary>
public sealed class EffectPlayer : Component
{
    private InstantiateTask<SceneObject>? loading;
    private SceneObject? shown;

    /// <param name="address">Of the effect, which begins as soon as it is there.</param>
    public void Play(string address)
    {
        End();
        loading = AssetLoader.Instance.LoadAssetAsync<SceneObject>(address, effect =>
        {
            if (effect is not null) shown = UIExtensions.InstantiateLocal(effect, this).Object;
        });
    }

    protected override void WhenDestroyed() => End();

    private void End()
    {
        loading?.Cancel();
        shown?.Destroy();
        shown = null;
    }
}
