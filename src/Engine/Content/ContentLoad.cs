namespace Engine;

/// <summary>Assets that are loaded, and what is done with them then.</summary>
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
        foreach (var asset in assets) asset.Holders--;
    }
}

/// <summary>Work that goes on in the background, such as a download.</summary>
/// <param name="name">For the message when it fails.</param>
/// <param name="task">The work.</param>
/// <param name="take">Takes up the result between two frames.</param>
/// <param name="progress">How far it has come, 0 to 1.</param>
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
