namespace Engine;

/// <summary>
/// A file of the content that is loaded, or being loaded. All requests for the file share it. Only plain data is loaded anew each time, because the caller
/// may change it.
/// </summary>
internal sealed class Asset
{
    /// <summary>Progress of a file that has been read, but not turned into an asset yet.</summary>
    private const float ReadProgress = 0.9f;

    private readonly ContentFile file;
    private readonly ContentReader reader;
    private readonly Asset[] parts;
    private readonly Task<object> reading;

    /// <summary>Starts to read the file in the background.</summary>
    /// <param name="file">The file.</param>
    /// <param name="reader">Reader for this kind of content.</param>
    /// <param name="parts">Templates that the file is built from. They are finished before this asset, and stay loaded as long as it does.</param>
    public Asset(ContentFile file, ContentReader reader, Asset[] parts)
    {
        this.file = file;
        this.reader = reader;
        this.parts = parts;
        reading = Task.Run(() => reader.Read(file));
    }

    public string Address => file.Entry.Address;

    public object? Value { get; private set; }

    /// <summary>Number of handles and other assets that use this asset.</summary>
    public int ReferenceCount { get; set; }

    public bool IsDone { get; private set; }

    public bool HasFailed => IsDone && Value is null;

    public float Progress => IsDone ? 1 : (parts.Sum(part => part.Progress) + (reading.IsCompleted ? ReadProgress : 0)) / (parts.Length + 1);

    /// <summary>Finishes loading if that is possible without waiting. Returns true when the asset is loaded or has failed.</summary>
    public bool TryFinish()
    {
        if (IsDone) return true;
        var isReady = true;
        // Tries all parts, even if one is not ready: each that can be finished now need not be finished later.
        foreach (var part in parts) isReady &= part.TryFinish();
        if (isReady && reading.IsCompleted) Finish();
        return IsDone;
    }

    public void FinishNow()
    {
        if (IsDone) return;
        foreach (var part in parts) part.FinishNow();
        Finish();
    }

    public void Release()
    {
        foreach (var part in parts) part.ReferenceCount--;
        if (Value is not null) reader.Release?.Invoke(Value);
        Value = null;
    }

    private void Finish()
    {
        IsDone = true;
        try
        {
            var read = reading.GetAwaiter().GetResult();
            Value = reader.Make is null ? read : reader.Make(file, read);
        }
        catch (Exception exception)
        {
            Log.Error($"{file.Path}: {exception.Message}");
        }
    }
}
