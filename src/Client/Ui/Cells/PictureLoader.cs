namespace Client;

/// <summary>Loads pictures for an image in the background, and releases them when the image shows another one or is destroyed.</summary>
public sealed class PictureLoader : Component
{
    private ContentHandle<Sprite>? handle;

    /// <summary>The picture or symbol that is shown; null before the first one.</summary>
    public string? Address { get; private set; }

    /// <summary>Shows a picture by its address, or a symbol of the icon package by its name; nothing for an empty text.</summary>
    public void Show(string newAddress)
    {
        if (newAddress == Address) return;
        handle?.Release();
        Address = newAddress;
        handle = newAddress.Contains('/') ? ContentStore.Load<Sprite>(newAddress) : null;
        var image = Get<UIImage>()!;
        if (handle is null && newAddress != "") image.Picture = newAddress;
        else image.PendingSprite = handle;
    }

    protected override void WhenDestroyed() => handle?.Release();
}
