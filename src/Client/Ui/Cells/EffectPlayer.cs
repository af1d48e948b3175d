namespace Client;

/// <summary>Plays particle effects at an element, one at a time: a new effect replaces the last one.</summary>
public sealed class EffectPlayer : Component
{
    private InstantiateTask<SceneObject>? loading;
    private SceneObject? shown;

    /// <param name="address">Address of the effect, which starts when it has loaded.</param>
    public void Play(string address)
    {
        End();
        loading = AssetLoader.Instance.LoadAssetAsync<SceneObject>(address, effect =>
        {
            if (effect is not null) shown = UIExtensions.InstantiateLocal(effect, this).Object;
        });
    }

    protected override void WhenDestroyed() => End();

    /// <summary>Ends the effect that is playing.</summary>
    public void End()
    {
        loading?.Cancel();
        shown?.Destroy();
        shown = null;
    }
}
