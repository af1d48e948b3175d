namespace Client;

/// <summary>A pool whose objects stand in the scene. The running level calls it in every frame; each pool implements only the phases that it needs.</summary>
public interface IScenePool
{
    void Update(float delta) { }

    void FixedUpdate(float step) { }

    /// <summary>Runs after the camera has moved, for objects that keep their position on the screen.</summary>
    void LateUpdate() { }

    /// <summary>Takes back all objects when the scene ends.</summary>
    void Clear();
}

/// <summary>Updates all items of one kind that are in use, and returns each to its pool when it is finished.</summary>
public abstract class ScenePool<TPool, TItem> : Singleton<TPool> where TPool : class, new() where TItem : PoolItemBase
{
    protected List<TItem> Live { get; } = [];

    public void Clear()
    {
        // Loops over a copy: returning one item can remove others from the list.
        foreach (var item in Live.ToArray()) ReturnToPool(item);
        Live.Clear();
        ClearIdle();
    }

    /// <summary>Updates all items, the newest first, and returns the finished ones to their pool.</summary>
    protected void UpdateLive(float delta)
    {
        for (var i = Live.Count - 1; i >= 0; i--)
        {
            var item = Live[i];
            if (item.OnUpdate(delta)) continue;
            Live.RemoveAt(i);
            ReturnToPool(item);
        }
    }

    protected abstract void ReturnToPool(TItem item);

    protected abstract void ClearIdle();
}
