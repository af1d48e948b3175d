namespace Client;

/// <summary>The lasting object on which loads and delayed actions wait, whatever scene is open.</summary>
public sealed class TaskManager : SingletonMono<TaskManager>
{
    public static SceneLoadTask NewSceneLoadTask(ContentHandle<SceneObject> handle, Action<ContentStatus>? callback, bool start) =>
        Started(new SceneLoadTask(handle, callback), start);

    public static InstantiateTask<T> NewInstantiateTask<T>(Func<ContentHandle<T>> ask, Action<ContentStatus, T?>? callback, bool start) where T : class =>
        Started(new InstantiateTask<T>(ask, callback), start);

    /// <summary>Runs an action in the next frame, after the layout of this one.</summary>
    public static NextFrameTask RunNextFrame(Action action)
    {
        var task = new NextFrameTask(action);
        task.Start();
        return task;
    }

    private static T Started<T>(T task, bool start) where T : LoadTask
    {
        if (start) task.Start();
        return task;
    }
}
