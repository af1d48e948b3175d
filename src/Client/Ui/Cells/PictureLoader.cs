namespace Client;

/// <summary>Brings the picture of an image in the background. A newer wish takes the place of an older one that is still on its way.</summary>
public sealed class PictureLoader : Component
{
    private ContentHandle<Sprite>? handle;
    private string? address;

    /// <summary>Shows what lies at an address as soon as it is there, or a symbol at once; nothing for an empty one.</summary>
    public void Show(string wanted)
    {
        if (wanted == address) return;
        handle?.Release();
        address = wanted;
        if (wanted != "" && !wanted.Contains('/'))
        {
            (handle, Enabled) = (null, false);
            Get<UIImage>()!.Picture = wanted;
            return;
        }
        handle = wanted == "" ? null : ContentStore.IsLoaded(wanted) ? ContentStore.LoadNow<Sprite>(wanted) : ContentStore.Load<Sprite>(wanted);
        Take();
        Enabled = handle is { IsDone: false };
    }

    protected override void WhenFrame(float delta)
    {
        if (handle is { IsDone: false }) return;
        Take();
        Enabled = false;
    }

    protected override void WhenDestroyed() => handle?.Release();

    private void Take() => Get<UIImage>()!.Sprite = handle?.Result;
}
