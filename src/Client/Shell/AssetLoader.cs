namespace Client;

/// <summary>Loads all content of the game. Failures are logged here with the address, so callers only test for a missing result.</summary>
public sealed class AssetLoader : Singleton<AssetLoader>
{
    public SceneLoadTask LoadScene(string address) => TaskManager.NewSceneLoadTask(
        ContentStore.LoadScene(address), status => Check(status, "No scene at ", address), start: true);

    /// <summary>Loads something in the background. If the task is not started at once, nothing is loaded until the caller starts it.</summary>
    public InstantiateTask<T> LoadAssetAsync<T>(string address, Action<T?>? whenLoaded, bool start = true) where T : class =>
        TaskManager.NewInstantiateTask<T>(() => ContentStore.Load<T>(address), (status, result) =>
        {
            if (Check(status, "Nothing at ", address)) whenLoaded?.Invoke(result);
        }, start);

    /// <summary>Loads something before the call returns. The caller releases the handle.</summary>
    public ContentHandle<T> LoadAssetSync<T>(string address) where T : class
    {
        var handle = ContentStore.LoadNow<T>(address);
        Check(handle.Status, "Nothing at ", address);
        return handle;
    }

    /// <summary>Loads everything with this label, and keeps it until the program ends.</summary>
    public void LoadAllByLabel<T>(string label, Action<T> each) where T : class
    {
        var handle = ContentStore.LoadAll(label, each);
        handle.WaitNow();
        Check(handle.Status, "Nothing complete under the label ", label);
    }

    /// <summary>Creates an object from the template at this address, or returns null.</summary>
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
