namespace Client;

/// <summary>A pooled object that can be in use while its content is still being loaded.</summary>
public abstract class AsyncPoolItem : KeyedItem
{
    private InstantiateTask<SceneObject>? loadTask;
    private bool hasContent;

    /// <summary>Whether the item is in use, and not idle in its pool.</summary>
    protected bool IsLive { get; private set; }

    /// <summary>Whether its content could not be loaded.</summary>
    protected bool HasFailed => loadTask is { IsDone: true } && !hasContent;

    /// <summary>Whether the content has to be loaded at all. If not, the item stays empty, which costs nothing.</summary>
    protected virtual bool NeedsContent => true;

    /// <summary>Loads the content: at once if it is already in memory, else in the background.</summary>
    public override void Load(string address)
    {
        base.Load(address);
        if (!NeedsContent) return;
        loadTask = AssetLoader.Instance.LoadAssetAsync<SceneObject>(address, template =>
        {
            hasContent = true;
            OnLoaded(Templates.Copy(template!, Transform));
        }, start: false);
        if (ContentStore.IsLoaded(address)) loadTask.RunNow();
        else loadTask.Start();
    }

    public override void OnSpawned() => IsLive = true;

    public override void OnDespawned()
    {
        base.OnDespawned();
        IsLive = false;
    }

    /// <summary>Called when the content has been loaded. The item may be back in its pool by then.</summary>
    protected abstract void OnLoaded(SceneObject content);

    protected override void WhenDestroyed() => loadTask?.Cancel();
}
