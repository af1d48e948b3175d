namespace Client;

/// <summary>A pooled object whose content may still be on its way while it is in use.</summary>
public abstract class LoadedItem : KeyedItem
{
    private InstantiateTask<SceneObject>? load;
    private bool hasContent;

    /// <summary>Out of its pool.</summary>
    protected bool IsLive { get; private set; }

    /// <summary>Its content will never come.</summary>
    protected bool HasFailed => load is { IsDone: true } && !hasContent;

    /// <summary>Off: it stays empty, which costs nothing.</summary>
    protected virtual bool NeedsContent => true;

    /// <summary>What is in memory already is there at once.</summary>
    public override void Load(string address)
    {
        base.Load(address);
        if (!NeedsContent) return;
        load = AssetLoader.Instance.LoadAssetAsync<SceneObject>(address, template =>
        {
            hasContent = true;
            OnLoaded(Templates.Copy(template!, Transform));
        }, start: false);
        if (ContentStore.IsLoaded(address)) load.RunNow();
        else load.Start();
    }

    public override void OnSpawned() => IsLive = true;

    public override void OnDespawned()
    {
        base.OnDespawned();
        IsLive = false;
    }

    /// <summary>It may be back in its pool by now.</summary>
    protected abstract void OnLoaded(SceneObject content);

    protected override void WhenDestroyed() => load?.Cancel();
}
