namespace Client;

/// <summary>Runs the routines of loads and delayed actions. Its object survives all scene changes.</summary>
public sealed class TaskManager : SingletonMono<TaskManager>
{
    private static int lastRequestFrame = -1;

    /// <summary>Whether an action waits for the next frame, see <see cref="RunNextFrame"/>.</summary>
    public static bool HasDelayedAction => lastRequestFrame == Clock.Frame;

    public static SceneLoadTask NewSceneLoadTask(ContentHandle<SceneObject> handle, Action<ContentStatus>? callback, bool start) =>
        Started(new SceneLoadTask(handle, callback), start);

    public static InstantiateTask<T> NewInstantiateTask<T>(Func<ContentHandle<T>> load, Action<ContentStatus, T?>? callback, bool start) where T : class =>
        Started(new InstantiateTask<T>(load, callback), start);

    /// <summary>Runs an action in the next frame, after the layout of this one.</summary>
    public static NextFrameTask RunNextFrame(Action action)
    {
        lastRequestFrame = Clock.Frame;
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
