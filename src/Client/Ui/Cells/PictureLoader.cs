namespace Client;

/// <summary>Reads the picture of an image in the background, until it is seen, and keeps it as long as the image shows it.</summary>
public sealed class PictureLoader : Component
{
    private ContentHandle<Sprite>? handle;
    private string? address;

    /// <summary>Shows what lies at an address, or a symbol; nothing for an empty one.</summary>
    public void Show(string wanted)
    {
        if (wanted == address) return;
        handle?.Release();
        (address, handle) = (wanted, wanted.Contains('/') ? ContentStore.Load<Sprite>(wanted) : null);
        var image = Get<UIImage>()!;
        if (handle is null && wanted != "") image.Picture = wanted;
        else image.Coming = handle;
    }

    protected override void WhenDestroyed() => handle?.Release();
}
