namespace Client;

/// <summary>Something of a scene that comes from a pool. The running level moves it on, each kind in its own phase of a frame.</summary>
public interface IScenePool
{
    void Update(float delta) { }

    void FixedUpdate(float step) { }

    /// <summary>After the camera: what stays over its place on the screen.</summary>
    void LateUpdate() { }

    /// <summary>The scene ends.</summary>
    void Clear();
}

/// <summary>Things that are there for a while and go back to their pools when they are over.</summary>
public abstract class ScenePool<TPool, TItem> : Singleton<TPool> where TPool : class, new() where TItem : PoolItemBase
{
    protected List<TItem> Live { get; } = [];

    public void Clear()
    {
        // What goes back may take others along.
        foreach (var item in Live.ToArray()) Park(item);
        Live.Clear();
        ClearIdle();
    }

    /// <summary>Moves all on, the youngest first, and takes back those that are over.</summary>
    protected void UpdateLive(float delta)
    {
        for (var i = Live.Count - 1; i >= 0; i--)
        {
            var item = Live[i];
            if (item.OnUpdate(delta)) continue;
            Live.RemoveAt(i);
            Park(item);
        }
    }

    protected abstract void Park(TItem item);

    protected abstract void ClearIdle();
}
