namespace Client;

/// <summary>All loading of the game goes through here. What fails is logged with its address; callers only test for a missing result.</summary>
public sealed class AssetLoader : Singleton<AssetLoader>
{
    public SceneLoadTask LoadScene(string address) => TaskManager.NewSceneLoadTask(
        ContentStore.LoadScene(address), status => Check(status, "No scene at ", address), true);

    /// <summary>Loads one thing in the background. A task that is not started at once loads nothing until it is.</summary>
    public InstantiateTask<T> LoadAssetAsync<T>(string address, Action<T?>? whenLoaded, bool start = true) where T : class =>
        TaskManager.NewInstantiateTask<T>(() => ContentStore.Load<T>(address), (status, result) =>
        {
            if (Check(status, "Nothing at ", address)) whenLoaded?.Invoke(result);
        }, start);

    /// <summary>Loads one thing here and now; the caller releases the handle.</summary>
    public ContentHandle<T> LoadAssetSync<T>(string address) where T : class
    {
        var handle = ContentStore.LoadNow<T>(address);
        Check(handle.Status, "Nothing at ", address);
        return handle;
    }

    /// <summary>Loads everything with that label for the rest of the program.</summary>
    public void LoadAllByLabel<T>(string label, Action<T> each) where T : class
    {
        var handle = ContentStore.LoadAll(label, each);
        handle.WaitNow();
        Check(handle.Status, "Nothing complete under the label ", label);
    }

    /// <summary>A new object from the template at that address, or none.</summary>
    public SceneObject? InstantiateSync(string address, Transform? parent)
    {
        var instance = ContentStore.Instantiate(address, parent);
        if (instance is null) LogHelper.LogError("No template at " + address);
        return instance;
    }

    public static void ReleaseInstance(SceneObject instance) => ContentStore.ReleaseInstance(instance);

    public static void Release(ContentHandle? handle) => handle?.Release();

    private static bool Check(ContentStatus status, string fault, string address)
    {
        if (status != ContentStatus.Failed) return true;
        LogHelper.LogError(fault + address);
        return false;
    }
}
