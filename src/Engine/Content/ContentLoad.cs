namespace Engine;

/// <summary>A request that loads assets and then makes its result from them.</summary>
internal sealed class ContentLoad<T>(Asset[] assets, Func<T?> finish) : ContentHandle<T>
{
    private protected override float ShareDone => assets.Length == 0 ? 1 : assets.Average(asset => asset.Progress);

    // Without a display every load takes exactly one frame, so that a run can be repeated.
    private protected override bool IsReady
    {
        get
        {
            if (Host.Headless) FinishWork();
            return Array.TrueForAll(assets, asset => asset.TryFinish());
        }
    }

    private protected override void FinishWork()
    {
        foreach (var asset in assets) asset.FinishNow();
    }

    private protected override bool TakeResult()
    {
        Result = finish();
        return Result is not null && Array.TrueForAll(assets, asset => asset.Value is not null);
    }

    private protected override void GiveBack()
    {
        Result = default;
        foreach (var asset in assets) asset.ReferenceCount--;
    }
}

/// <summary>A request that runs as a task in the background, such as a download.</summary>
/// <param name="name">Name of the work, for the message when it fails.</param>
/// <param name="task">The work.</param>
/// <param name="take">Called with the result on the main thread.</param>
/// <param name="progress">Returns the share of the work that is done, 0 to 1.</param>
internal sealed class ContentWork<T>(string name, Task<T> task, Action<T>? take = null, Func<float>? progress = null) : ContentHandle<T>
{
    private protected override float ShareDone => progress?.Invoke() ?? 0;

    private protected override bool IsReady => task.IsCompleted;

    private protected override void FinishWork() => Task.WhenAny(task).Wait();

    private protected override bool TakeResult()
    {
        if (task.IsCompletedSuccessfully)
        {
            Result = task.Result;
            take?.Invoke(Result);
            return true;
        }
        Log.Error($"{name}: {task.Exception?.GetBaseException().Message ?? "given up"}");
        return false;
    }

    private protected override void GiveBack() => Result = default;
}
