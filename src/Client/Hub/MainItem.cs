namespace Client;

/// <summary>A page of the hub in its menu.</summary>
public sealed class MainItem : UIView
{
    public UIToggle Toggle = null!;
    public UIText TextName = null!, ImageNofify = null!;
    public UIImage ImageIcon = null!, ImageLock = null!;

    /// <summary>Also raised while it is locked: then it answers with a tip.</summary>
    public UIEvent PointerClick = new();

    private bool isLocked;

    /// <summary>Its place in the menu, whose width changes.</summary>
    public UIElement Root => (UIElement)Transform;

    public string Caption
    {
        set => TextName.Key = value;
    }

    /// <summary>A symbol with its tone. While the page is locked, only its dark shape lies behind the padlock.</summary>
    public string Icon
    {
        set => (ImageIcon.Picture, ImageLock.Picture) = (value, $"{value.Split(':')[0]}:night plain-padlock:steel@66,66,56");
    }

    /// <summary>A quiet sign instead of the red badge, where nothing can be taken.</summary>
    public string Mark
    {
        set => (ImageNofify.Style, ImageNofify.Text, ImageNofify.Picture) = ("label", "", value);
    }

    public bool Locked
    {
        get => isLocked;
        set
        {
            isLocked = value;
            Toggle.Interactable = !value;
            ImageIcon.SetActive(!value);
            ImageLock.SetActive(value);
        }
    }

    public bool Nofify
    {
        set => ImageNofify.SetActive(value);
    }

    private void OnClickToggle() => PointerClick.Raise(Object);
}
