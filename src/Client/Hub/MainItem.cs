namespace Client;

/// <summary>A tab of the hub's menu, which stands for one page.</summary>
public sealed class MainItem : UIView
{
    public UIToggle Toggle = null!;
    public UIText TextName = null!, ImageNofify = null!;
    public UIImage ImageIcon = null!, ImageLock = null!;

    /// <summary>Raised by each tap, also while the tab is locked: the menu then shows why.</summary>
    public UIEvent PointerClick = new();

    private bool isLocked;

    /// <summary>Element of the whole tab, whose width changes.</summary>
    public UIElement Root => (UIElement)Transform;

    public string Caption
    {
        set => TextName.Key = value;
    }

    /// <summary>Symbol with its tone. While the tab is locked, only the dark shape of the symbol is shown, behind a padlock.</summary>
    public string Icon
    {
        set
        {
            ImageIcon.Picture = value;
            ImageLock.Picture = $"{value.Split(':')[0]}:night plain-padlock:steel@66,66,56";
        }
    }

    /// <summary>Replaces the red badge by a less striking symbol, for tabs where nothing can be claimed.</summary>
    public string BadgeSymbol
    {
        set
        {
            ImageNofify.Style = "label";
            ImageNofify.Text = "";
            ImageNofify.Picture = value;
        }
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
